/*
 * Writes a project's applied and changed chains as files into its folder, and lays them over the
 * preset list when the project is opened. savePresets() removes the former files, writes the
 * chains anew and notes in the settings which one was applied and how large each file became.
 * loadPresets() goes through the names from the settings and the folder, looks for a tile for each
 * with findPreset() and hands it the stored operators. Only the applied chain gets a new tile if
 * none fits.
 */
#include "postprocessing/presets/presets_in_project.h"

#include "core/progress.h"
#include "model/photo/exposure.h"
#include "model/progress_phases.h"
#include "postprocessing/chain/operator_catalogue.h"
#include "postprocessing/presets/preset_list.h"
#include "postprocessing/presets/preset_tile.h"

#include <algorithm>
#include <QCoreApplication>
#include <QDir>
#include <QScrollBar>
#include <QSettings>

namespace {

constexpr char placeKey[] = "PresetsDock/Selected"; // in the list; only older projects rely on it
constexpr char fileKey[] = "PresetsDock/SelectedFile";
constexpr char timeStampKey[] = "PresetsDock/SelectedTimeStamp";
constexpr char verticalKey[] = "PresetsDock/ScrollVerPos";
constexpr char horizontalKey[] = "PresetsDock/ScrollHorPos";

constexpr char sizesGroup[] = "PresetSizes/"; // in bytes, by their names: a file that was cut still reads well

QString tr(const char* text)
{
    return QCoreApplication::translate("HDRPresetsDockWidget", text);
}

QString fileNameOf(const HDRPresetGroupBox* tile)
{
    return fileNameOfPath(tile->m_pPostProcessing->getFilePath());
}

// The program's presets are known by their file names. The user's have other numbers on each computer, but keep the
// time when they were made; those of the same second are told apart by their names.
HDRPresetGroupBox* findPreset(const PresetList& list, const QString& fileName, int timeStamp)
{
    const bool isUsers = isUserPreset(fileName);
    HDRPresetGroupBox* found = nullptr;
    for (HDRPresetGroupBox* const tile : list.tiles()) {
        if (tile->m_bUserPreset != isUsers || (isUsers && tile->m_pPostProcessing->m_iTimeStamp != timeStamp))
            continue;
        if (fileNameOf(tile) == fileName)
            return tile;
        // Remembered but not returned yet, since a later tile may match the name as well. If two
        // tiles have the wanted time, the one with the stored name wins wherever it stands;
        // without such a name the first of them is taken.
        if (isUsers && !found)
            found = tile;
    }
    return found;
}

// For a chain without its preset: the one that an earlier opening has made of it, or a new one.
HDRPresetGroupBox* importStored(PresetList& list, const CPostProcessing& chain)
{
    const PresetIdentity identity = presetIdentity(chain.getFilePath());
    const auto present = std::ranges::find_if(list.tiles(), [&](const HDRPresetGroupBox* tile) {
        return presetIdentity(tile->m_pPostProcessing->getFilePath()) == identity;
    });
    if (present != list.tiles().end())
        return *present;
    const QString path = newPresetPath();
    // Null if the file can't be written. loadPresets() then skips the chain and warns that the
    // applied preset is missing.
    return chain.writeToFile(path, false) ? list.addPreset(path) : nullptr;
}

// The files that the project has, and those that it should have.
QStringList storedNames(QSettings* settings, const QDir& folder)
{
    // Names with a noted size stay in the list even if their files are gone, so that loadPresets()
    // can report them. The group has to be closed again, or later keys would be looked up inside
    // it.
    settings->beginGroup(sizesGroup);
    QStringList names = settings->childKeys() + folder.entryList({"*.ini"}, QDir::Files);
    settings->endGroup();
    names.sort();
    names.removeDuplicates();
    return names;
}

void takeOperators(HDRPresetGroupBox& tile, const CPostProcessing& stored)
{
    // A copy is read again from the preset's own file, so the tile counts as changed only if the
    // project's operators differ from the saved ones. Only the operators are taken over; path and
    // time stamp of the tile stay.
    CPostProcessing own = *tile.m_pPostProcessing;
    own.readPreset();
    tile.setChanged(own.m_vOperators != stored.m_vOperators);
    tile.m_pPostProcessing->m_vOperators = stored.m_vOperators;
}

} // namespace

bool savePresets(const PresetList& list, QSettings* settings, const QString& dataFolder)
{
    const std::vector<HDRPresetGroupBox*>& tiles = list.tiles();
    const HDRPresetGroupBox* const applied = list.selected();
    settings->setValue(placeKey, applied ? int(std::ranges::find(tiles, applied) - tiles.begin()) : -1);
    settings->setValue(fileKey, applied ? fileNameOf(applied) : QString());
    settings->setValue(timeStampKey, applied ? applied->m_pPostProcessing->m_iTimeStamp : 0);
    settings->setValue(verticalKey, list.verticalScrollBar()->value());
    settings->setValue(horizontalKey, list.horizontalScrollBar()->value());

    const QDir folder(dataFolder);
    folder.mkpath(".");
    QStringList formers = folder.entryList({"lumetrapp_*.ini"}, QDir::Files);
    for (const HDRPresetGroupBox* const tile : tiles) // those of add-ons may have any name
        formers << fileNameOf(tile);
    // This has to come before the writing, as the list holds the names that are about to be
    // written too. A file left from an earlier save would be loaded again, even if its preset is
    // no longer changed.
    for (const QString& former : formers)
        QFile::remove(folder.filePath(former));
    bool written = true;
    for (const HDRPresetGroupBox* const tile : tiles)
        if (tile == applied || tile->isChanged()) {
            const QString path = folder.filePath(fileNameOf(tile));
            // The call stands on the right of &=, so the other chains are still written after one
            // has failed.
            written &= tile->m_pPostProcessing->writeToFile(path, false);
            settings->setValue(sizesGroup + fileNameOf(tile), QFileInfo(path).size());
        }
    if (!written)
        progressText(PhaseSaveProject, tr("Die Voreinstellungen des Projekts konnten nicht gespeichert werden."),
                     ProgressError);
    return written;
}

void loadPresets(PresetList& list, QSettings* settings, const QString& dataFolder)
{
    const QString appliedFile = settings->value(fileKey).toString();
    HDRPresetGroupBox* applied = nullptr;
    // An empty name under this key means that nothing was applied, so its presence decides and not
    // its value. Without the key the place counts: -1 selects nothing, and a missing place the
    // first tile.
    if (settings->contains(fileKey))
        applied = findPreset(list, appliedFile, settings->value(timeStampKey).toInt());
    else if (const int place = settings->value(placeKey, 0).toInt(); place >= 0 && place < int(list.tiles().size()))
        applied = list.tiles()[size_t(place)];

    const QDir folder(dataFolder);
    for (const QString& name : storedNames(settings, folder)) {
        CPostProcessing stored;
        stored.setFilePath(folder.filePath(name));
        const PresetReading reading = stored.readPreset();
        // With 1200 bytes noted, a file cut to 900 is refused even if it can be read. Without a
        // noted size the limit is 0, which refuses no file.
        if (!reading.readable ||
            QFileInfo(stored.getFilePath()).size() < settings->value(sizesGroup + name).toLongLong()) {
            progressText(PhaseLoadProject, tr("Eine Datei des Projekts fehlt oder ist beschädigt: %1").arg(name),
                         ProgressError);
            continue;
        }
        HDRPresetGroupBox* tile = findPreset(list, name, stored.m_iTimeStamp);
        // Only the applied chain is imported. A changed one whose preset is gone has no tile and
        // is skipped below.
        if (!tile && name == appliedFile)
            tile = applied = importStored(list, stored);
        if (!tile)
            continue;
        takeOperators(*tile, stored);
        for (const QString& effect : reading.missingEffects)
            progressText(PhaseLoadProject,
                         tr("Das Projekt verwendet einen unbekannten Effekt: %1")
                             .arg(OperatorCatalogue::nameOfMissing(effect)),
                         ProgressError); // a mere warning would be gone before anybody has read it
    }
    if (!applied && !appliedFile.isEmpty())
        progressText(PhaseLoadProject, tr("Die Voreinstellung des Projekts fehlt: %1").arg(appliedFile),
                     ProgressWarning);
    // Selected only after the loop, when the tile has the project's operators and an imported one
    // exists.
    list.select(applied);
    list.setPendingScroll({settings->value(horizontalKey, 0).toInt(), settings->value(verticalKey, 0).toInt()});
}
