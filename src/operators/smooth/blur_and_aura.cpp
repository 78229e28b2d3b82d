// Blurs whose radius is a share of the picture, so that a preview looks like the whole.

#include "core/box_blur.h"
#include "core/image_statistics.h"
#include "operators/frame/operator_call.h"

static Scratch<uint16_t> blurred(const OperatorCall& call)
{
    Scratch<uint16_t> picture(size_t(call.width) * call.height * 3);
    std::memcpy(picture.data(), call.input, picture.size() * 2);
    const float radius = std::pow(call.slider(0), 1.3f) * float(std::min(call.width, call.height)) * 0.48f;
    // Only in place does each pass blur what the one before has left.
    if (MP_boxBlurRGB16Parallel(int(radius), 4, call.width, call.height, picture.data(), picture.data()) != MP_SUCCESS)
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
    const Scratch<uint16_t> picture = blurred(call);   // becomes the result: the caller's picture is written last
    forStripes(
        call.height,
        [&](int first, int end) {
            const auto colourAt = [](const uint16_t* c) {
                return Colour{fromChannel(c[0]), fromChannel(c[1]), fromChannel(c[2])};
            };
            for (int y = first; y < end; ++y)
                for (int x = 0; x < call.width; ++x) {
                    const size_t at = (size_t(y) * call.width + x) * 3;
                    const Colour source = colourAt(call.input + at), glow = colourAt(picture.data() + at);
                    const Colour dark{darken(source.r), darken(source.g), darken(source.b)};
                    const Colour lit = dark + (glow - glow * dark) * strength;
                    const Colour result = mix(source, call.blend(source, clamp01(lit)), call.mask(x, y));
                    picture[at] = uint16_t(toChannel(result.r));
                    picture[at + 1] = uint16_t(toChannel(result.g));
                    picture[at + 2] = uint16_t(toChannel(result.b));
                }
        },
        [&](float done) { call.progress(done); }, call.width);

    MP_Params levels = call.params;
    std::fill_n(&levels.p[0][0], MP_MAX_PARAMETER * MP_MAX_PARAMETERSETS, 0.0f);
    levels.p[0][1] = 100;
    std::copy_n(call.params.p[4], MP_MAX_PARAMETERSETS, levels.p[1]);
    MP_getMinMaxLuminance(float(call.width), float(call.height), picture.data(), &levels.lummin, &levels.lummax);
    const int result = MP_calcPixelCPU("MP_calcPixelautomaticbwpoint", call.width, call.height, picture.data(),
                                       picture.data(), call.bppIn, call.bppOut, &levels);
    if (result == MP_SUCCESS)
        std::memcpy(call.output, picture.data(), picture.size() * 2);
    return result;
}
