#pragma once

#include "postprocessing/dock/dock_group.h"

#include <array>

class HDRSlider;
class QPushButton;

// Eight ready-made tones for the finished picture, and sliders to adjust the chosen one.
class ToningGroup : public DockGroup
{
    Q_OBJECT

public:
    ToningGroup();

    void chooseTone(int tone); // as the user does; 1..8, 0 for none

    void save(QSettings& project) const override;
    void load(const QSettings& project) override;

private:
    std::array<HDRSlider*, 3> sliders() const { return {m_pOpacity, m_pSaturation, m_pHue}; }
    void takeDefaults();
    void apply();
    void changed();

    int m_iTone = 0;
    QPushButton* m_pReset;
    std::array<QPushButton*, 8> m_Buttons;
    HDRSlider *m_pHue, *m_pSaturation, *m_pOpacity;
};
