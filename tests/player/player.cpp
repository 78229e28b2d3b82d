/*
 * Drives the program from a timer in its own event loop, with one seeded random generator behind
 * the choices. Each turn first schedules the next, then either carries out one planned movement or
 * picks something new to do. An action mostly just fills m_Planned, so that the program handles
 * its events between a press, the moves and the release. What stands open decides first: a menu or
 * file dialog is answered before a free choice is made. Checks run only in a quiet main window,
 * and a second thread aborts the program when turns cease.
 */
#include "player/player.h"

#include "mainwindow/actions.h"
#include "mainwindow/main_window.h"
#include "model/files/image_writer.h"
#include "model/photo_files.h"
#include "support/focus_slices.h"
#include "views/preview/image_preview.h"

#include <atomic>
#include <csignal>
#include <QAbstractButton>
#include <QAction>
#include <QApplication>
#include <QDateTime>
#include <QDir>
#include <QDirIterator>
#include <QDockWidget>
#include <QFileDialog>
#include <QLabel>
#include <QLineEdit>
#include <QMenuBar>
#include <QMessageBox>
#include <QScopedValueRollback>
#include <QScrollArea>
#include <QTest>
#include <QThread>
#include <QTimer>
#include <QWindow>
#include <thread>

namespace {

qint64 now()
{
    return QDateTime::currentSecsSinceEpoch();
}

// Null until the main window is there and visible, and again once it is hidden. takeTurn() tests
// for that, and the actions it starts use the result without a test of their own.
HDRMainWindow* mainWindow()
{
    auto* const window = dynamic_cast<HDRMainWindow*>(g_pMainWindow);
    return window && window->isVisible() ? window : nullptr;
}

// Loop level 1 is the outermost event loop. A dialog that runs its own loop raises the level, so
// nothing counts as quiet behind it. Needs a main window.
bool isQuiet()
{
    return !mainWindow()->isBusy() && !QApplication::activePopupWidget() &&
           QThread::currentThread()->loopLevel() == 1;
}

// The progress window takes the keyboard only when it has an error to be read.
bool isAnswerAwaited()
{
    const QWidget* const window = QApplication::activeModalWidget();
    return window && !(window->windowFlags() & Qt::WindowDoesNotAcceptFocus);
}

// --- A program that no longer answers ---

std::atomic<qint64> lastTurn;

// An abort shows where it stands.
void watchOver(pthread_t program)
{
    // The clock is looked at every 5 seconds, so the report comes up to about 5 seconds after the
    // limit has passed.
    constexpr int patience = 400; // seconds. With the sanitizers, on a busy machine, much takes its time
    while (now() - lastTurn < patience)
        std::this_thread::sleep_for(std::chrono::seconds(5));
    std::printf("FAULT: The user can't do anything any more\n");
    std::fflush(stdout);
    // Sent to the program's thread and not raised here, so that the abort happens in the thread
    // that hangs and its stack is the one to be seen.
    pthread_kill(program, SIGABRT);
}

// --- Photos ---

// Series of different size and kind, and a file that is no picture. They are small: a turn should take but a
// moment.
void writePhotos(const QString& folder)
{
    QDir().mkpath(folder);
    // Numbers the slices of a series from 0, as in fossil_0.tiff to fossil_3.tiff. somePhotos()
    // finds a series again by the start of these names.
    const auto write = [&](const char* name, const FocusSlices& slices, const QString& extension, auto writeOne) {
        for (int i = 0; i < int(slices.photos.size()); ++i)
            writeOne(QStringLiteral("%1/%2_%3.%4").arg(folder, name).arg(i).arg(extension),
                     slices.photos[size_t(i)]);
    };
    write("fossil", focusSlices(4, 400, 320), "tiff", [](const QString& path, const Picture& photo) {
        writePicture(path, pictureFormats()[2], toBitmap(photo));
    });
    write("leaf", focusSlices(3, 300, 390), "jpg",
          [](const QString& path, const Picture& photo) { writeJpeg(path, photo); });
    write("shell", focusSlices(3, 390, 330), "dng", writeRaw);
    // It has the extension of a picture, so it passes the filters for files, and the program has
    // to cope when it is opened.
    QFile notes(folder + "/notes.tif");
    notes.open(QFile::WriteOnly);
    notes.write("Not a picture");
}

// --- Widgets ---

QString describe(const QWidget& widget)
{
    QString text = widget.metaObject()->className();
    if (!widget.objectName().isEmpty())
        text += " " + widget.objectName();
    // A property that a widget doesn't have gives an empty string and is passed over, so one loop
    // serves all kinds of widgets.
    for (const char* const property : {"text", "title", "windowTitle"})
        if (const QString value = widget.property(property).toString(); !value.isEmpty())
            text += " \"" + value.left(40).simplified() + '"';
    return widget.isWindow() ? text : text + " in " + widget.window()->metaObject()->className();
}

// Whoever changes a path by chance might reach files outside the player's folder.
bool isPath(const QWidget* widget)
{
    // The cast gives null for null and for other widgets, so callers may pass focusWidget() as it
    // is.
    const auto* const line = qobject_cast<const QLineEdit*>(widget);
    return line && line->text().contains('/');
}

// Goes from the widget outwards through all its parents, so that areas that lie within others are
// each scrolled.
void scrollTo(QWidget& widget)
{
    for (QWidget* parent = widget.parentWidget(); parent; parent = parent->parentWidget())
        if (auto* const area = qobject_cast<QScrollArea*>(parent))
            area->ensureWidgetVisible(&widget);
}

} // namespace

// --- Taking turns ---

const std::vector<Player::Action> Player::actions = {
    {300, "click", &Player::click},
    {60, "double click", &Player::doubleClick},
    {50, "right click", &Player::clickRight},
    {90, "drag", &Player::drag},
    {50, "wheel", &Player::turnWheel},
    {50, "hover", &Player::hover},
    {60, "key", &Player::pressSomeKey},
    {30, "type", &Player::typeSomething},
    {50, "shortcut", &Player::useShortcut},
    {90, "menu", &Player::openMenu},
    {8, "resize", &Player::resizeWindow},
    {20, "close", &Player::closeWindow},
    {10, "switch", &Player::switchWindow},
    {5, "hand over", &Player::handOverPhotos},
    {60, "paint", &Player::paint},
};

// The weights add up to 10, so the shown picture is tested in 4 of 10 cases and each of the others
// in 2.
const std::vector<Player::Action> Player::checks = {
    {4, "is the shown picture fresh?", &Player::checkShownPicture},
    {2, "is the saved file the picture?", &Player::checkSavedFile},
    {2, "does an undo point come back?", &Player::checkUndoPoint},
    {2, "set an undo point", &Player::setUndoPoint},
};

// Has to be called in the thread that runs the event loop: that thread is the one watched, and the
// timers belong to it. The same seed gives the same dice, but the timing of the program still has
// a say in what they are used for.
Player::Player(const QString& folder, unsigned seed, int seconds)
    : QObject(qApp), m_Folder(folder), m_Dice(seed), m_End(now() + seconds)
{
    // An existing folder is kept as it is, so a second run in the same place spares the work of
    // writing the photos.
    if (!QFileInfo::exists(folder + "/photos"))
        writePhotos(folder + "/photos");
    // Set before the watcher starts. From its initial 0 the first look would find far more than
    // the allowed seconds gone by, and abort at once.
    lastTurn = now();
    std::thread(watchOver, pthread_self()).detach();
    connect(qApp, &QCoreApplication::aboutToQuit, this, [] {
        for (QWidget* const widget : QApplication::allWidgets())
            if (qobject_cast<QDockWidget*>(widget))
                QTest::mouseRelease(widget, Qt::LeftButton); // Qt leaks what it knows of a dock that is still held
    });
    // The first turn waits until the event loop runs, as isQuiet() and the movements need it.
    QTimer::singleShot(0, this, [this] { takeTurn(); });
}

void Player::tell(const QString& text) const
{
    // Flushed at each line, so that the last thing the user did can be read even after a crash or
    // an abort.
    std::printf("Turn %d: %s\n", m_iTurn, qUtf8Printable(text));
    std::fflush(stdout);
}

void Player::takeTurn()
{
    // Before anything else: what the user does may open a window, and come back only when that is closed.
    QTimer::singleShot(roll(roll(20) ? 10 : 400), this, [this] { takeTurn(); });
    // Input that is held back also holds back the player. While check() is watching, turns go on
    // only for a window that wants an answer, else the check might wait for ever behind a
    // question.
    if (!mainWindow() || isInputHeldBack() || (m_bWatching && !isAnswerAwaited()))
        return;
    // Comes after the return above on purpose: turns that can't do anything don't count as a sign
    // of life, so a program that blocks input for too long is reported too.
    lastTurn = now();
    if (!m_pChecks)
        m_pChecks = std::make_unique<Checks>(*mainWindow(), m_Folder);
    if (!m_Planned.empty()) {
        // Copied and taken off the list before it is called. The movement may open a window with
        // its own event loop, in which further turns run and must find the next movement, not this
        // one again.
        const Movement next = m_Planned.front();
        m_Planned.pop_front();
        return next();
    }

    // Counts decisions, not movements: a click with its move, press and release is one turn in the
    // log.
    ++m_iTurn;
    // Once the time is up, this comes before everything else, so open menus and dialogs are then
    // left to endProgram(). Movements already planned are still carried out first.
    if (now() >= m_End)
        endProgram();
    else if (auto* const menu = qobject_cast<QMenu*>(QApplication::activePopupWidget()))
        chooseFrom(*menu);
    else if (auto* const dialog = qobject_cast<QFileDialog*>(QApplication::activeModalWidget()))
        answer(*dialog);
    else if (hasSeenEnough())
        leaveWindow();
    else if (mainWindow()->stage() == Stage::Start && isQuiet() && roll(4) == 0)
        handOverPhotos();
    else if (mainWindow()->stage() != Stage::Start && isQuiet() && roll(20) == 0)
        check();
    else
        choose(actions);
}

// An edit is calculated a moment later, and a number that was typed counts when the keyboard leaves its field.
void Player::check()
{
    // Stays set until the function returns, so it covers the waiting as well as the check itself.
    // Turns that come due within them do nothing but answer modal windows.
    const QScopedValueRollback handsOff(m_bWatching, true);
    if (QWidget* const field = QApplication::focusWidget())
        field->clearFocus();
    QTest::qWait(200);
    // Asked again, because a late calculation may have started or a question been answered while
    // waiting.
    if (mainWindow()->stage() != Stage::Start && isQuiet())
        choose(checks);
}

void Player::choose(const std::vector<Action>& from)
{
    int sum = 0;
    for (const Action& action : from)
        sum += action.weight;
    // Picks in proportion to weight. In checks, with a sum of 10, a roll of 5 becomes 1 after the
    // first weight of 4 and -1 after the next of 2, so the second entry is taken.
    int place = roll(sum);
    for (const Action& action : from)
        if ((place -= action.weight) < 0) {
            // Tells the two tables apart by address. The actions write their own line, with the
            // widget they have chosen; the checks have none.
            if (&from == &checks)
                tell(action.name);
            return (this->*action.act)();
        }
}

// --- Where to act ---

QWidget* Player::someWindow()
{
    // A popup or a modal window keeps input from the rest, so acting elsewhere would mostly be
    // lost. The popup is asked for first, since it can stand open above a modal window.
    if (QWidget* const popup = QApplication::activePopupWidget())
        return popup;
    if (QWidget* const modal = QApplication::activeModalWidget())
        return modal;
    QWidgetList windows;
    for (QWidget* const window : QApplication::topLevelWidgets())
        if (window->isVisible() && window->windowType() != Qt::ToolTip && window->windowType() != Qt::SplashScreen)
            windows << window;
    // Two times in three the main window; else any visible one, which may be the main window
    // again. The list holds at least that one, so oneOf() has something to choose from.
    return roll(3) ? mainWindow() : oneOf(windows);
}

// Mostly it is the control that was tried least. Else each kind of widget is as likely as the next, whether
// there is one or a hundred of it.
Target Player::somewhereIn(QWidget& window)
{
    QWidgetList controls;
    std::map<QString, QWidgetList> kinds;
    // The search goes through all descendants, including those in windows of their own. Comparing
    // window() leaves these out, as a place has to belong to the window asked for.
    for (QWidget* const widget : window.findChildren<QWidget*>())
        if (widget->isVisible() && widget->window() == &window) {
            kinds[widget->metaObject()->className()] << widget;
            // Buttons are named apart because some, like those of tool bars, may refuse the
            // keyboard and still take clicks.
            if (widget->isEnabled() && (widget->focusPolicy() || qobject_cast<QAbstractButton*>(widget)))
                controls << widget;
        }
    if (kinds.empty())
        return {&window, window.rect().center()};
    // With controls at hand, two times in three the least tried one. Else a kind comes first and
    // then one of it: with 100 labels and 1 slider, the slider has a chance of one in two.
    QWidget* const widget = !controls.isEmpty() && roll(3)
                                ? leastTried(controls)
                                : oneOf(std::next(kinds.begin(), roll(int(kinds.size())))->second);
    // Has to come before the visible region is read, which is empty for a widget that is scrolled
    // out of sight.
    scrollTo(*widget);
    const QRect part = widget->visibleRegion().boundingRect();
    if (part.isEmpty()) // another lies over it
        return {&window, window.rect().center()};
    // roll() stays below width and height, so the point lies within the rectangle. The empty one
    // was dealt with above, which also keeps roll() from dividing by 0.
    return {widget, part.topLeft() + QPoint(roll(part.width()), roll(part.height()))};
}

// --- What a user does in any window ---

static constexpr Qt::KeyboardModifiers modifiers[] = {Qt::NoModifier,    Qt::NoModifier,      Qt::NoModifier,
                                                      Qt::ShiftModifier, Qt::ControlModifier, Qt::AltModifier};

void Player::click()
{
    const Target target = somewhere();
    // Four in five clicks go without a modifier. For the rest, half of the table is NoModifier
    // too, so about one click in ten has a key held.
    const Qt::KeyboardModifiers keys = roll(5) ? Qt::NoModifier : oneOf(modifiers);
    tell("click on " + describe(*target.widget));
    // Replaces the plan, which is empty whenever a new action is chosen. The place is fixed now,
    // but the window there is looked up only when each movement is made.
    m_Planned = {moveTo(target), press(target, Qt::LeftButton, keys), release(target, Qt::LeftButton, keys)};
}

void Player::doubleClick()
{
    const Target target = somewhere();
    tell("double click on " + describe(*target.widget));
    m_Planned = {moveTo(target), clickTwice(target)};
}

void Player::clickRight()
{
    const Target target = somewhere();
    tell("right click on " + describe(*target.widget));
    m_Planned = {moveTo(target), press(target, Qt::RightButton), release(target, Qt::RightButton)};
}

void Player::drag()
{
    QWidget* const window = someWindow();
    Target target = somewhereIn(*window);
    const Qt::MouseButton button = roll(6) ? Qt::LeftButton : Qt::RightButton;
    const Qt::KeyboardModifiers keys = oneOf(modifiers);
    tell("drag from " + describe(*target.widget));
    m_Planned = {moveTo(target), press(target, button, keys)};
    // One drag in four jumps between places anywhere in the window. The others creep from the
    // start by up to 40 pixels sideways and 20 up or down at each step, and may well leave the
    // widget.
    const bool isFar = roll(4) == 0;
    for (int i = roll(6) + 1; i > 0; --i) {
        if (isFar)
            target = somewhereIn(*window);
        else
            target.place += QPoint(roll(81) - 40, roll(41) - 20);
        m_Planned.push_back(moveTo(target));
    }
    // Released with the same button and at the last place reached. Without it the button would
    // stay down for whatever the program does next.
    m_Planned.push_back(release(target, button, keys));
}

// With the brush for the photos' weights, which is taken up when it isn't yet.
void Player::paint()
{
    HDRMainWindow& window = *mainWindow();
    QWidget* const picture = window.m_pPreview->label();
    const QRect part = picture->visibleRegion().boundingRect();
    // Painting needs the right stage, a program at rest and some of the picture in sight. Where
    // one is missing, the turn becomes a click, so it isn't wasted.
    if (window.stage() != Stage::Stacking || !isQuiet() || part.isEmpty())
        return click();
    QAction* const brush = window.m_pActions->editWeightMaps;
    // Taking the brush uses up the turn. The stroke comes when paint is chosen again and finds the
    // brush checked.
    if (!brush->isChecked()) {
        tell("take the brush");
        return brush->trigger();
    }
    tell("paint");
    const auto place = [&] {
        return Target{picture, part.topLeft() + QPoint(roll(part.width()), roll(part.height()))};
    };
    m_Planned = {press(place(), Qt::LeftButton)};
    for (int i = roll(5); i >= 0; --i)
        m_Planned.push_back(moveTo(place()));
    m_Planned.push_back(release(place(), Qt::LeftButton));
}

void Player::turnWheel()
{
    const Target target = somewhere();
    // Qt gives 120 for one notch of a common wheel. The direction holds for all of the one to five
    // turns, while each may have another modifier.
    const int angle = roll(2) ? 120 : -120;
    tell("wheel over " + describe(*target.widget));
    for (int i = roll(4); i >= 0; --i)
        m_Planned.push_back(turnWheelAt(target, angle, oneOf(modifiers)));
}

void Player::hover()
{
    const Target target = somewhere();
    tell("hover over " + describe(*target.widget));
    m_Planned = {moveTo(target)};
}

void Player::pressSomeKey()
{
    static constexpr Qt::Key keys[] = {Qt::Key_Escape, Qt::Key_Return,   Qt::Key_Tab,   Qt::Key_Space,
                                       Qt::Key_Left,   Qt::Key_Right,    Qt::Key_Up,    Qt::Key_Down,
                                       Qt::Key_PageUp, Qt::Key_PageDown, Qt::Key_Home,  Qt::Key_End,
                                       Qt::Key_Delete, Qt::Key_Plus,     Qt::Key_Minus, Qt::Key_Backspace,
                                       Qt::Key_A,      Qt::Key_M,        Qt::Key_Z,     Qt::Key_1};
    const int key = oneOf(keys);
    const Qt::KeyboardModifiers with = oneOf(modifiers);
    // Return and Escape leave the text of a path alone, so these two are let through.
    if (isPath(QApplication::focusWidget()) && key != Qt::Key_Return && key != Qt::Key_Escape)
        return;
    tell("key " + QKeySequence(key | int(with)).toString());
    m_Planned = {pressKey(key, with)};
}

void Player::typeSomething()
{
    QWidget* const focus = QApplication::focusWidget();
    if (isPath(focus))
        return;
    static const std::string texts[] = {"0", "-7", "55", "1e9", "fossil", "Leaf 2", "%1 & <b>", "", "(.*)"};
    const std::string text = oneOf(texts);
    tell(QStringLiteral("type \"%1\" into %2").arg(text.c_str(), focus ? describe(*focus) : "nothing"));
    // Selects what the field holds, so that the characters replace it and aren't added to it.
    m_Planned = {pressKey(Qt::Key_A, Qt::ControlModifier)};
    for (const char character : text)
        m_Planned.push_back(typeCharacter(character));
    // Half of the time the text stays without Return, and so counts only when something else makes
    // the field take it.
    if (roll(2))
        m_Planned.push_back(pressKey(Qt::Key_Return));
}

void Player::useShortcut()
{
    QList<QKeySequence> shortcuts;
    // Looks at the actions that belong to the chosen window, so a dialog offers its own and not
    // those of the main window.
    for (const QAction* const action : someWindow()->findChildren<QAction*>())
        if (!action->shortcut().isEmpty())
            shortcuts << action->shortcut();
    if (shortcuts.isEmpty() || isPath(QApplication::focusWidget()))
        return;
    const QKeySequence shortcut = oneOf(shortcuts);
    tell("shortcut " + shortcut.toString());
    // Only the first combination is pressed; for a shortcut that consists of several, that is just
    // its beginning.
    m_Planned = {pressKey(shortcut[0].key(), shortcut[0].keyboardModifiers())};
}

void Player::openMenu()
{
    QMenuBar* const bar = mainWindow()->menuBar();
    QList<QAction*> titles;
    // The title is put in once for each entry of its menu: one with 10 entries is five times as
    // likely as one with 2. Every title needs a menu for this.
    for (QAction* const title : bar->actions()) // one with many entries is opened more often
        titles += QList<QAction*>(title->menu()->actions().size(), title);
    QAction* const title = oneOf(titles);
    tell("menu " + title->text());
    const Target target{bar, bar->actionGeometry(title).center()};
    // Only opens the menu. The next new turn finds it as the active popup and goes on in
    // chooseFrom(), which also handles a submenu in the same way.
    m_Planned = {press(target, Qt::LeftButton), release(target, Qt::LeftButton)};
}

void Player::chooseFrom(QMenu& menu)
{
    QList<QAction*> entries;
    for (QAction* const entry : menu.actions())
        if (entry->isVisible() && entry->isEnabled() && !entry->isSeparator())
            entries << entry;
    if (entries.isEmpty() || roll(6) == 0) {
        tell("leave the menu");
        m_Planned = {pressKey(Qt::Key_Escape)};
        return;
    }
    // The count of tries is kept in the action itself, so entries rarely reached catch up whenever
    // their menu is opened again.
    QAction* const entry = leastTried(entries);
    tell("choose " + entry->text());
    const Target target{&menu, menu.actionGeometry(entry).center()};
    m_Planned = {moveTo(target), press(target, Qt::LeftButton), release(target, Qt::LeftButton)};
}

// Never a file outside the player's folder.
void Player::answer(QFileDialog& dialog)
{
    // QFileDialog makes accept() protected. The call through the base class is still virtual, so
    // the dialog's own version runs.
    auto& base = static_cast<QDialog&>(dialog); // where these are public
    // The name that Qt's own dialog gives its field. A dialog without it can't be filled in, and
    // is cancelled.
    auto* const name = dialog.findChild<QLineEdit*>("fileNameEdit");
    if (!name || roll(4) == 0) {
        tell("cancel " + describe(dialog));
        return base.reject();
    }
    const QString results = m_Folder + "/results";
    QDir().mkpath(results);
    QStringList chosen;
    if (dialog.fileMode() == QFileDialog::Directory)
        chosen << oneOf(QStringList{results, m_Folder + "/photos"});
    else if (dialog.acceptMode() == QFileDialog::AcceptSave)
        chosen << results + oneOf(QStringList{"/first", "/second", "/Größe & Licht"});
    else {
        const QString filter = dialog.selectedNameFilter();
        // Cuts the patterns out of the chosen filter: "Pictures (*.tif *.jpg)" becomes "*.tif
        // *.jpg)", loses its last character and gives the two patterns *.tif and *.jpg.
        const QStringList patterns = filter.mid(filter.lastIndexOf('(') + 1).chopped(1).split(' ');
        QStringList files;
        for (QDirIterator each(m_Folder, patterns, QDir::Files, QDirIterator::Subdirectories); each.hasNext();)
            files << each.next();
        if (dialog.fileMode() == QFileDialog::ExistingFiles && roll(4))
            chosen = somePhotos();
        else if (!files.isEmpty())
            chosen << oneOf(files);
    }
    // Happens when no file matches the filter or somePhotos() comes back empty.
    if (chosen.isEmpty())
        return base.reject();
    tell("answer " + describe(dialog) + " with " + chosen.join(' '));
    // Several files go into the one field, each in quotation marks with a space between, which is
    // how Qt's dialog takes them apart again.
    name->setText(chosen.size() == 1 ? chosen[0] : '"' + chosen.join("\" \"") + '"');
    base.accept();
}

// --- What a user does with windows and files ---

void Player::resizeWindow()
{
    QWidget* const window = someWindow();
    // From 400 x 300 up to 1599 x 999, so a window may be asked to become smaller than its
    // contents allow.
    const QSize size(400 + roll(1200), 300 + roll(700));
    tell(QStringLiteral("resize %1 to %2 x %3").arg(describe(*window)).arg(size.width()).arg(size.height()));
    window->resize(size);
}

void Player::closeWindow()
{
    QWidget* const window = someWindow();
    // The main window is spared 19 times in 20, as closing it may end the session early.
    if (window == mainWindow() && roll(20))
        return;
    tell("close " + describe(*window));
    window->windowHandle()->close();
}

// Of a window that blocks the others. It takes longer where there is more to try.
bool Player::hasSeenEnough()
{
    QWidget* const window = QApplication::activeModalWidget();
    // Has to be called once a turn, since it counts. Another window starts again at 0, and a
    // window that was destroyed can't be mistaken for a new one, as the QPointer has become null.
    m_iTurnsInside = window && window == m_pEntered ? m_iTurnsInside + 1 : 0;
    m_pEntered = window;
    // A window with 20 widgets rolls below 110: after 11 turns inside the chance to leave is one
    // in ten, and after 110 it is certain. On the first turn it is nil.
    return window && roll(10 + 5 * int(window->findChildren<QWidget*>().size())) < m_iTurnsInside;
}

void Player::leaveWindow()
{
    QWidget* const window = QApplication::activeModalWidget();
    // Return two times in three, which is left to the window to understand; else it is closed as
    // with its frame.
    const bool agrees = roll(3);
    tell((agrees ? "agree to " : "leave ") + describe(*window));
    if (agrees)
        m_Planned = {pressKey(Qt::Key_Return)};
    else
        window->windowHandle()->close();
}

void Player::switchWindow()
{
    QWidget* const window = someWindow();
    tell("switch to " + describe(*window));
    window->raise();
    window->activateWindow();
}

QStringList Player::somePhotos()
{
    const QString series = oneOf(QStringList{"fossil", "leaf", "shell"});
    QStringList chosen;
    // Each photo of the chosen series comes along 11 times in 12, so there are often gaps. Each
    // other file joins once in 30, which mixes sizes and brings in the file that is no picture.
    // The list can also be empty.
    for (const QFileInfo& file : QDir(m_Folder + "/photos").entryInfoList(QDir::Files))
        if (file.fileName().startsWith(series) ? roll(12) : !roll(30))
            chosen << file.filePath();
    return chosen;
}

// As a second start does it, at any time.
void Player::handOverPhotos()
{
    const QStringList photos = somePhotos();
    tell("hand over " + photos.join(' '));
    // The preview size is changed only before there is a series and while nothing runs, so no
    // calculation meets it halfway.
    if (!g_pExposureSeries && isQuiet()) {
        ProgramOptions options = programOptions();
        options.previewSize = 0.1; // smaller than the photos
        applyProgramOptions(options);
    }
    mainWindow()->receiveMessage(photos.join('\n'));
}

void Player::endProgram()
{
    // The count starts at 400, so the 401st call gives up. Planned movements don't come here and
    // cost nothing, only new decisions do.
    if (--m_iTurnsToEnd < 0)
        reportFault("The program can't be ended: " + describe(*someWindow()) + " is in the way");
    QWidget* const window = someWindow();
    tell("away with " + describe(*window));
    const auto* const box = qobject_cast<QMessageBox*>(window);
    // Any button will do, even one that cancels the closing: the next turns try again until the
    // count runs out.
    if (box)
        box->buttons().at(roll(int(box->buttons().size())))->click();
    else if (QApplication::activePopupWidget())
        m_Planned = {pressKey(Qt::Key_Escape)};
    else if (roll(3) == 0)
        click(); // some windows have to be told that they were read
    else
        window->windowHandle()->close();
}
