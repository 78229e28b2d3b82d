#pragma once

#include "model/photo/picture_view.h"

#include <QPointF>
#include <vector>

class CExposure;

// One stroke of the brush, and what it does to the painted weights of each photo. It is made for the chosen photos.
struct WeightStroke
{
    // Painting alone gives at best an even mix with the photo that was the sharpest. Taking over also lowers the
    // others.
    enum Tool { Paint, TakeOver, Smooth, Erase } tool;
    std::vector<QPointF> places; // in pixels of the photos
    float radius, opacity;

    RowRange rows() const; // that the brush can reach
    bool changes(const CExposure& photo, bool isChosen) const;
    void paintInto(CExposure& photo, bool isChosen) const; // in any thread
};
