/*
 * Builds in memory a small photo and a depth map of half its size, joins them into one scene and
 * offers a temporary folder for what an export writes. The scene points into the pixels of both
 * pictures, so a test may change these before it exports. The helpers then look up and read the
 * files that have appeared in the folder.
 */
#pragma once

#include "exports/export_job.h"
#include "support/test_pictures.h"

#include <gtest/gtest.h>
#include <QDir>
#include <QTemporaryDir>

// A near square with an orange middle on far, dark ground, and a folder to export it to.
class DepthScene : public testing::Test
{
protected:
    static constexpr int width = 240, height = 180;
    static constexpr uint16_t level = 32767;
    static constexpr std::array<uint16_t, 3> orange{60000, 40000, 24000};
    static constexpr std::array<uint16_t, 3> orangeInSrgb{65535, 40377, 22882}; // if the scene is in Adobe RGB

    DepthScene()
    {
        for (int y = 70; y < 110; ++y)
            for (int x = 100; x < 140; ++x)
                std::ranges::copy(orange, &picture.pixels[3 * (y * width + x)]);
        // Depth sits in the green channel. Columns 45 to 74 here are 90 to 149 in the photo, so
        // the near square reaches 10 pixels beyond the orange one.
        for (int y = 30; y < 60; ++y)
            for (int x = 45; x < 75; ++x)
                depth.pixels[3 * (y * depth.width + x) + 1] = 65535;
    }

    QStringList entries() const
    {
        return QDir(folder.path()).entryList(QDir::AllEntries | QDir::Hidden | QDir::NoDotAndDotDot);
    }
    // Takes the first entry as the export's own folder, so a test should export once.
    QString exported(const QString& name) const { return folder.filePath(entries().value(0) + '/' + name); }
    static QByteArray contentOf(const QString& path)
    {
        QFile file(path);
        return file.open(QIODevice::ReadOnly) ? file.readAll() : QByteArray();
    }

    Picture picture = uniformPicture(width, height, 8000, 8000, 8000);
    Picture depth = uniformPicture(width / 2, height / 2, level, 0, level);
    // Must stay below both pictures, because members are initialised in the order of declaration
    // and this one takes their addresses.
    PictureWithDepth scene{{picture.pixels.data(), width, height},
                           {depth.pixels.data(), depth.width, depth.height}};
    const QTemporaryDir folder;
};
