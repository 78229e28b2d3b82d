#pragma once

// What a camera wrote, as photos and projects carry it.

#include "decoder/answer.h"

#include <QDataStream>

constexpr auto projectStream = QDataStream::Qt_6_0; // for good: newer versions of Qt must read it, and older ones
constexpr qsizetype mostMetadata = 64 << 20;        // bytes of one photo

QByteArray toBytes(const PhotoMetadata& metadata);
PhotoMetadata metadataFrom(const QByteArray& bytes); // empty when they make no sense
