#pragma once

#include "ui/after_calculation.h"
#include "views/geometry/geometry_set.h"
#include "views/painter_window.h"

#include <QElapsedTimer>
#include <QTimer>
#include <vector>

class CGeometryLabel;
class HDRSlider;
class QButtonGroup;
class QLabel;
class QLayout;

// Here the user says with shapes where an operator acts. There is no way back: each finished change is committed at
// once, and the picture shows its effect.
class CGeometryPainter : public PainterWindow
{
    Q_OBJECT

public:
    explicit CGeometryPainter(QWidget* parent);

    void editGeometries(const GeometryValues& values, const QString& title); // returns when the window is closed
    bool updateIfVisible();                                                  // the result has changed

    const GeometrySet& shapes() const { return m_Shapes; }

signals:
    void committed(const GeometryValues& values);

protected:
    void refresh() override;

private:
    QLayout* buildSliders();
    QLayout* buildButtons();
    void addButton(QHBoxLayout* row, const char* icon, const QString& tip, const std::function<bool()>& isPossible,
                   const std::function<void()>& action, const char* shortcut = nullptr);
    void addEditButtons(QHBoxLayout* row);
    void addDisplayButtons(QHBoxLayout* row);
    void addSelectButtons(QHBoxLayout* row);

    void edit(const std::function<void()>& change); // and commit
    void commit();
    void deleteAll();
    void selectOther(bool forward);
    void chooseStrength(QPoint menuPlace);

    struct Slider
    {
        HDRSlider* widget;
        float CGeometry::*value;
    };
    struct Button
    {
        QPushButton* widget;
        std::function<bool()> isPossible;
    };

    GeometrySet m_Shapes;
    float m_fStrength = 0.5f; // of the light that shows where they act

    QLabel* const m_pTitle;
    CGeometryLabel* const m_pView;
    QButtonGroup* const m_pDisplays;
    std::vector<Slider> m_Sliders;
    std::vector<Button> m_Buttons;
    Shortcuts m_Shortcuts;

    AfterCalculation m_Redraw;
    QTimer m_Pulse;
    QElapsedTimer m_SincePulse;
};
