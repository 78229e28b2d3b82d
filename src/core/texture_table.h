#pragma once

// 1024 numbered pictures that operators lay over a photo: shapes of apertures, paper, stars. Whoever loads textures
// fills the slots that somebody asked for.

constexpr int textureSlotCount = 1024;

// What of a picture its thumbnail shows
enum TextureKind {
    GreenTexture = 0,
    ColourTexture = 1, // magenta stands for nothing
    PaleTexture = 2,   // its colours, halfway towards grey
    SlopeTexture = 3,  // the height in green, lit by the slope in red
};

// The folder of the program's own texture files; may be empty.
void MP_UI_SetTexturePath(const char* path);
const char* MP_UI_GetTexturePath();

void MP_UI_AllocTexture(int slot, int width, int height, int bytesPerPixel, int kind);
int MP_UI_SetTexture(int slot, int width, int height, void* data, int bytesPerPixel); // takes a block of malloc
void MP_UI_FreeTexture(int slot);
void MP_UI_FreeTextureTable();

int MP_UI_SetTextureRequested(int slot, int wanted);
int MP_UI_GetTextureRequested(int slot);

// Null and -1 for an empty slot or one that does not exist; 0 bytes a pixel.
void* MP_getTextureData(int slot);
int MP_getTextureWidth(int slot);
int MP_getTextureHeight(int slot);
int MP_getTextureBytesPerPixel(int slot);
int MP_getTextureKind(int slot);
float MP_UI_GetTextureMemory(); // bytes
