// The frame, seen through its first two operators: each must give what its rule, written out pixel by pixel, gives.

#include "core/dispatcher.h"
#include "core/progress.h"
#include "core/random_numbers.h"
#include "core/scratch.h"
#include "core/settings.h"
#include "core/spline.h"
#include "core/start_up.h"
#include "operators/frame/operator_chain.h"
#include "support/plain_windows.h"

#include <gtest/gtest.h>
#include <thread>

namespace {

// A dark and a bright half with some texture.
Picture twoHalves(int width, int height, int seed = 1)
{
    Picture picture = uniformPicture(width, height, 0, 0, 0);
    Random random{uint32_t(seed)};
    // The noise is scaled 1 : 2 : 3 over red, green and blue, so the channels differ and mixing
    // them up would show.
    for (size_t i = 0; i < picture.pixels.size(); ++i)
        picture.pixels[i] =
            uint16_t((int(i / 3) % width < width / 2 ? 9000 : 40000) + random.next() / 3 * int(1 + i % 3) / 2);
    return picture;
}

MP_Params record(std::initializer_list<std::vector<float>> rows)
{
    // Rows are copied without a check of their length. An empty one leaves its row as MP_Params
    // has set it up, but still counts, which keeps the later rows in their places.
    MP_Params params;
    params.loopstep = 1;
    // Three different weights that add up to 1, so that swapped channels change the luminance.
    params.lumr = 0.3f, params.lumg = 0.5f, params.lumb = 0.2f;
    params.previewscalingfactor = 1;
    params.kernel_exponent = 1;
    int row = 0;
    for (const std::vector<float>& values : rows)
        std::copy(values.begin(), values.end(), params.p[row++]);
    return params;
}

// Six points as pairs of x and y, for example 0.4 to 0.5.
const std::vector<float> sCurve{0, 0, 0.2f, 0.1f, 0.4f, 0.5f, 0.6f, 0.7f, 0.8f, 0.9f, 1, 1};
const std::vector<float> wholePicture{1, 1, 1, 0, 1, 1, 0.5f, 0.5f};

// The result starts as a copy of the picture, so the caller's picture survives a run in place, and
// pixels that an operator skips keep their old values. EXPECT is used because ASSERT can't stand
// in a function that returns something.
std::vector<uint16_t> run(const char* name, const Picture& picture, MP_Params params, bool inPlace = false)
{
    std::vector<uint16_t> result = picture.pixels;
    EXPECT_EQ(0, OpenCLManager::instance()->executeKernel({name, picture.width, picture.height,
                                                           inPlace ? result.data() : picture.pixels.data(),
                                                           result.data(), params}));
    return result;
}

// The values are widened to int before the subtraction, so it can go below 0. Both vectors must
// have the same length.
int largestDifference(const std::vector<uint16_t>& a, const std::vector<uint16_t>& b)
{
    int most = 0;
    for (size_t i = 0; i < a.size(); ++i)
        most = std::max(most, std::abs(a[i] - b[i]));
    return most;
}

float curveAt(const std::vector<float>& q, float x)
{
    // The spline wants the six x first and then the six y, while the record holds them in turn.
    return MP_cubicSpline(x, q[0], q[2], q[4], q[6], q[8], q[10], q[1], q[3], q[5], q[7], q[9], q[11], 1);
}

class Frame : public testing::Test
{
protected:
    void SetUp() override
    {
        // These settings are global, so each test sets them again whatever the one before has
        // left.
        MP_UI_Init("", 8);
        MP_UI_SetTimingLog(0);
        MP_UI_SetQuality(1);
    }
    void TearDown() override { observeOperators(nullptr); }
};

} // namespace

TEST_F(Frame, RecordsAnswerByName)
{
    MP_Params params = record({{0.7f}});
    // The radius is the slider times 500, cut to a whole number. In double that is 349.99999 and
    // gives 349; a product in float would round up to 350.
    EXPECT_EQ(349, MP_getKernelRadius("MP_calcPixelEnhance", &params)); // 0.7 is a little less as a float
    // Names are compared with their case. An unknown one gets 500, the radius of a slider at its
    // end.
    EXPECT_EQ(500, MP_getKernelRadius("MP_calcPixelenhance", &params)); // nobody knows it
    EXPECT_EQ(7, MP_getGeometryParamIndex("MP_calcPixelTMmean"));       // the beginning of several names
    EXPECT_EQ(0, MP_mustRunOnCPU("MP_calcPixelLightShadow"));
    MP_UI_SetLuminanceFlags(0x1221);
    EXPECT_EQ(1, MP_mustRunOnCPU("MP_calcPixelLightShadow"));
    // The flags are global and would change the answer for later tests.
    MP_UI_SetLuminanceFlags(0);
}

TEST_F(Frame, SepiaFollowsItsRule)
{
    const Picture picture = twoHalves(301, 20);
    // The rows are the curve, the tint, then blending, and last an empty one for the shapes.
    const MP_Params params = record({sCurve, {0, 0, 0.9f, 0.7f, 0.4f}, {0, 100}, {}});
    const std::vector<uint16_t> result = run("MP_calcPixelSepia", picture, params);
    // The three values average 2/3, so taking that away and adding 1 gives factors of about 1.23,
    // 1.03 and 0.73 with a mean of 1: the tint shifts the colour without brightening a grey.
    const double tint[3] = {0.9 - 2 / 3.0 + 1, 0.7 - 2 / 3.0 + 1, 0.4 - 2 / 3.0 + 1};
    for (size_t i = 0; i < result.size(); ++i) {
        const uint16_t* c = &picture.pixels[i / 3 * 3];
        const double lum = (c[0] * 0.3 + c[1] * 0.5 + c[2] * 0.2) / 65535, before = picture.pixels[i] / 65535.0;
        // The curve at the pixel's luminance says how far to go towards the tinted grey. For a
        // grey of 0.4 and a curve value of 0.5, red goes from 0.4 halfway to 0.493, hence to
        // 0.447.
        const double after = before + (tint[i % 3] * lum - before) * curveAt(sCurve, float(lum));
        ASSERT_NEAR(std::clamp(after, 0.0, 1.0) * 65535, result[i], 4) << "value " << i;
    }
}

TEST_F(Frame, LocalContrastFollowsItsRule)
{
    struct Case
    {
        int width, height;
        float radius; // slider
        int loopstep;
        bool panorama;
    };
    // Sliders of 0.02 to 0.06 are radii of 10 to 30 pixels. The 7 x 9 picture lies wholly within
    // its window of radius 20, and the last two have no neighbours across. Keep a case without
    // panorama at the end, as the mode is global and stays on.
    for (const Case& c : {Case{70, 40, 0.02f, 1, false},
                          {300, 30, 0.03f, 1, false},
                          {70, 40, 0.02f, 1, true},
                          {90, 50, 0.06f, 2, false},
                          {90, 50, 0.06f, 2, true},
                          {7, 9, 0.04f, 1, false},
                          {7, 9, 0.04f, 1, true},
                          {1, 1, 0.02f, 1, false},
                          {1, 20, 0.02f, 1, false}}) {
        MP_UI_SetPanoramaMode(c.panorama);
        const Picture picture = twoHalves(c.width, c.height);
        MP_Params params = record({{c.radius}, {0.5f}, sCurve, {0, 100}, {}});
        params.loopstep = c.loopstep;
        params.lumr = params.lumb = 0.25f; // exact in binary, however the luminance is calculated
        const std::vector<uint16_t> expected =
            PlainWindows(picture, params, 11, 1, c.panorama).localContrast().pixels;
        EXPECT_LE(largestDifference(expected, run("MP_calcPixelLocalContrast", picture, params)), 4)
            << c.width << " x " << c.height << " radius " << c.radius * 500 << " loopstep " << c.loopstep
            << " panorama " << c.panorama;
    }
}

TEST_F(Frame, ResultDependsOnNothingButPictureAndSettings)
{
    const Picture picture = twoHalves(333, 200);
    for (const char* name : {"MP_calcPixelLocalContrast", "MP_calcPixelSepia"}) {
        SCOPED_TRACE(name);
        // The index of the shapes' row tells the two operators' records apart: 4 for the local
        // contrast, 3 for sepia.
        const int geometry = MP_getGeometryParamIndex(name);
        MP_Params params = geometry == 4 ? record({{0.02f}, {0.5f}, sCurve, {0, 100}, {}})
                                         : record({sCurve, {0, 0, 0.9f, 0.7f, 0.4f}, {0, 100}, {}});
        const std::vector<uint16_t> result = run(name, picture, params);
        // Exactly equal, not just close: an operator that read pixels it had already overwritten
        // would differ here.
        EXPECT_EQ(result, run(name, picture, params, true)) << "in place";
        MP_UI_Init("", 1);
        MP_UI_SetQuality(1);
        EXPECT_EQ(result, run(name, picture, params)) << "one thread";
        MP_UI_Init("", 8);
        MP_UI_SetQuality(1);

        // A shape that is closed, then one that covers the left third and leaves the rest as it was.
        std::copy(wholePicture.begin(), wholePicture.end(), params.p[geometry]);
        // The mask is now 1 everywhere but is still calculated and applied, so a rounding step of
        // 1 is allowed.
        params.p[geometry][1] = params.p[geometry][2] = 3;
        EXPECT_LE(largestDifference(result, run(name, picture, params)), 1) << "under a full mask";
        params.p[geometry][1] = 0.3f;
        params.p[geometry][6] = 0;
        const std::vector<uint16_t> left = run(name, picture, params);
        // A row has 333 * 3 = 999 values. The check starts at column 110, a little to the right of
        // the shape, and from there on the pixels must be untouched.
        for (int y = 0; y < 200; ++y)
            for (int i = 110 * 3; i < 333 * 3; ++i)
                ASSERT_EQ(picture.pixels[size_t(y) * 999 + i], left[size_t(y) * 999 + i]) << "outside the shape";
    }
}

namespace {
// Starts another operator as soon as it hears of progress.
struct Interrupter : ProgressReceiver
{
    bool inside = false;
    std::function<void()> action;
    void receive(const SMessage&, float) override
    {
        // The action runs an operator that may report progress itself. The flag turns such nested
        // reports away, without which they would start operators without end.
        if (!std::exchange(inside, true)) {
            action();
            inside = false;
        }
    }
    void setTitle(const QString&) override {}
    void finish() override {}
};
} // namespace

TEST_F(Frame, OperatorsDontDisturbEachOther)
{
    // The picture is tall so that progress is reported several times during one run, which the
    // count of started operators confirms.
    const Picture picture = twoHalves(200, 1500), other = twoHalves(90, 70, 5);
    const MP_Params contrast = record({{0.02f}, {0.5f}, sCurve, {0, 100}, {}});
    const MP_Params sepia = record({sCurve, {0, 0, 0.9f, 0.7f, 0.4f}, {0, 100}, {}});
    const std::vector<uint16_t> alone = run("MP_calcPixelLocalContrast", picture, contrast);
    const std::vector<uint16_t> otherAlone = run("MP_calcPixelSepia", other, sepia);

    Interrupter interrupter;
    int started = 0;
    // Runs a whole operator in the middle of another one, so neither may keep its state where the
    // other would overwrite it.
    interrupter.action = [&] {
        ++started;
        EXPECT_EQ(otherAlone, run("MP_calcPixelSepia", other, sepia));
    };
    listenToProgress(&interrupter, 1);
    MP_Params params = contrast;
    std::vector<uint16_t> result(picture.pixels.size());
    OpenCLManager::instance()->executeKernel(
        {"MP_calcPixelLocalContrast", 200, 1500, picture.pixels.data(), result.data(), params, {3}});
    EXPECT_EQ(alone, result);
    EXPECT_GT(started, 1);
    // The receiver is a local object and has to be signed off before it goes. It must also be gone
    // before the thread starts, because its flag and the counter aren't protected.
    listenToProgress(nullptr, 1);

    // Now both operators really run at the same time, while before one was nested in the other.
    std::thread second([&] {
        for (int i = 0; i < 20; ++i)
            EXPECT_EQ(otherAlone, run("MP_calcPixelSepia", other, sepia));
    });
    EXPECT_EQ(alone, run("MP_calcPixelLocalContrast", picture, contrast));
    // The thread uses this function's variables by reference, so it has to end before they do.
    second.join();
}

// An operator made of two; the second needs memory.
OPERATOR(TwoSteps, .geometry = 3)
{
    // The steps work on a picture of the chain's own and are named without the prefix
    // MP_calcPixel. The caller's picture changes in blendOver, which also returns the result of
    // the chain.
    OperatorChain chain(call);
    chain.run("Sepia", 0.4f, {sCurve, {0, 0, 0.9f, 0.7f, 0.4f}});
    chain.run("LocalContrast", 1, {{0.02f}, {0.5f}, evenCurve});
    return chain.blendOver();
}

// The first step is a valid one, so the chain has already begun when the unknown name comes up.
OPERATOR(MissingStep, .geometry = 3)
{
    OperatorChain chain(call);
    chain.run("Sepia", 0.4f, {sCurve, {0, 0, 0.9f, 0.7f, 0.4f}});
    chain.run("NobodyKnows", 1, {});
    return chain.blendOver();
}

TEST_F(Frame, FailureLeavesThePictureAsItWas)
{
    Picture picture = twoHalves(100, 80);
    const std::vector<uint16_t> before = picture.pixels;
    // The size is passed freely and needn't be that of the picture, so calls with another size
    // must fail or do nothing.
    const auto inPlace = [&](int width, int height) {
        MP_Params params = record({{}, {}, {0, 100}, {}});
        return OpenCLManager::instance()->executeKernel(
            {"MP_calcPixelTwoSteps", width, height, picture.pixels.data(), picture.pixels.data(), params});
    };
    failScratchRequest(2); // the chain's own picture comes first
    EXPECT_EQ(MP_OUTOFMEMORY, inPlace(100, 80));
    EXPECT_EQ(before, picture.pixels);
    // This many pixels take more bytes than 64 bits can count, so the size has to be noticed as
    // too large instead of wrapping round to a small one.
    EXPECT_EQ(MP_OUTOFMEMORY, inPlace(2147483647, 2147483647));
    EXPECT_EQ(before, picture.pixels);

    MP_UI_SetAbort(1);
    // An aborted run returns 0 like a finished one, so the return value doesn't tell them apart.
    EXPECT_EQ(0, inPlace(100, 80));
    EXPECT_EQ(before, picture.pixels);
    MP_UI_SetAbort(0);

    MP_Params params = record({});
    OpenCLManager& core = *OpenCLManager::instance();
    uint16_t* pixels = picture.pixels.data();
    EXPECT_EQ(MP_NOOPERATOR, core.executeKernel({"MP_calcPixelMissingStep", 100, 80, pixels, pixels, params}));
    EXPECT_EQ(before, picture.pixels);
    EXPECT_EQ(MP_ZEROPOINTER,
              core.executeKernel({"MP_calcPixelTwoSteps", 9, 9, nullptr, picture.pixels.data(), params}));
    EXPECT_EQ(MP_NOOPERATOR,
              core.executeKernel({"MP_calcPixeltwosteps", 9, 9, before.data(), picture.pixels.data(), params}));
    EXPECT_EQ(0, inPlace(0, 80));
    EXPECT_EQ(before, picture.pixels);

    // The same call now succeeds, which shows that no earlier failure lingers and that the
    // unchanged pictures above weren't due to an operator without effect.
    EXPECT_EQ(0, inPlace(100, 80));
    EXPECT_NE(before, picture.pixels);
}
