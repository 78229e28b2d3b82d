#include "operators/frame/canvas.h"

Canvas::Canvas(const OperatorCall& call, Ground ground)
    : m_call(call), m_picture(size_t(call.width) * call.height * 3)
{
    forRows(
        call.height,
        [&](int first, int end) {
            const size_t at = size_t(first) * call.width * 3, count = size_t(end - first) * call.width * 3;
            if (ground == Photo)
                std::copy_n(call.input + at, count, picture() + at);
            else
                std::fill_n(picture() + at, count, 0);
        },
        call.width);
}
