#include "core/drawing/compare_view.h"
#include "core/drawing/display_pixels.h"
#include "core/drawing/fitted_views.h"
#include "core/drawing/histogram_graph.h"
#include "core/drawing/panorama_view.h"
#include "core/drawing/radar.h"
#include "core/drawing/sequence_frame.h"
#include "core/drawing/sequence_strip.h"
#include "core/drawing/text_shadow.h"
#include "core/luminance_weights.h"
#include "core/scratch.h"
#include "core/settings.h"
#include "support/test_pictures.h"
#include "support/thread_count.h"

#include <functional>
#include <gtest/gtest.h>
#include <map>
#include <numbers>
#include <QColor>

namespace {

constexpr uint32_t margin = 0xff2e2e2e, untouched = 0x12345678;

struct View
{
    View(int width, int height) : width(width), height(height), pixels(size_t(width * height), untouched) {}
    uint32_t at(int x, int y) const { return pixels[size_t(y * width + x)]; }
    uint32_t* data() { return pixels.data(); }

    int width, height;
    std::vector<uint32_t> pixels;
};

const uint16_t* pixelOf(const Picture& picture, int x, int y)
{
    return &picture.pixels[size_t(y * picture.width + x) * 3];
}

class ViewRenderers : public testing::Test
{
protected:
    void SetUp() override { setLuminanceWeights({}); }
    const WithThreads m_Threads{8};
};

TEST_F(ViewRenderers, FillTheirViewAndNoMoreAtAnySizeWithAnyNumberOfThreads)
{
    const struct
    {
        int width, height;
    } sizes[] = {{1, 1}, {2, 3}, {5, 5}, {900, 2}, {3, 700}, {333, 217}};
    std::map<int, std::vector<std::vector<uint32_t>>> views; // by the number of threads
    for (const int threads : {1, 8}) {
        const WithThreads working(threads);
        for (const auto [w, h] : sizes)
            for (const auto [sw, sh] : sizes) {
                const Picture first = randomPicture(sw, sh, 1), second = randomPicture(sw, sh, 2);
                const uint16_t *const a = first.pixels.data(), *const b = second.pixels.data(),
                                      *const frames[] = {a, b};
                const auto* const painted = reinterpret_cast<const int16_t*>(b);
                const float shape[] = {1, 0.3f, 0.3f, 0.5f, 0.5f, 1, 0.5f, 0.5f};
                const std::function<void(uint32_t*)> renderers[] = {
                    [&](uint32_t* d) { MP_UI_renderCropView(w, h, d, sw, sh, a, 0.2f, 0.2f, 0.9f, 0.9f); },
                    [&](uint32_t* d) { MP_UI_renderGeometryView(w, h, d, sw, sh, a, shape, 8, 0.5f); },
                    [&](uint32_t* d) { MP_UI_calcHistogram(a, d, w, sw, sh, w, h, 1, 1, 1, 1, 1, 1); },
                    [&](uint32_t* d) { MP_UI_renderSplitThumbnail(d, w, h, w, 1, 1, sw, sh, a, b, 1, 1); },
                    [&](uint32_t* d) {
                        MP_UI_renderSequenceFrame(sw, sh, a, b, painted, b, a, painted, w, h, d, 0.3f, 1, 2, 1);
                    },
                    [&](uint32_t* d) {
                        MP_UI_renderCompareView(w, h, d, sw, sh, a, b, 1, 0, 1, 0, 0, 1, 1, 0.1f, 0.9f, 3, 0);
                    },
                    [&](uint32_t* d) { MP_UI_drawRangeScale(w, h, d, 0.1f, 0.9f, 1, 2); },
                    [&](uint32_t* d) { MP_UI_renderPanoramaView(1.57f, 1, 0.5f, w, h, w, sw, sh, a, d); },
                    [&](uint32_t* d) { MP_UI_drawSequenceStrip(sw, sh, w, h, 2, frames, d, 1); },
                };
                for (const auto& render : renderers) {
                    SCOPED_TRACE(testing::Message() << "renderer " << &render - renderers << ": " << sw << " x "
                                                    << sh << " into " << w << " x " << h);
                    std::vector<uint32_t>& pixels = views[threads].emplace_back(size_t(w * (h + 2)), untouched);
                    render(pixels.data() + w); // between two rows of guards
                    ASSERT_EQ(std::ranges::count(pixels, untouched), 2 * w);
                    ASSERT_TRUE(std::all_of(pixels.begin() + w, pixels.end() - w,
                                            [](uint32_t p) { return p >> 24 == 255; }));
                }
            }
    }
    EXPECT_TRUE(views[1] == views[8]);
}

TEST_F(ViewRenderers, PicturesAreLetterBoxed)
{
    EXPECT_EQ(fitFractions(200, 100, 30, 30), (FractionRect{0.25f, 0, 0.75f, 1}));
    EXPECT_EQ(fitFractions(100, 100, 3000, 1000), (FractionRect{0, 0.33f, 1, 0.66f}));
    FractionRect sides;
    MP_UI_calcGeometryFitRect(100, 100, 3000, 1000, &sides.left, &sides.top, nullptr, &sides.bottom);
    EXPECT_FLOAT_EQ(sides.top, 1 / 3.0f);
    EXPECT_FLOAT_EQ(sides.bottom, 2 / 3.0f);
}

TEST_F(ViewRenderers, CropViewDimsWhatIsCutAway)
{
    const Picture picture = uniformPicture(10, 10, 0xc800, 0x6400, 0);
    View view(41, 21);
    float left, top, right;
    MP_UI_renderCropView(41, 21, view.data(), 10, 10, picture.pixels.data(), 0, 0, 1, 1, &left, &top, &right);
    EXPECT_FLOAT_EQ(left * 41, 10);
    EXPECT_EQ(view.at(20, 10), untouched) << "it was only asked";

    MP_UI_renderCropView(41, 21, view.data(), 10, 10, picture.pixels.data(), 0.5f, 0, 1, 0.5f);
    for (int y = 0; y < 21; ++y)
        for (int x = 0; x < 41; ++x) {
            const bool isKept = x >= 20 && x < 30 && y > 0 && y <= 10;
            ASSERT_EQ(view.at(x, y), x < 10 || x > 30 ? margin
                                     : isKept         ? 0xffc86400
                                                      : 0xff424242)
                << x << ", " << y;
        }
}

TEST_F(ViewRenderers, GeometryViewLightsTheShapes)
{
    const Picture picture = uniformPicture(10, 10, 0x8000, 0x8000, 0x8000);
    const float disc[] = {1, 0.25f, 0.25f, 0.5f, 0.5f, 1, 0.5f, 0.5f}, none[8] = {};
    const struct
    {
        const float* shapes;
        float opacity;
        int centre, corner;
    } cases[] = {{nullptr, 1, 128, 128}, {disc, 0, 64, 64}, {disc, 1, 127, 0}, {none, 0.5f, 32, 32}};
    View view(40, 40);
    for (const auto& c : cases) {
        ASSERT_EQ(
            MP_UI_renderGeometryView(40, 40, view.data(), 10, 10, picture.pixels.data(), c.shapes, 8, c.opacity),
            1);
        EXPECT_EQ(view.at(20, 20), displayGrey(c.centre));
        EXPECT_EQ(view.at(1, 1), displayGrey(c.corner));
    }
    const ScopedSetting calculating(MP_UI_GetCalculating, MP_UI_SetCalculating, 1);
    EXPECT_EQ(MP_UI_renderGeometryView(40, 40, view.data(), 10, 10, picture.pixels.data(), disc, 8, 1), 0);
}

// The compiler must not learn the graph's size: it would unroll each call, and take half a minute over the result.
[[gnu::noipa]] int filledRows(const View& graph, int x)
{
    int rows = 0;
    for (int y = 0; y < graph.height; ++y)
        rows += graph.at(x, y) != 0xff202020;
    return rows;
}

// Half of the picture is clipped to black, a third has the grey of bin 21, a sixth that of bin 31.
TEST_F(ViewRenderers, HistogramIsScaledByItsPeakBetweenTheEnds)
{
    Picture picture = uniformPicture(24, 24, 0, 0, 0);
    std::fill_n(picture.pixels.begin(), 24 * 3 * 12, 65536 * 63 / 80);
    std::fill_n(picture.pixels.begin(), 24 * 3 * 8, 65536 * 43 / 80);
    View graph(40, 50);
    const auto draw = [&](int luminance, int red, int cumulative) {
        EXPECT_EQ(MP_UI_calcHistogram(picture.pixels.data(), graph.data(), 40, 24, 24, 40, 50, luminance, red, 0, 0,
                                      cumulative, 0),
                  MP_SUCCESS);
    };
    draw(1, 0, 0);
    EXPECT_NEAR(filledRows(graph, 21), 50, 1);
    EXPECT_NEAR(filledRows(graph, 31), 25, 1);
    EXPECT_EQ(filledRows(graph, 27), 0);
    draw(1, 0, 1);
    EXPECT_NEAR(filledRows(graph, 26), 50 * 48 / 54, 1); // of 36 samples, with the first bin counted twice
    EXPECT_EQ(graph.at(26, 40), displayGrey(26 * 255 / 40));
    draw(0, 1, 1);
    EXPECT_EQ(graph.at(26, 40), displayPixel(0x20 + 26 * 255 / 40, 0x20, 0x20));

    setLuminanceWeights({1, 1, 1}); // beyond the last bin
    draw(1, 0, 0);
    EXPECT_EQ(filledRows(graph, 39), 50);
    setLuminanceWeights({});
}

TEST_F(ViewRenderers, RadarShowsBeforeAndAfterPixelByPixel)
{
    const Picture before = randomPicture(40, 30, 1), after = randomPicture(40, 30, 2);
    View radar(20, 10);
    const auto draw = [&](float centre, int mode) {
        MP_UI_renderSplitThumbnail(radar.data(), 20, 10, 20, centre, centre, 40, 30, before.pixels.data(),
                                   after.pixels.data(), mode, 0);
    };
    draw(0.5f, RadarShowsAfter);
    EXPECT_EQ(radar.at(9, 4), toARGB(pixelOf(before, 19, 14)));
    EXPECT_EQ(radar.at(11, 4), toARGB(pixelOf(after, 21, 14)));
    EXPECT_EQ(radar.at(0, 4), halfAsBright(toARGB(pixelOf(before, 10, 14))));
    draw(1, RadarShowsDifference); // the window stays inside
    const int difference = (pixelOf(after, 35, 24)[0] - pixelOf(before, 35, 24)[0]) >> 8;
    EXPECT_EQ(qRed(radar.at(15, 4)), std::clamp(128 + difference, 0, 255));
}

TEST_F(ViewRenderers, TextShadowDarkensByTheShareOfTextAround)
{
    Picture mask = uniformPicture(30, 20, 0, 0, 0), image = uniformPicture(50, 40, 51200, 51200, 51200);
    const auto isText = [](int x, int y) { return x >= 2 && x < 12 && y >= 8 && y < 17; };
    for (int i = 0; i < 30 * 20; ++i)
        mask.pixels[size_t(i) * 3] = isText(i % 30, i / 30) ? 65535 : 0;
    MP_UI_paintTextShadow(image.pixels.data(), mask.pixels.data(), 50, 30, 20, 12, 22, 13, 22, 10, 40, 5, 25);
    for (int y = -5; y < 35; ++y)
        for (int x = -10; x < 40; ++x) {
            int area = 0, text = 0;
            for (int v = std::max(y - 5, 0); v <= std::min(y + 5, 19); ++v)
                for (int u = std::max(x - 5, 0); u <= std::min(x + 5, 29); ++u, ++area)
                    text += isText(u, v);
            const bool isShaded = x >= 0 && x < 30 && y >= 0 && y < 20 && !isText(x, y);
            ASSERT_EQ(pixelOf(image, x + 10, y + 5)[1], isShaded ? 200 * (256 * (area - text) / area) : 51200)
                << x << ", " << y;
        }
}

TEST_F(ViewRenderers, SequenceFrameFadesPhotosAndWeights)
{
    const uint16_t dark[] = {0x4000, 0x4000, 0x4000}, bright[] = {0xc000, 0xc000, 0xc000}, none = 0, full = 65535;
    const int16_t unpainted = 0;
    const struct
    {
        float blend, overlay;
        int mode, blendOn, grey;
    } cases[] = {{0.5f, 0, 1, 1, 128}, {0.4f, 0, 1, 0, 64}, {0.5f, 0, 1, 0, 192}, {0, 1, 1, 1, 0},
                 {1, 1, 1, 1, 255},    {0.5f, 1, 1, 1, 95}, {0, 1, 0, 1, 0x2e},   {1, 1, 0, 1, 191}};
    for (const auto& c : cases) {
        uint32_t pixel;
        MP_UI_renderSequenceFrame(1, 1, dark, &none, &unpainted, bright, &full, &unpainted, 1, 1, &pixel, c.blend,
                                  c.overlay, c.mode, c.blendOn);
        EXPECT_EQ(pixel, displayGrey(c.grey)) << &c - cases;
    }
}

TEST_F(ViewRenderers, CompareViewPartsThePicturesAlongTheLine)
{
    const Picture a = randomPicture(101, 101, 1), b = randomPicture(101, 101, 2);
    const struct
    {
        float x1, y1, x2, y2;
        std::function<int(int, int)> side; // negative: the first picture; near 0: on the line
    } lines[] = {{0.3f, 0, 0.3f, 1, [](int x, int) { return x - 30; }},
                 {0, 0.6f, 1, 0.6f, [](int, int y) { return y - 60; }},
                 {0, 0.8f, 0.8f, 0, [](int x, int y) { return x + y - 80; }},
                 {0.4f, 0, 1, 0.6f, [](int x, int y) { return x - y - 40; }}};
    for (const auto& line : lines)
        for (const int swap : {0, 1}) {
            View view(101, 101);
            MP_UI_renderCompareView(101, 101, view.data(), 101, 101, a.pixels.data(), b.pixels.data(), 0, 0,
                                    line.x1, line.y1, line.x2, line.y2, swap, 0, 1, MarksNone, 1);
            for (int y = 0; y < 101; ++y)
                for (int x = 0; x < 100; ++x)
                    if (const int side = line.side(x, y); std::abs(side) > 1) {
                        ASSERT_EQ(view.at(x, y), toARGB(pixelOf((side < 0) != swap ? a : b, x, y)))
                            << &line - lines << ": " << x << ", " << y;
                    }
        }
}

TEST_F(ViewRenderers, CompareViewHatchesTheChosenBrightnesses)
{
    const struct
    {
        int mode, level;
        bool isMarked;
    } cases[] = {{MarksNone, 0, false},
                 {MarksAroundLimits, 4000, true},
                 {MarksAroundLimits, 4400, false},
                 {MarksBetweenLimits, 1310, true},
                 {MarksBetweenLimits, 64225, false},
                 {MarksOutsideLimits, 1310, true},
                 {MarksOutsideLimits, 1311, false},
                 {MarksOutsideLimits, 64224, true}};
    for (const auto& c : cases) {
        const auto level = uint16_t(c.level);
        const uint16_t pixel[] = {level, level, level};
        View view(4, 4);
        MP_UI_renderCompareView(4, 4, view.data(), 1, 1, pixel, pixel, 0, 0, 0.5f, 0, 0.5f, 1, 0, 0.02f, 0.98f,
                                c.mode, 1);
        EXPECT_EQ(std::ranges::count(view.pixels, displayGrey(255 - (level >> 8))), c.isMarked ? 6 : 0)
            << &c - cases;
    }

    View scale(255, 6); // a column is a level
    MP_UI_drawRangeScale(255, 6, scale.data(), 0.1f, 0.9f, MarksOutsideLimits, 0);
    for (const int level : {0, 24, 25, 228, 229, 254})
        EXPECT_EQ(scale.at(level, level % 6) != displayGrey(level), level < 25 || level >= 229) << level;
}

TEST_F(ViewRenderers, CompareViewSwapsGammaWithItsPictureAndGreysTheFirstSide)
{
    const uint16_t a[] = {0x8000, 0x8000, 0x8000}, b[] = {0x9000, 0x3000, 0};
    View view(8, 8);
    MP_UI_renderCompareView(8, 8, view.data(), 1, 1, a, b, 1, 0, 0.5f, 0, 0.5f, 1, 1, 0, 1, MarksNone, 0);
    EXPECT_EQ(view.at(1, 1), displayGrey(0x40));
    EXPECT_EQ(view.at(6, 1), displayGrey(55)); // 0.5 to the power of 2.2
}

// Red tells the column of the panorama, green its row.
TEST_F(ViewRenderers, PanoramaIsSeenUnmirroredAndTilesStayCloseToTheExactView)
{
    Picture sphere = uniformPicture(256, 256, 0, 0, 0);
    for (size_t i = 0; i < 256 * 256; ++i) {
        sphere.pixels[i * 3] = uint16_t(i % 256 << 8);
        sphere.pixels[i * 3 + 1] = uint16_t(i / 256 << 8);
    }
    const auto look = [&](float yaw, float pitch, PanoramaTiles tiles = PanoramaTiles::Interpolated) {
        View view(1024, 512);
        MP_UI_renderPanoramaView(yaw, pitch, 1, 1024, 512, 1024, 256, 256, sphere.pixels.data(), view.data(),
                                 tiles);
        return view;
    };
    constexpr float quarter = std::numbers::pi_v<float> / 2;
    const View ahead = look(-quarter, 0);
    EXPECT_NEAR(qRed(ahead.at(512, 256)), 128, 1);
    EXPECT_NEAR(qRed(ahead.at(1023, 256)), 128 + 39, 1); // atan(1 / 0.7) is 55 degrees
    EXPECT_NEAR(qGreen(ahead.at(512, 0)), 128 - 51, 1);
    EXPECT_NEAR(qRed(look(0, 0).at(512, 256)), 64, 1);
    EXPECT_EQ(qGreen(look(0, quarter).at(512, 256)), 255);

    for (const auto& [yaw, pitch] :
         {std::pair(quarter + 0.01f, 0.0f), {0.3f, 1.2f}, {2.0f, -quarter}}) { // seam, poles
        const View fast = look(yaw, pitch), exact = look(yaw, pitch, PanoramaTiles::Exact);
        for (size_t i = 0; i < fast.pixels.size(); ++i) {
            ASSERT_LE(std::abs(int8_t(qRed(fast.pixels[i]) - qRed(exact.pixels[i]))), 2) << pitch;
            ASSERT_LE(std::abs(qGreen(fast.pixels[i]) - qGreen(exact.pixels[i])), 2) << pitch;
        }
    }
}

TEST_F(ViewRenderers, StripShowsThePhotoOfEachTimeBetweenItsHoles)
{
    const Picture photos[] = {uniformPicture(8, 8, 0, 0, 0), uniformPicture(8, 8, 0x8000, 0, 0),
                              uniformPicture(8, 8, 0xc000, 0, 0)};
    const uint16_t* const frames[] = {photos[0].pixels.data(), photos[1].pixels.data(), photos[2].pixels.data()};
    View strip(80, 20);
    failScratchRequest(2);
    EXPECT_EQ(MP_UI_drawSequenceStrip(8, 8, 80, 20, 3, frames, strip.data(), 0), MP_OUTOFMEMORY);
    failScratchRequest(0);
    EXPECT_EQ(std::ranges::count(strip.pixels, untouched), 80 * 20);

    const int reds[2][4] = {{0, 0, 0x80, 0xc0}, {0, 0x40, 0x80, 0xa0}}; // whole and faded
    for (const int blend : {0, 1}) {
        MP_UI_drawSequenceStrip(8, 8, 80, 20, 3, frames, strip.data(), blend);
        for (int i = 0; i < 4; ++i)
            EXPECT_EQ(strip.at(i * 20 + 10, 10), displayPixel(reds[blend][i], 0, 0)) << blend << ", " << i;
    }
    EXPECT_EQ(strip.at(42, 3), 0xff800000);
    EXPECT_EQ(strip.at(41, 3), margin);
    EXPECT_EQ(strip.at(42, 13), margin);
}

} // namespace
