#include "ui/user_paths.h"

#include "core/ini_file.h"
#include "core/progress.h"

#include <chrono>
#include <future>
#include <map>
#include <QCoreApplication>
#include <QDeadlineTimer>
#include <QDir>
#include <QFileInfo>
#include <QStandardPaths>
#include <sys/stat.h>
#include <thread>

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

bool isFolderThere(const QString& path, bool mayBeAsleep)
{
    using namespace std::chrono_literals;
    constexpr auto ready = std::future_status::ready;
    // Who asks a drive that has gone may wait for ever, and nothing can end that. So it is asked in a thread that
    // nobody waits for, and not again before it has answered.
    static std::map<QString, std::shared_future<bool>> questions;
    std::shared_future<bool>& question = questions[path];
    const bool isOpen = question.valid() && question.wait_for(0s) != ready;
    if (!isOpen) {
        std::packaged_task<bool()> ask([name = QFile::encodeName(path).toStdString()] {
            struct stat state;
            return stat(name.c_str(), &state) == 0 && S_ISDIR(state.st_mode);
        });
        question = ask.get_future();
        std::thread(std::move(ask)).detach();
    }
    const std::shared_future<bool> answer = question; // somebody else may ask again while windows are painted
    if (mayBeAsleep)
        for (const QDeadlineTimer patience(15s); answer.wait_for(50ms) != ready && !patience.hasExpired();)
            handlePainting();
    return answer.wait_for(isOpen ? 0s : 1s) == ready && answer.get();
}

QString firstFolder(const QStringList& folders)
{
    const QStringList usual = {QStandardPaths::writableLocation(QStandardPaths::PicturesLocation)};
    for (const QString& folder : folders + usual)
        if (!folder.isEmpty() && isFolderThere(folder))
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
