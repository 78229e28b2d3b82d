#include "app/instance_channel.h"

#include "core/log.h"

#include <cerrno>
#include <fcntl.h>
#include <QDir>
#include <QElapsedTimer>
#include <QThread>

using namespace std::chrono_literals;

namespace {

constexpr char kEmpty[] = "0", kWaiting[] = "1";

// False when somebody else holds it. On a drive that knows no locks nobody does.
bool setLock(const QFile& file, int byte, short type)
{
    const struct flock lock = {.l_type = type, .l_whence = SEEK_SET, .l_start = byte, .l_len = 1, .l_pid = 0};
    return fcntl(file.handle(), F_OFD_SETLK, &lock) == 0 || (errno != EAGAIN && errno != EACCES);
}

QByteArray linesThatFit(const QString& text)
{
    QByteArray bytes = text.toUtf8();
    const qsizetype room = InstanceChannel::Capacity - 2;
    if (bytes.size() > room) {
        bytes.truncate(qMax(qsizetype(0), bytes.lastIndexOf('\n', room)));
        logLine("Too many files: only the first %d are handed over.", int(bytes.count('\n')) + !bytes.isEmpty());
    }
    return bytes;
}

} // namespace

InstanceChannel::InstanceChannel(const QString& path) : m_File(path)
{
    QDir().mkpath(QFileInfo(path).path());
    const auto open = [this] {
        return m_File.open(QIODevice::ReadWrite | QIODevice::Unbuffered, QFile::ReadOwner | QFile::WriteOwner);
    };
    if (!open() && !(m_File.remove() && open())) { // a start as another user may have left one
        logLine("Unable to create single instance.");
        return;
    }
    tryToReceive();
    connect(&m_Poll, &QTimer::timeout, this, &InstanceChannel::checkForMessage);
    m_Poll.start(100);
}

// --- Who is who ---

bool InstanceChannel::take(Role role)
{
    return setLock(m_File, role, F_WRLCK);
}

void InstanceChannel::leave(Role role)
{
    setLock(m_File, role, F_UNLCK);
}

void InstanceChannel::tryToReceive()
{
    m_bRunningElsewhere = !take(Receiver);
    if (!m_bRunningElsewhere && take(Sender)) { // no other start waits for the text that may lie there
        write(0, kEmpty);
        leave(Sender);
    }
}

// --- The text ---

bool InstanceChannel::isTextWaiting()
{
    return m_File.seek(0) && m_File.read(1) == kWaiting;
}

bool InstanceChannel::write(qint64 place, QByteArrayView bytes)
{
    return m_File.seek(place) && m_File.write(bytes.data(), bytes.size()) == bytes.size();
}

bool InstanceChannel::send(const QString& text, const Patience& isPatient)
{
    const auto waitUntil = [&](const auto& isSo, const Patience& mayWait) {
        QElapsedTimer time;
        for (time.start(); m_bRunningElsewhere && mayWait(std::chrono::milliseconds(time.elapsed()));
             tryToReceive()) {
            if (isSo())
                return true;
            QThread::msleep(20);
        }
        return false;
    };
    const auto isFree = [&] { return !isTextWaiting(); };
    // Other starts come first, and the one whose turn it is tells the user when nothing happens.
    const bool isItsTurn = waitUntil([&] { return take(Sender); }, [](auto time) { return time < 60s; });
    const bool isWritten =
        isItsTurn && waitUntil(isFree, isPatient) && write(1, linesThatFit(text) + '\0') && write(0, kWaiting);
    const bool isTaken = isWritten && waitUntil(isFree, isPatient);
    if (!isTaken && m_bRunningElsewhere) {
        logLine("The running program doesn't answer.");
        if (isWritten)
            write(0, kEmpty);
    }
    leave(Sender);
    return isTaken;
}

void InstanceChannel::checkForMessage()
{
    if (m_bRunningElsewhere || !isTextWaiting())
        return;
    const QString message = QString::fromUtf8(m_File.read(Capacity - 1).constData());
    if (write(0, kEmpty)) // before the text is handled, which may take long and run this again
        emit messageAvailable(message);
}
