/*
 * Operates the program's file dialogs as a user would and checks what they return, show and
 * remember. Each test gets its own home and folder. As a dialog blocks its caller, the work on it
 * is queued through inDialog first and runs once the dialog is open; the call that opens it comes
 * after. Questions raised by the dialog are answered by the fixture's Answers, with no unless a
 * test changes that.
 */
#include "ui/windows/file_dialog.h"

#include "support/answers.h"
#include "support/temporary_home.h"
#include "ui/program_state.h"
#include <gtest/gtest.h>
#include <QDialogButtonBox>
#include <QDir>
#include <QLineEdit>
#include <QListView>
#include <QPushButton>
#include <QTemporaryDir>
#include <QTest>
#include <QTreeView>

namespace {

struct FileDialogs : testing::Test
{
    const TemporaryHome home; // Qt remembers its columns there
    const QTemporaryDir folder;
    Answers answers{"Nein"};

    void write(const QString& name) const { ASSERT_TRUE(QFile(folder.filePath(name)).open(QIODevice::WriteOnly)); }
};

// In the open dialog, once it has looked into its folder.
void inDialog(const std::function<void(QFileDialog&)>& work)
{
    // The work is copied into the timer because inDialog returns long before it runs. What the
    // work itself refers to has to live until the dialog is closed.
    QTimer::singleShot(0, [=] {
        auto* const dialog = qobject_cast<QFileDialog*>(QApplication::activeModalWidget());
        const auto* const list = dialog->findChild<QListView*>("listView");
        // The model reads the folder in the background. The wait ends with the first visible
        // entry, so a test has to put one there before it opens the dialog.
        EXPECT_TRUE(QTest::qWaitFor([&] { return list->model()->rowCount(list->rootIndex()) > 0; }, 60'000));
        work(*dialog);
        // A dialog left open would block the test for good. Rejecting it also gives the empty
        // result where a name was refused.
        if (dialog->isVisible())
            dialog->reject();
    });
}

TEST_F(FileDialogs, AllPhotosCanBeChosenBesideAProject)
{
    write("a.jpg");
    write("b.jpg");
    for (const char* const name : {"a.lumetradata", "chosen ones"})
        QDir(folder.path()).mkdir(name);
    inDialog([](QFileDialog& dialog) {
        auto& list = *dialog.findChild<QListView*>("listView");
        // Two photos and the ordinary folder; the project's data folder isn't listed.
        EXPECT_EQ(3, list.model()->rowCount(list.rootIndex()));
        list.selectAll();
        // QFileDialog makes accept protected, while it is public in QDialog.
        static_cast<QDialog&>(dialog).accept();
    });
    // The folder was selected along with the photos but is left out of the result.
    EXPECT_EQ(QStringList({folder.filePath("a.jpg"), folder.filePath("b.jpg")}),
              FileDialog::chooseFiles(nullptr, {}, folder.path(), "*.jpg"));
    EXPECT_EQ(QDir::homePath(), QFileDialog().directory().path()); // where the next one looks before it opens
}

TEST_F(FileDialogs, AreTheProgramsOwnOnEachDesktopAndNothingCanBeDragged)
{
    write("a.jpg");
    const auto work = [](QFileDialog& dialog) {
        EXPECT_TRUE(dialog.testOption(QFileDialog::DontUseNativeDialog));
        // Read-only in the dialog means that files can't be renamed or deleted there; saving keeps
        // that possible.
        EXPECT_EQ(dialog.acceptMode() == QFileDialog::AcceptOpen, dialog.testOption(QFileDialog::ReadOnly));
        for (const char* const list : {"listView", "treeView"})
            EXPECT_FALSE(dialog.findChild<QAbstractItemView*>(list)->dragEnabled()) << list;
    };
    inDialog(work);
    FileDialog::chooseFiles(nullptr, {}, folder.path(), "*.jpg", QFileDialog::HideNameFilterDetails);
    inDialog(work);
    FileDialog(nullptr, {}, folder.path()).savePath();
}

TEST_F(FileDialogs, PicturesAndDrivesAreAtTheSideAndOnlyTheUsersPlacesAreRemembered)
{
    QDir(home.path()).mkpath("Pictures");
    const QUrl own = QUrl::fromLocalFile(folder.path()), pictures = QUrl::fromLocalFile(home.path() + "/Pictures");
    {
        // The block destroys this dialog before the next ones are made. The plain QFileDialog
        // after it then shows what was really remembered.
        FileDialog dialog(nullptr, {}, folder.path());
        EXPECT_EQ(1, dialog.sidebarUrls().count(pictures));
        dialog.setSidebarUrls(dialog.sidebarUrls() << own);
    }
    EXPECT_TRUE(QFileDialog().sidebarUrls().contains(own));
    EXPECT_FALSE(QFileDialog().sidebarUrls().contains(pictures));
    // Added afresh to each dialog, and still present once.
    EXPECT_EQ(1, FileDialog(nullptr, {}, folder.path()).sidebarUrls().count(pictures));

    QFile table(folder.filePath("mounts"));
    ASSERT_TRUE(table.open(QIODevice::WriteOnly));
    // Device, place and type, as in the system's table of mounts, where \040 is the octal code of
    // a space. Wanted are devices under /dev mounted below /media or /run/media, which leaves out
    // the system's own places, the network and the memory. The result isn't in the table's order:
    // the stick comes first.
    table.write("/dev/sda1 / ext4 rw 0 0\n"
                "/dev/sdc1 /run/media/ann/EOS\\040DIGITAL vfat rw 0 0\n"
                "/dev/sdb1 /media/ann/stick fuseblk rw 0 0\n"
                "/dev/sdb2 /home ext4 rw 0 0\n"
                "nas:/photos /mnt/nas nfs4 rw 0 0\n"
                "//nas/photos /media/nas cifs rw 0 0\n"
                "tmpfs /mnt/memory tmpfs rw 0 0\n");
    table.close();
    EXPECT_EQ("/media/ann/stick /run/media/ann/EOS DIGITAL",
              mountedDrives(qPrintable(table.fileName())).join(' ').toStdString());
    EXPECT_TRUE(mountedDrives("/nowhere").isEmpty());
}

TEST_F(FileDialogs, TypedPhotosAreAllOpened)
{
    QDir(folder.path()).mkdir("far");
    const QStringList photos = {folder.filePath("far/a.jpg"), folder.filePath("far/b.jpg"),
                                folder.filePath("far/c.jpg")};
    for (const char* const name : {"far/a.jpg", "far/b.jpg", "far/c.jpg"})
        write(name);
    // The paths are typed as one line of quoted names, key by key, so the line edit reacts to each
    // unfinished state, which setText would skip.
    inDialog([&](QFileDialog& dialog) {
        for (const char character : ('"' + photos.join("\" \"") + '"').toStdString())
            QTest::keyClick(dialog.findChild<QLineEdit*>("fileNameEdit"), character, Qt::NoModifier, 1);
        static_cast<QDialog&>(dialog).accept();
    });
    EXPECT_EQ(photos.join('\n').toStdString(),
              FileDialog::chooseFiles(nullptr, {}, folder.path(), "*.jpg").join('\n').toStdString());
}

TEST_F(FileDialogs, ColumnsFitTheirContentAndSpeakTheProgramsLanguage)
{
    write("a.cr2");
    QFile photo(folder.filePath("a.cr2"));
    // The size is set without writing any content. The time comes after it, as a change of size
    // would renew it.
    ASSERT_TRUE(photo.open(QIODevice::WriteOnly) && photo.resize(1'500'000) &&
                photo.setFileTime({{2026, 12, 24}, {18, 30}}, QFileDevice::FileModificationTime));
    photo.close();
    // The program's state outlives this test, so the language is put back at the end.
    const QString before = std::exchange(getProgramState()->m_sLocale, "de_DE");
    inDialog([](QFileDialog& dialog) {
        dialog.setViewMode(QFileDialog::Detail);
        const QAbstractItemView& details = *dialog.findChild<QTreeView*>("treeView");
        // Lets the view finish its layout before the columns are measured.
        QApplication::processEvents();
        for (int column = 0; column < 4; ++column)
            EXPECT_GE(static_cast<const QTreeView&>(details).columnWidth(column),
                      details.sizeHintForColumn(column));
        const auto shown = [&](int column) {
            return details.model()->index(0, column, details.rootIndex()).data().toString();
        };
        // 1,500,000 / 1,048,576 is 1.43, written with the German comma.
        EXPECT_EQ("1,43 MiB", shown(1));
        EXPECT_EQ("24.12.26 18:30", shown(3));
    });
    FileDialog::chooseFiles(nullptr, {}, folder.path(), {});
    getProgramState()->m_sLocale = before;
}

TEST_F(FileDialogs, APictureIsSavedUnderTheNameAsTyped)
{
    write("old.tif");
    write("old \"1\".tif");
    QDir(folder.path()).mkdir("a.lumetradata");
    const struct
    {
        // The file name that comes back, empty if the name was refused. The message is a part of
        // the expected question, empty where none may appear.
        QString typed, saved;
        QString message;
    } cases[] = {{"plain", "plain.tif", {}},
                 {"the \"blue\" one", "the \"blue\" one.tif", {}},
                 {"5\"", "5\".tif", {}},
                 {"old", "", "old.tif gibt es schon."}, // and the answer is no
                 {"old \"1\"", "", "Die Datei old \"1\".tif gibt"},
                 {QString(200, QChar(0xe4)), "", "Der Name ist zu lang."},
                 {"gone/a", "", "Die Datei oder ihr Ordner fehlt."},
                 {"a.lumetradata/b", "", "Dieser Ordner gehört zu einem Projekt"}};
    for (const auto& c : cases) {
        // The list goes on growing from case to case otherwise, and the count below is for one
        // dialog.
        answers.questions.clear();
        inDialog([&](QFileDialog& dialog) {
            // The long name has 200 characters but takes 400 bytes in UTF-8, more than the 255
            // that common Linux file systems allow for a name.
            dialog.findChild<QLineEdit*>("fileNameEdit")->setText(c.typed);
            QTest::keyClick(dialog.findChild<QLineEdit*>("fileNameEdit"), Qt::Key_Return);
        });
        FileDialog dialog(nullptr, "Speichern", folder.path(), "TIF (*.tif)");
        dialog.setDefaultSuffix("tif");
        EXPECT_EQ(c.saved, QFileInfo(dialog.savePath()).fileName()) << qPrintable(c.typed);
        EXPECT_EQ(c.message.isEmpty() ? 0 : 1, answers.questions.size()) << qPrintable(c.typed);
        EXPECT_TRUE(answers.questions.join(' ').contains(c.message)) << qPrintable(answers.questions.join(' '));
    }
    // Choosing a name creates no file: the two from the beginning are still the only ones.
    EXPECT_EQ(QStringList({"old \"1\".tif", "old.tif"}), QDir(folder.path()).entryList(QDir::Files));
}

// Another program moves it.
TEST_F(FileDialogs, TheNameCountsThoughItsFileVanishesWhileTheUserReads)
{
    QDir(folder.path()).mkdir("s");
    for (const char* const name : {"s/p.tif", "s/q.tif", "s/r.tif"})
        write(name);
    // Without a button the question stays open, which gives the file time to vanish behind it.
    answers.button.clear();
    inDialog([&](QFileDialog& dialog) {
        auto* const list = dialog.findChild<QTreeView*>("treeView");
        // Asks for the root index anew at each call, so the search follows the dialog into the
        // folder it opens.
        const auto find = [&](const char* name) {
            return list->model()->match(list->model()->index(0, 0, list->rootIndex()), Qt::DisplayRole, name);
        };
        const auto save = [&](const char* name) {
            // The rows of a folder just opened arrive later, so the click has to wait for its own.
            EXPECT_TRUE(QTest::qWaitFor([&] { return !find(name).isEmpty(); }, 60'000));
            QTest::mouseClick(list->viewport(), Qt::LeftButton, {}, list->visualRect(find(name).value(0)).center());
            dialog.findChild<QDialogButtonBox*>()->button(QDialogButtonBox::Save)->click();
        };
        answers.callOnTimeout(&dialog, [&] {
            // Waits for the question. Removing succeeds once, so later timeouts do nothing more
            // here.
            if (answers.questions.isEmpty() || !QFile::remove(folder.filePath("s/q.tif")))
                return;
            // The answer comes after the row has gone from the list, when the dialog can no longer
            // take the name from its selection.
            EXPECT_TRUE(QTest::qWaitFor([&] { return find("q.tif").isEmpty(); }, 60'000));
            answers.button = "Ja";
        });
        // A name typed before must neither be saved when the folder is opened nor come back when
        // the selected file vanishes.
        dialog.findChild<QLineEdit*>("fileNameEdit")->setText("new.tif");
        save("s"); // opens it
        save("q.tif");
    });
    FileDialog dialog(nullptr, "Speichern", folder.path(), "TIF (*.tif)");
    EXPECT_EQ(folder.filePath("s/q.tif"), dialog.savePath());
}

} // namespace
