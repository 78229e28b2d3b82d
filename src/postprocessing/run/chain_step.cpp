/*
 * Takes a call's parameters from the scaling, then lays the given rows over them; also translates
 * dock texts.
 */
#include "postprocessing/run/chain_step.h"

#include <QCoreApplication>

StepCall::StepCall(const char* kernel, float scaling, const Rows& rows, ProgressShare progress)
    : StepCall(kernel, operatorParams(scaling), progress)
{
    setRows(params, rows);
}

QString dockText(const char* text)
{
    return QCoreApplication::translate("HDRPostProcessingDockWidget", text);
}
