#pragma once

#include <QString>

class QFileDevice;

// Why the system has refused something, in the program's language: Qt and the system tell it in theirs.
QString shownReason(const QString& systemReason);
QString whyUnwritten(const QFileDevice& file);
QString whyUnwritable(const QString& folder); // tries it with a small file; empty when that one is written
