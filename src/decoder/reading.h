#pragma once

// What lumetra_decoder does with a file, inside its own process.

#include "decoder/answer.h"

enum class Reading {
    Header,  // everything but pixels
    Preview, // of a RAW file the camera's own rendering, of any other file the photo
    Whole
};

// RAW files come upright, and others when `turns` is set. A picture of more than `mostBytes` is only described.
DecoderAnswer readPhoto(const QString& path, Reading reading, bool turns, double mostBytes);
