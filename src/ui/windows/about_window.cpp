/*
 * Fills the dialog with three titled boxes of HTML text, one below the other in a single column,
 * and an OK button under them. The texts come from the translations; the constructor adds the
 * version and the homepage to the first. Showing, placing and closing are left to the base class.
 */
#include "ui/windows/about_window.h"

#include "ui/kit/dialog_buttons.h"
#include "ui/kit/help_browser.h"
#include "ui/program_version.h"
#include "ui/theme.h"

#include <QCoreApplication>
#include <QGroupBox>
#include <QPushButton>
#include <QVBoxLayout>

HDRAboutWindow::HDRAboutWindow(QWidget* parent, const QString& homepage) : HDRInfoDialog(parent)
{
    setWindowIcon(themeIcon("About"));
    setWindowTitle(tr("Über Lumetra"));
    QVBoxLayout* const rows = addColumn();

    // The translated text ends the heading, and may name the homepage.
    const auto program = [](const char* key) { return QCoreApplication::translate("Program", key); };
    QString links = tr("LUMETRA About copyright text & links");
    // Escaped because the address becomes part of HTML, where a plain "&" would begin an entity.
    links.replace("CODE_HOMEPAGEURL", homepage.toHtmlEscaped(), Qt::CaseInsensitive);
    addText(rows, tr("About Groupbox Version"), 80,
            "<H4>" + program("VERSION_NAME LUMETRA") + ' ' + program("LUMETRA VERSION_PRO") + " - " +
                ProgramVersion::text + " - " + links);
    addText(rows, tr("About Groupbox Credits"), 120, tr("About credits Liste"));
    addText(rows, tr("About Groupbox License"), 80, tr("About License Liste"));

    QPushButton* const ok = dialogButton(tr("OK"), tr("About verlassen"));
    // The base class gives the default button the focus on showing, so Enter closes the window.
    ok->setDefault(true);
    connect(ok, &QPushButton::clicked, this, &QWidget::close);
    rows->addWidget(ok, 0, Qt::AlignRight | Qt::AlignBottom);
}

void HDRAboutWindow::addText(QLayout* rows, const QString& title, int height, const QString& html)
{
    // Made without a parent; the layout passes it to the window, which then deletes it.
    auto* const box = new QGroupBox(title);
    box->setFixedWidth(500);
    rows->addWidget(box);
    auto* const browser = new HelpBrowser;
    browser->setFixedHeight(height);
    browser->setHtml(html);
    (new QVBoxLayout(box))->addWidget(browser);
}
