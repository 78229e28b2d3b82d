// Walks through the whole program as a user would, and notes what is wrong with what it sees: texts without a
// translation, texts that are cut off, icons that nobody has drawn, keys that do nothing, controls of which a
// screen reader says nothing. It leaves pictures of everything in tour/ of the working directory. Look at them.

#include "batch/batch_window.h"
#include "batch/benchmark_window.h"
#include "batch/series_box.h"
#include "mainwindow/document/documents.h"
#include "mainwindow/open_window.h"
#include "mainwindow/output/external_editors.h"
#include "mainwindow/painter_session.h"
#include "mainwindow/welcome.h"
#include "postprocessing/assistants/optimizer_group.h"
#include "postprocessing/chain/operator_catalogue.h"
#include "postprocessing/dock/operator_library.h"
#include "postprocessing/dock/parameter_page.h"
#include "postprocessing/dock/post_processing_dock.h"
#include "postprocessing/presets/preset_tile.h"
#include "postprocessing/presets/presets_dock.h"
#include "postprocessing/stacking/fusion_dock.h"
#include "raw/adjust_window.h"
#include "support/window_check.h"
#include "ui/kit/collapsible.h"
#include "ui/options/program_options.h"
#include "ui/program_state.h"
#include "ui/shortcut_config.h"
#include "ui/user_paths.h"
#include "ui/windows/progress_window.h"
#include "ui/windows/welcome_window.h"
#include "views/crop/crop_window.h"
#include "views/geometry/geometry_painter.h"
#include "views/players/history_view.h"
#include "views/stencil/stencil_painter.h"

#include <gtest/gtest.h>
#include <QApplication>
#include <QComboBox>
#include <QContextMenuEvent>
#include <QDir>
#include <QLineEdit>
#include <QListWidget>
#include <QMenuBar>
#include <QPainter>
#include <QProcess>
#include <QPushButton>
#include <QScrollArea>
#include <QShortcut>
#include <QTabWidget>
#include <QTest>
#include <QToolBar>

namespace {

// Faults are gathered here rather than reported at once, so that one of them doesn't end the tour.
// The test turns each into a failure at the end. It is global because the message handler, a plain
// function pointer, must reach it as well.
QStringList g_Faults;

// Two actions of one window with the same keys: Qt would run neither. And each key of the file belongs to an action
// of its name, or to a shortcut of a window that the tour has opened.
void checkShortcuts(const QWidget& window)
{
    // Climbs to the window in which the keys work. An action is no widget, and a menu is a window
    // of its own, so both are passed over. For objects below the checked window the climb ends
    // there at the latest.
    const auto windowOf = [](const QObject* object) {
        while (!object->isWidgetType() || qobject_cast<const QMenu*>(object))
            object = object->parent();
        return static_cast<const QWidget*>(object)->window();
    };
    // The window is part of the key: the same keys in two different windows are no conflict, twice
    // in one window they are.
    QMap<std::pair<const QWidget*, QKeySequence>, QStringList> users;
    for (const QAction* const action : window.findChildren<QAction*>())
        for (const QKeySequence& keys : action->shortcuts())
            users[{windowOf(action), keys}] << action->text();
    QSet<QKeySequence> ofShortcuts;
    for (const QShortcut* const shortcut : window.findChildren<QShortcut*>()) {
        // A shortcut has no text, so the class of its parent stands for it in the message.
        users[{windowOf(shortcut), shortcut->key()}] << shortcut->parent()->metaObject()->className();
        ofShortcuts << shortcut->key();
    }
    for (const auto& [place, texts] : users.asKeyValueRange())
        if (texts.size() > 1)
            g_Faults << place.second.toString() + " stands for " + texts.join(" and ");

    const QString path = programPath() + "settings/shortcuts.ini";
    CShortcutConfig config(path);
    for (const QString& key : QSettings(path, QSettings::IniFormat).allKeys()) {
        // A key like "menu/help" is split at its first slash into the group "menu" and the name
        // "help". Further slashes would stay in the name.
        config.setGroup(key.section('/', 0, 0));
        const QString name = key.section('/', 1);
        const auto* const action = window.findChild<QAction*>(name);
        const QKeySequence keys = config.keySequenceFromSetting(name, 0);
        // An entry without keys is a fault too. Otherwise it needs an action of that name with the
        // same keys as its first shortcut, or any shortcut with these keys, whatever its name.
        if (keys.isEmpty() || !((action && action->shortcut() == keys) || ofShortcuts.contains(keys)))
            g_Faults << "The key for " + key + " does nothing";
    }
}

// The first button in the order of the children wins if several have this icon. If there is none,
// that is noted and null is returned.
QPushButton* buttonWith(const char* icon, const QWidget& window)
{
    for (QPushButton* const button : window.findChildren<QPushButton*>())
        if (button->icon().name() == icon)
            return button;
    g_Faults << QString("There is no button with the icon ") + icon;
    return nullptr;
}

// Looks at one widget after another, notes its faults and saves its picture, all in one folder and
// numbered in the order of the walk. Windows that block their caller go through lookInto(), and
// small widgets are gathered with addToSheet() until saveSheet() writes them as one picture.
class Tour
{
public:
    explicit Tour(const QString& folder) : m_Folder(folder)
    {
        // Pictures of an earlier run would otherwise stay among the new ones. Numbers and names
        // can differ from run to run, so they wouldn't all be overwritten.
        QDir(folder).removeRecursively();
        QDir().mkpath(folder);
    }

    void look(QWidget& widget, const QString& name)
    {
        // Pending layouts and repaints are done first, or the check and the picture would show an
        // earlier state.
        QCoreApplication::processEvents();
        check(widget, name);
        save(widget.grab(), name);
    }

    // A menu, or a window that `open` waits for. Of a window with tabs, each of them.
    template <typename Open> void lookInto(const QString& name, const Open& open)
    {
        // open() may only return when its window is closed. So the timer is started before it, and
        // its callback runs in the event loop of that very window. For a menu, open() returns at
        // once, and the wait at the end keeps the event loop going. The callback refers to these
        // locals, so the function must not be left while it can still fire, and the timer's end at
        // the closing brace sees to that.
        bool seen = false;
        QTimer watch;
        watch.callOnTimeout([&] {
            // An open popup goes first, so a menu or the list of a combo box is seen even above a
            // modal window.
            QWidget* window = QApplication::activePopupWidget();
            if (!window)
                window = QApplication::activeModalWidget();
            if (!window || qobject_cast<HDRProgressWindow*>(window)) // a slow machine shows that first
                return;
            // Stopped before anything is looked at: look() processes events, and the timer would
            // enter this callback again.
            watch.stop();
            seen = true;
            auto* const tabs = window->findChild<QTabWidget*>();
            for (int i = 0; tabs && i < tabs->count(); ++i) {
                // Each tab gets its own picture, named "properties 1", "properties 2" and so on.
                tabs->setCurrentIndex(i);
                look(*window, name + QString(" %1").arg(i + 1));
            }
            if (!tabs)
                look(*window, name);
            // Closing the window lets a blocked open() return.
            window->close();
        });
        watch.start(10);
        open();
        // If the window has blocked, `seen` is already true here. Otherwise there is a minute for
        // it to appear.
        if (!QTest::qWaitFor([&] { return seen; }, 60'000))
            g_Faults << name + " doesn't open";
    }

    // Goes down into submenus, each opened on its own. Every level adds " more" to the name, and
    // the running number keeps the pictures of sister menus apart.
    void lookAtMenu(QMenu& menu, const QString& name)
    {
        lookInto(name, [&] { menu.popup({0, 0}); });
        for (QAction* const action : menu.actions())
            if (action->menu())
                lookAtMenu(*action->menu(), name + " more");
    }

    // Collects many small pictures on one sheet.
    void addToSheet(QWidget& widget, const QString& name)
    {
        QCoreApplication::processEvents();
        check(widget, name);
        m_Sheet << widget.grab();
    }
    // Lays the collected pictures out in seven columns, all as wide as the widest picture, and
    // empties the collection for the next sheet.
    void saveSheet(const QString& name)
    {
        constexpr int columns = 7, gap = 8;
        // The next free y of each column, which begins one gap below the upper edge.
        QVector<int> bottoms(columns, gap);
        int width = 0;
        for (const QPixmap& picture : m_Sheet)
            width = std::max(width, picture.width() + gap);
        QVector<QPoint> places;
        for (const QPixmap& picture : m_Sheet) { // where there is most room
            // The column that ends highest, and of equal ones the leftmost. If the widest picture
            // has 200 pixels, `width` is 208, and the third column starts at 8 + 2 * 208 = 424. A
            // picture 100 high moves the bottom of its column from 8 to 116.
            const int column = int(std::min_element(bottoms.begin(), bottoms.end()) - bottoms.begin());
            places << QPoint(gap + column * width, bottoms[column]);
            bottoms[column] += picture.height() + gap;
        }
        QPixmap sheet(gap + columns * width, *std::max_element(bottoms.begin(), bottoms.end()));
        sheet.fill(styleColour("STYLE_BACKGROUND"));
        {
            // The inner block ends the painter before the sheet is saved, as a pixmap should not
            // be read while it is being painted on.
            QPainter painter(&sheet);
            for (int i = 0; i < m_Sheet.size(); ++i)
                painter.drawPixmap(places[i], m_Sheet[i]);
        }
        save(sheet, name);
        m_Sheet.clear();
    }

private:
    void check(const QWidget& widget, const QString& name) const
    {
        // Shared by all tours of the process and by all kinds of faults, so a text is reported
        // once, where it was first seen, and not again in the second style.
        static QSet<QString> known;
        const auto note = [&](const char* fault, const QString& texts) {
            // The checks return one text per line, and an empty string when they find nothing.
            for (const QString& text : texts.split('\n', Qt::SkipEmptyParts))
                if (!known.contains(text)) {
                    known << text;
                    g_Faults << fault + m_Folder + ", " + name + ": " + text;
                }
        };
        note("Cut off in ", cutTexts(widget));
        note("Not named for a screen reader in ", namelessControls(widget));
        if (shownLocale().language() == QLocale::French)
            note("No blank before a colon in ", tightColons(widget));
    }
    void save(const QPixmap& picture, const QString& name)
    {
        // The number is raised first and padded to two digits, as in "tour/de_DE_5/01 start.png",
        // so files sort in the order of the walk. The name is filled in last, so a percent sign in
        // it can't be taken for a place.
        picture.save(
            QStringLiteral("%1/%2 %3.png").arg(m_Folder).arg(++m_iCount, 2, 10, QLatin1Char('0')).arg(name));
    }

    const QString m_Folder;
    int m_iCount = 0;
    QVector<QPixmap> m_Sheet;
};

void walkThroughStacking(Tour& tour, OpenWindow& program)
{
    HDRMainWindow& window = program.window;
    program.click("showStack");
    QTest::qWait(100);
    tour.look(window, "stacking");
    program.click("editWeightMaps");
    tour.look(window, "painting");
    tour.lookInto("brushes",
                  [&] { window.findChild<QToolBar*>("paintToolBar")->findChild<QComboBox*>()->showPopup(); });
    program.click("editWeightMaps");
    for (const char* const icon : {"DepthMap", "Geometrie"})
        buttonWith(icon, window)->click();
    tour.look(window, "depth map");
    // A second click on the same buttons puts the view back for what follows.
    for (const char* const icon : {"DepthMap", "Geometrie"})
        buttonWith(icon, window)->click();

    HDROperatorDockWidget& dock = *window.m_pOperators;
    auto* const operators = dock.findChild<QListWidget*>();
    program.click("realTime"); // nobody looks at the results
    for (int row = 0; row < operators->count(); ++row) {
        operators->setCurrentRow(row);
        tour.addToSheet(dock, "stacking operator " + operators->item(row)->text());
    }
    tour.saveSheet("stacking operators");
    // The first operator is chosen while real time is still off, so its return doesn't start with
    // the last one of the list.
    operators->setCurrentRow(0);
    program.click("realTime");
    // The signal stands in for a right click, at a position in the list's own coordinates.
    tour.lookInto("stacking operator menu", [&] { emit operators->customContextMenuRequested({5, 5}); });
}

// With an operator's page shown.
void walkThroughPainters(Tour& tour, HDRMainWindow& window)
{
    emit window.findChild<OperatorLibrary*>()->operatorChosen("MP_calcPixelNegative");
    // The first function opens the painter, the second works in it once it is there.
    workIn<CGeometryPainter>(
        [&] { shownButton(window, "GeometryEdit")->click(); },
        [&](CGeometryPainter& painter) {
            for (const char* const name : {"GeometryAddNegative", "GeometryAddPositive", "GeometryShowAll"})
                shownButton(painter, name)->click();
            tour.look(painter, "shapes");
        });
    window.setStencil(0, {.dstx = 0.4});
    int width, height;
    // The call fills in width and height, which the painter needs along with the pixels.
    const quint16* const pixels = window.getResultImage(&width, &height);
    workIn<CStencilPainter>([&] { window.openForImage(pixels, width, height); },
                            [&](CStencilPainter& painter) {
                                QTest::keyClick(&painter, Qt::Key_PageDown);
                                tour.look(painter, "stencils");
                            });
}

void walkThroughAssistants(Tour& tour, HDRMainWindow& window)
{
    HDRPostProcessingDockWidget& dock = *window.m_pPostProcessing;
    const auto click = [&](const char* name) { dock.findChild<QPushButton*>(name)->click(); };
    window.m_pExternalEditors->setImportApplication("Photoshop Elements");
    click("Farbtonung1");
    click("animationDetails");
    for (const char* const mode : {"finishMode", "expertMode"}) {
        click(mode);
        QTest::qWait(100); // the layouts settle, one after the other
        // The widget inside the scroll area is taken, not the area itself, so the picture also
        // holds what would have to be scrolled to.
        tour.look(*dock.findChild<QScrollArea*>()->widget(), mode);
    }
    // Takes back the choice of "Farbtonung1" made above, before the mode is changed back as well.
    click("InfoArea_Farbtonung_Clear");
    click("finishMode");
    tour.lookInto("variants", [&] { dock.group<OptimizerGroup>().findChild<QPushButton*>("HDRBrowser")->click(); });
    for (const char* const name : {"AnimWeb", "AnimVideo"})
        tour.lookInto(name, [&] { click(name); });
    window.m_pExternalEditors->setImportApplication("none");
}

void walkThroughFinishing(Tour& tour, OpenWindow& program)
{
    HDRMainWindow& window = program.window;
    program.click("showFinish");
    QTest::qWait(500); // previews of the presets
    tour.look(window, "finishing");
    walkThroughAssistants(tour, window);

    HDRPresetGroupBox* const preset = window.m_pPresets->getPreset(0);
    tour.lookInto("copy preset", [&] { buttonWith("PresetCopy", *preset)->click(); });

    // Real time stays off while every operator of the catalogue is added, or each step would
    // calculate an ever longer chain. It is turned on again at the end.
    program.click("realTime");
    HDRPostProcessingDockWidget& dock = *window.m_pPostProcessing;
    dock.findChild<QPushButton*>("expertMode")->click();
    auto* const library = dock.findChild<OperatorLibrary*>();
    for (const OperatorDefinition& definition : OperatorCatalogue::instance().definitions()) {
        emit library->operatorChosen(definition.kernel);
        // The dock may hold pages that aren't shown at the moment. Only the visible one belongs to
        // the operator just chosen.
        for (ParameterPage* const page : dock.findChildren<ParameterPage*>())
            if (page->isVisible())
                tour.addToSheet(*page, definition.name);
    }
    tour.saveSheet("operators");
    // This operator's page is brought up for its texture button, which is looked for in the whole
    // dock.
    emit library->operatorChosen("MP_calcPixel3ddof");
    tour.lookInto("textures", [&] { buttonWith("TextureSelect", dock)->click(); });
    tour.look(window, "long chain");
    walkThroughPainters(tour, window);
    // Relies on the order of the children: the library's list comes first, the list of the chain
    // second. A new list ahead of them would shift both.
    const QList<QListWidget*> lists = dock.findChildren<QListWidget*>();
    tour.lookInto("library menu", [&] { emit lists[0]->customContextMenuRequested({5, 5}); });
    tour.lookInto("chain menu", [&] { emit lists[1]->customContextMenuRequested({5, 5}); });
    tour.lookInto("remove operator", [&] { emit lists[1]->itemDoubleClicked(lists[1]->item(0)); });
    // By now the chain has been changed a lot, so there is something that can be reset.
    tour.lookInto("reset preset", [&] { buttonWith("PresetToDefault", *preset)->click(); });
    window.m_pPresets->reloadAllPresets();
    dock.findChild<QPushButton*>("finishMode")->click();
    program.click("realTime");
}

void lookIntoRawWindow(Tour& tour, OpenWindow& program)
{
    // Queued before the click, so that the walk runs from the event loop once the window is open.
    // It uses the arguments by reference and closes the window itself.
    QTimer::singleShot(0, [&] {
        auto& raw = *program.window.findChild<CRawModule*>();
        // Waits up to a minute for the calculation. A picture taken earlier could show a
        // half-finished state, and the window is closed only after it has come to rest.
        const auto settle = [&] { EXPECT_TRUE(QTest::qWaitFor([&] { return !raw.isCalculating(); }, 60'000)); };
        settle();
        tour.look(raw, "RAW development");
        for (HDRCollapsible* const group : raw.findChildren<HDRCollapsible*>()) {
            // A group is opened and laid out before its picture is taken, or the sheet would show
            // a mere title bar.
            group->setExpanded(true);
            QCoreApplication::processEvents();
            tour.addToSheet(*group, "RAW controls");
        }
        tour.saveSheet("RAW controls");
        settle();
        raw.close();
    });
    program.click("rawAdjust");
}

void walkThroughBatches(Tour& tour, OpenWindow& program, const QString& folder)
{
    // The three actions open the same class of window, so one walk serves them all.
    for (const char* const name : {"batch", "floatBatch", "imageBrowser"})
        workIn<HDRBatchWindow>([&] { program.click(name); },
                               [&](HDRBatchWindow& batch) {
                                   batch.findChild<QLineEdit*>("source")->setText(folder);
                                   // Setting the folder starts the reading. The boxes of the
                                   // series can only be looked for when that is done.
                                   EXPECT_TRUE(QTest::qWaitFor([&] { return !batch.isBusy(); }, 60'000));
                                   tour.look(batch, name);
                                   auto* const box = batch.findChild<HDRBatchExposureWidget*>();
                                   // This leaves only the function for the current window. The
                                   // tour goes on with the next one.
                                   ASSERT_TRUE(box);
                                   QContextMenuEvent click(QContextMenuEvent::Mouse, {}, {});
                                   // The event goes straight to the box, and its menu is then
                                   // found as a child.
                                   QCoreApplication::sendEvent(box, &click);
                                   tour.look(*box->findChild<QMenu*>(), name + QString(" menu"));
                               });
    workIn<HDRBenchmarkWindow>([&] { program.click("benchmark"); },
                               [&](HDRBenchmarkWindow& benchmark) {
                                   // Six moments, from 5000 to 55000 in steps of 10000. Only the
                                   // last one stays for the picture.
                                   for (int time = 5000; time < 60'000; time += 10'000)
                                       benchmark.showFrame(time);
                                   tour.look(benchmark, "benchmark");
                               });
}

void walkThroughCropAndUndo(Tour& tour, OpenWindow& program)
{
    // Cropping the series and saving a result both lead to a crop window, and the same steps fit
    // both.
    const auto frame = [&](CCropWindow& window) {
        for (const char* const name : {"CropAspect_16_9", "CropHelplines_Drittel"})
            shownButton(window, name)->click();
        window.findChild<QLineEdit*>()->setText("Fossil");
        tour.look(window, "crop");
    };
    workIn<CCropWindow>([&] { program.click("cropSeries"); }, frame);
    workIn<CCropWindow>([&] { program.click("saveResult"); }, frame);
    tour.lookInto("saveResult", [&] { // the dialog that follows
        // Accepts the crop window, which comes first. Its timer has no delay while the watch of
        // lookInto() first fires after 10 milliseconds, so the watch finds the dialog behind it.
        QTimer::singleShot(0, [] { static_cast<QDialog*>(QApplication::activeModalWidget())->accept(); });
        program.click("saveResult");
    });

    ProgramOptions options = programOptions();
    options.undoFreeSpace = 1; // or a full drive would ask its question
    applyProgramOptions(options);
    // The second "setUndo" leaves a point over when one is deleted further down.
    for (const char* const name : {"timeline", "setUndo", "setUndo"})
        program.click(name);
    tour.look(program.window, "timeline");
    tour.lookInto("delete undo point", [&] { buttonWith("TimelineDelete", program.window)->click(); });
    // With unsaved changes going back has to ask first, and that question is what is looked at.
    program.window.noteDocumentModified();
    tour.lookInto("undo", [&] { program.click("getUndo"); });
    program.click("timeline");
}

void walkThroughWindows(Tour& tour, OpenWindow& program)
{
    HDRMainWindow& window = program.window;
    program.click("help");
    tour.look(window, "help");
    // The same two windows come again without help below, as the help can change their layout and
    // cut off other texts.
    for (const char* const name : {"properties", "rawdevelopment"})
        tour.lookInto(name + QString(" with help"), [&] { program.click(name); });
    program.click("help");
    for (const char* const name : {"properties", "rawdevelopment", "statistic", "About", "openProject",
                                   "loadPhotos", "saveDepthMap", "saveProjectAs", "newProject"})
        tour.lookInto(name, [&] { program.click(name); });
    lookIntoRawWindow(tour, program);
    // The views stay open, so each picture shows one more than the one before. All of them are
    // closed together after "all tabs".
    for (const char* const name : {"exif", "histogram", "compare"}) {
        program.click(name);
        tour.look(window, name);
    }
    for (const char* const icon :
         {"CompareBufferFlip", "CompareLuminanceSelectOnOff", "CompareLuminanceSelect1", "CompareLuminanceSelect2"})
        buttonWith(icon, window)->click();
    tour.look(window, "compare with marks");
    program.click("help");
    tour.look(window, "all tabs");
    for (const char* const name : {"exif", "histogram", "compare", "help"})
        program.click(name);
    for (const char* const name : {"panorama", "sequencePlayer"})
        tour.lookInto(name, [&] { program.click(name); });
    tour.lookInto("history", [&] { HDRHistoryView(&window).exec(); });
    for (QAction* const action : window.menuBar()->actions())
        tour.lookAtMenu(*action->menu(), "menu " + action->text());

    tour.lookInto("combine", [&] { program.click("PresetCombine"); });
    tour.lookInto("free style", [&] { program.click("StyleSheetFree"); });

    // Made by hand with an invented message, because the window of a real calculation can't be
    // held still, and errors don't come on demand.
    HDRProgressWindow progress("Lumetra");
    progress.receiveMessage({0, "fossil_01.jpg", 0}, 0.6f);
    progress.show();
    tour.look(progress, "progress");
    progress.showErrorPrompt();
    tour.look(progress, "error");
}

} // namespace

// In a program of its own, started by the test below.
TEST(WindowTour, DISABLED_InOneLanguage)
{
    // The parent test sets the variable. Without it, as when the test is run by hand, the tour is
    // German.
    const QString language = qEnvironmentVariable("LUMETRA_TOUR", "de_DE");
    const TemporaryHome home;
    // While this handler is installed, Qt's other messages are dropped. It can't capture anything,
    // as Qt wants a plain function.
    qInstallMessageHandler([](QtMsgType, const QMessageLogContext&, const QString& text) {
        if (text.startsWith("No icon"))
            g_Faults << text;
    });
    // The language has to be settled before the window is built, since texts that were already
    // read would stay as they were.
    const TranslatedProgram texts(language);
    getProgramState()->chooseLanguage(language);
    OpenWindow program({}, OpenWindow::AsInstalled);
    program.window.showNormal();
    // A fixed size, because whether a text is cut off depends on the room it gets.
    program.window.resize(1200, 800);

    const Series series = makeSeries({1024, 768, 5});
    for (const int style : {5, 4}) {
        // The theme counts styles from 0, the folders from 1: 5 becomes index 4, and 4 becomes 3.
        Theme::instance().setStyle({style - 1});
        // Language and style are both in the name, so tours that run at the same time never clear
        // each other's folder.
        Tour tour(QStringLiteral("tour/%1_%2").arg(language).arg(style));
        tour.look(program.window, "start");
        HDRWelcomeWindow::resetShowAlways();
        tour.lookInto("welcome", [&] { program.window.m_pWelcome->greet(); });
        program.load(writeSlices(home.path(), {series.scene.sharp, series.photos}));
        walkThroughFinishing(tour, program);
        walkThroughStacking(tour, program);
        walkThroughCropAndUndo(tour, program);
        walkThroughWindows(tour, program);
        walkThroughBatches(tour, program, home.path());
        // The second style begins with an empty window again, as its "start" picture needs.
        program.window.m_pDocuments->resetDocument();
    }
    // Comes last, because the shortcuts of a window can only be found after the tour has opened
    // it.
    checkShortcuts(program.window);
    if (const QString missing = texts.missing(); !missing.isEmpty())
        g_Faults << "No translation of\n" + missing;
    for (const QString& fault : g_Faults)
        ADD_FAILURE() << language.toStdString() << ": " << fault.toStdString();
    qInstallMessageHandler(nullptr);
}

// Some texts are read once, when the program starts.
TEST(WindowTour, FindsNoFaultInAnyLanguage)
{
    // All tours are started first and waited for afterwards, so they run side by side. A QProcess
    // can't be copied or moved, hence the pointers.
    std::vector<std::unique_ptr<QProcess>> tours;
    for (const char* const language : TranslatedProgram::languages) {
        auto& tour = *tours.emplace_back(std::make_unique<QProcess>());
        // The child needs the parent's environment as well, so the variable is added to a copy of
        // it.
        QProcessEnvironment environment = QProcessEnvironment::systemEnvironment();
        environment.insert("LUMETRA_TOUR", language);
        tour.setProcessEnvironment(environment);
        tour.setProcessChannelMode(QProcess::MergedChannels);
        // The same executable runs again, with the filter on the one test that is disabled in an
        // ordinary run.
        tour.start(QCoreApplication::applicationFilePath(),
                   {"--gtest_also_run_disabled_tests", "--gtest_filter=WindowTour.DISABLED_InOneLanguage"});
    }
    for (const auto& tour : tours) {
        // Up to 20 minutes for each tour, counted from the moment its turn comes in this loop. The
        // others go on meanwhile.
        const bool hasEnded = tour->waitForFinished(1'200'000); // a busy machine needs many minutes
        const QByteArray output = tour->readAll();
        // The output is cut to 3000 bytes. They begin 40 before the first failure, to include the
        // end of its file name and line. If there is no failure in it, the last 3000 are shown, as
        // a crash leaves its traces at the end.
        const qsizetype firstFault = output.indexOf(": Failure\n"); // none after a crash
        EXPECT_TRUE(hasEnded && tour->exitStatus() == QProcess::NormalExit && tour->exitCode() == 0)
            << (hasEnded ? "" : "The tour has not come to its end.\n")
            << (firstFault < 0 ? output.right(3000) : output.mid(firstFault - 40, 3000)).toStdString();
    }
}
