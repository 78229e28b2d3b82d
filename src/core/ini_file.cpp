#include "core/ini_file.h"

#include <cstdio>
#include <QFile>
#include <QFileInfo>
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

// Qt reads coded values, "@Variant(...)", by recursion, as deep as somebody has nested them. The program writes
// none above some hundred bytes. A line goes on between quotes and after a backslash; ";" begins a comment.
bool hasLongCodedValue(const QByteArray& file)
{
    constexpr int longest = 1 << 13;
    const char* const text = file.constData(); // with a zero at its end
    const auto isLineEnd = [](char character) { return character == '\n' || character == '\r'; };
    int length = 0;
    bool isCoded = false, isQuoted = false;
    for (qsizetype i = 0; i < file.size(); ++i, ++length) {
        if (text[i] == '"')
            isQuoted = !isQuoted;
        else if (text[i] == '\\') {
            i += isLineEnd(text[i + 1]) && isLineEnd(text[i + 2]) && text[i + 1] != text[i + 2] ? 2 : 1;
            isCoded = true; // it may stand for "@"
        } else if (text[i] == '@')
            isCoded = true;
        else if (!isQuoted && text[i] == ';')
            while (i + 1 < file.size() && !isLineEnd(text[i + 1]))
                ++i;
        else if (!isQuoted && isLineEnd(text[i])) {
            length = 0;
            isCoded = false;
        }
        if (isCoded && length > longest)
            return true;
    }
    return false;
}

bool isHarmless(const QString& path)
{
    constexpr qint64 largest = 1 << 26; // far more than settings ever take
    QFile file(path);
    return QFileInfo(path).isFile() && file.size() <= largest && file.open(QIODevice::ReadOnly) &&
           !hasLongCodedValue(file.readAll());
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
