#pragma once

// Short calls of the image core for pictures of a series.

#include "core/operator_controls.h"
#include "core/operator_params.h"
#include "model/photo/exposure.h"

// Changes a picture in place. An MP_RESULT.
int applyOperator(const char* name, const PictureView& picture, MP_Params params);

// One picture as it would look with another exposure; 0.5 is the neutral value.
int reExposePicture(const PictureView& from, const PictureView& to, float formerValue, float value);

// Of a picture, 0..1.
float meanLuminance(const PictureView& picture);
void measureExtremes(const PictureView& picture, MP_Params& params); // the darkest and the brightest luminance
