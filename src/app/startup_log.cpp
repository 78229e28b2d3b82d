#include "app/startup_log.h"

#include <cstdio>
#include <fcntl.h>
#include <iostream>
#include <QFile>
#include <unistd.h>

namespace {

void flush()
{
    std::cout.flush();
    std::fflush(stdout);
}

} // namespace

StartupLog::StartupLog(const QString& path)
{
    QFile::remove(path); // a start as another user may have left one that this user can't write
    const int file = open(QFile::encodeName(path).constData(), O_WRONLY | O_CREAT | O_TRUNC | O_CLOEXEC, 0644);
    if (file < 0)
        return;
    flush();
    m_iOutput = dup(STDOUT_FILENO);
    dup2(file, STDOUT_FILENO);
    close(file);
}

StartupLog::~StartupLog()
{
    if (!isOpen())
        return;
    flush();
    dup2(m_iOutput, STDOUT_FILENO);
    close(m_iOutput);
}
