// Means of those neighbours that are darker than a pixel, or brighter, or just different.

#include "operators/frame/whole_tones.h"

namespace {

// From 1 to 10
int qualityOf(const OperatorCall& call)
{
    return int(clamp01(call.slider(0)) * 9 + 1.01f);
}

// Over a square. A neighbour counts near(its squared distance) * chosen(its luminance less the pixel's). Where none
// counts, the pixel stays.
template <typename Near, typename Chosen>
int meanOfChosen(const OperatorCall& call, int radius, const Near& near, const Chosen& chosen)
{
    struct Mean
    {
        Colour differences;
        float weights;
    };
    std::vector<float> nearness;
    for (int distance = 0; distance <= 2 * radius * radius; ++distance)
        nearness.push_back(near(float(distance)));
    const auto add = [=, nearness = nearness.data()](Mean& mean, Tone centre, Tone neighbour, Offset at) {
        const float weight =
            nearness[at.dx * at.dx + at.dy * at.dy] * chosen(neighbour.luminance - centre.luminance);
        mean.differences += (neighbour.colour - centre.colour) * weight;
        mean.weights += weight;
    };
    const auto rule = [mask = call.curve(2)](Pixel p, Mean mean) {
        return p.colour + mean.differences * (mean.weights > 0 ? mask(p.luminance) / mean.weights : 0);
    };

    Window window = call.window(radius, Window::flat, Window::everyPixel);
    window.makeSquare();
    const TonePlane tones = wholeTonePlane(call);
    const auto findMeans = [&](const InputRun& run, ValueRun<Mean>& means) {
        float own[runLength];
        for (int i = 0; i < run.count; ++i)
            own[i] = fromChannel(uint16_t(toChannel(run.luminance[i])));
        const frame::PlaneRows<Tone> centre{{run.pixels.r, run.pixels.g, run.pixels.b, own}};
        call.sumUp(window, tones, centre, add, run.x, run.y, run.count, means);
    };
    return call.perPixelWith<Mean>(findMeans, rule);
}

// Lets what is darker (side -1) or brighter (1) spread by a pixel, several times over.
int spread(const OperatorCall& call, float side)
{
    const float falloff = 0.5f + call.slider(1) * 0.98f;
    const Scratch<uint16_t> picture = call.newPicture();
    const uint16_t* before = call.input;
    for (int left = qualityOf(call); left > 0; --left, before = picture.data())
        meanOfChosen(
            call.step(before, picture.data(), 1 / (float(left) + 0.2f)), 1,
            [=](float distance) { return std::exp(-distance * falloff); },
            [=](float difference) { return difference * side > 0 ? 1.0f : 0.0f; });
    return call.blendOver(picture.data());
}

} // namespace

OPERATOR(Erode, .radius = 10, .curve = 2, .geometry = 4, .onlyCPU = true)
{
    return spread(call, -1);
}

OPERATOR(Dilate, .radius = 10, .curve = 2, .geometry = 4, .onlyCPU = true)
{
    return spread(call, 1);
}

// The more a neighbour differs, the more it counts: each side of an edge shows the other, like a ghost.
OPERATOR(Doppler, .radius = 10, .curve = 2, .geometry = 4, .onlyCPU = true)
{
    const int radius = qualityOf(call);
    const float bell = std::pow(call.slider(1), 0.75f), width = float(radius) * (call.slider(1) * 0.5f + 0.5f);
    return meanOfChosen(
        call, radius, [=](float distance) { return mix(1, std::exp(-distance / (width * width)), bell); },
        [](float difference) { return std::fabs(difference); });
}
