#pragma once

// The result in full size, for files, while the user goes on seeing what the preview shows.

#include "model/photo/exposure.h"

#include <functional>

class HDRMainWindow;

// Does the work while the series has its stack and depth in full size. False: the calculation or the work failed.
bool atFullSize(HDRMainWindow& window, const std::function<bool()>& work);

// The stage's picture, until the outermost CalculationScope ends. It is calculated when it isn't there, mostly once
// for each state of the document. Null pixels: that failed, and the user knows.
PictureView fullSizePicture(HDRMainWindow& window);

// What can be calculated again gives way: while the user works in preview size, nothing of full size outlives a
// calculation but the photos and what is painted into them. So nobody who needs memory has to ask others for it.
void releaseFullSize(HDRMainWindow& window);
