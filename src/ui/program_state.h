#pragma once

#include <QLocale>
#include <QString>
#include <QTranslator>

// What the whole program shares: two switches of the calculation, and the language of its texts.
class CProgramState
{
public:
    // The folder holds the translations, "lumetra_<locale>.qm".
    explicit CProgramState(const QString& translations);

    bool m_bPreviewMode = true;  // calculate and show the preview-size pictures
    bool m_bRealTimeMode = true; // calculate after every change at once
    QString m_sLocale;           // one of the supported locales, once the language is chosen
    QTranslator m_Translator;

    void resetModes() { m_bPreviewMode = m_bRealTimeMode = true; } // for a new document

    // Loads the language that the user chose, else the system's. Only the first call does: one window would mix
    // two.
    void chooseLanguage(const QString& systemLocale = QLocale::system().name());

    // Stores the language for the next start. False: it couldn't be written.
    bool setLocale(const QString& locale);

    static const QStringList& supportedLocales();
    static bool isSupportedLocale(const QString& locale);
    bool isTranslationAvailable(const QString& locale) const;

private:
    bool load(QTranslator& translator, const QString& locale) const;

    QString m_sTranslations;
    bool m_bLanguageLoaded = false;
};

CProgramState* getProgramState(); // created by the first call

QLocale shownLocale();   // how the program's language writes numbers and dates
QString shownPercents(); // what it writes after a number: "%", or " %"
QString shownColon();    // what it writes between a name and its value: ": ", or " : "
void releaseProgramState();
