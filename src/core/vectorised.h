#pragma once

// For functions whose loops the compiler should also build for processors with 256-bit vectors; the right one is chosen
// when the program starts. Both give the same numbers.
#define VECTORISED [[gnu::target_clones("avx2", "default")]]
