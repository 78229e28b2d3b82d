#include "ui/program_state.h"

#include "core/ini_file.h"
#include "core/log.h"
#include "ui/user_paths.h"
#include <memory>

namespace {

std::unique_ptr<CProgramState> programState;

QString languageFile()
{
    return userDataPath() + "language.ini";
}

// "de_CH" becomes "de_DE": the variants of a language share one translation.
QString withoutRegion(const QString& locale)
{
    static const struct
    {
        QStringList variants;
        QString locale;
    } groups[] = {
        {{"de_AT", "de_CH", "de_LU", "de_LI"}, "de_DE"},
        {{"en_AU", "en_BZ", "en_CA", "en_CB", "en_IN", "en_IE", "en_JM", "en_NZ", "en_PH", "en_ZA", "en_TT"},
         "en_GB"},
        {{"fr_BE", "fr_CA", "fr_LU", "fr_CH"}, "fr_FR"},
    };
    for (const auto& group : groups)
        if (group.variants.contains(locale, Qt::CaseInsensitive))
            return group.locale;
    return locale;
}

} // namespace

CProgramState::CProgramState(const QString& translations) : m_sTranslations(translations) {}

const QStringList& CProgramState::supportedLocales()
{
    static const QStringList locales = {"de_DE", "en_GB", "en_US", "fr_FR", "it_IT", "es_ES"};
    return locales;
}

bool CProgramState::isSupportedLocale(const QString& locale)
{
    return supportedLocales().contains(locale);
}

// Every translation has this text, so a file without it is missing or incomplete.
bool CProgramState::load(QTranslator& translator, const QString& locale) const
{
    return translator.load("lumetra_" + locale, m_sTranslations) &&
           !translator.translate("Program", "VERSION_NAME LUMETRA").isEmpty();
}

bool CProgramState::isTranslationAvailable(const QString& locale) const
{
    QTranslator translator;
    return load(translator, locale);
}

void CProgramState::chooseLanguage(const QString& systemLocale)
{
    if (m_bLanguageLoaded)
        return;
    m_bLanguageLoaded = true;

    QString locale = QSettings(languageFile(), QSettings::IniFormat).value("locale").toString();
    if (!isSupportedLocale(locale))
        locale = withoutRegion(systemLocale);
    if (!isSupportedLocale(locale))
        locale = "en_GB";

    // Without a translation English comes next, then any. With none at all the program shows its source texts.
    for (const QString& candidate : QStringList{locale, "en_GB"} + supportedLocales())
        if (load(m_Translator, candidate)) {
            locale = candidate;
            break;
        }
    logLine("Selected Locale: %s", qUtf8Printable(locale));
    setLocale(locale);
    QLocale::setDefault(QLocale(locale)); // for the numbers in boxes
}

bool CProgramState::setLocale(const QString& locale)
{
    if (!isSupportedLocale(locale))
        return true;
    m_sLocale = locale;
    return writeSettingsFile(languageFile(), [&](QSettings& file) { file.setValue("locale", locale); });
}

CProgramState* getProgramState()
{
    if (!programState)
        programState = std::make_unique<CProgramState>(programPath() + "translations");
    return programState.get();
}

// That of the loaded texts, which a newly chosen language replaces only at the next start. Without texts it is the
// chosen one; the system's locale may know no numbers.
QLocale shownLocale()
{
    const CProgramState& state = *getProgramState();
    const QString texts = state.m_Translator.language();
    const QString name = texts.isEmpty() ? state.m_sLocale : texts;
    return name.isEmpty() ? QLocale(QLocale::English) : QLocale(name);
}

QString shownPercents()
{
    return shownLocale().language() == QLocale::English ? "%" : "\u00a0%";
}

QString shownColon()
{
    return shownLocale().language() == QLocale::French ? "\u00a0: " : ": ";
}

void releaseProgramState()
{
    programState.reset();
}
