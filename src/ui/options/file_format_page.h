#pragma once

#include "ui/options/option_page.h"

// How results are written as JPEG, TIFF and PNG
class HDRFileFormatPage : public OptionPage
{
    Q_DECLARE_TR_FUNCTIONS(HDROptionsWindow)

public:
    HDRFileFormatPage(ProgramOptions& options, OptionControls& controls);

private:
    void addJpeg();
    void addTiff();
    void addPng();
    QBoxLayout* addFormat(const QString& title); // a group of one row
    void addSwitch(QBoxLayout* row, const QString& name, const QString& tip, bool& option);
    void addCompression(QBoxLayout* row, const QString& tip, const QStringList& kinds, int& option);
};
