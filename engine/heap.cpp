#include "engine/heap.h"

#include <malloc.h>

void keepSpareMemory()
{
    mallopt(M_MMAP_THRESHOLD, 32 << 20);
    mallopt(M_TRIM_THRESHOLD, 64 << 20);
    // Composing takes many megabytes for a moment; in a heap of its own the sound's thread would keep them.
    mallopt(M_ARENA_MAX, 1);
}

void giveBackSpareMemory() { malloc_trim(0); }
