#pragma once

#include <QColor>
#include <QIcon>
#include <QObject>
#include <QString>
#include <string_view>

// The program's look. No window holds a colour of its own: its style sheets are written with names such as
// "#STYLE_BACKGROUND+3" and "STYLE_BORDERRADIUS-2", which the current style fills with colours and pixel lengths.
// There are seven fixed styles and a free one that is derived from a single colour.

// The groups of names that one call of applyStyleCode may fill.
enum StyleGroup {
    StyleBackground = 0x01,
    StyleBorderColor = 0x02,
    StyleBoxColor = 0x04,
    StyleBorderRadius = 0x08,
    StyleTextColor = 0x10,
    StyleMainColor = 0x20,
    StyleProgressText = 0x40,
    StyleSelectColor = 0x80,
    StyleAll = 0x7FFFFFFF
};

// The style sheet text with the names of the selected groups replaced.
QString applyStyleCode(const QString& text, int groupMask = StyleAll);

// One colour of the current style for painting: styleColour("STYLE_MAINCOLOR-2"). Black for an unknown name.
QColor styleColour(std::string_view name);

// Six lower-case hex digits of the colour after each channel was multiplied by the factor.
QString toHexColor(int red, int green, int blue, float factor = 1.0f);

// An icon of the program by its name in resources/icons/icons.tsv.
QIcon themeIcon(const QString& name);

class Theme : public QObject
{
    Q_OBJECT

public:
    static constexpr int FreeStyle = 99;

    struct Style
    {
        int code = 4;             // 0 to 6: "StyleSheet 1" to "StyleSheet 7", or FreeStyle
        int colour = 0x5f5f5f;    // 0xRRGGBB, for the free style
        bool roundCorners = true; // for the free style
        bool operator==(const Style&) const = default;
    };

    static Theme& instance();

    static Style storedStyle();

    const Style& style() const { return m_Style; }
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
    bool m_bPrepared = false;
};
