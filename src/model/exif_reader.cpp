// What the camera wrote into a photo's file.

#include "model/exposure.h"

const std::map<int, ExifSection>& CExposure::getExifTags()
{
    m_bExifLoaded = true;
    return m_ExifSections;
}

void CExposure::readCaptureTime(FIBITMAP*) {}

QString CExposure::getGPSLatitude() const
{
    return m_sGPSLatitudeRef + m_sGPSLatitude;
}

QString CExposure::getGPSLongitude() const
{
    return m_sGPSLongitudeRef + m_sGPSLongitude;
}
