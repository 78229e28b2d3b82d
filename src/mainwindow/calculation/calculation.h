#pragma once

// Stacks the series and runs the chain of operators over the stack, whenever the user changes either. Nothing is
// calculated again that is still up to date.

#include "mainwindow/calculation/calculation_scope.h"
#include "mainwindow/calculation/freshness.h"
#include "postprocessing/run/finished_picture.h"

#include <functional>
#include <QObject>

class CPostProcessing;
class HDRMainWindow;
class HDRPresetGroupBox;
class PictureDisplay;

class Calculation : public QObject
{
    Q_OBJECT

public:
    explicit Calculation(HDRMainWindow& window);

    // Changes the series in the stacking stage and calculates it, or marks it as outdated while real time is off.
    // `force`: also when the series can't see the change.
    void change(const std::function<void()>& edit, bool force = false);

    // Stack and, in the finishing stage, chain. False: it failed, and the user knows.
    // `bothSizes`: the stack also in preview size, which the presets are shown with.
    bool recalculate(bool bothSizes = false);
    int phases() const;                        // of it, in this stage
    void photosChanged(bool bothSizes = true); // they are shown as they are now, even if the stack fails
    void takeStack(bool bothSizes = false);    // the series has calculated itself: whatever follows from the stack

    void fillSettings(); // the user's choices, into the series
    // Over the stack in the size of the preview switch. False: a step is missing, or the old result stays. The user
    // knows, and it is never taken for the finished picture.
    bool runChain();

    void markOutdated();
    bool isOutdated() const { return m_Freshness.isOutdated(); }
    Freshness& freshness() { return m_Freshness; }
    void refresh(); // also while real time is off
    void reset();   // before the document goes

    void showStack();
    void showFinish();
    void setPreviewMode(bool on);

    const FinishedPicture& finished() const { return m_Finished; }
    PixelBuffer releaseFinished() { return m_Finished.release(); } // who takes it lets the chain run again
    CPostProcessing* chain() const; // of the preset that is applied; null without one
    bool hasChain() const { return chain(); }

private:
    void operatorUpdated(bool force); // in the dock of the fusion
    void showHeatmapClicked();

    void applyPreset();
    void updatePostProcessing(CPostProcessing* chain, HDRPresetGroupBox* tile); // the user has clicked on the tile
    // `preview`: only the tile's small picture, unless the chain asks for more.
    void updatePostProcessing(CPostProcessing* chain, HDRPresetGroupBox* tile, bool preview);
    void updateCurrentPostProcessing(); // the applied chain was edited
    void presetRemoved(const CPostProcessing* chain);

    HDRMainWindow& m_Window;
    PictureDisplay& m_Display;
    Freshness m_Freshness;
    FinishedPicture m_Finished;
};
