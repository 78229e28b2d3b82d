#pragma once

#include "batch/benchmark.h"
#include "ui/kit/help_browser.h"
#include "ui/windows/dialog_base.h"

#include <optional>
#include <QTimer>

class SpeedDial;

// Plays the benchmark, from its start each time it is shown: the picture, and beside it the scores so far.
class HDRBenchmarkWindow : public HDRInfoDialog
{
    Q_OBJECT

public:
    explicit HDRBenchmarkWindow(QWidget* parent);

    void showFrame(double time); // milliseconds since the start; while it is shown

public slots:
    void done(int result) override;

protected:
    void showEvent(QShowEvent* event) override;

private:
    QString resultPage(double time) const;

    SpeedDial* const m_pDial;
    HelpBrowser* const m_pResults;
    std::optional<Benchmark> m_Benchmark; // while it is shown
    double m_Start = 0;
    QTimer m_Timer;
};
