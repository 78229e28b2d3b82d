// What the frame is worth on one thread: an operator through it against the same rule in a plain loop over
// interleaved pixels, and a preset tile whose tables are known already. Prints the ratios.

#include "core/dispatcher.h"
#include "core/start_up.h"
#include "core/stopwatch.h"
#include "operators/frame/operator_call.h"
#include "support/report.h"

namespace {

// Three small operators are registered here and called by name through MP_calcPixelCPU, on one
// thread. The point and window operators are timed against hand-written loops that follow the same
// rule on the same picture; the table operator is timed against itself, first with new settings
// and then with the same ones. The picture and result buffers are shared by all runs, and smaller
// sizes simply use their front part.
const int width = 2000, height = 1000;
std::vector<uint16_t> picture(size_t(width) * height * 3), result(picture.size());

template <typename Work> double best(Work work)
{
    double least = 1e9;
    for (int i = 0; i < 7; ++i) {
        const double start = MP_getTime();
        work();
        least = std::min(least, MP_getElapsedSince(start));
    }
    return least;
}

MP_Params record()
{
    MP_Params params;
    params.loopstep = 1;
    params.lumr = 0.3f, params.lumg = 0.5f, params.lumb = 0.2f;
    params.previewscalingfactor = 1;
    params.kernel_exponent = 1;
    params.cpu_loopstep_mulitplier = 11;
    params.unit_kernel_multiplier = 1;
    return params;
}

// Spreads the channels away from the luminance, most in the midtones: at luminance 0.5 the gain is
// 1.125, so a channel of 0.7 becomes 0.5 + 0.2 * 1.125 = 0.725. At 0 and 1 the gain is 1.
Colour brighten(Colour c, float luminance)
{
    const float gain = 1 + 0.5f * luminance * (1 - luminance);
    return clamp01(Colour{luminance, luminance, luminance} + (c - luminance) * gain);
}

} // namespace

// Shares brighten with the plain loop in main, so the two differ only in how they reach and store
// the pixels.
OPERATOR(BenchPoint, .geometry = 1)
{
    return call.perPixel([](Pixel p) { return brighten(p.colour, p.luminance); });
}

OPERATOR(BenchWindow, .geometry = 1)
{
    const Plane light = call.luminancePlane();
    struct Sums
    {
        float weight, light;
    };
    return call.perPixel(
        call.window(10), light,
        [](Sums& s, float centre, float neighbour, Offset at) {
            // Neighbours of similar light count more: an equal one gets 100 times its window
            // weight, one that differs by 0.09 only 10 times. The 0.01 also keeps the divisor from
            // being zero.
            const float w = at.weight / (std::abs(centre - neighbour) + 0.01f);
            s.weight += w;
            s.light += w * neighbour;
        },
        [](Pixel p, Sums s) { return p.colour * (s.light / s.weight); });
}

// As most operators: a mask curve and a power.
OPERATOR(BenchTables, .curve = 0, .geometry = 2)
{
    const Table mask = call.curve(0);
    // The slider sets the exponent: 0 gives 1 and 1 gives 10. The power is tabulated once per
    // setting, so a pixel needs only a lookup.
    const Table power =
        call.table([](float x, float exponent) { return std::pow(x, exponent); }, call.slider(0) * 9 + 1);
    return call.perPixel([=](Pixel p) { return mix(p.colour, p.colour * power(p.luminance), mask(p.luminance)); });
}

int main()
{
    MP_UI_Init("", 1);
    // The multiplication scatters neighbouring indices and the cast keeps bits 16 to 31 of the
    // product, which gives the same noise in every run.
    for (size_t i = 0; i < picture.size(); ++i)
        picture[i] = uint16_t(i * 2654435761u >> 16);
    MP_Params params = record();
    params.p[0][1] = 100;
    const auto run = [&](const char* name, int w, int h) {
        return best([&] { MP_calcPixelCPU({name, w, h, picture.data(), result.data(), params}); });
    };

    const double plainPoint = best([&] {
        for (size_t i = 0; i < picture.size(); i += 3) {
            const Colour c = {picture[i] / 65535.0f, picture[i + 1] / 65535.0f, picture[i + 2] / 65535.0f};
            const Colour e = brighten(c, c.r * params.lumr + c.g * params.lumg + c.b * params.lumb);
            result[i] = uint16_t(e.r * 65535), result[i + 1] = uint16_t(e.g * 65535),
            result[i + 2] = uint16_t(e.b * 65535);
        }
    });
    report("perPixel: %.1f times a plain loop\n", plainPoint / run("MP_calcPixelBenchPoint", width, height));

    // A smaller picture, because every pixel visits about 400 neighbours. Loop and operator both
    // read the buffer as rows of 500 pixels.
    const int w = 500, h = 200;
    const double plainWindow = best([&] {
        const Window window(10, params);
        std::vector<uint16_t> light(size_t(w) * h);
        for (size_t i = 0; i < light.size(); ++i)
            light[i] = uint16_t(picture[3 * i] * 0.3f + picture[3 * i + 1] * 0.5f + picture[3 * i + 2] * 0.2f);
        std::vector<Offset> offsets;
        for (int y = 0; y < h; ++y) {
            // Only columns are checked below, so the rows of these offsets must already lie inside
            // the picture; that is why y and h are passed.
            window.offsetsOfRow(y, h, offsets);
            for (int x = 0; x < w; ++x) {
                const float centre = light[size_t(y) * w + x] / 65535.0f;
                float weights = 0, sum = 0;
                for (const Offset& at : offsets)
                    if (x + at.dx >= 0 && x + at.dx < w) {
                        const float n = light[size_t(y + at.dy) * w + x + at.dx] / 65535.0f;
                        const float weight = at.weight / (std::abs(centre - n) + 0.01f);
                        weights += weight;
                        sum += weight * n;
                    }
                for (int k = 0; k < 3; ++k)
                    result[(size_t(y) * w + x) * 3 + k] =
                        uint16_t(std::min(picture[(size_t(y) * w + x) * 3 + k] * (sum / weights), 65535.0f));
            }
        }
    });
    report("window of about 400 samples: %.1f times a plain loop\n",
           plainWindow / run("MP_calcPixelBenchWindow", w, h));

    // A tile of 160 x 120: the first call builds curve and tables.
    const auto tile = [&] {
        const double start = MP_getTime();
        MP_calcPixelCPU({"MP_calcPixelBenchTables", 160, 120, picture.data(), result.data(), params});
        return MP_getElapsedSince(start);
    };
    params.p[1][1] = 100;
    std::vector<float> curve{0, 0, 0.2f, 0.1f, 0.4f, 0.5f, 0.6f, 0.7f, 0.8f, 0.9f, 1, 1};
    // Replaces the whole start of p[0], including the 100 set there for the runs above.
    std::copy(curve.begin(), curve.end(), params.p[0]);
    double first = 1e9, next = 1e9;
    for (int i = 0; i < 20; ++i) {
        params.p[0][0] = 0.001f * float(i); // moves the curve and the power
        // The first call meets a changed p[0][0] and has to build; the second has identical
        // parameters and can use what is there. Swapping the two lines would swap their meaning.
        first = std::min(first, tile());
        next = std::min(next, tile());
    }
    report("tile with unchanged settings: %.1f times its first call (%.3f ms, %.3f ms)\n", first / next, first,
           next);
}
