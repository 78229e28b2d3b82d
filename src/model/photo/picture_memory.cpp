/*
 * Gets memory for pictures and weight maps from the system with mmap, anonymous or backed by a
 * file, and returns it through the ReleasePages deleter, which carries the byte count. Unwritten
 * weight maps share one block of zeros, and edit() gives a map its own pages before the first
 * write.
 */
#include "model/photo/picture_memory.h"

#include "ui/user_paths.h"

#include <algorithm>
#include <fcntl.h>
#include <mutex>
#include <QTemporaryFile>
#include <sys/mman.h>

// Pages come from the system, which clears them when they are first touched. In large pages that takes a tenth of
// the time.
template <typename T> static std::unique_ptr<T[], ReleasePages> newPages(size_t values)
{
    // mmap refuses a length of 0, so an empty request gets one value.
    const size_t bytes = std::max<size_t>(values, 1) * sizeof(T);
    void* const pages = mmap(nullptr, bytes, PROT_READ | PROT_WRITE, MAP_PRIVATE | MAP_ANONYMOUS, -1, 0);
    if (pages == MAP_FAILED)
        return nullptr;
    madvise(pages, bytes, MADV_HUGEPAGE);
    return {static_cast<T*>(pages), ReleasePages{bytes}};
}

void ReleasePages::operator()(void* pages) const
{
    munmap(pages, bytes);
}

PixelBuffer newPixels(size_t values)
{
    return newPages<uint16_t>(values);
}

void releasePages(const PixelBuffer& pixels)
{
    // Clears only private anonymous pages, as from newPixels; those from newPixelsOnDisk would
    // come back from their file.
    if (pixels)
        madvise(pixels.get(), pixels.get_deleter().bytes, MADV_DONTNEED);
}

PixelBuffer newPixelsOnDisk(size_t values)
{
    const size_t bytes = std::max<size_t>(values, 1) * sizeof(uint16_t);
    QTemporaryFile file(userDataPath() + "pictureXXXXXX");
    // Reserves the space now; otherwise a full drive would show only as a crash on writing.
    if (!file.open() || posix_fallocate(file.handle(), 0, off_t(bytes)) != 0)
        return nullptr;
    // The mapping keeps the space after the file is closed and removed on return.
    void* const pages = mmap(nullptr, bytes, PROT_READ | PROT_WRITE, MAP_SHARED, file.handle(), 0);
    return {pages == MAP_FAILED ? nullptr : static_cast<uint16_t*>(pages), ReleasePages{bytes}};
}

namespace {

// Pages that are only read take no memory.
std::shared_ptr<int16_t[]> sharedZeros(size_t size)
{
    static std::mutex mutex;
    static std::weak_ptr<int16_t[]> zeros;
    static size_t zerosSize = 0;

    const std::lock_guard lock(mutex);
    std::shared_ptr<int16_t[]> plane = zeros.lock();
    // A larger request gets a new plane, while older maps keep theirs alive.
    if (!plane || zerosSize < size) {
        plane = newPages<int16_t>(size);
        zeros = plane;
        zerosSize = size;
    }
    return plane;
}

} // namespace

bool ManualWeightMap::reset(size_t size)
{
    m_Values = sharedZeros(size);
    m_Size = m_Values ? size : 0;
    m_bBlank = true;
    return m_Values != nullptr;
}

int16_t* ManualWeightMap::edit()
{
    if (m_bBlank && m_Values) {
        std::shared_ptr<int16_t[]> own = newPages<int16_t>(m_Size);
        if (!own)
            return nullptr;
        m_Values = std::move(own);
        m_bBlank = false;
    }
    return m_Values.get();
}
