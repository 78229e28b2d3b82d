/*
 * Builds a row of buttons that choose which group of controls the panel shows, and frames those
 * whose group was changed. A press goes through the button group straight to the panel; the frames
 * are only brought up to date when showChangedGroups is called.
 */
#include "raw/category_selector.h"

#include "core/drawing/line_colours.h"
#include "raw/control_panel.h"
#include "ui/kit/icon_button.h"

#include <QButtonGroup>
#include <QHBoxLayout>

CRawModuleSelector::CRawModuleSelector(CRawModuleControls& panel, QWidget* parent)
    : CSectionFrame(parent), m_Panel(panel), m_pButtons(new QButtonGroup(this))
{
    auto* const row = new QHBoxLayout(this);
    row->setSpacing(6);
    const auto add = [&](int group, const char* icon, const QString& tip) {
        QPushButton* const button = iconButton(icon, tip, true, 22, this);
        // The offset gives the button for all groups the id 0. QButtonGroup takes -1 as a request
        // to choose an id itself.
        m_pButtons->addButton(button, group + 1);
        row->addWidget(button);
    };
    row->addSpacing(2);
    add(RawGroup::All, "Raw_Cat00_All", tr("tooltip Raw Adjust Window Category Selector All"));
    row->addStretch();
    for (int group = 0; group < RawGroup::Count; ++group)
        add(group, rawGroups[group].icon,
            tr("tooltip Raw Adjust Window Category Selector %1").arg(CRawModuleControls::categoryTitle(group)));
    row->addSpacing(2);
    connect(m_pButtons, &QButtonGroup::idPressed, this, [this](int id) {
        m_pButtons->button(id)->setChecked(true); // also if it is released elsewhere
        m_Panel.showGroup(id - 1);
    });
}

void CRawModuleSelector::selectAll()
{
    // Checking a button from code emits no idPressed, so the panel has to be told separately.
    m_pButtons->button(0)->setChecked(true);
    m_Panel.showGroup(RawGroup::All);
}

void CRawModuleSelector::showChangedGroups()
{
    for (int group = 0; group < RawGroup::Count; ++group) {
        auto* const button = static_cast<GUI::CPushButton*>(m_pButtons->button(group + 1));
        button->setBorderColor(MP_UI_GetHighlightBlendColor());
        button->updateStyle(m_Panel.isChanged(group));
    }
}
