/*
 * Puts a program's window into one language and style, and searches its widgets for texts that are
 * cut off, unnamed or wrongly spaced. The translator notes gaps while Qt asks it for texts, so it
 * must exist before the window is built. cutTexts and tightColons both get their texts from
 * wordsOf; namelessControls asks Qt's accessibility interface instead. The checks return one
 * finding a line, and an empty string when there is none.
 */
#include "support/window_check.h"

#include "ui/user_paths.h"

#include <QAbstractButton>
#include <QAccessible>
#include <QComboBox>
#include <QCoreApplication>
#include <QDir>
#include <QGroupBox>
#include <QLabel>
#include <QListWidget>
#include <QPushButton>
#include <QRegularExpression>
#include <QScrollArea>
#include <QStyleOption>
#include <QTabBar>
#include <set>

TranslatedProgram::TranslatedProgram(const QString& language) : m_StyleBefore(Theme::instance().style())
{
    Theme::instance().prepareApplication();
    // This entry has no ": " in it, by which missing() knows it and reports it for whatever
    // context it is asked.
    if (!load("lumetra_" + language, programPath() + "translations"))
        m_Missing << "no translation at all";
    QCoreApplication::installTranslator(this);
}

TranslatedProgram::~TranslatedProgram()
{
    QCoreApplication::removeTranslator(this);
    Theme::instance().setStyle(m_StyleBefore);
}

// Qt calls this for each text it looks up, through a const method, hence the mutable set; a text
// asked for twice is noted once. The empty result is passed on, so that Qt can turn to other
// translators or the source text.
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
    // Entries read "context: text", so the colon and blank in the prefix keep a context from
    // matching a longer one that begins like it. The set has no order, and neither have the lines.
    for (const QString& text : m_Missing)
        if (context.isEmpty() || text.startsWith(context + ": ") || !text.contains(": "))
            texts << text;
    return texts.join('\n');
}

// What a widget shows in words, and the size that it needs for that.
static std::pair<QString, QSize> wordsOf(const QWidget& widget)
{
    const auto width = [&](const QString& text) { return widget.fontMetrics().horizontalAdvance(text); };
    if (const auto* const label = qobject_cast<const QLabel*>(&widget))
        return {label->text(), label->minimumSizeHint()};
    if (const auto* const box = qobject_cast<const QGroupBox*>(&widget))
        return {box->title(), box->minimumSizeHint()};
    // Must come before QAbstractButton, from which QPushButton derives, or the more generous size
    // hint would be used. A needed height of 0 means that the height isn't checked.
    if (const auto* const button = qobject_cast<const QPushButton*>(&widget)) {
        constexpr int frame = 2 * 3; // the space between it and the text may shrink
        return {button->text(), {width(button->text()) + frame, 0}};
    }
    if (const auto* const button = qobject_cast<const QAbstractButton*>(&widget))
        return {button->text(), button->minimumSizeHint()};
    // Compares widths in pixels, not numbers of letters. If the widest entry fits, so do the
    // others; without entries the text is empty.
    const auto longestOf = [&](int count, const auto& textAt) {
        QString longest;
        for (int i = 0; i < count; ++i)
            if (width(textAt(i)) > width(longest))
                longest = textAt(i);
        return longest;
    };
    if (const auto* const tabs = qobject_cast<const QTabBar*>(&widget))
        return {longestOf(tabs->count(), [&](int i) { return tabs->tabText(i); }), {tabs->sizeHint().width(), 0}};
    if (const auto* const list = qobject_cast<const QComboBox*>(&widget)) {
        const QString longest = longestOf(list->count(), [&](int i) { return list->itemText(i); });
        QStyleOptionComboBox option;
        option.initFrom(list);
        const QRect field =
            list->style()->subControlRect(QStyle::CC_ComboBox, &option, QStyle::SC_ComboBoxEditField, list);
        const int icon = list->itemIcon(0).isNull() ? 0 : list->iconSize().width() + 4;
        // Frame and arrow, icon and text: a box 120 wide with a field of 95 needs 25 + 100 for a
        // text of 100, and counts as cut.
        return {longest, {list->width() - field.width() + icon + width(longest), 0}};
    }
    if (const auto* const list = qobject_cast<const QListWidget*>(&widget); list && list->count())
        return {longestOf(list->count(), [&](int i) { return list->item(i)->text(); }),
                {list->width() - list->viewport()->width() + list->sizeHintForColumn(0), 0}};
    return {};
}

QString cutTexts(const QWidget& window)
{
    QStringList cut;
    for (const QWidget* const widget : window.findChildren<QWidget*>()) {
        const auto [text, needed] = wordsOf(*widget);
        // The window need not be on the screen for isVisibleTo, but its layout must be done for
        // the sizes to mean something. Pages behind the current tab are passed over, so each has
        // to be opened for a check of its own.
        if (text.isEmpty() || !widget->isVisibleTo(&window))
            continue;
        if (widget->width() < needed.width())
            cut << QStringLiteral("%1 (%2 of %3 wide)").arg(text).arg(widget->width()).arg(needed.width());
        else if (widget->height() < needed.height())
            cut << QStringLiteral("%1 (%2 of %3 high)").arg(text).arg(widget->height()).arg(needed.height());
    }
    return cut.join('\n');
}

QString namelessControls(const QWidget& window)
{
    QStringList faults;
    std::set<std::tuple<const QObject*, QString, QString>> known;
    for (QWidget* const control : window.findChildren<QWidget*>()) {
        const bool isControl = qobject_cast<QAbstractButton*>(control) || control->focusPolicy() != Qt::NoFocus;
        const bool holdsNamedParts = qobject_cast<QScrollArea*>(control) || qobject_cast<QTabBar*>(control) ||
                                     qobject_cast<QTabWidget*>(control) ||
                                     control->window()->windowType() == Qt::Popup;
        // A widget with a focus proxy hands the focus on, and the proxy is examined in its own
        // right.
        if (!isControl || holdsNamedParts || !control->isVisibleTo(&window) || control->focusProxy())
            continue;
        QAccessibleInterface* const spoken = QAccessible::queryAccessibleInterface(control);
        if (!spoken || !spoken->isValid()) // Qt may still hold the one of a widget that lay at this address before
            continue;
        const QString type = control->metaObject()->className(), name = spoken->text(QAccessible::Name);
        const QString all = name + spoken->text(QAccessible::Description);
        const std::tuple place(control->parent(), type, name);
        const bool isRepeated =
            known.contains(place) && !qobject_cast<QComboBox*>(control); // whose name is its entry
        if (name.trimmed().isEmpty() || all.contains("</") || isRepeated)
            faults << type + " \"" + all + "\" in " + control->parent()->metaObject()->className() + " " +
                          control->toolTip();
        // Entered after the check, so the first of several equal names passes and the later ones
        // are reported. Equal names under different parents are no repetition.
        known.insert(place);
    }
    return faults.join('\n');
}

QString tightColons(const QWidget& window)
{
    // "Taille:" is found, "Taille :" is not, with a plain or a no-break blank. Nor is "12:30", as
    // a blank or the end must follow the colon.
    static const QRegularExpression tight("[^ \\x{a0}]:( |$)");
    auto widgets = window.findChildren<const QWidget*>();
    widgets << &window;
    QStringList texts;
    for (const QWidget* const widget : widgets)
        for (const QString& text : {wordsOf(*widget).first, widget->windowTitle()})
            if (text.contains(tight) && !Qt::mightBeRichText(text))
                texts << text;
    return texts.join('\n');
}

void lookAt(QWidget& window, int style, const QString& name)
{
    // Styles count from 1 here and in the file name, but from 0 in the theme. The style stays set
    // afterwards; the destructor of TranslatedProgram puts the earlier one back.
    Theme::instance().setStyle({style - 1});
    window.setStyleSheet(Theme::instance().styleSheet());
    window.show();
    // Lets pending layout and paint events run before the picture is taken.
    QCoreApplication::processEvents();
    QDir().mkpath("sheets");
    window.grab().save(QStringLiteral("sheets/%1_%2.png").arg(name).arg(style));
}
