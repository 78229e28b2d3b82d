#include "app/crash_report.h"

#include <array>
#include <csignal>
#include <execinfo.h>
#include <fcntl.h>
#include <QFile>
#include <unistd.h>

static QByteArray logFile; // set before: a crash is no time to ask for memory

static void report(int signal)
{
    std::array<void*, 64> frames;
    const int count = backtrace(frames.data(), int(frames.size()));
    unlink(logFile.constData()); // it may be another user's
    const int file = open(logFile.constData(), O_WRONLY | O_CREAT | O_TRUNC | O_CLOEXEC, 0644);
    for (const int output : {STDERR_FILENO, file})
        if (output >= 0)
            backtrace_symbols_fd(frames.data(), count, output);
    raise(signal); // now it ends the program, as it would have without us
}

void reportCrashes(const QString& path)
{
#ifndef __SANITIZE_ADDRESS__ // which has a report of its own
    logFile = QFile::encodeName(path);
    void* frame;
    backtrace(&frame, 1); // loads what it needs

    static std::array<char, 1 << 16> stack; // the usual one may be full
    stack_t place{};
    place.ss_sp = stack.data();
    place.ss_size = stack.size();
    sigaltstack(&place, nullptr);
    struct sigaction action
    {
    };
    action.sa_handler = report;
    action.sa_flags = SA_ONSTACK | SA_RESETHAND;
    for (const int signal : {SIGSEGV, SIGBUS, SIGFPE, SIGILL, SIGABRT})
        sigaction(signal, &action, nullptr);
#endif
}
