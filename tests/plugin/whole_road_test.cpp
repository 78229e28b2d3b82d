// From the host through the plug-in into the program itself.

#include "model/series/import_options.h"
#include "support/plugin_host.h"
#include "support/temporary_home.h"
#include "support/whole_files.h"
#include "ui/user_paths.h"

#include <csignal>
#include <gtest/gtest.h>
#include <QRegularExpression>
#include <QScopeGuard>
#include <QTest>

namespace {

// The program's instances that have this home
QList<pid_t> programsOf(const QString& home)
{
    QList<pid_t> programs;
    for (const QString& process : QDir("/proc").entryList(QDir::Dirs)) {
        QFile environment("/proc/" + process + "/environ");
        if (QFile::symLinkTarget("/proc/" + process + "/exe").endsWith("/lumetra") &&
            environment.open(QIODevice::ReadOnly) &&
            environment.readAll().split(0).contains("HOME=" + home.toUtf8()))
            programs << process.toInt();
    }
    return programs;
}

// A program that has a picture asks before it gives that up, so each kind meets one of its own.
TEST(PluginAndProgram, EachKindOfPictureIsLoadedAndCounted)
{
    const TemporaryHome home;
    qputenv("XDG_DATA_HOME", home.path().toUtf8() + "/data");
    const auto endPrograms = [&] {
        for (const pid_t program : programsOf(home.path()))
            kill(program, SIGKILL);
        EXPECT_TRUE(QTest::qWaitFor([&] { return programsOf(home.path()).isEmpty(); }, 60'000));
    };
    const QScopeGuard atTheEnd(endPrograms);
    // Not by QSettings, which keeps its older reading when the program has written twice within a tick of the
    // clock.
    const auto counted = [](const QString& key) {
        const QRegularExpression line("^" + key + "=(\\d+)$", QRegularExpression::MultilineOption);
        return line.match(contentOf(userDataPath() + "statistic.ini")).captured(1).toInt();
    };
    const QString program = QCoreApplication::applicationDirPath() + "/lumetra";
    ASSERT_EQ(QProcess::execute(program, {"-InitializeAndExit"}), 0);
    QDir().mkpath(userDataPath());
    importOptions().showAgain = false;
    ASSERT_TRUE(saveImportOptions());

    const char* const kinds[] = {
        "mode=3 depth=8",          "mode=11 depth=16 planes=4", "mode=16 depth=32",
        "mode=1 depth=8 planes=1", "mode=10 depth=16 planes=1", "mode=17 depth=32 planes=1"};
    for (int i = 0; i < 6; ++i) {
        SCOPED_TRACE(kinds[i]);
        if (i == 1) { // this time it runs already, and shows its welcome page
            ASSERT_TRUE(QProcess::startDetached(program, {}));
            ASSERT_TRUE(QTest::qWaitFor([&] { return counted("m_iProgramStarted") == 2; }, 120'000));
        }
        const int bits = pluginBuilds[size_t(i) % std::size(pluginBuilds)];
        EXPECT_EQ(runHost(bits, home.path(), QString(kinds[i]).split(' '))["result"], "0");
        ASSERT_TRUE(QTest::qWaitFor([&] { return counted("m_iImagesFromPlugin") == i + 1; }, 120'000));
        EXPECT_EQ(counted("m_iProgramStarted"), i + 1);
        endPrograms();
    }
}

} // namespace
