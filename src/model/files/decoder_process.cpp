/*
 * Runs lumetra_decoder as a process of its own for one photo and turns its output into a
 * DecoderAnswer. The output lands in a file that exists only in memory, which the decoder gets as
 * its standard output and which is parsed once the process has ended well. Metadata that is
 * already in memory takes the same way, with a second such file as standard input. Failures of the
 * process or its answer come out as an UnusablePhoto.
 */
#include "model/files/decoder_process.h"

#include "core/drive_reading.h"
#include "core/machine_room.h"
#include "decoder/metadata_bytes.h"
#include "model/files/file_messages.h"
#include "model/files/unusable_photo.h"
#include "ui/user_paths.h"

#include <algorithm>
#include <QCoreApplication>
#include <QDeadlineTimer>
#include <QFile>
#include <QFileInfo>
#include <QProcess>
#include <QThread>
#include <sys/mman.h>

namespace {

// A file that is only memory.
class MemoryFile : public QFile
{
public:
    MemoryFile()
    {
        // Unbuffered, so that written bytes are in the file at once for whoever opens it by its
        // path; no flush is needed.
        if (!open(memfd_create("photo", MFD_CLOEXEC | MFD_ALLOW_SEALING), ReadWrite | Unbuffered, AutoCloseHandle))
            throw std::bad_alloc();
    }
    // Holds only within this process and while the object lives. Opening the path anew gives a
    // position of its own, so the reader starts at byte 0 although write() has moved ours to the
    // end.
    QString path() const { return "/proc/self/fd/" + QString::number(handle()); }
};

bool isWindowWaiting()
{
    const QCoreApplication* const application = QCoreApplication::instance();
    return application && QThread::currentThread() == application->thread();
}

// False: it takes too long, or nobody needs it any more.
bool hasEnded(QProcess& decoder, int seconds)
{
    const QDeadlineTimer patience(seconds * 1000);
    // Waits in steps of a tenth of a second, so that a stop of all reading is noticed soon.
    while (decoder.state() != QProcess::NotRunning && !patience.hasExpired() && !isReadingStopped())
        decoder.waitForFinished(100);
    // A program that could not be started is also "not running", so the state alone would pass it
    // off as finished.
    return decoder.state() == QProcess::NotRunning && decoder.error() != QProcess::FailedToStart;
}

DecoderAnswer read(const QString& path, qint64 size, Reading reading, bool turns, const QString& input)
{
    constexpr int forTags = 5;
    // A header that the window's thread waits for gets 5 seconds. Otherwise a file of 50 MB gets
    // 20 + 50 = 70, and even the largest no more than 1020.
    const int seconds = reading == Reading::Header && isWindowWaiting()
                            ? forTags
                            : 20 + int(std::min<qint64>(size >> 20, 1000)); // a megabyte a second
    float megabytes = 0;
    MP_UI_GetMemoryBudget(nullptr, &megabytes);

    const MemoryFile memory;
    QProcess decoder;
    decoder.setStandardInputFile(input);
    decoder.setStandardOutputFile(memory.path());
    decoder.setStandardErrorFile(QProcess::nullDevice());
    decoder.start(programPath() + "lumetra_decoder",
                  {QString::number(int(reading)), QString::number(turns), QString::number(seconds),
                   QString::number(int(megabytes / 2)), // the picture will be here as well
                   path});
    // The decoder is told the limit too; here it gets one second more before it is killed.
    if (!hasEnded(decoder, seconds + 1)) {
        FileMessages::receive(FIF_UNKNOWN, qPrintable(decoder.errorString()));
        decoder.kill();
        decoder.waitForFinished();
        throw UnusablePhoto{unreadableText()};
    }
    if (decoder.exitStatus() != QProcess::NormalExit || decoder.exitCode() != 0)
        throw UnusablePhoto{unreadableText()};
    std::optional<DecoderAnswer> answer = readAnswer(memory.handle());
    if (!answer)
        throw UnusablePhoto{unreadableText()};
    for (const QString& text : std::as_const(answer->messages))
        FileMessages::receive(FIF_UNKNOWN, qPrintable(text));
    return std::move(*answer);
}

PhotoMetadata metadataIn(DecoderAnswer answer)
{
    if (answer.size.isEmpty()) // the library doesn't know this kind
        throw UnusablePhoto{unreadableText()};
    return std::move(answer.metadata);
}

} // namespace

DecoderAnswer readApart(const QString& path, Reading reading, bool turns)
{
    const QFileInfo file(path);
    // Asked before isFile(), which has to touch the drive and could itself block.
    if (isWindowWaiting() && isDriveSilent(file.path())) // the window would freeze, and take the open work along
        throw UnusablePhoto{unreadableText()};
    if (!file.isFile()) // a named pipe or a device may never end
        throw UnusablePhoto{unreadableText()};
    return read(file.absoluteFilePath(), file.size(), reading, turns, QProcess::nullDevice());
}

PhotoMetadata metadataOfFile(const QString& path)
{
    return metadataIn(readApart(path, Reading::Header));
}

PhotoMetadata metadataOf(const QByteArray& cameraBytes)
{
    // Bytes that don't begin as a JPEG does are taken for the form that toBytes writes, and are
    // parsed here without starting a process.
    if (!cameraBytes.startsWith("\xff\xd8"))
        return metadataFrom(cameraBytes);
    MemoryFile file;
    if (file.write(cameraBytes) != cameraBytes.size())
        throw UnusablePhoto{unreadableText()};
    return metadataIn(read("/dev/stdin", cameraBytes.size(), Reading::Header, false, file.path()));
}
