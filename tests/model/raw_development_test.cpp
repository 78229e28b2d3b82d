/*
 * Checks how the values of a RawDevelopment turn into runs of image operators, and what these do
 * to pixels and to a whole series. neutral() gives values at which no operator runs, so a test
 * moves one control and sees the effect of that one alone. An observer set with observeOperators
 * is told of each run with its parameters. A result that it returns stands in for the operator's
 * work, and rowsOf() makes the parameters comparable as text. The last test sets no observer and
 * lets the real operators develop a series.
 */
#include "core/dispatcher.h"
#include "model/photo/raw_development.h"
#include "support/series_of_pictures.h"
#include "support/test_pictures.h"

#include <gtest/gtest.h>

namespace {

using namespace RawControl;

// Most controls rest at the middle, the listed ones elsewhere. A control that is left off its rest
// would add its operator to the calls of each case below.
RawDevelopment neutral()
{
    RawDevelopment development;
    development.values.fill(0.5f);
    for (const int control :
         {Red, Green, Blue, Noise, Smooth, HotPixels, Sharpen, NoiseQuality, Brilliance, BlackPoint, Aberration})
        development.values[control] = 0;
    development.values[Temperature] = 0.34814814f;
    development.values[WhitePoint] = 1;
    // Each of the two takes four places in a row: the strength, which rests at 0.25, and after it
    // three shares, which rest at 1.
    for (const int detail : {Clarity, MicroDetail}) {
        development.values[detail] = 0.25f;
        for (int share = 1; share < 4; ++share)
            development.values[detail + share] = 1;
    }
    return development;
}

// The rows as far as they hold anything, such as "0.5|0 100".
QString rowsOf(const MP_Params& params)
{
    QStringList rows;
    for (const auto& row : params.p) {
        QStringList values;
        for (const float value : row)
            values << QString::number(value, 'g', 4);
        // Zeros go only from the end of a row. "0 100" keeps its first one, and a row of nothing
        // but zeros becomes empty.
        while (!values.isEmpty() && values.last() == "0")
            values.removeLast();
        rows << values.join(' ');
    }
    // Empty rows also go only from the end. One further in front must stay, or the rows after it
    // would seem to move up: the rows 0, 0.9 and 0 100 give "|0.9|0 100".
    while (!rows.isEmpty() && rows.last().isEmpty())
        rows.removeLast();
    return rows.join('|');
}

} // namespace

TEST(RawDevelopment, EachControlReachesItsOperator)
{
    // even is a curve of six points, each an x followed by the height 1, so it changes nothing
    // between 0 and 1.
    const QString even = "0 1 0.2 1 0.4 1 0.6 1 0.8 1 1 1", full = "0 100", on = '|' + even + '|' + full;
    const struct
    {
        int control;
        float value;
        // In the order of the runs, and empty where the control alone starts none, as NoiseQuality
        // while Noise is 0. Some values arrive on another scale: MagentaGreen 1 is 0.5 above the
        // middle and arrives as 0.75, half as far from it.
        QStringList calls;
    } cases[] = {
        {Temperature, 0.5f, {"ColorTemperature 0.5" + on}},
        {Green, 0.5f, {"Whitebalance 0 0 0 0.5|" + full}},
        // The picture has a quarter of the series' side: strengths follow its root.
        {Noise, 1, {"DeNoiseLumHD 0.5|0.001" + on, "DeNoiseLumHD 0.1667|0.0005" + on}},
        {Smooth, 1, {"LocalContrast 0.1|0.0625" + on, "LocalContrast 0.1|0.0625" + on}},
        {HotPixels, 0.7f, {"DeNoiseMedian 0.7|0 0 0.2 0.8 0.4 1 0.6 1 0.8 0.8 1|" + full}},
        {Sharpen, 0.6f, {"HDLumSharpen 0.3|0.001" + on}},
        {NoiseQuality, 1, {}},
        {MagentaGreen, 1, {"ColorBalance 0.5|0.75|0.5|" + full}},
        {CyanRed, 0, {"ColorBalance 0.25|0.5|0.5|" + full}},
        {YellowBlue, 1, {"ColorBalance 0.5|0.5|0.75|" + full}},
        {Brilliance, 0.5f, {"WeighedBW 0.1757|" + full}},
        {Gamma, 1, {"BasicTools 0.5|0.5|0.75" + on}},
        {Contrast, 1, {"BasicTools 0.5|1|0.5" + on}},
        {Shadows, 1, {"LightShadow 1||0.5|1|" + full}},
        {Lights, 1, {"LightShadow 1||1|0.5|" + full}},
        {BlackPoint, 0.2f, {"manualbwpoint 0.2|1|" + full}},
        {WhitePoint, 0.9f, {"manualbwpoint |0.9|" + full}},
        {Clarity, 0.2f, {"LocalContrast 1|0.2" + on}},
        {Clarity, 0.26f, {"LocalContrast 1|0.265" + on}},
        {Clarity, 0.75f, {"LocalContrast 1|1" + on}},
        {MicroDetail, 0.75f, {"LocalContrast 0.1|1" + on}},
        {Aberration, 0.5f, {"ChromaticAberration 0.4|0.5|" + full}},
        {ColourIntensity, 0.6f, {"ColorIntensity 0.6" + on}},
        {ColourShadows, 0.6f, {"ColorLightShadow 0.5|0.6|" + full}},
        {ColourLights, 0.6f, {"ColorLightShadow 0.6|0.5|" + full}},
        {Palette + 1, 0.6f, {"ColorPalette 0.5|0.6|0.5|0.5|0.5|0.5|0.5|0.5|" + full}},
        {Vignette, 0, {"Vignette 0.15||1|0.5 0.5|0 0 1 1 1|" + full}},
        {Lens, 0.5002f, {"RAWGeometry 0.5002|0.5|0.5|0.5||0.5|0.5 0.5|0.5 0.5"}},
        {Rotation, 0.6f, {"RAWGeometry 0.5|0.5|0.5|0.6||0.5|0.5 0.5|0.5 0.5"}},
        {Vertical, 0.6f, {"RAWGeometry 0.5|0.6|0.5|0.5||0.5|0.5 0.5|0.5 0.5"}},
        {Horizontal, 0.6f, {"RAWGeometry 0.5|0.5|0.6|0.5||0.5|0.5 0.5|0.5 0.5"}},
        {Zoom, 0.6f, {"RAWGeometry 0.5|0.5|0.5|0.5|0.1|0.5|0.5 0.5|0.5 0.5"}},
        {Aspect, 0.6f, {"RAWGeometry 0.5|0.5|0.5|0.5||0.6|0.5 0.5|0.5 0.5"}},
        {ScrollX, 0.6f, {"RAWGeometry 0.5|0.5|0.5|0.5||0.5|0.6 0.5|0.5 0.5"}},
        {ScrollY, 0.6f, {"RAWGeometry 0.5|0.5|0.5|0.5||0.5|0.5 0.6|0.5 0.5"}},
    };
    CExposureSeries series;
    // The picture below has 20 to a side, a quarter of this, and the root of a quarter is 0.5. So
    // Sharpen 0.6 arrives as 0.3 and Noise 1 as 0.5, while HotPixels keeps its 0.7.
    series.m_iWidth = series.m_iHeight = 80;
    QStringList calls;
    observeOperators([&](const OperatorRun& run) {
        calls << QString(run.name).remove("MP_calcPixel") + ' ' + rowsOf(run.params);
        // Success without any work: only the calls matter here, the pixels stay as they are.
        return std::optional<int>(MP_SUCCESS);
    });
    const Picture source = uniformPicture(20, 20, 32768, 32768, 32768);
    for (const auto& c : cases) {
        calls.clear();
        Picture picture = source;
        RawDevelopment development = neutral();
        development.values[c.control] = c.value;
        EXPECT_TRUE(series.CalcRAWAdjustOnBuffer(development, 20, 20, source.pixels.data(), picture.pixels.data()));
        EXPECT_EQ(c.calls, calls) << c.control << ": " << qPrintable(calls.join('\n'));
    }
    // The observer holds a reference to calls, which ends with this test, so it has to be taken
    // off before.
    observeOperators({});
}

TEST(RawDevelopment, BrillianceLaysGreyOverTheColours)
{
    CExposureSeries series;
    series.m_iWidth = series.m_iHeight = 20;
    // In place of the grey picture the observer writes black. What is left in the result is then
    // the share of the colours alone.
    observeOperators([](const OperatorRun& run) {
        std::fill_n(run.dst, run.width * run.height * 3, uint16_t(0));
        return std::optional<int>(MP_SUCCESS);
    });
    const Picture source = uniformPicture(20, 20, 40000, 20000, 60000);
    // At 0.25 the grey already covers half, so 40000 becomes 20000 and 60000 becomes 30000. At 1
    // nothing of the colours is left.
    for (const auto& [brilliance, share] : {std::pair(1.f, 0.f), std::pair(0.25f, 0.5f)}) {
        Picture picture = source;
        RawDevelopment development = neutral();
        development.values[Brilliance] = brilliance;
        series.CalcRAWAdjustOnBuffer(development, 20, 20, source.pixels.data(), picture.pixels.data());
        EXPECT_EQ(uint16_t(40000 * share), picture.pixels[0]);
        EXPECT_EQ(uint16_t(60000 * share), picture.pixels.back());
    }
    observeOperators({});
}

TEST(RawDevelopment, SyntheticPhotosFollowTheDevelopedMaster)
{
    CExposureSeries series;
    addPictures(series, {testPhoto(240, 200), testPhoto(240, 200)});
    // Without a photo to replace, this adds a synthetic one to the two that are there.
    series.createSyntheticExposure(nullptr, 0.5f, true, false);
    const float before = series.m_pMaster->m_fAvgLuminance;
    RawDevelopment darker = neutral();
    darker.values[Gamma] = 0.2f;
    series.developAllRaw(darker);
    // First make sure that the development had an effect. Otherwise the comparison below would
    // also hold for a series that was left alone.
    EXPECT_LT(series.m_pMaster->m_fAvgLuminance, before - 0.05f);
    // Includes the synthetic photo, which has to be as dark as the developed master. 64 of 65535
    // leaves room for rounding.
    for (const auto& photo : series.m_Exposures)
        EXPECT_LE(largestDifference(toPicture(series.m_pMaster->preview()), toPicture(photo->preview())), 64);
}
