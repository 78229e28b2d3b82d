/*
 * Turns the stage's picture or the depth map into a file in full size, even while the window works
 * with a small preview. A click asks for path and format, for the picture also for a crop; then a
 * save method gets the pixels, writes them and reports the outcome through finish. finishedPicture
 * borrows the window's result if that is current and in full size. Otherwise atFullSize calculates
 * it, and m_Finished keeps a copy for later saves at the same stage. That copy counts until
 * forgetPicture, which has to be called whenever the document changes.
 */
#include "mainwindow/result_saving.h"

#include "core/progress.h"
#include "mainwindow/actions.h"
#include "mainwindow/calculation.h"
#include "mainwindow/dialog_folder.h"
#include "mainwindow/series_cropping.h"
#include "model/files/cropped_saving.h"
#include "model/progress_phases.h"
#include "model/series/exposure_series.h"
#include "postprocessing/assistants/optimizer_group.h"
#include "postprocessing/dock/post_processing_dock.h"
#include "ui/options/program_options.h"
#include "ui/program_state.h"
#include "ui/user_paths.h"

#include <algorithm>
#include <QAction>
#include <QDir>
#include <QFileDialog>
#include <QScopedValueRollback>
#include <QSettings>

static constexpr char folderKey[] = "lastResultPath", formatKey[] = "lastFormat";

ResultSaving::ResultSaving(HDRMainWindow& window) : QObject(&window), m_Window(window)
{
    connect(window.m_pActions->saveResult, &QAction::triggered, this, &ResultSaving::saveResultClicked);
    connect(window.m_pActions->saveDepthMap, &QAction::triggered, this, &ResultSaving::saveDepthMapClicked);
}

// --- The picture in full size ---

// Small picture and depth as the user sees them: a calculation in full size would replace them by its own.
class SeenResult
{
public:
    // Moves the buffers out instead of copying them, so the series is without them until it
    // calculates new ones. The size has to be read before the preview moves away, which the order
    // of the members ensures.
    explicit SeenResult(CExposureSeries& series)
        : m_Series(series), m_Size(series.preview().size()), m_Preview(std::move(series.m_pPreview)),
          m_Depth(std::move(series.m_pDepthMap)), m_iDepthWidth(series.m_iDepthMapWidth),
          m_iDepthHeight(series.m_iDepthMapHeight), m_DepthPixels(std::exchange(series.m_iDepthMapPixels, 0))
    {
    }
    ~SeenResult()
    {
        // Buffers of another size would no longer fit: a preview of 1500 x 1000 must not return to
        // a series that now works at 1200 x 800. They are freed with this object instead.
        if (m_Series.preview().size() != m_Size) // the window has another size
            return;
        m_Series.m_pPreview = std::move(m_Preview);
        m_Series.m_pDepthMap = std::move(m_Depth);
        m_Series.m_iDepthMapWidth = m_iDepthWidth;
        m_Series.m_iDepthMapHeight = m_iDepthHeight;
        m_Series.m_iDepthMapPixels = m_DepthPixels;
    }

private:
    CExposureSeries& m_Series;
    const size_t m_Size;
    PixelBuffer m_Preview, m_Depth;
    const int m_iDepthWidth, m_iDepthHeight;
    const size_t m_DepthPixels;
};

// Does the work while the series has its result in full size, and then goes back to what the user sees.
template <typename Work> bool ResultSaving::atFullSize(const Work& work)
{
    Calculation& calculation = *m_Window.m_pCalculation;
    const UnchangedDocument unchanged;
    const bool showsDepth = MP_UI_GetShowHeatmap(), showsPreview = getProgramState()->m_bPreviewMode;
    bool isDone;
    {
        // These three are undone in reverse order: the heatmap setting, the preview mode, and the
        // small buffers last. The inner block ends here so that a recalculation below already runs
        // with the user's settings.
        const SeenResult seen(*g_pExposureSeries);
        const QScopedValueRollback previews(getProgramState()->m_bPreviewMode, false);
        const ScopedSetting depth(MP_UI_GetShowHeatmap, MP_UI_SetShowHeatmap, 0);
        calculation.fillSettings();
        // The work runs only after a successful calculation and still inside the block, since the
        // full-size buffers may be replaced when it ends. It has to write or copy what it needs
        // and keep no pointer to them.
        isDone = g_pExposureSeries->calculateResult(true, true) && work();
    }
    if (showsDepth && !showsPreview)
        calculation.recalculate(true);
    return isDone;
}

// The returned view owns nothing. It points into the window's result or into m_Finished, so it has
// to be used up before the next calculation or forgetPicture.
PictureView ResultSaving::finishedPicture()
{
    Calculation& calculation = *m_Window.m_pCalculation;
    PictureView shown{nullptr, 0, 0};
    const auto takeShown = [&] {
        shown.pixels = const_cast<uint16_t*>(m_Window.getResultImage(&shown.width, &shown.height));
        // With a series of 6000 x 4000, a result of 1500 x 1000 fills the view but gives false,
        // and the full calculation follows.
        return shown.pixels && shown.width == g_pExposureSeries->m_iWidth &&
               shown.height == g_pExposureSeries->m_iHeight;
    };
    if (!g_pExposureSeries)
        return shown;
    if (!getProgramState()->m_bPreviewMode && !MP_UI_GetShowHeatmap() && !calculation.isOutdated() && takeShown())
        return shown;

    // The stage doubles as the mark of a valid copy. It is set only after success, so a failed
    // attempt leaves Stage::Start behind and the next call tries again.
    if (m_Finished.stage != m_Window.stage()) {
        m_Finished = {};
        // The chain counts twice: once in full size, and once more to bring back the small
        // picture.
        const CalculationScope scope(CalculationScope::stackPhases + 2 * CalculationScope::chainPhases);
        const UnchangedDocument unchanged;
        const bool runsChain = m_Window.stage() == Stage::Finishing && calculation.hasChain();
        const bool isDone = atFullSize([&] {
            if (runsChain && !calculation.runChain())
                return false;
            if (!takeShown())
                return false;
            // A copy, because the window's buffer is overwritten when the small picture returns.
            // Three values belong to each pixel: 6000 x 4000 pixels need 72,000,000 values of 16
            // bits, or 144 MB.
            m_Finished.pixels = newPixels(shown.size() * 3);
            if (!m_Finished.pixels) {
                reportShortMemory(PhaseNone);
                return false;
            }
            std::copy_n(shown.pixels, shown.size() * 3, m_Finished.pixels.get());
            return true;
        });
        // Stands before the check of isDone, since a failed attempt may have overwritten the small
        // result as well. The preview mode is the user's again by now.
        if (runsChain && getProgramState()->m_bPreviewMode)
            calculation.runChain(); // what the user sees: both sizes share one buffer
        if (!isDone)
            return {nullptr, 0, 0};
        m_Finished.width = shown.width;
        m_Finished.height = shown.height;
        m_Finished.stage = m_Window.stage();
    }
    return {m_Finished.pixels.get(), m_Finished.width, m_Finished.height};
}

// --- Files ---

QString ResultSaving::proposedName()
{
    // Dots would be taken for the start of an extension later: "a.b" becomes "a_b", which
    // completeBaseName leaves whole. Needs a loaded series.
    return g_pExposureSeries->buildResultFileName(30).replace('.', '_');
}

bool ResultSaving::writeResult(const QString& path, const PictureFormat& format, const SCropData& crop)
{
    const CalculationScope scope(CalculationScope::stackPhases + 2 * CalculationScope::chainPhases);
    const PictureView picture = finishedPicture();
    // Null pixels also stand for a missing series, so the series may be dereferenced only after
    // this check.
    if (!picture.pixels)
        return false;
    const CExposureSeries& series = *g_pExposureSeries;
    const bool isStack = m_Window.stage() == Stage::Stacking;
    return saveImageWithCrop(path, format, picture, crop, chosenFileOptions(), originOf(series),
                             isStack ? &series : nullptr);
}

bool ResultSaving::savePicture(const QString& path, const PictureFormat& format, const SCropData& crop)
{
    const CalculationScope scope(CalculationScope::stackPhases + 2 * CalculationScope::chainPhases);
    return finish(path, writeResult(path, format, crop));
}

bool ResultSaving::saveDepthMap(const QString& path, const PictureFormat& format)
{
    const CalculationScope scope(CalculationScope::stackPhases + 2 * CalculationScope::chainPhases);
    const CExposureSeries& series = *g_pExposureSeries;
    // Reads the map and its size when it is called, not here. Inside atFullSize it therefore finds
    // the full-size map; without a map it fails.
    const auto write = [&] {
        return series.m_pDepthMap &&
               writePicture(path, format,
                            bitmapOfDepthMap(format, series.m_iDepthMapWidth, series.m_iDepthMapHeight,
                                             series.m_pDepthMap.get()),
                            chosenFileOptions());
    };
    // A map of 1500 x 1000 from photos of 6000 x 4000 isn't whole, and neither is an outdated one.
    // Both are calculated anew before writing.
    const bool isWhole = series.m_iDepthMapWidth == series.m_iWidth &&
                         series.m_iDepthMapHeight == series.m_iHeight && !m_Window.m_pCalculation->isOutdated();
    return finish(path, isWhole ? write() : atFullSize(write));
}

bool ResultSaving::finish(const QString& path, bool isWritten)
{
    if (isWritten) {
        countUse("m_iImagesSaved");
        progressText(PhaseNone, tr("Speichern erfolgreich"), ProgressInfo);
    } else
        progressText(PhaseNone, tr("Dateifehler:") + " " + path, ProgressError);
    return isWritten;
}

// --- Dialogs ---

void ResultSaving::saveResultClicked()
{
    m_Window.m_pPostProcessing->group<OptimizerGroup>().saveOptimizerSettings();
    const std::optional<SCropData> crop = m_Window.m_pCropping->chooseCrop(CCropWindow::ResultMode);
    if (!crop)
        return;
    if (const Choice choice = choose(tr("Ergebnisbild speichern"), {}, pictureFormats().size()); choice.format)
        savePicture(choice.path, *choice.format, *crop);
}

void ResultSaving::saveDepthMapClicked()
{
    // choose offers the first entries of pictureFormats, so the formats that suit a depth map have
    // to stay at the front of that list.
    constexpr size_t formatsOfDepthMaps = 4;
    if (const Choice choice = choose(tr("Tiefenkarte speichern"), "_depthmap", formatsOfDepthMaps); choice.format)
        saveDepthMap(choice.path, *choice.format);
}

ResultSaving::Choice ResultSaving::choose(const QString& title, const QString& nameSuffix, size_t formats)
{
    if (!g_pExposureSeries)
        return {};
    QStringList filters;
    for (size_t i = 0; i < formats; ++i)
        filters << pictureFormats()[i].filter;
    QSettings remembered(userDataPath() + "lastsaveformat.ini", QSettings::IniFormat);
    QFileDialog dialog(&m_Window, title, dialogFolder(programOptions().getResultFolder(), folderKey));
    dialog.setAcceptMode(QFileDialog::AcceptSave);
    dialog.setNameFilters(filters);
    const auto formatOf = [&](const QString& filter) -> const PictureFormat& {
        // An unknown filter has the index -1, which becomes 0 and thus the first format.
        return pictureFormats()[size_t(std::max(0, int(filters.indexOf(filter))))];
    };
    const auto useFilter = [&](const QString& filter) { dialog.setDefaultSuffix(formatOf(filter).extension); };
    connect(&dialog, &QFileDialog::filterSelected, &dialog, useFilter);
    const QString last = remembered.value(formatKey).toString();
    // The last format may come from saving a picture and be missing among those of a depth map;
    // then the first one is preselected.
    dialog.selectNameFilter(filters.contains(last) ? last : filters[0]);
    useFilter(dialog.selectedNameFilter());
    // A single photo would otherwise suggest its own file.
    const QString name = proposedName() + nameSuffix;
    // Only the bare name goes into the dialog. The extension comes from the default suffix, so it
    // can still follow a change of the filter.
    const QFileInfo free(freePath(dialog.directory().filePath(name), dialog.defaultSuffix()));
    dialog.selectFile(free.completeBaseName());
    if (dialog.exec() != QDialog::Accepted)
        return {};

    // The extension that the user has typed counts more than the filter, unless both name the same kind of file.
    Choice choice{dialog.selectedFiles().value(0), &formatOf(dialog.selectedNameFilter())};
    const QString typed = QFileInfo(choice.path).suffix().toLower();
    // Finds the first offered format with the typed extension; "TIF" counts as "tif". If its
    // library is also that of the filter, the filter's format stays, as it may be another variant
    // of the same kind.
    const auto known = std::find_if(pictureFormats().begin(), pictureFormats().begin() + long(formats),
                                    [&](const PictureFormat& format) { return typed == format.extension; });
    // A name such as "night.v2" has no known extension, so the path gets that of the chosen
    // format.
    if (known == pictureFormats().begin() + long(formats))
        choice.path = freePath(choice.path, choice.format->extension);
    else if (known->library != choice.format->library)
        choice.format = &*known;
    // Reached only after the user has accepted. What is remembered is the final format, so a typed
    // extension also decides the filter of the next dialog.
    setLastDialogPath(choice.path, folderKey, true);
    remembered.setValue(formatKey, choice.format->filter);
    return choice;
}
