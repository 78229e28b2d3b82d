#pragma once

#include "postprocessing/dock/dock_group.h"

class HDRSlider;
class QPushButton;

// The colour filter of black-and-white photography, as a hue and an intensity. Projects keep it; no step of the
// chain reads it.
class GreyscaleGroup : public DockGroup
{
    Q_OBJECT

public:
    GreyscaleGroup();

    void removeFilter(); // as the user does

    void save(QSettings& project) const override;
    void load(const QSettings& project) override;

private:
    void setFilter(float hue, float intensity);
    void updateResetButton();
    void changed();

    QPushButton* m_pReset;
    HDRSlider *m_pHue, *m_pIntensity;
};
