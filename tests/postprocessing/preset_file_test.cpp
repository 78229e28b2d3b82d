/*
 * Writes chains of operators to INI files, reads them back into a second chain and compares the
 * two. The files come from writeToFile and writePreset, or are made by hand with damaged or edited
 * content; readPreset and appendFromFile report whether they were readable and complete. Hand-made
 * files also show what a bad file leaves behind in a chain that held operators before. A write
 * that fails has to keep the former file, and an export has to leave its source chain as it was.
 */
#include "postprocessing/chain/chain.h"
#include "postprocessing/chain/operator_catalogue.h"
#include "support/nested_values.h"
#include "support/whole_files.h"
#include "ui/kit/ranged_values.h"

#include <csignal>
#include <gtest/gtest.h>
#include <QCoreApplication>
#include <QFile>
#include <QTemporaryDir>
#include <QTranslator>
#include <set>
#include <sys/resource.h>

namespace {

class PresetFile : public testing::Test
{
protected:
    QString path(const char* name) const { return m_Folder.filePath(name); }
    CPostProcessing chainOf(std::initializer_list<const char*> kernels)
    {
        CPostProcessing chain;
        for (const char* kernel : kernels)
            chain.m_vOperators.push_back(OperatorCatalogue::instance().defaultEntry(kernel));
        return chain;
    }

    // QTemporaryDir deletes the folder with its content when the fixture goes, and gtest builds a
    // new fixture for each test, so no test meets the files of another.
    QTemporaryDir m_Folder;
};

TEST_F(PresetFile, EveryOperatorComesBack)
{
    CPostProcessing chain;
    for (const OperatorDefinition& definition : OperatorCatalogue::instance().definitions())
        chain.m_vOperators.push_back(OperatorCatalogue::instance().defaultEntry(definition.kernel));
    ASSERT_FALSE(chain.m_vOperators.empty());
    chain.m_vOperators[1].bActive = false;
    // Such high indices show that more than the first value of a parameter is stored.
    chain.m_vOperators[2].vParameters.back().pfValues[255] = 0.125f;
    chain.m_vOperators[2].vParameters.back().pfValues[254] = -0.5f; // a shape beside the picture
    // The name holds characters that an INI file has to quote or escape: an unquoted comma, for
    // example, would make QSettings read a list.
    chain.setDisplayName("Rot, Grün = \"100 %\"");
    chain.setCategory("natural");
    chain.m_iTimeStamp = 1700000000;
    ASSERT_TRUE(chain.writeToFile(path("all.ini"), false));

    CPostProcessing back;
    back.setFilePath(path("all.ini"));
    ASSERT_TRUE(back.readPreset().isComplete());
    EXPECT_EQ(back.getDisplayName(), chain.getDisplayName());
    EXPECT_EQ(back.getCategory(), "natural");
    EXPECT_EQ(back.m_iTimeStamp, 1700000000);
    ASSERT_EQ(back.m_vOperators.size(), chain.m_vOperators.size());
    for (size_t i = 0; i < chain.m_vOperators.size(); ++i) {
        SPPOperator expected = chain.m_vOperators[i], entry = back.m_vOperators[i];
        ASSERT_EQ(entry.vParameters.size(), expected.vParameters.size()) << qPrintable(expected.sKernel);
        for (size_t k = 0; k < expected.vParameters.size(); ++k) {
            // Values may be off by a thousandth here. They are then overwritten with the expected
            // ones, so that the comparison of whole entries below judges the other fields and
            // cannot fail on a rounded number.
            for (size_t v = 0; v < MP_MAX_PARAMETERSETS; ++v)
                EXPECT_NEAR(entry.vParameters[k].pfValues[v], expected.vParameters[k].pfValues[v], 0.001);
            entry.vParameters[k].pfValues = expected.vParameters[k].pfValues;
        }
        EXPECT_EQ(entry, expected) << qPrintable(expected.sKernel);
    }
}

TEST_F(PresetFile, EverySliderPositionComesBack)
{
    // The set drops ranges that several sliders share, so a range is walked once.
    std::set<std::pair<int, int>> ranges;
    for (const OperatorDefinition& definition : OperatorCatalogue::instance().definitions())
        for (const OperatorControl& control : definition.controls)
            if (control.kind == SliderParameter)
                ranges.emplace(control.minimum, control.maximum);
    std::set<float> positions;
    // With a range of -100 to 100, step 1 gives -100 + 200 * 1 / 100 = -98 and its neighbour -97,
    // so every whole value is met. Step 100 also gives 101, one beyond the maximum.
    for (const auto& [minimum, maximum] : ranges)
        for (int step = 0; step <= 100; ++step) // every value, or those at a hundred places and their neighbours
            for (const int next : {0, 1})
                positions.insert(
                    relativeValue(minimum, maximum, minimum + (maximum - minimum) * step / 100 + next));

    // The row of shapes holds many values.
    CPostProcessing chain, back;
    // The count runs on over all operators: its remainder is the place in the current row, and a
    // remainder of 0 starts the next operator.
    size_t count = 0;
    for (const float position : positions) {
        if (count % MP_MAX_PARAMETERSETS == 0)
            chain.m_vOperators.push_back(OperatorCatalogue::instance().defaultEntry("MP_calcPixelSharpen"));
        chain.m_vOperators.back().vParameters.back().pfValues[count++ % MP_MAX_PARAMETERSETS] = position;
    }
    // One 360th has no finite decimal form, so it comes back equal only if enough digits are
    // written.
    chain.m_vOperators[0].vParameters[0].pfValues[0] = 1 / 360.0f;
    ASSERT_TRUE(chain.writeToFile(path("sliders.ini"), false));
    ASSERT_TRUE(back.appendFromFile(path("sliders.ini")).isComplete());
    EXPECT_TRUE(back.m_vOperators == chain.m_vOperators);
}

TEST_F(PresetFile, TheThousandthsHoldWhereTheExactNumberIsMissingOrDisagrees)
{
    CPostProcessing chain = chainOf({"MP_calcPixelSharpen"});
    // 0.0625 is 62.5 thousandths, and the expected 0.062 means that the file holds 62 of them. The
    // two numbers thus differ, which shows the test which one was read.
    chain.m_vOperators[0].vParameters[0].pfValues[0] = 0.0625f;
    ASSERT_TRUE(chain.writeToFile(path("whole.ini"), false));
    int number = 0;
    // In turn the exact number is absent, far from the thousandths, not a number, and of the wrong
    // sign. In all four cases the thousandths win.
    for (const char* const instead : {"other=1", "fValue=0.9", "fValue=nan", "fValue=-0.0625"}) {
        const QString edited = path("edited") + QString::number(++number);
        writeFile(edited, contentOf(path("whole.ini")).replace("fValue=0.0625", instead));
        CPostProcessing back;
        ASSERT_TRUE(back.appendFromFile(edited).isComplete());
        EXPECT_FLOAT_EQ(back.m_vOperators[0].vParameters[0].pfValues[0], 0.062f) << instead;
    }
}

TEST_F(PresetFile, DamagedFilesLeaveTheChainAndStrangeOnesGiveOneThatRuns)
{
    const QByteArray sharpen = "Kernel=MP_calcPixelSharpen\nbActive=true\n";
    QByteArray thousand; // a file of some megabytes could have many more, and each picture would take hours
    for (int i = 0; i < 1000; ++i)
        thousand += "[Operator_" + QByteArray::number(i).rightJustified(6, '0') + "]\n" + sharpen;
    // Reading ends at a gap: without Operator_000001 the entry 000002 is not reached, which leaves
    // 1. An unknown kernel is counted as missing and skipped, while the sharpening after it is
    // kept.
    const struct
    {
        const char* what;
        QByteArray content;
        bool readable;
        // The chain starts with two operators and no readable case ends with two, so 2 entries
        // mean that it was left alone.
        int missing, entries;
    } cases[] = {
        {"empty", "", false, 0, 2},
        {"no settings", "<html>\n404\n</html>", false, 0, 2},
        {"too large", "[General]\nCategory=" + QByteArray(5 << 20, 'x'), false, 0, 2},
        {"a value without end", "[General]\nCategory=@" + nestedValue(), false, 0, 2},
        {"a thousand operators", thousand, false, 0, 2},
        {"gap", "[General]\nsearchtag=old\n[Operator_000000]\n" + sharpen + "[Operator_000002]\n" + sharpen, true,
         0, 1},
        {"unknown operator", "[Operator_000000]\nKernel=MP_calcPixelNobody\n[Operator_000001]\n" + sharpen, true, 1,
         1},
        {"wild numbers",
         "[Operator_000000]\n" + sharpen +
             "Parameter_0\\eType=-7\nParameter_1\\eType=0\nParameter_1\\pfValues\\size=2000000000\n"
             "Parameter_1\\pfValues\\1\\uiValue=4294967295\nParameter_1\\pfValues\\2\\uiValue=500\n",
         true, 0, 1},
    };
    for (const auto& test : cases) {
        SCOPED_TRACE(test.what);
        writeFile(path("damaged.ini"), test.content);
        CPostProcessing chain = chainOf({"MP_calcPixelSharpen", "MP_calcPixelNegative"});
        chain.setFilePath(path("damaged.ini"));
        const PresetReading reading = chain.readPreset();
        EXPECT_EQ(reading.readable, test.readable);
        EXPECT_EQ(reading.missingEffects.size(), test.missing);
        ASSERT_EQ(int(chain.m_vOperators.size()), test.entries);
        // The count has to be that of the catalogue, even where the file announces 2000000000
        // values or a type of -7.
        EXPECT_EQ(chain.m_vOperators[0].vParameters.size(),
                  OperatorCatalogue::instance().defaultEntry("MP_calcPixelSharpen").vParameters.size());
        // uiValue counts thousandths, so 4294967295 has to be limited. QSettings numbers array
        // elements from 1 in the file, so the 500 of element 2 would land at index 1.
        EXPECT_LE(chain.m_vOperators[0].vParameters[0].pfValues[0], 1);
        EXPECT_EQ(chain.m_vOperators[0].vParameters[0].pfValues[1], 0); // a slider has one value
        QFile::remove(path("damaged.ini"));
    }
    CPostProcessing chain = chainOf({"MP_calcPixelSharpen"});
    chain.setFilePath(path("missing.ini"));
    EXPECT_FALSE(chain.readPreset().readable);
    EXPECT_EQ(chain.m_vOperators.size(), 1u);
}

TEST_F(PresetFile, AFullDiskKeepsTheFormerFile)
{
    CPostProcessing chain = chainOf({"MP_calcPixelSharpen"});
    chain.setFilePath(path("mine.ini"));
    ASSERT_TRUE(chain.writePreset(false));
    const QByteArray before = contentOf(path("mine.ini"));

    chain.setDisplayName("changed");
    // A write beyond the size limit raises SIGXFSZ, which ends the process by default. Ignored, it
    // lets the write fail with an error instead, much as on a full disk.
    const auto formerHandler = std::signal(SIGXFSZ, SIG_IGN);
    rlimit former;
    getrlimit(RLIMIT_FSIZE, &former);
    // Only the soft limit drops to 100 bytes. The hard limit stays, because a process without
    // privileges could not raise it again.
    const rlimit full{100, former.rlim_max};
    setrlimit(RLIMIT_FSIZE, &full);
    const bool written = chain.writePreset(false);
    // The limit is lifted before the first expectation, since a failure message written to a log
    // file would run into it too.
    setrlimit(RLIMIT_FSIZE, &former);
    std::signal(SIGXFSZ, formerHandler);

    EXPECT_FALSE(written);
    EXPECT_EQ(contentOf(path("mine.ini")), before);
    // A temporary file left by the failed write would show up in this list.
    EXPECT_EQ(QDir(m_Folder.path()).entryList(QDir::Files), QStringList("mine.ini"));
    EXPECT_TRUE(chain.writePreset(false));
    CPostProcessing back;
    back.setFilePath(path("mine.ini"));
    EXPECT_TRUE(back.readPreset().readable);
    EXPECT_EQ(back.getDisplayName(), "changed");
}

TEST_F(PresetFile, AnExportedPresetBelongsToTheUserAndIsCalledAsOnTheScreen)
{
    struct English : QTranslator
    {
        // A translator that has loaded no file counts as empty, and Qt does not treat an empty one
        // as installed successfully.
        bool isEmpty() const override { return false; }
        QString translate(const char* context, const char* text, const char*, int) const override
        {
            // A null string tells Qt that there is no translation here, so other texts stay as
            // they are.
            return context == QByteArray("PPPreset") && text == QByteArray("Tiefennebel") ? "Depth fog" : QString();
        }
    } english;
    QCoreApplication::installTranslator(&english);
    CPostProcessing chain = chainOf({"MP_calcPixelSharpen"});
    chain.setDisplayName("Tiefennebel");
    // An export of "natural" gets the translated name and another time stamp. One of "user" keeps
    // both, although the translator knows its name too.
    for (const char* category : {"natural", "user"}) {
        chain.setCategory(category);
        chain.m_iTimeStamp = 5;
        ASSERT_TRUE(chain.writeToFile(path("export.ini"), true));
        CPostProcessing exported;
        exported.setFilePath(path("export.ini"));
        exported.readPreset();
        EXPECT_EQ(exported.getCategory(), "user");
        EXPECT_EQ(exported.getDisplayName(), category == QString("user") ? "Tiefennebel" : "Depth fog");
        EXPECT_EQ(exported.m_iTimeStamp == 5, category == QString("user"));
        EXPECT_EQ(chain.getCategory(), category);
    }
}

} // namespace
