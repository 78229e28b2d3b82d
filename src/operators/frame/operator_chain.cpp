#include "operators/frame/operator_chain.h"

#include "core/dispatcher.h"

#include <algorithm>
#include <string>

OperatorChain::OperatorChain(const OperatorCall& call)
    : params(call.params), m_call(call), m_picture(call.newPicture()), m_input(call.input)
{
}

OperatorChain::OperatorChain(const OperatorCall& call, Scratch<uint16_t> picture)
    : params(call.params), m_call(call), m_picture(std::move(picture)), m_input(m_picture.data())
{
}

void OperatorChain::run(const char* name, float until, const Rows& rows)
{
    if (m_result != MP_SUCCESS)
        return;
    setRows(params, rows);
    const int row = int(rows.size()); // the first that they leave open

    const std::string fullName = std::string("MP_calcPixel") + name;
    const OperatorRecord* record = findOperator(fullName);
    if (!record || !record->routine) {
        m_result = MP_NOOPERATOR;
        return;
    }
    if (record->geometry >= row)
        std::fill_n(params.p[record->geometry], MP_MAX_PARAMETERSETS, 0.0f);
    if (record->layer && record->geometry > row) {
        params.p[record->geometry - 1][0] = 0;
        params.p[record->geometry - 1][1] = 100;
    }
    m_result = MP_calcPixelCPU({fullName.c_str(), m_call.width, m_call.height, m_input, m_picture.data(), params,
                                m_call.progressShare().part(m_done, until)});
    m_input = m_picture.data();
    m_done = until;
}

int OperatorChain::blendOver()
{
    return m_result == MP_SUCCESS ? m_call.blendOver(m_input) : m_result;
}
