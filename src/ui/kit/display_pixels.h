#pragma once

// The image core draws into display pixels, 0xAARRGGBB without gaps. So do Qt's images of 32 bits.

#include <cstdint>
#include <QImage>

inline uint32_t* pixelsOf(QImage& image)
{
    return reinterpret_cast<uint32_t*>(image.bits());
}

// No copy: the pixels have to outlive the image.
inline QImage imageOver(const uint32_t* pixels, QSize size, QImage::Format format = QImage::Format_RGB32)
{
    return {reinterpret_cast<const uchar*>(pixels), size.width(), size.height(), format};
}
