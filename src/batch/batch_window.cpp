/*
 * Takes a folder of photos through scan, grouping and previews to a run on a worker thread. The
 * steps hand over by signals: the scan feeds the grouping, its end starts the previews, and their
 * end starts a run that was asked for meanwhile. clearSeries() takes the whole chain back to its
 * beginning when the source changes. While m_pRunning is set, the window refuses to close;
 * batchProcessFinished() reads the results and resets it. What a stopped run leaves goes through
 * the scan and the previews once more.
 */
#include "batch/batch_window.h"

#include "batch/series_list.h"
#include "core/drive_reading.h"
#include "model/progress_phases.h"
#include "model/series/import_options.h"
#include "postprocessing/assistants/optimizer_group.h"
#include "postprocessing/dock/post_processing_dock.h"
#include "postprocessing/presets/preset_tile.h"
#include "postprocessing/presets/presets_dock.h"
#include "postprocessing/stacking/fusion_dock.h"
#include "raw/import_window.h"
#include "ui/options/program_options.h"
#include "ui/program_state.h"
#include "ui/system_reason.h"
#include "ui/theme.h"
#include "ui/user_paths.h"
#include "ui/windows/file_dialog.h"
#include "ui/windows/message_box.h"
#include "ui/windows/progress_window.h"

#include <algorithm>
#include <cerrno>
#include <chrono>
#include <QCheckBox>
#include <QComboBox>
#include <QDir>
#include <QGroupBox>
#include <QLabel>
#include <QLineEdit>
#include <QMenu>
#include <QProgressBar>
#include <QPushButton>
#include <QShowEvent>
#include <QThread>
#include <QVBoxLayout>

static constexpr float scanShare = 80; // percent of the bar; the previews have the rest

// A relative path would be looked up from the working directory of the program, so it does not
// count as a folder.
static bool isFolder(const QString& path)
{
    return QDir::isAbsolutePath(path) && isFolderThere(path);
}

// A run and its worker, who has the core until this ends.
class HDRBatchWindow::Running
{
    // Members go in reverse order: the progress window and the run are destroyed before this flag
    // and the preview switch are put back.
    const ScopedSetting<int> m_Calculating{MP_UI_GetCalculating, MP_UI_SetCalculating, 1};
    const QScopedValueRollback<bool> m_Previews{getProgramState()->m_bPreviewMode, false};
    const StopOffer m_GivingUp; // before there is a progress window: its button lets a series end

public:
    explicit Running(BatchJob job) : run(std::move(job)) {}
    ~Running()
    {
        // The thread writes to outcomes and works in run, so both must outlive it. The wait lasts
        // until the series under way has ended.
        run.stop();
        worker->wait();
    }

    HDRProgressThread progress{1, 0};
    BatchRun run;
    std::vector<BatchRun::Outcome> outcomes; // when the worker has ended
    // Stands last because its function uses the members above. create() does not start it;
    // startProcessing() does, once the signals are connected.
    const std::unique_ptr<QThread> worker{QThread::create([this] { outcomes = run.run(); })};
};

// --- Opening and ending ---

HDRBatchWindow::HDRBatchWindow(QWidget* parent, const HDROperatorDockWidget& operators,
                               const HDRPresetsDockWidget& presets, const HDRPostProcessingDockWidget& finishing)
    : HDRInfoDialog(parent), m_Operators(operators), m_Presets(presets), m_Finishing(finishing)
{
    setObjectName("batch_window");
    setWindowIcon(themeIcon("batch"));
    auto* const column = new QVBoxLayout;
    column->setAlignment(Qt::AlignTop | Qt::AlignHCenter);
    m_pMainLayout->addLayout(column);
    addFolders(column);
    addFilters(column);
    addProcessing(column);
    addSeriesList(column);
    addButtons(column);
    createInfoPanel();
    // Both calls need the finished controls: connectSteps() connects m_pSeriesList, and setMode()
    // goes through the lists that the add functions fill.
    connectSteps();
    setMode(Batch);
}

HDRBatchWindow::~HDRBatchWindow()
{
    m_pTextFilter->disconnect(this); // it would still report that it loses the focus
}

// A start that waits would begin behind whatever opens above this window, while the user reads or chooses there.
bool HDRBatchWindow::event(QEvent* event)
{
    if (event->type() == QEvent::WindowBlocked)
        setStartRequested(false);
    return HDRInfoDialog::event(event);
}

void HDRBatchWindow::showEvent(QShowEvent* event)
{
    if (event->spontaneous()) // back from the task bar
        return HDRInfoDialog::showEvent(event);
    // If the window is shown a second time before exec() ends, emplace() first destroys the old
    // object. So the new one notes the program's own values and not those of the batch.
    m_Settings.emplace();
    m_pSeriesList->setStyleSheet(applyStyleCode("SeriesList { background-color: #STYLE_BACKGROUND; }"));
    showHelp(m_Mode == Browser ? tr("HDRBatchWindowBrowser Infotext lumetra")
                               : tr("HDRBatchWindow Infotext lumetra"));
    // Otherwise a cancelled window would still return the series picked at an earlier opening.
    m_PickedFiles.clear();
    // The presets must be listed before defaultClicked() selects the first of them.
    m_Presets.listPresetsIn(*m_pPreset);
    defaultClicked();
    fillOutputFormats();
    fitHeight();

    // Taken out, so that it serves one opening. Without it the browser tries the folder from the
    // options and then the last one used, while the batch modes start empty.
    QString folder = std::exchange(m_sPendingSource, {});
    if (folder.isEmpty() && m_Mode == Browser)
        folder = programOptions().getSeriesFolder();
    if (folder.isEmpty() && m_Mode == Browser)
        folder = lastDialogPath(commonFolderKey);
    setSource(folder);
    m_pSource->setFocus();
    HDRInfoDialog::showEvent(event);
}

// Also without an end of its own, when the whole program ends.
int HDRBatchWindow::exec()
{
    const int result = HDRInfoDialog::exec();
    m_Settings.reset();
    return result;
}

// A run refuses the end, a preview calculation puts it off, and the user can deny it while series
// of a stopped run are left. The call that m_End repeats comes with Rejected even if the first one
// was accepted; m_PickedFiles keeps the choice in that case.
void HDRBatchWindow::done(int result)
{
    if (m_pRunning)
        return;
    // Otherwise the end of the previews could start a run while the closing waits.
    setStartRequested(false);
    if (MP_UI_GetCalculating()) // a preview
        return m_End.request();
    if (!mayForgetRest()) {
        // The window stays open, so a later cancel must not open the series picked now.
        m_PickedFiles.clear();
        return;
    }
    if (m_pImportWindow)
        m_pImportWindow->close();
    // Its empty source stops the scan and the previews and drops the series.
    defaultClicked();
    HDRInfoDialog::done(result);
}

bool HDRBatchWindow::isBusy() const
{
    // The typing pause and a waiting rescan count as busy because a scan follows them.
    return m_TypingPause.isActive() || m_Rescan.isWaiting() || m_Scan.isRunning() || m_Previews.isRunning() ||
           m_pRunning;
}

QString HDRBatchWindow::chooseFolder(const QString& title, const QString& shown, const QString& fromOptions,
                                     QFileDialog::Options options)
{
    const QString folder = FileDialog::chooseFolder(
        this, title, firstFolder({shown, fromOptions, lastDialogPath(commonFolderKey)}), options);
    // A folder set in the options stays the starting point, so the choice is remembered only if
    // there is none.
    if (!folder.isEmpty() && fromOptions.isEmpty())
        setLastDialogPath(folder, commonFolderKey, false);
    return folder;
}

// --- From the folder to the previews ---

void HDRBatchWindow::connectSteps()
{
    // Each edit starts the pause again, so quick typing leads to one scan after the last key.
    m_TypingPause.setSingleShot(true);
    m_TypingPause.setInterval(500); // or the first "/" would have the whole disk searched
    m_TypingPause.callOnTimeout(this, [this] { m_Rescan.request(); });

    connect(&m_Scan, &FolderScan::listed, this, [this](int count) {
        tell(tr("Order wird nach Bildsequenzen durchsucht..."));
        m_pProgress->setEnabled(count > 0);
    });
    connect(&m_Scan, &FolderScan::photoRead, this, [this](SmallPhoto& photo, float done) {
        // After a stopped run the series still exist, and their photos only get their pictures
        // back. In a normal scan each photo is sorted into a series.
        const auto take = m_bLeftOver ? &Grouping::renew : &Grouping::add;
        // A photo is listed as left out only if the grouping refuses it and a reason is known.
        if (!(m_Grouping.*take)(photo, luminanceSettings(programOptions())) && !photo.obstacle.isEmpty())
            m_Omissions[photo.path] = {photo.obstacle};
        // A scan that is half done shows 40 percent: 80 * 0.5.
        m_pProgress->setValue(int(scanShare * done));
    });
    connect(&m_Scan, &FolderScan::finished, this, [this] {
        // The rest of a stopped run has been through this check, so it is skipped once. The
        // exchange makes the next scan a normal one again.
        if (!std::exchange(m_bLeftOver, false))
            for (const QString& path : m_Grouping.removeOldResults())
                m_Omissions[path] = {tr("Die Datei ist ein früheres Ergebnis der anderen Fotos."), ProgressWarning};
        m_pSeriesList->setFinished(true);
        // Here and in renewPreviews() the scan must already count as ended, or the buttons would
        // stay off and no preview would begin.
        countSeries();
        if (m_Grouping.series().empty()) {
            // Writes an info line of its own, so the reason has to be told after it.
            clearSeries();
            tell(tr("Der Quellordner enthält keine Bilddateien."), m_Omissions);
        } else
            renewPreviews(BatchSeries::Stack);
    });

    // The recipe is the same as before, so nothing is passed as outdated. During a scan these
    // calls return at once.
    for (const auto edited : {&Grouping::seriesAdded, &Grouping::seriesChanged})
        connect(&m_Grouping, edited, this, [this] { renewPreviews(BatchSeries::Nothing); });
    connect(&m_Grouping, &Grouping::seriesAdded, this, &HDRBatchWindow::countSeries);
    connect(&m_Grouping, &Grouping::seriesRemoved, this, [this] {
        countSeries();
        if (m_Grouping.series().empty())
            setStartRequested(false);
    });

    connect(&m_Previews, &SeriesPreviews::renewed, m_pSeriesList, &SeriesList::showPreview);
    connect(&m_Previews, &SeriesPreviews::progressed, this,
            [this](float done) { m_pProgress->setValue(int(scanShare + (100 - scanShare) * done)); });
    connect(&m_Previews, &SeriesPreviews::finished, this, &HDRBatchWindow::previewsFinished);

    connect(m_pSeriesList, &SeriesList::openSeriesAsProject, this, [this](const QStringList& files) {
        m_PickedFiles = files;
        QMetaObject::invokeMethod(this, &QDialog::accept, Qt::QueuedConnection); // after the click on the series
    });
}

void HDRBatchWindow::selectSource()
{
    const QString folder = chooseFolder(tr("Quellpfad auswählen"), m_pSource->text(),
                                        programOptions().getSeriesFolder(), QFileDialog::ReadOnly);
    if (folder.isEmpty())
        return;
    setLastDialogPath(folder, photosFolderKey, false);
    setSource(folder);
}

void HDRBatchWindow::setSource(const QString& folder)
{
    // A changed text reaches sourceEdited() by its signal and may start the typing pause. The scan
    // that follows stops this pause again, so the folder is searched once and without delay. The
    // direct call also works if the text stays the same and no signal comes.
    m_pSource->setText(folder);
    scanSourceFolder();
}

void HDRBatchWindow::sourceEdited()
{
    // The series belong to the old text, so they go at once and not only when the pause is over.
    clearSeries();
    if (QDir::isAbsolutePath(m_pSource->text()))
        m_TypingPause.start();
}

static FolderScan::Reader smallPhotoReader()
{
    // The rotation setting is read when the reader is made, so one scan turns all its photos by
    // the same rule.
    return [turns = importSettings(importOptions()).autoRotate](const QString& path) {
        return loadSmallPhoto(path, turns);
    };
}

void HDRBatchWindow::scanSourceFolder()
{
    clearSeries();
    // Noted even for an invalid folder: when the text filter is left, only a text that differs
    // from this one asks for a new scan.
    m_sScannedText = m_pTextFilter->text();
    if (!isFolder(m_pSource->text())) {
        // A drive that gives no answer gets its reason shown. For other invalid paths the hint
        // from clearSeries() stays.
        if (isDriveSilent(m_pSource->text(), false))
            tell(shownReason(qt_error_string(ETIMEDOUT)));
        return;
    }
    tell(tr("Der Quellordner wird nach Dateien durchsucht."));
    // Not part of clearSeries(), because a scan without any series calls that and still reports
    // afterwards what was left out.
    m_Omissions.clear();
    m_Scan.start({m_pSource->text(), m_pRecursive->isChecked(), m_pFileType->currentData().toInt(), m_sScannedText},
                 smallPhotoReader());
}

void HDRBatchWindow::clearSeries()
{
    m_TypingPause.stop();
    // The scan stops before the grouping that it fills is cleared, and so do the previews, which
    // work on its series.
    m_Scan.stop();
    // Otherwise the next scan would look for its photos in series that no longer exist.
    m_bLeftOver = false;
    m_sLastRun.clear();
    m_Previews.stop();
    m_Grouping.clear();
    m_pSeriesList->setFinished(false);
    countSeries();
    setStartRequested(false);
    m_pProgress->setValue(0);
    m_pProgress->setEnabled(false);
    tell(m_Mode == Browser ? tr("Bitte gültigen Quellordner wählen...")
                           : tr("Bitte gültigen Quell & Zielordner wählen..."));
}

// In one line, and in full as its tool tip.
void HDRBatchWindow::tell(const QString& state, const Omissions& omissions)
{
    QString text = state;
    if (!omissions.isEmpty()) {
        QStringList names;
        for (const QString& path : omissions.keys())
            names << fileNameOfPath(path);
        text += " - " + tr("%n ausgelassen", "", int(names.size())) + shownColon() + names.join(", ");
    }
    const int room = std::max(m_pSeriesBox->width(), m_pSeriesList->minimumWidth()); // also before it is shown
    m_pInfo->setText(m_pInfo->fontMetrics().elidedText(text, Qt::ElideRight, room));
    // File names may contain characters such as & or <, so they are escaped. The tag makes the tip
    // rich text, which wraps long lines.
    m_pInfo->setToolTip("<p>" + text.toHtmlEscaped() + "</p>");
}

void HDRBatchWindow::countSeries()
{
    const size_t count = m_Grouping.series().size();
    m_pSeriesBox->setTitle(tr("Bildsequenzen") + (count > 0 ? shownColon() + QString::number(count) : QString()));
    // While a scan runs they stay off; its end calls this again.
    for (QWidget* const button : m_SeriesButtons)
        button->setEnabled(count > 0 && !m_Scan.isRunning());
}

Recipe HDRBatchWindow::recipe() const
{
    // The data of the entry is the index into fusionPresets(). Its place in the list is a smaller
    // number, as the list begins after the custom preset.
    const FusionPreset& fusion = fusionPresets()[m_pOperator->currentData().toUInt()];
    Recipe recipe{.kernel = kernelOf(fusion),
                  .parameters = parametersOf(fusion),
                  .import = importSettings(importOptions()),
                  .stacking = m_Operators.stackingSettings(),
                  .chain = {},
                  .finishing = finishingSettings()};
    // These lines replace parts of the current finishing settings: luminance comes from the
    // options, as in the grouping, and the optimizers follow the check box of this window.
    recipe.finishing.luminance = luminanceSettings(programOptions());
    recipe.finishing.showStructure = false;
    m_Finishing.group<OptimizerGroup>().setAll(recipe.finishing, m_pOptimize->isChecked());
    if (m_pPreset->count() > 0)
        recipe.chain = *m_Presets.getPreset(m_pPreset->currentData().toInt())->m_pPostProcessing;
    return recipe;
}

void HDRBatchWindow::renewPreviews(BatchSeries::Outdated changed)
{
    // A change during the scan is not lost: the end of the scan calls this again, and recipe()
    // reads the controls only then.
    if (m_Scan.isRunning() || m_Grouping.series().empty())
        return;
    tell(tr("Previews der gefundenen Bildsequenzen werden erzeugt..."), m_Omissions);
    m_Previews.setRecipe(recipe(), changed);
    m_Previews.start();
}

void HDRBatchWindow::previewsFinished()
{
    m_pProgress->setValue(100);
    // The report of a stopped run stays in place of the usual hint until clearSeries() empties it.
    tell(!m_sLastRun.isEmpty() ? m_sLastRun
         : m_Mode == Browser   ? tr("Bildersuche abgeschlossen")
                               : tr("Bildsequenzen anpassen oder Berechnung starten"),
         m_Omissions);
    if (!m_bStartRequested)
        return;
    // The wait is over whatever happens next: if the user gives up on the target, the button can
    // be clicked again.
    setStartRequested(false);
    if (ensureTarget())
        startProcessing();
}

// --- The run ---

bool HDRBatchWindow::selectTarget()
{
    const QString folder =
        chooseFolder(tr("Zielpfad auswählen"), m_pTarget->text(), programOptions().getResultFolder());
    if (!folder.isEmpty())
        m_pTarget->setText(folder);
    return !folder.isEmpty();
}

// Asks until there is one that takes files. False: the user gives up.
bool HDRBatchWindow::ensureTarget()
{
    do {
        const QString folder = m_pTarget->text();
        // In this loop continue jumps to the condition. A missing folder thus opens the selection
        // at once, while an unwritable one is explained first.
        if (!isFolder(folder))
            continue;
        const QString obstacle = whyUnwritable(folder);
        if (obstacle.isEmpty())
            return true;
        showWarning(this, tr("Warnung"),
                    tr("In diesen Ordner kann nicht geschrieben werden:") + "\n\n" + folder + "\n\n" + obstacle);
    } while (selectTarget());
    return false;
}

void HDRBatchWindow::startClicked()
{
    // The typed folder has not been read yet, and without this the click would find no work.
    if (m_TypingPause.isActive())
        scanSourceFolder();
    const auto hasWork = [this] { return m_Scan.isRunning() || !m_Grouping.series().empty(); };
    if (!hasWork())
        selectSource();
    // The last check is needed because the scan may have ended without a series while the user
    // chose the target.
    if (!hasWork() || !ensureTarget() || !hasWork()) // the scan goes on behind a dialog
        return;
    // previewsFinished() starts the run as soon as the previews are there.
    if (isBusy())
        setStartRequested(true);
    else
        startProcessing();
}

void HDRBatchWindow::setStartRequested(bool requested)
{
    m_bStartRequested = requested;
    m_pStart->setText(requested ? tr("starte...") : tr("Starten"));
    m_pStart->setEnabled(!requested);
}

// From the top of the list.
BatchJob HDRBatchWindow::job() const
{
    BatchJob job;
    const Grouping::List& list = m_Grouping.series();
    // The job runs against the order of the grouping: of five series, number 4 becomes index 0.
    for (auto series = list.rbegin(); series != list.rend(); ++series)
        job.series.push_back({(*series)->title(), (*series)->files(), (*series)->isChecked});
    job.omissions = m_Omissions;
    // The float mode comes first, as the check box for resorting is hidden there.
    job.mode = m_Mode == FloatBatch     ? BatchJob::FloatStack
               : m_pResort->isChecked() ? BatchJob::Resort
                                        : BatchJob::Finish;
    job.target = m_pTarget->text();
    job.format = pictureFormats()[m_pFormat->currentData().toUInt()];
    job.fileOptions = chosenFileOptions();
    job.fileOptions.jpegQuality = 100;
    job.recipe = recipe();
    return job;
}

void HDRBatchWindow::startProcessing()
{
    // The import window is not modal, and a start that has waited can also come while a menu of
    // the list is open.
    if (m_pImportWindow)
        m_pImportWindow->close();
    for (QMenu* const menu : m_pSeriesList->findChildren<QMenu*>())
        menu->close();
    // The previews must stop before the pictures are released. job() can follow, as it takes
    // titles, paths and check marks but no pictures.
    m_Previews.stop();
    m_pSeriesList->setFinished(false);
    m_Grouping.releasePictures();
    m_pRunning = std::make_unique<Running>(job());

    progressText(PhaseBatch, tr("Progress Stapelverarbeitung starten"), ProgressWarning);
    setProgressTitle(QCoreApplication::translate("ProgressWindowTitle", "Stapelverarbeitung"));
    BatchRun* const run = &m_pRunning->run;
    connect(m_pRunning->progress.showStopButton(true), &QPushButton::clicked, run, [run] {
        // A second click gets false and starts no second timer.
        if (!run->stop())
            return;
        progressText(PhaseBatch, tr("Wird abgebrochen"), ProgressWarning);
        // The series that is under way is finished, unless its drive has gone: one that is only slow or
        // asleep answers in time.
        const auto ask = [run] {
            // The path is copied into the question, which may still be open when the run has gone.
            return readFromDrive([photo = run->photoUnderWay()] { return QFileInfo::exists(photo); }).share();
        };
        auto* const watch = new QTimer(run);
        // The first question is asked right away, and each tick looks at the answer without
        // waiting for it. If a drive goes at second 20, the question of second 15 has been
        // answered, that of second 30 stays open, and second 45 gives up.
        watch->callOnTimeout([ask, answer = ask()]() mutable {
            if (answer.wait_for(std::chrono::seconds(0)) == std::future_status::ready)
                answer = ask();
            else
                StopOffer::take();
        });
        watch->start(15'000);
    });

    QThread* const worker = m_pRunning->worker.get();
    // Signals from the worker are queued to this thread in their order, so all removals are done
    // before batchProcessFinished() looks at what is left.
    connect(run, &BatchRun::seriesPassed, this,
            [this, last = m_Grouping.series().size() - 1](int index, BatchRun::Outcome outcome) {
                // A failed series stays in the list for keepRest(). Resorting is the exception, as
                // it moves the files that the list names.
                const bool canBeTriedAgain = outcome == BatchRun::Failed && !m_pResort->isChecked();
                if (!canBeTriedAgain)
                    m_Grouping.removeSeries(*m_Grouping.series()[last - size_t(index)]);
            });
    connect(worker, &QThread::finished, this, &HDRBatchWindow::batchProcessFinished);
    worker->start();
}

void HDRBatchWindow::batchProcessFinished()
{
    m_pRunning->progress.hideStopButton();
    m_pRunning->progress.finish(); // errors wait for the user
    // The results are copied because reset() destroys the run together with its progress window.
    const int saved = int(std::ranges::count(m_pRunning->outcomes, BatchRun::Saved));
    const int total = m_pRunning->run.checkedSeries();
    const Omissions omissions = m_pRunning->run.omissions();
    const bool isStopped = m_pRunning->run.isStopped();
    m_pRunning.reset();

    // The log has gone and the window empties itself: this line is all that tells of the night's work.
    const QString report = (m_pResort->isChecked() ? tr("%1 von %n Bildsequenz(en) einsortiert in %2", "", total)
                                                   : tr("%1 von %n Bildsequenz(en) gespeichert in %2", "", total))
                               .arg(QString::number(saved), m_pTarget->text());
    // An empty list means that the stop came too late to leave anything.
    if (isStopped && !m_Grouping.series().empty())
        return keepRest(report, omissions);
    // Clears the target and the check box that the report uses, and writes its own info line. So
    // the report is made before and told after it.
    defaultClicked();
    fillOutputFormats(); // the window proposes what it did when it was opened
    if (total > 0)
        tell(report, omissions);
}

// The series that a stopped run has left are ready for the next one, once their pictures are back.
void HDRBatchWindow::keepRest(const QString& report, const Omissions& omissions)
{
    m_sLastRun = report;
    m_Omissions = omissions;
    tell(report, omissions);
    QStringList photos;
    for (const auto& series : m_Grouping.series())
        photos += series->files();
    // Must be set before the scan starts, as its signals decide by this flag.
    m_bLeftOver = true;
    m_Scan.readAll(photos, smallPhotoReader());
}

// Who stops a run with Escape often presses it twice.
bool HDRBatchWindow::mayForgetRest()
{
    const int count = int(m_Grouping.series().size());
    // clearSeries() empties m_sLastRun, so a newly chosen folder is given up without a question.
    return m_sLastRun.isEmpty() || count == 0 ||
           isConfirmed(this, windowTitle(),
                       tr("%n Bildsequenz(en) sind nach dem Abbruch übrig. Soll das Fenster trotzdem geschlossen "
                          "werden? Die Liste geht dabei verloren.",
                          "", count));
}
