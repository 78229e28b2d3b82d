// Joins the operator definitions that lie beside their operators into the one document the program reads.
//
//   join_definitions OUTPUT definitions.xml...
//
// The elements are copied unchanged, sorted by type, within a type by path, then as written. Anything the program
// would later misread stops the build: the message names file, line and operator.

#include <algorithm>
#include <cstdio>
#include <cstdlib>
#include <QFile>
#include <QMap>
#include <QSaveFile>
#include <QXmlStreamReader>
#include <vector>

namespace {

// The categories of the operator library appear in this order.
const QStringList types = {"tonemapping", "enhance", "geometry", "exposure", "color", "smooth", "artwork"};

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
    {"color", {"visible", "version", "tooltip", "name", "r", "g", "b"}},
    {"combo", {"visible", "version", "tooltip"}},
    {"geometry", {"visible", "version", "tooltip"}},
};

bool isOptional(const QString& element, const QString& attribute)
{
    return attribute == "hastexture" || (element == "spline" && attribute == "color");
}

// The document type tells the format to whoever writes an add-on. The program takes nothing from it.
QByteArray documentType()
{
    const QMap<QString, QString> defaults = {
        {"visible", "CDATA '1'"},
        {"pano", "CDATA '0'"},
        {"readBWpoint", "CDATA '0'"},
        {"calcBW", "CDATA '0'"},
        {"calcGradation", "CDATA '0'"},
        {"isradius", "CDATA '0'"},
        {"hastexture", "CDATA '0'"},
        {"operator type", "CDATA 'tonemapping'"},
        {"spline color", "(0 | 1 | 2 | 3) '0'"},
    };
    QString text = "<!DOCTYPE operators [\n"
                   "<!ELEMENT operators (operator+)>\n"
                   "<!ELEMENT operator (slider*, position*, color*, spline*, combo*)>\n";
    for (const char* element : {"slider", "position", "color", "spline", "combo"})
        text += QString("<!ELEMENT %1 EMPTY>\n").arg(element);
    for (const auto& [element, attributes] : attributesOf.asKeyValueRange()) {
        text += "<!ATTLIST " + element;
        for (const QString& attribute : attributes)
            text += "\n  " + attribute + ' ' +
                    defaults.value(attribute, defaults.value(element + ' ' + attribute, "CDATA #REQUIRED"));
        text += ">\n";
    }
    return (text + "]>\n").toUtf8();
}

struct Definition
{
    int type;
    QString path;
    QByteArray text; // the element as it stands in its file
};

[[noreturn]] void fail(const QString& path, qint64 line, const QString& kernel, const QString& what)
{
    std::fprintf(stderr, "%s:%lld: %s%s%s\n", qPrintable(path), static_cast<long long>(line), qPrintable(kernel),
                 kernel.isEmpty() ? "" : ": ", qPrintable(what));
    std::exit(1);
}

void checkAttributes(const QXmlStreamReader& xml, const QString& path, const QString& kernel)
{
    const QString element = xml.name().toString();
    const auto known = attributesOf.constFind(element);
    if (known == attributesOf.constEnd())
        fail(path, xml.lineNumber(), kernel, "unknown element <" + element + ">");
    for (const QXmlStreamAttribute& attribute : xml.attributes())
        if (!known->contains(attribute.name().toString()))
            fail(path, xml.lineNumber(), kernel,
                 "<" + element + "> has no attribute " + attribute.name().toString());
    for (const QString& attribute : *known)
        if (!xml.attributes().hasAttribute(attribute) && !isOptional(element, attribute))
            fail(path, xml.lineNumber(), kernel, "<" + element + "> lacks the attribute " + attribute);
}

void readFile(const QString& path, std::vector<Definition>& definitions, QMap<QString, QString>& pathOfKernel)
{
    QFile file(path);
    if (!file.open(QIODevice::ReadOnly))
        fail(path, 0, {}, "cannot be read");
    const QString text = QString::fromUtf8(file.readAll());
    QXmlStreamReader xml(text);
    if (xml.readNextStartElement() && xml.name() != u"operators")
        fail(path, xml.lineNumber(), {}, "the document element is not <operators>");

    qint64 previousEnd = xml.characterOffset();
    while (xml.readNextStartElement()) {
        const QString kernel = xml.attributes().value("kernel").toString();
        if (xml.name() != u"operator")
            fail(path, xml.lineNumber(), kernel, "unknown element <" + xml.name().toString() + ">");
        checkAttributes(xml, path, kernel);
        const int type = static_cast<int>(types.indexOf(xml.attributes().value("type").toString()));
        if (type < 0)
            fail(path, xml.lineNumber(), kernel, "unknown type " + xml.attributes().value("type").toString());
        const QString earlier = pathOfKernel.value(kernel.toLower());
        if (!earlier.isEmpty())
            fail(path, xml.lineNumber(), kernel, "is defined in " + earlier + " already");
        pathOfKernel[kernel.toLower()] = path;

        while (xml.readNextStartElement()) {
            checkAttributes(xml, path, kernel);
            if (xml.name() == u"operator")
                fail(path, xml.lineNumber(), kernel, "an operator inside an operator");
            if (xml.readNextStartElement())
                fail(path, xml.lineNumber(), kernel, "unexpected element <" + xml.name().toString() + ">");
        }
        // readNextStartElement stopped at </operator>; white space and comments before the element come along.
        const qint64 end = xml.characterOffset();
        if (!xml.hasError())
            definitions.push_back({type, path, text.mid(previousEnd, end - previousEnd).trimmed().toUtf8()});
        previousEnd = end;
    }
    if (xml.hasError())
        fail(path, xml.lineNumber(), {}, xml.errorString());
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
    paths.sort();

    std::vector<Definition> definitions;
    QMap<QString, QString> pathOfKernel;
    for (const QString& path : paths)
        readFile(path, definitions, pathOfKernel);
    std::stable_sort(definitions.begin(), definitions.end(),
                     [](const Definition& a, const Definition& b) { return a.type < b.type; });

    QSaveFile output(QFile::decodeName(argv[1]));
    if (!output.open(QIODevice::WriteOnly))
        fail(output.fileName(), 0, {}, "cannot be written");
    output.write("<?xml version=\"1.0\" encoding=\"UTF-8\"?>\n" + documentType() + "<operators>\n");
    for (const Definition& definition : definitions) {
        output.write(definition.text);
        output.write("\n");
    }
    output.write("</operators>\n");
    return output.commit() ? 0 : 1;
}
