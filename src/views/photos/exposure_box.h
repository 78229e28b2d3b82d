#pragma once

#include <QGroupBox>

class CExposure;
class HDRExposureDockWidget;
class HDRExposureLabel;
class HDRSlider;
class QCheckBox;
class QLabel;
class QPushButton;

// A photo in the list of a series: its picture and weights, its place, and how much it counts. The last box of the
// list has no photo and adds one. What the user does is told by the signals of the dock.
class HDRExposureGroupBox : public QGroupBox
{
    Q_OBJECT

public:
    HDRExposureGroupBox(HDRExposureDockWidget* dock, QWidget* parent);

    void setExposure(CExposure* exposure); // null: the box is hidden
    void setAddMode();
    void updateThumbnails();
    void setUpDownEnabled(bool up, bool down);
    CExposure* exposure() const { return m_pExposure; }

    enum Colour { NoColour = -1, Red, Green, Blue };
    void setWeightColorState(int colour);
    int weightColorState() const { return m_iWeightColor; }

    void resetHighlights(); // no thumbnail is chosen

    bool m_bExpanded = false; // offers more, from the next setExposure on

protected:
    void keyPressEvent(QKeyEvent* event) override;

private:
    QLayout* buildPictureRow();
    QLayout* buildMasterRow();
    void addSliders(QLayout* column);

    void activateClicked(bool checked);
    void thumbnailClicked(HDRExposureLabel* label);
    void updateTitle();
    void updateControls(); // which of them the box offers
    void enableSliders(bool on);

    HDRExposureDockWidget* const m_pDock;
    CExposure* m_pExposure = nullptr;
    int m_iWeightColor = NoColour;

    HDRExposureLabel *m_pColourLabel, *m_pWeightMapLabel, *m_pWeightColorLabel;
    QPushButton *m_pUpButton, *m_pDownButton, *m_pDeleteButton;
    QLabel* m_pMasterLabel;
    QCheckBox* m_pSyntheticCheckBox; // of the box without photo
    HDRSlider *m_pGlobalWeightSlider, *m_pExposureValueSlider;
};
