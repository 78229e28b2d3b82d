// What one dock shows follows what happens elsewhere.

#include "mainwindow/open_window.h"
#include "postprocessing/dock/post_processing_dock.h"
#include "postprocessing/presets/preset_tile.h"
#include "postprocessing/presets/presets_dock.h"
#include "views/photos/exposure_dock.h"
#include "views/preview/image_preview.h"

#include <gtest/gtest.h>
#include <QApplication>
#include <QInputDialog>
#include <QPushButton>
#include <QScrollArea>
#include <QScrollBar>
#include <QTest>
#include <set>

namespace {

// Copies the selected preset under one name and then renames the selected one; after each step the
// title of the dock must contain the name just entered.
TEST(DocksInStep, TheTitleTellsTheNewNameOfTheAppliedPreset)
{
    const TemporaryHome home;
    OpenWindow program;
    program.load(writeSlices(home.path(), focusSlices(3, 240, 220)));
    for (const auto& [icon, name] : {std::pair("PresetCopy", "Morgen"), {"PresetEdit", "Abend"}}) {
        // Queued before the click, because the click opens a modal dialog and returns only when it
        // is closed. The timer then runs inside the dialog's event loop.
        QTimer::singleShot(0, [name = name] {
            auto* const dialog = qobject_cast<QInputDialog*>(QApplication::activeModalWidget());
            dialog->setTextValue(name);
            dialog->accept();
        });
        for (QPushButton* const button :
             program.window.m_pPresets->getSelectedPreset()->findChildren<QPushButton*>())
            if (button->icon().name() == icon)
                button->click();
        program.waitUntilIdle();
        EXPECT_TRUE(program.window.m_pPostProcessing->windowTitle().contains(name)) << name;
    }
}

TEST(DocksInStep, TheListOfNewPhotosBeginsWithTheFirst)
{
    const TemporaryHome home;
    OpenWindow program;
    const Answers dontSave("Nein");
    // Eight photos make the list longer than the dock, which the check of the maximum confirms;
    // without a scroll range, value 0 would prove nothing.
    const QStringList photos = writeSlices(home.path(), focusSlices(8, 240, 220));
    QScrollBar* const bar = program.window.m_pExposures->findChild<QScrollArea*>()->verticalScrollBar();
    for (int series = 0; series < 2; ++series) {
        program.load(photos);
        program.click("showStack");
        program.waitUntilIdle();
        ASSERT_GT(bar->maximum(), 0);
        EXPECT_EQ(bar->value(), 0);
        // Leaves the list at its end, so that in the second round the new photos have to bring it
        // back to the start.
        bar->setValue(bar->maximum());
    }
}

TEST(DocksInStep, TheEnlargedPictureStaysWhereItIsWhenTheyChange)
{
    const TemporaryHome home;
    OpenWindow program;
    program.load(writeSlices(home.path(), focusSlices(3, 480, 360)));
    HDRImagePreview& preview = *program.window.m_pPreview;
    preview.setView({400, false, {0.9, 0.5}}); // at its right end
    // Read back rather than taken as 0.9, since the preview may settle on another middle close to
    // the edge.
    const QPointF middle = preview.view().middle;
    for (const char* const stage : {"showStack", "showFinish"}) {
        program.click(stage);
        program.waitUntilIdle();
        EXPECT_LT((preview.view().middle - middle).manhattanLength(), 0.01) << stage;
    }
}

// In both directions, with docks behind other tabs and panels longer than the window.
TEST(DocksInStep, TheTabKeyStopsOnlyAtWhatIsInSight)
{
    const TemporaryHome home;
    OpenWindow program;
    program.load(writeSlices(home.path(), focusSlices(3, 240, 220)));
    program.window.activateWindow();
    // Qt names a focus widget only for an active window, so without this wait the walk below would
    // have nothing to follow.
    ASSERT_TRUE(QTest::qWaitForWindowActive(&program.window));
    const QWidget* const chosen = QApplication::focusWidget(); // by Qt, if at all
    EXPECT_FALSE(chosen && chosen->visibleRegion().isEmpty());
    for (const char* const dock : {"exif", "histogram", "compare", "timeline"})
        program.click(dock);
    for (const char* const stage : {"showStack", "showFinish"}) {
        program.click(stage);
        program.waitUntilIdle();
        for (const Qt::Key key : {Qt::Key_Tab, Qt::Key_Backtab}) {
            std::set<const QWidget*> stops;
            // Follows the focus from the window until it reaches a widget for the second time,
            // when insert reports that nothing was added. Each widget on the way is thus checked
            // once.
            for (QWidget* reached = &program.window; stops.insert(reached).second;
                 reached = QApplication::focusWidget()) {
                // A scroll area should not be a stop of its own, with the exception of those in
                // the preview.
                const bool onlyScrolls =
                    qobject_cast<QScrollArea*>(reached) && !program.window.m_pPreview->isAncestorOf(reached);
                EXPECT_FALSE(reached->visibleRegion().isEmpty() || onlyScrolls) // what is in it has the keyboard
                    << stage << ' ' << reached->metaObject()->className() << ' ' << qPrintable(reached->toolTip());
                QTest::keyClick(reached, key);
                // Must hold before the next round, which dereferences the focus widget.
                ASSERT_TRUE(QApplication::focusWidget());
            }
            // Guards against a walk that closes too early, for instance between two widgets, and
            // would pass without having seen the rest.
            EXPECT_GT(stops.size(), 20) << stage;
        }
    }
}

} // namespace
