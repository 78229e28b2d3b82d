#pragma once

// The part of a picture that the user keeps, and the words that are written on it.

#include "core/drawing/fraction_rect.h"

#include <QRect>
#include <QString>

class QSettings;

struct SCropData
{
    enum Size { Small, Normal, Large };

    bool cropEnabled = false; // else the rectangle is not looked at
    bool subtitleAtBottom = true;
    bool background = false; // a dark box behind the subtitle
    float aspect = -1;       // width / height; negative: free
    float helpLines = -1;    // their distance from the sides, as a share of the crop; negative: none
    int size = Normal;       // of the subtitle
    QString text;
    QString fontFamily = "Arial";
    FractionRect rect;

    bool operator==(const SCropData&) const = default;
    void save(QSettings& project) const; // but for the help lines
    static SCropData load(const QSettings& project);
};

// The pixels that are kept of a picture of this size, at least one. The rectangle was chosen in a small view, so it
// has a fixed aspect only roughly; these pixels have it exactly.
QRect croppedPixels(const SCropData& crop, QSize picture);
