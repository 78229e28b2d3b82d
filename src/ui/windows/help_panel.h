#pragma once

#include "ui/windows/dock_base.h"

class HelpBrowser;

// The main window's help panel. It shows one text, written by whoever has the user's attention: the active dock, or
// a window while it is open.
class HDRInfoDockWidget : public HDRDockWidget
{
    Q_OBJECT

public:
    explicit HDRInfoDockWidget(const QString& title, QWidget* parent = nullptr, Qt::WindowFlags flags = {});

    void setHelpText(const QString& html);
    QString helpText() const { return m_HelpText; } // as it was set
    QString infoHtml() const;                       // as the browser shows it

    void setCenteredView(bool on); // the middle of the text, without scroll bars
    void setManagedSize(bool on);  // a column at the sides, a low strip at top and bottom; off: any size

    void getHelpText(QString&) override {} // it has none of its own
    QSize sizeHint() const override { return {1, 1}; }

protected:
    void showEvent(QShowEvent* event) override;
    void resizeEvent(QResizeEvent* event) override;

private:
    void applySizeRules();
    void centerView();

    HelpBrowser* m_pBrowser;
    QString m_HelpText;
    bool m_bManagedSize = false;
    bool m_bCenteredView = false;
};
