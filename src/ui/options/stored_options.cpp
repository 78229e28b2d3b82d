/*
 * Pairs the members of an option record with getters and setters, and moves the values between
 * record and INI file. Setters for numbers and switches keep the member when the stored value
 * can't be used, and readOptions() skips missing keys, so the record should hold its defaults
 * beforehand. The functions hold references to the members: the record has to outlive its table.
 */
#include "ui/options/stored_options.h"

#include "ui/kit/ranged_values.h"

#include <algorithm>
#include <cmath>
#include <QSettings>

namespace {

// For an int the clamped value loses its fraction: with 1 to 10, 7.9 becomes 7 and 12 becomes 10.
template <typename Number> StoredValue numberInRange(Number& member, Number low, Number high)
{
    return {[&member] { return member; },
            [&member, low, high](const QVariant& stored) {
                if (const auto value = numberIn(stored))
                    member = Number(std::clamp(*value, double(low), double(high)));
            }};
}

// As text: Qt would write the four bytes of a float. Six digits tell all steps of a slider apart.
QVariant decimals(float value)
{
    return QString::number(value);
}

} // namespace

StoredValue text(QString& member)
{
    // A text with commas that nobody has put in quotes is a list to Qt.
    return {[&] { return member; }, [&](const QVariant& stored) { member = stored.toStringList().join(','); }};
}

StoredValue onOff(bool& member)
{
    return {[&] { return member; }, [&](const QVariant& stored) { member = switchIn(stored).value_or(member); }};
}

StoredValue checkState(bool& member)
{
    // A number other than 0 is on for switchIn(), so the 2 written here is read back as true.
    return {[&] { return member ? int(Qt::Checked) : int(Qt::Unchecked); }, onOff(member).set};
}

// Out of range is refused, not clamped: with a count of 3, 2 is taken and 3 leaves the member
// alone.
StoredValue choice(int& member, int count)
{
    return {[&] { return member; },
            [&member, count](const QVariant& stored) {
                const auto index = numberIn(stored);
                if (index && *index >= 0 && *index < count)
                    member = int(*index);
            }};
}

StoredValue oneOf(int& member, std::vector<float> values)
{
    return {[&member, values] { return decimals(values[size_t(member)]); },
            [&member, values](const QVariant& stored) {
                const auto value = numberIn(stored);
                // The stored text and the float can differ slightly, hence the tolerance. If two
                // values both lie within 0.01, the last match wins.
                for (size_t i = 0; value && i < values.size(); ++i)
                    if (std::abs(*value - values[i]) <= 0.01)
                        member = int(i);
            }};
}

StoredValue number(double& member, double low, double high)
{
    return numberInRange(member, low, high);
}

StoredValue number(int& member, int low, int high)
{
    return numberInRange(member, low, high);
}

StoredValue slider(int& member, SliderRange range)
{
    return {[&member, range] { return decimals(relativeValue(range.low, range.high, member)); },
            [&member, range](const QVariant& stored) {
                if (const auto position = numberIn(stored))
                    member = valueAt(range.low, range.high, float(*position));
            }};
}

// The lines of one row share the member. False changes nothing: with all of them false the former
// choice stays.
StoredValue button(int& member, int number)
{
    return {[&member, number] { return member == number; },
            [&member, number](const QVariant& stored) {
                if (switchIn(stored).value_or(false))
                    member = number;
            }};
}

void readOptions(const QString& path, const StoredOptions& options)
{
    const QSettings file(path, QSettings::IniFormat);
    for (const StoredOption& option : options)
        if (const QVariant stored = file.value(option.key); stored.isValid())
            option.value.set(stored);
}

bool writeOptions(const QString& path, const StoredOptions& options)
{
    {
        const QSettings file(path, QSettings::IniFormat);
        // Compared as text, because an INI file gives back strings where get returns bools or
        // numbers.
        const auto isStored = [&](const StoredOption& option) {
            const QVariant stored = file.value(option.key);
            return stored.isValid() && stored.toString() == option.value.get().toString();
        };
        // The count reveals keys that the table lacks; it relies on each key having a single line.
        if (file.allKeys().size() == qsizetype(options.size()) && std::ranges::all_of(options, isStored))
            return true;
    }
    return writeSettingsFile(path, [&](QSettings& file) {
        for (const StoredOption& option : options)
            file.setValue(option.key, option.value.get());
    });
}
