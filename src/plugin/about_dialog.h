/*
 * Shows the About box and returns once it has ended.
 */
#pragma once

#include "plugin/host_interface.h"

int16_t doAbout(const HostAbout& host);
