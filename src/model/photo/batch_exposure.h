#pragma once

#include "model/photo/exposure.h"

// A photo of the batch processing, where thousands are open at once. It is neither prepared nor reported when it
// can't be used, and while the program works on previews, a small preview is all that it keeps.
class CExposureBatch : public CExposure
{
public:
    bool allocateBuffers() override;
    bool setImageFile(const QString& path, QSize fullSize) override; // for previews, smaller pixels may follow
    bool takeBitmap(PhotoPixels pixels, float targetLuminance, const ImportSettings& import,
                    const LuminanceSettings& luminance) override;
    bool convertBitmap(PhotoPixels pixels, float targetLuminance, const ImportSettings& import,
                       const LuminanceSettings& luminance) override;

private:
    bool convertToPreview(PhotoPixels pixels, const LuminanceSettings& luminance);
};
