// The plug-in as a host sees it. A script that notes its arguments stands in for the program.

#include "support/full_disk.h"
#include "support/plugin_host.h"
#include "support/temporary_home.h"
#include "support/whole_files.h"

#include <gtest/gtest.h>
#include <QRegularExpression>
#include <QSettings>
#include <QTest>
#include <unistd.h>

namespace {

class Plugin : public testing::Test
{
protected:
    Plugin() { install(home.path() + "/program"); }

    // May be called again: the settings file then names the new place, and the older script stays
    // behind.
    void install(const QString& place)
    {
        // The shell's printf repeats its format for each argument, so a start with /a/x.ppm leaves
        // "/a/x.ppm|", and a second start adds to that.
        writeFile(place + "/lumetra", "#!/bin/sh\nprintf '%s|' \"$@\" >> \"$HOME/started\"\n");
        QFile::setPermissions(place + "/lumetra", QFile::ReadOwner | QFile::WriteOwner | QFile::ExeOwner);
        // The temporary object writes the file when it is destroyed at the end of this statement,
        // so a run that follows finds it complete.
        QSettings(ini, QSettings::IniFormat).setValue("ApplicationPath", place);
    }
    HostReport run(const QString& options, int bits = 64) { return runHost(bits, home.path(), options.split(';')); }

    // The arguments of all starts since the last look. There must have been one.
    QString starts()
    {
        // The program may start only after the host has reported, hence the wait. Removing the
        // file below lets the next look begin with an empty record.
        EXPECT_TRUE(QTest::qWaitFor([&] { return !contentOf(home.path() + "/started").isEmpty(); }, 20'000));
        const QString arguments = contentOf(home.path() + "/started");
        QFile::remove(home.path() + "/started");
        return arguments;
    }

    // Must stay before the paths below, which are built from it.
    const TemporaryHome home;
    const QString ini = home.path() + "/Lumetra 3 Pro/plugin.ini";
    const QString folder = home.path() + "/LumetraImport-" + QString::number(geteuid());
    const QString nothing = "0 locks, 0 handles, 0 files, 0 children, 0 requests";
};

// The pattern's corners have the levels (0, 4, 80) at the top left, (240, 4, 80) at the right, and (242, 246, 82)
// below.
TEST_F(Plugin, WritesEachKindOfPictureInBothBuilds)
{
    // The expected bytes stand in the order of the file. Eight bits are doubled to sixteen, so 240
    // becomes f0f0. With 32 bits a sample is a little-endian float of level / 128: 0000003d is
    // 0.03125, or 4 / 128. At 16 bits, 242 and 246 both reach the top of the scale, ffff. Modes 1
    // and 10 repeat one value in all three channels.
    const struct
    {
        const char* document;
        int requests;
        const char *first, *endOfFirstRow, *last;
    } kinds[] = {
        {"mode=3;depth=8;planes=3", 4, "0000 0404 5050", "f0f0 0404 5050", "f2f2 f6f6 5252"},
        {"mode=11;depth=16;planes=7", 6, "0000 043f 54ff", "feff 043f 54ff", "ffff ffff 571f"},
        {"mode=16;depth=32;planes=4", 4, "00000000 0000003d 0000203f", "0000f03f 0000003d 0000203f",
         "0000f23f 0000f63f 0000243f"},
        {"mode=1;depth=8;planes=2", 4, "0000 0000 0000", "f0f0 f0f0 f0f0", "f2f2 f2f2 f2f2"},
        {"mode=10;depth=16;planes=1;memory=0", 4, "0000 0000 0000", "feff feff feff", "ffff ffff ffff"},
        {"mode=1;depth=32;planes=1", 4, "00000000 00000000 00000000", "0000f03f 0000f03f 0000f03f",
         "0000f23f 0000f23f 0000f23f"},
    };
    for (const auto& kind : kinds) {
        SCOPED_TRACE(kind.document);
        // fromHex skips the spaces, so this gives 6 bytes for three 16-bit samples and 12 for
        // three floats, which decides between PPM and PFM.
        const qsizetype pixel = QByteArray::fromHex(kind.first).size();
        const QString path = folder + (pixel == 12 ? "/pattern.pfm" : "/pattern.ppm");
        const QByteArray header = pixel == 12 ? "PF\n10001\n2\n-1.0000\n" : "P6\n10001\n2\n65535\n";
        QByteArray former;
        for (const int bits : pluginBuilds) {
            const HostReport report = run(QString("width=10001;height=2;") + kind.document, bits);
            EXPECT_EQ(report["result"], "0");
            EXPECT_EQ(report["requests"].toInt(), kind.requests);
            EXPECT_EQ(report["progress"], "2");
            EXPECT_EQ(report["mostBytes"], "524288");
            EXPECT_EQ(report["leftOver"], nothing);
            EXPECT_EQ(starts(), path + '|');
            const QByteArray file = contentOf(path), raster = file.mid(header.size());
            // The pixels below are found by their offsets, which mean nothing behind a wrong
            // header or in a short raster, so a mismatch ends the test.
            ASSERT_TRUE(file.startsWith(header));
            ASSERT_EQ(raster.size(), 2 * 10001 * pixel);
            EXPECT_EQ(raster.left(pixel), QByteArray::fromHex(kind.first));
            EXPECT_EQ(raster.mid(10000 * pixel, pixel), QByteArray::fromHex(kind.endOfFirstRow));
            EXPECT_EQ(raster.right(pixel), QByteArray::fromHex(kind.last));
            // Empty for the first build; the next one must then write the same file, byte for
            // byte.
            EXPECT_TRUE(former.isEmpty() || former == file);
            former = file;
        }
    }
}

// Starts are not looked for after each failure but once at the end: the last run does start the
// program, and the record must then hold its file alone.
TEST_F(Plugin, FailsCleanlyAndStartsNothing)
{
    const struct
    {
        const char* wrong;
        // How often progress was reported before the end. The faults at row 3 give three or four,
        // so the table also fixes the step at which the plug-in stops.
        int result, rowsReported;
    } failures[] = {
        {"fault=narrow", -50, 0},
        {"mode=4;planes=4", -30201, 0},
        {"planes=2", -30201, 0},
        {"depth=1", -30201, 0},
        {"width=0", -50, 0},
        {"height=-1", -50, 0},
        {"planes=30001", -50, 0},
        {"fault=no-handle", -108, 0},
        {"fault=no-lock", -108, 0},
        {"fault=no-advance", -50, 1},
        {"fault=advance;row=3", -36, 4},
        {"fault=cancel;row=3", -128, 4},
        {"fault=short;row=3", -50, 4},
        {"fault=null;row=3", -1715, 3},
        {"fault=throw;row=3", -1715, 3},
        {"fault=exhaust;row=3", -108, 3},
        {"name=.hidden", -50, 0},
        {"name=taken.tif", -23, 0},
        {"width=50000", -20, 4},
    };
    // taken.tif would be exported as taken.ppm, a name that this folder occupies.
    QDir().mkpath(folder + "/taken.ppm");
    for (const int bits : pluginBuilds)
        for (const auto& failure : failures) {
            SCOPED_TRACE(failure.wrong);
            // A row of 50,000 pixels with 6 bytes each has 300,000 bytes: three rows fit, the
            // fourth passes the million, which agrees with the four reports of the last entry. The
            // raster of 8 by 6 pixels needs 288 bytes.
            const FullDisk disk(1'000'000);
            const HostReport report = run(QString("width=8;height=6;") + failure.wrong, bits);
            EXPECT_EQ(report["result"].toInt(), failure.result);
            EXPECT_EQ(report["progress"].toInt(), failure.rowsReported);
            EXPECT_EQ(report["leftOver"], nothing);
            // Compares two truths, so the warning must come with no-advance and be absent in the
            // other cases.
            EXPECT_EQ(report["warning"].contains("a host of version 3.0"),
                      QString(failure.wrong).endsWith("no-advance"));
        }
    EXPECT_EQ(run("fault=continue;name=last")["result"], "-50");
    EXPECT_EQ(starts(), folder + "/last.ppm|");
}

TEST_F(Plugin, NamesTheFileHarmlesslyAndRemovesOnlyFormerExports)
{
    // old.pfm has to go with the first export, result.tif has another ending and stays, and
    // sub.ppm is a folder despite its name.
    for (const char* const name : {"/old.pfm", "/result.tif", "/sub.ppm/inner.ppm"})
        writeFile(folder + name);
    // What stands before the last slash or backslash is dropped, and so is the last ending; other
    // dots become underscores. The ü has two bytes in UTF-8 and so gives two of them.
    const std::pair<const char*, const char*> names[] = {
        {"Bild 1.tif", "Bild_1"}, {"photo.v2.tif", "photo_v2"}, {"a.", "a"},
        {"Grün", "Gr__n"},        {"C:\\x.y\\b(1)+", "b(1)+"},  {"../../$(c).tif", "_(c)"},
    };
    for (const auto& [document, file] : names) {
        run(QString("name=") + document);
        EXPECT_EQ(starts(), folder + '/' + file + ".ppm|");
        // The list is sorted by name, and each name above sorts before result.tif. The export of
        // the run before must be gone.
        EXPECT_EQ(QDir(folder).entryList(QDir::Files).join(' '), QString(file) + ".ppm result.tif") << document;
    }
    EXPECT_TRUE(QFile::exists(folder + "/sub.ppm/inner.ppm"));
    EXPECT_FALSE(QFileInfo(folder).permission(QFile::ReadOther));
    EXPECT_EQ(run("name=" + QString(250, 'n'))["result"], "-50");
}

TEST_F(Plugin, TakesAnotherFolderWhereSomebodyElseHasTakenItsName)
{
    // As a .ppm file it would fall to the clean-up if the plug-in followed the link.
    const QString photo = home.path() + "/photos/a.ppm";
    writeFile(photo);
    ASSERT_TRUE(QFile::link(home.path() + "/photos", folder));
    // The pattern wants a second hyphen and six characters after it, so the link itself does not
    // match.
    const auto spareFolders = [&] { return QDir(home.path()).entryList({"LumetraImport-*-??????"}); };
    for (const char* const name : {"first", "second"}) {
        EXPECT_EQ(run(QString("name=") + name)["result"], "0");
        ASSERT_EQ(spareFolders().size(), 1);
        const QString spare = home.path() + '/' + spareFolders()[0];
        EXPECT_EQ(starts(), spare + '/' + name + ".ppm|");
        EXPECT_EQ(QDir(spare).entryList(QDir::Files), QStringList(name + QString(".ppm")));
    }
    EXPECT_TRUE(QFile::exists(photo));

    // Removes the link and not the photos; the next line then makes a real folder of that name.
    QFile::remove(folder);
    writeFile(folder + "/theirs.ppm");
    if (chown(QFile::encodeName(folder), geteuid() + 1, gid_t(-1)) != 0)
        return; // only root can give a folder away
    EXPECT_EQ(run({})["result"], "0");
    EXPECT_EQ(QDir(folder).entryList(QDir::Files), QStringList("theirs.ppm"));
}

TEST_F(Plugin, FindsTheProgramWhereverItLies)
{
    for (const char* const place : {"/a b, ü", "/[x];y=z", "/\"q\" \\b "}) {
        install(home.path() + place);
        EXPECT_EQ(run({})["result"], "0") << place;
        starts();
    }
    const QByteArray key = "ApplicationPath = " + home.path().toUtf8() + "/program/";
    // Written by hand to show the bounds: the path is found with a blank and a line end behind it,
    // but not without a line end, before [General], below many other lines or with a long tail.
    const std::pair<QByteArray, bool> files[] = {
        {"[General]\r\n" + key + " \r\n", true},
        {"[General]\n" + key, false},
        {key + "\n[General]\nMaxImages=500\n", false},
        {"[General]\n" + QByteArray("a=b\n").repeated(15) + key + "\n", false},
        {"[General]\n" + key + QByteArray(1000, '\n'), false},
        {"[General]\n" + key + "gone\n", false},
        {"", false},
    };
    for (const auto& [content, isFound] : files) {
        writeFile(ini, content);
        const HostReport report = run({});
        EXPECT_EQ(report["result"], isFound ? "0" : "-30901") << content.constData();
        EXPECT_EQ(report["leftOver"], nothing);
    }
    starts();
    QFile::remove(ini);
    EXPECT_EQ(run({})["result"], "-30901");
}

TEST_F(Plugin, TellsWhatItIs)
{
    for (const int bits : pluginBuilds) {
        const HostReport about = run("about=200", bits), properties = run("properties=1", bits);
        EXPECT_EQ(about["place"], "438,240");
        EXPECT_TRUE(about["control3"].contains(bits == 64 ? "(64-Bit) v1.7|||" : "(32-Bit) v1.5|||"));
        EXPECT_EQ(about["control1"] + about["control2"], "OK (ends)Cancel (ends)");
        // The number in front is the length of the text, 25 characters with the three dots.
        EXPECT_EQ(properties["8BIM.name"], "<25>Lumetra 3 professional...");
        EXPECT_EQ(properties["8BIM.code"], bits == 64 ? "8664PluginMain" : "wx86PluginMain");
        EXPECT_EQ(properties["8BIM.modes"], "P<0><0><0>");
    }
    EXPECT_EQ(run("about=1500")["place"], "1620,240");
    EXPECT_EQ(run("about=none")["result"], "-50");
}

TEST_F(Plugin, NeedsOnlyTheRuntimesAndExportsTwoNames)
{
    const auto linesOf = [](const QString& tool, const QStringList& arguments) {
        QProcess process;
        process.start(tool, arguments);
        process.waitForFinished();
        return QString(process.readAll()).split('\n', Qt::SkipEmptyParts);
    };
    for (const int bits : pluginBuilds) {
        EXPECT_EQ(linesOf("nm", {"-D", "--defined-only", "-j", pluginPath(bits)}),
                  QStringList({"PluginMain", "PluginProperties"}));
        const QStringList needed = linesOf("objdump", {"-p", pluginPath(bits)}).filter("NEEDED");
        // Without this, a failed objdump would give two empty lists, and the comparison below
        // would hold.
        EXPECT_FALSE(needed.isEmpty());
        EXPECT_EQ(needed.filter(QRegularExpression(R"( (lib(stdc\+\+|gcc_s|m|c|[atub]+san)\.so|ld-linux))")),
                  needed);
    }
}

} // namespace
