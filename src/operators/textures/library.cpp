/*
 * Serves pictures by slot number: a request locks its slot, hands out what the core's table holds,
 * and otherwise fills the slot from a noted file or a family's recipe. Both ways end in one
 * conversion to 8 or 16 bits. A scan of the folders only notes a path and a size for a slot and
 * frees the slots whose note has changed, so that their next request makes them anew. Folders have
 * to be added before the scan to count in it.
 */
#include "operators/textures/library.h"

#include "core/log.h"
#include "core/row_bands.h"
#include "core/texture_table.h"
#include "operators/textures/families.h"

#include <mutex>
#include <QDir>
#include <QFile>
#include <QRegularExpression>
#include <QtEndian>

namespace {

struct TextureFile
{
    QString path;
    int width = 0, height = 0; // as its name says

    bool operator==(const TextureFile&) const = default;
};

// A mutex for each, so that several pictures can be drawn side by side.
struct Slot
{
    // Guards the slot's note and its entry in the core's table; inTable, read and draw rely on
    // their caller to hold it.
    std::mutex mutex;
    TextureFile file;
};
Slot allSlots[textureSlotCount];
QStringList addedFolders;

bool exists(int slot)
{
    return slot >= 0 && slot < textureSlotCount;
}

TexturePicture inTable(int slot)
{
    if (!MP_getTextureData(slot))
        return {};
    return {MP_getTextureWidth(slot), MP_getTextureHeight(slot), MP_getTextureBytesPerPixel(slot),
            MP_getTextureKind(slot), MP_getTextureData(slot)};
}

// Fills a slot with channel(i), 0..65535, for all channels of all pixels. Without memory it stays empty.
template <typename Channel>
void fillSlot(int slot, const TextureFamily& family, int width, int height, const Channel& channel)
{
    MP_UI_AllocTexture(slot, width, height, family.bits == 8 ? 3 : 6, family.kind);
    void* const data = MP_getTextureData(slot);
    if (!data)
        return;
    const auto fillRows = [&](int first, int end) {
        // An 8-bit family keeps the upper byte, without rounding: 65535 becomes 255, and 255
        // becomes 0.
        for (size_t i = size_t(first) * width * 3; i < size_t(end) * width * 3; ++i)
            if (family.bits == 8)
                static_cast<uint8_t*>(data)[i] = uint8_t(channel(i) >> 8);
            else
                static_cast<uint16_t*>(data)[i] = uint16_t(channel(i));
    };
    forRows(height, fillRows, width);
}

// False leaves the slot untouched, so that it can be drawn instead. Want of memory for the slot
// still gives true, and the slot stays empty.
bool read(int slot, const TextureFamily& family, const TextureFile& noted)
{
    const auto isSide = [](int side) { return side >= 2 && side <= 4096; };
    const bool fits = family.hasFixedSize ? noted.width == family.width && noted.height == family.height
                                          : isSide(noted.width) && isSide(noted.height);
    QFile file(noted.path);
    if (!fits || !file.open(QIODevice::ReadOnly))
        return false;
    const qint64 length = qint64(noted.width) * noted.height * 6;
    if (file.size() != length)
        return false;
    // A read may come up short although the size was right, and the lambda below goes up to the
    // last byte.
    const QByteArray content = file.read(length);
    if (content.size() != length)
        return false;
    fillSlot(slot, family, noted.width, noted.height,
             [&](size_t i) { return qFromLittleEndian<quint16>(content.constData() + 2 * i); });
    return true;
}

void draw(int slot, const TextureFamily& family)
{
    Drawing drawing(family.width, family.height, uint32_t(slot));
    family.recipe(drawing, slot - family.firstSlot);
    // Takes the drawing as one run of floats, which needs pixels of just r, g and b, without gaps,
    // row after row.
    const float* const channels = &drawing.at(0, 0).r;
    fillSlot(slot, family, family.width, family.height, [=](size_t i) { return toChannel(channels[i]); });
}

} // namespace

TexturePicture texture(int slot)
{
    if (!exists(slot))
        return {};
    // Held while the picture is made: a second caller for this slot waits and then finds it in the
    // table. A recipe must not ask for its own slot, as the mutex can't be locked twice.
    const std::lock_guard lock(allSlots[slot].mutex);
    const TextureFamily* const family = textureFamilyOf(slot);
    if (MP_getTextureData(slot) || !family)
        return inTable(slot);
    try {
        TextureFile& file = allSlots[slot].file;
        if (!file.path.isEmpty() && !read(slot, *family, file)) {
            logLine("The texture %s can't be used", QFile::encodeName(file.path).constData());
            // Without a note the drawing below steps in, and the next loadTextures sees a change
            // if the file is still there, so it is tried again.
            file = {};
        }
        if (file.path.isEmpty())
            draw(slot, *family);
    } catch (const std::bad_alloc&) {
        // Leaves no half-filled slot, which later calls would take for a finished picture.
        MP_UI_FreeTexture(slot);
    }
    return inTable(slot);
}

int chosenSlot(int firstSlot, int count, float slider)
{
    // The 0.05 makes up for sliders rounded down: 0.4285 among 8 slots gives 2.9995, which alone
    // would fall to 2, but 3.0495 gives 3. A slider at 1 gives 7.05, still the last slot.
    return firstSlot + int(clamp01(slider) * float(count - 1) + 0.05f);
}

void addTextureFolder(const QString& folder)
{
    if (!addedFolders.contains(folder))
        addedFolders.append(folder);
}

void loadTextures()
{
    static const QRegularExpression fileName(R"(^(\d{4})_(\d{1,9})x(\d{1,9})\.rgb$)");
    std::vector<TextureFile> files(textureSlotCount);
    for (const QString& path : addedFolders + QStringList(QFile::decodeName(MP_UI_GetTexturePath()))) {
        if (path.isEmpty())
            continue;
        const QDir folder(path);
        for (const QString& name : folder.entryList(QDir::Files, QDir::Name)) {
            const QRegularExpressionMatch match = fileName.match(name);
            const int slot = match.hasMatch() ? match.captured(1).toInt() : -1;
            // Has to give null for -1 and for numbers beyond the table, since files[slot] is used
            // below without a check of its own.
            const TextureFamily* const family = textureFamilyOf(slot);
            if (family && (!family->hasSlider || MP_UI_GetTextureRequested(slot)) && files[slot].path.isEmpty())
                files[slot] = {folder.absoluteFilePath(name), match.captured(2).toInt(), match.captured(3).toInt()};
        }
    }
    for (int slot = 0; slot < textureSlotCount; ++slot) {
        const std::lock_guard lock(allSlots[slot].mutex);
        // std::exchange returns the old note, so a slot is freed where its file came, went or
        // moved, and the others keep their pictures.
        if (std::exchange(allSlots[slot].file, files[slot]) != files[slot])
            MP_UI_FreeTexture(slot);
    }
}

bool isTextureMade(int slot)
{
    if (!exists(slot))
        return false;
    const std::lock_guard lock(allSlots[slot].mutex);
    return MP_getTextureData(slot) != nullptr;
}

void freeTexture(int slot)
{
    if (!exists(slot))
        return;
    const std::lock_guard lock(allSlots[slot].mutex);
    MP_UI_FreeTexture(slot);
}

void FreeAllTextures()
{
    for (int slot = 0; slot < textureSlotCount; ++slot)
        freeTexture(slot);
}
