#include "support/window_check.h"

#include "ui/user_paths.h"

#include <QAbstractButton>
#include <QComboBox>
#include <QCoreApplication>
#include <QDir>
#include <QGroupBox>
#include <QLabel>
#include <QPushButton>

TranslatedProgram::TranslatedProgram(const QString& language) : m_StyleBefore(Theme::instance().style())
{
    Theme::instance().prepareApplication();
    if (!load("lumetra_" + language, programPath() + "translations"))
        m_Missing << "no translation at all";
    QCoreApplication::installTranslator(this);
}

TranslatedProgram::~TranslatedProgram()
{
    QCoreApplication::removeTranslator(this);
    Theme::instance().setStyle(m_StyleBefore);
}

QString TranslatedProgram::translate(const char* context, const char* text, const char* comment, int number) const
{
    const QString translation = QTranslator::translate(context, text, comment, number);
    const bool isGradient = QLatin1String(text).startsWith(QLatin1String("stop:")); // of a slider, no text
    const bool isQts = *context == 'Q';                                             // they are English already
    if (translation.isEmpty() && !isGradient && !isQts && !QString(text).trimmed().isEmpty())
        m_Missing << QString(context) + ": " + text;
    return translation;
}

QString TranslatedProgram::missing(const QString& context) const
{
    QStringList texts;
    for (const QString& text : m_Missing)
        if (context.isEmpty() || text.startsWith(context + ": ") || !text.contains(": "))
            texts << text;
    return texts.join('\n');
}

QString cutTexts(const QWidget& window)
{
    QStringList cut;
    const auto check = [&](const QWidget& widget, const QString& text, int needed = 0) {
        needed = needed ? needed : widget.minimumSizeHint().width();
        if (widget.isVisibleTo(&window) && !text.isEmpty() && widget.width() < needed)
            cut << QStringLiteral("%1 (%2 of %3)").arg(text).arg(widget.width()).arg(needed);
    };
    for (const QLabel* label : window.findChildren<QLabel*>())
        check(*label, label->text());
    for (const QAbstractButton* button : window.findChildren<QAbstractButton*>()) {
        constexpr int frame = 2 * 3; // of a button; the space between it and the text may shrink
        const int text = button->fontMetrics().horizontalAdvance(button->text()) + frame;
        check(*button, button->text(), qobject_cast<const QPushButton*>(button) ? text : 0);
    }
    for (const QComboBox* list : window.findChildren<QComboBox*>())
        check(*list, list->currentText());
    for (const QGroupBox* group : window.findChildren<QGroupBox*>())
        check(*group, group->title());
    return cut.join('\n');
}

void lookAt(QWidget& window, int style, const QString& name)
{
    Theme::instance().setStyle({style - 1});
    window.setStyleSheet(Theme::instance().styleSheet());
    window.show();
    QCoreApplication::processEvents();
    QDir().mkpath("sheets");
    window.grab().save(QStringLiteral("sheets/%1_%2.png").arg(name).arg(style));
}
