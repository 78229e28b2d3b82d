/*
 * Decides whether the card calculates, and sets the core accordingly. The work runs in a thread
 * while the caller's thread handles events, so that a slow driver doesn't freeze the splash. A
 * separate process tries the card first; only when it ends with 0 is the library loaded here. A
 * failure that returns leads to the processor, and one that doesn't leaves a mark for the next
 * start.
 */
#include "app/opencl_start.h"

#include "core/dispatcher.h"
#include "core/log.h"
#include "core/opencl/speed_test.h"
#include "core/settings.h"

#include <QEventLoop>
#include <QFile>
#include <QProcess>
#include <QThread>

namespace {

constexpr int card = MP_CALCMODE_OPENCL_GPU;

// Negative, so that they can't be mistaken for an exit code, which lies between 0 and 255.
constexpr int crashed = -1, missing = -2, hangs = -3;

// A card's driver can hold the start up for ever, or end the program. Then this mark stays, and the next start
// gives the card up.
class Trial
{
public:
    explicit Trial(const QString& kernelIni) : m_Mark(kernelIni + ".trial")
    {
        // Looked for before open(), which creates the file. Its existence alone counts; it stays
        // empty.
        if (m_Mark.exists())
            giveUpCard(kernelIni);
        m_Mark.open(QIODevice::WriteOnly);
    }
    ~Trial() { m_Mark.remove(); }

private:
    QFile m_Mark;
};

// Its exit code, or one of those three.
int runCheckProgram(const OpenCLStart& start)
{
    QProcess check;
    check.setStandardOutputFile(QProcess::nullDevice());
    check.start(start.checkProgram, QStringList());
    if (!check.waitForStarted())
        return missing;
    if (!check.waitForFinished(int(start.checkLimit.count()))) {
        check.kill();
        check.waitForFinished(1000);
        return hangs;
    }
    return check.exitStatus() == QProcess::NormalExit ? check.exitCode() : crashed;
}

bool prepareCard(const OpenCLStart& start)
{
    if (isCardGivenUp(start.kernelIni)) {
        logLine("The card has hung at an earlier start, and is left alone");
        return false;
    }
    const int exitCode = runCheckProgram(start);
    logLine("OpenCLCheck = %d", exitCode);
    // Only a hang is remembered. After a crash or a wrong result the next start tries the card
    // again.
    if (exitCode == hangs)
        giveUpCard(start.kernelIni);
    OpenCLManager& manager = *OpenCLManager::instance();
    if (exitCode != 0 || !manager.loadOpenCLLibrary())
        return false;
    const int error = manager.setMaxMemAllocSize(card);
    logLine("g_OpenCLManager.setMaxMemAllocSize finished, error: %d", error);
    if (error != 0)
        return false;

    logLine("call MP_UI_SetCalcMode(MP_CALCMODE_OPENCL_GPU)");
    MP_UI_SetCalcMode(card);
    logLine("OpenCL GPU -> possible maximum picture size: %g Megapixel", MP_UI_GetMaxMegapixels(card));
    logLine("call MP_UI_SetMaxMemAllocSize(MP_CALCMODE_OPENCL_CPU,0.0)");
    MP_UI_SetMaxMemAllocSize(MP_CALCMODE_OPENCL_CPU, 0); // the processor is faster by itself
    logLine("call g_OpenCLManager.init(MP_CALCMODE_OPENCL_GPU)");
    // If this fails, the card's mode is already set; chooseCalculation() then forces the
    // processor.
    return manager.init(card) == 0;
}

bool chooseCalculation(const OpenCLStart& start)
{
    // Lives until the end of the function, so a hang in the speed test leaves the mark, too.
    const Trial trial(start.kernelIni);
    const bool isUsable = prepareCard(start);
    logLine("siErrorFlag: %d", isUsable ? 0 : -1);
    if (isUsable) {
        logLine("OpenCL init successful\ncall MP_UI_SetCalcForceMode(MP_CALCMODE_NONE)");
    } else {
        logLine("OpenCL init failed\ncall MP_UI_SetCalcForceMode(MP_CALCMODE_CPU)");
        releaseOpenCLManager();
    }
    MP_UI_SetCalcForceMode(isUsable ? MP_CALCMODE_NONE : MP_CALCMODE_CPU);
    logSection("OpenCL initialisation finished");
    if (!isUsable)
        return false;

    if (!readKernelIni(start.kernelIni)) {
        measureKernelSpeeds(*OpenCLManager::instance()->device(card));
        writeKernelIni(start.kernelIni);
    }
    calcPixelPerKernelPack();
    return true;
}

} // namespace

bool startOpenCL(const OpenCLStart& start)
{
    bool isUsable = false;
    const std::unique_ptr<QThread> thread(QThread::create([&] { isUsable = chooseCalculation(start); }));
    QEventLoop meanwhile;
    // The signal comes from another thread and is queued here. Even if the thread ends before
    // exec() begins, the quit waits for the loop instead of being lost.
    QObject::connect(thread.get(), &QThread::finished, &meanwhile, &QEventLoop::quit);
    thread->start();
    meanwhile.exec(QEventLoop::ExcludeUserInputEvents);
    // isUsable is written by the thread, and may be read only when that has ended.
    thread->wait();
    return isUsable;
}
