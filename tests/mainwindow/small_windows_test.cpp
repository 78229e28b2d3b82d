// Combining presets, the free style and the welcome page, as the main window opens them.

#include "mainwindow/document/documents.h"
#include "mainwindow/input/incoming_files.h"
#include "mainwindow/open_window.h"
#include "mainwindow/style_menu.h"
#include "mainwindow/welcome.h"
#include "postprocessing/chain/operator_catalogue.h"
#include "postprocessing/presets/combine_window.h"
#include "postprocessing/presets/preset_tile.h"
#include "postprocessing/presets/presets_dock.h"
#include "support/full_disk.h"
#include "support/window_check.h"
#include "ui/file_downloader.h"
#include "ui/program_links.h"
#include "ui/user_paths.h"
#include "ui/windows/style_window.h"
#include "ui/windows/welcome_window.h"

#include <gtest/gtest.h>
#include <QApplication>
#include <QCheckBox>
#include <QComboBox>
#include <QDesktopServices>
#include <QInputDialog>
#include <QPushButton>
#include <QScopedValueRollback>
#include <QScrollBar>
#include <QSettings>
#include <QTcpServer>
#include <QTcpSocket>
#include <QTest>
#include <QTextBrowser>
#include <utility>

namespace {

// Does this in the window that `open` waits for.
template <typename Window>
void inWindow(const std::function<void()>& open, const std::function<void(Window&)>& work)
{
    // A modal window holds up open() until it closes, so the work has to come from a timer that
    // fires in the window's own event loop. For the same reason the work must end by closing the
    // window.
    QTimer watch;
    watch.callOnTimeout([&] {
        if (auto* const window = qobject_cast<Window*>(QApplication::activeModalWidget())) {
            // Stopped before the work, which may run further event loops, as confirm() does inside
            // inCombineWindow(); otherwise the work could be done twice. The stopped timer also
            // tells the check at the end that the window came.
            watch.stop();
            work(*window);
        }
    });
    watch.start(5);
    open();
    EXPECT_FALSE(watch.isActive()) << "no window";
}

// Some button must have exactly this text, as the result of the search is dereferenced untested.
QAbstractButton* button(const QWidget& window, const char* text)
{
    const auto buttons = window.findChildren<QAbstractButton*>();
    return *std::ranges::find(buttons, QString(text), &QAbstractButton::text);
}

// --- Combining ---

QStringList kernelsOf(const HDRPresetGroupBox* tile)
{
    // Keeps the order of the chain, so comparing two lists also checks the sequence of the steps.
    QStringList kernels;
    for (const SPPOperator& entry : tile->m_pPostProcessing->m_vOperators)
        kernels << entry.sKernel;
    return kernels;
}

// Temporary files count as well, so an empty list means that not even an unfinished one was left
// behind.
QStringList presetFiles()
{
    return QDir(userDataPath()).entryList({"_temp*", "lumetrapp*"});
}

void inCombineWindow(OpenWindow& program, int a, int b, const std::function<void(QWidget&)>& work)
{
    inWindow<HDRPresetCombineWindow>([&] { program.window.m_pPresets->combineButtonClicked(); },
                                     [&](QWidget& window) {
                                         // The indexes of the two boxes match those of
                                         // getPreset(), and the chain of `a` comes before that of
                                         // `b`.
                                         window.findChildren<QComboBox*>()[0]->setCurrentIndex(a);
                                         window.findChildren<QComboBox*>()[1]->setCurrentIndex(b);
                                         work(window);
                                     });
}

// Runs a second modal window inside the first: the click on the button waits until the name dialog
// is answered. An empty name gives done(0), which rejects the dialog; any other gives done(1),
// which accepts it.
void confirm(QWidget& window, const QString& name)
{
    inWindow<QInputDialog>([&] { button(window, "Kombinieren")->click(); },
                           [&](QInputDialog& dialog) {
                               dialog.setTextValue(name);
                               dialog.done(!name.isEmpty());
                           });
}

TEST(Combining, MakesAPresetOfBothWithTheirEdits)
{
    const TemporaryHome home;
    // Lives outside the block, because it is compared with what a second program finds after the
    // first one is gone.
    QStringList expected;
    {
        OpenWindow program; // without a picture
        HDRPresetsDockWidget& dock = *program.window.m_pPresets;
        // Changes preset 3 in memory only, so the combination has to take the chain as it is now
        // and not as it was stored.
        dock.getPreset(3)->m_pPostProcessing->m_vOperators.push_back(
            OperatorCatalogue::instance().defaultEntry("MP_calcPixelNegative"));
        expected = kernelsOf(dock.getPreset(3)) + kernelsOf(dock.getPreset(1));
        inCombineWindow(program, 3, 1, [](QWidget& window) { confirm(window, "Beide"); });
        EXPECT_EQ(dock.getSelectedPreset(), dock.getPreset(dock.presetCount() - 1));
        EXPECT_EQ(presetFiles().size(), 1);
    }
    // A fresh start has to find the preset on the disk, with its name, its time stamp and the
    // added step.
    OpenWindow program;
    const HDRPresetGroupBox* const made =
        program.window.m_pPresets->getPreset(program.window.m_pPresets->presetCount() - 1);
    EXPECT_EQ(kernelsOf(made), expected);
    EXPECT_EQ(made->m_pPostProcessing->getDisplayName(), "Beide");
    EXPECT_GT(made->m_pPostProcessing->m_iTimeStamp, 0);
}

TEST(Combining, LeavesNoTraceUnlessItIsSaved)
{
    const TemporaryHome home;
    OpenWindow program;
    program.load(writeSlices(home.path(), focusSlices(3, 240, 180)));
    // Cleared after loading, so that a modified document at the end could only come from the
    // combining.
    program.window.m_pDocuments->setModified(false);
    const Picture before = program.shown();
    const int presets = program.window.m_pPresets->presetCount();
    Answers answers("OK");
    // Each way comes with the number of messages it should cause: giving up at once or in the name
    // dialog causes none, while a failure in saving or in the calculation causes one.
    const std::pair<int, std::function<void(QWidget&)>> ways[] = {
        {0, [](QWidget&) {}},
        {0, [](QWidget& window) { confirm(window, {}); }},
        {1,
         [](QWidget& window) {
             // Ends with this lambda, so the button "Abbrechen" is clicked after the disk has
             // recovered.
             const FullDisk full(50);
             confirm(window, "Voll");
         }},
        {1,
         [&](QWidget& window) {
             const FullDisk full(50);
             // Another choice starts a new calculation. The button is locked at once, but the
             // message about the failure comes later, hence the wait.
             window.findChild<QComboBox*>()->setCurrentIndex(4);
             EXPECT_FALSE(button(window, "Kombinieren")->isEnabled());
             EXPECT_TRUE(QTest::qWaitFor([&] { return !answers.questions.isEmpty(); }, 60'000));
         }},
    };
    for (const auto& [messages, way] : ways) {
        answers.questions.clear();
        inCombineWindow(program, 2, 5, [&](QWidget& window) {
            way(window);
            // Neither a rejected name nor a failure may close the window; the click below does
            // that.
            EXPECT_TRUE(window.isVisible());
            button(window, "Abbrechen")->click();
        });
        EXPECT_EQ(answers.questions.size(), messages);
        EXPECT_EQ(presetFiles(), QStringList());
    }
    EXPECT_EQ(program.window.m_pPresets->presetCount(), presets);
    EXPECT_TRUE(program.shown().pixels == before.pixels);
    EXPECT_FALSE(program.isModified());
}

// The project is saved with "Erste", then that preset is deleted and "Zweite" made. Opening the
// project has to bring back the name and the kernels of "Erste", though its preset no longer
// exists.
TEST(Combining, AProjectKeepsItsOwnCombination)
{
    const TemporaryHome home;
    OpenWindow program;
    program.load(writeSlices(home.path(), focusSlices(3, 240, 180)));
    HDRPresetsDockWidget& dock = *program.window.m_pPresets;
    inCombineWindow(program, 1, 2, [](QWidget& window) { confirm(window, "Erste"); });
    const QStringList kernels = kernelsOf(dock.getSelectedPreset());
    const QString project = home.path() + "/a.lumetraProject";
    ASSERT_TRUE(program.window.m_pDocuments->saveAs(project));

    const int stamp = dock.getSelectedPreset()->m_pPostProcessing->m_iTimeStamp;
    emit dock.getSelectedPreset()->deletePresetClicked(dock.getSelectedPreset());
    // Waits until the clock of the stamps has moved on, so that "Zweite" cannot get the stamp of
    // the deleted preset.
    ASSERT_TRUE(QTest::qWaitFor([&] { return CPostProcessing::currentTimeStamp() != stamp; }, 60'000));
    inCombineWindow(program, 5, 5, [](QWidget& window) { confirm(window, "Zweite"); });
    program.window.m_pDocuments->setModified(false);
    ASSERT_TRUE(program.window.m_pDocuments->openProject(project));
    EXPECT_EQ(dock.getSelectedPreset()->m_pPostProcessing->getDisplayName(), "Erste");
    EXPECT_EQ(kernelsOf(dock.getSelectedPreset()), kernels);
}

// --- Styles ---

TEST(FreeStyle, TakesOverOnlyWhenSomethingWasChangedAndConfirmed)
{
    const TemporaryHome home;
    const Theme::Style fixed{2, 0x5f5f5f, true}, before = Theme::instance().style();
    // The first case changes two things but discards them, the second confirms without a change:
    // both leave the fixed style. The third only unticks the round design, so the colour stays
    // 0x5f5f5f and the last value turns false. In the other two a click in the colour field gives
    // 0x633535, which "helles Design" then turns into 0xbd6666.
    const struct
    {
        const char* box; // that is clicked
        bool clicksField;
        const char* button;
        Theme::Style expected;
    } cases[] = {
        {"rundes Design", true, "Verwerfen", fixed},
        {nullptr, false, "Übernehmen", fixed},
        {"rundes Design", false, "Übernehmen", {Theme::FreeStyle, 0x5f5f5f, false}},
        {nullptr, true, "Übernehmen", {Theme::FreeStyle, 0x633535, true}},
        {"helles Design", true, "Übernehmen", {Theme::FreeStyle, 0xbd6666, true}},
    };
    StyleMenu menu(nullptr);
    for (const auto& c : cases) {
        // Every case starts from the fixed style, since the one before may have left the free
        // style behind.
        Theme::instance().setStyle(fixed);
        inWindow<HDRStyleSelectWindow>(
            [&] { menu.actions()[0]->trigger(); },
            [&](QWidget& window) {
                if (c.clicksField) // beyond its upper left corner
                    QTest::mouseClick(window.findChild<HDRStyleColorLabel*>(), Qt::LeftButton, {}, {-3, -3});
                if (c.box)
                    button(window, c.box)->click();
                button(window, c.button)->click();
            });
        EXPECT_EQ(Theme::instance().style(), c.expected) << &c - cases;
        EXPECT_EQ(Theme::storedStyle(), c.expected);
        // Exactly one action may be checked: the one at 3 for the fixed style 2, or the one at 0,
        // which opens the window, for the free style.
        for (const QAction* const action : menu.actions())
            EXPECT_EQ(action->isChecked(), action == menu.actions()[c.expected == fixed ? 3 : 0]);
    }
    // The theme is shared by the whole process, so later tests would otherwise inherit the last
    // case.
    Theme::instance().setStyle(before);
}

// --- Welcome ---

class Server : public QTcpServer
{
public:
    Server(const QByteArray& status, const QByteArray& body)
    {
        listen(QHostAddress::LocalHost);
        // Copies status and body, because the parameters are gone by the time a client connects.
        connect(this, &QTcpServer::newConnection, [=, this] {
            QTcpSocket* const client = nextPendingConnection();
            // Answers whatever is asked without reading it. The reply names no length, so closing
            // the connection marks its end; disconnectFromHost() first sends what is still
            // waiting.
            connect(client, &QTcpSocket::readyRead, [=] {
                client->write("HTTP/1.0 " + status + "\r\n\r\n" + body);
                client->disconnectFromHost();
            });
        });
    }
    QString address() const { return QString("http://127.0.0.1:%1/").arg(serverPort()); }
};

// The text of the page that a start shows; empty when it shows none.
QString greeting(const QString& arguments = {})
{
    HDRMainWindow window(arguments);
    const Answers answers("OK");
    window.show();
    // A modal window counts as a beginning too, for the main window may stay busy as long as one
    // is open.
    const auto hasBegun = [&] { return !window.isBusy() || QApplication::activeModalWidget(); };
    EXPECT_TRUE(QTest::qWaitFor(hasBegun, 20'000));
    // Without a link to the version information no download may even begin.
    EXPECT_TRUE(!programLinks().versioninfo.isEmpty() || !window.findChild<FileDownloader*>());
    // The page may depend on the answer, so it is looked up only after the downloader has gone.
    EXPECT_TRUE(QTest::qWaitFor([&] { return !window.findChild<FileDownloader*>(); }, 20'000));
    const auto* const welcome = window.findChild<HDRWelcomeWindow*>();
    return welcome && welcome->isVisible() ? welcome->findChild<QTextBrowser*>()->toPlainText() : QString();
}

TEST(Welcome, GreetsWhenItIsWantedOrHasNews)
{
    const TemporaryHome home;
    // Empties all links for this test and puts the former ones back at its end.
    const QScopedValueRollback links(programLinks(), {});
    const char* const builtIn = "Welcome page";
    // The order matters, as a start remembers the news it has shown. The fourth shows "Grüße"
    // though no page is wanted; the eighth gets the same answer and stays silent; the ninth shows
    // it again because a page is always wanted. A 404 or a body that is not valid UTF-8 leads to
    // the built-in page. The last answer, 3.100.0, counts as newer, although as plain text it
    // would sort before 3.25.2000.
    const struct // one start after the other
    {
        bool always;
        const char *status, *answer, *arguments, *page;
    } starts[] = {
        {true, nullptr, "", "", builtIn},
        {false, nullptr, "", "", ""},
        {true, nullptr, "", "/no/such/photo.jpg", ""},
        {false, "200 OK", "3.25.2000\r\n<p>Grüße</p>", "", "Grüße"},
        {true, "404 Not Found", "<h1>404</h1>", "", builtIn},
        {true, "200 OK", "3.25.2000\n\xff\xfe", "", builtIn},
        {false, "200 OK", "3.25\n<p>a</p>", "", ""},
        {false, "200 OK", "3.25.2000\r\n<p>Grüße</p>", "", ""},
        {true, "200 OK", "3.25.2000\r\n<p>Grüße</p>", "", "Grüße"},
        {false, "200 OK", "3.100.0\n<p>Neu</p>", "", "Es gibt eine neuere Version von Lumetra: 3.100.0\nNeu"},
    };
    for (const auto& start : starts) {
        const Server server(start.status, start.answer);
        // A null status stands for a start without a link; the server is made all the same but
        // never asked.
        programLinks().versioninfo = start.status ? server.address() : QString();
        HDRWelcomeWindow::saveShowAlways(start.always);
        EXPECT_EQ(greeting(start.arguments).toStdString(), start.page) << &start - starts;
    }
}

TEST(Welcome, KeepsItsBoxAndGivesWayToFiles)
{
    const TemporaryHome home;
    HDRMainWindow window;
    window.show();
    ASSERT_TRUE(QTest::qWaitFor([&] { return window.findChild<HDRWelcomeWindow*>(); }, 60'000));
    window.findChild<HDRWelcomeWindow*>()->findChild<QCheckBox*>()->click();
    EXPECT_FALSE(HDRWelcomeWindow::loadShowAlways());
    // Checked without waiting: the open page must not keep the window busy once files arrive.
    window.m_pIncomingFiles->add({"a.jpg"});
    EXPECT_FALSE(window.isBusy());
    // Resetting the window also brings back the page that the click on the box had switched off.
    window.findChild<QAction*>("resetWindow")->trigger();
    EXPECT_TRUE(HDRWelcomeWindow::loadShowAlways());
}

// Takes the place of the browser and notes each link. QDesktopServices calls the handler by the
// name "open", so it has to be a slot of a class with Q_OBJECT.
class OpenedLinks : public QObject
{
    Q_OBJECT
public:
    QStringList links;
public slots:
    void open(const QUrl& link) { links << link.toString(); }
};

TEST(Welcome, StaysAwayFromADocumentAndOffersTheLinksThatAreSet)
{
    const TemporaryHome home;
    const QScopedValueRollback links(programLinks(), {{}, "https://example.org/new", {}, {}});
    OpenWindow program;
    program.load(writeSlices(home.path(), focusSlices(3, 240, 180)));
    // Makes the page wanted, so that only the loaded document can be the reason for its absence.
    HDRWelcomeWindow::resetShowAlways();
    program.window.m_pWelcome->greet(); // as when the server answers late
    EXPECT_FALSE(program.window.findChild<HDRWelcomeWindow*>());

    EXPECT_FALSE(program.action("homepage"));
    OpenedLinks opened;
    QDesktopServices::setUrlHandler("https", &opened, "open");
    program.click("updatepage");
    // Set too late for an action, which is missing when the window opens without this link; so
    // homepage() is called directly.
    programLinks().homepage = "https://example.org/";
    program.window.homepage();
    // Has to come before `opened` is destroyed, as the handler is registered for the whole
    // process.
    QDesktopServices::unsetUrlHandler("https");
    EXPECT_EQ(opened.links, QStringList({"https://example.org/new", "https://example.org/"}));
    const QSettings counts(userDataPath() + "statistic.ini", QSettings::IniFormat);
    EXPECT_EQ(counts.value("m_iUpdatepageOpened"), 1);
    EXPECT_EQ(counts.value("m_iHomepageOpened"), 1);
}

TEST(Welcome, ItsLettersAreAsLargeAsThePageAllows)
{
    const TemporaryHome home;
    int formerSize = 100;
    // The size must fall from step to step but not below 11: two lines stay under 100, 38 lines
    // under the size for two, 200 lines under that for 38. Only the 200 lines may need a scroll
    // bar.
    for (const int lines : {2, 38, 200}) {
        HDRWelcomeWindow window(QString("a line<br>").repeated(lines), nullptr);
        window.show();
        // Lets the events of showing the window run, so that the size is read after the layout.
        QTest::qWait(1);
        const auto* const browser = window.findChild<QTextBrowser*>();
        const int size = browser->document()->defaultFont().pixelSize();
        // exchange() hands out the former size for the comparison and stores the new one for the
        // next round.
        EXPECT_TRUE(size >= 11 && size < std::exchange(formerSize, size)) << lines << ": " << size;
        EXPECT_EQ(browser->verticalScrollBar()->maximum() > 0, lines == 200) << lines;
    }
}

TEST(Welcome, ShowsTheGuideWithItsPictures)
{
    HDRWelcomeWindow window("Welcome", nullptr);
    auto* const browser = window.findChild<QTextBrowser*>();
    emit browser->anchorClicked(QUrl(HDRWelcomeWindow::guide));
    EXPECT_TRUE(browser->toPlainText().startsWith("From a series to a picture"));
    // The address is relative, so it is found only if the browser resolves it against the guide.
    // The width tells a real picture from a missing one, which would be 0 wide.
    const QVariant picture =
        browser->document()->resource(QTextDocument::ImageResource, QUrl("pictures/stack.jpg"));
    EXPECT_GT(picture.value<QImage>().width(), 500);
    emit browser->anchorClicked(QUrl("addons.md"));
    EXPECT_TRUE(browser->toPlainText().startsWith("Add-ons"));
}

TEST(Welcome, APageGetsAtNoFileOfThisComputer)
{
    const TemporaryHome home;
    QImage secret(200, 200, QImage::Format_RGB32);
    secret.fill(Qt::magenta);
    const QString path = home.path() + "/secret.png";
    secret.save(path);
    // arg() replaces every %1, so the path is tried as a plain source, as a file address and as
    // the background of a table.
    HDRWelcomeWindow window(
        QString("<img src='%1'><img src='file://%1'><table background='%1' width=200><tr><td>a</table>").arg(path),
        nullptr);
    const QImage seen = window.grab().toImage();
    // Magenta occurs nowhere else on the page, so a single such pixel would show that the file was
    // read. The assertion stops at the first one.
    for (int y = 0; y < seen.height(); ++y)
        for (int x = 0; x < seen.width(); ++x)
            ASSERT_NE(seen.pixelColor(x, y), Qt::magenta);

    OpenedLinks opened;
    // All three schemes lead to `opened`, so a link that should be held back would show up in its
    // list.
    for (const char* const scheme : {"https", "file", "mailto"})
        QDesktopServices::setUrlHandler(scheme, &opened, "open");
    auto* const browser = window.findChild<QTextBrowser*>();
    for (const QString& link :
         {"file://" + path, QString("mailto:a@example.org"), QString("https://example.org")}) {
        browser->setHtml("<a href='" + link + "'>a link to click</a>");
        // The point has to lie on the text of the link. Afterwards the text must be the same,
        // since the browser itself may not follow the link either.
        QTest::mouseClick(browser->viewport(), Qt::LeftButton, {}, {30, 20});
        EXPECT_EQ(browser->toPlainText(), "a link to click");
    }
    for (const char* const scheme : {"https", "file", "mailto"})
        QDesktopServices::unsetUrlHandler(scheme);
    EXPECT_EQ(opened.links, QStringList("https://example.org"));
}

// A missing resource and one that cannot be decoded both give a null image, so one check covers
// both.
TEST(Resources, PicturesCanBeRead)
{
    Theme::instance();
    for (const char* const name : {"Filmstreifen", "HeatMapSkala", "Stop-256", "Benchmark1", "Tacho", "Star000",
                                   "Star025", "Star050", "Star075", "Star100"})
        EXPECT_FALSE(QImage(QString(":/images/%1.png").arg(name)).isNull()) << name;
}

} // namespace

#include "small_windows_test.moc"
