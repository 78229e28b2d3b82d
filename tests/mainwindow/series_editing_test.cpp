/*
 * Edits a loaded series through the dock of exposures and the preview, then compares what the
 * window shows with the global series. Before each test the fixture loads three slices and clicks
 * showStack, so a test starts with the stack in view. Helpers find boxes, thumbnails and buttons
 * by their place among the child widgets, and photo() uses the same index in the series. Some
 * edits are real clicks, others are signals emitted on the dock or the preview.
 */
#include "mainwindow/calculation/calculation.h"
#include "mainwindow/open_window.h"
#include "mainwindow/viewing/picture_display.h"
#include "model/series/exposure_series.h"
#include "ui/kit/thumbnail_label.h"
#include "views/photos/exposure_box.h"
#include "views/photos/exposure_dock.h"
#include "views/preview/image_preview.h"

#include <algorithm>
#include <gtest/gtest.h>
#include <QCheckBox>
#include <QLabel>
#include <QPushButton>
#include <QTest>

namespace {

class SeriesEditing : public testing::Test
{
protected:
    // Has to stand before program: members are built in this order and destroyed in reverse, so
    // the window never outlives its home.
    const TemporaryHome home;
    OpenWindow program;

    void SetUp() override
    {
        program.load(writeSlices(home.path(), focusSlices(3, 240, 220)));
        // A failure here skips the test body, which would otherwise reach a null series through
        // photo() and order().
        ASSERT_TRUE(g_pExposureSeries);
        program.click("showStack");
    }

    // Searches anew at each call, because edits move, add and delete boxes.
    HDRExposureGroupBox* box(int i) const
    {
        return program.window.m_pExposures->findChildren<HDRExposureGroupBox*>().at(i);
    }
    // The values are indexes into the labels found in a box, so they must keep the order of the
    // labels there.
    enum Thumbnail { PhotoPicture, Weights };
    HDRExposureLabel* thumbnail(int i, Thumbnail which) const
    {
        return box(i)->findChildren<HDRExposureLabel*>().at(which);
    }
    void clickThumbnail(int i, Thumbnail which) const { QTest::mouseClick(thumbnail(i, which), Qt::LeftButton); }
    enum Button { Up, Down, Delete };
    void clickButton(int i, Button which) const { box(i)->findChildren<QPushButton*>().at(which)->click(); }

    static CExposure* photo(int i) { return g_pExposureSeries->m_Exposures.at(size_t(i)).get(); }
    static QString order() // of the photos
    {
        QString names;
        // Cuts five characters at each end: a name of 11 characters leaves one, a name of 12 two.
        // Photos 9, 10 and 11 thus read "91011", and one without a file name adds "+".
        for (const auto& photo : g_pExposureSeries->m_Exposures)
            names += photo->m_sFileName.isEmpty() ? "+" : photo->m_sFileName.mid(5, photo->m_sFileName.size() - 10);
        return names;
    }
    QImage seen() const { return program.window.m_pPreview->label()->pixmap().toImage(); }
};

} // namespace

TEST_F(SeriesEditing, AThumbnailShowsItsPictureAndBackTheStack)
{
    const QImage stack = seen();
    clickThumbnail(0, PhotoPicture);
    EXPECT_EQ(photo(0)->getPixmap(0, 0).toImage(), seen());
    EXPECT_EQ(photo(0), program.window.m_pDisplay->currentPhoto());
    clickThumbnail(0, Weights);
    const QImage weights = seen();
    EXPECT_EQ(photo(0)->getMapPixmap(0, 0).toImage(), weights);
    // While the weights are on view, true swaps in the photo itself and false brings the weights
    // back.
    emit program.window.m_pPreview->OnSwapImage(true);
    EXPECT_EQ(photo(0)->getPixmap(0, 0).toImage(), seen());
    emit program.window.m_pPreview->OnSwapImage(false);
    EXPECT_EQ(weights, seen());
    // A second click on the selected thumbnail deselects it, which returns to the stack.
    clickThumbnail(0, Weights);
    EXPECT_EQ(stack, seen());

    // The stack has come back by itself: the next click shows the photo again.
    clickThumbnail(2, PhotoPicture);
    program.click("showStack");
    EXPECT_FALSE(thumbnail(2, PhotoPicture)->m_bSelected);
    clickThumbnail(2, PhotoPicture);
    EXPECT_EQ(photo(2)->getPixmap(0, 0).toImage(), seen());
    EXPECT_TRUE(thumbnail(2, PhotoPicture)->m_bSelected);
}

TEST_F(SeriesEditing, PhotosComeMoveAndGo)
{
    ASSERT_EQ("91011", order());
    clickButton(0, Down);
    EXPECT_EQ("10911", order());
    EXPECT_EQ(photo(0), box(0)->exposure());
    // The box behind the three photos has no photo yet; its check box makes a synthetic one, which
    // has no file name.
    box(3)->findChild<QCheckBox*>()->click();
    EXPECT_EQ("10911+", order());
    EXPECT_TRUE(program.window.m_pExposures->windowTitle().contains('4'));
    EXPECT_TRUE(photo(3)->m_bSynthetic);

    // The last active one goes while it is shown: something is left to stack.
    for (const int i : {0, 1, 3})
        emit program.window.m_pExposures->activateExposure(photo(i), false);
    clickThumbnail(2, PhotoPicture);
    // Photo 11 is at index 2 and the only one still active. After its deletion the count must be 1
    // again, so one of the three left was switched on, and the display falls back to the master.
    clickButton(2, Delete);
    EXPECT_EQ("109+", order());
    EXPECT_TRUE(program.window.m_pExposures->windowTitle().contains('3'));
    EXPECT_EQ(g_pExposureSeries->m_pMaster, program.window.m_pDisplay->currentPhoto());
    EXPECT_EQ(1, g_pExposureSeries->getActiveCount());
    EXPECT_EQ(g_pExposureSeries->getPixmap(0, 0).toImage(), seen());
}

TEST_F(SeriesEditing, TurnsAllPhotos)
{
    const Picture stack = program.shown();
    using Preview = HDRImagePreview;
    // Mirroring and flipping undo themselves, so both columns name the same signal; a rotation
    // needs the opposite one.
    const struct
    {
        const char* name;
        void (Preview::*there)();
        void (Preview::*back)();
        bool isQuarter;
    } turns[] = {{"mirror", &Preview::mirrorClicked, &Preview::mirrorClicked, false},
                 {"flip", &Preview::flipClicked, &Preview::flipClicked, false},
                 {"rotate", &Preview::rotateLeftClicked, &Preview::rotateRightClicked, true}};
    Preview* const preview = program.window.m_pPreview;
    program.click("showFinish");
    for (const auto& [name, there, back, isQuarter] : turns) {
        emit(preview->*there)();
        EXPECT_EQ(Stage::Finishing, program.window.stage()) << name;
        const Picture turned = program.shown();
        // A quarter turn swaps the sides, so the new width is the former height.
        EXPECT_EQ(isQuarter ? stack.height : stack.width, turned.width) << name;
        EXPECT_NE(stack.pixels, turned.pixels) << name;
        emit(preview->*back)();
        EXPECT_EQ(stack.pixels, program.shown().pixels) << name;
    }
}

TEST_F(SeriesEditing, WaitsWhileRealTimeIsOff)
{
    program.click("realTime");
    Picture before = program.shown();
    const struct
    {
        const char* name;
        std::function<void()> edit;
    } edits[] = {
        {"switched off", [&] { emit program.window.m_pExposures->activateExposure(photo(0), false); }},
        {"weight", [&] { emit program.window.m_pExposures->globalWeightChanged(photo(1), 0.1f); }},
        {"exposure", [&] { emit program.window.m_pExposures->synExposureValueChanged(photo(1), 0.7f); }},
    };
    // The edits build on each other, so `before` moves on after each refresh. Until then an edit
    // may only enable the action, not touch the picture.
    for (const auto& [name, edit] : edits) {
        edit();
        EXPECT_TRUE(program.action("refresh")->isEnabled()) << name;
        EXPECT_EQ(before.pixels, program.shown().pixels) << name;
        program.click("refresh");
        EXPECT_NE(before.pixels, program.shown().pixels) << name;
        EXPECT_FALSE(program.action("refresh")->isEnabled()) << name;
        before = program.shown();
    }
    // The third edit has already set 0.7, so there is nothing to refresh.
    emit program.window.m_pExposures->synExposureValueChanged(photo(1), 0.7f); // as it is
    EXPECT_FALSE(program.action("refresh")->isEnabled());

    // But not with another size, as when a photo that was synthetic is aligned again.
    program.window.m_pCalculation->change([] { g_pExposureSeries->Resize(5, 5, 210, 210, true); });
    EXPECT_FALSE(program.action("refresh")->isEnabled());
    EXPECT_GT(std::ranges::max(program.shown().pixels), 10000);
}
