#pragma once

#include "ui/windows/dialog_base.h"

// "Über Lumetra": the version, and whose work the program is built on.
class HDRAboutWindow : public HDRInfoDialog
{
    Q_OBJECT

public:
    HDRAboutWindow(QWidget* parent, const QString& homepage);

private:
    void addText(QLayout* rows, const QString& title, int height, const QString& html);
};
