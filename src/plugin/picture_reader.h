#pragma once

#include "plugin/handover_file.h"

// Asks the host for its picture, row by row and in pieces, and writes it into the open file. Answers with a
// PluginResult, or with the host's own error.
int16_t writeImageData(HostExport& host, HandOverFile& file);
