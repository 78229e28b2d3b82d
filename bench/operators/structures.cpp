// Textures on a photo of 24 megapixels, on one thread, against plain loops that give the same result.

#include "core/dispatcher.h"
#include "core/samplers.h"
#include "core/start_up.h"
#include "operators/textures/library.h"
#include "support/keep_fastest.h"
#include "support/plain_snowfall.h"
#include "support/report.h"
#include "support/test_pictures.h"

// Checks both the speed and the results of the film frame and the snowfall on a picture of this
// size. Each is calculated by the engine and by a plain loop in the same round, from the same
// photo, texture or depth map. After the rounds the results of the last one are compared, and they
// alone decide the exit code.
constexpr int width = 6000, height = 4000;

static void plainFilmFrame(const Picture& photo, const TexturePicture& film, float strength, Picture& result)
{
    // Texels for each pixel: the texture is stretched over the whole picture, so one that is 3000
    // texels wide advances by 0.5 from pixel to pixel.
    const float across = float(film.width) / width, down = float(film.height) / height;
    for (int y = 0; y < height; ++y)
        for (int x = 0; x < width; ++x) {
            float texel[3];
            MP_tex2D8intBilinear(float(x) * across, float(y) * down, film.width, film.height, film.bytes(),
                                 &texel[0], &texel[1], &texel[2]);
            // One sampler call gives three channels; k counts them while i walks through the
            // interleaved values of the pixel.
            for (size_t k = 0, i = (size_t(y) * width + x) * 3; k < 3; ++k, ++i) {
                const float value = fromChannel(photo.pixels[i]);
                result.pixels[i] = uint16_t(toChannel(mix(value, value * texel[k], strength)));
            }
        }
}

int main()
{
    MP_UI_Init("", 1);
    const Picture photo = randomPicture(width, height), map = testDepthMap(1500, 1000);
    Picture framed = photo, plainlyFramed = photo;
    // The 0.7 has to equal the strength handed to the plain loop below, or the comparison at the
    // end fails.
    MP_Params params = operatorParams({{0}, {0.7f}, fullOpacity}, &map);
    const TexturePicture film = texture(300);
    const DepthMap scene(params, width, height);
    std::vector<Flake> flakes, plainFlakes;

    double frame = 1e9, plainFrame = 1e9, snow = 1e9, plainSnow = 1e9;
    for (int round = 0; round < 3; ++round) {
        keepFastest(frame, [&] {
            MP_calcPixelCPU({"MP_calcPixelStructureFilmframe", width, height, photo.pixels.data(),
                             framed.pixels.data(), params});
        });
        keepFastest(plainFrame, [&] { plainFilmFrame(photo, film, 0.7f, plainlyFramed); });
        // The test passed here accepts everything, which matches the plain version that takes
        // none.
        keepFastest(snow, [&] { flakes = snowfall(scene, width, height, 500000, [](float) { return true; }); });
        keepFastest(plainSnow, [&] { plainFlakes = plainSnowfall(scene, width, height, 500000); });
    }
    report("Film frame %5.0f ms, %4.1f times as fast as a sampler call for each pixel (at least 2)\n", frame,
           plainFrame / frame);
    report("Snowfall   %5.0f ms, %4.1f times as fast as row by row (at least 10)\n", snow, plainSnow / snow);
    // Channel values may differ by 1, which leaves room for rounding. The flakes have to be equal
    // in number, order and content.
    const bool agree = largestDifference(framed, plainlyFramed) <= 1 && flakes == plainFlakes;
    if (!agree)
        report("The results differ\n");
    // A slow run still returns 0: the aims for speed are printed but not enforced.
    return agree ? 0 : 1;
}
