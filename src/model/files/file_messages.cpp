#include "model/files/file_messages.h"

#include "model/photo/exposure.h"
#include "model/progress_phases.h"

#include <cstdio>
#include <dlfcn.h>

static bool listenToLibrary()
{
    FreeImage_SetOutputMessage(FileMessages::receive);
    // For each TIFF file the library asks its codec for all camera tags, and the codec warns of an "Internal error"
    // for the sixty or so that it doesn't keep there. Its real errors are still printed.
    using SetHandler = void* (*)(void*);
    if (const auto setWarningHandler = reinterpret_cast<SetHandler>(dlsym(RTLD_DEFAULT, "TIFFSetWarningHandler")))
        setWarningHandler(nullptr);
    return true;
}

static thread_local FileMessages* current = nullptr;
[[maybe_unused]] static const bool isListening = listenToLibrary();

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

bool FileMessages::isEndMissing() const
{
    return joined().contains("Premature end");
}

void FileMessages::reportLoss(const QString& text)
{
    reportPhoto(PhaseLoad, m_sFile, m_Texts.isEmpty() ? text : text + " (" + joined() + ")", ProgressError);
    forget();
}

void FileMessages::receive(FREE_IMAGE_FORMAT format, const char* text)
{
    if (current)
        current->m_Texts << QString::fromLocal8Bit(text).trimmed();
    else if (format == FIF_UNKNOWN)
        std::printf("\n*** %s\n ***\n", text);
    else
        std::printf("\n*** %s Format\n%s\n ***\n", FreeImage_GetFormatFromFIF(format), text);
}

QString FileMessages::joined() const
{
    QStringList texts = m_Texts;
    texts.removeDuplicates();
    return texts.join(", ");
}
