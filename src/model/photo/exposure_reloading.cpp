// A photo comes from its file again, and catches up with what has become of its series since.

#include "core/exposure_curve.h"
#include "core/progress.h"
#include "core/settings.h"
#include "model/photo/operator_calls.h"
#include "model/progress_phases.h"
#include "model/series/exposure_series.h"

#include <cmath>

namespace {

const char wrongSize[] = "Die neu geladene Bilddatei hat nicht die passene Auflösung";

// In the size that the photos had when they were loaded. A file that has been replaced by one of another shape is
// not bent to that.
SExposureFile loadAgain(const QString& path, const ImportSettings& import, const LuminanceSettings& luminance,
                        const SeriesGeometry& geometry)
{
    SExposureFile file;
    CImageLoader loader(import.autoRotate, luminance);
    loader.addFile(path);
    loader.loadAll([&](SExposureFile loaded) {
        file = std::move(loaded);
        return true;
    });
    if (!file.pixels)
        return file;
    const QSize before(geometry.width, geometry.height);
    const auto shapeOf = [](QSize size) { return float(size.width()) / float(size.height()); };
    const bool isSimilar = before.height() > 0 && std::abs(shapeOf(file.pixels.size) - shapeOf(before)) < 0.25f;
    const QSize target = isSimilar ? before : QSize();
    file.pixels =
        CExposureSeries::rescaleBitmap(std::move(file.pixels), import, -1, target.width(), target.height());
    return file;
}

// Null, or the untranslated reason why it can't be done.
const char* repeatChanges(CExposure& photo, const std::vector<GeometryChange>& changes,
                          const LuminanceSettings& luminance)
{
    if (changes.empty())
        return nullptr;
    PixelBuffer spare = newPixels(photo.full().size() * 3);
    if (!spare)
        return "Es steht nicht genug Arbeitsspeicher zur Verfügung.";
    for (const GeometryChange& c : changes) {
        if (c.kind == GeometryChange::Develop) {
            if (!developPicture(c.development, photo.full(), 1, luminance, {}))
                return "Die RAW-Entwicklung konnte nicht wiederholt werden.";
            photo.m_fAvgLuminance = meanLuminance(photo.full());
        } else if (c.kind != GeometryChange::Crop) {
            photo.drawTurned(c.kind, spare.get());
            photo.takeTurned(c.kind, spare);
        } else if (c.cropsWithin(photo.m_iWidth, photo.m_iHeight))
            photo.crop(c.left, c.top, c.right, c.bottom, true);
        else
            return wrongSize;
    }
    return nullptr;
}

} // namespace

bool CExposure::reload(const ImportSettings& import, const LuminanceSettings& luminance,
                       const SeriesGeometry& geometry)
{
    const auto refuse = [&](const char* reason) {
        reportPhoto(PhaseLoad, m_sFileName, IExposure::tr(reason), ProgressError);
        return false;
    };
    forgetFormerAbort();
    SExposureFile file = loadAgain(m_sFilePath, import, luminance, geometry);
    if (!file.pixels)
        return refuse("Die Bilddatei konnte nicht neu geladen werden");

    // The present picture stays until the new one is complete. Painted weights stay in any case.
    CExposure photo;
    const auto fits = [&] { return photo.m_iWidth == m_iWidth && photo.m_iHeight == m_iHeight; };
    if (!photo.setImageFile(m_sFilePath, file.pixels.size))
        return false;
    if (geometry.changes.empty() && !fits())
        return refuse(wrongSize);
    if (!photo.takeBitmap(std::move(file.pixels), file.targetLuminance, import, luminance))
        return false;
    if (const char* reason = repeatChanges(photo, geometry.changes, luminance))
        return refuse(reason);
    if (!fits())
        return refuse(wrongSize);

    m_pImage = std::move(photo.m_pImage);
    m_CameraBytes = std::move(file.cameraBytes);
    m_Metadata.reset();
    m_Camera.reset();
    m_fAvgLuminance = photo.m_fAvgLuminance;
    m_fExposureValue = exposureAsLoaded;
    m_bSynthetic = false;
    if (!allocateBuffers())
        return false;
    updatePreview();
    return true;
}
