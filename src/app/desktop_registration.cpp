#include "app/desktop_registration.h"

#include "ui/program_version.h"
#include "ui/user_paths.h"

#include <QCoreApplication>
#include <QDir>
#include <QFile>
#include <QMimeDatabase>
#include <QProcess>
#include <QSaveFile>
#include <QSettings>
#include <QStandardPaths>

namespace {

constexpr char kMimeType[] = "application/x-lumetra-project";
constexpr char kExtension[] = ".lumetraProject";

QString dataFolder()
{
    return QStandardPaths::writableLocation(QStandardPaths::GenericDataLocation);
}

// True when the file has another content now.
bool replaceFile(const QString& path, const QByteArray& content)
{
    QFile old(path);
    if (old.open(QIODevice::ReadOnly) && old.readAll() == content)
        return false;
    QDir().mkpath(QFileInfo(path).path());
    QSaveFile file(path);
    if (file.open(QIODevice::WriteOnly) && file.write(content) == content.size() && file.commit())
        return true;
    qWarning("Can't write %s", qUtf8Printable(path));
    return false;
}

// Every value of a desktop entry is read with backslashes of its own.
QString desktopEntryValue(QString text)
{
    return text.replace('\\', "\\\\").replace('\n', "\\n");
}

// In a command, a path between quotes has characters with a meaning.
QString desktopEntryCommand(QString path)
{
    for (const char character : {'\\', '"', '`', '$'})
        path.replace(character, QString("\\") + character);
    return desktopEntryValue('"' + path.replace('%', "%%") + '"');
}

bool extensionIsFree()
{
    const QMimeType type =
        QMimeDatabase().mimeTypeForFile(QString("a") + kExtension, QMimeDatabase::MatchExtension);
    return type.isDefault() || type.name() == kMimeType;
}

void announce(const QString& program, const QString& folder)
{
    QProcess process;
    process.setProgram(program);
    process.setArguments({folder});
    process.setStandardOutputFile(QProcess::nullDevice());
    process.setStandardErrorFile(QProcess::nullDevice());
    process.startDetached();
}

} // namespace

void registerProjectFileType()
{
    const QString description = QCoreApplication::translate("WindowsRegistryHelper", "Lumetra Projektdatei");
    const QString entry = QStringLiteral("[Desktop Entry]\n"
                                         "Type=Application\n"
                                         "Name=Lumetra\n"
                                         "Exec=%1 %F\n"
                                         "Icon=%3\n"
                                         "MimeType=%2;\n"
                                         "Categories=Graphics;Photography;\n")
                              .arg(desktopEntryCommand(QCoreApplication::applicationFilePath()), kMimeType,
                                   desktopEntryValue(programPath() + "images/lumetra.png"));
    const QString type =
        QStringLiteral("<?xml version=\"1.0\" encoding=\"UTF-8\"?>\n"
                       "<mime-info xmlns=\"http://www.freedesktop.org/standards/shared-mime-info\">\n"
                       "  <mime-type type=\"%1\">\n"
                       "    <comment>%2</comment>\n"
                       "    <glob pattern=\"*%3\"/>\n"
                       "  </mime-type>\n"
                       "</mime-info>\n")
            .arg(kMimeType, description.toHtmlEscaped(), kExtension);

    if (replaceFile(dataFolder() + "/applications/lumetra.desktop", entry.toUtf8()))
        announce("update-desktop-database", dataFolder() + "/applications");
    if (extensionIsFree() && replaceFile(dataFolder() + "/mime/packages/lumetra.xml", type.toUtf8()))
        announce("update-mime-database", dataFolder() + "/mime");
}

void writeFamilyRegistration()
{
    QSettings file(QDir::homePath() + "/Orvane Series/Lumetra 3 Pro.ini", QSettings::IniFormat);
    file.setValue("Path", QCoreApplication::applicationDirPath());
    file.setValue("Display_Name", QFileInfo(QCoreApplication::applicationFilePath()).fileName());
    file.setValue("Application", QCoreApplication::applicationFilePath());
    file.setValue("Version_Family", 3);
    file.setValue("Version_Version", 3);
    file.setValue("Version_Major", ProgramVersion::major);
    file.setValue("Version_Minor", ProgramVersion::minor);
    file.setValue("Version_Build", ProgramVersion::build);
}

void writePluginSettings()
{
    QSettings file(userDataPath() + "plugin.ini", QSettings::IniFormat);
    file.setValue("ApplicationPath", QCoreApplication::applicationDirPath());
    file.setValue("MaxImages", 500);
}
