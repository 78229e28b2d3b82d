#include "ui/kit/spoken_names.h"

#include "ui/kit/application_filter.h"

#include <algorithm>
#include <QAbstractButton>
#include <QGroupBox>
#include <QLabel>
#include <QTextDocumentFragment>

namespace {

bool hasWords(const QString& text)
{
    return std::ranges::any_of(text, [](QChar character) { return character.isLetter(); });
}

bool hasLabel(const QWidget& control)
{
    if (const auto* const button = qobject_cast<const QAbstractButton*>(&control))
        return hasWords(button->text());
    if (const auto* const label = qobject_cast<const QLabel*>(&control))
        return hasWords(label->text());
    if (qobject_cast<const QGroupBox*>(&control))
        return true; // its title
    const auto names = [&](const QLabel* label) { return label->buddy() == &control && hasWords(label->text()); };
    return control.parentWidget() &&
           std::ranges::any_of(control.parentWidget()->findChildren<QLabel*>(Qt::FindDirectChildrenOnly), names);
}

// The bar and the number of a slider share its tool tip, but the controls of a group need names of their own.
const QWidget* wholeOf(const QWidget& part)
{
    const QWidget* const parent = part.parentWidget();
    return part.focusPolicy() == Qt::NoFocus || qobject_cast<const QGroupBox*>(parent) ? nullptr : parent;
}

void name(QWidget& control)
{
    const QWidget* const described = control.toolTip().isEmpty() ? wholeOf(control) : &control;
    if (!described || described->toolTip().isEmpty())
        return;
    constexpr char given[] = "nameByToolTip"; // it changes with the tool tip; any other name stays
    const QString text = QTextDocumentFragment::fromHtml(described->toolTip()).toPlainText();
    QString description = text;
    if (control.accessibleName() == control.property(given).toString()) {
        const QString title = hasLabel(control) ? QString() : text.section('\n', 0, 0);
        control.setProperty(given, title);
        control.setAccessibleName(title);
        description = text.sliced(title.size()).trimmed();
    }
    control.setAccessibleDescription(description.isEmpty() ? text
                                                           : description); // never the tool tip with its tags
}

// When a control is shown first, it has got its text and its label.
class ControlNames : public QObject
{
protected:
    bool eventFilter(QObject* object, QEvent* event) override
    {
        if ((event->type() == QEvent::Polish || event->type() == QEvent::ToolTipChange) && object->isWidgetType())
            name(static_cast<QWidget&>(*object));
        return false;
    }
};

} // namespace

void nameControlsByToolTips()
{
    filterApplication<ControlNames>();
}
