// Each kernel gives the picture that its operator gives.

#include "core/layer_blend.h"
#include "core/opencl/speed_flags.h"
#include "opencl/on_card.h"

#include <QFile>
#include <QRegularExpression>
#include <set>

namespace {

// The calculation mode under test; calculated() takes either this one or MP_CALCMODE_CPU.
constexpr int card = MP_CALCMODE_OPENCL_GPU;

class Kernels : public OnCard
{
protected:
    // Calculates the same picture on the card and on the processor and compares the two. The
    // counts are cleared first, so the single read-back belongs to this call and shows that the
    // card delivered the result; the comparison alone would also pass if the processor had
    // calculated both.
    void expectTwins(const OperatorRecord& record, const MP_Params& params, const std::string& what)
    {
        standInCard.reset();
        const auto fromCard = calculated(card, record, picture, params);
        EXPECT_EQ(1, standInCard.asked[StandInCard::ReadBack]) << record.name << what;
        // A kernel that hands back its input could still lie within the tolerance of a weak
        // effect, so a visible change is demanded as well.
        EXPECT_TRUE(fromCard != picture.pixels) << record.name << what << " changes nothing";
        const auto expected = calculated(MP_CALCMODE_CPU, record, picture, params);
        // Tiny differences in rounding grow with the iterations here, so 3 % of the values may be
        // outliers and the mean may come near 300, instead of 1 % and 16.
        const bool isChaotic = shortName(record) == "Mandelbrot";
        EXPECT_TRUE(isChaotic ? areAlike(fromCard, expected, 0.03, 300) : areAlike(fromCard, expected))
            << record.name << what;
    }

    const Picture picture = demandingPicture(301, 70);
};

TEST_F(Kernels, AreThoseOfTheOperatorsThatMayLeaveTheProcessor)
{
    QFile file(":/kernels/MP_calc.cl");
    ASSERT_TRUE(file.open(QIODevice::ReadOnly));
    std::set<std::string> unused;
    // The line break must stand directly before the word, so a #define of either macro is not
    // taken for a kernel.
    for (const auto& match : QRegularExpression(R"(\n(?:OPERATOR|KERNEL)\((\w+))").globalMatch(file.readAll()))
        unused.insert(match.captured(1).toStdString());
    for (const OperatorRecord* record : operatorsWithKernel()) {
        // erase() gives 0 for an operator without a kernel and also for a name that comes twice.
        // What is left after the loop are kernels that no operator uses.
        EXPECT_EQ(1, unused.erase(shortName(*record))) << record->name << " needs a kernel, or onlyCPU";
        EXPECT_TRUE(speedFlagOf(record->name)) << record->name << " goes to the slowest card";
    }
    EXPECT_EQ(unused, std::set<std::string>());
    EXPECT_TRUE(OpenCLManager::instance()->deviceVersion().starts_with("OpenCL C "));
}

TEST_F(Kernels, GiveTheProcessorsPicture)
{
    const ScopedSetting moved(MP_UI_GetAnimCount, MP_UI_SetAnimCount, 3);
    for (const OperatorRecord* record : operatorsWithKernel()) {
        expectTwins(*record, kernelSettings(*record, 0.7f, -0.09f), " with sliders falling");

        MP_Params params = kernelSettings(*record, 0.06f, 0.125f);
        params.previewscalingfactor = 0.8f;
        params.kernel_exponent = 1;
        expectTwins(*record, params, " with sliders rising");

        // Declared inside the loop, so the panorama ends with this pass and the next operator
        // begins without it.
        const ScopedSetting panorama(MP_UI_GetPanoramaMode, MP_UI_SetPanoramaMode, 1);
        params = kernelSettings(*record, 0.33f, 0.08f);
        addShapes(*record, params, 27);
        expectTwins(*record, params, " with shapes, as a layer, in a panorama");
    }
}

TEST_F(Kernels, BlendInEveryMode)
{
    const OperatorRecord& sepia = *findOperator("MP_calcPixelSepia");
    // Runs one number past layerBlendModes, so card and processor must also agree on a mode beyond
    // that bound.
    for (int mode = 0; mode <= layerBlendModes + 1; ++mode) {
        MP_Params params = kernelSettings(sepia, 0.5f, 0);
        // The row before the geometry holds blend mode and opacity, here 90.
        setRow(params, sepia.geometry - 1, {float(mode), 90});
        expectTwins(sepia, params, " in mode " + std::to_string(mode));
    }
}

// Calculates once in one piece and once with little memory. Both runs use the same kernel on the
// same card, so the results must be equal to the bit, without the tolerance of expectTwins.
void expectSameInStripes(const OperatorRecord& record, const Picture& picture)
{
    MP_Params params = kernelSettings(record, 0.2f, 0.08f);
    if (record.radius.scaledBy == Extent::Fixed && record.radius.factor > 2)
        params.p[1][0] = 1; // searches as far as it can
    addShapes(record, params, 0);
    const auto whole = calculated(card, record, picture, params);

    const double limit = MP_UI_GetMaxMemAllocSize(card);
    // The sizes count 16-bit values, hence the factor 2 for bytes. A picture of 7 x 1100 has 23100
    // values; with a result of the same size the limit is 92400 bytes.
    MP_UI_SetMaxMemAllocSize(card, double(picture.pixels.size() + whole.size()) * 2);
    standInCard.reset();
    EXPECT_TRUE(calculated(card, record, picture, params) == whole)
        << record.name << ", quality " << MP_UI_GetQuality();
    // Three uploads of pixels prove that the picture was cut. Without this check, a run in one
    // piece would pass the comparison too.
    EXPECT_EQ(3, standInCard.asked[StandInCard::Upload]) << record.name;
    EXPECT_TRUE(whole != picture.pixels) << record.name << " changes nothing";
    // The checks above are EXPECTs, which do not leave the function, so the old limit comes back
    // even if one of them fails.
    MP_UI_SetMaxMemAllocSize(card, limit);
}

TEST_F(Kernels, GiveTheSameInStripes)
{
    const Picture tall = demandingPicture(7, 1100);
    for (const float quality : {0.131f, 1.0f}) {
        const ScopedSetting chosen(MP_UI_GetQuality, MP_UI_SetQuality, quality);
        for (const OperatorRecord* record : operatorsWithKernel())
            if (!record->wholeImage)
                expectSameInStripes(*record, tall);
    }

    const ScopedSetting tinyPacks(MP_UI_GetMaxPixelPerKernelPack, MP_UI_SetMaxPixelPerKernelPack, 1);
    expectSameInStripes(*findOperator("MP_calcPixelSharpen"), randomPicture(260, 1001)); // wider than a pack
}

} // namespace
