/*
 * Checks the reading of settings files that come from elsewhere and the writing of the program's
 * own. outsideSettings has to give up a file with dangerous coded values as a whole, yet keep
 * harmless text that looks similar and the numbers that the program writes. writeSettingsFile and
 * changeSettingsFile take a function that fills in a QSettings, and tell by their result whether
 * the file was written. Each test works in a temporary folder of its own.
 */
#include "core/ini_file.h"

#include "support/full_disk.h"
#include "support/nested_values.h"
#include "support/plain_user.h"
#include "support/whole_files.h"

#include <algorithm>
#include <bit>
#include <cmath>
#include <QTemporaryDir>
#include <random>
#include <sys/stat.h>

// Qt would read the nested ones until the stack ends. A pipe never ends either.
TEST(OutsideSettings, HoldNothingThatHarms)
{
    const QTemporaryDir folder;
    const QString path = folder.filePath("a.ini");
    const QByteArray nested = nestedValue(), text(100'000, 'x');
    // Where b is harmful, even the plain a=1 before it must be missing, since the file is refused
    // as a whole. The last four have to be read, though they hold a coded value, something like
    // one, or very much text.
    const struct
    {
        const char* story;
        QByteArray content;
        QString value;
    } cases[] = {
        {"plain", "a=1\nb=@" + nested, {}},
        {"in quotes", "a=1\nb=\"@" + nested + '"', {}},
        {"in quotes with line ends",
         "a=1\nb=\"@" + QByteArray(nested).replace(R"(\0\0\0\x1)", "\\0\\0\\0\n") + '"',
         {}},
        {"by its code", "a=1\nb=\\x40" + nested, {}},
        {"in a list", "a=1\nb=1, @" + nested, {}},
        {"after a line that goes on", "a=1\nb=\\\r\n@" + nested, {}},
        {"after a comment with a quote", "a=1;\"\n;\"\n;\"\nb=@" + nested, {}},
        {"points without end", "a=1\nb=@DateTime(\\0\\0\\0\\x56\\0\\0\\x10\\0\\0)", {}},
        {"with more digits than Qt counts", "a=1\nb=@Variant(\\0\\0\\0\\x870009\\0\\0\\0\\x1)", {}},
        {"a folder of another system", "a=C:\\\\01 @Variant(\\\\0)", "C:\\01 @Variant(\\0)"},
        {"a number as Qt codes it", "a=@Variant(\\0\\0\\0\\x87?\\0\\0\\0)", "0.5"},
        {"a long text", "a=" + text, text},
        {"many coded values", "a=1\n" + QByteArray("b=\\x40\n").repeated(10'000), "1"},
    };
    for (const auto& [story, content, value] : cases) {
        QFile::remove(path); // Qt remembers a file by its time
        writeFile(path, content);
        EXPECT_EQ(outsideSettings(path).value("a").toString(), value) << story;
    }
    QFile::remove(path);
    // Opening a pipe to read would wait for a writer, and none comes here, so the call has to
    // return without keys instead of hanging. The file was removed before because mkfifo fails on
    // an existing path.
    ASSERT_EQ(mkfifo(QFile::encodeName(path), 0600), 0);
    EXPECT_TRUE(outsideSettings(path).allKeys().isEmpty());
}

// Among the four bytes of a float are signs that mean something else to the file, or to who checks it.
TEST(OutsideSettings, HoldEveryNumberThatTheProgramWrites)
{
    const QTemporaryDir folder;
    const QString path = folder.filePath("a.ini");
    std::vector<float> numbers(20'000);
    // The generator starts from its default seed, so each run tests the same numbers.
    std::ranges::generate(numbers,
                          [random = std::mt19937()]() mutable { return std::bit_cast<float>(uint32_t(random())); });
    // About one pattern in 256 is infinite or not a number, and NaN would fail the comparison
    // below, being unequal to itself.
    std::erase_if(numbers, [](float number) { return !std::isfinite(number); });
    ASSERT_TRUE(writeSettingsFile(path, [&](QSettings& file) {
        for (size_t i = 0; i < numbers.size(); ++i)
            file.setValue(QString::number(i), numbers[i]);
    }));
    const QSettings file = outsideSettings(path);
    for (size_t i = 0; i < numbers.size(); ++i)
        ASSERT_EQ(file.value(QString::number(i)).toFloat(), numbers[i]);
}

TEST(SettingsFiles, AreReplacedWhole)
{
    const QTemporaryDir folder;
    const QString path = folder.filePath("a.ini");
    writeFile(path, "a=1\nb=2\n");
    // Without the right to write, the file can't be changed in place by a plain user. Replacing it
    // needs that right for the folder alone.
    QFile::setPermissions(path, QFile::ReadOwner | QFile::ReadGroup); // as after a start by root
    const PlainUser user({folder.path()});
    EXPECT_TRUE(changeSettingsFile(path, [](QSettings& file) { file.setValue("b", 3); }));
    // Opens the file anew at each call, so it tells what is on the disk: "13" is the untouched a=1
    // followed by the new b=3.
    const auto values = [&] {
        const QSettings file(path, QSettings::IniFormat);
        return file.value("a").toString() + file.value("b").toString();
    };
    EXPECT_EQ(values(), "13");
    {
        // The block ends the full disk before the values are read again.
        const FullDisk disk(10);
        EXPECT_FALSE(changeSettingsFile(path, [](QSettings& file) { file.setValue("b", QString(100, 'x')); }));
    }
    EXPECT_EQ(values(), "13");
    // The failed change must not leave a half-written second file beside the old one.
    EXPECT_EQ(QDir(folder.path()).entryList(QDir::Files), QStringList("a.ini"));
}

// Qt doesn't read a file again that seems to be the same, and several of these are written in one tick of the
// clock.
TEST(SettingsFiles, ShowEachOfManyQuickChanges)
{
    const QTemporaryDir folder;
    const QString path = folder.filePath("a.ini");
    // The numbers all have three digits, so the size of the file doesn't give a change away
    // either.
    for (int i = 100; i < 300; ++i) {
        ASSERT_TRUE(writeSettingsFile(path, [&](QSettings& file) { file.setValue("a", i); }));
        ASSERT_EQ(QSettings(path, QSettings::IniFormat).value("a").toInt(), i);
    }
}
