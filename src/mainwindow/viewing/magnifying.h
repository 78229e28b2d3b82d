#pragma once

class HDRMainWindow;

// The magnifier of the post-processing dock follows the pointer in the preview and the picture there; a key locks
// it.
void connectMagnifier(HDRMainWindow& window);
