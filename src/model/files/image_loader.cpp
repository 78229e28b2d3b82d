#include "model/files/image_loader.h"

#include "core/progress.h"
#include "model/files/image_decoding.h"
#include "model/progress_phases.h"
#include "model/series/image_jobs.h"

#include <future>
#include <QCoreApplication>
#include <system_error>

SExposureFile CImageLoader::load(const QString& path) const
{
    SExposureFile photo{path, {}, -1};
    try {
        photo.bitmap = LoadImageToFiBitmap(path, m_bAutoRotate, m_Luminance, &photo.targetLuminance);
    } catch (const std::bad_alloc&) {
        reportShortMemory(PhaseLoad);
    }
    return photo;
}

void CImageLoader::loadAll(const std::function<bool(SExposureFile)>& take)
{
    registerProgressPhase(PhaseLoad, false);
    progressText(PhaseLoad, tr("Ladevorgang"), ProgressInfo);
    setProgressTitle(QCoreApplication::translate("ProgressWindowTitle", "Bilder laden"));

    qsizetype next = 0;
    const auto startPair = [&] {
        std::vector<std::future<SExposureFile>> pair;
        for (; pair.size() < 2 && next < m_Paths.size(); ++next) {
            progressText(PhaseLoad, tr("Lade Bild") + ": " + fileNameOfPath(m_Paths[next]), ProgressInfo);
            const auto decode = [this, path = m_Paths[next]] { return load(path); };
            try {
                pair.push_back(std::async(std::launch::async, decode));
            } catch (const std::system_error&) { // no room for a thread
                pair.push_back(std::async(std::launch::deferred, decode));
            }
        }
        return pair;
    };

    for (auto pair = startPair(); !pair.empty();) {
        std::vector<SExposureFile> photos;
        for (auto& decoding : pair) {
            waitPainted([&](auto time) { return decoding.wait_for(time) != std::future_status::timeout; });
            photos.push_back(decoding.get());
        }
        progressValue(PhaseLoad, float(next) / float(m_Paths.size()));
        pair = startPair();
        for (SExposureFile& photo : photos)
            if (!take(std::move(photo)))
                return;
    }
}

QStringList checkImageFiles(const QStringList& paths)
{
    QStringList images;
    for (const QString& path : paths) {
        progressText(PhaseLoad, CImageLoader::tr("Prüfe Datei") + ": " + fileNameOfPath(path), ProgressInfo);
        if (checkImageFile(path))
            images << path;
    }
    return images;
}
