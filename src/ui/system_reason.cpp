#include "ui/system_reason.h"

#include <cerrno>
#include <QCoreApplication>
#include <QFile>
#include <QTemporaryFile>

QString shownReason(const QString& systemReason)
{
    static constexpr struct
    {
        int code;
        const char* text;
    } reasons[] = {
        {EACCES, QT_TRANSLATE_NOOP("SystemReason", "Der Zugriff ist nicht erlaubt.")},
        {EROFS, QT_TRANSLATE_NOOP("SystemReason", "Das Laufwerk ist schreibgeschützt.")},
        {ENOSPC, QT_TRANSLATE_NOOP("SystemReason", "Das Laufwerk ist voll.")},
        {ETIMEDOUT, QT_TRANSLATE_NOOP("SystemReason", "Das Laufwerk antwortet nicht.")},
        {ENOENT, QT_TRANSLATE_NOOP("SystemReason", "Die Datei oder ihr Ordner fehlt.")},
        {ENAMETOOLONG, QT_TRANSLATE_NOOP("SystemReason", "Der Name ist zu lang.")},
        {EINVAL, QT_TRANSLATE_NOOP("SystemReason", "Der Name enthält Zeichen, die hier nicht erlaubt sind.")},
    };
    for (const auto& [code, text] : reasons)
        if (systemReason.endsWith(qt_error_string(code))) // Qt may put words of its own before it
            return QCoreApplication::translate("SystemReason", text);
    return systemReason;
}

QString whyUnwritten(const QFileDevice& file)
{
    // A disk that fills up takes a part of the last block, which leaves the file without a reason.
    const QString reason = file.errorString(), none = QFile().errorString();
    return shownReason(reason.endsWith(none) ? qt_error_string(ENOSPC) : reason);
}

QString whyUnwritable(const QString& folder)
{
    const QByteArray text(1 << 16, ' '); // as much as settings take
    QTemporaryFile file(folder + "/.lumetraXXXXXX");
    return file.open() && file.write(text) == text.size() && file.flush() ? QString() : whyUnwritten(file);
}
