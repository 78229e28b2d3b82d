#include "model/files/file_messages.h"

#include "core/log.h"
#include "model/photo/exposure.h"
#include "model/progress_phases.h"

#include <cstdarg>
#include <cstdio>
#include <cstring>
#include <dlfcn.h>

// For each TIFF file the library asks its codec for all camera tags, and the codec calls it an "Internal error"
// that it doesn't keep some sixty of them there. Only its other errors are worth printing.
static void printTiffError(const char* function, const char* format, va_list values)
{
    if (function && std::strcmp(function, "TIFFFieldWithTag") == 0)
        return;
    std::fputs("TIFF: ", stderr);
    std::vfprintf(stderr, format, values);
    std::fputc('\n', stderr);
}

static bool listenToLibrary()
{
    FreeImage_SetOutputMessage(FileMessages::receive);
    using Handler = decltype(&printTiffError);
    if (const auto setHandler = reinterpret_cast<Handler (*)(Handler)>(dlsym(RTLD_DEFAULT, "TIFFSetErrorHandler")))
        setHandler(printTiffError);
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
