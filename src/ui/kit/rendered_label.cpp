/*
 * Draws into the label's own buffer and makes a pixmap from it, which replaces the shown one only
 * after every step has succeeded.
 */
#include "ui/kit/rendered_label.h"

#include "ui/kit/display_pixels.h"
#include "ui/pixmap_service.h"

#include <new>

namespace GUI {

bool CRenderedLabel::renderPixmap(QSize size, const std::function<bool(uint32_t*)>& draw)
{
    if (size.isEmpty())
        return false;
    try {
        // Each side is widened before the multiplication, as the product could overflow an int.
        m_Buffer.allocate(size_t(size.width()) * size_t(size.height()));
        if (!draw(m_Buffer.data()))
            return false;
    } catch (const std::bad_alloc&) {
        return false;
    }
    const CreatePixmapThreadSafe made(imageOver(m_Buffer.data(), size));
    if (!made.pixmap.isNull())
        setPixmap(made.pixmap);
    return !made.pixmap.isNull();
}

void CRenderedLabel::dropPixmap()
{
    clear();
    m_Buffer.free();
}

} // namespace GUI
