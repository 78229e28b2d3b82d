#pragma once

// Presets from and for other people: files outside the library.

#include <QStringList>

class CPostProcessing;
class QWidget;

struct PresetImport
{
    QStringList copies; // the new files of the library
    QString report;     // what became of each file, as HTML
};
QStringList choosePresetFiles(QWidget* parent); // none: cancelled
PresetImport importPresetFiles(const QStringList& paths);

void exportPreset(QWidget* parent, const CPostProcessing& chain); // asks where to
