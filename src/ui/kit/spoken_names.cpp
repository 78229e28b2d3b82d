#include "ui/kit/spoken_names.h"

#include "ui/kit/application_filter.h"

#include <algorithm>
#include <QAbstractButton>
#include <QGroupBox>
#include <QLabel>
#include <QTextDocumentFragment>

namespace {

bool hasLabel(const QWidget& control)
{
    if (const auto* const button = qobject_cast<const QAbstractButton*>(&control);
        button && !button->text().isEmpty())
        return true;
    const auto names = [&](const QLabel* label) { return label->buddy() == &control; };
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
    const bool hasTip = !control.toolTip().isEmpty();
    const QWidget* const described = hasTip ? &control : wholeOf(control);
    if (!described || described->toolTip().isEmpty())
        return;
    const QString text = QTextDocumentFragment::fromHtml(described->toolTip()).toPlainText();
    const bool hasName = hasLabel(control) || (!hasTip && !control.accessibleName().isEmpty());
    const QString title = hasName ? QString() : text.section('\n', 0, 0);
    if (!hasName)
        control.setAccessibleName(title);
    control.setAccessibleDescription(text.sliced(title.size()).trimmed());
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
