#pragma once

#include "ui/after_calculation.h"
#include "views/docks/compare_label.h"

#include <functional>
#include <QDockWidget>

class QButtonGroup;
class QPushButton;

// What a step did to the picture: before and after on the two sides of a line, and hatching over chosen
// brightnesses.
class CCompareDockWidget : public QDockWidget
{
    Q_OBJECT

public:
    // The pictures are asked for whenever they are drawn; the dock keeps no pointer to them.
    explicit CCompareDockWidget(std::function<ComparedPictures()> pictures, QWidget* parent = nullptr);

    // The pictures have changed and may be read now, also inside a calculation. False: nobody sees the dock, and it
    // catches up when it is shown.
    bool updateIfVisible();
    void reset();
    void applyDefaultSize(bool adjust);

public slots:
    void OnUpdate();
    void OnOrientationChanged(int iOrientationId); // a SplitLine::Direction
    void OnFlipSide(bool bChecked);
    void OnGreyEnable(bool bChecked);
    void OnLuminanceEnable(bool bChecked);
    void OnLuminanceMode(); // the next one

signals:
    void SigClosed();

protected:
    void closeEvent(QCloseEvent* event) override;
    void resizeEvent(QResizeEvent* event) override;

private:
    QLayout* buildOrientationRow();
    QLayout* buildLuminanceRow();
    void updateIcons();
    void refresh();

    const std::function<ComparedPictures()> m_Pictures;
    AfterCalculation m_Refresh{[this] { refresh(); }};
    bool m_bFlip = false, m_bLuminance = false, m_bGrey = false;
    int m_iLuminanceMode = 0;

    CCompareLabel* const m_pCompare;
    CLuminanceLabel* const m_pScale;
    QButtonGroup* const m_pOrientations;
    QPushButton *m_pFlipButton, *m_pLuminanceButton, *m_pModeButton;
};
