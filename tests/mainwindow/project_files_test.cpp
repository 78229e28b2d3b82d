#include "mainwindow/document/project_files.h"

#include "model/files/project_participants.h"
#include "support/full_disk.h"

#include <functional>
#include <gtest/gtest.h>
#include <QDir>
#include <QSettings>
#include <QTemporaryDir>

namespace {

// Keeps a word in both parts of the project: they belong together when it is the same.
class Participant : public IProject
{
public:
    bool saveToProject(QSettings* settings, const QString& dataFolder) override
    {
        settings->setValue("word", word);
        QFile file(dataFolder + "/word");
        return file.open(QFile::WriteOnly) && file.write(word.toUtf8()) == word.size() && succeeds;
    }
    bool loadFromProject(QSettings*, const QString&) override { return true; }

    QString word = "old";
    bool succeeds = true;
};

struct Folder
{
    QTemporaryDir temporary;
    const QDir dir{temporary.path()};
    const QString project = dir.filePath("Käfer 2.5.lumetraProject");

    std::string words() const
    {
        QFile file(projectDataFolder(project) + "/word");
        file.open(QFile::ReadOnly);
        return (QSettings(project, QSettings::IniFormat).value("word").toString() + " " + file.readAll())
            .toStdString();
    }
    qsizetype entries() const { return dir.entryList(QDir::AllEntries | QDir::NoDotAndDotDot).size(); }
};

} // namespace

// The program ends after each step of saving over an older project: one whole project is left, and nothing else.
TEST(ProjectFiles, AnInterruptedSavingLeavesAWholeProject)
{
    Participant participant;
    for (int steps = 0; steps <= 3; ++steps) {
        const Folder folder;
        participant.word = "old";
        ASSERT_TRUE(writeProject(folder.project));
        const QString data = projectDataFolder(folder.project), later = folder.dir.filePath("later.lumetraProject");
        participant.word = "new";
        ASSERT_TRUE(writeProject(later));
        QDir files;
        files.rename(later, folder.project + ".saving-new");
        files.rename(projectDataFolder(later), data + ".saving-new");

        const std::function<bool()> swap[] = {
            [&] { return files.rename(data, data + ".saving-old"); },
            [&] { return files.rename(data + ".saving-new", data); },
            [&] {
                return std::rename(QFile::encodeName(folder.project + ".saving-new"),
                                   QFile::encodeName(folder.project)) == 0;
            },
        };
        for (int i = 0; i < steps; ++i)
            ASSERT_TRUE(swap[i]());
        ASSERT_TRUE(QFile(folder.project + ".saving-new.5c1e.lock").open(QFile::WriteOnly)); // of a draft
        ASSERT_TRUE(files.mkdir(data + ".old") &&
                    QFile(folder.project + ".new").open(QFile::WriteOnly)); // the user's
        finishInterruptedSaving(folder.project);
        EXPECT_TRUE(files.rmdir(data + ".old") && files.remove(folder.project + ".new")) << steps;
        EXPECT_EQ(steps < 2 ? "old old" : "new new", folder.words()) << steps;
        EXPECT_EQ(2, folder.entries()) << steps;
    }
}

TEST(ProjectFiles, AFailedSavingLeavesTheOldProject)
{
    Participant participant;
    const Folder folder;
    ASSERT_TRUE(writeProject(folder.project));
    participant.word = "new";
    participant.succeeds = false;
    EXPECT_FALSE(writeProject(folder.project));
    EXPECT_EQ("old old", folder.words());
    EXPECT_EQ(2, folder.entries());

    participant.succeeds = true;
    {
        const FullDisk disk(20); // room for the word, but not for the whole project file
        EXPECT_FALSE(writeProject(folder.project));
    }
    EXPECT_EQ("old old", folder.words());
    EXPECT_EQ(2, folder.entries());
    EXPECT_FALSE(writeProject(folder.project + "/inside.lumetraProject")); // a file is no folder
    EXPECT_TRUE(writeProject(folder.project));
    EXPECT_EQ("new new", folder.words());
}
