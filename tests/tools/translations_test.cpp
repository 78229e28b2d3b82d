// The program's texts in every language it speaks.

#include <gtest/gtest.h>

#include <QDir>
#include <QMap>
#include <QProcess>
#include <QRegularExpression>
#include <QXmlStreamReader>

namespace {

struct Text
{
    QString source;
    QStringList translations; // one, or one for each plural form
    bool isFinished = true;
};
using Texts = QMap<QString, Text>; // by file, context and source

// Reads the .ts files of one language into a single map. A context name holds for the messages
// after it until the next name, and an entry is stored once its translation has been read, as the
// source comes before it.
Texts textsOf(const QString& locale)
{
    const QDir translations(QStringLiteral(TRANSLATIONS "/") + locale);
    Texts texts;
    for (const QString& name : translations.entryList({"*.ts"})) {
        QFile file(translations.filePath(name));
        EXPECT_TRUE(file.open(QIODevice::ReadOnly));
        QXmlStreamReader xml(&file);
        QString context;
        Text text;
        while (!xml.atEnd()) {
            xml.readNext();
            if (xml.isStartElement() && xml.name() == u"name")
                context = xml.readElementText();
            else if (xml.isStartElement() && xml.name() == u"source")
                text = {xml.readElementText(), {}};
            else if (xml.isStartElement() && xml.name() == u"translation") {
                // Qt marks entries that are unfinished, vanished or obsolete with a type
                // attribute; a finished one has none.
                text.isFinished = !xml.attributes().hasAttribute("type");
                // Plural forms are child elements, which would be an error without this option.
                const QString content = xml.readElementText(QXmlStreamReader::IncludeChildElements);
                const bool hasPluralForms = content.startsWith('\n'); // each on a line of its own
                text.translations = hasPluralForms ? content.trimmed().split('\n') : QStringList(content);
                texts[name + " / " + context + " / " + text.source] = text;
            }
        }
        // The loop also ends at malformed XML, so the error has to be asked for afterwards.
        EXPECT_FALSE(xml.hasError()) << qPrintable(file.fileName() + ": " + xml.errorString());
    }
    return texts;
}

// "%1", "%n", "%5.2f", "<b>", "</p>" ... in any order
std::string marksIn(const QString& text, const char* pattern)
{
    // Sorting makes the order irrelevant while the number still counts: "%2 of %1" gives "%1 %2",
    // but a second "%1" would make a difference.
    QStringList marks;
    for (auto found = QRegularExpression(pattern).globalMatch(text); found.hasNext();)
        marks << found.next().captured();
    marks.sort();
    return marks.join(' ').toStdString();
}

// The word boundary keeps a percent sign that runs on into a word, as in "50%ige", from counting
// as a placeholder. A tag is taken with its attributes, so a changed attribute shows up as well.
constexpr char placeholders[] = "%(L?\\d|n|[-+]?\\d*(\\.\\d+)?[dfgisux]\\b)", tags[] = "</?\\w+[^>]*>";

} // namespace

TEST(Translations, SayEveryTextInEveryLanguageWithItsPlaceholdersAndTags)
{
    const Texts german = textsOf("de_DE");
    ASSERT_FALSE(german.isEmpty());
    for (const char* const locale : {"de_DE", "en_GB", "fr_FR"}) {
        SCOPED_TRACE(locale);
        const Texts texts = textsOf(locale);
        // Fails for a text that a language lacks as well as for one that German doesn't have.
        EXPECT_EQ(texts.keys(), german.keys());
        for (const auto& [name, text] : texts.asKeyValueRange()) {
            SCOPED_TRACE(qPrintable(name));
            EXPECT_TRUE(text.isFinished);
            for (const QString& translation : text.translations) {
                EXPECT_FALSE(translation.isEmpty());
                EXPECT_EQ(marksIn(translation, placeholders), marksIn(text.source, placeholders));
                // Help pages have a key for a source: their tags are the German ones.
                EXPECT_EQ(marksIn(translation, tags), marksIn(german[name].translations.first(), tags));
                // A source that has tags itself is a real text and no key, so the translation has
                // to match it too.
                if (const std::string own = marksIn(text.source, tags); !own.empty()) {
                    EXPECT_EQ(marksIn(translation, tags), own);
                }
            }
        }
    }
}

TEST(Translations, KnowTheTextsOfTheProgramAsItIs)
{
    QProcess update;
    // Lets the script's own messages appear in the output of the test.
    update.setProcessChannelMode(QProcess::ForwardedChannels);
    update.start(TRANSLATIONS "/../tools/update_texts", {"--check"});
    // Waits without a time limit, because -1 switches off the usual 30 seconds.
    ASSERT_TRUE(update.waitForFinished(-1));
    EXPECT_EQ(update.exitCode(), 0);
}
