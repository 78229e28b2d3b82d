/*
 * Brings the program up and takes it down again. A start first refreshes what other programs rely
 * on, then looks whether another instance runs. If so, it hands over its arguments as lines of
 * text and ends, unless the other one has gone meanwhile. Otherwise language, splash, core and
 * window follow, and messages that arrive before the window exists are kept for it. After the
 * event loop the window goes before the core and the program's state.
 */
#include "app/application.h"
#include "app/crash_report.h"
#include "app/desktop_registration.h"
#include "app/opencl_start.h"
#include "app/startup_log.h"
#include "app/unasked_end.h"
#include "core/dispatcher.h"
#include "core/log.h"
#include "core/settings.h"
#include "core/start_up.h"
#include "core/stopwatch.h"
#include "mainwindow/main_window.h"
#include "postprocessing/chain/addons.h"
#include "ui/kit/input_capture.h"
#include "ui/program_links.h"
#include "ui/program_state.h"
#include "ui/program_version.h"
#include "ui/settings_file.h"
#include "ui/theme.h"
#include "ui/user_paths.h"
#include "ui/windows/message_box.h"

#include <optional>
#include <QDir>
#include <QSplashScreen>
#include <QThread>
#include <QTimer>

namespace {

// One argument a line, so that blanks in names do no harm. Files are named absolutely, because the program changes
// its folder and a running one has another anyway. Nobody looks for those that are absolute already: their drive
// may not answer, and there is no window yet to tell of it.
QString joinedArguments()
{
    // Started in /data with "a.tif -x", where a.tif exists and -x doesn't, this gives the lines
    // "/data/a.tif" and "-x". The program's own name is left out.
    QStringList arguments = QCoreApplication::arguments().mid(1);
    for (QString& argument : arguments)
        if (const QFileInfo file(argument); file.isAbsolute() || file.exists())
            argument = file.absoluteFilePath();
    return arguments.join('\n');
}

// An installer starts the program with "-InitializeAndExit", and perhaps the language it ran in.
void storeLanguage(const QString& option)
{
    const std::pair<const char*, const char*> languages[] = {
        {"-Lang_DE", "de_DE"}, {"-Lang_EN", "en_GB"}, {"-Lang_FR", "fr_FR"}};
    // Without a match, as for an empty option, the locale stays as it is.
    for (const auto& [name, locale] : languages)
        if (option == name)
            getProgramState()->setLocale(locale);
}

void applyLanguageAndStyle()
{
    // handOver() needs language and style for its notice, main() for a normal start. When the
    // notice was shown and the other instance then ended, both call this, and the second call must
    // not install the translator again.
    static bool isDone = false;
    if (std::exchange(isDone, true))
        return;
    getProgramState()->chooseLanguage();
    QCoreApplication::installTranslator(&getProgramState()->m_Translator);
    Theme::instance().prepareApplication();
    QApplication::setWindowIcon(QIcon(programPath() + "images/lumetra.png"));
}

// To the program that runs already. The answer is whether it has taken them; without one it has ended meanwhile, so
// this one takes its place.
std::optional<bool> handOver(HDRApplication& application, const QString& arguments)
{
    logLine("Application already running: terminating");
    logLine("SendMessage: %s", qUtf8Printable(arguments));
    std::unique_ptr<QMessageBox> notice;
    // Answers whether to go on waiting. For the first four seconds it says yes and shows nothing;
    // then the notice comes up, and closing it turns the answer into no.
    const auto isPatient = [&](std::chrono::milliseconds time) {
        if (!notice && time > std::chrono::seconds(4)) {
            applyLanguageAndStyle();
            notice = std::make_unique<HDRMessageBox>(
                nullptr, QMessageBox::Information, ProgramVersion::family,
                QCoreApplication::translate("Program",
                                            "Lumetra läuft schon, antwortet aber gerade nicht. Sobald es wieder "
                                            "antwortet oder endet, geht es von selbst weiter."),
                QString(), QCoreApplication::translate("Program", "Abbrechen"));
            notice->show();
        }
        // The main event loop hasn't begun, so this lets the notice be painted and its button
        // react.
        QCoreApplication::processEvents();
        return !notice || notice->isVisible();
    };
    const bool isTaken = application.sendMessage(arguments, isPatient);
    // Asked after sending, because the other instance may have ended during the wait. Then isTaken
    // doesn't matter, and the empty answer lets main() go on as a normal start.
    if (application.isRunning())
        return isTaken;
    logLine("The other instance has ended: starting");
    return {};
}

void showSplash(QSplashScreen& splash)
{
    // The picture could not be loaded: the start goes on without a splash.
    if (splash.pixmap().isNull())
        return;
    splash.show();
    splash.showMessage(QCoreApplication::translate("SplashScreen", "Initialisiere System"),
                       Qt::AlignBottom | Qt::AlignHCenter, QColor(0, 13, 59));
    QCoreApplication::processEvents();
}

void startCore()
{
    MP_UI_Init(QFile::encodeName(programPath() + "textures/").constData(), QThread::idealThreadCount());
    logLine("Setting IdealThreadCount: %d", MP_UI_GetThreadCount());
    logSection("Checking availability of calculation methods");
    // The processor comes first, so that there is a mode to fall back on. startOpenCL() sets the
    // card's mode only after the check program has passed.
    MP_UI_SetCalcMode(MP_CALCMODE_CPU);
    MP_UI_SetMaxMemAllocSize(MP_CALCMODE_CPU, 1 << 30);
    logLine("CPU -> possible maximum picture size: %g Megapixel", MP_UI_GetMaxMegapixels(MP_CALCMODE_CPU));
    startOpenCL({programPath() + "OpenCLCheck", userDataPath() + "kernel.ini"});
    Theme::instance().tellCore();
}

void releaseCoreAndState()
{
    releaseOpenCLManager();
    MP_UI_Release();
    // The translator is a member of the program's state, so Qt has to let go of it before that
    // state is released.
    QCoreApplication::removeTranslator(&getProgramState()->m_Translator);
    releaseProgramState();
}

} // namespace

int main(int argc, char* argv[])
{
    const double start = MP_getTime();
    // Wayland lets no window choose its place or stay on top.
    if (!qEnvironmentVariableIsSet("QT_QPA_PLATFORM") && qEnvironmentVariableIsSet("DISPLAY"))
        qputenv("QT_QPA_PLATFORM", "xcb");

    // arg() replaces both places of %1 at once: major version 9 gives a key that begins with
    // "Lumetra_9_9_". Another major version therefore has another key.
    const QString key = QStringLiteral("Lumetra_%1_%1_7C41E9B2").arg(ProgramVersion::major);
    HDRApplication application(argc, argv, key);
    prepareUserData();
    registerProjectFileType();
    writeFamilyRegistration();
    // Kept until the window is shown, since there is nothing yet that could tell the user.
    const bool settingsAreKept = writePluginSettings();
    const QStringList options = QCoreApplication::arguments();
    // value() gives an empty string for an argument that isn't there, so a start without options
    // passes by. This start ends before the log is opened and before a running instance is
    // addressed.
    if (options.value(1) == "-InitializeAndExit") {
        storeLanguage(options.value(2));
        return 0;
    }

    reportCrashes(userDataPath() + "crash.log");
    std::optional<StartupLog> log(userDataPath() + "startup.log");
    logLine("Programm-ID: %s", qUtf8Printable(key));
    logLine("Programm-Version: %d.%d.%d", ProgramVersion::major, ProgramVersion::minor, ProgramVersion::build);
    // Must come before the change of folder below, or relative file names would be looked up in
    // the program's folder.
    const QString arguments = joinedArguments();
    if (application.isRunning())
        if (const std::optional<bool> isTaken = handOver(application, arguments))
            return *isTaken ? 0 : 1;

    QStringList earlyMessages; // of further starts, before there is a window to take them
    // startCore() runs an event loop while the card is tried, so messages can arrive long before
    // exec().
    const auto keeping = QObject::connect(&application, &HDRApplication::messageAvailable,
                                          [&](const QString& message) { earlyMessages << message; });

    QDir::setCurrent(programPath());
    openPartnerPage();
    applyLanguageAndStyle();
    QSplashScreen splash(QPixmap(programPath() + "images/lumetrastartuppro.png"));
    showSplash(splash);

    logLine("\n%s", qUtf8Printable(QSysInfo::prettyProductName()));
    startCore();
    Addons::start();
    logLine("Argc: %lld Argv: %s", options.size(), qUtf8Printable(arguments));

    auto window = std::make_unique<HDRMainWindow>(arguments);
    // No events are handled between connecting the window and disconnecting the list, so a message
    // reaches one of them, not both.
    QObject::connect(&application, &HDRApplication::messageAvailable, window.get(), &HDRMainWindow::receiveMessage);
    QObject::disconnect(keeping);
    // The timers fire once exec() runs. Each lambda holds its own copy of the message, because the
    // list's loop variable is gone by then.
    for (const QString& message : earlyMessages)
        QTimer::singleShot(0, window.get(), [&, message] { window->receiveMessage(message); });
    constexpr int splashTime = 2500; // milliseconds
    QTimer::singleShot(splashTime, window.get(), [&] {
        splash.close();
        window->show();
        if (!settingsAreKept)
            tellSettingsAreLost(window.get());
    });

    logLine("Starting...");
    // Gives the standard output back before the event loop, so the file holds the start alone and
    // the next line no longer goes there.
    log.reset();
    logLine("Startup-Time: %d ms", int(MP_getElapsedSince(start)));
    const UnaskedEnd unaskedEnd(*window);
    QObject::connect(&application, &QGuiApplication::lastWindowClosed, &application,
                     &HDRApplication::stopReceiving);
    const int result = QCoreApplication::exec();

    CGlobalState::release();
    window.reset(); // it still uses the core and the program's state
    releaseCoreAndState();
    return result;
}
