/*
 * Times operators on the card and on the processor with the same noise, and sets the flag of each
 * one that the processor wins. An ini file carries the flags to later starts, together with a
 * counter that lets them expire; a card that hangs is noted in the same file under a key of its
 * own. Reading comes first, and only when it returns false are measuring and writing needed.
 */
#include "core/opencl/speed_test.h"

#include "core/control_rows.h"
#include "core/dispatcher.h"
#include "core/ini_file.h"
#include "core/log.h"
#include "core/opencl/passes.h"
#include "core/opencl/speed_flags.h"
#include "core/operator_params.h"
#include "core/operator_registry.h"
#include "core/random_numbers.h"
#include "core/scratch.h"
#include "core/settings.h"
#include "core/stopwatch.h"

namespace {

constexpr char counterKey[] = "forceCPU_MP_loaded";
constexpr char hangsKey[] = "cardHangs";
// The counter is written as 0 and believed from 0 to 18, which makes 19 starts; at 19 the file is
// refused and no longer changed.
constexpr uint startsOfMeasurement = 19; // for so many it is believed
constexpr int side = 1730;               // three megapixels

QString keyOf(const SpeedFlag& flag)
{
    return QStringLiteral("forceCPU_MP_calcPixel") + flag.name;
}

struct Measurement
{
    const char* name;
    Rows controls; // up to the blend mode
    int size = side;
};

std::vector<Measurement> measurements()
{
    const std::vector<float> mid{0.5f}, centre{0.5f, 0.5f},
        diagonal = curveOfHeights({0, 0.2f, 0.4f, 0.6f, 0.8f, 1});
    return {
        {"ReExposePicture", {mid, mid}},
        {"SyntheticExposePicture", {{0.4f}}},
        {"manualbwpoint", {{0.1f}, {0.9f}}},
        {"BasicTools", {{0.4f}, mid, {0.6f}, diagonal}},
        {"ColorTint", {mid, diagonal}},
        {"Negative", {}},
        {"Greyscale", Rows(6, mid)},
        {"ColorSolarize", {{0.25f}}},
        {"GammaColor", Rows(3, mid)},
        {"ColorIntensity", {{0.4f}, diagonal}},
        {"ColorTemperature", {mid, diagonal}},
        {"ColorBalance", {{0.4f}, {0.3f}, {0.6f}}},
        {"Whitebalance", {{0, 0, 0.3f, 0.5f, 0.7f}}},
        {"GradationLagrange", {{0, 0, 0.3f, 0.2f, 0.4f, 0.4f, 0.6f, 0.6f, 0.8f, 0.8f, 1, 1}}},
        {"UnderWater", {mid}},
        {"DeNoiseMedian", {mid, diagonal}},
        {"DeNoiseAverage", {mid, diagonal}},
        {"Sepia", {diagonal, {0.5f, 0.5f, 0.5f}}},
        {"Posterize", {mid}},
        {"Sharpen", {mid, diagonal}},
        {"LocalWhitebalance", {{0.01f}, mid}},
        {"LightShadow", {{0.4f}, {0.6f}, {0.4f}, {0.6f}}},
        {"ColorLightShadow", {{0.4f}, {0.6f}}},
        {"HSL", {{0.4f}, {0.6f}, {0.7f}, diagonal}},
        {"Vignette", {mid, mid, mid, centre}},
        {"LensCorrection", {mid, centre}},
        {"Airbag", {mid, mid, centre}},
        {"WaveDistort", {mid, mid, mid, mid, mid, diagonal}},
        {"ColorPalette", {{0.4f}, mid, mid, mid, mid, mid, mid, mid}},
        {"BleachBypass", {{0.25f}, mid, diagonal}},
        {"ColorSpaceConversion", {std::vector(9, 0.5f)}},
        {"DeNoiseHD", {mid, {0.445f}, diagonal}, 500},
        {"DeNoiseLumHD", {mid, {0.445f}, diagonal}, 500},
    };
}

// The controls go in first, then full opacity into the row before the geometry row, so a geometry
// index of 3 fills row 2. completeRecord comes last and gets the record with both in place.
MP_Params recordOf(const char* name, const Measurement& measurement)
{
    MP_Params params = operatorParams();
    params.lummin = 0.1f, params.lummax = 0.9f;
    setRows(params, measurement.controls);
    if (const int shapes = MP_getGeometryParamIndex(name); shapes > 0)
        setRow(params, shapes - 1, fullOpacity);
    completeRecord(name, measurement.size, measurement.size, &params);
    return params;
}

// The milliseconds of a second run: the first one includes compiling. None when it fails.
template <typename Work> std::optional<double> timeOf(const Work& work)
{
    // A kernel that fails at once is not tried a second time.
    if (!work())
        return {};
    const double start = MP_getTime();
    return work() ? std::optional(MP_getElapsedSince(start)) : std::nullopt;
}

// A picture of noise on both sides.
class SpeedTest
{
public:
    explicit SpeedTest(const opencl::Device& card) : m_onCard(card)
    {
        Random random{1};
        std::generate_n(m_source.data(), values, [&] { return uint16_t(random.next()); });

        logLine("Calulating GPU buffer copy time ...");
        const char* const name = "MP_calcPixelNegative";
        const MP_Params params = recordOf(name, {});
        const auto pass = [&] { return m_onCard.calculate({name, params, 6, 6, {}}); };
        const auto passWithCopies = [&] {
            return m_onCard.upload(m_source.data(), values * 2) && pass() && m_onCard.download(m_result.data());
        };
        // The run with copies must come first: its upload puts the noise on the card, where the
        // run without copies and all later comparisons expect it. With 30 and 12 milliseconds the
        // copies cost 18. A failed run counts as 0, and the difference never falls below 0.
        const double with = timeOf(passWithCopies).value_or(0), without = timeOf(pass).value_or(0);
        m_copyTime = std::max(with - without, 0.0);
        logLine("Time with Buffercopy: %g\nTime without Buffercopy: %g\nTime Buffercopy: %g", with, without,
                m_copyTime);
    }

    // True: the processor wins, although the picture has to leave the card for it and come back.
    bool compareKernelSpeed(const char* name, const Measurement& measurement)
    {
        MP_Params params = recordOf(name, measurement);
        // The result is never taken over as the picture, so each operator starts from the same
        // noise. A measurement with a smaller size uses just the beginning of it.
        const std::optional<double> card = timeOf([&] { return m_onCard.calculate({name, params, 6, 6, {}}); });
        if (!card) {
            logLine("%s --> CPU: the kernel has failed", name);
            return true;
        }
        const double start = MP_getTime();
        MP_calcPixelCPU({name, params.width, params.height, m_source.data(), m_result.data(), params});
        const double processor = MP_getElapsedSince(start);

        // The processor has to win by more than two percent, copies included. If the card needs
        // 100 milliseconds and the copies 18, a processor time of 79 wins with 97 against 98,
        // while 81 loses.
        const bool processorWins = processor + m_copyTime < 0.98 * *card;
        if (processorWins)
            logLine("%s --> CPU: %g vs GPU: %g", name, processor, *card);
        else
            logLine("%s --> GPU: %g vs CPU: %g", name, *card, processor);
        return processorWins;
    }

private:
    // Three channels for each pixel, 8978700 values in all; the cast keeps the product in size_t.
    static constexpr size_t values = size_t(side) * side * 3;
    const Scratch<uint16_t> m_source{values}, m_result{values};
    opencl::DevicePicture m_onCard;
    double m_copyTime = 0;
};

} // namespace

// Counts the start for which the file is believed. False: it is too old.
static bool believe(const QSettings& file)
{
    // A missing counter reads as 0, so such a file is believed like a new one.
    const uint starts = file.value(counterKey).toUInt();
    if (starts < startsOfMeasurement)
        changeSettingsFile(file.fileName(), [&](QSettings& next) { next.setValue(counterKey, starts + 1); });
    return starts < startsOfMeasurement;
}

bool readKernelIni(const QString& path)
{
    const QSettings file(path, QSettings::IniFormat);
    // believe() has to stay last because it changes the file: a start is counted only when the
    // flags are really going to be used.
    if (file.allKeys().isEmpty() || file.status() != QSettings::NoError || file.contains(hangsKey) ||
        !believe(file))
        return false;
    // The flags behind these are written to the file but not read back. A missing key means the
    // card.
    for (SpeedFlag& flag : speedFlags().first(flagsWithKernel))
        flag.forceCPU = file.value(keyOf(flag)).toUInt() != 0;
    return true;
}

void writeKernelIni(const QString& path)
{
    writeSettingsFile(path, [](QSettings& file) {
        file.setValue(counterKey, 0);
        for (const SpeedFlag& flag : speedFlags())
            file.setValue(keyOf(flag), int(flag.forceCPU));
    });
}

bool isCardGivenUp(const QString& path)
{
    const QSettings file(path, QSettings::IniFormat);
    // Counts only while the card is given up, and readKernelIni only when that key is absent.
    // Asking both at one start therefore moves the counter once at most.
    return file.value(hangsKey).toBool() && believe(file);
}

void giveUpCard(const QString& path)
{
    writeSettingsFile(path, [](QSettings& file) {
        file.setValue(counterKey, 0);
        file.setValue(hangsKey, true);
    });
}

void measureKernelSpeeds(const opencl::Device& card)
{
    logSection("Checking kernel specific execution speeds");
    try {
        SpeedTest test(card);
        for (const Measurement& measurement : measurements()) {
            const std::string name = std::string("MP_calcPixel") + measurement.name;
            // The pointer is used unchecked, so each name in measurements() needs a flag, either
            // its own or, as for "LocalWhitebalance", that of a relative.
            speedFlagOf(name)->forceCPU = test.compareKernelSpeed(name.c_str(), measurement);
        }
    } catch (const std::bad_alloc&) { // the flags stay as they are
        return;
    }
    // These two are not measured themselves and must wait until the loop has set the flag they
    // copy.
    for (const char* alike : {"MP_calcPixelHDSharpen", "MP_calcPixelHDLumSharpen"})
        speedFlagOf(alike)->forceCPU = speedFlagOf("MP_calcPixelDeNoiseHD")->forceCPU;
    MP_freeTempBuffer();
}

void calcPixelPerKernelPack()
{
    logSection("Calculating PixelPerKernelPack");
    // MP_getPixelsPerKernelPack multiplies this unit by 2 to 256, so packs range from 16384 to
    // 2097152 pixels before they are rounded to rows.
    MP_UI_SetMaxPixelPerKernelPack(8192);
    logLine("MaxPixelPerKernelPack: %d", MP_UI_GetMaxPixelPerKernelPack());
}
