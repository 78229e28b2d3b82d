// Maps the tones of the picture to others.

#include "operators/frame/operator_call.h"

OPERATOR(Negative, .geometry = 1)
{
    return call.perPixel([](Pixel p) { return 1 - p.colour; });
}

// The luminance tinted with one tone. The curve says how far a pixel of each luminance goes there.
OPERATOR(Sepia, .curve = 0, .geometry = 3)
{
    const Table mask = call.curve(0);
    const Colour tone = call.colour(1);
    const Colour tint = tone - sum(tone) / 3 + 1;
    return call.perPixel([=](Pixel p) { return mix(p.colour, tint * p.luminance, mask(p.luminance)); });
}

OPERATOR(GammaColor, .geometry = 4)
{
    const auto curve = [&](int row) { return powerTable(gammaExponent(call.slider(row))); };
    const Table red = curve(0), green = curve(1), blue = curve(2);
    return call.perPixel([=](Pixel p) { return Colour{red(p.colour.r), green(p.colour.g), blue(p.colour.b)}; });
}

// An S-curve for each channel, from black to white at every strength. Its position bends the channel before.
OPERATOR(SigmoidColor, .geometry = 7)
{
    const auto curve = [&](int row) {
        return call.table(
            [](double x, float exponent, float strength) {
                const auto logistic = [=](double t) { return 1 / (1 + std::exp(-strength * t)); };
                return (logistic(2 * std::pow(x, exponent) - 1) - logistic(-1)) / (logistic(1) - logistic(-1));
            },
            1.5f - call.slider(row), 3 * call.slider(row + 1) + 1);
    };
    const Table red = curve(0), green = curve(2), blue = curve(4);
    return call.perPixel([=](Pixel p) { return Colour{red(p.colour.r), green(p.colour.g), blue(p.colour.b)}; });
}
