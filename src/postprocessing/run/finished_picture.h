#pragma once

// The finished picture of a document. It is there until the next one can be made, and an edit repeats only what
// follows from it.

#include "postprocessing/run/run_memory.h"

class CExposureSeries;
class CPostProcessing;
struct FinishingSettings;

class FinishedPicture
{
public:
    enum class Renewal {
        Failed,     // there was no memory, and the former picture is as it was
        Incomplete, // a step failed or the run was aborted, and the picture lacks what didn't run
        Complete
    };
    // Of the whole stack, see CPostProcessing::Process.
    Renewal renew(CPostProcessing& chain, const PictureView& stack, const CExposureSeries* series,
                  const FinishingSettings& settings);

    PictureView view() const { return {m_Pixels.get(), m_iWidth, m_iHeight}; } // null pixels: there is none
    PixelBuffer release(); // the picture goes to the caller, and is no longer here
    void clear() { *this = {}; }
    double spareBytes() const { return m_Memory.bytes(); } // taken only to make edits faster

private:
    bool makeRoom(int width, int height);

    PixelBuffer m_Pixels;
    int m_iWidth = 0, m_iHeight = 0;
    RunMemory m_Memory;
};
