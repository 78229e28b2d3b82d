#include "support/whole_files.h"

#include <QProcess>
#include <QTemporaryDir>

TEST(InstallPackages, TellsWhomSudoRefusesWhatRootCanDo)
{
    const QTemporaryDir stubs;
    for (const auto& [command, script] :
         {std::pair("id", "echo 1000"), {"dpkg-query", "exit 1"}, {"sudo", "exit 1"}})
        QFile(writeFile(stubs.filePath(command), QByteArray("#!/bin/sh\n") + script))
            .setPermissions(QFile::ReadOwner | QFile::ExeOwner);
    QProcess installer;
    QProcessEnvironment environment = QProcessEnvironment::systemEnvironment();
    environment.insert("PATH", stubs.path() + ':' + environment.value("PATH"));
    installer.setProcessEnvironment(environment);
    installer.start(TRANSLATIONS "/../tools/install_packages", {"--check"});
    ASSERT_TRUE(installer.waitForFinished());
    EXPECT_EQ(installer.exitCode(), 1);
    EXPECT_TRUE(installer.readAllStandardOutput().contains("libtiff-dev"));
    EXPECT_TRUE(installer.readAllStandardError().contains("as root, then start again:\n    /"));
}
