#pragma once

// Keeps the process from growing from series to series, by blocks that fit none of the next.

#include <cstddef>

constexpr size_t largeBlock = 4 << 20; // bytes

void keepLargeBlocksOutOfHeap(); // once, at the start: they go back to the system when they are freed
void releaseIdleMemory();        // when a series has ended: idle working memory, and the gaps in the heap
