#pragma once

// For functions whose loops the compiler should also build for processors with 256-bit vectors; the right one is
// chosen when the program starts. Both give the same numbers.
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
