#include "mainwindow/main_window.h"

#include "core/settings.h"
#include "model/import_options.h"
#include "raw/import_window.h"
#include "ui/help_panel.h"
#include "ui/options/options_window.h"
#include "ui/program_version.h"
#include "ui/statistics_window.h"
#include "ui/theme.h"
#include "ui/user_paths.h"

#include <iostream>
#include <QAction>
#include <QFile>
#include <QMenu>
#include <QMenuBar>
#include <QTextBrowser>

namespace {

// The fixed styles, each with a free colour and corners close to its own look, from which a free style can start.
const struct
{
    const char* text;
    int colour;
    bool roundCorners;
} kStyles[] = {
    {QT_TRANSLATE_NOOP("HDRMainWindow", "StyleSheet 1"), 0x635f67, true},
    {QT_TRANSLATE_NOOP("HDRMainWindow", "StyleSheet 2"), 0x67675f, false},
    {QT_TRANSLATE_NOOP("HDRMainWindow", "StyleSheet 3"), 0x676767, true},
    {QT_TRANSLATE_NOOP("HDRMainWindow", "StyleSheet 4"), 0xbfbfbf, false},
    {QT_TRANSLATE_NOOP("HDRMainWindow", "StyleSheet 5"), 0x5f5f67, true},
    {QT_TRANSLATE_NOOP("HDRMainWindow", "StyleSheet 6"), 0x6f5f5f, false},
    {QT_TRANSLATE_NOOP("HDRMainWindow", "StyleSheet 7"), 0x6f675f, true},
};

} // namespace

HDRMainWindow::HDRMainWindow(const QString&) : m_Statistic(userDataPath())
{
    g_pMainWindow = this;
    countUse("m_iProgramStarted");
    loadProgramOptions();
    loadImportOptions();
    setWindowTitle(QString(ProgramVersion::family) + ' ' + ProgramVersion::text);
    resize(1200, 800);

    m_pStartPage = new QTextBrowser;
    m_pStartPage->setContextMenuPolicy(Qt::NoContextMenu);
    setCentralWidget(m_pStartPage);
    createHelpPanel();
    createEditMenu();
    createViewMenu();
    createExtrasMenu();
    applyStyle();
    connect(&Theme::instance(), &Theme::changed, this, &HDRMainWindow::applyStyle);
}

HDRMainWindow::~HDRMainWindow()
{
    g_pMainWindow = nullptr;
}

void HDRMainWindow::createHelpPanel()
{
    m_pInfoDock = new HDRInfoDockWidget(tr("Informationen"), this);
    m_pInfoDock->setObjectName("m_pInfoDockWidget");
    m_pInfoDock->setManagedSize(true);
    addDockWidget(Qt::RightDockWidgetArea, m_pInfoDock);
    m_pInfoDock->hide();
}

void HDRMainWindow::createEditMenu()
{
    QMenu* menu = menuBar()->addMenu(tr("Bearbeiten"));
    const auto addWindow = [&](const char* icon, const QString& text, void (HDRMainWindow::*open)()) {
        QAction* action = menu->addAction(themeIcon(icon), text);
        action->setObjectName(icon);
        connect(action, &QAction::triggered, this, open);
    };
    addWindow("properties", tr("Einstellungen"), &HDRMainWindow::options);
    addWindow("rawdevelopment", tr("RAW-Entwicklung lumetra..."), &HDRMainWindow::rawDevelopment);
}

void HDRMainWindow::options()
{
    countUse("m_iOptionsOpened");
    if (!m_pOptionsWindow)
        m_pOptionsWindow = new HDROptionsWindow(this);
    m_pOptionsWindow->exec();
}

void HDRMainWindow::rawDevelopment()
{
    countUse("m_iRawWindowOpened");
    if (!m_pImportWindow)
        m_pImportWindow = new HDRRAWDevelopmentWindow(this);
    m_pImportWindow->exec();
    std::cout << "rawDevelopment: " << m_pImportWindow->m_bConfirmed << std::endl;
}

bool HDRMainWindow::isInfoShown()
{
    return m_pShowInfoAction->isChecked();
}

QString HDRMainWindow::infoHtml()
{
    return m_pInfoDock->infoHtml();
}

void HDRMainWindow::hideInfoDock()
{
    m_pInfoDock->hide();
}

void HDRMainWindow::setShowInfoChecked(bool checked)
{
    m_pShowInfoAction->setChecked(checked);
    m_pInfoDock->setVisible(checked && m_pShowInfoAction->isEnabled());
}

// The switch in a window that shows the help text itself: the panel stays hidden until that window closes.
void HDRMainWindow::showInfoClickedExternal(bool checked)
{
    m_pShowInfoAction->setChecked(checked);
}

void HDRMainWindow::setHelpText(const QString& html)
{
    m_pInfoDock->setHelpText(html);
}

QString HDRMainWindow::helpText()
{
    return m_pInfoDock->helpText();
}

bool HDRMainWindow::asksSafetyQuestions()
{
    return programOptions().safetyQuestions;
}

QString HDRMainWindow::presetFolder()
{
    return programOptions().getPresetFolder();
}

void HDRMainWindow::createViewMenu()
{
    QMenu* menu = menuBar()->addMenu(tr("Ansicht"));
    m_pShowInfoAction = menu->addAction(themeIcon("help"), tr("Informationen"));
    m_pShowInfoAction->setObjectName("help");
    m_pShowInfoAction->setCheckable(true);
    connect(m_pShowInfoAction, &QAction::triggered, m_pInfoDock, &QWidget::setVisible);
    connect(m_pInfoDock, &HDRInfoDockWidget::closeClicked, m_pShowInfoAction,
            [this] { m_pShowInfoAction->setChecked(false); });

    m_pStyleMenu = menu->addMenu(themeIcon("StyleMenu"), tr("Styles..."));
    for (const auto& style : kStyles) {
        QAction* action = m_pStyleMenu->addAction(themeIcon(QString(style.text).remove(' ')), tr(style.text));
        action->setCheckable(true);
        connect(action, &QAction::triggered, this, &HDRMainWindow::styleSheetActClicked);
        m_StyleActions << action;
    }
}

void HDRMainWindow::createExtrasMenu()
{
    m_pStatisticWindow = new HDRStatisticWindow(this);
    m_pStatisticWindow->setObjectName("statistic_window");
    QAction* action = menuBar()->addMenu(tr("Extras"))->addAction(themeIcon("statistic"), tr("Statistik"));
    action->setObjectName("statistic");
    connect(action, &QAction::triggered, this, &HDRMainWindow::statistic);
}

void HDRMainWindow::statistic()
{
    m_pStatisticWindow->exec();
}

void HDRMainWindow::createStyleMenu()
{
    const int code = Theme::instance().style().code;
    for (int i = 0; i < m_StyleActions.size(); ++i)
        m_StyleActions[i]->setChecked(i == code);
    const bool isFree = code == Theme::FreeStyle;
    m_pStyleMenu->setTitle(tr("Styles...") + " (" + (isFree ? tr("StyleSheet free") : tr(kStyles[code].text)) +
                           ")");
    m_pStyleMenu->setIcon(themeIcon(isFree ? "StyleSheetFree" : QString("StyleSheet%1").arg(code + 1)));
}

void HDRMainWindow::styleSheetActClicked()
{
    const int code = int(m_StyleActions.indexOf(qobject_cast<QAction*>(sender())));
    if (code < 0)
        return;
    Theme::instance().setStyle({code, kStyles[code].colour, kStyles[code].roundCorners});
    createStyleMenu(); // a click on the current style has unchecked it
}

void HDRMainWindow::applyStyle()
{
    createStyleMenu();
    setStyleSheet(Theme::instance().styleSheet());
    updateBackgroundPage();
}

void HDRMainWindow::updateBackgroundPage()
{
    const QString picture = programPath() + "images/lumetrabackpro.png";
    const QString background = QString("%1").arg(MP_UI_GetBackgroundColor(), 6, 16, QLatin1Char('0'));
    const QString shown = QFile::exists(picture) ? "<img src=\"" + picture.toHtmlEscaped() + "\" >" : QString();
    m_pStartPage->setHtml("<html><body bgcolor=\"#" + background + "\"><center> <p>" + shown + "</p></center>");
}

void HDRMainWindow::receiveMessage(const QString& arguments)
{
    std::cout << "Message received: " << qUtf8Printable(arguments) << std::endl;
    if (!isVisible())
        return; // behind the splash screen
    setWindowState(windowState() & ~Qt::WindowMinimized);
    raise();
    activateWindow();
}
