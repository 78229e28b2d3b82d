#pragma once

// The colours 0xRRGGBB with which the core draws for windows. They follow the style.

void MP_UI_SetLineColor(unsigned colour);
unsigned MP_UI_GetLineColor(int variant = 1); // 0 half as bright, 1 as it is, 2 brighter, 3 brightest
unsigned MP_UI_GetHighlightBlendColor();
