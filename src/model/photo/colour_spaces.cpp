#include "model/photo/colour_spaces.h"

#include "core/matrix.h"

#include <algorithm>
#include <array>

namespace {

struct Chromaticity
{
    double x, y;
};
using Colour = std::array<double, 3>;

// The XYZ of the white that full red, green and blue make together
constexpr Colour D50{0.96422, 1, 0.82521}, D65{0.95047, 1, 1.08883}, C{0.98074, 1, 1.18232}, E{1, 1, 1};

struct ColourSpace
{
    Chromaticity red, green, blue;
    Colour white;
};
constexpr ColourSpace spaces[ColourSpaceCount] = {
    {{.6400, .3300}, {.3000, .6000}, {.1500, .0600}, D65}, // sRGB
    {{.6400, .3300}, {.2100, .7100}, {.1500, .0600}, D65}, // Adobe RGB
    {{.7347, .2653}, {.1596, .8404}, {.0366, .0001}, D50}, // ProPhoto RGB
    {{.6250, .3400}, {.2800, .5950}, {.1550, .0700}, D65}, // Apple RGB
    {{.7347, .2653}, {.2150, .7750}, {.1300, .0350}, D50}, // Best RGB
    {{.7350, .2650}, {.1150, .8260}, {.1570, .0180}, D50}, // Wide Gamut RGB
    {{.6300, .3400}, {.2950, .6050}, {.1500, .0750}, D50}, // ColorMatch RGB
    {{.6700, .3300}, {.2100, .7100}, {.1400, .0800}, C},   // NTSC RGB
    {{.6400, .3300}, {.2900, .6000}, {.1500, .0600}, D65}, // PAL/SECAM RGB
    {{.6888, .3112}, {.1986, .7551}, {.1265, .0352}, D50}, // Beta RGB
    {{.6400, .3300}, {.2800, .6500}, {.1500, .0600}, D65}, // Bruce RGB
    {{.7350, .2650}, {.2740, .7170}, {.1670, .0090}, E},   // CIE RGB
    {{.6960, .3000}, {.2150, .7650}, {.1300, .0350}, D50}, // Don RGB 4
    {{.6700, .3300}, {.2100, .7100}, {.1400, .0800}, D50}, // ECI RGB
    {{.6950, .3050}, {.2600, .7000}, {.1100, .0050}, D50}, // Ekta Space PS5
    {{.6300, .3400}, {.3100, .5950}, {.1550, .0700}, D65}, // SMPTE-C RGB
};

Matrix inverse(const Matrix& m)
{
    Matrix result;
    const auto minorOf = [&](int row, int column) {
        const int r1 = (row + 1) % 3, r2 = (row + 2) % 3, c1 = (column + 1) % 3, c2 = (column + 2) % 3;
        return m[r1][c1] * m[r2][c2] - m[r1][c2] * m[r2][c1];
    };
    const double determinant = m[0][0] * minorOf(0, 0) + m[0][1] * minorOf(0, 1) + m[0][2] * minorOf(0, 2);
    for (int row = 0; row < 3; ++row)
        for (int column = 0; column < 3; ++column)
            result[row][column] = minorOf(column, row) / determinant;
    return result;
}

// From daylight, which is the photos' white, to another white, as the eye gets used to it: each of its three kinds
// of cones is stimulated as much as before (after Bradford).
Matrix adaptationTo(const Colour& white)
{
    constexpr Matrix cones{{{.8951, .2664, -.1614}, {-.7502, 1.7135, .0367}, {.0389, -.0685, 1.0296}}};
    Matrix adapted = cones;
    for (Colour& cone : adapted) {
        const auto stimulus = [&](const Colour& light) {
            return cone[0] * light[0] + cone[1] * light[1] + cone[2] * light[2];
        };
        const double change = stimulus(white) / stimulus(D65);
        for (double& share : cone)
            share *= change;
    }
    return inverse(cones) * adapted;
}

// The columns are the XYZ of the three primaries, each as bright as it has to be for white.
Matrix toXyz(const ColourSpace& space)
{
    Matrix m;
    const Chromaticity primaries[] = {space.red, space.green, space.blue};
    for (int i = 0; i < 3; ++i) {
        const auto [x, y] = primaries[i];
        m[0][i] = x / y;
        m[1][i] = 1;
        m[2][i] = (1 - x - y) / y;
    }
    const Matrix shares = inverse(m);
    for (int i = 0; i < 3; ++i) {
        const double brightness =
            shares[i][0] * space.white[0] + shares[i][1] * space.white[1] + shares[i][2] * space.white[2];
        for (Colour& row : m)
            row[i] *= brightness;
    }
    return m;
}

void write(const Matrix& m, float* out)
{
    for (const Colour& row : m)
        out = std::copy(row.begin(), row.end(), out);
}

} // namespace

void rgbToXyz(int space, float matrix[9])
{
    write(toXyz(spaces[space]), matrix);
}

void xyzToRgb(int space, float matrix[9])
{
    write(inverse(toXyz(spaces[space])) * adaptationTo(spaces[space].white), matrix);
}
