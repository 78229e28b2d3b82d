#pragma once

#include "core/params.h"
#include "ui/kit/input_capture.h"

#include <array>
#include <QLabel>

class QComboBox;
class QHBoxLayout;
class QPushButton;
class QSpinBox;

// The picture of a position picker. Tells where the mouse is, 0..1 of its width and height.
class HDRPositionPickerLabel : public QLabel
{
    Q_OBJECT

public:
    explicit HDRPositionPickerLabel(class HDRPositionPicker* picker);

signals:
    void mouseMove(float x, float y); // without the left button
    void mouseDrag(float x, float y); // with it
    void mousePress(float x, float y);
    void mouseRelease(float x, float y);

protected:
    void paintEvent(QPaintEvent* event) override;
    void mouseMoveEvent(QMouseEvent* event) override;
    void mousePressEvent(QMouseEvent* event) override;
    void mouseReleaseEvent(QMouseEvent* event) override;

private:
    QPointF relative(const QMouseEvent* event) const;

    const HDRPositionPicker* m_pPicker;
};

// The editor of every control of an operator that is no slider: a position or a line on the picture, a curve, a
// colour, or the shapes that limit the operator. Setters are silent; valueUpdated() tells what the user changed.
class HDRPositionPicker : public QWidget, public IGlobalStateReceiver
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
    void setGeometry(float x1, float y1, float x2, float y2, float x3, float y3, float x4, float y4, int i);
    void getGeometry(int i, float* x1, float* y1, float* x2, float* y2, float* x3, float* y3, float* x4,
                     float* y4) const;   // each may be null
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

protected:
    void globalStateStarted() override;
    void globalStateFinished() override;
    bool globalStateEvent(QObject* watched, QEvent* event) override;

private:
    friend class HDRPositionPickerLabel;
    using Values = std::array<float, MP_MAX_PARAMETERSETS>;

    void addPickButton(QHBoxLayout* row);
    void addNumbers(QHBoxLayout* row);
    void fillCurves();
    QImage draw() const;
    void updateNumbers();

    void select(float x, float y);
    void moveTo(float x, float y, int i);
    void dragTo(float x, float y);
    void pressAt(float x, float y);
    void numberEdited(size_t edited);
    void curveChosen(int index);
    void pickButtonClicked();

    const Kind m_Kind;
    Values m_Values{}, m_Defaults{};
    int m_iSelected = -1; // the point under the mouse
    int m_iPositionType = 0, m_iSplineCategory = 0, m_iSplineColor = 0;
    bool m_bPressed = false;     // the capture has taken the press of a button, and takes its release
    bool m_bJustStopped = false; // by a click on the button that had started it

    HDRPositionPickerLabel* m_pLabel;
    QPushButton* m_pPickButton = nullptr;
    std::array<QSpinBox*, 3> m_Numbers{}; // x and y in pixels, or red, green and blue
    QComboBox* m_pCurves = nullptr;       // the ready-made ones; the first entry stands for one of the user's own
};
