#include "model/files/colour_profile.h"

#include <algorithm>
#include <cmath>
#include <cstdlib>
#include <FreeImage.h>
#include <QColorSpace>
#include <QRgba64>
#include <qrgbafloat.h>
#include <QtEndian>

namespace {

// A profile begins with its length. PNG refuses one with padding behind it.
QByteArray withoutPadding(const QByteArray& profile)
{
    constexpr qsizetype coloursAt = 16, shortest = 20;
    const qsizetype length = profile.size() < shortest ? 0 : qFromBigEndian<quint32>(profile.constData());
    const bool isProfile = length >= shortest && length <= profile.size() && profile.sliced(coloursAt, 4) == "RGB ";
    return isProfile ? profile.first(length) : QByteArray();
}

// Cameras set to Adobe RGB write no profile, only this. A program that has turned the photo to sRGB since may have
// left it, but says so.
bool isAdobeRgb(const PhotoMetadata& photo)
{
    const auto says = [&](int group, const char* name, const char* text) {
        return std::ranges::any_of(photo.tags, [=](const PhotoTag& tag) {
            return tag.group == group && tag.name == name && tag.text == text;
        });
    };
    return photo.format == FIF_JPEG && photo.profile.isEmpty() &&
           says(FIMD_EXIF_INTEROP, "InteroperabilityIndex", "R03") && !says(FIMD_EXIF_EXIF, "ColorSpace", "sRGB");
}

void convertPixel(const QColorTransform& transform, uint16_t* pixel)
{
    const QRgba64 colour = transform.map(QRgba64::fromRgba64(pixel[0], pixel[1], pixel[2], 0xffff));
    pixel[0] = colour.red();
    pixel[1] = colour.green();
    pixel[2] = colour.blue();
}

// Many profiles mean sRGB, and differ by less than anybody sees.
bool changesColours(const QColorTransform& transform)
{
    constexpr int step = 0xffff / 8, unseen = 2 * 257;
    for (int r = 0; r <= 0xffff; r += step)
        for (int g = 0; g <= 0xffff; g += step)
            for (int b = 0; b <= 0xffff; b += step) {
                uint16_t pixel[] = {uint16_t(r), uint16_t(g), uint16_t(b)};
                convertPixel(transform, pixel);
                if (std::max({std::abs(pixel[0] - r), std::abs(pixel[1] - g), std::abs(pixel[2] - b)}) > unseen)
                    return true;
            }
    return false;
}

} // namespace

QByteArray srgbProfile()
{
    return QColorSpace(QColorSpace::SRgb).iccProfile();
}

QByteArray profileOf(const PictureOrigin& origin)
{
    const PhotoMetadata& photo = origin.metadata;
    if (!origin.keepProfile)
        return {};
    // They are developed to sRGB, whatever the camera says about its own JPEGs or its sensor.
    if (photo.format == FIF_RAW)
        return srgbProfile();
    return isAdobeRgb(photo) ? QColorSpace(QColorSpace::AdobeRgb).iccProfile() : withoutPadding(photo.profile);
}

ToSrgb::ToSrgb(const PictureOrigin& origin)
{
    constexpr qsizetype largest = 4 << 20; // those with tables for printers
    const QByteArray profile = profileOf(origin);
    const QColorSpace colours =
        profile.isEmpty() || profile.size() > largest ? QColorSpace() : QColorSpace::fromIccProfile(profile);
    if (!colours.isValid())
        return;
    m_Transform = colours.transformationToColorSpace(QColorSpace::SRgb);
    m_bNeeded = changesColours(m_Transform);
}

void ToSrgb::convert(uint16_t* row, int width) const
{
    for (int x = 0; x < width && m_bNeeded; ++x)
        convertPixel(m_Transform, row + x * 3);
}

void ToSrgb::convertLinear(float* row, int width, float gamma) const
{
    for (int x = 0; x < width && m_bNeeded; ++x) {
        float* const pixel = row + x * 3;
        // A stack may be brighter than white, where the curves of many profiles end.
        const float brightest = std::max({1.f, pixel[0], pixel[1], pixel[2]});
        const auto encoded = [=](int c) { return std::pow(pixel[c] / brightest, 1 / gamma); };
        const QRgbaFloat32 colour = m_Transform.map(QRgbaFloat32{encoded(0), encoded(1), encoded(2), 1});
        for (int c = 0; const float value : {colour.r, colour.g, colour.b})
            pixel[c++] = std::pow(std::clamp(value, 0.f, 1.f), gamma) * brightest;
    }
}
