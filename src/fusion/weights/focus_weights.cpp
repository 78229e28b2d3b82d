// Weights of a focus series: how sharp the photo is around each pixel. Every pixel is compared with its neighbours,
// and a window takes the mean of these contrasts. How they are compared is up to the measure.

#include "fusion/weights/focus_weights.h"

#include "core/pictures/resampling.h"
#include "core/vectorised.h"
#include "fusion/weights/sharpness_measures.h"
#include "fusion/weights/window_sums.h"

#include <cmath>

using namespace measures;

namespace {

// Borrows its pixels, three interleaved channel values each, with no padding between rows. The
// buffer must outlive it: weighReduced keeps the reduced picture in a Scratch until weigh is done.
struct Photo
{
    const uint16_t* pixels;
    int width, height;
    const uint16_t* row(int y) const { return pixels + size_t(y) * width * 3; }
};

// ---- From photo to map

struct Weighing
{
    const OperatorCall& call;
    float threshold;
    // The radius counts pixels of whatever picture is weighed, and weighReduced uses the same
    // window for the reduced one. At a factor of 0.5, a radius of 4 therefore spans 8 pixels of
    // the photo.
    Window window = call.window(call.radius(0, largestWeightRadius), 0);
    PixelLuminance light{call};
    float weight = photoWeight(call);
};

// Index -1 and index width are valid in the rows, because measureContrasts pads them. A measure
// can look one column to either side at the edges without a special case.
template <typename Measure>
FRAME_LOOP void compareNeighbours(const ThreeRows* rows, int width, float* __restrict contrast)
{
    for (int i = 0; i < width; ++i)
        contrast[i] = Measure::contrast(rows, i);
}

// What is compared, as planes of whole numbers with the edges repeated.
VECTORISED void readRow(const uint16_t* __restrict pixels, int width, Compares compares,
                        const PixelLuminance& light, int* __restrict const* channel)
{
    if (compares == Compares::Luminance)
        for (int i = 0; i < width; ++i)
            channel[0][i] = light.whole(pixels + 3 * i);
    else if (compares == Compares::ChannelSum)
        for (int i = 0; i < width; ++i)
            channel[0][i] = pixels[3 * i] + pixels[3 * i + 1] + pixels[3 * i + 2];
    else
        for (int c = 0; c < 3; ++c)
            for (int i = 0; i < width; ++i)
                channel[c][i] = pixels[3 * i + c];
}

// Gives the sums one contrast per pixel. Bands of rows work on their own: each has private buffers
// and reads the rows just outside its range itself, so the contrasts do not depend on where the
// picture is split.
template <typename Measure>
void measureContrasts(const Photo& photo, const PixelLuminance& light, WindowSums<typename Measure::Sum>& sums)
{
    constexpr int channels = Measure::compares == Compares::Colours ? 3 : 1;
    const size_t stride = size_t(photo.width) + 2;
    forRows(
        photo.height,
        [&](int first, int end) {
            std::vector<int> values(3 * channels * stride); // three rows in turn
            std::vector<float> contrast(photo.width);
            // Row y lives in slot y modulo 3. The 3 is added first because y can be -1, and -1 % 3
            // would be negative. Rows 4, 5 and 6 take slots 1, 2 and 0. The final + 1 skips the
            // left padding column.
            const auto row = [&](int y, int c) {
                return values.data() + ((y + 3) % 3 * channels + c) * stride + 1;
            };
            const auto read = [&](int y) {
                int* channel[channels];
                for (int c = 0; c < channels; ++c)
                    channel[c] = row(y, c);
                // The clamp repeats the outermost rows: row -1 is read as row 0, and the row below
                // the last one as the last.
                readRow(photo.row(std::clamp(y, 0, photo.height - 1)), photo.width, Measure::compares, light,
                        channel);
                for (int* values : channel) {
                    values[-1] = values[0];
                    values[photo.width] = values[photo.width - 1];
                }
            };
            // Two rows are there before the loop starts. From then on a step reads just row y + 1,
            // which overwrites row y - 2, no longer needed.
            read(first - 1);
            read(first);
            for (int y = first; y < end; ++y) {
                read(y + 1);
                ThreeRows rows[channels];
                for (int c = 0; c < channels; ++c)
                    rows[c] = {row(y - 1, c), row(y, c), row(y + 1, c)};
                compareNeighbours<Measure>(rows, photo.width, contrast.data());
                sums.setRow(y, contrast.data());
            }
        },
        photo.width);
    // Has to stand behind the loop that sets the rows, and before weigh reads the sums.
    sums.finish();
}

template <typename Measure>
FRAME_LOOP void writeWeights(const float* __restrict sums, const float* __restrict sizes,
                             const uint16_t* __restrict pixels, int count, const PixelLuminance& light,
                             float weight, float threshold, uint16_t* __restrict weights)
{
    for (int i = 0; i < count; ++i) {
        const float sharpness = Measure::sharpness(sums[i], sizes[i], pixels + 3 * i, light);
        // The threshold comes off after the photo's weight, so a photo that counts less must also
        // be sharper to pass. With a threshold of 0.1, a sharpness of 0.2 leaves 0.1 at weight 1,
        // but nothing at weight 0.5.
        weights[i] = toWeight(rollOff(weight * sharpness - threshold));
    }
}

// False: cancelled.
template <typename Measure> bool weigh(const Weighing& how, const Photo& photo, uint16_t* map)
{
    WindowSums<typename Measure::Sum> sums(how.window, photo.width, photo.height, Measure::largest);
    measureContrasts<Measure>(photo, how.light, sums);
    return forStripes(
        photo.height,
        [&](int first, int end) {
            alignas(64) float sum[runLength], size[runLength];
            for (int x = 0; x < photo.width; x += runLength) // neighbouring rows read the same sums
                for (int y = first; y < end; ++y) {
                    const int count = std::min(runLength, photo.width - x);
                    sums.read(x, y, count, sum, size);
                    writeWeights<Measure>(sum, size, photo.row(y) + 3 * x, count, how.light, how.weight,
                                          how.threshold, map + size_t(y) * photo.width + x);
                }
        },
        {}, photo.width);
}

// The mean difference between a pixel and its window needs every single pair.
struct Lum
{
};

VECTORISED void addDifferences(const uint16_t* __restrict centre, const uint16_t* __restrict neighbour, int count,
                               uint32_t* __restrict sums)
{
    for (int i = 0; i < count; ++i) {
        // Larger minus smaller stays within 16 bits without a sign. The 32-bit sum has room for
        // 65537 differences of the full 65535.
        const uint16_t most = std::max(centre[i], neighbour[i]), least = std::min(centre[i], neighbour[i]);
        sums[i] += uint16_t(most - least);
    }
}

// Goes through the window one offset at a time: for a fixed dx and dy, a whole run of pixels is
// compared with the run shifted by that offset. The work grows with the window's area, which makes
// reduced photos matter most here.
template <> bool weigh<Lum>(const Weighing& how, const Photo& photo, uint16_t* map)
{
    const int width = photo.width, height = photo.height, radius = how.window.radius();
    const Scratch<uint16_t> light(size_t(width) * height);
    forEachPixel(width, height, [&](size_t i) { light[i] = uint16_t(how.light.whole(photo.pixels + 3 * i)); });
    const WindowSizes sizes(how.window, width, height);

    return forStripes(
        height,
        [&](int first, int end) {
            alignas(64) float size[runLength];
            for (int y = first; y < end; ++y)
                for (int x = 0; x < width; x += runLength) {
                    const int count = std::min(runLength, width - x);
                    const uint16_t* centre = light.data() + size_t(y) * width + x;
                    alignas(64) uint32_t sum[runLength] = {};
                    for (int dy = std::max(-radius, -y); dy <= std::min(radius, height - 1 - y); ++dy)
                        for (int dx = -how.window.halfWidth(dy); dx <= how.window.halfWidth(dy); ++dx) {
                            // Limits the run to pixels whose neighbour at dx lies inside the row,
                            // that is 0 <= x + i + dx < width. At x = 0 and dx = -3 the run starts
                            // at 3, as the first three pixels have no such neighbour. If none has
                            // one, from and to are equal and nothing is added.
                            const int from = std::clamp(-dx - x, 0, count),
                                      to = std::clamp(width - dx - x, from, count);
                            addDifferences(centre + from, centre + ptrdiff_t(dy) * width + dx + from, to - from,
                                           sum + from);
                        }
                    sizes.read(x, y, count, size);
                    // The sum over 65535 times the window's size is the mean difference as a
                    // share, 0..1, on the scale that the threshold expects.
                    for (int i = 0; i < count; ++i)
                        map[size_t(y) * width + x + i] =
                            toWeight(rollOff(how.weight * (float(sum[i]) / (65535 * size[i])) - how.threshold));
                }
        },
        {}, width);
}

// ---- Reduced photos

// Weighs the photo at a fraction of its size; the map then gets the photo's size again. Sharpness shows there as
// well, in a fraction of the time.
template <typename Measure> int weighReduced(const Weighing& how, float factor, uint16_t* map)
{
    const OperatorCall& call = how.call;
    const Photo photo{call.input, call.width, call.height};
    if (factor == 1) {
        weigh<Measure>(how, photo, map);
        return MP_SUCCESS;
    }
    // A narrow picture must not vanish: 10 pixels at a factor of 0.05 would be cut down to a width
    // of 0.
    const int width = std::max(int(factor * float(photo.width)), 1);
    const int height = std::max(int(factor * float(photo.height)), 1);
    const Scratch<uint16_t> pixels(size_t(width) * height * 3), weights(size_t(width) * height);
    const int result = resizePicture(photo.width, photo.height, photo.pixels, width, height, pixels.data());
    // When weigh was cancelled, result still holds the success of resizePicture, so cancelling is
    // not reported as an error; the map is then left untouched.
    if (result != MP_SUCCESS || !weigh<Measure>(how, {pixels.data(), width, height}, weights.data()))
        return result;
    return MP_resamplePlaneParallel(ZoomArea::whole(photo.width, photo.height, width, height), weights.data(), map);
}

// The threshold follows the size of the full photo, also where a reduced one is weighed with it,
// so the levels of weighPyramid share one threshold.
Weighing weighingOf(const OperatorCall& call, float threshold, float exponent)
{
    return {call,
            MP_scaleFocusThreshold(threshold * call.slider(3), exponent, call.slider(0), call.width, call.height)};
}

// A small photo has its finest details in single pixels, so it is reduced less, or not at all. Its preview is
// reduced as much as the photo, so that both stacks look alike.
float reductionOf(const OperatorCall& call)
{
    constexpr float leastPixels = 150'000;
    const float pixels = float(call.width) * float(call.height);
    // At a preview scale of 1, a photo of 1.5 megapixels gets sqrt(0.1), about 0.32, as its least
    // factor. Slider 1 at 0 asks for 0.1 to the power 0.6, about 0.25, so 0.32 wins; with 6
    // megapixels the least is 0.16 and 0.25 stands. Below 150,000 pixels the least exceeds 1 and
    // the photo keeps its size.
    const float least = std::max(call.previewScale() * std::sqrt(leastPixels / pixels), 0.05f);
    const float factor = std::pow(0.1f * (1 + 9 * call.slider(1)), 0.6f);
    return std::min(factor > least ? factor : least, 1.0f); // also when the slider is not a number
}

template <typename Measure> int weighSharpness(const OperatorCall& call, float threshold, float exponent)
{
    return weighReduced<Measure>(weighingOf(call, threshold, exponent), reductionOf(call), call.output);
}

// The mean of three maps, each at half the size of the one before: sharpness around the pixel, and farther around.
template <typename Measure> int weighPyramid(const OperatorCall& call, float threshold, float exponent)
{
    const Weighing how = weighingOf(call, threshold, exponent);
    const size_t count = size_t(call.width) * call.height;
    const Scratch<uint16_t> levels[] = {Scratch<uint16_t>(count), Scratch<uint16_t>(count),
                                        Scratch<uint16_t>(count)};
    float factor = reductionOf(call);
    for (const Scratch<uint16_t>& level : levels) {
        const int result = weighReduced<Measure>(how, factor, level.data());
        if (result != MP_SUCCESS)
            return result;
        // The window keeps its radius in pixels, so half the size means twice the reach: a start
        // at 0.3 goes on to 0.15 and 0.075. The later levels may fall below the floor of 0.05 in
        // reductionOf.
        factor /= 2;
    }
    return weighRows(call, [&](int y, uint16_t* weights) {
        const size_t row = size_t(y) * call.width;
        for (int x = 0; x < call.width; ++x)
            weights[x] = uint16_t((levels[0][row + x] + levels[1][row + x] + levels[2][row + x]) / 3);
    });
}

} // namespace

float MP_scaleFocusThreshold(float value, float exponent, float radius, int width, int height)
{
    const float megapixels = float(width) * float(height) / 1000000;
    // Up to one megapixel the size has no influence; without this check, small photos would get a
    // higher threshold.
    if (megapixels > 1)
        value /= std::pow(megapixels, exponent);
    // The factor is 1 at a radius of 0.75, and both slopes meet there without a jump. It rises to
    // 3.625 at radius 0 and falls to 0.55 at radius 1, so small windows need more contrast to
    // pass.
    return value * (1 + (0.75f - radius) * (radius > 0.75f ? 1.8f : 3.5f));
}

// The measure arrives inside the argument `weigh`, as in weighSharpness<Lin>. A template argument
// list with a comma would be split by the preprocessor.
#define FOCUS_OPERATOR(Name, weigh, threshold, exponent)                                                           \
    OPERATOR(Name, .radius = ofSlider(largestWeightRadius), .onlyCPU = true, .sharpnessStack = true)               \
    {                                                                                                              \
        return weigh(call, threshold, exponent);                                                                   \
    }

// An exponent of 0 makes the divisor 1, so this threshold does not change with the photo's size.
// At 0.45, four megapixels divide it by about 1.87.
FOCUS_OPERATOR(HDRfocusstacklin, weighSharpness<Lin>, 0.13f, 0)
FOCUS_OPERATOR(HDRfocusstacklum, weighSharpness<Lum>, 0.29f, 0.01f)
FOCUS_OPERATOR(HDRfocusstackrgb, weighSharpness<Rgb>, 0.32f, 0.05f)
FOCUS_OPERATOR(HDRfocusstackvar, weighSharpness<Var>, 0.2f, 0.05f)
FOCUS_OPERATOR(HDRfocusstackmse, weighSharpness<Mse>, 0.05f, 0.45f)
FOCUS_OPERATOR(HDRfocusstackmce, weighSharpness<Mce>, 0.006f, 0.11f)
FOCUS_OPERATOR(HDRfocusstackpyramidmse, weighPyramid<Mse>, 0.08f, 0.45f)
FOCUS_OPERATOR(HDRfocusstackpyramidmce, weighPyramid<Mce>, 0.007f, 0.11f)
