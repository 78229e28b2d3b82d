#pragma once

// What is drawn over the picture of the main preview. All places are on its label, which is as large as the zoomed
// picture.

#include <QRect>

class QPainter;
class QPixmap;
class QString;

// The whole picture, small and darkened but for the part behind the frame.
void drawOverview(QPainter& painter, const QPixmap& picture, QSize label, QRect frame);

// Film along the upper and the lower edge, which has crawled on by so many pixels.
void drawFilmEdges(QPainter& painter, QSize label, int crawled);

// Two lines at the top of what is seen of the picture.
void drawNotice(QPainter& painter, QRect seen, const QString& text, const QString& hint);
