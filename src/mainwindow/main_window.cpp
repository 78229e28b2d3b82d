#include "mainwindow/main_window.h"

#include "core/settings.h"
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
    setWindowTitle(QString(ProgramVersion::family) + ' ' + ProgramVersion::text);
    resize(1200, 800);

    m_pStartPage = new QTextBrowser;
    m_pStartPage->setContextMenuPolicy(Qt::NoContextMenu);
    setCentralWidget(m_pStartPage);
    createViewMenu();
    createExtrasMenu();
    applyStyle();
    connect(&Theme::instance(), &Theme::changed, this, &HDRMainWindow::applyStyle);
}

HDRMainWindow::~HDRMainWindow()
{
    g_pMainWindow = nullptr;
}

void HDRMainWindow::createViewMenu()
{
    m_pStyleMenu = menuBar()->addMenu(tr("Ansicht"))->addMenu(themeIcon("StyleMenu"), tr("Styles..."));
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
