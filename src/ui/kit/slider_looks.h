#pragma once

// What the program's two kinds of slider have in common: HDRSlider of the docks, GUI::CSlider of the tool windows.

#include <QFont>
#include <QString>

// Stops of a gradient, for the groove of a slider that only says "less" and "more".
inline constexpr char greyGroove[] = "stop:0 #3f3f3f, stop:1 #bfbfbf";
inline constexpr char lightGreyGroove[] = "stop:0 #3f3f3f, stop:1 #dfdfdf";

inline QString grooveStyleSheet(const QString& stops)
{
    return "QSlider::groove:horizontal { background: qlineargradient(x1:0, y1:0, x2:1, y2:0, " + stops + "); }";
}

// The texts above a groove are small; those of its ends are the smallest.
inline constexpr int sliderEndPixels = 9, sliderNamePixels = 10;

inline QFont fontOfPixels(int height)
{
    QFont font;
    font.setPixelSize(height);
    return font;
}
