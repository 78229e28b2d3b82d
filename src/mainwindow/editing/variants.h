#pragma once

// The finished picture is calculated once for each entry of a list, and the user chooses among the results by eye.

#include "ui/main_window_interface.h"

#include <QObject>

class HDRAlgorithmBrowser;
class HDRMainWindow;

class Variants : public QObject
{
public:
    explicit Variants(HDRMainWindow& window);

    void choose(const QStringList& names, const IMainWindow::SetVariant& setVariant);

private:
    void addShownPicture(int variant);

    HDRMainWindow& m_Window;
    HDRAlgorithmBrowser* m_pBrowser = nullptr; // is built when it is first needed
};
