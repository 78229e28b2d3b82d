// The kernels on a simulated device that tells of every read and write outside a buffer. It does so in a file.

#include "support/kernel_settings.h"

#include <QFile>

TEST(Kernels, StayInsideTheirBuffers)
{
    const QString driver = qEnvironmentVariable("OCL_ICD_VENDORS");
    if (!driver.isEmpty() && !QFile::exists(driver))
        GTEST_SKIP() << "Newer releases of Debian have no Oclgrind.";
    QFile log(qEnvironmentVariable("OCLGRIND_LOG"));
    log.remove();
    ASSERT_TRUE(startCard()) << "The simulated device is missing; ctest sets its environment.";
    for (const OperatorRecord* record : operatorsWithKernel())
        for (const Picture& picture : {randomPicture(1, 1), randomPicture(17, 9)})
            for (const float sliders : {0.f, 1.f})
                for (const int panorama : {0, 1}) {
                    MP_UI_SetPanoramaMode(panorama);
                    MP_Params params = kernelSettings(*record, sliders, 0);
                    if (record->geometry > 0) // with a blend mode no operator is neutral
                        params.p[record->geometry - 1][0] = 4;
                    calculated(MP_CALCMODE_OPENCL_GPU, *record, picture, params);
                }
    releaseOpenCLManager();
    ASSERT_TRUE(log.open(QIODevice::ReadOnly));
    EXPECT_EQ(log.read(4000).toStdString(), "");
}
