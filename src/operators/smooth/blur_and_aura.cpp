// Blurs whose radius is a share of the picture, so that a preview looks like the whole.

#include "core/pictures/box_blur.h"
#include "core/pictures/image_statistics.h"
#include "core/settings.h"
#include "operators/frame/operator_call.h"

static Scratch<uint16_t> blurred(const OperatorCall& call)
{
    Scratch<uint16_t> picture(size_t(call.width) * call.height * 3);
    std::memcpy(picture.data(), call.input, picture.size() * 2);
    const float radius = std::pow(call.slider(0), 1.3f) * float(std::min(call.width, call.height)) * 0.48f;
    // Only in place does each pass blur what the one before has left.
    if (MP_boxBlurRGB16Parallel(int(radius), 4, call.width, call.height, picture.data(), picture.data()) !=
        MP_SUCCESS)
        throw std::bad_alloc();
    return picture;
}

OPERATOR(GaussSmooth, .geometry = 2, .wholeImage = true, .onlyCPU = true)
{
    return call.blendOver(blurred(call).data());
}

// A darkened picture under its own glow. What comes of it is stretched to the full range of tones.
OPERATOR(GaussAura, .geometry = 4, .wholeImage = true, .onlyCPU = true)
{
    const float strength = call.slider(1);
    const Table darken = powerTable(call.slider(2) * 3 + 1);
    const Scratch<uint16_t> picture = blurred(call); // becomes the result: the caller's picture is written last
    const auto light = [&](const float* source, const float* glow, int count, float* result) {
        for (int i = 0; i < count; ++i) {
            const float dark = darken(source[i]);
            result[i] = clamp01(dark + (glow[i] - glow[i] * dark) * strength);
        }
    };
    const OperatorCall aura(operatorRecordGaussAura, call.width, call.height, call.input, picture.data(),
                            call.bppIn, call.bppOut, &call.params);
    aura.forRuns([&](int x, int y, int count, const PixelRun& from, const float*, PixelRun& to) {
        PixelRun glow;
        loadRun(picture.data() + (size_t(y) * call.width + x) * 3, count, glow);
        light(from.r, glow.r, count, to.r);
        light(from.g, glow.g, count, to.g);
        light(from.b, glow.b, count, to.b);
    });

    MP_Params levels = call.params;
    std::fill_n(&levels.p[0][0], MP_MAX_PARAMETER * MP_MAX_PARAMETERSETS, 0.0f);
    levels.p[0][1] = 100;
    std::copy_n(call.params.p[4], MP_MAX_PARAMETERSETS, levels.p[1]);
    MP_getMinMaxLuminance(float(call.width), float(call.height), picture.data(), &levels.lummin, &levels.lummax);
    const int result = MP_calcPixelCPU("MP_calcPixelautomaticbwpoint", call.width, call.height, picture.data(),
                                       picture.data(), call.bppIn, call.bppOut, &levels);
    if (result == MP_SUCCESS && !MP_UI_GetAbort())
        std::memcpy(call.output, picture.data(), picture.size() * 2);
    return result;
}
