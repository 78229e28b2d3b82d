#pragma once

#include "postprocessing/dock/dock_group.h"

#include <map>

class QPushButton;

// The way back to the editor that has handed the photos over.
class ExportButtons : public DockGroup
{
    Q_OBJECT

public:
    ExportButtons();

    void setExportTargets(const QString& editor); // shows its button, if it has one

signals:
    void sendClicked();

private:
    std::map<QString, QPushButton*> m_Buttons;
};
