#pragma once

// Handles all events, also the clicks and keys that reports of progress have put aside. For a calculation that the
// user may stop.
void handleWaitingInput();
