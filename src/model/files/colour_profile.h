#pragma once

// What the numbers in the pixels of a picture mean. A photo's file says it, and the picture made from it says the
// same, or is brought to sRGB: that is what all programs show that ask for nothing.

#include "model/files/image_writer.h"

#include <QColorTransform>

// For a saved picture. Empty: sRGB, or nobody knows.
QByteArray profileOf(const PictureOrigin& origin);
QByteArray srgbProfile();

class ToSrgb
{
public:
    explicit ToSrgb(const PictureOrigin& origin);

    // Nothing, when the colours are those of sRGB already or are unknown.
    void convert(uint16_t* row, int width) const;
    void convertLinear(float* row, int width, float gamma) const; // of a picture raised to `gamma`

private:
    QColorTransform m_Transform;
    bool m_bNeeded = false;
};
