/*
 * Blurs a reduced copy of the picture with the shape of a texture. Each row of the shape is cut
 * into runs of equal brightness, and a run costs just one difference of two running sums, however
 * long it is. The constructor prepares the copy and the shape; blur then sums the rows, asks the
 * caller for the diameters and fills m_blurred stripe by stripe. As at and effect read m_blurred,
 * blur has to come before them.
 */
#include "operators/bokeh/shaped_blur.h"

#include "core/pictures/polar_resampling.h"
#include "core/pictures/resampling.h"
#include "core/samplers.h"
#include "core/settings.h"
#include "core/vectorised.h"

// Members are built in the order of their declaration, so the reduction and the size must stay
// ahead of the mask and the buffers. Quality 0 keeps 0.3 of each side and 1 keeps 0.5: 4000 pixels
// become 1200 or 2000. The call is held by reference and has to outlive this object.
ShapedBlur::ShapedBlur(const OperatorCall& call, const Texture& shape, float angle, float quality, float glow)
    : reduction(std::clamp(0.2f * quality + 0.3f, 0.01f, 1.0f)),
      width(std::max(int(reduction * float(call.width)), 1)),
      height(std::max(int(reduction * float(call.height)), 1)), m_call(call),
      m_mask(width, height, call.shapes().data(), call.isPanorama()), m_glow(powerTable(glow)),
      m_copy(size_t(width) * height * 3), m_blurred(m_copy.size()), m_shapeWidth(shape.width()),
      m_shapeHeight(shape.height())
{
    const size_t size = size_t(shape.width()) * shape.height();
    const Scratch<uint16_t> turned(size * 3);
    // The small turn makes up for the twist, which is strongest at the edge.
    if (!shape.words() ||
        MP_rotateTwirlParallel(shape.width(), shape.height(), shape.words(), turned.data(), angle - 0.0166f, 0, 0,
                               0.5f, 0.5f, 0) ||
        resizePicture(call.width, call.height, call.input, width, height, m_copy.data()))
        throw std::bad_alloc();

    m_shape.resize(size);
    // Filling from the end reverses rows and columns, which is half a turn. The upper 8 bits of
    // the middle channel serve as brightness: 65535 becomes 255.
    for (size_t i = 0; i < size; ++i)
        m_shape[size - 1 - i] = uint8_t(turned[3 * i + 1] >> 8);
    constexpr int nearlyBlack = 8;
    for (int y = 0; y < m_shapeHeight; ++y) {
        const uint8_t* row = &m_shape[size_t(y) * m_shapeWidth];
        // A row without light keeps first at the width, by which runsOf knows that it can skip it.
        Columns lit{m_shapeWidth, 0};
        for (int x = 0; x < m_shapeWidth; ++x)
            if (row[x] > nearlyBlack)
                lit = {std::min(lit.first, x), x};
        m_lit.push_back(lit);
    }
}

// The shape at a diameter in pixels, row by row. Between the pixels of the shape the steps are in 1/65536.
std::vector<ShapedBlur::Run> ShapedBlur::runsOf(int diameter) const
{
    std::vector<Run> runs;
    if (diameter < 2)
        return runs;
    const int64_t step = int64_t(65536) * m_shapeWidth / diameter;
    // The way back from shape to diameter, in 1/32768. For a shape 256 wide and a diameter of 64,
    // step is 4 columns and inverse 8192, a quarter, so light from column 40 on starts at pixel
    // 10.
    const int64_t inverse = (int64_t(1) << 31) / std::max<int64_t>(step, 1);
    for (int y = 0; y < diameter; ++y) {
        const int shapeRow = int(int64_t(y) * m_shapeHeight / diameter);
        const Columns lit = m_lit[shapeRow];
        if (lit.first == m_shapeWidth)
            continue;
        const int first = int(lit.first * inverse >> 15),
                  end = diameter - int((m_shapeWidth - lit.last) * inverse >> 15);
        const int64_t start = int64_t(first) * m_shapeWidth / diameter * 65536;
        bool goesOn = false;
        for (int x = first; x < end; ++x) {
            const int64_t shapeColumn = (start + (x - first) * step) >> 16;
            const double brightness = m_shape[size_t(shapeRow) * m_shapeWidth + shapeColumn];
            // goesOn is false at the start of a row and after black, so a run never spans either,
            // and back isn't called on an empty list.
            if (goesOn && runs.back().brightness == brightness)
                ++runs.back().end;
            else if (brightness > 0)
                runs.push_back({y, x, x + 1, brightness});
            goesOn = brightness > 0;
        }
    }
    return runs;
}

void ShapedBlur::sumRow(int y, Sums* sums) const
{
    const ChannelWeights luminance = m_call.channelWeights();
    const uint16_t* pixel = m_copy.data() + size_t(y) * width * 3;
    sums[0] = {};
    for (int x = 0; x < width; ++x, pixel += 3) {
        const double weight = m_glow[luminance(pixel)];
        const double more[4]{weight, weight * pixel[0], weight * pixel[1], weight * pixel[2]};
        // Entry x + 1 includes pixel x, hence the width + 1 entries. Weights 1, 2, 3 give 0, 1, 3,
        // 6, and the last two pixels together 6 - 1 = 5.
        for (int i = 0; i < 4; ++i)
            sums[x + 1].values[i] = sums[x].values[i] + more[i];
    }
}

// sum += (after - before) * brightness. The difference first: where all is black it is exactly 0.
VECTORISED static void addRun(const double* __restrict before, const double* __restrict after, double brightness,
                              int count, double* __restrict sum)
{
    for (int i = 0; i < count; ++i)
        sum[i] += (after[i] - before[i]) * brightness;
}

void ShapedBlur::blurRow(int y, int firstColumn, int endColumn, const Spot* spots, const Sums* const* sums,
                         const std::vector<std::vector<Run>>& runs) const
{
    const float largest = float(runs.size() - 1);
    const auto radiusAt = [&](int x) {
        return spots[x].diameter >= 2 ? int(std::min(spots[x].diameter / 2, largest)) : 0;
    };
    constexpr int most = 64;
    Sums sum[most];
    for (int x = firstColumn, count; x < endColumn; x += count) {
        // Neighbours with the same diameter are worked on together, but where the shape crosses a border.
        const int radius = radiusAt(x);
        // In a copy 100 wide, radius 10 fits at columns 10 to 90, and there up to 64 neighbours
        // are taken at once. Nearer to a border each pixel goes alone, as its runs are clamped
        // differently.
        const int end = x < radius ? x + 1 : std::min({endColumn, width - radius + 1, x + most});
        count = 1;
        while (x + count < end && radiusAt(x + count) == radius)
            ++count;
        std::fill_n(sum, count, Sums{});
        for (const Run& run : runs[radius]) {
            // What lies outside the copy adds neither colour nor weight, so the division by the
            // weight keeps borders from darkening.
            const int row = y - radius + run.row;
            if (row < 0 || row >= height)
                continue;
            const Sums* const before = sums[row] + std::clamp(x - radius + run.first, 0, width);
            const Sums* const after = sums[row] + std::clamp(x - radius + run.end, 0, width);
            // One column further means one Sums further in both rows, so all neighbours are added
            // as one array of 4 * count numbers.
            addRun(before->values, after->values, run.brightness, 4 * count, sum[0].values);
        }
        const size_t at = (size_t(y) * width + x) * 3;
        for (int i = 0; i < 3 * count; ++i) {
            const uint16_t own = m_copy[at + i];
            const double weight = sum[i / 3].values[0], colour = sum[i / 3].values[i % 3 + 1];
            // The weight is 0 where there are no runs, as at radius 0; the pixel then stays as it
            // is.
            const double change = weight > 0 ? colour / weight - own : 0;
            m_blurred[at + i] = uint16_t(own + change * spots[x + i / 3].opacity + 0.5);
        }
    }
}

void ShapedBlur::blur(float largest, float until, const std::function<void(int y, Spot* spots)>& findSpots)
{
    const int reach = largest >= 2 ? int(std::min(largest, 4096.0f)) / 2 : 0; // 0 also for what is not a number
    std::vector<std::vector<Run>> runs(reach + 1);
    forEach(reach + 1, [&](int radius) { runs[radius] = runsOf(2 * radius); });

    // The sums are held for those rows only that the shapes of a stripe reach.
    constexpr int stripe = 128, tile = 32;
    // A ring of rows, reused through y % held. With a reach of 100 it holds 328: the stripe from
    // row 256 needs rows 156 to 483, which are just as many and so never share a place.
    const int held = std::min(height, stripe + 2 * reach);
    const Scratch<Sums> memory(size_t(held) * (width + 1));
    std::vector<Sums*> sums(height);
    for (int y = 0; y < height; ++y)
        sums[y] = memory.data() + size_t(y % held) * (width + 1);

    const Scratch<Spot> spots(size_t(stripe) * width);
    for (int first = 0, summed = 0; first < height && !MP_UI_GetAbort(); first += stripe) {
        const int end = std::min(first + stripe, height), reached = std::min(end + reach, height);
        // Sums only the rows that are new to this stripe. At a reach of 100 the first stripe sums
        // rows 0 to 227, the second 228 to 355. They must be done before blurRow reads them.
        forEachRow(width, reached - summed, [&](int i) { sumRow(summed + i, sums[summed + i]); });
        summed = reached;
        forEachRow(width, end - first, [&](int i) { findSpots(first + i, &spots[size_t(i) * width]); });
        // In tiles: the rows below one another need nearly the same sums.
        const Tiling tiles({0, first, width, end}, tile, tile);
        forEach(tiles.count(), [&](int i) {
            const Area area = tiles[i];
            for (int y = area.top; y < area.bottom; ++y)
                blurRow(y, area.left, area.right, &spots[size_t(y - first) * width], sums.data(), runs);
        });
        m_call.progress(until * float(end) / float(height));
    }
    m_call.startMainPassAt(until);
}

Colour ShapedBlur::at(int x, int y) const
{
    Colour c;
    MP_tex2D16intBilinear(float(x) * float(width) / float(m_call.width),
                          float(y) * float(height) / float(m_call.height), width, height, m_blurred.data(), &c.r,
                          &c.g, &c.b);
    return c;
}

Colour ShapedBlur::effect(const Pixel& pixel, float diameter, float paleness) const
{
    if (!(diameter > 0))
        return paler(pixel.colour, paleness);
    // Below a diameter of 2 the blur fades in, since the reduced copy would cost detail at once: a
    // diameter of 1 takes half of it.
    return paler(mix(pixel.colour, at(pixel.x, pixel.y), std::min(diameter / 2, 1.0f)), paleness);
}
