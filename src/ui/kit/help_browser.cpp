#include "ui/kit/help_browser.h"

#include <QScrollBar>

HelpBrowser::HelpBrowser(QWidget* parent) : QTextBrowser(parent)
{
    setOpenExternalLinks(true);
    verticalScrollBar()->setContextMenuPolicy(Qt::NoContextMenu);
}
