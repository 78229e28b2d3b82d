/*
 * Shows a row for each assistant that is at work, with a button that leads to it and one that
 * switches it off, or a single line when none is. The rows are built once, and updateInfoArea()
 * shows or hides them by the finishing settings. The group changes no settings itself: it emits
 * clearClicked, lets the receiver act and reads the settings again. The constructor does not call
 * updateInfoArea(), so the owner must do so before the rows tell the truth.
 */
#include "postprocessing/assistants/info_assistant.h"

#include "postprocessing/assistants/group_controls.h"
#include "postprocessing/chain/finishing_settings.h"

InfoAssistant::InfoAssistant() : DockGroup(Expert)
{
    QVBoxLayout* const box = addGroupBox(*this, tr("Informations-Assistent"), tr("tooltip Informations-Assistent"));
    box->setContentsMargins(6, 6, 6, 6);
    box->setSpacing(4);

    // In the order of Function, since the index of a row is sent as the function and picks its
    // state.
    const struct
    {
        QString icon, text, tip, clearTip, clearIcon = "InfoArea_Default";
    } rows[FunctionCount] = {
        {"InfoArea_Farbfilter", tr("Farbfilter aktiv"), tr("tooltip InfoArea ColorFilter Button"),
         tr("tooltip InfoArea ColorFilter Clear Button")},
        {"InfoArea_Fotofilm", tr("Fotofilm aktiv"), tr("tooltip InfoArea FilmType Button"),
         tr("tooltip InfoArea FilmType Clear Button")},
        {"InfoArea_Optimizer", tr("Optimierungs-Assistent aktiv"), tr("tooltip InfoArea Optimizer Button"),
         tr("tooltip InfoArea Optimizer Clear Button"), "InfoArea_Clear"},
        {"InfoArea_HSLBlend", tr("X Color aktiv"), tr("tooltip InfoArea HSLBlend Button"),
         tr("tooltip InfoArea HSLBlend Clear Button")},
        {"InfoArea_Farbtonung", tr("Farbtonung aktiv"), tr("tooltip InfoArea ColorTone Button"),
         tr("tooltip InfoArea ColorTone Clear Button")},
    };
    for (size_t i = 0; i < FunctionCount; ++i) {
        QHBoxLayout* const row = addFullRow(box);
        QPushButton* const show = addIconButton(row, rows[i].icon, rows[i].tip, {20, 20});
        QLabel* const label = addLabel(row, rows[i].text);
        QPushButton* const clear = addIconButton(row, rows[i].clearIcon, rows[i].clearTip, {20, 20});
        // Four of the clear buttons share an icon and would otherwise share its name too.
        clear->setObjectName(rows[i].icon + "_Clear");
        show->setFlat(true);
        clear->setFlat(true);
        connect(show, &QPushButton::clicked, this, &InfoAssistant::finishModeWanted);
        // The receiver must have changed the settings when the signal returns; with a queued
        // connection the update would still see the old state and leave the row visible.
        connect(clear, &QPushButton::clicked, this, [this, i] {
            emit clearClicked(Function(i));
            updateInfoArea();
        });
        m_Rows[i] = {show, label, clear};
    }
    m_pIdleLabel = addLabel(box, tr("keine Sonderfunktionen aktiv"));
}

// Call it after each change of film, optimizers or toning, as nothing here listens for one.
void InfoAssistant::updateInfoArea()
{
    const FinishingSettings settings = finishingSettings();
    std::array<bool, FunctionCount> isActive{}; // colour filter and blend change no picture
    isActive[Film] = settings.filmType != 0;
    isActive[Optimizers] = settings.optimizes();
    isActive[Toning] = settings.toneType != 0;
    for (size_t i = 0; i < FunctionCount; ++i)
        for (QWidget* const widget : m_Rows[i])
            widget->setVisible(isActive[i]);
    // Compares with an array of false only, so the line appears just when no row does.
    m_pIdleLabel->setVisible(isActive == decltype(isActive){});
}
