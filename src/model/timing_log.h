#pragma once

// What the long steps tell on the standard output: what they found, and how long they took. All is silent while
// MP_UI_GetTimingLog is off. Any thread may write.

// As printf, but numbers look the same in every language.
[[gnu::format(printf, 1, 2)]] void logLine(const char* format, ...);
[[gnu::format(printf, 1, 2)]] void logSection(const char* format, ...); // below a rule

// The milliseconds since a mark of MP_getTime. Returns a new one, for the step that follows.
double logTime(double mark, const char* step);
