#pragma once

// The small picture that all preset tiles start from: the stacked result of the document, scaled to a tile once.

#include "model/photo/picture_view.h"

#include <QSize>

PictureView smallStack(QSize box); // fits into the box; null pixels without a result
void forgetSmallStack();           // after each change of the result
