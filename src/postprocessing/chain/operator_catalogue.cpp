/*
 * Collects operator definitions and brings chain entries into their shape. The shared catalogue
 * reads the program's own document at its first use; extendInstance() adds those of the addons
 * that suit a registered operator. Kernels are compared without regard to case, and the first
 * definition of one stays. defaultEntry() and fit() then give an entry one parameter per control
 * in the definition's order, on which setRows() relies when it fills the operator's rows.
 */
#include "postprocessing/chain/operator_catalogue.h"

#include "core/geometry_shape.h"
#include "core/log.h"
#include "core/operator_registry.h"
#include "core/texture_table.h"
#include "postprocessing/chain/addons.h"
#include "postprocessing/chain/definition_reader.h"

#include <algorithm>
#include <cmath>
#include <limits>
#include <optional>
#include <QFile>
#include <QFileInfo>

namespace {

int typeOf(const QString& word)
{
    // The place in this list becomes the OperatorType, so the words must stay in the order of that
    // enumeration.
    const QStringList words = {"tonemapping", "enhance", "geometry", "exposure", "color", "smooth", "artwork"};
    const qsizetype type = words.indexOf(word);
    return type < 0 ? int(UnknownOperatorType) : int(type);
}

// Null: no chain could work with it. The log says why.
std::optional<OperatorDefinition> readOperator(DefinitionReader& xml)
{
    OperatorDefinition definition;
    definition.kernel = xml.text("kernel");
    definition.name = xml.translated("name");
    definition.typeName = xml.text("type");
    definition.type = typeOf(definition.typeName);
    definition.version = xml.number("version");
    definition.panorama = xml.isOn("pano");
    definition.precalcSmooth = xml.number("precalcSmooth");
    definition.readBWPoint = xml.isOn("readBWpoint");
    definition.calcBW = xml.isOn("calcBW");
    definition.calcGradation = xml.isOn("calcGradation");
    const char* fault = nullptr;
    // Goes on after a fault, so that the reader stands behind the whole operator at the end and
    // the next one can be read. Elements of an unknown kind are passed over.
    while (xml.readNextStartElement()) {
        OperatorControl control;
        if (!xml.hasSoundNumbers())
            fault = "has a control with impossible numbers";
        else if (xml.readControl(xml.name().toString(), control))
            definition.controls.push_back(std::move(control));
        xml.skipCurrentElement();
    }
    // setRows() copies no more rows than this, so further controls would never reach the operator.
    if (definition.controls.size() > MP_MAX_PARAMETER)
        fault = "has too many controls";
    if (fault) {
        logLine("%s %s", qPrintable(definition.kernel), fault);
        return {};
    }
    // Operators read their controls in this order, however the file mixes them.
    constexpr ParameterKind order[] = {SliderParameter, PositionParameter, LineParameter,    CurveParameter,
                                       ColourParameter, BlendParameter,    GeometryParameter};
    // The key is the kind's place in the list above. Being stable, the sort keeps the file's order
    // within a kind: curve, slider A, slider B becomes slider A, slider B, curve.
    std::ranges::stable_sort(definition.controls, {}, [&](const OperatorControl& control) {
        return std::ranges::find(order, control.kind);
    });
    return definition;
}

std::pair<float, float> rangeOf(ParameterKind kind, size_t value)
{
    if (kind == BlendParameter)
        return {0, value == 0 ? 42 : 100}; // the last mode, and fully opaque
    if (kind != GeometryParameter)
        return {0, 1};
    // The shapes lie one after another, so the remainder tells which value of its shape this is:
    // with 8 values a shape, 19 is value 3 of the third one.
    switch (value % ValuesOfShape) {
    case ShapeKind:
        return {0, 2};
    case ShapeHalfWidth:
    case ShapeHalfHeight:
        return {0, farthestShape};
    case ShapeX:
    case ShapeY:
        return {-farthestShape, farthestShape};
    default:
        return {0, 1};
    }
}

// Keeps a stored parameter to the values that its kind has, and those in the range that operators expect.
SPPParameter bounded(SPPParameter parameter)
{
    // The kind serves as an index into the table of counts, so it must be a valid one. fit() sees
    // to that by passing only parameters whose kind equals that of a control.
    const auto kind = ParameterKind(parameter.eType);
    auto& values = parameter.pfValues;
    std::fill(values.begin() + valueCount(kind), values.end(), 0.f);
    for (size_t i = 0; i < values.size(); ++i) {
        const auto [least, most] = rangeOf(kind, i);
        // clamp would let a NaN through, so it becomes 0 first. An infinite value is cut to the
        // nearest limit, but in a shape it becomes 0 as well.
        const bool isNumber = kind == GeometryParameter ? std::isfinite(values[i]) : !std::isnan(values[i]);
        values[i] = isNumber ? std::clamp(values[i], least, most) : 0;
    }
    return parameter;
}

// Only for these are files looked for.
void wantTexturesOf(const OperatorDefinition& definition)
{
    for (const OperatorControl& control : definition.controls)
        if (control.hasTexture)
            for (int slot = std::max(control.minimum, 0); slot <= std::min(control.maximum, textureSlotCount - 1);
                 ++slot)
                MP_UI_SetTextureRequested(slot, 1);
}

// Else it would do nothing, or take a slider for its blend mode. The log says why not.
bool suitsItsOperator(const OperatorDefinition& definition)
{
    // The record names the row of the geometry control, and the blend control must be right before
    // it. With geometry in row 5, row 4 has to be a blend and row 3 must not be one. Rows outside
    // the definition count as not matching.
    const OperatorRecord* const record = findOperator(definition.kernel.toStdString());
    const auto isInRow = [&](int row, ParameterKind kind) {
        return row >= 0 && row < int(definition.controls.size()) && definition.controls[size_t(row)].kind == kind;
    };
    if (!record || !record->routine)
        logLine("%s is not an operator of this program", qPrintable(definition.kernel));
    else if (!isInRow(record->geometry, GeometryParameter) || !isInRow(record->geometry - 1, BlendParameter) ||
             isInRow(record->geometry - 2, BlendParameter))
        logLine("%s has other controls than its operator reads", qPrintable(definition.kernel));
    else
        return true;
    return false;
}

constexpr char ownDefinitions[] = ":/operators/PPOperators.xml";

OperatorCatalogue& programsCatalogue()
{
    // Filled once, at the first call, even if several threads make it at the same time.
    static OperatorCatalogue catalogue = [] {
        OperatorCatalogue own;
        QFile file(ownDefinitions);
        file.open(QIODevice::ReadOnly);
        own.read(file, "PPOperators.xml");
        return own;
    }();
    return catalogue;
}

} // namespace

const OperatorCatalogue& OperatorCatalogue::instance()
{
    return programsCatalogue();
}

void OperatorCatalogue::extendInstance(const Addons& addons)
{
    // Changes the very object that instance() hands out, and without a lock, so it has to be done
    // before other threads read the catalogue.
    programsCatalogue().read(addons);
}

QString OperatorCatalogue::nameOfMissing(const QString& kernel)
{
    QFile file(ownDefinitions);
    file.open(QIODevice::ReadOnly);
    // With the highest possible version, this also finds operators that read() leaves out as too
    // new. If there is no match, the kernel itself serves as the name.
    DefinitionReader xml(file, "PPOperators.xml", std::numeric_limits<int>::max());
    for (; xml.readNextOperator(); xml.skipCurrentElement())
        if (xml.text("kernel").compare(kernel, Qt::CaseInsensitive) == 0)
            return xml.translated("name");
    return kernel;
}

void OperatorCatalogue::read(QIODevice& document, const QString& name)
{
    // The program's own definitions are taken without comparing them with the operator registry.
    read(document, name, [](const OperatorDefinition&) { return true; });
}

void OperatorCatalogue::read(const Addons& addons)
{
    for (const QString& path : addons.definitionPaths())
        if (QFile file(path); QFileInfo(file).isFile() && // a pipe would never end
                              file.open(QIODevice::ReadOnly) && read(file, path, suitsItsOperator))
            logLine("Addon XML %s successful", qUtf8Printable(path));
}

bool OperatorCatalogue::read(QIODevice& document, const QString& name, bool (*accepts)(const OperatorDefinition&))
{
    constexpr int newestVersion = 3;
    DefinitionReader xml(document, "PPOperators.xml", newestVersion);
    while (xml.readNextOperator()) {
        // An addon therefore cannot replace an operator that is already known. The skipped element
        // must still be read to its end.
        if (find(xml.text("kernel"))) {
            xml.skipCurrentElement();
            continue;
        }
        std::optional<OperatorDefinition> definition = readOperator(xml);
        // Checked before the definition is kept, as an error may have cut it short. Those read
        // earlier from the same document stay.
        if (xml.hasError())
            break;
        if (definition && accepts(*definition)) {
            wantTexturesOf(*definition);
            m_Definitions.push_back(std::move(*definition));
        }
    }
    xml.reportError(name);
    return !xml.hasError();
}

const OperatorDefinition* OperatorCatalogue::find(const QString& kernel) const
{
    const auto found = std::ranges::find_if(m_Definitions, [&](const OperatorDefinition& definition) {
        return definition.kernel.compare(kernel, Qt::CaseInsensitive) == 0;
    });
    return found == m_Definitions.end() ? nullptr : &*found;
}

// An unknown kernel gives an entry whose kernel is empty. Otherwise fit() finds no stored
// parameters and fills in each control's initial values.
SPPOperator OperatorCatalogue::defaultEntry(const QString& kernel) const
{
    SPPOperator entry;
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

// Updates a stored entry to the present definition, with the kernel in its spelling. False means
// that the kernel is unknown and the entry unchanged.
bool OperatorCatalogue::fit(SPPOperator& entry) const
{
    const OperatorDefinition* definition = find(entry.sKernel);
    if (!definition)
        return false;
    entry.sKernel = definition->kernel;
    entry.sName = definition->name;
    entry.eType = definition->type;

    std::vector<SPPParameter> stored = std::move(entry.vParameters);
    entry.vParameters.clear();
    for (const OperatorControl& control : definition->controls) {
        // Takes the first stored parameter of the control's kind and then removes it, so the
        // second slider gets the second stored one. If two sliders are stored and three defined,
        // the third starts at its initial value; stored ones left over are dropped.
        const auto next = std::ranges::find(stored, int(control.kind), &SPPParameter::eType);
        entry.vParameters.push_back(next == stored.end() ? control.initial : bounded(*next));
        if (next != stored.end())
            stored.erase(next);
    }
    return true;
}
