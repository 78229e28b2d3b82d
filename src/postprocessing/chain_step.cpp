#include "postprocessing/chain_step.h"

#include <QCoreApplication>

OperatorCall::OperatorCall(const char* kernel, float scaling, const Rows& rows, ProgressShare progress)
    : OperatorCall(kernel, operatorParams(scaling), progress)
{
    for (size_t row = 0; row < rows.size(); ++row)
        std::ranges::copy(rows[row], params.p[row]);
}

QString dockText(const char* text)
{
    return QCoreApplication::translate("HDRPostProcessingDockWidget", text);
}
