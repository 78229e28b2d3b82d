/*
 * Checks what add-on folders contribute to the program: operators, presets and textures. Each test
 * that needs files works in a temporary home, writes an addons.ini with numbered groups and the
 * files they name, loads them through the program's own classes and compares the result. The
 * tables and file names are chosen so that a wrong order, a name taken as a pattern or a faulty
 * definition would show in the outcome.
 */
#include "operators/textures/library.h"
#include "postprocessing/chain/addons.h"
#include "postprocessing/chain/chain.h"
#include "postprocessing/chain/operator_catalogue.h"
#include "postprocessing/presets/preset_library.h"
#include "postprocessing/presets/preset_tile.h"
#include "postprocessing/presets/presets_dock.h"
#include "support/addon_files.h"
#include "support/main_window_stand_in.h"
#include "support/temporary_home.h"

#include <QSettings>
#include <sys/stat.h>

namespace {

// The defaults, one slider and one combo, make a definition that the kernel C64 is accepted with;
// the tests depart from them to get one that is refused.
QString definition(const QString& kernel, const QString& name, int sliders = 1, const QString& layer = "<combo/>")
{
    return QString(
               R"(<operator visible="1" version="0" name="%1" kernel="MP_calcPixel%2">%3%4<geometry/></operator>)")
        .arg(name, kernel, QString(R"(<slider min="0" max="9"/>)").repeated(sliders), layer);
}

QString group(const QString& index, const QString& file, const QString& active = "true")
{
    return QString("[%1]\nActive=%2\nPostProcessingXml=%3\n").arg(index, active, file);
}

void writePreset(const QString& path, const char* kernel = "MP_calcPixelNegative")
{
    CPostProcessing chain;
    chain.setDisplayName(QFileInfo(path).baseName());
    chain.setCategory("color");
    chain.m_vOperators = {OperatorCatalogue::instance().defaultEntry(kernel)};
    QDir().mkpath(QFileInfo(path).path());
    // A failure here is recorded but leaves only this helper; the test that called it goes on.
    ASSERT_TRUE(chain.writeToFile(path, false));
}

} // namespace

TEST(Addons, OfferWhatIsActiveSoundAndNew)
{
    const TemporaryHome home;
    const auto document = [](const QString& operators) { return "<operators>" + operators + "</operators>"; };
    const QString blocks = definition("C64", "a"), dither = definition("DitherFS", "b");
    writeAddonFile("xml/a.xml", document(blocks));
    // A second copy outside xml, so that "../a.xml" names a file that exists: the empty result
    // then comes from refusing the name.
    writeAddonFile("a.xml", document(blocks));
    // Of these three only "b" is new when a.xml has been read first: its C64 is then taken, and
    // Negative belongs to the program.
    writeAddonFile("xml/b.xml", document(definition("C64", "late") + definition("Negative", "mine", 0) + dither));
    // The 30 characters lost are the closing tag of the document, that of the second operator and
    // 7 more. The first operator is still whole, so "a" is expected along with the error.
    writeAddonFile("xml/cut.xml", document(blocks + dither).chopped(30));
    // "no layer" has two sliders and "two layers" two combos, so both have as many parameters as a
    // valid C64 with one of each. Counting them would not be enough to refuse them. The good one
    // at the end must still be offered.
    writeAddonFile("xml/odd.xml", document(definition("Nothing", "unknown") + definition("C64", "too long", 2) +
                                           definition("C64", "no layer", 2, "") +
                                           definition("C64", "two layers", 0, "<combo/><combo/>") + dither));
    ASSERT_EQ(0, mkfifo(QFile::encodeName(addonFolder() + "xml/pipe.xml"), 0600)); // its reader would wait for ever
    // Group 9 must come before group 10, which a sorting as text would turn round. Numbers from 0
    // to 127 count; 128, -1 and x are passed over in silence.
    const struct
    {
        QString table, offered, log;
    } cases[] = {
        {"", "", ""},
        {group("127", "a.xml"), "a", "a.xml successful"},
        {group("0", "a.xml", "false"), "", ""},
        {group("128", "a.xml") + group("-1", "a.xml") + group("x", "a.xml"), "", ""},
        {group("10", "b.xml") + group("9", "a.xml"), "a,b", "b.xml successful"},
        {group("0", "missing.xml") + group("1", "a.xml"), "a", "a.xml successful"},
        {group("0", "pipe.xml") + group("1", "a.xml"), "a", "a.xml successful"},
        {group("0", "cut.xml"), "a", "ERROR in"},
        {group("0", "odd.xml"), "b", "MP_calcPixelNothing is not an operator"},
        {group("0", "../a.xml"), "", "not a plain name"},
        {group("0", "..\\\\a.xml"), "", "not a plain name"},
        {group("0", "a.xml") + "[1\nno key", "", "ERROR in"},
    };
    for (const auto& [table, offered, log] : cases) {
        SCOPED_TRACE(table.toStdString());
        QFile::remove(addonFolder() + "addons.ini");
        // The case at index 4 gets four blank lines more, so tables of equal length still differ
        // in size. The subtraction needs the loop to bind by reference, as a copy would lie
        // outside the array. The empty table stands for no file at all.
        if (!table.isEmpty())
            writeAddonFile("addons.ini", table + QString("\n").repeated(&table - &cases[0].table)); // a new size

        OperatorCatalogue catalogue;
        QFile own(":/operators/PPOperators.xml");
        ASSERT_TRUE(own.open(QIODevice::ReadOnly));
        catalogue.read(own, "own");
        // The program's own operators are read first, so whatever lies beyond this count came from
        // the add-ons.
        const size_t ownOperators = catalogue.definitions().size();
        testing::internal::CaptureStdout();
        catalogue.read(Addons(addonFolder()));
        const std::string said = testing::internal::GetCapturedStdout();

        QStringList names;
        for (size_t i = ownOperators; i < catalogue.definitions().size(); ++i)
            names << catalogue.definitions()[i].name;
        EXPECT_EQ(names.join(',').toStdString(), offered.toStdString());
        // An empty log text demands silence, not just any output.
        EXPECT_TRUE(log.isEmpty() ? said.empty() : said.find(log.toStdString()) != said.npos) << said;
    }
}

TEST(Addons, AMissingOperatorIsCalledAsThePhotographerKnowsIt)
{
    EXPECT_EQ(OperatorCatalogue::nameOfMissing("MP_calcPixelFlash"), "Blitz");
    EXPECT_EQ(OperatorCatalogue::nameOfMissing("MP_ofAnotherProgram"), "MP_ofAnotherProgram");
}

TEST(Addons, PresetsStandBetweenThoseOfProgramAndUserAndComeBackFromAProjectAsTheyWere)
{
    const TemporaryHome home;
    MainWindowStandIn window;
    // The presets are chosen by the start of their names, taken literally: "a[1]" must not find
    // a1, nor "*" everything. Group 11 asks for zb again, which group 1 already has, and it must
    // appear only once.
    writeAddonFile("addons.ini", "[1]\nActive=true\nPresets=z\n[2]\nActive=false\nPresets=off\n[3]\nActive=true\n"
                                 "[4]\nActive=true\nPresets=*\n[10]\nActive=true\nPresets=a[1]\n"
                                 "[11]\nActive=true\nPresets=zb\n");
    for (const QString name : {"a[1]x", "a1", "off", "zb", "zB", "z_vu_1"})
        writePreset(addonFolder() + "settings/" + name + ".ini");
    writePreset(userDataPath() + "lumetrapp_vu_000000.ini");
    Addons::start();

    QStringList names;
    for (const QString& path : presetPaths())
        names << QFileInfo(path).baseName();
    ASSERT_GT(names.size(), 4);
    // zB and zb come from group 1, a[1]x from group 10, and the user's preset is last. z_vu_1
    // begins with z too but is not taken.
    EXPECT_EQ(names.last(4).join(' ').toStdString(), "zB zb a[1]x lumetrapp_vu_000000");
    const int place = int(names.size()) - 4;
    EXPECT_TRUE(names[place - 1].startsWith("lumetrapp_v3_"));

    QSettings project(home.path() + "/a.lumetraProject", QSettings::IniFormat);
    const QString data = home.path() + "/a.lumetradata";
    // A new dock is opened for each check, so the number comes from the saved project and not from
    // the dock that was edited.
    const auto entriesAfterOpening = [&] {
        HDRPresetsDockWidget opened("");
        EXPECT_TRUE(opened.loadFromProject(&project, data));
        return opened.getPreset(place)->m_pPostProcessing->m_vOperators.size();
    };
    HDRPresetsDockWidget dock("");
    HDRPresetGroupBox* const tile = dock.getPreset(place);
    EXPECT_FALSE(tile->m_bUserPreset);
    // The preset was written with one operator, so this makes two, and the project must bring back
    // both.
    tile->m_pPostProcessing->m_vOperators.push_back(
        OperatorCatalogue::instance().defaultEntry("MP_calcPixelSharpen"));
    tile->setChanged(true);
    ASSERT_TRUE(dock.saveToProject(&project, data));
    EXPECT_EQ(entriesAfterOpening(), 2u);

    // Back to the one operator of the file. The second save must replace the two that the project
    // held until then.
    dock.reloadAllPresets();
    ASSERT_TRUE(dock.saveToProject(&project, data));
    EXPECT_EQ(entriesAfterOpening(), 1u);
}

TEST(Addons, TexturesReplaceTheDrawnOnesWhileAnAddonIsActive)
{
    const TemporaryHome home;
    // 64 * 64 pixels of 3 channels with 2 bytes each. A is 0x41 and B is 0x42, so a word reads
    // 0x4241 with the low byte first.
    writeAddonFile("textures/0551_64x64.rgb", QString("AB").repeated(64 * 64 * 3));
    // Inactive comes first, to show that the file alone changes nothing.
    for (const QString active : {"false", "true"}) {
        writeAddonFile("addons.ini", group("0", "", active));
        Addons::start();
        loadTextures();
        EXPECT_EQ(texture(551).words()[1] == 0x4241, active == "true");
    }
    // Loaded textures outlast this test, so they are read once more without the add-on, for the
    // tests that follow.
    QDir(addonFolder()).removeRecursively();
    loadTextures();
}
