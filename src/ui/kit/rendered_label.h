#pragma once

#include "ui/kit/growing_buffer.h"
#include "ui/kit/image_label.h"

#include <cstdint>
#include <functional>

namespace GUI {

// A label whose pixmap is drawn by a renderer of the image core.
class CRenderedLabel : public CBaseLabel
{
public:
    using CBaseLabel::CBaseLabel;

    // `draw` fills display pixels of this size, and tells whether it did. False, also without memory: the old
    // picture stays.
    bool renderPixmap(QSize size, const std::function<bool(uint32_t* pixels)>& draw);
    void dropPixmap(); // and its memory

private:
    Helper::CGrowingBuffer<uint32_t> m_Buffer;
};

} // namespace GUI
