#pragma once

#include "exports/export_settings.h"
#include "postprocessing/dock/dock_group.h"

class HDRSlider;
class QCheckBox;
class QComboBox;
class QDoubleSpinBox;

// Kind, measures and fineness of the model that the finished picture becomes. The group only collects the choices.
class VrmlGroup : public DockGroup
{
    Q_OBJECT

public:
    VrmlGroup();

    void save(QSettings& project) const override;
    void load(const QSettings& project) override;

signals:
    void modelWanted(const ReliefSettings& settings);

private:
    ReliefSettings settings() const;
    void reset();

    QComboBox* m_pType;
    QDoubleSpinBox *m_pWidth, *m_pHeight, *m_pWall;
    QCheckBox* m_pEdgeProtection;
    HDRSlider* m_pQuality;
};
