#pragma once

#include "ui/options/option_controls.h"
#include "ui/options/program_options.h"
#include "ui/windows/dialog_base.h"

class QPushButton;
class QTabWidget;

// The window "Einstellungen". It edits a copy of the program options, which only "OK" and "Übernehmen" put in
// force.
class HDROptionsWindow : public HDRInfoDialog
{
    Q_OBJECT

public:
    explicit HDROptionsWindow(QWidget* parent);

    // Whether pictures calculated before the window was opened look different with the options now in force.
    bool m_bApplied = false;

protected:
    void showEvent(QShowEvent* event) override;

private slots:
    void confirmClicked();
    void cancelClicked();
    void applyClicked();
    void defaultClicked(); // of the page that is shown
    void tabChanged(int index);

private:
    QLayout* createButtons();

    ProgramOptions m_Options, m_OptionsBefore;
    QString m_sLocale;
    OptionControls m_Controls;
    QTabWidget* m_pTabWidget;
    QPushButton* m_pOkButton;
    QPushButton* m_pApplyButton;
};
