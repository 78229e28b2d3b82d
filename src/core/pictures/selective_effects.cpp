/*
 * Paints effects, textures and composite images over a picture, each through its own mask and
 * intensity. The entry point fills a Painting with one step per acting layer, then runs them in
 * the order they were added, so each step works on what the earlier ones left in the target.
 * Blurred copies, slope maps and tone tables are made beforehand from the unedited or source
 * picture and live inside the steps that use them. With a brush position given, only the part of
 * the picture under the brush window is painted again.
 */
#include "core/pictures/selective_effects.h"

#include "core/colour.h"
#include "core/hsv.h"
#include "core/kept_tables.h"
#include "core/log.h"
#include "core/pictures/box_blur.h"
#include "core/pictures/selective_brush.h"
#include "core/samplers.h"
#include "core/scratch.h"
#include "core/stopwatch.h"
#include "core/texture_table.h"

#include <memory>
#include <optional>
#include <QString>

// Each layer is first prepared, which may run out of memory, and gives a step that paints it. The target is
// touched only when all steps stand.

namespace {

using Context = SSePaContext;

// Logs how long its scope took, also when an exception leaves it. It must be a named variable,
// since a temporary would end at once.
class TimedLine
{
public:
    explicit TimedLine(const QString& text) : m_Text(text) {}
    ~TimedLine() { logLine("%6.2f ms - %s", MP_getElapsedSince(m_fStart), qPrintable(m_Text)); }

private:
    const QString m_Text;
    const double m_fStart = MP_getTime();
};

// --- Where ---

struct Area
{
    int left, top, right, bottom; // right and bottom lie behind it

    int width() const { return right - left; }
    int height() const { return bottom - top; }

    // Rows may run on several threads, so the work may write only what belongs to its own pixel.
    template <typename Work> void forPixels(const Work& work) const
    {
        forEachRow(width(), height(), [&](int row) {
            for (int x = left; x < right; ++x)
                work(x, top + row);
        });
    }
};

// The whole picture without a brush, else the brush window carried over from the mask's size. With
// a mask 1000 wide, a picture 4000 wide, the brush at 300 and a window scale of 0.5, the reach is
// 256 and the columns run from 176 to 2224.
Area areaOf(const Context& context)
{
    if (context.brushX < 0 || context.brushY < 0)
        return {0, 0, context.width, context.height};
    // The limit keeps the conversion to a whole number in range. A scale that is not above 0, or
    // not a number, gives a reach of 0 and so an empty area.
    const auto reach =
        int64_t(context.windowScale > 0 ? std::min(SelectiveBrush::middle * context.windowScale, 1e9f) : 0);
    const auto scaled = [](int64_t at, int64_t from, int to) {
        return int(std::clamp<int64_t>(at, 0, from) * to / from);
    };
    return {scaled(context.brushX - reach, context.maskWidth, context.width),
            scaled(context.brushY - reach, context.maskHeight, context.height),
            scaled(context.brushX + reach, context.maskWidth, context.width),
            scaled(context.brushY + reach, context.maskHeight, context.height)};
}

// Values for the area and a margin around it, read by the picture's coordinates. Its edge repeats.
template <int channels> struct Patch
{
    Area area;
    // Shared, so that copying a patch into a rule copies no pixels and the values live until the
    // last step holding them is gone.
    std::shared_ptr<Scratch<uint16_t>> values;

    Patch(const Context& context, int margin) : area(areaOf(context))
    {
        // The margin gives a blur real neighbours at the border of a small brush area. It is cut
        // at the picture's edge: 176 to 2224 with a margin of 400 becomes 0 to 2624 in a picture
        // 4000 wide.
        area = {std::max(area.left - margin, 0), std::max(area.top - margin, 0),
                std::min(area.right + margin, context.width), std::min(area.bottom + margin, context.height)};
        values = std::make_shared<Scratch<uint16_t>>(size_t(area.width()) * size_t(area.height()) * channels);
    }

    uint16_t* at(int x, int y) const
    {
        const ptrdiff_t column = std::clamp(x, area.left, area.right - 1) - area.left;
        const ptrdiff_t row = std::clamp(y, area.top, area.bottom - 1) - area.top;
        return values->data() + (row * area.width() + column) * channels;
    }

    void blur(int reach) const
    {
        const auto boxBlur = channels == 1 ? MP_boxBlurPlaneU16Parallel : MP_boxBlurRGB16Parallel;
        // Any failure of the blur becomes bad_alloc, so the entry point reports it as lack of
        // memory.
        if (boxBlur(reach, 2, area.width(), area.height(), values->data(), values->data(), 2 * channels,
                    2 * channels))
            throw std::bad_alloc();
    }
};

Patch<1> luminanceOf(const Context& context, int blur)
{
    // One pixel more than the blur needs, because sharpening and the texture relief also look at
    // direct neighbours.
    const Patch<1> plane(context, blur + 1);
    plane.area.forPixels([&](int x, int y) {
        // 5461 / 16384 stands for a third without a division. White gives 65531, and the product
        // just fits into an int.
        const uint16_t* const pixel = sampling::pixel(context.unedited, x, y, context.width);
        *plane.at(x, y) = uint16_t((pixel[0] + pixel[1] + pixel[2]) * 5461 >> 14);
    });
    plane.blur(blur);
    return plane;
}

// Must be called before the steps run: the target may be the source itself, and would then already
// hold painted pixels.
Patch<3> blurredSource(const Context& context, int blur)
{
    const Patch<3> patch(context, blur);
    patch.area.forPixels([&](int x, int y) {
        std::copy_n(sampling::pixel(context.source, x, y, context.width), 3, patch.at(x, y));
    });
    patch.blur(blur);
    return patch;
}

// --- How much ---

// A pixel of the target under a mask.
struct Spot
{
    int x, y;
    uint16_t* pixel;
    int amount; // mask times intensity, with 14 + 16 bits

    // Mask 65535 at full intensity gives a weight of 1, but a share of only 16383 of 16384, so the
    // whole-number mix stops a trace before its goal.
    float weight() const { return fromChannel(uint16_t(amount >> 14)); }
    int share() const { return amount >> 16; } // of wholeShare
    Colour colour() const { return colourOf(pixel); }

    void set(Colour c) const
    {
        pixel[0] = uint16_t(toChannel(c.r));
        pixel[1] = uint16_t(toChannel(c.g));
        pixel[2] = uint16_t(toChannel(c.b));
    }
    void moveTowards(Colour goal) const { set(mix(colour(), goal, weight())); }
    void moveTowards(const uint16_t* goal) const
    {
        for (int c = 0; c < 3; ++c)
            pixel[c] = uint16_t(mixWhole(pixel[c], goal[c], share()));
    }
};

// Asked before anything is prepared, so a layer that does nothing costs no blur or table and a
// null mask is not read.
bool acts(const Context::Layer& layer)
{
    return layer.mask && layer.active && layer.intensity > 0;
}

// Collects the steps and runs them. The steps hold a pointer to this object and the object a
// reference to the context, so neither may move or end between add and run.
class Painting
{
public:
    explicit Painting(const Context& context) : m_Context(context), m_Area(areaOf(context))
    {
        // The mask may have another size than the picture. Columns are worked out once, rounding
        // down: with 4000 pixels over a mask of 1000, column 10 reads mask column 2.
        for (int64_t x = 0; x < context.width; ++x)
            m_MaskColumns.push_back(int(x * context.maskWidth / context.width));
    }

    template <typename Rule> void add(const Context::Layer& layer, const QString& name, const Rule& rule)
    {
        // The layer is copied but not its mask, which must stay valid until run. Limiting the
        // intensity to wholeShare keeps mask times intensity below 2^31.
        m_Steps.push_back([=, this, intensity = int(clamp01(layer.intensity) * wholeShare)] {
            const TimedLine line(name);
            const Context& context = m_Context;
            m_Area.forPixels([&](int x, int y) {
                const ptrdiff_t maskRow = ptrdiff_t(y) * context.maskHeight / context.height;
                if (const int mask = layer.mask[maskRow * context.maskWidth + m_MaskColumns[size_t(x)]])
                    rule(Spot{x, y, context.target + (ptrdiff_t(y) * context.width + x) * 3, mask * intensity});
            });
        });
    }

    void run() const
    {
        // The painted area starts afresh from the source, so repeated calls don't pile up when
        // source and target differ. Outside the area the target keeps what it had.
        for (int y = m_Area.top; y < m_Area.bottom && m_Context.target != m_Context.source; ++y) {
            const ptrdiff_t first = (ptrdiff_t(y) * m_Context.width + m_Area.left) * 3;
            std::copy_n(m_Context.source + first, m_Area.width() * 3, m_Context.target + first);
        }
        for (const auto& step : m_Steps)
            step();
    }

private:
    const Context& m_Context;
    const Area m_Area;
    std::vector<int> m_MaskColumns;
    std::vector<std::function<void()>> m_Steps;
};

// --- Effects ---

// Spreads the luminance between the darkest and the brightest neighbour.
void sharpen(const Spot& spot, const Patch<1>& luminance)
{
    const int own = *luminance.at(spot.x, spot.y);
    int least = own, most = own;
    for (int dy = -1; dy <= 1; ++dy)
        for (int dx = -1; dx <= 1; ++dx) {
            least = std::min<int>(least, *luminance.at(spot.x + dx, spot.y + dy));
            most = std::max<int>(most, *luminance.at(spot.x + dx, spot.y + dy));
        }
    // A flat neighbourhood has nothing to spread, and black would divide by zero below.
    if (least == most || own == 0)
        return;
    // With neighbours from 30000 to 50000, a pixel of 50000 gets a factor of 1.07 and one of 30000
    // gets 0.77, before the contrast strengthens both. The added 32768 keeps the divisor above
    // zero.
    const float spread = float(own - least / 2) / float(most / 2 - least / 2 + 32768);
    // Reaches its limit at a difference of about 3277. Above 1 it overshoots the spread value on
    // purpose of a stronger effect.
    const float contrast = std::min(1.5f, float(most - least) * 30 / 65535);
    spot.moveTowards(spot.colour() * mix(1, spread / fromChannel(uint16_t(own)), contrast));
}

// Moves a pixel away from the mean of its wide surroundings; with a negative weight, towards it.
void stressDetail(const Spot& spot, const Patch<1>& surroundings, float weight)
{
    // A grey of 40000 in surroundings of 10000 has the ratio 4 and the root 2: weight 1 doubles
    // the colour, weight -0.5 halves it. The 0.001 avoids a division by zero in black
    // surroundings.
    const float ratio = greyOf(spot.colour()) * 65535 / (float(*surroundings.at(spot.x, spot.y)) + 0.001f);
    spot.set(spot.colour() * mix(1, std::sqrt(ratio), weight));
}

void addEffects(Painting& painting, const Context& context)
{
    // Blurs are measured against this, so they cover the same share of the picture at every
    // resolution.
    const int longerSide = std::max(context.width, context.height);
    const auto has = [&](Context::Effect effect) { return acts(context.effects[effect]); };
    // The order of the calls below is the order of painting.
    const auto add = [&](Context::Effect effect, const char* name, const auto& rule) {
        if (has(effect))
            painting.add(context.effects[effect], QString("MP_CalcSPEffects_") + name, rule);
    };
    const auto eachChannel = [](auto curve) {
        return [=](const Spot& spot) {
            const Colour c = spot.colour();
            spot.moveTowards(Colour{curve(c.r), curve(c.g), curve(c.b)});
        };
    };

    // Tested here as well as in add, because the blurred copy is made while the arguments are
    // built, before add could refuse the layer.
    if (has(Context::Blur))
        add(Context::Blur, "Blur", [blurred = blurredSource(context, longerSide / 10)](const Spot& spot) {
            spot.moveTowards(blurred.at(spot.x, spot.y));
        });
    add(Context::OriginalBlend, "OriginalBlend", [&context](const Spot& spot) {
        spot.moveTowards(sampling::pixel(context.unedited, spot.x, spot.y, context.width));
    });
    // Lifts dark tones most: 0 becomes 0.03 and 0.25 becomes 0.5. The negative curve below takes
    // 0.5 down to 0.125.
    add(Context::Expose, "Expose", eachChannel([](float c) { return std::sqrt(0.001f + 0.999f * c); }));
    add(Context::Expose_Neg, "Expose_Neg", eachChannel([](float c) { return std::pow(0.999f * c, 3.f); }));
    // Both directions share one blurred plane, made when at least one of them acts.
    if (has(Context::Details) || has(Context::Details_Neg)) {
        const Patch<1> surroundings = luminanceOf(context, longerSide / 10);
        add(Context::Details, "Details",
            [=](const Spot& spot) { stressDetail(spot, surroundings, spot.weight()); });
        // One bit more of shift halves the weight, so it ends at about -0.5 under a full mask.
        add(Context::Details_Neg, "Details_Neg",
            [=](const Spot& spot) { stressDetail(spot, surroundings, -fromChannel(uint16_t(spot.amount >> 15))); });
    }
    // Adds up to twice the distance from grey: at full weight 0.6 beside a grey of 0.5 becomes
    // 0.8.
    add(Context::ColorIntensity, "ColorIntensity", [](const Spot& spot) {
        const Colour c = spot.colour();
        spot.set(c + (c - greyOf(c)) * (2 * spot.weight()));
    });
    add(Context::ColorIntensity_Neg, "ColorIntensity_Neg", [](const Spot& spot) {
        const float grey = greyOf(spot.colour());
        spot.moveTowards(Colour{grey, grey, grey});
    });
    // The weight turns the hue itself and does not fade towards a goal, so a soft mask edge shows
    // a run of hues.
    add(Context::ColorShift, "ColorShift", [](const Spot& spot) {
        const auto [hue, saturation, value] = hsvOf(spot.colour());
        spot.set(colourOf(Hsv{wrapHue(hue + 6 * spot.weight()), changedSaturation(saturation, saturation), value}));
    });
    if (has(Context::Sharpen))
        add(Context::Sharpen, "Sharpen",
            [luminance = luminanceOf(context, 0)](const Spot& spot) { sharpen(spot, luminance); });
}

// --- Textures ---

// The texture's grey taken as heights: in the first byte the slope to the right, in the third that downwards, both
// around 128.
std::shared_ptr<Scratch<uint8_t>> slopesOf(const uint8_t* texture, int width, int height)
{
    const TimedLine line("Create UV-Map");
    const auto map = std::make_shared<Scratch<uint8_t>>(size_t(width) * size_t(height) * 3);
    const auto texel = [&](int x, int y) { return map->data() + (ptrdiff_t(y) * width + x) * 3; };
    const Area whole{0, 0, width, height};
    whole.forPixels([&](int x, int y) {
        const uint8_t* const colour = sampling::pixel(texture, x, y, width);
        // The grey rests in the middle byte. The second pass reads only that byte of the
        // neighbours and writes only the outer two, so rows can share the map while they run side
        // by side.
        texel(x, y)[1] = uint8_t((colour[0] + colour[1] + colour[2]) / 3);
    });
    const int reach = width >= 500 ? 4 : 3;
    // The shift evens out the two window sizes: a grey rising by 1 a texel sums to 180 at reach 4
    // and 84 at reach 3, and both are stored as 128 + 5.
    const auto stored = [&](int slope) { return uint8_t(std::clamp(slope >> (reach + 1), -127, 127) + 128); };
    whole.forPixels([&](int x, int y) {
        int right = 0, down = 0;
        for (int dy = -reach; dy <= reach; ++dy)
            for (int dx = -reach; dx <= reach; ++dx) {
                // Wrapping round makes the slopes fit where the tiles meet.
                const int grey = texel(sampling::wrapped(x + dx, width), sampling::wrapped(y + dy, height))[1];
                right += std::clamp(dx, -1, 1) * grey;
                down += std::clamp(dy, -1, 1) * grey;
            }
        texel(x, y)[0] = stored(right);
        texel(x, y)[2] = stored(down);
    });
    return map;
}

// How bright a surface is by how squarely it faces the light, 0..65535.
std::vector<float> shadingOf(const Context& context, float specularity)
{
    const TimedLine line("Phongtable");
    const double size =
        double(context.width) * context.height / (double(context.maskWidth) * context.maskHeight + 1);
    // Needs a specularity of at least 1, as the root of a negative number is not a number;
    // addTexture sees to that. With picture and mask of equal size, 1 gives a power of about 1.2
    // and 256 about 52, a much narrower highlight.
    const auto power = float(1 + (std::pow((specularity - 1) / 255, 1.5) * 255 + 1) * size * 0.2);
    return tableOfChannels<float>([=](int facing) { return std::pow(float(facing) / 65535, power) + 0.5f; });
}

void addTexture(Painting& painting, const Context& context, size_t number, const Patch<1>& luminance)
{
    const Context::Texture& layer = context.textures[number];
    const auto* const texture = static_cast<const uint8_t*>(MP_getTextureData(layer.slot));
    const int width = MP_getTextureWidth(layer.slot), height = MP_getTextureHeight(layer.slot);
    const float specularity = layer.specularity > 1 ? layer.specularity : 1;
    // The texture repeats scale times along the longer side: at 4000 pixels a scale of 8 makes
    // tiles of 500. Both directions use the same value, so tiles are square whatever the texture's
    // proportions.
    const float tiles = layer.scale / float(std::max(context.width, context.height)); // a pixel
    const auto rule = [=, shading = shadingOf(context, specularity),
                       slopes = slopesOf(texture, width, height)](const Spot& spot) {
        const auto around = [&](int dx, int dy) { return int(*luminance.at(spot.x + dx, spot.y + dy)); };
        // Brightness shifts the place where the texture is read, so the pattern seems to bend over
        // the picture's shapes.
        const float level = fromChannel(uint16_t(around(0, 0))), bend = level * (layer.scale * 0.1f + 1);
        Colour texel;
        float slope[3];
        MP_tex2D8intBilinearSeemlessPair((float(spot.x) * tiles + bend * layer.distortH) * float(width),
                                         (float(spot.y) * tiles + bend * layer.distortV) * float(height), width,
                                         height, texture, slopes->data(), &texel.r, &texel.g, &texel.b, slope);

        const Colour own = spot.colour();
        texel *= (std::max({own.r, own.g, own.b}) + 1.5f * level + specularity / 2048) * layer.luminance;
        // A colourSource of 0 keeps the picture's hue at the texel's brightness, 1 takes the
        // texel's own colour. The lower limit keeps black from dividing by zero.
        const Colour colour = mix(own * (sum(texel) / std::max(0.001f, sum(own))), texel, layer.colourSource);

        int right = 0, down = 0; // the picture's own slopes
        for (int k = -1; k <= 1; ++k) {
            right += around(1, k) - around(-1, k);
            down += around(k, 1) - around(k, -1);
        }
        const float structure = layer.imageStructure * 1000 / 65535;
        const float tiltX = 1 - 2 * slope[0] + structure * float(right >> 4);
        const float tiltY = 1 - 2 * slope[2] + structure * float(down >> 4);
        // The quotient is 1 for a level surface and falls towards 0 with the tilt, so the index
        // stays in the table. A level spot is brightened by 1.5, a steep one darkened to nearly
        // half.
        spot.moveTowards(colour * shading[size_t(toChannel(1 / (tiltX * tiltX + tiltY * tiltY + 1)))]);
    };
    painting.add(layer,
                 QString::asprintf("Texturemask: %zu - Index:%d - Scale:%f - Phong:%f", number, layer.slot,
                                   layer.scale, layer.specularity),
                 rule);
}

void addTextures(Painting& painting, const Context& context)
{
    // Made for the first texture that acts and shared by the rest, so a picture without textures
    // pays nothing for it.
    std::optional<Patch<1>> luminance;
    for (size_t number = 0; number < context.textures.size(); ++number) {
        const Context::Texture& layer = context.textures[number];
        if (!acts(layer) || !MP_getTextureData(layer.slot) || MP_getTextureBytesPerPixel(layer.slot) != 3)
            continue;
        if (!luminance) {
            const TimedLine line("Luminance Gradient Table");
            luminance = luminanceOf(context, std::max(context.width, context.height) / 50);
        }
        addTexture(painting, context, number, *luminance);
    }
}

// --- Composites ---

std::vector<uint16_t> tonesOf(float luminance)
{
    const TimedLine line("Composite create table");
    // Luminance 1 gives power 1 and changes nothing, 0 gives 4 and darkens, 2 gives 0.25 and
    // brightens. The two branches meet at 1, so there is no jump.
    const float darker = 2 - luminance, power = darker > 1 ? darker * darker : (darker - 1) * 0.75f + 1;
    return tableOfChannels<uint16_t>([=](int value) { return toChannel(std::pow(float(value) / 65535, power)); });
}

void addComposite(Painting& painting, const Context& context, size_t number)
{
    const Context::Composite& layer = context.composites[number];
    const int width = context.maskWidth, height = context.maskHeight;
    // The image is read as if it had the mask's size; its own width and height only give the
    // proportions to restore. A square image under a 3:2 mask gives 1.5, and its root is applied
    // once across and once inversely down.
    const float stretch =
        float(width) / float(height) * float(std::max(layer.imageHeight, 1)) / float(std::max(layer.imageWidth, 1));
    const float aspect = layer.autoAspect   ? std::sqrt(stretch)
                         : layer.aspect > 1 ? layer.aspect * layer.aspect
                                            : std::sqrt(layer.aspect);
    // Written as negations so that values that are not a number are refused too. Scale and aspect
    // are divisors below.
    if (!acts(layer) || !layer.image || !(layer.scale > 0) || !(aspect > 0))
        return;
    const float zoom = layer.scale * layer.scale * layer.scale;
    const auto rule = [=, &context, tones = tonesOf(layer.luminance)](const Spot& spot) {
        // Measured from the middle, so zooming keeps the centre in place. Scale 2 means a zoom of
        // 8, and at aspect 1 the middle eighth of the image fills the width.
        const float across = (float(spot.x) / float(context.width) - 0.5f) * aspect / zoom;
        const float down = (float(spot.y) / float(context.height) - 0.5f) / aspect / zoom;
        const float x = float(width) * (0.5f + across - layer.scrollH / layer.scale);
        const float y = float(height) * (0.5f + down - layer.scrollV / layer.scale);
        // Without tiling, places beside the image show a checkerboard of two greys in squares of
        // 16 pixels.
        int sample[3];
        if (layer.tiling)
            MP_tex2D16intBilinearSeemlessInt(x, y, width, height, layer.image, sample, sample + 1, sample + 2);
        else if (x >= 0 && x < float(width) && y >= 0 && y < float(height))
            MP_tex2D16intBilinearInt(x, y, width, height, layer.image, sample, sample + 1, sample + 2);
        else
            std::fill_n(sample, 3, (spot.x ^ spot.y) & 16 ? 40000 : 20000);
        const uint16_t toned[] = {tones[size_t(sample[0])], tones[size_t(sample[1])], tones[size_t(sample[2])]};
        spot.moveTowards(toned);
    };
    painting.add(layer,
                 QString::asprintf("Compositemask: %zu - Active: 1 - Scale:%f - Scroll H:%f V:%f", number,
                                   layer.scale, layer.scrollH, layer.scrollV),
                 rule);
}

} // namespace

int MP_UI_CalcSPEffects(const SSePaContext* context)
try {
    if (!context || !context->unedited || !context->source || !context->target)
        return MP_ZEROPOINTER;
    // All four sizes serve as divisors later on.
    if (std::min({context->width, context->height, context->maskWidth, context->maskHeight}) < 1)
        return MP_NORESOLUTION;
    const TimedLine line("MP_UI_CalcSPEffects Full");
    // A brush window wholly beside the picture is no error; it only leaves nothing to paint.
    if (const Area area = areaOf(*context); area.width() < 1 || area.height() < 1)
        return MP_SUCCESS;
    // Textures lie over the effects and composites over both, as the steps run in this order.
    Painting painting(*context);
    addEffects(painting, *context);
    addTextures(painting, *context);
    for (size_t number = 0; number < context->composites.size(); ++number)
        addComposite(painting, *context, number);
    painting.run();
    return MP_SUCCESS;
} catch (const std::bad_alloc&) {
    return MP_OUTOFMEMORY;
}
