// Writes the looks that come with the program as preset files.
//
//   make_presets looks.txt FOLDER
//
// An operator or a control that the program doesn't have stops the build: the message names the line.

#include "core/drawing/colour_wheel.h"
#include "postprocessing/chain/chain.h"
#include "postprocessing/chain/operator_catalogue.h"
#include "ui/kit/ranged_values.h"

#include <algorithm>
#include <cstdio>
#include <QColor>
#include <QCoreApplication>
#include <QDir>
#include <QRegularExpression>

namespace {

constexpr int timeStamp = 1767225600; // fixed: the same looks give the same files

// False: not a value of this control.
bool setControl(const OperatorControl& control, const QString& text, SPPParameter& parameter)
{
    // What the values hold depends on the kind: a slider uses 0 for its relative value, the blend
    // control 1 for its percentage as it stands, a position 0 and 1 for fractions, a colour all of
    // 0 to 4. Values that aren't set here keep what the default entry gave them.
    auto& values = parameter.pfValues;
    bool isNumber;
    // Whole numbers only: "12.5" leaves isNumber false and is refused for sliders and the blend
    // control. A position such as "25 75" becomes .25 and .75; a second space between them would
    // make three parts, which is refused too.
    const int number = text.toInt(&isNumber);
    if (control.kind == SliderParameter && isNumber && inRange(number, control.minimum, control.maximum))
        values[0] = relativeValue(control.minimum, control.maximum, number);
    else if (control.kind == BlendParameter && isNumber && inRange(number, 0, 100))
        values[1] = float(number);
    else if (const QStringList point = text.split(' '); control.kind == PositionParameter && point.size() == 2)
        std::ranges::transform(point, values.begin(),
                               [](const QString& percent) { return percent.toFloat() / 100; });
    else if (const QColor colour(text); control.kind == ColourParameter && colour.isValid()) {
        // Red, green and blue must be set before the call below, which is handed them and the
        // addresses of the first two values for the place on the wheel.
        values[2] = float(colour.redF());
        values[3] = float(colour.greenF());
        values[4] = float(colour.blueF());
        MP_UI_rgbToWheel(values[2], values[3], values[4], &values[0], &values[1]);
    } else
        return false;
    return true;
}

// Reads the table line by line and builds one look at a time in m_Chain. A head line saves the
// look before it and starts the next; the lines that follow add operators to it.
class Looks
{
public:
    Looks(const QString& table, const QString& folder) : m_sTable(table), m_Folder(folder) {}

    void write()
    {
        QFile table(m_sTable);
        if (!table.open(QIODevice::ReadOnly))
            fail("cannot be read");
        if (!m_Folder.mkpath("."))
            fail("no folder " + m_Folder.path());
        // Removes the presets of an earlier run, so that a look taken out of the table disappears
        // from the folder as well. The table has been opened by then: a wrong path ends the
        // program before anything is deleted.
        for (const QString& former : m_Folder.entryList({"lumetrapp_v3_*.ini"}))
            m_Folder.remove(former);
        while (!table.atEnd()) {
            // Counts empty lines and remarks too, so that the number in a message fits the table.
            ++m_iLine;
            const QString line = QString::fromUtf8(table.readLine()).trimmed();
            if (line.startsWith('['))
                begin(line);
            else if (!line.isEmpty() && !line.startsWith('#'))
                add(line);
        }
        // No head follows the last look, so it is saved here.
        finish();
    }

private:
    // "[file] category, name, keyword"
    void begin(const QString& line)
    {
        // Must come first, as the chain is emptied below.
        finish();
        // The name takes as much as it can, so it may contain commas and the keyword is what
        // follows the last one: "[dawn] color, Soft, warm, sun" has the name "Soft, warm" and the
        // keyword "sun".
        static const QRegularExpression form("^\\[(\\w+)\\] (\\w+), (.+), (.+)$");
        const QRegularExpressionMatch match = form.match(line);
        if (!match.hasMatch())
            fail("not the head of a look: " + line);
        m_Chain = {};
        m_Chain.setFilePath(m_Folder.filePath("lumetrapp_v3_" + match.captured(1) + ".ini"));
        m_Chain.setCategory(match.captured(2));
        m_Chain.setDisplayName(match.captured(3));
        m_Chain.setSearchTag(match.captured(4));
        m_Chain.m_iTimeStamp = timeStamp;
    }

    // "Operator: control = value, control = value"
    void add(const QString& line)
    {
        const OperatorCatalogue& catalogue = OperatorCatalogue::instance();
        // A line without a colon is an operator with all its defaults.
        const QString name = line.section(':', 0, 0), kernel = "MP_calcPixel" + name;
        const OperatorDefinition* const definition = catalogue.find(kernel);
        if (!definition)
            fail("unknown operator " + name);
        SPPOperator entry = catalogue.defaultEntry(kernel);
        // Commas separate the changes, so a value can't contain one. A comma at the end does no
        // harm, as empty parts are skipped.
        for (const QString& change : line.section(':', 1).split(',', Qt::SkipEmptyParts)) {
            const QString control = change.section('=', 0, 0).trimmed(), value = change.section('=', 1).trimmed();
            // The table calls the blend control "Deckkraft", whatever its own name is.
            const auto found = std::ranges::find_if(definition->controls, [&](const OperatorControl& each) {
                return control == (each.kind == BlendParameter ? "Deckkraft" : each.name);
            });
            if (found == definition->controls.end())
                fail(name + " has no control " + control);
            // The parameters of an entry are found by the index of the control, so both lists must
            // have the same order.
            if (!setControl(*found, value, entry.vParameters[size_t(found - definition->controls.begin())]))
                fail(name + ": " + control + " can't be " + value);
        }
        m_Chain.m_vOperators.push_back(entry);
    }

    // The path is empty until the first head has been read, so there is nothing to save then. If
    // saving fails inside begin(), the line in the message is that of the next head.
    void finish() const
    {
        if (!m_Chain.getFilePath().isEmpty() && !m_Chain.writePreset(false))
            fail("cannot write " + m_Chain.getFilePath());
    }

    // Ends the program, so the callers need no return after it: behind the test in add(), for
    // example, definition can't be null.
    [[noreturn]] void fail(const QString& what) const
    {
        std::fprintf(stderr, "%s:%d: %s\n", qPrintable(m_sTable), m_iLine, qPrintable(what));
        std::exit(1);
    }

    const QString m_sTable;
    QDir m_Folder;
    int m_iLine = 0;
    CPostProcessing m_Chain;
};

} // namespace

int main(int argc, char** argv)
{
    const QCoreApplication application(argc, argv);
    if (argc != 3) {
        std::fprintf(stderr, "usage: make_presets looks.txt FOLDER\n");
        return 1;
    }
    Looks(QFile::decodeName(argv[1]), QFile::decodeName(argv[2])).write();
    return 0;
}
