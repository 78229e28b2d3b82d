#include "ui/theme.h"

#include "core/drawing/line_colours.h"
#include "core/settings.h"
#include "ui/user_paths.h"

#include <algorithm>
#include <array>
#include <iostream>
#include <QApplication>
#include <QFile>
#include <QFont>
#include <QPalette>
#include <QProxyStyle>
#include <QSet>
#include <QSettings>
#include <span>

// The drawn icons lie in this library, where the linker takes only what somebody names.
static void registerIcons()
{
    Q_INIT_RESOURCE(icons);
    Q_INIT_RESOURCE(images);
}

namespace {

// What the free style puts in place of a name: its colour times a factor, or a fixed text.
struct FreeValue
{
    constexpr FreeValue(float factor) : factor(factor) {}
    constexpr FreeValue(const char* text) : text(text) {}
    float factor = 0;
    const char* text = nullptr;
};

struct StyleName
{
    std::string_view name;
    int group;
    std::array<const char*, 7> fixed; // "StyleSheet 1" to "StyleSheet 7"
    // For a dark and a light free colour; for corners: round and square.
    FreeValue first, second;
};

// A name with a suffix stands before the bare one, which is its beginning.
// clang-format off
constexpr StyleName kNames[] = {
    {"STYLE_BACKGROUND+9", StyleBackground, {"bebebe", "9e9e99", "9e9e9e", "fefefe", "9e9eae", "aea7a7", "aea79e"}, 2.0f, 1.5f},
    {"STYLE_BACKGROUND+6", StyleBackground, {"8e8e8e", "6e6e69", "6e6e6e", "eeeeee", "6e6e7e", "7e7777", "7e776e"}, 1.3f, 1.4f},
    {"STYLE_BACKGROUND+5", StyleBackground, {"7e7e7e", "5e5e59", "5e5e5e", "dedede", "5e5e6e", "6e6767", "6e675e"}, 1.2f, 1.3f},
    {"STYLE_BACKGROUND+4", StyleBackground, {"6e6e6e", "4e4e49", "4e4e4e", "cecece", "4e4e5e", "5e5757", "5e574e"}, 1.0f, 1.2f},
    {"STYLE_BACKGROUND+3", StyleBackground, {"5e5e5e", "3e3e39", "3e3e3e", "bebebe", "3e3e4e", "4e4747", "4e473e"}, 0.85f, 1.1f},
    {"STYLE_BACKGROUND+2", StyleBackground, {"4e4e4e", "2e2e29", "2e2e2e", "aeaeae", "2e2e3e", "3e3737", "3e372e"}, 0.65f, 1.0f},
    {"STYLE_BACKGROUND+1", StyleBackground, {"3e3e3e", "1e1e19", "1e1e1e", "9e9e9e", "1e1e2e", "2e2727", "2e271e"}, 0.45f, 0.9f},
    {"STYLE_BACKGROUND", StyleBackground, {"2e2e2e", "0e0e09", "0e0e0e", "8e8e8e", "0e0e1e", "1e1717", "1e170e"}, 0.2f, 0.8f},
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
    {"STYLE_MAINCOLOR", StyleMainColor, {"8f8f9f", "6f6f5f", "6f6f6f", "cfcfcf", "6f6f7f", "7f7777", "7f776f"}, 1.2f, 1.3f},};
// clang-format on
constexpr size_t kNameCount = std::size(kNames);

// The values of the current style, one for each entry of the table above.
struct Value
{
    QString text;
    QRgb colour;
};
std::array<Value, kNameCount> g_Values;

struct Rgb
{
    int red, green, blue;
    int average() const { return (red + green + blue) / 3; }
    bool isDark() const { return average() < 128; }
};

Rgb rgbOf(int colour)
{
    return {colour >> 16 & 255, colour >> 8 & 255, colour & 255};
}

QString freeValue(const StyleName& entry, const Theme::Style& style)
{
    const Rgb colour = rgbOf(style.colour);
    const bool first = entry.group == StyleBorderRadius ? style.roundCorners : colour.isDark();
    const FreeValue& value = first ? entry.first : entry.second;
    if (value.text)
        return QString::fromLatin1(value.text);
    if (entry.group == StyleTextColor) {
        const int grey = colour.average();
        return toHexColor(grey, grey, grey, value.factor);
    }
    return toHexColor(colour.red, colour.green, colour.blue, value.factor);
}

void fillValues(const Theme::Style& style)
{
    for (size_t i = 0; i < kNameCount; ++i) {
        const QString text = style.code == Theme::FreeStyle ? freeValue(kNames[i], style)
                                                            : QString::fromLatin1(kNames[i].fixed[style.code]);
        g_Values[i] = {text, text.toUInt(nullptr, 16)};
    }
}

bool isStyleCode(int code)
{
    return (code >= 0 && code <= 6) || code == Theme::FreeStyle;
}

// Icons that are only made grey look much the same on a dark ground.
class FadingStyle : public QProxyStyle
{
public:
    FadingStyle() : QProxyStyle("Fusion") {}

    QPixmap generatedIconPixmap(QIcon::Mode mode, const QPixmap& icon, const QStyleOption* option) const override
    {
        const QPixmap usual = QProxyStyle::generatedIconPixmap(mode, icon, option);
        if (mode != QIcon::Disabled || usual.isNull())
            return usual;
        QImage faded = usual.toImage().convertToFormat(QImage::Format_ARGB32);
        for (int y = 0; y < faded.height(); ++y)
            for (QRgb& pixel : std::span(reinterpret_cast<QRgb*>(faded.scanLine(y)), size_t(faded.width())))
                pixel = qRgba(qRed(pixel), qGreen(pixel), qBlue(pixel), qAlpha(pixel) * 2 / 5);
        return QPixmap::fromImage(faded);
    }
};

QString styleFile()
{
    return userDataPath() + "stylecode.ini";
}

} // namespace

QString applyStyleCode(const QString& text, int groupMask)
{
    Theme::instance();
    static const QString prefix = QStringLiteral("STYLE_");
    QString result;
    result.reserve(text.size());
    const QStringView all(text);
    qsizetype done = 0;
    for (qsizetype at = text.indexOf(prefix); at >= 0; at = text.indexOf(prefix, at)) {
        const QStringView rest = all.mid(at);
        const auto entry = std::find_if(std::begin(kNames), std::end(kNames), [&](const StyleName& candidate) {
            const QLatin1String name(candidate.name.data(), qsizetype(candidate.name.size()));
            // The last character tells most names apart.
            return rest.size() >= name.size() && rest[name.size() - 1] == name.back() && rest.startsWith(name);
        });
        if (entry == std::end(kNames) || !(entry->group & groupMask)) {
            at += prefix.size();
            continue;
        }
        result += all.mid(done, at - done);
        result += g_Values[size_t(entry - kNames)].text;
        at += qsizetype(entry->name.size());
        done = at;
    }
    result += all.mid(done);
    return result;
}

QColor styleColour(std::string_view name)
{
    Theme::instance();
    for (size_t i = 0; i < kNameCount; ++i)
        if (kNames[i].name == name)
            return QColor(g_Values[i].colour);
    return Qt::black;
}

QString toHexColor(int red, int green, int blue, float factor)
{
    // In double: 100 x 1.3f is a little below 130 and gives 129.
    const auto scaled = [factor](int channel) { return int(std::clamp(channel * double(factor), 0.0, 255.0)); };
    return QStringLiteral("%1").arg(scaled(red) << 16 | scaled(green) << 8 | scaled(blue), 6, 16, QLatin1Char('0'));
}

QIcon themeIcon(const QString& name)
{
    Theme::instance();
    const QIcon icon = QIcon::fromTheme(name);
    static QSet<QString> missing;
    if (icon.isNull() && !missing.contains(name)) {
        missing.insert(name);
        qWarning("No icon named \"%s\"", qUtf8Printable(name));
    }
    return icon;
}

Theme::Style Theme::storedStyle()
{
    const Style standard;
    if (!QFile::exists(styleFile()))
        return standard;
    const QSettings file(styleFile(), QSettings::IniFormat);
    const auto number = [&](const char* key, int fallback) {
        bool ok = true;
        const int value = file.contains(key) ? file.value(key).toInt(&ok) : 0;
        return ok ? value : fallback;
    };
    Style style;
    style.code = number("stylecode", standard.code);
    style.colour = number("stylecolor", standard.colour);
    style.roundCorners = file.value("styleborder").toBool();
    if (!isStyleCode(style.code))
        style.code = standard.code;
    if (style.colour < 0 || style.colour > 0xffffff)
        style.colour = standard.colour;
    return style;
}

Theme& Theme::instance()
{
    static Theme theme;
    return theme;
}

Theme::Theme() : m_Style(storedStyle())
{
    std::cout << "StyleCodeFromFolderSettings: " << m_Style.code << std::endl;
    std::cout << "StyleColorFromFolderSettings: " << m_Style.colour << std::endl;
    std::cout << "StyleBorderFromFolderSettings: " << m_Style.roundCorners << std::endl;
    fillValues(m_Style);
    registerIcons();
    QIcon::setThemeSearchPaths(QIcon::themeSearchPaths() << ":/icons");
    QIcon::setThemeName("silk");
}

void Theme::setStyle(const Style& style)
{
    if (!isStyleCode(style.code))
        return;
    QSettings file(styleFile(), QSettings::IniFormat);
    file.setValue("stylecode", style.code);
    file.setValue("stylecolor", style.colour);
    file.setValue("styleborder", style.roundCorners);
    if (style == m_Style)
        return;
    m_Style = style;
    fillValues(style);
    tellCore();
    if (m_bPrepared)
        applyColours();
    emit changed();
}

void Theme::prepareApplication()
{
    QApplication::setStyle(new FadingStyle);
    QFont font("Arial");
    font.setPixelSize(11);
    QApplication::setFont(font);
    m_bPrepared = true;
    applyColours();
}

// The image core draws some pictures itself: curves, histograms, the ground behind a photo.
void Theme::tellCore() const
{
    struct CoreColours
    {
        unsigned background, line;
    };
    constexpr CoreColours fixed[] = {{0x3e3e3e, 0xbfbfbf}, {0x1e1e1e, 0x9f9f8f}, {0x1e1e1e, 0x9f9f9f},
                                     {0x9e9e9e, 0x5f5f5f}, {0x1e1e2e, 0x9f9faf}, {0x2e2727, 0xaf9f9f},
                                     {0x2e2727, 0xaf9f9f}};
    CoreColours colours;
    if (m_Style.code != FreeStyle)
        colours = fixed[m_Style.code];
    else if (rgbOf(m_Style.colour).isDark())
        colours = {unsigned(m_Style.colour) >> 1 & 0x7f7f7f, 0xafafaf};
    else
        colours = {unsigned(m_Style.colour), 0x5f5f5f};
    MP_UI_SetBackgroundColor(colours.background);
    MP_UI_SetLineColor(colours.line);
}

bool Theme::isLight() const
{
    return styleColour("STYLE_TEXTCOLOR").lightness() < 128;
}

// What the style sheet leaves to the widget style, such as the lists of a file dialog, takes its colours from here.
void Theme::applyColours()
{
    QIcon::setThemeName(isLight() ? "silk-light" : "silk");
    const std::pair<QPalette::ColorRole, std::string_view> roles[] = {
        {QPalette::Window, "STYLE_BACKGROUND"},
        {QPalette::WindowText, "STYLE_TEXTCOLOR"},
        {QPalette::Base, "STYLE_BOXCOLOR"},
        {QPalette::AlternateBase, "STYLE_BOXCOLOR-1"},
        {QPalette::Text, "STYLE_TEXTCOLOR"},
        {QPalette::PlaceholderText, "STYLE_TEXTCOLOR-4"},
        {QPalette::Button, "STYLE_BACKGROUND+3"},
        {QPalette::ButtonText, "STYLE_TEXTCOLOR+1"},
        {QPalette::BrightText, "STYLE_TEXTCOLOR+2"},
        {QPalette::ToolTipBase, "STYLE_BACKGROUND+3"},
        {QPalette::ToolTipText, "STYLE_TEXTCOLOR+1"},
        {QPalette::Highlight, "STYLE_MAINCOLOR-1"},
        {QPalette::HighlightedText, "STYLE_TEXTCOLOR+2"},
    };
    QPalette palette(styleColour("STYLE_BACKGROUND+3"), styleColour("STYLE_BACKGROUND"));
    for (const auto& [role, name] : roles)
        palette.setColor(role, styleColour(name));
    palette.setColor(QPalette::Link, QColor(0x14, 0x14, 0x7f)); // help texts stand on a light ground in every style
    for (const auto role : {QPalette::WindowText, QPalette::Text, QPalette::ButtonText})
        palette.setColor(QPalette::Disabled, role, styleColour("STYLE_DISABLEDTEXT"));
    QApplication::setPalette(palette);
}

QString Theme::styleSheet() const
{
    QFile file(":/styles/style.css");
    if (!file.open(QIODevice::ReadOnly))
        return {};
    return applyStyleCode(QString::fromUtf8(file.readAll()));
}
