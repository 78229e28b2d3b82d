// These tests need the program's own application object.

#include "app/application.h"
#include "core/settings.h"

#include <gtest/gtest.h>

int main(int argc, char** argv)
{
    testing::InitGoogleTest(&argc, argv);
    if (!qEnvironmentVariableIsSet("QT_QPA_PLATFORM"))
        qputenv("QT_QPA_PLATFORM", "offscreen");
    MP_UI_SetTimingLog(0);
    HDRApplication application(argc, argv, "Lumetra_test");
    return RUN_ALL_TESTS();
}
