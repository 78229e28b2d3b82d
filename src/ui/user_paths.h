#pragma once

#include <QString>

// The program's folders. Both end with "/".
QString userDataPath(); // the user's settings, counters and recovery project
QString programPath();  // what was installed beside the program: settings/, images/, translations/

inline constexpr char projectSuffix[] = "lumetraProject"; // of the files in which projects are kept
QString recoveryProject(); // is saved when an error ends the program, and offered at the next start

// The folder that a file dialog showed last, remembered under the dialog's key; empty when there is none.
QString lastDialogPath(const QString& key);
// `cut` drops the last part of the path, for callers that have a file's path.
void setLastDialogPath(const QString& folder, const QString& key, bool cut);
