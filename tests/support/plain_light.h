/*
 * Draws both effects straight from the slider rows, each into a picture of its own. The streaks
 * start from the calmed picture and its gradients, add up as floats in a glow buffer, and are
 * scaled by the brightest channel only once the last one is drawn. The flare goes row by row: it
 * reads a row of the photo into floats, adds the elements that reach it and writes it back, so
 * that a channel is rounded only once.
 */
#pragma once

// Kirlian and the lens flare as one would explain them: what the operators are measured against, in their results
// and their time.

#include "operators/sky/lens_flare.h"
#include "operators/streaks/gradient_field.h"
#include "support/test_pictures.h"

#include "core/settings.h"

// One streak after the other, into one picture of floats. Straight streaks only, at full size.
inline Picture plainKirlian(const Picture& photo, const Rows& rows)
{
    const int width = photo.width, height = photo.height;
    Picture result = photo;
    MP_Params params = operatorParams(rows);
    params.unit_kernel_multiplier = MP_UI_GetQuality();
    params.cpu_loopstep_mulitplier = MP_UI_GetSampleRate() * 17.5f;
    const OperatorCall call(*findOperator("MP_calcPixelKirlian"), width, height, photo.pixels.data(),
                            result.pixels.data(), 6, 6, &params);
    StepTimer timer;
    const Scratch<uint16_t> calmed = calmedPicture(call, timer);
    const Field<Gradient> gradient = gradientField(call, calmed.data(), timer);

    const float decay = 0.989f + 0.01f * std::sqrt(rows[1][0]), start = 0.001f + 0.012f * rows[2][0];
    // The middle of the slider gives a side of 0; its ends give 2 and -2, so the streaks change
    // direction. For 1600 by 900 pixels the size is about 17.3.
    const float side = 2 * (1 - 2 * rows[4][0]), size = 0.5f * std::sqrt(std::sqrt(float(width) * float(height)));
    const Colour tint = call.colour(7) / std::sqrt(dot(call.colour(7), call.colour(7)));
    // The steps until the light falls below 0.0001: about 440 from 0.013 with a decay of 0.989.
    // The limit of 5000 ends the count even if the light hardly fades.
    int most = 0;
    for (float left = start; left >= 0.0001f && most < 5000; left *= decay)
        ++most;

    std::vector<Colour> glow(size_t(width) * height);
    // Generic, so that the same walk runs with positions in fixed point or in floats, as
    // positionOf returns them.
    const auto streaks = [&](auto positionOf, auto pixelOf) {
        for (int y = 0; y < height; ++y)
            for (int x = 0; x < width; ++x) {
                const Gradient g = gradient(x, y);
                // Where the gradient stands out by 0.005 or less, the length is not positive: the
                // loop below does not run and the change of colour stays unused.
                const float length = std::min((g.standsOut() - 0.005f) * size * 5000, float(most));
                Colour colour = colourOf(&calmed[(size_t(y) * width + x) * 3]);
                const Colour change = (tint - colour) / length;
                const auto dx = positionOf(side * g.slopeAcross()), dy = positionOf(side * g.slopeDown());
                auto atX = positionOf(x), atY = positionOf(y);
                float light = start;
                for (int step = int(length); step > 0; --step, atX += dx, atY += dy) {
                    const int u = pixelOf(atX), v = pixelOf(atY);
                    // A straight streak that has left the picture cannot come back.
                    if (u < 0 || u >= width || v < 0 || v >= height)
                        break;
                    glow[size_t(v) * width + u] += colour * light;
                    light *= decay;
                    colour += change;
                }
            }
    };
    // Below 32767 pixels a position times 32767 stays under 2^30 and fits an int. The shift rounds
    // down, so a position just left of the picture gives -1 and ends the streak.
    if (std::max(width, height) < 32767)
        streaks([](double pixels) { return int(pixels * 32767); }, [](int at) { return at >> 15; });
    else
        streaks([](double pixels) { return float(pixels); }, [](float at) { return int(at); });

    float largest = 0;
    for (const Colour c : glow)
        largest = std::max({largest, c.r, c.g, c.b});
    // Needs the finished glow. With the slider at 0.5 the brightest channel becomes 24 * 0.25 +
    // 0.25 = 6.25.
    const float factor = (24 * rows[2][0] * rows[2][0] + 0.25f) / largest;
    for (size_t i = 0; i < glow.size(); ++i) {
        const Colour c = glow[i] * factor + colourOf(&calmed[i * 3]) * rows[3][0];
        for (int k = 0; const float channel : {c.r, c.g, c.b})
            result.pixels[i * 3 + k++] = uint16_t(toChannel(channel));
    }
    return result;
}

// Two powers for each pixel and each element that reaches its row.
inline Picture plainLensFlare(const Picture& photo, const Rows& rows)
{
    const float width = float(photo.width), height = float(photo.height);
    // An exponent of 2, at 0.5, makes round elements; smaller ones draw the sides in, larger ones
    // push out the corners. The rays are a whole number from 3 to 50, so that the sine meets
    // itself where atan2 jumps from pi to -pi.
    const float exponent = 0.4f + 3.2f * rows[2][0], rays = std::trunc((rows[3][0] + 0.01f) * 47) + 3;
    const float lightX = rows[5][0] * width, lightY = rows[5][1] * height;
    // The small addition keeps the length above 0 for black, which is divided by next.
    const Colour chosen = Colour{rows[6][2], rows[6][3], rows[6][4]} + 0.001f;
    const Colour tint = chosen * (2 * rows[0][0] / std::sqrt(dot(chosen, chosen)));
    Picture result = photo;
    std::vector<Colour> row(photo.width);
    for (int y = 0; y < photo.height; ++y) {
        uint16_t* pixels = &result.pixels[size_t(y) * photo.width * 3];
        for (int x = 0; x < photo.width; ++x)
            row[x] = colourOf(pixels + 3 * x);
        for (const FlareElement& element : lensFlareElements) {
            const float radius = element.size * std::min(width, height) * rows[1][0];
            // Place 0 is the light, 1 the middle of the picture, 2 the point opposite: with a
            // width of 1000 and the light at 200, place 2 lies at 800.
            const float centreX = element.place * (width / 2 - lightX) + lightX;
            const float dy = element.place * (height / 2 - lightY) + lightY - float(y);
            const float reach = std::pow(radius, exponent);
            for (int x = 0; std::fabs(dy) <= radius && x < photo.width; ++x) {
                const float dx = centreX - float(x);
                const float distance = std::pow(std::fabs(dy), exponent) + std::pow(std::fabs(dx), exponent);
                // Also leaves out an element of radius 0, before the division by its reach.
                if (distance >= reach)
                    continue;
                const float ray = std::sin(std::atan2(dy, dx) * rays) * rows[4][0] * 0.5f + 0.5f;
                const float f = (1 - std::sqrt(distance / reach)) * (ray * element.rays + 1 - element.rays);
                const float g =
                    1 - (element.profile == FlareElement::SoftRim ? std::sqrt(std::sqrt(f * f * f)) : f);
                // The rim peaks at g = 0.9, the ring at 0.95, and both are back at 0 for g = 1. At
                // 0.95 the rim is 0.5.
                const float rim = g < 0.9f ? g / 0.9f : 1 - (g - 0.9f) * 10;
                const float ring = g < 0.9f ? 0 : g < 0.95f ? (g - 0.9f) * 20 : 1 - (g - 0.95f) * 20;
                // Indexed by the profile, so the order must follow the values of the enumeration.
                const float byProfile[]{rim, f * f, rim, ring, f * f * f * f};
                row[x] += element.colour * tint * byProfile[element.profile];
            }
        }
        for (const Colour c : row)
            for (const float channel : {c.r, c.g, c.b})
                *pixels++ = uint16_t(toChannel(channel));
    }
    return result;
}
