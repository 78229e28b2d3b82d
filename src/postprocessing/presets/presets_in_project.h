#pragma once

// A project keeps the chain that was applied and all that were changed without being saved, as preset files in its
// folder. Presets may have come, gone or changed places when it is opened again, here or on another computer.

class PresetList;
class QSettings;
class QString;

// Both report what went wrong as progress texts.
bool savePresets(const PresetList& list, QSettings* settings, const QString& dataFolder);
void loadPresets(PresetList& list, QSettings* settings, const QString& dataFolder); // may add the applied one
