#pragma once

// How much room the machine has: memory in megabytes, disk space in gigabytes (-1 when unknown).

void MP_UI_GetMemoryBudget(float* total, float* available);
void setMemoryBudget(float total, float available); // answers with these numbers from now on; 0, 0: the machine's
void MP_UI_GetDiskSpace(const char* path, double* total, double* free);

constexpr double bytesPerMegabyte = 1 << 20;

// How many pictures of this size, 1 to 16, fit into the memory that is available now.
int MP_probeBufferCount(int width, int height, int bytesPerPixel);
