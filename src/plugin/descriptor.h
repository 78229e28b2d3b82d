#pragma once

#include <unistd.h>
#include <utility>

// An open file, folder or pipe. No way out of a call leaves one open in the host's process.
class Descriptor
{
public:
    explicit Descriptor(int number = -1) : m_iNumber(number) {}
    Descriptor(Descriptor&& other) : m_iNumber(std::exchange(other.m_iNumber, -1)) {}
    Descriptor& operator=(Descriptor&& other)
    {
        std::swap(m_iNumber, other.m_iNumber);
        return *this;
    }
    ~Descriptor() { close(); }

    int number() const { return m_iNumber; }
    explicit operator bool() const { return m_iNumber >= 0; }
    bool close() { return m_iNumber < 0 || ::close(std::exchange(m_iNumber, -1)) == 0; }

private:
    int m_iNumber;
};
