/*
 * Computes a photo series of a ribbed shell in stone, in which the focus moves from the nearest
 * point to the farthest. makeSeries() draws a height map, lights and colours it with a margin
 * around it, blurs a copy for each photo by the distance from its focus, and then moves each copy
 * like a drifting camera and adds noise. The sharp picture and its depth are cut to the same size
 * and returned with the photos. Random values come from hashed coordinates and fixed seeds, so the
 * same options give the same pictures.
 */
#include "sample_series/scene.h"

#include "core/row_bands.h"
#include "core/vectorised.h"

#include <algorithm>
#include <cmath>
#include <cstddef>
#include <numbers>
#include <tuple>

namespace {

constexpr float pi = std::numbers::pi_v<float>;
constexpr int fullWidth = 2048; // all lengths below are given for a scene of this width

float mix(float a, float b, float t)
{
    return a + (b - a) * t;
}

// Spreads each bit of the number over the whole result. Every step can be undone, so different
// numbers never give the same result; 0 stays 0.
uint32_t scrambled(uint32_t n)
{
    n = (n ^ (n >> 16)) * 0x7feb352du;
    n = (n ^ (n >> 15)) * 0x846ca68bu;
    return n ^ (n >> 16);
}

// A random number of -0.5..0.5 for each point of a grid.
float gridValue(int x, int y, uint32_t seed)
{
    // The hashes are nested, so that swapping x and y gives another value. Negative coordinates
    // simply wrap around to large ones.
    return scrambled(uint32_t(x) + scrambled(uint32_t(y) + scrambled(seed))) * 0x1p-32f - 0.5f;
}

// Random values on a grid, blended smoothly between its points.
float valueNoise(float x, float y, uint32_t seed)
{
    const float left = std::floor(x), top = std::floor(y);
    const int ix = int(left), iy = int(top);
    // Flat at both ends, so no creases show along the grid lines: .25 gives .156 and .5 stays .5.
    const auto smooth = [](float t) { return t * t * (3 - 2 * t); };
    const float tx = smooth(x - left), ty = smooth(y - top);
    const float upper = mix(gridValue(ix, iy, seed), gridValue(ix + 1, iy, seed), tx);
    const float lower = mix(gridValue(ix, iy + 1, seed), gridValue(ix + 1, iy + 1, seed), tx);
    return mix(upper, lower, ty);
}

// Noise of several sizes: each octave is half as large and half as strong as the one before.
float fractal(float x, float y, float cell, int octaves, uint32_t seed)
{
    // With four octaves the strengths add up to 1.875, so the sum stays within about -.94..94
    // hundredths. Each octave uses the next seed, which is why the callers keep their seeds 100
    // apart.
    float sum = 0, strength = 1;
    for (int i = 0; i < octaves; ++i, cell /= 2, strength /= 2)
        sum += strength * valueNoise(x / cell, y / cell, seed + i);
    return sum;
}

struct Relief
{
    float height;
    bool shell;
};

// The relief at a point of a scene of W x H: a coiled, ribbed shell that stands out of rough stone.
Relief reliefAt(float x, float y, float W, float H)
{
    const float dx = x - .53f * W, dy = y - .52f * H, R = .285f * H, growth = .17f;
    // The lower limit keeps the logarithm finite in the centre of the shell.
    const float r = std::max(std::hypot(dx, dy), .01f), angle = std::atan2(dy, dx);
    // The seam is a logarithmic spiral, and this counts the turns from its outermost one. Whole
    // numbers lie on the seam, negative ones inside the shell. At angle 0 and r = R / 2 it is
    // -.65: turn becomes -1 and across -.30, a little inward from the middle of the outermost
    // whorl.
    const float turns = (std::log(r / R) - growth * angle) / (2 * pi * growth), turn = std::floor(turns);
    const float across = 2 * (turns - turn) - 1; // -1..1 from the inner to the outer seam of a whorl
    const float rough = 2.2f * fractal(x, y, 16, 4, 100);
    const float stone = 28 * fractal(x, y, 256, 7, 200) + 60 * y / H;
    if (turn >= 0)
        return {rough + stone, false};
    // The cross-section of a whorl is a half circle, 1 in the middle and 0 at the seams. The max()
    // catches a tiny negative number from rounding.
    const float tube = std::sqrt(std::max(0.f, 1 - across * across));
    // 26 ribs to a turn. It has to be a whole number, or the ribs wouldn't meet where atan2()
    // jumps from pi to -pi. The square of across bends them towards the seams.
    const float rib = .5f + .5f * std::cos(26 * (angle + 2 * pi * turn) + 1.25f * across * across);
    const float whorl = r * (1 - std::exp(-2 * pi * growth)) * tube * (.42f + .05f * rib);
    return {rough + .3f * stone + 50 + whorl + .1f * (R - r), true};
}

// The scene with a border of `margin` pixels around the named size, so that a moved camera finds something there.
Scene makeWideScene(int width, int height, int margin)
{
    const int w = width + 2 * margin, h = height + 2 * margin;
    // Scene units per pixel. At a width of 1024 it is 2, so pixel 512 lies at 1024, the middle of
    // the scene. All sizes thus show the same scene.
    const float scale = float(fullWidth) / width, W = fullWidth, H = height * scale;
    std::vector<float> relief(size_t(w) * h);
    std::vector<uint8_t> shell(size_t(w) * h);
    forRows(h, [&](int first, int end) {
        for (int y = first; y < end; ++y)
            for (int x = 0; x < w; ++x) {
                const size_t at = size_t(y) * w + x;
                const Relief here = reliefAt((x - margin) * scale, (y - margin) * scale, W, H);
                relief[at] = here.height;
                shell[at] = here.shell;
            }
    });

    Scene scene{{w, h, std::vector<uint16_t>(size_t(w) * h * 3)}, std::vector<float>(size_t(w) * h)};
    // The whole relief must be known before this, hence the two passes. Depth becomes 0 for the
    // lowest and 1 for the highest point; the lower limit of the range avoids a division by zero
    // on a flat relief.
    const auto [low, high] = std::minmax_element(relief.begin(), relief.end());
    const float lowest = *low, range = std::max(*high - lowest, .001f);
    forRows(h, [&](int first, int end) {
        for (int y = first; y < end; ++y)
            for (int x = 0; x < w; ++x) {
                const size_t at = size_t(y) * w + x;
                scene.depth[at] = (relief[at] - lowest) / range;

                // Light from the upper left, by the slope of the relief.
                const size_t left = x ? at - 1 : at, above = y ? at - w : at;
                // Divided by the scale, so that small pictures are shaded like large ones. In the
                // first column and row a pixel is its own neighbour and the slope is 0.
                const float slopeX = (relief[at] - relief[left]) / scale;
                const float slopeY = (relief[at] - relief[above]) / scale;
                // The surface normal times the direction of the light. Level ground gives .7, and
                // slopes that rise to the right or downwards get more.
                const float facing = (.5f * slopeX + .5f * slopeY + .7f) / std::hypot(slopeX, slopeY, 1.f);
                const float px = (x - margin) * scale, py = (y - margin) * scale;
                // Never below about .38, so the base of the power below can't become negative.
                const float mottled = 1 + .5f * fractal(px, py, 90, 4, 300) + .3f * valueNoise(px / 4, py / 4, 400);
                const float light = (.12f + .92f * std::max(0.f, facing)) * mottled;
                const float ofShell[] = {.78f, .55f, .36f}, ofStone[] = {.40f, .41f, .42f};
                for (int c = 0; c < 3; ++c) {
                    // The exponent turns linear light into the stored brightness and lifts the
                    // dark tones: .5 becomes about .65.
                    const float value = std::pow(light * (shell[at] ? ofShell : ofStone)[c], .625f);
                    scene.sharp.pixels[at * 3 + c] = uint16_t(std::clamp(value, 0.f, 1.f) * 65535 + .5f);
                }
            }
    });
    return scene;
}

// The two arrays must not overlap: __restrict promises that to the compiler.
VECTORISED void addScaled(const float* __restrict values, float scale, int count, float* __restrict sum)
{
    for (int i = 0; i < count; ++i)
        sum[i] += scale * values[i];
}

// A Gaussian blur in place; beyond the border the edge goes on.
void blur(std::vector<float>& pixels, int width, int height, float sigma)
{
    // Beyond three sigma the weights hardly count. A sigma of .75 gives a reach of 3 and seven
    // weights. They are divided by their sum, so that an even area keeps its brightness.
    const int reach = int(std::ceil(3 * sigma));
    std::vector<float> kernel(2 * reach + 1);
    float sum = 0;
    for (int i = -reach; i <= reach; ++i)
        sum += kernel[i + reach] = std::exp(-.5f * i * i / (sigma * sigma));
    for (float& weight : kernel)
        weight /= sum;

    const int values = width * 3;
    std::vector<float> across(pixels.size());
    forRows(height, [&](int first, int end) {
        // A row with the edge pixels repeated `reach` times on both sides, three values each. The
        // sums below can then run over the whole width without testing for the border.
        std::vector<float> row(values + 6 * reach);
        for (int y = first; y < end; ++y) {
            const float* in = &pixels[size_t(y) * values];
            for (int x = -reach; x < width + reach; ++x)
                std::copy_n(in + std::clamp(x, 0, width - 1) * 3, 3, &row[(x + reach) * 3]);
            float* out = &across[size_t(y) * values];
            std::fill_n(out, values, 0.f);
            // Adds up whole shifted rows, one for each weight, and not pixel by pixel.
            for (int i = 0; i <= 2 * reach; ++i)
                addScaled(&row[3 * i], kernel[i], values, out);
        }
    });
    // Reads only from across, which the first pass must have finished, as each row needs its
    // neighbours above and below.
    forRows(height, [&](int first, int end) {
        for (int y = first; y < end; ++y) {
            float* out = &pixels[size_t(y) * values];
            std::fill_n(out, values, 0.f);
            for (int i = -reach; i <= reach; ++i)
                addScaled(&across[size_t(std::clamp(y + i, 0, height - 1)) * values], kernel[i + reach], values,
                          out);
        }
    });
}

// What a lens focused on `focus` makes of the scene: 13 blur levels, mixed by the distance from the focus plane.
// All photos are drawn together, so only two levels need to be kept.
std::vector<Picture> photographed(const Scene& scene, const std::vector<float>& focus)
{
    constexpr int strongest = 12;
    const int width = scene.sharp.width, height = scene.sharp.height;
    // .75 pixels at full width. Level k has a sigma of k steps.
    const float step = 9.f / strongest * width / fullWidth; // from level to level, in pixels
    std::vector<float> level(scene.sharp.pixels.begin(), scene.sharp.pixels.end()), sharper;
    // The photos start out sharp, and a pixel exactly in the focus plane stays that way: for it t
    // is never above 0.
    std::vector<Picture> photos(focus.size(), scene.sharp);
    for (int k = 1; k <= strongest; ++k) {
        sharper = level;
        // From k - 1 to k steps the square grows by 2k - 1: for k = 2, 1 + 3 = 4. Blurring the
        // previous level again is enough.
        blur(level, width, height, step * std::sqrt(2.f * k - 1)); // blurs add up by their squares
        forRows(height, [&](int first, int end) {
            for (size_t i = 0; i < photos.size(); ++i)
                for (size_t at = size_t(first) * width; at < size_t(end) * width; ++at) {
                    // The place between the last two levels. A distance of .2 is 2.4 levels, so
                    // the pixel is set at k = 3 with t = .4 and left alone at the other levels.
                    const float t = std::abs(scene.depth[at] - focus[i]) * strongest - (k - 1);
                    if (t > 0 && t <= 1)
                        for (size_t c = at * 3; c < at * 3 + 3; ++c)
                            photos[i].pixels[c] = uint16_t(mix(sharper[c], level[c], t) + .5f);
                }
        });
    }
    return photos;
}

// The strength is the standard deviation in steps of an 8-bit picture, each of which is 257 steps
// here. With 0 the photo stays unchanged.
void addNoise(Picture& photo, float levels, uint32_t seed)
{
    const size_t values = size_t(photo.width) * 3;
    forRows(photo.height, [&](int first, int end) {
        for (size_t at = first * values; at < end * values; ++at) {
            // Four random bytes give nearly a normal distribution with a standard deviation of 147.8.
            const uint32_t n = scrambled(uint32_t(at) ^ seed);
            const int sum = int(n & 255) + int(n >> 8 & 255) + int(n >> 16 & 255) + int(n >> 24) - 510;
            const float value = photo.pixels[at] + sum * levels * (257 / 147.8f);
            photo.pixels[at] = uint16_t(std::clamp(value, 0.f, 65535.f));
        }
    });
}

} // namespace

// seen() turns, zooms and then shifts. The way back therefore turns the shift back and divides it
// by the zoom: zoom 2 with x = 10 becomes zoom .5 with x = -5.
Move Move::inverse() const
{
    const double angle = degrees * std::numbers::pi / 180, c = std::cos(angle), s = std::sin(angle);
    return {1 / zoom, -(c * x + s * y) / zoom, -(c * y - s * x) / zoom, -degrees};
}

// The master photo isn't moved, the others the more the farther they are from it. With a drift of
// 1 and full width, three photos on gives a zoom of 1.0036 and a shift of 2.1 and -1.5 pixels.
Move SeriesOptions::move(int photo) const
{
    const double steps = drift * (photo - master()), pixel = double(width) / fullWidth;
    return {1 + .0012 * steps, .7 * steps * pixel, -.5 * steps * pixel};
}

Scene makeScene(int width, int height)
{
    return makeWideScene(width, height, 0);
}

Series makeSeries(const SeriesOptions& options)
{
    const auto [width, height, photos] = std::tuple(options.width, options.height, options.photos);
    const int farthest = std::max(options.master(), photos - 1 - options.master());
    const Move most = options.move(options.master() + farthest);
    // Room for the zoom at the longer side, for the shift, and 4 pixels for rounding and the cubic
    // weights. The example of three steps at 2048 pixels needs 3.7 + 2.6, which gives 10.
    const int margin = 4 + int(std::abs(most.zoom - 1) * std::max(width, height) / 2 + std::hypot(most.x, most.y));

    const Scene wide = makeWideScene(width, height, margin);
    std::vector<float> focus(photos);
    // The middle of equal slices of the depth, nearest first: four photos focus on .875, .625,
    // .375 and .125.
    for (int i = 0; i < photos; ++i)
        focus[i] = 1 - (i + .5f) / photos;

    Series series{{seen(wide.sharp, width, height, {}), {}}, photographed(wide, focus)};
    // Cuts the same part out of the depth as seen() cuts out of the sharp picture, so that both
    // fit pixel by pixel.
    for (int y = margin; y < height + margin; ++y) {
        const auto row = wide.depth.begin() + std::ptrdiff_t(y) * wide.sharp.width + margin;
        series.scene.depth.insert(series.scene.depth.end(), row, row + width);
    }
    for (int i = 0; i < photos; ++i) {
        series.photos[i] = seen(series.photos[i], width, height, options.move(i));
        // Added after the move, as interpolating would smooth the noise. Each photo has its own
        // seed.
        addNoise(series.photos[i], float(options.noise), scrambled(i));
    }
    return series;
}

// Goes through the pixels of the result and looks up where each comes from in the picture, so no
// gaps arise. Without a move this cuts out the middle.
Picture seen(const Picture& picture, int width, int height, const Move& move)
{
    const double angle = move.degrees * std::numbers::pi / 180;
    const double c = move.zoom * std::cos(angle), s = move.zoom * std::sin(angle);
    // The border is divided as a whole number on purpose. Even if it is odd, an unmoved picture
    // falls exactly on the pixels and stays sharp.
    const double centreX = (picture.width - width) / 2 + width / 2. + move.x;
    const double centreY = (picture.height - height) / 2 + height / 2. + move.y;
    // Cubic weights of the four pixels around a position that lies t behind the second.
    const auto cubic = [](float t, float* w) {
        // The weights add up to 1. At t = 0 only the second pixel counts; at .5 they are -.0625,
        // .5625, .5625 and -.0625.
        w[0] = ((-.5f * t + 1) * t - .5f) * t;
        w[1] = (1.5f * t - 2.5f) * t * t + 1;
        w[2] = ((-1.5f * t + 2) * t + .5f) * t;
        w[3] = (.5f * t - .5f) * t * t;
    };
    Picture result{width, height, std::vector<uint16_t>(size_t(width) * height * 3)};
    forRows(height, [&](int first, int end) {
        uint16_t* out = &result.pixels[size_t(first) * width * 3];
        for (int y = first; y < end; ++y)
            for (int x = 0; x < width; ++x) {
                const double dx = x - width / 2., dy = y - height / 2.;
                const double px = centreX + c * dx - s * dy, py = centreY + s * dx + c * dy;
                // Rounds down, also below 0. An exact -3 gives -4 with a rest of 1, for which the
                // weights pick the third pixel, the same one.
                const int ix = int(px) - (px < 0), iy = int(py) - (py < 0);
                float wx[4], wy[4], columns[12] = {};
                cubic(float(px - ix), wx);
                cubic(float(py - iy), wy);
                for (int j = 0; j < 4; ++j) {
                    const int row = std::clamp(iy - 1 + j, 0, picture.height - 1);
                    const uint16_t* line = &picture.pixels[size_t(row) * picture.width * 3];
                    uint16_t edge[12];
                    const uint16_t* four = edge;
                    // The four pixels can be read in place unless one lies beyond the left or
                    // right edge. Then they are collected one by one, with the edge repeated.
                    if (ix >= 1 && ix + 2 < picture.width)
                        four = line + (ix - 1) * 3;
                    else
                        for (int i = 0; i < 4; ++i)
                            std::copy_n(line + std::clamp(ix - 1 + i, 0, picture.width - 1) * 3, 3, edge + i * 3);
                    for (int i = 0; i < 12; ++i)
                        columns[i] += wy[j] * four[i];
                }
                // The rows have been summed into four columns of three colours; now the columns
                // are summed. Negative weights can lead beyond black or white at hard edges, hence
                // the clamp.
                for (int k = 0; k < 3; ++k) {
                    const float sum = wx[0] * columns[k] + wx[1] * columns[k + 3] + wx[2] * columns[k + 6] +
                                      wx[3] * columns[k + 9];
                    *out++ = uint16_t(std::clamp(sum + .5f, 0.f, 65535.f));
                }
            }
    });
    return result;
}

// The signal-to-noise ratio in decibels, without a border of `inset` pixels. Both pictures must
// have the same size. A difference of .01 everywhere gives 40; equal pictures give a very large
// number and not infinity, thanks to the lower limit.
double closeness(const Picture& a, const Picture& b, int inset)
{
    double squares = 0;
    size_t count = 0;
    for (int y = inset; y < a.height - inset; ++y)
        for (size_t at = (size_t(y) * a.width + inset) * 3; at < (size_t(y + 1) * a.width - inset) * 3;
             ++at, ++count) {
            const double difference = (double(a.pixels[at]) - b.pixels[at]) / 65535;
            squares += difference * difference;
        }
    return 10 * std::log10(count / std::max(squares, 1e-30));
}
