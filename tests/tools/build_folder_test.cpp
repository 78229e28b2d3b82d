// The build folder of a project that was moved or copied.

#include <gtest/gtest.h>

#include <QDir>
#include <QProcess>
#include <QTemporaryDir>

TEST(BuildFolder, IsPreparedAnewWhenItCameFromAnotherPlace)
{
    // The space and the ampersand in the name put the script's quoting to the test: unquoted in a
    // shell, this path would fall apart.
    const QTemporaryDir folder(QDir::tempPath() + "/this & that XXXXXX");
    const QDir project(folder.path());
    ASSERT_TRUE(project.mkpath("tools") && project.mkpath("build/release/CMakeFiles"));
    const QString script = project.filePath("tools/claim_build_folder");
    ASSERT_TRUE(QFile::copy(TRANSLATIONS "/../tools/claim_build_folder", script));
    // Opening for writing empties a file that exists and creates one that doesn't, so each round
    // starts with the same three files, whatever the script removed in the round before.
    const auto write = [&](const char* name, const QString& text) {
        QFile file(project.filePath("build/release/") + name);
        ASSERT_TRUE(file.open(QIODevice::WriteOnly) && file.write(text.toUtf8()) == text.toUtf8().size());
    };
    const struct
    {
        const char* what;
        QString preparedIn;
        bool stays;
    } cases[] = {{"its own place", folder.path(), true},
                 {"the project was moved", folder.path() + "/gone", false},
                 {"it was copied", QDir::tempPath(), false}};
    for (const auto& [what, preparedIn, stays] : cases) {
        // The recorded home directory is the one thing that differs between the cases. It equals
        // the project's real place in the first case, and there the prepared files have to stay.
        write("CMakeCache.txt",
              "CMAKE_GENERATOR:INTERNAL=Ninja\nCMAKE_HOME_DIRECTORY:INTERNAL=" + preparedIn + '\n');
        write("build.ninja", "");
        // Records what was installed rather than how the folder was prepared, so it has to outlast
        // the clearing too.
        write("install_manifest.txt", "/home/me/.local/bin/lumetra");
        QProcess process;
        process.start(script);
        EXPECT_TRUE(process.waitForFinished() && process.exitCode() == 0) << what;
        EXPECT_EQ(process.readAllStandardError().contains("Rename the folder"), !stays) << "once, " << what;
        EXPECT_EQ(project.exists("build/release/CMakeCache.txt"), stays) << what;
        EXPECT_EQ(project.exists("build/release/build.ninja"), stays) << what;
        EXPECT_TRUE(project.exists("build/release/install_manifest.txt")) << what;
    }
}
