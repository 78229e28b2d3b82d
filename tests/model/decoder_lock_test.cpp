/*
 * Checks what the decoder can still do once it is locked, and that its memory is limited before
 * any input arrives. tryLocked runs in a child process and tries allowed and forbidden calls in
 * groups, each with its own exit code. The second test starts the real decoder and reads its
 * limits from the system.
 */
#include "decoder/lock.h"
#include "support/whole_files.h"
#include "ui/user_paths.h"

#include <csignal>
#include <fcntl.h>
#include <gtest/gtest.h>
#include <QProcess>
#include <QRegularExpression>
#include <QTemporaryDir>
#include <QTest>
#include <sys/socket.h>
#include <sys/stat.h>
#include <thread>
#include <unistd.h>

// The exit code tells what went wrong; 100: the sanitizers and some kernels have no lock.
static int tryLocked(const char* file)
{
    if (!lockIn())
        return 100;
    // Opened after the lock, since reading files must still work. The descriptor stays open for
    // the fcntl test below.
    const int reading = open("/proc/self/maps", O_RDONLY);
    char byte;
    if (read(reading, &byte, 1) != 1)
        return 1;
    int sum = 0;
    std::thread([&] { sum = 2; }).join();
    if (sum != 2)
        return 2;
    // O_TRUNC empties a file even when it is opened for reading, so looking at the access mode
    // alone is not enough.
    if (open(file, O_WRONLY) >= 0 || open(file, O_RDONLY | O_TRUNC) >= 0 || creat("new", 0600) >= 0)
        return 3;
    if (unlink(file) == 0 || rename(file, "new") == 0 || truncate(file, 0) == 0 || chmod(file, 0) == 0)
        return 4;
    if (fork() >= 0 || execl("/bin/true", "true", nullptr) == 0)
        return 5;
    // Two commands of the same call: one must work, the other must be refused, so the lock has to
    // look at the arguments.
    if (fcntl(reading, F_GETFL) < 0 || fcntl(reading, F_SETOWN, getppid()) == 0)
        return 6;
    // Signal 0 delivers nothing and just asks whether a signal could be sent.
    return socket(AF_UNIX, SOCK_STREAM, 0) >= 0 || kill(getppid(), 0) == 0 ? 7 : 0;
}

TEST(DecoderLock, LeavesOnlyReadingAndThinking)
{
    const QTemporaryDir folder;
    const std::string file = folder.filePath("a").toStdString();
    close(creat(file.c_str(), 0600));
    const auto isLocked = [](int status) { return status == 0 || WEXITSTATUS(status) == 100; };
    // The lock falls on the child that EXPECT_EXIT starts, and the tests after it stay free. _Exit
    // skips the exit handlers, which might need a forbidden call.
    EXPECT_EXIT(std::_Exit(tryLocked(file.c_str())), isLocked, "");
}

// A file that unfolds without end takes no more than the decoder was given.
TEST(DecoderLock, MemoryIsLimitedBeforeTheFileIsRead)
{
    QProcess decoder;
    decoder.start(programPath() + "lumetra_decoder", {"0", "0", "60", "100", "/dev/stdin"}); // which brings nothing
    ASSERT_TRUE(decoder.waitForStarted());
    const QString limits = QString("/proc/%1/limits").arg(decoder.processId());
    // Without a limit the system writes "unlimited", which the digits don't match.
    const QRegularExpression most("Max data size +\\d+ +\\d+ ");
    // The decoder sets its limit some time after it has started, so this asks repeatedly.
    EXPECT_TRUE(QTest::qWaitFor([&] { return QString(contentOf(limits)).contains(most); }))
        << contentOf(limits).toStdString();
    decoder.kill();
    decoder.waitForFinished();
}
