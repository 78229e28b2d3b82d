#pragma once

// Stacks the series, runs the chain of operators over the stack and shows the picture. Nothing is calculated again
// that is still up to date.

#include "core/settings.h"
#include "ui/main_window_interface.h"

#include <functional>
#include <memory>
#include <QObject>
#include <QPixmap>

class CPostProcessing;
class HDRMainWindow;
class HDRPresetGroupBox;
class HDRProgressThread;
class HDRProgressWindow;

// Exists while something is calculated: timers wait, and a window shows the progress. Such scopes may nest; the
// outermost one counts the phases of all.
class CalculationScope
{
public:
    explicit CalculationScope(int phases);
    ~CalculationScope();

    HDRProgressWindow* window() const; // null unless this scope has opened it

    static constexpr int stackPhases = 1, chainPhases = 3;

private:
    const PresetPreviewPause m_Pause;
    const ScopedSetting<int> m_Calculating;
    const std::unique_ptr<HDRProgressThread> m_pProgress; // ends first: the user may have to read it
};

// While it exists, the window calculates only to show or to save the document as it is. That is no change.
class UnchangedDocument
{
public:
    UnchangedDocument() { ++s_iScopes; }
    ~UnchangedDocument() { --s_iScopes; }
    UnchangedDocument(const UnchangedDocument&) = delete;
    UnchangedDocument& operator=(const UnchangedDocument&) = delete;
    static bool isActive() { return s_iScopes > 0; }

private:
    static inline int s_iScopes = 0;
};

class Calculation : public QObject
{
    Q_OBJECT

public:
    explicit Calculation(HDRMainWindow& window);

    // Changes the series in the stacking stage and calculates it, or marks it as outdated while real time is off.
    // `force`: also when the series can't see the change.
    void change(const std::function<void()>& edit, bool force = false);

    // Stack and, in the finishing stage, chain. False: nothing had changed, or it failed and the user knows.
    // `bothSizes`: the stack also in preview size, which the presets are shown with.
    bool recalculate(bool force, bool bothSizes = false);
    void takeStack(bool bothSizes = false); // the series has calculated itself: whatever follows from the stack

    void fillSettings(); // the user's choices, into the series
    bool runChain();     // over the stack in the size of the preview switch; false: the old result stays
    void showPicture();  // of the stage
    void showInstead(const QPixmap& picture); // a photo or its weights, until the next showPicture
    bool showsPhoto() const { return m_bShowsPhoto; }
    QPixmap picture() const;

    void markOutdated();
    bool isOutdated() const;
    void refresh(); // also while real time is off
    void reset();   // before the document goes

    void showStack();
    void showFinish();
    void setPreviewMode(bool on);
    void fitNextPicture() { m_bFitPending = true; } // a new document
    void applyPendingPreviewFit();

    CPostProcessing* chain() const; // of the preset that is applied; null without one
    bool hasChain() const { return chain(); }

signals:
    // After a stack, a chain, a change of stage or size, a click on a photo. It often comes inside a
    // CalculationScope; see AfterCalculation.
    void shownPictureChanged();

private:
    void applyPreset();
    void operatorUpdated(bool force);
    void updatePostProcessing(CPostProcessing* chain, HDRPresetGroupBox* tile);
    void updatePostProcessing(CPostProcessing* chain, HDRPresetGroupBox* tile, bool preview);
    void updateCurrentPostProcessing();
    void presetRemoved(const CPostProcessing* chain);
    void showHeatmapClicked();
    void swapImage(bool source);

    HDRMainWindow& m_Window;
    const CPostProcessing* m_pResultOf = nullptr; // the chain that ran last; only to compare with
    bool m_bStackOld = false;                     // the preview-size result can't serve the finishing stage
    bool m_bChainOld = true;                      // the chain's result belongs to another stack
    bool m_bPictureOld = false;                   // the preview shows something else
    bool m_bShowsPhoto = false;
    bool m_bFitPending = false;
    QPixmap m_SwappedPicture; // the one that was seen, while the right button is held
};
