#pragma once

// Who has the graphics card, and whose picture lies on it. Calls overlap, from worker threads and from timers
// during a progress report; none of them waits for another.

#include "core/opencl/passes.h"

#include <mutex>

namespace opencl {

struct Card
{
    std::optional<Device> processorDevice, graphicsDevice;
    std::optional<Device>& deviceOf(int mode)
    {
        return mode == MP_CALCMODE_OPENCL_GPU ? graphicsDevice : processorDevice;
    }

    // The only true copy of a picture. Its buffer on the host is as it was at the upload.
    struct Held
    {
        uint16_t* pixels;
        int width, height;
        DevicePicture picture;
    };

    // The card with what it holds, for one call on these buffers. There is no turn while the card works, or holds
    // another picture. What is still in `held` at the end of the turn stays on the card.
    class Turn
    {
    public:
        Turn(Card& card, const uint16_t* src, const uint16_t* dst);
        ~Turn();
        Turn(const Turn&) = delete;

        explicit operator bool() const { return m_card != nullptr; }
        bool fetch(); // brings what is held back to its buffer; false: it is lost

        std::unique_ptr<Held> held;

    private:
        Card* m_card = nullptr;
    };

    bool holds(const uint16_t* pixels) const;

private:
    mutable std::mutex m_mutex; // of the two below, and never kept while the card works
    bool m_isTaken = false;
    std::unique_ptr<Held> m_held;
};

} // namespace opencl
