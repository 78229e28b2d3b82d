#include "ui/kit/opacity_slider.h"

#include "ui/kit/ranged_values.h"
#include "ui/kit/slider_looks.h"

#include <QHoverEvent>
#include <QSignalBlocker>
#include <QStyleOption>
#include <QStylePainter>
#include <utility>

namespace GUI {

COpacitySlider::COpacitySlider(int minimum, int maximum, QWidget* parent)
    : COpacityBase(parent), m_iDefault((minimum + maximum) / 2), m_iReference(m_iDefault), m_Told{m_iDefault}
{
    setRange(minimum, maximum);
    QSlider::setValue(m_iDefault);
    setOrientation(Qt::Horizontal);
    setSingleStep(1);
    setPageStep(0);
    setAttribute(Qt::WA_Hover);
    connect(this, &QSlider::valueChanged, this, &COpacitySlider::ValueChanged);
    connect(this, &QSlider::sliderReleased, this, &COpacitySlider::SliderReleased);
}

void COpacitySlider::setDefaultValue(int v)
{
    m_iDefault = clampInt(v, minimum(), maximum());
}

void COpacitySlider::setReferenceValue(int v)
{
    m_iReference = clampInt(v, minimum(), maximum());
}

void COpacitySlider::setValue(int v, bool silent)
{
    {
        const QSignalBlocker blocker(this);
        QSlider::setValue(v);
    }
    if (m_Told.isNews(value()) && !silent)
        emit SigValueChanged();
    updateStyle();
}

void COpacitySlider::ValueChanged()
{
    updateStyle();
    if (m_Told.isNews(value()))
        emit SigValueChanged();
}

void COpacitySlider::SliderReleased()
{
    updateStyle();
    emit SigSliderReleased();
}

void COpacitySlider::SingleStepMinus()
{
    if (isEnabled())
        setValue(value() - singleStep(), false);
}

void COpacitySlider::SingleStepPlus()
{
    if (isEnabled())
        setValue(value() + singleStep(), false);
}

void COpacitySlider::setGrooveGradient(const QString& stops)
{
    m_Tag.styleTemplate = stops.isEmpty() ? QString() : grooveStyleSheet(stops);
    updateStyle();
}

void COpacitySlider::updateStyle()
{
    m_Tag.apply(this, value() != m_iReference,
                "QSlider::handle:horizontal { background: COLOR_TAG; }"
                "QSlider::handle:horizontal:hover { background: " +
                    m_Tag.colour.lighter(130).name() + "; }");
}

QRect COpacitySlider::partRect(QStyle::SubControl part) const
{
    QStyleOptionSlider option;
    initStyleOption(&option);
    return style()->subControlRect(QStyle::CC_Slider, &option, part, this);
}

void COpacitySlider::updateHover(QPoint p)
{
    const bool before = std::exchange(m_bOverHandle, isOverHandle(p));
    if (m_bOverHandle != before)
        update();
}

bool COpacitySlider::event(QEvent* event)
{
    if (event->type() == QEvent::HoverEnter || event->type() == QEvent::HoverMove ||
        event->type() == QEvent::HoverLeave)
        updateHover(static_cast<QHoverEvent*>(event)->position().toPoint());
    return QSlider::event(event);
}

void COpacitySlider::mousePressEvent(QMouseEvent* event)
{
    m_bPressed = true;
    m_bJumpedOnRelease = false;
    QSlider::mousePressEvent(event);
}

void COpacitySlider::mouseReleaseEvent(QMouseEvent* event)
{
    const QPoint p = event->position().toPoint();
    const bool isClick = std::exchange(m_bPressed, false) && event->button() == Qt::LeftButton;
    if (isClick && !isSliderDown() && !isOverHandle(p) && !m_bDoubleClickResetDone)
        jumpTo(p);
    m_bDoubleClickResetDone = false;
    QSlider::mouseReleaseEvent(event);
}

// The middle of the handle goes to the pointer.
void COpacitySlider::jumpTo(QPoint p)
{
    const QRect handle = partRect(QStyle::SC_SliderHandle), groove = partRect(QStyle::SC_SliderGroove);
    const int first = groove.left(), last = groove.right() - handle.width();
    if (last <= first)
        return; // no room to move
    const int left = clampInt(p.x() - (handle.width() - 1) / 2, first, last);
    const float way = float(maximum() - minimum()) * (float(left - first) / float(last - first));
    setValue(minimum() + roundHalfAway(way), false);
    updateHover(p);
    m_bJumpedOnRelease = true;
}

void COpacitySlider::mouseDoubleClickEvent(QMouseEvent* event)
{
    const QPoint p = event->position().toPoint();
    if (event->button() == Qt::LeftButton && isOverHandle(p) && !m_bJumpedOnRelease) {
        QSlider::setValue(m_iDefault);
        updateHover(p);
        m_bDoubleClickResetDone = true;
    }
    QSlider::mouseDoubleClickEvent(event);
}

void COpacitySlider::wheelEvent(QWheelEvent* event)
{
    if (!hasFocus())
        return event->ignore(); // the panel around it scrolls
    if (const int notches = m_Wheel.after(event->angleDelta().y()))
        setValue(value() + notches * singleStep(), false);
    event->accept();
}

void COpacitySlider::keyPressEvent(QKeyEvent* event)
{
    constexpr int keyInterval = 100; // milliseconds: auto-repeat would flood the calculation
    if (m_LastKey.isValid() && m_LastKey.elapsed() < keyInterval)
        return;
    QSlider::keyPressEvent(event);
    m_LastKey.start();
}

void COpacitySlider::focusInEvent(QFocusEvent* event)
{
    setFocusPolicy(Qt::WheelFocus);
    QSlider::focusInEvent(event);
}

void COpacitySlider::focusOutEvent(QFocusEvent* event)
{
    setFocusPolicy(Qt::StrongFocus);
    QSlider::focusOutEvent(event);
}

void COpacitySlider::paintEvent(QPaintEvent*)
{
    QStyleOptionSlider option;
    initStyleOption(&option);
    option.subControls = QStyle::SC_SliderGroove | QStyle::SC_SliderHandle;
    option.activeSubControls = m_bOverHandle ? QStyle::SC_SliderHandle : QStyle::SC_None;
    QStylePainter painter(this);
    painter.setOpacity(opacity);
    painter.drawComplexControl(QStyle::CC_Slider, option);
}

} // namespace GUI
