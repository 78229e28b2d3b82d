#pragma once

// Builds a function's loops for processors with 256-bit vectors too, with the same numbers. g++ 14 breaks off where
// it is a template that a header's inline function calls with a lambda: such a function belongs into a .cpp file.
#define VECTORISED [[BUILT_FOR("avx2", "default")]]

// The thread sanitizer isn't ready yet when the choice is made, and clang, whose tools read our code, refuses the
// attribute on templates.
#if defined(__SANITIZE_THREAD__) || defined(__clang__)
#define BUILT_FOR(...) gnu::noinline
#else
#define BUILT_FOR(...) gnu::target_clones(__VA_ARGS__)
#endif

// So many pixels of a row are worked on together: enough for such loops, and few enough for the stack.
constexpr int runLength = 256;
