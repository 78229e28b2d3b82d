#pragma once

// What the program tells on its standard output, for whoever looks for a fault. A line is there also when the
// program crashes after it. Any thread may write. Formats are those of printf, but numbers look the same in every
// language, and the line end is added.

[[gnu::format(printf, 1, 2)]] void logLine(const char* format, ...);

// In a `catch (...)`: what the exception says. `during` tells what has failed.
void logException(const char* during);

// ---- What the long steps found, and how long they took: silent while MP_UI_GetTimingLog is off

[[gnu::format(printf, 1, 2)]] void logStep(const char* format, ...);
[[gnu::format(printf, 1, 2)]] void logSection(const char* format, ...); // below a rule

// The milliseconds since a mark of MP_getTime. Returns a new one, for the step that follows.
double logTime(double mark, const char* step);
