/*
 * Opens, saves, restores and closes the window's document, whose series is owned by m_pSeries.
 * Closing, opening and going back to an undo level all pass through resetDocument, which detaches
 * the series from the docks before deleting it; createSeries then makes a new one and readProject
 * fills it. Saving to a project ends in saveAs, which notes the version of the written file, so
 * that the next save notices if someone else has replaced it. A recovery project goes along with
 * the document and is deleted when that is saved or reset.
 */
#include "mainwindow/document/documents.h"

#include "core/heap.h"
#include "core/ini_file.h"
#include "core/progress.h"
#include "core/settings.h"
#include "mainwindow/actions.h"
#include "mainwindow/calculation/calculation.h"
#include "mainwindow/dialog_folder.h"
#include "mainwindow/document/project_files.h"
#include "mainwindow/document/recovery.h"
#include "mainwindow/document/undo_store.h"
#include "mainwindow/editing/retouching.h"
#include "mainwindow/editing/weight_painting.h"
#include "mainwindow/input/incoming_files.h"
#include "mainwindow/main_window.h"
#include "mainwindow/output/external_editors.h"
#include "mainwindow/viewing/picture_display.h"
#include "model/progress_phases.h"
#include "model/series/exposure_series.h"
#include "model/series/level_photos.h"
#include "postprocessing/dock/post_processing_dock.h"
#include "postprocessing/presets/presets_dock.h"
#include "postprocessing/stacking/fusion_dock.h"
#include "ui/options/program_options.h"
#include "ui/program_state.h"
#include "ui/program_version.h"
#include "ui/system_reason.h"
#include "ui/user_paths.h"
#include "ui/windows/file_dialog.h"
#include "ui/windows/message_box.h"
#include "views/photos/exposure_dock.h"
#include "views/preview/image_preview.h"

#include <cerrno>
#include <optional>
#include <QAction>
#include <QApplication>
#include <QEventLoop>
#include <QPushButton>
#include <QScopedValueRollback>
#include <QScopeGuard>
#include <QSignalBlocker>
#include <QTimer>
#include <utility>

static constexpr char folderKey[] = "lastProjectPath";

static QString projectFilter()
{
    return Documents::tr("Projekte") + " (*." + projectSuffix + ")";
}

// Nothing: the user has cancelled, or closed the box.
static std::optional<bool> askYesOrNo(QWidget* parent, const QString& title, const QString& question,
                                      bool proposesYes = true)
{
    HDRMessageBox box(parent, QMessageBox::Question, title, question, Documents::tr("Ja"), Documents::tr("Nein"));
    QPushButton* const cancel = box.addButton(Documents::tr("Abbrechen"), QMessageBox::RejectRole);
    if (proposesYes)
        box.setDefaultToYes();
    box.exec();
    if (!box.clickedButton() || box.clickedButton() == cancel)
        return {};
    return box.isYesClicked();
}

Documents::Documents(HDRMainWindow& window) : QObject(&window), m_Window(window)
{
    // The window must have made its actions before this object.
    const WindowActions& actions = *window.m_pActions;
    connect(actions.newProject, &QAction::triggered, this, &Documents::newProject);
    connect(actions.openProject, &QAction::triggered, this, &Documents::openClicked);
    connect(actions.saveProject, &QAction::triggered, this, &Documents::saveProject);
    connect(actions.saveProjectAs, &QAction::triggered, this, &Documents::saveProjectAs);
}

Documents::~Documents() = default;

// --- The document ---

bool Documents::isModified() const
{
    // The action's enabled state is the record of unsaved changes, so enabling or disabling it
    // anywhere also decides whether askToSave asks.
    return m_Window.m_pActions->saveProject->isEnabled();
}

// Every call with true emits edited, even if the document was modified already. Where the mark
// changes without an edit, showModified is called directly.
void Documents::setModified(bool modified)
{
    showModified(modified);
    if (modified)
        emit edited();
}

void Documents::showModified(bool modified)
{
    m_Window.m_pActions->saveProject->setEnabled(modified);
    QString title = QString(ProgramVersion::family) + ' ' + ProgramVersion::text;
    // Only the last suffix is cut: Tower.v2.abc is shown as Tower.v2, and with changes as Tower.v2
    // *.
    if (!m_Path.isEmpty())
        title += " - " + QFileInfo(m_Path).completeBaseName();
    m_Window.setWindowTitle(modified ? title + " *" : title);
}

void Documents::setPath(const QString& path)
{
    m_Path = path;
    // Whoever sets a path for a document with unsaved changes has to set the mark again
    // afterwards, as goBackTo and offerRecovery do.
    setModified(false);
}

bool Documents::newProject()
{
    if (!askToSave())
        return false;
    closeDocument();
    return true;
}

void Documents::closeDocument()
{
    showModified(false); // the user has answered, and a logout meanwhile asks nothing
    resetDocument();
    // This comes after the reset, which has freed the series. It isn't part of resetDocument,
    // because goBackTo fills the window again at once.
    m_Window.m_pExposures->dropSpareBoxes();
    releaseIdleMemory();
}

bool Documents::askToSave()
{
    if (!isModified() || !MP_UI_GetAskToSave())
        return true;
    const std::optional<bool> saves = askYesOrNo(&m_Window, tr("Projekt speichern"),
                                                 tr("Das Projekt wurde geändert. Soll es gespeichert werden?"));
    if (!saves.has_value())
        return false;
    // A successful save isn't enough. If the undo points couldn't be written, saveAs returns true
    // but leaves the document modified, and closing it now would lose them.
    return !*saves || (saveProject() && !isModified());
}

void Documents::resetDocument()
{
    // The flag stays set through the whole teardown and gets its former value back on return.
    const QScopedValueRollback resetting(m_Window.m_bResetting, true);

    // Nothing may show the document any more when it ends.
    m_Window.m_pPresets->stopPreviews();
    HDRExposureDockWidget& exposures = *m_Window.m_pExposures;
    exposures.clearGroupBoxes();
    exposures.setSeries(nullptr, false);
    exposures.resetFrames();
    exposures.scrollToTop();
    exposures.ResetPresetToIndex(1);
    m_Window.m_pPostProcessing->setCurrentPostProcessing(nullptr);
    m_Window.m_pDisplay->reset();
    m_Window.m_pCalculation->reset();
    m_pSeries.reset();
    // This has to happen while m_Path is still set, because setRecoveryProject compares with it to
    // spare the open project.
    setRecoveryProject({});
    m_Path.clear(); // or a save would empty that project, while an unreadable preset is told

    getProgramState()->resetModes();
    m_Window.m_pPreview->resetModeButtons();
    m_Window.m_pActions->realTime->setChecked(true);

    HDROperatorDockWidget& operators = *m_Window.m_pOperators;
    {
        // The dock's signals are blocked while the defaults go in, so that its listeners don't
        // react to them.
        const QSignalBlocker silence(operators);
        operators.resetToDefaults();
        operators.selectDefaultPreset();
    }
    operators.resetDepthMapControls();
    operators.setDepthMapControlsVisible(false);
    m_Window.m_pPresets->clearPreviews();
    m_Window.m_pPresets->reloadAllPresets();
    m_Window.m_pPresets->resetSearchFilter();
    m_Window.m_pPostProcessing->resetDocument();
    // QuickPreview hears this and then no longer restores its view and switches, which would
    // overwrite the ones set here.
    emit documentReset();

    // The path is empty already; this call brings the title and the modified mark into line with
    // it.
    setPath({});
    m_Window.showStage(Stage::Start);
}

CExposureSeries& Documents::createSeries()
{
    // The new series is built before the assignment deletes an old one, so openProject and
    // goBackTo reset the document first. The returned reference is valid until the next reset.
    m_pSeries = std::make_unique<CExposureSeries>(CExposureSeries::Document);
    m_Window.m_pRetouching->follow(*m_pSeries);
    m_Window.m_pDisplay->fitNextPicture();
    m_Window.showStage(Stage::Finishing);
    m_Window.m_pCalculation->fillSettings();
    return *m_pSeries;
}

// --- Projects ---

void Documents::warn(const QString& title, const QString& text)
{
    showWarning(&m_Window, title, text);
}

void Documents::openClicked()
{
    const QString path =
        FileDialog::chooseFile(&m_Window, tr("Projekt öffnen"),
                               dialogFolder(programOptions().getProjectFolder(), folderKey), projectFilter());
    if (path.isEmpty())
        return;
    // Noted before opening, so the folder is remembered even if the project turns out to be
    // unreadable.
    setLastDialogPath(path, folderKey, true);
    openProject(path);
}

// Checks the file and its data before the open document is touched, so a damaged project costs the
// user nothing. Once closeDocument has run there is no way back: a failure then leaves an empty
// window, not the former document.
bool Documents::openProject(const QString& path)
{
    finishInterruptedSaving(path);
    const QString folder = projectDataFolder(path);
    QSettings settings = outsideSettings(path);
    const auto fail = [&](const QString& reason) {
        warn(tr("Projekt öffnen"), tr("Das Projekt konnte nicht geöffnet werden:") + "\n" + path + "\n\n" + reason);
        return false;
    };
    const QString noPhotos = tr("Die Datei fehlt oder enthält keine Fotos.");
    if (settings.status() != QSettings::NoError || settings.value("ExposureSeries/Size").toInt() < 1)
        return fail(noPhotos);
    if (const QString damage = checkStoredSeries(settings, folder); !damage.isEmpty())
        return fail(damage);

    if (!askToSave())
        return false;
    if (isDriveSilent(folder)) // since the user has read that question
        return fail(shownReason(qt_error_string(ETIMEDOUT)));
    // Taken before the project is read. If someone saves it in the meantime, the version kept here
    // is the older one, and the next saveProject sees the difference and asks.
    const QByteArray version = projectVersion(path);
    if (version.isEmpty() || !QFileInfo::exists(folder))
        return fail(noPhotos);
    closeDocument();
    settings.sync(); // the user may just have saved this very project
    int lostLevels = 0;
    {
        // One phase for loading, one for the stack and three for the chain make five. The block
        // ends the scope, and with it the progress window, before a warning about undo points
        // comes up.
        const CalculationScope scope(1 + CalculationScope::stackPhases + CalculationScope::chainPhases);
        const StopOffer stop;
        createSeries();
        registerProgressPhase(PhaseLoadProject, false);
        setProgressTitle(tr("Projekt öffnen"));
        const bool isRead = readProject(settings, folder);
        if (isRead) {
            m_Window.m_pCalculation->recalculate(true);
            lostLevels = m_Window.m_pUndoStore->takeFromProject(folder);
        } else
            progressText(PhaseLoadProject, tr("Das Projekt konnte nicht geöffnet werden:") + " " + path,
                         ProgressError);
        // The stop may have come during the calculation, when the new document is already in the
        // window, so it is closed again. After a failed read, readProject has already reset the
        // document itself.
        if (StopOffer::isTaken())
            closeDocument();
        if (!isRead || StopOffer::isTaken())
            return false;
    }
    setPath(path);
    // Belongs to m_Path. resetDocument leaves it alone: without a path saveProject doesn't look at
    // it, and goBackTo puts the same path back and needs it unchanged.
    m_Version = version;
    countUse("m_iProjectsLoaded");
    if (lostLevels > 0)
        warn(tr("Projekt öffnen"),
             tr("%n Undo-Punkt(e) des Projekts sind beschädigt oder finden keinen Platz und fallen beim nächsten "
                "Speichern weg.",
                nullptr, lostLevels));
    return true;
}

bool Documents::readProject(QSettings& settings, const QString& dataFolder)
{
    const ScopedSetting plain(MP_UI_GetCacheCompression, MP_UI_SetCacheCompression, 0);
    // A project that loads but brings no photos counts as unread too. The reset deletes the
    // series, so after false a caller must not use m_pSeries or a reference from createSeries. The
    // dock gets the series only when everything has been read.
    if (!loadProjectListeners(&settings, dataFolder) || m_pSeries->m_Exposures.empty()) {
        resetDocument();
        return false;
    }
    m_Window.m_pExposures->setSeries(m_pSeries.get(), false);
    return true;
}

// Replaces the document by a stored level: notes what belongs to the session, resets, reads the
// level like a project and puts the session's values back. It also works without an open document;
// then the stage is Finishing and no view is restored.
bool Documents::goBackTo(QSettings& level, const QString& dataFolder, LevelReader& photos)
{
    // What belongs to the work on the document, not to its state
    const QString path = m_Path, editor = m_Window.getSourceApplication();
    // Taken out, not copied: resetDocument calls setRecoveryProject with an empty path, which
    // would delete a project that is still needed.
    const QString recovery = std::exchange(m_RecoveryProject, {});
    const Stage stage = m_pSeries ? m_Window.stage() : Stage::Finishing;
    const WeightPainting::Brush brush = m_Window.m_pWeightPainting->brush();
    const HDRImagePreview::View view = m_Window.m_pPreview->view();
    const int listPosition = m_Window.m_pExposures->scrollPosition();
    const bool keepsView = m_pSeries != nullptr;
    CProgramState& state = *getProgramState();
    const bool previews = state.m_bPreviewMode, realTime = state.m_bRealTimeMode;

    m_Window.setUpdatesEnabled(false); // or the start page would flash up
    const QScopeGuard paintAgain([this] { m_Window.setUpdatesEnabled(true); });
    // The last chance for the reader to take something over, since resetDocument deletes the old
    // series.
    if (m_pSeries)
        photos.takeFrom(*m_pSeries);
    resetDocument();
    // The reset has set the modes anew. The size must be right before the level is read and
    // calculated; real time is restored at the end.
    m_Window.m_pCalculation->setPreviewMode(previews);
    createSeries().m_pLevelReader = &photos;
    const bool isRead = readProject(level, dataFolder);
    // Path, recovery project and editor return before the result is checked, so that they survive
    // a failed read and a further call still finds them.
    setPath(path);
    m_RecoveryProject = recovery;
    m_Window.m_pExternalEditors->setImportApplication(editor);
    if (!isRead)
        return false;
    // The reader belongs to the caller, so the series must not keep the pointer beyond this call.
    // After a failed read the series is gone, and the pointer with it.
    m_pSeries->m_pLevelReader = nullptr;

    m_Window.showStage(stage);
    m_Window.m_pWeightPainting->resume(brush);
    m_Window.m_pExposures->scrollTo(listPosition);
    m_Window.m_pCalculation->recalculate(true);
    // createSeries has told the display to fit the next picture, so the former view is set only
    // after the recalculation.
    if (keepsView)
        m_Window.m_pPreview->setView(view);
    m_Window.m_pActions->realTime->setChecked(state.m_bRealTimeMode = realTime);
    // A level needn't match the saved file, so it counts as an edit. This must follow setPath,
    // which has cleared the mark.
    setModified(true);
    return true;
}

bool Documents::saveProject()
{
    if (m_Path.isEmpty())
        return saveProjectAs();
    // The same version as last read or written is replaced without a question, an empty one means
    // that the file is out of reach, and another one means a foreign save. If the folder isn't
    // there, the version is left empty without looking for the file.
    const QByteArray version = isFolderThere(QFileInfo(m_Path).path()) ? projectVersion(m_Path) : QByteArray();
    if (version == m_Version)
        return saveAs(m_Path);
    if (version.isEmpty()) {
        warn(tr("Projekt speichern"),
             tr("Die Datei des Projekts ist nicht zu erreichen. Vielleicht fehlt ihr "
                "Laufwerk, oder es antwortet nicht. Wählen Sie, wo das Projekt gespeichert "
                "werden soll.") +
                 "\n\n" + m_Path);
        return saveProjectAs();
    }
    const std::optional<bool> replaces =
        askYesOrNo(&m_Window, tr("Projekt speichern"),
                   tr("Das Projekt wurde inzwischen auch von anderer Stelle gespeichert. Soll es ersetzt werden? "
                      "Mit „Nein“ wählen Sie einen anderen Namen."),
                   false);
    // Cancelling returns false, and askToSave then keeps the document open.
    return replaces.has_value() && (*replaces ? saveAs(m_Path) : saveProjectAs());
}

bool Documents::saveProjectAs()
{
    if (!m_pSeries)
        return false;
    const QString before = m_Path.isEmpty() ? QString() : QFileInfo(m_Path).path();
    const QString chosen = programOptions().getProjectFolder();
    // Its empty folder would take the project.
    const bool isGone = !before.isEmpty() && !(isFolderThere(before) && QFileInfo::exists(m_Path));
    // When the former place is gone, only the options' folder is proposed, because savingFolder
    // would try the former one first.
    FileDialog dialog(&m_Window, tr("Projekt speichern"),
                      isGone ? firstFolder({chosen}) : savingFolder(before, chosen, folderKey), projectFilter());
    dialog.setDefaultSuffix(projectSuffix);
    dialog.selectFile(m_Path.isEmpty() ? m_pSeries->buildResultFileName(30) : QFileInfo(m_Path).fileName());
    QString path = dialog.savePath();
    if (path.isEmpty())
        return false;
    // The dialog knows only the name as typed. With another suffix it is a different file, which
    // the user hasn't agreed to replace, hence freePath.
    if (QFileInfo(path).suffix() != projectSuffix)
        path = freePath(path, projectSuffix);
    setLastDialogPath(path, folderKey, true);
    return saveAs(path);
}

bool Documents::showSaving(const QString& path, const std::function<bool()>& save)
{
    // The scope lasts until after the error text, so that the progress window is still there to
    // show it.
    const CalculationScope scope(1);
    registerProgressPhase(PhaseSaveProject, false);
    setProgressTitle(tr("Projekt speichern"));
    if (save())
        return true;
    progressText(PhaseSaveProject, tr("Das Projekt konnte nicht gespeichert werden:") + " " + path, ProgressError);
    return false;
}

bool Documents::saveAs(const QString& path)
{
    bool hasLevels = true;
    SavedProject saved;
    // Returns false in one case alone: the undo points failed and the project is saved over
    // itself. For another path it returns true even then, and hasLevels carries the failure to the
    // warning below.
    const auto addLevels = [&](const QString& folder) {
        hasLevels = m_Window.m_pUndoStore->copyIntoProject(folder);
        return hasLevels || path != m_Path; // another project, which this one replaces
    };
    const auto save = [&] {
        saved = saveUserProject(path, addLevels);
        return saved.isSaved;
    };
    // After a failure the path, version, recovery project and modified mark are all as before, so
    // the user can try again.
    if (!showSaving(path, save))
        return false;
    // Read back from the file just written, so that the next save finds its own version and asks
    // nothing.
    m_Version = projectVersion(path);
    if (!hasLevels)
        warn(tr("Projekt speichern"),
             tr("Das Projekt ist gespeichert, aber seine Undo-Punkte konnten nicht geschrieben werden. Speichern "
                "Sie es auf einem anderen Laufwerk, um sie zu behalten, oder schließen Sie es, ohne zu speichern, "
                "um auf sie zu verzichten."));
    if (!saved.leftBehind.isEmpty())
        warn(tr("Projekt speichern"),
             tr("Das Projekt ist gespeichert. Sein früherer Ordner gehört jemand anderem und "
                "konnte nicht gelöscht werden:") +
                 '\n' + saved.leftBehind);
    // Saving over the same project isn't counted again. The comparison must come before setPath,
    // which makes both paths equal.
    if (path != m_Path)
        countUse("m_iProjectsSaved");
    setPath(path);
    // Follows setPath, so that a recovery project which is now the saved project itself is spared
    // and a different one is deleted.
    setRecoveryProject({});
    // If undo points are missing, the document stays modified and closing it asks again. That is
    // no edit, so setModified would be wrong here.
    showModified(!hasLevels); // they would go with the document
    return true;
}

// --- Recovery ---

bool Documents::saveProjectToPath(const QString& path)
{
    StopOffer::forget(); // or writing the photos would count as stopped too
    // Unlike saveAs, this leaves path, version and modified mark alone: for the user the document
    // is still unsaved. False also means that there was nothing to write.
    if (!isModified() || !m_pSeries || !writeProject(path))
        return false;
    // Deletes the former recovery project, if it has another path, only now that its successor is
    // written.
    setRecoveryProject(path);
    return true;
}

bool Documents::keepForNextStart()
{
    // Writes the document even if it has no unsaved changes, unlike saveProjectToPath, and shows
    // the progress and a failure.
    const QString path = recoveryProject();
    if (!showSaving(path, [&] { return writeProject(path); }))
        return false;
    setRecoveryProject(path);
    return true;
}

// The second click of a double click would answer a question that comes up under the pointer.
static void letDoubleClickPass()
{
    QEventLoop pause;
    QTimer::singleShot(QApplication::doubleClickInterval(), &pause, &QEventLoop::quit);
    // Painting and timers go on during this interval, but Qt holds input back until the loop has
    // ended.
    pause.exec(QEventLoop::ExcludeUserInputEvents);
}

void Documents::offerRecovery()
{
    // Asks about one project at a time. No removes it and goes on to the next, Cancel leaves it
    // and the rest for later, and Yes ends the loop even if opening fails, with the project still
    // on disk. With two projects and the answers No and Yes, the first is removed and the second
    // opened.
    QStringList projects = projectsToRecover();
    for (bool isFirst = true; !projects.isEmpty(); isFirst = false) {
        if (!isFirst)
            letDoubleClickPass();
        // Files would take the project's place at once, with the question whether to save what was just opened.
        const bool takesPlaceOfFiles = m_Window.m_pIncomingFiles->areWaiting();
        const QString consequence =
            takesPlaceOfFiles
                ? "\n\n" + tr("Die Dateien, die Sie gerade öffnen wollten, werden dann nicht geladen. Mit "
                              "„Abbrechen“ kommen sie zuerst, und der nächste Start fragt wieder.")
                : QString();
        const QString path = projects[0];
        const QString time = shownLocale().toString(QFileInfo(path).lastModified(), QLocale::ShortFormat);
        const std::optional<bool> opens =
            askYesOrNo(&m_Window, tr("Automatisch gespeichertes Projekt"),
                       tr("Es wurde ein automatisch gespeichertes Projekt gefunden. Wollen Sie dieses einladen?") +
                           "\n\n" + time + consequence);
        if (!opens.has_value())
            return; // the next start asks again
        if (*opens) {
            if (!takesPlaceOfFiles && m_Window.m_pIncomingFiles->areWaiting())
                continue; // they have come meanwhile, so it asks again and says what follows for them
            if (openProject(path)) {
                setPath({}); // a later save asks for a name
                // Must follow setPath, which clears the mark; otherwise the recovered work could
                // be closed without a question.
                setModified(true);
                setRecoveryProject(path); // until it is saved: the program may end without its user again
                markAsOpen(path);
                if (takesPlaceOfFiles)
                    m_Window.m_pIncomingFiles->forget();
            }
            return;
        }
        // Taking the project off the list is also what brings the loop to its end.
        removeProject(projects.takeFirst());
    }
}

void Documents::setRecoveryProject(const QString& path)
{
    const QString former = std::exchange(m_RecoveryProject, path);
    // Two cases keep the files: the same path is set again, so it has just been written or is
    // still in use, or the former recovery project is the open project.
    if (!former.isEmpty() && former != path && former != m_Path)
        removeProject(former);
}
