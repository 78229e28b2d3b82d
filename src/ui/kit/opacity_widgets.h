#pragma once

#include <QColor>
#include <QElapsedTimer>
#include <QGroupBox>
#include <QLabel>
#include <QPushButton>
#include <QSlider>
#include <QStyle>
#include <utility>

namespace GUI {

/// A widget that can be painted translucent. The owner sets the opacity and repaints.
template <class T> class COpacityBase : public T
{
public:
    using T::T;
    float opacity = 1; ///< 0 invisible to 1 opaque
};

class COpacityGroupBox : public COpacityBase<QGroupBox>
{
public:
    explicit COpacityGroupBox(QWidget* parent) : COpacityBase(parent) {}

protected:
    void paintEvent(QPaintEvent* event) override;
};

/// Paints its text only.
class COpacityLabel : public COpacityBase<QLabel>
{
public:
    COpacityLabel(const QString& text, QWidget* parent) : COpacityBase(text, parent) {}

protected:
    void paintEvent(QPaintEvent* event) override;
};

class COpacityPushButton : public COpacityBase<QPushButton>
{
public:
    explicit COpacityPushButton(QWidget* parent) : COpacityBase(parent) {}

protected:
    void paintEvent(QPaintEvent* event) override;
};

/// How a widget marks a value that differs from a reference: its own style sheet, followed by one in the mark's
/// colour.
struct ColourTag
{
    bool enabled = false; ///< compare with the reference
    QColor colour = Qt::red;
    QString styleTemplate; ///< applied at all times

    /// Sets the style sheet that belongs to the widget's state; in the highlight COLOR_TAG stands for the colour.
    void apply(QWidget* widget, bool differs, const QString& highlight) const;
};

/// The value that was told last, so that each is told once.
struct LastTold
{
    int value;
    bool isNews(int v) { return std::exchange(value, v) != v; }
};

/// The kit's horizontal slider. A double click on the handle restores the default, a click on the groove brings the
/// handle there. A value that differs from the reference colours the handle.
class COpacitySlider : public COpacityBase<QSlider>
{
    Q_OBJECT
public:
    COpacitySlider(int minimum, int maximum, QWidget* parent);

    void setDefaultValue(int v);
    void setReferenceValue(int v); ///< this and the next two show with the next updateStyle
    void setReferenceEnabled(bool on) { m_Tag.enabled = on; }
    void setHighlightColor(QColor c) { m_Tag.colour = c; }
    bool isAtReference() const { return m_Tag.enabled && value() == m_iReference; }

    void setValue(int v, bool silent);
    void setGrooveGradient(const QString& stops); ///< an empty text removes it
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
    int m_iWheelRest = 0; ///< of a notch, from fine wheels
    QElapsedTimer m_LastKey;
    bool m_bOverHandle = false;
    bool m_bPressed = false;              ///< a release whose press was kept from the slider is no click
    bool m_bJumpedOnRelease = false;      ///< a double click that follows doesn't reset
    bool m_bDoubleClickResetDone = false; ///< the release that follows doesn't jump
};

} // namespace GUI
