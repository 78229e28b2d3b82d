#include "model/files/file_messages.h"

#include "core/log.h"
#include "model/photo/exposure.h"
#include "model/progress_phases.h"

static thread_local FileMessages* current = nullptr;
[[maybe_unused]] static const bool isListening = (FreeImage_SetOutputMessage(FileMessages::receive), true);

FileMessages::FileMessages(const QString& path) : m_sFile(fileNameOfPath(path))
{
    current = this;
}

FileMessages::~FileMessages()
{
    current = nullptr;
    if (!m_Texts.isEmpty())
        reportPhoto(PhaseLoad, m_sFile, joined(), ProgressWarning);
}

void FileMessages::reportLoss(const QString& text)
{
    reportPhoto(PhaseLoad, m_sFile, m_Texts.isEmpty() ? text : text + " (" + joined() + ")", ProgressError);
    forget();
}

void FileMessages::receive(FREE_IMAGE_FORMAT format, const char* text)
{
    constexpr int most = 20, longest = 300; // more than that says a file only to do harm
    if (current) {
        if (current->m_Texts.size() < most)
            current->m_Texts << QString::fromLocal8Bit(text).trimmed().left(longest);
    } else if (format == FIF_UNKNOWN)
        logLine("\n*** %s\n ***", text);
    else
        logLine("\n*** %s Format\n%s\n ***", FreeImage_GetFormatFromFIF(format), text);
}

QString FileMessages::joined() const
{
    QStringList texts = m_Texts;
    texts.removeDuplicates();
    return texts.join(", ");
}
