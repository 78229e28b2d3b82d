#include "operators/frame/soft_plane.h"

#include "core/pictures/box_blur.h"

void SoftPlane::blur(int radius, int passes, bool wraps)
{
    int16_t* values = m_values.data();
    int result;
    if (wraps) {
        MP_Params blur;
        blur.p[0][0] = float(radius);
        blur.p[1][0] = float(passes);
        result = MP_boxBlurPlaneS16Wrapped(m_width, m_height, values, values, 2, 2, &blur);
    } else {
        result = MP_boxBlurPlaneS16Parallel(radius, passes, m_width, m_height, values, values);
    }
    if (result != MP_SUCCESS)
        throw std::bad_alloc();
}
