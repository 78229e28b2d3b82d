#pragma once

// The presets on disk. Those of the program lie beside it and are never changed. The user's own lie in the user's
// folder as "lumetrapp_vu_000000.ini" and so on.

#include <QStringList>
#include <vector>

QStringList presetPaths(); // of all presets, in the order in which they are shown
bool isUserPreset(const QString& path);
QString newPresetPath();                // for the next one of the user's own; there is no such file yet
bool removePreset(const QString& path); // false: it is still there

// What tells whether two files hold the same preset, changed or not.
struct PresetIdentity
{
    QString timeStamp, name, category;
    bool operator==(const PresetIdentity&) const = default;
};
PresetIdentity presetIdentity(const QString& path);
std::vector<PresetIdentity> presetIdentities(); // of the program's and the user's presets

enum PresetCheck {
    PresetImportable,
    PresetWithoutTimeStamp, // these three are faulty
    PresetWithoutName,
    PresetWithoutCategory,
    PresetIncompatible, // from a newer program, or with an effect that this one doesn't have
    PresetPresent,
    PresetOfAddon
};
PresetCheck checkPresetFile(const QString& path, const std::vector<PresetIdentity>& present);
QString importPreset(const QString& path); // the path of the user's copy; empty when there is none

// The paths of the presets that the user has marked, one a line in "favourites.ini".
class FavouritePresets
{
public:
    FavouritePresets(); // reads them
    bool contains(const QString& path) const;
    bool set(const QString& path, bool favourite); // stores them; false: they are as they were

private:
    QStringList m_Paths;
};
