/*
 * Fills a kernel call's parameter rows and translates dock texts.
 */
#include "postprocessing/chain_step.h"

#include <QCoreApplication>

StepCall::StepCall(const char* kernel, float scaling, const Rows& rows, ProgressShare progress)
    : StepCall(kernel, operatorParams(scaling), progress)
{
    // Rows beyond those given keep what the delegated constructor left.
    for (size_t row = 0; row < rows.size(); ++row)
        std::ranges::copy(rows[row], params.p[row]);
}

QString dockText(const char* text)
{
    return QCoreApplication::translate("HDRPostProcessingDockWidget", text);
}
