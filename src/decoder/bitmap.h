#pragma once

// A picture as the image-file library holds it.

#include <memory>
#include <QSize>

struct FIBITMAP;
struct BitmapDeleter
{
    void operator()(FIBITMAP* bitmap);
    std::shared_ptr<void> pixels = {}; // when they are not the library's own
};
using Bitmap = std::unique_ptr<FIBITMAP, BitmapDeleter>;

QSize sizeOf(FIBITMAP* bitmap);
