#pragma once

#include <QLabel>

// A small window beside the mouse that shows the pixels under it enlarged, while a colour is picked.
class Loupe : public QLabel
{
public:
    Loupe();

    void showAround(const QPixmap& picture, QPoint pixel, QPoint mouseOnScreen);
};
