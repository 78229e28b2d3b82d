/*
 * Exercises the windows that play a photo sequence, look around a panorama and browse earlier
 * results, partly by calling their arithmetic and animation steps directly and partly through
 * simulated mouse input. The widgets are created without a parent and get their data elsewhere:
 * from a series created as the document, from a substitute main window or from files below the
 * home directory. That data has to exist before they read it.
 */
#include "support/main_window_stand_in.h"
#include "support/series_of_pictures.h"
#include "support/temporary_home.h"
#include "support/test_pictures.h"
#include "support/user_input.h"
#include "ui/program_state.h"
#include "ui/user_paths.h"
#include "views/players/gesture_label.h"
#include "views/players/history_view.h"
#include "views/players/panorama_viewer.h"
#include "views/players/sequence_labels.h"
#include "views/players/sequence_player.h"

#include <gtest/gtest.h>
#include <QApplication>
#include <QComboBox>
#include <QDate>
#include <QMessageBox>
#include <QMouseEvent>
#include <QPushButton>
#include <QSettings>
#include <QTest>

namespace {

void hover(QWidget& widget, QPoint place)
{
    QMouseEvent move(QEvent::MouseMove, place, widget.mapToGlobal(place), Qt::NoButton, Qt::NoButton, {});
    QCoreApplication::sendEvent(&widget, &move);
}

// --- Sequence player ---

TEST(SequencePlayer, PositionsBecomePairs)
{
    // The position is spread over the gaps between photos: 0.5 of three photos is 0.5 * 2 = 1, the
    // start of the second pair. The end of seven belongs to the last pair with full weight, not to
    // a pair beyond it, and a single photo gives the default.
    const struct
    {
        float position;
        int photos;
        SSequencePosition pair;
    } cases[] = {
        {0, 3, {0, 1, 0}}, {0.5f, 3, {1, 2, 0}}, {0.5f, 2, {0, 1, 0.5f}}, {1, 7, {5, 6, 1}}, {0.5f, 1, {}}};
    for (const auto& c : cases)
        EXPECT_EQ(SSequencePosition::at(c.position, c.photos), c.pair) << &c - cases;
}

TEST(SequencePlayer, EachModeGoesOnInItsWayAtTheEnds)
{
    // At four photos a second, 100 ms are 0.4 of a photo, and of ten photos that is 0.04. So 0.5
    // becomes 0.54, while 0.99 passes the end: there ping-pong stops at 1 and turns round, and
    // forward starts again at 0.
    const struct
    {
        PlayMode mode;
        float position, direction, nextPosition, nextDirection;
    } cases[] = {{ePM_FORWARD, 0.5f, 1, 0.54f, 1}, {ePM_PINGPONG, 0.99f, 1, 1, -1},
                 {ePM_PINGPONG, 0.01f, -1, 0, 1},  {ePM_FORWARD, 0.99f, 1, 0, 1},
                 {ePM_BACKWARD, 0.01f, -1, 1, -1}, {ePM_NONE, 0.99f, 1, 0, 1}};
    for (const auto& c : cases) {
        SSequenceSettings settings = {.ePlayMode = c.mode, .fDir = c.direction, .fSequencePosRel = c.position};
        settings.updateSpeedRange(10); // four photos a second
        settings.advance(100, 10);
        EXPECT_FLOAT_EQ(settings.fSequencePosRel, c.nextPosition) << &c - cases;
        EXPECT_EQ(settings.fDir, c.nextDirection) << &c - cases;
    }
}

TEST(SequencePlayer, DamagedSettingsAreMended)
{
    const TemporaryHome home;
    QSettings project(home.path() + "/project", QSettings::IniFormat);
    EXPECT_EQ(SSequenceSettings::load(project), SSequenceSettings());
    for (const auto& [key, value] : {std::pair("ePlayMode", "sideways"),
                                     {"fSpeed", "1e9"},
                                     {"fDir", "-70"},
                                     {"fSequencePosRel", "-3"},
                                     {"fWeightBlendRel", "nan"}})
        project.setValue(QString("SequencePlayer/") + key, value);
    SSequenceSettings settings = SSequenceSettings::load(project);
    EXPECT_EQ(settings, (SSequenceSettings{.ePlayMode = ePM_NONE, .fSpeed = 1e9f, .fDir = -1}));
    // The excessive speed survives loading, because its limit depends on the number of photos. It
    // is cut to 20 only here, so this call has to come before playing.
    settings.updateSpeedRange(10);
    EXPECT_EQ(settings.fSpeed, 20);
}

TEST(SequencePlayer, RestsWhilePausedAndFollowsTheTimeline)
{
    CExposureSeries series(CExposureSeries::Document);
    addPictures(series, {uniformPicture(240, 200, 65535, 0, 0), uniformPicture(240, 200, 0, 0, 65535)});
    // The player works on this very object and writes its position into it, which the test reads
    // below; it must outlive the player.
    SSequenceSettings settings = {.fWeightBlendRel = 0};
    CSequencePlayer player(settings, nullptr);
    player.show();
    auto& image = *player.findChild<CSequenceImageLabel*>();
    auto& timeline = *player.findChild<CSequenceTimelineLabel*>();
    const auto colour = [&] { return image.pixmap().toImage().pixel(5, 5); };
    const qint64 firstFrame = image.pixmap().cacheKey();
    QTest::qWait(120);
    EXPECT_EQ(image.pixmap().cacheKey(), firstFrame);
    EXPECT_EQ(colour(), 0xffff0000);

    player.OnPlay();
    QTest::mousePress(&timeline, Qt::LeftButton, {}, timeline.rect().center());
    // Far beyond the right end, which has to count as position 1. Although the player is running,
    // the position stays there until the release.
    QTest::mouseMove(&timeline, {5000, 5});
    EXPECT_TRUE(QTest::qWaitFor([&] { return colour() == 0xff0000ff; }, 60'000));
    EXPECT_EQ(settings.fSequencePosRel, 1) << "held under the pointer";
    emit timeline.SigShowFileName(true);
    EXPECT_EQ(image.shownFileName(), "photo2.tif");
    QTest::mouseRelease(&timeline, Qt::LeftButton);
    EXPECT_TRUE(QTest::qWaitFor([&] { return settings.fSequencePosRel < 1; }, 60'000));
}

TEST(SequencePlayer, StripShowsASyntheticPhotoThatHasNoPreview)
{
    bool& isPreview = getProgramState()->m_bPreviewMode;
    const bool former = std::exchange(isPreview, false);
    CExposureSeries series(CExposureSeries::Document);
    addPictures(series, {uniformPicture(240, 200, 0, 40000, 0)});
    series.chooseMaster();
    series.createSyntheticExposure(nullptr, 0.5f, true, false);
    CSequenceTimelineLabel timeline({400, 40}, nullptr);
    timeline.updateStrip(series, false);
    // Put back before the first assertion, since a failing ASSERT leaves the function and later
    // tests would run with the changed mode.
    isPreview = former;
    ASSERT_EQ(series.m_Exposures.size(), 2u);
    const QImage strip = timeline.pixmap().toImage();
    // Five pixels from the right end lies the last photo, the synthetic one. Its 16-bit 40000 is
    // 156 in 8 bits.
    EXPECT_NEAR(qGreen(strip.pixel(strip.width() - 5, 17)), 40000 / 256, 3);
}

// --- Panorama ---

struct WindowWithResult : MainWindowStandIn
{
    const quint16* getResultImage(int* width, int* height) override
    {
        *width = picture.width;
        *height = picture.height;
        // The pixels still belong to this object, so the window has to outlive the viewer that
        // reads them.
        return picture.pixels.data();
    }
    const Picture picture = testPhoto();
};

TEST(PanoramaViewer, WholeWindowFitsTheScreen)
{
    EXPECT_EQ(HDRPanoramaView::viewSizeOn({1920, 1080}), QSize(1536, 768));
    EXPECT_EQ(HDRPanoramaView::viewSizeOn({1280, 1024}), QSize(1024, 512));
    // The view is twice as wide as high. The first two take 80 percent of the screen's width; here
    // that would be 2048 by 1024, too high for 1080, so it is smaller.
    EXPECT_EQ(HDRPanoramaView::viewSizeOn({2560, 1080}), QSize(1920, 960));
}

TEST(PanoramaViewer, GlidesAfterDragAndWheelAndThenRests)
{
    const TemporaryHome home;
    const WindowWithResult window;
    HDRPanoramaView viewer(nullptr);
    viewer.show();
    auto& view = *viewer.findChild<GestureLabel*>();
    const PanoramaMotion& motion = viewer.motion();
    // Calls the animation step directly instead of waiting for a timer, often enough for the
    // motion to die down. An unchanged key then means that a resting view draws nothing new.
    const auto glide = [&] {
        for (int frame = 0; frame < 2000; ++frame)
            viewer.calcView();
        return view.pixmap().cacheKey();
    };
    const qint64 atRest = glide();
    hover(view, {300, 10});
    EXPECT_EQ(glide(), atRest);

    const float yaw = motion.yaw;
    QTest::mousePress(&view, Qt::LeftButton, {}, {100, 200});
    QTest::mouseMove(&view, {250, -5000});
    QTest::mouseRelease(&view, Qt::LeftButton);
    for (int notch = 0; notch < 3; ++notch)
        turnWheel(&view, -240);
    EXPECT_NE(glide(), atRest);
    EXPECT_NEAR(motion.yaw, yaw - 0.2f, 0.01f); // to the right
    EXPECT_FLOAT_EQ(motion.pitch, -1.5707963f); // no further than straight up
    EXPECT_NEAR(motion.zoom, 0.5f, 0.01f);

    viewer.resetClicked();
    glide();
    EXPECT_EQ(motion.yaw, yaw);
    EXPECT_EQ(motion.pitch, 0);
}

TEST(PanoramaViewer, RemembersTheInvertedMouse)
{
    const TemporaryHome home;
    // Both viewers exist before the button is clicked, so the second can't have the new setting
    // from its construction; it has to pick it up later.
    HDRPanoramaView first(nullptr), second(nullptr);
    for (QPushButton* const button : first.findChildren<QPushButton*>())
        if (button->icon().name() == "MouseInvertVertikal")
            button->click();
    EXPECT_TRUE(
        QSettings(userDataPath() + "panorama.ini", QSettings::IniFormat).value("mousevertikalinvert").toBool());
    second.show();
    second.cursorDrag(10, 10);
    EXPECT_GT(second.motion().yawVelocity, 0);
    EXPECT_GT(second.motion().pitchVelocity, 0);
}

// --- History ---

// Eight series, of which the last is from today and each other ten days older; a project; and a damaged file.
struct History
{
    History()
    {
        // The view is a member and already exists when this body runs. It reads the entries when
        // shown, so the home directory and the files have to be complete before show() at the end.
        qputenv("HOME", (home.path() + "/historian").toLocal8Bit());
        folder = userDataPath() + "History/";
        QDir().mkpath(folder);
        for (int i = 0; i < 9; ++i) {
            QSettings entry(folder + QString("hist_%1.ini").arg(i), QSettings::IniFormat);
            // Number 7 is from today, 6 is ten days old and 0 is 70. The project, number 8, is ten
            // days old too.
            entry.setValue("NumberOfDay", QDate::currentDate().toJulianDay() - 10 * std::abs(7 - i));
            entry.setValue("Date", "2026-05-17");
            entry.setValue("Time", "14:05");
            entry.setValue("Images", 12);
            entry.setValue("ImagePath_00000", QString("/photos/fossil_%1.jpg").arg(i));
            entry.setValue("Width", 6000);
            entry.setValue("Height", 4000);
            entry.setValue("ProjectPath", i == 8 ? "/photos/fossil" : "");
            QImage thumbnail(256, 170, QImage::Format_RGB32);
            thumbnail.fill(QColor::fromHsv(40 * i, 255, 255));
            thumbnail.save(folder + QString("image_%1.png").arg(i));
        }
        QFile damaged(folder + "damaged.ini");
        damaged.open(QIODevice::WriteOnly);
        // A huge count without any paths, a day and a width that are no numbers, and a broken
        // section: reading this must come to an end, and the entry still counts as a series
        // without a day.
        damaged.write("Images=2000000000\nNumberOfDay=\xff\nWidth=-x\n[");
        damaged.close();
        view.show();
    }
    bool hasButton(const QString& text) const
    {
        return std::ranges::count(view.findChildren<QPushButton*>(), text, &QPushButton::text);
    }

    const TemporaryHome home;
    QString folder;
    HDRHistoryView view{nullptr};
    GestureLabel& picture = *view.findChild<GestureLabel*>();
};

TEST(HistoryView, FiltersByDaysAndPages)
{
    History history;
    HDRHistoryView& view = history.view;
    EXPECT_TRUE(history.hasButton("Bilder (9)") && history.hasButton("Projekte (1)"));
    // The damaged entry comes first and the eight series follow by age, so the newest is at 8,
    // where the view starts.
    EXPECT_EQ(view.targetPosition(), 8);
    using View = HDRHistoryView;
    // Each step starts where the one before ended, so the order matters. A page is three entries
    // and stops at the ends: from 2 back gives 0. The only project is at 0, and returning to the
    // pictures brings back their own position, 5.
    const std::pair<void (View::*)(), float> steps[] = {{&View::toStart, 0},
                                                        {&View::nextPage, 3},
                                                        {&View::toPrev, 2},
                                                        {&View::previousPage, 0},
                                                        {&View::toNext, 1},
                                                        {&View::toEnd, 8},
                                                        {&View::previousPage, 5},
                                                        {&View::projectButtonClicked, 0},
                                                        {&View::imageButtonClicked, 5}};
    for (const auto& [step, position] : steps) {
        (view.*step)();
        EXPECT_EQ(view.targetPosition(), position);
    }
    // Four series are at most 30 days old, which makes five with the damaged one. Below, today's
    // series and the damaged one remain; the project is too old for that, and the position moves
    // to the new last entry.
    view.findChild<QComboBox*>()->setCurrentIndex(2);
    EXPECT_TRUE(history.hasButton("Bilder (5)")); // the one without a day stays
    view.findChild<QComboBox*>()->setCurrentIndex(0);
    EXPECT_TRUE(history.hasButton("Bilder (2)") && history.hasButton("Projekte (0)"));
    EXPECT_EQ(view.targetPosition(), 1);
}

TEST(HistoryView, ADoubleClickChoosesTheEntryUnderTheMouse)
{
    History history;
    const QPoint middle = history.picture.rect().center() + QPoint(0, 20);
    const auto colourAfterGliding = [&] {
        history.view.advance(1000);
        history.view.advance(1000);
        return history.picture.pixmap().toImage().pixelColor(middle);
    };
    // The first entry is the damaged one, which has no thumbnail and is drawn in grey. With the
    // pointer in the corner, a double click chooses nothing and the view stays open.
    history.view.toStart();
    hover(history.picture, {2, 2});
    EXPECT_EQ(colourAfterGliding().saturation(), 0) << "no thumbnail";
    history.view.doubleClick();
    EXPECT_TRUE(history.view.isVisible());

    history.view.toEnd();
    // One before the newest is number 6, whose thumbnail was filled with the hue 40 * 6 = 240.
    history.view.toPrev();
    hover(history.picture, middle);
    EXPECT_NEAR(colourAfterGliding().hue(), 240, 2);
    history.view.grab().save("history.png"); // to look at
    QTest::mouseDClick(&history.picture, Qt::LeftButton, {}, middle);
    EXPECT_EQ(history.view.chosenEntry(), history.folder + "hist_6.ini");
    EXPECT_FALSE(history.view.isVisible());
}

TEST(HistoryView, ClearingAsksAndDeletesNothingBeyondTheFolder)
{
    History history;
    const QString kept = history.folder + "deeper/kept.ini";
    QDir().mkpath(history.folder + "deeper");
    ASSERT_TRUE(QFile::copy(history.folder + "hist_0.ini", kept));
    // Both links lead out of the reach of clearing, one to a file and one to a folder. Clearing
    // may take the links, but not what they point to.
    QFile::link(kept, history.folder + "link.ini");
    QFile::link(history.folder + "deeper", history.folder + "way");

    for (const QString answer : {"Nein", "Ja"}) {
        // clearClicked() doesn't return until its message box is answered. The timer is therefore
        // set beforehand and fires inside the box's own event loop, where it presses the button.
        QTimer::singleShot(0, [&] {
            for (QAbstractButton* const button :
                 qobject_cast<QMessageBox*>(QApplication::activeModalWidget())->buttons())
                if (button->text() == answer)
                    button->click();
        });
        history.view.clearClicked();
        // The history is read from the disk again, so this checks the files themselves and not
        // what the view shows.
        EXPECT_EQ(readHistory().empty(), answer == "Ja");
        EXPECT_EQ(history.view.isVisible(), answer == "Nein");
    }
    EXPECT_TRUE(QFile::exists(kept));
}

} // namespace
