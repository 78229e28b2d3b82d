#pragma once

// What windows full of options are made of: groups with a title, in them rows of labels and controls.

#include "ui/kit/tool_tip.h"

#include <QBoxLayout>
#include <QGroupBox>
#include <QLabel>

inline QVBoxLayout* addGroup(QBoxLayout* column, const QString& title, int width = 0)
{
    auto* group = new QGroupBox(title);
    if (width > 0)
        group->setFixedWidth(width);
    column->addWidget(group);
    return new QVBoxLayout(group);
}

// A row keeps its controls at the left.
inline QHBoxLayout* addRow(QBoxLayout* column)
{
    auto* row = new QHBoxLayout;
    row->setAlignment(Qt::AlignLeft);
    column->addLayout(row);
    return row;
}

inline QLabel* addLabel(QBoxLayout* row, const QString& text, int width = 0)
{
    auto* label = new QLabel(text);
    if (width > 0)
        label->setFixedWidth(width);
    row->addWidget(label);
    return label;
}

// A control with its tool tip and without a context menu; 0 leaves width or height to the control. A label before
// it is its name, also for a screen reader.
template <typename Control>
Control* addControl(QBoxLayout* row, Control* control, const QString& tip, QSize size = {})
{
    if (!tip.isEmpty())
        control->setToolTip(::toolTip(tip));
    control->setContextMenuPolicy(Qt::NoContextMenu);
    if (size.width() > 0)
        control->setFixedWidth(size.width());
    if (size.height() > 0)
        control->setFixedHeight(size.height());
    if (const QLayoutItem* const before = row->itemAt(row->count() - 1))
        if (auto* const label = qobject_cast<QLabel*>(before->widget()))
            label->setBuddy(control);
    row->addWidget(control);
    return control;
}
