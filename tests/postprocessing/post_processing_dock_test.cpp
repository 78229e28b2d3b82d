/*
 * Drives the post-processing dock as a user would, with clicks, keys, menus and dialogs, and
 * checks what reaches the chain, the lists and the picture. An edit in the library, the stack or a
 * parameter page changes the chain at once, while the request for a run follows from the event
 * loop, so tests wait before they count runs. The fixture stands in for the receiver of that
 * request and lets a test hook into a run. Further tests drive the library or the pages with a
 * catalogue of their own, or save pictures of the whole dock. Program state and theme are global,
 * so tests that change them set them back.
 */
#include "core/settings.h"
#include "model/photo/exposure_pictures.h"
#include "postprocessing/chain/finishing_settings.h"
#include "postprocessing/chain/operator_catalogue.h"
#include "postprocessing/dock/operator_library.h"
#include "postprocessing/dock/parameter_page.h"
#include "postprocessing/dock/post_processing_dock.h"
#include "postprocessing/pickers/position_picker.h"
#include "postprocessing/presets/preset_tile.h"
#include "postprocessing/presets/presets_dock.h"
#include "postprocessing/run/finished_picture.h"
#include "support/addon_files.h"
#include "support/main_window_stand_in.h"
#include "support/series_of_pictures.h"
#include "support/temporary_home.h"
#include "support/test_pictures.h"
#include "support/user_input.h"
#include "support/window_check.h"
#include "ui/kit/collapsible.h"
#include "ui/kit/parameter_slider.h"
#include "ui/program_state.h"
#include "ui/theme.h"
#include "ui/usage_statistics.h"
#include "ui/user_paths.h"

#include <gtest/gtest.h>
#include <QAccessibleWidget>
#include <QApplication>
#include <QBuffer>
#include <QComboBox>
#include <QDir>
#include <QFile>
#include <QLabel>
#include <QLineEdit>
#include <QListWidget>
#include <QMainWindow>
#include <QMenu>
#include <QMessageBox>
#include <QPushButton>
#include <QSettings>
#include <QTest>
#include <QTimer>
#include <QTranslator>

namespace {

using Dock = HDRPostProcessingDockWidget;

// Takes the kernel's name without its common prefix: "Sharpen" asks the shared catalogue for
// "MP_calcPixelSharpen".
SPPOperator newEntry(const char* name)
{
    return OperatorCatalogue::instance().defaultEntry(QStringLiteral("MP_calcPixel") + name);
}

// --- What a user does ---

QPoint placeOf(const QListWidget* list, int row)
{
    // In coordinates of the viewport, which is where the mouse events and the menu request below
    // expect them.
    return list->visualItemRect(list->item(row)).center();
}

// An ordinary click comes first, as with a real mouse, so whatever reacts to single clicks gets
// its turn before the double click. The events go to the viewport because an item view takes its
// mouse input there.
void clickTwice(const QListWidget* list, QPoint place)
{
    QTest::mouseClick(list->viewport(), Qt::LeftButton, {}, place);
    QTest::mouseDClick(list->viewport(), Qt::LeftButton, {}, place);
    QTest::mouseRelease(list->viewport(), Qt::LeftButton, {}, place);
}

// Takes the first entry with exactly this name; value(0) gives nullptr when there is none. The
// assertion then leaves this helper alone, and the calling test goes on.
void doubleClick(QListWidget* list, const QString& name)
{
    QListWidgetItem* const item = list->findItems(name, Qt::MatchExactly).value(0);
    ASSERT_TRUE(item) << name.toStdString();
    // A row outside the visible part has a rectangle outside the viewport, so scrolling has to
    // come before the rectangle is asked for.
    list->scrollToItem(item);
    clickTwice(list, list->visualItemRect(item).center());
}

// From the context menu of a row, or of the empty space below the last one.
void choose(QListWidget* list, int row, const QString& text)
{
    // The signal is sent directly instead of a right click. A negative row means a point two
    // pixels above the lower edge, which is empty space as long as the rows do not fill the list.
    emit list->customContextMenuRequested(row < 0 ? QPoint(100, list->viewport()->height() - 2)
                                                  : placeOf(list, row));
    // Looked up as soon as the signal returns, so the dock has to open its menu without blocking,
    // with popup() rather than exec().
    auto* const menu = qobject_cast<QMenu*>(QApplication::activePopupWidget());
    ASSERT_TRUE(menu);
    const QList<QAction*> actions = menu->actions();
    const auto chosen = std::ranges::find(actions, text, &QAction::text);
    // Closed before the check, so that a missing entry does not leave a popup behind that would
    // catch the input of later steps.
    menu->close();
    ASSERT_NE(chosen, actions.end()) << text.toStdString();
    (*chosen)->trigger();
    QCoreApplication::sendPostedEvents(); // an entry acts when the menu has gone
}

// Has to be called before the action that asks: a modal question blocks its caller, and the timer
// fires in the question's own event loop. If no question has come by the time the timer fires, the
// assertion on the box fails.
void answer(const QString& text) // the next question
{
    QTimer::singleShot(1, [=] {
        auto* const box = qobject_cast<QMessageBox*>(QApplication::activeModalWidget());
        ASSERT_TRUE(box);
        for (QAbstractButton* const button : box->buttons())
            if (button->text() == text)
                return button->click();
        FAIL() << text.toStdString();
    });
}

// Turns the first number of a control or, where it has none, chooses something else. Not silent, unlike setValue.
void change(QWidget* editor)
{
    // Picks a value that differs from the present one, since setting the same value again emits
    // nothing. A box at its maximum goes to its minimum, because one more would be cut back to the
    // maximum; a list at index 3 goes to 4, any other to 3.
    if (auto* const box = editor->findChild<QSpinBox*>())
        box->setValue(box->value() == box->maximum() ? box->minimum() : box->value() + 1);
    else if (auto* const list = editor->findChild<QComboBox*>())
        list->setCurrentIndex(list->currentIndex() == 3 ? 4 : 3);
}

// The dock, the preset that owns its chain, and what stands for the main window.
class PostProcessingDock : public testing::Test
{
protected:
    PostProcessingDock()
    {
        QDir().mkpath(userDataPath());
        // The file has to be there before the presets dock is built, as the loop below looks for
        // the tile of a user preset right after that.
        EXPECT_TRUE(CPostProcessing().writeToFile(userDataPath() + "lumetrapp_vu_000001.ini", true));
        presets = std::make_unique<HDRPresetsDockWidget>("");
        dock = std::make_unique<Dock>("");
        for (HDRPresetGroupBox* const candidate : presets->findChildren<HDRPresetGroupBox*>())
            if (candidate->m_bUserPreset)
                tile = candidate;
        // Borrowed: the tile owns the chain. The same object is handed to the dock in show(), so
        // edits in the dock can be read here directly.
        chain = tile->m_pPostProcessing.get();
        // Both lists are told apart by their order among the dock's children, the library first
        // and the stack second.
        library = dock->findChildren<QListWidget*>()[0];
        stack = dock->findChildren<QListWidget*>()[1];
        dock->findChild<QPushButton*>("allOptimizersOff")->click();
        dock->findChild<QPushButton*>("expertMode")->click();
        dock->resize(282, 900);
        dock->show();
        // Takes the part of a run. The counter goes up before the hook, so the hook sees 1 in the
        // first run, and the flags are cleared after it, so the hook can still check that they
        // were set.
        QObject::connect(dock.get(), &Dock::updateCurrentPostProcessing, [this] {
            ++runs;
            if (whileRunning)
                whileRunning();
            chain->m_bDirty = chain->m_bEdited = false;
        });
    }

    // Brings a test to a known start. The chain is taken away first because setting the same chain
    // again keeps the selection, and its entries are replaced while the dock does not hold it. The
    // mark on the tile and the counter are reset last, so that nothing done here counts as an edit
    // of the test.
    void show(std::vector<SPPOperator> entries)
    {
        dock->setCurrentPostProcessing(nullptr);
        chain->m_vOperators = std::move(entries);
        chain->m_bDirty = false;
        dock->setCurrentPostProcessing(chain);
        tile->setChanged(false);
        runs = 0;
    }

    // Gives nullptr when no page is shown, as after the last entry was removed. isHidden() asks
    // about the page itself, not whether its window can be seen.
    ParameterPage* page() const
    {
        for (ParameterPage* const page : dock->findChildren<ParameterPage*>())
            if (!page->isHidden())
                return page;
        return nullptr;
    }

    // Names with a minus sign for those that are switched off
    QString entries() const
    {
        QStringList names;
        for (const SPPOperator& entry : chain->m_vOperators)
            names << entry.sName + (entry.bActive ? "" : "-");
        return names.join(' ');
    }
    // The same notation as entries(), read from the list instead of the chain, so that one
    // expected string serves for both. An unchecked state is 0 and adds the minus sign.
    QString rows() const
    {
        QStringList names;
        for (int row = 0; row < stack->count(); ++row)
            names << stack->item(row)->text() + (stack->item(row)->checkState() ? "" : "-");
        return names.join(' ');
    }

    // The order matters: home and window exist before the docks are built and outlast them. The
    // dock is declared after the presets and so destroyed before them, which keeps the chain alive
    // for as long as the dock may use it.
    TemporaryHome home;
    MainWindowStandIn window;
    std::unique_ptr<HDRPresetsDockWidget> presets;
    std::unique_ptr<Dock> dock;
    HDRPresetGroupBox* tile = nullptr;
    CPostProcessing* chain = nullptr;
    // Owned by the dock, and so invalid once a test resets it.
    QListWidget *library, *stack;
    int runs = 0;
    // Called inside each run if set. A hook that captures a test's locals by reference must not be
    // called after they are gone.
    std::function<void()> whileRunning;
};

TEST_F(PostProcessingDock, AChosenTextureReachesTheEntry)
{
    show({newEntry("3ddof")});
    stack->setCurrentRow(0);
    EXPECT_TRUE(page()->slider(0)->isHidden());
    // Opens the selector and returns the entry's value after it has closed. The click blocks while
    // the selector is open, so the action is queued beforehand and runs in the selector's event
    // loop.
    const auto inSelector = [this](void (*act)(QWidget * selector)) {
        QTimer::singleShot(0, [=] { act(QApplication::activeModalWidget()); });
        page()->findChild<QPushButton*>()->click();
        return chain->m_vOperators[0].vParameters[0].pfValues[0];
    };
    // Escape has to leave both the value and the dirty flag as they were.
    EXPECT_EQ(0, inSelector([](QWidget* selector) { QTest::keyClick(selector, Qt::Key_Escape); }));
    EXPECT_FALSE(chain->m_bDirty);
    // The second row of eight
    EXPECT_FLOAT_EQ(8 / 31.0f,
                    inSelector([](QWidget* selector) { selector->findChildren<QPushButton*>()[10]->click(); }));
    // The choice reaches the chain at once, but the run is requested later, hence the wait with a
    // generous limit.
    EXPECT_TRUE(QTest::qWaitFor([&] { return runs == 1; }, 60'000));
}

TEST_F(PostProcessingDock, TheKeyboardSeesWhatEnterAddsAndGoesOnToItsControls)
{
    // The event is sent by hand with the reason Tab, so this part does not depend on the window
    // being active.
    QFocusEvent byTab(QEvent::FocusIn, Qt::TabFocusReason);
    QCoreApplication::sendEvent(library, &byTab);
    EXPECT_TRUE(library->item(0)->isSelected());

    // Another child of the dock's content that can take the focus. Tab from the stack has to reach
    // the controls of the page and not this button.
    QPushButton afterTheStack(dock->widget());
    afterTheStack.show();
    show({newEntry("Rotate")});
    stack->setFocus();
    QTest::keyClick(stack, Qt::Key_Tab);
    // Asks the dock for its own focus widget, which is known even while the window is not the
    // active one.
    EXPECT_TRUE(page()->isAncestorOf(dock->focusWidget()));
}

TEST_F(PostProcessingDock, EachEditChangesListAndChainTogether)
{
    const auto onRow = [this](int row, const char* text) { return [=, this] { choose(stack, row, text); }; };
    // Moves the row through the model, as dropping it does. The target is the row before which it
    // lands, counted before the move: from 0 to 3 in a list of three means to the end.
    const auto drag = [this](int from, int to) {
        return [=, this] {
            stack->setCurrentRow(from);
            stack->model()->moveRow({}, from, {}, to);
        };
    };
    // The answer is prepared first, because choose() does not return until the question is closed.
    const auto refuse = [this](int row, const char* text) {
        return [=, this] {
            answer("Nein");
            choose(stack, row, text);
        };
    };
    // Each case starts from "Aura Negativ- Drehung". The expected string is compared with the
    // chain and with the list, -1 means that no row is selected, and marked says whether the
    // preset counts as changed. Edits that leave the picture as it was, such as moving or removing
    // an entry that is off, mark the preset but cause no run. A copy is switched on even if its
    // original is off, so copying row 1 appends "Negativ" and does cause one.
    const struct
    {
        const char* name;
        std::function<void()> action;
        const char* entries;
        int selected, runs;
        bool marked;
    } cases[] = {
        {"add", [this] { doubleClick(library, "Rahmen"); }, "Aura Negativ- Drehung Rahmen", 3, 1, true},
        {"add with the keyboard", [this] { QTest::keyClick(library, Qt::Key_Return); },
         "Aura Negativ- Drehung Rahmen", 3, 1, true},
        {"add again", [this] { choose(library, 0, "hinzufügen"); }, "Aura Negativ- Drehung Entrauschen (Min-Max)",
         3, 1, true},
        {"copy", onRow(1, "kopieren"), "Aura Negativ- Drehung Negativ", 3, 1, true},
        {"drag", drag(0, 3), "Negativ- Drehung Aura", 2, 1, true},
        {"drag one that is off", drag(1, 0), "Negativ- Aura Drehung", 0, 0, true},
        {"to the top", onRow(2, "zum Listenanfang"), "Drehung Aura Negativ-", 0, 1, true},
        {"to the end", onRow(0, "zum Listenende"), "Negativ- Drehung Aura", 2, 1, true},
        {"on", onRow(1, "aktivieren"), "Aura Negativ Drehung", 0, 1, true},
        {"off", onRow(2, "deaktivieren"), "Aura Negativ- Drehung-", 0, 1, true},
        {"all on", onRow(-1, "m_pFilterAllActivateAct"), "Aura Negativ Drehung", 0, 1, true},
        {"up to this", onRow(1, "m_pFilterAllToggleAct"), "Aura Negativ Drehung-", 0, 1, true},
        {"only this", onRow(2, "m_pFilterAllSingleAct"), "Aura- Negativ- Drehung", 0, 1, true},
        {"only those that are on", onRow(0, "m_pFilterAllActivateAct"), "Aura Negativ Drehung", 0, 1, true},
        {"all off", onRow(0, "m_pFilterAllDeactivateAct"), "Aura- Negativ- Drehung-", 0, 1, true},
        {"reset", onRow(0, "zurücksetzen"), "Aura Negativ- Drehung", 0, 1, true},
        {"remove", onRow(0, "entfernen"), "Negativ- Drehung", 0, 1, true},
        {"remove one that is off", onRow(1, "entfernen"), "Aura Drehung", 0, 0, true},
        {"refuse", refuse(0, "entfernen"), "Aura Negativ- Drehung", 0, 0, false},
        {"refuse all", refuse(0, "alle entfernen"), "Aura Negativ- Drehung", 0, 0, false},
        {"remove all", onRow(-1, "alle entfernen"), "", -1, 1, true},
    };
    std::vector<SPPOperator> start = {newEntry("GaussAura"), newEntry("Negative"), newEntry("Rotate")};
    // Differs from the default, so that resetting has something to change; the case "reset"
    // compares the entry with a new one.
    start[0].vParameters[0].pfValues[0] = 0.1f;
    start[1].bActive = false;
    for (const auto& test : cases) {
        SCOPED_TRACE(test.name);
        show(start);
        // Questions are switched on for the refusals alone. In the other cases the edit has to go
        // through without one, as nobody would answer it.
        window.safetyQuestions = QString(test.name).startsWith("refuse");
        test.action();
        EXPECT_EQ(entries(), test.entries);
        EXPECT_EQ(rows(), test.entries);
        EXPECT_EQ(stack->currentRow(), test.selected);
        // Chain and list are checked before this wait because they have to agree at once; the run
        // comes from the event loop.
        QTest::qWait(1);
        EXPECT_EQ(runs, test.runs);
        EXPECT_EQ(tile->isChanged(), test.marked);
        // The page belongs to the selected row; with an empty list both sides are empty strings.
        EXPECT_EQ(page() ? page()->title() : "", stack->currentItem() ? stack->currentItem()->text() : "");
        if (QString(test.name) == "reset") {
            EXPECT_EQ(chain->m_vOperators[0], newEntry("GaussAura"));
        }
    }

    // The same chain again keeps the selection; without a chain there is nothing to edit.
    show(start);
    stack->setCurrentRow(2);
    dock->setCurrentPostProcessing(chain);
    EXPECT_EQ(stack->currentRow(), 2);
    EXPECT_TRUE(stack->item(2)->toolTip().contains("Füllmethode: Blendmode Normal"));
    // Double click and menu still work without a chain, but must not touch the one that was shown
    // before, as the last comparison proves.
    dock->setCurrentPostProcessing(nullptr);
    EXPECT_EQ(stack->count(), 0);
    doubleClick(library, "Rahmen");
    choose(stack, -1, "alle entfernen");
    EXPECT_EQ(chain->m_vOperators, start);
}

TEST_F(PostProcessingDock, EachControlChangesItsOwnValueOfTheSelectedEntry)
{
    // Goes through the whole catalogue, so a new operator is covered as soon as it is defined
    // there.
    for (const OperatorDefinition& definition : OperatorCatalogue::instance().definitions()) {
        SCOPED_TRACE(definition.name.toStdString());
        SPPOperator own = OperatorCatalogue::instance().defaultEntry(definition.kernel);
        for (SPPParameter& parameter : own.vParameters) {
            // The values differ from one another within a parameter, so that a control which
            // writes to the wrong place is noticed. Blend mode 12 has to appear in the list as
            // "Blendmode Weiches Licht" further down.
            auto& values = parameter.pfValues;
            if (parameter.eType == BlendParameter)
                values = {12, 30};
            else if (parameter.eType == ColourParameter)
                values = {0, 0, 0.2f, 0.4f, 0.6f};
            else if (parameter.eType == CurveParameter)
                values = {0, 0.9f, 0.3f, 0.8f, 0.4f, 0.1f, 0.5f, 0.7f, 0.6f, 0.2f, 1, 0.3f};
            else
                values = {0.25f, 0.75f};
        }
        // Two equal entries with the second one selected: an edit that goes to the first entry of
        // that operator instead of the selected one shows up in the last check of the loop.
        show({own, own});
        stack->setCurrentRow(1);

        // One queue for each kind of control. Every edited parameter takes the first editor of its
        // kind, so the queues stay in step only if controls that are skipped below have no editor
        // here.
        QList<QWidget*> editors[ParameterKinds]; // in the order of the parameters
        for (HDRSlider* const slider : page()->findChildren<HDRSlider*>())
            editors[SliderParameter] << slider;
        // The pickers share one class and are told apart by what they contain: a list means a
        // curve, three number boxes a colour, anything else a position.
        for (HDRPositionPicker* const picker : page()->findChildren<HDRPositionPicker*>())
            if (!picker->isHidden()) // as that of the shapes is
                editors[picker->findChild<QComboBox*>()                 ? CurveParameter
                        : picker->findChildren<QSpinBox*>().size() == 3 ? ColourParameter
                                                                        : PositionParameter]
                    << picker;
        for (size_t i = 0; i < definition.controls.size(); ++i) {
            const OperatorControl& control = definition.controls[i];
            if (!control.shown || control.kind == GeometryParameter)
                continue;
            SCOPED_TRACE("parameter " + std::to_string(i));
            const SPPOperator before = chain->m_vOperators[1];
            if (control.kind == BlendParameter) {
                // Direct children only, because curve pickers contain a list too and might be
                // found first.
                auto* const modes = page()->findChild<QComboBox*>({}, Qt::FindDirectChildrenOnly);
                EXPECT_FALSE(turnWheel(modes, 120)); // it scrolls the dock
                EXPECT_EQ(modes->currentText(), "Blendmode Weiches Licht");
                // The place in the list is not the stored number: index 5 has to give mode 3, and
                // the second value has to stay at 30.
                modes->setCurrentIndex(5); // the first of the second group
            } else
                change(editors[control.kind].takeFirst());

            SPPOperator after = chain->m_vOperators[1];
            auto& values = after.vParameters[i].pfValues;
            EXPECT_NE(after, before);
            if (control.kind == BlendParameter) {
                EXPECT_TRUE(values[0] == 3 && values[1] == 30);
            }
            if (control.kind == PositionParameter) {
                // Only the first coordinate was turned, so the second has to keep its value.
                EXPECT_FLOAT_EQ(values[1], 0.75f);
            }
            if (control.kind == ColourParameter) {
                // The first colour number was turned; the other two may be rounded, but by less
                // than one of 255 steps, which is about 0.0039.
                EXPECT_TRUE(std::abs(values[3] - 0.4f) < 0.003f && std::abs(values[4] - 0.6f) < 0.003f);
            }
            // With the edited parameter put back, the entry has to equal its former self, which
            // rules out side effects on other parameters or on the blend settings.
            after.vParameters[i] = before.vParameters[i];
            EXPECT_EQ(after, before); // all the rest
            EXPECT_EQ(chain->m_vOperators[0], own);
        }
    }
}

// What is picked comes on top of the white balance with which the shown picture was calculated, if it was.
TEST_F(PostProcessingDock, APickedGreyKeepsTheWhiteBalanceThatMadeItGrey)
{
    QLabel picture;
    picture.resize(10, 10);
    QPixmap shown(10, 10);
    HDRPositionPicker::setPickTarget(&picture);
    // Two picks follow each other, first (200, 100, 50), then the grey (100, 100, 100). If the
    // first was on and calculated, the grey takes over its proportions of 4:2:1 and gives (100,
    // 50, 25). If it was calculated later or is off, or if the operator is another one, the second
    // pick counts as it is.
    const struct
    {
        const char* kernel;
        bool isOn, isCalculated; // between the picks
        QColor expected;
    } cases[] = {
        {"Whitebalance", true, true, {100, 50, 25}},
        {"Whitebalance", true, false, {100, 100, 100}},
        {"Whitebalance", false, true, {100, 100, 100}},
        {"ColorMix", true, true, {100, 100, 100}},
    };
    for (const auto& [kernel, isOn, isCalculated, expected] : cases) {
        SCOPED_TRACE(std::string(kernel) + (isOn ? "" : ", off") + (isCalculated ? "" : ", later"));
        show({newEntry(kernel)});
        chain->m_vOperators[0].bActive = isOn;
        // The picture itself is thrown away; what matters is that the chain has been calculated
        // with its present values.
        const auto calculate = [&] {
            Picture stack = uniformPicture(8, 8, 1, 2, 3);
            FinishedPicture().renew(*chain, viewOf(stack), nullptr, {});
        };
        // Calculated once with the default values, so that in the case "later" the last
        // calculation is one from before the first pick.
        calculate();
        const auto numbers = page()->findChild<HDRPositionPicker*>()->findChildren<QSpinBox*>();
        // Pressed once for both picks: picking goes on after a click until Escape ends it.
        page()->findChild<HDRPositionPicker*>()->findChild<QPushButton*>()->click();
        for (const QColor colour : {QColor(200, 100, 50), QColor(100, 100, 100)}) {
            // One colour all over, so it does not matter where the click lands.
            shown.fill(colour);
            picture.setPixmap(shown);
            QTest::mouseClick(&picture, Qt::LeftButton);
            if (isCalculated)
                calculate();
        }
        QTest::keyClick(&picture, Qt::Key_Escape);
        EXPECT_EQ(QColor(numbers[0]->value(), numbers[1]->value(), numbers[2]->value()), expected);
    }
}

TEST_F(PostProcessingDock, PiledUpChangesCauseOneRunAndNeverOneInsideAnother)
{
    show({newEntry("Sharpen")});
    auto* const strength = page()->findChild<HDRSlider*>()->findChild<QSpinBox*>();
    for (int i = 1; i <= 10; ++i)
        strength->setValue(i);
    // The ten changes came without a return to the event loop, so no run can have been requested
    // yet.
    EXPECT_EQ(runs, 0);

    float calculated = 0;
    whileRunning = [&] {
        // Fails if a run starts inside another, because the setting two lines below is 1 for as
        // long as this hook runs.
        EXPECT_EQ(MP_UI_GetCalculating(), 0);
        EXPECT_TRUE(chain->m_bDirty);
        const ScopedSetting calculating(MP_UI_GetCalculating, MP_UI_SetCalculating, 1);
        calculated = chain->m_vOperators[0].vParameters[0].pfValues[0];
        // An edit in the middle of the first run must not be lost: it has to cause a second run,
        // which then sees 70 as 0.7.
        if (runs == 1)
            strength->setValue(70);
        // Handles events while the run is still going on, which is the moment when a waiting
        // request could start a nested one.
        QTest::qWait(30); // a run reports its progress
    };
    EXPECT_TRUE(QTest::qWaitFor([&] { return runs == 2; }, 60'000));
    EXPECT_FLOAT_EQ(calculated, 0.7f);
    QTest::qWait(100);
    EXPECT_EQ(runs, 2); // no more to come

    // What is switched off can be edited, without a run.
    show({newEntry("Sharpen")});
    stack->item(0)->setCheckState(Qt::Unchecked);
    // Switching off causes a run of its own. It is waited for here, so that the counter and the
    // mark can be reset before the edit that is tested.
    QTest::qWait(1);
    runs = 0;
    tile->setChanged(false);
    // The box found at the start still works after show() was called again: the page is kept and
    // now edits the new entry of the same operator.
    strength->setValue(20);
    QTest::qWait(1);
    EXPECT_EQ(runs, 0);
    EXPECT_TRUE(tile->isChanged());
    EXPECT_FLOAT_EQ(chain->m_vOperators[0].vParameters[0].pfValues[0], 0.2f);
}

TEST_F(PostProcessingDock, AnAnimationLeavesSettingsAndValuesInOrder)
{
    // The four ways an animation goes here: to its end, cancelled by the user, broken off by an
    // exception in a run, and to its end with another row selected during the closing run.
    enum End { Plays, Escape, Throws, WaitingClick };
    for (const End end : {Plays, Escape, Throws, WaitingClick}) {
        SCOPED_TRACE(end);
        SPPOperator entry = newEntry("Sharpen");
        entry.vParameters[0].pfValues[0] = 0.2012f; // between two steps of the slider
        // The second entry equals the first, so a value written back to the wrong one of them can
        // be detected after the selection has moved.
        show({entry, entry, newEntry("Negative")});
        // Switched off beforehand, so that the animation can be seen to switch it on and to put it
        // back.
        getProgramState()->m_bRealTimeMode = false;
        const float sampleRate = MP_UI_GetSampleRate(), exponent = MP_UI_GetKernelExponent();
        window.clearCalls();

        float lowest = 1, highest = 0, last = 0;
        whileRunning = [&] {
            last = chain->m_vOperators[0].vParameters[0].pfValues[0];
            lowest = std::min(lowest, last);
            highest = std::max(highest, last);
            EXPECT_TRUE(chain->m_bDirty && chain->m_bEdited && getProgramState()->m_bRealTimeMode);
            // The sample rate is 0.45 exactly while the animation runs. The closing run comes
            // after that, with the user's own rate.
            EXPECT_EQ(MP_UI_GetSampleRate() == 0.45f, MP_UI_GetAnimationRunning() == 1);
            if (end == Escape && last > 0.8f)
                MP_UI_SetAnimationCancel(1);
            if (end == Throws && last > 0.8f)
                throw std::bad_alloc();
            // Acts in the closing run, where the animation is no longer marked as running. The new
            // selection must not keep the first entry from getting its old value back, nor change
            // the second.
            if (end == WaitingClick && !MP_UI_GetAnimationRunning())
                stack->setCurrentRow(1);
        };
        // Returns only when the animation is over, so the state can be checked right after it; the
        // exception of a run comes out here as well.
        const auto play = [&] { emit page()->play(0); };
        if (end == Throws) {
            EXPECT_THROW(play(), std::bad_alloc);
        } else
            play();

        EXPECT_EQ(MP_UI_GetAnimationRunning(), 0);
        EXPECT_FALSE(getProgramState()->m_bRealTimeMode);
        EXPECT_EQ(MP_UI_GetSampleRate(), sampleRate);
        EXPECT_EQ(MP_UI_GetKernelExponent(), exponent);
        // Cancelling keeps the value reached, over 0.8, and so counts as an edit. The other
        // endings restore the value and leave the preset unmarked.
        EXPECT_EQ(tile->isChanged(), end == Escape);
        EXPECT_EQ(chain->m_vOperators[1], entry);
        if (end == Escape) {
            EXPECT_GT(chain->m_vOperators[0].vParameters[0].pfValues[0], 0.8f);
        } else {
            EXPECT_EQ(chain->m_vOperators[0], entry);
        }
        // A full play covers nearly the whole range and closes with a run at exactly 0.2012, not
        // at the nearest step of the slider.
        if (end == Plays) {
            EXPECT_LT(lowest, 0.05f);
            EXPECT_GT(highest, 0.95f);
            EXPECT_EQ(last, 0.2012f);
            EXPECT_TRUE(window.calls().contains("setAnimationInfo Stärke 50%"));
            EXPECT_EQ(window.count("noteDocumentModified"), 1);
        }
    }
    getProgramState()->m_bRealTimeMode = true;
    // The hook refers to locals of the loop that no longer exist, so it has to go before the next
    // run.
    whileRunning = {};

    // It is shown in the preview alone.
    getProgramState()->m_bPreviewMode = false;
    const HDRStatistic counts(userDataPath());
    // The refusal has to come first: recorded calls are not cleared between the two, so after "Ja"
    // the call would be found in either case.
    for (const char* const reply : {"Nein", "Ja"}) {
        runs = 0;
        answer(reply);
        emit page()->play(0);
        EXPECT_EQ(runs > 0, QString(reply) == "Ja");
        EXPECT_EQ(counts.value("m_iAnimModeUsed"), runs > 0 ? 1 : 0);
        EXPECT_EQ(window.calls().contains("setPreviewMode true"), QString(reply) == "Ja");
    }
    getProgramState()->m_bPreviewMode = true;
}

TEST(OperatorLibrary, ShowsWhatFitsSearchAndCategories)
{
    // Five operators, of which "Tonwert" appears in no step and is not counted either: the total
    // stays at 4.
    QByteArray text = R"(<operators>
        <operator visible="1" kernel="a" name="Tonwert" type="tonemapping"/>
        <operator visible="1" kernel="b" name="schärfen" type="enhance"/>
        <operator visible="1" kernel="c" name="Entrauschen" type="enhance"/>
        <operator visible="1" kernel="d" name="Neu" type="neon"/>
        <operator visible="1" kernel="e" name="Nachschärfen" type="smooth"/></operators>)";
    QBuffer document(&text);
    document.open(QIODevice::ReadOnly);
    OperatorCatalogue catalogue;
    catalogue.read(document, "test.xml");
    OperatorLibrary library(catalogue);
    auto* const list = library.findChild<QListWidget*>();
    auto* const search = library.findChild<QLineEdit*>();

    // The steps build on each other, since the chosen categories stay in force until the menu
    // changes them; an empty menu text leaves them alone. Enhance is switched off in the third
    // step, so the fourth shows just "Neu Nachschärfen" although the search is empty again. "Neu"
    // remains even after m_pFilterNoneAct. The capitals of "SCHÄR" find small letters, umlaut
    // included.
    const struct
    {
        const char *search, *menu, *names, *count;
    } steps[] = {
        {"", "", "Entrauschen schärfen Neu Nachschärfen", "(4/4)"},
        {"SCHÄR", "", "schärfen Nachschärfen", "(2/4)"},
        {"SCHÄR", "m_pFilterEnhanceAct", "Nachschärfen", "(1/4)"},
        {"", "", "Neu Nachschärfen", "(2/4)"},
        {"xyz", "m_pFilterAllAct", "", "(0/4)"},
        {"", "m_pFilterNoneAct", "Neu", "(1/4)"},
        {"", "m_pFilterSmoothAct", "Neu Nachschärfen", "(2/4)"},
    };
    for (const auto& step : steps) {
        search->setText(step.search);
        if (*step.menu)
            choose(list, -1, step.menu);
        QStringList names;
        // Filtering hides rows rather than removing them, so hidden ones have to be left out here.
        for (int row = 0; row < list->count(); ++row)
            if (!list->item(row)->isHidden())
                names << list->item(row)->text();
        EXPECT_EQ(names.join(' '), step.names);
        QStringList labels;
        for (const QLabel* const label : library.findChildren<QLabel*>())
            labels << label->text();
        EXPECT_TRUE(labels.contains(QStringLiteral("Post-Processing Filter ") + step.count)) << step.count;
    }
}

// What a screen reader asks the list for, as soon as it is told of a row.
struct SpokenList : QAccessibleWidget
{
    std::vector<int>& rows;

    SpokenList(QListWidget* list, std::vector<int>& rows) : QAccessibleWidget(list, QAccessible::List), rows(rows)
    {
        // A widget has one registered interface. The one Qt made for the list is deleted first,
        // then this object takes its place and from there on belongs to Qt, which is why the test
        // creates it with new and does not delete it.
        QAccessible::deleteAccessibleInterface(QAccessible::uniqueId(QAccessible::queryAccessibleInterface(list)));
        QAccessible::registerAccessibleInterface(this);
    }
    // Notes the row asked for and gives no interface for it; the number is all the test needs.
    QAccessibleInterface* child(int row) const override { return rows.push_back(row), nullptr; }
};

TEST_F(PostProcessingDock, AScreenReaderIsToldOfTheFilterThatTheKeyboardReaches)
{
    static std::vector<int> rows; // outlasts the list
    new SpokenList(library, rows);
    // Changing the row from code, without the focus in the list, must not be announced.
    library->setCurrentRow(9); // without the keyboard
    EXPECT_TRUE(rows.empty());

    // The focus set below takes effect only in an active window.
    dock->activateWindow();
    ASSERT_TRUE(QTest::qWaitForWindowActive(dock.get()));
    // Hides the rows that do not match, so the row reached by the arrow key differs from its place
    // among the visible ones. What is announced has to be the row in the whole list.
    dock->findChild<QLineEdit*>()->setText("schärf");
    library->setFocus();
    QTest::keyClick(library, Qt::Key_Down);
    ASSERT_FALSE(rows.empty());
    EXPECT_EQ(rows.back(), library->currentRow());
}

TEST_F(PostProcessingDock, QuickClicksOnACheckBoxSwitchTwice)
{
    show({newEntry("Negative"), newEntry("Sepia")});
    int switched = 0;
    QObject::connect(stack, &QListWidget::itemChanged, [&] { ++switched; });
    const QRect row = stack->visualItemRect(stack->item(0));
    // Ten pixels from the left edge lies on the check box. Click and double click each switch it,
    // so the entry ends as it began; the counter proves that it switched twice and not zero times.
    clickTwice(stack, {row.left() + 10, row.center().y()});
    EXPECT_EQ(entries(), "Negativ Sepia Tönung");
    EXPECT_EQ(switched, 2);
    // In the middle of the row, away from the check box, a double click removes the entry instead.
    clickTwice(stack, row.center());
    EXPECT_EQ(entries(), "Sepia Tönung");
}

TEST_F(PostProcessingDock, RemembersFoldingAndCategories)
{
    QSettings project(home.path() + "/project.ini", QSettings::IniFormat);
    auto* const section = dock->group<OperatorLibrary>().findChild<HDRCollapsible*>();
    // Switches the category of the first library entry off, so that this entry is hidden when the
    // state is saved.
    choose(library, 0, "m_pFilterEnhanceAct");
    section->setExpanded(false);
    EXPECT_TRUE(dock->saveToProject(&project, {}));
    dock->saveCollapsedStates();
    EXPECT_TRUE(project.value("PostProcessingDock/ColorizeButton").toBool());

    // Brings the categories back to their default. The section is opened by hand, so that loading
    // has something to fold again.
    dock->resetDocument();
    section->setExpanded(true);
    EXPECT_FALSE(library->item(0)->isHidden());
    dock->loadCollapsedStates();
    EXPECT_FALSE(section->isExpanded());
    // Opened once more, because the project stores the folding as well and has to restore it
    // without help from the call above.
    section->setExpanded(true);
    EXPECT_TRUE(dock->loadFromProject(&project, {}));
    EXPECT_FALSE(section->isExpanded());
    EXPECT_TRUE(library->item(0)->isHidden());
    // The last entry is of another category and has to stay visible.
    EXPECT_FALSE(library->item(library->count() - 1)->isHidden());

    // Destroyed before the fixture ends, to check that the global pointer does not outlive the
    // dock.
    dock.reset();
    EXPECT_EQ(g_pPostProcessingDock, nullptr);
}

// To look at: the dock beside the picture, after each step of a photographer.
TEST(PostProcessingDockPictures, ThePictureFollowsEachStep)
{
    QTranslator german;
    ASSERT_TRUE(german.load("lumetra_de_DE", programPath() + "translations"));
    QCoreApplication::installTranslator(&german);
    const Theme::Style before = Theme::instance().style();
    Theme::instance().prepareApplication();
    Theme::instance().setStyle({4});

    const Picture photo = testPhoto(400, 300);
    // Declared before the window, so the window and the dock inside it are gone before the chain
    // they show.
    CPostProcessing chain;
    chain.setDisplayName("Mein Stil");
    QMainWindow window;
    auto* const picture = new QLabel;
    window.setCentralWidget(picture);
    auto* const dock = new Dock("");
    window.addDockWidget(Qt::RightDockWidgetArea, dock);
    window.setStyleSheet(Theme::instance().styleSheet());
    window.resize(720, 1080);
    window.show();
    auto* const library = dock->findChildren<QListWidget*>()[0];
    auto* const stack = dock->findChildren<QListWidget*>()[1];

    double brightness = 0; // of a corner
    // Starts from a fresh copy of the photo each time, as the chain works in place; otherwise the
    // effects of successive runs would add up.
    const auto run = [&] {
        Picture finished = photo;
        chain.Process(viewOf(finished), nullptr, finishingSettings());
        picture->setPixmap(renderRGB48ToPixmap(finished.pixels.data(), finished.width, finished.height,
                                               finished.width, finished.height));
        // The corner is where the vignette darkens most clearly.
        brightness = picture->pixmap().toImage().pixelColor(5, 5).lightnessF();
    };
    QObject::connect(dock, &Dock::updateCurrentPostProcessing, run);
    dock->setCurrentPostProcessing(&chain);
    run();
    // Measured with an empty chain, as the value to which switching off has to return.
    const double plain = brightness;

    QDir().mkpath("sheets");
    int number = 0;
    const auto look = [&](const char* step) {
        // Leaves time for the requested run, so that the saved picture and the returned brightness
        // belong to the step just made.
        QTest::qWait(20);
        EXPECT_TRUE(
            window.grab().save(QStringLiteral("sheets/post-processing dock %1 %2.png").arg(++number).arg(step)));
        return brightness;
    };
    const auto pressCheckBox = [&] {
        const QRect row = stack->visualItemRect(stack->item(0));
        QTest::mouseClick(stack->viewport(), Qt::LeftButton, {}, {row.left() + 10, row.center().y()});
    };
    doubleClick(library, "Vignettierung");
    const double added = look("added");
    EXPECT_LT(added, plain);
    auto* const page = dock->findChild<ParameterPage*>();
    page->findChild<HDRSlider*>()->findChild<QSpinBox*>()->setValue(-40);
    const double dark = look("darkened");
    EXPECT_LT(dark, added);
    pressCheckBox();
    // Compared exactly: the same photo through the same active entries has to give the same pixel.
    EXPECT_EQ(look("switched off"), plain);
    pressCheckBox();
    EXPECT_EQ(look("switched on"), dark);
    page->findChild<QPushButton*>()->click(); // plays the first slider
    // Playing has to put the slider's value back, so the corner is as dark as before.
    EXPECT_EQ(look("played"), dark);
    doubleClick(library, "Negativ");
    const double negative = look("short page");
    // Moves the vignette behind the negative. Before, the darkened corner was inverted and so
    // became light; now the vignette darkens the inverted corner, and its brightness has to fall.
    stack->model()->moveRow({}, 0, {}, 2);
    EXPECT_LT(look("moved"), negative);
    doubleClick(library, "3D-Rotation");
    look("long page");

    Theme::instance().setStyle({3});
    window.setStyleSheet(Theme::instance().styleSheet());
    look("light");

    // Names the texts that do not fit their widgets; an empty result means that none is cut off.
    EXPECT_EQ(cutTexts(*dock->widget()).toStdString(), "");
    QCoreApplication::removeTranslator(&german);
    Theme::instance().setStyle(before);
}

TEST(ParameterPages, FitTheirTextsInEveryLanguage)
{
    for (const char* const language : TranslatedProgram::languages) {
        SCOPED_TRACE(language);
        // Has to be in place before the catalogue is read and the pages are built, because they
        // take their texts in the language that is active then.
        const TranslatedProgram program(language);
        QBuffer definitions;
        definitions.setData(allDefinitions().toUtf8());
        ASSERT_TRUE(definitions.open(QIODevice::ReadOnly));
        OperatorCatalogue catalogue; // unlike the one that other tests have read, it speaks this language
        catalogue.read(definitions, "PPOperators.xml");
        for (const OperatorDefinition& definition : catalogue.definitions()) {
            // The page gets no entry to edit, so it has to build and show itself from the
            // definition alone.
            ParameterPage page(definition, [] { return nullptr; });
            page.setStyleSheet(Theme::instance().styleSheet());
            page.show();
            EXPECT_LE(page.width(), 256) << definition.name.toStdString();
            EXPECT_EQ(cutTexts(page).toStdString(), "") << definition.name.toStdString();
        }
        // Asked after the loop, when every page has been built in this language.
        EXPECT_EQ(program.missing("ParameterPage").toStdString(), "");
        EXPECT_EQ(program.missing("PPOperators.xml").toStdString(), "");
    }
}

} // namespace
