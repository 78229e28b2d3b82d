/*
 * Joins two presets into a new one by way of temporary files. When the window is shown or a list
 * changes, presetSelected runs combine, which writes each chosen chain to its own file, appends
 * that file to a sum and writes the sum to a third file for the result tile. Confirming takes the
 * chain of the result tile, asks for a name and writes it to the user's library. Closing the
 * dialog through done removes the three files.
 */
#include "postprocessing/presets/combine_window.h"

#include "postprocessing/presets/preset_library.h"
#include "postprocessing/presets/preset_tile.h"
#include "postprocessing/presets/presets_dock.h"
#include "ui/kit/dialog_buttons.h"
#include "ui/kit/tool_tip.h"
#include "ui/theme.h"
#include "ui/usage_statistics.h"
#include "ui/user_paths.h"
#include "ui/windows/input_dialog.h"

#include <QComboBox>
#include <QFile>
#include <QGridLayout>
#include <QLabel>
#include <QPushButton>
#include <QShowEvent>
#include <QTabWidget>
#include <QTimer>

// Index 0 has a file of its own and all others share the second, so this serves two ingredients
// and no more.
static QString copyPath(size_t ingredient)
{
    return userDataPath() + (ingredient == 0 ? "_tempA.ini" : "_tempB.ini");
}

// A program that ends with this window open must leave no preset.
static QString sumPath()
{
    return userDataPath() + "_tempSum.ini";
}

// The path stays the same from run to run while the file behind it changes, so the preview has to
// be renewed each time.
static void showInTile(HDRPresetGroupBox& tile, const QString& path, const QString& toolTip)
{
    tile.setPreset(path, {});
    tile.hideAllButtons();
    tile.setToolTip(::toolTip(toolTip));
    tile.clearPreview(); // there may be no picture
    tile.calculatePreview();
}

// --- Building ---

HDRPresetCombineWindow::HDRPresetCombineWindow(QWidget* parent, HDRPresetsDockWidget* presetsDock)
    : HDRInfoDialog(parent), m_pPresetsDock(presetsDock)
{
    setObjectName("preset_combine_window");
    setWindowIcon(themeIcon("PresetCombine"));
    setWindowTitle(tr("Voreinstellungen kombinieren"));
    auto* const rows = new QVBoxLayout;
    rows->setAlignment(Qt::AlignTop | Qt::AlignHCenter);
    m_pMainLayout->addLayout(rows);

    auto* const tabs = new QTabWidget;
    tabs->setObjectName("combine_presets_tab");
    tabs->addTab(buildPage(), tr("Addieren"));
    rows->addWidget(tabs);

    m_pCombineButton = dialogButton(tr("Kombinieren"), tr("Kombinieren ausführen"));
    m_pCombineButton->setDefault(true);
    connect(m_pCombineButton, &QPushButton::clicked, this, &HDRPresetCombineWindow::confirmClicked);
    QPushButton* const cancel = dialogButton(tr("Abbrechen"), tr("Kombinieren abbrechen"));
    connect(cancel, &QPushButton::clicked, this, &QWidget::close);
    rows->addLayout(buttonRow({m_pCombineButton, cancel}));
    createInfoPanel();
}

QWidget* HDRPresetCombineWindow::buildPage()
{
    auto* const page = new QWidget;
    page->setObjectName("combine_addition");
    auto* const grid = new QGridLayout(page);
    grid->setSizeConstraint(QLayout::SetFixedSize);
    grid->setHorizontalSpacing(10);
    const auto makeTile = [page] {
        auto* const tile = new HDRPresetGroupBox(page);
        tile->makeUnselectable();
        tile->hideAllButtons();
        return tile;
    };
    for (size_t i = 0; i < m_Ingredients.size(); ++i) {
        // The pair is stored in m_Ingredients first and then copied, so both names point to the
        // widgets that the member holds.
        const auto [list, tile] = m_Ingredients[i] = {new QComboBox, makeTile()};
        list->setToolTip(::toolTip(i == 0 ? tr("PostProcessing Preset A") : tr("PostProcessing Preset B")));
        list->setMaxVisibleItems(15);
        list->setSizePolicy(QSizePolicy::Ignored, QSizePolicy::Fixed); // as wide as the tile
        // The new index is dropped, because presetSelected works out the sum from both lists
        // again.
        connect(list, &QComboBox::currentIndexChanged, this, &HDRPresetCombineWindow::presetSelected);
        // The ingredients take columns 0 and 2, which leaves column 1 to the plus sign that spans
        // both rows.
        grid->addWidget(list, 0, 2 * int(i));
        grid->addWidget(tile, 1, 2 * int(i));
    }
    auto* const plus = new QLabel;
    plus->setPixmap(themeIcon("PresetCombineAdd").pixmap(32, 32));
    grid->addWidget(plus, 0, 1, 2, 1, Qt::AlignCenter);
    grid->setColumnStretch(1, 1);

    m_pPresetResult = makeTile();
    m_pPresetResult->setPreviewSize({504, 320});
    grid->addWidget(m_pPresetResult, 2, 0, 1, 3, Qt::AlignCenter);
    return page;
}

// --- One run ---

bool HDRPresetCombineWindow::hasPresets() const
{
    // One readable preset is enough, because both lists offer the same presets and may stand at
    // the same one.
    for (int i = 0; i < m_pPresetsDock->presetCount(); ++i)
        if (!m_pPresetsDock->getPreset(i)->m_bInvalid)
            return true;
    return false;
}

void HDRPresetCombineWindow::showEvent(QShowEvent* event)
{
    // Spontaneous events come from the window system, for example when a minimised window returns.
    // Filling the lists again then would lose what the user has chosen.
    if (!event->spontaneous()) {
        showHelp(tr("HDRPresetCombineWindow Addition"));
        listPresets();
        // listPresets keeps the lists silent, so the first sum has to be asked for here.
        presetSelected();
    }
    HDRInfoDialog::showEvent(event);
}

// The first list starts at the preset that the picture has now.
void HDRPresetCombineWindow::listPresets()
{
    for (const Ingredient& ingredient : m_Ingredients) {
        QComboBox& list = *ingredient.list;
        // Filling a list changes its current index, which would otherwise start combine while the
        // second list may still be empty.
        const QSignalBlocker silence(list);
        m_pPresetsDock->listPresetsIn(list);
        // The data of a row is the index of its preset in the dock, which may differ from the row
        // number.
        if (&ingredient == &m_Ingredients[0])
            for (int row = 0; row < list.count(); ++row)
                if (m_pPresetsDock->getPreset(list.itemData(row).toInt())->isSelected())
                    list.setCurrentIndex(row);
    }
}

void HDRPresetCombineWindow::presetSelected()
{
    const bool isCombined = combine();
    m_pCombineButton->setEnabled(isCombined);
    if (isCombined)
        return;
    // The button is disabled by now, so an outdated sum can't be confirmed; its picture goes too.
    m_pPresetResult->clearPreview();
    // showEvent gets here before its base class has run, so the message waits for the event loop.
    // With this window as context it is dropped if the window is destroyed first.
    QTimer::singleShot(0, this, [this] { showPresetNotSaved(this); }); // over this window, once it is there
}

bool HDRPresetCombineWindow::combine()
{
    CPostProcessing sum;
    QStringList names;
    for (size_t i = 0; i < m_Ingredients.size(); ++i) {
        const auto [list, tile] = m_Ingredients[i];
        const CPostProcessing& chain = *m_pPresetsDock->getPreset(list->currentData().toInt())->m_pPostProcessing;
        // The sum is read from the copy just written, so a copy that can't be written or read in
        // full ends the run. The tile of the first ingredient may already be renewed by then.
        if (!chain.writeToFile(copyPath(i), false) || !sum.appendFromFile(copyPath(i)).isComplete())
            return false;
        showInTile(*tile, copyPath(i), i == 0 ? tr("tooltip Preset Groupbox A") : tr("tooltip Preset Groupbox B"));
        names << chain.getDisplayName();
    }
    // "Warm" and "Soft" give "Warm + Soft", which the name dialog later offers as its default.
    sum.setDisplayName(names.join(" + "));
    sum.setCategory(CPostProcessing::userCategory);
    if (!sum.writeToFile(sumPath(), false))
        return false;
    showInTile(*m_pPresetResult, sumPath(), tr("tooltip Preset Groupbox Result"));
    return true;
}

void HDRPresetCombineWindow::confirmClicked()
{
    // Works on its own copy of the chain, so the name and path set below leave the tile as it is.
    CPostProcessing sum = *m_pPresetResult->m_pPostProcessing;
    HDRInputDialog dialog(this, tr("Voreinstellungen kombinieren"), tr("Vergeben sie einen Namen:"),
                          sum.getDisplayName(), tr("OK"), tr("Abbrechen"));
    dialog.setStyleSheet("QPushButton{min-width:50px; min-height: 20px}");
    if (dialog.exec() != QDialog::Accepted)
        return;
    sum.setDisplayName(dialog.textValue());
    sum.setTimeStampNow(); // by which projects tell one preset of the user from another
    // Asked for after the dialog, just before writing, because the path is found free but not
    // reserved.
    sum.setFilePath(newPresetPath());
    // On failure the window stays open with its temporary files, so the user can try again.
    if (!sum.writePreset(false))
        return showPresetNotSaved(this);
    // The temporary files may go now: sum is a local chain and has its own file in the library.
    close();
    countUse("m_iPresetCreated");
    m_pPresetsDock->createNewPresetFromFilePath(sum.getFilePath());
}

void HDRPresetCombineWindow::done(int result)
{
    // Removing a file that was never written merely returns false, so this also serves a run that
    // stopped early.
    for (size_t i = 0; i < m_Ingredients.size(); ++i)
        QFile::remove(copyPath(i));
    QFile::remove(sumPath());
    HDRInfoDialog::done(result);
}
