/*
 * Loads photos into a new document, from the file dialog or from paths passed in. loadPhotos()
 * makes sure that the drives answer; loadFromAwakeDrive() then checks the files, asks about
 * saving, options and memory, and only after that closes the open document and fills a new series.
 * Up to this point a cancel or a stop leaves the document open. loadImage() takes the same way for
 * one file and turns the outcome into a code.
 */
#include "mainwindow/input/photo_import.h"

#include "core/drive_reading.h"
#include "mainwindow/actions.h"
#include "mainwindow/calculation/calculation.h"
#include "mainwindow/dialog_folder.h"
#include "mainwindow/document/documents.h"
#include "mainwindow/main_window.h"
#include "model/files/image_decoding.h"
#include "model/files/photo_names.h"
#include "model/progress_phases.h"
#include "model/series/image_jobs.h"
#include "model/series/import_options.h"
#include "model/series/result_names.h"
#include "postprocessing/run/run_memory.h"
#include "ui/options/program_options.h"
#include "ui/system_reason.h"
#include "ui/user_paths.h"
#include "ui/windows/file_dialog.h"
#include "ui/windows/message_box.h"
#include "views/photos/exposure_dock.h"

#include <algorithm>
#include <cerrno>
#include <QAction>
#include <QFile>
#include <QFileInfo>
#include <QMessageBox>
#include <QPushButton>
#include <QRegularExpression>
#include <QTimer>

// Some files have only the name or the header of a picture. They are named when the photos load; but the open
// document must not be given up for nothing else.
static QStringList usablePhotos(const QStringList& files, QStringList& oldResults)
{
    const CalculationScope checking(1);
    const StopOffer stop;
    struct Choice
    {
        QStringList photos, oldResults = {};
        bool isAnyUsable = false;
    };
    // The work has its own copy of the list and returns all it finds in a Choice, so it shares no
    // variables with this function. It may end without a result, which is why the optional is
    // tested first below.
    const auto choice = readAside([files, decodes = g_pExposureSeries != nullptr] {
        Choice choice{files};
        // After a stop the remaining files give an empty shot without being read.
        choice.oldResults = takeOldResults(choice.photos, [](const QString& path) {
            return StopOffer::isTaken() ? QByteArray() : shotOfFile(path);
        });
        choice.photos = checkImageFiles(choice.photos);
        // One usable photo is enough, and the search ends there. Real decoding is only asked for
        // when there is an open document to lose; otherwise a header with a size will do. A stop
        // counts as usable just to end the search, and the result is dropped below.
        choice.isAnyUsable = std::ranges::any_of(choice.photos, [=](const QString& photo) {
            return StopOffer::isTaken() || (decodes ? isDecodable(photo) : !loadImageHeader(photo).size.isEmpty());
        });
        return choice;
    });
    if (!choice || StopOffer::isTaken())
        return {};
    oldResults = choice->oldResults;
    if (choice->isAnyUsable)
        return choice->photos;
    // Reached only when no photo is usable, so each one is reported.
    for (const QString& photo : choice->photos)
        reportPhoto(PhaseLoad, fileNameOfPath(photo), unreadableText(), ProgressError);
    return {};
}

// The open document isn't given up for photos that have gone while the user read a question.
static bool isAnyLeft(const QStringList& photos)
{
    const CalculationScope looking(1, true);
    const StopOffer stop;
    // The answer has three states: true goes on, false reports the photos as gone, and no answer
    // at all gives up without blaming them.
    const auto isLeft = readAside([photos] {
        return std::ranges::any_of(photos, [](const QString& photo) { return QFileInfo::exists(photo); });
    });
    if (isLeft == false)
        for (const QString& photo : photos)
            reportPhoto(PhaseLoad, fileNameOfPath(photo), shownReason(qt_error_string(ENOENT)), ProgressError);
    return isLeft == true;
}

// Of the folders of these files, one whose drive doesn't answer.
static QString silentFolder(const QStringList& files)
{
    QStringList folders;
    for (const QString& path : files)
        folders << QFileInfo(path).path();
    // A series of 200 photos in one folder asks its drive once instead of 200 times.
    folders.removeDuplicates();
    const auto silent = std::ranges::find_if(folders, [](const QString& folder) { return isDriveSilent(folder); });
    return silent == folders.end() ? QString() : *silent;
}

PhotoImport::PhotoImport(HDRMainWindow& window) : QObject(&window), m_Window(window)
{
    connect(window.m_pActions->loadPhotos, &QAction::triggered, this, &PhotoImport::choosePhotos);
}

void PhotoImport::choosePhotos()
{
    // Each suffix is listed in both spellings, such as "*.tif" and "*.TIF", as file names may be
    // case-sensitive. The dialog option hides this long list from the user.
    QStringList patterns;
    for (const QString& suffix : photoSuffixes())
        patterns << "*." + suffix << "*." + suffix.toUpper();
    const QStringList files = FileDialog::chooseFiles(
        &m_Window, tr("Fotos laden"), dialogFolder(programOptions().getSeriesFolder(), photosFolderKey),
        tr("Fotos") + " (" + patterns.join(' ') + ");;" + tr("Alle Dateien") + " (*)",
        QFileDialog::HideNameFilterDetails);
    if (files.isEmpty())
        return;
    for (const char* const key : {photosFolderKey, commonFolderKey})
        setLastDialogPath(files[0], key, true);
    loadPhotos(files);
}

// While development is off, what comes by a command line is taken as it is, and nothing is asked.
static ImportOptions optionsForThisLoad()
{
    // This is a copy, so switching things off here affects this load and not the stored options.
    ImportOptions options = importOptions();
    if (MP_UI_GetCommandLineLoad() && !MP_UI_GetRawDevelopment())
        for (bool* const on : {&options.convertColours, &options.whiteBalance, &options.denoise, &options.optimize,
                               &options.align, &options.deGhost.on, &options.showAgain})
            *on = false;
    return options;
}

static void countLoading(int count, const ImportOptions& options)
{
    countUse(QStringLiteral("m_iRawDevMotiv%1").arg(options.imageType));
    if (count == 1)
        countUse("m_iSingleImagesLoaded");
    else {
        countUse("m_iExposureSeriesLoaded");
        countUse("m_iExposureSeriesImagesLoaded", count);
        countUse("m_iSeriesHighestImageAmount", count);
    }
}

// A drive may fall silent at any time. Who stops the loading for that reason reads it, too.
bool PhotoImport::loadPhotos(const QStringList& files)
{
    QString silent = silentFolder(files);
    if (silent.isEmpty()) {
        // Compared after a failed load, this tells a stop from a cancelled question or unusable
        // files. Only a stop leads to a second look at the drives.
        const int stoppedBefore = stoppedWorks();
        if (loadFromAwakeDrive(files))
            return true;
        if (stoppedWorks() != stoppedBefore) {
            // Ends with this block, so it can't stop any later work.
            QTimer patience; // the user has waited long enough
            patience.callOnTimeout(&StopOffer::take);
            patience.start(5000);
            silent = silentFolder(files);
        }
    }
    if (!silent.isEmpty())
        showWarning(&m_Window, tr("Fotos laden"), shownReason(qt_error_string(ETIMEDOUT)) + "\n\n" + silent);
    return false;
}

bool PhotoImport::loadFromAwakeDrive(QStringList files)
{
    sortByNumber(files);
    QStringList oldResults;
    files = usablePhotos(files, oldResults);
    // The order spares needless questions: nothing is asked when no photo is usable, and the
    // options don't appear when the user cancels at the question about saving.
    if (files.isEmpty() || !m_Window.m_pDocuments->askToSave() ||
        (optionsForThisLoad().showAgain && !m_Window.chooseImportOptions()))
        return false;
    // Read again, because the dialog may have changed the options.
    const ImportOptions options = optionsForThisLoad();
    const std::optional<SeriesReduction> reduction = fitIntoMemory(files, importSettings(options));
    // No reduction means that the user stopped or cancelled. The look at the files comes last,
    // after all the questions, since the next step can't be taken back.
    if (!reduction || !isAnyLeft(files))
        return false;
    // Must come before the loading: fitIntoMemory() has counted the memory of the open document as
    // free.
    m_Window.m_pDocuments->closeDocument();

    CExposureSeries& series = m_Window.m_pDocuments->createSeries();
    series.m_Import = importSettings(options);
    constexpr int loadPhases = 2;
    // Each option that is on adds one phase: align and optimize without deghosting add two. The
    // scope is optional so that it can end before the warnings.
    std::optional<CalculationScope> scope(loadPhases + CalculationScope::stackPhases +
                                          CalculationScope::chainPhases + options.align + options.optimize +
                                          options.deGhost.on);
    std::optional<StopOffer> stop(std::in_place);
    const SeriesLoading loading = series.loadImages(files, *reduction);
    const bool hasPhotos = !series.m_Exposures.empty();
    // After a stop the series isn't shown even if some photos are there; the next condition closes
    // it.
    if (hasPhotos && !StopOffer::isTaken()) {
        m_Window.m_pExposures->setSeries(&series, false);
        if (loading.isStacked)
            m_Window.m_pCalculation->takeStack();
        else // a refresh can try it again
            m_Window.m_pCalculation->markOutdated();
    }
    // A stopped load keeps nothing of the new series. The earlier document is already closed, so
    // none is open afterwards.
    if (!hasPhotos || StopOffer::isTaken()) {
        m_Window.m_pDocuments->closeDocument();
        return false;
    }
    stop.reset();
    m_Window.m_pDocuments->setModified(true);

    countLoading(int(series.m_Exposures.size()), options);
    // The progress ends here, before the warnings wait for the user.
    scope.reset();
    warnOf(loading.stretched,
           tr("Diese Fotos haben ein anderes Seitenverhältnis als das erste und wurden verzerrt:", nullptr,
              int(loading.stretched.size())));
    warnOf(oldResults, tr("Diese Dateien sind frühere Ergebnisse der anderen Fotos und wurden nicht geladen:",
                          nullptr, int(oldResults.size())));
    return true;
}

// Of the plug-in's formats, PPM and PFM. The image library doesn't tell this from other damage.
static bool announcesNoPixels(const QString& path)
{
    // Matches the format mark and then two numbers, which may be negative. The blank after the
    // second number makes sure that it was read to its end.
    static const QRegularExpression header(R"(^P[1-6Ff]\s+(-?\d+)\s+(-?\d+)\s)");
    QFile file(path);
    // A file that can't be opened gives an empty text, which doesn't match, so the answer is
    // false.
    const auto size = header.match(file.open(QIODevice::ReadOnly) ? QString::fromLatin1(file.read(64)) : QString());
    return size.hasMatch() && std::min(size.captured(1).toDouble(), size.captured(2).toDouble()) < 1;
}

int PhotoImport::loadImage(const QString& path)
{
    if (path.isEmpty())
        return MP_NOPATH;
    if (loadPhotos({path}))
        return MP_SUCCESS;
    // The file is only looked at again after a failed load, to choose between the two codes.
    return announcesNoPixels(path) ? MP_NORESOLUTION : MP_ZEROPOINTER;
}

// The log of the progress window is only seen after an error.
void PhotoImport::warnOf(const QStringList& photos, const QString& text)
{
    QStringList names;
    for (const QString& photo : photos)
        names << fileNameOfPath(photo);
    // Callers pass their lists unchecked; an empty one shows nothing.
    if (!names.isEmpty())
        showWarning(&m_Window, tr("Fotos laden"), text + "\n\n" + names.join(", "));
}

std::optional<SeriesReduction> PhotoImport::fitIntoMemory(const QStringList& files, const ImportSettings& import)
{
    // What closing the open document will give back counts as available, together with the spare
    // bytes of the finished calculation.
    const double freed =
        (g_pExposureSeries ? memoryOf(*g_pExposureSeries) : 0) + m_Window.m_pCalculation->finished().spareBytes();
    SeriesRoom room;
    {
        // The scope and the stop offer end with this block, before the question is shown; room is
        // declared outside to outlive them.
        const CalculationScope scope(1, true);
        const StopOffer stop;
        room = roomFor(files, import, freed);
        if (StopOffer::isTaken())
            return {};
    }
    // When all photos fit, nothing is asked and the default reduction is returned.
    if (room.fitting == room.photos)
        return SeriesReduction();

    QMessageBox box(QMessageBox::Warning, {}, CExposureSeries::tr("Warnung"), QMessageBox::NoButton, &m_Window);
    box.setWindowTitle(tr("Fotos laden"));
    // tr() fills in %n itself to choose singular or plural, while arg() fills the numbered places:
    // with 40 photos of which 25 fit, %1 is 40 and %n is 25.
    box.setInformativeText(CExposureSeries::tr("Nicht genug physikalischer Speicher vorhanden") + "\n\n" +
                           tr("Von den %1 Fotos passen %n in voller Größe in den Speicher. Verkleinert auf "
                              "%2 x %3 Pixel passen alle.",
                              nullptr, room.fitting)
                               .arg(room.photos)
                               .arg(room.shrunkSize.width())
                               .arg(room.shrunkSize.height()));
    QPushButton* const shrink = box.addButton(CExposureSeries::tr("Bilder verkleinern?"), QMessageBox::ActionRole);
    const QAbstractButton* const fewer =
        box.addButton(CExposureSeries::tr("Reduzieren (empfohlen)"), QMessageBox::ActionRole);
    const QAbstractButton* const all =
        box.addButton(CExposureSeries::tr("Trotzdem laden?"), QMessageBox::ActionRole);
    box.addButton(Documents::tr("Abbrechen"), QMessageBox::RejectRole);
    box.setDefaultButton(shrink);
    box.setStyleSheet("QPushButton { min-width: 180px; min-height: 20px; }");
    box.exec();
    // Escape counts as the button with the reject role. It matches none of the three choices, so
    // the method returns no reduction and the load ends before the document is closed.
    const QAbstractButton* const answer = box.clickedButton();
    if (answer == shrink)
        return room.shrunk;
    if (answer == fewer)
        return room.fewer;
    // More could be loaded, but then nothing would be left for aligning, stacking and saving them.
    return answer == all ? std::optional(SeriesReduction{.most = room.fitting}) : std::nullopt;
}
