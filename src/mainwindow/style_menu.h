#pragma once

#include <QMenu>

class HDRStyleSelectWindow;

// Chooses the program's look.
class StyleMenu : public QMenu
{
    Q_OBJECT

public:
    explicit StyleMenu(QWidget* parent);

private:
    void chooseFreeStyle();
    void showStyle(); // title, icon and check marks of the current one

    HDRStyleSelectWindow* m_pStyleWindow = nullptr;
};
