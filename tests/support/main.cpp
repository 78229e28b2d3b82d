// The main function of every test program that has none of its own: widgets can be made, no screen is needed.

#include "core/settings.h"

#include <gtest/gtest.h>
#include <QApplication>

int main(int argc, char** argv)
{
    testing::InitGoogleTest(&argc, argv);
    if (!qEnvironmentVariableIsSet("QT_QPA_PLATFORM"))
        qputenv("QT_QPA_PLATFORM", "offscreen");
    MP_UI_SetTimingLog(0); // a failure would stand among thousands of lines
    QApplication application(argc, argv);
    return RUN_ALL_TESTS();
}
