#pragma once

#include <cstdint>
#include <string>

// Starts Lumetra on a file, from the folder in which it ran last, and doesn't wait for it. Answers with a
// PluginResult.
int16_t launchMainProgram(const std::string& file);
