/*
 * Writes the result to a file and starts another program with it. The user picks an editor from a
 * submenu of the file menu, or clicks the button for the program that the photos came from; both
 * end in sendTo. That finds the program first, asking for it if necessary, then has ResultSaving
 * write the picture, and at last starts the program. The name of the source program is kept here
 * and falls back to "none" with each document reset.
 */
#include "mainwindow/output/external_editors.h"

#include "core/log.h"
#include "core/progress.h"
#include "mainwindow/actions.h"
#include "mainwindow/calculation/calculation_scope.h"
#include "mainwindow/dialog_folder.h"
#include "mainwindow/document/documents.h"
#include "mainwindow/output/result_saving.h"
#include "model/files/image_writer.h"
#include "model/progress_phases.h"
#include "model/series/exposure_series.h"
#include "postprocessing/assistants/export_buttons.h"
#include "postprocessing/dock/post_processing_dock.h"
#include "ui/options/export_page.h"
#include "ui/program_state.h"
#include "ui/settings_file.h"
#include "ui/system_reason.h"
#include "ui/theme.h"
#include "ui/windows/message_box.h"

#include <algorithm>
#include <QDir>
#include <QMenu>
#include <QProcess>

ExternalEditors::ExternalEditors(HDRMainWindow& window)
    : QObject(&window), m_Window(window), m_pMenu(new QMenu(tr("Senden an"), &window))
{
    m_pMenu->setObjectName("sendResultImageTo");
    m_pMenu->setIcon(themeIcon("sendResultImageTo"));
    // The actions are added in the order of the editor numbers, and namePrograms finds them again
    // by that position. Nothing may be inserted between them.
    for (int editor = 0; editor < ProgramOptions::editorCount; ++editor)
        m_pMenu->addAction(ProgramOptions::getEditorName(editor), this, [this, editor] { sendTo(editor); });
    connect(m_pMenu, &QMenu::aboutToShow, this, &ExternalEditors::namePrograms);
    const WindowActions& actions = *window.m_pActions;
    const QList<QAction*> entries = actions.file->actions();
    // Looks for the first separator behind saveResult and puts the submenu before it, at the end
    // of that group. The file menu must have such a separator, since the iterator is dereferenced
    // without a test.
    const auto endOfSaving =
        std::ranges::find_if(std::ranges::find(entries, actions.saveResult), entries.end(), &QAction::isSeparator);
    actions.file->insertMenu(*endOfSaving, m_pMenu);

    connect(actions.saveResult, &QAction::enabledChanged, this, &ExternalEditors::updateActions);
    // The signal reports only later changes, so the state at the start has to be fetched by hand.
    updateActions();
    connect(&window.m_pPostProcessing->group<ExportButtons>(), &ExportButtons::sendClicked, this,
            &ExternalEditors::sendToEditorByName);
    connect(window.m_pDocuments, &Documents::documentReset, this, [this] { setImportApplication("none"); });
}

// What can be saved can be sent.
void ExternalEditors::updateActions()
{
    // The submenu's own action is included, so the entry in the file menu is greyed out together
    // with its contents.
    for (QAction* const action : m_pMenu->actions() + QList{m_pMenu->menuAction()})
        action->setEnabled(m_Window.m_pActions->saveResult->isEnabled());
}

// Behind the number, which has no program yet.
void ExternalEditors::namePrograms()
{
    // Runs each time the menu opens, so programs changed in the options appear. The text is built
    // from the editor's name each time; adding to the old text would repeat the program.
    for (int editor = 0; editor < ProgramOptions::editorCount; ++editor) {
        QString text = ProgramOptions::getEditorName(editor);
        // In a menu a single & marks a shortcut letter and is not shown, so "A&B" has to become
        // "A&&B".
        if (const QString program = programOptions().validatedExecutablePath(editor, false); !program.isEmpty())
            text += shownColon() + QFileInfo(program).fileName().replace('&', "&&");
        m_pMenu->actions()[editor]->setText(text);
    }
}

// --- The editor that the photos came from ---

void ExternalEditors::setImportApplication(const QString& name)
{
    m_sSourceApplication = name;
    m_Window.m_pPostProcessing->group<ExportButtons>().setExportTargets(name);
    logLine("Set ImportApplication: %s", qUtf8Printable(name));
}

void ExternalEditors::sendToEditorByName()
{
    // Maps names to editor numbers; editor 0 has none. The name must match exactly what
    // setImportApplication was given. "none" is not in the table, so nothing is sent then.
    static const QHash<QString, int> editors = {{"Photoshop", 1}, {"Lightroom", 2}, {"Photoshop Elements", 3}};
    // The document closes only after sendTo has returned true; a cancelled or failed sending
    // leaves it open.
    if (editors.contains(m_sSourceApplication) && sendTo(editors[m_sSourceApplication]))
        m_Window.m_pDocuments->closeDocument();
}

// --- Sending ---

bool ExternalEditors::sendTo(int editor)
{
    if (!g_pExposureSeries)
        return false;
    setExternalEditorIndex(editor);
    // Comes before the writing, so that no file is left behind when there is no program to open
    // it.
    const QString program = programOf(editor);
    if (program.isEmpty())
        return false;
    const QString file = writeExport();
    if (file.isEmpty())
        return false;
    // The program runs on independently, and true means only that it has started. The path is one
    // argument of the list, so blanks in it need no quotes. If the start fails, the written file
    // stays and the message names it.
    if (!QProcess::startDetached(program, {file})) {
        tell(tr("Das Programm konnte nicht gestartet werden:") + '\n' + program + "\n\n" +
             tr("Das Bild liegt hier:") + '\n' + file);
        return false;
    }
    countUse("m_iImagesExported");
    return true;
}

// Asks for one when the options know none.
QString ExternalEditors::programOf(int editor)
{
    // Works on a copy: the chosen program takes effect only through applyProgramOptions below.
    ProgramOptions options = programOptions();
    if (const QString known = options.validatedExecutablePath(editor); !known.isEmpty())
        return known;
    QString& program = options.editors[size_t(editor)];
    program = askForEditorProgram(&m_Window, program);
    if (program.isEmpty())
        return {};
    // The user's choice is tested before it is stored, so an unusable path does not get into the
    // options.
    if (options.validatedExecutablePath(editor).isEmpty()) {
        tell(tr("Das Programm konnte nicht gestartet werden:") + '\n' + program);
        return {};
    }
    // If the settings can't be stored, the user is told, but the sending goes on with the chosen
    // program.
    if (!applyProgramOptions(options))
        tellSettingsAreLost(&m_Window);
    return program;
}

// The path of the file; empty when there is none. The other program saves its own work there too, so it is no
// temporary folder.
QString ExternalEditors::writeExport()
{
    const ProgramOptions options = programOptions();
    const PictureFormat& format = pictureFormats()[size_t(options.exportFormat)];
    const QString photos = options.exportToSource ? folderOfPhotos() : QString();
    // The folder of the photos stands first and is empty unless the options want the export there;
    // the result folder follows as the alternative.
    const QString folder = firstFolder({photos, options.getResultFolder()});
    const QString name = ResultSaving::proposedName();
    const QString file =
        freePath(QDir(folder).filePath(options.exportToSource ? options.exportName(name) : name), format.extension);
    const QString unwritten = tr("Das Bild konnte nicht geschrieben werden:");
    // Asked before the picture is calculated, which would be wasted if the folder can't be written
    // to.
    const QString obstacle = whyUnwritable(folder);
    if (obstacle.isEmpty()) {
        // writeResult opens a scope of its own inside this one; this outer one is still open when
        // the error line below is written.
        const CalculationScope scope(CalculationScope::savingPhases); // its window tells why the writing fails
        if (m_Window.m_pResultSaving->writeResult(file, format))
            return file;
        progressText(PhaseNone, unwritten + ' ' + file, ProgressError);
        return {};
    }
    QString text = unwritten + '\n' + file + "\n\n" + obstacle;
    // The hint about the option helps only if the photos' folder is the one that failed.
    if (folder == photos)
        text +=
            "\n\n" +
            tr("Schalten Sie in den Einstellungen „Exportdateien im Originalpfad speichern“ aus, dann kommt das "
               "Bild in diesen Ordner:") +
            '\n' + firstFolder({options.getResultFolder()});
    tell(text);
    return {};
}

void ExternalEditors::tell(const QString& text)
{
    showWarning(&m_Window, m_pMenu->title(), text);
}
