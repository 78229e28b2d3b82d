#pragma once

// How the luminance is measured per pixel: the bits of MP_UI_SetLuminanceFlags. Of each group the highest counts.
namespace LuminanceFlag {
enum : int {
    On = 0x1,

    // Passes of the blur; else one
    TwoPasses = 0x20,
    ThreePasses = 0x40,
    FourPasses = 0x80,

    // The power to which the channels are raised
    Linear = 0x100,
    Squared = 0x200,
    Cubed = 0x400,
    FourthPower = 0x800,
    AnyPower = Linear | Squared | Cubed | FourthPower,

    // Radius of the blur; else a fifth of the shorter side
    TwentiethOfSide = 0x1000,
    TenthOfSide = 0x2000,

    PerPixel = On | TwoPasses | Squared | TwentiethOfSide // what the option of that name sets
};
}
