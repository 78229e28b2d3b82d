#pragma once

// What lumetra_decoder answers about a photo's file. It travels through memory that both processes share, so that
// the pixels need no copy. The program takes it for the word of a stranger, since a file may have taken over the
// decoder.

#include "decoder/bitmap.h"

#include <optional>
#include <QByteArray>
#include <QList>
#include <QStringList>

// What the camera, or a program since, wrote about the photo.
struct PhotoTag
{
    qint32 group; // as the image-file library counts them
    quint16 id;
    QString name, text, meaning; // to read
    QByteArray value;            // only where a saved picture inherits it
};
bool isInherited(int group); // by saved pictures

struct PhotoMetadata
{
    qint32 format = -1; // of the file, as the image-file library counts them; -1: none that it reads
    QList<PhotoTag> tags = {};
    QByteArray profile = {};
    quint32 dotsX = 0, dotsY = 0; // per metre
};

struct DecoderAnswer
{
    QStringList messages;
    bool isCut = false; // a part of the photo is missing, or all of it
    QSize size;         // of the whole photo, also when the bitmap is smaller
    qint32 bits = 0;    // of a pixel
    PhotoMetadata metadata;
    Bitmap bitmap;
};

bool writeAnswer(int memory, const DecoderAnswer& answer);
// Nothing when it doesn't fit together. Nobody can take the memory away any more.
std::optional<DecoderAnswer> readAnswer(int memory);
