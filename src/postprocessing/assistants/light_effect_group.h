#pragma once

#include "postprocessing/dock/dock_group.h"

#include <array>

class HDRSlider;
class QPushButton;

// For all tone mapping operators: the light of the scene, and how well they spare its details.
class LightEffectGroup : public DockGroup
{
    Q_OBJECT

public:
    LightEffectGroup();

    void save(QSettings& project) const override;
    void load(const QSettings&) override { reset(); } // every project starts in daylight

private:
    void setLight(int light);
    void reset();

    std::array<QPushButton*, 3> m_Lights;
    HDRSlider* m_pProtection;
};
