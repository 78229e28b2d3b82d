#include "ui/usage_statistics.h"

#include "ui/program_version.h"
#include <algorithm>
#include <QCoreApplication>
#include <QSettings>

namespace {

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

/// These keep the largest amount ever reported.
const QStringList maximumKeys = {"m_iLargestImageLoaded", "m_iSeriesHighestImageAmount", "m_iHighestPPCalcTime"};

std::mutex currentMutex;
HDRStatistic* current = nullptr;

QString translated(const char* text)
{
    return QCoreApplication::translate("Statistic", text);
}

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
    load();
    save();
    const std::lock_guard lock(currentMutex);
    current = this;
}

HDRStatistic::~HDRStatistic()
{
    const std::lock_guard lock(currentMutex);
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
    m_Counters[index] = maximumKeys.contains(key) ? std::max(before, amount) : before + amount;
    if (m_Counters[index] != before)
        save();
}

int HDRStatistic::value(const QString& key) const
{
    const std::lock_guard lock(m_Mutex);
    const auto index = counterKeys.indexOf(key);
    return index < 0 ? 0 : m_Counters[index];
}

void HDRStatistic::load()
{
    const QSettings file(m_sPath + "statistic.ini", QSettings::IniFormat);
    for (qsizetype i = 0; i < counterKeys.size(); ++i)
        m_Counters[i] = file.value(counterKeys[i]).toInt();
}

void HDRStatistic::save() const
{
    QSettings file(m_sPath + "statistic.ini", QSettings::IniFormat);
    file.setValue("Title", "This values are generated for support and debug purposes.");
    file.setValue("VERSION_FAMILY", ProgramVersion::family);
    file.setValue("VERSION", ProgramVersion::number);
    file.setValue("VERSION_MAJOR", ProgramVersion::major);
    file.setValue("VERSION_MINOR", ProgramVersion::minor);
    file.setValue("VERSION_BUILD", ProgramVersion::build);
    for (qsizetype i = 0; i < counterKeys.size(); ++i)
        file.setValue(counterKeys[i], m_Counters[i]);
}

QString HDRStatistic::getReport() const
{
    QString report;
    const auto gap = [&](int lines = 1) { report += QString("<br/>").repeated(lines); };
    const auto line = [&](const char* label, const char* key) {
        report += translated(label) + ": " + QString::number(value(key)) + "<br/>";
    };
    const auto decimal = [&](const char* label, const char* format, double number) {
        report += translated(label) + QString::asprintf(format, number) + "<br/>";
    };
    const auto section = [&](const char* heading) { report += "<b>" + translated(heading) + "</b><br/><br/>"; };

    report += "<center><font size=\"5\">" + QCoreApplication::translate("Program", "VERSION_NAME LUMETRA") + ' ' +
              QCoreApplication::translate("Program", "LUMETRA VERSION_PRO") + " - " + ProgramVersion::text + " - " +
              translated("Statistik") + "<br/><br/></font><font size=\"4\">";
    line("Programmstarts", "m_iProgramStarted");
    gap();

    section("Laden & Speichern");
    line("Belichtungsreihen eingeladen", "m_iExposureSeriesLoaded");
    line("Ergebnisbilder gespeichert", "m_iImagesSaved");
    gap();
    line("Bestehende Projekte eingeladen", "m_iProjectsLoaded");
    line("Neue Projekte angelegt", "m_iProjectsSaved");
    gap();
    line("In Belichtungsreihen geladene Bilddateien", "m_iExposureSeriesImagesLoaded");
    if (const int series = value("m_iExposureSeriesLoaded"); series > 0)
        decimal("Durchschnittliche Anzahl Bilddateien pro Belichtungsreihe", "%6.2f",
                double(value("m_iExposureSeriesImagesLoaded")) / series);
    line("Höchste Anzahl von Bilddateien in einer Belichtungsreihe", "m_iSeriesHighestImageAmount");
    decimal("Größte geladene Bilddatei (in Megapixel)", ": %6.2f", value("m_iLargestImageLoaded") / 1e6);
    gap();
    line("An Externe Programme übertragene Bilddateien", "m_iImagesExported");
    line("An Externe Programme übertragene Belichtungsreihen", "m_iExposureSeriesExported");
    line("Vom Plugin importierte Bilddateien", "m_iImagesFromPlugin");
    gap();
    line("Gesicherte Wiederherstellungspunkte", "m_iUndoSaved");
    line("Geladene Wiederherstellungspunkte", "m_iUndoLoaded");
    gap();
    line("Einzelbilder per Drag & Drop geladen", "m_iDragDropLoadImage");
    line("Belichtungsreihen per Drag & Drop geladen", "m_iDragDropLoadSeries");
    line("Projekte per Drag & Drop geladen", "m_iDragDropLoadProject");
    line("Ordner per Drag & Drop geladen", "m_iDragDropLoadFolder");
    gap(2);

    section("Post-Processing & Voreinstellungen");
    decimal("Aufwendigste Berechnung (in Sekunden)", ": %.2f", value("m_iHighestPPCalcTime") / 1e3);
    line("Echtzeit Animationsmodus", "m_iAnimModeUsed");
    gap();
    line("Voreinstellungen erzeugt", "m_iPresetCreated");
    line("Voreinstellungen gelöscht", "m_iPresetDeleted");
    line("Voreinstellungen importiert", "m_iPresetsImported");
    line("Voreinstellungen exportiert", "m_iPresetsExported");
    line("Voreinstellungen umbenannt", "m_iPresetRenamed");
    gap(3);

    section("Modulnutzung");
    line("Bilddaten-Browser geöffnet", "m_iImageBrowserOpened");
    line("Stapelverarbeitung geöffnet", "m_iBatchProcessingOpened");
    line("HDR-Painter aktiviert", "m_iHDRPainterOpened");
    line("EXIF-Informationen geöffnet", "m_iExifViewed");
    line("RAW-Entwicklung geöffnet", "m_iRawWindowOpened");
    line("Kratzer & Sensorfehlerkorrektur geöffnet", "m_iStencilWindowOpened");
    gap();
    line("Tiefekarte angesehen", "m_iLuminanceMapViewed");
    gap();
    line("Web-Präsentationen erzeugt", "m_iWebAnimCreated");
    line("Videos erzeugt", "m_iVideoCreated");
    line("3D-Objekte nach VRML exportiert", "m_iVrmlCreated");
    gap();
    line("Einstellungen geöffnet", "m_iOptionsOpened");
    line("Hilfe geöffnet", "m_iHelpOpened");
    line("Homepage aufgerufen", "m_iHomepageOpened");
    line("Updatepage aufgerufen", "m_iUpdatepageOpened");
    line("About Fenster angezeigt", "m_iAboutOpened");
    gap();
    line("Fenster zurückgesetzt", "m_iWindowsResetted");
    gap(2);

    section("Zusatzfunktionen");
    line("Belichtungsreihe horizontal gespiegelt", "m_iHMirrorClicked");
    line("Belichtungsreihe vertikal gespiegelt", "m_iVMirrorClicked");
    line("Belichtungsreihe nach links rotiert", "m_iRotateLeftClicked");
    line("Belichtungsreihe nach rechts rotiert", "m_iRotateRightClicked");
    return report + "</font></center>";
}
