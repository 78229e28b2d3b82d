/*
 * Runs the stacking program as a separate process, once per row of a table, and compares what it
 * leaves behind: exit code, result files, printed phases and error output. The rows share one
 * temporary folder, which holds three generated photos and a damaged one and is the program's
 * working directory. Result files are deleted after each row, while the aligned photos stay for a
 * last check after the loop.
 */
#include "model/files/image_writer.h"
#include "support/series_of_pictures.h"

#include <gtest/gtest.h>
#include <QCoreApplication>
#include <QDir>
#include <QProcess>
#include <QTemporaryDir>

TEST(StackSeries, WritesTheStackOrSaysWhyNot)
{
    const QTemporaryDir home;
    const QDir folder(home.path());
    const Series series = makeSeries({.width = 400, .height = 300, .photos = 3});
    for (size_t i = 0; i < series.photos.size(); ++i)
        ASSERT_TRUE(writePicture(folder.filePath(QString("%1.tif").arg(i)), pictureFormats()[0],
                                 toBitmap(series.photos[i])));
    QFile damaged(folder.filePath("damaged.jpg"));
    ASSERT_TRUE(damaged.open(QIODevice::WriteOnly));
    damaged.write("no photo");
    // Closing writes the buffered bytes out, so the programs started below find them in the file.
    damaged.close();

    const struct
    {
        const char* arguments;
        int exitCode;
        // In the order of QDir::entryList, which sorts by name, hence d.tif before r.tif.
        QStringList files;
    } cases[] = {
        {"--output r.tif --depth d.tif --no-align 0.tif 1.tif 2.tif", 0, {"d.tif", "r.tif"}},
        {"0.tif 1.tif 2.tif --output r.tiff", 0, {"r.tiff"}},
        {"--aligned aligned 0.tif 1.tif 2.tif", 0, {}},
        {"--output r.tif 0.tif damaged.jpg", 1, {}},
        {"--output r.tif 0.tif missing.jpg", 1, {}},
        {"--output nowhere/r.tif 0.tif 1.tif", 1, {}},
        {"--output r.tif --depth nowhere/d.tif 0.tif 1.tif", 1, {}},
        {"--output r.xyz 0.tif 1.tif", 1, {}},
        {"--output r.tif --unknown 0.tif 1.tif", 1, {}},
        {"--output r.tif", 1, {}},
        {"0.tif 1.tif", 1, {}},
    };
    for (const auto& test : cases) {
        SCOPED_TRACE(test.arguments);
        QProcess process;
        process.setWorkingDirectory(folder.path());
        process.start(QCoreApplication::applicationDirPath() + "/bench_postprocessing_stack_series",
                      QString(test.arguments).split(' '));
        ASSERT_TRUE(process.waitForFinished(60'000));
        EXPECT_EQ(process.exitCode(), test.exitCode);
        // The lists must match exactly, so a failing run may leave no result: if the depth map
        // cannot be written, r.tif must not be there either.
        EXPECT_EQ(folder.entryList({"r.*", "d.*"}, QDir::Files), test.files);
        QStringList phases;
        for (const QString& line : QString(process.readAllStandardOutput()).split('\n', Qt::SkipEmptyParts))
            phases << line.section(' ', 0, 0);
        if (test.exitCode == 0)
            EXPECT_EQ(phases.join(' '), "load align exposure weights merge finish depth save total");
        else
            EXPECT_FALSE(process.readAllStandardError().isEmpty());
        if (test.files.contains("d.tif"))
            for (const QString& file : test.files) {
                const Picture picture = readPicture(folder.filePath(file));
                EXPECT_EQ(QSize(picture.width, picture.height), QSize(400, 300));
            }
        // A leftover r.tif from the first row would turn up beside r.tiff in the second.
        for (const QString& file : test.files)
            QFile::remove(folder.filePath(file));
    }
    const Picture master = readPicture(folder.filePath("aligned/1.tif"));
    EXPECT_GT(closeness(readPicture(folder.filePath("aligned/2.tif")), master), 30);
}
