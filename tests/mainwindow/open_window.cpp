/*
 * Opens a main window for tests, feeds it photos and waits until it has come to rest. Loading goes
 * through the queue of incoming files, and both the constructor and load() return only after
 * waitUntilIdle().
 */
#include "mainwindow/open_window.h"

#include "core/settings.h"
#include "mainwindow/input/incoming_files.h"
#include "model/files/image_writer.h"
#include "model/series/import_options.h"
#include "support/series_of_pictures.h"
#include "ui/windows/welcome_window.h"

#include <gtest/gtest.h>
#include <QApplication>
#include <QPushButton>
#include <QTest>

OpenWindow::OpenWindow(const QString& arguments, Start start) : window(arguments)
{
    // Has to come before the window is shown and waits for the first time.
    if (start == AsExpert)
        for (const char* const button : {"allOptimizersOff", "expertMode"})
            window.findChild<QPushButton*>(button)->click();
    importOptions().showAgain = false;
    MP_UI_SetPreviewSize(0.1f);
    HDRWelcomeWindow::saveShowAlways(false);
    window.show();
    waitUntilIdle();
}

void OpenWindow::waitUntilIdle()
{
    QTest::qWait(20); // what the last input started
    // Both are needed: photos in the queue don't make the window busy yet.
    const auto isIdle = [this] { return !window.m_pIncomingFiles->areWaiting() && !window.isBusy(); };
    EXPECT_TRUE(QTest::qWaitFor(isIdle, 60'000));
}

void OpenWindow::load(const QStringList& files)
{
    window.m_pIncomingFiles->add(files);
    waitUntilIdle();
}

Picture OpenWindow::shown() const
{
    // getResultImage() isn't const. The samples are copied below, so the picture stays valid when
    // the window calculates a new one.
    auto* const self = const_cast<HDRMainWindow*>(&window);
    int width, height;
    const quint16* const pixels = self->getResultImage(&width, &height);
    return {width, height, {pixels, pixels + size_t(width) * height * 3}};
}

QStringList writeSlices(const QString& folder, const FocusSlices& slices)
{
    QStringList files;
    for (size_t i = 0; i < slices.photos.size(); ++i) {
        // Puts each file in front, so three slices are returned as 11, 10, 9. Sorting by plain
        // text would put 10 before 9, which shows whether numbers are respected.
        files.prepend(folder + QString("/Grün %1.tiff").arg(i + 9));
        writePicture(files[0], pictureFormats()[2], toBitmap(slices.photos[i]));
    }
    return files;
}
