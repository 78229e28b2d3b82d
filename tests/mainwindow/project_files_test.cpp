/*
 * Checks that saving replaces a project as a whole, although it consists of a settings file and a
 * data folder beside it. A Participant writes the same word into both parts and Folder reads them
 * back, so "old old" or "new new" is a whole project and a mixture is a broken one. The
 * participant is not handed over to writeProject; that it exists is enough, so it has to be
 * created first. The number of entries in the folder shows whether anything was left lying about.
 */
#include "mainwindow/document/project_files.h"

#include "model/files/project_participants.h"
#include "support/full_disk.h"
#include "support/plain_user.h"
#include "support/shown_messages.h"
#include "support/whole_files.h"

#include <functional>
#include <map>
#include <mutex>
#include <QSettings>
#include <QTemporaryDir>
#include <sys/wait.h>

// Gets the path of whatever is being flushed, as long as a test has set it. It outlives the tests,
// so it must be emptied before the variables that it captures go.
static std::function<void(const QString&)> whenOnTheDrive; // in several threads

// Takes the place of the system's.
int fsync(int file)
{
    // Only a descriptor arrives here, and the link in /proc leads from it to the path.
    if (whenOnTheDrive)
        whenOnTheDrive(QFile::symLinkTarget("/proc/self/fd/" + QString::number(file)));
    // Nothing is really flushed; the caller is told that it worked.
    return 0;
}

namespace {

// Keeps a word in both parts of the project: they belong together when it is the same.
class Participant : public IProject
{
public:
    bool saveToProject(QSettings* settings, const QString& dataFolder) override
    {
        settings->setValue("word", word);
        QFile file(dataFolder + "/word");
        // The function is taken out before it is called. Otherwise a saving that it starts itself
        // would come here and call it again without end.
        if (const auto happens = std::exchange(meanwhile, {}))
            happens();
        // The count of bytes can be compared with the count of characters because the words are
        // plain ASCII. The flag comes last, so the file is written even when a failure is wanted.
        return file.open(QFile::WriteOnly) && file.write(word.toUtf8()) == word.size() && succeeds;
    }
    bool loadFromProject(QSettings*, const QString&) override { return true; }

    QString word = "old";
    bool succeeds = true;
    std::function<void()> meanwhile; // once
};

struct Folder
{
    QTemporaryDir temporary;
    const QDir dir{temporary.path()};
    // A name with an umlaut, a space and a second dot, where a careless split of the ending would
    // go wrong.
    const QString project = dir.filePath("Käfer 2.5.lumetraProject");

    // The word of the project file comes first, then that of the data folder. A part that is
    // missing leaves its side empty.
    std::string words() const
    {
        QFile file(projectDataFolder(project) + "/word");
        file.open(QFile::ReadOnly);
        return (QSettings(project, QSettings::IniFormat).value("word").toString() + " " + file.readAll())
            .toStdString();
    }
    // A whole project makes two entries, the file and the data folder. Names that begin with a dot
    // are not listed.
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
        // The newer state is made by saving a second project, whose two parts are then renamed to
        // look like a finished draft of the first.
        const QString data = projectDataFolder(folder.project), later = folder.dir.filePath("later.lumetraProject");
        participant.word = "new";
        ASSERT_TRUE(writeProject(later));
        QDir files;
        files.rename(later, folder.project + ".saving-new");
        files.rename(projectDataFolder(later), data + ".saving-new");

        // The steps in their order: the old data go aside, the new data take their place, and the
        // project file follows last.
        const std::function<bool()> swap[] = {
            [&] { return files.rename(data, data + ".saving-old"); },
            [&] { return files.rename(data + ".saving-new", data); },
            [&] {
                // QFile::rename refuses a target that exists, while std::rename replaces it in one
                // step.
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
        // Both calls succeed only if the user's own entries are still there. They also clear them
        // away for the count below.
        EXPECT_TRUE(files.rmdir(data + ".old") && files.remove(folder.project + ".new")) << steps;
        // The turning point is the second step. After one step the old data are put back; after
        // two the new data are in place, and the project file has to follow them.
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
    // The participant still writes its file, but reports a failure, so a draft exists that has to
    // be cleared away.
    participant.succeeds = false;
    EXPECT_FALSE(writeProject(folder.project));
    EXPECT_EQ("old old", folder.words());
    EXPECT_EQ(2, folder.entries());

    participant.succeeds = true;
    const ShownMessages messages;
    {
        const FullDisk disk(20); // room for the word, but not for the whole project file
        EXPECT_FALSE(writeProject(folder.project));
    }
    EXPECT_EQ("Das Laufwerk ist voll.", messages.all());
    EXPECT_EQ("old old", folder.words());
    EXPECT_EQ(2, folder.entries());
    EXPECT_FALSE(writeProject(folder.project + "/inside.lumetraProject")); // a file is no folder
    // One message for the full disk and one for the impossible folder. The first failure came
    // before the messages were collected.
    EXPECT_EQ(2, messages.texts.size()) << messages.all();
    EXPECT_TRUE(writeProject(folder.project));
    EXPECT_EQ("new new", folder.words());
}

// An archive may bring them beside a project.
TEST(ProjectFiles, LinksLeadNowhere)
{
    Participant participant;
    const Folder folder;
    const QString data = projectDataFolder(folder.project), photo = writeFile(folder.dir.filePath("Bilder/a.jpg"));
    const QString before = QFileInfo(photo).path();
    // Links to the user's pictures under the names that saving uses for itself. Whoever clears up
    // or writes there must remove the link and not follow it.
    for (const QString& link : {data, data + ".saving-old", data + ".saving-new", folder.project + ".saving-new"})
        ASSERT_TRUE(QFile::link(before, link));
    finishInterruptedSaving(folder.project);
    EXPECT_TRUE(writeProject(folder.project));
    EXPECT_EQ("old old", folder.words());
    // Nothing was deleted through a link, and nothing was written through one either.
    EXPECT_EQ(QStringList("a.jpg"), QDir(before).entryList(QDir::AllEntries | QDir::NoDotAndDotDot));
    removeProject(folder.project);
    ASSERT_TRUE(QFile::link(before, data));
    removeProject(folder.project);
    EXPECT_TRUE(QFile::exists(photo));
    // Only the folder of the pictures is left.
    EXPECT_EQ(1, folder.entries());
}

TEST(ProjectFiles, AColleaguesFormerDataAreNoObstacle)
{
    Participant participant;
    const Folder folder;
    // Permissions do not hold back root, so the test has to run as an ordinary user.
    const PlainUser user({folder.dir.path()});
    ASSERT_TRUE(writeProject(folder.project));
    constexpr auto mayRead = QFile::ReadOwner | QFile::ExeOwner, mayWrite = mayRead | QFile::WriteOwner;
    // Without the right to write in the folder its files cannot be deleted, but the folder can
    // still be renamed out of the way.
    QFile::setPermissions(projectDataFolder(folder.project), mayRead); // as if they were somebody else's

    participant.word = "new";
    const SavedProject first = saveUserProject(folder.project, [](const QString&) { return true; });
    EXPECT_TRUE(first.isSaved);
    EXPECT_TRUE(QFile::exists(first.leftBehind + "/word"));
    const SavedProject second = saveUserProject(folder.project, [](const QString&) { return true; });
    EXPECT_TRUE(second.isSaved);
    EXPECT_EQ(QString(), second.leftBehind); // told once
    EXPECT_EQ("new new", folder.words());
    // The project file, its new data and the folder that could not be deleted.
    EXPECT_EQ(3, folder.entries());

    // Once the rights are back, the next clearing up has to find the leftover and remove it.
    QFile::setPermissions(first.leftBehind, mayWrite);
    finishInterruptedSaving(folder.project);
    EXPECT_EQ(2, folder.entries());
}

TEST(ProjectFiles, MayHaveTheLongestNameThatThereIs)
{
    const Participant participant;
    const Folder folder;
    // In UTF-8 each letter takes two bytes: 240, and 15 for the ending. There is no room to append
    // anything like ".saving-new", so the names used while saving must not simply be longer.
    const QString project = folder.dir.filePath(QString(120, u'ä') + ".lumetraProject"); // 255 bytes
    EXPECT_TRUE(writeProject(project));
    // The second time there is an older project to put aside, which needs a name too.
    EXPECT_TRUE(writeProject(project));
    EXPECT_EQ(2, folder.entries());
}

// A colleague opens the project, or saves it too, while it is saved here.
TEST(ProjectFiles, WhatSomebodyStillWritesStays)
{
    Participant participant;
    const Folder folder;
    ASSERT_TRUE(writeProject(folder.project));
    for (const bool savesToo : {false, true}) {
        participant.word = "new";
        participant.meanwhile = [&] {
            // The parent waits for the child, so all that the colleague does falls into the middle
            // of this saving.
            if (const pid_t colleague = fork(); colleague != 0) {
                int status = -1;
                waitpid(colleague, &status, 0);
                EXPECT_EQ(0, status);
                return;
            }
            // Changes the word in the child's copy of the memory only; the parent goes on with
            // "new".
            participant.word = "theirs";
            finishInterruptedSaving(folder.project);
            // Ends the child without destructors, which would delete the temporary folder under
            // the parent. The status is 0 unless a saving was wanted and failed.
            _exit(savesToo && !writeProject(folder.project));
        };
        EXPECT_TRUE(writeProject(folder.project));
        EXPECT_EQ("new new", folder.words());
        EXPECT_EQ(2, folder.entries());
    }
}

// A stick may be pulled out then.
TEST(ProjectFiles, AreOnTheDriveBeforeTheFormerDataGo)
{
    Participant participant;
    const Folder folder;
    ASSERT_TRUE(writeProject(folder.project));
    participant.word = "new";
    std::mutex mutex;
    std::map<std::string, QStringList> reached; // by the state of the project
    whenOnTheDrive = [&](const QString& path) {
        const std::lock_guard lock(mutex);
        // The key is the state at the moment of flushing, such as "old old 4": the old project and
        // both parts of the draft. The name is cut at ".saving", so that the draft's parts can be
        // compared by their final names.
        reached[folder.words() + ' ' + std::to_string(folder.entries())]
            << QFileInfo(path).fileName().section(".saving", 0, 0);
    };
    const auto addLevel = [](const QString& data) { return !writeFile(data + "/level/photo").isEmpty(); };
    EXPECT_TRUE(saveUserProject(folder.project, addLevel).isSaved);
    whenOnTheDrive = {};
    // Several threads flush, so the order is a matter of chance.
    reached["old old 4"].sort();
    const QString data = QFileInfo(projectDataFolder(folder.project)).fileName();
    EXPECT_EQ(QStringList({QFileInfo(folder.project).fileName(), data, "level", "photo", "word"}),
              reached["old old 4"]);
    // After the swap the enclosing folder is flushed while there are still three entries: the
    // former data may go only after that.
    EXPECT_EQ(QStringList(folder.dir.dirName()), reached["new new 3"]);
    EXPECT_EQ(2, folder.entries());
}
