/*
 * Answers whether a pixmap holds a picture, and checks buttons with or without their signals.
 */
#include "ui/kit/widget_states.h"

#include <QAbstractButton>
#include <QPixmap>

bool isValidPixmap(const QPixmap* pixmap)
{
    return pixmap && !pixmap->isNull();
}

void setCheckedBlocked(QAbstractButton* button, bool on, bool block)
{
    button->blockSignals(block);
    button->setChecked(on);
    button->blockSignals(false);
}
