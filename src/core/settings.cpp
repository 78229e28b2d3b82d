#include "core/settings.h"

#include "core/geometry_mask.h"
#include "core/kept_tables.h"
#include "core/luminance_weights.h"
#include "core/machine_memory.h"
#include "core/scratch.h"
#include "core/stopwatch.h"
#include "core/texture_table.h"

#include <algorithm>
#include <atomic>
#include <cmath>
#include <cstdio>
#include <cstring>
#include <filesystem>
#include <malloc.h>

// ---- Settings with nothing but a value

namespace {

// May be read and written from any thread, and orders nothing else.
template <typename T> class Setting
{
public:
    Setting(T value) : m_value(value) {}
    void operator=(T value) { m_value.store(value, std::memory_order_relaxed); }
    operator T() const { return m_value.load(std::memory_order_relaxed); }

private:
    std::atomic<T> m_value;
};

} // namespace

#define SETTING(type, name, initial)                                                                               \
    static Setting<type> current##name = initial;                                                                  \
    void MP_UI_Set##name(type value)                                                                               \
    {                                                                                                              \
        current##name = value;                                                                                     \
    }                                                                                                              \
    type MP_UI_Get##name()                                                                                         \
    {                                                                                                              \
        return current##name;                                                                                      \
    }
#define SETTING_IN(type, name, initial, low, high)                                                                 \
    static Setting<type> current##name = initial;                                                                  \
    void MP_UI_Set##name(type value)                                                                               \
    {                                                                                                              \
        current##name = std::clamp<type>(value, low, high);                                                        \
    }                                                                                                              \
    type MP_UI_Get##name()                                                                                         \
    {                                                                                                              \
        return current##name;                                                                                      \
    }
#include "core/settings.def"
#undef SETTING_IN
#undef SETTING

static void resetSettings()
{
#define SETTING(type, name, initial) current##name = initial;
#define SETTING_IN(type, name, initial, low, high) current##name = initial;
#include "core/settings.def"
#undef SETTING_IN
#undef SETTING
}

// ---- Settings with a rule of their own

static Setting<int> threadCount = 32, calcMode = MP_CALCMODE_NONE, imageReduction = 1;
static Setting<int> luminanceFlags = 0, deGhostLocalMethod = 0;
static Setting<double> maxAllocation[4] = {0, 0, 0, 0};
static Setting<float> edgeProtectExponent = 1, edgeProtectMultiplier = 0;
static Setting<unsigned> lineColour = 0x8f8f8f;

int MP_UI_GetThreadCount()
{
    return threadCount;
}
int MP_UI_GetCalcMode()
{
    return calcMode;
}
int MP_UI_GetLoopstep()
{
    return 1;
}
int MP_UI_GetImageReduction()
{
    return imageReduction;
}

// Without a power to raise the channels to there is no luminance per pixel.
void MP_UI_SetLuminanceFlags(int flags)
{
    luminanceFlags = flags & 0xf00 ? flags : 0;
}
int MP_UI_GetLuminanceFlags()
{
    return luminanceFlags;
}

void MP_UI_SetDeGhostLocalMethod(int method)
{
    deGhostLocalMethod = method;
    std::printf("DeGhostLocalMethod: %d\n", method);
}
int MP_UI_GetDeGhostLocalMethod()
{
    return deGhostLocalMethod;
}

static bool isMode(int mode)
{
    return mode >= 0 && mode < 4;
}
void MP_UI_SetMaxMemAllocSize(int mode, double bytes)
{
    if (isMode(mode))
        maxAllocation[mode] = bytes;
}
double MP_UI_GetMaxMemAllocSize(int mode)
{
    return isMode(mode) ? double(maxAllocation[mode]) : 0;
}
double MP_UI_GetMaxMegapixels(int mode)
{
    return MP_UI_GetMaxMemAllocSize(mode) / 12 / 1'000'000;
}

void MP_UI_SetCalcMode(int mode)
{
    if (mode < MP_CALCMODE_CPU || mode > MP_CALCMODE_OPENCL_GPU)
        return;
    while (mode > MP_CALCMODE_CPU && maxAllocation[mode] <= 0)
        --mode;
    calcMode = mode;
}

void MP_UI_SetTMEdgeProtect(float strength)
{
    edgeProtectMultiplier = strength;
    edgeProtectExponent = float(1 - std::pow(double(strength), 0.4) * 0.7);
}
float MP_UI_GetTMEdgeProtectExponent()
{
    return edgeProtectExponent;
}
float MP_UI_GetTMEdgeProtectMultiplier()
{
    return edgeProtectMultiplier;
}

// ---- Colours, 0xRRGGBB

template <typename Rule> static unsigned perChannel(unsigned colour, Rule rule)
{
    return rule(colour >> 16 & 255, 16) << 16 | rule(colour >> 8 & 255, 8) << 8 | rule(colour & 255, 0);
}

void MP_UI_SetLineColor(unsigned colour)
{
    lineColour = colour;
}

unsigned MP_UI_GetLineColor(int variant)
{
    return perChannel(lineColour, [=](unsigned c, int) {
        switch (variant) {
        case 0:
            return c / 2;
        case 2:
            return std::min(c * 3 / 2, 255u);
        case 3:
            return std::min(c * 3, 255u);
        default:
            return c;
        }
    });
}

unsigned MP_UI_GetHighlightBlendColor()
{
    const unsigned background = MP_UI_GetBackgroundColor();
    return perChannel(0xff8528,
                      [=](unsigned c, int shift) { return (70 * c + 30 * (background >> shift & 255)) / 100; });
}

// ---- Alignment

static const AlignPreset alignPresets[4] = {
    {0.001f, 3, 0.04f, 50, 20, 20, 4, 8, 1, 30, 2, 0.12f, 80, 249, 0.2f, 0.001f},
    {0.0008f, 4, 0.06f, 70, 30, 30, 5, 10, 2, 50, 3, 0.15f, 100, 299, 0.2f, 0.001f},
    {0.0006f, 5, 0.09f, 85, 40, 60, 6, 12, 3, 70, 4, 0.16f, 100, 349, 0.2f, 0.001f},
    {0.0004f, 6, 0.12f, 100, 50, 90, 7, 14, 4, 100, 5, 0.17f, 100, 399, 0.2f, 0.001f},
};
static Setting<int> alignQuality = 1;

void MP_UI_SetAlignQuality(int quality)
{
    alignQuality = quality >= 0 && quality < 4 ? quality : 1;
    std::printf("Align Quality: %d\r\n", int(alignQuality));
}
const AlignPreset& alignPreset()
{
    return alignPresets[alignQuality];
}

// ---- The machine

static Setting<float> setTotal = 0, setAvailable = 0;

void setMemoryBudget(float total, float available)
{
    setTotal = total;
    setAvailable = available;
}

void MP_UI_GetMemoryBudget(float* total, float* available)
{
    float totalMB = setTotal, availableMB = setAvailable;
    if (totalMB <= 0) {
        const MachineMemory memory = machineMemory();
        totalMB = float(memory.total / 1048576);
        availableMB = float(memory.available / 1048576);
        availableMB += float(idleScratchBytes()) / 1048576; // given back when somebody needs it
    }
    if (total)
        *total = totalMB;
    if (available)
        *available = availableMB;
}

void MP_UI_GetDiskSpace(const char* path, double* total, double* free)
{
    std::error_code unknown;
    const std::filesystem::space_info disk = std::filesystem::space(path, unknown);
    const bool known = !unknown && disk.capacity > 0;
    if (total)
        *total = known ? double(disk.capacity) / 1024 / 1048576 : -1;
    if (free)
        *free = known ? double(disk.available) / 1024 / 1048576 : -1;
}

// ---- Sizes

void MP_UI_LimitImageSize(int width, int height, int* limitedWidth, int* limitedHeight)
{
    const bool isPicture = width >= 200 || height >= 200; // not a thumbnail, which says nothing about the picture
    int reduction = 1;
    while (width > 32767 || height > 32767 || int64_t(width) * height > int64_t(maxImagePixels)) {
        width /= 2;
        height /= 2;
        reduction *= 2;
    }
    if (isPicture)
        imageReduction = reduction;
    *limitedWidth = width;
    *limitedHeight = height;
}

void MP_UI_CalcPreviewSize(float width, float height, float megapixels, float* previewWidth, float* previewHeight,
                           float* scale)
{
    float w = width, h = height;
    for (float s = 1; w * h > megapixels * 1'000'000 && s >= 0.02f; s -= 0.001f) {
        w = width * s;
        h = height * s;
    }
    const float ratio = width > 0 ? w / width : 1;
    *previewWidth = std::trunc(w);
    *previewHeight = std::trunc(h);
    if (scale)
        *scale = ratio;
    MP_UI_SetPreviewScalingFactor(ratio);
}

float MP_calcScalingFactor(int width, int height, int targetWidth, int targetHeight)
{
    return float(std::max(targetWidth, targetHeight)) / float(std::max({width, height, 1}));
}

// ---- Progress

static std::atomic<float> progressMark = 0;

void MP_UI_SetProgress(float progress)
{
    progress = std::clamp(progress, 0.0f, 1.0f);
    float mark = progressMark;
    while (progress > mark && !progressMark.compare_exchange_weak(mark, progress)) {
    }
}
float MP_UI_GetProgress()
{
    return progressMark;
}
void MP_UI_ResetProgress()
{
    progressMark = 0;
}

// ---- Tables

template <typename T, typename Rule> static const T* tableOf(Rule rule)
{
    T* table = new T[65536]; // lives as long as the program
    for (int i = 0; i < 65536; ++i)
        table[i] = rule(i);
    return table;
}

const float* const MP_expTable = tableOf<float>([](int i) { return float(std::exp(-i / 65535.0)); });
const float* const MP_log2Table =
    tableOf<float>([](int i) { return i > 0 ? float(std::log2(1 + i / 65535.0)) : 0.001f; });

int MP_clampShort(int value)
{
    return std::clamp(value, -32767, 32767);
}

static int zoomWeight(int interpolation, int i)
{
    const double pi = 3.14159265358979, x = i / 65535.0, t = x - 0.5, a = 2 * std::abs(t);
    const double sign = t > 0 ? 1 : t < 0 ? -1 : 0;
    double value = 0;
    switch (interpolation) {
    case 1:
        value = x;
        break;
    case 2:
        value = (std::sqrt(a) * sign + 1) * 0.5;
        break;
    case 3:
        value = (std::pow(a, 0.333) * sign + 1) * 0.5;
        break;
    case 4:
        value = (std::sin(t * pi) + 1) * 0.5;
        break;
    case 5:
        value = (std::sin(std::sqrt(a) * sign * 0.5 * pi) + 1) * 0.5;
        break;
    case 6:
        value = (std::sin(std::pow(a, 0.333) * sign * 0.5 * pi) + 1) * 0.5;
        break;
    }
    return int(std::clamp(value, 0.0, 1.0) * 16384);
}

static int32_t* const zoomTable = const_cast<int32_t*>(tableOf<int32_t>([](int i) { return zoomWeight(1, i); }));
const int32_t* const MP_zoomTable = zoomTable;

void MP_UI_CalcZoomTable(int interpolation)
{
    std::printf("MP_UI_CalcZoomTable: %d\r\n", interpolation);
    for (int i = 0; i < 65536; ++i)
        zoomTable[i] = zoomWeight(interpolation, i);
}

// ---- Random numbers

static std::atomic<uint32_t> randomState = 0x7f3dcb49;

void MP_setRandomSeed(int seed)
{
    randomState = uint32_t(seed);
}
int MP_getRandomSeed()
{
    return int(randomState.load());
}
int MP_nextRandom()
{
    Random random{randomState};
    const int value = random.next();
    randomState = random.state;
    return value;
}
void MP_advanceRandomSeed()
{
    randomState = uint32_t(MP_nextRandom());
}

// ---- Start and end

void MP_UI_Init(const char* texturePath, int threads)
{
    MP_UI_SetTexturePath(texturePath);
    threadCount = std::max(threads, 1);
    // Large blocks go back to the system when they are freed. Left to itself, the heap would come to keep them.
    mallopt(M_MMAP_THRESHOLD, 4 << 20);
    MP_startTimer();
    resetSettings();
    imageReduction = 1;
    luminanceFlags = 0;
    deGhostLocalMethod = 0;
    MP_UI_SetLineColor(0x8f8f8f);
    MP_UI_SetTMEdgeProtect(0);
    MP_UI_SetLuminanceWeights(0.3333f, 0.3334f, 0.3333f);
    MP_UI_SetAlignQuality(1);
    MP_releaseGeometryTables();
    MP_UI_FreeTextureTable();
    MP_UI_CalcZoomTable(1);
}

void MP_UI_Release()
{
    MP_freeTempBuffer();
    MP_UI_FreeTextureTable();
    releaseKeptTables();
}
