/*
 * Connects the preview with the magnifier: movements of the pointer and changes of the shown
 * picture both update it. It also adds an action to the window that has no menu entry here and
 * works through its shortcut.
 */
#include "mainwindow/viewing/magnifying.h"

#include "mainwindow/main_window.h"
#include "mainwindow/viewing/picture_display.h"
#include "postprocessing/assistants/magnifier.h"
#include "postprocessing/dock/post_processing_dock.h"
#include "ui/shortcut_config.h"
#include "views/preview/image_preview.h"

#include <QAction>

void connectMagnifier(HDRMainWindow& window)
{
    Magnifier* const magnifier = &window.m_pPostProcessing->group<Magnifier>();
    HDRImagePreview* const preview = window.m_pPreview;
    QObject::connect(preview, &HDRImagePreview::pointerMoved, magnifier, &Magnifier::updateRadar);
    QObject::connect(window.m_pDisplay, &PictureDisplay::shownPictureChanged, magnifier,
                     [=] { magnifier->updateRadar(); });

    auto* const lock = new QAction(&window);
    lock->setObjectName("magnifierLock");
    lock->setShortcut(programShortcut("Other", lock->objectName()));
    window.addAction(lock);
    magnifier->setRadarToolTip(lock->shortcut().toString(QKeySequence::NativeText));
    QObject::connect(lock, &QAction::triggered, magnifier, [=] {
        // Without a visible magnifier or a picture under the pointer, the key does nothing.
        if (magnifier->isVisible() && preview->isPointerOverPicture())
            magnifier->toggleLock();
    });
}
