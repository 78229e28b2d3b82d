#pragma once

#include "core/settings.h"
#include "ui/main_window_interface.h"

#include <memory>

class HDRProgressThread;

// Exists while something is calculated: timers wait, and a window shows the progress. Such scopes may nest; the
// outermost one counts the phases of all, and at its end releaseFullSize gives memory back.
class CalculationScope
{
public:
    // The window appears at once if the picture is large, else after half a second, as it does if the work is
    // brief.
    explicit CalculationScope(int phases, bool isBrief = false);
    ~CalculationScope();

    static constexpr int stackPhases = 1, chainPhases = 3;
    static constexpr int savingPhases = stackPhases + 2 * chainPhases; // the chain runs in both sizes

private:
    const PresetPreviewPause m_Pause;
    const bool m_bOutermost;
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
