/*
 * Measures how bright each photo is, then grows a tree from the master, repeatedly adding the open
 * photo that is most like one already linked. So a link's base is the master or the photo of an
 * earlier link.
 */
#include "fusion/alignment/photo_links.h"

#include "fusion/alignment/brightness.h"

#include <algorithm>
#include <cmath>
#include <tuple>

double stopsOf(const uint16_t* photo, int w, int h)
{
    Histogram histogram{};
    const auto count = double(countBrightness(photo, w, h, {}, histogram));
    double light = 0;
    for (int step = 0; step < brightnessSteps; ++step)
        light += lightOf(step) * histogram[step] / count;
    // Keeps the logarithm finite for all black or white; a mean of 0.8 gives 2 stops, 0.2 gives
    // -2.
    light = std::clamp(light, 1e-6, 1 - 1e-6);
    return std::log2(light / (1 - light));
}

std::vector<PhotoLink> linksToMaster(const std::vector<std::optional<double>>& stops, int master)
{
    const auto unlikeness = [&](const PhotoLink& link) {
        const double apart = std::abs(*stops[link.photo] - *stops[link.base]);
        // Neighbours one stop apart cost 1 + 2 = 3, as much as equally bright photos three places
        // apart.
        return std::abs(link.photo - link.base) + (apart < 0.15 ? 0 : 2 * apart); // a flash is never quite the same
    };
    std::vector<PhotoLink> open, links; // open: each with the best base so far
    for (int photo = 0; photo < int(stops.size()); ++photo)
        if (stops[photo] && photo != master)
            open.push_back({photo, master});
    while (!open.empty()) {
        const auto next = std::ranges::min_element(open, {}, [&](const PhotoLink& link) {
            return std::tuple(unlikeness(link), std::abs(link.photo - master));
        });
        const int placed = links.emplace_back(*next).photo;
        // `placed` was copied beforehand, since erasing invalidates `next`.
        open.erase(next);
        for (PhotoLink& link : open)
            if (const PhotoLink other{link.photo, placed}; unlikeness(other) < unlikeness(link))
                link = other;
    }
    return links;
}
