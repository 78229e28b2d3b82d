#pragma once

// Working memory for pictures. A block returns to the core when its Scratch ends and serves the next call warm: the
// first touch of fresh memory costs more than many an operator.

#include <cstddef>
#include <cstdint>
#include <new>
#include <type_traits>
#include <utility>

namespace scratch {
void* take(size_t bytes); // throws std::bad_alloc; aligned for vectors
void giveBack(void* block) noexcept;
} // namespace scratch

// `count` values without initial content. Throws std::bad_alloc when the memory is not to be had.
template <typename T> class Scratch
{
    static_assert(std::is_trivially_destructible_v<T>);

public:
    Scratch() = default;
    explicit Scratch(size_t count) : m_count(count)
    {
        if (count > SIZE_MAX / sizeof(T))
            throw std::bad_alloc();
        m_data = static_cast<T*>(scratch::take(count * sizeof(T)));
    }
    Scratch(Scratch&& other) noexcept { swap(other); }
    Scratch& operator=(Scratch&& other) noexcept
    {
        Scratch(std::move(other)).swap(*this);
        return *this;
    }
    ~Scratch() { scratch::giveBack(m_data); }

    T* data() const { return m_data; }
    size_t size() const { return m_count; }
    T& operator[](size_t i) const { return m_data[i]; }
    explicit operator bool() const { return m_data != nullptr; }

private:
    void swap(Scratch& other) noexcept
    {
        std::swap(m_data, other.m_data);
        std::swap(m_count, other.m_count);
    }
    T* m_data = nullptr;
    size_t m_count = 0;
};

void MP_freeTempBuffer();  // gives the blocks that nobody uses back to the system
size_t scratchBytes();     // all that the core holds
size_t idleScratchBytes(); // of it, what nobody uses

// For tests: the n-th request from now on fails (1 = the next), 0 ends it.
void failScratchRequest(int n);
