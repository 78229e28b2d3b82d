#pragma once

#include "ui/kit/help_browser.h"
#include "ui/windows/dialog_base.h"

// Shows how often the program's functions were used, as counted at the moment it opens.
class HDRStatisticWindow : public HDRInfoDialog
{
    Q_OBJECT
public:
    explicit HDRStatisticWindow(QWidget* parent);

    void exitClicked() { close(); }

protected:
    void showEvent(QShowEvent* event) override;

private:
    HelpBrowser* m_pReport;
};
