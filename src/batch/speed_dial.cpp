/*
 * Paints a speedometer over a picture. The needle approaches its target a little with each
 * repaint, so it moves only while the label is being repainted.
 */
#include "batch/speed_dial.h"

#include <algorithm>
#include <cmath>
#include <QPainter>

// Ten degrees for every 35 % more frames a second.
float SpeedDial::angleFor(float milliseconds)
{
    const float framesASecond = 1000 / std::max(milliseconds, 0.001f);
    // The added 1 keeps the logarithm from going below 0, which is the left stop. At 40 ms, 25
    // frames a second give about 108.6 - 120 = -11.4 degrees.
    return std::min(10 * std::log(framesASecond + 1) / std::log(1.35f) - reach, reach);
}

void SpeedDial::paintEvent(QPaintEvent*)
{
    constexpr QPoint corner(4, 4);
    QPainter painter(this);
    painter.drawPixmap(rect(), pixmap());
    painter.setRenderHint(QPainter::Antialiasing);
    painter.drawImage(corner, m_Face);

    m_fShownAngle += (m_fTargetAngle - m_fShownAngle) * 0.075f;            // the needle has a weight
    // -120 degrees give 0 and red, 0 degrees 1 and yellow, 120 degrees 2 and green.
    const float toGreen = std::clamp(m_fShownAngle / reach + 1, 0.f, 2.f); // from red, over yellow
    painter.setPen(QColor(16, 16, 16));
    painter.setBrush(QColor(int(255 * std::min(2 - toGreen, 1.f)), int(255 * std::min(toGreen, 1.f)), 0));
    painter.translate(corner + QPoint(m_Face.width() / 2, m_Face.height() / 2));
    painter.rotate(m_fShownAngle);
    painter.drawPolygon(QPolygon{{0, -26}, {-5, 10}, {0, 5}, {5, 10}});
}
