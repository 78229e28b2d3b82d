#pragma once

// What streaks leave on the pixels they pass, summed over all streaks.
//
// Deposits are whole numbers, so their sums don't depend on who adds first. Each thread adds into tiles of its own,
// which it takes when a streak first touches them, and from time to time hands them in to the picture's sums.

#include "operators/frame/operator_call.h"

#include <memory>
#include <mutex>

template <int channels> class Deposits
{
public:
    static constexpr float unit = 1 << 24; // stands for 1

    // One thread's share of the sums
    class Tiles
    {
    public:
        explicit Tiles(Deposits& sums);

        int64_t* at(int x, int y) // the sums of a pixel, to add to
        {
            const int place = (y >> tileBits) * m_across + (x >> tileBits);
            int64_t* tile = m_byPlace[place];
            if (!tile) [[unlikely]]
                tile = take(place);
            return tile + (((y & (tileSide - 1)) << tileBits) + (x & (tileSide - 1))) * channels;
        }
        size_t count() const { return m_taken.size(); }
        void handIn();

    private:
        int64_t* take(int place);

        Deposits& m_sums;
        int m_across;
        std::vector<int64_t*> m_byPlace;       // null: not touched
        std::vector<int> m_taken;              // the places of the first tiles of the stock
        std::vector<Scratch<int64_t>> m_stock; // in large batches, which the processor finds its way in faster
    };

    // traceBlock(tiles, block) follows the streaks that start in a block. Takes the share `until` of the
    // progress that is left, and ends early with the abort flag.
    using TraceBlock = std::function<void(Tiles& tiles, const Area& block)>;
    Deposits(const OperatorCall& call, float until, const TraceBlock& traceBlock); // throws std::bad_alloc

    float largest() const;
    Scratch<float> times(float factor) const; // all sums, interleaved

private:
    static constexpr int tileBits = 5, tileSide = 1 << tileBits;

    int m_width, m_height;
    Scratch<int64_t> m_sums;
    std::vector<std::mutex> m_locks; // one for each row of tiles
};

extern template class Deposits<1>;
extern template class Deposits<3>;
