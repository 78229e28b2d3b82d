#pragma once

#include "ui/thumbnail_label.h"

#include <QGroupBox>

class CExposure;
class HDRExposureDockWidget;
class HDRSlider;
class QCheckBox;
class QPushButton;

// A photo in the list of the series: its picture and weights, its order, and how much it counts. The last box of
// the list has no photo and adds one. What the user does is told by the signals of the dock.
class HDRExposureGroupBox : public QGroupBox
{
    Q_OBJECT

public:
    HDRExposureGroupBox(HDRExposureDockWidget* dock, QWidget* parent);

    void setExposure(CExposure* exposure); // null hides the box
    void setAddMode();
    void updateThumbnails();
    void setUpDownEnabled(bool up, bool down);

    enum WeightColor { NoColor = -1, Red, Green, Blue };
    void setWeightColorState(int state);
    int weightColorState() const { return m_iWeightColor; }

    void resetHighlights();
    CExposure* exposure() const { return m_pExposure; }

    bool m_bExpanded = false; // shows more controls

private:
    HDRExposureDockWidget* m_pDock;
    CExposure* m_pExposure = nullptr;
    int m_iWeightColor = NoColor;
};
