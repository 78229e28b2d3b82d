#pragma once

// What a camera wrote, as photos and projects carry it.

#include "decoder/answer.h"

constexpr qsizetype mostMetadata = 64 << 20; // bytes of one photo

QByteArray toBytes(const PhotoMetadata& metadata);
PhotoMetadata metadataFrom(const QByteArray& bytes); // empty when they make no sense
