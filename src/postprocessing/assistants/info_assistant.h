#pragma once

#include "postprocessing/dock/dock_group.h"

#include <array>

class QLabel;

// Tells the expert which assistants change the picture behind the chain's back, and switches them off.
class InfoAssistant : public DockGroup
{
    Q_OBJECT

public:
    InfoAssistant();

    enum Function { ColourFilter, Film, Optimizers, ColourBlend, Toning, FunctionCount };

    void updateInfoArea();

signals:
    void finishModeWanted();
    void clearClicked(InfoAssistant::Function function); // switch it off before returning

private:
    std::array<QList<QWidget*>, FunctionCount> m_Rows;
    QLabel* m_pIdleLabel;
};
