/*
 * Builds the options page for exported files and external editors, and offers the dialog in which
 * an editor program is chosen. Format, name parts and editor paths are tied to fields of
 * m_Options. Each change signalled by m_Controls refreshes the example name, which comes from the
 * same exportName rule and the chosen format.
 */
#include "ui/options/export_page.h"

#include "ui/options/form.h"
#include "ui/user_paths.h"
#include "ui/windows/file_dialog.h"

#include <QCheckBox>
#include <QComboBox>
#include <QFileInfo>
#include <QLineEdit>
#include <QValidator>

namespace {

// Replaces what can't stand in the name of a file while it is typed.
class FileNameValidator : public QValidator
{
public:
    using QValidator::QValidator;
    // Corrects the text in place and accepts it at once, so typing is never blocked; a character
    // that can't stand in a name is dealt with by fileNamePart as it is entered.
    State validate(QString& text, int&) const override
    {
        text = fileNamePart(text);
        return Acceptable;
    }
};

} // namespace

HDRExportPage::HDRExportPage(ProgramOptions& options, OptionControls& controls)
    : OptionPage("properties_program", options, controls)
{
    auto* group = addGroup(m_pColumn, tr("Externe Programme"));
    addFormat(group);
    group->addSpacing(10);
    addNames(group);
    group->addSpacing(10);
    addEditors(group);
    m_pColumn->addStretch();
}

void HDRExportPage::addFormat(QBoxLayout* group)
{
    auto* row = addRow(group);
    addLabel(row, tr("Exportformat:"), 164);
    auto* format = addControl(row, new QComboBox, tr("tooltip Exportformat"), {130, 0});
    format->addItems({tr("TIF 8-Bit (*.tif)"), tr("Jpeg 8-Bit (*.jpg)"), tr("TIFF 16-Bit (*.tiff)")});
    m_Controls.tie(format, m_Options.exportFormat);
    row->addStretch();
    auto* toSource = new QCheckBox(tr("Exportdateien im Originalpfad speichern"));
    m_Controls.tie(addControl(row, toSource, tr("Tooltip im Originalpfad speichern")), m_Options.exportToSource);
}

void HDRExportPage::addNames(QBoxLayout* group)
{
    // A widget of its own, so that the whole row can be hidden in one go.
    auto* names = new QWidget;
    // The leading dot restricts the style to plain QWidget objects; the labels and line edits
    // inside keep their looks.
    names->setStyleSheet(".QWidget { background: transparent; }");
    group->addWidget(names);
    auto* row = new QHBoxLayout(names);
    row->setContentsMargins(0, 0, 0, 0);
    row->setAlignment(Qt::AlignLeft);
    const auto addPart = [&](const char* name, const char* tip, QString& part) {
        addLabel(row, tr(name), 70);
        auto* line = addControl(row, new QLineEdit, tr(tip), {110, 24});
        line->setValidator(new FileNameValidator(line));
        m_Controls.tie(line, part);
        row->addSpacing(20);
    };
    addPart(QT_TR_NOOP("Datei-Prefix:"), QT_TR_NOOP("Prefix eingeben"), m_Options.exportPrefix);
    addPart(QT_TR_NOOP("Datei-Suffix:"), QT_TR_NOOP("Suffix eingeben"), m_Options.exportSuffix);
    auto* example = addLabel(row, {}, 210);
    connect(&m_Controls, &OptionControls::changed, names, [=, this] {
        // Prefix and suffix are offered only while exports go to the folder of the originals.
        names->setVisible(m_Options.exportToSource);
        example->setText("-> <b>" + exampleName() + "</b>");
    });
}

QString HDRExportPage::exampleName() const
{
    // Indexed by the export format, so the order must match the items in addFormat: 0 is .tif, 1
    // is .jpg and 2 is .tiff.
    constexpr const char* extensions[] = {".tif", ".jpg", ".tiff"};
    return m_Options.exportName(tr("Dateiname")) + extensions[m_Options.exportFormat];
}

void HDRExportPage::addEditors(QBoxLayout* group)
{
    for (int i = 0; i < ProgramOptions::editorCount; ++i) {
        auto* row = addRow(group);
        addLabel(row, ProgramOptions::getEditorName(i), 160);
        addPath(row, m_Options.editors[size_t(i)], tr("EXTERNAL_EDITOR"), tr("Programm auswählen"),
                [this](const QString& former) { return askForEditorProgram(this, former); });
    }
}

QString askForEditorProgram(QWidget* parent, const QString& former)
{
    // The file itself is looked up only if its folder is there. An empty or vanished path makes
    // the dialog start in /usr/bin.
    const bool isThere = isFolderThere(QFileInfo(former).path()) && QFileInfo::exists(former);
    // A free function has no tr() of a class, so the context is named here.
    return FileDialog::chooseFile(parent, QCoreApplication::translate("HDROptionsWindow", "Programm auswählen"),
                                  isThere ? former : "/usr/bin");
}
