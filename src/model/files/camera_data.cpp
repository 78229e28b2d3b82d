#include "model/files/camera_data.h"

#include "model/files/exif_block.h"
#include "model/files/image_decoding.h"

#include <FreeImage.h>

namespace {

// Tells viewers that the picture is upright. The packet may say otherwise as an attribute or as an element.
void correctXmp(QByteArray& packet)
{
    constexpr QByteArrayView name("tiff:Orientation");
    for (qsizetype at = 0; (at = packet.indexOf(name, at)) >= 0;) {
        at += name.size();
        while (at < packet.size() && QByteArrayView(" \t\r\n=>\"'").contains(packet[at]))
            ++at;
        if (at < packet.size() && packet[at] >= '2' && packet[at] <= '8')
            packet[at] = '1';
    }
}

void correctBlock(FIBITMAP* bitmap, FREE_IMAGE_MDMODEL model, const char* key, void (*correct)(QByteArray&))
{
    FITAG* tag = nullptr;
    if (!FreeImage_GetMetadata(model, bitmap, key, &tag))
        return;
    QByteArray block(static_cast<const char*>(FreeImage_GetTagValue(tag)), FreeImage_GetTagLength(tag));
    correct(block);
    FreeImage_SetTagValue(tag, block.constData());
}

} // namespace

void takeMetadata(FIBITMAP* bitmap, const PictureFormat& format, const PictureOrigin& origin)
{
    const Bitmap photo = origin.photo.isEmpty() ? nullptr : loadImageHeader(origin.photo);
    if (!photo)
        return;
    FreeImage_CloneMetadata(bitmap, photo.get());
    correctBlock(bitmap, FIMD_EXIF_RAW, "ExifRaw", correctExif);
    correctBlock(bitmap, FIMD_XMP, "XMLPacket", correctXmp);
    if (format.library == FIF_TIFF) // its encoder crashes over tags that belong into another directory
        FreeImage_SetMetadata(FIMD_EXIF_MAIN, bitmap, nullptr, nullptr);

    // Floats are linear, which the profile of a photo is not.
    const FIICCPROFILE* const profile = FreeImage_GetICCProfile(photo.get());
    const QByteArrayView bytes(static_cast<const char*>(profile->data), profile->size);
    if (origin.keepProfile && format.depth != PictureFormat::Float && bytes.size() >= 20 &&
        bytes.sliced(16, 4) == "RGB ")
        FreeImage_CreateICCProfile(bitmap, profile->data, long(profile->size));
}
