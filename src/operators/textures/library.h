#pragma once

// The numbered pictures that operators lay over a photo. Each is made when it is first asked for, from a file if
// there is one, else by drawing it, and then stays in the core's texture table.

#include <cstdint>

class QString;

// Interleaved red, green and blue without gaps. It points into the table, until the slot is freed.
struct TexturePicture
{
    int width = 0, height = 0;
    int bytesPerPixel = 0; // 3 or 6
    int kind = -1;         // how its thumbnail is drawn
    const void* data = nullptr;

    explicit operator bool() const { return data != nullptr; }
    // Null for a picture of the other depth
    const uint8_t* bytes() const { return bytesPerPixel == 3 ? static_cast<const uint8_t*>(data) : nullptr; }
    const uint16_t* words() const { return bytesPerPixel == 6 ? static_cast<const uint16_t*>(data) : nullptr; }
};

// From any thread. Without data for a slot of no family, and for want of memory.
TexturePicture texture(int slot);

// The slot at a slider's place, 0..1, among the `count` slots from `firstSlot` on.
int chosenSlot(int firstSlot, int count, float slider);

// Files are raw little-endian 16-bit RGB, named by slot and size like "0550_64x64.rgb". They are looked for in the
// added folders, in their order, and then in the program's own; the first wins.
void addTextureFolder(const QString& folder);
void loadTextures(); // notes the files of the slots that are wanted; reads and draws nothing

// What is freed is made again when it is asked for. Not while an operator runs.
bool isTextureMade(int slot);
void freeTexture(int slot);
void FreeAllTextures();
