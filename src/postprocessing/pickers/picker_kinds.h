#pragma once

// What a position picker edits: a few points, each kind with its own limits and its own controls above the picture.

#include "core/drawing/picker_overlay.h"
#include "core/params.h"

#include <array>
#include <functional>
#include <memory>
#include <QObject>
#include <QPointF>
#include <QSize>

class QHBoxLayout;

// By itself: points that may go anywhere.
class PickerKind : public QObject
{
    Q_OBJECT

public:
    using Values = std::array<float, MP_MAX_PARAMETERSETS>; // x and y of each point in turn

    PickerKind(PickerShape shape, int points) : shape(shape), points(points) {}

    const PickerShape shape;
    const int points; // that are drawn and can be taken
    Values values{}, defaults{};
    std::function<std::array<float, 3>()> shownWhite; // see HDRPositionPicker::setShownWhite

    virtual void setPoint(float x, float y, int i);
    virtual void setColour(Values&, float /*red*/, float /*green*/, float /*blue*/) {}
    virtual bool chooseCurves(int /*category*/, int /*preset*/) { return false; } // true: the defaults have changed
    virtual void describe(PickerOverlay&) const {}

    // In the picture, where y grows downwards
    virtual QPointF placeOf(int i) const { return {values[size_t(2 * i)], values[size_t(2 * i + 1)]}; }
    virtual void dragTo(float x, float y, int i) { setPoint(x, y, i); }
    virtual bool comesToAPress() const { return false; }

    virtual void addControls(QHBoxLayout*) {}
    virtual void updateControls() {}
    virtual bool fitTo(QSize /*photos*/) { return true; } // false: the picture doesn't take their shape

signals:
    void edited(); // by one of the controls
};

std::unique_ptr<PickerKind> positionKind();
std::unique_ptr<PickerKind> lineKind();
std::unique_ptr<PickerKind> curveKind();
std::unique_ptr<PickerKind> colourKind(); // its place on the wheel, then red, green and blue
