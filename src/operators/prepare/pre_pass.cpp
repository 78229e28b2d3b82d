#include "core/matrix.h"
#include "operators/frame/nine_pixels.h"

static Matrix matrixOf(const float* values)
{
    Matrix m;
    for (int i = 0; i < 9; ++i)
        m[i / 3][i % 3] = values[i];
    return m;
}

// Prepares a photo that was just loaded: calms the luminance of even areas, deepens the shadows, and brings white
// balance and colour space into order.
OPERATOR(CombinedPrePass, .radius = 2, .onlyCPU = true)
{
    const float strength = call.slider(0), shadows = call.slider(1);
    const float* white = call.params.p[2]; // what red, green and blue show of a white surface
    const double mean = (double(white[0]) + white[1] + white[2]) / 3;
    const Matrix balance{{{mean + 1 - white[0], 0, 0}, {0, mean + 1 - white[1], 0}, {0, 0, mean + 1 - white[2]}}};

    // All that follows the shadows is one matrix; its columns are the colours that red, green and blue become.
    const Matrix m = matrixOf(call.params.p[4]) * matrixOf(call.params.p[3]) * balance;
    const auto column = [&](int i) { return Colour{float(m[0][i]), float(m[1][i]), float(m[2][i])}; };
    const Colour red = column(0), green = column(1), blue = column(2);
    const Colour weights = call.weights();
    constexpr float toNearest = (0.5f - 1 / 64.0f) / 65535; // the frame cuts fractions off

    const auto finish = [=](Colour c) {
        const float luminance = dot(c, weights);
        const float dark = std::max(0.5f - luminance, 0.0f) * 2;
        c += (luminance / 65535 - c) * (shadows * dark * dark);
        return red * c.r + green * c.g + blue * c.b + toNearest;
    };
    if (!(strength >= 0))
        return call.perPixel([=](Pixel p) { return finish(p.colour); });

    const float share = std::pow(strength, 0.25f);
    const Evenness evenness(strength);
    return perPixel(call, NineLuminances(call, 16383, NineLuminances::LeftOut), [=](Pixel p, Nine nine) {
        constexpr float nearlyBlack = 65.535f;
        const float gain = (nine.mean + nearlyBlack) / (nine.centre + nearlyBlack);
        return finish(p.colour + p.colour * (gain - 1) * (share * evenness(nine)));
    });
}
