/*
 * Reads from an XML document which operators exist and which controls they have, and brings the
 * entries of a chain in line with that. The shared catalogue is read once, when it is first asked
 * for. Entries are looked up by kernel: defaultEntry makes a new one, and fit repairs a stored
 * one. Both give an entry its parameters in the order of the definition's controls, so that order
 * must agree with what the operators read.
 */
#include "postprocessing/operator_catalogue.h"

#include "core/drawing/colour_wheel.h"
#include "postprocessing/spline_presets.h"

#include <algorithm>
#include <cmath>
#include <iostream>
#include <QCoreApplication>
#include <QFile>
#include <QXmlStreamReader>

namespace {

constexpr int newestVersion = 3; // later definitions are not offered yet

// An element's attributes as they are written. (A document type would add its defaults.)
class Attributes
{
public:
    explicit Attributes(const QXmlStreamReader& xml) : m_All(xml.attributes()) {}

    QString text(const char* name) const
    {
        // A missing attribute gives an empty text, which the methods below turn into 0 or off.
        for (const QXmlStreamAttribute& attribute : m_All)
            if (attribute.name() == QLatin1String(name) && !attribute.isDefault())
                return attribute.value().toString();
        return {};
    }
    QString translated(const char* name) const
    {
        // The text in the file is itself the key of the translation, so changing a word there
        // loses its translations.
        const QString source = text(name);
        return source.isEmpty() ? source
                                : QCoreApplication::translate("PPOperators.xml", source.toUtf8().constData());
    }
    bool isOn(const char* name) const { return text(name) == "1"; }
    int number(const char* name) const { return text(name).toInt(); }
    float fraction(const char* name) const
    {
        // Text that is no number becomes 0, and 1.5 becomes 1. The comparison is false for NaN,
        // which therefore ends as 0 too.
        const float value = text(name).toFloat();
        return value > 0 ? std::min(value, 1.0f) : 0.0f;
    }
    // Asked for operators and for controls. An operator that fails is skipped by read; a control
    // is kept and merely not shown.
    bool isOffered() const { return isOn("visible") && number("version") <= newestVersion; }

private:
    const QXmlStreamAttributes m_All;
};

int typeOf(const QString& word)
{
    // The position of a word is its type, so this order must match the values of the enumeration.
    const QStringList words = {"tonemapping", "enhance", "geometry", "exposure", "color", "smooth", "artwork"};
    const qsizetype type = words.indexOf(word);
    return type < 0 ? int(UnknownOperatorType) : int(type);
}

// The slider stands on whole numbers; the entry starts where the slider does.
float sliderStart(int minimum, int maximum, float fraction)
{
    // As double, the difference can't overflow. From 0 to 10 a fraction of 0.25 falls on 2.5, is
    // rounded to 3 and becomes 0.3. An empty or reversed range gives 0.
    const double width = double(maximum) - minimum;
    return width > 0 ? float(std::round(width * fraction) / width) : 0;
}

// False for an element that is no control.
bool readControl(const QString& element, const Attributes& attributes, OperatorControl& control)
{
    auto& start = control.initial.pfValues;
    if (element == "slider") {
        control.kind = SliderParameter;
        control.minimum = attributes.number("min");
        control.maximum = attributes.number("max");
        control.grating = attributes.number("grating");
        control.lowText = attributes.translated("low");
        control.highText = attributes.translated("high");
        control.unit = attributes.text("unit");
        control.gradient = attributes.translated("style");
        control.isRadius = attributes.isOn("isradius");
        control.hasTexture = attributes.isOn("hastexture");
        // Needs the minimum and maximum read above.
        start[0] = sliderStart(control.minimum, control.maximum, attributes.fraction("default"));
    } else if (element == "position") {
        control.kind = PositionParameter;
        control.marker = attributes.number("type");
        start[0] = attributes.fraction("x");
        start[1] = attributes.fraction("y");
    } else if (element == "line") {
        control.kind = LineParameter;
        constexpr const char* names[] = {"x1", "y1", "x2", "y2"};
        std::ranges::transform(names, start.begin(), [&](const char* name) { return attributes.fraction(name); });
    } else if (element == "spline") {
        control.kind = CurveParameter;
        control.curveCategory = attributes.number("category");
        control.curvePreset = attributes.number("default");
        control.curveColour = attributes.number("color");
        // The copy doesn't check lengths, so a preset may not hold more values than a parameter
        // has room for.
        std::ranges::copy(splinePreset(control.curveCategory, control.curvePreset), start.begin());
    } else if (element == "color") {
        control.kind = ColourParameter;
        // A colour is kept in two forms: red, green and blue in values 2 to 4, and its place on
        // the wheel in 0 and 1, calculated from them.
        start[2] = attributes.fraction("r");
        start[3] = attributes.fraction("g");
        start[4] = attributes.fraction("b");
        MP_UI_rgbToWheel(start[2], start[3], start[4], &start[0], &start[1]);
    } else if (element == "combo") {
        control.kind = BlendParameter;
        // Value 0 is the mode, and value 1 starts at the upper end of the range that bounded
        // allows it.
        start[1] = 100;
    } else if (element == "geometry")
        control.kind = GeometryParameter;
    else
        return false;
    // The entry carries the kind as well, because fit matches stored parameters to controls by it.
    control.initial.eType = control.kind;
    control.shown = attributes.isOffered();
    control.name = attributes.translated("name");
    control.toolTip = attributes.translated("tooltip");
    return true;
}

OperatorDefinition readOperator(QXmlStreamReader& xml)
{
    // Taken before the loop, since the reader then moves on to the elements inside.
    const Attributes attributes(xml);
    OperatorDefinition definition;
    definition.kernel = attributes.text("kernel");
    definition.name = attributes.translated("name");
    definition.typeName = attributes.text("type");
    definition.type = typeOf(definition.typeName);
    definition.version = attributes.number("version");
    definition.panorama = attributes.isOn("pano");
    definition.precalcSmooth = attributes.number("precalcSmooth");
    definition.readBWPoint = attributes.isOn("readBWpoint");
    definition.calcBW = attributes.isOn("calcBW");
    definition.calcGradation = attributes.isOn("calcGradation");
    while (xml.readNextStartElement()) {
        OperatorControl control;
        if (readControl(xml.name().toString(), Attributes(xml), control))
            definition.controls.push_back(std::move(control));
        // readControl looks at the start tag alone. Without this step the next call would meet the
        // end tag of the control and finish the loop too early.
        xml.skipCurrentElement();
    }
    // Operators read their controls in this order, however the file mixes them.
    constexpr int place[ParameterKinds] = {0, 1, 3, 4, 2, 5, 6};
    // The array is indexed by kind: kind 4 moves up to place 2, and kinds 2 and 3 go behind it.
    // The sort must be stable, because controls of one kind are told apart just by their order.
    std::ranges::stable_sort(definition.controls, {}, [&](const OperatorControl& c) { return place[c.kind]; });
    return definition;
}

// Keeps a stored value in the range that operators expect.
SPPParameter bounded(SPPParameter parameter)
{
    constexpr float modes = 42, directions = 2;
    auto& values = parameter.pfValues;
    // For blending, value 0 may reach 42 and the others 100. In a geometry, values 0, 8, 16 and so
    // on may reach 2. Everything else ends at 1, so a slider stored as 2.5 comes back as 1.
    for (size_t i = 0; i < values.size(); ++i) {
        float most = 1;
        if (parameter.eType == BlendParameter)
            most = i == 0 ? modes : 100;
        else if (parameter.eType == GeometryParameter && i % 8 == 0)
            most = directions;
        values[i] = values[i] > 0 ? std::min(values[i], most) : 0;
    }
    return parameter;
}

} // namespace

const OperatorCatalogue& OperatorCatalogue::instance()
{
    static const OperatorCatalogue catalogue = [] {
        OperatorCatalogue own;
        QFile file(":/operators/PPOperators.xml");
        file.open(QIODevice::ReadOnly);
        own.read(file, "PPOperators.xml");
        return own;
    }();
    return catalogue;
}

void OperatorCatalogue::read(QIODevice& document, const QString& name)
{
    QXmlStreamReader xml(&document);
    // Enters the root element, whatever its name; the loop then walks through its children.
    xml.readNextStartElement();
    while (xml.readNextStartElement()) {
        const Attributes attributes(xml);
        // The first definition of a kernel wins. A later one is skipped, even if it is written
        // with other capitals.
        if (xml.name() != u"operator" || !attributes.isOffered() || find(attributes.text("kernel"))) {
            xml.skipCurrentElement();
            continue;
        }
        OperatorDefinition definition = readOperator(xml);
        // The operator was cut off by the error and may lack controls, so it is dropped. Those
        // read before it stay.
        if (xml.hasError())
            break;
        // An entry has a limited number of parameters. An operator beyond it is left out as a
        // whole, since one with some controls missing would read wrong values.
        if (definition.controls.size() > MP_MAX_PARAMETER)
            std::cout << qPrintable(definition.kernel) << " has too many controls" << std::endl;
        else
            m_Definitions.push_back(std::move(definition));
    }
    // Both a break and a reader that gives up in the loop condition arrive here, so one message
    // covers them.
    if (xml.hasError())
        std::cout << "ERROR in " << qPrintable(name) << ": " << qPrintable(xml.errorString()) << " at line "
                  << xml.lineNumber() << " column " << xml.columnNumber() << std::endl;
}

const OperatorDefinition* OperatorCatalogue::find(const QString& kernel) const
{
    const auto found = std::ranges::find_if(m_Definitions, [&](const OperatorDefinition& definition) {
        return definition.kernel.compare(kernel, Qt::CaseInsensitive) == 0;
    });
    // Points into the catalogue's own list, so it must not outlive the catalogue.
    return found == m_Definitions.end() ? nullptr : &*found;
}

SPPOperator OperatorCatalogue::defaultEntry(const QString& kernel) const
{
    SPPOperator entry;
    // An unknown kernel leaves the entry as it was constructed. For a known one, fit finds no
    // stored parameters and gives every control its initial value.
    if (const OperatorDefinition* definition = find(kernel)) {
        entry.sKernel = kernel;
        entry.iprecalcSmooth = definition->precalcSmooth;
        entry.bReadBWPoint = definition->readBWPoint;
        entry.bCalcBW = definition->calcBW;
        entry.bCalcGradation = definition->calcGradation;
        fit(entry);
    }
    return entry;
}

bool OperatorCatalogue::fit(SPPOperator& entry) const
{
    const OperatorDefinition* definition = find(entry.sKernel);
    if (!definition)
        return false;
    // The stored spelling and name give way to those of the definition, so the name follows the
    // current language.
    entry.sKernel = definition->kernel;
    entry.sName = definition->name;
    entry.eType = definition->type;

    std::vector<SPPParameter> stored = std::move(entry.vParameters);
    entry.vParameters.clear();
    for (const OperatorControl& control : definition->controls) {
        // Takes the first stored parameter of the same kind and removes it, so that none is used
        // twice. If the definition has two sliders and a colour, and the entry one slider and a
        // colour, the first slider and the colour keep their values and the second slider starts
        // fresh. What is left over is dropped.
        const auto next = std::ranges::find(stored, int(control.kind), &SPPParameter::eType);
        entry.vParameters.push_back(next == stored.end() ? control.initial : bounded(*next));
        if (next != stored.end())
            stored.erase(next);
    }
    return true;
}
