#pragma once

#include <QStringList>

// The program's folders. Both end with "/".
QString userDataPath(); // the user's settings, counters, recovery project and undo points
QString programPath();  // what was installed beside the program: settings/, images/, translations/

void prepareUserData(); // makes the user's folder, or closes the one that is there, to everybody else's eyes

inline constexpr char projectSuffix[] = "lumetraProject";  // of the files in which projects are kept
inline constexpr char dataFolderEnding[] = ".lumetradata"; // of the folder beside it, with the photos
QString
recoveryProject(); // for work that would be lost with the program: a free name, "Recover" or "Recover_2" ...

// False also when its drive doesn't answer. One that may be asleep gets the time that it needs to wake up, while
// windows stay painted, unless the user stops that. For the GUI thread.
bool isFolderThere(const QString& path, bool mayBeAsleep = true);
bool isDriveSilent(const QString& folder, bool mayBeAsleep = true); // whether that is why it isn't there

// The first that is there, else that of the user's pictures, else the home folder. Their drives may be asleep.
QString firstFolder(const QStringList& folders);

// The folder that a file dialog showed last, remembered under the dialog's key; empty when there is none.
QString lastDialogPath(const QString& key);
inline constexpr char commonFolderKey[] = "lastDialogPath"; // of all dialogs that have no key of their own
inline constexpr char photosFolderKey[] = "lastPhotosPath"; // from which photos were chosen
// `cut` drops the last part of the path, for callers that have a file's path.
void setLastDialogPath(const QString& folder, const QString& key, bool cut);

// For a name that has no extension yet: "path.tif", or "path_2.tif" and so on when there is such a file. Names with
// a dot of their own get none from Qt's dialog, which then doesn't ask whether that file may be replaced.
QString freePath(const QString& path, const QString& extension);
