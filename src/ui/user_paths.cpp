#include "ui/user_paths.h"

#include "core/ini_file.h"

#include <QCoreApplication>
#include <QDir>
#include <QFileInfo>
#include <QStandardPaths>

namespace {

QString dialogPathsFile()
{
    return userDataPath() + "lastsaveformat.ini";
}

} // namespace

QString userDataPath()
{
    return QDir::homePath() + "/Lumetra 3 Pro/";
}

void prepareUserData()
{
    QDir().mkpath(userDataPath());
    QFile::setPermissions(userDataPath(), QFile::ReadOwner | QFile::WriteOwner | QFile::ExeOwner);
}

QString programPath()
{
    return QCoreApplication::applicationDirPath() + "/";
}

QString recoveryProject()
{
    return freePath(userDataPath() + "Recover", projectSuffix);
}

QString firstFolder(const QStringList& folders)
{
    const QStringList usual = {QStandardPaths::writableLocation(QStandardPaths::PicturesLocation)};
    for (const QString& folder : folders + usual)
        if (!folder.isEmpty() && QFileInfo(folder).isDir())
            return folder;
    return QDir::homePath();
}

QString lastDialogPath(const QString& key)
{
    return QSettings(dialogPathsFile(), QSettings::IniFormat).value(key).toString();
}

void setLastDialogPath(const QString& folder, const QString& key, bool cut)
{
    QString path = QDir::fromNativeSeparators(folder);
    if (cut)
        path.truncate(qMax(0, path.lastIndexOf('/')));
    changeSettingsFile(dialogPathsFile(), [&](QSettings& file) { file.setValue(key, path); });
}

QString freePath(const QString& path, const QString& extension)
{
    const QString end = extension.isEmpty() ? QString() : '.' + extension; // a folder has none
    QString free = path + end;
    for (int i = 2; QFileInfo::exists(free); ++i)
        free = path + '_' + QString::number(i) + end;
    return free;
}
