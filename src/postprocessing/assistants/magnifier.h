#pragma once

#include "postprocessing/dock/dock_group.h"
#include "ui/after_calculation.h"

#include <QPointF>

class HDRCollapsible;
namespace GUI {
class CRenderedLabel;
}

// Shows the pixels around the pointer unscaled: on the left those of the stack, on the right the finished ones.
class Magnifier : public DockGroup
{
    Q_OBJECT

public:
    Magnifier();

    // The pointer's place as shares of the picture's width and height. -1, -1: only the pictures have changed.
    void updateRadar(float x = -1, float y = -1);
    void toggleLock(); // a locked magnifier doesn't follow the pointer
    void resetRadar();
    void drawEmptyRadar();
    void setRadarToolTip(const QString& lockKey);

    void save(QSettings& project) const override;
    void resetDocument() override;
    void saveFolding(QSettings& file) const override;
    void loadFolding(const QSettings& file) override;

protected:
    bool eventFilter(QObject* view, QEvent* event) override; // catches up when it is seen again

private:
    void draw();

    HDRCollapsible* m_pSection;
    GUI::CRenderedLabel* m_pView;
    AfterCalculation m_Drawing{[this] { draw(); }};
    QPointF m_Centre, m_Pointer;
    bool m_bLocked = false;
};
