/*
 * Builds one hidden button for each of three editors, kept in a map under the editor's name, and
 * shows the one whose name setExportTargets() receives. All of them emit the same sendClicked,
 * without a name, so the receiver must know the editor itself.
 */
#include "postprocessing/assistants/export_buttons.h"

#include "postprocessing/assistants/group_controls.h"

ExportButtons::ExportButtons() : DockGroup(Always)
{
    setMaximumWidth(widest);
    const auto add = [this](const QString& editor, const QString& text, const QString& tip) {
        QPushButton* const button = m_Buttons[editor] = addIconButton(column(), "sendResultImageTo", tip, {0, 46});
        button->setText("  " + text);
        button->setFlat(true);
        button->hide();
        connect(button, &QPushButton::clicked, this, &ExportButtons::sendClicked);
    };
    add("Lightroom", tr("Export -> Lightroom"), tr("tooltip Abschließen and Export to LR"));
    add("Photoshop", tr("Export -> Photoshop"), tr("tooltip Abschließen and Export to Photoshop"));
    add("Photoshop Elements", tr("Export -> Photoshop Elements"),
        tr("tooltip Abschließen and Export to Photoshop Elements"));
}

void ExportButtons::setExportTargets(const QString& editor)
{
    // The name must match its key exactly; any other name, an empty one included, hides all three.
    for (const auto& [name, button] : m_Buttons)
        button->setVisible(name == editor);
}
