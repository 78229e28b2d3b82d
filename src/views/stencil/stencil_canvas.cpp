/*
 * Keeps an untouched copy of the picture and renders each look from it through a work buffer into
 * display pixels.
 */
#include "views/stencil/stencil_canvas.h"

#include "core/pictures/display_rendering.h"
#include "core/pictures/variation_view.h"
#include "ui/kit/display_pixels.h"
#include "ui/pixmap_service.h"

#include <algorithm>

// The display has one value per pixel, the other buffers three: 100x50 needs 5000 and 15000. Sizes
// build on each other, so the members' declared order matters.
StencilCanvas::StencilCanvas(const uint16_t* pixels, int width, int height)
    : m_Search(width, height, pixels), m_Display(size_t(width) * size_t(height)), m_Original(m_Display.size() * 3),
      m_Work(m_Original.size())
{
    std::copy_n(pixels, m_Original.size(), m_Original.data());
}

QPixmap StencilCanvas::render(const Look& look)
{
    const int width = m_Search.width(), height = m_Search.height();
    // Starting afresh keeps stencils of earlier looks from adding up.
    std::copy_n(m_Original.data(), m_Original.size(), m_Work.data());
    MP_StencilApply(look.stencils, width, height, m_Work.data(), m_Original.data());
    if (look.variation)
        MP_StencilShowVariation(*look.variation, width, height, m_Work.data(), m_Work.data());
    MP_UI_convertRGB48ToARGB32(width, height, m_Work.data(), m_Display.data());
    m_Rendered = look;
    return CreatePixmapThreadSafe(imageOver(m_Display.data(), {width, height})).pixmap;
}
