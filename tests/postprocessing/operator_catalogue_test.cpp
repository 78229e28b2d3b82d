/*
 * Checks the catalogue of finishing operators: which ones the program offers with which controls,
 * what the reader refuses, and how stored values are fitted to the controls. The first test
 * compares OperatorCatalogue::instance() with a table written out by hand, while the next two feed
 * small documents to a catalogue of their own through read. Kernel names are found whatever their
 * case, and controls have a fixed order of kinds that the stored parameters must follow too. The
 * last test covers the ready-made curves that the curve controls refer to.
 */
#include "postprocessing/chain/operator_catalogue.h"
#include "postprocessing/chain/spline_presets.h"

#include <algorithm>
#include <gtest/gtest.h>
#include <numeric>
#include <QBuffer>

namespace {

OperatorCatalogue read(QByteArray text)
{
    // A catalogue of its own keeps the test documents apart from the shared instance.
    OperatorCatalogue catalogue;
    QBuffer document(&text);
    document.open(QIODevice::ReadOnly);
    catalogue.read(document, "test.xml");
    return catalogue;
}

// One row of the expected catalogue. The kernel stands without its prefix "MP_calcPixel", which
// the test puts in front.
struct Offered
{
    const char *kernel, *name, *type;
    int version;
    bool panorama;
    // Names the one flag of the definition that must be set, or is empty if all three must be off.
    const char* flag;
    // Counts, not lists: the test turns them into the sequence of kinds that the definition must
    // have.
    int sliders, positions, curves, colours; // and each has blend mode and shapes
};

// clang-format off
constexpr Offered offered[] = {
    {"TMfattal", "Tonemapping Fattal", "tonemapping", 0, 1, "calcGradation", 5, 0, 1, 0},
    {"Sharpen", "Schärfen", "enhance", 0, 1, "", 1, 0, 1, 0},
    {"HDLumSharpen", "Schärfen Luminance (HD)", "enhance", 3, 0, "", 2, 0, 1, 0},
    {"SkySmooth", "Himmel entrauschen", "enhance", 3, 1, "", 2, 0, 0, 1},
    {"DeNoiseMinMax", "Entrauschen (Min-Max)", "enhance", 0, 1, "", 1, 0, 1, 0},
    {"Horizon", "Horizont ausrichten", "geometry", 3, 0, "", 2, 1, 0, 0},
    {"Rotate", "Drehung", "geometry", 0, 0, "", 3, 1, 0, 0},
    {"AddFrame", "Motiv verkleinern", "geometry", 3, 0, "", 1, 1, 0, 0},
    {"LensCorrection", "Linsenkorrektur", "geometry", 0, 0, "", 1, 1, 0, 0},
    {"SoftDetail", "Weiche Details", "exposure", 3, 1, "", 2, 0, 1, 0},
    {"SoftBorderlight", "Randlicht-Verteilung", "exposure", 0, 0, "", 6, 0, 1, 0},
    {"DynamicLuminance", "Dynamische Helligkeit", "exposure", 0, 1, "", 2, 0, 0, 0},
    {"automaticbwpoint", "automatischer Schwarz/Weißpunkt", "exposure", 0, 1, "readBWpoint", 0, 0, 0, 0},
    {"BasicTools", "Helligkeit Kontrast Gamma", "exposure", 0, 1, "", 3, 0, 1, 0},
    {"LightShadow", "Licht/Schatten anpassen", "exposure", 0, 1, "", 4, 0, 0, 0},
    {"manualbwpoint", "manueller Schwarz/Weißpunkt", "exposure", 0, 1, "", 2, 0, 0, 0},
    {"Vignette", "Vignettierung", "exposure", 0, 0, "", 3, 1, 0, 1},
    {"GradationLagrange", "Gradationskurve", "exposure", 0, 1, "", 0, 0, 1, 0},
    {"Greyscale", "Graustufenumwandlung", "exposure", 0, 1, "", 6, 0, 0, 0},
    {"AddGrain", "Körnung hinzufügen", "exposure", 3, 0, "", 2, 0, 1, 0},
    {"LocalContrast", "Local Contrast", "exposure", 0, 1, "", 2, 0, 1, 0},
    {"SoftContrast", "Weicher Kontrast", "exposure", 0, 1, "", 2, 0, 1, 0},
    {"ColorFilter", "Farbfilter", "color", 3, 1, "", 3, 0, 0, 0},
    {"ChromaticAberration", "chromatische Aberrationen korrigieren", "color", 0, 1, "", 2, 0, 0, 0},
    {"ColorIntensity", "Farbleuchtkraft", "color", 0, 1, "", 1, 0, 1, 0},
    {"ColorMix", "Farbton hinzumischen", "color", 3, 1, "", 1, 0, 0, 1},
    {"ColorTemperature", "Farbtemperatur", "color", 0, 1, "", 1, 0, 1, 0},
    {"HueExpose", "Farbtöne belichten", "color", 3, 1, "", 6, 0, 0, 0},
    {"Negative", "Negativ", "color", 3, 1, "", 0, 0, 0, 0},
    {"Whitebalance", "manueller Weißabgleich", "color", 0, 1, "calcBW", 0, 0, 0, 1},
    {"Sepia", "Sepia Tönung", "color", 3, 1, "", 0, 0, 1, 1},
    {"ColorPalette", "Farbpalette", "color", 3, 1, "", 8, 0, 0, 0},
    {"ColorContrast", "Color Contrast", "color", 0, 1, "", 2, 0, 1, 0},
    {"ImageBloom", "Bildleuchten", "smooth", 0, 1, "", 3, 0, 1, 0},
    {"ImageSmooth", "kantenerhaltende Weichzeichnung", "smooth", 0, 1, "", 2, 0, 1, 0},
    {"GaussAura", "Aura", "smooth", 3, 0, "", 3, 0, 0, 0},
    {"SoftRGBContrast", "Intensives Leuchten", "smooth", 3, 1, "", 2, 0, 1, 0},
    {"Border", "Rahmen", "artwork", 0, 0, "", 2, 0, 0, 1},
    {"3dstereo", "3D-Anaglyph", "artwork", 0, 0, "", 4, 0, 0, 0},
    {"3dfocallength", "3D-Brennweite/Drehung", "artwork", 0, 0, "", 2, 1, 0, 0},
    {"3dlight", "3D-Licht", "artwork", 0, 0, "", 3, 1, 0, 1},
    {"3ddepthfog", "3D-Tiefennebel", "artwork", 0, 0, "", 2, 0, 0, 1},
    {"3drotation", "3D-Rotation", "artwork", 0, 0, "", 8, 0, 0, 0},
    {"3ddof", "3D-DepthOfField", "artwork", 0, 0, "", 8, 0, 0, 0},
};
// clang-format on

TEST(OperatorCatalogue, OffersTheseOperatorsWithTheirControls)
{
    // A slip in the table would show in its sums.
    const auto sum = [](auto value) {
        // std::invoke takes a lambda as well as a pointer to a member, so the same function adds
        // up conditions and columns; a true counts as 1.
        return std::accumulate(std::begin(offered), std::end(offered), 0, [=](int before, const Offered& entry) {
            return before + std::invoke(value, entry);
        });
    };
    // Compares as QString, since comparing the bare pointers would not compare the text.
    const auto ofType = [&](const char* type) {
        return sum([=](const Offered& entry) { return QString(entry.type) == type; });
    };
    // The seven types add up to 44 rows, as do the two versions below with 30 and 14. Whoever adds
    // an operator to the table must raise its type, its version and the sums of its controls.
    EXPECT_EQ(ofType("tonemapping"), 1);
    EXPECT_EQ(ofType("enhance"), 4);
    EXPECT_EQ(ofType("geometry"), 4);
    EXPECT_EQ(ofType("exposure"), 13);
    EXPECT_EQ(ofType("color"), 11);
    EXPECT_EQ(ofType("smooth"), 4);
    EXPECT_EQ(ofType("artwork"), 7);
    EXPECT_EQ(sum([](const Offered& entry) { return entry.version == 0; }), 30);
    EXPECT_EQ(sum([](const Offered& entry) { return entry.version == 3; }), 14);
    EXPECT_EQ(sum(&Offered::panorama), 28);
    EXPECT_EQ(sum(&Offered::sliders), 115);
    EXPECT_EQ(sum(&Offered::positions), 7);
    EXPECT_EQ(sum(&Offered::curves), 18);
    EXPECT_EQ(sum(&Offered::colours), 8);

    const OperatorCatalogue& catalogue = OperatorCatalogue::instance();
    // Together with the search for each row below, the equal count shows that the catalogue holds
    // nothing beyond the table.
    EXPECT_EQ(catalogue.definitions().size(), std::size(offered));
    for (const Offered& entry : offered) {
        SCOPED_TRACE(entry.kernel);
        const OperatorDefinition* const found = catalogue.find(QString("MP_calcPixel") + entry.kernel);
        if (!found) {
            // Goes on with the next row, so that one run reports all missing operators and no null
            // pointer is used.
            ADD_FAILURE() << "is missing";
            continue;
        }
        EXPECT_EQ(found->kernel, QString("MP_calcPixel") + entry.kernel);
        EXPECT_EQ(found->name, entry.name);
        EXPECT_EQ(found->typeName, entry.type);
        EXPECT_NE(found->type, UnknownOperatorType);
        EXPECT_EQ(found->version, entry.version);
        EXPECT_EQ(found->panorama, entry.panorama);
        EXPECT_EQ(found->precalcSmooth, 0);
        // Each flag is compared on its own, so a definition that sets a second one fails as well.
        EXPECT_EQ(found->readBWPoint, entry.flag == QString("readBWpoint"));
        EXPECT_EQ(found->calcBW, entry.flag == QString("calcBW"));
        EXPECT_EQ(found->calcGradation, entry.flag == QString("calcGradation"));
        // Builds the order that the catalogue must keep: sliders, positions, curves, colours, then
        // blend mode and shapes. Vignette with 3, 1, 0, 1 gives three sliders, a position, a
        // colour, a blend mode and shapes, seven controls in all. The parentheses matter, as
        // braces would make a list of two numbers.
        std::vector<int> kinds(size_t(entry.sliders), SliderParameter);
        kinds.insert(kinds.end(), size_t(entry.positions), PositionParameter);
        kinds.insert(kinds.end(), size_t(entry.curves), CurveParameter);
        kinds.insert(kinds.end(), size_t(entry.colours), ColourParameter);
        kinds.insert(kinds.end(), {BlendParameter, GeometryParameter});
        // Compares the kinds alone, through the projection, and fails too if one sequence is
        // longer.
        EXPECT_TRUE(std::ranges::equal(found->controls, kinds, {}, &OperatorControl::kind));
    }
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
          <operator visible="1" kernel="MP_calcPixelNowhereToGo"><slider min="5" max="5"/></operator>
          <operator visible="1" kernel="MP_calcPixelTooFar"><slider min="-2147483648" max="5"/></operator>
          <operator visible="1" kernel="MP_calcPixelNoNumber"><position x="nan" y="0.5"/></operator>
          <operator visible="1" kernel="MP_calcPixelTooLarge"><color r="1e999"/></operator>
          <operator visible="1" kernel="MP_calcPixelEleven"><combo/><combo/><combo/><combo/><combo/><combo/>
            <combo/><combo/><combo/><combo/><combo/></operator>
          <operator visible="1" kernel="MP_calcPixelNegative" type="neon"/>
          <operator visible="1" kernel="MP_calcPixelCutOff"><slider)");
    // Only the first Sharpen and Negative remain. Refused are version 4, the operator without its
    // own visible, the same kernel in other case, a slider with equal ends, one whose range of
    // 2147483653 exceeds an int, a position that is nan, a colour beyond the range of a double,
    // eleven controls, and the operator in which the document breaks off. Unlike with the fusion
    // operators, what came before the break is kept.
    ASSERT_EQ(catalogue.definitions().size(), 2u);
    // The search ignores case, and of two entries for one kernel the earlier stands.
    EXPECT_EQ(catalogue.find("mp_CALCpixelsharpen")->name, "first");
    // A type that is not known doesn't cost the operator its place; it is merely marked.
    EXPECT_EQ(catalogue.find("MP_calcPixelNegative")->type, UnknownOperatorType);
}

TEST(OperatorCatalogue, StoredValuesFindTheirControls)
{
    // The controls stand in the document in an order unlike the one expected, so sorting by kind
    // must happen while reading or when the entry is made.
    const OperatorCatalogue catalogue = read(R"(<operators>
        <operator visible="1" kernel="MP_calcPixelVignette" type="exposure">
          <combo/> <geometry/> <color r="1" g="0.5" b="0"/> <spline category="1" default="3"/>
          <slider visible="1" min="-100" max="100" default="0.45"/>
          <slider visible="0" min="0" max="100" default="0.1"/>
          <line x1="0.1" x2="0.9"/> <position x="0.5" y="0.25"/>
        </operator></operators>)");
    // An entry holds one parameter for each control, with the default values. The slider with
    // visible="0" has one too, so that its value is not lost.
    const SPPOperator fresh = catalogue.defaultEntry("MP_calcPixelVignette");
    std::vector<int> kinds;
    for (const SPPParameter& parameter : fresh.vParameters)
        kinds.push_back(parameter.eType);
    EXPECT_EQ(kinds, (std::vector<int>{SliderParameter, SliderParameter, PositionParameter, LineParameter,
                                       CurveParameter, ColourParameter, BlendParameter, GeometryParameter}));
    // The default of a slider is taken as it stands, not scaled by min and max.
    EXPECT_FLOAT_EQ(fresh.vParameters[0].pfValues[0], 0.45f);
    // A line is stored as x1, y1, x2, y2, so index 2 is the x of its second end.
    EXPECT_FLOAT_EQ(fresh.vParameters[3].pfValues[2], 0.9f);
    // Points of a curve are stored as pairs, so index 3 is the y of the second point, here of
    // curve 3 in category 1.
    EXPECT_FLOAT_EQ(fresh.vParameters[4].pfValues[3], 0.15f);
    // The place on the colour wheel takes the first two values, then come red, green and blue;
    // index 3 is green.
    EXPECT_FLOAT_EQ(fresh.vParameters[5].pfValues[3], 0.5f);
    EXPECT_EQ(fresh.vParameters[6].pfValues[1], 100);

    // In another order, one slider missing, a position too many, and values that no control can have.
    SPPOperator stored;
    stored.sKernel = "mp_calcpixelvignette";
    // The blend mode comes first although it belongs near the end, there are two positions for one
    // control, and kind 99 fits none.
    stored.vParameters = {{BlendParameter, {900, 5000}},
                          {PositionParameter, {0.1f, 0.2f}},
                          {PositionParameter, {0.3f, 0.4f}},
                          {SliderParameter, {4e6f}},
                          {99, {1}}};
    // fit changes the entry in place: it hands stored values to the controls of the same kind in
    // turn, limits them, and fills the gaps with defaults.
    ASSERT_TRUE(catalogue.fit(stored));
    SPPOperator expected = fresh;
    // 4000000 is cut to 1, the upper end of a slider with max="100". The second slider had no
    // stored value and keeps its 0.1.
    expected.vParameters[0].pfValues[0] = 1;
    // The first of the two stored positions is used and the surplus one dropped.
    expected.vParameters[2].pfValues = {0.1f, 0.2f};
    // The mode is limited from 900 to 42 and the second value from 5000 to 100.
    expected.vParameters[6].pfValues = {42, 100};
    EXPECT_EQ(stored, expected);
}

// Takes each ready-made curve through findSplinePreset, which has only the values to go by. Two
// equal curves in one category would fail here, since the search could return just one number for
// both.
TEST(SplinePresets, EachIsFoundAgain)
{
    for (const int category : {GradationCurves, EffectCurves})
        for (int preset = 1; preset <= splinePresetCount; ++preset) {
            SplineCurve curve = splinePreset(category, preset);
            EXPECT_EQ(findSplinePreset(category, curve.data()), preset) << category;
            // Moves the y of the third point towards the middle, so that it stays between 0 and 1:
            // 0.9 becomes 0.84 and 0.1 becomes 0.16. A shift of 0.06 must be enough for the curve
            // to count as another one.
            curve[5] += curve[5] > 0.5f ? -0.06f : 0.06f;
            EXPECT_NE(findSplinePreset(category, curve.data()), preset) << category;
        }
}

} // namespace
