/*
 * Checks the dock in which the user picks a fusion operator and sets its sliders, from reading the
 * XML definitions to saving and loading a project. The tests drive the real widgets through Dock
 * and count two signals: operatorUpdated, which follows a change of operator or slider, and
 * operatorUpdatedForced, which follows the settings of the stack. Results are read back through
 * getParameters, getCurrentKernel and stackingSettings. The deGhost options and the theme are
 * global, so the tests that change them put the old values back.
 */
#include "core/operator_registry.h"
#include "model/series/import_options.h"
#include "postprocessing/stacking/fusion_dock.h"
#include "support/main_window_stand_in.h"
#include "support/window_check.h"
#include "ui/kit/parameter_slider.h"
#include "ui/theme.h"

#include <gtest/gtest.h>
#include <QBuffer>
#include <QCheckBox>
#include <QComboBox>
#include <QDir>
#include <QGroupBox>
#include <QLabel>
#include <QListWidget>
#include <QMainWindow>
#include <QMenu>
#include <QPointer>
#include <QPushButton>
#include <QScopedValueRollback>
#include <QSettings>
#include <QSignalSpy>
#include <QSpinBox>
#include <QTemporaryDir>
#include <QTest>
#include <QTimer>

namespace {

FusionOperators read(QByteArray text)
{
    // The buffer works on text itself, not on a copy, so text is a parameter by value that
    // outlives the parsing.
    QBuffer document(&text);
    document.open(QIODevice::ReadOnly);
    return readFusionOperators(document);
}

// The first value of each row.
std::vector<float> valuesOf(const HDROperatorDockWidget& dock)
{
    std::vector<float> values;
    for (const auto& row : dock.getParameters())
        values.push_back(row[0]);
    // Fills shorter lists up with zeros, so that the tests can compare five numbers whatever the
    // operator.
    values.resize(5); // no operator has more
    return values;
}

// The members are initialised after the base class has built its widgets, so findChild has
// something to find and the spies miss whatever is sent during construction. findChild takes the
// first match, so another list or combo box created earlier in the dock would be picked instead.
struct Dock : HDROperatorDockWidget
{
    Dock() : HDROperatorDockWidget("Algorithmen") {}
    QListWidget* list = findChild<QListWidget*>();
    QComboBox* smoothing = findChild<QComboBox*>();
    QSignalSpy updates{this, &HDROperatorDockWidget::operatorUpdated};
    QSignalSpy forced{this, &HDROperatorDockWidget::operatorUpdatedForced};

    QSpinBox* numberOf(const QString& slider) // on the page of the current operator
    {
        // isVisibleTo tells whether the slider would show if the dock did, so this works on a dock
        // that was not opened, and sliders of the same name on hidden pages are passed over. The
        // callers use the result directly: the slider they name must be on the current page.
        for (HDRSlider* candidate : findChildren<HDRSlider*>())
            if (candidate->getName() == slider && candidate->isVisibleTo(this))
                return candidate->findChild<QSpinBox*>();
        return nullptr;
    }
};

TEST(FusionOperators, OffersWhatTheDefinitionsSay)
{
    // Stops after the equals sign, so that each use adds its own quoted order and closes the tag.
    const QByteArray parameter = R"(<parameter visible="1" type="slider" min="0" max="100" order=)";
    QByteArray eleven;
    // The orders fall from 10 to 0, against the order in the document, so sorting and cutting off
    // can be told apart.
    for (int i = 0; i < 11; ++i)
        eleven += parameter + '"' + QByteArray::number(10 - i) + "\"/>";
    const FusionOperators operators =
        read(R"(<!DOCTYPE operators [<!ATTLIST operator visible CDATA '1'>]><operators>
        <operator visible="1" version="300" kernel="new">)" +
             parameter + R"("1" name="below"/><parameter type="slider" order="0"/>)" + parameter +
             R"("3" name="nowhere"/></operator>
        <operator visible="1" version="301" kernel="too new"/><operator kernel="unseen"/>
        <operator visible="1" kernel="eleven">)" +
             eleven + "</operator></operators>");
    // What remains is "new" and "eleven": version 300 is still accepted and 301 is not, and
    // "unseen" stays out although the document type declares visible as 1 by default.
    ASSERT_EQ(operators.size(), 2u);
    ASSERT_EQ(operators[0].controls.size(), 1u);
    EXPECT_EQ(operators[0].controls[0].name, "below");
    // The eleventh slider is dropped before sorting. It has order 0 and would otherwise come
    // first, as row 10; of the ten that stay, the last has order 1 and is row 9.
    ASSERT_EQ(operators[1].controls.size(), 10u);
    EXPECT_EQ(operators[1].controls.front().row, 9); // the lowest of those that are used
    // A document that breaks off gives nothing at all, not even the operator that was complete
    // before the break.
    EXPECT_TRUE(read(R"(<operators><operator visible="1" kernel="first"/><operator)").empty());
}

TEST(FusionDock, EveryPresetGivesAnOperatorAndItsParameters)
{
    Dock dock;
    for (int preset = 1; preset < fusionPresetNames().size(); ++preset) {
        // Without this the count below would include the presets before.
        dock.updates.clear();
        dock.applyPreset(preset);
        EXPECT_EQ(dock.currentPreset(), preset);
        // A preset may change the operator and several sliders, yet must ask for one calculation,
        // not one for each slider.
        EXPECT_EQ(dock.updates.size(), 1);
        const OperatorRecord* const record = findOperator(dock.getCurrentKernel().toStdString());
        ASSERT_TRUE(record) << preset;
        EXPECT_EQ(record->sharpnessStack, preset > 1);
    }
    const struct
    {
        int preset;
        const char* kernel;
        std::vector<float> values;
        const char* smoothing;
    } cases[] = {
        {1, "MP_calcPixelHDRaverage", {0, 0, 0, 0, 0}, "individuell"},
        {2, "MP_calcPixelHDRfocusstackmce", {0.75f, 0, 0, 0, 0.25f}, "scharf"},
        {9, "MP_calcPixelHDRfocusstackpyramidmse", {0.5f, 0.5f, 0, 0, 0.5f}, "weich"},
        {25, "MP_calcPixelHDRfocusstacklum", {0.75f, 0, 0, 0, 1}, "sehr weich"},
    };
    // The fifth value decides the entry in the list of levels: 0.25 is "scharf", 0.5 "weich" and 1
    // "sehr weich". These fractions are exact in binary, so the floats can be compared without a
    // tolerance.
    for (const auto& test : cases) {
        dock.applyPreset(test.preset);
        EXPECT_EQ(dock.getCurrentKernel(), test.kernel);
        EXPECT_EQ(valuesOf(dock), test.values) << test.preset;
        EXPECT_EQ(dock.smoothing->currentText(), test.smoothing);
    }
    // Neither the custom entry nor a number past the last preset may change anything, so the 25
    // from the end of the table stays.
    dock.applyPreset(customFusionPreset);
    dock.applyPreset(26);
    EXPECT_EQ(dock.currentPreset(), 25);
}

TEST(FusionDock, TheUsersOwnSettingsReplaceThePreset)
{
    Dock dock;
    EXPECT_EQ(dock.currentPreset(), defaultFusionPreset);
    dock.numberOf("Focus Glättung")->setValue(35);
    EXPECT_EQ(dock.currentPreset(), customFusionPreset);
    EXPECT_EQ(dock.smoothing->currentText(), "normal");
    dock.smoothing->setCurrentIndex(0); // "individuell" changes nothing
    EXPECT_EQ(dock.updates.size(), 1);
    // Sets the fifth value to 1 and leaves the first at 0.75. This is the second update, after the
    // 35 typed above.
    dock.smoothing->setCurrentIndex(4);
    EXPECT_EQ(valuesOf(dock), (std::vector<float>{0.75f, 0, 0, 0, 1}));
    EXPECT_EQ(dock.updates.size(), 2);

    emit dock.list->itemDoubleClicked(dock.list->item(1)); // back to its defaults
    EXPECT_EQ(dock.smoothing->currentText(), "scharf");
    // Averaging has no focus smoothing, so the list of levels is switched off. The double click
    // and this change of row bring the updates from two to four.
    dock.list->setCurrentRow(0);
    EXPECT_FALSE(dock.smoothing->isEnabled());
    EXPECT_EQ(dock.updates.size(), 4);
    EXPECT_EQ(dock.forced.size(), 0);
}

// Else the calculation, which handles events, would delete it under its own click.
TEST(FusionDock, AMenuHasGoneWhenItsEntryCalculates)
{
    Dock dock;
    dock.show();
    QPointer<QMenu> menu;
    bool hasGone = false;
    // Looks at the menu at the moment of the signal: the QPointer is null by then only if the menu
    // was already deleted.
    QObject::connect(&dock, &HDROperatorDockWidget::operatorUpdated, [&] { hasGone = !menu; });
    emit dock.list->customContextMenuRequested(dock.list->visualItemRect(dock.list->item(1)).center());
    menu = dock.findChild<QMenu*>();
    ASSERT_TRUE(menu);
    // The timer fires once wait() below runs the event loop. With the menu as its context, it is
    // dropped if the menu dies first.
    QTimer::singleShot(0, menu, [&] { // inside the event loop, as the user's keys come
        QTest::keyClick(menu, Qt::Key_Down);
        QTest::keyClick(menu, Qt::Key_Return);
    });
    EXPECT_TRUE(dock.updates.wait());
    EXPECT_TRUE(hasGone);
}

TEST(FusionDock, SettingsOfTheStackAskForACalculation)
{
    MainWindowStandIn window;
    Dock dock;
    // Brings out the controls of the depth map; numberOf would pass over its slider while it is
    // hidden.
    dock.setDepthMapControlsVisible(true);
    dock.findChild<QCheckBox*>()->click();
    const auto buttons = dock.findChildren<QPushButton*>();
    ASSERT_EQ(buttons.size(), 2);
    buttons[0]->click();
    dock.numberOf("Depthmap Glättung")->setValue(80);
    // The check box, the first button and the slider ask for one forced calculation each.
    EXPECT_EQ(dock.forced.size(), 3);
    // An intensity of 150 must arrive as a weight of 0.75 below. The rollback resets the global
    // option at the end of the test.
    const QScopedValueRollback intensity(importOptions().deGhost.intensity, 150);
    const StackingSettings settings = dock.stackingSettings();
    EXPECT_FALSE(settings.weighedBlackWhite);
    EXPECT_TRUE(settings.invertDepth);
    EXPECT_FLOAT_EQ(settings.depthSmoothing, 0.8f);
    EXPECT_FLOAT_EQ(settings.manualWeightStrength, 0.75f);
    buttons[1]->click();
    EXPECT_EQ(window.count("saveDepthMap"), 1);
}

TEST(FusionDock, AProjectBringsEverythingBack)
{
    // Declared before the settings, so that it is destroyed after them and their file can still be
    // written.
    const QTemporaryDir folder;
    QSettings project(folder.filePath("a.ini"), QSettings::IniFormat);
    Dock stored;
    stored.applyPreset(8);
    stored.list->setCurrentRow(6);
    stored.numberOf("Radius")->setValue(33);
    stored.findChild<QCheckBox*>()->click();
    const QScopedValueRollback deGhost(importOptions().deGhost, {true, false, true, 3, 37, 62});
    ASSERT_TRUE(stored.saveToProject(&project, {}));
    // Clears the global options, so that the values checked after loading can only come from the
    // project.
    importOptions().deGhost = {};
    project.sync();

    Dock dock;
    ASSERT_TRUE(dock.loadFromProject(&project, {}));
    EXPECT_EQ(dock.getCurrentKernel(), "MP_calcPixelHDRfocusstackvar");
    EXPECT_EQ(dock.getParameters(), stored.getParameters());
    EXPECT_FALSE(dock.stackingSettings().weighedBlackWhite);
    EXPECT_EQ(importOptions().deGhost.method, 3);
    EXPECT_EQ(importOptions().deGhost.intensity, 37);
    EXPECT_EQ(importOptions().deGhost.sharpness, 62);
    EXPECT_TRUE(importOptions().deGhost.on && !importOptions().deGhost.local && importOptions().deGhost.panorama);

    // The stored sliders stand, although the preset says otherwise; the list of levels follows them.
    project.setValue("OperatorDock/Preset", 7);
    project.setValue("OperatorDock/Operator", 2);
    // Parameters are numbered from 0, so this is the fifth value, the one that the list of levels
    // follows: 0.35 is "normal".
    project.setValue("OperatorDock/Operator0002/Parameter0004", 0.35);
    dock.loadFromProject(&project, {});
    EXPECT_FLOAT_EQ(valuesOf(dock)[4], 0.35f);
    EXPECT_EQ(dock.smoothing->currentText(), "normal");
    // Preset 7 was stored, but the sliders no longer match it, so the dock shows the user's own
    // settings.
    EXPECT_EQ(dock.currentPreset(), customFusionPreset);

    // Places outside the lists and values that are none leave a dock that works.
    for (const int wild : {-7, 9, 2'000'000'000}) {
        project.setValue("OperatorDock/Preset", wild);
        project.setValue("OperatorDock/Operator", wild);
        project.setValue("OperatorDock/m_pDeGhostLocalComboBox", wild);
        project.setValue("OperatorDock/Operator0002/Parameter0000", "nan");
        // Text that is no number and a number that is infinite both end at 0.5.
        project.setValue("OperatorDock/DepthSmooth", wild < 0 ? "much" : "inf");
        dock.loadFromProject(&project, {});
        EXPECT_EQ(dock.getCurrentKernel(), "MP_calcPixelHDRfocusstackmse");
        EXPECT_EQ(valuesOf(dock)[0], 0);
        EXPECT_EQ(dock.stackingSettings().depthSmoothing, 0.5f);
        EXPECT_EQ(importOptions().deGhost.method, 2);
    }
    // Loading must be silent, even with bad values: whoever loads a project decides when to
    // calculate.
    EXPECT_EQ(dock.updates.size() + dock.forced.size(), 0);
    dock.selectDefaultPreset();
    EXPECT_EQ(dock.getCurrentKernel(), "MP_calcPixelHDRfocusstackmce");
}

TEST(FusionDock, WorksWithoutOperators)
{
    // With both lists empty the dock falls back to averaging, with all parameters zero.
    HDROperatorDockWidget dock("", nullptr, {}, {});
    dock.selectDefaultPreset();
    EXPECT_EQ(dock.getCurrentKernel(), "MP_calcPixelHDRaverage");
    EXPECT_EQ(dock.getParameters(), FusionParameters{});
}

TEST(FusionDock, ShowsEveryOperatorWithoutCuttingAnythingOff)
{
    const Theme::Style before = Theme::instance().style();
    Theme::instance().prepareApplication();
    for (const int style : {3, 4}) {
        Theme::instance().setStyle({style});
        QMainWindow window;
        window.resize(600, 700);
        // The window takes ownership in addDockWidget and deletes the dock at the end of the
        // round.
        auto* const dock = new Dock;
        window.addDockWidget(Qt::RightDockWidgetArea, dock);
        window.setStyleSheet(Theme::instance().styleSheet());
        dock->setDepthMapControlsVisible(true);
        window.show();
        for (int row = 0; row < dock->list->count(); ++row) {
            // A real click, not setCurrentRow, also shows that the row can be reached with the
            // mouse.
            QTest::mouseClick(dock->list->viewport(), Qt::LeftButton, {},
                              dock->list->visualItemRect(dock->list->item(row)).center());
            EXPECT_EQ(dock->list->currentRow(), row);
            // Lets the layout of the new page settle before its texts are measured.
            QCoreApplication::processEvents();
            EXPECT_EQ(cutTexts(*dock->widget()).toStdString(), "") << row;
        }
        QDir().mkpath("sheets");
        // Styles count from 0 and the pictures from 1, so style 3 is saved as "fusion dock 4.png".
        EXPECT_TRUE(dock->grab().save(QString("sheets/fusion dock %1.png").arg(style + 1)));
    }
    Theme::instance().setStyle(before);
}

} // namespace
