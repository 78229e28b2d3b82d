// A painting of brush strokes in layers, large ones first. Each takes its colour from the photo under it.

#include "core/settings.h"
#include "operators/frame/canvas.h"
#include "operators/frame/random.h"
#include "operators/frame/texture.h"
#include "operators/paint/wax_relief.h"

namespace {

// The brush at the size of a layer: how much it covers, 0..255, for each channel of each pixel of a square.
class Brush
{
public:
    // Takes the nearest texel without smoothing, and its green channel as the cover. Cover below 4
    // becomes 0, so that a faint rim neither paints nor counts in colourUnder. The value is stored
    // three times so that paintRow can index cover and pixels alike.
    Brush(const Texture& texture, int side) : m_side(side), m_cover(size_t(side) * side * 3)
    {
        const float across = float(texture.width()) / float(side), down = float(texture.height()) / float(side);
        for (int y = 0; y < side; ++y)
            for (int x = 0; x < side; ++x) {
                const int cover = texture.texel(int(float(x) * across), int(float(y) * down)).g >> 8;
                std::fill_n(&m_cover[(size_t(y) * side + x) * 3], 3, uint8_t(cover < 4 ? 0 : cover));
            }
    }
    const uint8_t* at(int x, int y) const { return &m_cover[(size_t(y) * m_side + x) * 3]; }

private:
    int m_side;
    std::vector<uint8_t> m_cover;
};

// `rows` is both height and width, and must equal the side of the brush it is painted with.
struct Stroke
{
    int left, top, rows; // a square, which may reach beyond the picture
    Channels colour{};

    int firstColumn() const { return std::max(left, 0); }
    // Zero or less when the stroke lies wholly beside the picture. With left at -10, 30 rows and a
    // width of 100, it is 20 columns from column 0.
    int columnsIn(int width) const { return std::min(left + rows, width) - firstColumn(); }
};

// On a grid as wide as they are, each moved by up to half of that.
std::vector<Stroke> scatterStrokes(const OperatorCall& call, int half, Random& random)
{
    std::vector<int> jitter(65536);
    for (int& each : jitter)
        each = random.next() % (2 * half) - half;
    std::vector<Stroke> strokes;
    // The grid starts and ends outside the picture so that the strokes, once moved, still reach
    // its borders.
    for (int y = -half; y < call.height + half; y += 2 * half)
        for (int x = -half; x < call.width + half; x += 2 * half) {
            // Scrambles the place into an index of the table; the mask also brings negative values
            // into 0..65535. The mirrored index gives the vertical shift, so that it seldom equals
            // the horizontal one.
            const int i = int(y * 0.71281826 * 31 + x * 0.1415926 * 17) & 65535;
            const Stroke stroke{x + jitter[i] - half, y + jitter[65535 - i] - half, 2 * half};
            // Strokes above or below the picture stay in the list; their loops over rows find
            // nothing to do.
            if (stroke.columnsIn(call.width) > 0)
                strokes.push_back(stroke);
        }
    return strokes;
}

// The mean of the photo wherever the brush touches it, in 13 bits.
VECTORISED Channels colourUnder(const OperatorCall& call, const Brush& brush, const Stroke& stroke)
{
    const int x = stroke.firstColumn(), columns = stroke.columnsIn(call.width);
    int64_t red = 0, green = 0, blue = 0, count = 0;
    for (int y = std::max(stroke.top, 0); y < std::min(stroke.top + stroke.rows, call.height); ++y) {
        const uint16_t* photo = call.inputAt(x, y);
        const uint8_t* cover = brush.at(x - stroke.left, y - stroke.top);
        // At 13 bits a value, int holds the sums of a row of up to 262,000 columns. The wide
        // totals are touched only once a row.
        int r = 0, g = 0, b = 0, touched = 0;
        for (int i = 0; i < columns; ++i) {
            // A factor of 0 or 1 in place of a branch keeps the loop easy to vectorise.
            const int touches = cover[3 * i] > 0;
            r += (photo[3 * i] >> 3) * touches;
            g += (photo[3 * i + 1] >> 3) * touches;
            b += (photo[3 * i + 2] >> 3) * touches;
            touched += touches;
        }
        red += r, green += g, blue += b, count += touched;
    }
    // A stroke that touches no pixel of the picture would otherwise divide by zero; it gets black
    // instead.
    count = std::max<int64_t>(count, 1);
    return {int(red / count) * 8, int(green / count) * 8, int(blue / count) * 8};
}

// The opacity is in units of 1/16384.
VECTORISED void paintRow(uint16_t* __restrict pixels, const uint8_t* __restrict cover, int count, Channels colour,
                         int opacity)
{
    // With an opacity of at most 16384, the products and the sum below stay under 2^31.
    const int paint[3]{colour.r * opacity, colour.g * opacity, colour.b * opacity};
    for (int i = 0; i < count; ++i)
        for (int c = 0; c < 3; ++c) {
            // First the paint is mixed by opacity, then the result is laid on by cover. From 10000
            // towards paint of 50000, an opacity of 8192 gives 30000, and a cover of 128 goes half
            // of that way, to 20000. Full cover is 255 of 256, so a little of what was there
            // remains.
            const int before = pixels[3 * i + c], wet = ((16384 - opacity) * before + paint[c]) >> 14;
            pixels[3 * i + c] = uint16_t(before + ((wet - before) * cover[3 * i + c] >> 8));
        }
}

// The colours come from the photo and not from the canvas, so they can all be found before the
// first stroke is drawn, and in any order. The strokes are passed by value because their colours
// are filled in here.
void paintLayer(const OperatorCall& call, const Canvas& canvas, const Brush& brush, std::vector<Stroke> strokes,
                float until)
{
    const auto findColours = [&](int first, int end) {
        for (int i = first; i < end; ++i)
            strokes[i].colour = colourUnder(call, brush, strokes[i]);
    };
    // An empty list has no first stroke to take the size from.
    forRows(int(strokes.size()), findColours, strokes.empty() ? 1 : strokes[0].rows * strokes[0].rows);

    const int opacity = int(clamp01(call.slider(3)) * 16384);
    canvas.draw(
        strokes,
        [&](const Stroke& stroke, int first, int end) {
            const int x = stroke.firstColumn();
            for (int y = first; y < end; ++y)
                paintRow(canvas.pixel(x, y), brush.at(x - stroke.left, y - stroke.top),
                         stroke.columnsIn(call.width), stroke.colour, opacity);
        },
        until);
}

} // namespace

OPERATOR(Paintbrush, .radius = ofPicture(5), .geometry = 8, .wholeImage = true, .onlyCPU = true)
{
    const Texture bristles = call.texture(0, textures::brushes);
    const int layers = int(call.slider(1) * 95 + 5);
    const float largest = float(bristles.width()) * (call.slider(2) * call.previewScale()) * 3;
    // The same slider value gives the same strokes again. One generator serves all layers, so each
    // is scattered differently.
    Random random = randomOfVariant(int(call.slider(4) * 1000));

    const Canvas canvas(call, Canvas::Photo);
    for (int layer = 0; layer < layers && !MP_UI_GetAbort(); ++layer) {
        // Shrinks evenly towards a fifth of the largest: with 10 layers and 100 at first, the last
        // has about 28. At least 1, since the grid step and the modulo in scatterStrokes are twice
        // this.
        const int half = std::max(int((1 - 0.8 * layer / layers) * largest), 1);
        paintLayer(call, canvas, Brush(bristles, 2 * half), scatterStrokes(call, half, random),
                   1 / (1.1f * float(layers) - float(layer)));
    }

    const float relief = call.slider(5);
    // With hardly any relief the canvas is blended as it is.
    if (relief <= 0.01f)
        return canvas.blendOver();
    return blendWithRelief(call, canvas.picture(), {0.1f, call.position(6), {0, relief * call.layer().opacity}});
}
