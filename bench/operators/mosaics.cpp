// The two searches of the mosaics: for the best tile, and for polygons of similar colour.

#include "core/start_up.h"
#include "support/keep_fastest.h"
#include "support/plain_mosaic.h"
#include "support/report.h"
#include "support/test_pictures.h"

// Only the search of FotoMosaik at its defaults.
static int64_t compareEveryTile(const Picture& photo)
{
    constexpr int parts = 6;
    const float width = float(photo.width), height = float(photo.height);
    // The sizes are cut to whole pixels: 2048 x 1536 gives tiles of 27 x 20. A side below 75
    // pixels would give 0, and the loops over the photo need a step of at least 1.
    TileLibrary tiles(int(width * 0.0135f), int(height * 0.0135f), parts * parts, true);
    // The photo itself supplies the 36 tiles, in six rows and columns. The counters are floats, so
    // that borders can fall between pixels, as at 2048 / 6 = 341.33.
    for (float row = 0; row < parts; ++row)
        for (float column = 0; column < parts; ++column)
            tiles.add(photo.pixels.data(), photo.width, photo.height, width * column / parts, height * row / parts,
                      width * (column + 1) / parts, height * (row + 1) / parts);
    const size_t stride = size_t(photo.width) * 3;
    int64_t chosen = 0;
    // The last column and row take what is left: of 2048 pixels, 75 tiles of 27 leave 23.
    for (int y = 0; y < photo.height; y += tiles.height())
        for (int x = 0; x < photo.width; x += tiles.width())
            chosen += plainBestTile(tiles, {&photo.pixels[y * stride + 3 * x], stride,
                                            std::min(tiles.width(), photo.width - x),
                                            std::min(tiles.height(), photo.height - y)});
    return chosen;
}

int main()
{
    const Picture photo = testPhoto(2048, 1536);
    const auto polygons = [&](float dissolve) {
        runOperator("Polygonize", photo,
                    {{0}, {1}, {0.5f}, {0}, {0.25f}, {0}, {dissolve}, {0, 0, 0.1f, 0.1f, 0.1f}, fullOpacity});
    };
    double plain = 1e9, mosaic = 1e9, apart = 1e9, dissolved = 1e9;
    // The sum of the choices is stored in a volatile variable, so that the compiler can't drop the
    // search as unused.
    volatile int64_t chosen = 0;
    for (int round = 0; round < 2; ++round) {
        // One thread here, since the plain search has only one. The polygons below are compared
        // only with each other and get eight.
        MP_UI_Init("", 1);
        keepFastest(plain, [&] { chosen = compareEveryTile(photo); });
        keepFastest(mosaic, [&] { runOperator("FotoMosaik", photo, {{0.75f}, {0.56f}, {0.5f}, fullOpacity}); });
        MP_UI_Init("", 8);
        keepFastest(apart, [&] { polygons(0); });
        keepFastest(dissolved, [&] { polygons(0.01f); });
    }
    report("FotoMosaik on one thread: %.1f times as fast as comparing every tile (%.0f ms; aim: at least 3)\n",
           plain / mosaic, mosaic);
    report("Polygonize with dissolving: %.2f times the time without (%.0f ms; aim: at most 2)\n", dissolved / apart,
           dissolved);
}
