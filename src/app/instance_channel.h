#pragma once

#include <chrono>
#include <functional>
#include <QFile>
#include <QObject>
#include <QTimer>

// The program runs once for each user. All starts meet in one file. The first holds a lock on it, which the system
// gives back however the program ends; a later start leaves its text there and ends. The first byte of the file
// says whether a text waits, and the text follows in UTF-8 with a zero byte at its end.
class InstanceChannel : public QObject
{
    Q_OBJECT

public:
    static constexpr int Capacity = 1 << 20;

    explicit InstanceChannel(const QString& path);

    bool isRunningElsewhere() const { return m_bRunningElsewhere; }

    // True when the other instance has taken the text. If it ends instead, this one takes its place: then nothing
    // runs elsewhere any more. A text that is too long loses its last lines. While it lies there, `isPatient` is
    // asked with the time since then; false gives up.
    using Patience = std::function<bool(std::chrono::milliseconds)>;
    bool send(const QString& text, const Patience& isPatient);

    // What comes later is left to the start that brings it: it takes the place of this one when that has ended.
    void stopReceiving() { m_Poll.stop(); }

signals:
    void messageAvailable(const QString& text);

private:
    enum Role { Receiver, Sender }; // one instance at a time has each
    bool take(Role role);
    void leave(Role role);
    void tryToReceive();

    bool isTextWaiting();
    bool write(qint64 place, QByteArrayView bytes);
    void checkForMessage();

    QFile m_File;
    QTimer m_Poll;
    bool m_bRunningElsewhere = false;
};
