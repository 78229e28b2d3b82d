/*
 * Applies one brush stroke to the painted weight map of a photo. A caller can ask which rows the
 * stroke reaches and whether it changes a given photo; paintInto() then works dab by dab on the
 * map and finally refreshes the preview of the weights.
 */
#include "mainwindow/editing/weight_stroke.h"

#include "core/settings.h"
#include "fusion/weights/weight_brush.h"
#include "model/photo/exposure.h"

#include <algorithm>

RowRange WeightStroke::rows() const
{
    if (places.empty())
        return {};
    const auto [top, bottom] = std::ranges::minmax(places, {}, &QPointF::y);
    // The extra rows make up for the cut fractions: places from y 10.5 to 20.5 with radius 4 give
    // 5 and 26.
    return {int(top.y() - radius) - 1, int(bottom.y() + radius) + 2};
}

bool WeightStroke::changes(const CExposure& photo, bool isChosen) const
{
    const bool isPainted = !photo.m_pManualWeightMap.isBlank();
    switch (tool) {
    case TakeOver:
        // Active photos count too, as paintInto() lowers the ones that aren't chosen.
        return isChosen || photo.m_bActive;
    case Smooth:
        return isChosen && isPainted;
    case Erase:
        return isPainted;
    default:
        return isChosen;
    }
}

void WeightStroke::paintInto(CExposure& photo, bool isChosen) const
{
    const int width = photo.m_iWidth, height = photo.m_iHeight;
    int16_t* const map = photo.m_pManualWeightMap.edit();
    // Opacity 0.5 gives 0.05 for a chosen photo and -0.05 for another.
    const float strength = opacity * (isChosen ? 0.1f : -0.1f); // of one dab
    const auto dab = [&](float x, float y) {
        if (tool == Smooth)
            MP_smoothBrushArea(width, height, x, y, map, radius);
        else if (tool == Erase)
            MP_clearBrushInWeightMap(width, height, x, y, map, radius);
        else
            MP_paintBrushToWeightMap(width, height, x, y, map, radius, strength);
    };
    for (const QPointF place : places) {
        const auto x = float(place.x()), y = float(place.y());
        dab(x, y);
        // With width 1000, a dab at x = 5 is repeated at -995 and 1005, so a brush that hangs over
        // one edge goes on at the other.
        if (MP_UI_GetDeGhostPanorama() == 1) // the edges meet
            for (const int way : {-width, width})
                dab(x + float(way), y);
    }
    photo.updatePreviewManualWeights();
}
