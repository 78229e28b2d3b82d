#include "ui/kit/parameter_inputs.h"

#include <QKeyEvent>
#include <QLineEdit>
#include <QMouseEvent>
#include <QWheelEvent>

ParameterBar::ParameterBar(QWidget* parent) : QSlider(Qt::Horizontal, parent)
{
    setFixedHeight(14);
}

void ParameterBar::mouseMoveEvent(QMouseEvent* event)
{
    if (!m_bHeldStill)
        QSlider::mouseMoveEvent(event);
}

void ParameterBar::mouseReleaseEvent(QMouseEvent* event)
{
    m_bHeldStill = false;
    // The formula reaches one value beyond both ends, so that the outermost pixels give the ends for sure.
    if (event->button() == Qt::LeftButton && !isSliderDown() && width() > 0)
        setValue(minimum() - 1 + int(event->position().x() / width() * (maximum() - minimum() + 2)));
    QSlider::mouseReleaseEvent(event);
}

void ParameterBar::keyPressEvent(QKeyEvent* event)
{
    if (m_LastKey.isValid() && m_LastKey.elapsed() < m_fKeyInterval)
        return;
    m_LastKey.start();
    QSlider::keyPressEvent(event);
}

void ParameterBar::wheelEvent(QWheelEvent* event)
{
    event->ignore(); // the panel scrolls
}

ParameterValueBox::ParameterValueBox(QWidget* parent) : QSpinBox(parent)
{
    setFocusPolicy(Qt::StrongFocus);
    setFixedWidth(40);
    setButtonSymbols(QAbstractSpinBox::NoButtons);
    setContextMenuPolicy(Qt::NoContextMenu);
    setKeyboardTracking(false);
}

void ParameterValueBox::showNumber(bool on)
{
    lineEdit()->setVisible(on);
}

void ParameterValueBox::wheelEvent(QWheelEvent* event)
{
    if (hasFocus())
        QSpinBox::wheelEvent(event);
    else
        event->ignore();
}
