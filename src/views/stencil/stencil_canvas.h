#pragma once

#include "core/scratch.h"
#include "model/series/stencil_set.h"

#include <optional>
#include <QPixmap>

// The picture on which stencils are edited, and all that is made of it.
class StencilCanvas
{
public:
    struct Look
    {
        SStencilList stencils;
        std::optional<float> variation; // its intensity
        bool operator==(const Look&) const = default;
    };

    StencilCanvas(const uint16_t* pixels, int width, int height); // copies them; throws std::bad_alloc

    const StencilSearch& search() const { return m_Search; }
    QPixmap render(const Look& look);
    const Look& rendered() const { return m_Rendered; } // last

private:
    const StencilSearch m_Search;
    const Scratch<uint32_t> m_Display;
    const Scratch<uint16_t> m_Original, m_Work;
    Look m_Rendered;
};
