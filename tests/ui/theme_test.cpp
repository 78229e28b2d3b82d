/*
 * Tests the look of the program from the style codes up to painted pixels: Theme fills the names
 * in a style sheet, stores the chosen style and marks the control that has the keyboard. The tests
 * share Theme::instance(), so a style set in one is still there in the next, and each test that
 * needs a certain style sets it itself. Readability is measured with contrast() over the styles
 * from everyKindOfStyle(). Two smaller tests at the end cover pixmaps made from borrowed memory
 * and the remembered dialog folders.
 */
#include "ui/theme.h"

#include "core/drawing/widget_previews.h"
#include "core/settings.h"
#include "support/temporary_home.h"
#include "ui/kit/help_browser.h"
#include "ui/kit/icon_button.h"
#include "ui/kit/parameter_slider.h"
#include "ui/kit/slider_looks.h"
#include "ui/kit/value_widgets.h"
#include "ui/pixmap_service.h"
#include "ui/user_paths.h"
#include <gtest/gtest.h>
#include <QComboBox>
#include <QFile>
#include <QFocusFrame>
#include <QGroupBox>
#include <QLabel>
#include <QPushButton>
#include <QScrollArea>
#include <QScrollBar>
#include <QSettings>
#include <QSignalSpy>
#include <QtConcurrent>
#include <QTest>
#include <QVBoxLayout>

namespace {

// Style sheets are numbered from 1, style codes from 0.
constexpr int sheet(int number)
{
    return number - 1;
}

TEST(Theme, FillsNamesByStyleAndGroup)
{
    const TemporaryHome home;
    // A name with a known step is replaced as a whole. With an unknown step like +7 the name is
    // filled and the "+7" stays as text, and unknown names stay as they are. The groups are a bit
    // mask: names whose group isn't in it are left for a later pass. Free styles derive their
    // colours from the chosen one, so white with +9 has to stop at #ffffff.
    const struct
    {
        int code, colour;
        bool round;
        int groups;
        const char *text, *result;
    } cases[] = {
        {sheet(1), 0, true, StyleAll, "#STYLE_BACKGROUND+1 #STYLE_BACKGROUND;", "#3e3e3e #2e2e2e;"},
        {sheet(3), 0, true, StyleAll, "border-radius: STYLE_BORDERRADIUS-2;", "border-radius: 3px;"},
        {sheet(3), 0, true, StyleAll, "#STYLE_BACKGROUND+7", "#0e0e0e+7"},
        {sheet(3), 0, true, StyleAll, "STYLE_NOTHING STYLE_", "STYLE_NOTHING STYLE_"},
        {sheet(4), 0, true, 0x0B, "#STYLE_BORDERCOLOR#STYLE_TEXTCOLOR-1#STYLE_MAINCOLOR",
         "#4f4f4f#STYLE_TEXTCOLOR-1#STYLE_MAINCOLOR"},
        {Theme::FreeStyle, 0x646464, true, StyleAll,
         "#STYLE_BACKGROUND #STYLE_BACKGROUND+6 #STYLE_TEXTCOLOR STYLE_BORDERRADIUS",
         "#141414 #818181 #ffffff 6px"},
        {Theme::FreeStyle, 0xffffff, false, StyleAll, "#STYLE_BACKGROUND+9 #STYLE_TEXTCOLOR-9 STYLE_BORDERRADIUS",
         "#ffffff #191919 1px"},
        {Theme::FreeStyle, 0x7f8080, true, StyleAll, "#STYLE_PROBARTEXTCOL", "#f1e7df"}, // 127 on average: dark
        {Theme::FreeStyle, 0x808080, true, StyleAll, "#STYLE_PROBARTEXTCOL", "#212121"},
    };
    for (const auto& test : cases) {
        Theme::instance().setStyle({test.code, test.colour, test.round});
        EXPECT_EQ(applyStyleCode(test.text, test.groups), test.result) << test.text;
    }
    Theme::instance().setStyle({sheet(4)});
    EXPECT_EQ(styleColour("STYLE_TEXTCOLOR-4"), QColor("#171717"));
    EXPECT_EQ(MP_UI_GetBackgroundColor(), 0x9e9e9eu);
}

// The default is expected both with nothing stored and with a code that is out of range or no
// number.
TEST(Theme, RemembersTheStyleAndIgnoresSenselessFiles)
{
    const TemporaryHome home;
    EXPECT_EQ(Theme::storedStyle(), (Theme::Style{sheet(5), 0x5f5f5f, true}));

    Theme::instance().setStyle({sheet(2), 0, true});
    // Watches from after the first style on, so just the change to the chosen one counts. Setting
    // the same style again must not signal, or windows would be restyled for nothing.
    QSignalSpy changed(&Theme::instance(), &Theme::changed);
    const Theme::Style chosen{Theme::FreeStyle, 0x123456, false};
    Theme::instance().setStyle(chosen);
    Theme::instance().setStyle(chosen);
    EXPECT_EQ(changed.count(), 1);
    EXPECT_EQ(Theme::storedStyle(), chosen);

    for (const char* code : {"7", "-1", "blue"}) {
        QSettings(userDataPath() + "stylecode.ini", QSettings::IniFormat).setValue("stylecode", code);
        EXPECT_EQ(Theme::storedStyle().code, sheet(5)) << code;
    }
}

// Of two colours, from 1 to 21. From 4.5 on a text of usual size is read without effort.
double contrast(QColor a, QColor b)
{
    // The relative luminance of WCAG: sRGB values are made linear first, then weighted by how
    // bright the eye sees them. White on black gives (1 + 0.05) / (0 + 0.05) = 21, equal colours
    // give 1.
    const auto luminance = [](QColor colour) {
        const auto linear = [](double value) {
            return value <= 0.04045 ? value / 12.92 : std::pow((value + 0.055) / 1.055, 2.4);
        };
        return 0.2126 * linear(colour.redF()) + 0.7152 * linear(colour.greenF()) + 0.0722 * linear(colour.blueF());
    };
    // With a braced list std::minmax returns values, not references, so nothing dangles here.
    const auto [dark, light] = std::minmax({luminance(a), luminance(b)});
    return (light + 0.05) / (dark + 0.05);
}

// The fixed ones, and free ones from all over the field in which their colour is chosen.
std::vector<Theme::Style> everyKindOfStyle()
{
    std::vector<Theme::Style> styles;
    for (int code = 0; code < Theme::Style::fixedCount; ++code)
        styles.push_back({code});
    // Two fields of 6 x 2 colours give 24 free styles besides the fixed ones. The mask drops the
    // top byte, which is no part of the colour.
    uint32_t field[6 * 2];
    for (const int light : {0, 1}) {
        MP_UI_drawStyleColorField(field, 6, 2, 6, -9, -9, light);
        for (const uint32_t colour : field)
            styles.push_back({Theme::FreeStyle, int(colour & 0xffffff)});
    }
    return styles;
}

// Global because a Qt message handler is a plain function, so the lambda installed below can't
// capture anything.
QStringList g_Warnings;

TEST(Theme, StyleSheetIsCompleteAndTextsReadableInEveryStyle)
{
    const TemporaryHome home;
    g_Warnings.clear();
    const QtMessageHandler before = qInstallMessageHandler(
        [](QtMsgType, const QMessageLogContext&, const QString& text) { g_Warnings << text; });
    Theme::instance().prepareApplication();
    for (const Theme::Style& style : everyKindOfStyle()) {
        Theme::instance().setStyle(style);
        const QString text = Theme::instance().styleSheet();
        EXPECT_GT(text.size(), 1000);
        EXPECT_FALSE(text.contains("STYLE_"));
        QComboBox box;
        box.setStyleSheet(text);
        // Makes Qt parse and apply the sheet now, without showing the box, so that mistakes in it
        // turn up as warnings.
        box.ensurePolished();

        HelpBrowser help;
        help.setStyleSheet(text);
        // Measures against what is really painted, at the top and the bottom, as the ground may
        // differ from the palette or change over the height.
        const QImage page = help.grab().toImage();
        for (const int y : {10, page.height() - 10})
            for (const auto role : {QPalette::Text, QPalette::Link})
                EXPECT_GE(contrast(page.pixelColor(10, y), help.palette().color(role)), 4.5)
                    << style.code << " " << std::hex << style.colour << " " << role;

        QGroupBox group; // with its label on the ground that windows and docks have
        QLabel label("Text", &group);
        for (QWidget* const widget : {static_cast<QWidget*>(&group), static_cast<QWidget*>(&label)}) {
            widget->setStyleSheet(text);
            widget->ensurePolished();
        }
        group.resize(200, 100);
        const QImage painted = group.grab().toImage();
        const QColor written = label.palette().color(QPalette::WindowText);
        for (const QColor ground :
             {styleColour("STYLE_BACKGROUND"), painted.pixelColor(150, 5), painted.pixelColor(150, 95)})
            EXPECT_GE(contrast(written, ground), 4.5)
                << style.code << " " << std::hex << style.colour << " " << ground.name().toStdString();
    }
    for (const char* name : {"help", "StyleMenu", "StyleSheet7"})
        EXPECT_FALSE(themeIcon(name).isNull());
    // Put back before the check, so that later messages go where they went before.
    qInstallMessageHandler(before);
    EXPECT_TRUE(g_Warnings.isEmpty()) << qPrintable(g_Warnings.join('\n'));
}

// Also one with a style sheet of its own, and one that gets another while it has the keyboard. A click on a button
// isn't about the keyboard.
TEST(Theme, TheControlThatHasTheKeyboardStandsOutInEveryStyle)
{
    const TemporaryHome home;
    Theme::instance().prepareApplication();
    QWidget window;
    window.setStyleSheet(Theme::instance().styleSheet());
    QVBoxLayout rows(&window);
    auto* const slider = new HDRSlider(nullptr, {.name = "Radius", .groove = greyGroove});
    auto* const changing = new GUI::CSpinBox(0, 9, nullptr);
    changing->setReferenceEnabled(true);
    const std::initializer_list<QWidget*> controls = {slider,
                                                      changing,
                                                      new QComboBox,
                                                      new QCheckBox("Vorschau"),
                                                      new QPushButton("Weiter"),
                                                      tinyIconButton("help", {})};
    for (QWidget* const control : controls)
        rows.addWidget(control);
    window.show();
    window.activateWindow();
    ASSERT_TRUE(QTest::qWaitForWindowActive(&window));

    QWidget* const button = *(controls.end() - 2);
    // Four pixels more on each side take in the focus frame, which lies around the button and not
    // within it.
    const auto withEdge = [&] { return window.grab(button->geometry().adjusted(-4, -4, 4, 4)).toImage(); };
    // Starts with the keyboard in use, so the click that follows has to take the focus without
    // leaving a frame.
    QTest::keyClick(&window, Qt::Key_Tab);
    const QImage before = withEdge();
    QTest::mouseClick(button, Qt::LeftButton);
    {
        // Coming back from another window gives the button its focus again without a click. The
        // picture must still be the one from before.
        QPushButton other("Schließen");
        other.show();
        other.activateWindow();
        ASSERT_TRUE(QTest::qWaitForWindowActive(&other));
        QTest::mouseClick(&other, Qt::LeftButton);
    }
    window.activateWindow();
    ASSERT_TRUE(QTest::qWaitForWindowActive(&window));
    EXPECT_TRUE(button->hasFocus());
    EXPECT_EQ(withEdge(), before);

    QWidget* const next = *(controls.end() - 1);
    const QPoint beside = next->mapTo(&window, QPoint(-1, next->height() / 2));
    // Qt moves the focus on when its owner is disabled. That isn't the user's keyboard either, so
    // the pixel beside the next control must look like the bare ground in the corner of the
    // window.
    button->setEnabled(false);
    EXPECT_TRUE(next->hasFocus());
    const QImage passedOn = window.grab().toImage();
    EXPECT_EQ(passedOn.pixelColor(beside), passedOn.pixelColor(0, 0));
    // Needed by the loop below, as a disabled button can't take the focus.
    button->setEnabled(true);

    for (const Theme::Style& style : everyKindOfStyle()) {
        Theme::instance().setStyle(style);
        window.setStyleSheet(Theme::instance().styleSheet());
        for (QWidget* const control : controls) {
            // The slider is made up of several widgets, and the inner QSlider is the one that
            // takes the keyboard.
            QWidget* const taker = control == slider ? control->findChild<QSlider*>() : control;
            taker->setFocus();
            // Switches between 4 and 5, so the value really changes in every pass while the box
            // has the focus.
            changing->setValue(changing->value() == 4 ? 5 : 4, true);
            const QImage painted = window.grab().toImage();
            const QPoint edge = taker->mapTo(&window, QPoint(0, taker->height() / 2));
            // One pixel left of the control lies on the frame, four pixels left on the ground
            // around it.
            EXPECT_GE(contrast(painted.pixelColor(edge - QPoint(1, 0)), painted.pixelColor(edge - QPoint(4, 0))),
                      4.5)
                << style.code << " " << std::hex << style.colour << " " << taker->metaObject()->className();
        }
    }
}

// With its frame, which Qt hides when it is out of sight. A click doesn't move what the user looks at.
TEST(Theme, TheTabKeyScrollsToTheNextControl)
{
    const TemporaryHome home;
    Theme::instance().prepareApplication();
    QWidget window;
    QVBoxLayout rows(&window);
    auto *const before = new QPushButton("Weiter"), *const top = new QPushButton("Oben"),
                *const bottom = new QPushButton("Unten");
    auto* const panel = new QScrollArea;
    auto* const contents = new QWidget;
    auto* const column = new QVBoxLayout(contents);
    column->addWidget(top);
    // Far higher than the window's 300 pixels, so the two buttons are never in sight together.
    column->addSpacing(1000);
    column->addWidget(bottom);
    panel->setWidget(contents);
    // Otherwise the scroll area itself would be a stop on the way from one button to the next.
    panel->setFocusPolicy(Qt::NoFocus);
    rows.addWidget(before);
    rows.addWidget(panel);
    window.resize(300, 300);
    window.show();
    window.activateWindow();
    ASSERT_TRUE(QTest::qWaitForWindowActive(&window));

    QScrollBar* const bar = panel->verticalScrollBar();
    // Each row starts with its target scrolled out of sight. Shift+Tab on the first control goes
    // round to the last one. The maximum is read after the window is shown, as the layout has to
    // be settled for it.
    const struct
    {
        QPushButton* from;
        Qt::Key key;
        int scrolled;
        QPushButton* to;
    } cases[] = {{before, Qt::Key_Tab, bar->maximum(), top},
                 {top, Qt::Key_Tab, 0, bottom},
                 {before, Qt::Key_Backtab, 0, bottom}};
    for (const auto& c : cases) {
        c.from->setFocus();
        bar->setValue(c.scrolled);
        QTest::keyClick(c.from, c.key);
        EXPECT_TRUE(c.to->hasFocus());
        const auto* const frame = window.findChild<QFocusFrame*>();
        // A visible frame also shows that the scrolling happened, since it would be hidden around
        // a control out of sight.
        EXPECT_TRUE(frame && frame->isVisible() && frame->widget() == c.to) << qPrintable(c.to->text());
    }
    before->setFocus();
    // Scrolled back from the end by the button's height, so just its upper edge shows. That is why
    // the click goes to y = 2 and not to the middle.
    const int halfShown = bar->maximum() - bottom->height();
    bar->setValue(halfShown);
    QTest::mouseClick(bottom, Qt::LeftButton, {}, {5, 2});
    EXPECT_TRUE(bottom->hasFocus());
    EXPECT_EQ(bar->value(), halfShown);
    QTest::mouseClick(before, Qt::LeftButton);
    // The focus goes to the upper button, which is out of sight, but without a Tab key the view
    // must stay where it is.
    before->setEnabled(false); // passes the keyboard on
    EXPECT_TRUE(top->hasFocus());
    EXPECT_EQ(bar->value(), halfShown);
}

TEST(PixmapService, KeepsColoursWhenTheBufferIsOverwritten)
{
    std::vector<quint32> pixels(64 * 64, 0xff336699);
    // This constructor of QImage doesn't copy: the image reads from the vector, so overwriting the
    // vector changes the image as well.
    const QImage image(reinterpret_cast<const uchar*>(pixels.data()), 64, 64, QImage::Format_RGB32);

    CreatePixmapThreadSafe fromWorker;
    QFuture<void> worker = QtConcurrent::run([&] { fromWorker.create(image); });
    // Keeps the events running while it waits, so that anything the worker hands to the main
    // thread can be done. Simply blocking could wait forever.
    while (!worker.isFinished())
        QCoreApplication::processEvents();
    const CreatePixmapThreadSafe fromHere(image);

    // Pixmaps that still shared the buffer would turn black here.
    std::fill(pixels.begin(), pixels.end(), 0xff000000);
    EXPECT_EQ(fromWorker.pixmap.toImage().pixelColor(9, 9), QColor("#336699"));
    EXPECT_EQ(fromHere.pixmap.toImage().pixelColor(9, 9), QColor("#336699"));
    EXPECT_TRUE(CreatePixmapThreadSafe(QImage()).pixmap.isNull());
}

TEST(UserPaths, RememberDialogFolders)
{
    const TemporaryHome home;
    EXPECT_EQ(userDataPath(), home.path() + "/Lumetra 3 Pro/");
    EXPECT_EQ(lastDialogPath("photos"), "");
    // With true the path is that of a file and its folder is remembered, with false it is the
    // folder itself. The names are kept apart, and spaces and umlauts must survive the storing.
    setLastDialogPath("/bilder/März 1/a.tif", "photos", true);
    setLastDialogPath("/presets", "presets", false);
    EXPECT_EQ(lastDialogPath("photos"), "/bilder/März 1");
    EXPECT_EQ(lastDialogPath("presets"), "/presets");
}

} // namespace
