#include "model/series/last_stack.h"

#include "core/operator_settings.h"
#include "core/row_bands.h"
#include "model/series/exposure_series.h"
#include "ui/program_state.h"

void LastStack::begin(const CExposureSeries& series)
{
    const PictureView size = series.current();
    Basis basis{getProgramState()->m_bPreviewMode,
                size.width,
                size.height,
                {},
                series.m_Stacking,
                series.m_Luminance,
                operatorSettings()};
    basis.series.store(series);
    basis.stacking.previewArea = {}; // the size has followed from it
    const RowRange painted = series.m_PaintedRows;
    m_bHasWeights = m_bComplete && !painted.isEmpty() && basis == m_Basis;
    m_bComplete = false;
    if (!series.m_bPainting || size.size() != pixels())
        m_Mix.reset();
    m_Basis = std::move(basis);

    m_Rows = {0, size.height};
    if (m_Mix && m_bHasWeights) {
        // A pixel of the preview is a mean, which reaches half a pixel up and down.
        const auto scaled = [&](int row) { return int(int64_t(row) * size.height / series.m_iHeight); };
        m_Rows.first = std::clamp(scaled(painted.first) - 2, 0, size.height);
        m_Rows.end = std::clamp(scaled(painted.end) + 2, m_Rows.first, size.height);
    } else if (!m_Mix && series.m_bPainting && isMemoryAvailable(double(pixels()) * 4 * sizeof(uint16_t)))
        m_Mix = newPixels(4 * pixels());
}

void LastStack::copy(const uint16_t* kept, uint16_t* to, int channels) const
{
    if (!kept || !to)
        return;
    const size_t row = size_t(m_Basis.width) * channels;
    forEachRow(int(row), m_Basis.height, [&](int y) { std::copy_n(kept + y * row, row, to + y * row); });
}
