#pragma once

#include "ui/main_window_interface.h"
#include "ui/usage_statistics.h"

#include <QMainWindow>

class HDRInfoDockWidget;
class HDROptionsWindow;
class HDRRAWDevelopmentWindow;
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

    bool isInfoShown() override;
    QString infoHtml() override;
    void hideInfoDock() override;
    void setShowInfoChecked(bool checked) override;
    void showInfoClickedExternal(bool checked) override;
    void setHelpText(const QString& html) override;
    QString helpText() override;

    bool asksSafetyQuestions() override;
    QString presetFolder() override;

public slots:
    void receiveMessage(const QString& arguments); // the program was started a second time
    void styleSheetActClicked();
    void statistic();
    void options();
    void rawDevelopment();

private:
    void createHelpPanel();
    void createEditMenu();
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
    HDRInfoDockWidget* m_pInfoDock;
    QAction* m_pShowInfoAction;
    HDROptionsWindow* m_pOptionsWindow = nullptr; // both are built when they are first opened
    HDRRAWDevelopmentWindow* m_pImportWindow = nullptr;
};
