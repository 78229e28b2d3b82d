/*
 * Connects the selected entry of a chain with a page of controls made for its operator. The
 * selection is asked for through a callback whenever it is needed, so no pointer to an entry is
 * kept between events. Pages are built on first use, kept by kernel and then reused, with one
 * shown at a time. Edits on the shown page go into the entry first, and then edited() tells
 * whether the picture has to change. Playback writes into the entry as well, but asks for its
 * pictures through frameReady().
 */
#include "postprocessing/dock/entry_editor.h"

#include "core/log.h"
#include "core/settings.h"
#include "postprocessing/chain/chain.h"
#include "postprocessing/chain/operator_catalogue.h"
#include "postprocessing/dock/parameter_page.h"
#include "postprocessing/dock/slider_animation.h"
#include "postprocessing/dock/texture_selector.h"
#include "postprocessing/pickers/position_picker.h"
#include "ui/kit/parameter_slider.h"
#include "ui/kit/tab_order.h"
#include "ui/main_window_interface.h"
#include "ui/program_state.h"
#include "ui/usage_statistics.h"
#include "ui/windows/message_box.h"

#include <cmath>
#include <QLayout>
#include <utility>

SPPOperator* EntryPlace::entry() const
{
    // The sign is tested before the cast, since a row of -1 would become a huge index. The pointer
    // goes stale when the vector of entries grows or shrinks, so fetch it anew after anything that
    // may edit the chain.
    return chain && row >= 0 && size_t(row) < chain->m_vOperators.size() ? &chain->m_vOperators[size_t(row)]
                                                                         : nullptr;
}

EntryEditor::EntryEditor(QWidget& group, QWidget& list, std::function<EntryPlace()> selected)
    : QObject(&group), m_Group(group), m_List(list), m_Selected(std::move(selected))
{
}

void EntryEditor::showPage()
{
    const SPPOperator* const entry = m_Selected().entry();
    // The former page is hidden only if the page really changes. Going from one entry to another
    // with the same operator keeps the page and just fills in the new values.
    ParameterPage* const former = std::exchange(m_pPage, entry ? pageOf(entry->sKernel) : nullptr);
    if (former && former != m_pPage)
        former->hide();
    if (m_pPage) {
        m_pPage->showEntry(*entry);
        // The clipboard is shared by all pages, but a copy enables pasting just on the page shown
        // at that time. The others catch up here.
        m_pPage->setPasteEnabled(!m_GeometryClipboard.empty());
        m_pPage->show();
    }
}

ParameterPage* EntryEditor::pageOf(const QString& kernel)
{
    const OperatorDefinition* const definition = OperatorCatalogue::instance().find(kernel);
    // A reference into the map, so the assignment below also stores the page. For a kernel that
    // the catalogue doesn't know, the slot stays null and no page is shown.
    ParameterPage*& page = m_Pages[kernel];
    if (page || !definition)
        return page;
    page = new ParameterPage(*definition, [this]() -> const SPPOperator* {
        const EntryPlace place = m_Selected();
        return place.entry() ? place.chain->entryOfLastRun(place.row) : nullptr;
    });
    m_Group.layout()->addWidget(page);
    continueTabOrder(m_List, *page);
    connect(page, &ParameterPage::play, this, &EntryEditor::play);
    connect(page, &ParameterPage::chooseTexture, this, &EntryEditor::chooseTexture);
    connect(page, &ParameterPage::geometryButtonPressed, this, &EntryEditor::geometryButtonPressed);
    connect(page, &ParameterPage::edited, this, [this, page = page](int parameter, const SPPParameter& value) {
        if (page == m_pPage) // a hidden box may still tell what was typed into it
            valueEdited(parameter, value);
    });
    return page;
}

void EntryEditor::valueEdited(int parameter, const SPPParameter& value)
{
    SPPOperator* const entry = m_Selected().entry();
    if (!entry || entry->vParameters[size_t(parameter)] == value)
        return;
    constexpr float visibleStep = 0.0002f; // of a slider
    SPPParameter& stored = entry->vParameters[size_t(parameter)];
    // Must be worked out before the new value is stored, as it compares the two. A slider going
    // from 0.5 to 0.5001 is stored but reported as not changing the picture; a step to 0.501 is
    // reported as changing it if the entry is active. Values of other types count as visible
    // whenever they differ.
    const bool isVisible =
        value.eType != SliderParameter || std::abs(value.pfValues[0] - stored.pfValues[0]) >= visibleStep;
    stored = value;
    emit edited(isVisible && entry->bActive);
}

void EntryEditor::chooseTexture(HDRSlider* slider)
{
    if (!m_pTextureSelector)
        m_pTextureSelector = new CTextureSelector(&m_Group);
    // Getting the old value back means that nothing new was chosen, so no change is reported.
    const int before = slider->value(), chosen = m_pTextureSelector->selectForSlider(slider);
    if (chosen == before)
        return;
    slider->setValueSnapped(chosen);
    emit slider->valueUpdated();
}

// The picker tells each change, as when the user drags a point of it.
void EntryEditor::geometryButtonPressed(GeometryRow::Action action, HDRPositionPicker* picker)
{
    const SPPOperator* const entry = m_Selected().entry();
    if (!entry)
        return;
    logLine("corresponding GeometryPicker found");
    // Edit and Copy return because they change no shape here. Paste and Delete go on to the
    // notification at the end, unless the user declines the question.
    switch (action) {
    case GeometryRow::Edit:
        emit editGeometries(picker, QString(entry->sName));
        return;
    case GeometryRow::Copy:
        // Sized first, because the picker writes straight into the buffer.
        m_GeometryClipboard.resize(MP_MAX_PARAMETERSETS);
        picker->getValues(m_GeometryClipboard.data());
        m_pPage->setPasteEnabled(true);
        return;
    case GeometryRow::Paste:
        if (!passesSafetyQuestion(&m_Group, tr("Geometrien einfügen"),
                                  tr("Sollen alle Geometrien aus dem Zwischenspeicher eingefügt werden?")))
            return;
        picker->setValues(m_GeometryClipboard.data());
        break;
    case GeometryRow::Delete:
        if (!passesSafetyQuestion(&m_Group, tr("Alle Geometrien löschen"),
                                  tr("Sollen alle Geometrien für diesen Effekt entfernt werden?")))
            return;
        picker->refresh();
    }
    picker->notifyValueUpdated();
}

void EntryEditor::play(int parameter)
{
    if (MP_UI_GetCalculating())
        return;
    if (!getProgramState()->m_bPreviewMode) {
        if (!isConfirmed(&m_Group, tr("Titel Echtzeit-Wiedergabe"),
                         tr("Message Echtzeit-Wiedergabe nur im Preview Mode")))
            return;
        if (g_pMainWindow)
            g_pMainWindow->setPreviewMode(true);
    }
    countUse("m_iAnimModeUsed");
    if (g_pMainWindow)
        g_pMainWindow->noteDocumentModified();

    // Remembers chain and row for the whole playback, so that selecting another entry meanwhile
    // doesn't send the values there.
    const EntryPlace place = m_Selected();
    const auto played = [&] {
        // The chain is compared before it is used, as the old pointer may no longer be valid. The
        // entry is looked up on every call instead of being kept.
        return place.chain == m_Selected().chain ? place.entry()
                                                 : nullptr; // null: the chain was taken away meanwhile
    };
    if (!played())
        return;
    const auto store = [&](float value) {
        if (SPPOperator* const entry = played())
            entry->vParameters[size_t(parameter)].pfValues[0] = value;
    };
    const auto calculate = [&] {
        const SPPOperator* const entry = played();
        if (entry && entry->bActive) {
            // Both flags are set before the signal, since its receiver shows the picture before it
            // returns. An inactive entry gets its values stored, but no pictures.
            place.chain->m_bDirty = place.chain->m_bEdited = true;
            emit frameReady();
        }
    };
    const float start = played()->vParameters[size_t(parameter)].pfValues[0];
    if (!playSlider(*m_pPage->slider(parameter), start, store, calculate))
        emit edited(false); // the last picture has been calculated already
}
