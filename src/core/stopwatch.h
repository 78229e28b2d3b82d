#pragma once

// Milliseconds for the lines of the timing log.

void MP_startTimer();
double MP_getTimerElapsed(); // since the last start
double MP_getTime();         // a mark for MP_getElapsedSince
double MP_getElapsedSince(double mark);
