// Tries the graphics card in a process of its own, so that a driver that crashes, hangs or miscalculates does it
// here. Exit code 0: the program may use it.

#include "core/control_rows.h"
#include "core/dispatcher.h"
#include "core/random_numbers.h"
#include "core/settings.h"
#include "core/start_up.h"

#include <algorithm>
#include <cstdlib>
#include <vector>

enum ExitCode { Usable, NoLibrary, NoCard, NoKernels, NotCalculated, Miscalculated };

static std::vector<uint16_t> tonedNoise(int mode)
{
    constexpr int width = 300, height = 20; // wider than a group of pixels
    std::vector<uint16_t> picture(width * height * 3);
    Random random{1};
    std::ranges::generate(picture, [&] { return uint16_t(2 * random.next()); });

    MP_Params params;
    params.lumr = 0.3f, params.lumg = 0.6f, params.lumb = 0.1f;
    setRows(params, {midtoneCurve, {0, 0, 0.7f, 0.5f, 0.3f}, fullOpacity});
    MP_UI_SetCalcForceMode(mode);
    OpenCLManager::instance()->executeKernel(
        {"MP_calcPixelSepia", width, height, picture.data(), picture.data(), params});
    return picture;
}

static ExitCode tryCard(OpenCLManager& manager)
{
    if (!manager.loadOpenCLLibrary())
        return NoLibrary;
    if (manager.setMaxMemAllocSize(MP_CALCMODE_OPENCL_GPU) != 0)
        return NoCard;
    if (manager.init(MP_CALCMODE_OPENCL_GPU) != 0)
        return NoKernels;
    const std::vector<uint16_t> fromCard = tonedNoise(MP_CALCMODE_OPENCL_GPU);
    if (MP_UI_GetCalcMode() != MP_CALCMODE_OPENCL_GPU)
        return NotCalculated;
    const auto areEqual = [](int a, int b) { return std::abs(a - b) <= 8; }; // but for the last bits of a float
    return std::ranges::equal(fromCard, tonedNoise(MP_CALCMODE_CPU), areEqual) ? Usable : Miscalculated;
}

int main()
{
    MP_UI_Init("", 1);
    const ExitCode code = tryCard(*OpenCLManager::instance());
    releaseOpenCLManager();
    MP_UI_Release();
    return code;
}
