#pragma once

#include <QByteArray>
#include <QString>

// The colour profile in a PNG, which the image-file library passes over. Without it, the colours of a result would
// be shown as if they were sRGB. Empty: there is none.
QByteArray profileOfPng(const QString& path);
