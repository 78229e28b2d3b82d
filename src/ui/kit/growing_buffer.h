#pragma once

#include <cstddef>
#include <memory>

namespace Helper {

// An array that never shrinks, so that drawing a view again allocates nothing.
template <typename T> class CGrowingBuffer
{
public:
    // True when it had to grow: then it holds zeros. Throws std::bad_alloc, and is empty then.
    bool allocate(size_t count)
    {
        if (m_data && m_capacity >= count)
            return false;
        free();
        m_data = std::make_unique<T[]>(count);
        m_capacity = count;
        return true;
    }
    void free()
    {
        m_data.reset();
        m_capacity = 0;
    }

    T* data() const { return m_capacity ? m_data.get() : nullptr; } // null while it holds nothing
    size_t capacity() const { return m_capacity; }

private:
    std::unique_ptr<T[]> m_data;
    size_t m_capacity = 0;
};

} // namespace Helper
