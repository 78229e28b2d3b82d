#pragma once

#include <functional>

class QWidget;

// Handles all events, also the clicks and keys that reports of progress have put aside. For a calculation that the
// user may stop.
void handleWaitingInput();

// Until it is so, but for a tenth of a second at most: the window manager answers when it likes.
void waitAMoment(const std::function<bool()>& isSo);

// Tells Qt which window has the keyboard, where it has overlooked that.
void noteActiveWindow(QWidget* window);
