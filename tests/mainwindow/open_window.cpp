#include "mainwindow/open_window.h"

#include "core/settings.h"
#include "mainwindow/incoming_files.h"
#include "model/files/image_writer.h"
#include "model/series/import_options.h"
#include "support/series_of_pictures.h"
#include "ui/windows/progress_window.h"
#include "ui/windows/welcome_window.h"

#include <gtest/gtest.h>
#include <QApplication>
#include <QMessageBox>
#include <QPushButton>
#include <QTest>

Answers::Answers(const QString& button) : button(button)
{
    callOnTimeout([this] {
        if (auto* const box = qobject_cast<QMessageBox*>(QApplication::activeModalWidget())) {
            questions << box->text();
            for (QAbstractButton* const each : box->buttons())
                if (each->text() == this->button || box->buttons().size() == 1)
                    return each->click();
        }
        for (QWidget* const window : QApplication::topLevelWidgets())
            if (qobject_cast<HDRProgressWindow*>(window))
                for (QPushButton* const next : window->findChildren<QPushButton*>())
                    if (next->isVisible()) {
                        ++errors;
                        return next->click();
                    }
    });
    start(5);
}

OpenWindow::OpenWindow(const QString& arguments) : window(arguments)
{
    importOptions().showAgain = false;
    MP_UI_SetPreviewSize(0.1f);
    HDRWelcomeWindow::saveShowAlways(false);
    window.show();
    waitUntilIdle();
}

void OpenWindow::waitUntilIdle()
{
    QTest::qWait(20); // what the last input started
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
    auto* const self = const_cast<HDRMainWindow*>(&window);
    int width, height;
    const quint16* const pixels = self->getResultImage(&width, &height);
    return {width, height, {pixels, pixels + size_t(width) * height * 3}};
}

QStringList writeSlices(const QString& folder, const FocusSlices& slices)
{
    QStringList files;
    for (size_t i = 0; i < slices.photos.size(); ++i) {
        files.prepend(folder + QString("/Grün %1.tiff").arg(i + 9));
        writePicture(files[0], pictureFormats()[2], toBitmap(slices.photos[i]));
    }
    return files;
}
