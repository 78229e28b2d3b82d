/*
 * Hands the part of a recipe that stacking needs to one series.
 */
#include "batch/recipe.h"

void Recipe::tell(CExposureSeries& series) const
{
    series.m_sKernel = kernel;
    series.m_fParameters = parameters;
    series.m_Import = import;
    series.m_Stacking = stacking;
    series.m_Luminance = finishing.luminance;
}
