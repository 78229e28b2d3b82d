/*
 * Straightens a picture backwards: for each pixel of the result it calculates the place in the
 * source, then reads there between the pixels, or writes black if the place lies outside. The
 * constructor turns the controls into constants, and map() sends a run of positions through lens,
 * perspective and matrix, each stage overwriting the two arrays of the one before. If the frame is
 * to be filled, a search over zooms traces the picture's border through the same map(). That
 * search changes the mapping, so the final zoom must be set after it and before any pixels are
 * drawn.
 */
#include "core/samplers.h"
#include "core/vectorised.h"
#include "operators/frame/operator_call.h"

#include <numbers>

namespace {

// Where a pixel of the developed photo comes from. In order: lens, vertical and horizontal perspective, then
// rotation, zoom, aspect and shift, which together are one matrix.
class Mapping
{
public:
    explicit Mapping(const OperatorCall& call);

    void setZoom(float zoom);
    // The positions in the photo of `count` pixels of a row.
    void map(int x, int y, int count, float* __restrict sourceX, float* __restrict sourceY) const;
    // Also false for what is not a number.
    bool isInside(float x, float y) const { return x >= 0 && x < m_width - 1 && y >= 0 && y < m_height - 1; }
    bool keepsBorderInside() const;

private:
    void mapLens(int x, int y, int count, float* __restrict sourceX, float* __restrict sourceY) const;
    void mapPerspective(int count, float* sourceX, float* sourceY) const;
    void mapMatrix(int count, float* __restrict sourceX, float* __restrict sourceY) const;

    const float m_width, m_height;
    float m_centreX, m_centreY;
    float m_lens, m_lensDistance, m_lensZoom; // m_lens 0: none
    float m_vertical, m_horizontal;           // perspective
    float m_sine, m_cosine, m_aspect, m_shiftX, m_shiftY;
    float m_xx, m_xy, m_yx, m_yy; // the matrix
};

Mapping::Mapping(const OperatorCall& call) : m_width(float(call.width)), m_height(float(call.height))
{
    const auto around = [&](int row) { return call.slider(row) - 0.5f; }; // all controls are neutral in the middle
    m_centreX = call.position(7).x * m_width;
    m_centreY = call.position(7).y * m_height;

    m_lens = around(0);
    const float strength = std::abs(m_lens) * 2;
    // Falls from 10 to 0.5, most of it at once: strength 0.01 already gives about 2.9. A smaller
    // distance bends more.
    m_lensDistance = 10 - 9.5f * std::pow(strength, 1 / 16.0f);
    // Works against the bending, which alone would shrink or enlarge the outer parts: up to 1.4,
    // or 1 / 1.4 for the other direction.
    m_lensZoom = 1 + 0.4f * std::pow(strength, 4.0f);
    if (m_lens < 0)
        m_lensZoom = 1 / m_lensZoom;
    m_vertical = around(1);
    m_horizontal = around(2);

    // Half the range either way, times 20 degrees: at most 10 degrees to each side.
    const float turn = around(3) * std::numbers::pi_v<float> / 9;
    m_sine = std::sin(turn);
    m_cosine = std::cos(turn);
    m_aspect = 1 + around(5) * 0.4f;
    m_shiftX = (call.position(6).x - 0.5f) * 0.4f * m_width;
    m_shiftY = (call.position(6).y - 0.5f) * 0.4f * m_height;
    // Comes last, since setZoom() reads the sine, cosine and aspect.
    setZoom(call.slider(4) + 1);
}

void Mapping::setZoom(float zoom)
{
    // The matrix leads from the result to the source, so a larger zoom means smaller steps: zoom 2
    // moves about half a source pixel per pixel. Width is divided by the aspect and height
    // multiplied, which leaves the area unchanged.
    const float scale = 0.9995f / zoom; // a little larger, so that no border is left
    m_xx = m_cosine * scale / m_aspect;
    m_xy = m_sine * scale / m_aspect;
    m_yx = -m_sine * scale * m_aspect;
    m_yy = m_cosine * scale * m_aspect;
}

VECTORISED void Mapping::mapLens(int x, int y, int count, float* __restrict sourceX,
                                 float* __restrict sourceY) const
{
    const float scale = 1 / std::min(m_width, m_height), middleX = m_width / 2, middleY = m_height / 2;
    const float dy = (float(y) - m_centreY) * scale, distance = m_lensDistance, zoom = m_lensZoom;
    const bool inward = m_lens > 0;
    for (int i = 0; i < count; ++i) {
        const float dx = (float(x + i) - m_centreX) * scale;
        // Distances are in units of the shorter side, so the bending does not depend on the
        // picture's size. At the centre the ray equals the distance and only the zoom is left; the
        // scaling itself goes from the picture's middle, not from that centre.
        const float ray = std::sqrt(dx * dx + dy * dy + distance * distance);
        const float factor = (inward ? distance / ray : ray / distance) * zoom;
        sourceX[i] = (float(x + i) - middleX) * factor + middleX;
        sourceY[i] = (float(y) - middleY) * factor + middleY;
    }
}

void Mapping::mapPerspective(int count, float* sourceX, float* sourceY) const
{
    for (int i = 0; i < count; ++i) {
        float dx = sourceX[i] - m_centreX, dy = sourceY[i] - m_centreY;
        // Neutral at the centre, where the logarithm is 0. With m_vertical 0.5, the factor is 1 -
        // ln(1.25) = 0.78 half a height below it and 1 - ln(0.75) = 1.29 half a height above. A
        // negative argument gives no number, which isInside() later turns down.
        const float vertical = 1 - std::log(dy / m_height * m_vertical + 1);
        dx *= vertical;
        dy *= vertical;
        const float horizontal = 1 - std::log(dx / m_width * m_horizontal + 1);
        sourceX[i] = m_centreX + dx * horizontal;
        sourceY[i] = m_centreY + dy * horizontal;
    }
}

VECTORISED void Mapping::mapMatrix(int count, float* __restrict sourceX, float* __restrict sourceY) const
{
    const float xx = m_xx, xy = m_xy, yx = m_yx, yy = m_yy, centreX = m_centreX, centreY = m_centreY;
    const float toX = centreX - m_shiftX, toY = centreY - m_shiftY;
    for (int i = 0; i < count; ++i) {
        const float dx = sourceX[i] - centreX, dy = sourceY[i] - centreY;
        sourceX[i] = toX + dx * xx + dy * xy;
        sourceY[i] = toY + dx * yx + dy * yy;
    }
}

void Mapping::map(int x, int y, int count, float* __restrict sourceX, float* __restrict sourceY) const
{
    // Needed for a neutral lens, not just faster: at distance 10, mapLens() would still scale by
    // 1.0012 half a shorter side from the centre.
    if (m_lens != 0) {
        mapLens(x, y, count, sourceX, sourceY);
    } else {
        for (int i = 0; i < count; ++i) {
            sourceX[i] = float(x + i);
            sourceY[i] = float(y);
        }
    }
    if (m_vertical != 0 || m_horizontal != 0)
        mapPerspective(count, sourceX, sourceY);
    mapMatrix(count, sourceX, sourceY);
}

// Takes the border as standing for the whole picture, which spares mapping all pixels on each
// trial. Top and bottom rows go in runs that fit the buffers; the sides leave out the corners,
// which those rows have covered.
bool Mapping::keepsBorderInside() const
{
    const int width = int(m_width), height = int(m_height);
    const auto areInside = [&](int x, int y, int count) {
        float sourceX[runLength], sourceY[runLength];
        map(x, y, count, sourceX, sourceY);
        for (int i = 0; i < count; ++i)
            if (!isInside(sourceX[i], sourceY[i]))
                return false;
        return true;
    };
    for (const int y : {0, height - 1})
        for (int x = 0; x < width; x += runLength)
            if (!areInside(x, y, std::min(runLength, width - x)))
                return false;
    for (int y = 1; y < height - 1; ++y)
        if (!areInside(0, y, 1) || !areInside(width - 1, y, 1))
            return false;
    return true;
}

// The smallest zoom that leaves no corner empty, by halving the step from 5 on.
float smallestZoom(Mapping& mapping)
{
    // If 5.01 fits, 0.01 is next, and if that fails, 2.51; the last step is about 0.00001. Only
    // zooms that passed are kept, so the result has been tested, except that 5.01 is returned if
    // none fits.
    float zoom = 5.01f, best = zoom, step = 5;
    for (int i = 0; i < 20; ++i) {
        mapping.setZoom(zoom);
        const bool fits = mapping.keepsBorderInside();
        if (fits)
            best = zoom;
        zoom += fits ? -step : step;
        step /= 2;
    }
    return best;
}

} // namespace

// Straightens developed photos: distortion of the lens, perspective, horizon, aspect and position.
OPERATOR(RAWGeometry, .wholeImage = true, .onlyCPU = true)
{
    Mapping mapping(call);
    // The slider adds to the smallest zoom instead of to 1. The search leaves its last trial in
    // the mapping, which this call replaces.
    if (const bool fillsFrame = int(call.slider(8)) != 0; fillsFrame)
        mapping.setZoom(call.slider(4) + smallestZoom(mapping));

    const uint16_t* source = call.source();
    return call.perStoredRun([&](int x, int y, int count, uint16_t* to) {
        float sourceX[runLength], sourceY[runLength];
        mapping.map(x, y, count, sourceX, sourceY);
        // isInside() stops short of the last column and row, so that the next pixel to the right
        // and below exists for the mixing: at width 100, x = 98.9 lies between columns 98 and 99.
        for (int i = 0; i < count; ++i, to += 3)
            if (mapping.isInside(sourceX[i], sourceY[i]))
                MP_tex2D16intBilinearShort(sourceX[i], sourceY[i], call.width, call.height, source, to, to + 1,
                                           to + 2);
            else
                std::fill_n(to, 3, uint16_t(0));
    });
}
