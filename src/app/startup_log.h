#pragma once

#include <QString>

// While this exists, what the program writes to its standard output goes into a file.
class StartupLog
{
public:
    explicit StartupLog(const QString& path);
    ~StartupLog();
    StartupLog(const StartupLog&) = delete;
    StartupLog& operator=(const StartupLog&) = delete;

    bool isOpen() const { return m_iOutput >= 0; }

private:
    int m_iOutput = -1; // the real standard output
};
