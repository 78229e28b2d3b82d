#pragma once

// Folders full of series, for programs that link the model.

#include "model/files/image_writer.h"
#include "support/series_of_pictures.h"

#include <cmath>
#include <random>

// Waves of light and shade that have nothing in common with those of another number. The photos of a scene differ
// by their noise.
inline Picture scenePhoto(int scene, int photo, int width = 320, int height = 240)
{
    std::mt19937 shape{uint32_t(scene)}, noise{uint32_t(photo)};
    const auto waves = [&](int count) {
        const float pace = 9 + float(shape() % 400) / 10, start = float(shape() % 628) / 100;
        std::vector<float> values;
        for (int i = 0; i < count; ++i)
            values.push_back(std::sin(start + pace * float(i) / float(count)));
        return values;
    };
    const auto a = waves(width), b = waves(height), c = waves(width + height), d = waves(width + height);
    Picture picture{width, height, {}};
    for (size_t y = 0; y < b.size(); ++y)
        for (size_t x = 0; x < a.size(); ++x) {
            const float level =
                30000 + 6000 * (a[x] + b[y] + c[x + y] + d[x + b.size() - y]) + float(noise() % 2000);
            for (const float tint : {1.1f, 1.f, 0.8f})
                picture.pixels.push_back(uint16_t(level * tint));
        }
    return picture;
}

inline QString writePhoto(const QString& path, const Picture& picture) // in the format of its extension
{
    const PictureFormat& format =
        *std::ranges::find(pictureFormats(), path.section('.', -1), &PictureFormat::extension);
    writePicture(path, format, bitmapOfPicture(format, picture.width, picture.height, picture.pixels.data()));
    return path;
}

// "<stem>9.jpg", "<stem>10.jpg" and so on.
inline QStringList writeScene(const QString& stem, int scene, int photos)
{
    QStringList files;
    for (int i = 0; i < photos; ++i)
        files << writePhoto(stem + QString::number(9 + i) + ".jpg", scenePhoto(scene, i));
    return files;
}
