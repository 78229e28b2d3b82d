/*
 * Drives the preview widget inside a shown main window with synthetic mouse, wheel and key events,
 * and reads the outcome from the zoom slider, the scroll bars, grabbed pixels and emitted signals.
 * A fixture builds the window afresh for its tests and resets some global flags, because the
 * widget also depends on state outside itself: the program state, the picker mode and the document
 * series. Many expected numbers follow from the fixture's frame of 1000 by 600. The last test does
 * without the fixture and runs the program again under another display scale.
 */
#include "core/settings.h"
#include "model/series/exposure_series.h"
#include "support/user_input.h"
#include "ui/kit/cursor_set.h"
#include "ui/kit/input_capture.h"
#include "ui/kit/parameter_slider.h"
#include "ui/program_state.h"
#include "ui/theme.h"
#include "views/preview/image_preview.h"
#include "views/preview/preview_frame.h"

#include <gtest/gtest.h>
#include <QAccessible>
#include <QApplication>
#include <QFocusFrame>
#include <QLabel>
#include <QMainWindow>
#include <QMouseEvent>
#include <QPainter>
#include <QProcess>
#include <QPushButton>
#include <QScrollBar>
#include <QSignalSpy>
#include <QTest>
#include <QToolBar>
#include <QWindow>

namespace {

constexpr QRgb grey = qRgb(128, 128, 128);

QPixmap picture(int width, int height)
{
    QPixmap pixmap(width, height);
    pixmap.fill(grey);
    return pixmap;
}

class ImagePreview : public testing::Test
{
protected:
    QMainWindow window;
    QToolBar* imageBar = window.addToolBar("image");
    QToolBar* paintBar = window.addToolBar("paint");
    // The window deletes the preview once it is the central widget, so a reference is enough here.
    // The members below search the preview and the tool bar for children and must stay declared
    // after it.
    HDRImagePreview& preview = *new HDRImagePreview(&window, imageBar, paintBar);
    PreviewFrame* frame = preview.findChild<PreviewFrame*>();
    QScrollBar *across = frame->horizontalScrollBar(), *down = frame->verticalScrollBar();
    HDRSlider* zoom = imageBar->findChild<HDRSlider*>();

    ImagePreview()
    {
        window.setCentralWidget(&preview);
        window.show();
        resizeFrame(1000, 600);
    }
    // Heatmap and preview mode are global and outlive the window; without the reset, a test that
    // switches them would change how the next one starts.
    ~ImagePreview() override
    {
        MP_UI_SetShowHeatmap(0);
        getProgramState()->m_bPreviewMode = true;
    }

    void resizeFrame(int width, int height)
    {
        // A fixed size keeps the window's layout from choosing another one. The pending resize has
        // to be processed before a test reads zoom or scroll bars.
        frame->setFixedSize(width, height);
        QApplication::processEvents();
    }
    void mouse(QEvent::Type type, QPoint place, Qt::MouseButton button = Qt::LeftButton)
    {
        const bool released = type == QEvent::MouseButtonRelease;
        // Qt tells the button that caused an event apart from those held after it. A move has no
        // cause but keeps the button held, so a plain move here counts as a drag; after a release
        // nothing is held.
        QMouseEvent event(type, place, preview.label()->mapToGlobal(QPointF(place)),
                          type == QEvent::MouseMove ? Qt::NoButton : button, released ? Qt::NoButton : button, {});
        QApplication::sendEvent(preview.label(), &event);
    }
};

TEST_F(ImagePreview, ZoomSteps)
{
    // With this size one percent of zoom is 10 by 7 pixels of label, so 125 must give 1250 by 875.
    preview.setPixmap(picture(1000, 700));
    const auto in = [&] { preview.zoomInClicked(); };
    const auto out = [&] { preview.zoomOutClicked(); };
    const auto wheel = [&](int angle) { return [this, angle] { turnWheel(preview.label(), angle); }; };
    const auto thereAndBack = [&](int angle) { return [=] { wheel(angle)(), wheel(-angle)(); }; };
    const auto key = [&](Qt::Key key, Qt::KeyboardModifier pad = {}) {
        return [this, key, pad] { QTest::keyClick(&window, key, Qt::ControlModifier | pad); };
    };
    ASSERT_TRUE(QTest::qWaitForWindowActive(&window));
    // Buttons and keys go to the next multiple of 25 within 5 and 1000. The wheel multiplies by
    // 1.1 for each 120 of angle: downwards 100 becomes 91, and 240 upwards gives 121. The three
    // rows with 40 must stay together: thirds of a notch add up although the slider is set back to
    // 100 in between, and the last of them zooms.
    const struct
    {
        int from;
        std::function<void()> step;
        int to;
    } cases[] = {
        {100, in, 125},
        {110, in, 125},
        {1000, in, 1000},
        {100, out, 75},
        {110, out, 100},
        {25, out, 5},
        {100, wheel(120), 110},
        {9, wheel(120), 10},
        {100, wheel(-120), 91},
        {5, wheel(-120), 5},
        {100, wheel(40), 100},
        {100, wheel(40), 100},
        {100, wheel(40), 110},
        {100, wheel(240), 121},
        {97, thereAndBack(480), 97},
        {100, thereAndBack(-480), 100},
        {8, thereAndBack(480), 8},
        {37, [&] { preview.actualSizeClicked(); }, 100},
        {100, key(Qt::Key_Plus), 125},
        {100, key(Qt::Key_Equal), 125},
        {100, key(Qt::Key_Minus), 75},
        {100, key(Qt::Key_Plus, Qt::KeypadModifier), 125},
        {100, key(Qt::Key_Minus, Qt::KeypadModifier), 75},
    };
    for (const auto& test : cases) {
        SCOPED_TRACE(&test - cases);
        zoom->setValueSnapped(test.from);
        test.step();
        EXPECT_EQ(zoom->value(), test.to);
        if (test.from != test.to) {
            EXPECT_EQ(preview.label()->size(), QSize(test.to * 10, test.to * 7));
        }
    }
}

TEST_F(ImagePreview, FitsUntilTheUserZooms)
{
    preview.fitToScreen(); // there is no picture yet
    // The height decides: 600 of 3000 would be 20 percent, and the fit comes out just below, at
    // 19. Turned, 600 of 4000 gives 14 instead of 15.
    preview.setPixmap(picture(4000, 3000));
    EXPECT_EQ(zoom->value(), 19);
    preview.setPixmap(picture(3000, 4000)); // turned
    EXPECT_EQ(zoom->value(), 14);
    resizeFrame(1000, 1000);
    EXPECT_EQ(zoom->value(), 24);

    // A double click switches between fitted and 100 percent. At 100 the zoom no longer follows
    // the frame, so the resize in between changes nothing.
    mouse(QEvent::MouseButtonDblClick, {5, 5});
    EXPECT_EQ(zoom->value(), 100);
    resizeFrame(1000, 600);
    EXPECT_EQ(zoom->value(), 100);
    mouse(QEvent::MouseButtonDblClick, {5, 5});
    EXPECT_EQ(zoom->value(), 14);
    // One notch takes 14 to 15.4, shown as 15, and ends the fitting; otherwise the larger frame
    // would bring 24.
    turnWheel(preview.label(), 120);
    resizeFrame(1000, 1000);
    EXPECT_EQ(zoom->value(), 15);

    preview.clear();
    EXPECT_EQ(zoom->value(), 100);
    turnWheel(preview.label(), 120); // nothing to zoom
    EXPECT_EQ(zoom->value(), 100);
}

TEST_F(ImagePreview, TheWheelHoldsWhatThePointerIsOnAndOtherZoomsTheMiddle)
{
    preview.setPixmap(picture(3000, 2000));
    // Kept in screen coordinates, as the pointer stays put while the label grows and moves under
    // it.
    const QPointF pointer = frame->viewport()->mapToGlobal(QPointF(230, 410));
    QPointF seen; // in pixels of the picture
    QObject::connect(&preview, &HDRImagePreview::pointerMoved, &preview, [&](float x, float y) {
        seen = {x * 3000.0, y * 2000.0};
    });
    const auto turn = [&](int angle) {
        turnWheel(preview.label(), angle, preview.label()->mapFromGlobal(pointer));
    };
    turn(120);
    const QPointF before = seen;
    // Five notches in, five out, then five turns by 0, which don't zoom. Each result is compared
    // with the same start, so rounding errors can't pile up unnoticed.
    for (const int angle : {120, -120, 0})
        for (int i = 0; i < 5; ++i) {
            turn(angle);
            EXPECT_LE((seen - before).manhattanLength(), 3) << zoom->value();
        }

    // Fitted, the picture has gaps beside it, and can't follow at first.
    preview.fitToScreen();
    turn(0);
    const QPointF onFitted = seen;
    for (int i = 0; i < 15; ++i)
        turn(120);
    // Fifteen notches enlarge about fourfold, until the picture overfills the frame. Fitted, a
    // screen pixel covers more than three pixels of the picture, so a tolerance of 6 is less than
    // two screen pixels.
    EXPECT_LE((seen - onFitted).manhattanLength(), 6);

    const QPointF middle = preview.view().middle;
    for (int i = 0; i < 5; ++i)
        preview.zoomInClicked();
    EXPECT_LT((preview.view().middle - middle).manhattanLength(), 0.001);
}

// Each of them is a pixel wide, and drawn at a fifth of the size.
TEST_F(ImagePreview, HairsStayInTheFittedPicture)
{
    QPixmap hairs(4000, 3000);
    hairs.fill(Qt::white);
    {
        QPainter painter(&hairs);
        // The step of 101 lets the hairs fall on changing fractions of the reduced pixels instead
        // of the same one each time.
        for (int x = 50; x < 4000; x += 101)
            painter.fillRect(x, 0, 1, 3000, Qt::black);
    }
    preview.setPixmap(hairs);
    preview.fitToScreen();
    const QImage seen = preview.label()->grab().toImage();
    for (int x = 50; x < 4000; x += 101) {
        int darkest = 255;
        // Rounding can put a hair one column aside: at 19 percent there are 760 columns, and x =
        // 50 falls at 9.5.
        for (int i = -1; i <= 1; ++i)
            darkest = std::min(darkest, qGray(seen.pixel(x * seen.width() / 4000 + i, 100)));
        // At 19 percent a hair darkens a white column from 255 to about 207, or two columns to
        // about 231 if it lies evenly across both. The limit of 240 admits both, but not a lost
        // hair.
        EXPECT_LT(darkest, 240) << x;
    }
}

TEST_F(ImagePreview, ADragMovesThePictureAndANewOneStaysInPlace)
{
    preview.setPixmap(picture(2000, 2000));
    const QPoint middle(across->value(), down->value());
    EXPECT_EQ(middle, QPoint(across->maximum() / 2, down->maximum() / 2));
    mouse(QEvent::MouseButtonPress, {1000, 1000});
    mouse(QEvent::MouseMove, {980, 1030});
    EXPECT_EQ(QPoint(across->value(), down->value()), middle + QPoint(20, -30));
    // The release comes from another place than the last move but must not scroll; the next check
    // still expects the dragged position.
    mouse(QEvent::MouseButtonRelease, {1000, 1000});

    preview.setPixmap(picture(2000, 2000));
    EXPECT_EQ(QPoint(across->value(), down->value()), middle + QPoint(20, -30));
    preview.setPixmap(picture(3000, 2000));
    EXPECT_EQ(across->value(), across->maximum() / 2);

    const QSignalSpy swap(&preview, &HDRImagePreview::OnSwapImage);
    mouse(QEvent::MouseButtonPress, {1000, 1000}, Qt::RightButton);
    mouse(QEvent::MouseButtonRelease, {1000, 1000}, Qt::RightButton);
    // Qt sends a double click in place of the second press, so it has to switch the swap on just
    // as a press does.
    mouse(QEvent::MouseButtonDblClick, {1000, 1000}, Qt::RightButton);
    mouse(QEvent::MouseButtonRelease, {1000, 1000}, Qt::RightButton);
    EXPECT_EQ(swap, QList<QList<QVariant>>({{true}, {false}, {true}, {false}}));
}

TEST_F(ImagePreview, AStrokeArrivesWithItsPointsAndTheDiameterOnThePhotos)
{
    // Creating the series as the document is enough for the preview to find it; nothing passes it
    // on. The photos are four times as wide as the picture, so a brush of 75 pixels on the screen
    // is 300 on them.
    CExposureSeries series(CExposureSeries::Document);
    series.m_iWidth = 6000;
    series.m_iHeight = 4000;
    preview.setPixmap(picture(1500, 1000));
    QVarLengthArray<QPoint> points;
    float diameter = 0, opacity = 0;
    int strokes = 0;
    QObject::connect(&preview, &HDRImagePreview::drawEnded, &preview,
                     [&](const auto& list, float size, float strength) {
                         points = list;
                         diameter = size;
                         opacity = strength;
                         ++strokes;
                     });
    const QPoint place(across->value(), down->value());
    preview.setBrushCursor(true, toolCursor(ToolCursor::Paint), 1, 0.5f, 255, 0, 0);
    mouse(QEvent::MouseButtonPress, {600, 400});
    mouse(QEvent::MouseMove, {601, 400});
    mouse(QEvent::MouseMove, {700, 500});
    turnWheel(preview.label(), 0);

    // It is seen meanwhile, at its size on the screen: 75 pixels
    const QImage seen = preview.label()->grab().toImage();
    // The radius is 37.5 pixels. At the stroke's end the red is clear, 30 pixels below it there is
    // still a trace, and 40 pixels below it the grey is untouched.
    EXPECT_GT(qRed(seen.pixel(700, 500)), qGreen(seen.pixel(700, 500)) + 10);
    EXPECT_GT(qRed(seen.pixel(700, 530)), qGreen(seen.pixel(700, 530)));
    EXPECT_EQ(seen.pixel(700, 540), grey);

    mouse(QEvent::MouseButtonRelease, {700, 500});
    mouse(QEvent::MouseButtonRelease, {700, 500});
    EXPECT_EQ(strokes, 1);
    // A radius of 37.5 makes the spacing 7.5, and 141 / 7.5 is 18.8: 18 steps and the first point.
    // The tenth step lies 75 pixels along the diagonal, which is 53 on both axes.
    ASSERT_EQ(points.size(), 19); // a fifth of the radius apart, on a way of 141 pixels
    EXPECT_EQ(points[0], QPoint(600, 400));
    EXPECT_EQ(points[10], QPoint(653, 453));
    EXPECT_EQ(diameter, 300);
    EXPECT_EQ(opacity, 0.5f);
    EXPECT_EQ(QPoint(across->value(), down->value()), place);

    // A mouse that tells of every pixel paints the same.
    const QVarLengthArray<QPoint> quick = points;
    mouse(QEvent::MouseButtonPress, {600, 400});
    // Each move is only 1.4 pixels long, so the points have to depend on the way covered and not
    // on the number of events.
    for (int i = 1; i <= 100; ++i)
        mouse(QEvent::MouseMove, {600 + i, 400 + i});
    mouse(QEvent::MouseButtonRelease, {700, 500});
    EXPECT_EQ(points, quick);
    // The second stroke was counted as well. Back at 1, the check below shows that the abandoned
    // stroke adds none.
    strokes = 1;

    mouse(QEvent::MouseButtonPress, {600, 400});
    preview.setBrushCursor(false);
    mouse(QEvent::MouseButtonRelease, {600, 400});
    EXPECT_EQ(strokes, 1);
    EXPECT_EQ(frame->cursor().pixmap().toImage(), toolCursor(ToolCursor::OpenHand).pixmap().toImage());
    mouse(QEvent::MouseButtonPress, {600, 400});
    mouse(QEvent::MouseMove, {590, 400});
    EXPECT_EQ(across->value(), place.x() + 10);
}

TEST_F(ImagePreview, TheStatusRowTellsPhotoPlaceAndColour)
{
    const auto texts = [&] {
        QStringList texts;
        for (const QLabel* const label : preview.findChildren<QLabel*>())
            if (label != preview.label() && !label->text().isEmpty())
                texts << label->text();
        return texts;
    };
    preview.setPixmap(picture(300, 200));
    mouse(QEvent::MouseMove, {10, 20});
    EXPECT_EQ(texts(), QStringList()); // no document

    CExposureSeries series(CExposureSeries::Document);
    series.m_iWidth = 6000;
    series.m_iHeight = 4000;
    zoom->setValueSnapped(50);
    preview.zoomInClicked();              // 75 %
    mouse(QEvent::MouseMove, {225, 150}); // just outside
    // A place outside is drawn back to the middle of the last pixel. One pixel of the picture
    // stands for 20 of the photos, so 299 * 20 + 10 is 5990 and 199 * 20 + 10 is 3990.
    EXPECT_EQ(texts(), QStringList({"6000x4000 Pixel (24.00 Abkürzung Megapixel)", "Position", "(5990,3990) -",
                                    "128", "128", "128"}));

    for (const char* const name : {"/tmp/<b>a.tif", "/tmp/b.tif"}) {
        series.m_Exposures.push_back(std::make_unique<CExposure>());
        series.m_Exposures.back()->setFilePath(name);
    }
    series.m_pMaster = series.m_Exposures.front().get();
    series.m_pMaster->m_Camera = {.model = "K1", .iso = 200};
    mouse(QEvent::MouseMove, {0, 0});
    EXPECT_EQ(texts().mid(0, 2),
              QStringList({"/tmp/<b>a.tif (+1) - 6000x4000 Pixel (24.00 Abkürzung Megapixel)", " - ISO 200 - K1"}));
    // By default QLabel guesses the format of its text, and a file name with a tag in it could
    // turn into rich text.
    EXPECT_EQ(preview.findChildren<QLabel*>().last()->textFormat(), Qt::PlainText);
    QEvent leave(QEvent::Leave);
    QApplication::sendEvent(preview.label(), &leave);
    EXPECT_EQ(texts(), QStringList());
}

TEST_F(ImagePreview, OnlyTheUserSwitchesAloud)
{
    const QSignalSpy mode(&preview, &HDRImagePreview::previewModeToggled);
    const QSignalSpy heatmap(&preview, &HDRImagePreview::showHeatmapClicked);
    // The buttons are known by their position alone, so another button placed before the first or
    // the third breaks this test.
    const auto buttons = imageBar->findChildren<QPushButton*>();
    QPushButton *const modeButton = buttons[0], *const heatmapButton = buttons[2];
    EXPECT_TRUE(modeButton->isChecked());
    preview.setPreviewModeChecked(false);
    EXPECT_EQ(mode.count(), 0);
    modeButton->click();
    EXPECT_EQ(mode, QList<QList<QVariant>>({{true}}));

    heatmapButton->click();
    EXPECT_EQ(MP_UI_GetShowHeatmap(), 1);
    // Hiding the button also switches the heatmap off, but silently: the count stays at the one
    // click.
    preview.hideDepthMapButton();
    EXPECT_EQ(MP_UI_GetShowHeatmap(), 0);
    EXPECT_EQ(heatmap.count(), 1);
    getProgramState()->m_bPreviewMode = false;
    preview.resetModeButtons();
    EXPECT_FALSE(modeButton->isChecked());
    EXPECT_EQ(mode.count(), 1);
}

TEST_F(ImagePreview, ALoupeFollowsThePipetteUpToTheCorner)
{
    const auto loupe = [] {
        const auto windows = QApplication::topLevelWidgets();
        const auto found = std::ranges::find_if(
            windows, [](QWidget* each) { return each->isVisible() && each->size() == QSize(105, 105); });
        return found == windows.end() ? nullptr : qobject_cast<QLabel*>(*found);
    };
    QPixmap pixmap = picture(200, 100);
    {
        // In the corner the loupe can't centre on the pointer. It shows the last whole block,
        // whose middle is three pixels from both edges.
        QPainter(&pixmap).fillRect(196, 96, 1, 1, Qt::red); // the middle of the last block
    }
    preview.setPixmap(pixmap);
    mouse(QEvent::MouseMove, {199, 99});
    EXPECT_FALSE(loupe());
    QApplication::setOverrideCursor(toolCursor(ToolCursor::Pipette));
    g_iPositionPickerMode = PicksColour;
    mouse(QEvent::MouseMove, {199, 99});
    ASSERT_TRUE(loupe());
    EXPECT_EQ(loupe()->pixmap().toImage().pixelColor(52, 52), QColor(Qt::red));
    // The loupe is a window close to the pointer, and without these flags it could take the click
    // meant for the picture.
    const Qt::WindowFlags letsClicksThrough = Qt::WindowTransparentForInput | Qt::X11BypassWindowManagerHint;
    EXPECT_EQ(loupe()->windowHandle()->flags() & letsClicksThrough, letsClicksThrough);

    QCursor::setPos(preview.label()->mapToGlobal(QPoint(100, 50)));
    QApplication::processEvents();
    pixmap.fill(Qt::blue); // a pick has changed the picture
    preview.setPixmap(pixmap);
    EXPECT_EQ(loupe()->pixmap().toImage().pixelColor(52, 52), QColor(Qt::blue));
    CGlobalState::release(); // by Escape
    EXPECT_FALSE(loupe());
    // Picker mode and override cursor are global and the fixture doesn't reset them, so the test
    // has to.
    g_iPositionPickerMode = PicksNothing;
    QApplication::restoreOverrideCursor();
    mouse(QEvent::MouseMove, {100, 50});
    EXPECT_FALSE(loupe());
}

// A click shows that the user looks at it and has no key in mind.
TEST_F(ImagePreview, AScreenReaderNamesItAndOnlyTheTabKeyFramesItUntilAClick)
{
    Theme::instance().prepareApplication();
    QPushButton before(&window);
    before.show();
    QWidget::setTabOrder(&before, frame);
    window.activateWindow();
    ASSERT_TRUE(QTest::qWaitForWindowActive(&window));
    const auto isFramed = [&] {
        const auto* const shown = window.findChild<QFocusFrame*>();
        return shown && shown->isVisible() && shown->widget() == frame;
    };
    before.setFocus(Qt::ActiveWindowFocusReason); // as Qt chooses a first control
    before.hide();                                // passes the keyboard on
    EXPECT_TRUE(frame->hasFocus());
    EXPECT_FALSE(isFramed());
    before.show();
    before.setFocus();
    // Only a real key press moves the focus with Tab as its reason; setFocus() alone gives another
    // one.
    QTest::keyClick(&before, Qt::Key_Tab);
    EXPECT_TRUE(isFramed());
    EXPECT_EQ(QAccessible::queryAccessibleInterface(frame)->text(QAccessible::Name), "Bild");
    QTest::mouseClick(preview.label(), Qt::LeftButton);
    EXPECT_TRUE(frame->hasFocus());
    EXPECT_FALSE(isFramed());
}

// The scale belongs to the whole application: the test starts itself once more.
TEST(ScaledDisplay, At100PercentThePictureIsShownPixelForPixel)
{
    // Qt reads the scale factor at start-up, so this process can't change its own. The child sees
    // 1.25, skips this branch and does the real check; its exit code brings the result back.
    if (qApp->devicePixelRatio() == 1) {
        QProcess scaled;
        scaled.setProcessChannelMode(QProcess::ForwardedChannels);
        QProcessEnvironment environment = QProcessEnvironment::systemEnvironment();
        environment.insert("QT_SCALE_FACTOR", "1.25");
        scaled.setProcessEnvironment(environment);
        scaled.start(QApplication::applicationFilePath(), {"--gtest_filter=ScaledDisplay.*"});
        ASSERT_TRUE(scaled.waitForFinished());
        EXPECT_EQ(scaled.exitCode(), 0);
        return;
    }
    ASSERT_EQ(qApp->devicePixelRatio(), 1.25);
    QImage noise(251, 149, QImage::Format_RGB32);
    // Neighbouring pixels get unrelated colours, so smoothing or a shift by one pixel can't go
    // unseen. The final or makes each colour opaque.
    for (int y = 0; y < noise.height(); ++y)
        for (int x = 0; x < noise.width(); ++x)
            noise.setPixel(x, y, (x * 7919u + y * 104729u) * 2654435761u >> 8 | 0xff000000);
    QMainWindow window;
    auto* const preview = new HDRImagePreview(&window, window.addToolBar("image"), window.addToolBar("paint"));
    window.setCentralWidget(preview);
    preview->setPixmap(QPixmap::fromImage(noise));
    for (int width = 800; width < 804; ++width) { // the picture starts at other fractions of a pixel
        window.resize(width, 600);
        window.show();
        const QImage seen = window.grab().toImage().convertToFormat(QImage::Format_RGB32);
        // Labels are measured in logical pixels but the grabbed image in physical ones, hence the
        // factor on corner and size.
        const QPointF corner = preview->label()->mapTo(&window, QPointF()) * 1.25;
        const QSize size = preview->label()->size() * 1.25; // of the whole pixels
        EXPECT_EQ(seen.copy(QRect(corner.toPoint(), size)), noise.copy(QRect({}, size))) << width;
    }
}

} // namespace
