#pragma once

#include "postprocessing/dock/dock_group.h"

class QPushButton;

// Opens the window in which stencils cover scratches and sensor dust, switches them on and off, and keeps them in
// the project.
class RetouchGroup : public DockGroup
{
    Q_OBJECT

public:
    RetouchGroup();

    void save(QSettings& project) const override;
    void load(const QSettings& project) override;

private:
    void openPainter();
    void showStencils(bool on);

    QPushButton* m_pShown;
};
