#pragma once

// A field keeps the keyboard after Enter, and would swallow keys that mean something to its window: under X11
// Ctrl+E and Ctrl+U edit the line. From this call on the window's shortcuts come first, but for the keys that
// everybody edits with; in a number box, letters are the window's too. The bases of docks and windows call it.
void keepKeysForShortcuts();
