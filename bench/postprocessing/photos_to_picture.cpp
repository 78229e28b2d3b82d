// From photos to the finished file: how long stack_series takes against decoding the photos in one thread, and how
// close its result comes to the sharp scene that the photos show.

#include "model/files/image_writer.h"
#include "support/keep_fastest.h"
#include "support/report.h"
#include "support/series_of_pictures.h"

#include <QCoreApplication>
#include <QDir>
#include <QProcess>
#include <QTemporaryDir>

namespace {

QStringList writePhotos(const QString& folder, const std::vector<Picture>& photos, const PictureFormat& format)
{
    QStringList paths;
    for (const Picture& photo : photos) {
        paths << folder + QString::asprintf("/photo_%02d.%s", int(paths.size()) + 1, format.extension);
        writePicture(paths.last(), format, bitmapOfPicture(format, photo.width, photo.height, photo.pixels.data()),
                     {.tiffCompression = 0});
    }
    return paths;
}

// The total that stack_series prints last, in milliseconds.
double stack(const QStringList& photos, const QString& result, bool align = true)
{
    QProcess process;
    process.start(QCoreApplication::applicationDirPath() + "/bench_postprocessing_stack_series",
                  QStringList{"--output", result} + (align ? QStringList() : QStringList("--no-align")) + photos);
    process.waitForFinished(-1);
    const QByteArray lastLine = process.readAllStandardOutput().trimmed().split('\n').last();
    return lastLine.startsWith("total ") ? lastLine.split(' ')[1].toDouble() : qQNaN();
}

Picture part(const Picture& picture, int left, int top, int width, int height)
{
    Picture result{width, height, {}};
    for (int y = top; y < top + height; ++y) {
        const auto row = picture.pixels.begin() + (std::ptrdiff_t(y) * picture.width + left) * 3;
        result.pixels.insert(result.pixels.end(), row, row + width * 3);
    }
    return result;
}

// Alignment cuts borders off, so the result may lie anywhere in the scene: a piece from its middle finds the place.
double closenessTo(const Picture& scene, const Picture& result)
{
    const int size = 128, x = (result.width - size) / 2, y = (result.height - size) / 2;
    const Picture piece = part(result, x, y, size, size);
    double best = 0;
    int left = 0, top = 0;
    for (int dy = 0; dy <= scene.height - result.height; ++dy)
        for (int dx = 0; dx <= scene.width - result.width; ++dx)
            if (const double close = closeness(part(scene, x + dx, y + dy, size, size), piece); close > best) {
                best = close;
                left = dx;
                top = dy;
            }
    const int border = 32; // where a photo may lack what others show
    return closeness(part(scene, left, top, result.width, result.height), result, border);
}

void speed(const QStringList& photos, const QString& folder)
{
    const QString result = folder + "/result.tif";
    const PictureFormat& jpeg = pictureFormats()[1];
    const QStringList largePhotos = writePhotos(folder, makeSeries({.width = 6000, .height = 4000}).photos, jpeg);
    double decoding = 1e9, total = 1e9, large = 1e9;
    for (int round = 0; round < 7; ++round) { // in turn, since others use the machine too
        keepFastest(decoding, [&] {
            for (const QString& photo : photos)
                Bitmap(FreeImage_Load(FIF_JPEG, QFile::encodeName(photo), JPEG_ACCURATE));
        });
        total = std::min(total, stack(photos, result));
        large = std::min(large, stack(largePhotos, result));
    }
    report("%lld photos to a file: %.0f ms, decoding in one thread %.0f ms: %.1f times (aim: at most 6)\n",
           photos.size(), total, decoding, total / decoding);
    report("photos of 6000 x 4000: %.0f ms, %.1f times as long (aim: at most 9)\n", large, large / total);
}

// Alignment finds the places to a fraction of a pixel. What it loses against the known drift comes from drawing
// between pixels: by two of them, as the import options say, and here by four.
void sharpness(const QString& folder)
{
    const SeriesOptions options;
    const Series series = makeSeries(options);
    const Picture& scene = series.scene.sharp;
    const PictureFormat& tiff = pictureFormats()[2];
    const QString result = folder + "/result.tiff";
    const auto stackOf = [&](const std::vector<Picture>& photos, bool align) {
        stack(writePhotos(folder, photos, tiff), result, align);
        return closenessTo(scene, readPicture(result));
    };

    double single = 0;
    std::vector<Picture> movedBack;
    for (int i = 0; i < options.photos; ++i) {
        const Picture& photo = series.photos[size_t(i)];
        single = std::max(single, closenessTo(scene, photo));
        movedBack.push_back(seen(photo, photo.width, photo.height, options.move(i).inverse()));
    }
    report("closeness to the sharp scene: stack %.1f dB, not aligned %.1f dB, moved back by the known drift "
           "%.1f dB, best photo %.1f dB\n",
           stackOf(series.photos, true), stackOf(series.photos, false), stackOf(movedBack, false), single);
}

} // namespace

int main(int argc, char** argv)
{
    const QCoreApplication application(argc, argv);
    const QTemporaryDir folder;
    const QDir samples(QCoreApplication::applicationDirPath() + "/samples");
    QStringList photos;
    for (const QString& name : samples.entryList({"*.jpg"}))
        photos << samples.filePath(name);
    speed(photos, folder.path());
    sharpness(folder.path());
}
