// Turns the picture as a relief in space. Every pixel stands for a column of points, from the surface down to the
// bottom of the body, and each point covers a small disc of the view.

#include "core/float_math.h"
#include "core/settings.h"
#include "operators/depth/depth_map.h"

#include <atomic>
#include <cfloat>
#include <tuple>

namespace {

constexpr int maxRadius = 31; // of a disc

enum class Body { Skin, Block, Mirrored }; // a thin relief, one on a floor, one with a back like its front

Vector3 operator+(Vector3 a, Vector3 b)
{
    return {a.x + b.x, a.y + b.y, a.z + b.z};
}
Vector3 operator*(Vector3 a, float s)
{
    return {a.x * s, a.y * s, a.z * s};
}
float dot(Vector3 a, Vector3 b)
{
    return a.x * b.x + a.y * b.y + a.z * b.z;
}

// Where the picture's own directions point once it is turned about the horizontal, the vertical and the line of
// sight.
struct Turn
{
    Vector3 right, down, nearer;

    Turn(float horizontal, float vertical, float around)
    {
        const auto turn = [](float slider, float& a, float& b) {
            const float angle = (2 * slider - 1) * float(M_PI), sine = std::sin(angle), cosine = std::cos(angle);
            std::tie(a, b) = std::pair(a * cosine - b * sine, b * cosine + a * sine);
        };
        const auto turned = [&](Vector3 p) {
            turn(horizontal, p.y, p.z);
            turn(vertical, p.x, p.z);
            turn(around, p.x, p.y);
            return p;
        };
        right = turned({1, 0, 0});
        down = turned({0, 1, 0});
        nearer = turned({0, 0, 1});
    }
    Vector3 operator()(Vector3 p) const { return right * p.x + down * p.y + nearer * p.z; }
};

class Relief
{
public:
    Relief(const OperatorCall& call, const DepthMap& depth)
        : m_call(call), m_depth(depth), m_width(call.width), m_height(call.height),
          m_side(float(std::max(m_width, m_height))), m_turned(call.slider(0), call.slider(1), call.slider(2)),
          m_perspective(call.slider(3)), m_zoom(call.slider(4) + 0.15f), m_camera(1.6f - m_perspective),
          m_body(Body(int(2.05f * clamp01(call.slider(6))))), m_isLit(call.slider(7) * 1.05f >= 1)
    {
    }

    // ---- The columns

    struct Column
    {
        int top, bottom, step; // 0..65535 is what the map can hold
        int count() const { return (top - bottom) / step + 1; }
        int height(int k) const { return top - k * step; }
    };
    // At the border the columns are closed to a wall.
    Column column(int x, int y, int z) const
    {
        const int top = m_body == Body::Skin ? z : std::max(z, 511);
        const int bottom = m_body == Body::Skin ? z - 3071 : m_body == Body::Block ? -1023 : -top;
        return {top, bottom, isBorder(x, y) ? 255 : top - bottom};
    }
    float scaled(int height) const
    {
        return float(m_body == Body::Mirrored ? height : height - 24576) * (0.35f / 65535);
    }
    bool isBorder(int x, int y) const { return x == 0 || y == 0 || x == m_width - 1 || y == m_height - 1; }

    // ---- Points have numbers: two for each pixel, then those inside the walls.

    static constexpr int wallPoints = 2 * 65535 / 255 + 1; // at most
    uint64_t pointCount() const { return 2 * pixels() + wallPoints * border(); }
    uint32_t number(int x, int y, int k) const
    {
        if (k < 2)
            return uint32_t(2 * (uint64_t(y) * m_width + x) + k);
        const int place = y == 0              ? x
                          : y == m_height - 1 ? m_width + x
                          : x == 0            ? 2 * m_width + y
                                              : 2 * m_width + m_height + y;
        return uint32_t(2 * pixels() + k * border() + place);
    }
    struct Point
    {
        int x, y, k;
    };
    Point point(uint32_t number) const
    {
        if (number < 2 * pixels())
            return {int(number / 2 % m_width), int(number / 2 / m_width), int(number % 2)};
        const uint64_t inWall = number - 2 * pixels();
        const int k = int(inWall / border()), place = int(inWall % border());
        if (place < 2 * m_width)
            return {place % m_width, place < m_width ? 0 : m_height - 1, k};
        return {place < 2 * m_width + m_height ? 0 : m_width - 1, (place - 2 * m_width) % m_height, k};
    }

    // ---- The view

    // From the middle of the picture, whose longer side is 1.
    Vector3 place(int x, int y, int height) const
    {
        const float unit = 1 / m_side;
        return m_turned(
            {(float(x) - float(m_width) / 2) * unit, (float(y) - float(m_height) / 2) * unit, scaled(height)});
    }
    struct Seen
    {
        float x, y;
        bool isInside(int width, int height) const
        {
            return x >= 0 && x < float(width) && y >= 0 && y < float(height);
        }
    };
    Seen seen(const Vector3& p) const
    {
        const float scale = m_side * m_zoom * m_camera / (m_camera - p.z);
        return {float(m_width) / 2 + p.x * scale, float(m_height) / 2 + p.y * scale};
    }
    bool isInFront(const Vector3& p) const { return m_camera - p.z >= 0.01f; }
    int radius(const Vector3& p) const
    {
        const float nearness = p.z + 0.5f;
        return int(std::clamp(nearness * nearness * (1 + m_perspective) * m_zoom, 2.0f, float(maxRadius)));
    }
    // How far the views of the two eyes lie from the middle.
    int shift(const Vector3& p) const { return int(0.03f * float(m_width) * p.z * 0.5f * (1 + m_perspective)); }
    int largestShift() const { return shift({0, 0, 1}); }

    Channels colour(const uint16_t* source, Point at) const;

private:
    enum class Side { Front, Back, Floor, Wall };
    Side side(const Column& column, Point at) const
    {
        const int below = at.k * column.step;
        if (below == 0 || (m_body == Body::Skin && below <= 255))
            return Side::Front;
        if (m_body == Body::Skin && below >= 3071 - 255)
            return Side::Back;
        if (m_body == Body::Mirrored && below >= 2 * column.top - 511)
            return Side::Back;
        return isBorder(at.x, at.y) ? Side::Wall : Side::Floor;
    }
    Vector3 normal(Side side, Point at) const;
    int brightness(Side side, Point at, const Vector3& place) const;

    uint64_t pixels() const { return uint64_t(m_width) * m_height; }
    uint64_t border() const { return 2 * (uint64_t(m_width) + m_height); }

    const OperatorCall& m_call;
    const DepthMap& m_depth;
    const int m_width, m_height;
    const float m_side;
    const Turn m_turned;
    const float m_perspective, m_zoom, m_camera;
    const Body m_body;
    const bool m_isLit;
};

// ---- Light and colour, in units of 1/16384

Vector3 Relief::normal(Side side, Point at) const
{
    if (side == Side::Floor)
        return {0, 0, -1};
    if (side == Side::Wall && (at.y == 0 || at.y == m_height - 1))
        return {0, at.y == m_height - 1 ? 1.0f : -1.0f, 0};
    if (side == Side::Wall)
        return {at.x == m_width - 1 ? 1.0f : -1.0f, 0, 0};
    const uint16_t* cell = m_depth.row(at.y).cell(at.x);
    return {40 * float(cell[0] - 32768) / 65535, 40 * float(cell[2] - 32768) / 65535,
            side == Side::Front ? 1.0f : -1.0f};
}

int Relief::brightness(Side side, Point at, const Vector3& place) const
{
    const float nearness = place.z + (m_body == Body::Mirrored ? 0.5f : 0.7f);
    if (!m_isLit)
        return int(std::clamp(nearness * 1.5f * 16384, 0.0f, 32767.0f));
    const Vector3 n = m_turned(normal(side, at));
    const Vector3 light{place.x, place.y, 1 - place.z};
    const float angle = std::max(dot(n, light) / std::sqrt(dot(n, n) * dot(light, light)), 0.0f);
    const float square = angle * angle;
    return int(std::clamp(nearness * 16384, 0.0f, 16383.0f)) + int(16383 * square * square * square);
}

Channels Relief::colour(const uint16_t* source, Point at) const
{
    const Column body = column(at.x, at.y, m_depth.row(at.y).height(at.x));
    const Side where = side(body, at);
    const int light = brightness(where, at, place(at.x, at.y, body.height(at.k)));
    if (where == Side::Wall || where == Side::Floor)
        return {light, light, light};
    const uint16_t* c = source + (size_t(at.y) * m_width + at.x) * 3;
    Channels paint{c[0], c[1], c[2]};
    if (where == Side::Back) {
        if (m_body == Body::Mirrored)
            paint.r = paint.g = paint.b = (c[0] + 2 * c[1] + c[2]) >> 2;
        paint = {(3 * paint.r >> 2) + 4095, (3 * paint.g >> 2) + 4095, (3 * paint.b >> 2) + 4095};
    }
    const auto lit = [=](int value) { return int(std::min<int64_t>(int64_t(value) * light >> 14, 65535)); };
    return {lit(paint.r), lit(paint.g), lit(paint.b)};
}

// ---- Which point each pixel shows

// The nearest point seen so far: its nearness in the upper half, then its number from above, so that of two equally
// near points the first one wins. 0: none.
using Nearest = uint64_t;

Nearest nearest(float nearness, uint32_t number)
{
    constexpr int64_t unit = 1 << 30; // nearness lies between -1 and 1
    return Nearest(int64_t(nearness * unit) + 2 * unit) << 32 | ~number;
}
uint32_t numberOf(Nearest nearest)
{
    return ~uint32_t(nearest);
}

struct Area
{
    int left, top, right, bottom;
    int width() const { return right - left; }
    int height() const { return bottom - top; }
};

// A part of the view that one task draws alone. It has room for the discs around its area.
class Canvas
{
public:
    Canvas(const Area& seen, int marginX, int marginY)
        : area{seen.left - marginX, seen.top - marginY, seen.right + marginX, seen.bottom + marginY},
          m_pixels(size_t(area.width()) * area.height())
    {
        std::fill_n(m_pixels.data(), m_pixels.size(), 0);
    }

    const Area area;
    const Nearest* row(int y) const { return m_pixels.data() + ptrdiff_t(y - area.top) * area.width() - area.left; }

    void draw(int x, int y, int radius, Nearest point)
    {
        Nearest* const middle = m_pixels.data() + size_t(y - area.top) * area.width() + (x - area.left);
        for (const Dot& dot : disc(radius))
            middle[dot.offset] = std::max(middle[dot.offset], point - dot.farther);
    }

private:
    struct Dot
    {
        ptrdiff_t offset;
        Nearest farther; // discs curve away from the viewer
    };
    const std::vector<Dot>& disc(int radius)
    {
        std::vector<Dot>& dots = m_discs[radius];
        if (dots.empty())
            for (int y = -radius; y <= radius; ++y)
                for (int x = -radius; x <= radius; ++x)
                    if (const double distance = double(x * x + y * y) / (radius * radius); distance <= 1)
                        dots.push_back(
                            {ptrdiff_t(y) * area.width() + x, Nearest(0.01 * distance * (1 << 30)) << 32});
        return dots;
    }

    Scratch<Nearest> m_pixels;
    std::vector<Dot> m_discs[maxRadius + 1];
};

class View
{
public:
    View(const Relief& relief, const DepthMap& depth, int width, int height, bool bothEyes)
        : m_relief(relief), m_depth(depth), m_width(width), m_height(height), m_eyes(bothEyes ? 2 : 1),
          m_nearest(size_t(width) * height * m_eyes)
    {
        forRows(
            height * m_eyes,
            [&](int first, int end) {
                std::fill(m_nearest.data() + size_t(first) * width, m_nearest.data() + size_t(end) * width, 0);
            },
            width);
    }

    // Blocks of the source may be drawn side by side.
    int blockCount() const { return columns() * ((m_height + block - 1) / block); }
    void drawBlock(int index);

    Nearest at(int x, int y, int eye) const { return m_nearest[(size_t(eye) * m_height + y) * m_width + x]; }

private:
    static constexpr int block = 256;
    int columns() const { return (m_width + block - 1) / block; }
    Area seenOf(const Area& source) const;
    void merge(const Canvas& canvas, int eye);

    const Relief& m_relief;
    const DepthMap& m_depth;
    const int m_width, m_height, m_eyes;
    Scratch<Nearest> m_nearest;
};

// Where the middles of the discs can lie: between the corners of the box that holds all points.
Area View::seenOf(const Area& source) const
{
    int lowest = 65535, highest = 0;
    for (int y = source.top; y < source.bottom; ++y) {
        const DepthMap::Row row = m_depth.row(y);
        for (int x = source.left; x < source.right; ++x) {
            lowest = std::min(lowest, row.height(x));
            highest = std::max(highest, row.height(x));
        }
    }
    const Relief::Column low = m_relief.column(0, 0, lowest), high = m_relief.column(0, 0, highest);
    float left = FLT_MAX, top = FLT_MAX, right = -FLT_MAX, down = -FLT_MAX;
    for (int corner = 0; corner < 8; ++corner) {
        const int x = corner & 1 ? source.right : source.left, y = corner & 2 ? source.bottom : source.top;
        const Vector3 place = m_relief.place(x, y, corner & 4 ? high.top : std::min(low.bottom, high.bottom));
        if (!m_relief.isInFront(place))
            return {0, 0, m_width, m_height};
        const Relief::Seen seen = m_relief.seen(place);
        left = std::min(left, seen.x), right = std::max(right, seen.x);
        top = std::min(top, seen.y), down = std::max(down, seen.y);
    }
    const auto limited = [](float x, int most) { return x > 0 ? int(std::min(x, float(most))) : 0; };
    return {limited(left - 1, m_width), limited(top - 1, m_height), limited(right + 2, m_width),
            limited(down + 2, m_height)};
}

void View::drawBlock(int index)
{
    const int left = index % columns() * block, top = index / columns() * block;
    const Area source{left, top, std::min(left + block, m_width), std::min(top + block, m_height)};
    const Area seen = seenOf(source);
    if (seen.width() <= 0 || seen.height() <= 0)
        return;

    for (int eye = 0; eye < m_eyes; ++eye) {
        Canvas canvas(seen, maxRadius + (m_eyes == 2 ? m_relief.largestShift() : 0), maxRadius);
        for (int y = source.top; y < source.bottom; ++y) {
            const DepthMap::Row row = m_depth.row(y);
            for (int x = source.left; x < source.right; ++x) {
                const Relief::Column column = m_relief.column(x, y, row.height(x));
                for (int k = 0; k < column.count(); ++k) {
                    const Vector3 place = m_relief.place(x, y, column.height(k));
                    const Relief::Seen at = m_relief.seen(place);
                    if (!m_relief.isInFront(place) || !at.isInside(m_width, m_height))
                        continue;
                    const int shift = m_eyes == 1 ? 0 : eye == 0 ? m_relief.shift(place) : -m_relief.shift(place);
                    canvas.draw(int(at.x) + shift, int(at.y), m_relief.radius(place),
                                nearest(place.z, m_relief.number(x, y, k)));
                }
            }
        }
        merge(canvas, eye);
    }
}

void View::merge(const Canvas& canvas, int eye)
{
    const Area& area = canvas.area;
    for (int y = std::max(area.top, 0); y < std::min(area.bottom, m_height); ++y) {
        const Nearest* from = canvas.row(y);
        Nearest* to = m_nearest.data() + (size_t(eye) * m_height + y) * m_width;
        for (int x = std::max(area.left, 0); x < std::min(area.right, m_width); ++x) {
            if (from[x] == 0)
                continue;
            const std::atomic_ref<Nearest> shared(to[x]);
            Nearest known = shared.load(std::memory_order_relaxed);
            while (known < from[x] && !shared.compare_exchange_weak(known, from[x], std::memory_order_relaxed)) {
            }
        }
    }
}

} // namespace

OPERATOR(3drotation, .geometry = 9, .onlyCPU = true)
{
    const DepthMap depth(call);
    if (!depth.exists())
        return MP_OUTOFMEMORY;
    const Relief relief(call, depth);
    if (relief.pointCount() > UINT32_MAX)
        return MP_NORESOLUTION;
    const bool isAnaglyph = call.slider(5) >= 0.5f;
    const uint16_t* const source = call.source();
    View view(relief, depth, call.width, call.height, isAnaglyph);

    const int blocks = view.blockCount(), group = 4 * MP_UI_GetThreadCount();
    for (int first = 0; first < blocks && !MP_UI_GetAbort(); first += group) {
        forEach(std::min(group, blocks - first), [&](int i) { view.drawBlock(first + i); });
        call.progress(0.9f * float(std::min(first + group, blocks)) / float(blocks));
    }
    call.startMainPassAt(0.9f);

    const auto colourAt = [&](int x, int y, int eye) {
        const Nearest nearest = view.at(x, y, eye);
        return nearest ? relief.colour(source, relief.point(numberOf(nearest))) : Channels{0, 0, 0};
    };
    return call.perStoredRun([&](int x, int y, int count, uint16_t* pixels) {
        for (int i = 0; i < count; ++i) {
            Channels c = colourAt(x + i, y, 0);
            if (isAnaglyph) {
                const Channels right = colourAt(x + i, y, 1);
                c = {c.r, right.g, right.b};
            }
            pixels[3 * i] = uint16_t(c.r);
            pixels[3 * i + 1] = uint16_t(c.g);
            pixels[3 * i + 2] = uint16_t(c.b);
        }
    });
}
