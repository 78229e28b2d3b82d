/*
 * Writes what FreeImage or a caller says to the log, headed by the file that this thread is
 * working on. The constructor and destructor set and clear that file, so two objects must not
 * overlap in one thread.
 */
#include "model/files/file_messages.h"

#include "core/log.h"
#include "model/photo/exposure.h"

static thread_local FileMessages* current = nullptr;
[[maybe_unused]] static const bool isListening = (FreeImage_SetOutputMessage(FileMessages::receive), true);

FileMessages::FileMessages(const QString& path) : m_sFile(fileNameOfPath(path))
{
    current = this;
}

FileMessages::~FileMessages()
{
    current = nullptr;
}

void FileMessages::receive(FREE_IMAGE_FORMAT format, const char* text)
{
    constexpr int most = 20, longest = 300; // more than that says a file only to do harm
    // Without a current object nothing is counted, so no message is dropped.
    if (current && ++current->m_iCount > most)
        return;
    const QByteArray file = current ? current->m_sFile.toUtf8() + ": " : QByteArray();
    const char* const name = format == FIF_UNKNOWN ? nullptr : FreeImage_GetFormatFromFIF(format);
    logLine("\n*** %s%s%s%.*s\n ***", file.constData(), name ? name : "", name ? " Format\n" : "", longest, text);
}
