#pragma once

#include "ui/options/program_options.h"

#include <QCoreApplication>
#include <QWidget>

class OptionControls;
class QBoxLayout;
class QLabel;

// Pictures for other programs: their format and names, and the programs
class HDRExportPage : public QWidget
{
    Q_DECLARE_TR_FUNCTIONS(HDROptionsWindow)

public:
    HDRExportPage(ProgramOptions& options, OptionControls& controls);

private:
    void addFormat(QBoxLayout* group);
    void addNames(QBoxLayout* group);
    void addEditors(QBoxLayout* group);
    QString exampleName() const;

    ProgramOptions& m_Options;
    OptionControls& m_Controls;
};

QString askForEditorProgram(QWidget* parent, const QString& former); // its path; empty: cancelled
