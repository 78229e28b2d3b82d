/*
 * Blurs the plane in place, its values being both source and destination, and reports a failed
 * blur by throwing std::bad_alloc.
 */
#include "operators/frame/soft_plane.h"

#include "core/pictures/box_blur.h"

void SoftPlane::blur(int radius, int passes, bool wraps)
{
    int16_t* values = m_values.data();
    const int result = wraps ? boxBlurPanorama(radius, passes, m_width, m_height, values, values)
                             : MP_boxBlurPlaneS16Parallel(radius, passes, m_width, m_height, values, values);
    if (result != MP_SUCCESS)
        throw std::bad_alloc();
}
