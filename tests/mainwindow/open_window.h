#pragma once

// The main window as a user has it, with a home of its own, photos to load, and answers to its questions.

#include "mainwindow/main_window.h"
#include "support/answers.h"
#include "support/focus_slices.h"
#include "support/temporary_home.h"

#include <QAction>
#include <QStringList>
#include <QTimer>

class OpenWindow
{
public:
    // Most tests want to see the chain, and a picture that only the chain has changed.
    enum Start { AsExpert, AsInstalled };
    explicit OpenWindow(const QString& arguments = {}, Start start = AsExpert);

    HDRMainWindow window;

    void load(const QStringList& files); // and waits for it
    void waitUntilIdle();
    QAction* action(const char* name) const { return window.findChild<QAction*>(name); }
    void click(const char* name) const { action(name)->trigger(); }
    bool isModified() const { return action("saveProject")->isEnabled(); }

    Picture shown() const; // the picture of the stage
};

// Three photos, each of them sharp in one band, as 16-bit files "Grün 9.tiff" to "Grün 11.tiff". The names are
// given in a wrong order.
QStringList writeSlices(const QString& folder, const FocusSlices& slices);
