/*
 * Checks that CProgramState picks, stores and loads the language of the interface, and that
 * prepareUserData() keeps the user's folder closed to others. A test first makes a TemporaryHome,
 * because the settings file lies below userDataPath() and would otherwise belong to the person
 * running the tests. Choices are then read back through storedLocale(), which opens language.ini
 * afresh and so sees what really reached the disk. The last test works on the shared state behind
 * getProgramState() and has to release it between two simulated starts.
 */
#include "ui/program_state.h"

#include "support/plain_user.h"
#include "support/temporary_home.h"
#include "support/whole_files.h"
#include "ui/user_paths.h"
#include <gtest/gtest.h>
#include <QFile>
#include <QSettings>

namespace {

/// A compiled translation of the one text that every translation has.
const QByteArray completeTranslation = QByteArray::fromBase64(
    "PLhkGMrvnJXNIRy/YKG93acAAAAFZW5fR0JCAAAACAvSWZEAAAAAaQAAADIDAAAAAgBMCAAAAAAGAAAAFFZFUlNJT05fTkFNRSBMVU1FVFJB"
    "BwAAAAdQcm9ncmFtAYgAAAACAQE=");

QString storedLocale()
{
    return QSettings(userDataPath() + "language.ini", QSettings::IniFormat).value("locale").toString();
}

TEST(ProgramState, TranslatesQtsButtonsToo)
{
    const TemporaryHome home;
    // The first pair is spelled out so that the plain braces after it can take its type.
    for (const auto& [locale, cancel] : {std::pair("de_DE", "Abbrechen"), {"fr_FR", "Annuler"}}) {
        CProgramState state(programPath() + "translations");
        state.setLocale(locale);
        state.chooseLanguage(locale);
        // "QPlatformTheme" is the context under which Qt looks up the texts of its standard dialog
        // buttons, so the one translator has to carry Qt's texts too.
        EXPECT_EQ(state.m_Translator.translate("QPlatformTheme", "Cancel"), cancel);
    }
}

} // namespace

TEST(ProgramState, ChoosesTheLanguage)
{
    // A stored locale goes before the system's, and a system locale is matched by its language:
    // de_CH gives de_DE. Where the wanted translation is absent, en_GB is next, then whatever
    // there is: fr_FR with just es_ES present gives es_ES. With no translations at all the stored
    // fr_FR stays, and the translator stays empty.
    const QStringList all = CProgramState::supportedLocales();
    const struct
    {
        QString stored, system;
        QStringList translations;
        QString expected;
    } cases[] = {
        {"", "de_CH", all, "de_DE"},
        {"", "en_US", all, "en_US"},
        {"", "en_AU", all, "en_GB"},
        {"", "fr_CA", all, "fr_FR"},
        {"", "pt_BR", all, "en_GB"},
        {"", "C", all, "en_GB"},
        {"it_IT", "de_DE", all, "it_IT"},
        {"xx_XX", "de_AT", all, "de_DE"}, // as without the file
        {"", "en_US", {"de_DE", "en_GB"}, "en_GB"},
        {"fr_FR", "de_DE", {"de_DE", "en_GB"}, "en_GB"},
        {"fr_FR", "de_DE", {"es_ES"}, "es_ES"},
        {"fr_FR", "de_DE", {}, "fr_FR"},
    };
    for (const auto& c : cases) {
        SCOPED_TRACE(testing::Message() << qPrintable(c.stored) << ' ' << qPrintable(c.system));
        const TemporaryHome home;
        if (!c.stored.isEmpty())
            QSettings(userDataPath() + "language.ini", QSettings::IniFormat).setValue("locale", c.stored);
        for (const QString& locale : c.translations) {
            writeFile(home.path() + "/lumetra_" + locale + ".qm", completeTranslation);
        }

        CProgramState state(home.path());
        state.chooseLanguage(c.system);
        EXPECT_EQ(state.m_sLocale, c.expected);
        EXPECT_EQ(storedLocale(), c.expected);
        EXPECT_EQ(state.m_Translator.isEmpty(), c.translations.isEmpty());
    }
}

// Root has started the program with this user's home.
TEST(ProgramState, KeepsTheLanguageThoughTheFileIsAnotherUsers)
{
    const TemporaryHome home;
    CProgramState state(home.path());
    ASSERT_TRUE(state.setLocale("de_DE"));
    // Read-only from here on, so a plain user can't open the file for writing, and setLocale()
    // must still get the new value stored.
    QFile::setPermissions(userDataPath() + "language.ini", QFile::ReadOwner | QFile::ReadGroup);
    const PlainUser user({home.path(), userDataPath()});
    EXPECT_TRUE(state.setLocale("fr_FR"));
    EXPECT_EQ(storedLocale(), "fr_FR");
}

// The undo points hold photos.
TEST(UserData, AreClosedToEverybodyElse)
{
    const TemporaryHome home;
    constexpr auto all = QFile::ReadOther | QFile::ReadGroup | QFile::ExeOther | QFile::ExeGroup;
    prepareUserData();
    EXPECT_FALSE(QFile::permissions(userDataPath()) & all);
    // The second call meets a folder that exists and is open, so permissions have to be set there
    // too and not just when the folder is created.
    QFile::setPermissions(userDataPath(), QFile::permissions(userDataPath()) | all); // as older programs left it
    prepareUserData();
    EXPECT_FALSE(QFile::permissions(userDataPath()) & all);
}

TEST(ProgramState, TheLanguageIsChosenOnceAndLeavesTheModesAlone)
{
    const TemporaryHome home;
    CProgramState state(home.path());
    state.chooseLanguage("de_DE");
    state.setLocale("de_AT"); // not offered
    EXPECT_EQ(storedLocale(), "de_DE");

    state.m_bPreviewMode = state.m_bRealTimeMode = false;
    // A locale has been chosen already, so this second call must change neither it nor the modes
    // switched off above.
    state.chooseLanguage("fr_FR");
    EXPECT_EQ(state.m_sLocale, "de_DE");
    EXPECT_FALSE(state.m_bPreviewMode || state.m_bRealTimeMode);
    state.resetModes();
    EXPECT_TRUE(state.m_bPreviewMode && state.m_bRealTimeMode);
}

TEST(ProgramState, NumbersAndTextsChangeTheirLanguageTogether)
{
    const TemporaryHome home;
    getProgramState()->chooseLanguage("en_GB");
    // Stores fr_FR but leaves the running program English: the colon has no space before it until
    // the state is released and made anew. French then puts a no-break space there.
    getProgramState()->setLocale("fr_FR"); // for the next start
    EXPECT_EQ(shownColon(), ": ");
    releaseProgramState();
    getProgramState()->chooseLanguage("en_GB");
    EXPECT_EQ(shownColon(), "\u00a0: ");
    releaseProgramState();
}
