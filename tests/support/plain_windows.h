/*
 * Prepares the luminance of the picture and the shape of the window once, and then runs one of
 * four filters over them. A filter hands a rule to eachPixel, either directly or through
 * bilateral, which first gathers weighted means; both walk the window with visit. The source
 * picture is only read, and the rules' colours go into a copy, so the order of the pixels does not
 * matter.
 */
#pragma once

// Filters that look at a window around each pixel, as one would explain them: for every pixel, every neighbour in
// turn, with tables for all that depends on one number. What the frame's engine is measured against, in its results
// and its time.

#include "support/test_pictures.h"

#include "core/colour.h"
#include "core/pictures/light_colour.h"
#include "core/spline.h"
#include "core/tone_tables.h"

// Holds references to the picture and the parameters, so both must outlive it. Radius and window
// are fixed by the constructor, while the other sliders are read when a filter runs.
class PlainWindows
{
public:
    // The radius slider of `params` reaches 500 pixels. The sampling step grows by 1 every `samples` pixels.
    PlainWindows(const Picture& picture, const MP_Params& params, int samples, float quality, bool wraps)
        : m_picture(picture), m_params(params), m_wraps(wraps),
          m_radius(int(params.p[0][0] * 500 * params.previewscalingfactor * quality)),
          m_step(params.loopstep + m_radius / samples), m_sampled(std::max(m_radius - m_radius % m_step, 1)),
          m_luminance(size_t(picture.width) * picture.height)
    {
        // Weights with 14 fractional bits: 0.3 becomes 4915. As they are cut off, this luminance
        // can lie some steps below the one that eachPixel computes in floats.
        const int red = int(params.lumr * 16384), green = int(params.lumg * 16384), blue = int(params.lumb * 16384);
        for (size_t i = 0; i < m_luminance.size(); ++i) {
            const uint16_t* c = &picture.pixels[3 * i];
            m_luminance[i] = uint16_t((c[0] * red + c[1] * green + c[2] * blue) >> 14);
        }
        for (int dy = 0; dy <= m_sampled; ++dy) {
            const float size = float(std::max(m_radius, 1)), e = params.kernel_exponent; // 1: a disc
            // For an exponent of 1, a radius of 10 and dy = 5 this is 8.66, cut to 8 and made odd:
            // 9. In the middle row it gives 11, one more than the radius.
            m_halfWidths.push_back(int(size * std::pow(1 - std::pow(float(dy) / size, 2 / e), e / 2)) | 1);
        }
    }

    Picture localContrast() const
    {
        // Small differences are pushed little, large ones strongly: 0.1 gives about 0.04, 0.5
        // gives 0.125 and 1 stays 1.
        const std::vector<float> push = table([](double d) { return std::pow(d, 1 + 4 * d); });
        // At 0.25 nothing is pushed; below that the strength is negative and contrast is reduced.
        const float strength = (m_params.p[1][0] - 0.25f) * 5;
        return bilateral(0.01, 2, 2, [&](Colour source, float luminance, const Means& mean) {
            // The table takes the size of the difference only, so the sign is put back afterwards.
            const float d = luminance - mean.light,
                        pushed = std::copysign(push[toChannel(std::fabs(d))], d) * strength;
            // One factor for the three channels keeps their ratios; the 0.001 avoids a division by
            // 0 for black.
            return clamp01(source * ((luminance + pushed) / (luminance + 0.001f)));
        });
    }

    Picture colourContrast() const
    {
        const std::vector<float> push = table([](double d) { return std::pow(d, 1 + 4 * d); });
        const float k = (m_params.p[1][0] - 0.25f) * 8;
        return bilateral<true>(0.01, 2, 2, [&](Colour source, float luminance, const Means& mean) {
            const auto channel = [&](float c, float around) {
                // The push starts between the pixel's luminance and the channel's mean: with the
                // slider at 1, k is 6 and the mean counts 6/7.
                const float d = c - around, light = luminance * (1 - k / 7) + around * k / 7;
                return clamp01(c * (light + std::copysign(push[toChannel(std::fabs(d))], d) * k) /
                               (luminance + 0.001f));
            };
            return Colour{channel(source.r, mean.colour.r), channel(source.g, mean.colour.g),
                          channel(source.b, mean.colour.b)};
        });
    }

    Picture fattal() const
    {
        const float s = m_params.p[1][0] + 0.001f, compression = m_params.p[2][0];
        const ToneTable compressed = MP_buildToneCompressionTable(compression);
        return bilateral(0.001, 1, 5, [&](Colour source, float luminance, const Means& mean) {
            const Colour c = MP_calcTMtonecompression(compressed->data(), source, luminance, compression);
            // Comes to (light / s) to the power of (distance - 0.95): even surroundings four times
            // as bright as s give about 0.27, those equal to s give 1. A mean of 0 cannot be
            // divided by.
            const float z = mean.light > 0 ? s / mean.light * std::pow(mean.light / s, mean.distance + 0.05f) : 0;
            const Colour mapped = MP_calcTMdarkcompressionDampbrightness(
                c, c * (1 - s + s * z), m_params.lumr, m_params.lumg, m_params.lumb, 0.7f, luminance);
            // Without protection the power below is not needed.
            if (m_params.tmedgeprotectmul == 0)
                return mapped;
            const float edge = float(int(mean.distance * s * 65535)) / 65535;
            return mix(mapped, c, m_params.tmedgeprotectmul * std::pow(edge, m_params.tmedgeprotectexp));
        });
    }

    Picture bloom() const
    {
        Colour lamp;
        MP_calcColorTemperatureGains(m_params.p[2][0] * 15500 + 1000, &lamp.r, &lamp.g, &lamp.b);
        // A channel is weighted by v less its gain: gains of 1.2, 1 and 0.8 give v = 2 and weights
        // of about 0.8, 1 and 1.2.
        const float strength = m_params.p[1][0] * 0.5f, v = 1 + sum(lamp) * 0.33333f;
        const auto mask = curve(3);
        return eachPixel([&](int x, int y, Colour source, float luminance) {
            double light = 0;
            int count = 0;
            visit(x, y, [&](int, int, size_t neighbour) { light += m_luminance[neighbour], ++count; });
            // Steps can miss a small picture: with a width of 1, a half width of 5 and a step of
            // 3, the walk goes from -2 to 1 and finds no neighbour.
            if (count == 0)
                return source;
            const float around = float(light / count / 65535), q = std::sqrt(luminance);
            const auto channel = [&](float c, float lamp) {
                // Dark pixels take the surrounding light as grey, bright ones in their own hue.
                const float b = (v - lamp) * ((1 - q) * around + q * (c * around / (luminance + 0.001f)));
                const float g = mask[toChannel(luminance)];
                return std::min(g * (strength * 1.7f * b * b + (1 - strength) * c) + (1 - g) * c, 1.0f);
            };
            return Colour{channel(source.r, lamp.r), channel(source.g, lamp.g), channel(source.b, lamp.b)};
        });
    }

private:
    // Scaled to the range from 0 to 1. Depending on inColour, bilateral fills either the colour or
    // the other two; the rest stays 0.
    struct Means
    {
        float light, distance;
        Colour colour;
    };

    // One entry for each value of 16 bits, to be looked up with toChannel.
    template <typename Function> static std::vector<float> table(const Function& function)
    {
        std::vector<float> entries(65536);
        for (int i = 0; i < 65536; ++i)
            entries[i] = float(function(i / 65535.0));
        return entries;
    }
    std::vector<float> curve(int row) const
    {
        std::vector<float> entries(65536);
        curveTable(m_params.p[row], entries.data());
        return entries;
    }

    // see(dx, dy, index of the neighbour)
    template <typename See> void visit(int x, int y, const See& see) const
    {
        const int width = m_picture.width, height = m_picture.height;
        int top = -m_sampled;
        // Without wrapping the rows stay on their grid; with it they start at the edge. For y = 4,
        // a reach of 6 and a step of 3, the first row is 1 or 0.
        while (y + top < 0)
            top = m_wraps ? -y : top + m_step;
        for (int dy = top; dy <= m_sampled && y + dy < height; dy += m_step) {
            const int half = m_halfWidths[std::abs(dy)];
            const size_t row = size_t(y + dy) * width;
            if (m_wraps) {
                for (int dx = -half; dx <= half; dx += m_step)
                    see(dx, dy, row + ((x + dx) % width + width) % width);
            } else {
                int left = -half;
                while (x + left < 0)
                    left += m_step;
                for (int dx = left; dx <= half && x + dx < width; dx += m_step)
                    see(dx, dy, row + x + dx);
            }
        }
    }

    template <typename Rule> Picture eachPixel(const Rule& rule) const
    {
        Picture result = m_picture;
        for (int y = 0; y < m_picture.height; ++y)
            for (int x = 0; x < m_picture.width; ++x) {
                uint16_t* c = &result.pixels[(size_t(y) * m_picture.width + x) * 3];
                const Colour source{fromChannel(c[0]), fromChannel(c[1]), fromChannel(c[2])};
                const float luminance =
                    source.r * m_params.lumr + source.g * m_params.lumg + source.b * m_params.lumb;
                const Colour changed = rule(x, y, source, luminance);
                c[0] = uint16_t(toChannel(changed.r));
                c[1] = uint16_t(toChannel(changed.g));
                c[2] = uint16_t(toChannel(changed.b));
            }
        return result;
    }

    // Similar luminances count most, by 1 / (difference + softness); near ones more than those far away.
    template <bool inColour = false, typename Rule>
    Picture bilateral(double softness, double spread, int maskRow, const Rule& rule) const
    {
        // A half width can exceed the radius by 1, and the table must hold that column too.
        const int reach = std::max(m_sampled, m_halfWidths[0]), side = 2 * reach + 1;
        std::vector<float> near(size_t(side) * side);
        for (int dy = -reach; dy <= reach; ++dy)
            for (int dx = -reach; dx <= reach; ++dx) {
                const double distance = (dx * dx + dy * dy) / (spread * m_sampled * m_sampled);
                // Never below exp(-1), about 0.37, so distant neighbours still count.
                near[size_t(dy + reach) * side + dx + reach] = float(std::exp(-std::min(distance, 1.0)));
            }
        // With a softness of 0.01 an equal neighbour counts 100, one that differs by 0.09 counts
        // 10.
        const std::vector<float> similar = table([=](double d) { return 1 / (d + softness); }),
                                 mask = curve(maskRow);
        return eachPixel([&](int x, int y, Colour source, float luminance) {
            const int centre = toChannel(luminance);
            float weights = 0, light = 0, distance = 0;
            Colour colour{0, 0, 0};
            visit(x, y, [&](int dx, int dy, size_t neighbour) {
                const int value = m_luminance[neighbour], difference = std::abs(centre - value);
                const float weight = near[size_t(dy + reach) * side + dx + reach] * similar[difference];
                weights += weight;
                if constexpr (inColour) {
                    const uint16_t* c = &m_picture.pixels[3 * neighbour];
                    colour += Colour{float(c[0]), float(c[1]), float(c[2])} * weight;
                } else {
                    light += weight * float(value);
                    distance += weight * float(difference);
                }
            });
            // No neighbour was visited, and the scale below would divide by 0.
            if (weights == 0)
                return source;
            const float scale = 1 / (weights * 65535);
            const Colour changed = rule(source, luminance, {light * scale, distance * scale, colour * scale});
            // The mask is looked up by the pixel's own luminance, not by that of its surroundings.
            return mix(source, changed, mask[centre]);
        });
    }

    const Picture& m_picture;
    const MP_Params& m_params;
    bool m_wraps;
    // Initialised in this order, as the step needs the radius and the last needs both. It is at
    // least 1, since bilateral divides by its square.
    int m_radius, m_step, m_sampled; // the radius, and the one that is left of it in whole steps
    std::vector<uint16_t> m_luminance;
    // By the distance of the row from the middle, from 0 to m_sampled.
    std::vector<int> m_halfWidths;
};
