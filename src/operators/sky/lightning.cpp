// A bolt is a random walk that keeps to its first direction, loses energy with each step and now and then forks.
// Each step leaves a soft disc of light.

#include "core/pictures/box_blur.h"
#include "operators/frame/canvas.h"
#include "operators/frame/random.h"
#include "operators/frame/step_timer.h"

namespace {

// What one step of a bolt leaves behind. The rows are an odd number, 2 * reach + 1, so half of
// them gives the reach back.
struct Disc
{
    int top, rows, x;
    float radius, brightness;
};

struct Bolt
{
    float x, y, dx, dy; // in pixels times the scale
    float radius;
    float energy, loss; // with each step
};

// The constructor walks the whole bolt with all its forks; afterwards there is just the list of
// discs to read. All random numbers come from one sequence, so one call more or less changes
// everything that follows it.
class Storm
{
public:
    explicit Storm(const OperatorCall& call)
        : m_call(call), m_scale(std::sqrt(call.previewScale())), m_jitter(2 * call.slider(4)),
          m_forking(std::pow(call.slider(2), 1.5f) * 0.00007f),
          m_random(randomOfVariant(int(call.slider(5) * 1000)))
    {
        // The bolt may begin and end a little outside the picture.
        const auto widened = [](Point p) { return Point{p.x * 1.04f - 0.02f, p.y * 1.04f - 0.02f}; };
        const Point start = widened(call.line(6).from), aim = widened(call.line(6).to);
        const float width = float(call.width), height = float(call.height);
        const float dx = (aim.x - start.x) * m_scale * width, dy = (aim.y - start.y) * m_scale * height;
        // A step is about 0.7 pixels long, as positions carry the scale too. On a straight way to
        // the aim the bolt loses 0.5 * 1.414, about 0.71 of energy: with less it dies before the
        // aim, and with 1 it runs some 1.4 times as far.
        const float length = std::sqrt(dx * dx + dy * dy), step = m_scale / std::sqrt(2.0f);
        // With both ends at one point there is no direction, and the divisions below would fail.
        if (length > 0)
            strike({.x = start.x * m_scale * width,
                    .y = start.y * m_scale * height,
                    .dx = dx * step / length,
                    .dy = dy * step / length,
                    .radius = call.previewScale() * (call.slider(0) * 15 + 1),
                    .energy = call.slider(1),
                    .loss = 0.5f * m_scale / length},
                   1);
    }

    const std::vector<Disc>& discs() const { return m_discs; }

private:
    // Bounds the recursion, since each fork may fork again.
    static constexpr int deepestFork = 300;

    // The main bolt has depth 1. A fork is followed to its end before its parent goes on.
    void strike(const Bolt& start, int depth)
    {
        Bolt bolt = start;
        for (float forkChance = 0; bolt.energy >= 0.001f;) {
            // The main bolt alone reports progress, by the energy it has used, and stops when the
            // call is cancelled.
            if (depth == 1 && !m_call.goesOn(0.1f * (1 - bolt.energy / start.energy)))
                return;
            // Over its first 5% of energy the main bolt grows from dark to full: starting at 1, it
            // shines with about 0.49 at energy 0.975. Forks start at full brightness.
            const bool fadesIn = depth == 1 && bolt.energy > 0.95f * start.energy;
            shine(bolt,
                  fadesIn ? bolt.energy * (start.energy - bolt.energy) / (0.05f * start.energy) : bolt.energy);
            bolt.x += bolt.dx;
            bolt.y += bolt.dy;
            bolt.dx = jittered(bolt.dx, start.dx, bolt.energy);
            bolt.dy = jittered(bolt.dy, start.dy, bolt.energy);
            bolt.energy -= bolt.loss;
            // Grows with every step and isn't reset by a fork, so forks get denser towards the
            // end. With the slider at 1 it is 7% per step after 1000 steps. A new fork counts from
            // 0.
            forkChance += m_forking;
            if (depth < deepestFork && m_random.next() < int(forkChance * 32767)) {
                const float share = 0.5f + 0.25f * (float(m_random.next()) / 32767);
                // A fork sets out halfway between the first and the present direction, with 50 to
                // 75% of the bolt's radius and energy; the parent loses nothing. At 0.001 per
                // step, energy 0.5 lasts about 500 steps.
                strike({bolt.x, bolt.y, (start.dx + bolt.dx) / 2, (start.dy + bolt.dy) / 2, share * bolt.radius,
                        share * bolt.energy, 0.001f},
                       depth + 1);
            }
        }
    }

    float jittered(float step, float firstStep, float energy)
    {
        // A random push to either side, up to 0.5 * jitter * scale at energy 1 and half of that as
        // the energy runs out.
        step += float(m_random.next() - 16384) / 16384 * 0.5f * (0.5f + 0.5f * energy) * m_jitter * m_scale;
        // Pulls the step an eighth of the way back to the first one, so that deviations die down
        // and the bolt keeps its course.
        return 0.875f * step + 0.125f * firstStep;
    }

    // The shapes make the bolt thinner, until it is gone.
    void shine(const Bolt& bolt, float brightness)
    {
        const int x = int(bolt.x / m_scale), y = int(bolt.y / m_scale);
        // The mask is read for pixels of the picture only; outside, the radius stays whole.
        const bool isInside = x >= 0 && x < m_call.width && y >= 0 && y < m_call.height;
        const float radius = bolt.radius * (isInside ? m_call.mask(x, y) : 1);
        const int reach = int(radius);
        // Drops discs that the mask has shrunk below one pixel, but keeps those of a bolt that is
        // itself that thin.
        if (radius > 0 && (reach >= 1 || bolt.radius < 1))
            m_discs.push_back({y - reach, 2 * reach + 1, x, radius, brightness});
    }

    const OperatorCall& m_call;
    float m_scale, m_jitter, m_forking;
    Random m_random;
    std::vector<Disc> m_discs;
};

// Adds the part of a disc in rows first to end; these must lie in the picture, as only columns are
// clipped here. Light falls off as (1 - d²/r²)^4, so halfway to the rim 0.32 of it is left.
void drawDisc(const Plane& light, const Disc& disc, int first, int end)
{
    const int reach = disc.rows / 2, right = std::min(disc.x + reach, light.width() - 1);
    for (int y = first; y < end; ++y)
        for (int x = std::max(disc.x - reach, 0); x <= right; ++x) {
            const int dx = x - disc.x, dy = y - disc.top - reach;
            const float inside = clamp01(1 - float(dx * dx + dy * dy) / (disc.radius * disc.radius));
            light.row(y)[x] += disc.brightness * (inside * inside) * (inside * inside);
        }
}

} // namespace

OPERATOR(Flash, .geometry = 9, .wholeImage = true, .onlyCPU = true, .shapesActInside = true)
{
    StepTimer timer;
    const size_t width = size_t(call.width), pixels = width * call.height;
    const Plane light(call.width, call.height);
    const Scratch<uint16_t> lit = call.newPicture();
    // Needed because the discs add to what is there.
    std::fill_n(light.row(0), pixels, 0.0f);
    timer.log("Clear Buffer");

    const Storm storm(call);
    call.startMainPassAt(0.1f);
    drawInBands(
        call, storm.discs(), [&](const Disc& disc, int first, int end) { drawDisc(light, disc, first, end); },
        0.1f);
    timer.log("Calc Streaks");

    const Colour colour = call.colour(7);
    const float* shine = light.row(0);
    // The sharp bolt must be in this picture before the blur below overwrites the light it is made
    // from.
    call.step(call.input, lit.data(), 0.1f).perPixel([=](Pixel p) {
        return p.colour + colour * shine[p.y * width + p.x];
    });
    timer.log("Add Streaks to Image");

    const float aura = call.slider(3), shorterSide = call.shorterSide();
    if (MP_boxBlurPlaneF32(int(shorterSide * 0.45f * aura * call.previewScale()), 8, call.width, call.height,
                           light.row(0), light.row(0)) != MP_SUCCESS)
        return MP_OUTOFMEMORY;
    timer.log("gauss-soften Aura");

    call.startMainPassAt(0.8f);
    // The light is now the blurred aura, spread thin and thus multiplied by up to 13. It is added
    // to the picture that already has the bolt, and only this sum is limited.
    const int result = call.perPixel(lit.data(), [=](Pixel p, Colour withBolt) {
        return clamp01(withBolt + colour * (13 * aura * shine[p.y * width + p.x]));
    });
    timer.log("Add Aura to Image");
    return result;
}
