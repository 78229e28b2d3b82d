/*
 * Keeps an ordered list of circular stencils, each with a target, a source and a radius, and
 * applies the user's edits to it. Positions are shares of the picture's width and height, radii
 * are shares of its shorter side. Adding or resizing a stencil limits its radius, seeks a source
 * in the picture, then sorts the large ones to the front. The selection is an index into the list,
 * so code that removes, replaces or reorders stencils has to correct it too.
 */
#include "model/series/stencil_set.h"

#include "core/colour.h"
#include "core/params.h"
#include "model/photo/moved_point.h"

#include <algorithm>
#include <cmath>

static float limitedRadius(float radius)
{
    return std::clamp(radius, smallestStencilRadius, largestStencilRadius);
}

float radiusFromRelative(float position)
{
    // Halfway along, 0.5 gives 0.009 + 0.5 * 0.041 = 0.0295. The limit keeps rounding in the mix
    // from leaving the range.
    return limitedRadius(mix(smallestStencilRadius, largestStencilRadius, clamp01(position)));
}

float relativeFromRadius(float radius)
{
    return clamp01((radius - smallestStencilRadius) / (largestStencilRadius - smallestStencilRadius));
}

// --- The records ---

SStencil StencilSet::getStencil(int i) const
{
    return has(i) ? m_Stencils[size_t(i)] : SStencil();
}

void StencilSet::setStencil(unsigned i, const SStencil& stencil)
{
    // An index behind the last one adds a single stencil at the end: with 3 in the list, index 150
    // fills index 3.
    if (i >= capacity)
        return;
    SStencil& kept = i < m_Stencils.size() ? m_Stencils[i] : m_Stencils.emplace_back();
    kept = stencil;
    const auto mend = [&](auto... fields) {
        ((kept.*fields = std::isfinite(kept.*fields) ? kept.*fields : SStencil().*fields), ...);
    };
    mend(&SStencil::radius, &SStencil::opacity, &SStencil::dstx, &SStencil::dsty, &SStencil::srcx, &SStencil::srcy);
    // Only after the mending: a NaN can't be clamped, and an infinite radius becomes the default,
    // not the largest.
    kept.radius = limitedRadius(kept.radius);
}

void StencilSet::clearStencils()
{
    m_Stencils.clear();
    // An old index would select whichever stencil is added in its place.
    deselectAll();
}

// --- Following the photos ---

namespace {

// In pixels. Of a pixel's points only the centre stays in it when the picture is mirrored.
QPointF centreOfPixel(double x, double y, QSize size)
{
    // The product is rounded as a float: 0.29 of 100 gives column 29, where doubles would end just
    // below it and fall to 28.
    return {std::floor(float(size.width()) * float(x)) + 0.5, std::floor(float(size.height()) * float(y)) + 0.5};
}

// Whether the crop takes a part of the circle away. Where it leaves a side of the picture alone, it doesn't.
bool cutsOff(const GeometryChange& crop, QSize size, QPointF centre, double radius)
{
    return (crop.left > 0 && centre.x() - radius < crop.left) || (crop.top > 0 && centre.y() - radius < crop.top) ||
           (crop.right < size.width() && centre.x() + radius > crop.right) ||
           (crop.bottom < size.height() && centre.y() + radius > crop.bottom);
}

} // namespace

int StencilSet::follow(const GeometryChange& change, QSize before)
{
    if (change.kind == GeometryChange::Develop)
        return 0;
    SStencilList kept;
    for (SStencil stencil : m_Stencils) {
        const QPointF target = centreOfPixel(stencil.dstx, stencil.dsty, before);
        const QPointF source = centreOfPixel(stencil.srcx, stencil.srcy, before);
        if (change.kind == GeometryChange::Crop) {
            const float radius = stencil.radius * float(std::min(before.width(), before.height()));
            // A target may hang over the new edge, so its centre alone counts. A source has to
            // keep its whole circle.
            if (cutsOff(change, before, target, 0) || cutsOff(change, before, source, radius))
                continue;
            // The same pixels are another share of the cropped picture: 0.02 of 1000 is 20 pixels,
            // and 20 of 600 is 0.033. Cropped to 300 it would be 0.067, so the limit of 0.05
            // shrinks the circle to 15 pixels.
            stencil.radius =
                limitedRadius(radius / float(std::min(change.right - change.left, change.bottom - change.top)));
        }
        const QPointF to = moved(target, change, before), from = moved(source, change, before);
        kept.push_back(
            {stencil.findbestmatch, stencil.radius, stencil.opacity, to.x(), to.y(), from.x(), from.y()});
    }
    const int lost = getStencilCount() - int(kept.size());
    m_Stencils = std::move(kept);
    // Dropped stencils shift the indices behind them, so the old selection could name another one.
    deselectAll();
    return lost;
}

// --- The selection ---

void StencilSet::select(SStencilHandle handle)
{
    m_Selection = has(handle.index) ? handle : SStencilHandle();
}

void StencilSet::selectOther(bool forward)
{
    const int next = m_Selection.index + (forward ? 1 : -1);
    // Past either end it goes on at the other. With nothing selected the index is -1, so forward
    // gives 0, and backward gives -2 and thus the last. In an empty list select turns both results
    // into no selection.
    select({has(next) ? next : forward ? 0 : getStencilCount() - 1});
}

// --- Edits ---

QPointF StencilSet::position(SStencilHandle handle) const
{
    const SStencil stencil = getStencil(handle.index);
    return handle.end == SStencilHandle::Target ? QPointF(stencil.dstx, stencil.dsty)
                                                : QPointF(stencil.srcx, stencil.srcy);
}

void StencilSet::setPosition(SStencilHandle handle, QPointF position)
{
    if (!has(handle.index))
        return;
    SStencil& stencil = m_Stencils[size_t(handle.index)];
    if (handle.end == SStencilHandle::Target) {
        stencil.dstx = position.x();
        stencil.dsty = position.y();
    } else {
        stencil.srcx = position.x();
        stencil.srcy = position.y();
        // findBestMatch passes over stencils without this flag, so later searches leave the chosen
        // source alone.
        stencil.findbestmatch = false;
    }
    clampStencils();
}

int StencilSet::addStencil(QPointF target, float radius)
{
    if (isFull())
        return -1;
    const int last = getStencilCount();
    setStencil(unsigned(last), {.radius = radius, .dstx = target.x(), .dsty = target.y()});
    clampStencils();
    // Before the sort, because until then the new stencil is sure to be at this index.
    rematch(last);
    return sortByRadius(last);
}

void StencilSet::deleteSelected()
{
    if (!selected())
        return;
    m_Stencils.erase(m_Stencils.begin() + m_Selection.index);
    // Selects the one before the gap. After deleting index 0 of 3 that is index 1, the last of the
    // two left; after the only one, none.
    selectOther(false);
}

void StencilSet::moveTarget(QPoint pixels)
{
    if (!selected() || !m_pPicture)
        return;
    const SStencilHandle target{m_Selection.index};
    setPosition(target, position(target) + QPointF(double(pixels.x()) / m_pPicture->width(),
                                                   double(pixels.y()) / m_pPicture->height()));
    rematch(target.index);
}

void StencilSet::resizeSelected(float radius, bool finished)
{
    if (!selected())
        return;
    selected()->radius = limitedRadius(radius);
    // A new size gives up a source that was placed by hand. While the change goes on, the search
    // and the sort wait for the final radius.
    selected()->findbestmatch = true;
    if (!finished)
        return;
    rematch(m_Selection.index);
    sortByRadius(-1);
}

void StencilSet::setBestMatch(bool on)
{
    if (!selected())
        return;
    selected()->findbestmatch = on;
    if (on)
        rematch(m_Selection.index);
}

void StencilSet::clampStencils()
{
    if (!m_pPicture)
        return;
    const float width = float(m_pPicture->width()), height = float(m_pPicture->height());
    const auto limit = [](double& value, float low, float high) {
        value = value < low ? low : value > high ? high : value;
    };
    // In 2000 x 1000 pixels a radius of 0.02 is 20 pixels, so sources stay within 0.01..0.99
    // across and 0.02..0.98 down. Targets end at 0.9995, which is still the last column, 1999.
    for (SStencil& stencil : m_Stencils) {
        limit(stencil.dstx, 0, (width - 1) / width);
        limit(stencil.dsty, 0, (height - 1) / height);
        const float radius = stencil.radius * std::min(width, height);
        limit(stencil.srcx, radius / width, 1 - radius / width);
        limit(stencil.srcy, radius / height, 1 - radius / height);
    }
}

void StencilSet::rematch(int i)
{
    if (!has(i) || !m_pPicture)
        return;
    // Its own source first, then those of the others. They get findBestMatch and not rematch:
    // their targets haven't moved, so nothing else is newly covered.
    findBestMatch(i);
    rematchCovered(i);
}

void StencilSet::rematchAll()
{
    for (int i = 0; i < getStencilCount(); ++i)
        findBestMatch(i, true);
}

void StencilSet::findBestMatch(int i, bool keepsGood)
{
    SStencil& stencil = m_Stencils[size_t(i)];
    if (!stencil.findbestmatch)
        return;
    // A failed search leaves the source where it was and clears the flag, so the stencil isn't
    // searched for again until the flag is set anew, as resizeSelected does.
    if (float x, y; m_pPicture->findBestMatch(m_Stencils, size_t(i), &x, &y, keepsGood) == MP_SUCCESS) {
        stencil.srcx = x;
        stencil.srcy = y;
    } else
        stencil.findbestmatch = false;
}

void StencilSet::rematchCovered(int i)
{
    const int width = m_pPicture->width(), height = m_pPicture->height();
    const SStencil& covering = m_Stencils[size_t(i)];
    for (int j = 0; j < getStencilCount(); ++j) {
        const SStencil& other = m_Stencils[size_t(j)];
        // Measured in pixels, as equal shares of width and height differ in length. In 2000 x
        // 1000, radii of 0.02 and 0.03 touch at up to 50 pixels; a source 0.02 to the side is 40
        // away and is sought again.
        const double distance =
            std::hypot((other.srcx - covering.dstx) * width, (other.srcy - covering.dsty) * height);
        if (j != i && distance <= double(other.radius + covering.radius) * std::min(width, height))
            findBestMatch(j);
    }
}

// The large ones first, so that small ones can mend what they leave.
int StencilSet::sortByRadius(int watched)
{
    for (int i = 0; i < getStencilCount(); ++i)
        for (int j = i + 1; j < getStencilCount(); ++j) {
            if (m_Stencils[size_t(j)].radius <= m_Stencils[size_t(i)].radius)
                continue;
            std::swap(m_Stencils[size_t(i)], m_Stencils[size_t(j)]);
            // Both indices follow their stencils: when 0 and 2 are exchanged, a selected 2 becomes
            // 0. An index of -1 matches neither and stays.
            for (int* const index : {&watched, &m_Selection.index})
                *index = *index == i ? j : *index == j ? i : *index;
        }
    return watched;
}
