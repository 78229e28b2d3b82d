#pragma once

#include "operators/frame/operator_chain.h"

// The thickness of paint under a lamp, as a layer of its own under the call's shapes
struct WaxRelief
{
    float radius; // as WaxPaint's slider
    Point lamp;
    LayerMode layer;
};

// Lays a painting over the photo, and the relief over both.
inline int blendWithRelief(const OperatorCall& call, const uint16_t* painting, const WaxRelief& relief)
{
    Scratch<uint16_t> picture = call.newPicture();
    call.pass(call.input, picture.data(), call.layer(), 0.1f).blendOver(painting);

    OperatorChain chain(call, std::move(picture));
    chain.run("WaxPaint", 0.9f,
              {{relief.radius},
               {0.5f},
               {relief.lamp.x, relief.lamp.y},
               {float(relief.layer.blend), relief.layer.opacity * 100},
               call.shapes()});
    if (chain.result() != MP_SUCCESS)
        return chain.result();
    call.startMainPassAt(0.9f);
    return call.step(call.input, call.output, 1).blendOver(chain.picture());
}
