/*
 * Converts developed pictures for the screen and paints the two signs of waiting into a label's
 * contents. The spinner depends on the request flags and the timer, the progress ring on the
 * global progress alone; whoever paints decides which to call.
 */
#include "raw/raw_preview.h"

#include "core/params.h"
#include "core/pictures/display_rendering.h"
#include "core/progress.h"
#include "ui/kit/display_pixels.h"

#include <algorithm>
#include <cmath>
#include <numbers>
#include <QPainter>
#include <QPainterPath>
#include <QWidget>

constexpr int spinnerDelay = 500; // milliseconds
constexpr QRgb outlineColour = 0x505050;

QPixmap RawPreview::toPixmap(const PictureView& picture)
{
    QImage image(picture.width, picture.height, QImage::Format_RGB32);
    if (MP_UI_convertRGB48ToARGB32(picture.width, picture.height, picture.pixels, pixelsOf(image)) != MP_SUCCESS)
        return {};
    return QPixmap::fromImage(std::move(image));
}

bool RawPreview::paintSpinner(QPainter& painter, int radius, int dotRadius) const
{
    const QRect area = m_Label.contentsRect();
    // A label that waits for nothing returns before its timer is read.
    if (!isPending() || m_Waiting.elapsed() < spinnerDelay ||
        radius + dotRadius > std::min(area.width(), area.height()) / 2)
        return false;
    constexpr int dots = 16;
    // The angles below grow anticlockwise, so the index has to fall: 15 at 500 ms, 14 at 600 ms, 0
    // at 2000 ms, then 15 again.
    const int lit = dots - 1 - int((m_Waiting.elapsed() - spinnerDelay) / spinnerStep % dots); // runs clockwise
    painter.setRenderHint(QPainter::Antialiasing);
    painter.setPen(QColor(outlineColour));
    for (int dot = 0; dot < dots; ++dot) {
        const double angle = 2 * std::numbers::pi * dot / dots;
        painter.setBrush(dot == lit ? Qt::white : Qt::black);
        painter.drawEllipse(QRectF(area).center() + radius * QPointF(std::cos(angle), -std::sin(angle)), dotRadius,
                            dotRadius);
    }
    return true;
}

void RawPreview::paintProgress(QPainter& painter, int radius) const
{
    constexpr int thickness = 6, degree = 16;
    QRectF outer(0, 0, 2 * radius + 2, 2 * radius + 2);
    outer.moveCenter(QRectF(m_Label.contentsRect()).center());
    QPainterPath ring;
    ring.addEllipse(outer);
    // The path's default odd-even rule leaves the inner ellipse unfilled.
    ring.addEllipse(outer.adjusted(thickness, thickness, -thickness, -thickness));
    painter.fillPath(ring, Qt::black);
    constexpr double half = thickness / 2.0;
    painter.setPen(QPen(Qt::white, thickness, Qt::SolidLine, Qt::FlatCap));
    // Qt counts arcs in sixteenths of a degree, anticlockwise from three o'clock. A progress of
    // 0.25 gives -90 * 16 = -1440, a quarter turn clockwise from the top.
    painter.drawArc(outer.adjusted(half, half, -half, -half), 90 * degree,
                    -int(MP_UI_GetProgress() * 360) * degree);
    painter.strokePath(ring, QPen(QColor(outlineColour), 2));
}
