/*
 * Greets the user with a page made from the server's answer, and puts web links into the help
 * menu. The answer comes in the background; without an address an empty one is used at once. It is
 * then split into version and page, and shown if it is new or if the user wants the window at each
 * start. A hash in a settings file of its own remembers the last page, so a changed one appears
 * even when the window is otherwise turned off.
 */
#include "mainwindow/welcome.h"

#include "mainwindow/actions.h"
#include "mainwindow/input/incoming_files.h"
#include "mainwindow/main_window.h"
#include "ui/file_downloader.h"
#include "ui/program_links.h"
#include "ui/program_version.h"
#include "ui/settings_file.h"
#include "ui/theme.h"
#include "ui/user_paths.h"
#include "ui/windows/welcome_window.h"

#include <optional>
#include <QCryptographicHash>
#include <QMenu>
#include <QRegularExpression>
#include <QSettings>
#include <QStringDecoder>
#include <QUrl>
#include <QVersionNumber>

namespace {

// What the server says: a line "major.minor.build", then the page.
struct News
{
    QString version, page, hash;
};

std::optional<News> readNews(const QByteArray& answer)
{
    // Stateless makes a character cut off at the end count as an error, instead of being kept for
    // a next call.
    QStringDecoder decoder(QStringDecoder::Utf8, QStringDecoder::Flag::Stateless);
    const QString text = decoder(answer);
    // Nine digits keep each number within an int. The lookahead demands some text after the
    // version, so "5.2.10\n<p>Hi" gives "5.2.10" and "<p>Hi", while an HTML error page does not
    // match at all.
    const auto head = QRegularExpression(R"(\A(\d{1,9}\.\d{1,9}\.\d{1,9})\r?\n\s*(?=\S))").match(text);
    if (decoder.hasError() || !head.hasMatch())
        return {};
    // The hash covers the raw answer with its first line, so a changed version alone makes the
    // page new.
    return News{head.captured(1), text.mid(head.capturedEnd()),
                QCryptographicHash::hash(answer, QCryptographicHash::Sha256).toHex()};
}

QString lastShownFile()
{
    return userDataPath() + "versiondownload.ini";
}

} // namespace

Welcome::Welcome(HDRMainWindow& window) : QObject(&window), m_Window(window)
{
    addLinks();
    connect(window.m_pActions->resetWindow, &QAction::triggered, this, &HDRWelcomeWindow::resetShowAlways);
    connect(window.m_pIncomingFiles, &IncomingFiles::arrived, this, [this] {
        if (m_pWelcomeWindow)
            m_pWelcomeWindow->close(); // or they would wait behind it
    });
}

void Welcome::addLinks()
{
    const WindowActions& actions = *m_Window.m_pActions;
    const auto add = [&](const char* name, const QString& text, auto&& open) {
        auto* const action = new QAction(themeIcon(name), text, this);
        action->setObjectName(name);
        connect(action, &QAction::triggered, this, open);
        // Each entry goes directly before "about", which leaves them in the order in which they
        // are added.
        actions.helpMenu->insertAction(actions.about, action);
    };
    if (!programLinks().homepage.isEmpty())
        add("homepage", tr("Homepage"), [this] { m_Window.homepage(); });
    if (!programLinks().updatepage.isEmpty())
        add("updatepage", tr("Updates"), [] {
            countUse("m_iUpdatepageOpened");
            openWebPage(programLinks().updatepage);
        });
}

void Welcome::greet()
{
    if (programLinks().versioninfo.isEmpty())
        return show({});
    auto* const downloader = new FileDownloader(QUrl::fromUserInput(programLinks().versioninfo), this);
    connect(downloader, &FileDownloader::downloaded, this, [this, downloader] {
        downloader->deleteLater();
        show(downloader->downloadedData());
    });
}

void Welcome::show(const QByteArray& answer)
{
    // The answer may come long after the start, when the user has already begun to work.
    const bool isAtWork = m_Window.stage() != Stage::Start || m_Window.isBusy();
    if (isAtWork || m_Window.m_pIncomingFiles->areWaiting())
        return;
    const std::optional<News> news = readNews(answer);
    // Before the first page is stored there is no hash to match, so a readable answer counts as
    // new.
    const bool isNew = news && news->hash != QSettings(lastShownFile(), QSettings::IniFormat).value("Hash");
    if (!isNew && !HDRWelcomeWindow::loadShowAlways())
        return;
    if (isNew)
        writeSettingsFile(lastShownFile(), [&](QSettings& file) { file.setValue("Hash", news->hash); });
    const QString page = news ? newsOfVersion(news->version) + news->page : tr("Welcome page");
    m_pWelcomeWindow = new HDRWelcomeWindow(page, &m_Window);
    // Deletion on close also clears the QPointer, on which the handler for arriving files relies.
    m_pWelcomeWindow->setAttribute(Qt::WA_DeleteOnClose);
    m_pWelcomeWindow->open();
}

// A line above the page; none unless the version is newer than this program.
QString Welcome::newsOfVersion(const QString& version) const
{
    // Compared number by number, not as text: 1.10.0 is newer than 1.9.0.
    const QVersionNumber own(ProgramVersion::major, ProgramVersion::minor, ProgramVersion::build);
    if (QVersionNumber::fromString(version) <= own)
        return {};
    QString line = tr("Es gibt eine neuere Version von Lumetra: %1").arg(version);
    if (const QString& address = programLinks().updatepage; !address.isEmpty())
        line = "<a href=\"" + QUrl::fromUserInput(address).toString().toHtmlEscaped() + "\">" + line + "</a>";
    return "<p><b>" + line + "</b></p>";
}
