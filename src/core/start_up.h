#pragma once

// The beginning and the end of the image core.

// Every setting to its start value; once, before all else.
void MP_UI_Init(const char* texturePath, int threadCount);
void MP_UI_Release();
