/*
 * Decodes the listed files in order and passes each on, unreadable ones included, until the
 * receiver declines.
 */
#include "model/image_loader.h"

#include "model/image_decoding.h"

void CImageLoader::loadAll(const std::function<bool(DecodedPhoto)>& take)
{
    for (const QString& path : m_Paths) {
        DecodedPhoto photo{path, {}, -1};
        photo.bitmap = LoadImageToFiBitmap(path, m_bAutoRotate, &photo.previewLuminance);
        if (!take(std::move(photo)))
            break;
    }
}
