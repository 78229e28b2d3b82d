/*
 * Makes the running program known to the desktop of the current user: a menu entry, an icon and a
 * type for project files, and besides that two settings files with its place and version. The
 * entry and the type start from texts in the resources, and the entry gets the path of this
 * program. A file is written just when its content differs, and only then is the desktop's
 * database for it renewed, so a start that changes nothing stays cheap. A program in a build
 * folder leaves an installed one alone.
 */
#include "app/desktop_registration.h"

#include "core/ini_file.h"
#include "core/log.h"
#include "ui/program_version.h"
#include "ui/user_paths.h"

#include <QCoreApplication>
#include <QDir>
#include <QFile>
#include <QMimeDatabase>
#include <QProcess>
#include <QRegularExpression>
#include <QSaveFile>
#include <QStandardPaths>

namespace {

// extensionIsFree() recognizes our own registration by this name. If lumetra.xml declared another
// one, the next start would take the extension for somebody else's.
constexpr char kMimeType[] = "application/x-lumetra-project";

QString dataFolder()
{
    return QStandardPaths::writableLocation(QStandardPaths::GenericDataLocation);
}

// A missing file, an unreadable one and an empty path all give an empty content, so callers can't
// tell them from an empty file. The empty path is what a failed search by QStandardPaths returns.
QByteArray contentOf(const QString& path)
{
    QFile file(path);
    return !path.isEmpty() && file.open(QIODevice::ReadOnly) ? file.readAll() : QByteArray();
}

// True when the file has another content now.
bool replaceFile(const QString& path, const QByteArray& content)
{
    // Also the way out when a source is missing and the target is too: both are empty, and no
    // empty file is created.
    if (contentOf(path) == content)
        return false;
    QDir().mkpath(QFileInfo(path).path());
    // Writes to a temporary file that takes the place of the old one at commit(), so a full disk
    // leaves the old content whole.
    QSaveFile file(path);
    if (file.open(QIODevice::WriteOnly) && file.write(content) == content.size() && file.flush() && file.commit())
        return true;
    logLine("Can't write %s", qUtf8Printable(path));
    return false;
}

// Every value of a desktop entry is read with backslashes of its own.
QString desktopEntryValue(QString text)
{
    // Backslashes come first; the other way round, the one that stands for a line break would be
    // doubled too.
    return text.replace('\\', "\\\\").replace('\n', "\\n");
}

// In a command, a path between quotes has characters with a meaning.
QString desktopEntryCommand(QString path)
{
    // The backslash leads the list, or it would double those put before the other characters. A
    // path /opt/a$b becomes /opt/a\$b here, and "/opt/a\\$b" with its quotes after the second
    // step. A percent sign is doubled because it would start a field code such as %f.
    for (const char character : {'\\', '"', '`', '$'})
        path.replace(character, QString("\\") + character);
    return desktopEntryValue('"' + path.replace('%', "%%") + '"');
}

bool isInBuildFolder(const QString& program)
{
    return QFile::exists(QFileInfo(program).path() + "/../CMakeCache.txt");
}

// Who tries a build now and then still finds the installed program in the menu.
bool menuHasInstalledProgram()
{
    const QByteArray entry =
        contentOf(QStandardPaths::locate(QStandardPaths::ApplicationsLocation, "lumetra.desktop"));
    static const QRegularExpression line("^TryExec=(.+)$", QRegularExpression::MultilineOption);
    // Undoes the doubled backslashes of desktopEntryValue(). Without an entry or without such a
    // line the path is empty, no file exists under it, and the answer is false.
    const QString program = line.match(QString::fromUtf8(entry)).captured(1).replace("\\\\", "\\");
    return QFile::exists(program) && !isInBuildFolder(program);
}

bool extensionIsFree()
{
    // Goes by the name alone, so the file needn't exist. The default type means that nobody has
    // claimed the extension; our own name means that an earlier start has, and a changed
    // description may still be written.
    const QMimeType type =
        QMimeDatabase().mimeTypeForFile(QString("a.") + projectSuffix, QMimeDatabase::MatchExtension);
    return type.isDefault() || type.name() == kMimeType;
}

void announce(const QString& program, const QString& folder)
{
    QProcess process;
    process.setProgram(program);
    process.setArguments({folder});
    process.setStandardOutputFile(QProcess::nullDevice());
    process.setStandardErrorFile(QProcess::nullDevice());
    // Doesn't wait, so the start of the program isn't held up. A system without the tool just
    // keeps its old database.
    process.startDetached();
}

} // namespace

void registerProjectFileType()
{
    const QString program = QCoreApplication::applicationFilePath();
    if (isInBuildFolder(program) && menuHasInstalledProgram())
        return;
    QByteArray entry = contentOf(":/desktop/lumetra.desktop");
    // The line break in front ties the match to the start of a line; otherwise "Exec=lumetra"
    // would also be found inside "TryExec=lumetra". What follows the name in that line stays.
    // TryExec takes a plain path, so it gets neither quotes nor doubled percent signs.
    entry.replace("\nExec=lumetra", "\nExec=" + desktopEntryCommand(program).toUtf8());
    entry.replace("\nTryExec=lumetra", "\nTryExec=" + desktopEntryValue(program).toUtf8());
    replaceFile(dataFolder() + "/icons/hicolor/128x128/apps/lumetra.png",
                contentOf(programPath() + "images/lumetra.png"));
    // The database is built from the files in the folder, so the entry has to be in place before
    // the tool starts.
    if (replaceFile(dataFolder() + "/applications/lumetra.desktop", entry))
        announce("update-desktop-database", dataFolder() + "/applications");
    // The extension is checked first, so nothing is written when another program has claimed it.
    if (extensionIsFree() &&
        replaceFile(dataFolder() + "/mime/packages/lumetra.xml", contentOf(":/desktop/lumetra.xml")))
        announce("update-mime-database", dataFolder() + "/mime");
}

// For a program in /usr/bin, Path is that folder, Display_Name the bare file name, and Application
// both together.
void writeFamilyRegistration()
{
    writeSettingsFile(QDir::homePath() + "/Orvane Series/Lumetra 3 Pro.ini", [](QSettings& file) {
        file.setValue("Path", QCoreApplication::applicationDirPath());
        file.setValue("Display_Name", QFileInfo(QCoreApplication::applicationFilePath()).fileName());
        file.setValue("Application", QCoreApplication::applicationFilePath());
        file.setValue("Version_Family", 3);
        file.setValue("Version_Version", 3);
        file.setValue("Version_Major", ProgramVersion::major);
        file.setValue("Version_Minor", ProgramVersion::minor);
        file.setValue("Version_Build", ProgramVersion::build);
    });
}

// Tells the caller whether the file could be written, unlike the two functions above, which return
// nothing.
bool writePluginSettings()
{
    return writeSettingsFile(userDataPath() + "plugin.ini", [](QSettings& file) {
        file.setValue("ApplicationPath", QCoreApplication::applicationDirPath());
        file.setValue("MaxImages", 500);
    });
}
