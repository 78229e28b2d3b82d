#include "core/heap.h"

#include "core/scratch.h"

#include <malloc.h>

void keepLargeBlocksOutOfHeap()
{
    mallopt(M_MMAP_THRESHOLD, largeBlock);
    // Or it would give back each smaller block at its end at once, and the next one would wait for fresh pages.
    mallopt(M_TRIM_THRESHOLD, largeBlock);
}

void releaseIdleMemory()
{
    MP_freeTempBuffer();
    malloc_trim(0);
}
