#include "model/exposure_series.h"

bool CExposureSeries::saveToProject(QSettings*, const QString&)
{
    return false; // projects can't be written yet
}

bool CExposureSeries::loadFromProject(QSettings*, const QString&)
{
    return false;
}
