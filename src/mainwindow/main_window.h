#pragma once

#include "ui/main_window_interface.h"
#include "ui/usage_statistics.h"

#include <QMainWindow>

class HDRStatisticWindow;
class QTextBrowser;

// The program's window.
class HDRMainWindow : public QMainWindow, public IMainWindow
{
    Q_OBJECT

public:
    explicit HDRMainWindow(const QString& arguments = {}); // one file a line
    ~HDRMainWindow() override;

    QWidget* widget() override { return this; }

public slots:
    void receiveMessage(const QString& arguments); // the program was started a second time
    void styleSheetActClicked();
    void statistic();

private:
    void createViewMenu();
    void createExtrasMenu();
    void createStyleMenu(); // title, icon and check marks of the current style
    void applyStyle();
    void updateBackgroundPage();

    HDRStatistic m_Statistic;
    QMenu* m_pStyleMenu;
    QList<QAction*> m_StyleActions;
    QTextBrowser* m_pStartPage;
    HDRStatisticWindow* m_pStatisticWindow;
};
