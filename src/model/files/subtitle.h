#pragma once

// One line of white text at the top or the bottom of a picture. Its size and place follow from the size of the
// picture alone, so that a small view shows what the file will hold.

#include "model/files/crop_data.h"
#include "model/photo/exposure.h"

#include <QColor>

class QPainter;

// `picture` is where the cropped picture lies on the painter's device.
void paintSubtitle(QPainter& painter, const SCropData& subtitle, const QRect& picture); // the text alone

inline constexpr QColor subtitleBoxColour(64, 64, 64, 128);
QRect subtitleBox(const SCropData& subtitle, const QRect& picture); // empty without a text, or when none is chosen

// Box, shadow and text into 16-bit pixels, from any thread. False without memory, and then nothing has changed.
bool imprintSubtitle(const PictureView& picture, const SCropData& subtitle);
