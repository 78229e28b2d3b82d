// The frame, seen through its first two operators: each must give what its rule, written out pixel by pixel, gives.

#include "core/dispatcher.h"
#include "core/scratch.h"
#include "core/settings.h"
#include "core/spline.h"
#include "operators/frame/operator_chain.h"

#include <gtest/gtest.h>
#include <thread>

namespace {

struct Picture {
    int width, height;
    std::vector<uint16_t> pixels;

    static Picture of(int width, int height, int seed = 1)
    {
        Picture picture {width, height, std::vector<uint16_t>(size_t(width) * height * 3)};
        Random random {uint32_t(seed)};
        for (size_t i = 0; i < picture.pixels.size(); ++i)
            // A dark and a bright half with some texture.
            picture.pixels[i] = uint16_t((int(i / 3) % width < width / 2 ? 9000 : 40000) + random.next() / 3 * int(1 + i % 3) / 2);
        return picture;
    }
};

MP_Params record(std::initializer_list<std::vector<float>> rows)
{
    MP_Params params;
    params.loopstep = 1;
    params.lumr = 0.3f, params.lumg = 0.5f, params.lumb = 0.2f;
    params.previewscalingfactor = 1;
    params.kernel_exponent = 1;
    int row = 0;
    for (const std::vector<float>& values : rows)
        std::copy(values.begin(), values.end(), params.p[row++]);
    return params;
}

const std::vector<float> sCurve {0, 0, 0.2f, 0.1f, 0.4f, 0.5f, 0.6f, 0.7f, 0.8f, 0.9f, 1, 1};
const std::vector<float> wholePicture {1, 1, 1, 0, 1, 1, 0.5f, 0.5f};

std::vector<uint16_t> run(const char* name, const Picture& picture, MP_Params params, bool inPlace = false)
{
    std::vector<uint16_t> result = picture.pixels;
    EXPECT_EQ(0, OpenCLManager::instance()->executeKernel(name, picture.width, picture.height,
                                                          inPlace ? result.data() : picture.pixels.data(),
                                                          result.data(), 6, 6, &params));
    return result;
}

int largestDifference(const std::vector<uint16_t>& a, const std::vector<uint16_t>& b)
{
    int most = 0;
    for (size_t i = 0; i < a.size(); ++i)
        most = std::max(most, std::abs(a[i] - b[i]));
    return most;
}

float curveAt(const std::vector<float>& q, float x)
{
    return MP_cubicSpline(x, q[0], q[2], q[4], q[6], q[8], q[10], q[1], q[3], q[5], q[7], q[9], q[11], 1);
}

// Local contrast as one would explain it: for every pixel, every neighbour in turn.
std::vector<uint16_t> plainLocalContrast(const Picture& picture, const MP_Params& p, int radius, int step, bool wraps)
{
    const int w = picture.width, h = picture.height;
    const auto luminance = [&](int x, int y) {
        const uint16_t* c = &picture.pixels[(size_t(y) * w + x) * 3];
        return ((c[0] * int(p.lumr * 16384) + c[1] * int(p.lumg * 16384) + c[2] * int(p.lumb * 16384)) >> 14) / 65535.0;
    };
    const int r = std::max(radius - radius % step, 1);
    std::vector<uint16_t> result = picture.pixels;
    for (int y = 0; y < h; ++y)
        for (int x = 0; x < w; ++x) {
            double weights = 0, light = 0;
            int first = -r;
            while (y + first < 0)
                first = wraps ? -y : first + step;
            for (int dy = first; dy <= r && y + dy < h; dy += step) {
                int half = int(float(radius) * std::sqrt(1 - std::pow(std::abs(dy) / float(radius), 2.0f)));
                half += half % 2 == 0;
                for (int dx = -half; dx <= half; dx += step) {
                    int nx = x + dx;
                    if (wraps)
                        nx = ((nx % w) + w) % w;
                    else if (nx < 0 || nx >= w)
                        continue;
                    const double n = luminance(nx, y + dy);
                    const double weight = std::exp(-std::min((dx * dx + dy * dy) / (2.0 * r * r), 1.0)) /
                                          (std::abs(luminance(x, y) - n) + 0.01);
                    weights += weight;
                    light += weight * n;
                }
            }
            if (weights == 0)
                continue;
            uint16_t* c = &result[(size_t(y) * w + x) * 3];
            const double lum = (c[0] * p.lumr + c[1] * p.lumg + c[2] * p.lumb) / 65535;
            const double d = lum - light / weights, a = std::abs(d);
            const double factor = (lum + std::copysign(std::pow(a, 1 + 4 * a), d) * (p.p[1][0] - 0.25) * 5) / (lum + 0.001);
            const double m = curveAt({p.p[2], p.p[2] + 12}, float(lum));
            for (int k = 0; k < 3; ++k) {
                const double before = c[k] / 65535.0, after = std::clamp(before * factor, 0.0, 1.0);
                c[k] = uint16_t((before + (after - before) * m) * 65535 + 0.01);
            }
        }
    return result;
}

class Frame : public testing::Test
{
protected:
    void SetUp() override
    {
        MP_UI_Init("", 8);
        MP_UI_SetTimingLog(0);
        MP_UI_SetQuality(1);
    }
    void TearDown() override { observeOperators(nullptr); }
};

}  // namespace

TEST_F(Frame, SepiaFollowsItsRule)
{
    const Picture picture = Picture::of(301, 20);
    const MP_Params params = record({sCurve, {0, 0, 0.9f, 0.7f, 0.4f}, {0, 100}, {}});
    const std::vector<uint16_t> result = run("MP_calcPixelSepia", picture, params);
    const double tint[3] = {0.9 - 2 / 3.0 + 1, 0.7 - 2 / 3.0 + 1, 0.4 - 2 / 3.0 + 1};
    for (size_t i = 0; i < result.size(); ++i) {
        const uint16_t* c = &picture.pixels[i / 3 * 3];
        const double lum = (c[0] * 0.3 + c[1] * 0.5 + c[2] * 0.2) / 65535, before = picture.pixels[i] / 65535.0;
        const double after = before + (tint[i % 3] * lum - before) * curveAt(sCurve, float(lum));
        ASSERT_NEAR(std::clamp(after, 0.0, 1.0) * 65535, result[i], 4) << "value " << i;
    }
}

TEST_F(Frame, LocalContrastFollowsItsRule)
{
    struct Case {
        int width, height;
        float radius;      // slider
        int loopstep;
        bool panorama;
    };
    for (const Case& c : {Case {70, 40, 0.02f, 1, false}, {300, 30, 0.03f, 1, false}, {70, 40, 0.02f, 1, true},
                          {90, 50, 0.06f, 2, false}, {90, 50, 0.06f, 2, true}, {7, 9, 0.04f, 1, false},
                          {7, 9, 0.04f, 1, true}, {1, 1, 0.02f, 1, false}, {1, 20, 0.02f, 1, false}}) {
        MP_UI_SetPanoramaMode(c.panorama);
        const Picture picture = Picture::of(c.width, c.height);
        MP_Params params = record({{c.radius}, {0.5f}, sCurve, {0, 100}, {}});
        params.loopstep = c.loopstep;
        const int radius = int(c.radius * 500), step = c.loopstep + radius / 11;
        const std::vector<uint16_t> expected = plainLocalContrast(picture, params, radius, step, c.panorama);
        EXPECT_LE(largestDifference(expected, run("MP_calcPixelLocalContrast", picture, params)), 4)
            << c.width << " x " << c.height << " radius " << radius << " step " << step << " panorama " << c.panorama;
    }
}

TEST_F(Frame, ResultDependsOnNothingButPictureAndSettings)
{
    const Picture picture = Picture::of(333, 200);
    for (const char* name : {"MP_calcPixelLocalContrast", "MP_calcPixelSepia"}) {
        SCOPED_TRACE(name);
        const int geometry = MP_getGeometryParamIndex(name);
        MP_Params params = geometry == 4 ? record({{0.02f}, {0.5f}, sCurve, {0, 100}, {}})
                                         : record({sCurve, {0, 0, 0.9f, 0.7f, 0.4f}, {0, 100}, {}});
        const std::vector<uint16_t> result = run(name, picture, params);
        EXPECT_EQ(result, run(name, picture, params, true)) << "in place";
        MP_UI_Init("", 1);
        MP_UI_SetQuality(1);
        EXPECT_EQ(result, run(name, picture, params)) << "one thread";
        MP_UI_Init("", 8);
        MP_UI_SetQuality(1);

        // A shape that is closed, then one that covers the left third and leaves the rest as it was.
        std::copy(wholePicture.begin(), wholePicture.end(), params.p[geometry]);
        params.p[geometry][1] = params.p[geometry][2] = 3;
        EXPECT_LE(largestDifference(result, run(name, picture, params)), 1) << "under a full mask";
        params.p[geometry][1] = 0.3f;
        params.p[geometry][6] = 0;
        const std::vector<uint16_t> left = run(name, picture, params);
        for (int y = 0; y < 200; ++y)
            for (int i = 110 * 3; i < 333 * 3; ++i)
                ASSERT_EQ(picture.pixels[size_t(y) * 999 + i], left[size_t(y) * 999 + i]) << "outside the shape";
    }
}

namespace {
// Starts another operator as soon as it hears of progress.
struct Interrupter : ProgressReceiver {
    bool inside = false;
    std::function<void()> action;
    void receive(const SMessage&, float) override
    {
        if (!std::exchange(inside, true)) {
            action();
            inside = false;
        }
    }
    void setTitle(const QString&) override {}
    void finish() override {}
};
}

TEST_F(Frame, OperatorsDontDisturbEachOther)
{
    const Picture picture = Picture::of(200, 1500), other = Picture::of(90, 70, 5);
    const MP_Params contrast = record({{0.02f}, {0.5f}, sCurve, {0, 100}, {}});
    const MP_Params sepia = record({sCurve, {0, 0, 0.9f, 0.7f, 0.4f}, {0, 100}, {}});
    const std::vector<uint16_t> alone = run("MP_calcPixelLocalContrast", picture, contrast);
    const std::vector<uint16_t> otherAlone = run("MP_calcPixelSepia", other, sepia);

    Interrupter interrupter;
    int started = 0;
    interrupter.action = [&] {
        ++started;
        EXPECT_EQ(otherAlone, run("MP_calcPixelSepia", other, sepia));
    };
    listenToProgress(&interrupter, 1);
    MP_Params params = contrast;
    std::vector<uint16_t> result(picture.pixels.size());
    OpenCLManager::instance()->executeKernel("MP_calcPixelLocalContrast", 200, 1500, picture.pixels.data(),
                                             result.data(), 6, 6, &params, 3);
    EXPECT_EQ(alone, result);
    EXPECT_GT(started, 1);
    listenToProgress(nullptr, 1);

    std::thread second([&] {
        for (int i = 0; i < 20; ++i)
            EXPECT_EQ(otherAlone, run("MP_calcPixelSepia", other, sepia));
    });
    EXPECT_EQ(alone, run("MP_calcPixelLocalContrast", picture, contrast));
    second.join();
}

// An operator made of two; the second needs memory.
OPERATOR(TwoSteps, .geometry = 3)
{
    OperatorChain chain(call);
    chain.run("Sepia", 0.4f, {sCurve, {0, 0, 0.9f, 0.7f, 0.4f}});
    chain.run("LocalContrast", 1, {{0.02f}, {0.5f}, flatCurve});
    return chain.blendOver();
}

TEST_F(Frame, FailureLeavesThePictureAsItWas)
{
    Picture picture = Picture::of(100, 80);
    const std::vector<uint16_t> before = picture.pixels;
    const auto inPlace = [&](int width, int height) {
        MP_Params params = record({{}, {}, {0, 100}, {}});
        return OpenCLManager::instance()->executeKernel("MP_calcPixelTwoSteps", width, height, picture.pixels.data(),
                                                        picture.pixels.data(), 6, 6, &params);
    };
    failScratchRequest(2);   // the chain's own picture comes first
    EXPECT_EQ(MP_OUTOFMEMORY, inPlace(100, 80));
    EXPECT_EQ(before, picture.pixels);
    EXPECT_EQ(MP_OUTOFMEMORY, inPlace(2147483647, 2147483647));
    EXPECT_EQ(before, picture.pixels);

    MP_UI_SetAbort(1);
    EXPECT_EQ(0, inPlace(100, 80));
    EXPECT_EQ(before, picture.pixels);
    MP_UI_SetAbort(0);

    MP_Params params = record({});
    OpenCLManager& core = *OpenCLManager::instance();
    EXPECT_EQ(MP_ZEROPOINTER, core.executeKernel("MP_calcPixelTwoSteps", 9, 9, nullptr, picture.pixels.data(), 6, 6, &params));
    EXPECT_EQ(0, core.executeKernel("MP_calcPixeltwosteps", 9, 9, before.data(), picture.pixels.data(), 6, 6, &params));
    EXPECT_EQ(0, inPlace(0, 80));
    EXPECT_EQ(before, picture.pixels);

    EXPECT_EQ(0, inPlace(100, 80));
    EXPECT_NE(before, picture.pixels);
}
