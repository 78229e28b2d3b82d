#pragma once

#include "ui/options/program_options.h"

#include <QCoreApplication>
#include <QWidget>

class OptionControls;

// How results are written as JPEG, TIFF and PNG
class HDRFileFormatPage : public QWidget
{
    Q_DECLARE_TR_FUNCTIONS(HDROptionsWindow)

public:
    HDRFileFormatPage(ProgramOptions& options, OptionControls& controls);
};
