#pragma once

#include <QColor>

// From a at t = 0 to b at t = 1, in either direction.
int lerpInt(int a, int b, float t);
// From a to b at t = 0.5, and back.
int triangleLerp(int a, int b, float t);
QColor lerpColor(QColor c1, QColor c2, float t);
