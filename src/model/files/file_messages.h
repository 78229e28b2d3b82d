#pragma once

// While it exists, what the libraries for image files say in this thread belongs to one file. Only engineers
// understand it, so it goes to the log.

#include <FreeImage.h>
#include <QString>

class FileMessages
{
public:
    explicit FileMessages(const QString& path);
    ~FileMessages();

    static void receive(FREE_IMAGE_FORMAT format, const char* text);

private:
    const QString m_sFile;
    int m_iCount = 0;
};
