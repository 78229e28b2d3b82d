#include "operators/frame/stretch.h"

// Sets the black and the white point where hardly a value of the picture lies beyond them. At the bright end a
// quarter as many are lost.
OPERATOR(WeighedBW, .geometry = 2, .onlyCPU = true)
{
    const double lost = call.slider(0) * call.slider(0) * 0.25 + 0.001;
    const double values = double(call.width) * call.height * 3;
    const TonePoints points =
        tonePoints(channelHistogram(call.input, call.width, call.height), values * lost, values * (1 - lost / 4));
    call.params.lummin = points.black;
    call.params.lummax = points.white;
    return stretchTones(call, points.black, points.white);
}
