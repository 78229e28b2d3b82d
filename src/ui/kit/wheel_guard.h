#pragma once

// In a dock or a scroll area the wheel is meant to scroll. From this call on it turns a list or a number box there
// only while that has the keyboard, and gives the keyboard to none. The bases of docks and windows call it.
void keepWheelForScrolling();
