/*
 * Makes pictures from formulas and fixed seeds, runs operators on them, and compares or saves the
 * results. The pictures hold three 16-bit channels per pixel, row after row. The functions that
 * run an operator end in runOperatorInto, which fills a parameter record and hands it with the raw
 * pixel buffers to the kernel manager; testDepthMap completes its map in the same way.
 * savePictureSheet reduces pictures to 8 bits for a PNG file.
 */
#include "support/test_pictures.h"

#include "core/dispatcher.h"
#include "core/luminance_weights.h"
#include "core/random_numbers.h"
#include "core/settings.h"

#include <algorithm>
#include <cmath>
#include <QDir>
#include <QImage>
#include <QPainter>

Picture uniformPicture(int width, int height, uint16_t red, uint16_t green, uint16_t blue)
{
    Picture picture{width, height, std::vector<uint16_t>(size_t(width) * height * 3)};
    for (size_t i = 0; i < picture.pixels.size(); i += 3) {
        picture.pixels[i] = red;
        picture.pixels[i + 1] = green;
        picture.pixels[i + 2] = blue;
    }
    return picture;
}

Picture randomPicture(int width, int height, uint32_t seed)
{
    Picture picture = uniformPicture(width, height, 0, 0, 0);
    Random random{seed};
    // With draws of up to 32767, one is doubled and another supplies the lowest bit: 0 to 65535,
    // odd values included.
    for (uint16_t& value : picture.pixels)
        value = uint16_t(random.next() * 2 + (random.next() & 1));
    return picture;
}

// ---- The photo

struct Paint
{
    double r, g, b; // 0..255
};

// t isn't limited: 0 gives a, 1 gives b, and the line goes on beyond. The sky needs this just
// above the meadow, where v / 0.6 reaches 1.03.
static Paint mixed(Paint a, Paint b, double t)
{
    return {a.r + (b.r - a.r) * t, a.g + (b.g - a.g) * t, a.b + (b.b - a.b) * t};
}

// u and v run from 0 to 1 across the width and down the height.
static Paint sceneAt(double u, double v)
{
    // A bell curve: 1 in the middle of the sun, 0.30 at a tenth of the height above or below it.
    // The 1.8 is about (4 / 3) squared, which makes the sun round in a 4:3 picture.
    const double sun = std::exp(-((u - 0.15) * (u - 0.15) * 1.8 + (v - 0.15) * (v - 0.15)) * 120);
    Paint paint = mixed(mixed({70, 115, 185}, {190, 205, 220}, v / 0.6), {255, 250, 235}, sun);

    const double grass = std::sin(u * 190 + std::sin(v * 60) * 2) * std::sin(v * 130 + u * 25);
    if (v > 0.62)
        paint = mixed({70, 105, 45}, {125, 150, 75}, 0.5 + 0.5 * grass);

    const double roof = 0.25 + std::abs(u - 0.62) * 0.6; // height of the gable at this column
    if (std::abs(u - 0.62) < 0.24 && v > roof && v < 0.8) {
        paint = v < 0.42 ? Paint{140, 60, 45} : Paint{205, 198, 185};
        // Forty courses over the height: at 240 rows each takes 6 of them, and the first, at
        // 0.083, is mortar.
        const double brick = std::fmod(v * 40, 1);
        if (v > 0.42 && brick < 0.12)
            paint = {180, 172, 160};
        if (v > 0.5 && v < 0.66 && std::fmod((u - 0.4) * 9, 1) < 0.45)
            paint = {22, 24, 30};
    } else if (std::abs(u - 0.62) < 0.25 && v > roof - 0.012 && v < roof) {
        paint = {150, 95, 205};
    }

    // u must stay below 1, or field would be 12 and run past the colours. The pixel centres from
    // testPhoto keep to that.
    const int field = int(u * 12);
    if (v > 0.94) {
        const double grey = 255 * field / 11.0;
        paint = {grey, grey, grey};
    } else if (v > 0.88) {
        constexpr Paint colours[12]{{200, 30, 30},   {30, 160, 40},  {30, 50, 190},  {230, 200, 30},
                                    {190, 40, 160},  {40, 180, 190}, {240, 140, 40}, {110, 70, 40},
                                    {225, 175, 150}, {90, 130, 70},  {130, 60, 170}, {15, 15, 15}};
        paint = colours[field];
    }
    return paint;
}

Picture testPhoto(int width, int height, double noise)
{
    Picture photo = uniformPicture(width, height, 0, 0, 0);
    Random random{7};
    uint16_t* value = photo.pixels.data();
    for (int y = 0; y < height; ++y)
        for (int x = 0; x < width; ++x) {
            const Paint paint = sceneAt((x + 0.5) / width, (y + 0.5) / height);
            for (const double channel : {paint.r, paint.g, paint.b}) {
                // Three even draws up to 32767 have the mean 1.5 * 32767 and together a deviation
                // of about 16384. The grain ends near -3 and 3, so a noise of 5 shifts a channel
                // by 15 levels at most. Clamping comes before the multiplication by 256, so that
                // nothing wraps around.
                const double grain =
                    (random.next() + random.next() + random.next() - 1.5 * 32767) / 16384; // deviation 1
                *value++ = uint16_t(std::clamp(std::lround(channel + noise * grain), 0l, 255l) * 256);
            }
        }
    return photo;
}

Picture testDepthMap(int width, int height)
{
    constexpr struct
    {
        double x, y, radius, height;
    } discs[]{{0.25, 0.35, 0.12, 0.25}, {0.7, 0.3, 0.08, 0.4}, {0.55, 0.75, 0.15, 0.15}};
    Picture map = uniformPicture(width, height, 0, 0, 0);
    for (int y = 0; y < height; ++y)
        for (int x = 0; x < width; ++x) {
            const double u = (x + 0.5) / width, v = (y + 0.5) / height;
            double z = 0.1 + 0.4 * v + 0.1 * u;
            // Distances are taken in pixels, which keeps the discs round whatever the shape of the
            // picture. At the default size they lie apart and z stays below 0.73, so the cast to
            // 16 bits can't overflow.
            for (const auto& disc : discs)
                if (std::hypot((u - disc.x) * width, (v - disc.y) * height) < disc.radius * height)
                    z += disc.height;
            map.pixels[(size_t(y) * width + x) * 3 + 1] = uint16_t(z * 65535);
        }
    // The loop wrote the green channel alone; red and blue are still 0 and are left to this
    // operator.
    runOperatorInPlace("3duv", map, {{0.1f}});
    return map;
}

// ---- Operators

MP_Params operatorParams(const Rows& rows, const Picture* depthMap)
{
    const LuminanceWeights weights = luminanceWeights();
    MP_Params params;
    params.loopstep = 1;
    params.lumr = weights.red;
    params.lumg = weights.green;
    params.lumb = weights.blue;
    params.lummax = 1;
    params.previewscalingfactor = 1;
    params.kernel_exponent = MP_UI_GetKernelExponent();
    setRows(params, rows);
    // The record gets the address of the pixels, so the depth map must live until the operator has
    // run.
    if (depthMap) {
        params.depthmapwidth = depthMap->width;
        params.depthmapheight = depthMap->height;
        params.depthmap = depthMap->pixels.data();
    }
    return params;
}

int runOperatorInto(const std::string& name, const Picture& picture, Picture& changed, const Rows& rows,
                    const Picture* depthMap)
{
    MP_UI_SetTimingLog(0);
    MP_Params params = operatorParams(rows, depthMap);
    // changed must already have the size of picture: nothing here checks it. The temporary string
    // with the name lives until the call returns.
    return OpenCLManager::instance()->executeKernel({("MP_calcPixel" + name).c_str(), picture.width, picture.height,
                                                     picture.pixels.data(), changed.pixels.data(), params});
}

Picture runOperator(const std::string& name, const Picture& picture, const Rows& rows, int* result,
                    const Picture* depthMap)
{
    Picture changed = picture; // stays as it is when the operator has nothing to do
    const int answer = runOperatorInto(name, picture, changed, rows, depthMap);
    if (result)
        *result = answer;
    return changed;
}

int runOperatorInPlace(const std::string& name, Picture& picture, const Rows& rows, const Picture* depthMap)
{
    // Both references name the same picture, so the operator writes into the pixels that it reads.
    return runOperatorInto(name, picture, picture, rows, depthMap);
}

int largestDifference(const Picture& a, const Picture& b)
{
    if (a.width != b.width || a.height != b.height)
        return -1;
    int largest = 0;
    for (size_t i = 0; i < a.pixels.size(); ++i)
        largest = std::max(largest, std::abs(a.pixels[i] - b.pixels[i]));
    return largest;
}

// ---- The sheet

void savePictureSheet(const std::string& name, const std::vector<SheetEntry>& entries, int columns)
{
    int width = 1, height = 1;
    for (const SheetEntry& entry : entries) {
        width = std::max(width, entry.picture.width);
        height = std::max(height, entry.picture.height);
    }
    constexpr int gap = 8, captionHeight = 20;
    // Rounds up: 13 entries in 7 columns make 2 rows. columns must not be 0.
    const int rows = (int(entries.size()) + columns - 1) / columns;
    QImage sheet(columns * (width + gap) + gap, rows * (height + captionHeight + gap) + gap, QImage::Format_RGB888);
    sheet.fill(Qt::darkGray);
    QPainter painter(&sheet);
    painter.setPen(Qt::white);
    for (int i = 0; i < int(entries.size()); ++i) {
        const auto& [caption, picture] = entries[i];
        QImage image(picture.width, picture.height, QImage::Format_RGB888);
        for (int y = 0; y < picture.height; ++y) {
            const uint16_t* row = picture.pixels.data() + size_t(y) * picture.width * 3;
            // Copied row by row because QImage pads its lines to multiples of 4 bytes. The high
            // byte is what remains: 0x1234 becomes 0x12.
            std::transform(row, row + picture.width * 3, image.scanLine(y),
                           [](uint16_t value) { return uchar(value >> 8); });
        }
        const int left = gap + i % columns * (width + gap),
                  top = gap + i / columns * (height + captionHeight + gap);
        painter.drawText(QRect(left, top, width, captionHeight), Qt::AlignVCenter, QString::fromStdString(caption));
        painter.drawImage(left, top + captionHeight, image);
    }
    painter.end();
    QDir().mkpath("sheets");
    if (!sheet.save(QString("sheets/%1.png").arg(QString::fromStdString(name))))
        qWarning("The picture sheet %s could not be saved", name.c_str());
}
