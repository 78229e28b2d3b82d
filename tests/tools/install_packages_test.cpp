#include "support/whole_files.h"

#include <QProcess>
#include <QTemporaryDir>

namespace {

// A machine without the packages, where these commands stand for the system's.
struct Installation : QProcess
{
    explicit Installation(std::initializer_list<std::pair<const char*, const char*>> commands)
    {
        QFile(writeFile(stubs.filePath("dpkg-query"), "#!/bin/sh\nexit 1")).setPermissions(executable);
        for (const auto& [command, script] : commands)
            QFile(writeFile(stubs.filePath(command), QByteArray("#!/bin/sh\n") + script))
                .setPermissions(executable);
        QProcessEnvironment environment = QProcessEnvironment::systemEnvironment();
        environment.insert("PATH", stubs.path() + ':' + environment.value("PATH"));
        setProcessEnvironment(environment);
        start(TRANSLATIONS "/../tools/install_packages", {"--check"});
        EXPECT_TRUE(waitForFinished());
    }

private:
    static constexpr auto executable = QFile::ReadOwner | QFile::ExeOwner;
    const QTemporaryDir stubs;
};

TEST(InstallPackages, TellsWhomSudoRefusesWhatRootCanDo)
{
    Installation installation({{"id", "echo 1000"}, {"sudo", "exit 1"}});
    EXPECT_EQ(installation.exitCode(), 1);
    EXPECT_TRUE(installation.readAllStandardOutput().contains("libtiff-dev"));
    EXPECT_TRUE(installation.readAllStandardError().contains("as root, then start again:\n    /"));
}

TEST(InstallPackages, OnlyAPackageThatCannotBeHadEndsIt)
{
    for (const auto& [aptGet, exitCode] : {std::pair("[ $1 != update ]", 0), {"[ $1 != install ]", 1}})
        EXPECT_EQ(Installation({{"id", "echo 0"}, {"apt-get", aptGet}}).exitCode(), exitCode) << aptGet;
}

} // namespace
