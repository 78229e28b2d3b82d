/*
 * Turns the scene into a relief and compares the result with geometry worked out by simple means:
 * sizes, heights, closed surfaces, volume and wall thickness. One half of the tests calls
 * reliefMesh and looks at points and triangles directly. The other half lets writeVrml fill the
 * temporary folder and reads back the model's text and its texture. Settings are in centimetres
 * and points in metres, hence the factors of 100 in the expected values.
 */
#include "exports/depth_scene.h"
#include "exports/relief_mesh.h"
#include "exports/vrml_file.h"

#include <clocale>
#include <cmath>
#include <QColorSpace>
#include <QImage>
#include <QLocale>
#include <QRegularExpression>
#include <set>

namespace {

using Relief = DepthScene;
using Point = ReliefMesh::Point;

TEST_F(Relief, PointsFollowTheQualityAndMeasuresTheSettings)
{
    for (const auto& [quality, columns, rows] : {std::tuple(0.01f, 11, 8), {0.25f, 288, 216}, {0.5f, 577, 433}}) {
        const ReliefMesh mesh =
            reliefMesh(scene, {.quality = quality, .width = 20, .type = ReliefSettings::Surface});
        EXPECT_EQ(columns, mesh.columns);
        ASSERT_EQ(size_t(columns) * rows, mesh.points.size());
        EXPECT_EQ(size_t(2) * (columns - 1) * (rows - 1), mesh.triangles.size());
        // A width of 20 runs from -0.1 to 0.1 m. The height follows the photo's shape, 20 * 180 /
        // 240 = 15, so y runs from 0.075 at the top down to -0.075. Points go row by row from the
        // top left to the bottom right.
        EXPECT_FLOAT_EQ(-0.1f, mesh.points.front().x);
        EXPECT_FLOAT_EQ(0.075f, mesh.points.front().y);
        EXPECT_FLOAT_EQ(0.1f, mesh.points.back().x);
        EXPECT_FLOAT_EQ(-0.075f, mesh.points.back().y);
    }
    // A strip 900 times as wide as it is high still needs two rows, the fewest that can hold a
    // triangle. The null pointer shows that the photo's size is enough for the mesh.
    scene.picture = {nullptr, 9000, 10};
    EXPECT_EQ(2, reliefMesh(scene, {.quality = 0.01f}).rows);
}

TEST_F(Relief, EdgeProtectionLowersTheBorder)
{
    // 13107 is a fifth of 65535, so at the default height of 4 cm the far part stands 0.8 cm high.
    for (int i = 0; i < depth.width * depth.height; ++i) // the upper left quarter is near
        depth.pixels[3 * i + 1] = i % depth.width < 60 && i / depth.width < 45 ? 65535 : 13107;
    for (const bool protects : {false, true})
        for (const Point& point :
             reliefMesh(scene, {.quality = 0.05f, .type = ReliefSettings::Surface, .protectsEdges = protects})
                 .points) {
            if (std::abs(point.x) < 0.003f || std::abs(point.y) < 0.003f)
                continue; // the flanks
            // The distance from the centre, 0 in the middle and 1 on the border, taken along
            // whichever axis is nearer to its edge. At 0.5 the twelfth power takes away almost
            // nothing; at 0.9 it is 0.28, so 4 cm shrink to about 2.9; at 1 the height is 0.
            const double outwards = std::max(std::abs(point.x) / 0.05, std::abs(point.y) / 0.0375);
            const double full = point.x < 0 && point.y > 0 ? 0.04 : 0.008;
            ASSERT_NEAR(protects ? full * (1 - std::pow(outwards, 12)) : full, point.z, 1e-6);
        }
}

TEST_F(Relief, SculpturesAreClosedAndFaceOutwards)
{
    for (const int type : {ReliefSettings::Shell, ReliefSettings::Solid}) {
        const ReliefMesh mesh = reliefMesh(scene, {.quality = 0.1f, .type = type});
        std::set<std::pair<int, int>> edges;
        double volume = 0;
        for (const ReliefMesh::Triangle& corners : mesh.triangles) {
            // An edge is stored with its direction. Meeting the same direction twice would mean
            // that two neighbouring triangles are wound differently, or that more than two share
            // the edge.
            for (int i = 0; i < 3; ++i)
                ASSERT_TRUE(edges.emplace(corners[i], corners[(i + 1) % 3]).second);
            const Point a = mesh.points.at(corners[0]), b = mesh.points.at(corners[1]),
                        c = mesh.points.at(corners[2]);
            // The signed area of the triangle seen from above, times its mean height, is the
            // volume between it and the ground plane. Faces turned up add and faces turned down
            // subtract, so the sum is positive and right only if the surface faces outwards.
            volume += ((b.x - a.x) * (c.y - a.y) - (b.y - a.y) * (c.x - a.x)) / 2.0 * (a.z + b.z + c.z) / 3;
        }
        // With its reverse present for each edge, no border is left open.
        for (const auto& [from, to] : edges)
            ASSERT_TRUE(edges.contains({to, from}));

        // In cubic centimetres: a plate of 10 x 7.5 x 0.2, and a tower 4 high, which in the shell is hollow.
        const double side = 2.5, inside = type == ReliefSettings::Shell ? side - 0.4 : 0;
        // The near square spans 30 of 120 depth columns, hence 2.5 cm of 10. The solid has 15 + 4
        // * 6.25 = 40 cubic centimetres, the shell 15 + 4 * (6.25 - 4.41) = 22.4. The tolerance
        // leaves room for the sloping flanks.
        EXPECT_NEAR(15 + 4 * (side * side - inside * inside), volume * 1e6, 1);
    }
}

TEST_F(Relief, TheShellLiesAWallBelowTheLowestPointAround)
{
    depth = randomPicture(depth.width, depth.height);
    // The assignment may have given the vector other storage, so the scene has to be pointed at it
    // again.
    scene.depthMap.pixels = depth.pixels.data();
    for (const float wall : {0.01f, 0.9f, 3.1f}) {
        const ReliefMesh mesh =
            reliefMesh(scene, {.quality = 0.03f, .width = 4, .protectsEdges = false, .wall = wall});
        const int count = mesh.columns * mesh.rows;
        for (int i = 0; i < count; ++i) {
            // The outer surface fills the first count points, and the inner one follows in the
            // same order.
            const Point inner = mesh.points.at(count + i);
            float lowest = 1;
            // Searches all outer points within one wall's distance, slow but plain. Taking the
            // lowest of them keeps the wall thick enough beside steep flanks too, where the point
            // straight above would not do.
            for (int j = 0; j < count; ++j)
                if (const Point outer = mesh.points[j];
                    std::hypot(outer.x - inner.x, outer.y - inner.y) <= wall / 100)
                    lowest = std::min(lowest, outer.z);
            ASSERT_NEAR(lowest - wall / 100, inner.z, 1e-6) << wall;
        }
    }
}

TEST_F(Relief, TheFileHasDecimalPointsInGermanyToo)
{
    // A copy, because the text that setlocale returns may be overwritten by the next call.
    const std::string before = std::setlocale(LC_NUMERIC, nullptr);
    std::setlocale(LC_NUMERIC, "de_DE.UTF-8"); // where it is installed
    QLocale::setDefault(QLocale::German);
    const ExportError error = writeVrml(scene, {.quality = 0.01f, .type = ReliefSettings::Surface}, folder.path());
    // Both locales go back before the first assertion, since a failing ASSERT leaves the test at
    // once and later tests would run in German.
    QLocale::setDefault(QLocale::system());
    std::setlocale(LC_NUMERIC, before.c_str());

    ASSERT_FALSE(error);
    EXPECT_TRUE(entries().value(0).contains(QRegularExpression("^\\d{8}_vrml_\\d{6}$")));
    EXPECT_EQ(QSize(width, height), QImage(exported("texture.jpg")).size());
    const QString text = contentOf(exported("vrml.wrl"));
    EXPECT_TRUE(text.startsWith("#VRML V2.0 utf8\n"));
    EXPECT_TRUE(text.contains("solid FALSE"));
    // The first point is the top left one, in the model and in the texture.
    EXPECT_TRUE(text.contains(" Coordinate { point [\n-0.050000 0.037500 0.000000\n"));
    EXPECT_TRUE(text.contains("TextureCoordinate { point [\n0.000000 1.000000\n"));
    // 11 x 8 points enclose 10 x 7 cells of two triangles, and each triangle's line of indices
    // ends in -1.
    EXPECT_EQ(2 * 10 * 7, text.count(" -1\n"));
    EXPECT_FALSE(text.contains(QRegularExpression("\\d,\\d")));
}

// Viewers of models don't look for a profile.
TEST_F(Relief, ItsTextureIsInSrgb)
{
    scene.origin.metadata.profile = QColorSpace(QColorSpace::AdobeRgb).iccProfile();
    ASSERT_FALSE(writeVrml(scene, {.quality = 0.01f}, folder.path()));
    const QImage texture(exported("texture.jpg"));
    // The pixel lies in the orange square, well away from its edges, where JPEG would smear the
    // colours.
    const QColor middle = texture.pixelColor(120, 90);
    EXPECT_FALSE(texture.colorSpace().isValid());
    // Red is the telling channel: converted it is 255, unconverted it would be 60000 >> 8 = 234.
    // Green and blue move by so little that the tolerance for JPEG would hide it.
    EXPECT_NEAR(orangeInSrgb[0] >> 8, middle.red(), 4);
    EXPECT_NEAR(orangeInSrgb[1] >> 8, middle.green(), 4);
    EXPECT_NEAR(orangeInSrgb[2] >> 8, middle.blue(), 4);
}

TEST_F(Relief, BothViewpointsSeeTheWholeSculpture)
{
    const ReliefSettings settings{.quality = 0.02f, .height = 8, .type = ReliefSettings::Solid};
    ASSERT_FALSE(writeVrml(scene, settings, folder.path()));
    const QString text = contentOf(exported("vrml.wrl"));
    EXPECT_TRUE(text.contains("solid TRUE"));

    const QRegularExpression viewpoint(R"(position 0 (\S+) (\S+) orientation 1 0 0 (\S+) fieldOfView (\S+))");
    std::set<double> tilts;
    for (const QRegularExpressionMatch& view : viewpoint.globalMatch(text)) {
        const auto number = [&](int place) { return view.captured(place).toDouble(); };
        const double tilt = number(3);
        double widest = 0; // angle from the line of sight
        for (const Point& point : reliefMesh(scene, settings).points) {
            const double y = point.y - number(1), z = point.z - number(2);
            // A VRML camera looks along -z. Turned by the tilt about the x axis, its line of sight
            // is (0, sin, -cos), and this is the point's distance along that line.
            const double ahead = y * std::sin(tilt) - z * std::cos(tilt);
            widest = std::max(widest, std::acos(ahead / std::hypot(point.x, y, z)));
        }
        // Below half the field of view, the outermost point is still in the picture. Above a
        // quarter, the model fills at least half of the angle, so the camera isn't needlessly far
        // off.
        EXPECT_LT(widest, number(4) / 2) << tilt;
        EXPECT_GT(widest, number(4) / 4) << tilt;
        tilts.insert(tilt);
    }
    // Also fails if the expression matches nothing, in which case the loop above would have
    // checked nothing.
    EXPECT_EQ(2, tilts.size());
}

TEST_F(Relief, ShortMemoryIsToldAndLeavesNothing)
{
    // Throws from within the export at its first report of progress, so writeVrml has to catch it,
    // tidy up and return a message.
    const ExportProgress runsShort = [](float) -> bool { throw std::bad_alloc(); };
    EXPECT_EQ("Zu wenig Speicher für den VRML-Export verfügbar.", writeVrml(scene, {}, folder.path(), runsShort));
    EXPECT_TRUE(entries().isEmpty());
}

} // namespace
