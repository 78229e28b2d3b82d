// Filters that look at a window around each pixel, against the same rules written out pixel by pixel.

#include "support/plain_windows.h"

#include "core/dispatcher.h"
#include "core/settings.h"

#include <algorithm>
#include <gtest/gtest.h>

namespace {

struct Filter
{
    const char* name;
    Picture (PlainWindows::*plain)() const;
    int samples; // the sampling step grows by 1 every so many pixels of radius
    Rows rows;   // at their defaults; the radius is added
};
void PrintTo(const Filter& filter, std::ostream* out)
{
    *out << filter.name;
}

class Windows : public testing::TestWithParam<Filter>
{
};

} // namespace

TEST_P(Windows, FollowTheirRules)
{
    const Filter& filter = GetParam();
    const ScopedSetting quality(MP_UI_GetQuality, MP_UI_SetQuality, 1);
    struct Case
    {
        int width, height;
        float radius; // of 500 pixels
        int loopstep;
        bool panorama;
        bool adjusted = false; // in a preview of half the size, with a bent mask curve and edge protection
    };
    for (const Case& c : {Case{120, 60, 0.07f, 1, false},
                          {120, 60, 0.07f, 1, false, true},
                          {300, 30, 0.01f, 1, false},
                          {90, 50, 0.06f, 2, false},
                          {90, 50, 0.06f, 2, true},
                          {7, 9, 0.04f, 1, false},
                          {7, 9, 0.04f, 1, true},
                          {1, 1, 0.02f, 1, false},
                          {1, 20, 0.08f, 1, false},
                          {20, 1, 0, 1, true}}) {
        const ScopedSetting panorama(MP_UI_GetPanoramaMode, MP_UI_SetPanoramaMode, int(c.panorama));
        const Picture photo = testPhoto(c.width, c.height);
        Rows rows = filter.rows;
        rows[0][0] = c.radius;
        const ScopedSetting edges(MP_UI_GetTMEdgeProtectMultiplier, MP_UI_SetTMEdgeProtect, c.adjusted ? 0.8f : 0);
        if (c.adjusted)
            std::ranges::replace(rows, evenCurve, curveOfHeights({0.1f, 0.9f, 0.6f, 0.2f, 0.5f, 1}));
        MP_Params params = operatorParams(rows);
        params.previewscalingfactor = c.adjusted ? 0.5f : 1;
        params.tmedgeprotectmul = c.adjusted ? 0.8f : 0;
        params.tmedgeprotectexp = 1 - 0.7f * std::pow(params.tmedgeprotectmul, 0.4f);
        params.loopstep = c.loopstep;
        // Exact in binary, so the luminance is the same however it is calculated: a few units count among equal
        // pixels.
        params.lumr = params.lumb = 0.25f;
        params.lumg = 0.5f;
        const Picture expected = (PlainWindows(photo, params, filter.samples, 1, c.panorama).*filter.plain)();
        Picture result = photo;
        EXPECT_EQ(0, OpenCLManager::instance()->executeKernel({("MP_calcPixel" + std::string(filter.name)).c_str(),
                                                               c.width, c.height, photo.pixels.data(),
                                                               result.pixels.data(), params}));
        EXPECT_LE(largestDifference(expected, result), 4)
            << c.width << " x " << c.height << ", radius " << c.radius * 500 << ", loopstep " << c.loopstep
            << (c.panorama ? ", panorama" : "") << (c.adjusted ? ", adjusted" : "");
    }
}

INSTANTIATE_TEST_SUITE_P(
    All, Windows,
    testing::Values(
        Filter{"LocalContrast", &PlainWindows::localContrast, 11, {{0}, {0.5f}, evenCurve, {0, 100}}},
        Filter{"TMfattal", &PlainWindows::fattal, 10, {{0}, {0.65f}, {0.25f}, {0.5f}, {0}, evenCurve, {0, 100}}},
        Filter{"ColorContrast", &PlainWindows::colourContrast, 11, {{0}, {0.5f}, evenCurve, {0, 100}}},
        Filter{"ImageBloom", &PlainWindows::bloom, 11, {{0}, {0.5f}, {0.387097f}, evenCurve, {0, 100}}}));
