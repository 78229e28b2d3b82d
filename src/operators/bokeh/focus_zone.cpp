#include "operators/frame/similar_mean.h"

// Keeps a zone around a point sharp and smooths the picture more and more towards its edges. Edges between light
// and dark stay.
OPERATOR(Focus, .radius = ofSlider(500), .geometry = 4, .wholeImage = true)
{
    const Point centre = call.position(2);
    const float shorter = call.shorterSide();
    // The deeper, the larger the zone.
    const float depth = 2 - std::fabs(std::pow(1 - call.slider(1), 0.33f) * 1.99f);
    const float centreX = centre.x * float(call.width), centreY = centre.y * float(call.height);
    return call.perPixel(
        call.window(call.radius(0, 500)), call.tonePlane(), addSimilar(0.25f), [=](Pixel p, SimilarMean mean) {
            const float dx = (float(p.x) - centreX) / shorter, dy = (float(p.y) - centreY) / shorter;
            const float sharp = square(depth * depth / (dx * dx + dy * dy + depth * depth));
            return p.colour + mean.difference() * (1 - sharp);
        });
}
