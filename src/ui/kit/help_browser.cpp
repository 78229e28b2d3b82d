/*
 * Sets up the text view so that links open outside it and its scroll bar has no context menu
 * either.
 */
#include "ui/kit/help_browser.h"

#include <QCoreApplication>
#include <QScrollBar>

HelpBrowser::HelpBrowser(QWidget* parent) : QTextBrowser(parent)
{
    setOpenExternalLinks(true);
    setAccessibleName(QCoreApplication::translate("HDRInfoDialog", "Informationen"));
    verticalScrollBar()->setContextMenuPolicy(Qt::NoContextMenu);
}
