#pragma once

#include <QString>

// From now on a crash tells where it has happened, on the standard error and in a file. `c++filt` makes the names
// readable, and `addr2line -fCe lumetra OFFSET` finds those that are missing.
void reportCrashes(const QString& path);
