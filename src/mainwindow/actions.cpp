/*
 * Builds the menus and the main tool bar of the window from one table. The constructor first makes
 * the five menus, then walks the table, creating each action, storing it in its member and
 * appending it to its menu. Only after that can the action group and the tool bar use the members.
 * The tool bar shows the same action objects as the menus, so a checked or disabled state is seen
 * in both.
 */
#include "mainwindow/actions.h"

#include "mainwindow/main_window.h"
#include "ui/shortcut_config.h"

#include <QAction>
#include <QActionGroup>
#include <QMainWindow>
#include <QMenuBar>
#include <QToolBar>

namespace {

using A = WindowActions;
// The order of the rows is the order within each menu. Each action member needs a row: the
// constructor sets them nowhere else, and one left out would stay an uninitialised pointer.
const struct
{
    QMenu* A::*menu;
    QAction* A::*action;
    // The name need not match the member, as with "PresetCombine". Changing one loses the shortcut
    // and the icon kept under it. The text is the source string for the translation, so a new
    // wording needs a new translation.
    const char *name, *text;
    bool checkable = false, separated = false; // by a line from the one before
} kEntries[] = {
    {&A::file, &A::newProject, "newProject", "Neues Projekt"},
    {&A::file, &A::openProject, "openProject", "Projekt öffnen"},
    {&A::file, &A::saveProject, "saveProject", "Projekt speichern"},
    {&A::file, &A::saveProjectAs, "saveProjectAs", "Projekt speichern unter"},
    {&A::file, &A::loadPhotos, "loadPhotos", "Fotos laden", false, true},
    {&A::file, &A::imageBrowser, "imageBrowser", "Bildsequenz-Browser"},
    {&A::file, &A::saveResult, "saveResult", "Ergebnisbild speichern", false, true},
    {&A::file, &A::saveDepthMap, "saveDepthMap", "Tiefenkarte speichern"},
    {&A::file, &A::quit, "quit", "Beenden", false, true},

    {&A::edit, &A::setUndo, "setUndo", "Undo-Punkt setzen"},
    {&A::edit, &A::getUndo, "getUndo", "Rückgängig"},
    {&A::edit, &A::refresh, "refresh", "Aktualisieren", false, true},
    {&A::edit, &A::realTime, "realTime", "Echtzeit", true},
    {&A::edit, &A::rawAdjust, "rawAdjust", "RAW-Entwicklung ...", false, true},
    {&A::edit, &A::cropSeries, "cropSeries", "Sequenz zuschneiden"},
    {&A::edit, &A::editWeightMaps, "editWeightMaps", "Gewichte malen", true},
    {&A::edit, &A::combinePresets, "PresetCombine", "Voreinstellungen kombinieren"},
    {&A::edit, &A::rawdevelopment, "rawdevelopment", "RAW-Entwicklung lumetra...", false, true},
    {&A::edit, &A::properties, "properties", "Einstellungen"},

    {&A::view, &A::showStack, "showStack", "Stacking", true},
    {&A::view, &A::showFinish, "showFinish", "Post-Processing", true},
    {&A::view, &A::exif, "exif", "Exif-Informationen", true, true},
    {&A::view, &A::histogram, "histogram", "Histogramm", true},
    {&A::view, &A::compare, "compare", "Vergleich", true},
    {&A::view, &A::timeline, "timeline", "Timeline", true},
    {&A::view, &A::panorama, "panorama", "Panorama", false, true},
    {&A::view, &A::sequencePlayer, "sequencePlayer", "Sequenz-Player"},
    {&A::view, &A::frameColor, "frameColor", "Rahmenfarbe", true, true},
    {&A::view, &A::help, "help", "Informationen", true},
    {&A::view, &A::resetWindow, "resetWindow", "Fenster zurücksetzen"},

    {&A::extras, &A::batch, "batch", "Stapelverarbeitung"},
    {&A::extras, &A::floatBatch, "floatBatch", "32-Bit-Stapelverarbeitung"},
    {&A::extras, &A::benchmark, "benchmark", "Benchmark", false, true},
    {&A::extras, &A::statistic, "statistic", "Statistik"},

    {&A::helpMenu, &A::about, "About", "Über Lumetra"},
};

} // namespace

// Members are initialised in the order of their declaration in the struct, and that order sets the
// menus' places in the bar.
WindowActions::WindowActions(QMainWindow& window)
    : file(window.menuBar()->addMenu(HDRMainWindow::tr("Datei"))),
      edit(window.menuBar()->addMenu(HDRMainWindow::tr("Bearbeiten"))),
      view(window.menuBar()->addMenu(HDRMainWindow::tr("Ansicht"))),
      extras(window.menuBar()->addMenu(HDRMainWindow::tr("Extras"))),
      helpMenu(window.menuBar()->addMenu(HDRMainWindow::tr("Hilfe")))
{
    for (const auto& entry : kEntries) {
        QMenu* const menu = this->*entry.menu;
        // The line goes in before the action: loadPhotos, with false and true, can't be checked
        // and starts a new section, while realTime, with true alone, can be checked and follows
        // directly.
        if (entry.separated)
            menu->addSeparator();
        QAction* const action = this->*entry.action =
                                    programAction("Menu", entry.name, HDRMainWindow::tr(entry.text), menu);
        action->setCheckable(entry.checkable);
        menu->addAction(action);
    }
    // A QActionGroup is exclusive by default: checking one stage unchecks the other. The window
    // owns the group.
    auto* const stages = new QActionGroup(&window);
    stages->addAction(showStack);
    stages->addAction(showFinish);

    QToolBar* const bar = window.addToolBar(HDRMainWindow::tr("Hauptleiste"));
    // QMainWindow recognises a tool bar by its object name when it saves and restores the layout.
    bar->setObjectName("mainToolBar");
    bar->addActions({loadPhotos, saveResult});
    bar->addSeparator();
    bar->addActions({openProject, saveProject});
    bar->addSeparator();
    bar->addActions({setUndo, getUndo});
    bar->addSeparator();
    bar->addActions({showStack, showFinish, editWeightMaps, refresh});
    bar->addSeparator();
    bar->addAction(histogram);
}
