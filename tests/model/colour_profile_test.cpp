/*
 * Checks which colour profile a saved picture gets from its photo, and what the conversion to sRGB
 * does to the pixels. One table of photo origins goes through both profileOf and ToSrgb, so the
 * profile that is named and the treatment of the pixels are held to the same row. A second test
 * sends linear floats through convertLinear.
 */
#include "model/files/colour_profile.h"

#include <array>
#include <cmath>
#include <FreeImage.h>
#include <gtest/gtest.h>
#include <QColorSpace>

namespace {

// Many cameras and programs have an sRGB of their own, with a rough curve.
QByteArray roughProfile(QColorSpace::Primaries primaries)
{
    // The straight part of the sRGB curve ends at 0.04045. With 63 steps, 2 / 63 = 0.032 lies
    // below that and 3 / 63 = 0.048 above, hence i < 3.
    QList<uint16_t> curve;
    for (int i = 0; i < 64; ++i)
        curve << uint16_t(65535 * (i < 3 ? i / 63. / 12.92 : std::pow((i / 63. + 0.055) / 1.055, 2.4)));
    return QColorSpace(primaries, curve).iccProfile();
}

TEST(ColourProfile, APictureSaysWhatItsPhotoMeansOrIsConverted)
{
    // Both tag names have four bytes, so the offsets within the broken profile stay right and just
    // its red primary can't be found.
    const QByteArray srgb = srgbProfile(), adobeRgb = QColorSpace(QColorSpace::AdobeRgb).iccProfile(),
                     rough = roughProfile(QColorSpace::Primaries::SRgb),
                     broken = QByteArray(adobeRgb).replace("rXYZ", "xxxx");
    // R03 is how a camera marks Adobe RGB in the interoperability data. It loses against an
    // embedded profile and against a ColorSpace that says sRGB, as the later cases show.
    const PhotoTag r03{FIMD_EXIF_INTEROP, 1, "InteroperabilityIndex", "R03", {}, {}};
    const PhotoTag saysSrgb{FIMD_EXIF_EXIF, 0xa001, "ColorSpace", "sRGB", {}, {}};
    const struct
    {
        const char* name;
        PictureOrigin photo;
        QByteArray profile;
        bool isAdobeRgb;
    } cases[] = {
        {"without a profile", {{.format = FIF_JPEG}}, {}, false},
        {"from an editor", {{.format = FIF_TIFF, .profile = adobeRgb}}, adobeRgb, true},
        {"converted when it was loaded", {{.format = FIF_TIFF, .profile = adobeRgb}, false}, {}, false},
        {"another sRGB", {{.format = FIF_JPEG, .profile = rough}}, rough, false},
        {"unreadable", {{.format = FIF_JPEG, .profile = broken}}, broken, false},
        {"camera set to Adobe RGB", {{.format = FIF_JPEG, .tags = {r03}}}, adobeRgb, true},
        {"converted by an editor", {{.format = FIF_JPEG, .tags = {r03}, .profile = srgb}}, srgb, false},
        {"converted, and without a profile", {{.format = FIF_JPEG, .tags = {r03, saysSrgb}}}, {}, false},
        {"RAW", {{.format = FIF_RAW, .tags = {r03}, .profile = adobeRgb}}, srgb, false},
    };
    for (const auto& [name, photo, profile, isAdobeRgb] : cases) {
        EXPECT_EQ(profile, profileOf(photo)) << name;
        using Pixel = std::array<uint16_t, 3>;
        const Pixel original{20000, 30000, 45000}, inSrgb{12731, 30185, 45895}; // says another program
        // The tested pixel is the second one, so a conversion that stops after the first pixel
        // fails here.
        Pixel row[] = {{}, original};
        ToSrgb(photo).convert(row[0].data(), 2);
        // Pixels that count as sRGB must come back unchanged to the last bit, even with the rough
        // or the unreadable profile. Converted ones may be off by 20 of 65535.
        for (size_t i = 0; i < 3; ++i)
            EXPECT_NEAR(row[1][i], isAdobeRgb ? inSrgb[i] : original[i], isAdobeRgb ? 20 : 0) << name;
    }
}

TEST(ColourProfile, FloatsEndAtTheLimitsOfSrgbButABrightStackStaysBright)
{
    const ToSrgb toSrgb({{.profile = roughProfile(QColorSpace::Primaries::AdobeRgb)}});
    // The pure green of Adobe RGB lies outside sRGB: its red and blue would become negative and
    // have to end at 0. The grey of 2 is above white and must keep its value.
    std::array<float, 6> row = {0, 1, 0, 2, 2, 2};
    toSrgb.convertLinear(row.data(), 2, 2.2f);
    for (size_t i = 0; const float expected : {0.f, 1.f, 0.f, 2.f, 2.f, 2.f})
        EXPECT_NEAR(row[i++], expected, 1e-3) << i;
}

} // namespace
