// Distorts the picture about a point.

#include "operators/warp/warp.h"

// Blows the middle up and presses the rest together at the edges.
OPERATOR(Airbag, .geometry = 4, .wholeImage = true)
{
    const float bulge = 1 + 0.5f * call.slider(0), zoom = 1 + call.slider(1);
    const float width = float(call.width), height = float(call.height);
    const Point centre{call.position(2).x * width, call.position(2).y * height};
    return warp(call, [=](float x, float y) {
        const float dx = (x - centre.x) / width, dy = (y - centre.y) / height,
                    distance = std::sqrt(dx * dx + dy * dy);
        const float scale = std::pow(distance, bulge) / zoom / (distance + 0.0001f);
        return Position{centre.x + dx * scale * width, centre.y + dy * scale * height};
    });
}

// Sets upright what leans because the camera was tilted.
OPERATOR(Perspective, .geometry = 5, .wholeImage = true)
{
    const float vertical = 0.5f - call.slider(0), horizontal = 0.5f - call.slider(1),
                scale = 1 / (call.slider(2) + 1);
    const float width = float(call.width), height = float(call.height);
    const Point centre{call.position(3).x * width, call.position(3).y * height};
    return warp(call, [=](float x, float y) {
        float dx = (x - centre.x) * scale, dy = (y - centre.y) * scale;
        const float byHeight = 1 - std::log(1 + dy / height * vertical);
        dx *= byHeight, dy *= byHeight;
        const float byWidth = 1 - std::log(1 + dx / width * horizontal);
        return Position{centre.x + dx * byWidth, centre.y + dy * byWidth};
    });
}

// A whirlpool: the nearer to its centre, the further it turns the picture.
OPERATOR(Twirl, .geometry = 5, .wholeImage = true)
{
    const PolarMap map = mapAbout(call, 3, 0, 1 + call.slider(2));
    const float radius = (call.slider(0) + 0.001f) * call.shorterSide() * 0.5f;
    const float twist = twistOf(call, 1);
    return warp(call, [=](float x, float y) {
        const float dx = x - map.centreX, dy = y - map.centreY, distance = std::sqrt(dx * dx + dy * dy);
        const float inside = std::max(1 - distance / radius, 0.0f);
        return map.turned(dx, dy, distance * twist * inside * inside);
    });
}

// Draws the picture towards a point or away from it, most halfway to the edge of a circle.
OPERATOR(Magnet, .geometry = 5, .wholeImage = true)
{
    const float strength = call.signedSlider(0) * 0.05f, zoom = 1 + call.slider(2);
    const float radius = call.slider(1) * call.shorterSide();
    const Point centre{call.position(3).x * float(call.width), call.position(3).y * float(call.height)};
    return warp(call, [=](float x, float y) {
        const float dx = x - centre.x, dy = y - centre.y, distance = std::sqrt(dx * dx + dy * dy);
        float nearer = 0; // as a share of the distance
        if (distance <= radius && distance > 0) {
            const float off = (distance / radius - 0.5f) * 2;
            nearer = (1 - square(square(square(off)))) * strength * radius / distance;
        }
        return Position{centre.x + dx * (1 - nearer) / zoom, centre.y + dy * (1 - nearer) / zoom};
    });
}
