#include "app/instance_channel.h"

#include <atomic>
#include <cstring>
#include <QDeadlineTimer>
#include <QThread>

namespace {

constexpr char kEmpty = '0', kWaiting = '1';

} // namespace

InstanceChannel::InstanceChannel(const QString& key) : m_Memory(key)
{
    // A killed program leaves its memory behind. The last one to detach removes it, so do that before creating.
    if (m_Memory.attach())
        m_Memory.detach();
    if (!m_Memory.create(Capacity)) {
        m_bRunningElsewhere = m_Memory.attach();
        if (!m_bRunningElsewhere)
            qWarning("Unable to create single instance.");
        return;
    }
    m_Memory.lock();
    state() = kEmpty;
    m_Memory.unlock();
    connect(&m_Poll, &QTimer::timeout, this, &InstanceChannel::checkForMessage);
    m_Poll.start(100);
}

bool InstanceChannel::send(const QString& text)
{
    if (!m_bRunningElsewhere)
        return false;
    QByteArray bytes = text.toUtf8();
    const qsizetype room = Capacity - 2;
    if (bytes.size() > room) {
        const QByteArray all = bytes;
        bytes.truncate(qMax(qsizetype(0), all.lastIndexOf('\n', room)));
        qWarning("Too many files: only the first %d are handed over.", int(bytes.count('\n')) + !bytes.isEmpty());
    }
    for (const QDeadlineTimer deadline(5000); !deadline.hasExpired(); QThread::msleep(20)) {
        m_Memory.lock();
        const bool isFree = state() == kEmpty;
        if (isFree) {
            std::memcpy(&state() + 1, bytes.constData(), size_t(bytes.size()) + 1); // with its zero byte
            state() = kWaiting;
        }
        m_Memory.unlock();
        if (isFree)
            return true;
    }
    qWarning("The running program doesn't answer.");
    return false;
}

void InstanceChannel::checkForMessage()
{
    if (std::atomic_ref(state()).load() == kEmpty)
        return;
    m_Memory.lock();
    const char* text = &state() + 1;
    const QString message = QString::fromUtf8(text, qsizetype(strnlen(text, Capacity - 1)));
    state() = kEmpty; // before the text is handled, which may take long and run this again
    m_Memory.unlock();
    emit messageAvailable(message);
}
