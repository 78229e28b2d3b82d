/*
 * Finds the first halving at most twice as wide as wanted, and keeps those it makes: 1000 pixels
 * drawn at 100 go through 500 and 250 to 125.
 */
#include "ui/kit/halved_picture.h"

#include <algorithm>

const QPixmap& HalvedPicture::forWidth(double width)
{
    size_t halvings = 0;
    while (m_Halvings[halvings].width() > 2 * std::max(width, 1.0))
        if (++halvings == m_Halvings.size()) {
            const QSize size = m_Halvings.back().size();
            m_Halvings.push_back(m_Halvings.back().scaled((size.width() + 1) / 2, (size.height() + 1) / 2,
                                                          Qt::IgnoreAspectRatio, Qt::SmoothTransformation));
        }
    // The reference holds only until a later call adds a halving, which may move the vector's
    // elements.
    return m_Halvings[halvings];
}
