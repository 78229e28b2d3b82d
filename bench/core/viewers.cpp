// What the two viewers draw: a frame of the panorama in tiles against every pixel by itself, and the film strip of
// many photos against that of few.

#include "core/drawing/panorama_view.h"
#include "core/drawing/sequence_strip.h"
#include "core/start_up.h"
#include "support/keep_fastest.h"
#include "support/report.h"
#include "support/test_pictures.h"

#include <QThread>

// Both viewers draw into one buffer of 1536 x 768 pixels, and for each comparison the two variants
// alternate over ten rounds, with the fastest time of each kept. The panorama must be done with
// the buffer before the strip, which needs far less of it, overwrites it.
int main()
{
    MP_UI_Init("", QThread::idealThreadCount());
    std::vector<uint32_t> view(1536 * 768);

    const Picture sphere = randomPicture(4000, 2000);
    const auto look = [&](PanoramaTiles tiles) {
        MP_UI_renderPanoramaView(-1.57f, 0.2f, 1, 1536, 768, 1536, 4000, 2000, sphere.pixels.data(), view.data(),
                                 tiles);
    };
    double tiled = 1e9, exact = 1e9;
    for (int i = 0; i < 10; ++i) {
        keepFastest(tiled, [&] { look(PanoramaTiles::Interpolated); });
        keepFastest(exact, [&] { look(PanoramaTiles::Exact); });
    }
    report("panorama in tiles %.1f ms, exactly %.1f ms: %.1f times as fast (at least 3)\n", tiled, exact,
           exact / tiled);

    // The hundred pictures look alike, but each has its own memory, so a longer strip really reads
    // more data.
    const std::vector<Picture> previews(100, randomPicture(1224, 816));
    // These are bare pointers into previews, which must stay unchanged while strips are drawn.
    std::vector<const uint16_t*> frames;
    for (const Picture& preview : previews)
        frames.push_back(preview.pixels.data());
    const auto strip = [&](int photos) {
        MP_UI_drawSequenceStrip(1224, 816, 954, 48, photos, frames.data(), view.data(), 1);
    };
    double few = 1e9, many = 1e9;
    for (int i = 0; i < 10; ++i) {
        keepFastest(few, [&] { strip(20); });
        keepFastest(many, [&] { strip(100); });
    }
    report("strip of 20 photos %.1f ms, of 100 %.1f ms: %.2f times (at most 2)\n", few, many, many / few);
}
