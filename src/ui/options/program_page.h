#pragma once

#include "ui/options/option_page.h"

// Folders, language, projects and previews
class HDRProgramPage : public OptionPage
{
    Q_DECLARE_TR_FUNCTIONS(HDROptionsWindow)

public:
    // The language has a file of its own: `locale` is the one that the window will store.
    HDRProgramPage(ProgramOptions& options, OptionControls& controls, QString& locale);

private:
    void addFolders();
    void addLanguages(QString& locale);
    void addCompression(QBoxLayout* row);
    void addUndo();
    void addPreview();
};
