#include "ui/settings_file.h"

#include "ui/program_version.h"
#include "ui/user_paths.h"
#include "ui/windows/message_box.h"

#include <cstdio>
#include <QCoreApplication>
#include <QFile>
#include <QSettings>
#include <QUuid>

// Whether the file holds every key to its end. Qt takes a write that a full disk cut short for a success.
static bool isWhole(const QString& path, qsizetype keys)
{
    QFile file(path);
    if (!file.open(QIODevice::ReadOnly))
        return false;
    QByteArray line;
    while (!file.atEnd()) {
        line = file.readLine();
        keys -= line.contains('=');
    }
    return keys == 0 && line.endsWith('\n');
}

bool writeSettingsFile(const QString& path, const std::function<void(QSettings&)>& fill)
{
    // The new file is complete before it takes the place of the old one. Its name was never used: after a failure
    // Qt would take the values that it couldn't write for the content of the file.
    const QString newPath = path + '.' + QUuid::createUuid().toString(QUuid::WithoutBraces);
    bool written;
    {
        QSettings file(newPath, QSettings::IniFormat);
        fill(file);
        file.sync();
        written = file.status() == QSettings::NoError && isWhole(newPath, file.allKeys().size());
    }
    written =
        written && std::rename(QFile::encodeName(newPath).constData(), QFile::encodeName(path).constData()) == 0;
    if (!written)
        QFile::remove(newPath);
    return written;
}

void tellSettingsAreLost(QWidget* parent)
{
    static bool told = false;
    if (std::exchange(told, true))
        return;
    showWarning(parent, ProgramVersion::family,
                QCoreApplication::translate("Program", "Einstellungen werden nicht gespeichert, weil der Ordner "
                                                       "\"%1\" nicht beschreibbar ist.")
                    .arg(userDataPath()));
}
