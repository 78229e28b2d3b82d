#pragma once

// The result in full size, for files, while the user goes on seeing what the preview shows.

#include "model/photo/exposure.h"

#include <functional>

class HDRMainWindow;

// Does the work while the series has its stack and depth in full size. False: the calculation or the work failed.
bool atFullSize(HDRMainWindow& window, const std::function<bool()>& work);

// The stage's picture. It is calculated when it isn't there, once for each state of the document.
// Null pixels: that failed, and the user knows.
PictureView fullSizePicture(HDRMainWindow& window);
