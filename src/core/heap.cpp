#include "core/heap.h"

#include "core/scratch.h"

#include <malloc.h>

void keepLargeBlocksOutOfHeap()
{
    mallopt(M_MMAP_THRESHOLD, largeBlock);
}

void releaseIdleMemory()
{
    MP_freeTempBuffer();
    malloc_trim(0);
}
