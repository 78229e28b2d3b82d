/*
 * Reads the films from an XML file beside the program into a list, in the order of the file.
 * readFilmTypes() picks the operator elements that are visible and not meant for a newer program,
 * and filmOf() turns the attributes of each into bounded values. A file that breaks off with an
 * error yields no films at all, not the part read so far.
 */
#include "postprocessing/assistants/film_types.h"

#include "core/log.h"
#include "ui/program_version.h"
#include "ui/user_paths.h"

#include <algorithm>
#include <cmath>
#include <QFile>
#include <QXmlStreamReader>

// The table follows the order of FilmValue, so a row in the wrong place would give its number to
// another property.
static FilmType filmOf(const QXmlStreamAttributes& attributes)
{
    static constexpr struct
    {
        const char* name;
        float lowest = 0;
    } properties[FilmValue::Count] = {
        {"gradation", -1}, {"brightness"}, {"contrast"}, {"denoisesharp", -1}, {"saturation"}, {"temperature"},
        {"grainstrength"}, {"grainsize"},  {"pal_red"},  {"pal_ora"},          {"pal_yel"},    {"pal_grn"},
        {"pal_cya"},       {"pal_blu"},    {"pal_pur"},  {"pal_mag"},          {"infrared"}};
    FilmType film{attributes.value("name").toString()};
    film.isSeparator = film.name.contains("Separator");
    for (size_t i = 0; i < film.values.size(); ++i) {
        const float value = attributes.value(properties[i].name).toFloat();
        // A missing or unreadable number counts as 0. Infinity and NaN become 0 too, as clamp()
        // would let NaN through. A gradation of -3 becomes -1, a brightness of -0.2 becomes 0.
        film.values[i] = std::isfinite(value) ? std::clamp(value, properties[i].lowest, 1.f) : 0;
    }
    return film;
}

QString filmTypesPath()
{
    return programPath() + "settings/filmtypes_lumetra.xml";
}

std::vector<FilmType> readFilmTypes(const QString& path)
{
    constexpr int mostFilms = 512;
    QFile file(path);
    if (!file.open(QIODevice::ReadOnly))
        return {};
    std::vector<FilmType> entries;
    int films = 0;
    QXmlStreamReader xml(&file);
    // Steps onto the root, so the loop tests only the elements inside it.
    xml.readNextStartElement(); // of the document
    while (!xml.atEnd()) {
        if (xml.readNext() != QXmlStreamReader::StartElement || xml.name() != u"operator")
            continue;
        const QXmlStreamAttributes attributes = xml.attributes();
        // Once the limit is reached, further separators are skipped as well, but reading goes on,
        // so a later error still empties the list.
        if (attributes.value("visible") != u"1" || attributes.value("version").toInt() > ProgramVersion::number ||
            films == mostFilms)
            continue;
        entries.push_back(filmOf(attributes));
        films += !entries.back().isSeparator;
    }
    if (xml.hasError()) {
        logLine("ERROR in filmtypes.xml: %s at line %lld column %lld", qUtf8Printable(xml.errorString()),
                xml.lineNumber(), xml.columnNumber());
        entries.clear();
    }
    QString names;
    for (const FilmType& entry : entries)
        names += entry.name + ", ";
    logLine("filmtypes: %s", qUtf8Printable(names));
    return entries;
}
