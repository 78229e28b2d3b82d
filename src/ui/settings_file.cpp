#include "ui/settings_file.h"

#include "ui/program_version.h"
#include "ui/user_paths.h"
#include "ui/windows/message_box.h"

#include <cmath>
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

std::optional<double> numberIn(const QVariant& stored)
{
    bool isNumber;
    const double value = stored.toDouble(&isNumber);
    return isNumber && std::isfinite(value) ? std::optional(value) : std::nullopt;
}

std::optional<float> floatIn(const QVariant& stored)
{
    bool isNumber;
    const float value = stored.toFloat(&isNumber);
    return isNumber && std::isfinite(value) ? std::optional(value) : std::nullopt;
}

std::optional<bool> switchIn(const QVariant& stored)
{
    const QString text = stored.toString();
    if (text == "true" || text == "false")
        return text == "true";
    if (const auto value = numberIn(stored))
        return *value != 0;
    return {};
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
