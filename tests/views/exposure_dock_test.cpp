/*
 * Tests the dock that lists the photos of an exposure series, one box for each, with a further box
 * for adding one while there is room. The dock doesn't change the series itself but sends signals;
 * where a test needs the answer, a lambda plays the window, alters the photos and binds the series
 * again with setSeries. Clicks go to the labels and buttons inside the boxes, which are found by
 * their order. The later tests follow the three colour marks and the preset kept in a project.
 */
#include "model/series/exposure_series.h"
#include "support/main_window_stand_in.h"
#include "ui/kit/thumbnail_label.h"
#include "views/photos/exposure_box.h"
#include "views/photos/exposure_dock.h"

#include <gtest/gtest.h>
#include <QCheckBox>
#include <QPushButton>
#include <QSettings>
#include <QSignalSpy>
#include <QTemporaryDir>
#include <QTest>

namespace {

// The series is declared before the dock and so destroyed after it, as the dock is bound to its
// photos.
class ExposureDock : public testing::Test
{
protected:
    CExposureSeries series;
    HDRExposureDockWidget dock{"Bildsequenz"};

    // Photos are added to those already there, so counts add up over several calls. Names,
    // however, go to the first places of the whole series, and a former master keeps its mark.
    void load(int photos, int master = 0)
    {
        for (int i = 0; i < photos; ++i) {
            series.m_Exposures.push_back(std::make_unique<CExposure>());
            photo(i)->setFilePath(QStringLiteral("/photos/%1.tif").arg(i));
        }
        photo(master)->m_bMaster = true;
        dock.setSeries(&series, false);
    }
    CExposure* photo(int i) const { return series.m_Exposures.at(size_t(i)).get(); }

    // Hidden boxes count here as well, so an index may lead to a box that shows no photo.
    HDRExposureGroupBox* box(int i) const { return dock.findChildren<HDRExposureGroupBox*>().at(i); }
    int shown() const
    {
        // isHidden asks about the box itself. isVisible would be false for all of them as long as
        // the dock isn't shown.
        return int(std::ranges::count_if(dock.findChildren<HDRExposureGroupBox*>(),
                                         [](const auto* each) { return !each->isHidden(); }));
    }
    // The values are the places of the labels within a box, so their order must match the order in
    // which the box creates them.
    enum Thumbnail { Picture, Weights, Colour };
    void click(int i, Thumbnail which) const
    {
        QTest::mouseClick(box(i)->findChildren<HDRExposureLabel*>().at(which), Qt::LeftButton);
    }
    // Button 0 moves the photo forwards, 1 backwards and 2 deletes it.
    void clickButton(int i, int which) const { box(i)->findChildren<QPushButton*>().at(which)->click(); }
    QList<int> marked() const // the photos with red, green and blue
    {
        QList<int> places;
        for (int colour = 0; colour < 3; ++colour) {
            const auto found = std::ranges::find_if(
                series.m_Exposures, [&](const auto& each) { return each.get() == dock.exposureForId(colour); });
            places << (found == series.m_Exposures.end() ? -1 : int(found - series.m_Exposures.begin()));
        }
        return places;
    }
};

TEST_F(ExposureDock, ShowsEachPhotoAndABoxThatAddsOne)
{
    const QSignalSpy moved(&dock, &HDRExposureDockWidget::exposureMoved);
    int added = 0;
    // The box for adding has no photo, so it sends null, and just that is counted.
    QObject::connect(&dock, &HDRExposureDockWidget::syntheticExposure, &dock,
                     [&](const CExposure* photo) { added += !photo; });
    load(1);
    photo(0)->setFilePath("/photos/a&b.tif");
    dock.setSeries(&series, false);
    EXPECT_EQ(shown(), 2);
    // The star marks the master. The & is doubled because a group box would otherwise take it for
    // a keyboard shortcut.
    EXPECT_EQ(box(0)->title(), "* a&&b.tif");
    // A single photo has nowhere to go, so neither button may send anything.
    clickButton(0, 0);
    clickButton(0, 1);
    EXPECT_EQ(moved.count(), 0);
    box(1)->findChild<QCheckBox*>()->click();
    EXPECT_EQ(added, 1);

    load(2);
    // 1 + 2 photos and the box for adding.
    EXPECT_EQ(shown(), 4);
    clickButton(1, 0);
    clickButton(1, 1);
    clickButton(2, 1);
    // From place 1 the photo goes to 0 or to 2. The third click adds nothing, as place 2 is the
    // last.
    EXPECT_EQ(moved, QList<QList<QVariant>>({{1, 0}, {1, 2}}));
    std::swap(series.m_Exposures[1], series.m_Exposures[2]);
    dock.setSeries(&series, true);
    EXPECT_EQ(box(1)->exposure(), photo(1));

    // Together with the three from before this reaches the maximum. The last box then holds a
    // photo, and none is left for adding.
    load(int(CExposureSeries::maxExposures) - 3); // full
    EXPECT_EQ(shown(), 500);
    EXPECT_TRUE(box(499)->exposure());
    dock.setSeries(nullptr, false);
    EXPECT_EQ(shown(), 0);
    dock.setActive(false);
    EXPECT_EQ(dock.windowTitle(), "Bildsequenz");
}

TEST_F(ExposureDock, APhotoIsChosenWithTheKeyboard)
{
    load(3);
    QSignalSpy shownPhotos(&dock, &HDRExposureDockWidget::displayExposureColour);
    dock.show();
    dock.activateWindow();
    // Keyboard focus needs an active window.
    ASSERT_TRUE(QTest::qWaitForWindowActive(&dock));
    box(0)->setFocus();
    QTest::keyClick(box(0), Qt::Key_Tab);
    for (const int key : {Qt::Key_Up, Qt::Key_Down, Qt::Key_Down, Qt::Key_Down, Qt::Key_Return})
        QTest::keyClick(QApplication::focusWidget(), Qt::Key(key));
    ASSERT_EQ(shownPhotos.size(), 1);
    EXPECT_EQ(shownPhotos[0][0].value<CExposure*>(), photo(2));
}

TEST_F(ExposureDock, LetsGoOfTheBoxesOfALongSeries)
{
    load(20);
    dock.setSeries(nullptr, false);
    // Unbinding merely hides the boxes; this call destroys spare ones. Binding the series again
    // must then create what is missing, up to 20 + 1.
    dock.dropSpareBoxes();
    EXPECT_LT(dock.findChildren<HDRExposureGroupBox*>().size(), 20);
    dock.setSeries(&series, false);
    EXPECT_EQ(shown(), 21);
    EXPECT_EQ(box(19)->exposure(), photo(19));
}

TEST_F(ExposureDock, TheLastActivePhotoStaysOn)
{
    load(2);
    // The dock asks for the change and the window carries it out, so without this the photos would
    // keep their state.
    QObject::connect(&dock, &HDRExposureDockWidget::activateExposure, &dock,
                     [](CExposure* photo, bool on) { photo->m_bActive = on; });
    dock.show();
    click(0, Picture);
    EXPECT_NE(dock.focusWidget(), box(0)); // else the space bar would switch the photo off
    const auto clickTick = [&](int i) {    // and its title
        QTest::mouseClick(box(i), Qt::LeftButton, {}, QPoint(12, 8));
    };
    clickTick(0);
    EXPECT_FALSE(photo(0)->m_bActive);
    EXPECT_TRUE(box(0)->findChildren<QPushButton*>().at(1)->isEnabled()); // it can be moved all the same
    // Photo 1 is the last active one. The click would untick the group box by itself, so the tick
    // has to be put back as well.
    clickTick(1);
    EXPECT_TRUE(photo(1)->m_bActive);
    EXPECT_TRUE(box(1)->isChecked());
    clickTick(0);
    EXPECT_TRUE(photo(0)->m_bActive);
}

// What the window does: it shows the photo and binds the list anew.
TEST_F(ExposureDock, AChosenPhotoOffersMore)
{
    load(3);
    QStringList shownPhotos;
    QObject::connect(&dock, &HDRExposureDockWidget::displayExposureColour, &dock, [&](CExposure* photo) {
        shownPhotos << photo->getFileName();
        // The list is bound anew while the dock is still sending its signal; the choice must
        // survive that.
        dock.setSeries(&series, false);
    });
    const auto canDelete = [&](int i) { return !box(i)->findChildren<QPushButton*>().at(2)->isHidden(); };
    const auto isChosen = [&](int i) { return box(i)->findChildren<HDRExposureLabel*>().at(Picture)->m_bSelected; };
    click(1, Picture);
    EXPECT_TRUE(isChosen(1) && canDelete(1));
    click(2, Picture);
    EXPECT_TRUE(!isChosen(1) && !canDelete(1) && isChosen(2) && canDelete(2));
    // A second click takes the choice back, yet the photo is shown once more, which is why 2.tif
    // appears twice below.
    click(2, Picture);
    EXPECT_TRUE(!isChosen(2) && !canDelete(2));
    click(0, Picture);
    EXPECT_TRUE(isChosen(0) && !canDelete(0)); // the master
    EXPECT_EQ(shownPhotos, QStringList({"1.tif", "2.tif", "2.tif", "0.tif"}));
}

TEST_F(ExposureDock, ADeletedPhotoIsForgotten)
{
    load(3);
    QObject::connect(&dock, &HDRExposureDockWidget::deleteExposure, &dock, [&](CExposure* photo) {
        // The dock has to let go of the photo first, as erasing it from the series destroys it.
        dock.releaseExposure(photo);
        std::erase_if(series.m_Exposures, [&](const auto& each) { return each.get() == photo; });
        dock.setSeries(&series, true);
    });
    // The photo isn't chosen, so its button is hidden, but click() works on hidden buttons too.
    clickButton(1, 2);
    EXPECT_EQ(shown(), 3);
    EXPECT_EQ(box(1)->title(), "2.tif");
}

TEST_F(ExposureDock, ClicksHandOutThreeColours)
{
    load(5);
    // A click takes the first free colour: 4 gets red, 0 green, 2 blue. With none free, 3 takes
    // blue from 2. A second click on 4 frees red, which 1 then gets, and a second one on 3 frees
    // blue.
    const struct
    {
        int photo;
        QList<int> marked;
    } clicks[] = {{4, {4, -1, -1}}, {0, {4, 0, -1}}, {2, {4, 0, 2}}, {3, {4, 0, 3}},
                  {4, {-1, 0, 3}},  {1, {1, 0, 3}},  {3, {1, 0, -1}}};
    for (const auto& [photo, expected] : clicks) {
        click(photo, Colour);
        EXPECT_EQ(marked(), expected) << photo;
    }
    dock.resetFrames();
    EXPECT_EQ(marked(), QList<int>({-1, -1, -1}));
}

TEST_F(ExposureDock, PaintingStartsWithThePhotosAroundTheMaster)
{
    load(7, 3);
    // Green goes to the active photo nearest to the master, red and blue to the next active ones
    // before and after it. With 2 and 4 active around master 3 the distances are equal and the
    // earlier one gets green, so red stays unused. Without a master the middle of the seven, place
    // 3, takes its part.
    const struct
    {
        int master;
        QList<int> active, marked;
    } cases[] = {
        {3, {0, 1, 2, 3, 4, 5, 6}, {2, 3, 4}},
        {3, {2, 4}, {-1, 2, 4}},
        {3, {0, 2, 4}, {0, 2, 4}},
        {0, {0, 6}, {-1, 0, 6}},
        {6, {1}, {-1, 1, -1}},
        {3, {}, {-1, -1, -1}},
        {-1, {0, 1, 2, 3, 4, 5, 6}, {2, 3, 4}},
    };
    for (const auto& test : cases) {
        for (int i = 0; i < 7; ++i) {
            photo(i)->m_bMaster = i == test.master;
            photo(i)->m_bActive = test.active.contains(i);
        }
        dock.highlightNearestExposure();
        // The pointer difference is the number of the case, as the cases have no names.
        EXPECT_EQ(marked(), test.marked) << &test - cases;
    }
}

TEST_F(ExposureDock, TheProjectKeepsHowWeightsWereChosen)
{
    // The folder is declared first, so the settings are closed before it is removed.
    const QTemporaryDir folder;
    QSettings project(folder.filePath("a.ini"), QSettings::IniFormat);
    dock.ResetPresetToIndex(6);
    EXPECT_TRUE(dock.saveToProject(&project, {}));
    EXPECT_EQ(project.value("ExposureDock/Preset"), 6);
    dock.ResetPresetToIndex(0);
    EXPECT_TRUE(dock.loadFromProject(&project, {}));
    // With the file emptied, the 6 read at the end can only come from the dock, which must have
    // taken it over in loadFromProject.
    project.clear();
    EXPECT_TRUE(dock.saveToProject(&project, {}));
    EXPECT_EQ(project.value("ExposureDock/Preset"), 6);
}

} // namespace
