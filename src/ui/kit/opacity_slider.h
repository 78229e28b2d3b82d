#pragma once

#include "ui/kit/opacity_widgets.h"
#include "ui/kit/value_marks.h"
#include "ui/kit/wheel_notches.h"

#include <QElapsedTimer>
#include <QSlider>
#include <QStyle>

namespace GUI {

// The kit's horizontal slider. A double click on the handle restores the default, a click on the groove brings the
// handle there. A value that differs from the reference colours the handle.
class COpacitySlider : public COpacityBase<QSlider>
{
    Q_OBJECT
public:
    COpacitySlider(int minimum, int maximum, QWidget* parent);

    void setDefaultValue(int v);
    void setReferenceValue(int v); // this and the next two show with the next updateStyle
    void setReferenceEnabled(bool on) { m_Tag.enabled = on; }
    void setHighlightColor(QColor c) { m_Tag.colour = c; }
    bool isAtReference() const { return m_Tag.enabled && value() == m_iReference; }

    void setValue(int v, bool silent);
    void setGrooveGradient(const QString& stops); // an empty text removes it
    void updateStyle();

    void SingleStepMinus();
    void SingleStepPlus();

signals:
    void SigValueChanged();
    void SigSliderReleased();

protected:
    bool event(QEvent* event) override;
    void mousePressEvent(QMouseEvent* event) override;
    void mouseReleaseEvent(QMouseEvent* event) override;
    void mouseDoubleClickEvent(QMouseEvent* event) override;
    void wheelEvent(QWheelEvent* event) override;
    void keyPressEvent(QKeyEvent* event) override;
    void focusInEvent(QFocusEvent* event) override;
    void focusOutEvent(QFocusEvent* event) override;
    void paintEvent(QPaintEvent* event) override;

private:
    void ValueChanged();
    void SliderReleased();
    QRect partRect(QStyle::SubControl part) const;
    bool isOverHandle(QPoint p) const { return partRect(QStyle::SC_SliderHandle).contains(p); }
    void updateHover(QPoint p);
    void jumpTo(QPoint p);

    ColourTag m_Tag;
    int m_iDefault;
    int m_iReference;
    LastTold m_Told;
    WheelNotches m_Wheel;
    QElapsedTimer m_LastKey;
    bool m_bOverHandle = false;
    bool m_bPressed = false;              // a release whose press was kept from the slider is no click
    bool m_bJumpedOnRelease = false;      // a double click that follows doesn't reset
    bool m_bDoubleClickResetDone = false; // the release that follows doesn't jump
};

} // namespace GUI
