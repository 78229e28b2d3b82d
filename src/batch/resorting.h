#pragma once

// Moves photos. Whatever happens, each of them exists once afterwards, and no other file is replaced.

#include <QString>

// Both answer why the file has stayed where it was; nothing when it lies at `to` now, or did so before.
QString moveFile(const QString& from, const QString& to);
QString moveByCopy(const QString& from, const QString& to); // the way to another file system

bool isNameTaken(const QString& path); // also by a link that leads nowhere
