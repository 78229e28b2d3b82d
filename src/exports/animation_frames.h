#pragma once

// The frames of a loop in which light, camera and the relief itself swing once to and fro. Their colours are those
// of sRGB.

#include "core/control_rows.h"
#include "core/scratch.h"
#include "exports/export_job.h"
#include "exports/export_settings.h"

#include <QSize>

inline constexpr int framesPerSecond = 25;

QSize frameSize(const PictureView& picture, int width); // see AnimationSettings::width
QString shortMemoryForAnimation();

// For use inside an export: what fails is thrown.
class AnimationFrames
{
public:
    AnimationFrames(const PictureWithDepth& scene, const AnimationSettings& settings, QSize size);

    PictureView render(int frame); // is valid until the next one

private:
    void moveLight(float sine, float cosine);
    void moveCamera(float sine, float cosine);
    void rotate(float sine, float cosine);
    void apply(const char* name, const Rows& rows);
    bool isGrey() const;

    const AnimationSettings m_Settings;
    const PictureView m_DepthMap;
    const float m_fScale;
    const Scratch<uint16_t> m_Still, m_Pixels;
    const PictureView m_Frame;
};
