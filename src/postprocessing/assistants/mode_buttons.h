#pragma once

#include "postprocessing/dock/dock_group.h"

class QPushButton;

// The two ways to work in the dock: with assistants that finish a picture, or as an expert, operator by operator.
class ModeButtons : public DockGroup
{
    Q_OBJECT

public:
    ModeButtons();

    Mode mode() const { return m_Mode; }
    void setMode(Mode mode); // Finish or Expert

    void load(const QSettings& project) override;

signals:
    void modeChosen(); // also when it is the same again

private:
    Mode m_Mode = Finish;
    QPushButton *m_pFinish, *m_pExpert;
};
