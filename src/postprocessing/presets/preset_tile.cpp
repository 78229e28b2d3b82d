/*
 * Builds a tile from a preview label and a column of buttons, and does what concerns its preset
 * alone: reading, saving, renaming and resetting the chain. Applying, copying and deleting concern
 * the whole list, so for these the tile asks the user where needed and then emits a signal. The
 * widgets hold the state: the label knows whether the tile is selected, the favourite button
 * whether it is a favourite, and the reset button whether the chain differs from its file.
 */
#include "postprocessing/presets/preset_tile.h"

#include "core/log.h"
#include "model/series/exposure_series.h"
#include "postprocessing/chain/finishing_settings.h"
#include "postprocessing/presets/preset_library.h"
#include "postprocessing/presets/small_stack.h"
#include "ui/kit/icon_button.h"
#include "ui/kit/thumbnail_label.h"
#include "ui/kit/tool_tip.h"
#include "ui/main_window_interface.h"
#include "ui/theme.h"
#include "ui/usage_statistics.h"
#include "ui/windows/input_dialog.h"
#include "ui/windows/message_box.h"

#include <QHBoxLayout>
#include <QPushButton>

constexpr char dialogStyle[] = "QPushButton{min-width:80px; min-height: 25px}";

void showPresetFailure(QWidget* parent, const QString& text)
{
    showWarning(parent, HDRPresetGroupBox::tr("Voreinstellungen"), text);
}

void showPresetNotSaved(QWidget* parent)
{
    showPresetFailure(parent, HDRPresetGroupBox::tr("Die Voreinstellung konnte nicht gespeichert werden."));
}

HDRPresetGroupBox::HDRPresetGroupBox(QWidget* parent) : QGroupBox(parent), m_pPreview(new HDRExposureLabel)
{
    auto* const row = new QHBoxLayout(this);
    // The tile takes its size from its contents, so it follows when the preview gets another size
    // or buttons are hidden.
    row->setSizeConstraint(QLayout::SetFixedSize);
    row->setContentsMargins(5, 5, 5, 5);
    row->setSpacing(5);
    m_pPreview->setFixedSize(210, 160);
    m_pPreview->m_bStayOnReclick = true;
    m_pPreview->m_iFrameWidth = 3;
    m_pPreview->setFrameWidth(false);
    connect(m_pPreview, &HDRExposureLabel::clicked, this, [this] { emit labelClicked(this); });
    row->addWidget(m_pPreview);

    auto* const column = new QVBoxLayout;
    column->setAlignment(Qt::AlignTop);
    column->setSpacing(3);
    row->addLayout(column);
    m_pFavourite =
        addButton(column, "PresetFavouriteUnselected", tr("Favourit"), &HDRPresetGroupBox::favouriteClicked);
    m_pFavourite->setCheckable(true);
    column->addSpacing(8);
    addButton(column, "PresetCopy", tr("Duplizieren"), &HDRPresetGroupBox::copyClicked);
    // No slot here: reloadClicked takes two arguments, which the lambda below supplies.
    m_pReset = addButton(column, "PresetToDefault", tr("Zurücksetzen"), nullptr);
    connect(m_pReset, &QPushButton::clicked, this, [this] { reloadClicked(true, true); });
    m_pSave = addButton(column, "PresetSave", tr("Einstellungen speichern"), &HDRPresetGroupBox::saveClicked);
    m_pRename = addButton(column, "PresetEdit", tr("Umbenennen"), &HDRPresetGroupBox::renameClicked);
    m_pDelete = addButton(column, "PresetDelete", tr("Löschen"), &HDRPresetGroupBox::deleteClicked);
    // Comes last, because it reaches only the buttons that exist by now.
    setTabStop(false);
}

QPushButton* HDRPresetGroupBox::addButton(QVBoxLayout* column, const char* icon, const QString& toolTip,
                                          void (HDRPresetGroupBox::*slot)())
{
    auto* const button = tinyIconButton(icon, toolTip);
    if (slot)
        connect(button, &QPushButton::clicked, this, slot);
    column->addWidget(button);
    return button;
}

void HDRPresetGroupBox::setPreset(const QString& path, const FavouritePresets& favourites)
{
    // Presets that aren't the user's own don't offer saving, renaming or deleting. Copying stays
    // possible, and the copy is a preset of the user.
    m_bUserPreset = isUserPreset(path);
    for (QPushButton* const button : {m_pSave, m_pRename, m_pDelete})
        button->setVisible(m_bUserPreset);
    setChanged(false);

    m_pPostProcessing->setFilePath(path);
    const PresetReading reading = m_pPostProcessing->readPreset();
    // A preset that is read only in part is invalid too, but the log mentions just those that
    // can't be read at all.
    m_bInvalid = !reading.isComplete();
    if (!reading.readable)
        logLine("Damaged preset: %s", qPrintable(path));
    showFavourite(favourites.contains(path));
    updateTitle();
}

// Returns before it touches m_bInvalid or the changed state if the file can't be read, so unsaved
// changes still count as such.
bool HDRPresetGroupBox::reload()
{
    const PresetReading reading = m_pPostProcessing->readPreset();
    if (!reading.readable)
        return false;
    m_bInvalid = !reading.isComplete();
    setChanged(false);
    return true;
}

void HDRPresetGroupBox::updateTitle()
{
    const QString name = m_pPostProcessing->getFullDisplayName();
    // Shortened first and doubled afterwards: a group box takes a single & as the mark of a
    // shortcut key, and the second one isn't drawn, so it must not count for the width or be cut
    // off from its partner. "Black & White" becomes "Black && White" and is shown with one.
    setTitle(fontMetrics().elidedText(name, Qt::ElideRight, m_pPreview->width() + 4).replace('&', "&&"));
    // The tool tip is rich text, so the name is escaped. It and the accessible name carry the full
    // name, however short the title is.
    setToolTip(::toolTip(name.toHtmlEscaped(), tr("tooltip Preset Groupbox")));
    m_pPreview->setAccessibleName(name);
}

void HDRPresetGroupBox::changeEvent(QEvent* event)
{
    QGroupBox::changeEvent(event);
    // The shortened title was measured in the old font.
    if (event->type() == QEvent::FontChange)
        updateTitle();
}

// --- Preview and state ---

void HDRPresetGroupBox::calculatePreview()
{
    // The stack is requested in the size of the label, so setPreviewSize has to come before this.
    const PictureView stack = smallStack(m_pPreview->size());
    const QPixmap picture = m_pPostProcessing->preview(stack, g_pExposureSeries, finishingSettings());
    // Without a result the label keeps the picture it had.
    if (!picture.isNull())
        m_pPreview->setPixmap(picture);
}

void HDRPresetGroupBox::clearPreview()
{
    m_pPreview->clear();
}

void HDRPresetGroupBox::setPreviewSize(QSize size)
{
    m_pPreview->setFixedSize(size);
}

void HDRPresetGroupBox::makeUnselectable()
{
    m_pPreview->m_bFrameEnabled = false;
}

// Call it after setPreset, which sets the visibility of the save, rename and delete buttons anew.
void HDRPresetGroupBox::hideAllButtons()
{
    for (QPushButton* const button : findChildren<QPushButton*>())
        button->hide();
    m_pPreview->applyFrameStyle(false);
}

// Covers the label and every button, hidden ones too, so a button that becomes visible later
// already has the right policy.
void HDRPresetGroupBox::setTabStop(bool isStop)
{
    const Qt::FocusPolicy policy = isStop ? Qt::TabFocus : Qt::NoFocus;
    m_pPreview->setFocusPolicy(policy);
    for (QPushButton* const button : findChildren<QPushButton*>())
        button->setFocusPolicy(policy);
}

void HDRPresetGroupBox::takeKeyboard()
{
    m_pPreview->setFocus(Qt::TabFocusReason);
}

void HDRPresetGroupBox::setSelected(bool selected)
{
    m_pPreview->setFrameWidth(selected);
    m_pPreview->setAccessibleDescription(selected ? tr("Ausgewählt") : QString());
}

bool HDRPresetGroupBox::isSelected() const
{
    return m_pPreview->m_bSelected;
}

void HDRPresetGroupBox::setChanged(bool changed)
{
    // The enabled state of the reset button is the only record of whether there are unsaved
    // changes; isChanged reads it back. Don't disable this button for another reason.
    m_pReset->setEnabled(changed);
    m_pSave->setEnabled(changed);
}

bool HDRPresetGroupBox::isChanged() const
{
    // Asks for the state relative to the tile. A plain isEnabled would also be false while the
    // tile or the window around it is disabled, and changes would seem to be gone.
    return m_pReset->isEnabledTo(this);
}

bool HDRPresetGroupBox::isFavourite() const
{
    return m_pFavourite->isChecked();
}

void HDRPresetGroupBox::showFavourite(bool favourite)
{
    m_pFavourite->setChecked(favourite);
    m_pFavourite->setIcon(themeIcon(favourite ? "PresetFavourite" : "PresetFavouriteUnselected"));
}

// --- What the buttons do ---

bool HDRPresetGroupBox::isSure(const QString& title, const QString& question)
{
    // Without a main window, or with the questions switched off in it, the answer counts as yes.
    if (!g_pMainWindow || !g_pMainWindow->asksSafetyQuestions())
        return true;
    HDRMessageBox box(this, QMessageBox::Question, title, question.arg(m_pPostProcessing->getDisplayName()),
                      tr("Ja"), tr("Nein"));
    // The name comes from the user. As plain text, a name such as "<b>Sky</b>" appears as it was
    // typed.
    box.setTextFormat(Qt::PlainText);
    box.setStyleSheet(dialogStyle);
    box.exec();
    return box.isYesClicked();
}

void HDRPresetGroupBox::favouriteClicked()
{
    // The button is checkable and has already switched when the click arrives, so this is the new
    // state, not the old one.
    const bool favourite = m_pFavourite->isChecked();
    const bool stored = FavouritePresets().set(m_pPostProcessing->getFilePath(), favourite);
    // If storing fails, the button goes back to the state before the click, and no signal is sent.
    showFavourite(stored ? favourite : !favourite);
    if (stored)
        emit favouritePresetClicked(this);
    else
        showPresetFailure(this, tr("Die Favoriten konnten nicht gespeichert werden."));
}

void HDRPresetGroupBox::copyClicked()
{
    HDRInputDialog dialog(this, tr("Voreinstellung kopieren"), tr("Vergeben sie einen Namen:"),
                          m_pPostProcessing->getDisplayName() + " (" + tr("Kopie") + ")", tr("OK"),
                          tr("Abbrechen"));
    dialog.setStyleSheet(dialogStyle);
    if (dialog.exec() == QDialog::Accepted)
        emit copyPresetClicked(this, dialog.textValue());
}

void HDRPresetGroupBox::reloadClicked(bool force, bool ask)
{
    if (ask && !isSure(tr("Voreinstellung zurücksetzen"),
                       tr("Soll die Voreinstellung \"%1\" wirklich zurückgesetzt werden?")))
        return;
    if (!reload())
        return showPresetFailure(this, tr("Die Voreinstellung konnte nicht gelesen werden."));
    // Set before the signal, because the dock applies the preset while the signal is being
    // emitted.
    m_pPostProcessing->m_bForceUpdate = force;
    emit labelClicked(this);
}

void HDRPresetGroupBox::saveClicked()
{
    if (m_pPostProcessing->writePreset(false))
        setChanged(false);
    else
        showPresetNotSaved(this);
}

void HDRPresetGroupBox::renameClicked()
{
    HDRInputDialog dialog(this, tr("Voreinstellung umbenennen"), tr("Vergeben sie einen neuen Namen:"),
                          m_pPostProcessing->getDisplayName(), tr("OK"), tr("Abbrechen"));
    dialog.setStyleSheet(dialogStyle);
    if (dialog.exec() != QDialog::Accepted)
        return;
    // The new name is tried on a copy, so that a failed write leaves the chain in memory with its
    // old name.
    CPostProcessing renamed = *m_pPostProcessing;
    renamed.setDisplayName(dialog.textValue());
    if (!renamed.writePreset(false))
        return showPresetNotSaved(this);
    countUse("m_iPresetRenamed");
    *m_pPostProcessing = renamed;
    // The copy was assigned into the existing chain, so pointers to that chain stay valid. Writing
    // it has also saved all other changes, which is why the tile counts as unchanged now.
    updateTitle();
    setChanged(false);
    if (isSelected())
        emit labelClicked(this); // whoever shows the applied preset shows its name too
}

void HDRPresetGroupBox::deleteClicked()
{
    if (isSure(tr("Voreinstellung löschen"), tr("Soll die Voreinstellung \"%1\" wirklich gelöscht werden?")))
        emit deletePresetClicked(this);
}
