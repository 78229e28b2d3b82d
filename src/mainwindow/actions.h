#pragma once

class QAction;
class QMainWindow;
class QMenu;

// What the user can do from the menus, the main tool bar and with keys. An action's name is also the key of its
// shortcut in settings/shortcuts.ini, and the name of its icon.
struct WindowActions
{
    explicit WindowActions(QMainWindow& window); // fills its menu bar and makes its main tool bar

    QMenu *file, *edit, *view, *extras, *helpMenu;

    QAction *newProject, *openProject, *saveProject, *saveProjectAs, *loadPhotos, *saveResult, *saveDepthMap, *quit;
    QAction *setUndo, *getUndo, *cropSeries, *timeline;
    QAction *refresh, *realTime, *editWeightMaps, *combinePresets, *properties, *rawdevelopment, *rawAdjust;
    QAction *showStack, *showFinish, *frameColor, *help, *resetWindow;
    QAction *exif, *histogram, *compare, *panorama, *sequencePlayer;
    QAction *imageBrowser, *batch, *floatBatch, *benchmark;
    QAction *statistic, *about;
};
