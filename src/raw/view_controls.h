#pragma once

// The two sections above the controls of the development. They change only how the large picture is looked at.

#include "ui/kit/section_frame.h"

class CRawModuleImage;
class QPushButton;

namespace GUI {
class CSlider;
}

// Zoom, and whether enlarged pixels are smoothed.
class CRawModuleOptions : public GUI::CSectionFrame
{
    Q_OBJECT

public:
    CRawModuleOptions(CRawModuleImage& image, QWidget* parent);
    void reset();

private:
    QPushButton* m_pSmooth;
};

// The histogram, and a grid to judge straight lines by.
class CRawModuleTopControls : public GUI::CSectionFrame
{
    Q_OBJECT

public:
    CRawModuleTopControls(CRawModuleImage& image, QWidget* parent);
    void reset();

private:
    void showGrid();

    CRawModuleImage& m_Image;
    QPushButton* m_pGrid;
    GUI::CSlider* m_pGridSize;
};
