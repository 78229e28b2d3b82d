#pragma once

// A project holds the state of several objects that know nothing of one another: docks and the series. Each derives
// from IProject and is asked in turn to write or read its keys and files, in the order in which they were made.

#include <QString>

class QSettings;

class IProject
{
public:
    explicit IProject(bool participates = true); // false: this one is saved by nobody
    virtual ~IProject();
    IProject(const IProject&) = delete;
    IProject& operator=(const IProject&) = delete;

    // False when something could not be stored or read; the object has reported it.
    virtual bool saveToProject(QSettings* settings, const QString& dataFolder) = 0;
    virtual bool loadFromProject(QSettings* settings, const QString& dataFolder) = 0;
};

// Ask everyone, also after a failure. True when all succeeded.
bool saveProjectListeners(QSettings* settings, const QString& dataFolder);
bool loadProjectListeners(QSettings* settings, const QString& dataFolder);

extern bool g_bProjectLoading; // true during loadProjectListeners: controls change without the user
