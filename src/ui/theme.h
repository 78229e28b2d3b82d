#pragma once

#include "ui/style_table.h"

#include <QColor>
#include <QIcon>
#include <QObject>
#include <QString>
#include <string_view>

// The program's look. No window holds a colour of its own: its style sheets are written with names such as
// "#STYLE_BACKGROUND+3" and "STYLE_BORDERRADIUS-2", which the current style fills with colours and pixel lengths.

// The style sheet text with the names of the selected groups replaced.
QString applyStyleCode(const QString& text, int groupMask = StyleAll);

// One colour of the current style for painting: styleColour("STYLE_MAINCOLOR-2"). Black for an unknown name.
QColor styleColour(std::string_view name);

// An icon of the program by its name in resources/icons/icons.tsv.
QIcon themeIcon(const QString& name);

class Theme : public QObject
{
    Q_OBJECT

public:
    using Style = InterfaceStyle;
    static constexpr int FreeStyle = Style::freeCode;

    static Theme& instance();

    static Style storedStyle();

    const Style& style() const { return m_Style; }
    const StyleTable& table() const { return m_Table; }
    void setStyle(const Style& style); // stores it for the next start and changes the look at once

    // Gives the application its widget style, font, icons and palette. Call once, when the application object
    // exists.
    void prepareApplication();

    // Hands the colours over with which the image core draws. Call once, when the core is ready.
    void tellCore() const;

    // The sheet that the main window sets; everything below it inherits its rules. Empty when the file is missing.
    QString styleSheet() const;

signals:
    void changed(); // whoever keeps a text or picture made with the old colours makes it again

private:
    Theme();
    bool isLight() const;
    void applyColours();

    Style m_Style;
    StyleTable m_Table{m_Style};
    bool m_bPrepared = false;
};

// What is made of the colours of the style is made now, and again whenever they change.
template <typename Make> void followTheme(QObject* owner, Make make)
{
    make();
    QObject::connect(&Theme::instance(), &Theme::changed, owner, make);
}
