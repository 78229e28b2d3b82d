#pragma once

// What a stack leaves for the strokes of the brush that follow it. Painted weights count when the photos are mixed,
// after the calculated ones were smoothed: a stroke changes none of these, and the mix only in its own rows.

#include "model/photo/picture_memory.h"
#include "model/photo/picture_view.h"
#include "model/series/series_settings.h"
#include "model/series/series_snapshot.h"

#include <vector>

class LastStack
{
public:
    void begin(const CExposureSeries& series); // the next one, in the size of the preview switch
    void end() { m_bComplete = true; }
    bool isPreview() const { return m_Basis.isPreview; }
    bool isFullSize() const { return m_bComplete && !isPreview(); }

    bool hasWeights() const { return m_bHasWeights; } // the calculated ones of the last stack hold
    RowRange rows() const { return m_Rows; }          // in which the photos are to be mixed

    // Later steps change the mix and its depth in place. While the user paints, both are also kept as they were:
    // they are made here, and copied to where those steps take them.
    uint16_t* picture() const { return m_Mix.get(); } // null unless it is kept
    uint16_t* depth() const { return m_Mix ? m_Mix.get() + 3 * pixels() : nullptr; }
    void copyPicture(uint16_t* to) const { copy(picture(), to, 3); }
    void copyDepth(uint16_t* to) const { copy(depth(), to, 1); }

private:
    // On what weights and mix depend, but for what the photos show and what is painted into them.
    struct Basis
    {
        bool isPreview;
        int width, height;
        SCalcSnapshot series;
        StackingSettings stacking;
        LuminanceSettings luminance;
        std::vector<float> core; // see operatorSettings
        bool operator==(const Basis&) const = default;
    };
    size_t pixels() const { return size_t(m_Basis.width) * m_Basis.height; }
    void copy(const uint16_t* kept, uint16_t* to, int channels) const;

    Basis m_Basis{};
    bool m_bComplete = false, m_bHasWeights = false;
    RowRange m_Rows;
    PixelBuffer m_Mix;
};
