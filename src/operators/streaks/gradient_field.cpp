/*
 * Prepares what streaks run over. A picture, calmed or as it is, becomes a field of slopes:
 * perSlopePixel writes slope and prominence straight into the field's memory as if it were a
 * picture, and a blur then smooths them in place.
 */
#include "operators/streaks/gradient_field.h"

#include "core/pictures/box_blur.h"
#include "operators/frame/operator_chain.h"
#include "operators/frame/slope.h"

Scratch<uint16_t> calmedPicture(const OperatorCall& call, StepTimer& timer)
{
    OperatorChain chain(call);
    chain.run("LocalContrast", 0.1f, controls::LocalContrast{.radius = 0.2f, .strength = 0});
    timer.log("reduce LocalContrast");
    if (chain.result() != MP_SUCCESS)
        throw std::bad_alloc();
    call.startMainPassAt(0.1f);
    return chain.release();
}

Field<Gradient> gradientField(const OperatorCall& call, const uint16_t* picture, StepTimer& timer)
{
    static_assert(sizeof(Gradient) == 6, "stored like a pixel");
    Field<Gradient> field(call);
    uint16_t* const pixels = reinterpret_cast<uint16_t*>(&field(0, 0));
    const OperatorCall step = call.step(picture, pixels, 0.05f);
    const Plane luminance = step.luminancePlane();
    const Slopes slopes(slopeWindow(call, call.scaledRadius(25)), SlopeWeight::Hyperbolic, luminance);
    timer.log("create tables");

    perSlopePixel(step, slopes, SlopeCentre::Luminance, [](Pixel p, Slope s) {
        // No slope and no prominence give 0.5, so that values of both signs fit unsigned numbers;
        // 0.001 keeps the division finite on black.
        return Colour{10 * s.across, 0.5f * s.prominence / (p.luminance + 0.001f), 10 * s.down} + 0.5f;
    });
    timer.log("create gradient data");

    if (MP_boxBlurVector16Parallel(5 * smoothingRadius(call), 5, call.width, call.height, pixels, pixels) !=
        MP_SUCCESS)
        throw std::bad_alloc();
    timer.log("smooth gradient data");
    return field;
}
