/*
 * Renders the animation and pipes its frames as raw RGB into an ffmpeg process, which writes to a
 * draft beside the target. Only when ffmpeg has ended well does a rename put the draft in the
 * target's place. Encoder owns the process: it takes the frames one by one through send, then
 * finish is called once. While these two wait they call back, and this is how a stop by the user
 * gets through as an exception.
 */
#include "exports/video_file.h"

#include "exports/animation_frames.h"
#include "ui/user_paths.h"

#include <cstdio>
#include <QCoreApplication>
#include <QDeadlineTimer>
#include <QDir>
#include <QProcess>
#include <QScopeGuard>
#include <QStandardPaths>

namespace {

QString encoderProgram()
{
    return QStandardPaths::findExecutable("ffmpeg");
}

// The quality becomes x264's rate factor, where less is better: 100 gives 13, 80 gives 18 and 1
// gives 38. Title, author and path are appended after the split, so spaces in them don't tear them
// apart. The prefix "file:" keeps ffmpeg from reading a colon in the path as the end of a
// protocol's name.
QStringList encoderArguments(const AnimationSettings& settings, QSize size, const QString& path)
{
    // Without -xerror it reports success although the end of the file has found no room.
    return QString("-v error -xerror -y -f rawvideo -pix_fmt rgb24 -s %1x%2 -r %3 -i - "
                   "-vf scale=out_color_matrix=bt709 -c:v libx264 -crf %4 -pix_fmt yuv420p -colorspace bt709 "
                   "-color_primaries bt709 -color_trc iec61966-2-1 -movflags +faststart -f mov")
               .arg(size.width())
               .arg(size.height())
               .arg(framesPerSecond)
               .arg(38 - settings.quality / 4)
               .split(' ')
           << "-metadata"
           << "title=" + settings.title << "-metadata"
           << "artist=" + settings.author << "file:" + path;
}

// It encodes the frames that it has taken while the next ones are rendered, and doesn't outlive this object.
class Encoder
{
public:
    // `meanwhile` is called again and again while it is waited for, and may throw.
    Encoder(const QStringList& arguments, std::function<void()> meanwhile) : m_Meanwhile(std::move(meanwhile))
    {
        m_Process.setStandardOutputFile(QProcess::nullDevice());
        // The process may still count as running when it takes no more input, so a write error is
        // remembered here. Other errors, such as a wait that timed out, don't count.
        QObject::connect(&m_Process, &QProcess::errorOccurred,
                         [this](QProcess::ProcessError error) { m_bRefused |= error == QProcess::WriteError; });
        m_Process.start(encoderProgram(), arguments);
        if (!m_Process.waitForStarted())
            throw failure();
    }
    ~Encoder()
    {
        // The wait matters when an exception unwinds writeVideo: the encoder goes before the guard
        // that removes the draft, so by then nobody writes to it.
        m_Process.kill();
        m_Process.waitForFinished();
    }

    // Returns when the frame is taken, so that frames don't pile up in memory.
    void send(const PictureView& frame)
    {
        QByteArray bytes(qsizetype(frame.size() * 3), Qt::Uninitialized);
        // Only the upper byte of each 16-bit value is sent: 65535 becomes 255.
        std::transform(frame.pixels, frame.pixels + bytes.size(), bytes.data(),
                       [](uint16_t value) { return char(value >> 8); });
        m_Process.write(bytes);
        // Counts anew for each frame. An encoder that still hasn't taken the frame after a minute
        // is treated as failed.
        const QDeadlineTimer hangs(std::chrono::minutes(1));
        while (isReading() && m_Process.bytesToWrite() > 0 && !hangs.hasExpired())
            if (!m_Process.waitForBytesWritten(turn))
                m_Meanwhile();
        if (!isReading() || m_Process.bytesToWrite() > 0)
            throw failure();
    }

    void finish(const QString& file)
    {
        // The end of its input tells ffmpeg that no more frames come, and it completes the file.
        m_Process.closeWriteChannel();
        while (m_Process.state() == QProcess::Running && !m_Process.waitForFinished(turn))
            m_Meanwhile();
        // An empty file counts as a failure even if the exit code is 0.
        if (m_Process.exitStatus() != QProcess::NormalExit || m_Process.exitCode() != 0 ||
            QFileInfo(file).size() == 0)
            throw failure();
    }

private:
    static constexpr int turn = 50; // milliseconds

    bool isReading() const { return m_Process.state() == QProcess::Running && !m_bRefused; }

    ExportFailure failure()
    {
        m_Process.waitForFinished(1000); // for its last words
        const QString lastLine = QString::fromUtf8(m_Process.readAllStandardError()).trimmed().section('\n', -1);
        return {
            (QCoreApplication::translate("Exports", "ffmpeg konnte das Video nicht schreiben.") + '\n' + lastLine)
                .trimmed()};
    }

    const std::function<void()> m_Meanwhile;
    bool m_bRefused = false;
    // Declared after the flag and so destroyed before it, as its error handler writes to the flag.
    QProcess m_Process;
};

} // namespace

ExportError missingVideoEncoder()
{
    if (!encoderProgram().isEmpty())
        return {};
    return QCoreApplication::translate(
        "Exports", "Für Videos fehlt das Programm ffmpeg. Installieren Sie das Paket „ffmpeg“.");
}

ExportError writeVideo(const PictureWithDepth& scene, const AnimationSettings& settings, const QString& path,
                       const ExportProgress& progress)
{
    if (const ExportError missing = missingVideoEncoder())
        return missing;
    const auto work = [&] {
        // In the target's folder, so that the final rename stays within one file system. NewOnly
        // claims the name with an empty file and refuses one that exists; -y then lets ffmpeg
        // overwrite it.
        const QString draft = freePath(QFileInfo(path).absoluteDir().filePath(".saving-video"), "mov");
        if (!QFile(draft).open(QIODevice::NewOnly))
            throw writeFailure(path);
        const auto noDraft = qScopeGuard([&] { QFile::remove(draft); });

        // Two by two pixels share their colour.
        const QSize wanted = frameSize(scene.picture, settings.width).expandedTo({2, 2});
        // Rounded down to even numbers: 801 becomes 800. A side of 1 has been raised to 2 before,
        // so none becomes 0.
        const QSize size(wanted.width() / 2 * 2, wanted.height() / 2 * 2);
        AnimationFrames frames(scene, settings, size);
        int sent = 0;
        // The extra step stands for finish: after 100 of 100 frames it reports 100 / 101, not yet
        // the whole.
        const auto report = [&] { goOn(progress, float(sent) / float(settings.frameCount + 1)); };
        Encoder encoder(encoderArguments(settings, size, draft), report);
        while (sent < settings.frameCount) {
            encoder.send(frames.render(sent++));
            report();
        }
        encoder.finish(draft);
        // std::rename replaces an existing file, which QFile::rename would refuse. Afterwards the
        // draft's name is gone and the guard finds nothing to remove.
        if (std::rename(QFile::encodeName(draft), QFile::encodeName(path)) != 0)
            throw writeFailure(path);
    };
    return runExport(work, shortMemoryForAnimation());
}
