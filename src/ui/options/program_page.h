#pragma once

#include "ui/options/program_options.h"

#include <QCoreApplication>
#include <QWidget>

class OptionControls;
class QBoxLayout;

// Folders, language, projects and previews
class HDRProgramPage : public QWidget
{
    Q_DECLARE_TR_FUNCTIONS(HDROptionsWindow)

public:
    // The language has a file of its own: `locale` is the one that the window will store.
    HDRProgramPage(ProgramOptions& options, OptionControls& controls, QString& locale);

private:
    void addFolders(QBoxLayout* page);
    void addLanguages(QBoxLayout* page, QString& locale);
    void addCompression(QBoxLayout* row);
    void addUndo(QBoxLayout* page);
    void addPreview(QBoxLayout* page);

    ProgramOptions& m_Options;
    OptionControls& m_Controls;
};
