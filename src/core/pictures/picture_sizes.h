#pragma once

// How large a photo may be, and how large its preview is.

void MP_UI_LimitImageSize(int width, int height, int* limitedWidth, int* limitedHeight);
void MP_UI_CalcPreviewSize(float width, float height, float megapixels, float* previewWidth, float* previewHeight,
                           float* scale);
float MP_calcScalingFactor(int width, int height, int targetWidth, int targetHeight);

int MP_UI_GetImageReduction(); // by how much MP_UI_LimitImageSize reduced the picture
void resetImageReduction();
