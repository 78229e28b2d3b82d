// What a user waits for until a series is stacked: loading against decoding alone and, of photos made
// smaller, against one after the other; looking for old results against sorting the names; aligning against
// stacking, stacking by the number of photos; and the memory of each photo.

#include "core/pictures/bitmap_conversion.h"
#include "core/scratch.h"
#include "core/settings.h"
#include "core/start_up.h"
#include "model/files/image_decoding.h"
#include "model/files/image_loader.h"
#include "model/files/photo_names.h"
#include "model/series/exposure_series.h"
#include "model/series/result_names.h"
#include "support/keep_fastest.h"
#include "support/report.h"
#include "support/series_of_pictures.h"
#include "support/test_pictures.h"
#include "ui/program_state.h"

#include <functional>
#include <QCoreApplication>
#include <QFile>
#include <QTemporaryDir>
#include <QThread>

namespace {

// Measures the way from photo files to a stacked picture, comparing each step with a simpler one
// on the same machine. loading and scaledLoading read JPEG files that main has written once;
// oldResults works on names alone; memory, stacking and alignment make their pictures themselves
// and run after the preview mode is off. residentBytes serves memory: the second number in statm
// counts the pages in RAM, taken as 4096 bytes each, and 0 means that the file couldn't be opened.
double residentBytes()
{
    QFile file("/proc/self/statm");
    return file.open(QFile::ReadOnly) ? file.readAll().split(' ')[1].toDouble() * 4096 : 0;
}

// Returns the paths in the order of the photos. The number has two digits, photo00.jpg,
// photo01.jpg, so that sorting by name keeps this order up to a hundred photos.
QStringList writePhotos(const QString& folder, const std::vector<Picture>& photos)
{
    QStringList paths;
    for (const Picture& photo : photos) {
        paths << folder + QString("/photo%1.jpg").arg(paths.size(), 2, 10, QChar('0'));
        // JPEG holds 8 bits a channel here, so the 16-bit pixels are converted to a 24-bit bitmap
        // before saving.
        const Bitmap bitmap(FreeImage_Allocate(photo.width, photo.height, 24));
        MP_convertRGB16ToBitmap24(photo.width, photo.height, bitmap.get(), photo.pixels.data());
        FreeImage_Save(FIF_JPEG, bitmap.get(), QFile::encodeName(paths.last()), JPEG_QUALITYSUPERB);
    }
    return paths;
}

// Both measurements send the same files through the same kind of loader and differ only in what
// they do with a decoded photo: drop it, or move it into the series. The ratio therefore shows
// what addExposure costs on top.
void loading(const QStringList& paths)
{
    const auto decode = [&](const std::function<bool(SExposureFile)>& take) {
        CImageLoader loader(false, {});
        for (const QString& path : paths)
            loader.addFile(path);
        loader.loadAll(take);
    };
    // A virtual machine that gives unused memory back to its host may take seconds for the first touch of the
    // photos' memory. The ratio then tells about the machine.
    double decoding = 1e9, loading = 1e9;
    for (int round = 0; round < 10; ++round) { // in turn, since others use the machine too
        // A new series for each round, so that the photos of earlier rounds don't pile up in
        // memory.
        CExposureSeries series;
        keepFastest(decoding, [&] { decode([](auto) { return true; }); });
        keepFastest(loading,
                    [&] { decode([&](SExposureFile file) { return series.addExposure(std::move(file)); }); });
    }
    report("loading %lld photos: %.0f ms, decoding alone %.0f ms: %.2f times (at most 1.3)\n", paths.size(),
           loading, decoding, loading / decoding);
}

// The first figure decodes and scales one photo after the other in a plain loop and throws the
// results away; the second leaves both steps to loadImages. A ratio well below 1 needs several
// photos in work at once, so the limit holds for a given number of processors.
void scaledLoading(const QStringList& paths)
{
    const ImportSettings half{.scalePercent = 50, .evenExposure = false, .shift = false, .zoom = false};
    double single = 1e9, loading = 1e9;
    for (int round = 0; round < 3; ++round) {
        keepFastest(single, [&] {
            for (const QString& path : paths)
                CExposureSeries::rescaleBitmap(loadPhoto(path, false, {}).pixels, half);
        });
        CExposureSeries series;
        // Set before loading, so that the series scales by the same settings as the loop above.
        series.m_Import = half;
        keepFastest(loading, [&] { series.loadImages(paths); });
    }
    report("loading %lld photos in half their size: %.0f ms, decoding and scaling one after the other %.0f ms: "
           "%.2f times (at most 0.4 with 8 processors)\n",
           paths.size(), loading, single, loading / single);
}

// Takes the difference between two fillings of one series, which removes what the process needs
// anyway. From 3 to 8 photos there are 5 more: if they take 1020 million bytes, that is 204
// million a photo and, over 24 million pixels, 8.5 bytes a pixel.
void memory()
{
    constexpr int width = 6000, height = 4000;
    const Picture photo = uniformPicture(width, height, 10000, 20000, 30000);
    CExposureSeries series;
    chooseFocusStacking(series);
    const auto bytesWith = [&](int photos) {
        // The series keeps its photos between the calls: the call with 8 adds five to the three
        // already there. The numbers therefore have to rise from call to call.
        while (int(series.m_Exposures.size()) < photos)
            series.addExposure({"photo.tif", toBitmap(photo), -1});
        series.chooseMaster();
        series.calculateResult(true, true);
        // Frees the scratch memory of the calculation before the count, as it would otherwise be
        // taken for memory of the photos.
        MP_freeTempBuffer();
        return residentBytes();
    };
    const double few = bytesWith(3), more = bytesWith(8);
    report("each further photo: %.2f bytes a pixel (at most 8.5)\n", (more - few) / 5 / width / height);
}

void alignment()
{
    const std::vector<Picture> photos = makeSeries({.width = 3000, .height = 2250, .photos = 8}).photos;
    double aligning = 1e9, stacking = 1e9;
    for (int round = 0; round < 5; ++round) {
        // Aligning has to start from untouched photos, so each round fills a new series. Stacking
        // then works on the aligned one.
        CExposureSeries series;
        chooseFocusStacking(series);
        addPictures(series, photos);
        keepFastest(aligning, [&] { series.alignSeries(nullptr, false); });
        keepFastest(stacking, [&] { series.calculateResult(true, true); });
    }
    report("aligning 8 photos: %.0f ms, stacking them %.0f ms: %.2f times (at most 1)\n", aligning, stacking,
           aligning / stacking);
}

// The limit of 4 is 20 / 5: stacking may take at most proportionally longer with more photos.
void stacking()
{
    const std::vector<Picture> photos = makeSeries({.photos = 20}).photos;
    const auto timeWith = [&](int count) {
        CExposureSeries series;
        chooseFocusStacking(series);
        // Takes the first photos of the same list, so count must not exceed its 20.
        addPictures(series, {photos.begin(), photos.begin() + count});
        double best = 1e9;
        for (int round = 0; round < 5; ++round)
            keepFastest(best, [&] { series.calculateResult(true, true); });
        return best;
    };
    const double five = timeWith(5), twenty = timeWith(20);
    report("stacking 20 photos: %.0f ms, 5 photos %.0f ms: %.2f times (at most 4)\n", twenty, five, twenty / five);
}

} // namespace

void oldResults()
{
    QStringList photos;
    for (int i = 0; i < 2000; ++i)
        photos << QString::asprintf("/photos/IMG_%04d.jpg", i);
    // The paths belong to no files. This answers each question about a photo with an empty array,
    // so that only work on the names is timed.
    const auto noShot = [](const QString& /*path*/) { return QByteArray(); };
    double sorting = 1e9, looking = 1e9;
    for (int round = 0; round < 5; ++round) {
        keepFastest(sorting, [&] { sortByNumber(photos); });
        keepFastest(looking, [&] { takeOldResults(photos, noShot); });
    }
    report("looking for old results among %lld photos: %.1f ms, sorting them %.1f ms: %.2f times (at most 5)\n",
           photos.size(), looking, sorting, looking / sorting);
}

int main(int argc, char** argv)
{
    const QCoreApplication application(argc, argv);
    MP_UI_Init("", QThread::idealThreadCount());
    MP_UI_SetTimingLog(0);
    // The folder is deleted with this object at the end of main, so the photos last for all
    // measurements.
    const QTemporaryDir folder;
    const QStringList photos = writePhotos(folder.path(), makeSeries({.width = 3000, .height = 2250}).photos);
    loading(photos);
    scaledLoading(photos);
    oldResults();
    // Needed before the next three, which calculate results; the measurements above only load
    // photos or compare names.
    getProgramState()->m_bPreviewMode = false;
    memory();
    stacking();
    alignment();
}
