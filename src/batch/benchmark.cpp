/*
 * A time in milliseconds decides what happens here: it selects the phase, and the phase selects a
 * chain of operators whose control values swing with that same time. runFrame copies a window of
 * the scenes into the working picture, runs the chain on it in place, measures that, then slides
 * the window on and adds the time to the phase's sums. The scores are worked out from these sums,
 * so they can be asked for after any frame. picture() shows what the latest runFrame left in the
 * working picture.
 */
#include "batch/benchmark.h"

#include "core/dispatcher.h"
#include "core/pictures/display_rendering.h"
#include "core/settings.h"
#include "core/stopwatch.h"
#include "model/photo/operator_calls.h"
#include "ui/kit/display_pixels.h"

#include <cmath>

// --- What is calculated ---

int Benchmark::phaseAt(double time)
{
    // The tail begins past 50,000; 50,000 itself is still a border and gets noPhase below.
    if (time > phaseCount * phaseLength)
        return tail;
    // 23,456 gives phase 2, while 0, negative times and exact multiples such as 20,000 give
    // noPhase.
    return time > 0 && std::fmod(time, phaseLength) != 0 ? int(time / phaseLength) : noPhase;
}

// Depends on nothing but the time, so a given moment has the same controls on any machine. The
// paces are radians per millisecond: 0.0027 makes a full swing in about 2.3 seconds. Middle and
// reach are chosen so that the values stay between 0 and 1.
std::vector<Benchmark::Call> Benchmark::callsAt(double time)
{
    const auto sine = [=](double middle, double reach, double pace) {
        return float(middle + reach * std::sin(pace * time));
    };
    const auto cosine = [=](double middle, double reach, double pace) {
        return float(middle + reach * std::cos(pace * time));
    };
    const auto sharpen = [](float strength) { return Call{"MP_calcPixelSharpen", {{strength}, evenCurve}}; };
    const std::vector<float> centre{0.5f, 0.5f};

    switch (phaseAt(time)) {
    case 0: {
        // Six heights at six paces, from 0.0011 to 0.0021, so the curve changes its shape and
        // doesn't just move up and down.
        std::array<float, 6> mask;
        for (size_t i = 0; i < mask.size(); ++i)
            mask[i] = sine(0.5, 0.5, 0.0011 + 0.0002 * double(i));
        return {{"MP_calcPixelColorPencilPaint", {{0.75f}, {sine(0.5, 0.5, 0.0027)}, curveOfHeights(mask)}},
                sharpen(0.75f)};
    }
    case 1:
        return {{"MP_calcPixelRotate",
                 {{sine(0.5, 0.05, 0.0017)}, {sine(0.5, 0.15, 0.0025)}, {sine(0.1, 0.1, 0.0011)}, centre}},
                {"MP_calcPixelLensCorrection", {{sine(0.65, 0.15, 0.0029)}, centre}}};
    case 2:
        return {{"MP_calcPixelLocalContrast", {{0.1f}, {sine(0.63, 0.37, 0.0037)}, evenCurve}},
                {"MP_calcPixelColorContrast", {{0.25f}, {sine(0.63, 0.37, 0.0025)}, evenCurve}},
                sharpen(0.75f)};
    case 3: {
        Rows hues;
        for (int i = 0; i < 6; ++i)
            hues.push_back({sine(0.5, 0.35, 0.0011 + 0.0001 * i)});
        return {{"MP_calcPixelColorIntensity", {{sine(0.5, 0.25, 0.0029)}, evenCurve}},
                {"MP_calcPixelHueShift", hues},
                sharpen(0.5f)};
    }
    case 4:
        // Sine and cosine at one pace lead the last pair of values around a circle of radius 0.45.
        return {{"MP_calcPixelLightTuner",
                 {{0.5f}, {sine(0.4, 0.4, 0.0023)}, {sine(0.5, 0.45, 0.0015), cosine(0.5, 0.45, 0.0015)}}}};
    case tail:
        return {{"MP_calcPixelRotate", {{0.5f}, {sine(0.5, 0.05, 0.00031)}, {sine(0.3, 0.1, 0.00043)}, centre}},
                {"MP_calcPixelWarp",
                 {{0.4f}, {0.9f}, {sine(0.5, 0.35, 0.00051), cosine(0.5, 0.35, 0.00063)}, evenCurve}}};
    // On a border there is nothing to run, and runFrame leaves the bare scene in the picture.
    default:
        return {};
    }
}

// --- Frames ---

float Benchmark::runFrame(double time)
{
    // The same work on every machine, whatever its user has chosen.
    const ScopedSetting quality(MP_UI_GetQuality, MP_UI_SetQuality, 0.25f);
    const ScopedSetting sampleRate(MP_UI_GetSampleRate, MP_UI_SetSampleRate, 0.45f);
    const ScopedSetting exponent(MP_UI_GetKernelExponent, MP_UI_SetKernelExponent, 3.5f);
    const ScopedSetting luminance(MP_UI_GetLuminanceFlags, MP_UI_SetLuminanceFlags, 0);
    const ScopedSetting quiet(MP_UI_GetTimingLog, MP_UI_SetTimingLog, 0);
    const ScopedSetting whole(MP_UI_GetAbort, MP_UI_SetAbort, 0);
    // The operators write into the picture they read, so it has to be filled again for each frame,
    // or their effects would pile up.
    takeScene();
    const std::vector<Call> calls = callsAt(time);

    // Started after the scene and the controls are ready, so that neither adds to the measured
    // time.
    const double start = MP_getTime();
    MP_Params params = operatorParams();
    params.lummin = 0.1f;
    params.lummax = 0.9f;
    for (const Call& call : calls) {
        int row = 0;
        for (const auto& values : call.controls)
            setRow(params, row++, values);
        // These two rows follow the controls directly: after two rows of controls they are rows 2
        // and 3.
        setRow(params, row, fullOpacity);
        setRow(params, row + 1, {});
        // Between the first call and the last, the picture may stay on the graphics card.
        OpenCLManager::instance()->executeKernel(
            {call.kernel, side, side, m_Picture.data(), m_Picture.data(), params, {-1, 0, 0}},
            &call == &calls.front(), &call == &calls.back());
    }
    const auto milliseconds = float(MP_getElapsedSince(start));

    // Comes after the drawing, so the new offset takes effect in the next frame.
    moveOn(phaseAt(time), time, milliseconds);
    count(time, milliseconds);
    return milliseconds;
}

void Benchmark::takeScene()
{
    // A pixel has three bytes, so an offset of 512 starts 1536 bytes into the line. The shift
    // widens 8 bits to 16: 255 becomes 65,280.
    for (int y = 0; y < side; ++y) {
        const uchar* const line = m_Scenes.constScanLine(y) + 3 * int(m_fOffset);
        for (int i = 0; i < side * 3; ++i)
            m_Picture[size_t(y * side * 3 + i)] = uint16_t(line[i] << 8);
    }
}

// Each phase has a scene of its own, which slides in. The tail swings over all of them.
void Benchmark::moveOn(int phase, double time, float milliseconds)
{
    constexpr float farthest = (phaseCount - 1) * side - 1;
    // At 50,000 the cosine is 1, so the swing starts at 2047, next to where the last phase has its
    // scene, and takes about 110 seconds there and back.
    if (phase == tail)
        m_fOffset = m_fTargetOffset =
            float(0.5 * std::cos(0.000057 * (time - phaseCount * phaseLength)) + 0.5) * farthest;
    else if (phase != noPhase)
        m_fTargetOffset = float(phase * side);
    // The step grows with the way left and with the duration of the frame, so slow machines slide
    // about as fast as quick ones. With 512 to go and a frame of 20 ms it is 51.2. It is at least
    // 1, so that the end is reached, and at most the way itself, so that it isn't overshot.
    const float way = m_fTargetOffset - m_fOffset;
    const float step = std::min(std::max(std::abs(way) * milliseconds * 0.005f, 1.f), std::abs(way));
    m_fOffset += std::copysign(step, way);
}

QImage Benchmark::picture() const
{
    QImage image(side, side, QImage::Format_RGB32);
    MP_UI_convertRGB48ToARGB32(side, side, m_Picture.data(), pixelsOf(image));
    return image;
}

// --- Scores ---

void Benchmark::count(double time, float milliseconds)
{
    // The tail is left out also because m_Phases has no entry for it.
    if (const int phase = phaseAt(time); phase != noPhase && phase != tail) {
        m_Phases[size_t(phase)].frames += 1;
        m_Phases[size_t(phase)].milliseconds += milliseconds;
    }
}

float Benchmark::score(int phase) const
{
    const auto [frames, milliseconds] = m_Phases[size_t(phase)];
    // A mean of 20 ms gives 2000 / 20.001 * 512 * 512 / 1,000,000, about 26.2. The 0.001 keeps a
    // mean of zero from dividing by zero.
    return frames > 0 ? 2000 / (milliseconds / frames + 0.001f) * side * side / 1'000'000 : 0;
}

float Benchmark::total() const
{
    // A phase without frames adds 0. Five phases of 26.2 make about 1285.
    float sum = 0;
    for (int phase = 0; phase < phaseCount; ++phase)
        sum += score(phase);
    return sum * 9.80665f;
}

float Benchmark::stars(float total)
{
    constexpr float nextQuarter[] = {1000, 1300, 1700, 2200, 2800,  3500,  4300,  5200,
                                     6200, 7300, 8500, 9800, 11200, 12700, 14300, 16000};
    // Counts the limits that are reached, and a limit itself counts: 1285 gives 1.25, 1300 gives
    // 1.5, and from 16,000 on it is 5.
    return 1 + 0.25f * float(std::ranges::upper_bound(nextQuarter, total) - std::begin(nextQuarter));
}
