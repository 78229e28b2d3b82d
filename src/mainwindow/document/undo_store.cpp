/*
 * Keeps the undo levels, each a project of its own in a folder, in step with the timeline dock,
 * whose entry count serves as the number of levels. A new point is written as a draft and joins
 * the list when it is whole. Going back checks a level first and then has Documents replace the
 * open document by it. m_iCurrentLevel and m_bEdited record how the document relates to the levels
 * and follow the signals of Documents. m_iDoubtfulLevels counts the levels, from the oldest on,
 * whose photo files may be damaged.
 */
#include "mainwindow/document/undo_store.h"

#include "core/progress.h"
#include "mainwindow/actions.h"
#include "mainwindow/calculation/calculation_scope.h"
#include "mainwindow/document/documents.h"
#include "mainwindow/document/level_pictures.h"
#include "mainwindow/document/project_files.h"
#include "mainwindow/main_window.h"
#include "mainwindow/viewing/picture_display.h"
#include "mainwindow/window_layout.h"
#include "model/files/undo_folders.h"
#include "model/progress_phases.h"
#include "model/series/exposure_series.h"
#include "model/series/image_jobs.h"
#include "model/series/level_photos.h"
#include "ui/options/program_options.h"
#include "ui/windows/message_box.h"
#include "views/docks/undo_timeline.h"

#include <QAction>
#include <QDir>
#include <QScopedValueRollback>
#include <QSettings>

UndoStore::UndoStore(HDRMainWindow& window)
    : QObject(&window), m_Window(window), m_pTimeline(new HDRTimelineDockWidget(tr("Timeline Window"), &window))
{
    m_pTimeline->setObjectName("timeline_window");
    window.addDockWidget(Qt::BottomDockWidgetArea, m_pTimeline);
    // Below the picture alone: on a low screen the docks at its sides have no height to spare.
    window.setCorner(Qt::BottomLeftCorner, Qt::LeftDockWidgetArea);
    window.setCorner(Qt::BottomRightCorner, Qt::RightDockWidgetArea);

    // The window must have created its actions, its layout and its Documents before this
    // constructor runs, as they are used from here on.
    const WindowActions& actions = *window.m_pActions;
    // Levels without a document are left only when one of them has failed halfway.
    window.m_pLayout->addOptionalDock(m_pTimeline, actions.timeline,
                                      [this] { return m_Window.stage() != Stage::Start || count() > 0; });
    for (QAction* const action : {actions.setUndo, actions.getUndo})
        action->setAutoRepeat(false); // a key that is held would push out, or use up, one level after the other
    connect(actions.setUndo, &QAction::triggered, this, &UndoStore::setUndo);
    connect(actions.getUndo, &QAction::triggered, this, &UndoStore::getUndo);
    connect(m_pTimeline, &HDRTimelineDockWidget::SigClosed, this, [&] { actions.timeline->setChecked(false); });
    connect(m_pTimeline, &HDRTimelineDockWidget::loadRequested, this, &UndoStore::loadLevel);
    connect(m_pTimeline, &HDRTimelineDockWidget::entryRemoved, this, &UndoStore::levelRemoved);
    connect(window.m_pDocuments, &Documents::edited, this, [this] {
        // After an edit the document is no longer what any level holds, so no entry stays
        // highlighted.
        setCurrentLevel(-1);
        m_bEdited = true;
    });
    connect(window.m_pDocuments, &Documents::documentReset, this, [this] {
        setCurrentLevel(-1);
        m_bEdited = false;
        // loadUndoPoint sets m_bLoading while the document is exchanged. Without this test, a
        // reset during it would delete all levels, among them the one being loaded.
        if (!m_bLoading)
            clearUndo();
    });
}

int UndoStore::count() const
{
    return m_pTimeline->count();
}

// --- What the user does ---

void UndoStore::setUndo()
{
    if (g_pExposureSeries && mayUseUndo() && saveUndoPoint())
        checkUndoSpace();
}

// Uses the newest level up: it is loaded and then leaves the timeline. The present state isn't
// saved first, hence the question when there are edits since the last point. A level that fails to
// load keeps its entry.
void UndoStore::getUndo()
{
    if (count() == 0 || !mayUseUndo())
        return;
    if (g_pExposureSeries && m_bEdited &&
        !passesSafetyQuestion(&m_Window, tr("Rückgängig"),
                              tr("Die Änderungen seit dem letzten Undo-Punkt gehen verloren. Fortfahren?")))
        return;
    if (const int newest = count() - 1; newest >= 0 && loadUndoPoint(newest, false))
        m_pTimeline->removeEntry(newest);
}

void UndoStore::loadLevel(int level)
{
    // One level more than before means that loadUndoPoint has set a point for the open document
    // first.
    const int before = count();
    if (loadUndoPoint(level, true) && count() > before)
        checkUndoSpace(); // only now: it might have taken this very level
}

// --- Setting a point ---

bool UndoStore::saveUndoPoint()
{
    const CalculationScope scope(1);
    const StopOffer offer;
    registerProgressPhase(PhaseSaveProject, false);
    setProgressTitle(tr("Undo-Punkt setzen"));
    const UndoLevel draft = UndoLevel::draft();
    // The draft becomes a level under the next free number, count(). An error or a stop by the
    // user comes before that, so the folder of the draft is removed and the existing levels stay
    // as they are.
    if (!writeLevel(draft) || StopOffer::isTaken() || !draft.becomeLevel(count())) {
        removeDir(draft.folder);
        progressText(PhaseSaveProject, tr("Der Undo-Punkt konnte nicht gespeichert werden."), ProgressError);
        return false;
    }
    m_pTimeline->addUndoPoint();
    setCurrentLevel(count() - 1);
    m_bEdited = false;
    levelsChanged();
    countUse("m_iUndoSaved");
    return true;
}

bool UndoStore::writeLevel(const UndoLevel& level) const
{
    // Offers the photos of the earlier levels for sharing, the newest first. With
    // m_iDoubtfulLevels = 3, levels 0 to 2 are passed as doubtful and level 3, set later, is not.
    LevelWriter photos;
    for (int i = count() - 1; i >= 0; --i) {
        const UndoLevel earlier = UndoLevel::stored(i);
        photos.shareWith(QSettings(earlier.project(), QSettings::IniFormat), earlier.dataFolder(),
                         i < m_iDoubtfulLevels);
    }
    // The series sees the local writer just during this call. The rollback resets the pointer on
    // every way out, before photos is destroyed, so it never dangles.
    const QScopedValueRollback<const LevelWriter*> asLevel(g_pExposureSeries->m_pLevelWriter, &photos);
    // The seal comes last: a level gets it after its project and both pictures were written.
    return QDir().mkpath(level.folder) && writeProject(level.project()) &&
           writeLevelPictures(level, m_Window.m_pDisplay->picture().toImage()) &&
           level.seal(QDateTime::currentDateTime());
}

// --- Going back ---

bool UndoStore::loadUndoPoint(int level, bool keepsDocument)
{
    // The bool counts as 0 or 1: saving the open document first takes one more phase of the
    // progress.
    const bool savesFirst = keepsDocument && g_pExposureSeries && !holdsDocument();
    const CalculationScope scope(1 + savesFirst + CalculationScope::stackPhases + CalculationScope::chainPhases);
    registerProgressPhase(PhaseLoadProject, false);
    setProgressTitle(tr("Undo-Punkt laden"));
    const auto fail = [&](const QString& reason) {
        m_iDoubtfulLevels = count(); // any of them may share the damaged file
        progressText(PhaseLoadProject,
                     tr("Der Undo-Punkt %1 (%2) konnte nicht geladen werden.")
                             .arg(level + 1)
                             .arg(m_pTimeline->titleOf(level)) +
                         ' ' + reason,
                     ProgressError);
        return false;
    };

    const UndoLevel stored = UndoLevel::stored(level);
    if (!stored.hasItsSettings())
        return fail(LevelReader::tr("Eine seiner Dateien ist beschädigt."));
    QSettings settings(stored.project(), QSettings::IniFormat);
    LevelReader photos;
    // Done while the document is still open, so that an obstacle found here costs the user
    // nothing.
    if (const QString obstacle = photos.prepare(settings, stored.dataFolder(), g_pExposureSeries);
        !obstacle.isEmpty())
        return fail(obstacle);
    // The new point goes to the end of the list, so the number in level still means the same
    // entry. If it can't be saved, the document stays open instead of being lost.
    if (savesFirst && !saveUndoPoint())
        return false;

    const QScopedValueRollback loading(m_bLoading, true);
    if (!m_Window.m_pDocuments->goBackTo(settings, stored.dataFolder(), photos)) {
        m_Window.m_pActions->timeline->setChecked(true); // the levels are all that is left
        updateActions();
        return fail({});
    }
    setCurrentLevel(level);
    m_bEdited = false;
    countUse("m_iUndoLoaded");
    return true;
}

// --- Keeping the store in order ---

void UndoStore::setCurrentLevel(int level)
{
    m_iCurrentLevel = level;
    m_pTimeline->highlightEntry(level);
}

void UndoStore::levelRemoved(int level)
{
    // Later levels move down by one. With level 3 current, removing 1 makes it 2, removing 3 makes
    // it -1, and removing 5 changes nothing. A current -1 stays -1.
    setCurrentLevel(level == m_iCurrentLevel ? -1 : m_iCurrentLevel - (level < m_iCurrentLevel));
    // Doubtful levels are the first ones: of 2, removing level 0 leaves 1, while removing level 4
    // leaves both.
    m_iDoubtfulLevels -= level < m_iDoubtfulLevels;
    levelsChanged();
}

void UndoStore::levelsChanged()
{
    updateActions();
    if (g_pExposureSeries && MP_UI_GetUndoSave()) // the project holds them, but the document is what it was
        m_Window.m_pDocuments->showModified(true);
}

void UndoStore::updateActions()
{
    m_Window.m_pActions->getUndo->setEnabled(count() > 0);
    m_Window.m_pLayout->updateOptionalDocks();
}

// Works in two passes. Levels above the number in the options go without a question; levels that
// would go for the sake of free space need the user's consent.
void UndoStore::checkUndoSpace()
{
    const int most = programOptions().getUndoAmount();
    const auto drop = [&](double minFreeGB, int expected) {
        const CalculationScope scope(1);
        registerProgressPhase(PhaseDropUndo, false);
        setProgressTitle(tr("Undo-Daten bereinigen"));
        m_pTimeline->dropOldestEntries(most, minFreeGB, expected);
    };
    if (const int surplus = m_pTimeline->entriesToDrop(most, 0); surplus > 0)
        drop(0, surplus);

    const int toKeep = programOptions().undoFreeSpace;
    // The limit is raised to at least the present count, so that number plays no part here and
    // space alone decides.
    if (const int forSpace = m_pTimeline->entriesToDrop(std::max(most, count()), toKeep);
        forSpace > 0 && isConfirmed(&m_Window, tr("Undo-Daten bereinigen"),
                                    tr("Auf dem Laufwerk sind weniger als %1 GB frei. Sollen die ältesten "
                                       "Undo-Punkte gelöscht werden?")
                                        .arg(toKeep)))
        drop(toKeep, forSpace);
}

void UndoStore::clearUndo()
{
    removeUndoFolders();
    m_pTimeline->clear();
    m_iDoubtfulLevels = 0;
    updateActions();
}

// --- Levels in projects: copying to another drive takes its time ---

bool UndoStore::copyIntoProject(const QString& dataFolder) const
{
    // True also when the option is off, as there was nothing to copy. The count is read before the
    // work starts, so the job itself doesn't ask the timeline.
    bool areCopied = true;
    if (MP_UI_GetUndoSave())
        runAside([&, levels = count()] { areCopied = copyLevelsInto(dataFolder, levels); });
    return areCopied;
}

// Takes over the levels of a project and gives each an entry; the flag is true for the last of
// them alone. The caller gets the number of levels that were skipped.
int UndoStore::takeFromProject(const QString& dataFolder)
{
    TakenLevels levels;
    runAside([&] { levels = takeLevelsFrom(dataFolder); });
    for (int level = 0; level < levels.taken; ++level)
        m_pTimeline->addUndoPoint(level == levels.taken - 1);
    // Every level taken counts as doubtful: after taking 4, levels 0 to 3. The number is set and
    // not added, which presumes a timeline that was empty before.
    m_iDoubtfulLevels = levels.taken;
    updateActions();
    return levels.skipped;
}
