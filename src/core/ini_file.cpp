#include "core/ini_file.h"

#include <cstdio>
#include <QDateTime>
#include <QFile>
#include <QFileInfo>
#include <QRegularExpression>
#include <QUuid>

namespace {

// Whether the file holds every key to its end. Qt takes a write that a full disk cut short for a success.
bool isWhole(const QString& path, qsizetype keys)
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

// Qt makes of a coded value, "@Variant(...)", whatever its first four bytes ask for: lists in lists, deeper than
// the stack, or points without end. The program writes only numbers so. All others begin with a zero too, which no
// text holds; "\0" is one, and so is what has more digits than Qt counts.
bool hasStrangeCodedValue(const QByteArray& file)
{
    static const QRegularExpression codes(
        R"(@Variant\(\\0\\0\\0\\x87(?![0-9a-f])(?:\\x[0-9a-f]{1,2}|\\.|[^\\]){4}\))"
        R"(|(\x00|\\0|\\[0-7]{6}|\\x(?:0{1,4}(?![0-9a-f])|[0-9a-f]{5}))|\\.)",
        QRegularExpression::DotMatchesEverythingOption | QRegularExpression::CaseInsensitiveOption);
    const QString text = QString::fromLatin1(file);
    for (auto code = codes.globalMatch(text); code.hasNext();)
        if (code.next().hasCaptured(1))
            return true;
    return false;
}

bool isHarmless(const QString& path)
{
    constexpr qint64 largest = 1 << 26; // far more than settings ever take
    QFile file(path);
    return QFileInfo(path).isFile() && file.size() <= largest && file.open(QIODevice::ReadOnly) &&
           !hasStrangeCodedValue(file.readAll());
}

// Qt reads a file again only when its time or size differs. Two writes within one tick of the clock would look the
// same, and who has read the first one would never see the second.
void makeNewer(const QString& newPath, const QString& path)
{
    const QDateTime former = QFileInfo(path).lastModified();
    QFile file(newPath);
    if (QFileInfo(newPath).lastModified() <= former && file.open(QIODevice::ReadWrite))
        file.setFileTime(former.addMSecs(1), QFileDevice::FileModificationTime);
}

} // namespace

QSettings outsideSettings(const QString& path)
{
    return QSettings(isHarmless(path) ? path : QString(), QSettings::IniFormat);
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
    makeNewer(newPath, path);
    written =
        written && std::rename(QFile::encodeName(newPath).constData(), QFile::encodeName(path).constData()) == 0;
    if (!written)
        QFile::remove(newPath);
    return written;
}

bool changeSettingsFile(const QString& path, const std::function<void(QSettings&)>& change)
{
    return writeSettingsFile(path, [&](QSettings& file) {
        const QSettings former(path, QSettings::IniFormat);
        for (const QString& key : former.allKeys())
            file.setValue(key, former.value(key));
        change(file);
    });
}
