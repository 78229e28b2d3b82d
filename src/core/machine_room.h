#pragma once

// How much room the machine has: memory in megabytes, disk space in gigabytes (-1 when unknown).

#include <cstddef>

void MP_UI_GetMemoryBudget(float* total, float* available);
void setMemoryBudget(float total, float available); // answers with these numbers from now on; 0, 0: the machine's
void MP_UI_GetDiskSpace(const char* path, double* total, double* free);

constexpr double bytesPerMegabyte = 1 << 20;

// Whether so many bytes can be had and the program can still work. An allocation alone doesn't tell: the system
// grants what it hasn't got, and ends the program later.
bool isMemoryAvailable(double bytes);
constexpr double memoryReserve = 120'000'000; // stays free for the program

// New pages take no memory until they are written. How much writing all of them will still take.
double untouchedBytes(const void* pages, size_t bytes);

// How many pictures of this size, 1 to 16, fit into the memory that is available now.
int MP_probeBufferCount(int width, int height, int bytesPerPixel);
