#pragma once

#include "plugin/host_interface.h"

// What can't go wrong with a sound host. The call ends, and the host gets this value.
enum class EError { InternalCheck = PluginInternalError };

inline void check(bool holds)
{
    if (!holds)
        throw EError::InternalCheck;
}
