#pragma once

#include "ui/windows/dialog_base.h"

// Greets the user with a page of HTML, which may come from the network.
class HDRWelcomeWindow : public HDRInfoDialog
{
    Q_OBJECT

public:
    HDRWelcomeWindow(const QString& page, QWidget* parent);

    static constexpr char startPicture[] = "images/lumetrabackpro.png"; // the only one that a page can show

    // Whether the user wants to see it at every start
    static bool loadShowAlways();
    static void saveShowAlways(bool always);
    static void resetShowAlways() { saveShowAlways(true); }
};
