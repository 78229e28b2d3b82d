// The description of the code, and the code that it names.

#include <gtest/gtest.h>

#include <QDirIterator>
#include <QRegularExpression>

namespace {

const QString root = QStringLiteral(TRANSLATIONS "/../");

QString contentOf(const QString& path)
{
    QFile file(path);
    EXPECT_TRUE(file.open(QIODevice::ReadOnly)) << qPrintable(path);
    return QString::fromUtf8(file.readAll());
}

QStringList sourceFiles()
{
    QStringList paths;
    for (const char* const folder : {"src", "tests", "bench", "tools", "resources"})
        for (QDirIterator files(root + folder, QDir::Files, QDirIterator::Subdirectories); files.hasNext();)
            paths << files.next();
    return paths;
}

} // namespace

TEST(Documents, NameFilesAndClassesThatExist)
{
    const QString text = contentOf(root + "docs/architecture.md");
    const QStringList files = sourceFiles();
    // Behind the class of a window, and anywhere else, a file may be named without its first folders.
    const QRegularExpression name("(?:`(\\w+)` \\| )?`([\\w/.]+\\.(?:h|cpp|xml|ini|tsv|cl))`");
    int found = 0;
    for (auto names = name.globalMatch(text); names.hasNext(); ++found) {
        const auto match = names.next();
        const QStringList named = files.filter('/' + match.captured(2));
        EXPECT_FALSE(named.isEmpty()) << qPrintable(match.captured());
        if (const QString type = match.captured(1); !type.isEmpty() && !named.isEmpty()) {
            EXPECT_TRUE(contentOf(named.first()).contains("class " + type + " :")) << qPrintable(match.captured());
        }
    }
    EXPECT_GT(found, 20);
}
