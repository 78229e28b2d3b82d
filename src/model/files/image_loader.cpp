#include "model/files/image_loader.h"

#include "core/progress.h"
#include "model/files/image_decoding.h"
#include "model/progress_phases.h"
#include "model/series/image_jobs.h"

#include <future>
#include <QCoreApplication>

SExposureFile CImageLoader::load(const QString& path) const
{
    SExposureFile photo{path, {}, -1};
    photo.bitmap = LoadImageToFiBitmap(path, m_bAutoRotate, m_Luminance, &photo.targetLuminance);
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
            pair.push_back(std::async(std::launch::async, &CImageLoader::load, this, m_Paths[next]));
        }
        return pair;
    };

    for (auto pair = startPair(); !pair.empty();) {
        std::vector<SExposureFile> photos;
        for (auto& decoding : pair) {
            waitPainted([&](auto time) { return decoding.wait_for(time) == std::future_status::ready; });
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
