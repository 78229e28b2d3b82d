#pragma once

// What the names in the program's style sheets stand for. There are seven fixed styles, and a free one that is
// derived from a single colour.

#include <QColor>
#include <QString>
#include <string_view>
#include <vector>

struct InterfaceStyle
{
    static constexpr int fixedCount = 7, freeCode = 99;

    int code = 4;             // 0 to 6: "StyleSheet 1" to "StyleSheet 7", or freeCode
    int colour = 0x5f5f5f;    // 0xRRGGBB, for the free style
    bool roundCorners = true; // for the free style

    bool hasKnownCode() const { return (code >= 0 && code < fixedCount) || code == freeCode; }
    int grey() const { return (qRed(QRgb(colour)) + qGreen(QRgb(colour)) + qBlue(QRgb(colour))) / 3; }
    bool hasDarkColour() const { return grey() < 128; }

    bool operator==(const InterfaceStyle&) const = default;
};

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

class StyleTable
{
public:
    explicit StyleTable(const InterfaceStyle& style); // with a known code

    QString fill(const QString& text, int groupMask) const;
    QColor colour(std::string_view name) const; // black for an unknown name

private:
    struct Value
    {
        QString text;
        QRgb colour;
    };
    void makeReadable(Value& text) const;

    std::vector<Value> m_Values; // one for each name
};

// Six lower-case hex digits of the colour after each channel was multiplied by the factor.
QString toHexColor(int red, int green, int blue, float factor = 1.0f);
