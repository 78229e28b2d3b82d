/*
 * Describes a window by a half width per row distance and lists its sampled offsets, with weights,
 * for a picture row. Whatever changes the widths must also renew m_reach, their maximum.
 */
#include "operators/frame/window.h"

#include "core/kernel_shape.h"
#include "core/value_tables.h"

#include <algorithm>

Window::Window(int radius, const MP_Params& params, float spread, int step) : m_wraps(params.panoramamode == 1)
{
    radius = std::clamp(radius, 0, MP_MAX_KERNEL_HEIGHT);
    // With loopstep 1, a multiplier of 8 and radius 40, the step is 6 and m_radius becomes 36, so
    // that the sampled rows include the middle one.
    m_step =
        step > 0 ? step : std::max(params.loopstep, 1) + radius / std::max(int(params.cpu_loopstep_mulitplier), 1);
    m_radius = std::max(radius - radius % m_step, 1);
    m_weightScale = spread > 0 ? 65535 / (spread * float(m_radius) * float(m_radius)) : 0;

    MP_Params shape;
    shape.kernel_exponent = params.kernel_exponent;
    MP_calcKernelWidths(std::max(radius, 1), &shape);
    for (int dy = 0; dy <= m_radius; ++dy)
        m_halfWidth.push_back(shape.lx[MP_MAX_KERNEL_HEIGHT + dy]);
    m_reach = *std::max_element(m_halfWidth.begin(), m_halfWidth.end());
}

Window Window::fromBorder(int radius, const MP_Params& params, float spread, int step)
{
    // The step is set afterwards, so that the radius is not rounded down to a multiple of it.
    Window window(radius, params, spread, everyPixel);
    window.m_step = std::max(step, 1);
    window.m_startsAtBorder = true;
    return window;
}

void Window::makeSquare()
{
    std::fill(m_halfWidth.begin(), m_halfWidth.end(), m_radius);
    m_reach = m_radius;
}

void Window::stopAtRadius()
{
    for (int& halfWidth : m_halfWidth)
        halfWidth = std::min(halfWidth, m_radius);
    m_reach = std::min(m_reach, m_radius);
}

float Window::weight(int dx, int dy) const
{
    return MP_expTable[std::min(int(m_weightScale * float(dx * dx + dy * dy)), 65535)];
}

void Window::offsetsOfRow(int y, int height, std::vector<Offset>& offsets) const
{
    offsets.clear();
    // In a panorama the sampled rows of pixels near the top begin with the first row.
    int first = -m_radius;
    // For y = 10, radius 36 and step 6, the first case gives -10, which is picture row 0; the
    // second skips 5 steps to -6, row 4, and stays on multiples of the step.
    if (y + first < 0)
        first = m_wraps || m_startsAtBorder ? -y : first + (-(y + first) + m_step - 1) / m_step * m_step;
    for (int dy = first; dy <= std::min(m_radius, height - 1 - y); dy += m_step) {
        const int halfWidth = m_halfWidth[std::abs(dy)];
        for (int dx = -halfWidth; dx <= halfWidth; dx += m_step)
            offsets.push_back({dx, dy, weight(dx, dy)});
    }
}
