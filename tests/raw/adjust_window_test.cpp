/*
 * Drives the window for developing raw photos through its controls, often by simulated clicks and
 * keys, and checks the resulting record, the displayed picture and the stored camera profile. The
 * fixture opens the window on twelve equal photos of one colour, so a single pixel tells what the
 * development did. A test changes a value, calls settle() to let the calculation end and only then
 * looks at the result. An observer of the operators notes their runs and can hold one up or make
 * it fail, which brings the states in between within reach.
 */
#include "raw/adjust_window.h"

#include "core/dispatcher.h"
#include "core/settings.h"
#include "raw/camera_profiles.h"
#include "raw/exposure_tiles.h"
#include "raw/image_view.h"
#include "raw/raw_parameters.h"
#include "support/answers.h"
#include "support/full_disk.h"
#include "support/series_of_pictures.h"
#include "support/temporary_home.h"
#include "support/test_pictures.h"
#include "support/user_input.h"
#include "ui/kit/collapsible.h"
#include "ui/kit/kit_slider.h"
#include "ui/kit/push_buttons.h"
#include "ui/kit/value_widgets.h"

#include <atomic>
#include <gtest/gtest.h>
#include <mutex>
#include <QApplication>
#include <QScrollBar>
#include <QSemaphore>
#include <QSettings>
#include <QTest>
#include <thread>

namespace {

using namespace RawControl;

constexpr int width = 320, height = 240;

// Notes the operators of all developments, and may hold them up.
class Developments
{
public:
    // One operator call. The width tells the large picture, 320 wide here, from a tile.
    struct Run
    {
        int width;
        float value; // of the first control
    };

    Developments()
    {
        observeOperators([this](const OperatorRun& run) -> std::optional<int> {
            // Operators must not overlap, so this may reach 1 at most. It stays 1 while a run is
            // held, and holdUp() waits for that.
            EXPECT_EQ(1, ++inside);
            {
                const std::lock_guard lock(m_Mutex);
                m_Runs.push_back({run.width, run.params.p[0][0]});
            }
            // The lock is already gone here, so take() works while a run waits.
            if (areHeld)
                m_Gate.acquire();
            // Comes before the throw, or the next run would count as a second one inside.
            --inside;
            if (areShortOfMemory)
                throw std::bad_alloc();
            return {};
        });
    }
    ~Developments() { observeOperators({}); }

    // areHeld is cleared first: in the other order the next run could still see it set and wait
    // with nobody to free it. One permit is enough for the one run inside. If none waits, the
    // permit stays and lets the next held run through.
    void release()
    {
        areHeld = false;
        m_Gate.release();
    }
    std::vector<Run> take()
    {
        const std::lock_guard lock(m_Mutex);
        return std::exchange(m_Runs, {});
    }

    std::atomic<bool> areHeld = false, areShortOfMemory = false;
    std::atomic<int> inside = 0;

private:
    std::mutex m_Mutex;
    std::vector<Run> m_Runs;
    QSemaphore m_Gate;
};

class RawWindow : public testing::Test
{
protected:
    // Members are built in this order and destroyed in reverse: the temporary home, the series and
    // the observer are there before the window and outlast it.
    const TemporaryHome home;
    CExposureSeries series;
    Developments developments;
    CRawModule window{nullptr};
    CRawModuleImage& image = *window.findChild<CRawModuleImage*>();

    // Yellowish paper.
    void SetUp() override
    {
        MP_UI_SetPreviewSize(1);
        // Multiplying by 257 spreads 8 bits over 16, as 255 * 257 = 65535, so an undeveloped pixel
        // comes back as 200, 180, 140, the value of paper.
        addPictures(series, std::vector(12, uniformPicture(width, height, 200 * 257, 180 * 257, 140 * 257)));
        open();
    }
    // A test that breaks off while a run is held would otherwise leave it waiting when the window
    // is destroyed.
    void TearDown() override { developments.release(); }

    void open()
    {
        window.prepare(series);
        window.show();
        ASSERT_TRUE(QTest::qWaitForWindowActive(&window));
        settle();
    }
    void settle()
    {
        ASSERT_TRUE(QTest::qWaitFor([&] { return !window.isCalculating(); }, 60'000));
    }
    // The hold is set before the value changes, or the run could slip through. The value must
    // differ from the default, because defaults call no operator and the wait would time out.
    void holdUp(int kelvin)
    {
        developments.areHeld = true;
        slider("eWHITEBALANCE_TEMPERATURE").setValue(kelvin, false);
        ASSERT_TRUE(QTest::qWaitFor([&] { return developments.inside == 1; }, 60'000));
    }

    GUI::CSlider& slider(const char* name) { return *window.findChild<GUI::CSlider*>(name); }
    // Returns the first button whose object name or text fits. The result is dereferenced at once,
    // so such a button must exist.
    QPushButton& button(const QString& iconOrText)
    {
        const auto buttons = window.findChildren<QPushButton*>();
        return **std::ranges::find_if(buttons, [&](QPushButton* each) {
            return each->objectName() == iconOrText || each->text() == iconOrText;
        });
    }
    // As the window system delivers it.
    void click(const QWidget& widget, QPoint place = {})
    {
        // The click goes to the native window and Qt finds the receiver, so a widget that is
        // covered gets nothing, unlike with a click sent to the widget itself. The point (0, 0) is
        // null and therefore means the centre.
        QTest::mouseClick(window.windowHandle(), Qt::LeftButton, {},
                          widget.mapTo(&window, place.isNull() ? widget.rect().center() : place), 600);
    }
    QColor shown() const { return image.picture().toImage().pixelColor(50, 50); }
    const QColor paper{200, 180, 140};

    // Loads the profile instead of asking the window, so it shows what was really saved.
    static RawDevelopment stored() { return loadCameraProfiles("Unknown").at(0).record.development; }
};

} // namespace

TEST_F(RawWindow, EachNameAndEachControlHasItsOwnPlaceInTheDevelopment)
{
    EXPECT_TRUE(developments.take().empty()) << "the defaults call no operator";
    // The index of a name is its place in RawDevelopment::values: EXPOSE_GAMMA has 13. The last
    // two are no numbers but the flags autoFit, at place Count, and panorama.
    const QStringList inStorageOrder =
        QString("WHITEBALANCE_TEMPERATURE WHITEBALANCE_RED WHITEBALANCE_GREEN WHITEBALANCE_BLUE DENOISE_NOISE "
                "DENOISE_SMOOTH DENOISE_HOTPIXEL DENOISE_SHARPEN DENOISE_QUALITY COLORBALANCE_MG COLORBALANCE_CR "
                "COLORBALANCE_YB EXPOSE_BRILLIANCE EXPOSE_GAMMA EXPOSE_CONTRAST EXPOSE_SHADOWS EXPOSE_LIGHTS "
                "EXPOSE_BLACKPOINT EXPOSE_WHITEPOINT DETAIL_CLARITY DETAIL_CLARITY_SHADOWS DETAIL_CLARITY_MIDTONES "
                "DETAIL_CLARITY_LIGHTS DETAIL_MICRODETAIL DETAIL_MICRODETAIL_SHADOWS DETAIL_MICRODETAIL_MIDTONES "
                "DETAIL_MICRODETAIL_LIGHTS COLOR_ABERRATION COLOR_INTENSITY COLOR_SHADOWS COLOR_LIGHTS PALETTE_RED "
                "PALETTE_ORANGE PALETTE_YELLOW PALETTE_GREEN PALETTE_CYAN PALETTE_BLUE PALETTE_PURPLE "
                "PALETTE_MAGENTA DISTORTION_VIGNETTE DISTORTION_LENS DISTORTION_ROTATE DISTORTION_VERTICAL "
                "DISTORTION_HORIZONTAL DISTORTION_ZOOM DISTORTION_ASPECT DISTORTION_SCROLLH DISTORTION_SCROLLV "
                "DISTORTION_AUTOFIT PANORAMA_MODE")
            .split(' ');
    for (int place = 0; place < inStorageOrder.size(); ++place) {
        const QString name = 'e' + inStorageOrder[place];
        SCOPED_TRACE(qPrintable(name));
        QWidget* const control = window.findChild<QWidget*>(name);
        ASSERT_TRUE(control);
        QSettings file(home.path() + '/' + name, QSettings::IniFormat);
        RawDevelopment expected = RawDevelopment::untouched();
        if (auto* const box = qobject_cast<QCheckBox*>(control)) {
            bool& value = place == Count ? expected.autoFit : expected.panorama;
            file.setValue("Param/" + name, value = !value);
            box->click();
        } else {
            float& value = expected.values[place];
            // Picks the end that differs from the default: a default of 1 becomes 0, another one
            // becomes 1. Without a difference the comparison below would prove nothing.
            file.setValue("Param/" + name, value = value == 1 ? 0 : 1);
            auto* const number =
                control->inherits("QSpinBox") ? static_cast<QSpinBox*>(control) : control->findChild<QSpinBox*>();
            number->setValue(value == 1 ? number->maximum() : number->minimum());
        }
        SRawParameters profile;
        // The same change arrives in two ways, by name from a profile and through the control. The
        // whole development is compared, so a mixed-up place shows in either.
        profile.readProfile(file);
        EXPECT_TRUE(equalValues(expected, profile.development));
        EXPECT_TRUE(equalValues(expected, window.currentRecord()));
        EXPECT_TRUE(button("Anwenden").isEnabled());
        button("Reset").click();
        EXPECT_FALSE(button("Anwenden").isEnabled());
    }
}

TEST_F(RawWindow, ADoubleClickOnAHandleOrTheColoursButtonLeadsBack)
{
    click(button("Raw_Cat04_Luminance"));
    slider("eEXPOSE_BRILLIANCE").setValue(50, false);
    settle();
    auto* const brilliance = slider("eEXPOSE_BRILLIANCE").findChild<QSlider*>();
    QTest::mouseDClick(brilliance, Qt::LeftButton, {}, handleOf(brilliance));
    settle();
    EXPECT_TRUE(equalValues(RawDevelopment::untouched(), window.currentRecord()));

    click(button("Raw_Cat01_WhiteBalance"));
    for (const char* const channel : {"eWHITEBALANCE_RED", "eWHITEBALANCE_GREEN"})
        window.findChild<QSpinBox*>(channel)->setValue(70);
    settle();
    EXPECT_FALSE(equalValues(RawDevelopment::untouched(), window.currentRecord()));
    const auto resets = window.findChildren<QPushButton*>("Reset");
    const QPushButton& colours =
        **std::ranges::find_if(resets, &QPushButton::isFlat); // the other resets everything
    click(colours);
    settle();
    EXPECT_TRUE(equalValues(RawDevelopment::untouched(), window.currentRecord()));
    EXPECT_FALSE(colours.isEnabled());
}

TEST_F(RawWindow, HasATileForEachPhotoThatCameFromAFile)
{
    series.createSyntheticExposure(nullptr, 0.5f, true, false);
    open();
    EXPECT_EQ(window.findChildren<CRawModuleExposure*>().size(), 12);
}

TEST_F(RawWindow, ShowsOneGroupOrUnfoldsTheChangedOnes)
{
    // One character per group in the order of findChildren: Cat04 opens the fourth, and Cat00
    // leaves only the seventh open because the palette was changed.
    const auto groups = [&] { // hidden, folded or open
        std::string states;
        for (const HDRCollapsible* const group : window.findChildren<HDRCollapsible*>())
            states += group->isHidden() ? '.' : group->isExpanded() ? 'O' : '-';
        return states;
    };
    EXPECT_EQ("---------", groups());
    click(button("Raw_Cat04_Luminance"));
    EXPECT_EQ("...O.....", groups());
    slider("ePALETTE_RED").setValue(10, false);
    settle();
    click(button("Raw_Cat00_All"));
    EXPECT_EQ("------O--", groups());
    EXPECT_FALSE(button("Raw_Cat07_Palette").styleSheet().isEmpty());
    EXPECT_TRUE(button("Raw_Cat04_Luminance").styleSheet().isEmpty());

    // "Nein" declines saving, not the reset: afterwards no group counts as changed.
    const Answers answers("Nein");
    button("Unbearbeitet").click();
    EXPECT_EQ(1, answers.questions.size()) << "the changes would be lost";
    EXPECT_EQ("---------", groups());
}

TEST_F(RawWindow, AsksWhetherToSaveTheProfileAndAppliesItAtTheNextOpening)
{
    // The control maps 100 to 1 and 50 to 0.5 + 50 / 200 = 0.75. After "Nein" the next opening
    // starts at 0.5 again, after "Ja" at the saved 0.75.
    for (const auto& [answer, gamma] : {std::pair("Nein", 0.5f), std::pair("Ja", 0.75f)}) {
        const Answers answers(answer);
        slider("eEXPOSE_GAMMA").setValue(50, false);
        settle();
        button("Schließen").click();
        EXPECT_FALSE(window.isVisible());
        EXPECT_EQ(1, answers.questions.size());
        open();
        EXPECT_EQ(gamma, window.currentRecord().values[Gamma]);
    }
    EXPECT_GT(shown().blue(), paper.blue());
    // The values equal the stored profile, so nothing would be lost by the reset, and the profile
    // itself remains.
    button("Unbearbeitet").click(); // without a question
    settle();
    EXPECT_EQ(paper, shown());
    EXPECT_EQ(0.75f, stored().values[Gamma]);
}

TEST_F(RawWindow, AppliesNoProfileToPhotosThatAreDeveloped)
{
    slider("eEXPOSE_GAMMA").setValue(50, false);
    settle();
    Answers answers("Ja");
    button("Anwenden").click();
    EXPECT_EQ(0.75f, stored().values[Gamma]);
    // From here on the photos count as developed: opening leaves the stored profile alone, and
    // closing with a changed value asks nothing, so the number of questions stays at 1.
    ASSERT_TRUE(series.developAllRaw(window.currentRecord()));
    open();
    EXPECT_TRUE(equalValues(RawDevelopment::untouched(), window.currentRecord()));
    EXPECT_FALSE(button("Anwenden").isEnabled() || button("Save").isEnabled());

    slider("eEXPOSE_GAMMA").setValue(-10, false);
    settle();
    button("Schließen").click(); // without a question
    EXPECT_EQ(1, answers.questions.size());
    EXPECT_EQ(0.75f, stored().values[Gamma]);

    open();
    button("AutoProfile").click();
    EXPECT_EQ(0.75f, window.currentRecord().values[Gamma]) << "who wants it can have it";
}

TEST_F(RawWindow, TellsWhenTheProfileCannotBeSaved)
{
    const Answers answers("OK");
    slider("eEXPOSE_GAMMA").setValue(50, false);
    settle();
    {
        const FullDisk full(100);
        button("Save").click();
    }
    EXPECT_EQ(1, answers.questions.filter(rawProfileFolder() + "Unknown.prf").size());
    EXPECT_TRUE(button("Save").isEnabled());
    // The failed attempt leaves one readable profile, still with 0.5, and no second file beside
    // it.
    EXPECT_EQ(QStringList{"Unknown.prf"}, QDir(rawProfileFolder()).entryList(QDir::Files));
    EXPECT_EQ(0.5f, stored().values[Gamma]);
    button("Save").click();
    EXPECT_FALSE(button("Save").isEnabled());
    EXPECT_EQ(0.75f, stored().values[Gamma]);

    slider("eEXPOSE_GAMMA").setValue(60, false);
    auto* const gamma = slider("eEXPOSE_GAMMA").findChild<QSlider*>();
    QTest::mouseDClick(gamma, Qt::LeftButton, {}, handleOf(gamma));
    settle();
    EXPECT_EQ(0.75f, window.currentRecord().values[Gamma]) << "back to what was saved";
}

TEST_F(RawWindow, DevelopsTheLargePictureFirstThenTheVisibleTilesWithTheNewestValues)
{
    holdUp(1000);
    slider("eWHITEBALANCE_TEMPERATURE").setValue(14500, false);
    // Time for the window to note 14500 while the run with 1000 still waits.
    QTest::qWait(20);
    developments.release();
    settle();
    EXPECT_FALSE(QApplication::overrideCursor());

    const auto tiles = window.findChildren<CRawModuleExposureLabel*>();
    const size_t visible =
        std::ranges::count_if(tiles, [](auto* tile) { return !tile->visibleRegion().isEmpty(); });
    const auto runs = developments.take();
    // The large picture runs twice, first with 0 for 1000, then with 1 for 14500. The tiles follow
    // with the newest value only, so none of them is developed for the outdated one.
    ASSERT_EQ(2 + visible, runs.size());
    for (size_t i = 0; i < runs.size(); ++i) {
        EXPECT_EQ(i < 2, runs[i].width == width) << i;
        EXPECT_EQ(i == 0 ? 0 : 1, runs[i].value) << i;
    }
    EXPECT_FALSE(tiles[6]->visibleRegion().isEmpty()) << "the master";
    EXPECT_TRUE(tiles[0]->isPending());
    window.findChild<CRawModuleExposureSeries*>()->verticalScrollBar()->setValue(0);
    settle();
    EXPECT_FALSE(tiles[0]->isPending());

    // Drops the runs that scrolling caused, so the single run below belongs to the click.
    developments.take();
    click(*tiles[0]);
    settle();
    EXPECT_EQ(series.m_Exposures[0].get(), image.photo());
    EXPECT_EQ(1u, developments.take().size());
}

TEST_F(RawWindow, TakesNoInputWhileItDevelopsAndAppliesOnlyWhenTheJobHasEnded)
{
    const Answers answers("Nein");
    click(button("Raw_Cat01_WhiteBalance"));
    holdUp(9000);
    const QSlider& groove = *slider("eWHITEBALANCE_TEMPERATURE").findChild<QSlider*>();
    // Neither this click nor close() may get through while the run is held.
    click(groove, {20, groove.height() / 2});
    EXPECT_EQ(9000, groove.value());
    EXPECT_FALSE(window.close());

    // accept() has to wait for the job and so blocks this thread; the hold must be lifted from
    // another one. The jthread joins at the end of the test, before the fixture goes.
    const std::jthread later([&] {
        std::this_thread::sleep_for(std::chrono::milliseconds(50));
        developments.release();
    });
    window.accept();
    EXPECT_EQ(0, developments.inside);
    EXPECT_EQ(QDialog::Accepted, window.result());
    QTest::qWait(20);
    EXPECT_EQ(1u, developments.take().size()) << "the tiles were dropped";
    EXPECT_FALSE(QApplication::overrideCursor());
}

TEST_F(RawWindow, EnterEndsANumberAndAClickMayDoSoToo)
{
    const Answers answers("Nein");
    click(button("Raw_Cat04_Luminance"));
    auto* const number = slider("eEXPOSE_GAMMA").findChild<QSpinBox*>();
    typeNumber(number, "50");
    settle();
    EXPECT_EQ(0.75f, window.currentRecord().values[Gamma]);
    EXPECT_TRUE(window.isVisible() && answers.questions.isEmpty());

    // With the focus on a button, Return presses that one and does not apply the values.
    button("RAWadjust_grid").setFocus();
    QTest::keyClick(window.windowHandle(), Qt::Key_Return);
    EXPECT_TRUE(button("RAWadjust_grid").isChecked());

    // The number is typed but not finished; the click on "Anwenden" must take over 100, stored as
    // 1, before the window closes.
    number->setFocus();
    number->selectAll();
    QTest::keyClicks(number, "100");
    click(button("Anwenden"));
    EXPECT_EQ(QDialog::Accepted, window.result());
    EXPECT_EQ(1, window.currentRecord().values[Gamma]);
}

TEST_F(RawWindow, ShowsThePhotoAsItIsOnTheRightButtonAndAfterAFailure)
{
    slider("eEXPOSE_GAMMA").setValue(50, false);
    settle();
    const QColor developed = shown();
    ASSERT_NE(paper, developed);
    QTest::mousePress(&image, Qt::RightButton);
    EXPECT_EQ(paper, shown());
    QTest::mouseRelease(&image, Qt::RightButton);
    EXPECT_EQ(developed, shown());

    const Answers answers("OK");
    // Makes the next operator throw std::bad_alloc; the window must then report it once and show
    // the undeveloped photo.
    developments.areShortOfMemory = true;
    slider("eEXPOSE_GAMMA").setValue(60, false);
    settle();
    EXPECT_EQ(paper, shown());
    EXPECT_EQ(1, answers.questions.size());
}

TEST_F(RawWindow, ThePipetteMakesPaperNeutralAlsoTheSecondTimeAndEndsWithAClickElsewhere)
{
    click(button("Raw_Cat01_WhiteBalance"));
    QTest::qWait(20);
    // The second pick meets a picture that is neutral already and must not spoil it. A click
    // beside the picture leaves the pipette active.
    for (int pick = 0; pick < 2; ++pick) {
        click(button("Pipette"));
        EXPECT_TRUE(button("Pipette").isChecked());
        click(image, {5, 5}); // beside the picture
        EXPECT_TRUE(button("Pipette").isChecked() && QApplication::overrideCursor());
        click(image);
        EXPECT_FALSE(button("Pipette").isChecked());
        settle();
        EXPECT_NEAR(shown().red(), shown().green(), 2) << pick;
        EXPECT_NEAR(shown().red(), shown().blue(), 2) << pick;
    }
    const RawDevelopment before = window.currentRecord();
    click(button("Pipette"));
    // The first click only ends the pipette and the grid stays off; the second one reaches the
    // button.
    for (const bool isFree : {false, true}) {
        click(button("RAWadjust_grid"));
        EXPECT_EQ(isFree, button("RAWadjust_grid").isChecked());
        EXPECT_FALSE(button("Pipette").isChecked() || QApplication::overrideCursor());
    }
    EXPECT_TRUE(equalValues(before, window.currentRecord()));
}
