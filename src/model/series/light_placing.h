#pragma once

#include "fusion/alignment/light_alignment.h"

#include <functional>
#include <map>

class CExposure;
class CExposureSeries;

// Where photos of a series show what its master shows, by the light of both: all of them, or `onlyExposure` and
// those that lead to it. One that has too little in common with the photo that is most like it has no place. After
// an abort there are none. `progress` hears of the share that is done. Throws std::bad_alloc.
std::map<const CExposure*, Placement> placesByLight(const CExposureSeries& series, const CExposure* onlyExposure,
                                                    PairSearch search, const std::function<void(float)>& progress);
