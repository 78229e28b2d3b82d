#pragma once

// What a camera wrote, as a project keeps it.

#include "decoder/answer.h"

QByteArray toBytes(const PhotoMetadata& metadata);   // empty when a project with them couldn't be opened
PhotoMetadata metadataFrom(const QByteArray& bytes); // empty when they make no sense
