#pragma once

// Small questions to pixmaps, mouse buttons and buttons.

#include <QtCore/qnamespace.h>

class QAbstractButton;
class QPixmap;

bool isValidPixmap(const QPixmap* pixmap);
inline bool isLeftButton(int button)
{
    return button == Qt::LeftButton;
}
inline bool isRightButton(int button)
{
    return button == Qt::RightButton;
}
// Leaves the button's signals unblocked.
void setCheckedBlocked(QAbstractButton* button, bool on, bool block);
