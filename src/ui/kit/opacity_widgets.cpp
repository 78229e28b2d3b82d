#include "ui/kit/opacity_widgets.h"

#include <QStyleOption>
#include <QStylePainter>
#include <QTextOption>

namespace GUI {

void COpacityGroupBox::paintEvent(QPaintEvent*)
{
    QStyleOptionGroupBox option;
    initStyleOption(&option);
    QStylePainter painter(this);
    painter.setOpacity(opacity);
    painter.drawComplexControl(QStyle::CC_GroupBox, option);
}

void COpacityLabel::paintEvent(QPaintEvent*)
{
    QStylePainter painter(this);
    painter.setOpacity(opacity);
    painter.drawText(QRectF(contentsRect()), text(), QTextOption());
}

void COpacityPushButton::paintEvent(QPaintEvent*)
{
    QStyleOptionButton option;
    initStyleOption(&option);
    QStylePainter painter(this);
    painter.setOpacity(opacity);
    painter.drawControl(QStyle::CE_PushButton, option);
}

} // namespace GUI
