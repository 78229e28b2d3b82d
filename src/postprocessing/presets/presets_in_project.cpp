// A project keeps the chain that was applied and all that were changed without being saved, as preset files in its
// folder. Presets may have come, gone or changed places when it is opened again, here or on another computer.

#include "core/progress.h"
#include "model/photo/exposure.h"
#include "model/progress_phases.h"
#include "postprocessing/presets/preset_tile.h"
#include "postprocessing/presets/presets_dock.h"

#include <algorithm>
#include <QDir>
#include <QPushButton>
#include <QScrollArea>
#include <QScrollBar>
#include <QSettings>

namespace {

constexpr char placeKey[] = "PresetsDock/Selected"; // in the list; only older projects rely on it
constexpr char fileKey[] = "PresetsDock/SelectedFile";
constexpr char timeStampKey[] = "PresetsDock/SelectedTimeStamp";
constexpr char verticalKey[] = "PresetsDock/ScrollVerPos";
constexpr char horizontalKey[] = "PresetsDock/ScrollHorPos";

constexpr char sizesGroup[] = "PresetSizes/"; // in bytes, by their names: a file that was cut still reads well

QString filterKey(size_t i)
{
    return QStringLiteral("Filter/Button%1").arg(i);
}

QString fileNameOf(const HDRPresetGroupBox* tile)
{
    return fileNameOfPath(tile->m_pPostProcessing->getFilePath());
}

} // namespace

bool HDRPresetsDockWidget::saveToProject(QSettings* settings, const QString& dataFolder)
{
    int place = -1;
    for (int i = 0; i < int(m_Tiles.size()); ++i)
        if (m_Tiles[size_t(i)]->isSelected())
            place = i;
    const HDRPresetGroupBox* const applied = place < 0 ? nullptr : getPreset(place);
    settings->setValue(placeKey, place);
    settings->setValue(fileKey, applied ? fileNameOf(applied) : QString());
    settings->setValue(timeStampKey, applied ? applied->m_pPostProcessing->m_iTimeStamp : 0);
    settings->setValue(verticalKey, m_pTileArea->verticalScrollBar()->value());
    settings->setValue(horizontalKey, m_pTileArea->horizontalScrollBar()->value());
    for (size_t i = 0; i < m_Filters.size(); ++i)
        settings->setValue(filterKey(i), m_Filters[i].button->isChecked());

    const QDir folder(dataFolder);
    folder.mkpath(".");
    QStringList formers = folder.entryList({"lumetrapp_*.ini"}, QDir::Files);
    for (const HDRPresetGroupBox* const tile : m_Tiles) // those of add-ons may have any name
        formers << fileNameOf(tile);
    for (const QString& former : formers)
        QFile::remove(folder.filePath(former));
    bool written = true;
    for (const HDRPresetGroupBox* const tile : m_Tiles)
        if (tile == applied || tile->isChanged()) {
            const QString path = folder.filePath(fileNameOf(tile));
            written &= tile->m_pPostProcessing->writeToFile(path, false);
            settings->setValue(sizesGroup + fileNameOf(tile), QFileInfo(path).size());
        }
    if (!written)
        progressText(PhaseSaveProject, tr("Die Voreinstellungen des Projekts konnten nicht gespeichert werden."),
                     ProgressError);
    return written;
}

bool HDRPresetsDockWidget::loadFromProject(QSettings* settings, const QString& dataFolder)
{
    const QString appliedFile = settings->value(fileKey).toString();
    HDRPresetGroupBox* applied = nullptr;
    if (settings->contains(fileKey))
        applied = findPreset(appliedFile, settings->value(timeStampKey).toInt());
    else if (const int place = settings->value(placeKey, 0).toInt(); place >= 0 && place < int(m_Tiles.size()))
        applied = getPreset(place);

    const QDir folder(dataFolder);
    settings->beginGroup(sizesGroup);
    QStringList names = settings->childKeys() + folder.entryList({"*.ini"}, QDir::Files);
    settings->endGroup();
    names.sort();
    names.removeDuplicates();
    for (const QString& name : names) {
        CPostProcessing stored;
        stored.setFilePath(folder.filePath(name));
        const PresetReading reading = stored.readPreset();
        if (!reading.readable ||
            QFileInfo(stored.getFilePath()).size() < settings->value(sizesGroup + name).toLongLong()) {
            progressText(PhaseLoadProject, tr("Eine Datei des Projekts fehlt oder ist beschädigt: %1").arg(name),
                         ProgressError);
            continue;
        }
        HDRPresetGroupBox* tile = findPreset(name, stored.m_iTimeStamp);
        if (!tile && name == appliedFile)
            tile = applied = importStored(stored);
        if (!tile)
            continue;
        CPostProcessing own = *tile->m_pPostProcessing;
        own.readPreset();
        tile->setChanged(own.m_vOperators != stored.m_vOperators);
        tile->m_pPostProcessing->m_vOperators = std::move(stored.m_vOperators);
        for (const QString& effect : reading.missingEffects)
            progressText(PhaseLoadProject, tr("Das Projekt verwendet einen unbekannten Effekt: %1").arg(effect),
                         ProgressError); // a mere warning would be gone before anybody has read it
    }
    if (!applied && !appliedFile.isEmpty())
        progressText(PhaseLoadProject, tr("Die Voreinstellung des Projekts fehlt: %1").arg(appliedFile),
                     ProgressWarning);
    select(applied);
    m_PendingScroll = {settings->value(horizontalKey, 0).toInt(), settings->value(verticalKey, 0).toInt()};

    updateFilters();
    std::vector<int> checked;
    for (size_t i = 0; i < m_Filters.size(); ++i)
        if (settings->value(filterKey(i)).toBool())
            checked.push_back(int(i));
    m_iFilter = checked.size() == 1 && m_Filters[size_t(checked[0])].button->isEnabled() ? checked[0] : AllPresets;
    if (m_iFilter == Favourites && applied && !applied->isFavourite())
        m_iFilter = AllPresets;
    m_Filters[size_t(m_iFilter)].button->setChecked(true);
    setAllVisibleStates();
    return true;
}

// The program's presets are known by their file names. The user's have other numbers on each computer, but keep the
// time when they were made; those of the same second are told apart by their names.
HDRPresetGroupBox* HDRPresetsDockWidget::findPreset(const QString& fileName, int timeStamp) const
{
    const bool isUsers = isUserPreset(fileName);
    HDRPresetGroupBox* found = nullptr;
    for (HDRPresetGroupBox* const tile : m_Tiles) {
        if (tile->m_bUserPreset != isUsers || (isUsers && tile->m_pPostProcessing->m_iTimeStamp != timeStamp))
            continue;
        if (fileNameOf(tile) == fileName)
            return tile;
        if (isUsers && !found)
            found = tile;
    }
    return found;
}

// For a chain without its preset: the one that an earlier opening has made of it, or a new one.
HDRPresetGroupBox* HDRPresetsDockWidget::importStored(const CPostProcessing& chain)
{
    const PresetIdentity identity = presetIdentity(chain.getFilePath());
    const auto present = std::ranges::find_if(m_Tiles, [&](const HDRPresetGroupBox* tile) {
        return presetIdentity(tile->m_pPostProcessing->getFilePath()) == identity;
    });
    if (present != m_Tiles.end())
        return *present;
    const QString path = newPresetPath();
    if (!chain.writeToFile(path, false))
        return nullptr;
    HDRPresetGroupBox* const tile = addPreset(path);
    updateSearchTagList();
    return tile;
}

void HDRPresetsDockWidget::reloadAllPresets()
{
    QStringList unreadable;
    for (HDRPresetGroupBox* const tile : m_Tiles) {
        const PresetReading reading = tile->m_pPostProcessing->readPreset();
        if (reading.readable) {
            tile->m_bInvalid = !reading.isComplete();
            tile->setChanged(false);
        } else if (tile->isChanged())
            unreadable << tile->m_pPostProcessing->getFullDisplayName();
    }
    if (!unreadable.isEmpty())
        showPresetFailure(this,
                          tr("Die Voreinstellung konnte nicht gelesen werden.") + "\n\n" + unreadable.join('\n'));
}
