#pragma once

// Helps to see whether a window looks as its users will see it.

#include "ui/theme.h"

#include <QSet>
#include <QTranslator>
#include <QWidget>

// The program's look and its texts in one language while this object exists. It notes the texts that have no
// translation.
class TranslatedProgram : public QTranslator
{
public:
    static constexpr const char* languages[] = {"de_DE", "en_GB", "fr_FR"};

    explicit TranslatedProgram(const QString& language = languages[0]);
    ~TranslatedProgram() override;

    QString translate(const char* context, const char* text, const char* comment, int number) const override;
    QString missing(const QString& context = {}) const; // in all contexts or one, one text a line

private:
    mutable QSet<QString> m_Missing;
    Theme::Style m_StyleBefore;
};

// What labels, buttons and boxes in the window are too narrow for, one text a line.
QString cutTexts(const QWidget& window);

// Controls of which a screen reader says nothing, tags, or the same as of another beside them, one a line.
QString namelessControls(const QWidget& window);

// French has a blank before each colon. Those that lack it, one text a line.
QString tightColons(const QWidget& window);

// Shows the window in the style with this number and saves sheets/<name>_<style>.png.
void lookAt(QWidget& window, int style, const QString& name);
