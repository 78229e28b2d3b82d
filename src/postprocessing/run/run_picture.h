#pragma once

// The picture that a run works on. From one kernel to the next it stays on the graphics card, and comes back when
// somebody needs its pixels.

#include "model/photo/exposure.h"

#include <vector>

struct StepCall;

class RunPicture
{
public:
    // `original`: the picture before the first step, for operators that compare with it; may be null.
    RunPicture(const PictureView& picture, const uint16_t* original);
    ~RunPicture();
    RunPicture(const RunPicture&) = delete;

    const PictureView& fetch(); // the one way to the pixels
    operator const PictureView&() { return fetch(); }
    size_t size() const { return m_Picture.size(); }

    bool run(StepCall call); // false: the picture is as it was
    // False: the card has lost what some calls had made, and one of them has failed when it was repeated.
    bool isIntact() const { return m_bIntact; }
    bool isMemoryShort() const { return m_bMemoryShort; } // some call has failed for it

private:
    int execute(StepCall& call);
    void repeatOnProcessor();

    const PictureView m_Picture;
    const uint16_t* const m_pOriginal;
    std::vector<StepCall> m_vOnCard; // the calls since the upload, of which the buffer knows nothing
    bool m_bCardFailed = false, m_bIntact = true, m_bMemoryShort = false;
};
