#pragma once

#include <QPixmap>
#include <vector>

// A picture to be drawn in any size. Drawn at less than half its own it would lose pixels, and with them hairs and
// thin lines. So it is halved first, as often as needed.
class HalvedPicture
{
public:
    HalvedPicture(const QPixmap& picture = {}) : m_Halvings{picture} {}

    QSize size() const { return m_Halvings[0].size(); }
    const QPixmap& forWidth(double width); // in pixels of the screen

private:
    std::vector<QPixmap> m_Halvings; // the picture, then each half as large as the one before
};
