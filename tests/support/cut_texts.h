#pragma once

#include <QAbstractButton>
#include <QGroupBox>
#include <QLabel>
#include <QLayout>

// The texts below a widget that are shown in less space than they need, or that others cover; empty when there are
// none.
inline std::string cutTexts(const QWidget* widget)
{
    QStringList cut;
    for (const auto* child : widget->findChildren<QWidget*>()) {
        const auto* const label = qobject_cast<const QLabel*>(child);
        const auto* const box = qobject_cast<const QGroupBox*>(child);
        const auto* const button = qobject_cast<const QAbstractButton*>(child);
        const QString text = label ? label->text() : box ? box->title() : button ? button->text() : QString();
        const QSize needed = child->layout()  ? child->layout()->minimumSize()
                             : text.isEmpty() ? QSize()
                                              : child->minimumSizeHint();
        if (child->isVisible() && (child->width() < needed.width() || child->height() < needed.height()))
            cut << child->metaObject()->className() + (' ' + text);
    }
    return cut.join(", ").toStdString();
}
