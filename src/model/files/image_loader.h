#pragma once

// Decodes a list of files on all processors, and hands the photos over in the order of the list.

#include "model/files/image_decoding.h"

#include <functional>
#include <QStringList>

class CImageLoader
{
    Q_DECLARE_TR_FUNCTIONS(CImageLoader)

public:
    CImageLoader(bool autoRotate, const LuminanceSettings& luminance)
        : m_bAutoRotate(autoRotate), m_Luminance(luminance)
    {
    }
    void addFile(const QString& path) { m_Paths << path; }

    // take(photo) runs in the caller's thread while the next files are decoded. No more photos wait than there are
    // processors, and memory for. Its answer false ends the loading.
    // prepare(photo, i) runs before that, beside other photos; i is the photo's place in the list. When the user
    // stops and the drive doesn't answer, it may run later than that: it owns all that it uses.
    using Prepare = std::function<void(SExposureFile&, qsizetype)>;
    void loadAll(const std::function<bool(SExposureFile)>& take, const Prepare& prepare = {});

private:
    SExposureFile load(const QString& path) const;

    const bool m_bAutoRotate;
    const LuminanceSettings m_Luminance;
    QStringList m_Paths;
};

// Those of the files that are pictures; the others are reported.
QStringList checkImageFiles(const QStringList& paths);
