#include "model/series/series_snapshot.h"

#include "model/series/exposure_series.h"

std::vector<SCalcSnapshot::Photo> SCalcSnapshot::photosOf(const CExposureSeries& series)
{
    std::vector<Photo> photos;
    for (const auto& e : series.m_Exposures)
        photos.push_back({e.get(), e->m_fAvgLuminance, e->m_fGlobalWeight, e->m_fExposureValue, e->m_bActive,
                          e->m_bMaster, e->m_bSynthetic});
    return photos;
}

void SCalcSnapshot::store(const CExposureSeries& series)
{
    m_Photos = photosOf(series);
    m_sKernel = series.m_sKernel;
    m_Parameters = series.m_fParameters;
}

bool SCalcSnapshot::matches(const CExposureSeries& series) const
{
    if (series.m_Exposures.empty())
        return m_sKernel == series.m_sKernel;
    return m_Photos == photosOf(series) && m_sKernel == series.m_sKernel && m_Parameters == series.m_fParameters;
}
