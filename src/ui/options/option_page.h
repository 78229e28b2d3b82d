#pragma once

#include "ui/options/option_controls.h"
#include "ui/options/program_options.h"

#include <functional>
#include <QCoreApplication>
#include <QWidget>

class QBoxLayout;

// A page of the options window: a column of groups, whose controls edit the window's copy of the options. The texts
// of all pages are translated as those of the window.
class OptionPage : public QWidget
{
protected:
    OptionPage(const char* name, ProgramOptions& options, OptionControls& controls);

    // A line for the path, and a button that asks for it. An empty answer leaves the former one.
    using AskForPath = std::function<QString(const QString& former)>;
    void addPath(QBoxLayout* row, QString& path, const QString& tip, const QString& buttonTip,
                 const AskForPath& ask);

    ProgramOptions& m_Options;
    OptionControls& m_Controls;
    QBoxLayout* const m_pColumn;
};
