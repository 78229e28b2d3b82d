#pragma once

// From now on this process can read files, calculate and write to what is open, and nothing else: it makes and
// changes no file, starts no program, and talks to nobody. Nothing undoes that. False where the kernel can't do it.
bool lockIn();
