#pragma once

// A function of one value as a table over all 65536 channel values. Tables are kept together with the numbers they
// were built from: a preset tile has fewer pixels than a table has entries.

#include "core/colour.h"
#include "core/row_bands.h"

#include <memory>
#include <typeinfo>
#include <vector>

class Table
{
public:
    static constexpr int size = 65536;
    using Data = std::shared_ptr<const std::vector<float>>;
    explicit Table(Data data) : m_data(std::move(data)), m_entries(m_data->data()) {}

    // x is limited to 0..1. The limits are set on the integer: set on the float, they keep loops from becoming
    // vectors.
    float operator()(float x) const
    {
        const int i = int(x * 65535.0f + 1 / 64.0f);
        return m_entries[std::min(std::max(i, 0), 65535)];
    }
    Colour operator()(Colour c) const { return {(*this)(c.r), (*this)(c.g), (*this)(c.b)}; }
    float operator[](int value) const { return m_entries[value]; } // value 0..65535
    const float* data() const { return m_entries; }

private:
    Data m_data;
    const float* m_entries;
};

// The kept table of this kind and these numbers, or a new one that `fill` writes.
Table keptTable(const std::type_info& kind, std::vector<float> numbers,
                const std::function<void(float* entries)>& fill);

// Each lambda is a kind of its own.
template <typename Fill> Table keptTable(std::vector<float> numbers, const Fill& fill)
{
    return keptTable(typeid(Fill), std::move(numbers), fill);
}

// The table of function(x, numbers...) for x = 0..1. The function itself may hold nothing: what it depends on are
// the numbers.
template <typename Function, typename... Numbers> Table tableOf(Function function, Numbers... numbers)
{
    static_assert(std::is_empty_v<Function>, "pass what the function depends on as numbers");
    return keptTable({float(numbers)...}, [=](float* entries) {
        const auto fill = [&](int first, int end) {
            for (int i = first; i < end; ++i)
                entries[i] = float(function(fromChannel(uint16_t(i)), numbers...));
        };
        forRows(Table::size, fill, 4, 4096);
    });
}

// x^exponent
inline Table powerTable(float exponent)
{
    return tableOf([](float x, float e) { return std::pow(x, e); }, exponent);
}

// function(|x|) with the sign of x
inline float withSign(const Table& function, float x)
{
    return std::copysign(function(std::fabs(x)), x);
}
inline Colour withSign(const Table& function, Colour c)
{
    return {withSign(function, c.r), withSign(function, c.g), withSign(function, c.b)};
}

// The curve that a control's row describes: x and y of six points.
Table curveOf(const float* points);
// The same as a gain: what a pixel of this luminance is multiplied with to reach the curve. Black stays black.
Table curveGainOf(const float* points);
void makeGain(float* curve); // turns the entries of a curve's table into gains
// The gain that brings luminances down to steps of this width.
Table stepGain(float width);
