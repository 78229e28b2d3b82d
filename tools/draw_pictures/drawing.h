/*
 * Sets up a smoothing painter without a pen for a caller's drawing function, and turns the sample
 * scene into an image.
 */
#pragma once

#include "sample_series/scene.h"

#include <QImage>
#include <QPainter>

template <typename Draw> QImage drawn(int width, int height, QColor ground, const Draw& draw)
{
    QImage image(width, height, QImage::Format_ARGB32_Premultiplied);
    image.fill(ground);
    QPainter painter(&image);
    painter.setRenderHint(QPainter::Antialiasing);
    painter.setPen(Qt::NoPen);
    draw(painter);
    // Ends painting before the image is handed out.
    painter.end();
    return image;
}

// The sample scene: a fossil shell in slate.
inline QImage fossil(int width, int height)
{
    const Picture scene = makeScene(width, height).sharp;
    QImage image(scene.width, scene.height, QImage::Format_RGB32);
    for (int y = 0; y < scene.height; ++y) {
        // Rows follow each other without padding, three 16-bit values a pixel; the shift keeps the
        // upper byte of each.
        const uint16_t* pixel = &scene.pixels[size_t(y) * scene.width * 3];
        auto* line = reinterpret_cast<QRgb*>(image.scanLine(y));
        for (int x = 0; x < scene.width; ++x, pixel += 3)
            line[x] = qRgb(pixel[0] >> 8, pixel[1] >> 8, pixel[2] >> 8);
    }
    return image;
}
