// What alignment gains from eight threads, for a whole series and for a single photo, and where its time goes.

#include "core/row_bands.h"
#include "core/start_up.h"
#include "core/stopwatch.h"
#include "fusion/alignment/level_map.h"
#include "fusion/alignment/light_alignment.h"
#include "fusion/alignment/rotation_alignment.h"
#include "fusion/alignment/shift_alignment.h"
#include "fusion/alignment/zoom_alignment.h"
#include "sample_series/scene.h"
#include "support/report.h"

#include <algorithm>

// Four searches, for light, shift, zoom and turn, are each run on one photo and on the whole
// series, with one thread and with eight. The light search works from the master's pixels, the
// others from a blurred level map of the master, and both are prepared once before any timing.
// With a single photo forEach has nothing to share out, so a gain there must come from within the
// search.
int main()
{
    const SeriesOptions options;
    const Series series = makeSeries(options);
    const int w = options.width, h = options.height;
    const uint16_t* master = series.photos[options.master()].pixels.data();
    std::vector<uint8_t> reference(size_t(w) * h), temp(reference.size());
    MP_calcLevelMap(master, reference.data(), w, h);
    MP_blurLevelMap(2, w, h, reference.data(), temp.data());

    enum Search { Light, Shift, Zoom, Turn };
    const SmallLight light(master, w, h);
    const auto align = [&](Search search, Picture& photo) {
        if (search == Light) {
            placeOn(light, {photo.pixels.data(), w, h}, {.moves = {true, true}, .farthest = w / 10});
            return;
        }
        const AlignJob job{photo.pixels.data(), w, h, reference.data()};
        search == Shift ? MP_alignShift(job) : search == Zoom ? MP_alignZoom(job) : MP_alignRotate(job);
    };
    const auto best = [&](int threads, Search search, int count) {
        MP_UI_Init("", threads);
        double least = 1e9;
        for (int round = 0; round < 5; ++round) {
            // The searches change the photos in place, so each round starts from fresh copies;
            // otherwise later rounds would get photos that are aligned already. Copying stays
            // outside the timed part.
            std::vector<Picture> photos(series.photos.begin(), series.photos.begin() + count);
            const double start = MP_getTime();
            forEach(int(photos.size()), [&](int i) { align(search, photos[i]); }); // as the series does
            least = std::min(least, MP_getElapsedSince(start));
        }
        return least;
    };
    // The first pair is typed in full because the braced ones after it take their type from it.
    for (const auto& [name, search] : {std::pair("light", Light), {"shift", Shift}, {"zoom", Zoom}, {"turn", Turn}})
        for (const int photos : {1, options.photos}) {
            const double one = best(1, search, photos), eight = best(8, search, photos);
            report("%s, %2d photos: %7.1f ms on one thread, %6.1f ms on eight: %.1f times as fast\n", name, photos,
                   one, eight, one / eight);
        }
}
