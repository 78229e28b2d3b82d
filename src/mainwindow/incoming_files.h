#pragma once

// Files that reach the program from outside: with its start, with a second start, or dropped on the window. They
// wait until the user and the program have finished what they are doing.

#include <QObject>
#include <QStringList>
#include <QTimer>

class HDRMainWindow;
class QMimeData;

class IncomingFiles : public QObject
{
    Q_OBJECT

public:
    explicit IncomingFiles(HDRMainWindow& window);

    void add(const QStringList& files);           // of the start
    void addHandedOver(const QStringList& files); // while the program runs
    bool areWaiting() const { return !m_Waiting.isEmpty(); }
    static QStringList filesOf(const QString& arguments); // one a line
    static QStringList filesOf(const QMimeData& data);

signals:
    void arrived();

private:
    void openWhenIdle();
    void open(const QStringList& files);

    HDRMainWindow& m_Window;
    QStringList m_Waiting;
    QTimer m_Timer;
};
