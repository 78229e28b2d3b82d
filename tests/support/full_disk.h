#pragma once

#include <csignal>
#include <QtGlobal>
#include <sys/resource.h>

// While it exists, no file grows beyond this size: a full disk.
class FullDisk
{
public:
    explicit FullDisk(qint64 size)
    {
        getrlimit(RLIMIT_FSIZE, &m_Before);
        const rlimit limit{rlim_t(size), m_Before.rlim_max};
        setrlimit(RLIMIT_FSIZE, &limit);
    }
    ~FullDisk()
    {
        setrlimit(RLIMIT_FSIZE, &m_Before);
        std::signal(SIGXFSZ, m_Handler);
    }
    FullDisk(const FullDisk&) = delete;
    FullDisk& operator=(const FullDisk&) = delete;

private:
    rlimit m_Before;
    void (*const m_Handler)(int) = std::signal(SIGXFSZ, SIG_IGN);
};
