/*
 * Paints the extras over the zoomed picture in label coordinates, each function on its own and
 * without kept state. The caller passes the frame's rectangle or the seen part, which may reach
 * beyond the label where the picture is smaller than the frame.
 */
#include "views/preview/preview_overlays.h"

#include "ui/kit/marker_drawing.h"

#include <algorithm>
#include <QPainter>
#include <QPixmap>

// In the lower left corner of the frame, or of the picture where that doesn't fill it.
static QRect overviewPlace(QSize picture, QSize label, QRect frame)
{
    constexpr float shareOfFrame = 0.35f;
    constexpr int margin = 20;
    const QSize most(int(frame.width() * shareOfFrame), int(frame.height() * shareOfFrame));
    // A frame of 1000x800 allows 350x280, so a picture of 3000x2000 becomes 350x233. It isn't
    // enlarged, and a very flat one keeps at least one pixel of height.
    const QSize size = picture.scaled(most.boundedTo(picture), Qt::KeepAspectRatio).expandedTo({1, 1});
    const int left = frame.x() + margin, bottom = std::min(frame.y() + frame.height(), label.height()) - margin;
    // A picture narrower than the frame makes frame.x() negative, for instance -100; the margin
    // then counts from the picture's own edge.
    return {QPoint(left < 0 ? margin : left, bottom - size.height()), size};
}

void drawOverview(QPainter& painter, const QPixmap& picture, QSize label, QRect frame)
{
    const QRect place = overviewPlace(picture.size(), label, frame);
    // Quickly to twice the size, then smoothly.
    const QPixmap overview =
        picture.scaled(place.size() * 2).scaled(place.size(), Qt::IgnoreAspectRatio, Qt::SmoothTransformation);
    painter.drawPixmap(place, overview);
    painter.fillRect(place, QColor(0, 0, 0, 128));
    painter.setPen(QPen(QColor(31, 31, 31), 1, Qt::SolidLine, Qt::FlatCap, Qt::MiterJoin));
    // One pixel larger on each side, so that the outline surrounds the overview and covers none of
    // it.
    painter.drawRect(place.adjusted(-1, -1, 0, 0));

    const auto toOverview = [&](QPoint onLabel) {
        // Multiplies before dividing to keep whole numbers exact: 1200 on a label of 3000 lands at
        // 1200 * 350 / 3000 = 140. Clamping cuts off what the frame shows beside the picture.
        return QPoint(std::clamp(onLabel.x(), 0, label.width()) * place.width() / label.width(),
                      std::clamp(onLabel.y(), 0, label.height()) * place.height() / label.height());
    };
    const QPoint one(1, 1); // a rectangle's corner is its last pixel
    const QRect seen(toOverview(frame.topLeft()), toOverview(frame.bottomRight() + one) - one);
    // Copies the bright pixels back over the shade, so this must follow fillRect.
    painter.drawPixmap(seen.translated(place.topLeft()), overview, seen);
    painter.setPen(QPen(QColor(224, 224, 255), 2, Qt::SolidLine, Qt::FlatCap, Qt::MiterJoin));
    painter.drawRect(seen.translated(place.topLeft()));
}

void drawFilmEdges(QPainter& painter, QSize label, int crawled)
{
    const QPixmap film(":/images/Filmstreifen.png");
    for (const int top : {0, label.height() - film.height()})
        painter.drawTiledPixmap(QRect(0, top, label.width(), film.height()), film, {crawled % film.width(), 0});
}

void drawNotice(QPainter& painter, QRect seen, const QString& text, const QString& hint)
{
    const auto write = [&](int top, int points, QColor colour, const QString& words) {
        constexpr int lineHeight = 30, depth = 2;
        painter.setFont(QFont("Arial", points));
        painter.setPen(colour);
        drawShadowedText(&painter, {seen.left() - depth, seen.top() + top - depth, seen.width(), lineHeight},
                         Qt::AlignCenter | Qt::TextDontClip, words, depth, Qt::black);
    };
    // The two boxes, 30 high, overlap; their centres are 21 pixels apart.
    write(30, 18, Qt::white, text);
    write(51, 12, QColor(255, 255, 192), hint);
}
