#include "model/files/camera_data.h"

#include "decoder/exif_block.h"
#include "model/files/colour_profile.h"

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

// A file or a project may claim anything, and the image-file library trusts what it is to write: it looks for the
// mark of the camera's block without asking for its length. One text without a name, which PNG refuses, would cost
// the picture its colour profile. IPTC texts go another way.
bool isWritable(const PhotoTag& tag)
{
    if (tag.value.isEmpty() || tag.name.trimmed().isEmpty() || tag.group == FIMD_IPTC)
        return false;
    if (tag.group == FIMD_EXIF_RAW)
        return tag.value.startsWith(QByteArrayView("Exif\0\0", 6));
    return isInherited(tag.group);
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
    int room = 1000; // as many texts as PNG readers take; with each one more, the library is slower
    for (const PhotoTag& tag : photo.tags) {
        if (!isWritable(tag) || room-- <= 0)
            continue;
        QByteArray value = tag.value;
        if (tag.group == FIMD_EXIF_RAW)
            correctExif(value, sizeOf(bitmap));
        else if (tag.group == FIMD_XMP)
            correctXmp(value);
        addTag(bitmap, tag, value);
    }
    if (photo.dotsX > 0 && photo.dotsY > 0) {
        FreeImage_SetDotsPerMeterX(bitmap, photo.dotsX);
        FreeImage_SetDotsPerMeterY(bitmap, photo.dotsY);
    }

    // Floats are linear, which the profile of a photo is not.
    if (format.depth == PictureFormat::Float)
        return;
    if (QByteArray profile = profileOf(origin); !profile.isEmpty())
        FreeImage_CreateICCProfile(bitmap, profile.data(), long(profile.size()));
}

QByteArray iptcBlock(const PhotoMetadata& photo)
{
    constexpr int inUtf8 = 0x15a, version = 0x200, categories = 0x214, keywords = 0x219;
    constexpr qsizetype longest = 0x7fff, most = 65'000; // of one text; of all, which share a segment of a JPEG
    const auto entry = [](int id, QByteArrayView text) {
        const char head[] = {0x1c, char(id >> 8), char(id), char(text.size() >> 8), char(text.size())};
        return text.size() > longest ? QByteArray() : QByteArray(head, sizeof(head)).append(text);
    };
    const QByteArray start = entry(inUtf8, "\x1b%G") + entry(version, QByteArrayView("\0\2", 2));
    QByteArray block = start;
    for (const PhotoTag& tag : photo.tags) {
        if (tag.group != FIMD_IPTC || tag.id >> 8 != 2 || tag.id == version || tag.value.isEmpty())
            continue;
        // Older programs write Latin-1.
        const QByteArray text = tag.value.isValidUtf8() ? tag.value : QString::fromLatin1(tag.value).toUtf8();
        QByteArray entries;
        if (tag.id == categories || tag.id == keywords)
            for (const QByteArray& each : text.split(';'))
                entries += entry(tag.id, each);
        else
            entries = entry(tag.id, text);
        if (block.size() + entries.size() <= most)
            block += entries;
    }
    return block == start ? QByteArray() : block;
}
