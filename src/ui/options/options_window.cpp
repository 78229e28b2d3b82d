/*
 * Lets the user edit a copy of the program options on four tabs and puts it in force on request.
 * Each opening refills the copy, which the pages and their controls refer to, so the pages are
 * built just once. Edits go into m_Options at once and enable the apply button; applying hands the
 * copy over, reads back the settled result and shows it.
 */
#include "ui/options/options_window.h"

#include "ui/options/calculation_page.h"
#include "ui/options/export_page.h"
#include "ui/options/file_format_page.h"
#include "ui/options/form.h"
#include "ui/options/program_page.h"
#include "ui/program_state.h"
#include "ui/settings_file.h"
#include "ui/theme.h"

#include <QPushButton>
#include <QShowEvent>
#include <QTabWidget>

HDROptionsWindow::HDROptionsWindow(QWidget* parent)
    : HDRInfoDialog(parent), m_Controls(this), m_pTabWidget(new QTabWidget)
{
    setObjectName("options_window");
    setWindowIcon(themeIcon("properties"));
    setWindowTitle(tr("Einstellungen"));

    m_pTabWidget->setObjectName("options_programm_tab"); // in the order of OptionsPage
    m_pTabWidget->addTab(new HDRProgramPage(m_Options, m_Controls, m_sLocale), tr("Programm"));
    m_pTabWidget->addTab(new HDRExportPage(m_Options, m_Controls), tr("Export"));
    m_pTabWidget->addTab(new HDRCalculationPage(m_Options, m_Controls), tr("Berechnung"));
    m_pTabWidget->addTab(new HDRFileFormatPage(m_Options, m_Controls), tr("Speicherformate"));
    connect(m_pTabWidget, &QTabWidget::currentChanged, this, &HDROptionsWindow::tabChanged);

    QVBoxLayout* const column = addColumn();
    column->addWidget(m_pTabWidget);
    column->addLayout(createButtons());

    // showValues() blocks edited(), so filling the controls doesn't enable the button.
    connect(&m_Controls, &OptionControls::edited, m_pApplyButton, [this] { m_pApplyButton->setEnabled(true); });
    createInfoPanel();
}

QLayout* HDROptionsWindow::createButtons()
{
    auto* row = new QHBoxLayout;
    const auto addButton = [&](const QString& text, const QString& tip, void (HDROptionsWindow::*clicked)()) {
        auto* button = addControl(row, new QPushButton(text), tip, {76, 34});
        connect(button, &QPushButton::clicked, this, clicked);
        return button;
    };
    auto* defaults =
        addButton({}, tr("Einstellungen auf Standardwerte zurücksetzen"), &HDROptionsWindow::defaultClicked);
    defaults->setObjectName("m_pDefaultButton");
    defaults->setIcon(themeIcon("SetDefault"));
    defaults->setFixedWidth(34);
    row->addStretch();
    m_pOkButton = addButton(tr("OK"), tr("Einstellungen Bestätigen"), &HDROptionsWindow::confirmClicked);
    addButton(tr("Abbrechen"), tr("Einstellungen Abbrechen"), &HDROptionsWindow::cancelClicked);
    m_pApplyButton = addButton(tr("Übernehmen"), tr("Einstellungen Übernehmen"), &HDROptionsWindow::applyClicked);
    m_pOkButton->setDefault(true); // also for Enter in a field
    m_pOkButton->setFocus();
    return row;
}

void HDROptionsWindow::showEvent(QShowEvent* event)
{
    if (event->spontaneous()) // back from the task bar, with all edits
        return HDRInfoDialog::showEvent(event);
    m_bApplied = false;
    // m_OptionsBefore stays as it is until the next opening, while m_Options follows the controls.
    m_Options = m_OptionsBefore = programOptions();
    m_sLocale = getProgramState()->m_sLocale;
    m_Controls.showValues();
    m_pApplyButton->setEnabled(false);
    m_pTabWidget->setCurrentIndex(0);
    // currentChanged() is not emitted when the first tab was already current, so the help is set
    // here in any case.
    tabChanged(0);
    HDRInfoDialog::showEvent(event);
}

void HDROptionsWindow::applyClicked()
{
    // setLocale() is called just for a changed language; its failure is reported together with
    // that of the options.
    const bool isLanguageKept =
        m_sLocale == getProgramState()->m_sLocale || getProgramState()->setLocale(m_sLocale);
    if (!applyProgramOptions(m_Options) || !isLanguageKept)
        tellSettingsAreLost(this);
    // Applying can alter the choice, for instance replace characters in the export prefix, so the
    // controls must show what is now in force.
    m_Options = programOptions();
    m_Controls.showValues();
    // Compared with the state at opening, not with the last click: applying a change and then
    // applying its reversal ends with false.
    m_bApplied = changesPictures(m_OptionsBefore, m_Options);
    m_pApplyButton->setEnabled(false);
}

void HDROptionsWindow::confirmClicked()
{
    applyClicked();
    accept();
}

void HDROptionsWindow::cancelClicked()
{
    // This drops edits not yet applied; what "Übernehmen" has put in force stays.
    reject();
}

void HDROptionsWindow::defaultClicked()
{
    // The index of the tab serves as OptionsPage, so tabs and enumerators must keep the same
    // order.
    setDefaults(m_Options, OptionsPage(m_pTabWidget->currentIndex()));
    m_Controls.showValues();
    // showValues() has swallowed edited(), so the button is enabled by hand.
    m_pApplyButton->setEnabled(true);
}

void HDROptionsWindow::tabChanged(int index)
{
    switch (index) {
    case CalculationPage:
        return showHelp(tr("HDROptionsWindow Berechnung lumetra"));
    case FileFormatPage:
        return showHelp(tr("HDROptionsWindow Fileformat"));
    default:
        return showHelp(tr("HDROptionsWindow Programm lumetra") + tr("HDROptionsWindow Undo") +
                        tr("HDROptionsWindow Compression") + tr("HDROptionsWindow Previewsize"));
    }
}
