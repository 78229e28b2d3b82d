/*
 * Keeps the current style with its table of values and passes them on to the style sheets, the
 * palette, the icons and the image core. The first call of Theme::instance reads the stored style
 * and sets up the icons. setStyle stores a new style, rebuilds the table, tells the core and the
 * application, and emits changed last, when all lookups already give new values. The palette is
 * left alone until prepareApplication has run.
 */
#include "ui/theme.h"

#include "core/drawing/line_colours.h"
#include "core/ini_file.h"
#include "core/log.h"
#include "core/settings.h"
#include "ui/program_style.h"
#include "ui/user_paths.h"

#include <QApplication>
#include <QFile>
#include <QFont>
#include <QPalette>
#include <QSet>

// The drawn icons lie in this library, where the linker takes only what somebody names.
static void registerIcons()
{
    // The macro declares a function of the global namespace, so it has to be used outside any
    // other.
    Q_INIT_RESOURCE(icons);
    Q_INIT_RESOURCE(images);
}

static QString styleFile()
{
    return userDataPath() + "stylecode.ini";
}

QString applyStyleCode(const QString& text, int groupMask)
{
    return Theme::instance().table().fill(text, groupMask);
}

QColor styleColour(std::string_view name)
{
    return Theme::instance().table().colour(name);
}

QIcon themeIcon(const QString& name)
{
    Theme::instance(); // it tells Qt where the icons are
    const QIcon icon = QIcon::fromTheme(name);
    // Keeps the log short: a missing name is written once, however often it is asked for.
    static QSet<QString> missing;
    if (icon.isNull() && !missing.contains(name)) {
        missing.insert(name);
        logLine("No icon named \"%s\"", qUtf8Printable(name));
    }
    return icon;
}

Theme::Style Theme::storedStyle()
{
    const Style standard;
    if (!QFile::exists(styleFile()))
        return standard;
    const QSettings file(styleFile(), QSettings::IniFormat);
    // The fallback is for a value that isn't a number. A key that is absent from an existing file
    // counts as 0, just as an absent styleborder counts as false.
    const auto number = [&](const char* key, int fallback) {
        bool ok = true;
        const int value = file.contains(key) ? file.value(key).toInt(&ok) : 0;
        return ok ? value : fallback;
    };
    Style style;
    style.code = number("stylecode", standard.code);
    style.colour = number("stylecolor", standard.colour);
    style.roundCorners = file.value("styleborder").toBool();
    // Code and colour are checked one by one, so a bad colour doesn't cost the stored code. The
    // table relies on a known code.
    if (!style.hasKnownCode())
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

// m_Table is built from m_Style by its initialiser in the class, so m_Style must stay declared
// before it.
Theme::Theme() : m_Style(storedStyle())
{
    logLine("StyleCodeFromFolderSettings: %d", m_Style.code);
    logLine("StyleColorFromFolderSettings: %d", m_Style.colour);
    logLine("StyleBorderFromFolderSettings: %d", m_Style.roundCorners);

    registerIcons();
    QIcon::setThemeSearchPaths(QIcon::themeSearchPaths() << ":/icons");
    QIcon::setThemeName("silk");
}

void Theme::setStyle(const Style& style)
{
    if (!style.hasKnownCode())
        return;
    // Comes before the comparison, so the file is written even if the style is already the current
    // one.
    writeSettingsFile(styleFile(), [&](QSettings& file) {
        file.setValue("stylecode", style.code);
        file.setValue("stylecolor", style.colour);
        file.setValue("styleborder", style.roundCorners);
    });
    if (style == m_Style)
        return;
    m_Style = style;
    // Must come before applyColours and the signal, as both lead to lookups in this table.
    m_Table = StyleTable(style);
    tellCore();
    if (m_bPrepared)
        applyColours();
    emit changed();
}

void Theme::prepareApplication()
{
    // The application takes ownership of the style object.
    QApplication::setStyle(new ProgramStyle);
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
    // One row for each fixed style, in the order of the codes 0 to 6.
    constexpr CoreColours fixed[] = {{0x3e3e3e, 0xbfbfbf}, {0x1e1e1e, 0x9f9f8f}, {0x1e1e1e, 0x9f9f9f},
                                     {0x9e9e9e, 0x5f5f5f}, {0x1e1e2e, 0x9f9faf}, {0x2e2727, 0xaf9f9f},
                                     {0x2e2727, 0xaf9f9f}};
    CoreColours colours;
    // The shift halves all three channels at once, and the mask removes the bit that each takes
    // over from its neighbour: 0x5f5f5f becomes 0x2fafaf and then 0x2f2f2f.
    if (m_Style.code != FreeStyle)
        colours = fixed[m_Style.code];
    else if (m_Style.hasDarkColour())
        colours = {unsigned(m_Style.colour) >> 1 & 0x7f7f7f, 0xafafaf};
    else
        colours = {unsigned(m_Style.colour), 0x5f5f5f};
    MP_UI_SetBackgroundColor(colours.background);
    MP_UI_SetLineColor(colours.line);
}

bool Theme::isLight() const
{
    // Dark text means a light ground, which holds for fixed and free styles alike.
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
    // Qt derives the roles that the list doesn't name from these two colours, for the button and
    // the window.
    QPalette palette(styleColour("STYLE_BACKGROUND+3"), styleColour("STYLE_BACKGROUND"));
    for (const auto& [role, name] : roles)
        palette.setColor(role, styleColour(name));
    palette.setColor(QPalette::Link, QColor(0x14, 0x14, 0x6f)); // help texts stand on a light ground in every style
    // Has to follow the loop, because setColor without a group sets the disabled colours too.
    for (const auto role : {QPalette::WindowText, QPalette::Text, QPalette::ButtonText})
        palette.setColor(QPalette::Disabled, role, styleColour("STYLE_DISABLEDTEXT"));
    QApplication::setPalette(palette);
}

QString Theme::styleSheet() const
{
    QFile file(":/styles/style.css");
    if (!file.open(QIODevice::ReadOnly))
        return {};
    // The result holds the values of the moment, so it has to be fetched again after changed.
    return applyStyleCode(QString::fromUtf8(file.readAll()));
}
