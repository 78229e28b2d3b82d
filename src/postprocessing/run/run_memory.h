#pragma once

// What a full run leaves for the next one, so that an edit repeats only what follows from it: the picture after the
// optimizers, the one before the step that was changed last, and the one before the stencils.

#include "model/photo/exposure.h"
#include "model/photo/picture_memory.h"

#include <map>
#include <vector>

class RunPicture;

constexpr double picturesForSteps = 4; // room for so many more stays free for the operators

class RunMemory
{
public:
    // states[i] stands for all that leads to the picture before step i. Puts the latest such picture that is kept
    // into `picture` and returns its i; 0 without one. `stencilStep`: 0 when that picture isn't worth its memory.
    size_t resume(std::vector<size_t> states, size_t firstEntry, size_t stencilStep, const PictureView& picture);

    void beforeStep(size_t i, RunPicture& picture); // keeps the picture when a later run may start here

    // What the optimizers have proposed so far in this run, by their kind. A kept picture brings those of the steps
    // that it saves.
    using Proposals = std::map<int, float>;
    Proposals m_Proposals;

    double bytes() const;

private:
    struct KeptPicture
    {
        size_t state = 0;
        size_t values = 0;
        PixelBuffer pixels; // null: nothing is kept
        Proposals proposals = {};
    };
    void keep(KeptPicture& kept, size_t state, RunPicture& picture);

    std::vector<size_t> m_States; // of the last run
    size_t m_iFirstEntry = 0, m_iEdited = 0, m_iStencilStep = 0;
    KeptPicture m_Optimized, m_BeforeEdited, m_BeforeStencils;
};

void copyPicture(const uint16_t* from, uint16_t* to, int width, int height);
