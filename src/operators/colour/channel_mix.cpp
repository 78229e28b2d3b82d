// Red, green and blue against each other.

#include "operators/frame/operator_call.h"

// Three sliders between a colour and its opposite. Each bends the curve of its own channel, and half as much those
// of the other two.
OPERATOR(ColorBalance, .geometry = 4, .neutral = whenCentred<3>)
{
    const auto exponent = [&](int row) { return gammaExponent(call.slider(row)); };
    const float red = exponent(0), green = exponent(1), blue = exponent(2);
    const float r = std::fabs(1 - red), g = std::fabs(1 - green), b = std::fabs(1 - blue);
    const auto curve = [&](float e) {
        // Black stays black, also under exponent 0.
        return call.table([](double x, float e) { return x > 0 ? std::pow(x, e) : 0; }, std::clamp(e, 0.0f, 4.0f));
    };
    const Table reds = curve(red - (g - b) / 2), greens = curve(green - (r - b) / 2),
                blues = curve(blue - (r - g) / 2);
    return call.perPixel([=](Pixel p) { return Colour{reds(p.colour.r), greens(p.colour.g), blues(p.colour.b)}; });
}

// Fades pairs of channels into each other, one pair after the other. At full strength they are exchanged.
OPERATOR(ColorExchange, .geometry = 4, .onlyCPU = true)
{
    const float redGreen = call.slider(0), redBlue = call.slider(1), greenBlue = call.slider(2);
    return call.perPixel([=](Pixel p) {
        const auto exchange = [](float& a, float& b, float share) {
            const float before = a;
            a = mix(a, b, share);
            b = mix(b, before, share);
        };
        Colour c = p.colour;
        exchange(c.r, c.g, redGreen);
        exchange(c.r, c.b, redBlue);
        exchange(c.g, c.b, greenBlue);
        return c;
    });
}
