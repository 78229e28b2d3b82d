/*
 * Fills three tables with one entry for each 16-bit value while the program's globals are set up.
 * The zoom weights start out linear; MP_UI_CalcZoomTable later overwrites them in place, so
 * pointers to the table stay valid.
 */
#include "core/value_tables.h"

#include "core/colour.h"
#include "core/log.h"

#include <algorithm>
#include <cmath>

template <typename T, typename Rule> static const T* tableOf(Rule rule)
{
    T* table = new T[65536]; // lives as long as the program
    for (int i = 0; i < 65536; ++i)
        table[i] = rule(i);
    return table;
}

const float* const MP_expTable = tableOf<float>([](int i) { return float(std::exp(-i / 65535.0)); });
const float* const MP_log2Table =
    tableOf<float>([](int i) { return i > 0 ? float(std::log2(1 + i / 65535.0)) : 0.001f; });

// Here t is the distance from the middle and a its size, stretched to 0..1. Roots are taken of a
// and get the sign back, which keeps the curves symmetrical: rule 2 gives (1 * -1 + 1) * 0.5 = 0
// for i = 0 and 1 for 65535. A number without a case, such as 0, gives weight 0.
static int zoomWeight(int interpolation, int i)
{
    const double pi = 3.14159265358979, x = i / 65535.0, t = x - 0.5, a = 2 * std::abs(t);
    const double sign = t > 0 ? 1 : t < 0 ? -1 : 0;
    double value = 0;
    switch (interpolation) {
    case 1:
        value = x;
        break;
    case 2:
        value = (std::sqrt(a) * sign + 1) * 0.5;
        break;
    case 3:
        value = (std::pow(a, 0.333) * sign + 1) * 0.5;
        break;
    case 4:
        value = (std::sin(t * pi) + 1) * 0.5;
        break;
    case 5:
        value = (std::sin(std::sqrt(a) * sign * 0.5 * pi) + 1) * 0.5;
        break;
    case 6:
        value = (std::sin(std::pow(a, 0.333) * sign * 0.5 * pi) + 1) * 0.5;
        break;
    }
    return int(std::clamp(value, 0.0, 1.0) * wholeShare);
}

static int32_t* const zoomTable = const_cast<int32_t*>(tableOf<int32_t>([](int i) { return zoomWeight(1, i); }));
const int32_t* const MP_zoomTable = zoomTable;

void MP_UI_CalcZoomTable(int interpolation)
{
    logLine("MP_UI_CalcZoomTable: %d", interpolation);
    for (int i = 0; i < 65536; ++i)
        zoomTable[i] = zoomWeight(interpolation, i);
}
