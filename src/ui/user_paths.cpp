/*
 * Names the folders of the user and the program, finds out whether folders are there without
 * hanging on a silent drive, and stores what file dialogs showed last. A check walks down the path
 * and puts one question for each folder to readFromDrive, then waits a limited time for the
 * answer. Inside, the result is yes, no or nothing for a silent drive; the public functions reduce
 * that to a bool. The questions lie in a static map without a lock, so the checks belong to a
 * single thread.
 */
#include "ui/user_paths.h"

#include "core/drive_reading.h"
#include "core/ini_file.h"
#include "core/progress.h"
#include "core/settings.h"
#include "ui/main_window_interface.h"
#include "ui/windows/progress_window.h"

#include <algorithm>
#include <chrono>
#include <future>
#include <map>
#include <optional>
#include <QCoreApplication>
#include <QDeadlineTimer>
#include <QDir>
#include <QFileInfo>
#include <QStandardPaths>
#include <sys/stat.h>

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
    // On a folder, the right to execute is what lets its owner enter it.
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

// --- Drives that sleep, or have gone ---

namespace {

using namespace std::chrono_literals;
constexpr auto longestWakingUp = 15s;

// A folder isn't asked for again before the drive has answered.
struct Question
{
    std::shared_future<bool> answer;
    // Runs from the moment the question is made, not from each wait for it.
    QDeadlineTimer patience{longestWakingUp};

    // A question that the map has just made has no future yet. It counts as not open, so it will
    // be asked.
    bool isOpen() const { return answer.valid() && answer.wait_for(0s) != std::future_status::ready; }
};

Question ask(const QString& folder)
{
    // The lambda owns the encoded name, as it may still run when this function has returned. A
    // file, a missing folder and a failing stat all give false.
    const Question question{readFromDrive([name = QFile::encodeName(folder).toStdString()] {
        struct stat state;
        return stat(name.c_str(), &state) == 0 && S_ISDIR(state.st_mode);
    })};
    // A new question gets this half second even from callers who don't wait for sleeping drives.
    question.answer.wait_for(500ms); // most answer at once
    return question;
}

// Shows meanwhile that the program waits, and lets the user stop that. Nothing else begins before the end.
void letWakeUp(const Question& question)
{
    const PresetPreviewPause pause;
    const ScopedSetting calculating(MP_UI_GetCalculating, MP_UI_SetCalculating, 1);
    std::optional<HDRProgressThread> window;
    std::optional<StopOffer> stop;
    // If something already receives progress, no second window is opened; the loop below heeds a
    // stop in both cases.
    if (!progressReceiver()) {
        window.emplace(1, 0);
        setProgressTitle(QCoreApplication::translate("UserPaths", "Warten auf das Laufwerk"));
        stop.emplace();
    }
    while (question.isOpen() && !question.patience.hasExpired() && !StopOffer::isTaken()) {
        handlePainting();
        question.answer.wait_for(50ms);
    }
}

// Nothing: the drive doesn't answer.
std::optional<bool> isThere(const QString& folder, const QDeadlineTimer& patience)
{
    static std::map<QString, Question> questions;
    // An answered question is put again, so the result is fresh. One still open is not, so a
    // silent drive has one pending request per folder at most.
    if (!questions[folder].isOpen())
        questions[folder] = ask(folder);
    Question question = questions[folder]; // somebody else may ask again while windows are painted
    // The shorter time counts: for a question asked 10 s ago, a caller with 15 s waits just 5 s
    // more.
    question.patience = std::min(question.patience, patience);
    if (question.isOpen() && !question.patience.hasExpired()) {
        letWakeUp(question);
        if (question.isOpen())
            questions[folder].patience = {}; // nobody waits for that answer again
    }
    return question.isOpen() ? std::nullopt : std::optional(question.answer.get());
}

// For "/media/usb/photos" it asks for "/media", "/media/usb" and then the whole path. The first
// no, or silence, ends the walk and is the result.
std::optional<bool> lookFor(const QString& path, const QDeadlineTimer& patience)
{
    // From the top: so the other folders of a silent drive aren't asked for.
    for (qsizetype end = path.indexOf('/', 1); end > 0; end = path.indexOf('/', end + 1))
        if (const auto answer = isThere(path.left(end), patience); answer != true)
            return answer;
    return isThere(path, patience);
}

std::optional<bool> lookFor(const QString& path, bool mayBeAsleep)
{
    // With 0 s the deadline has passed at once, which leaves just the short wait in ask().
    return lookFor(path, QDeadlineTimer(mayBeAsleep ? longestWakingUp : 0s));
}

} // namespace

bool isFolderThere(const QString& path, bool mayBeAsleep)
{
    return lookFor(path, mayBeAsleep) == true;
}

bool isDriveSilent(const QString& folder, bool mayBeAsleep)
{
    return !lookFor(folder, mayBeAsleep).has_value();
}

QString firstFolder(const QStringList& folders)
{
    // One deadline for the whole list: three sleeping drives share 15 s instead of taking 45.
    const QDeadlineTimer patience(longestWakingUp); // with all of them
    const QStringList usual = {QStandardPaths::writableLocation(QStandardPaths::PicturesLocation)};
    for (const QString& folder : folders + usual)
        if (!folder.isEmpty() && lookFor(folder, patience) == true)
            return folder;
    return QDir::homePath();
}

// --- What file dialogs remember ---

QString lastDialogPath(const QString& key)
{
    return QSettings(dialogPathsFile(), QSettings::IniFormat).value(key).toString();
}

void setLastDialogPath(const QString& folder, const QString& key, bool cut)
{
    QString path = QDir::fromNativeSeparators(folder);
    // "/home/a/b.tif" becomes "/home/a"; a path without a slash becomes empty, as lastIndexOf
    // gives -1.
    if (cut)
        path.truncate(qMax(0, path.lastIndexOf('/')));
    changeSettingsFile(dialogPathsFile(), [&](QSettings& file) { file.setValue(key, path); });
}

QString freePath(const QString& path, const QString& extension)
{
    const QString end = extension.isEmpty() ? QString() : '.' + extension; // a folder has none
    QString free = path + end;
    // Counting starts at 2 because the plain name is the first. The name is free just now, not
    // reserved.
    for (int i = 2; QFileInfo::exists(free); ++i)
        free = path + '_' + QString::number(i) + end;
    return free;
}
