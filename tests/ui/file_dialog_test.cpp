#include "ui/windows/file_dialog.h"

#include "support/answers.h"
#include "support/temporary_home.h"
#include <gtest/gtest.h>
#include <QDir>
#include <QLineEdit>
#include <QListView>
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
    QTimer::singleShot(0, [=] {
        auto* const dialog = qobject_cast<QFileDialog*>(QApplication::activeModalWidget());
        const auto* const list = dialog->findChild<QListView*>("listView");
        EXPECT_TRUE(QTest::qWaitFor([&] { return list->model()->rowCount(list->rootIndex()) > 0; }, 60'000));
        work(*dialog);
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
        EXPECT_EQ(3, list.model()->rowCount(list.rootIndex()));
        list.selectAll();
        static_cast<QDialog&>(dialog).accept();
    });
    EXPECT_EQ(QStringList({folder.filePath("a.jpg"), folder.filePath("b.jpg")}),
              FileDialog::chooseFiles(nullptr, {}, folder.path(), "*.jpg"));
}

TEST_F(FileDialogs, ColumnsFitTheirContent)
{
    write("a.cr2");
    inDialog([](QFileDialog& dialog) {
        dialog.setViewMode(QFileDialog::Detail);
        const QAbstractItemView& details = *dialog.findChild<QTreeView*>("treeView");
        QApplication::processEvents();
        for (int column = 0; column < 4; ++column)
            EXPECT_GE(static_cast<const QTreeView&>(details).columnWidth(column),
                      details.sizeHintForColumn(column));
    });
    FileDialog::chooseFiles(nullptr, {}, folder.path(), {});
}

TEST_F(FileDialogs, APictureIsSavedUnderTheNameAsTyped)
{
    write("old \"1\".tif");
    const struct
    {
        QString typed, saved;
        int messages;
    } cases[] = {{"plain", "plain.tif", 0},
                 {"the \"blue\" one", "the \"blue\" one.tif", 0},
                 {"5\"", "5\".tif", 0},
                 {"old \"1\"", "", 1}, // and the answer is no
                 {QString(200, QChar(0xe4)), "", 1},
                 {"gone/a", "", 1}};
    for (const auto& c : cases) {
        answers.questions.clear();
        inDialog([&](QFileDialog& dialog) {
            dialog.findChild<QLineEdit*>("fileNameEdit")->setText(c.typed);
            QTest::keyClick(dialog.findChild<QLineEdit*>("fileNameEdit"), Qt::Key_Return);
        });
        FileDialog dialog(nullptr, "Speichern", folder.path(), "TIF (*.tif)");
        dialog.setDefaultSuffix("tif");
        EXPECT_EQ(c.saved, QFileInfo(dialog.savePath()).fileName()) << qPrintable(c.typed);
        EXPECT_EQ(c.messages, answers.questions.size()) << qPrintable(c.typed);
    }
    EXPECT_EQ(QStringList("old \"1\".tif"), QDir(folder.path()).entryList(QDir::Files));
}

} // namespace
