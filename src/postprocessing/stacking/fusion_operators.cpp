/*
 * Reads the stacking operators and their sliders from an XML definition, holds the table of
 * presets and turns a preset into a kernel and its parameters. A preset names its operator by
 * position in fusionOperators(), so definition and table must keep the same order. kernelOf() and
 * parametersOf() look the operator up there and need no dock.
 */
#include "postprocessing/stacking/fusion_operators.h"

#include "core/log.h"
#include "model/series/series_snapshot.h"
#include "postprocessing/chain/definition_reader.h"
#include "ui/kit/ranged_values.h"
#include "ui/program_version.h"

#include <algorithm>
#include <QCoreApplication>
#include <QFile>

namespace {

// Counts every child element, including those that give no slider, because the count is the
// parameter's row. If the second of three elements is hidden, the third still gets row 2.
FusionOperator readOperator(DefinitionReader& xml)
{
    constexpr int rows = int(std::tuple_size_v<FusionParameters>);
    FusionOperator fusion{xml.text("kernel"), xml.translated("name"), {}};
    int count = 0;
    for (; xml.readNextStartElement(); ++count) {
        FusionControl control;
        control.row = count;
        control.order = xml.number("order");
        if (xml.readControl(xml.text("type"), control) && control.kind == SliderParameter && control.shown)
            fusion.controls.push_back(std::move(control));
        xml.skipCurrentElement();
    }
    if (count > rows)
        logLine("%s: only the first %d parameters count", qPrintable(fusion.kernel), rows);
    // Waits until the loop is done, since the valid orders depend on the final count: with three
    // elements, 0 to 2 pass and 3 or -1 removes the slider. Rows beyond the block must go because
    // the row is used as an index into it.
    std::erase_if(fusion.controls, [&](const FusionControl& control) {
        return control.row >= rows || control.order < 0 || control.order >= count;
    });
    // Stable, so controls with equal order keep their sequence from the definition.
    std::ranges::stable_sort(fusion.controls, {}, &FusionControl::order);
    return fusion;
}

} // namespace

FusionOperators readFusionOperators(QIODevice& document)
{
    FusionOperators operators;
    DefinitionReader xml(document, "HDROperators.xml", ProgramVersion::number);
    while (xml.readNextOperator())
        operators.push_back(readOperator(xml));
    xml.reportError("HDROperators.xml");
    return xml.hasError() ? FusionOperators() : operators;
}

// Read once, at the first call; later calls return the same list.
const FusionOperators& fusionOperators()
{
    static const FusionOperators operators = [] {
        QFile file(":/operators/HDROperators.xml");
        file.open(QIODevice::ReadOnly);
        return readFusionOperators(file);
    }();
    return operators;
}

// The five values belong to parameter rows 0 to 4, the last being the smoothing. Projects store an
// entry's index, and defaultFusionPreset 2 means the entry with row 1 and smoothing 0.25, so new
// entries belong at the end.
const std::vector<FusionPreset>& fusionPresets()
{
    // clang-format off
    static const std::vector<FusionPreset> presets = {
        {"HDR Preset custom",                    -1, {}},
        {"HDR Preset Durchschintt",               0, {0.01f, 0, 0, 0, 0}},
        {"HDR Preset FocusStackMCE scharf",       1, {0.75f, 0, 0, 0, 0.25f}},
        {"HDR Preset FocusStackMCE weich",        1, {0.75f, 0, 0, 0, 0.5f}},
        {"HDR Preset FocusStackMCE sehr weich",   1, {0.75f, 0, 0, 0, 1}},
        {"HDR Preset FocusStackMSE scharf",       2, {0.75f, 0, 0, 0, 0.25f}},
        {"HDR Preset FocusStackMSE weich",        2, {0.75f, 0, 0, 0, 0.5f}},
        {"HDR Preset FocusStackMSE sehr weich",   2, {0.75f, 0, 0, 0, 1}},
        {"HDR Preset FocusStackPMSE scharf",      3, {0.5f, 0.5f, 0, 0, 0.25f}},
        {"HDR Preset FocusStackPMSE weich",       3, {0.5f, 0.5f, 0, 0, 0.5f}},
        {"HDR Preset FocusStackPMSE sehr weich",  3, {0.5f, 0.5f, 0, 0, 1}},
        {"HDR Preset FocusStackPMCE scharf",      4, {0.5f, 0.5f, 0, 0, 0.25f}},
        {"HDR Preset FocusStackPMCE weich",       4, {0.5f, 0.5f, 0, 0, 0.5f}},
        {"HDR Preset FocusStackPMCE sehr weich",  4, {0.5f, 0.5f, 0, 0, 1}},
        {"HDR Preset FocusStackRGB scharf",       5, {0.75f, 0, 0, 0, 0.25f}},
        {"HDR Preset FocusStackRGB weich",        5, {0.75f, 0, 0, 0, 0.5f}},
        {"HDR Preset FocusStackRGB sehr weich",   5, {0.75f, 0, 0, 0, 1}},
        {"HDR Preset FocusStackVar scharf",       6, {0.75f, 0, 0, 0, 0.25f}},
        {"HDR Preset FocusStackVar weich",        6, {0.75f, 0, 0, 0, 0.5f}},
        {"HDR Preset FocusStackVar sehr weich",   6, {0.75f, 0, 0, 0, 1}},
        {"HDR Preset FocusStackLin scharf",       7, {0.75f, 0, 0, 0, 0.25f}},
        {"HDR Preset FocusStackLin weich",        7, {0.75f, 0, 0, 0, 0.5f}},
        {"HDR Preset FocusStackLin sehr weich",   7, {0.75f, 0, 0, 0, 1}},
        {"HDR Preset FocusStackLum scharf",       8, {0.75f, 0, 0, 0, 0.25f}},
        {"HDR Preset FocusStackLum weich",        8, {0.75f, 0, 0, 0, 0.5f}},
        {"HDR Preset FocusStackLum sehr weich",   8, {0.75f, 0, 0, 0, 1}},
    };
    // clang-format on
    return presets;
}

// Keeps the table's order, so an index into the names also suits applyPreset().
QStringList fusionPresetNames()
{
    QStringList names;
    for (const FusionPreset& preset : fusionPresets())
        names << QCoreApplication::translate("HDROperatorDockWidget", preset.text);
    return names;
}

// at() throws for the custom preset, whose row -1 turns into a huge index.
QString kernelOf(const FusionPreset& preset)
{
    return fusionOperators().at(size_t(preset.row)).kernel;
}

FusionParameters parametersOf(const FusionPreset& preset)
{
    FusionParameters parameters{};
    for (const FusionControl& control : fusionOperators().at(size_t(preset.row)).controls) {
        const auto row = size_t(control.row);
        // Rows beyond the five preset values start from the control's initial value.
        const float position = row < preset.values.size() ? preset.values[row] : control.initial.pfValues[0];
        // The detour through a whole number yields a position that the slider can take: on a
        // control from 0 to 10, 0.25 first becomes a whole value and then that value's position.
        const int value = valueAt(control.minimum, control.maximum, position);
        parameters[row][0] = relativeValue(control.minimum, control.maximum, value);
    }
    return parameters;
}
