#pragma once

// What a camera wrote, as a project keeps it.

#include "decoder/answer.h"

QByteArray toBytes(const PhotoMetadata& metadata);
PhotoMetadata metadataFrom(const QByteArray& bytes); // empty when they make no sense
