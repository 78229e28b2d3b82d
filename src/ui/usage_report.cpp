/*
 * Writes the usage counters as one HTML page with translated labels and numbers in the shown
 * locale. getReport opens the page, passes one Report through the add functions and closes the
 * page at the end. Each of them appends to the same html, so the order of the calls is the order
 * on the page. The counters are only read.
 */
#include "ui/usage_statistics.h"

#include "ui/program_state.h"
#include "ui/program_version.h"

#include <QCoreApplication>

// The counters as a page to read. Its texts are listed in translations/keys.h.

namespace {

// The labels reach this call through a variable, where Qt's tools can't collect them, so a new
// label needs its entry in the list as well. Without a translation the source text itself is
// shown.
QString translated(const char* text)
{
    return QCoreApplication::translate("Statistic", text);
}

// Holds a reference to the counters and not a copy, so it mustn't outlive them. The html grows
// with each call.
struct Report
{
    const HDRStatistic& counters;
    QString html;

    int value(const char* key) const { return counters.value(key); }
    // A line already ends with a break, so a gap of 1 leaves one empty line and a gap of 2 leaves
    // two.
    void gap(int lines = 1) { html += QString("<br/>").repeated(lines); }
    void section(const char* heading) { html += "<b>" + translated(heading) + "</b><br/><br/>"; }
    void line(const char* label, const char* key)
    {
        // The key is the counter's name as text, so the compiler doesn't notice a misspelt one.
        html += translated(label) + shownColon() + shownLocale().toString(value(key)) + "<br/>";
    }
    void decimal(const char* label, double number)
    {
        // Always two decimals, so 2.5 is shown as 2.50, with the decimal sign of the locale.
        html += translated(label) + shownColon() + shownLocale().toString(number, 'f', 2) + "<br/>";
    }
};

void addFiles(Report& report)
{
    report.section("Laden & Speichern");
    report.line("Belichtungsreihen eingeladen", "m_iExposureSeriesLoaded");
    report.line("Ergebnisbilder gespeichert", "m_iImagesSaved");
    report.gap();
    report.line("Bestehende Projekte eingeladen", "m_iProjectsLoaded");
    report.line("Neue Projekte angelegt", "m_iProjectsSaved");
    report.gap();
    report.line("In Belichtungsreihen geladene Bilddateien", "m_iExposureSeriesImagesLoaded");
    // Without a loaded series there is no average, and the line is left out rather than divided by
    // zero. The cast keeps the fraction: 7 files in 2 series give 3.50, not 3.
    if (const int series = report.value("m_iExposureSeriesLoaded"); series > 0)
        report.decimal("Durchschnittliche Anzahl Bilddateien pro Belichtungsreihe",
                       double(report.value("m_iExposureSeriesImagesLoaded")) / series);
    report.line("Höchste Anzahl von Bilddateien in einer Belichtungsreihe", "m_iSeriesHighestImageAmount");
    // The counter holds single pixels: 24000000 is shown as 24.00.
    report.decimal("Größte geladene Bilddatei (in Megapixel)", report.value("m_iLargestImageLoaded") / 1e6);
    report.gap();
    report.line("An Externe Programme übertragene Bilddateien", "m_iImagesExported");
    report.line("An Externe Programme übertragene Belichtungsreihen", "m_iExposureSeriesExported");
    report.line("Vom Plugin importierte Bilddateien", "m_iImagesFromPlugin");
    report.gap();
    report.line("Gesicherte Wiederherstellungspunkte", "m_iUndoSaved");
    report.line("Geladene Wiederherstellungspunkte", "m_iUndoLoaded");
    report.gap();
    report.line("Einzelbilder per Drag & Drop geladen", "m_iDragDropLoadImage");
    report.line("Belichtungsreihen per Drag & Drop geladen", "m_iDragDropLoadSeries");
    report.line("Projekte per Drag & Drop geladen", "m_iDragDropLoadProject");
    report.line("Ordner per Drag & Drop geladen", "m_iDragDropLoadFolder");
    report.gap(2);
}

void addPresets(Report& report)
{
    report.section("Post-Processing & Voreinstellungen");
    // The counter holds milliseconds: 1500 is shown as 1.50.
    report.decimal("Aufwendigste Berechnung (in Sekunden)", report.value("m_iHighestPPCalcTime") / 1e3);
    report.line("Echtzeit Animationsmodus", "m_iAnimModeUsed");
    report.gap();
    report.line("Voreinstellungen erzeugt", "m_iPresetCreated");
    report.line("Voreinstellungen gelöscht", "m_iPresetDeleted");
    report.line("Voreinstellungen importiert", "m_iPresetsImported");
    report.line("Voreinstellungen exportiert", "m_iPresetsExported");
    report.line("Voreinstellungen umbenannt", "m_iPresetRenamed");
    // The sections bring their own distance to the next one, so a section that is moved or added
    // needs a gap at its end.
    report.gap(3);
}

void addModules(Report& report)
{
    report.section("Modulnutzung");
    report.line("Bilddaten-Browser geöffnet", "m_iImageBrowserOpened");
    report.line("Stapelverarbeitung geöffnet", "m_iBatchProcessingOpened");
    report.line("HDR-Painter aktiviert", "m_iHDRPainterOpened");
    report.line("EXIF-Informationen geöffnet", "m_iExifViewed");
    report.line("RAW-Entwicklung geöffnet", "m_iRawWindowOpened");
    report.line("Kratzer & Sensorfehlerkorrektur geöffnet", "m_iStencilWindowOpened");
    report.gap();
    report.line("Tiefekarte angesehen", "m_iLuminanceMapViewed");
    report.gap();
    report.line("Web-Präsentationen erzeugt", "m_iWebAnimCreated");
    report.line("Videos erzeugt", "m_iVideoCreated");
    report.line("3D-Objekte nach VRML exportiert", "m_iVrmlCreated");
    report.gap();
    report.line("Einstellungen geöffnet", "m_iOptionsOpened");
    report.line("Hilfe geöffnet", "m_iHelpOpened");
    report.line("Homepage aufgerufen", "m_iHomepageOpened");
    report.line("Updatepage aufgerufen", "m_iUpdatepageOpened");
    report.line("About Fenster angezeigt", "m_iAboutOpened");
    report.gap();
    report.line("Fenster zurückgesetzt", "m_iWindowsResetted");
    report.gap(2);
}

void addTurns(Report& report)
{
    // The last section, which is why no gap follows its lines.
    report.section("Zusatzfunktionen");
    report.line("Belichtungsreihe horizontal gespiegelt", "m_iHMirrorClicked");
    report.line("Belichtungsreihe vertikal gespiegelt", "m_iVMirrorClicked");
    report.line("Belichtungsreihe nach links rotiert", "m_iRotateLeftClicked");
    report.line("Belichtungsreihe nach rechts rotiert", "m_iRotateRightClicked");
}

} // namespace

QString HDRStatistic::getReport() const
{
    // The name and the edition are looked up in the context "Program", the last word in
    // "Statistic" like the labels.
    const QString title = QCoreApplication::translate("Program", "VERSION_NAME LUMETRA") + ' ' +
                          QCoreApplication::translate("Program", "LUMETRA VERSION_PRO") + " - " +
                          ProgramVersion::text + " - " + translated("Statistik");
    // The large font ends with the title. The centring and the smaller font stay open for the
    // whole page until the return below closes them.
    Report report = {*this, "<center><font size=\"5\">" + title + "<br/><br/></font><font size=\"4\">"};
    // Stands above the first section and so has no heading of its own.
    report.line("Programmstarts", "m_iProgramStarted");
    report.gap();
    addFiles(report);
    addPresets(report);
    addModules(report);
    addTurns(report);
    return report.html + "</font></center>";
}
