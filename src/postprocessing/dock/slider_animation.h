#pragma once

#include <functional>

class HDRSlider;

// Shows what a slider does: it moves once through its whole range and back, and the picture follows as often as
// time allows. `store` takes a value over, `calculate` shows the picture with it. The user's settings, his input
// and the value `start` are back at the end, also when something throws. False: the user stopped it, and the value
// it had then stays.
bool playSlider(HDRSlider& slider, float start, const std::function<void(float)>& store,
                const std::function<void()>& calculate);
