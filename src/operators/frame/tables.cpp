/*
 * Builds tables of 65536 floats, among them curves and their gains, and keys each by a type and
 * its numbers for one shared store.
 */
#include "operators/frame/tables.h"

#include "core/kept_tables.h"
#include "core/spline.h"

#include <typeindex>

Table keptTable(const std::type_info& kind, std::vector<float> numbers,
                const std::function<void(float* entries)>& fill)
{
    // A quarter of a megabyte each.
    static KeptTables<std::pair<std::type_index, std::vector<float>>, std::vector<float>> tables(64);
    return Table(tables.get({kind, std::move(numbers)}, [&] {
        std::vector<float> entries(Table::size);
        fill(entries.data());
        return entries;
    }));
}

Table curveOf(const float* points)
{
    return keptTable({points, points + 12}, [=](float* entries) { curveTable(points, entries); });
}

void makeGain(float* curve)
{
    curve[0] = 0;
    // An entry of 0.75 at i = 32768 becomes about 1.5, as 0.5 * 1.5 gives the curve's 0.75.
    for (int i = 1; i < Table::size; ++i)
        curve[i] = float(curve[i] * (65535.0 / i));
}

Table curveGainOf(const float* points)
{
    return keptTable({points, points + 12}, [=](float* entries) {
        curveTable(points, entries);
        makeGain(entries);
    });
}

Table stepGain(float width)
{
    // With width 0.25, x = 0.6 comes down to 0.5, a gain of about 0.83.
    return tableOf([](double x, float width) { return x > 0 ? (x - std::fmod(x, width)) / x * 0.99 + 0.005 : 0; },
                   width);
}
