/*
 * Runs the tracing of streaks on several threads and gathers what they deposit. The constructor
 * does all of it: it clears the sums, lets threads claim blocks from a shared counter in timed
 * rounds, and finally hands in the tiles that are still out. Locks guard the sums only while tiles
 * are handed in. The results are read without them, which works because tracing is over once the
 * constructor returns.
 */
#include "operators/streaks/deposits.h"

#include "core/settings.h"
#include "core/stopwatch.h"

#include <atomic>

template <int channels>
Deposits<channels>::Tiles::Tiles(Deposits& sums)
    : m_sums(sums), m_across((sums.m_width + tileSide - 1) / tileSide), m_byPlace(m_across * sums.m_locks.size())
{
}

template <int channels> int64_t* Deposits<channels>::Tiles::take(int place)
{
    // For three channels a tile takes 24576 bytes, so a batch holds 171 tiles.
    constexpr size_t tileLength = tileSide * tileSide * channels, batchBytes = 4 << 20;
    constexpr size_t batch = batchBytes / (tileLength * sizeof(int64_t)) + 1;
    const size_t number = m_taken.size();
    // Handing in empties m_taken but keeps the stock, so its batches are used again before a new
    // one is added.
    if (number == m_stock.size() * batch)
        m_stock.emplace_back(batch * tileLength);
    m_taken.push_back(place);
    m_byPlace[place] = &m_stock[number / batch][number % batch * tileLength];
    // A tile that is used again still holds sums that were already handed in.
    std::fill_n(m_byPlace[place], tileLength, 0);
    return m_byPlace[place];
}

VECTORISED static void addSums(const int64_t* __restrict from, int count, int64_t* __restrict to)
{
    for (int i = 0; i < count; ++i)
        to[i] += from[i];
}

// Afterwards no pointer from at() may be used, as its tile can be taken for another place. Each
// lock covers one row of tiles and is held for one tile, so threads wait only when they meet in
// the same row.
template <int channels> void Deposits<channels>::Tiles::handIn()
{
    for (const int place : m_taken) {
        int64_t* const tile = std::exchange(m_byPlace[place], nullptr);
        const int left = place % m_across * tileSide, top = place / m_across * tileSide;
        const std::lock_guard lock(m_sums.m_locks[place / m_across]);
        // Tiles at the right and bottom may stick out of the picture: at width 100 the last one
        // starts at 96 and adds only 4 columns.
        for (int y = top; y < std::min(top + tileSide, m_sums.m_height); ++y)
            addSums(tile + (y - top) * tileSide * channels, std::min(tileSide, m_sums.m_width - left) * channels,
                    &m_sums.m_sums[(size_t(y) * m_sums.m_width + left) * channels]);
    }
    m_taken.clear();
}

template <int channels>
Deposits<channels>::Deposits(const OperatorCall& call, float until, const TraceBlock& traceBlock)
    : m_width(call.width), m_height(call.height), m_sums(size_t(m_width) * m_height * channels),
      m_locks((m_height + tileSide - 1) / tileSide)
{
    const size_t rowLength = size_t(m_width) * channels;
    forEachRow(m_width, m_height, [&](int y) { std::fill_n(&m_sums[y * rowLength], rowLength, 0); });

    // Streaks that start in one block of pixels mostly run over the same tiles.
    constexpr int blockSide = 64, mostTiles = 1024, millisecondsOfRound = 200;
    const Tiling tiling(call.area(), blockSide, blockSide);
    const int blocks = tiling.count();
    const int threads = std::clamp(MP_UI_GetThreadCount(), 1, blocks);
    std::vector<Tiles> tiles;
    for (int thread = 0; thread < threads; ++thread)
        tiles.emplace_back(*this);

    // In rounds, for nothing may run while progress is reported.
    for (std::atomic<int> next = 0; next < blocks && call.goesOn(until * float(next) / float(blocks));) {
        const double start = MP_getTime();
        forEach(threads, [&](int thread) {
            for (int block; (block = next++) < blocks;) {
                traceBlock(tiles[thread], tiling[block]);
                // Checked between blocks only, so a single block may take more tiles than this.
                if (tiles[thread].count() > mostTiles)
                    tiles[thread].handIn();
                // Time is checked after a block is traced, so no claimed block is lost and every
                // round gets further.
                if (MP_getElapsedSince(start) > millisecondsOfRound)
                    break;
            }
        });
    }
    forEach(threads, [&](int thread) { tiles[thread].handIn(); });
    call.startMainPassAt(until);
}

template <int channels> float Deposits<channels>::largest() const
{
    return float(*std::max_element(m_sums.data(), m_sums.data() + m_sums.size())) / unit;
}

template <int channels> Scratch<float> Deposits<channels>::times(float factor) const
{
    Scratch<float> values(m_sums.size());
    const size_t rowLength = size_t(m_width) * channels;
    forEachRow(m_width, m_height, [&](int y) {
        for (size_t i = y * rowLength; i < (y + 1) * rowLength; ++i)
            values[i] = float(m_sums[i]) * (factor / unit);
    });
    return values;
}

// The members are defined in this file, so another number of channels needs its own line here and
// in the header.
template class Deposits<1>;
template class Deposits<3>;
