// Starts the program itself, as a user does.

#include "support/temporary_home.h"
#include "ui/user_paths.h"
#include "ui/windows/welcome_window.h"

#include <csignal>
#include <gtest/gtest.h>
#include <QCoreApplication>
#include <QFile>
#include <QProcess>
#include <QSettings>
#include <QTest>

namespace {

// A running copy of the program, started by the constructor and killed by the destructor. Declare
// it after the TemporaryHome, so that it is gone before its home is.
struct Program : QProcess
{
    explicit Program(const QStringList& arguments = {}, const QString& folder = {},
                     const QString& file = QCoreApplication::applicationDirPath() + "/lumetra")
    {
        // Stored before the start, so that the new process already finds it. A run with
        // -InitializeAndExit gets no such setting written for it.
        if (!arguments.contains("-InitializeAndExit"))
            HDRWelcomeWindow::saveShowAlways(false);
        // Errors go straight to the output of the test, and only the standard output is left to be
        // read and searched.
        setProcessChannelMode(ForwardedErrorChannel);
        setWorkingDirectory(folder);
        start(file, arguments);
    }
    ~Program() override
    {
        // SIGKILL also ends a program that SIGSTOP has frozen. Waiting afterwards makes sure that
        // nothing of it is still running when the next step begins.
        kill();
        waitForFinished();
    }
    // The lines it has written, once this text is among them.
    QString outputWith(const QString& text)
    {
        // The 60 seconds apply to each wait for new output, not to the whole. The loop also ends
        // when the program closes its output or stays silent, so callers must check that the text
        // is really there.
        while (!m_Output.contains(text) && waitForReadyRead(60'000))
            m_Output += QString::fromUtf8(readAllStandardOutput());
        return m_Output;
    }
    // The line with the startup time marks a finished start. The state is checked as well, because
    // a program may write the line and then end.
    bool isRunning() { return outputWith("Startup-Time: ").contains("Startup-Time: ") && state() == Running; }

private:
    // Grows over the life of the object, so a later search also sees lines that an earlier one has
    // read.
    QString m_Output;
};

// The second start names its files relative to its working folder, with a space, an umlaut and a
// leading "./". The first instance must receive them as clean absolute paths, one to a line.
TEST(ProgramStart, HandsFilesToTheFirstInstance)
{
    const TemporaryHome home;
    // Child processes inherit this, so the menu entry that a start writes lands in the temporary
    // home and not in that of the user.
    qputenv("XDG_DATA_HOME", home.path().toUtf8() + "/data");
    const QString folder = home.path() + "/Schöne Fotos";
    QDir().mkpath(folder);
    for (const char* name : {"/ein Käfer.tif", "/b.tif"})
        ASSERT_TRUE(QFile(folder + name).open(QIODevice::WriteOnly));

    Program first;
    ASSERT_TRUE(first.isRunning());
    Program second({"ein Käfer.tif", "./b.tif"}, folder);
    ASSERT_TRUE(second.waitForFinished());
    EXPECT_EQ(second.exitCode(), 0);
    // Run through env to give this start alone another folder for temporary files. It must find
    // the first instance nevertheless.
    Program third({"TMPDIR=" + folder, first.program(), "-option"}, folder, "env");
    // On a slow machine its window appears meanwhile, and other lines come between the messages.
    const QString output = first.outputWith("-option\n");
    EXPECT_EQ(output.count("Message received: "), 2) << qPrintable(output);
    for (const QString& message : {folder + "/ein Käfer.tif\n" + folder + "/b.tif\n", QString("-option\n")})
        EXPECT_TRUE(output.contains("Message received: " + message)) << qPrintable(output);
}

TEST(ProgramStart, TakesThePlaceOfAnInstanceThatEndsWithoutAnAnswer)
{
    const TemporaryHome home;
    qputenv("XDG_DATA_HOME", home.path().toUtf8() + "/data");
    Program first;
    ASSERT_TRUE(first.isRunning());
    // The frozen instance still holds its place but can neither take a message nor refuse it.
    kill(pid_t(first.processId()), SIGSTOP);
    Program second({"-second"});
    // The log is the only sign from outside that the second start has begun to send. Killing the
    // first one earlier would test an ordinary start instead.
    const auto isSending = [] {
        QFile log(userDataPath() + "startup.log");
        return log.open(QIODevice::ReadOnly) && log.readAll().contains("SendMessage: -second");
    };
    ASSERT_TRUE(QTest::qWaitFor(isSending, 60'000));
    first.kill();
    // With the receiver dead, the second start must give up sending and become the running
    // instance itself.
    ASSERT_TRUE(second.isRunning());

    Program third({"-third"}); // and its own text does not come back to it
    // Section 1 is what follows the first "ms\n", the end of the line with the startup time. The
    // comparison is exact, so a returned "-second" would show up here.
    EXPECT_EQ(second.outputWith("-third\n").section("ms\n", 1), "Message received: -third\n");
}

TEST(ProgramStart, EndsCleanlyWhenTheUserQuits)
{
    const TemporaryHome home;
    qputenv("XDG_DATA_HOME", home.path().toUtf8() + "/data");
    HDRWelcomeWindow::saveShowAlways(false);
    // The program runs under env, which sets the variables for it. Qt then loads the generic
    // plug-in "quitter" into the program, from a path relative to the working folder.
    Program program({"QT_PLUGIN_PATH=../test_plugins", "QT_QPA_GENERIC_PLUGINS=quitter", "./lumetra"},
                    QCoreApplication::applicationDirPath(), "env");
    ASSERT_TRUE(program.waitForFinished(120'000));
    EXPECT_EQ(program.exitStatus(), QProcess::NormalExit);
    EXPECT_EQ(program.exitCode(), 0);
    // An orderly end also has to store the place of the window, which a mere exit code of 0 would
    // not show.
    EXPECT_TRUE(QSettings(userDataPath() + "window.ini", QSettings::IniFormat).contains("geometry"));
}

// Else the photos that it brings would go with the program that has just taken them.
TEST(ProgramStart, TakesThePlaceOfAnInstanceThatIsEnding)
{
    const TemporaryHome home;
    qputenv("XDG_DATA_HOME", home.path().toUtf8() + "/data");
    HDRWelcomeWindow::saveShowAlways(false);
    Program ending(
        {"QT_PLUGIN_PATH=../test_plugins", "QT_QPA_GENERIC_PLUGINS=quitter", "QUITTER=slowly", "./lumetra"},
        QCoreApplication::applicationDirPath(), "env");
    // The file with the window's geometry appears while the first program is ending, so from here
    // on a new start meets an instance that is on its way out.
    ASSERT_TRUE(QTest::qWaitFor([] { return QFile::exists(userDataPath() + "window.ini"); }, 120'000));
    Program second({"-second"});
    EXPECT_TRUE(second.isRunning());
}

// A closed terminal, Ctrl+C, the end of the system, and what Qt does when the X server is gone.
TEST(ProgramStart, KeepsTheWorkWhenItEndsWithoutItsUser)
{
    // Each end gets a home of its own, so a recovery file from one round cannot satisfy the next.
    for (const QString& end :
         {QString::number(SIGHUP), QString::number(SIGINT), QString::number(SIGTERM), QString("exit")}) {
        SCOPED_TRACE(end.toStdString());
        const TemporaryHome home;
        qputenv("XDG_DATA_HOME", home.path().toUtf8() + "/data");
        HDRWelcomeWindow::saveShowAlways(false);
        QSettings(userDataPath() + "rawdev.ini", QSettings::IniFormat).setValue("m_pShowAgainCheckBox", false);
        const QString photo = home.path() + "/photo.ppm";
        QFile file(photo);
        ASSERT_TRUE(file.open(QFile::WriteOnly));
        // A binary PPM: the header gives 320 x 240 pixels with values up to 255, then follow three
        // bytes for each pixel, 230,400 in all.
        file.write("P6\n320\n240\n255\n" + QByteArray(320 * 240 * 3, 'x'));
        file.close();
        // Tests that run in the background ignore some signals, and so would the program.
        Program program({"--default-signal", "QT_PLUGIN_PATH=../test_plugins", "QT_QPA_GENERIC_PLUGINS=quitter",
                         "QUITTER=" + end, "./lumetra", photo},
                        QCoreApplication::applicationDirPath(), "env");
        program.closeReadChannel(QProcess::StandardOutput); // that alone is no reason to end
        ASSERT_TRUE(program.waitForFinished(120'000));
        // QProcess reports a death by signal as a crash. A normal exit therefore proves that the
        // program caught the signal and ended by itself.
        EXPECT_EQ(program.exitStatus(), QProcess::NormalExit);
        EXPECT_TRUE(QFile::exists(userDataPath() + "Recover.lumetraProject"));
        // The project file alone is not enough: the data that belongs to it must have been written
        // too.
        EXPECT_TRUE(QFile::exists(userDataPath() + "Recover.lumetradata/CMap0000.dat"));
    }
}

TEST(ProgramStart, TellsWhereItHasCrashed)
{
#ifdef __SANITIZE_ADDRESS__
    GTEST_SKIP() << "The sanitizers report crashes themselves.";
#endif
    const TemporaryHome home;
    qputenv("XDG_DATA_HOME", home.path().toUtf8() + "/data");
    Program program;
    ASSERT_TRUE(program.isRunning());
    // The signal comes from outside, so the crash happens wherever the program is just then. It
    // has to write its log and still end as a crash, not as a normal exit.
    kill(pid_t(program.processId()), SIGSEGV);
    ASSERT_TRUE(program.waitForFinished());
    EXPECT_EQ(program.exitStatus(), QProcess::CrashExit);
    QFile log(userDataPath() + "crash.log");
    ASSERT_TRUE(log.open(QIODevice::ReadOnly));
    // A stack trace in the style of glibc names a frame as file(function+offset), so this finds
    // the frame of main.
    EXPECT_TRUE(log.readAll().contains("(main+"));
}

TEST(ProgramStart, OnlyStoresTheLanguageForAnInstaller)
{
    const TemporaryHome home;
    qputenv("XDG_DATA_HOME", home.path().toUtf8() + "/data");
    Program program({"-InitializeAndExit", "-Lang_FR"});
    ASSERT_TRUE(program.waitForFinished());
    EXPECT_EQ(program.exitCode(), 0);
    EXPECT_EQ(QSettings(userDataPath() + "language.ini", QSettings::IniFormat).value("locale"), "fr_FR");
    // A regular start writes this log, so its absence shows that the run ended before becoming
    // one.
    EXPECT_FALSE(QFile::exists(userDataPath() + "startup.log"));
    EXPECT_TRUE(QFile::exists(home.path() + "/data/applications/lumetra.desktop"));

    // The plug-in and the other programs of the family can find it from now on.
    const QString folder = QCoreApplication::applicationDirPath();
    EXPECT_EQ(QSettings(userDataPath() + "plugin.ini", QSettings::IniFormat).value("ApplicationPath"), folder);
    const QSettings family(home.path() + "/Orvane Series/Lumetra 3 Pro.ini", QSettings::IniFormat);
    EXPECT_EQ(family.value("Application"), folder + "/lumetra");
}

TEST(ProgramStart, WorksWhereItIsInstalled)
{
    const TemporaryHome home;
    qputenv("XDG_DATA_HOME", home.path().toUtf8() + "/data");
    const QString build = QCoreApplication::applicationDirPath() + "/..", place = home.path() + "/Programme";
    QProcess install;
    // As a component, which has a list of its own: the whole's list removes the program that the user has
    // installed.
    install.start("cmake", {"--install", build, "--prefix", place, "--component", "Unspecified"});
    // The exit code counts only once the process has finished, and on failure the error output of
    // cmake explains why.
    ASSERT_TRUE(install.waitForFinished() && install.exitCode() == 0)
        << install.readAllStandardError().toStdString();
    Program program({}, {}, place + "/bin/lumetra");
    EXPECT_TRUE(program.isRunning());

    // The menu knows where it is, before the first start and after it, and also after the start of a build.
    ASSERT_TRUE(Program({"-InitializeAndExit"}).waitForFinished());
    // The program is started through bin, but it and its data lie in lib/lumetra.
    const QString path = place + "/lib/lumetra/";
    // Two entries are checked: the installed one under share starts the program from bin, the one
    // in the user's data folder from lib/lumetra. The second must still name the installed program
    // although a build has been started since.
    for (const auto& [data, started] :
         {std::pair(place + "/share", place + "/bin/"), {home.path() + "/data", path}}) {
        QFile entry(data + "/applications/lumetra.desktop");
        ASSERT_TRUE(entry.open(QIODevice::ReadOnly));
        EXPECT_TRUE(entry.readAll().contains("Exec=\"" + started.toUtf8() + "lumetra\" %F\n"));
    }
    for (const char* const data : {"translations/lumetra_fr_FR.qm", "images/lumetra.png", "settings/shortcuts.ini",
                                   "lumetra_decoder", "docs/guide.md"})
        EXPECT_TRUE(QFile::exists(path + data)) << data;
}

} // namespace
