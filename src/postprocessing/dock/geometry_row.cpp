/*
 * Lays out four buttons and passes their clicks on as one signal, with the action and the picker
 * that holds the shapes. It changes no shapes itself; that is left to the receiver.
 */
#include "postprocessing/dock/geometry_row.h"

#include "postprocessing/pickers/position_picker.h"
#include "ui/kit/icon_button.h"

#include <QHBoxLayout>
#include <QPushButton>

GeometryRow::GeometryRow(const QString& name)
    : m_pPicker(new HDRPositionPicker(HDRPositionPicker::Geometry, name, this))
{
    // As a child it would otherwise appear together with the row, outside the layout.
    m_pPicker->hide();
    auto* const row = new QHBoxLayout(this);
    row->setContentsMargins(0, 0, 0, 0);
    const auto add = [&](Action action, const char* icon, const QString& tip, int width, Qt::Alignment side) {
        auto* const button = iconButton(icon, tip);
        button->setIconSize({24, 24});
        button->setFixedSize(width, 32);
        row->addWidget(button, 0, side | Qt::AlignVCenter);
        // The action is captured by value, as the parameter is gone by the time of a click.
        connect(button, &QPushButton::clicked, this, [=, this] { emit clicked(action, m_pPicker); });
        return button;
    };
    add(Edit, "GeometryEdit", tr("Tooltip GeometryButton Select"), 52, Qt::AlignLeft);
    add(Copy, "GeometryCopy", tr("Tooltip GeometryButtonCopy Select"), 32, Qt::AlignRight);
    m_pPaste = add(Paste, "GeometryPaste", tr("Tooltip GeometryButtonPaste Select"), 32, Qt::AlignLeft);
    add(Delete, "GeometryDelete", tr("Tooltip GeometryButtonClear Select"), 40, Qt::AlignRight);
    // Needs m_pPaste, so it follows the buttons. Pasting stays off until the owner enables it.
    setPasteEnabled(false);
}

void GeometryRow::setPasteEnabled(bool on)
{
    m_pPaste->setEnabled(on);
}
