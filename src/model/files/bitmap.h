#pragma once

// A decoded file, as the image-file library holds it.

#include <memory>
#include <QSize>

struct FIBITMAP;
struct BitmapDeleter
{
    void operator()(FIBITMAP* bitmap) const;
};
using Bitmap = std::unique_ptr<FIBITMAP, BitmapDeleter>;

QSize sizeOf(FIBITMAP* bitmap);
