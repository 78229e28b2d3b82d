#pragma once

#include "ui/options/option_page.h"

class QLabel;

// Pictures for other programs: their format and names, and the programs
class HDRExportPage : public OptionPage
{
    Q_DECLARE_TR_FUNCTIONS(HDROptionsWindow)

public:
    HDRExportPage(ProgramOptions& options, OptionControls& controls);

private:
    void addFormat(QBoxLayout* group);
    void addNames(QBoxLayout* group);
    void addEditors(QBoxLayout* group);
    QString exampleName() const;
};

QString askForEditorProgram(QWidget* parent, const QString& former); // its path; empty: cancelled
