/*
 * Holds a fixed table of slots, each with a block of pixels, its measures and a mark that somebody
 * wants it. Writers find a slot through at and ignore numbers outside the table; getters go
 * through read, which answers those with an empty texture. Freeing a slot keeps its mark, so a
 * loader can still see what to fill. There is no lock: callers must keep changes apart from reads
 * in other threads.
 */
#include "core/texture_table.h"

#include <cstdlib>
#include <string>

namespace {

struct Texture
{
    void* data = nullptr;
    int width = -1, height = -1, bytesPerPixel = 0, kind = -1;
    int wanted = 0;
};
Texture table[textureSlotCount];
std::string texturePath;

Texture* at(int slot)
{
    return slot >= 0 && slot < textureSlotCount ? &table[slot] : nullptr;
}
const Texture& read(int slot)
{
    static const Texture none;
    const Texture* texture = at(slot);
    return texture ? *texture : none;
}

} // namespace

void MP_UI_SetTexturePath(const char* path)
{
    texturePath = path ? path : "";
}
const char* MP_UI_GetTexturePath()
{
    return texturePath.c_str();
}

void MP_UI_AllocTexture(int slot, int width, int height, int bytesPerPixel, int kind)
{
    Texture* texture = at(slot);
    if (!texture)
        return;
    MP_UI_FreeTexture(slot);
    if (width < 1 || height < 1 || bytesPerPixel < 1)
        return;
    // The cast comes first so that the product is not formed in int: 40000 x 40000 pixels of 4
    // bytes are 6'400'000'000. The pixels start without content, and if malloc fails the slot
    // stays empty.
    if (void* data = std::malloc(size_t(width) * height * bytesPerPixel))
        *texture = {data, width, height, bytesPerPixel, kind, texture->wanted};
}

int MP_UI_SetTexture(int slot, int width, int height, void* data, int bytesPerPixel)
{
    // The kind is carried over, as this call has no parameter for it. The block will later go to
    // std::free.
    if (Texture* texture = at(slot))
        *texture = {data, width, height, bytesPerPixel, texture->kind, texture->wanted};
    return slot;
}

void MP_UI_FreeTexture(int slot)
{
    if (Texture* texture = at(slot); texture && texture->data) {
        // Everything but the mark returns to its default, so a second call finds null and does
        // nothing.
        std::free(texture->data);
        *texture = {.wanted = texture->wanted};
    }
}

void MP_UI_FreeTextureTable()
{
    for (Texture& texture : table) {
        std::free(texture.data);
        texture = {.wanted = texture.wanted};
    }
}

int MP_UI_SetTextureRequested(int slot, int wanted)
{
    if (Texture* texture = at(slot))
        texture->wanted = wanted;
    // Returned unchanged even if there is no such slot, so it says nothing about success.
    return slot;
}

int MP_UI_GetTextureRequested(int slot)
{
    return read(slot).wanted;
}
void* MP_getTextureData(int slot)
{
    return read(slot).data;
}
int MP_getTextureWidth(int slot)
{
    return read(slot).width;
}
int MP_getTextureHeight(int slot)
{
    return read(slot).height;
}
int MP_getTextureBytesPerPixel(int slot)
{
    return read(slot).bytesPerPixel;
}
int MP_getTextureKind(int slot)
{
    return read(slot).kind;
}

float MP_UI_GetTextureMemory()
{
    double bytes = 0;
    for (const Texture& texture : table)
        if (texture.data)
            bytes += double(texture.width) * texture.height * texture.bytesPerPixel;
    return float(bytes);
}
