#pragma once

// Tables are kept with the numbers they were built from, since the next call mostly brings the same ones: a preview
// tile has fewer pixels than a table has entries. For static objects, from any thread.

#include "core/row_bands.h"

#include <algorithm>
#include <functional>
#include <list>
#include <memory>
#include <mutex>
#include <vector>

// rule(i) for all 16-bit values.
template <typename T, typename Rule> std::vector<T> tableOfChannels(const Rule& rule)
{
    std::vector<T> table(65536);
    forRows(
        65536,
        [&](int first, int end) {
            for (int i = first; i < end; ++i)
                table[i] = T(rule(i));
        },
        16, 4096);
    return table;
}

void releaseKeptTables(); // those in use live on with whoever uses them
void atTableRelease(std::function<void()> release);

template <typename Numbers, typename Table> class KeptTables
{
public:
    explicit KeptTables(size_t most) : m_most(most)
    {
        atTableRelease([this] { clear(); });
    }
    void clear()
    {
        const std::lock_guard lock(m_mutex);
        m_tables.clear();
    }

    // The table of these numbers; build() makes it when it isn't there.
    template <typename Build> std::shared_ptr<const Table> get(const Numbers& numbers, const Build& build)
    {
        {
            const std::lock_guard lock(m_mutex);
            const auto found = std::find_if(m_tables.begin(), m_tables.end(),
                                            [&](const Entry& entry) { return entry.numbers == numbers; });
            if (found != m_tables.end()) {
                m_tables.splice(m_tables.begin(), m_tables, found);
                return found->table;
            }
        }
        const auto table = std::make_shared<const Table>(build());
        const std::lock_guard lock(m_mutex);
        m_tables.push_front({numbers, table});
        if (m_tables.size() > m_most)
            m_tables.pop_back();
        return table;
    }

private:
    struct Entry
    {
        Numbers numbers;
        std::shared_ptr<const Table> table;
    };
    std::mutex m_mutex;
    std::list<Entry> m_tables; // the one used last stands first
    const size_t m_most;
};
