#pragma once

#include <QDir>
#include <QTemporaryDir>

// A home folder of its own for one test: the program keeps its settings there while this object exists.
class TemporaryHome
{
public:
    TemporaryHome() { qputenv("HOME", m_Folder.path().toLocal8Bit()); }
    ~TemporaryHome() { qputenv("HOME", m_Before); }
    TemporaryHome(const TemporaryHome&) = delete;
    TemporaryHome& operator=(const TemporaryHome&) = delete;

    QString path() const { return m_Folder.path(); }

private:
    QTemporaryDir m_Folder;
    QByteArray m_Before = qgetenv("HOME");
};
