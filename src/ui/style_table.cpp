/*
 * Works out a text and a colour for each style name and puts them into style sheets. The
 * constructor takes each value from a fixed column, or derives it from the free colour, and then
 * moves the main text colours until they can be read on their grounds. After that the table isn't
 * changed, and fill and colour only look things up. m_Values has the order of styleNames, so an
 * index found in one holds for the other.
 */
#include "ui/style_table.h"

#include <algorithm>
#include <array>
#include <cmath>

namespace {

// What the free style puts in place of a name: its colour times a factor, or a fixed text.
struct FreeValue
{
    // Both constructors are implicit so that a table row can hold 1.3f or "aeaeae" directly. A
    // null text means that the factor counts.
    constexpr FreeValue(float factor) : factor(factor) {}
    constexpr FreeValue(const char* text) : text(text) {}
    float factor = 0;
    const char* text = nullptr;
};

// One row of the table. The group is a single StyleGroup bit, which fill tests against its mask,
// and the fixed texts are indexed by the style code.
struct StyleName
{
    std::string_view name;
    int group;
    std::array<const char*, InterfaceStyle::fixedCount> fixed; // "StyleSheet 1" to "StyleSheet 7"
    // For a dark and a light free colour; for corners: round and square.
    FreeValue first, second;
};

// A name with a suffix stands before the bare one, which is its beginning.
// clang-format off
constexpr StyleName styleNames[] = {
    {"STYLE_BACKGROUND+9", StyleBackground, {"bebebe", "9e9e99", "9e9e9e", "fefefe", "9e9eae", "aea7a7", "aea79e"}, 2.0f, 1.5f},
    {"STYLE_BACKGROUND+6", StyleBackground, {"8e8e8e", "6e6e69", "6e6e6e", "eeeeee", "6e6e7e", "7e7777", "7e776e"}, 1.3f, 1.4f},
    {"STYLE_BACKGROUND+5", StyleBackground, {"7e7e7e", "5e5e59", "5e5e5e", "dedede", "5e5e6e", "6e6767", "6e675e"}, 1.2f, 1.3f},
    {"STYLE_BACKGROUND+4", StyleBackground, {"6e6e6e", "4e4e49", "4e4e4e", "cecece", "4e4e5e", "5e5757", "5e574e"}, 1.0f, 1.2f},
    {"STYLE_BACKGROUND+3", StyleBackground, {"5e5e5e", "3e3e39", "3e3e3e", "bebebe", "3e3e4e", "4e4747", "4e473e"}, 0.85f, 1.1f},
    {"STYLE_BACKGROUND+2", StyleBackground, {"4e4e4e", "2e2e29", "2e2e2e", "aeaeae", "2e2e3e", "3e3737", "3e372e"}, 0.65f, 1.0f},
    {"STYLE_BACKGROUND+1", StyleBackground, {"3e3e3e", "1e1e19", "1e1e1e", "9e9e9e", "1e1e2e", "2e2727", "2e271e"}, 0.45f, 0.9f},
    {"STYLE_BACKGROUND", StyleBackground, {"2e2e2e", "0e0e09", "0e0e0e", "8e8e8e", "0e0e1e", "1e1717", "1e170e"}, 0.2f, 0.8f},
    {"STYLE_HELPGROUND", StyleBackground, {"bebebe", "9e9e99", "9e9e9e", "fefefe", "9e9eae", "aea7a7", "aea79e"}, "aeaeae", "eeeeee"},
    {"STYLE_BORDERCOLOR+3", StyleBorderColor, {"3f3f3f", "2f2f29", "2f2f2f", "7f7f7f", "2f2f3f", "3f3737", "3f372e"}, 0.65f, 0.8f},
    {"STYLE_BORDERCOLOR+2", StyleBorderColor, {"2f2f2f", "272721", "272727", "6f6f6f", "272737", "372f2f", "372f27"}, 0.55f, 0.7f},
    {"STYLE_BORDERCOLOR+1", StyleBorderColor, {"1f1f1f", "1f1f19", "1f1f1f", "5f5f5f", "1f1f2f", "2f2727", "2f271e"}, 0.45f, 0.6f},
    {"STYLE_BORDERCOLOR", StyleBorderColor, {"0f0f0f", "171711", "171717", "4f4f4f", "171727", "271f1f", "271f17"}, 0.35f, 0.5f},
    {"STYLE_BOXCOLOR+1", StyleBoxColor, {"5e5e5e", "2e2e29", "2e2e2e", "eeeeee", "2e2e3e", "3e3737", "3e372f"}, 0.6f, 1.3f},
    {"STYLE_BOXCOLOR-1", StyleBoxColor, {"3e3e3e", "1e1e19", "1e1e1e", "dedede", "1e1e2e", "2e2727", "2e271f"}, 0.4f, 1.1f},
    {"STYLE_BOXCOLOR", StyleBoxColor, {"4e4e4e", "272721", "272727", "cecece", "272737", "372f2f", "372f27"}, 0.5f, 1.2f},
    {"STYLE_BORDERRADIUS-3", StyleBorderRadius, {"2px", "1px", "2px", "0px", "2px", "0px", "2px"}, "4px", "0px"},
    {"STYLE_BORDERRADIUS-2", StyleBorderRadius, {"3px", "2px", "3px", "1px", "3px", "1px", "3px"}, "5px", "0px"},
    {"STYLE_BORDERRADIUS-1", StyleBorderRadius, {"4px", "2px", "4px", "1px", "4px", "1px", "4px"}, "5px", "1px"},
    {"STYLE_BORDERRADIUS+1", StyleBorderRadius, {"6px", "6px", "6px", "6px", "6px", "6px", "6px"}, "6px", "6px"},
    {"STYLE_BORDERRADIUS", StyleBorderRadius, {"5px", "3px", "5px", "2px", "5px", "2px", "5px"}, "6px", "1px"},
    {"STYLE_PROBARTEXTCOL", StyleProgressText, {"dfdfff", "e1e1d7", "e1e1e1", "212121", "e1e1f1", "f1e7e7", "f1e7df"}, "f1e7df", "212121"},
    {"STYLE_TEXTCOLOR-9", StyleTextColor, {"414141", "41413b", "414141", "070707", "414151", "514747", "51473f"}, 1.5f, 0.1f},
    {"STYLE_TEXTCOLOR-8", StyleTextColor, {"515151", "51514b", "515151", "0f0f0f", "515161", "615757", "61574f"}, 1.7f, 0.15f},
    {"STYLE_TEXTCOLOR-4", StyleTextColor, {"919191", "91918b", "919191", "171717", "9191a1", "a19797", "a1978f"}, 2.5f, 0.25f},
    {"STYLE_TEXTCOLOR-1", StyleTextColor, {"c1c1c1", "c1c1bb", "c1c1c1", "1f1f1f", "c1c1d1", "d1c7c7", "d1c7bf"}, 3.1f, 0.35f},
    {"STYLE_TEXTCOLOR+1", StyleTextColor, {"e1e1e1", "e1e1db", "e1e1e1", "2f2f2f", "e1e1f1", "f1e7e7", "f1e7df"}, 3.5f, 0.45f},
    {"STYLE_TEXTCOLOR+2", StyleTextColor, {"f1f1f1", "f1f1eb", "f1f1f1", "373737", "f1f1ff", "fff7f7", "fff7ef"}, 3.7f, 0.5f},
    {"STYLE_TEXTCOLOR", StyleTextColor, {"d1d1d1", "d1d1cb", "d1d1d1", "272727", "d1d1e1", "e1d7d7", "e1d7cf"}, 3.3f, 0.4f},
    {"STYLE_DISABLEDTEXT", StyleTextColor, {"7f7f7f", "71716b", "717171", "5f5f5f", "717181", "7f7575", "7f756d"}, 2.1f, 0.6f},
    {"STYLE_SELECTCOLOR", StyleSelectColor, {"5fbf5f", "57af57", "57af57", "7fff7f", "57af57", "57af57", "57af57"}, "57af57", "7fff7f"},
    {"STYLE_MAINCOLOR-2", StyleMainColor, {"6f6f7f", "4f4f3f", "4f4f4f", "bfbfbf", "4f4f5f", "5f5757", "5f574f"}, 1.0f, 1.1f},
    {"STYLE_MAINCOLOR-1", StyleMainColor, {"7f7f8f", "5f5f4f", "5f5f5f", "c7c7c7", "5f5f6f", "6f6767", "6f675f"}, 1.1f, 1.2f},
    {"STYLE_MAINCOLOR+1", StyleMainColor, {"9f9faf", "7f7f6f", "7f7f7f", "d7d7d7", "7f7f8f", "8f8787", "8f877f"}, 1.3f, 1.4f},
    {"STYLE_MAINCOLOR+2", StyleMainColor, {"afafbf", "8f8f7f", "8f8f8f", "dfdfdf", "8f8f9f", "9f9797", "9f978f"}, 1.4f, 1.5f},
    {"STYLE_MAINCOLOR+3", StyleMainColor, {"bfbfcf", "9f9f8f", "9f9f9f", "efefef", "9f9faf", "afa7a7", "afa79f"}, 1.5f, 1.6f},
    {"STYLE_MAINCOLOR+5", StyleMainColor, {"dfdfff", "bfbfaf", "bfbfbf", "ffffff", "bfbfcf", "cfc7c7", "cfc7bf"}, 1.7f, 1.8f},
    {"STYLE_MAINCOLOR", StyleMainColor, {"8f8f9f", "6f6f5f", "6f6f6f", "cfcfcf", "6f6f7f", "7f7777", "7f776f"}, 1.2f, 1.3f},
};
// clang-format on

QString freeValue(const StyleName& entry, const InterfaceStyle& style)
{
    // Corners follow the switch for round corners, all other names the brightness of the free
    // colour. The default 0x5f5f5f has a grey of 95 and is dark, so STYLE_BACKGROUND+3 takes 0.85:
    // 95 x 0.85 is 80.75, cut to 80, which gives "505050".
    const bool first = entry.group == StyleBorderRadius ? style.roundCorners : style.hasDarkColour();
    const FreeValue& value = first ? entry.first : entry.second;
    if (value.text)
        return QString::fromLatin1(value.text);
    // Text is derived from the grey of the colour and so has no tint. For 0x602020 the grey is (96
    // + 32 + 32) / 3 = 53, and STYLE_TEXTCOLOR with 3.3 gives 174, or "aeaeae".
    const QRgb base =
        entry.group == StyleTextColor ? qRgb(style.grey(), style.grey(), style.grey()) : QRgb(style.colour);
    return toHexColor(qRed(base), qGreen(base), qBlue(base), value.factor);
}

size_t indexOf(std::string_view name)
{
    // An unknown name gives the number of rows, one past the last valid index. The caller has to
    // check for it unless the name is known to be in the table.
    return size_t(std::ranges::find(styleNames, name, &StyleName::name) - std::begin(styleNames));
}

// --- Contrast ---

constexpr double readable = 4.5; // from there on a text of usual size is read without effort

double luminance(QRgb colour)
{
    // The stored channel values aren't proportional to light, so each is made linear before
    // weighting. The weights add up to 1: black gives 0 and white gives 1.
    const auto linear = [](int channel) {
        const double value = channel / 255.0;
        return value <= 0.04045 ? value / 12.92 : std::pow((value + 0.055) / 1.055, 2.4);
    };
    return 0.2126 * linear(qRed(colour)) + 0.7152 * linear(qGreen(colour)) + 0.0722 * linear(qBlue(colour));
}

double contrast(QRgb a, QRgb b)
{
    // The order of the two colours doesn't matter. The result runs from 1 for equal luminance to
    // 21 for black and white, 1.05 / 0.05. The braces make minmax return values; with two plain
    // arguments it would return references to temporaries.
    const auto [dark, light] = std::minmax({luminance(a), luminance(b)});
    return (light + 0.05) / (dark + 0.05);
}

QRgb brighter(QRgb colour, int step)
{
    // Each channel stops at its own limit, so a strong colour turns paler or darker until it ends
    // at white or black. A negative step darkens.
    const auto moved = [step](int channel) { return std::clamp(channel + step, 0, 255); };
    return qRgb(moved(qRed(colour)), moved(qGreen(colour)), moved(qBlue(colour)));
}

// A strong colour may be light and yet too dark for any dark text: then a paler one takes its place.
InterfaceStyle paleEnough(InterfaceStyle style)
{
    constexpr QRgb text = 0x212121;
    // Has to match the factor of STYLE_BACKGROUND for a light free colour, since the test is made
    // on the ground that this name will give.
    constexpr double darkestGround = 0.8; // STYLE_BACKGROUND
    const auto ground = [&] {
        const auto scaled = [](int channel) { return int(channel * darkestGround); };
        const QRgb colour = QRgb(style.colour);
        return qRgb(scaled(qRed(colour)), scaled(qGreen(colour)), scaled(qBlue(colour)));
    };
    // For 0xff00ff the ground is cc00cc, with a contrast of about 3.4 to the text. Red and blue
    // are already at 255, so only green rises until 4.5 is reached. The loop ends at white at the
    // latest, whose ground cccccc gives about 10. The mask drops the alpha that qRgb adds and
    // keeps the colour in the form 0xRRGGBB.
    while (contrast(text, ground()) < readable)
        style.colour = int(brighter(QRgb(style.colour), 1) & 0xffffff);
    return style;
}

} // namespace

StyleTable::StyleTable(const InterfaceStyle& chosen)
{
    const bool isPale = chosen.code == InterfaceStyle::freeCode && !chosen.hasDarkColour();
    const InterfaceStyle style = isPale ? paleEnough(chosen) : chosen;
    for (const StyleName& entry : styleNames) {
        // The code is used as an index here, so it must be 0 to 6 or freeCode. Theme checks this
        // before it builds a table.
        const QString text = style.code == InterfaceStyle::freeCode ? freeValue(entry, style)
                                                                    : QString::fromLatin1(entry.fixed[style.code]);
        // A length such as "5px" isn't a hex number and leaves the colour at 0; only its text is
        // of use.
        m_Values.push_back({text, text.toUInt(nullptr, 16)});
    }
    // Needs the finished table, because the grounds are read from it. This holds for the fixed
    // styles too, while the fainter text names, from -4 down, and STYLE_DISABLEDTEXT keep their
    // values.
    for (const char* const name :
         {"STYLE_TEXTCOLOR-1", "STYLE_TEXTCOLOR", "STYLE_TEXTCOLOR+1", "STYLE_TEXTCOLOR+2"})
        makeReadable(m_Values[indexOf(name)]);
}

// On the darkest and the lightest of what windows, groups and buttons are painted with.
void StyleTable::makeReadable(Value& text) const
{
    for (const char* const name :
         {"STYLE_BACKGROUND", "STYLE_BACKGROUND+3", "STYLE_BOXCOLOR-1", "STYLE_BOXCOLOR+1"}) {
        const QRgb ground = m_Values[indexOf(name)].colour;
        // The text moves away from the ground on the side where it already lies, and upwards if
        // both are equally bright. In "StyleSheet 4" the text 2f2f2f on 8e8e8e has a contrast of
        // about 4.1 and so gets darker.
        const int away = luminance(text.colour) < luminance(ground) ? -1 : 1;
        // The second condition ends the loop at black or white, where another step changes
        // nothing.
        while (contrast(text.colour, ground) < readable && text.colour != brighter(text.colour, away))
            text.colour = brighter(text.colour, away);
    }
    // fill uses the text and colour() the number, so the two must stay the same colour.
    text.text = toHexColor(qRed(text.colour), qGreen(text.colour), qBlue(text.colour));
}

QString StyleTable::fill(const QString& text, int groupMask) const
{
    static const QString prefix = QStringLiteral("STYLE_");
    QString result;
    result.reserve(text.size());
    const QStringView all(text);
    qsizetype done = 0;
    // Searches the source only and never the result, so an inserted value isn't replaced again.
    for (qsizetype at = text.indexOf(prefix); at >= 0; at = text.indexOf(prefix, at)) {
        const QStringView rest = all.mid(at);
        // The first match counts. A suffix that no row has, as in "STYLE_BACKGROUND+7", matches
        // the bare name and leaves "+7" behind the value.
        const auto entry =
            std::find_if(std::begin(styleNames), std::end(styleNames), [&](const StyleName& candidate) {
                const QLatin1String name(candidate.name.data(), qsizetype(candidate.name.size()));
                // The last character tells most names apart.
                return rest.size() >= name.size() && rest[name.size() - 1] == name.back() && rest.startsWith(name);
            });
        // An unknown name or one of another group stays in the text as it is: done isn't moved, so
        // the next copy takes it along. A later call with another mask can still fill it.
        if (entry == std::end(styleNames) || !(entry->group & groupMask)) {
            at += prefix.size();
            continue;
        }
        // Of "#STYLE_TEXTCOLOR;" the "#" is copied, then the value follows, and done points to the
        // ";". The table's values have no "#" of their own.
        result += all.mid(done, at - done);
        result += m_Values[size_t(entry - styleNames)].text;
        at += qsizetype(entry->name.size());
        done = at;
    }
    result += all.mid(done);
    return result;
}

QColor StyleTable::colour(std::string_view name) const
{
    const size_t index = indexOf(name);
    return index < m_Values.size() ? QColor(m_Values[index].colour) : QColor(Qt::black);
}

QString toHexColor(int red, int green, int blue, float factor)
{
    // In double: 100 x 1.3f is a little below 130 and gives 129.
    const auto scaled = [factor](int channel) { return int(std::clamp(channel * double(factor), 0.0, 255.0)); };
    // The width of six keeps leading zeros: blue 15 alone gives "00000f" and not "f". Clamping
    // keeps a channel from running into its neighbour.
    return QStringLiteral("%1").arg(scaled(red) << 16 | scaled(green) << 8 | scaled(blue), 6, 16, QLatin1Char('0'));
}
