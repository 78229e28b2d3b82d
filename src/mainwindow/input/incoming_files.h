#pragma once

// Files that reach the program from outside: with its start, with a second start, or dropped on the window. They
// wait until the user and the program have finished what they are doing.

#include <deque>
#include <QDeadlineTimer>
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

    enum Origin { Dropped, CommandLine, CommandLineToDevelop }; // the last one says "-rawdevelopment"

    void add(const QStringList& files, Origin origin = Dropped);           // of the start
    void addHandedOver(const QStringList& files, Origin origin = Dropped); // while the program runs
    bool areWaiting() const { return !m_Waiting.empty(); }
    void forget(); // those that wait

    static QStringList filesOf(const QString& arguments); // one a line
    static Origin originOf(const QString& arguments);
    static QStringList filesOf(const QMimeData& data);

signals:
    void arrived();

private:
    // What becomes one document. Plain files that wait together are one series.
    struct Job
    {
        enum Kind { Files, PluginPicture, List } kind;
        Origin origin;
        QStringList files;
    };

    void openWhenIdle();
    void openFiles(const QStringList& files);
    void openPluginPicture(const QString& path);
    void openList(const QString& path);
    void tell(const QString& text, const QStringList& names);

    HDRMainWindow& m_Window;
    std::deque<Job> m_Waiting;
    QTimer m_Timer;
    QDeadlineTimer m_MoreMayCome{0}; // a file manager may start the program once for each photo
    QTimer m_SameChoice; // what comes later takes the place of what still waits; a window that hangs stops it, too
};
