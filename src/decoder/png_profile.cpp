#include "decoder/png_profile.h"

#include <libdeflate.h>
#include <memory>
#include <QFile>
#include <QtEndian>

// A name, a zero, a byte for the way of packing, of which there is one, and the packed profile.
static QByteArray unpackedProfile(const QByteArray& chunk)
{
    constexpr qsizetype mostBytes = 4 << 20; // large tables for printers take as much
    const qsizetype start = chunk.indexOf('\0') + 2;
    const std::unique_ptr<libdeflate_decompressor, void (*)(libdeflate_decompressor*)> unpacker(
        libdeflate_alloc_decompressor(), libdeflate_free_decompressor);
    QByteArray profile(mostBytes, '\0');
    size_t size = 0;
    if (start < 2 || start >= chunk.size() || !unpacker ||
        libdeflate_zlib_decompress(unpacker.get(), chunk.constData() + start, size_t(chunk.size() - start),
                                   profile.data(), size_t(mostBytes), &size) != LIBDEFLATE_SUCCESS)
        return {};
    return profile.first(qsizetype(size));
}

// A PNG is a row of chunks: the length of the content, a name, the content, and a checksum.
QByteArray profileOfPng(const QString& path)
{
    constexpr quint32 signature = 8, head = 8, checksum = 4, mostPacked = 4 << 20;
    QFile file(path);
    if (!file.open(QIODevice::ReadOnly))
        return {};
    for (qint64 at = signature; file.seek(at);) {
        const QByteArray start = file.read(head);
        if (start.size() < head || start.endsWith("IDAT")) // the profile stands before the pixels
            break;
        const quint32 length = qFromBigEndian<quint32>(start.constData());
        if (start.endsWith("iCCP"))
            return unpackedProfile(file.read(qMin(length, mostPacked)));
        at += head + qint64(length) + checksum;
    }
    return {};
}
