#pragma once

#include <QString>

class QFileDevice;

// Why the system has refused something, in the program's language: Qt and the system tell it in theirs.
QString shownReason(const QString& systemReason);
QString whyUnwritten(const QFileDevice& file);
