/*
 * Shows a page of HTML in a browser that decides itself which links and pictures it serves, and
 * keeps the user's wish to see the window at each start. The constructor fixes the browser's size
 * before showPage, which measures the page against it. Links come back through anchorClicked, and
 * pictures of the page or the guide through loadResource. The check box writes its state to an ini
 * file at once, and loadShowAlways can read it without a window.
 */
#include "ui/windows/welcome_window.h"

#include "core/log.h"
#include "ui/kit/dialog_buttons.h"
#include "ui/kit/help_browser.h"
#include "ui/kit/tool_tip.h"
#include "ui/settings_file.h"
#include "ui/user_paths.h"

#include <algorithm>
#include <memory>
#include <QCheckBox>
#include <QDesktopServices>
#include <QFile>
#include <QPushButton>
#include <QRegularExpression>
#include <QScreen>
#include <QScrollBar>
#include <QSettings>
#include <QVBoxLayout>

namespace {

// A stranger's page gets at no file of this computer and starts no program but the web browser.
class GuardedBrowser : public HelpBrowser
{
public:
    GuardedBrowser()
    {
        // With this off, QTextBrowser follows no link itself and only reports the click.
        setOpenLinks(false);
        connect(this, &QTextBrowser::anchorClicked, this, [this](const QUrl& link) {
            if (link.scheme() == "http" || link.scheme() == "https")
                QDesktopServices::openUrl(link);
            else if (const QString name = link.fileName();
                     link.isRelative() && (name == "guide.md" || name == "addons.md"))
                showDocument(name);
        });
    }

    // The guide, or the page to which it leads
    void showDocument(const QString& name)
    {
        QFile file(programPath() + "docs/" + name);
        // If the document can't be read, the present page stays.
        if (!file.open(QIODevice::ReadOnly))
            return;
        setStyleSheet("QTextBrowser { font-size: 10pt; }"); // in pixels, Qt leaves no space between paragraphs
        document()->setMarkdown(QString::fromUtf8(file.readAll()));
        // The browser would otherwise keep the place to which the former page was scrolled.
        verticalScrollBar()->setValue(0);
    }

    // In the largest letters in which it needs no scrolling; a long page in the program's usual ones.
    void showPage(const QString& page)
    {
        document()->setDocumentMargin(12);
        setHtml(page);
        const QSize room = size() - QSize(4, 4); // within the frame
        // The sizes are tried on a copy, so the visible document isn't laid out for each of them.
        // Margin and text have to be set before, as both count in the height.
        const std::unique_ptr<QTextDocument> trial(document()->clone(this));
        trial->setTextWidth(room.width());
        QFont letters = font();
        for (int pixels = 16; pixels >= 11; --pixels) {
            letters.setPixelSize(pixels);
            trial->setDefaultFont(letters);
            if (trial->size().height() <= room.height())
                break;
        }
        setStyleSheet(QStringLiteral("QTextBrowser { font-size: %1px; }").arg(letters.pixelSize()));
    }

    // Never answers nothing: Qt would then look for the file itself.
    QVariant loadResource(int type, const QUrl& name) override
    {
        if (type != QTextDocument::ImageResource)
            return QStringLiteral(" ");
        // The pattern spans the whole path and allows just one folder and lower-case letters:
        // "pictures/../a.jpg" doesn't match.
        static const QRegularExpression ofGuide("\\Apictures/[a-z]+\\.jpg\\z");
        const QString path = name.toString();
        QImage picture;
        if (ofGuide.match(path).hasMatch()) {
            // Room for the scroll bar is kept even while it is hidden. With a width of 640, a bar
            // of 16 and a margin of 12, 640 - 16 - 24 - 4 = 596 remain.
            const int room =
                width() - verticalScrollBar()->sizeHint().width() - 2 * int(document()->documentMargin()) - 4;
            picture = QImage(programPath() + "docs/" + path).scaledToWidth(room, Qt::SmoothTransformation);
        } else if (path == HDRWelcomeWindow::startPicture)
            picture.load(programPath() + path);
        // This catches refused names as well as files that are missing or can't be read.
        if (picture.isNull()) {
            picture = QImage(1, 1, QImage::Format_ARGB32);
            picture.fill(Qt::transparent);
        }
        return picture;
    }
};

QString settingsFile()
{
    return userDataPath() + "welcome.ini";
}

} // namespace

HDRWelcomeWindow::HDRWelcomeWindow(const QString& page, QWidget* parent) : HDRInfoDialog(parent)
{
    setWindowTitle(tr("Willkommen"));
    QVBoxLayout* const rows = addColumn();

    constexpr int titleAndButton = 110;
    auto* const browser = new GuardedBrowser;
    // With 728 rows available the browser is 618 high; with 1040 it stops at 670.
    browser->setFixedSize(640, std::clamp(screen()->availableSize().height() - titleAndButton, 200, 670));
    browser->showPage(page);
    rows->addWidget(browser);

    auto* const always = new QCheckBox(tr("Fenster immer anzeigen"));
    always->setToolTip(::toolTip(tr("tooltip Checkbox immer anzeigen")));
    always->setChecked(loadShowAlways());
    connect(always, &QCheckBox::clicked, this, &HDRWelcomeWindow::saveShowAlways);
    QPushButton* const close = dialogButton(tr("Schließen"), tr("Welcome verlassen"));
    close->setDefault(true);
    connect(close, &QPushButton::clicked, this, &QWidget::close);
    QHBoxLayout* const row = buttonRow({close});
    row->insertWidget(0, always);
    rows->addLayout(row);
}

bool HDRWelcomeWindow::loadShowAlways()
{
    const QSettings file(settingsFile(), QSettings::IniFormat);
    const QVariant stored = file.value("ShowAlways");
    // A missing or empty value or an unreadable file counts as yes, so the window appears at a
    // first start.
    if (!stored.isValid() || stored.toString().isEmpty() || file.status() != QSettings::NoError)
        return true;
    logLine("WelcomeShowAlways %d", stored.toBool());
    return stored.toBool();
}

void HDRWelcomeWindow::saveShowAlways(bool always)
{
    writeSettingsFile(settingsFile(), [always](QSettings& file) { file.setValue("ShowAlways", always); });
}
