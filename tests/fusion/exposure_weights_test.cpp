/*
 * Runs the exposure weight operators by name on small pictures and compares the 16 bit weights
 * they return. Some cases use even pictures or one speckled patch with weights worked out
 * beforehand, others check how weights relate: even areas against grain, borders against the
 * inside. The preferred brightness travels in the parameters at p[3][0] and the photo's own weight
 * through weightControls. The least weight is 1, not 0, and several tests rely on that.
 */
#include "core/scratch.h"
#include "core/start_up.h"
#include "support/speckled.h"
#include "weights.h"

namespace {

// The first list holds operators that are tested on single colours, the second those that must
// respond to detail in a pixel's surroundings.
const char* const pixelOperators[] = {"FastHDRentropy",    "FastHDRmaxentropy", "FastHDRabsdist",
                                      "FastHDRrgbabsdist", "FastHDRdistance",   "FastHDRrgrbgb"};
const char* const windowOperators[] = {"HDRlinear", "HDRlumrgb",     "HDRloglinear", "HDRquadriclinear",
                                       "HDRsatlig", "HDRlumentropy", "HDRdetail",    "HDRrgbdetail"};

// Returns a string by value, so its c_str() is valid just within the statement that calls this.
std::string kernel(const char* name)
{
    return std::string("MP_calcPixel") + name;
}

} // namespace

TEST(ExposureWeights, OfSinglePixels)
{
    MP_UI_Init("", 8);
    struct
    {
        const char* name;
        float preferred, photoWeight;
        uint16_t red, green, blue;
        // The average shows the range: 0.25 of 65535 is 16384, a weight of 7 is cut to 65535, and
        // -1 is raised to 1.
        int weight;
    } const cases[] = {
        {"HDRaverage", 0, 0.25f, 1, 2, 3, 16384},
        {"HDRaverage", 0, 7, 1, 2, 3, 65535},
        {"HDRaverage", 0, -1, 1, 2, 3, 1},
        {"FastHDRentropy", 0.5f, 0.5f, 0, 0, 0, 32768},
        {"FastHDRentropy", 0.5f, 0.5f, 65535, 65535, 65535, 1},
        {"FastHDRentropy", 0.5f, 0.5f, 65535, 0, 0, 36409}, // 2/3 of 5/6
        {"FastHDRmaxentropy", 0.5f, 0.5f, 32768, 9, 700, 32768},
        {"FastHDRmaxentropy", 0.5f, 0.5f, 65535, 0, 0, 95},
        {"FastHDRabsdist", 0, 0.5f, 0, 0, 0, 65535},
        {"FastHDRabsdist", 0, 0.5f, 32768, 32768, 32768, 16384},
        {"FastHDRrgbabsdist", 0, 0.5f, 0, 32768, 0, 16384},
        {"FastHDRdistance", 1, 0.5f, 32768, 32768, 32768, 65535},
        {"FastHDRdistance", 1, 0.5f, 0, 0, 0, 1},
        {"FastHDRrgrbgb", 0.5f, 0.5f, 20000, 20000, 20000, 1},
        {"FastHDRrgrbgb", 0, 0.5f, 0, 0, 65535, 29130}, // the contrast of 2/3 at 1/3 of the light
    };
    for (const auto& c : cases) {
        SCOPED_TRACE(testing::Message() << c.name << ' ' << c.red << ' ' << c.green << ' ' << c.blue);
        MP_Params params = weightControls(0, 0.5f, c.photoWeight);
        params.p[3][0] = c.preferred;
        const Pixels map = weigh(kernel(c.name).c_str(), evenPicture(5, 3, c.red, c.green, c.blue), 5, 3, params);
        EXPECT_NEAR(c.weight, map[0], 250);
        // In an even picture all 15 pixels must agree, including those at the edges.
        EXPECT_EQ(Pixels(15, map[0]), map);
    }
}

TEST(ExposureWeights, GiveTheValuesWorkedOutForNinePixels)
{
    MP_UI_Init("", 8);
    const std::pair<const char*, int> cases[] = {
        {"HDRlinear", 819},           {"HDRlumrgb", 33308},      {"HDRloglinear", 33592},
        {"HDRquadriclinear", 15243},  {"HDRsatlig", 19501},      {"HDRlumentropy", 29828},
        {"HDRdetail", 340},           {"HDRrgbdetail", 17},      {"FastHDRentropy", 18236},
        {"FastHDRmaxentropy", 18607}, {"FastHDRabsdist", 24590}, {"FastHDRrgbabsdist", 18001},
        {"FastHDRdistance", 16383},   {"FastHDRrgrbgb", 9197}};
    MP_Params params = weightControls(0, 0.6f, 0.45f);
    params.p[3][0] = 0.3f; // the brightness that is preferred
    params.p[5][0] = 0.8f; // the photo's exposure
    // The tolerance grows with the weight in whole numbers: 17 may be off by 1, 819 by 2 and 33592
    // by 68.
    for (const auto& [name, weight] : cases)
        EXPECT_NEAR(weight, weigh(kernel(name).c_str(), speckled().pixels, 9, 3, params)[middleOfSpeckled],
                    1 + weight / 500)
            << name;
}

TEST(ExposureWeights, PhotosWithoutWeightGetTheLeast)
{
    MP_UI_Init("", 8);
    const Pixels photo = grain(40, 30, 1);
    // With a photo weight of 0, all 40 * 30 = 1200 pixels must get exactly 1, whatever the photo
    // shows.
    const auto expectLeast = [&](const char* name) {
        EXPECT_EQ(Pixels(1200, 1), weigh(kernel(name).c_str(), photo, 40, 30, weightControls(0.2f, 0.5f, 0)))
            << name;
    };
    std::for_each(std::begin(pixelOperators), std::end(pixelOperators), expectLeast);
    std::for_each(std::begin(windowOperators), std::end(windowOperators), expectLeast);
}

TEST(ExposureWeights, SurroundingsWithDetailsCount)
{
    MP_UI_Init("", 8);
    const int width = 160, height = 60;
    // Even on the left, colourful grain on the right.
    Pixels photo = grain(width, height, 2, 20000, 50000);
    // Columns 0 to 79 become even, and the samples at columns 10 and 150 lie 70 columns to either
    // side of the border with the grain.
    for (int y = 0; y < height; ++y)
        std::fill_n(&photo[size_t(y) * width * 3], width / 2 * 3, uint16_t(35000));
    for (const char* name : windowOperators)
        for (const int loopstep : {1, 3}) {
            SCOPED_TRACE(testing::Message() << name << " step " << loopstep);
            MP_Params params = weightControls(0.2f, 0.5f, 0.4f);
            params.loopstep = loopstep;
            params.p[3][0] = 0.5f;
            const Pixels map = weigh(kernel(name).c_str(), photo, width, height, params);
            // The first and last rows are included because the surroundings reach beyond the
            // picture there.
            for (const int y : {0, height / 2, height - 1}) {
                const uint16_t even = map[y * width + 10];
                // The edge of the picture must not count as a detail: column 0 gets the same
                // weight as column 10.
                EXPECT_EQ(even, map[y * width]) << y;
                EXPECT_GT(map[y * width + width - 10], even) << y;
                // Compared as a string, since comparing two char pointers would compare addresses.
                const bool hasDetails = name == std::string("HDRlumentropy"); // by it, mid-tones are some
                EXPECT_TRUE(hasDetails || even < 20) << even;
            }
            // Pictures this narrow have hardly any surroundings, yet the last pixel must still get
            // a weight.
            for (const auto& [w, h] : {std::pair(1, 9), {9, 1}, {2, 2}})
                EXPECT_NE(0, weigh(kernel(name).c_str(), grain(w, h, 3), w, h, params).back());

            // The value 4711 marks the output, so a kernel that writes before it reports the lack
            // of memory is noticed. The kernel is run directly because both its return code and
            // this buffer are needed.
            Pixels untouched(width * height, 4711);
            failScratchRequest(1);
            EXPECT_EQ(MP_OUTOFMEMORY,
                      OpenCLManager::instance()->executeKernel(
                          {kernel(name).c_str(), width, height, photo.data(), untouched.data(), params, {}, 6, 2}));
            failScratchRequest(0);
            EXPECT_EQ(Pixels(width * height, 4711), untouched);
        }
}
