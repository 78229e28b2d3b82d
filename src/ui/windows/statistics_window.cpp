/*
 * Shows the report on the program's use as a page of fixed size above a single exit button, which
 * is also the default one.
 */
#include "ui/windows/statistics_window.h"

#include "ui/kit/dialog_buttons.h"
#include "ui/kit/help_browser.h"
#include "ui/usage_statistics.h"
#include <QHBoxLayout>
#include <QPushButton>
#include <QVBoxLayout>

HDRStatisticWindow::HDRStatisticWindow(QWidget* parent) : HDRInfoDialog(parent), m_pReport(new HelpBrowser(this))
{
    setWindowTitle(tr("Statistic Window Title"));
    m_pReport->setFixedSize(600, 600);
    QPushButton* const exit = dialogButton(tr("Statistic Exit"), tr("tooltip StatistikWindow verlassen"));
    exit->setDefault(true);
    connect(exit, &QPushButton::clicked, this, &HDRStatisticWindow::exitClicked);

    QVBoxLayout* const rows = addColumn();
    rows->addWidget(m_pReport);
    rows->addLayout(buttonRow({exit}));
}

void HDRStatisticWindow::showEvent(QShowEvent* event)
{
    // Fetched at each showing, not in the constructor, so a window that is opened again tells the
    // current state.
    m_pReport->setHtml(useReport());
    HDRInfoDialog::showEvent(event);
}
