#pragma once

#include "postprocessing/chain/chain_entry.h"

#include <QSize>

struct GeometryChange;

// Keeps what a look has on the subject there when the photos, of the size given, are turned, mirrored or cropped:
// the shapes that limit operators, and points that somebody has placed. A point where the operator has it by itself
// belongs to the frame, like the middle of a vignette. True: something has moved.
bool follow(std::vector<SPPOperator>& chain, const GeometryChange& change, QSize before);
