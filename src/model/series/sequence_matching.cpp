// Which of many photos belong together, told by how they look and when they were taken.

#include "fusion/alignment/level_map.h"
#include "model/series/exposure_series.h"

#include <algorithm>
#include <cmath>

// 1 for a photo that was taken between the others, 0 for one that is 20 minutes away from them.
static double nearnessInTime(const CExposureSeries& series, int64_t time)
{
    constexpr double furthest = 20 * 60;
    std::vector<int64_t> times;
    for (const auto& photo : series.m_Exposures)
        if (photo->m_iCaptureTime >= 0)
            times.push_back(photo->m_iCaptureTime);
    if (time < 0 || series.m_Exposures.size() <= 2 || times.empty())
        return 1;
    const auto [first, last] = std::ranges::minmax(times);
    const int64_t distance = std::max({first - time, time - last, int64_t(0)});
    return std::max(1 - double(distance) / furthest, 0.);
}

static QString extensionOf(const CExposure& photo)
{
    return photo.m_sFileName.sliced(photo.m_sFileName.lastIndexOf('.') + 1);
}

float CExposureSeries::matchBatchSequence(const CExposure& candidate) const
{
    if (m_Exposures.empty() || candidate.m_iWidth != m_iWidth || candidate.m_iHeight != m_iHeight ||
        extensionOf(candidate) != extensionOf(*m_Exposures[0]))
        return 0;

    // Some twenty of the photos tell enough.
    const size_t count = m_Exposures.size(), step = std::max<size_t>(count / 20, 1);
    double sum = 0;
    for (size_t i = 0; i < count; i += step)
        sum += MP_calcMapMatchRatioFull(candidate.m_LevelMap.data(), m_Exposures[i]->m_LevelMap.data(),
                                        m_iPreviewWidth, m_iPreviewHeight);
    const double likeness = sum / (double(count) / double(step));
    return float(std::sqrt(nearnessInTime(*this, candidate.m_iCaptureTime) * likeness));
}
