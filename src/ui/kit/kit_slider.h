#pragma once

#include "ui/kit/opacity_slider.h"

#include <QWidget>

namespace GUI {

class CSpinBox;

// A parameter of the tool windows: a title between the texts of both ends, a slider below them, and with a unit
// also a number box. It tells first the new value, then that the user has finished. Without a number box it can be
// faded.
class CSlider : public QWidget
{
    Q_OBJECT
public:
    CSlider(QWidget* parent, const QString& title, const QString& leftCaption, const QString& rightCaption);
    CSlider(QWidget* parent, const QString& title, const QString& leftCaption, const QString& rightCaption,
            const QString& unit, int min, int max);

    int value() const { return m_iValue; }
    void setValue(int v, bool silent);
    float relative() const; // 0 to 1 over the range
    void setRelative(float t, bool silent);

    void setDefaultRelative(float t);
    void setReferenceRelative(float t);
    void setReferenceEnabled(bool on) { m_pSlider->setReferenceEnabled(on); }
    bool isAtReference() const { return m_pSlider->isAtReference(); }
    void setHighlightColor(QColor c) { m_pSlider->setHighlightColor(c); }
    void setGrooveGradient(const QString& stops) { m_pSlider->setGrooveGradient(stops); }

    void setEnabled(bool on);                       // slider and number box; the texts keep their look
    void setTracking(bool on) { m_bTracking = on; } // tell values while the handle is dragged
    void setOpacity(float o);
    void triggerAction(QAbstractSlider::SliderAction a) { m_pSlider->triggerAction(a); }

    void SingleStepMinus() { m_pSlider->SingleStepMinus(); }
    void SingleStepPlus() { m_pSlider->SingleStepPlus(); }

signals:
    void SigValueChanged();
    void SigControlFinished();

private:
    CSlider(QWidget* parent, const QString& title, const QString& leftCaption, const QString& rightCaption,
            const QString& unit, int min, int max, bool withSpinBox);

    void SliderUpdated();
    void SpinBoxUpdated();
    void take(int v);
    void announceValue(bool silent);
    void announceFinish(bool silent);

    int m_iMinimum;
    int m_iMaximum;
    int m_iValue;
    LastTold m_Told;
    bool m_bTracking = false;
    bool m_bFinishPending = false; // a change was told, its end not yet
    COpacitySlider* m_pSlider;
    CSpinBox* m_pSpinBox = nullptr;
    COpacityLabel* m_pUnit = nullptr;
    COpacityLabel* m_pLeftCaption;
    COpacityLabel* m_pTitle;
    COpacityLabel* m_pRightCaption;
};

} // namespace GUI
