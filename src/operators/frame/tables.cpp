#include "operators/frame/tables.h"

#include "core/kept_tables.h"
#include "core/spline.h"

#include <typeindex>

Table keptTable(const std::type_info& kind, std::vector<float> numbers,
                const std::function<void(float* entries, int first, int end)>& fill)
{
    // A quarter of a megabyte each.
    static KeptTables<std::pair<std::type_index, std::vector<float>>, std::vector<float>> tables(64);
    return Table(tables.get({kind, std::move(numbers)}, [&] {
        std::vector<float> entries(65536);
        forRows(
            65536, [&](int first, int end) { fill(entries.data(), first, end); }, 4, 4096);
        return entries;
    }));
}

Table curveOf(const float* points)
{
    struct Curve
    {
    };
    return keptTable(typeid(Curve), {points, points + 12}, [=](float* entries, int first, int) {
        if (first == 0)
            curveTable(points, entries); // solving the spline is most of the work
    });
}

void makeGain(float* curve)
{
    curve[0] = 0;
    for (int i = 1; i < 65536; ++i)
        curve[i] = float(curve[i] * (65535.0 / i));
}

Table curveGainOf(const float* points)
{
    struct CurveGain
    {
    };
    return keptTable(typeid(CurveGain), {points, points + 12}, [=](float* entries, int first, int) {
        if (first == 0) {
            curveTable(points, entries);
            makeGain(entries);
        }
    });
}

Table stepGain(float width)
{
    return tableOf([](double x, float width) { return x > 0 ? (x - std::fmod(x, width)) / x * 0.99 + 0.005 : 0; },
                   width);
}
