// A chain as an INI file: its names at the top, a group for each operator and in it one for each parameter. Values
// are whole thousandths, without the zeros at the end. Beside each stands the exact number, which older files lack.

#include "core/log.h"
#include "postprocessing/chain/chain.h"
#include "postprocessing/chain/operator_catalogue.h"
#include "ui/program_version.h"
#include "ui/settings_file.h"

#include <algorithm>
#include <cmath>
#include <QFileInfo>
#include <QSettings>

namespace {

// Far more than anybody lays over one another. A stranger's file may name so many that the program would hang.
constexpr qint64 largestFile = 4 << 20;
// Compared with the number of all groups at the top of the file, so 500 still pass and 501 make it
// unreadable.
constexpr int mostOperators = 500;

// Six digits with leading zeros, Operator_000000 for the first. Reading looks for exactly these
// names, so both directions have to share this function.
QString operatorGroup(size_t i)
{
    return QStringLiteral("Operator_%1").arg(i, 6, 10, QLatin1Char('0'));
}

QString parameterGroup(size_t i)
{
    return QStringLiteral("Parameter_%1").arg(i);
}

// The small addition brings back positions like 0.29, which a float holds as 0.28999999.
unsigned thousandths(float value)
{
    // 0.29 scales to about 289.99999, which the cast alone would cut to 289; with the addition it
    // gives 290. Negative values and those below roughly a thousandth give 0, and large ones stop
    // at the greatest 32-bit number.
    const double scaled = double(value) * 1000 + 0.01;
    return scaled >= 1 ? unsigned(std::min(scaled, 4294967295.0)) : 0;
}

void writeParameter(QSettings& file, const SPPParameter& parameter)
{
    const auto& values = parameter.pfValues;
    const auto isUsed = [](float value) { return value != 0; };
    // One past the last value that isn't zero: for 0.5, 0, 0.25 and then zeros the length is 3.
    // Only the first and the third are written, and the gap reads back as 0. If all are zero, the
    // length is 0.
    const auto end = std::find_if(values.rbegin(), values.rend(), isUsed).base();
    file.setValue("eType", parameter.eType);
    file.beginWriteArray("pfValues", int(end - values.begin()));
    for (auto value = values.begin(); value != end; ++value)
        if (isUsed(*value)) {
            file.setArrayIndex(int(value - values.begin()));
            file.setValue("uiValue", thousandths(*value));
            // Nine significant digits are enough to restore a float exactly.
            file.setValue("fValue", QString::number(*value, 'g', 9));
        }
    file.endArray();
}

SPPParameter readParameter(QSettings& file)
{
    SPPParameter parameter;
    parameter.eType = file.value("eType").toInt();
    auto& values = parameter.pfValues;
    // The length comes from the file, so it is limited to what the array holds; values past it
    // keep their initial state.
    const int count = std::clamp(file.beginReadArray("pfValues"), 0, int(values.size()));
    for (int i = 0; i < count; ++i) {
        file.setArrayIndex(i);
        const unsigned stored = file.value("uiValue").toUInt();
        const std::optional<float> exact = floatIn(file.value("fValue"));
        // The exact number counts only while it still matches the thousandths, so an edit of
        // uiValue alone takes effect: 0.12345 beside 123 is kept, but beside 200 the value becomes
        // 0.2. A negative number is stored beside 0, agrees with it and survives.
        const bool agrees = exact && thousandths(*exact) == stored;
        values[size_t(i)] = agrees ? *exact : float(stored) * 0.001f;
    }
    file.endArray();
    return parameter;
}

void writeEntry(QSettings& file, const SPPOperator& entry)
{
    file.setValue("Kernel", entry.sKernel);
    file.setValue("eType", entry.eType);
    file.setValue("bActive", entry.bActive);
    file.setValue("iprecalcSmooth", entry.iprecalcSmooth);
    file.setValue("bReadBWPoint", entry.bReadBWPoint);
    file.setValue("bCalcBW", entry.bCalcBW);
    file.setValue("bCalcGradation", entry.bCalcGradation);
    for (size_t i = 0; i < entry.vParameters.size(); ++i) {
        file.beginGroup(parameterGroup(i));
        writeParameter(file, entry.vParameters[i]);
        file.endGroup();
    }
}

// The operator's eType is written but not read here. The entry is raw until OperatorCatalogue::fit
// has matched its parameters with the definition.
SPPOperator readEntry(QSettings& file)
{
    SPPOperator entry;
    entry.sKernel = file.value("Kernel").toString();
    entry.bActive = file.value("bActive").toBool();
    entry.iprecalcSmooth = file.value("iprecalcSmooth").toInt();
    entry.bReadBWPoint = file.value("bReadBWPoint").toBool();
    entry.bCalcBW = file.value("bCalcBW").toBool();
    entry.bCalcGradation = file.value("bCalcGradation").toBool();
    const QStringList groups = file.childGroups();
    // Parameters are read in number order up to the first gap: with Parameter_0 and Parameter_2
    // only the first is taken.
    for (size_t i = 0; i < MP_MAX_PARAMETER && groups.contains(parameterGroup(i)); ++i) {
        file.beginGroup(parameterGroup(i));
        entry.vParameters.push_back(readParameter(file));
        file.endGroup();
    }
    if (std::ranges::count(entry.vParameters, int(GeometryParameter), &SPPParameter::eType) ==
        0) // by the catalogue
        logLine("%s - added missing eGEO Param", qPrintable(entry.sKernel));
    return entry;
}

} // namespace

PresetReading CPostProcessing::readPreset()
{
    return read(m_sFilePath, false);
}

PresetReading CPostProcessing::appendFromFile(const QString& path)
{
    return read(path, true);
}

// Shared by loading and appending. The names and operators stay untouched until the file has
// passed the checks, so an unreadable one leaves the former chain as it was.
PresetReading CPostProcessing::read(const QString& path, bool append)
{
    PresetReading result;
    if (const QFileInfo info(path); !info.isFile() || info.size() > largestFile)
        return result;
    QSettings file = outsideSettings(path);
    const QStringList keys = file.childKeys();
    const QStringList groups = file.childGroups();
    // A file without any key or group counts as unreadable too, because QSettings reports no error
    // for an empty one.
    result.readable = file.status() == QSettings::NoError && !(keys.isEmpty() && groups.isEmpty()) &&
                      groups.size() <= mostOperators;
    if (!result.readable)
        return result;

    if (!append) {
        m_vOperators.clear();
        m_iTimeStamp = file.value("TimeStamp").toInt();
        m_sDisplayName = file.value("DisplayName").toString();
        m_sCategory = file.value("Category").toString();
        // Finds the tag in whatever letter case the key is written and reads it by that spelling.
        // Without such a key the tag is cleared.
        const auto tag = std::ranges::find_if(
            keys, [](const QString& key) { return key.compare("SearchTag", Qt::CaseInsensitive) == 0; });
        m_sSearchTag = tag == keys.end() ? QString() : file.value(*tag).toString();
    }
    // Stops at the first missing number. An unknown operator is left out and reported by its
    // kernel, while the rest is still loaded and the result stays readable.
    for (size_t i = 0; groups.contains(operatorGroup(i)); ++i) {
        file.beginGroup(operatorGroup(i));
        SPPOperator entry = readEntry(file);
        file.endGroup();
        if (OperatorCatalogue::instance().fit(entry))
            m_vOperators.push_back(std::move(entry));
        else {
            logLine("Missing Effect: %s", qPrintable(entry.sKernel));
            result.missingEffects << entry.sKernel;
        }
    }
    return result;
}

bool CPostProcessing::writePreset(bool newStamp) const
{
    return writeToFile(m_sFilePath, newStamp);
}

bool CPostProcessing::writeToFile(const QString& path, bool newStamp) const
{
    if (path.isEmpty())
        return false;
    // With newStamp, a chain of another category is written as the user's own, with the current
    // time. One already in the user's category keeps its stamp. Only the file gets the new values;
    // this object is const and keeps its own.
    const bool becomesUsers = newStamp && m_sCategory != userCategory;
    return writeSettingsFile(path, [&](QSettings& file) {
        file.setValue("TimeStamp", becomesUsers ? currentTimeStamp() : m_iTimeStamp);
        file.setValue("DisplayName",
                      becomesUsers ? getDisplayName() : m_sDisplayName); // the user's isn't translated
        file.setValue("Category", becomesUsers ? QString(userCategory) : m_sCategory);
        file.setValue("SearchTag", m_sSearchTag);
        file.setValue("VersionMajor", ProgramVersion::major);
        file.setValue("VersionMinor", ProgramVersion::minor);
        file.setValue("VersionBuild", ProgramVersion::build);
        file.setValue("VersionFamily", fileFamily);
        for (size_t i = 0; i < m_vOperators.size(); ++i) {
            file.beginGroup(operatorGroup(i));
            writeEntry(file, m_vOperators[i]);
            file.endGroup();
        }
    });
}
