#pragma once

#include <QObject>
#include <QSharedMemory>
#include <QTimer>

// The program runs once for each user. Its first instance owns a piece of shared memory; a later start finds that,
// leaves its text there and ends. The first byte of the memory says whether a text waits, and the text follows in
// UTF-8 with a zero byte at its end.
class InstanceChannel : public QObject
{
    Q_OBJECT

public:
    static constexpr int Capacity = 1 << 20;

    explicit InstanceChannel(const QString& key);

    bool isRunningElsewhere() const { return m_bRunningElsewhere; }

    // Waits a while for the other instance to take an earlier text. A text that is too long loses its last lines.
    bool send(const QString& text);

signals:
    void messageAvailable(const QString& text);

private:
    char& state() { return *static_cast<char*>(m_Memory.data()); }
    void checkForMessage();

    QSharedMemory m_Memory;
    QTimer m_Poll;
    bool m_bRunningElsewhere = false;
};
