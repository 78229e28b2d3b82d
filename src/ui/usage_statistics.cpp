/*
 * Keeps a fixed set of named integer counters in memory and mirrors them in an ini file. The
 * constructor reads the file, writes it back and then publishes the instance through a pointer
 * that the free functions use; the destructor withdraws it. Each change of a counter rewrites the
 * file at once, so nothing has to be flushed at the end.
 */
#include "ui/usage_statistics.h"

#include "core/ini_file.h"
#include "ui/program_version.h"

#include <algorithm>

namespace {

// The position of a name here is its index in m_Counters, while the file stores values by name. So
// an entry may be added or moved, but one that is renamed starts again from 0.
const QStringList counterKeys = {
    "m_iProgramStarted",
    "m_iReservedImports",
    "m_iReservedImagesLoaded",
    "m_iImagesSaved",
    "m_iExposureSeriesLoaded",
    "m_iSingleImagesLoaded",
    "m_iLIFImports",
    "m_iLIFImagesLoaded",
    "m_iProjectsLoaded",
    "m_iProjectsSaved",
    "m_iUndoLoaded",
    "m_iUndoSaved",
    "m_iImagesExported",
    "m_iExposureSeriesExported",
    "m_iPanoramaViewerOpened",
    "m_iHDRPainterOpened",
    "m_iImageBrowserOpened",
    "m_iBatchProcessingOpened",
    "m_iDragDropLoadProject",
    "m_iDragDropLoadImage",
    "m_iDragDropLoadSeries",
    "m_iDragDropLoadFolder",
    "m_iImagesFromPlugin",
    "m_iBenchmarkOpened",
    "m_iHomepageOpened",
    "m_iHelpOpened",
    "m_iUpdatepageOpened",
    "m_iAboutOpened",
    "m_iOptionsOpened",
    "m_iWindowsResetted",
    "m_iHMirrorClicked",
    "m_iVMirrorClicked",
    "m_iRotateLeftClicked",
    "m_iRotateRightClicked",
    "m_iAlignScrollClicked",
    "m_iAlignRotateClicked",
    "m_iAlignZoomClicked",
    "m_iAlignDetailClicked",
    "m_iAlignMikroDetailClicked",
    "m_iPresetCombinerOpened",
    "m_iPresetCreated",
    "m_iPresetDeleted",
    "m_iPresetsImported",
    "m_iPresetsExported",
    "m_iExifViewed",
    "m_iBorderPixelViewed",
    "m_iLuminanceMapViewed",
    "m_iLargestImageLoaded",
    "m_iExposureSeriesImagesLoaded",
    "m_iSeriesHighestImageAmount",
    "m_iAnimModeUsed",
    "m_iHDRDynamicHighUsed",
    "m_iHDRDynamicOptimalUsed",
    "m_iHDRDynamicCompressedUsed",
    "m_iHighestPPCalcTime",
    "m_iPresetRenamed",
    "m_iPresetResorted",
    "m_iRawDevMotiv0",
    "m_iRawDevMotiv1",
    "m_iRawDevMotiv2",
    "m_iRawDevMotiv3",
    "m_iRawDevMotiv4",
    "m_iRawDevMotiv5",
    "m_iRawDevMotiv6",
    "m_iRawDevMotiv7",
    "m_iRawDevMotiv8",
    "m_iRawDevMotiv9",
    "m_iWebAnimCreated",
    "m_iVideoCreated",
    "m_iVrmlCreated",
    "m_iRawWindowOpened",
    "m_iStencilWindowOpened",
    "m_iSelectivePaintWindowOpened",
    "m_iHistoryBrowserOpened",
    "m_iOriginalImageCropOpened",
};

// These keep the largest amount ever reported.
const QStringList maximumKeys = {"m_iLargestImageLoaded", "m_iSeriesHighestImageAmount", "m_iHighestPPCalcTime"};

// Held during the whole call into the instance, so the destructor waits until other threads have
// left it. Where both locks are needed, this one is taken before m_Mutex.
std::mutex currentMutex;
HDRStatistic* current = nullptr;

} // namespace

void countUse(const QString& key, int amount)
{
    const std::lock_guard lock(currentMutex);
    if (current)
        current->update(key, amount);
}

QString useReport()
{
    const std::lock_guard lock(currentMutex);
    return current ? current->getReport() : QString();
}

HDRStatistic::HDRStatistic(const QString& folder) : m_sPath(folder), m_Counters(counterKeys.size())
{
    // Loading comes first, or the zeros of the new vector would overwrite the stored counts. Both
    // calls run without m_Mutex, as countUse can't reach the instance before the last line
    // publishes it.
    load();
    save();
    const std::lock_guard lock(currentMutex);
    current = this;
}

HDRStatistic::~HDRStatistic()
{
    const std::lock_guard lock(currentMutex);
    // A later instance may have taken the place; then it stays.
    if (current == this)
        current = nullptr;
}

QStringList HDRStatistic::keys()
{
    return counterKeys;
}

void HDRStatistic::update(const QString& key, int amount)
{
    const std::lock_guard lock(m_Mutex);
    const auto index = counterKeys.indexOf(key);
    if (index < 0)
        return;
    const int before = m_Counters[index];
    // With 12 stored and 8 reported, a maximum stays 12, while an ordinary counter becomes 20.
    m_Counters[index] = maximumKeys.contains(key) ? std::max(before, amount) : before + amount;
    // A maximum that wasn't exceeded, or an amount of 0, costs no writing. save() runs under the
    // lock held here and must not take it again, since std::mutex isn't recursive.
    if (m_Counters[index] != before)
        save();
}

int HDRStatistic::value(const QString& key) const
{
    const std::lock_guard lock(m_Mutex);
    const auto index = counterKeys.indexOf(key);
    // An unknown key can't be told from a counter that is still 0.
    return index < 0 ? 0 : m_Counters[index];
}

void HDRStatistic::load()
{
    const QSettings file(m_sPath + "statistic.ini", QSettings::IniFormat);
    // A missing entry, or one that isn't a number, becomes 0.
    for (qsizetype i = 0; i < counterKeys.size(); ++i)
        m_Counters[i] = file.value(counterKeys[i]).toInt();
}

void HDRStatistic::save() const
{
    writeSettingsFile(m_sPath + "statistic.ini", [this](QSettings& file) {
        file.setValue("Title", "This values are generated for support and debug purposes.");
        file.setValue("VERSION_FAMILY", ProgramVersion::family);
        file.setValue("VERSION", ProgramVersion::number);
        file.setValue("VERSION_MAJOR", ProgramVersion::major);
        file.setValue("VERSION_MINOR", ProgramVersion::minor);
        file.setValue("VERSION_BUILD", ProgramVersion::build);
        for (qsizetype i = 0; i < counterKeys.size(); ++i)
            file.setValue(counterKeys[i], m_Counters[i]);
    });
}
