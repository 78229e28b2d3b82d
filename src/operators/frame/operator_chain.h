#pragma once

// An operator built from others: they run one after the other on a picture of its own, which finally comes over the
// input.
//
//   OperatorChain chain(call);
//   chain.run("LocalContrast", 0.7f, controls::LocalContrast{.radius = 0.3f, .strength = 0.5f});
//   return chain.blendOver();

#include "core/operator_controls.h"
#include "operators/frame/operator_call.h"

class OperatorChain
{
public:
    explicit OperatorChain(const OperatorCall& call); // throws std::bad_alloc
    // Starts from a picture of the call's size that the operator has made.
    OperatorChain(const OperatorCall& call, Scratch<uint16_t> picture);

    // Runs MP_calcPixel<name> with these values in its rows, at full opacity and without shapes unless the rows go
    // as far as those. `until` is the share of the whole progress when it is done. After a failure, also for want
    // of such an operator, the steps that follow do nothing.
    void run(const char* name, float until, const Rows& rows);

    MP_Params params; // the caller's record, for steps that need other fields
    uint16_t* picture() const { return m_picture.data(); }
    Scratch<uint16_t> release() { return std::move(m_picture); } // ends the chain
    int result() const { return m_result; }

    int blendOver(); // under the caller's blend mode, opacity and shapes

private:
    const OperatorCall& m_call;
    Scratch<uint16_t> m_picture;
    const uint16_t* m_input; // may be the caller's picture until the first step has run
    float m_done = 0;
    int m_result = MP_SUCCESS;
};
