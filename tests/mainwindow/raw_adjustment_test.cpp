/*
 * Checks the window that adjusts the raw photos of a loaded series. The fixture loads three photos
 * and shows the stack; darken() opens the window, moves a slider and lets the test decide how to
 * leave. Pictures taken before and after are then compared, three photos and the stack, so the
 * count of changed ones tells whether the adjustment was applied as a whole or not at all.
 */
#include "core/dispatcher.h"
#include "mainwindow/document/documents.h"
#include "mainwindow/open_window.h"
#include "raw/adjust_window.h"
#include "raw/image_view.h"
#include "support/series_of_pictures.h"
#include "support/test_pictures.h"
#include "ui/kit/kit_slider.h"
#include "ui/user_paths.h"

#include <gtest/gtest.h>
#include <QApplication>
#include <QLabel>
#include <QSettings>
#include <QTest>

namespace {

class RawAdjustment : public testing::Test
{
protected:
    const TemporaryHome home;
    OpenWindow program;
    Answers answers{"Nein"};

    void SetUp() override
    {
        EXPECT_FALSE(program.action("rawAdjust")->isEnabled());
        program.load(writeSlices(home.path(), focusSlices(3, 240, 220)));
        program.click("showStack");
        program.window.m_pDocuments->setModified(false);
    }

    // Makes the photos darker in the window, and leaves it in that way.
    void darken(const std::function<void(CRawModule&)>& leave)
    {
        // Queued before the click, because the action returns only when the window is closed. The
        // work then runs in the window's own event loop.
        QTimer::singleShot(0, [&] {
            auto& raw = *program.window.findChild<CRawModule*>();
            raw.findChild<GUI::CSlider*>("eEXPOSE_GAMMA")->setValue(-60, false);
            EXPECT_TRUE(QTest::qWaitFor([&] { return !raw.isCalculating(); }, 60'000));
            leave(raw);
        });
        program.click("rawAdjust");
        // The stack may still be calculated after the window has closed.
        program.waitUntilIdle();
    }

    std::vector<Picture> pictures() const // the photos, then the stack
    {
        std::vector<Picture> all;
        for (const auto& photo : g_pExposureSeries->m_Exposures)
            all.push_back(toPicture(photo->full()));
        all.push_back(program.shown());
        return all;
    }
    // Compares by position, so the number of photos must not have changed since `before` was
    // taken.
    size_t changedSince(const std::vector<Picture>& before) const
    {
        size_t count = 0;
        for (size_t i = 0; const Picture& picture : pictures())
            count += largestDifference(before[i++], picture) > 0;
        return count;
    }
};

} // namespace

TEST_F(RawAdjustment, ApplyingChangesEveryPhotoAndTheStackAndClosingNothing)
{
    const std::vector<Picture> before = pictures();
    darken([](CRawModule& raw) {
        EXPECT_TRUE(QTest::qWaitForWindowActive(&raw));
        QTest::keyClick(raw.windowHandle(), Qt::Key_Plus);
        const auto* const image = raw.findChild<CRawModuleImage*>();
        EXPECT_GT(image->zoom(), 1);
        QTest::keyClick(raw.windowHandle(), Qt::Key_Minus, Qt::ControlModifier); // as in the main picture
        EXPECT_EQ(image->zoom(), 1);
        raw.reject();
    });
    // The slider had already changed the preview in the window, but leaving with reject() must not
    // reach the photos.
    EXPECT_EQ(0u, changedSince(before));
    EXPECT_FALSE(program.isModified());

    // With the automatic calculation off, applying still has to renew the stack: 4 is three photos
    // and the stack.
    program.click("realTime"); // off
    darken(&CRawModule::accept);
    program.click("realTime");
    EXPECT_EQ(4u, changedSince(before));
    EXPECT_TRUE(program.isModified());
}

TEST_F(RawAdjustment, ShortMemoryChangesNothing)
{
    const std::vector<Picture> before = pictures();
    const int width = g_pExposureSeries->m_iWidth;
    int runs = 0;
    // Each begins after accept(), so it strikes while the change is applied and not while the
    // window calculates its preview.
    const std::function<void()> shortages[] = {
        [] { g_pExposureSeries->m_iWidth = std::numeric_limits<int>::max(); },
        [&] { // when the first photo is done
            // The first run gets no answer and goes on as usual, the second is told that memory is
            // short. One photo is then already done and has to be taken back.
            observeOperators(
                [&](const OperatorRun&) { return runs++ ? std::optional(MP_OUTOFMEMORY) : std::nullopt; });
        },
    };
    for (const auto& begin : shortages) {
        answers.errors = 0;
        darken([&](CRawModule& raw) {
            raw.accept();
            begin();
        });
        // Put right before the comparison, which reads the photos with the size of the series.
        g_pExposureSeries->m_iWidth = width;
        observeOperators({});
        EXPECT_EQ(1, answers.errors);
        EXPECT_EQ(0u, changedSince(before));
        EXPECT_FALSE(program.isModified());
    }
    // Two runs in all: after the failure no further operator was started.
    EXPECT_EQ(2, runs);
}

TEST_F(RawAdjustment, OnlyThisWindowIsCounted)
{
    // Closes the other raw window as soon as it is open. It must not raise the counter that is
    // read at the end.
    QTimer::singleShot(0, [] {
        QWidget* const window = QApplication::activeModalWidget();
        const auto texts = window->findChildren<QLabel*>();
        EXPECT_TRUE(std::ranges::any_of(texts, [](const QLabel* label) {
            return label->isVisible() && label->text().contains("als Nächstes");
        }));
        window->close();
    });
    program.click("rawdevelopment");
    darken(&CRawModule::reject);
    EXPECT_EQ(
        1, QSettings(userDataPath() + "statistic.ini", QSettings::IniFormat).value("m_iRawWindowOpened").toInt());
}
