/*
 * Turns a crop stored as fractions of the picture into whole pixels, and keeps it in the project
 * together with the subtitle. Columns and rows are treated as two separate spans; if an aspect
 * ratio is wanted, one is derived from the other, and both stay inside the picture. Loading
 * accepts whatever the project contains and brings it back to values that the rest can work with.
 */
#include "model/files/crop_data.h"

#include "ui/settings_file.h"

#include <algorithm>
#include <cmath>
#include <QSettings>

namespace {

// A crop along one side of the picture.
struct Span
{
    // The members are initialised in the order of their declaration, so `whole` is ready for
    // pixelAt, and `first` for the length. From 0.25 to 0.75 of 1000 gives 250 and 500; from 1 to
    // 1 gives 999 and 1, as a span has at least one pixel.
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
        // Needs the old length, so it comes before that is replaced. At 900 with length 100 of
        // 1000, a wish for 300 would start at 800 and is moved to 700 to end with the picture.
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
    // If the derived side hits the picture's end, the kept one shrinks to hold the ratio: 800 at
    // ratio 0.75 wants 600, but with only 500 there the kept side becomes 667.
    if (std::round(wanted) > derived.whole)
        kept.resize(derived.length / ratio);
}

} // namespace

QRect croppedPixels(const SCropData& crop, QSize picture)
{
    const FractionRect part = crop.cropEnabled ? crop.rect : FractionRect();
    Span columns(part.left, part.right, picture.width()), rows(part.top, part.bottom, picture.height());
    // Applies without a crop too. The side that covers the larger share of the picture is kept. A
    // whole picture of 3000 x 2000 at aspect 1 keeps its columns, wants 3000 rows, gets 2000, and
    // so ends as 2000 x 2000 starting at column 500.
    if (crop.aspect > 0) {
        if (columns.share() >= rows.share())
            keepRatio(columns, rows, 1.0 / crop.aspect);
        else
            keepRatio(rows, columns, crop.aspect);
    }
    return {columns.first, rows.first, columns.length, rows.length};
}

// --- In the project ---

static QString key(const char* name)
{
    return QStringLiteral("ResultCrop/") + name;
}

// Saving and loading both go through this table, so the names cannot drift apart.
static constexpr std::pair<const char*, float FractionRect::*> storedSides[] = {{"Left", &FractionRect::left},
                                                                                {"Top", &FractionRect::top},
                                                                                {"Right", &FractionRect::right},
                                                                                {"Bottom", &FractionRect::bottom}};

void SCropData::save(QSettings& project) const
{
    const auto store = [&](const char* name, float value) {
        project.setValue(key(name), QString::number(value, 'g', 9)); // which brings back the same number
    };
    // A crop that is turned off is written as the default rectangle, from which loading knows that
    // there is none.
    for (const auto& [name, side] : storedSides)
        store(name, cropEnabled ? rect.*side : FractionRect().*side);
    store("Aspect", aspect);
    project.setValue(key("Subtitle"), text);
    project.setValue(key("SubtitleSize"), size);
    project.setValue(key("SubtitleAtBottom"), subtitleAtBottom);
    project.setValue(key("SubtitleBackground"), background);
}

SCropData SCropData::load(const QSettings& project)
{
    SCropData crop;
    const auto number = [&](const char* name, float otherwise) {
        return floatIn(project.value(key(name))).value_or(otherwise);
    };
    for (const auto& [name, side] : storedSides)
        crop.rect.*side = std::clamp(number(name, crop.rect.*side), 0.f, 1.f);
    // Checked after the clamping, which can itself make sides meet: 1.2 and 1.5 both become 1.
    // Such an empty or reversed crop is dropped as a whole.
    if (crop.rect.left >= crop.rect.right || crop.rect.top >= crop.rect.bottom)
        crop.rect = {};
    crop.cropEnabled = crop.rect != FractionRect();
    crop.aspect = number("Aspect", crop.aspect);
    crop.text = project.value(key("Subtitle")).toString();
    // Text that is no number reads as 0 and is then brought into the range like any other value.
    crop.size = std::clamp(project.value(key("SubtitleSize"), crop.size).toInt(), int(Small), int(Large));
    crop.subtitleAtBottom = project.value(key("SubtitleAtBottom"), crop.subtitleAtBottom).toBool();
    crop.background = project.value(key("SubtitleBackground"), crop.background).toBool();
    return crop;
}
