// Writes the sample photos that lie beside the program.
//
//   sample_series FOLDER

#include "core/row_bands.h"
#include "sample_series/scene.h"

#include <cstdio>
#include <filesystem>
#include <FreeImage.h>

namespace {

bool writeJpeg(const Picture& photo, const std::string& file)
{
    FIBITMAP* bitmap = FreeImage_Allocate(photo.width, photo.height, 24);
    for (int y = 0; y < photo.height; ++y) {
        // FreeImage keeps the bottom row first, so the rows are written in reverse.
        BYTE* row = FreeImage_GetScanLine(bitmap, photo.height - 1 - y);
        const uint16_t* pixel = &photo.pixels[size_t(y) * photo.width * 3];
        for (int x = 0; x < photo.width; ++x, row += 3, pixel += 3) {
            // Rounds 16 bits to 8. As 65535 = 255 * 257, white gives exactly 255; 128 still gives
            // 0 and 129 gives 1.
            row[FI_RGBA_RED] = BYTE((pixel[0] + 128) / 257);
            row[FI_RGBA_GREEN] = BYTE((pixel[1] + 128) / 257);
            row[FI_RGBA_BLUE] = BYTE((pixel[2] + 128) / 257);
        }
    }
    const bool written = FreeImage_Save(FIF_JPEG, bitmap, file.c_str(), JPEG_QUALITYSUPERB | JPEG_SUBSAMPLING_444);
    FreeImage_Unload(bitmap);
    return written;
}

} // namespace

int main(int argc, char** argv)
{
    if (argc != 2) {
        std::fprintf(stderr, "usage: sample_series FOLDER\n");
        return 1;
    }
    std::error_code ignored; // a folder that is missing afterwards shows when its first photo is written
    std::filesystem::create_directories(argv[1], ignored);

    const Series series = makeSeries();
    // One char for each photo, and each call writes only its own. In a vector<bool> neighbours
    // would share a byte, which calls that run side by side must not write.
    std::vector<char> written(series.photos.size());
    forEach(int(written.size()), [&](int i) {
        char name[32];
        // Numbered from 1: the first photo is fossil_01.jpg.
        std::snprintf(name, sizeof name, "/fossil_%02d.jpg", i + 1);
        written[i] = writeJpeg(series.photos[i], argv[1] + std::string(name));
    });
    // Looked at when all photos have been tried, so one message stands for any number of failures.
    for (char done : written)
        if (!done) {
            std::fprintf(stderr, "sample_series: cannot write the photos to %s\n", argv[1]);
            return 1;
        }
    return 0;
}
