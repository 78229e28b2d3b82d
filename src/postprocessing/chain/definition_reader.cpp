/*
 * Walks through an XML document and turns its elements into operator controls. The constructor
 * enters the root, readNextOperator stops at each operator on offer, and the caller then goes
 * through the child elements, testing hasSoundNumbers before readControl. The getters read the
 * attributes of the element where the reader stands, so they must be used before it moves on.
 */
#include "postprocessing/chain/definition_reader.h"

#include "core/drawing/colour_wheel.h"
#include "core/log.h"
#include "postprocessing/chain/spline_presets.h"

#include <algorithm>
#include <cmath>
#include <QCoreApplication>

namespace {

// The slider stands on whole numbers; the entry starts where the slider does.
float sliderStart(int minimum, int maximum, float fraction)
{
    // From 0 to 3, a fraction of 0.5 means 1.5, which rounds to 2, so the entry starts at 0.667.
    // Subtracting as double cannot overflow, and an empty range gives 0 instead of a division by
    // zero.
    const double width = double(maximum) - minimum;
    return width > 0 ? float(std::round(width * fraction) / width) : 0;
}

} // namespace

DefinitionReader::DefinitionReader(QIODevice& document, const char* context, int newestVersion)
    : QXmlStreamReader(&document), m_pContext(context), m_iNewestVersion(newestVersion)
{
    // Enters the root element, so that the next start elements found are its children.
    readNextStartElement();
}

bool DefinitionReader::readNextOperator()
{
    while (readNextStartElement()) {
        // The reader now stands at the operator's start. The caller has to read or skip to its end
        // before the next call, else the search would go on among its controls.
        if (name() == u"operator" && isOffered())
            return true;
        skipCurrentElement();
    }
    return false;
}

void DefinitionReader::reportError(const QString& document) const
{
    if (hasError())
        logLine("ERROR in %s: %s at line %lld column %lld", qPrintable(document), qPrintable(errorString()),
                lineNumber(), columnNumber());
}

QString DefinitionReader::text(const char* name) const
{
    // A missing attribute gives an empty text, so number() and fraction() make 0 of it and isOn()
    // false.
    for (const QXmlStreamAttribute& attribute : attributes())
        if (attribute.name() == QLatin1String(name) && !attribute.isDefault())
            return attribute.value().toString();
    return {};
}

QString DefinitionReader::translated(const char* name) const
{
    const QString source = text(name);
    return source.isEmpty() ? source : QCoreApplication::translate(m_pContext, source.toUtf8().constData());
}

float DefinitionReader::fraction(const char* name) const
{
    const float value = text(name).toFloat();
    // The comparison is false for a NaN, which thus becomes 0; 1.7 becomes 1.
    return value > 0 ? std::min(value, 1.0f) : 0.0f;
}

bool DefinitionReader::hasSoundNumbers() const
{
    constexpr const char* names[] = {"default", "x", "y", "x1", "y1", "x2", "y2", "r", "g", "b"};
    constexpr const char* sliderNames[] = {"min", "max", "grating"};
    constexpr float farthest = 1e8f; // so that the slider's sums stay within an int
    // Missing or unreadable numbers count as 0 and pass, but "nan" and "inf" do not. The slider's
    // limits are compared as the whole numbers that readControl will store.
    return std::ranges::all_of(names, [this](const char* name) { return std::isfinite(text(name).toFloat()); }) &&
           std::ranges::all_of(sliderNames,
                               [this](const char* name) { return std::fabs(text(name).toFloat()) <= farthest; }) &&
           (name() != u"slider" || number("min") < number("max"));
}

// Expects a fresh control, as it sets only what the kind has. An unknown kind leaves it untouched.
bool DefinitionReader::readControl(const QString& kind, OperatorControl& control) const
{
    auto& start = control.initial.pfValues;
    if (kind == "slider") {
        control.kind = SliderParameter;
        control.minimum = number("min");
        control.maximum = number("max");
        control.grating = number("grating");
        control.lowText = translated("low");
        control.highText = translated("high");
        control.unit = text("unit");
        control.gradient = translated("style");
        control.isRadius = isOn("isradius");
        control.hasTexture = isOn("hastexture");
        start[0] = sliderStart(control.minimum, control.maximum, fraction("default"));
    } else if (kind == "position") {
        control.kind = PositionParameter;
        control.marker = number("type");
        start[0] = fraction("x");
        start[1] = fraction("y");
    } else if (kind == "line") {
        control.kind = LineParameter;
        constexpr const char* names[] = {"x1", "y1", "x2", "y2"};
        std::ranges::transform(names, start.begin(), [&](const char* name) { return fraction(name); });
    } else if (kind == "spline") {
        control.kind = CurveParameter;
        control.curveCategory = number("category");
        control.curvePreset = number("default");
        control.curveColour = number("color");
        std::ranges::copy(splinePreset(control.curveCategory, control.curvePreset), start.begin());
    } else if (kind == "color") {
        control.kind = ColourParameter;
        control.isWhite = isOn("iswhite");
        start[2] = fraction("r");
        start[3] = fraction("g");
        start[4] = fraction("b");
        // The place on the wheel is derived from red, green and blue, so that both describe the
        // same colour.
        MP_UI_rgbToWheel(start[2], start[3], start[4], &start[0], &start[1]);
    } else if (kind == "combo") {
        control.kind = BlendParameter;
        start[1] = 100;
    } else if (kind == "geometry")
        control.kind = GeometryParameter;
    else
        return false;
    control.initial.eType = control.kind;
    control.shown = isOffered();
    control.name = translated("name");
    control.toolTip = translated("tooltip");
    return true;
}
