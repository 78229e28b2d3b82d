#pragma once

#include "model/photo/geometry_change.h"

#include <QPointF>
#include <QSize>

// Where a point of photos of that size is after the change, in fractions. Beside the picture when it was cut off.
QPointF moved(QPointF pixel, const GeometryChange& change, QSize size);
