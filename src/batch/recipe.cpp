#include "batch/recipe.h"

void Recipe::tell(CExposureSeries& series) const
{
    series.m_sKernel = kernel;
    series.m_fParameters = parameters;
    series.m_Import = import;
    series.m_Stacking = stacking;
    series.m_Luminance = luminance;
}

bool Recipe::finish(const CExposureSeries& series, const PictureView& picture, bool preview) const
{
    if (!chain)
        return true;
    FinishingSettings settings = finishing;
    settings.luminance = luminance;
    if (preview) // a full run sees to that itself
        applyLuminance(luminance, picture.pixels, picture.width, picture.height);
    CPostProcessing look = *chain;
    look.setExposureSeries(&series);
    return look.Process(picture, {series.m_iWidth, series.m_iHeight}, settings, preview);
}
