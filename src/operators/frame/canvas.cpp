/*
 * Prepares the picture that marks are drawn into: a copy of the input, or black.
 */
#include "operators/frame/canvas.h"

Canvas::Canvas(const OperatorCall& call, Ground ground)
    : m_call(call), m_picture(ground == Photo ? call.copyOfInput() : call.newPicture())
{
    if (ground == Black)
        forEachRow(call.width, call.height, [&](int y) { std::fill_n(pixel(0, y), call.width * 3, 0); });
}
