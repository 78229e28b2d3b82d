#pragma once

// For functions that answer through pointers, of which the caller leaves those null that it has no use for.
template <typename Result, typename Value> void tell(Result* result, Value value)
{
    if (result)
        *result = Result(value);
}
