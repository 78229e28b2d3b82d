/*
 * Holds two constant tables that describe the controls of the RAW development and their groups,
 * and compares two developments. A row of rawControls names its place in a RawDevelopment and its
 * group, so the rows can stand in the order of display whatever their places are. Rows such as
 * Clarity + 1 to Clarity + 3 count on free places after Clarity, and Palette + 7 on seven after
 * Palette. rawGroups carries no such number: a group's row is its value in the RawGroup enum, so
 * both must change together.
 */
#include "raw/raw_parameters.h"

#include "ui/kit/ranged_values.h"

#include <algorithm>

using namespace RawControl;

// Like the gradients below, this is only the list of stops of a Qt style sheet gradient, each a
// position from 0 to 1 and a colour. The gradient's kind and coordinates are not in it; whoever
// uses the text has to supply them. The rows keep just a pointer, which stays valid because the
// array has static storage. These greys, 31 to 63, belong to the Schatten sliders of Clarity and
// MicroDetail; halfway the groove shows 47, #2f2f2f.
static constexpr char darkTones[] = "stop:0 #1f1f1f, stop:1 #3f3f3f";
// Starts with the #3f3f3f that ends darkTones and stops at the #bfbfbf that begins lightTones, so
// the three sliders that follow Clarity, and the three that follow MicroDetail, read together as
// one ramp from dark to light. A change to one of these ends needs the same change in its
// neighbour. Halfway the grey is (63 + 191) / 2 = 127, #7f7f7f.
static constexpr char midtones[] = "stop:0 #3f3f3f, stop:1 #bfbfbf";
// The last part of that ramp. It covers only 48 steps of grey, 191 to 239, and darkTones 32, while
// midtones covers 128, so the two outer grooves look almost even and the middle one shows the
// clear change.
static constexpr char lightTones[] = "stop:0 #bfbfbf, stop:1 #efefef";
// Shared by Smooth, Brilliance and Contrast, so an edit changes three grooves at once. It runs
// from 127 to 255 and passes 191, #bfbfbf, in the middle. Contrast goes from -100 to 100 but gets
// no stop at its centre: the groove shows a direction here, not a neutral point.
static constexpr char greyToWhite[] = "stop:0 #7f7f7f, stop:1 #ffffff";
// For Gamma and Vignette, whose low end is labelled dunkel and whose high end hell, so the groove
// has to brighten towards position 1; with the two colours swapped it would contradict the texts.
// The middle is (15 + 239) / 2 = 127.
static constexpr char darkToLight[] = "stop:0 #0f0f0f, stop:1 #efefef";
// The outer stops are equal, so the groove is a mirror image about 0.5. The dark spot marks the
// middle of Lens, ScrollX and ScrollY, whose ranges of -1000 to 1000 have equal room on both
// sides. At 0.25 the grey is halfway between 191 and 63, that is 127, and the same again at 0.75.
static constexpr char darkMiddle[] = "stop:0 #bfbfbf, stop:0.5 #3f3f3f, stop:1 #bfbfbf";
// The greys of darkMiddle exchanged, for Vertical and Horizontal. The stop at 0.5 has to stay
// there: moved to 0.4, say, the bright mark would leave the centre of a range that is as wide
// below zero as above it.
static constexpr char lightMiddle[] = "stop:0 #3f3f3f, stop:0.5 #bfbfbf, stop:1 #3f3f3f";

// clang-format off
const std::array<RawControlDescriptor, RawControl::Count> rawControls = {{
    {Temperature, "eWHITEBALANCE_TEMPERATURE", RawGroup::WhiteBalance, 1000, 14500, "K",
     "Temperatur", "kalt", "warm", 0,
     "Weißabgleich Temperatur",
     "stop:0 #a0d0f0, stop:0.16 #a0d0ff, stop:0.33 #ffffff, stop:0.67 #ffc090, stop:1 #e04002"},
    {Red, "eWHITEBALANCE_RED", RawGroup::WhiteBalance, 0, 255},
    {Green, "eWHITEBALANCE_GREEN", RawGroup::WhiteBalance, 0, 255},
    {Blue, "eWHITEBALANCE_BLUE", RawGroup::WhiteBalance, 0, 255},

    {NoiseQuality, "eDENOISE_QUALITY", RawGroup::Denoise, 1, 10, "", "Qualität", "gering", "hoch ", 0,
     "EntrauschenSchärfen Qualität", "stop:0 #1f9f1f, stop:0.5 #9f9f1f, stop:1 #9f1f1f"},
    {Noise, "eDENOISE_NOISE", RawGroup::Denoise, 0, 1000, "‰", "Entrauschen", "niedrig", "hoch", 15,
     "EntrauschenSchärfen Entrauschen",
     "stop:0 #3f3f3f, stop:0.05 #bfbfbf, stop:0.11 #3f3f3f, stop:0.18 #bfbfbf, stop:0.26 #3f3f3f, "
     "stop:0.35 #bfbfbf, stop:0.45 #3f3f3f, stop:0.56 #bfbfbf, stop:0.68 #3f3f3f, stop:0.82 #bfbfbf, "
     "stop:1 #3f3f3f"},
    {Smooth, "eDENOISE_SMOOTH", RawGroup::Denoise, 0, 1000, "‰", "Glätten", "rau", "glatt", 0,
     "EntrauschenSchärfen Glätten", greyToWhite},
    {HotPixels, "eDENOISE_HOTPIXEL", RawGroup::Denoise, 0, 1000, "‰", "Hotpixel", "scharf", "weich", 0,
     "EntrauschenSchärfen Hotpixel", "stop:0 #efefef, stop:1 #7f7f7f"},
    {Sharpen, "eDENOISE_SHARPEN", RawGroup::Denoise, 0, 1000, "‰", "Schärfen", "niedrig", "hoch", 15,
     "EntrauschenSchärfen Schärfen",
     "stop:0 #3f3f3f, stop:0.18 #bfbfbf, stop:0.32 #3f3f3f, stop:0.44 #bfbfbf, stop:0.55 #3f3f3f, "
     "stop:0.65 #bfbfbf, stop:0.74 #3f3f3f, stop:0.82 #bfbfbf, stop:0.89 #3f3f3f, stop:0.95 #bfbfbf, "
     "stop:1 #3f3f3f"},

    {MagentaGreen, "eCOLORBALANCE_MG", RawGroup::ColourBalance, -100, 100, "%",
     "Magenta/Grün", "Magenta", "Grün", 0,
     "Farbbalance MagentaGrün", "stop:0 #ff00ff, stop:0.5 #7f7f7f, stop:1 #00ff00"},
    {CyanRed, "eCOLORBALANCE_CR", RawGroup::ColourBalance, -100, 100, "%", "Cyan/Rot", "Cyan", "Rot", 0,
     "Farbbalance CyanRot", "stop:0 #00ffff, stop:0.5 #7f7f7f, stop:1 #ff0000"},
    {YellowBlue, "eCOLORBALANCE_YB", RawGroup::ColourBalance, -100, 100, "%", "Gelb/Blau", "Gelb", "Blau", 0,
     "Farbbalance GelbBlau", "stop:0 #ffff00, stop:0.5 #7f7f7f, stop:1 #0000ff"},

    {Brilliance, "eEXPOSE_BRILLIANCE", RawGroup::Exposure, 0, 100, "%", "Brillianz", "normal", "brilliant", 0,
     "Belichtung Brillianz", greyToWhite},
    {Gamma, "eEXPOSE_GAMMA", RawGroup::Exposure, -100, 100, "%", "Helligkeit", "dunkel", "hell", 0,
     "Belichtung Helligkeit", darkToLight},
    {Contrast, "eEXPOSE_CONTRAST", RawGroup::Exposure, -100, 100, "%", "Kontrast", "gering", "hoch", 0,
     "Belichtung Kontrast", greyToWhite},
    {Shadows, "eEXPOSE_SHADOWS", RawGroup::Exposure, -100, 100, "%", "Schatten", "dunkler", "heller", 15,
     "Belichtung Schatten", "stop:0 #000000, stop:1 #bfbfbf"},
    {Lights, "eEXPOSE_LIGHTS", RawGroup::Exposure, -100, 100, "%", "Lichter", "dunkler", "heller", 0,
     "Belichtung Lichter", "stop:0 #404040, stop:1 #ffffff"},
    {BlackPoint, "eEXPOSE_BLACKPOINT", RawGroup::Exposure, 0, 50, "%", "Schwarzpunkt", "schwarz", "grau", 15,
     "Belichtung Schwarzpunkt", "stop:0 #000000, stop:1 #7f7f7f"},
    {WhitePoint, "eEXPOSE_WHITEPOINT", RawGroup::Exposure, 50, 100, "%", "Weißpunkt", "grau", "weiß", 0,
     "Belichtung Weißpunkt", "stop:0 #808080, stop:1 #ffffff"},

    {Clarity, "eDETAIL_CLARITY", RawGroup::Detail, -100, 300, "%", "Klarheit", "weich", "klar", 0,
     "Detail Klarheit",
     "stop:0 #7f7f7f, stop:0.2 #7f7f7f, stop:0.201 #6f6f6f, stop:0.4 #6f6f6f, stop:0.401 #8f8f8f, "
     "stop:0.6 #8f8f8f, stop:0.601 #5f5f5f, stop:0.8 #5f5f5f, stop:0.801 #9f9f9f, stop:1.0 #9f9f9f"},
    {Clarity + 1, "eDETAIL_CLARITY_SHADOWS", RawGroup::Detail, 0, 200, "%", "Schatten", "schwach", "stark", 5,
     "Detail Klarheit Schatten", darkTones},
    {Clarity + 2, "eDETAIL_CLARITY_MIDTONES", RawGroup::Detail, 0, 200, "%", "Mitteltöne", "schwach", "stark", 0,
     "Detail Klarheit Mitteltöne", midtones},
    {Clarity + 3, "eDETAIL_CLARITY_LIGHTS", RawGroup::Detail, 0, 200, "%", "Lichter", "schwach", "stark", 0,
     "Detail Klarheit Lichter", lightTones},
    {MicroDetail, "eDETAIL_MICRODETAIL", RawGroup::Detail, -100, 300, "%", "Mikrodetails", "gering", "hoch", 20,
     "Detail Mikrodetails",
     "stop:0 #7f7f7f, stop:0.11 #7f7f7f, stop:0.111 #6f6f6f, stop:0.22 #6f6f6f, stop:0.221 #8f8f8f, "
     "stop:0.33 #8f8f8f, stop:0.331 #5f5f5f, stop:0.44 #5f5f5f, stop:0.441 #9f9f9f, stop:0.55 #9f9f9f, "
     "stop:0.551 #4f4f4f, stop:0.66 #4f4f4f, stop:0.661 #afafaf, stop:0.77 #afafaf, stop:0.771 #3f3f3f, "
     "stop:0.88 #3f3f3f, stop:0.881 #bfbfbf, stop:1.0 #bfbfbf"},
    {MicroDetail + 1, "eDETAIL_MICRODETAIL_SHADOWS", RawGroup::Detail, 0, 200, "%",
     "Schatten", "schwach", "stark", 5,
     "Detail Mikrodetails Schatten", darkTones},
    {MicroDetail + 2, "eDETAIL_MICRODETAIL_MIDTONES", RawGroup::Detail, 0, 200, "%",
     "Mitteltöne", "schwach", "stark", 0,
     "Detail Mikrodetails Mitteltöne", midtones},
    {MicroDetail + 3, "eDETAIL_MICRODETAIL_LIGHTS", RawGroup::Detail, 0, 200, "%", "Lichter", "schwach", "stark", 0,
     "Detail Mikrodetails Lichter", lightTones},

    {Aberration, "eCOLOR_ABERRATION", RawGroup::Colour, 0, 100, "%", "Aberrationsk.", "gering", "hoch", 0,
     "Farbe Aberrationskorrektur",
     "stop:0 #ff0000, stop:0.16 #3fff3f, stop:0.33 #7f7fff, stop:0.50 #7e7e7e, stop:1 #ffffff"},
    {ColourIntensity, "eCOLOR_INTENSITY", RawGroup::Colour, -100, 300, "%", "Leuchtkraft", "niedrig", "hoch", 15,
     "Farbe Leuchtkraft", "stop:0 #7f7f7f, stop:0.5 #7f7fff, stop:0.75 #7fff7f, stop:1 #ff0000"},
    {ColourShadows, "eCOLOR_SHADOWS", RawGroup::Colour, -100, 100, "%", "Schatten", "farblos", "farbig", 0,
     "Farbe Schatten", "stop:0 #3f3f3f, stop:0.5 #5f5fcf, stop:0.75 #5fcf5f, stop:1 #cf0000"},
    {ColourLights, "eCOLOR_LIGHTS", RawGroup::Colour, -100, 100, "%", "Lichter", "farblos", "farbig", 0,
     "Farbe Lichter", "stop:0 #ffffff, stop:0.5 #7f7fcf, stop:0.75 #7fcf7f, stop:1 #cf0000"},

    {Palette, "ePALETTE_RED", RawGroup::Palette, -100, 100, "%", "Rot", "schwach", "stark", 0,
     "Palette Rot", "stop:0 #7f7f7f, stop:1 #ff0000"},
    {Palette + 1, "ePALETTE_ORANGE", RawGroup::Palette, -100, 100, "%", "Orange", "schwach", "stark", 0,
     "Palette Orange", "stop:0 #7f7f7f, stop:1 #ff7f00"},
    {Palette + 2, "ePALETTE_YELLOW", RawGroup::Palette, -100, 100, "%", "Gelb", "schwach", "stark", 0,
     "Palette Gelb", "stop:0 #7f7f7f, stop:1 #ffff00"},
    {Palette + 3, "ePALETTE_GREEN", RawGroup::Palette, -100, 100, "%", "Grün", "schwach", "stark", 0,
     "Palette Grün", "stop:0 #7f7f7f, stop:1 #00ff00"},
    {Palette + 4, "ePALETTE_CYAN", RawGroup::Palette, -100, 100, "%", "Himmelblau", "schwach", "stark", 0,
     "Palette Himmelblau", "stop:0 #7f7f7f, stop:1 #007fff"},
    {Palette + 5, "ePALETTE_BLUE", RawGroup::Palette, -100, 100, "%", "Königsblau", "schwach", "stark", 0,
     "Palette Königsblau", "stop:0 #7f7f7f, stop:1 #0000ff"},
    {Palette + 6, "ePALETTE_PURPLE", RawGroup::Palette, -100, 100, "%", "Violett", "schwach", "stark", 0,
     "Palette Violett", "stop:0 #7f7f7f, stop:1 #7f00ff"},
    {Palette + 7, "ePALETTE_MAGENTA", RawGroup::Palette, -100, 100, "%", "Magenta", "schwach", "stark", 0,
     "Palette Magenta", "stop:0 #7f7f7f, stop:1 #ff00ff"},

    {Vignette, "eDISTORTION_VIGNETTE", RawGroup::Distortion, -1000, 1000, "‰", "Randlicht", "dunkel", "hell", 0,
     "Verzeichnung Randlicht", darkToLight},
    {Lens, "eDISTORTION_LENS", RawGroup::Distortion, -1000, 1000, "‰", "Linsenkorrektur", "Tonne", "Kissen", 15,
     "Verzeichnung Linsenkorrektur", darkMiddle},
    {Rotation, "eDISTORTION_ROTATE", RawGroup::Distortion, -600, 600, "'", "Drehung", "links", "rechts", 0,
     "Verzeichnung Drehung", "stop:0 #7f7f7f, stop:0.5 #ffffff, stop:1 #7f7f7f"},
    {Vertical, "eDISTORTION_VERTICAL", RawGroup::Distortion, -1000, 1000, "‰", "Vertikal", "vorn", "hinten", 0,
     "Verzeichnung Vertikal", lightMiddle},
    {Horizontal, "eDISTORTION_HORIZONTAL", RawGroup::Distortion, -1000, 1000, "‰",
     "Horizontal", "links", "rechts", 0,
     "Verzeichnung Horizontal", lightMiddle},
    {Zoom, "eDISTORTION_ZOOM", RawGroup::Distortion, 500, 1500, "‰", "Zoom", "kleiner", "größer", 0,
     "Verzeichnung Zoom", "stop:0 #efefef, stop:0.5 #7f7f7f, stop:1 #efefef"},
    {Aspect, "eDISTORTION_ASPECT", RawGroup::Distortion, -1000, 1000, "‰", "Aspekt", "schmal", "breit", 15,
     "Verzeichnung Aspekt", "stop:0 #7f7f7f, stop:1 #7f7f7f"},
    {ScrollX, "eDISTORTION_SCROLLH", RawGroup::Distortion, -1000, 1000, "‰",
     "Verschiebung L-R", "links", "rechts ", 15,
     "Verzeichnung Verschiebung L-R", darkMiddle},
    {ScrollY, "eDISTORTION_SCROLLV", RawGroup::Distortion, -1000, 1000, "‰", "Verschiebung O-U", "oben", "unten", 0,
     "Verzeichnung Verschiebung O-U", darkMiddle},
}};
// clang-format on

const std::array<RawGroupDescriptor, RawGroup::Count> rawGroups = {{
    {"Weißabgleich", "Raw_Cat01_WhiteBalance"},
    {"Entrauschen / Schärfen", "Raw_Cat02_DeNoise"},
    {"Farbbalance", "Raw_Cat03_ColorBalance"},
    {"Belichtung", "Raw_Cat04_Luminance"},
    {"Detail", "Raw_Cat05_Detail"},
    {"Farbe", "Raw_Cat06_Color"},
    {"Palette", "Raw_Cat07_Palette"},
    {"Verzeichnung", "Raw_Cat08_Verzeichnung"},
    {"Allgemein", "Raw_Cat09_General"},
}};

// Tells whether two developments count as the same. Only values, autoFit and panorama decide, so a
// member added to RawDevelopment makes no difference here until it is compared too.
bool equalValues(const RawDevelopment& a, const RawDevelopment& b)
{
    // The values are compared place by place, with nearlyEqual as the judge of each pair instead
    // of ==. The first pair that it rejects ends the comparison, and the two other members are
    // then not looked at. Those are compared exactly.
    return std::ranges::equal(a.values, b.values, nearlyEqual) && a.autoFit == b.autoFit &&
           a.panorama == b.panorama;
}
