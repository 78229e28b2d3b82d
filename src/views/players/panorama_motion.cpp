/*
 * Lets a panorama view glide: zoomBy and pull set a zoom target and velocities, which repeated
 * advance calls turn into motion until isAtRest finds what is left below small thresholds.
 */
#include "views/players/panorama_motion.h"

#include <algorithm>
#include <cmath>
#include <numbers>

bool PanoramaMotion::isAtRest() const
{
    return !automatic && std::abs(zoom - zoomTarget) < 0.01f && std::abs(yawVelocity) < 0.0001f &&
           std::abs(pitchVelocity) < 0.0001f;
}

void PanoramaMotion::advance(float milliseconds)
{
    constexpr float pi = std::numbers::pi_v<float>, straightDown = 1.5707963f;
    constexpr float friction = 0.05f, zoomGlide = 0.1f; // shares in a step
    const float step = milliseconds / 30;
    yaw += step * yawVelocity;
    pitch += step * pitchVelocity;
    if (std::abs(pitch) >= straightDown) {
        pitch = std::copysign(straightDown, pitch);
        pitchVelocity = 0;
    }
    if (automatic) { // slow waves that never quite repeat
        // The swing overwrites the angles just added up, so the velocities do not steer while it
        // runs.
        swingCounter += 2;
        const float around = float(swingCounter) * 1.3f * step, upAndDown = float(swingCounter) * 1.2f * step;
        yaw = pi * (0.7721f * std::cos(around * 0.000179f) + std::sin(around * 0.000473f));
        pitch = 0.12f * (std::sin(upAndDown * 0.0017f) + std::cos(upAndDown * 0.0037f));
    } else {
        // In 30 milliseconds a velocity loses 5 percent.
        yawVelocity *= 1 - friction * step;
        pitchVelocity *= 1 - friction * step;
    }
    zoom += (zoomTarget - zoom) * zoomGlide * step;
}

void PanoramaMotion::zoomBy(int wheelAngle)
{
    constexpr float widest = 0.5f, narrowest = 5;
    // This scales the zoom shown now, not the former target: from 1, an angle of 120 gives 1.48.
    zoomTarget = std::clamp((float(wheelAngle) * 0.004f + 1) * zoom, widest, narrowest);
}

void PanoramaMotion::pull(int across, int down)
{
    const float slowness = std::sqrt(zoom); // what is enlarged would rush by
    // A new pull replaces the velocity: 150 pixels at zoom 1 give 0.01, at zoom 4 half of that.
    yawVelocity = float(across) / 15000 / slowness;
    pitchVelocity = float(down) / 7500 / slowness;
}
