#pragma once

#include <QTextBrowser>

// Shows a text without a context menu, links in the web browser.
class HelpBrowser : public QTextBrowser
{
    Q_OBJECT

public:
    explicit HelpBrowser(QWidget* parent = nullptr);

protected:
    void contextMenuEvent(QContextMenuEvent*) override {}
};
