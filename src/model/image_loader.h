#pragma once

// Decodes a list of files, two at a time, and hands the photos over in the order of the list.

#include "model/exposure.h"

#include <functional>

struct DecodedPhoto
{
    QString path;
    Bitmap bitmap; // null when the file can't be read; that has been reported
    float previewLuminance = -1;
};

class CImageLoader
{
public:
    explicit CImageLoader(bool autoRotate) : m_bAutoRotate(autoRotate) {}
    void addFile(const QString& path) { m_Paths.push_back(path); }

    // take(photo) runs in the caller's thread, while the next photos are decoded. Its answer false ends the
    // loading.
    void loadAll(const std::function<bool(DecodedPhoto)>& take);

private:
    bool m_bAutoRotate;
    std::vector<QString> m_Paths;
};
