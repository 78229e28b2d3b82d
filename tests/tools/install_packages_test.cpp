/*
 * Runs the project's shell scripts against a made-up system. Small stub scripts are written into a
 * temporary folder that goes to the front of PATH, so the scripts find them before the real
 * commands. The tests then judge the exit code and what was printed. For the start script a copied
 * project and a fresh home folder are set up as well.
 */
#include "support/whole_files.h"

#include <QProcess>
#include <QTemporaryDir>

namespace {

void writeScript(const QString& path, const QByteArray& script)
{
    QFile(writeFile(path, "#!/bin/sh\n" + script)).setPermissions(QFile::ReadOwner | QFile::ExeOwner);
}

// These commands come before the system's.
QProcessEnvironment withCommandsIn(const QString& folder)
{
    QProcessEnvironment environment = QProcessEnvironment::systemEnvironment();
    // Commands without a stub are still found in the inherited part of PATH.
    environment.insert("PATH", folder + ':' + environment.value("PATH"));
    return environment;
}

// A machine without the packages, where these commands stand for the system's.
struct Installation : QProcess
{
    explicit Installation(std::initializer_list<std::pair<const char*, const char*>> commands)
    {
        // A failing query makes the packages count as missing, whatever is installed on the
        // machine that runs the test.
        writeScript(stubs.filePath("dpkg-query"), "exit 1");
        for (const auto& [command, script] : commands)
            writeScript(stubs.filePath(command), script);
        setProcessEnvironment(withCommandsIn(stubs.path()));
        start(TRANSLATIONS "/../tools/install_packages", {"--check"});
        EXPECT_TRUE(waitForFinished());
    }

private:
    const QTemporaryDir stubs;
};

TEST(InstallPackages, TellsWhomSudoRefusesWhatRootCanDo)
{
    // An ordinary user, for id prints 1000 and not root's 0, whose sudo refuses everything.
    Installation installation({{"id", "echo 1000"}, {"sudo", "exit 1"}});
    EXPECT_EQ(installation.exitCode(), 1);
    EXPECT_TRUE(installation.readAllStandardOutput().contains("libtiff-dev"));
    EXPECT_TRUE(installation.readAllStandardError().contains("as root, then start again:\n    /"));
}

TEST(InstallPackages, OnlyAPackageThatCannotBeHadEndsIt)
{
    // The bracket's result is the stub's exit status. The first stub fails just for "apt-get
    // update", which is tolerated; the second just for "apt-get install", which has to end in 1.
    for (const auto& [aptGet, exitCode] : {std::pair("[ $1 != update ]", 0), {"[ $1 != install ]", 1}})
        EXPECT_EQ(Installation({{"id", "echo 0"}, {"apt-get", aptGet}}).exitCode(), exitCode) << aptGet;
}

TEST(Start, OpensTheSamplesOnlyWhereNoWorkWaitsToBeRecovered)
{
    const QTemporaryDir project;
    ASSERT_TRUE(QFile::copy(TRANSLATIONS "/../start", project.filePath("start")));
    for (const char* const tool : {"tools/install_packages", "tools/claim_build_folder", "commands/cmake"})
        writeScript(project.filePath(tool), "");
    // Prints the number of its arguments: "1" when the start script hands over something to open,
    // "0" when it starts the program bare.
    writeScript(project.filePath("build/release/bin/lumetra"), "echo $#");
    for (const auto& [file, arguments] :
         {std::pair("options.ini", "1\n"), {"Recover.lumetraProject", "0\n"}, {"temp0", "0\n"}}) {
        // A new home for each case, so that a recovery file from one can't affect the next.
        const QTemporaryDir home;
        writeFile(home.path() + "/Lumetra 3 Pro/" + file);
        QProcessEnvironment environment = withCommandsIn(project.filePath("commands"));
        environment.insert("HOME", home.path());
        QProcess start;
        start.setProcessEnvironment(environment);
        start.start(project.filePath("start"), {});
        EXPECT_TRUE(start.waitForFinished());
        EXPECT_EQ(start.readAllStandardOutput().toStdString(), arguments) << file;
    }
}

} // namespace
