#pragma once

// Traces that the desktop and other programs rely on; each start refreshes them, so the program may be moved.

void registerProjectFileType(); // project files open the program, and the menu has it
void writeFamilyRegistration(); // where programs of the same family find this one
bool writePluginSettings();     // where the export plug-in finds it. False: the folder of settings takes none
