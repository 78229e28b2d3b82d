// Joins the operator definitions that lie beside their operators into the one document the program reads.
//
//   join_definitions OUTPUT definitions.xml...
//
// The operators are sorted by type, within a type by path, then as written. An attribute that is left out gets its
// default. Anything the program would later misread stops the build, also a control in another row than the
// operator's source file says: the messages name file, line and operator.

#include <algorithm>
#include <cstdio>
#include <QDir>
#include <QMap>
#include <QRegularExpression>
#include <QSaveFile>
#include <QXmlStreamReader>
#include <vector>

namespace {

// The categories of the operator library appear in this order.
const QStringList types = {"tonemapping", "enhance", "geometry", "exposure", "color", "smooth", "artwork"};

// The order of each list is the order in which completed() writes the attributes, however the
// definition orders them. Each attribute named here ends up in the joined document: as written,
// with its default, or not at all because its absence is reported and stops the build. As a QMap
// is sorted by key, documentType() also lists the elements in the same order on each run.
const QMap<QString, QStringList> attributesOf = {
    {"operator",
     {"visible", "version", "pano", "name", "kernel", "type", "precalcSmooth", "readBWpoint", "calcBW",
      "calcGradation"}},
    {"slider",
     {"visible", "version", "isradius", "hastexture", "style", "tooltip", "name", "low", "high", "unit", "min",
      "max", "default", "grating"}},
    {"position", {"visible", "version", "tooltip", "name", "type", "x", "y"}},
    {"line", {"visible", "version", "tooltip", "name", "x1", "y1", "x2", "y2"}},
    {"spline", {"visible", "version", "tooltip", "name", "category", "default", "color"}},
    {"color", {"visible", "version", "iswhite", "tooltip", "name", "r", "g", "b"}},
    {"combo", {"visible", "version", "tooltip"}},
    {"geometry", {"visible", "version", "tooltip"}},
};

// What a definition need not write. The program reads only what stands in the document.
const QMap<QString, QString> defaults = {
    {"visible", "1"}, {"version", "0"},       {"pano", "0"},     {"precalcSmooth", "0"}, {"readBWpoint", "0"},
    {"calcBW", "0"},  {"calcGradation", "0"}, {"isradius", "0"}, {"hastexture", "0"},    {"iswhite", "0"},
    {"grating", "0"}, {"style", " "},         {"color", "0"},
};

// All others are numbers.
const QStringList texts = {"name", "kernel", "type", "tooltip", "low", "high", "unit", "style"};

// The document type tells the format to whoever writes an add-on. The program takes nothing from it.
QByteArray documentType()
{
    // A key is either an attribute, valid for each element that has it, or "element attribute" for
    // one element alone. That is why "operator type" has the element in front: position has a type
    // too, and there it stays required.
    const QMap<QString, QString> declared = {
        {"visible", "CDATA '1'"},
        {"pano", "CDATA '0'"},
        {"readBWpoint", "CDATA '0'"},
        {"calcBW", "CDATA '0'"},
        {"calcGradation", "CDATA '0'"},
        {"isradius", "CDATA '0'"},
        {"hastexture", "CDATA '0'"},
        {"iswhite", "CDATA '0'"},
        {"operator type", "CDATA 'tonemapping'"},
        {"spline color", "(0 | 1 | 2 | 3) '0'"},
    };
    QString text = "<!DOCTYPE operators [\n"
                   "<!ELEMENT operators (operator+)>\n"
                   "<!ELEMENT operator (slider*, position*, color*, spline*, combo*)>\n";
    for (const char* element : {"slider", "position", "color", "spline", "combo"})
        text += QString("<!ELEMENT %1 EMPTY>\n").arg(element);
    // The map is walked in the order of its keys, so the text is the same on each run. main()
    // compares the joined document byte for byte with the file on disk and relies on this.
    for (const auto& [element, attributes] : attributesOf.asKeyValueRange()) {
        text += "<!ATTLIST " + element;
        for (const QString& attribute : attributes)
            text += "\n  " + attribute + ' ' +
                    declared.value(attribute, declared.value(element + ' ' + attribute, "CDATA #REQUIRED"));
        text += ">\n";
    }
    return (text + "]>\n").toUtf8();
}

// One operator, ready to be written. The text runs from the start tag to </operator>, without the
// first indentation and the last line break, which main() adds.
struct Definition
{
    // Index into types, the key main() sorts by. It is -1 for an unknown type, but that has been
    // reported, so such an entry is sorted and then never written.
    int type;
    QString path;
    QString text;
};

int faults = 0; // all are told before the build stops

// Counts the fault and returns, so that the caller goes on and one run shows as many faults as
// possible. An empty kernel, as for a fault of the whole file, drops its colon as well.
void report(const QString& path, qint64 line, const QString& kernel, const QString& what)
{
    ++faults;
    std::fprintf(stderr, "%s:%lld: %s%s%s\n", qPrintable(path), static_cast<long long>(line), qPrintable(kernel),
                 kernel.isEmpty() ? "" : ": ", qPrintable(what));
}

// The start tag with all its attributes.
QString completed(const QXmlStreamReader& xml, const QString& path, const QString& kernel)
{
    const QString element = xml.name().toString();
    // An unknown element gives an empty list. It is then reported once, and not again for each of
    // its attributes.
    const QStringList known = attributesOf.value(element);
    if (known.isEmpty())
        report(path, xml.lineNumber(), kernel, "unknown element <" + element + ">");
    for (const QXmlStreamAttribute& attribute : xml.attributes())
        if (!known.isEmpty() && !known.contains(attribute.name().toString()))
            report(path, xml.lineNumber(), kernel,
                   "<" + element + "> has no attribute " + attribute.name().toString());
    // The tag is left open on purpose: readFile() ends it with ">" for an operator, which has
    // children, and with "/>" for a control.
    QString tag = '<' + element;
    // Goes through the known attributes and not through the written ones, which fixes the order
    // and finds what is absent. So <combo tooltip="Mode"/> gives <combo visible="1" version="0"
    // tooltip="Mode", while a combo without a tooltip is reported, since tooltip has no default.
    for (const QString& attribute : known)
        if (xml.attributes().hasAttribute(attribute) || defaults.contains(attribute)) {
            const QString value = xml.attributes().hasAttribute(attribute)
                                      ? xml.attributes().value(attribute).toString()
                                      : defaults.value(attribute);
            // The reader has already turned entities such as &amp; into plain characters. They
            // must be escaped again, or a quote or an ampersand in a tooltip would break the
            // joined document.
            tag += ' ' + attribute + "=\"" + value.toHtmlEscaped() + '"';
            bool isNumber;
            // QString::toFloat() takes the C notation whatever the locale: "0.5" passes, "0,5" and
            // an empty value are reported.
            value.toFloat(&isNumber);
            if (!isNumber && !texts.contains(attribute))
                report(path, xml.lineNumber(), kernel, attribute + " is no number: " + value);
        } else
            report(path, xml.lineNumber(), kernel, "<" + element + "> lacks the attribute " + attribute);
    return tag;
}

// What the source files of a folder say in each OPERATOR(Name, .curve = 2, .geometry = 4), also for a family of
// them: #define TONE_MAPPER(Name) OPERATOR(Name, ...).
QMap<QString, QString> operatorsIn(const QDir& folder)
{
    // With these options ^ matches at the start of each line and a dot also matches a line break,
    // so a record may stretch over several lines.
    constexpr auto overLines = QRegularExpression::MultilineOption | QRegularExpression::DotMatchesEverythingOption;
    // The record ends at the first closing bracket that is followed by an opening brace. A bracket
    // inside it, as in .radius = ofSlider(0), therefore doesn't end it. In the family pattern
    // below, a bracket at the very end of a line does this job, and the backslashes of continued
    // lines are skipped before OPERATOR.
    static const QRegularExpression call("^OPERATOR\\((\\w+)(.*?)\\)\\s*\\{", overLines);
    static const QRegularExpression family("^#define (\\w+)\\(Name[^)]*\\)[\\s\\\\]*OPERATOR\\(Name(.*?)\\)\n",
                                           overLines);
    // From the name of a kernel to the rest of its record: OPERATOR(Name, .curve = 2) { gives
    // "MP_calcPixelName" the text ", .curve = 2".
    QMap<QString, QString> operators;
    for (const QString& name : folder.entryList({"*.cpp"})) {
        // A source file that can't be opened is passed over. Its operators then show up in
        // readFile() as having no OPERATOR beside the file.
        QFile file(folder.filePath(name));
        if (!file.open(QIODevice::ReadOnly))
            continue;
        const QString text = QString::fromUtf8(file.readAll());
        for (const auto& one : call.globalMatch(text))
            operators["MP_calcPixel" + one.captured(1)] = one.captured(2);
        // Each use of the macro at the start of a line in the same source file gets the record of
        // the macro. Further arguments of the use are not looked at. The #define itself isn't
        // taken for a use, as its line starts with another character.
        for (const auto& all : family.globalMatch(text))
            for (const auto& one :
                 QRegularExpression('^' + all.captured(1) + "\\((\\w+)", overLines).globalMatch(text))
                operators["MP_calcPixel" + one.captured(1)] = all.captured(2);
    }
    return operators;
}

// Stands in for the element name in the list of controls. It has to begin with "slider", so that
// checkRows() sorts it among the sliders, and still differs from a plain one.
const QString radiusSlider = "slider with isradius";

// The chain fills the rows of an operator in this order, however the file mixes its controls.
void checkRows(const QStringList& controls, const QString& record, const QString& path, qint64 line,
               const QString& kernel)
{
    // Controls grouped by kind, in the order of the file within a kind. A file with color, slider,
    // spline, slider gives slider, slider, spline, color, so the spline is in row 2 and .curve = 2
    // is right.
    QStringList rows;
    for (const char* const kind : {"slider", "position", "line", "spline", "color", "combo", "geometry"})
        rows += controls.filter(QRegularExpression(QStringLiteral("^%1\\b").arg(kind)));
    for (const auto& [field, kind] : {std::pair(".curve", "spline"), {".geometry", "geometry"}}) {
        const auto stated = QRegularExpression(QRegularExpression::escape(field) + " = (\\d+)").match(record);
        // -1 stands for a field that isn't stated, just as indexOf() gives -1 for a kind that
        // isn't there. An operator that has neither passes. With several controls of a kind, the
        // first one counts.
        const int row = stated.hasMatch() ? stated.captured(1).toInt() : -1;
        if (const auto defined = int(rows.indexOf(kind)); row != defined)
            report(path, line, kernel,
                   QStringLiteral("its OPERATOR has %1 = %2, but the <%3> is in row %4")
                       .arg(field)
                       .arg(row)
                       .arg(kind)
                       .arg(defined));
    }
    // Sliders fill the first rows, so row 0 means that the radius must be the first slider of the
    // file. Without such a slider the index is -1 and neither test applies.
    if (const auto radius = int(rows.indexOf(radiusSlider)); radius > 0)
        report(path, line, kernel, QStringLiteral("the radius is read from row 0, not %1").arg(radius));
    else if (radius == 0 && !record.contains(".radius = ofSlider("))
        report(path, line, kernel, "its OPERATOR takes no radius from the slider with isradius");
}

// Appends the operators of one file to definitions. pathOfKernel is shared by all files, so that a
// kernel defined twice is found across them too.
void readFile(const QString& path, std::vector<Definition>& definitions, QMap<QString, QString>& pathOfKernel)
{
    QFile file(path);
    if (!file.open(QIODevice::ReadOnly))
        return report(path, 0, {}, "cannot be read");
    QXmlStreamReader xml(&file);
    // An empty or broken file may yield no element at all. It then passes here, the loop below
    // ends at once, and hasError() at the end reports it.
    if (xml.readNextStartElement() && xml.name() != u"operators")
        return report(path, xml.lineNumber(), {}, "the document element is not <operators>");

    const QMap<QString, QString> operators = operatorsIn(QFileInfo(path).dir());
    while (xml.readNextStartElement()) {
        const QString kernel = xml.attributes().value("kernel").toString();
        // Kept here because the reader moves on through the controls, while the faults found after
        // them should still point to the operator.
        const qint64 line = xml.lineNumber();
        if (xml.name() != u"operator") {
            report(path, line, kernel, "unknown element <" + xml.name().toString() + ">");
            xml.skipCurrentElement();
            continue;
        }
        QString text = completed(xml, path, kernel) + ">\n";
        const QString typeName = xml.attributes().value("type").toString();
        const auto type = int(types.indexOf(typeName));
        if (type < 0)
            report(path, line, kernel, "unknown type " + typeName);
        // Compared in lower case: two kernels that differ only in upper and lower case count as
        // the same one. The search for the OPERATOR below does mind the case.
        if (const QString earlier = pathOfKernel.value(kernel.toLower()); !earlier.isEmpty())
            report(path, line, kernel, "is defined in " + earlier + " already");
        pathOfKernel[kernel.toLower()] = path;

        QStringList controls;
        while (xml.readNextStartElement()) {
            controls << (xml.attributes().value("isradius") == u"1" ? radiusSlider : xml.name().toString());
            text += "    " + completed(xml, path, kernel) + "/>\n";
            // A control has to be empty. This call normally returns false by reading the control's
            // end tag, which is also what readies the reader for the next control. If there is a
            // child, the first skip leaves the child and the second one the control.
            if (xml.readNextStartElement()) {
                report(path, xml.lineNumber(), kernel, "unexpected element <" + xml.name().toString() + ">");
                xml.skipCurrentElement();
                xml.skipCurrentElement();
            }
        }
        if (operators.contains(kernel))
            checkRows(controls, operators[kernel], path, line, kernel);
        else
            report(path, line, kernel, "there is no such OPERATOR beside the file");
        // Also kept after a fault, as reading goes on just to find more of them. main() writes
        // nothing in that case.
        definitions.push_back({type, path, text + "  </operator>"});
    }
    // Broken XML makes readNextStartElement() return false, just like a normal end. Without this
    // test a file cut off in the middle would count as a short one.
    if (xml.hasError())
        report(path, xml.lineNumber(), {}, xml.errorString());
}

// A file that is missing or can't be read gives empty content. That never equals the document,
// which has at least its heading, so the file gets written.
QByteArray contentOf(const QString& path)
{
    QFile file(path);
    return file.open(QIODevice::ReadOnly) ? file.readAll() : QByteArray();
}

} // namespace

int main(int argc, char* argv[])
{
    if (argc < 2) {
        std::fprintf(stderr, "usage: join_definitions OUTPUT definitions.xml...\n");
        return 1;
    }
    QStringList paths;
    for (int i = 2; i < argc; ++i)
        paths << QFile::decodeName(argv[i]);
    // Sorted here so that the order on the command line doesn't matter. The stable sort by type
    // below then keeps the order by path, and within a file the order as written.
    paths.sort();

    std::vector<Definition> definitions;
    QMap<QString, QString> pathOfKernel;
    for (const QString& path : paths)
        readFile(path, definitions, pathOfKernel);
    std::stable_sort(definitions.begin(), definitions.end(),
                     [](const Definition& a, const Definition& b) { return a.type < b.type; });

    // Has to come before the output is touched: after a fault the earlier document stays as it
    // was.
    if (faults > 0)
        return 1;

    QByteArray document = "<?xml version=\"1.0\" encoding=\"UTF-8\"?>\n" + documentType() + "<operators>\n";
    for (const Definition& definition : definitions)
        document += "  " + definition.text.toUtf8() + '\n';
    document += "</operators>\n";
    const QString path = QFile::decodeName(argv[1]);
    if (contentOf(path) == document) // nothing that is made from it has to be made again
        return 0;
    // QSaveFile writes to a temporary file and replaces the old one at commit(). If a step fails,
    // the old document is still whole.
    QSaveFile output(path);
    if (!output.open(QIODevice::WriteOnly) || output.write(document) != document.size() || !output.commit()) {
        report(path, 0, {}, "cannot be written");
        return 1;
    }
    return 0;
}
