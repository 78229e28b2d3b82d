// Fewer levels, where what a pixel loses is handed on to those that come after it.

#include "operators/filter/flat_areas.h"
#include "operators/frame/canvas.h"

namespace {

// From 65535 at the slider's left end down to `fewest`.
double levelsOf(float slider, int fewest)
{
    return (1 - std::pow(double(slider), 0.001)) * (65535 - fewest) + fewest;
}

// Each pixel depends on all before it, so this is one thread's work. Errors are whole numbers of 1 / errorScale;
// takes(i) says how much of them the picture's i-th channel value takes, 0..65535.
template <typename Takes>
void diffuse(const OperatorCall& call, uint16_t* picture, double levels, int errorScale, const Takes& takes)
{
    const size_t row = size_t(call.width) * 3;
    const double levelWidth = 65535 / levels;
    for (int y = 0; y < call.height && call.goesOn(0.9f * float(y) / float(call.height)); ++y)
        for (int x = 0; x < call.width; ++x) {
            if (call.mask(x, y) <= 0)
                continue;
            const bool right = x + 1 < call.width, below = y + 1 < call.height;
            for (size_t i = y * row + 3 * size_t(x), end = i + 3; i < end; ++i) {
                const double level = int(picture[i] * levels / 65535) * levelWidth;
                const int error = int((picture[i] - level) * (errorScale / 65535.0));
                picture[i] = uint16_t(level + 1 / 64.0);
                const auto handOn = [&](bool exists, size_t to, int sixteenths) {
                    if (exists)
                        brighten(picture[to], error * takes(to) * sixteenths >> 11);
                };
                handOn(right, i + 3, 7);
                handOn(below && x > 0, i + row - 3, 3);
                handOn(below, i + row, 5);
                handOn(below && right, i + row + 3, 1);
            }
        }
    call.startMainPassAt(0.9f);
}

} // namespace

// Against the blocks and bands of compressed files: smooths them away and dithers what has become flat.
OPERATOR(RemoveArtifacts, .geometry = 4, .onlyCPU = true)
{
    const Scratch<uint16_t> picture = call.newPicture(), flatness(call.pixelCount());
    smoothFlatAreas(call.step(call.input, picture.data(), 0.6f), flatness.data());
    diffuse(call, picture.data(), levelsOf(call.slider(2), 14), 128,
            [&](size_t i) { return int(flatness[i / 3]); });
    return call.blendOver(picture.data());
}

// Bright pixels take more of the error than dark ones.
OPERATOR(DitherFS, .geometry = 2, .onlyCPU = true)
{
    const Canvas canvas(call, Canvas::Photo);
    diffuse(call, canvas.picture(), levelsOf(call.slider(0), 32), 512,
            [&](size_t i) { return int(call.input[i]); });
    return canvas.blendOver();
}
