/*
 * Feeds small XML documents to the operator catalogue and checks which operators it offers, how it
 * builds an entry with default values and how it fits stored values to the controls of a
 * definition. The spline presets then make a round trip: the curve of a preset must lead back to
 * its number, and a changed curve must not.
 */
#include "postprocessing/operator_catalogue.h"
#include "postprocessing/spline_presets.h"

#include <gtest/gtest.h>
#include <QBuffer>

namespace {

OperatorCatalogue read(QByteArray text)
{
    OperatorCatalogue catalogue;
    QBuffer document(&text);
    document.open(QIODevice::ReadOnly);
    catalogue.read(document, "test.xml");
    return catalogue;
}

TEST(OperatorCatalogue, OffersEachKnownOperatorOnce)
{
    // The document type would make every operator visible.
    const OperatorCatalogue catalogue = read(R"(<?xml version="1.0"?>
        <!DOCTYPE operators [<!ATTLIST operator visible CDATA '1'>]>
        <operators>
          <operator visible="1" version="3" kernel="MP_calcPixelSharpen" name="first"/>
          <operator visible="1" version="4" kernel="MP_calcPixelTooNew"/>
          <operator version="0" kernel="MP_calcPixelUnseen"/>
          <operator visible="1" kernel="mp_calcpixelSHARPEN" name="second"/>
          <operator visible="1" kernel="MP_calcPixelNegative" type="neon"/>
          <operator visible="1" kernel="MP_calcPixelCutOff"><slider)");
    // Six operators begin in the text and two remain: version 4 is refused, one is not visible,
    // mp_calcpixelSHARPEN repeats an earlier kernel in other case, and the last breaks off. What
    // was complete before the break stays.
    ASSERT_EQ(catalogue.definitions().size(), 2u);
    EXPECT_EQ(catalogue.find("mp_CALCpixelsharpen")->name, "first");
    EXPECT_EQ(catalogue.find("MP_calcPixelNegative")->type, UnknownOperatorType);
}

TEST(OperatorCatalogue, StoredValuesFindTheirControls)
{
    const OperatorCatalogue catalogue = read(R"(<operators>
        <operator visible="1" kernel="MP_calcPixelVignette" type="exposure">
          <combo/> <geometry/> <color r="1" g="0.5" b="0"/> <spline category="1" default="3"/>
          <slider visible="1" min="-100" max="100" default="0.45"/>
          <slider visible="0" min="0" max="100" default="0.1"/>
          <line x1="0.1" x2="0.9"/> <position x="0.5" y="0.25"/>
        </operator></operators>)");
    const SPPOperator fresh = catalogue.defaultEntry("MP_calcPixelVignette");
    std::vector<int> kinds;
    for (const SPPParameter& parameter : fresh.vParameters)
        kinds.push_back(parameter.eType);
    // The order goes by kind and not by the document, where the combo comes first and the sliders
    // come later. The slider with visible 0 has its place too.
    EXPECT_EQ(kinds, (std::vector<int>{SliderParameter, SliderParameter, PositionParameter, LineParameter,
                                       CurveParameter, ColourParameter, BlendParameter, GeometryParameter}));
    EXPECT_FLOAT_EQ(fresh.vParameters[0].pfValues[0], 0.45f);
    EXPECT_FLOAT_EQ(fresh.vParameters[3].pfValues[2], 0.9f);
    EXPECT_FLOAT_EQ(fresh.vParameters[4].pfValues[3], 0.15f);
    EXPECT_FLOAT_EQ(fresh.vParameters[5].pfValues[3], 0.5f);
    EXPECT_EQ(fresh.vParameters[6].pfValues[1], 100);

    // In another order, one slider missing, a position too many, and values that no control can have.
    SPPOperator stored;
    stored.sKernel = "mp_calcpixelvignette";
    stored.vParameters = {{BlendParameter, {900, 5000}},
                          {PositionParameter, {0.1f, 0.2f}},
                          {PositionParameter, {0.3f, 0.4f}},
                          {SliderParameter, {4e6f}},
                          {99, {1}}};
    ASSERT_TRUE(catalogue.fit(stored));
    SPPOperator expected = fresh;
    // The only stored slider value goes to the first slider and is cut from 4e6 to 1; the second
    // slider keeps its default. Of the two positions the first counts, and kind 99 is dropped.
    expected.vParameters[0].pfValues[0] = 1;
    expected.vParameters[2].pfValues = {0.1f, 0.2f};
    expected.vParameters[6].pfValues = {42, 100};
    EXPECT_EQ(stored, expected);
}

TEST(SplinePresets, EachIsFoundAgain)
{
    for (const int category : {GradationCurves, EffectCurves})
        for (int preset = 1; preset <= splinePresetCount; ++preset) {
            SplineCurve curve = splinePreset(category, preset);
            EXPECT_EQ(findSplinePreset(category, curve.data()), preset) << category;
            // Moves the value towards the middle, 0.8 to 0.74 or 0.3 to 0.36, so it stays between
            // 0 and 1 but must be too far off to match.
            curve[5] += curve[5] > 0.5f ? -0.06f : 0.06f;
            EXPECT_NE(findSplinePreset(category, curve.data()), preset) << category;
        }
}

} // namespace
