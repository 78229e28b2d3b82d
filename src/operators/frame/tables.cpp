#include "operators/frame/tables.h"

#include "core/spline.h"

#include <algorithm>
#include <list>
#include <mutex>
#include <typeindex>

namespace {

struct Kept {
    std::type_index kind;
    std::vector<float> numbers;
    Table::Data data;
};

std::mutex mutex;
std::list<Kept> keptTables;             // the one used last stands first
constexpr size_t mostKeptTables = 64;   // a quarter of a megabyte each

}  // namespace

Table keptTable(const std::type_info& kind, std::vector<float> numbers,
                const std::function<void(float* entries, int first, int end)>& fill)
{
    {
        const std::lock_guard lock(mutex);
        const auto found = std::find_if(keptTables.begin(), keptTables.end(), [&](const Kept& kept) {
            return kept.kind == std::type_index(kind) && kept.numbers == numbers;
        });
        if (found != keptTables.end()) {
            keptTables.splice(keptTables.begin(), keptTables, found);
            return Table(found->data);
        }
    }
    const auto entries = std::make_shared<std::vector<float>>(65536);
    forRows(65536, [&](int first, int end) { fill(entries->data(), first, end); }, 4, 4096);

    const std::lock_guard lock(mutex);
    keptTables.push_front({std::type_index(kind), std::move(numbers), entries});
    if (keptTables.size() > mostKeptTables)
        keptTables.pop_back();
    return Table(entries);
}

Table curveOf(const float* points)
{
    struct Curve {};
    return keptTable(typeid(Curve), {points, points + 12}, [=](float* entries, int first, int) {
        if (first == 0)
            curveTable(points, entries);   // solving the spline is most of the work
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
    struct CurveGain {};
    return keptTable(typeid(CurveGain), {points, points + 12}, [=](float* entries, int first, int) {
        if (first == 0) {
            curveTable(points, entries);
            makeGain(entries);
        }
    });
}
