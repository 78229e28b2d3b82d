/*
 * Brings preset files from outside into the library and writes single presets out to a place the
 * user chooses. An import checks each file against the presets already known, copies those that
 * pass and enters the file name under one heading of an HTML report. The paths of the copies are
 * returned with that report, so the caller can go on with the new files.
 */
#include "postprocessing/presets/preset_exchange.h"

#include "model/series/exposure_series.h"
#include "postprocessing/presets/preset_library.h"
#include "postprocessing/presets/preset_tile.h"
#include "ui/main_window_interface.h"
#include "ui/usage_statistics.h"
#include "ui/user_paths.h"
#include "ui/windows/file_dialog.h"

#include <QCoreApplication>
#include <QFileInfo>

// The context has to match that of the translation files; under another one the source text would
// appear untranslated.
static QString tr(const char* text)
{
    return QCoreApplication::translate("HDRPresetsDockWidget", text);
}

static QString presetDialogFolder()
{
    const QString chosen = g_pMainWindow ? g_pMainWindow->presetFolder() : QString();
    return firstFolder({chosen, folderOfPhotos(), lastDialogPath(commonFolderKey)});
}

QStringList choosePresetFiles(QWidget* parent)
{
    return FileDialog::chooseFiles(parent, tr("Presets importieren"), presetDialogFolder(), tr("ini (*.ini)"));
}

PresetImport importPresetFiles(const QStringList& paths)
{
    // The values index both arrays below and set the order of the report, so the headings must
    // follow the same order. Sections has to stay last, as it is their number.
    enum { Imported, Present, Incompatible, Faulty, OfAddon, NotWritten, Sections };
    const QString headings[Sections] = {tr("Importierte Presets:"),         tr("Bereits vorhandene Presets:"),
                                        tr("Inkompatible Presets:"),        tr("Fehlerhafte Presets:"),
                                        tr("Zu Addons gehörende Presets:"), tr("Nicht gespeicherte Presets:")};
    QString names[Sections];
    std::vector<PresetIdentity> present = presetIdentities();
    QStringList copies;
    for (const QString& path : paths) {
        int section = Faulty;
        switch (checkPresetFile(path, present)) {
        case PresetImportable:
            // Counts as not written until the copy exists.
            section = NotWritten;
            if (const QString copy = importPreset(path); !copy.isEmpty()) {
                countUse("m_iPresetsImported");
                section = Imported;
                copies << copy;
                // Makes a second file with the same identity in this import count as already
                // present.
                present.push_back(presetIdentity(copy));
            }
            break;
        case PresetWithoutTimeStamp:
        case PresetWithoutName:
        case PresetWithoutCategory:
            break;
        case PresetIncompatible:
            section = Incompatible;
            break;
        case PresetPresent:
            section = Present;
            break;
        case PresetOfAddon:
            section = OfAddon;
            break;
        }
        // Escaped, because a file name with an angle bracket or ampersand would otherwise be read
        // as markup.
        names[section] += "<br/> - " + QFileInfo(path).fileName().toHtmlEscaped();
    }

    QStringList report;
    for (int section = 0; section < Sections; ++section)
        if (!names[section].isEmpty())
            report << QStringLiteral("<font color=\"%1\">").arg(section == Imported ? "#5fbf5f" : "#bf5f5f") +
                          headings[section] + names[section] + "</font>";
    return {copies, report.join("<br/><br/>")};
}

void exportPreset(QWidget* parent, const CPostProcessing& chain)
{
    const QString title = chain.getFullDisplayName();
    FileDialog dialog(parent, tr("Preset exportieren"), presetDialogFolder(), tr("ini (*.ini)"));
    dialog.setDefaultSuffix("ini");
    // A slash would be taken for a folder: "Day/Night" is offered as "Day-Night".
    dialog.selectFile(title.isEmpty() ? tr("MyPreset") : QString(title).replace('/', '-'));
    QString path = dialog.savePath();
    if (path.isEmpty())
        return;
    // The comparison is exact, so "look.INI" takes this branch as well.
    if (QFileInfo(path).suffix() != "ini")
        path = freePath(path, "ini");
    if (chain.writeToFile(path, true))
        countUse("m_iPresetsExported");
    else
        showPresetNotSaved(parent);
}
