#include "model/files/crop_data.h"

#include <algorithm>
#include <cmath>

namespace {

// A crop along one side of the picture.
struct Span
{
    Span(float from, float to, int whole)
        : whole(std::max(whole, 1)), first(std::clamp(pixelAt(from), 0, this->whole - 1)),
          length(std::clamp(pixelAt(to) - first, 1, this->whole - first))
    {
    }

    int pixelAt(float share) const { return int(std::lround(double(share) * whole)); }
    double share() const { return double(length) / whole; }

    void resize(double wanted) // around its centre, as far as the picture allows
    {
        const int resized = int(std::clamp(std::round(wanted), 1.0, double(whole)));
        first = std::clamp(first + (length - resized) / 2, 0, whole - resized);
        length = resized;
    }

    const int whole;
    int first, length;
};

// Makes `derived` so many times as long as `kept`, which gives way only where the picture ends.
void keepRatio(Span& kept, Span& derived, double ratio)
{
    const double wanted = kept.length * ratio;
    derived.resize(wanted);
    if (std::round(wanted) > derived.whole)
        kept.resize(derived.length / ratio);
}

} // namespace

QRect croppedPixels(const SCropData& crop, QSize picture)
{
    const FractionRect part = crop.cropEnabled ? crop.rect : FractionRect();
    Span columns(part.left, part.right, picture.width()), rows(part.top, part.bottom, picture.height());
    if (crop.aspect > 0) {
        if (columns.share() >= rows.share())
            keepRatio(columns, rows, 1.0 / crop.aspect);
        else
            keepRatio(rows, columns, crop.aspect);
    }
    return {columns.first, rows.first, columns.length, rows.length};
}
