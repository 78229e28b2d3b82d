#include "model/files/camera_data.h"

#include "decoder/exif_block.h"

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

// Only texts and blocks of bytes, whatever the file says that they are.
void addTag(FIBITMAP* bitmap, const PhotoTag& tag, const QByteArray& value)
{
    FITAG* const added = FreeImage_CreateTag();
    const QByteArray name = tag.name.toUtf8();
    FreeImage_SetTagKey(added, name.constData());
    FreeImage_SetTagID(added, tag.id);
    FreeImage_SetTagType(added, tag.group == FIMD_EXIF_RAW ? FIDT_BYTE : FIDT_ASCII);
    FreeImage_SetTagCount(added, DWORD(value.size()));
    FreeImage_SetTagLength(added, DWORD(value.size()));
    if (FreeImage_SetTagValue(added, value.constData()))
        FreeImage_SetMetadata(FREE_IMAGE_MDMODEL(tag.group), bitmap, name.constData(), added);
    FreeImage_DeleteTag(added);
}

} // namespace

void takeMetadata(FIBITMAP* bitmap, const PictureFormat& format, const PictureOrigin& origin)
{
    const PhotoMetadata& photo = origin.metadata;
    for (const PhotoTag& tag : photo.tags) {
        QByteArray value = tag.value;
        if (tag.group == FIMD_EXIF_RAW)
            correctExif(value);
        else if (tag.group == FIMD_XMP)
            correctXmp(value);
        if (!value.isEmpty() && isInherited(tag.group)) // a project may claim anything
            addTag(bitmap, tag, value);
    }
    if (photo.dotsX > 0 && photo.dotsY > 0) {
        FreeImage_SetDotsPerMeterX(bitmap, photo.dotsX);
        FreeImage_SetDotsPerMeterY(bitmap, photo.dotsY);
    }

    // Floats are linear, which the profile of a photo is not.
    if (origin.keepProfile && format.depth != PictureFormat::Float && photo.profile.size() >= 20 &&
        photo.profile.sliced(16, 4) == "RGB ")
        FreeImage_CreateICCProfile(bitmap, const_cast<char*>(photo.profile.constData()),
                                   long(photo.profile.size()));
}
