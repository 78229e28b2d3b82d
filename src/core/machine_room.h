#pragma once

// How much room the machine has: memory in megabytes, disk space in gigabytes (-1 when unknown).

void MP_UI_GetMemoryBudget(float* total, float* available);
void setMemoryBudget(float total, float available); // answers with these numbers from now on; 0, 0: the machine's
void MP_UI_GetDiskSpace(const char* path, double* total, double* free);
