#pragma once

#include <QMenu>

// Chooses the program's look.
class StyleMenu : public QMenu
{
    Q_OBJECT

public:
    explicit StyleMenu(QWidget* parent);

private:
    void showStyle(); // title, icon and check marks of the current one
};
