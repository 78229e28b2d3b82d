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

// All IPTC texts share one segment of a JPEG, and each keyword is a text with a head of its own.
bool findsRoom(const QByteArray& iptcText, qsizetype& room)
{
    constexpr qsizetype head = 5;
    const qsizetype size = iptcText.size() + head * (1 + iptcText.count(';'));
    if (size > room)
        return false;
    room -= size;
    return true;
}

// A file or a project may claim anything, and the image-file library trusts what it is to write: it looks for the
// mark of the camera's block without asking for its length, and never frees IPTC texts that a JPEG can't hold. One
// text without a name, which PNG refuses, would cost the picture its colour profile.
bool isWritable(const PhotoTag& tag, qsizetype& iptcRoom)
{
    if (tag.value.isEmpty() || tag.name.trimmed().isEmpty())
        return false;
    if (tag.group == FIMD_EXIF_RAW)
        return tag.value.startsWith(QByteArrayView("Exif\0\0", 6));
    return tag.group == FIMD_IPTC ? findsRoom(tag.value, iptcRoom) : isInherited(tag.group);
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
    qsizetype iptcRoom = 65'000;
    for (const PhotoTag& tag : photo.tags) {
        if (!isWritable(tag, iptcRoom))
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

QByteArray iptcBlock(FIBITMAP* bitmap)
{
    constexpr int version = 0x200, categories = 0x214, keywords = 0x219;
    QByteArray block;
    const auto add = [&](int id, QByteArrayView text) {
        const char head[] = {0x1c, char(id >> 8), char(id), char(text.size() >> 8), char(text.size())};
        block.append(head, sizeof(head)).append(text);
    };
    FITAG* tag = nullptr;
    FIMETADATA* const search = FreeImage_FindFirstMetadata(FIMD_IPTC, bitmap, &tag);
    if (!search)
        return {};
    add(version, QByteArrayView("\0\2", 2));
    do {
        const int id = FreeImage_GetTagID(tag);
        const QByteArray text(static_cast<const char*>(FreeImage_GetTagValue(tag)), FreeImage_GetTagLength(tag));
        if (id == categories || id == keywords)
            for (const QByteArray& each : text.split(';'))
                add(id, each);
        else if (id >> 8 == 2 && id != version)
            add(id, text);
    } while (FreeImage_FindNextMetadata(search, &tag));
    FreeImage_FindCloseMetadata(search);
    // Programs that count in fours expect whole ones, and some stop only at a zero.
    return block.append(4 - block.size() % 4, '\0');
}
