#pragma once

#include "core/params.h"

#include <array>
#include <functional>
#include <memory>
#include <QWidget>

class HDRPositionPickerLabel;
class PickerKind;
class QLabel;

// The editor of every control of an operator that is no slider: a position or a line on the picture, a curve, a
// colour, or the shapes that limit the operator. It draws the points and lets the mouse take them; what they mean,
// its PickerKind knows. Setters are silent; valueUpdated() tells what the user changed.
class HDRPositionPicker : public QWidget
{
    Q_OBJECT

public:
    enum Kind { Position, Line, Triangle, Curve, Colour, Geometry };

    HDRPositionPicker(int kind, const QString& name, QWidget* parent);
    ~HDRPositionPicker() override;

    // The picture in the main window from which the user may pick a colour or a position.
    static void setPickTarget(QLabel* label);

    // Values lie as in a chain's entry (ParameterKind): x and y of each point in turn, or for a colour its place on
    // the wheel, then red, green and blue. All are 0..1.
    void setPoint(float x, float y, int i); // for a colour: the one at this place of the wheel
    void setColor(float red, float green, float blue);
    // For a colour that the operator turns to grey: tells with which one the shown picture was made. The tint that
    // the pipette finds is what that has left, and comes on top of it.
    void setShownWhite(std::function<std::array<float, 3>()> white);
    using Shape = std::array<float, 8>;
    void setShape(int i, const Shape& shape);
    Shape getShape(int i) const;
    void getValues(float* values) const; // MP_MAX_PARAMETERSETS
    void setValues(const float* values);
    void matchSplinePreset(); // names the curve when it runs close to a ready-made one

    // Where a new entry starts
    void setDefaultPoint(float x, float y, int i);
    void setDefaultColor(float red, float green, float blue);
    void setSplinePreset(int category, int index); // becomes the current curve at once
    void getDefaultValues(float* values) const;
    void refresh(); // back to them

    void setPositionType(int marker) { m_iPositionType = marker; } // of PositionMarker
    void setSplineColor(int channel) { m_iSplineColor = channel; } // what the curve changes: 1 red, 2 green, 3 blue

    void updateRanges(); // to the size of the photos
    void updatePreview();
    void notifyValueUpdated() { emit valueUpdated(); }

signals:
    void valueUpdated();

private:
    QImage draw() const;
    void select(float x, float y);
    void dragTo(float x, float y);
    void pressAt(float x, float y);

    const std::unique_ptr<PickerKind> m_pKind;
    HDRPositionPickerLabel* const m_pLabel;
    int m_iSelected = -1; // the point under the mouse
    int m_iPositionType = 0, m_iSplineColor = 0;
};
