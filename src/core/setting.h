#pragma once

#include <atomic>

// A value of the whole process. It may be read and written from any thread, and orders nothing else.
template <typename T> class Setting
{
public:
    Setting(T value) : m_value(value) {}
    void operator=(T value) { m_value.store(value, std::memory_order_relaxed); }
    operator T() const { return m_value.load(std::memory_order_relaxed); }

private:
    std::atomic<T> m_value;
};
