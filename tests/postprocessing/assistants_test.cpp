/*
 * Works the post-processing dock as a user does and checks what arrives in the finishing settings,
 * in the state behind the MP_UI_ functions and in a saved project. The fixture's helpers find a
 * control, move or click it, and gather the changes that the dock's groups announce. Those
 * settings and that state outlive a dock, so the fixture puts them back after each test. Other
 * tests send small pictures through CPostProcessing, to see which values it proposes to the
 * sliders and what films and the colour space view do to pixels.
 */
#include "core/luminance_weights.h"
#include "core/settings.h"
#include "postprocessing/assistants/export_buttons.h"
#include "postprocessing/assistants/film_group.h"
#include "postprocessing/assistants/learned_trends.h"
#include "postprocessing/assistants/optimizer_group.h"
#include "postprocessing/assistants/structure_group.h"
#include "postprocessing/chain/chain.h"
#include "postprocessing/chain/finishing_settings.h"
#include "postprocessing/dock/post_processing_dock.h"
#include "support/main_window_stand_in.h"
#include "support/series_of_pictures.h"
#include "support/temporary_home.h"
#include "support/test_pictures.h"
#include "ui/kit/parameter_slider.h"
#include "ui/options/program_options.h"
#include "ui/user_paths.h"

#include <gtest/gtest.h>
#include <QAccessible>
#include <QApplication>
#include <QComboBox>
#include <QGroupBox>
#include <QLabel>
#include <QMessageBox>
#include <QPushButton>
#include <QSettings>
#include <QTest>

namespace {

using Dock = HDRPostProcessingDockWidget;
using Values = QMap<QString, QVariant>;

// The picture is taken by value and processed in place, so the caller's own stays as it was. The
// settings are those in force at the time of the call, so they must be set before it.
Picture finished(Picture picture)
{
    EXPECT_TRUE(CPostProcessing().Process(viewOf(picture), nullptr, finishingSettings()));
    return picture;
}

// Holds one dock at a time. A test reads the outcome of its actions from finishingSettings(), from
// saved() or from the list of changes, which it clears itself where earlier actions would disturb
// the count.
class Assistants : public testing::Test
{
protected:
    // home and window are members, so both exist before the first dock is built here.
    Assistants()
    {
        QDir().mkpath(userDataPath());
        restart();
    }
    // Loading an empty project needs the dock and so comes first. It resets only a part: stencils
    // and the choice of luminance survive a project without their keys, so they are set back by
    // hand. The dock goes while the list that its groups report to still exists.
    ~Assistants() override
    {
        load({});
        dock.reset();
        MP_UI_SetStencilActive(1);
        setLuminanceMode(true, false);
        setLuminanceWeights({});
    }

    void restart()
    {
        // The old dock must be gone before the new one is built, or two would exist for a moment.
        // The new groups need connections of their own, while changes noted so far remain in the
        // list.
        dock.reset();
        dock = std::make_unique<Dock>("");
        dock->show();
        for (DockGroup* const group : dock->findChildren<DockGroup*>())
            QObject::connect(group, &DockGroup::settingsChanged, [this](auto change) { changes << change; });
    }

    // The n-th control of its kind in the group of this class
    template <typename Control> Control* in(const char* group, int n = 0, const QString& name = {}) const
    {
        // The class is given by name, so that private parts of the dock can be reached. Hidden
        // controls count too, and n follows the order in which findChildren meets them, so a
        // control inserted into a group shifts the numbers used in the tests.
        for (DockGroup* const each : dock->findChildren<DockGroup*>())
            if (each->inherits(group))
                return each->findChildren<Control*>(name).at(n);
        // Ends the test with the name of the group, where a null pointer would crash it.
        throw std::invalid_argument(group);
    }
    QPushButton* button(const QString& name) const { return dock->findChildren<QPushButton*>(name).at(0); }
    void click(const QString& name) const { button(name)->click(); }
    // Takes the position of the inner slider, mostly in percent. Setting the position it already
    // has emits nothing, so a step that expects a change has to move it.
    void move(const char* group, int slider, int value) const
    {
        in<HDRSlider>(group, slider)->findChild<QSlider*>()->setValue(value);
    }

    Values saved() const
    {
        // The same file serves each call, so what an earlier one wrote is cleared first.
        QSettings project(home.path() + "/saved.ini", QSettings::IniFormat);
        project.clear();
        dock->saveToProject(&project, {});
        project.beginGroup("PostProcessingDock");
        Values values;
        for (const QString& key : project.allKeys())
            values[key] = project.value(key).toString(); // as a file holds it
        return values;
    }
    // The project holds the given keys and no others, so load({}) stands for one without any. The
    // prefix is the group that saved() reads, so its result can be handed back here unchanged.
    void load(const Values& values) const
    {
        QSettings project(home.path() + "/loaded.ini", QSettings::IniFormat);
        project.clear();
        for (const auto& [key, value] : values.asKeyValueRange())
            project.setValue("PostProcessingDock/" + key, value);
        dock->loadFromProject(&project, {});
    }

    const TemporaryHome home;
    MainWindowStandIn window;
    std::unique_ptr<Dock> dock;
    QList<DockGroup::Change> changes;
};

// Going from mode to mode only shows and hides groups. It must not ask for any work on the
// picture, which the last line of the test checks.
TEST_F(Assistants, EachModeShowsItsGroups)
{
    const auto groups = [&] {
        QString names;
        for (DockGroup* const group : dock->findChildren<DockGroup*>())
            if (group->isVisible())
                names += QString(group->metaObject()->className()) + ' ';
        return names.toStdString();
    };
    const std::string finishing =
        "ModeButtons ExportButtons Magnifier ColourSpaceGroup OptimizerGroup ToningGroup RetouchGroup "
        "WebAnimationGroup VrmlGroup ";
    const std::string atStart = groups();
    EXPECT_EQ(finishing, atStart);
    click("finishMode");
    EXPECT_TRUE(button("finishMode")->isChecked());
    EXPECT_EQ("Finalisieren", dock->windowTitle());
    click("expertMode");
    EXPECT_EQ("Expertenmodus", dock->windowTitle());
    EXPECT_EQ("ModeButtons ExportButtons Magnifier InfoAssistant OperatorLibrary ActiveStack ", groups());
    EXPECT_FALSE(button("finishMode")->isChecked());
    // This button leads from the expert's list back to the finishing groups, so the names must be
    // the same as at the start.
    click("InfoArea_Optimizer");
    EXPECT_EQ(atStart, groups());
    load({{"SplittedModeFinishChecked", false}, {"SplittedModeExpertChecked", true}});
    EXPECT_TRUE(button("expertMode")->isChecked());

    // The editor's name is compared with regard to case: "Photoshop" shows one button with its
    // text, and "photoshop" shows none. The texts of all visible buttons are joined, so a second
    // one would be noticed.
    for (const auto& [editor, texts] : {std::pair("Photoshop", "  Export -> Photoshop"), {"photoshop", ""}}) {
        dock->group<ExportButtons>().setExportTargets(editor);
        QString seen;
        for (QPushButton* const each : dock->findChildren<QPushButton*>("sendResultImageTo"))
            seen += each->isVisible() ? each->text() : "";
        EXPECT_EQ(texts, seen);
    }
    EXPECT_TRUE(changes.isEmpty());
}

TEST_F(Assistants, TheExpertSeesWhatIsActiveAndClearsIt)
{
    const auto rows = [&] {
        QStringList texts;
        for (QLabel* const label : in<QGroupBox>("InfoAssistant")->findChildren<QLabel*>())
            if (label->isVisible())
                texts << label->text();
        return texts.join(", ").toStdString();
    };
    // A film and a tone are chosen here, while the optimizers are on from the start. That makes
    // the three rows that are then cleared one by one.
    in<QComboBox>("FilmGroup")->setCurrentIndex(2);
    click("Farbtonung3");
    click("expertMode");
    EXPECT_EQ("Fotofilm aktiv, Optimierungs-Assistent aktiv, Farbtonung aktiv", rows());
    changes.clear();
    click("InfoArea_Optimizer_Clear");
    EXPECT_EQ("Fotofilm aktiv, Farbtonung aktiv", rows());
    click("InfoArea_Fotofilm_Clear");
    EXPECT_EQ("Farbtonung aktiv", rows());
    click("InfoArea_Farbtonung_Clear");
    EXPECT_EQ("keine Sonderfunktionen aktiv", rows());
    // One change for each of the three clearings, no more.
    EXPECT_EQ(3, changes.size());
}

// Each line goes on from the one before.
TEST_F(Assistants, EachControlSetsItsValueAndAsksForWhatFollows)
{
    using S = const FinishingSettings&;
    // The three answers a step can expect: no work, a new run of the chain, or merely new tiles.
    // The lists are compared whole, so a change announced twice fails as well.
    const QList<DockGroup::Change> nothing, run{DockGroup::RunsChain}, tiles{DockGroup::RenewsTiles};
    const auto near = [](float a, float b) { return std::abs(a - b) < 1e-4f; };
    const auto light = [&](int n) { in<QPushButton>("LightEffectGroup", n)->click(); };
    const auto strength = [&] { return in<HDRSlider>("StructureGroup")->value(); };
    // Taken before the first step, as the value that the step with the details has to leave.
    const float unprotected = MP_UI_GetTMEdgeProtectExponent();
    // The steps share one dock and their order matters. Switching an optimizer off and on drops
    // its trend from 0.2 to 0. A click on a scene brings back the strength set by hand, 30, even
    // after strengthsToZero. While the detection is shown, a change of scene asks for a run of the
    // chain, where otherwise new tiles are enough.
    const struct
    {
        const char* what;
        std::function<void()> action;
        QList<DockGroup::Change> follows;
        std::function<bool(S)> holds;
    } steps[] = {
        {"trend", [&] { move("OptimizerGroup", 1, 70); }, run, [&](S s) { return near(s.gamma.trend, 0.2f); }},
        {"one off", [&] { click("OptimizerTonwert"); }, run, [](S s) { return !s.gamma.on && s.color.on; }},
        {"on again", [&] { click("OptimizerTonwert"); }, run, [](S s) { return s.gamma.on && !s.gamma.trend; }},
        {"all off", [&] { click("allOptimizersOff"); }, run,
         [&](S s) { return !s.optimizes() && !in<QComboBox>("OptimizerGroup")->isEnabled(); }},
        {"only the sharpness", [&] { click("OptimizerScharf"); }, run,
         [&](S s) { return s.sharpen.on && !in<QComboBox>("OptimizerGroup")->isEnabled(); }},
        {"all on", [&] { click("allOptimizersOn"); }, run,
         [&](S s) { return s.denoise.on && s.sharpen.on && in<QComboBox>("OptimizerGroup")->isEnabled(); }},
        {"type", [&] { in<QComboBox>("OptimizerGroup")->setCurrentIndex(6); }, run,
         [](S s) { return s.optimizeType == 6; }},

        {"tone", [&] { click("Farbtonung2"); }, tiles,
         [&](S s) { return s.toneType == 2 && near(s.toneHue * 360, 234) && s.toneOpacity == 0.75f; }},
        {"its saturation", [&] { move("ToningGroup", 1, 10); }, tiles,
         [](S s) { return s.toneSaturation == 0.1f && s.toneOpacity == 0.75f; }},
        {"the tone again", [&] { click("Farbtonung2"); }, tiles,
         [&](S s) { return s.toneSaturation == 0.75f && button("Farbtonung2")->isChecked(); }},
        {"no tone", [&] { in<QPushButton>("ToningGroup")->click(); }, tiles,
         [&](S s) { return s.toneType == 0 && !in<HDRSlider>("ToningGroup")->isVisible(); }},

        {"filter", [&] { click("Farbfilter_orange"); }, tiles,
         [&](S) {
             // Read from the sliders, not from the settings. The button is enabled while a colour
             // filter is chosen, and the white filter in the next step disables it again.
             return in<HDRSlider>("GreyscaleGroup")->value() == 30 &&
                    in<HDRSlider>("GreyscaleGroup", 1)->value() == 100 &&
                    in<QPushButton>("GreyscaleGroup")->isEnabled();
         }},
        {"white filter", [&] { click("Farbfilter_weiss"); }, tiles,
         [&](S) { return !in<QPushButton>("GreyscaleGroup")->isEnabled(); }},

        {"no film first", [&] { click("FilmTypPre"); }, nothing, [](S) { return !MP_UI_GetFilmTypePrePost(); }},
        {"film", [&] { in<QComboBox>("FilmGroup")->setCurrentText("Schwarzweiß grobkörnig"); }, tiles,
         [&](S s) { return s.filmType == 10 && s.film[7] == 0.045f && std::abs(s.filmGrain - 0.8f) < 0.011f; }},
        {"its intensity", [&] { move("FilmGroup", 0, 40); }, tiles, [](S s) { return s.filmIntensity == 0.4f; }},
        {"first again", [&] { click("FilmTypPre"); }, nothing,
         [&](S) { return button("FilmTypPre")->isChecked(); }},
        {"film last", [&] { click("FilmTypPost"); }, tiles, [](S) { return MP_UI_GetFilmTypePrePost() == 1; }},
        {"no film", [&] { click("FilmTypeToDefault"); }, tiles,
         [](S s) { return s.filmType == 0 && s.filmIntensity == 1; }},

        {"daylight again", [&] { light(0); }, nothing,
         [&](S) { return in<QPushButton>("LightEffectGroup")->isChecked(); }},
        {"night", [&] { light(2); }, tiles, [](S) { return MP_UI_GetTonemappingMultipleMode() == 2; }},
        {"details", [&] { move("LightEffectGroup", 0, 80); }, run,
         [&](S) { return MP_UI_GetTMEdgeProtectExponent() != unprotected; }},

        {"supersampling", [&] { in<QComboBox>("ColourSpaceGroup")->setCurrentIndex(2); }, run,
         [](S) { return MP_UI_GetLuminanceFlags() == 0x1221 && programOptions().luminancePerPixel; }},
        {"inactive", [&] { in<QComboBox>("ColourSpaceGroup")->setCurrentIndex(0); }, run,
         [](S) { return !MP_UI_GetLuminanceFlags() && !programOptions().luminanceAuto; }},
        {"its view", [&] { in<QPushButton>("ColourSpaceGroup")->click(); }, run,
         [](S s) { return s.showColourSpace; }},
        {"stencils", [&] { in<QPushButton>("RetouchGroup", 1)->click(); }, run,
         [](S) { return !MP_UI_GetStencilActive(); }},

        {"scene", [&] { click("StrukturTyp_01_Wiese"); }, tiles,
         [&](S) { return in<HDRSlider>("StructureGroup")->getName() == "organisch"; }},
        {"full already", [&] { click("strengthsToFull"); }, nothing, [&](S) { return strength() == 100; }},
        {"strength", [&] { move("StructureGroup", 0, 30); }, tiles, [&](S) { return strength() == 30; }},
        {"zero", [&] { click("strengthsToZero"); }, tiles, [&](S) { return strength() == 0; }},
        {"the scene again", [&] { click("StrukturTyp_01_Wiese"); }, tiles, [&](S) { return strength() == 30; }},
        {"detection", [&] { click("StructureShowDetection"); }, run, [](S s) { return s.showStructure; }},
        {"three classes", [&] { click("StrukturTyp_08_Sharpness"); }, run,
         [&](S) { return strength() == 100 && in<HDRSlider>("StructureGroup", 3)->isHidden(); }},
        {"and back", [&] { click("StrukturTyp_01_Wiese"); }, run, [&](S) { return strength() == 30; }},
        {"a batch", [&] { dock->group<StructureGroup>().setStructureType(0); }, nothing,
         [](S s) { return !s.showStructure; }},
    };
    for (const auto& step : steps) {
        // Leaves in the list just what this one action announces.
        changes.clear();
        step.action();
        // Qt's == hands memcmp the null pointer of a list that never held anything.
        EXPECT_TRUE(std::ranges::equal(step.follows, changes)) << step.what;
        EXPECT_TRUE(step.holds(finishingSettings())) << step.what;
    }
}

// finished() runs the chain, which measures the picture and hands its proposal to the slider. The
// slider shows that proposal plus the trend, the user's lasting deviation from it.
TEST_F(Assistants, SlidersShowTheProposalAndTheTrend)
{
    HDRSlider* const slider = in<HDRSlider>("OptimizerGroup", GammaOptimizer);
    const Picture dark = uniformPicture(40, 40, 13107, 13107, 13107); // 0.2, for which 0.65 is proposed
    finished(dark);
    EXPECT_EQ(65, slider->value());
    EXPECT_FALSE(button("ResetOptimizer")->isEnabled());
    // From the proposed 65 to 85 is a trend of +0.2. For the bright picture 0.35 is proposed, so
    // the slider goes to 0.35 + 0.2, or 55, while its default stays at 0.35.
    move("OptimizerGroup", GammaOptimizer, 85);
    finished(uniformPicture(40, 40, 52428, 52428, 52428)); // 0.35
    EXPECT_EQ(55, slider->value());
    EXPECT_NEAR(0.35f, slider->defaultRelative(), 0.011f);
    EXPECT_TRUE(button("ResetOptimizer")->isEnabled());

    // The light band lies between the two values, 0.3 and 0.5. Stops only 0.001 apart, such as
    // 0.299 and 0.3, give it hard edges in place of a smooth blend.
    EXPECT_EQ("stop:0 #5f5f5f, stop:0.299000 #5f5f5f, stop:0.300000 #9f9f9f, stop:0.500000 #9f9f9f, "
              "stop:0.501000 #5f5f5f, stop:1 #5f5f5f",
              OptimizerGroup::optimizerGrooveGradient(0.5f, 0.3f));
    // A screen reader meets the inner QSlider, so the name has to be found there and not just on
    // the widget around it.
    const QAccessibleInterface* const spoken = QAccessible::queryAccessibleInterface(slider->findChild<QSlider*>());
    EXPECT_EQ("optimaler Tonwert", spoken->text(QAccessible::Name).toStdString());
}

TEST_F(Assistants, RecentCorrectionsCountMore)
{
    using Records = std::vector<std::pair<qint64, float>>;
    // Ten records of -1 and then thirty of 0.5, all of the same time. If the first ten still
    // counted, the trend would be (15 - 10) / 40, or 0.125.
    Records forty(10, {5, -1});
    forty.resize(40, {5, 0.5f});
    // "Whole percent" cuts and does not round: -0.256 gives -0.25. In "by age" the plain mean
    // would be 0.2; weights of about 0.37, 0.61 and 1, falling with age, give 0.2320. A record
    // with time 0 is left out, so 0.5 and 0.25 remain and give 0.375. After a clock set back, both
    // records count alike. A trend of 50 is held at 1.
    const struct
    {
        const char* what;
        Records records;
        float trend;
    } cases[] = {
        {"none", {}, 0},
        {"whole percent", {{7, -0.256f}}, -0.25f},
        {"by age", {{1000, 0.1f}, {1500, 0.2f}, {2000, 0.3f}}, 0.2320f},
        {"the last thirty", forty, 0.5f},
        {"without a time", {{1000, 0.5f}, {0, -1}, {1000, 0.25f}}, 0.375f},
        {"clock set back", {{1'700'000'000, 0.5f}, {1000, 0.25f}}, 0.375f},
        {"beyond the range", {{7, 50}}, 1},
    };
    for (const auto& each : cases) {
        // Records pile up from call to call, so each case begins with none.
        forgetOptimizerTrends();
        for (const auto& [time, trend] : each.records)
            recordOptimizerTrend("Color", trend, time);
        EXPECT_NEAR(each.trend, loadOptimizerTrend("Color"), 1e-4) << each.what;
    }
}

TEST_F(Assistants, TrendsAreLearnedHoldInABatchAndAreForgotten)
{
    // 75 and 25 are trends of +0.25 and -0.25. The colour optimizer is then switched off, so
    // saving records the first alone, and the new dock starts with 0.25 and 0.
    move("OptimizerGroup", GammaOptimizer, 75);
    move("OptimizerGroup", ColourOptimizer, 25);
    click("OptimizerColor"); // what is off teaches nothing
    dock->group<OptimizerGroup>().saveOptimizerSettings();
    restart();
    EXPECT_EQ(0.25f, finishingSettings().gamma.trend);
    EXPECT_EQ(0, finishingSettings().color.trend);

    // Now the dock's own trend is -0.5 while the learned one is still 0.25, so the batch shows
    // which of them it takes.
    move("OptimizerGroup", GammaOptimizer, 0);
    click("OptimizerScharf");
    changes.clear();
    // A copy: setAll fills it with all optimizers on and the learned trends, or with all of them
    // off. The dock's settings must not follow, as the check after it shows.
    FinishingSettings batch = finishingSettings();
    dock->group<OptimizerGroup>().setAll(batch, true);
    EXPECT_TRUE(batch.sharpen.on && batch.gamma.trend == 0.25f);
    dock->group<OptimizerGroup>().setAll(batch, false);
    EXPECT_FALSE(batch.optimizes());
    EXPECT_TRUE(finishingSettings().gamma.on && !finishingSettings().sharpen.on);

    window.safetyQuestions = true;
    // "Nein" leaves both the trend and what was learned, while "Ja" sets both to 0. The empty list
    // at the start of each round proves that neither the batch nor the refusal announced a change.
    for (const auto& [answer, trend, learned] : {std::tuple("Nein", -0.5f, 0.25f), {"Ja", 0, 0}}) {
        EXPECT_TRUE(changes.isEmpty());
        // The click below does not return until the message box is closed. The timer is therefore
        // set before it and fires inside the box's own event loop, where it presses the answer.
        QTimer::singleShot(0, [answer] {
            for (QAbstractButton* const each : static_cast<QMessageBox*>(qApp->activeModalWidget())->buttons())
                if (each->text() == answer)
                    each->click();
        });
        click("ResetOptimizer");
        EXPECT_EQ(trend, finishingSettings().gamma.trend);
        EXPECT_EQ(learned, loadOptimizerTrend("Gamma"));
    }
    EXPECT_EQ(QList{DockGroup::RenewsTiles}, changes);
    EXPECT_EQ(50, in<HDRSlider>("OptimizerGroup", GammaOptimizer)->value());
    EXPECT_FALSE(button("ResetOptimizer")->isEnabled());
}

TEST_F(Assistants, AProjectRestoresSomeValuesAndResetsOthers)
{
    // The values of an untouched dock, to which some keys must return later.
    const Values atStart = saved();
    load({{"ParnoramaMode", true}, {"RadiusDisplay", true}, {"PanoramaButton", true}});
    move("OptimizerGroup", SharpenOptimizer, 13);
    move("ToningGroup", 0, 99);
    for (const char* const name : {"OptimizerEntrauschen", "Farbtonung5", "Farbfilter_blau", "FilmTypPre"})
        click(name);
    // Has to follow the click on Farbtonung5, since choosing a tone sets the tone's own values
    // over what the sliders held.
    move("ToningGroup", 2, 33);
    in<QComboBox>("OptimizerGroup")->setCurrentIndex(6);
    in<QComboBox>("ColourSpaceGroup")->setCurrentIndex(2);
    in<QPushButton>("RetouchGroup", 1)->click();
    // Taken before the values that a project resets are touched, so this is just what loading
    // should bring back.
    const Values restored = saved();
    const float trend = finishingSettings().sharpen.trend;

    // Sets film, light and structure, which a load puts back to their defaults. It runs once
    // before the project is saved, so the file holds them, and once before it is loaded, so there
    // is something to reset.
    const auto setWhatIsReset = [&] {
        in<QComboBox>("FilmGroup")->setCurrentIndex(3);
        in<QPushButton>("LightEffectGroup", 1)->click();
        move("LightEffectGroup", 0, 50);
        click("StrukturTyp_03_Strand");
        move("StructureGroup", 4, 90);
        click("StructureShowDetection");
    };
    setWhatIsReset();
    const Values project = saved();
    EXPECT_EQ("3", project["StructureDetectionTyp"]);
    EXPECT_EQ("1", project["StructureDetectionRecoverTyp10/Value4"]);

    load({});
    restart();
    setWhatIsReset();
    changes.clear();
    load(project);
    EXPECT_EQ(restored, saved());
    const FinishingSettings settings = finishingSettings();
    EXPECT_TRUE(!settings.denoise.on && settings.sharpen.trend == trend && settings.optimizeType == 6 &&
                settings.toneType == 5 && settings.toneOpacity == 0.33f && settings.filmType == 0 &&
                !settings.showStructure);
    EXPECT_TRUE(MP_UI_GetPanoramaMode() && !MP_UI_GetStencilActive() && !MP_UI_GetFilmTypePrePost() &&
                MP_UI_GetLuminanceFlags() && !MP_UI_GetTonemappingMultipleMode());

    // Without its keys, or with nonsense in them
    const Values nonsense = {{"ColourSpaceIndex", 3}, {"OptimizerSharpenTrend", "nan"}, {"GreyScaleColor", 0.1},
                             {"FilmTypPrePost", -4},  {"ColorTonesSlider1", "inf"},     {"ColorTonesTyp2", true}};
    // The whole project is loaded first in each round, so every value differs from its default if
    // it can. The first list of keys then keeps the project's values, although they are missing or
    // unusable in the second load; the other list falls back to the values at the start.
    for (const Values& values : {Values(), nonsense}) {
        load(project);
        load(values);
        const Values now = saved();
        for (const char* const key : {"ColourSpaceIndex", "OptimizerSharpenTrend", "OptimizerDeNoiseChecked",
                                      "ColorTonesTyp2", "ColorTonesTyp5", "ColorTonesSlider1", "StencilActive"})
            EXPECT_EQ(restored[key], now[key]) << key;
        for (const char* const key :
             {"GreyScaleColor", "GreyScaleSaturation", "FilmTypPrePost", "ParnoramaMode", "OptimizerType"})
            EXPECT_EQ(atStart[key], now[key]) << key;
    }
    // Far out of range, but a number, so it is held at the lower end and not ignored like "nan".
    load({{"OptimizerGammaTrend", -1e30}});
    EXPECT_EQ(-1, finishingSettings().gamma.trend);
    // The list was last cleared before the loads, so none of them has announced a change.
    EXPECT_TRUE(changes.isEmpty());
}

TEST_F(Assistants, TheFilmFileIsReadOrLeftOut)
{
    // Writes the text to a file and reads it back, since readFilmTypes takes a path. Each call
    // overwrites the file.
    const auto read = [&](const QByteArray& text) {
        QFile file(home.path() + "/films.xml");
        file.open(QIODevice::WriteOnly);
        file.write(text);
        file.close();
        return readFilmTypes(file.fileName());
    };
    // Three entries remain: A, the separator and B. The hidden one is left out, and so is version
    // 301, while 300 is still accepted. The outer operator only encloses others and is no film.
    const QByteArray text = R"(<operator visible="1" name="the document"><group>
        <operator visible="1" name="A" gradation="-0.25" contrast="nan" saturation="much" infrared="7"/></group>
        <operator visible="0" name="hidden"/> <operator visible="1" version="301" name="too new"/>
        <operator visible="1" name="-Separator-"/> <operator visible="1" version="300" name="B" grainstrength="0.5"/>
        </operator>)";
    const std::vector<FilmType> films = read(text);
    ASSERT_EQ(3u, films.size());
    // The gradation of -0.25 is kept, "nan" and "much" become 0, and the infrared of 7 is held at
    // 1.
    EXPECT_EQ((std::array<float, 17>{-0.25f, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 1}), films[0].values);
    FilmGroup group(films);
    // Row 2 is B, but its type is 1, as the separator takes a row and no number.
    group.findChild<QComboBox*>()->setCurrentIndex(2);
    EXPECT_EQ(1, finishingSettings().filmType);
    EXPECT_EQ(0.5f, finishingSettings().filmGrain);

    // The list ends at 512 films, however many the file has.
    EXPECT_EQ(512u, read("<a>" + QByteArray(R"(<operator visible="1"/>)").repeated(600) + "</a>").size());
    // The closing tag is cut, and the broken file gives no films at all, not even those read
    // before the break.
    EXPECT_TRUE(read(text.chopped(3)).empty());
    // A missing file leaves an empty group, and loading settings into it must still work.
    FilmGroup empty(readFilmTypes(home.path() + "/missing.xml"));
    empty.load(QSettings(home.path() + "/none.ini", QSettings::IniFormat));
    EXPECT_EQ(0, finishingSettings().filmType);
}

TEST_F(Assistants, EveryFilmButTheFirstHasALookOfItsOwn)
{
    const Picture photo = testPhoto();
    std::vector<SheetEntry> sheet;
    for (const FilmType& film : readFilmTypes(filmTypesPath())) {
        if (film.isSeparator)
            continue;
        FinishingSettings settings;
        // The same type serves for every film, because its values are handed over directly. Even
        // the first film goes this way, and its values alone must leave the photo as it is.
        settings.filmType = 1;
        settings.filmGrain = film.defaultGrain();
        settings.film = film.values;
        setFinishingSettings(settings);
        const Picture look = finished(photo);
        // Compares with each film before it, so every pair is met once. The difference must exceed
        // 2000 of 65535 levels somewhere in the photo, or about 3 percent.
        for (const SheetEntry& other : sheet)
            EXPECT_GT(largestDifference(look, other.picture), 2000) << qPrintable(film.name) << other.caption;
        sheet.push_back({film.name.toStdString(), look});
    }
    // Also guards the access to the first entry below, should the film file be missing.
    ASSERT_GT(sheet.size(), 10u);
    EXPECT_EQ(0, largestDifference(photo, sheet[0].picture));
    savePictureSheet("films", sheet);
}

TEST_F(Assistants, TheGrainOfEveryFilmShowsInAPhotoOfRealSize)
{
    // One even grey, so a difference between the two results can come from the grain alone.
    const Picture wall = uniformPicture(2000, 200, 30000, 30000, 30000);
    for (const FilmType& film : readFilmTypes(filmTypesPath())) {
        if (film.defaultGrain() == 0)
            continue;
        FinishingSettings settings;
        settings.filmType = 1;
        settings.film = film.values;
        const auto with = [&](float grain) {
            settings.filmGrain = grain;
            setFinishingSettings(settings);
            return finished(wall);
        };
        // The demand grows with the film's own grain: a grain of 0.5 has to change some pixel by
        // more than 1250 levels.
        EXPECT_GT(largestDifference(with(0), with(film.defaultGrain())), 2500 * film.defaultGrain())
            << qPrintable(film.name);
    }
}

TEST_F(Assistants, TheColourSpaceViewShowsTheWeights)
{
    // The optimizers would change the colours as well, and the expected values below leave no room
    // for that.
    click("allOptimizersOff");
    in<QPushButton>("ColourSpaceGroup")->click();
    QComboBox* const choice = in<QComboBox>("ColourSpaceGroup");
    choice->setCurrentIndex(2);
    // The channels stand as 3 : 2 : 1 and the expected weights as their squares, 9 : 4 : 1. Spread
    // over 65535, nine fourteenths are 42130, four are 18724 and one is 4681.
    const Picture orange = uniformPicture(40, 40, 30000, 20000, 10000);
    EXPECT_LT(largestDifference(uniformPicture(40, 40, 42130, 18724, 4681), finished(orange)), 100); // 9 : 4 : 1

    choice->setCurrentIndex(0);
    const Picture even = finished(orange);
    // With the choice inactive the channels weigh the same, so each gets a third of 65535, or
    // 21845, whatever the colour of the picture.
    EXPECT_LT(largestDifference(uniformPicture(40, 40, 21845, 21845, 21845), even), 10);
}

} // namespace
