#pragma once

#include "ui/windows/dialog_base.h"

// Greets the user with a page of HTML, which may come from the network. A link to the guide shows that here.
class HDRWelcomeWindow : public HDRInfoDialog
{
    Q_OBJECT

public:
    HDRWelcomeWindow(const QString& page, QWidget* parent);

    // Beside the program; a page can show no other picture but those of the guide
    static constexpr char startPicture[] = "images/lumetrabackpro.png", guide[] = "docs/guide.md";

    // Whether the user wants to see it at every start
    static bool loadShowAlways();
    static void saveShowAlways(bool always);
    static void resetShowAlways() { saveShowAlways(true); }
};
