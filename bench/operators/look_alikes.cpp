// Denoising by look-alikes on one thread: against the rule as it reads, pixel by pixel, and by the size of the
// picture.

#include "core/start_up.h"
#include "support/keep_fastest.h"
#include "support/report.h"
#include "support/test_pictures.h"

#include <algorithm>
#include <cmath>

// Candidates, then the pixels of the patch; luminance, patch weights and the weight by distance are ready in
// tables.
class PlainRule
{
public:
    // Prepares all that doesn't depend on a comparison of two pixels; run only reads it and can be
    // repeated. Both radii describe diamonds, |dx| + |dy| up to the radius: 1 gives 5 pixels, 2
    // gives 13.
    PlainRule(const Picture& picture, int patchRadius, int searchRadius, float width)
        : m_patch(patchRadius), m_search(searchRadius), m_width(picture.width), m_height(picture.height),
          m_pixels(picture.pixels.size() / 3)
    {
        for (size_t i = 0; i < m_pixels.size(); ++i) {
            const uint16_t* c = &picture.pixels[3 * i];
            // The mean of the channels is a whole number, since the division by 3 comes before the
            // scaling to 0 to 1: 1, 1 and 3 give 1.
            m_pixels[i] = {c[0] / 65535.0f, c[1] / 65535.0f, c[2] / 65535.0f, (c[0] + c[1] + c[2]) / 3 / 65535.0f};
        }
        // Entry i holds the weight for the distance i / 65535: 1 for equal patches, then falling,
        // and faster for a smaller width.
        for (int i = 0; i < 65536; ++i)
            m_table.push_back(std::exp(-(i / 65535.0f) * (i / 65535.0f) / (width * width)));
        float sum = 0;
        for (int dy = -m_patch; dy <= m_patch; ++dy)
            for (int dx = std::abs(dy) - m_patch; dx <= m_patch - std::abs(dy); ++dx) {
                // The offset counts pixels from the middle of the patch; rows above it give
                // negative numbers. It fits only pictures of this width.
                m_offsets.push_back(dy * m_width + dx);
                m_weights.push_back(std::exp(-float(dx * dx + dy * dy)));
                sum += m_weights.back();
            }
        // The weights now add up to 65535. As squared differences of luminance are at most 1,
        // their weighted sum can serve as an index into m_table: if all pixels differ by 0.1, it
        // is about 655.
        for (float& weight : m_weights)
            weight *= 65535 / sum;
    }

    void run(uint16_t* result) const
    {
        // A candidate can lie m_search away and its patch reaches m_patch further, so pixels
        // closer to the edge are skipped and result keeps what it held there. With radii of 10 and
        // 2 that is a margin of 12 pixels.
        const int border = m_patch + m_search, offsets = int(m_offsets.size());
        for (int y = border; y < m_height - border; ++y)
            for (int x = border; x < m_width - border; ++x) {
                const Pixel* pixel = &m_pixels[size_t(y) * m_width + x];
                Pixel sum{0, 0, 0, 0};
                // The pixel itself is among the candidates. Its distance is 0 and its weight 1, so
                // the sum of the weights can't be 0 in the division below.
                for (int dy = -m_search; dy <= m_search; ++dy)
                    for (int dx = std::abs(dy) - m_search; dx <= m_search - std::abs(dy); ++dx) {
                        const Pixel* candidate = pixel + dy * m_width + dx;
                        float distance = 0;
                        for (int i = 0; i < offsets; ++i) {
                            const float d = candidate[m_offsets[i]].luminance - pixel[m_offsets[i]].luminance;
                            distance += m_weights[i] * d * d;
                        }
                        const float weight = m_table[int(distance)];
                        sum.r += weight * candidate->r;
                        sum.g += weight * candidate->g;
                        sum.b += weight * candidate->b;
                        // In sum this field collects the weights, not a luminance.
                        sum.luminance += weight;
                    }
                uint16_t* to = result + (size_t(y) * m_width + x) * 3;
                to[0] = uint16_t(sum.r / sum.luminance * 65535);
                to[1] = uint16_t(sum.g / sum.luminance * 65535);
                to[2] = uint16_t(sum.b / sum.luminance * 65535);
            }
    }

private:
    struct Pixel
    {
        float r, g, b, luminance;
    };
    int m_patch, m_search, m_width, m_height;
    std::vector<Pixel> m_pixels;
    std::vector<float> m_table, m_weights;
    std::vector<int> m_offsets;
};

int main()
{
    MP_UI_Init("", 1);
    const Picture photo = testPhoto(1000, 700);
    Picture result = photo;
    const float strength = 0.3f;
    for (const auto& [radius, aim] : {std::pair{2, 5}, {3, 9}, {5, 9}, {10, 9}}) {
        // The operator takes a slider instead of a radius: 2 becomes 0.11 and 10 becomes 1.
        const float quality = float(radius - 1) / 9;
        // The smallest search goes with a patch of radius 1, the others with 2. A strength of 0.3
        // gives a width of about 0.0081.
        const PlainRule rule(photo, radius < 3 ? 1 : 2, radius, 0.000001f + 0.09f * strength * strength);
        double plain = 1e9, engine = 1e9;
        for (int round = 0; round < 5; ++round) {
            keepFastest(plain, [&] { rule.run(result.pixels.data()); });
            for (int i = 0; i < 3; ++i)
                keepFastest(engine, [&] {
                    runOperatorInto("DeNoiseLumHD", photo, result, {{strength}, {quality}, evenCurve, {0, 100}});
                });
        }
        // The number of candidates follows from the diamond: 13 for a radius of 2, 25 for 3, 61
        // for 5 and 221 for 10.
        report("%3d candidates: %5.1f times as fast as the plain rule (%.0f ms; aim: at least %d)\n",
               2 * radius * (radius + 1) + 1, plain / engine, engine, aim);
    }
    // The second picture has twelve times the pixels of the first. If the time grows only with
    // their number, both lines show the same time per megapixel.
    for (const auto& [width, height] : {std::pair{1730, 1155}, {6000, 4000}}) {
        Picture large = testPhoto(width, height);
        double time = 1e9;
        for (int round = 0; round < 3; ++round)
            keepFastest(time, [&] {
                runOperatorInPlace("DeNoiseLumHD", large, {{strength}, {0.223f}, evenCurve, {0, 100}});
            });
        report("%2d megapixels: %.0f ms per megapixel\n", width * height / 1000000 + 1,
               time / (width * height * 1e-6));
    }
}
