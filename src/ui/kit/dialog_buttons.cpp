/*
 * Makes buttons of equal height and lines them up behind a stretch that pushes them to the right.
 * They have no parent until their row is put into a window's layout.
 */
#include "ui/kit/dialog_buttons.h"

#include "ui/kit/tool_tip.h"

#include <QHBoxLayout>
#include <QPushButton>

QPushButton* dialogButton(const QString& text, const QString& toolTip)
{
    auto* const button = new QPushButton(text);
    button->setSizePolicy(QSizePolicy::Fixed, QSizePolicy::Fixed); // as wide as its text
    button->setMinimumWidth(76);
    button->setFixedHeight(34);
    // The parameter hides the function of the same name, hence the colons.
    button->setToolTip(::toolTip(toolTip));
    return button;
}

QHBoxLayout* buttonRow(std::initializer_list<QPushButton*> buttons)
{
    auto* const row = new QHBoxLayout;
    row->addStretch();
    for (QPushButton* const button : buttons)
        row->addWidget(button, 0, Qt::AlignBottom);
    return row;
}
