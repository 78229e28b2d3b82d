/*
 * Writes the relief as a VRML model and the picture as the JPEG that covers it, both into a new
 * dated folder. The texture comes first, then the mesh is built and goes line by line through
 * ModelText, which gathers text and hands it to the file in blocks. Each such flush also reports
 * progress and is the point where a stop takes effect. The folder is kept only after both files
 * are written; until then whatever is thrown removes it.
 */
#include "exports/vrml_file.h"

#include "core/row_bands.h"
#include "exports/relief_mesh.h"
#include "model/files/colour_profile.h"

#include <algorithm>
#include <charconv>
#include <cmath>
#include <FreeImage.h>
#include <QCoreApplication>
#include <QDateTime>
#include <QFile>

namespace {

// Text on its way into a file. Numbers have a decimal point, whatever the locale says.
class ModelText
{
public:
    ModelText(const QString& path, size_t lines, const ExportProgress& progress)
        : m_File(path), m_Lines(lines), m_Progress(progress)
    {
        if (!m_File.open(QIODevice::WriteOnly))
            throw writeFailure(path);
    }

    // The words, with spaces between them.
    template <typename... Words> void line(const Words&... words)
    {
        ((add(words), m_Text += ' '), ...);
        // The space after the last word turns into the line's end, so a line needs at least one
        // word.
        m_Text.back() = '\n';
        // Writing in blocks keeps the text in memory small, however large the mesh is.
        if (++m_Written % 20'000 == 0)
            flush();
    }

    void flush()
    {
        // QFile has a buffer of its own, so a full disk may show only in its flush; that is why
        // both results are checked.
        if (m_File.write(m_Text.data(), qint64(m_Text.size())) != qint64(m_Text.size()) || !m_File.flush())
            throw writeFailure(m_File.fileName());
        m_Text.clear();
        // The number of lines is an estimate without the few fixed ones, so the quotient can
        // slightly exceed 1 at the end.
        goOn(m_Progress, std::min(float(m_Written) / float(m_Lines), 1.0f));
    }

private:
    void add(const char* text) { m_Text += text; }
    // The type decides: a const char* goes in as it stands, as syntax of the file, while a QString
    // becomes a quoted string.
    void add(const QString& text) { m_Text += '"' + text.toStdString() + '"'; }
    void add(int number) { addNumber(number); }
    void add(float number) { addNumber(number, std::chars_format::fixed, 6); }
    void addNumber(auto... numberAndForm)
    {
        // Enough for any float in this form: sign, 39 digits, point and 6 decimals make 47
        // characters.
        char digits[64];
        m_Text.append(digits, std::to_chars(digits, std::end(digits), numberAndForm...).ptr);
    }

    QFile m_File;
    std::string m_Text;
    const size_t m_Lines;
    size_t m_Written = 0;
    const ExportProgress& m_Progress;
};

// Each stands so far back that a sphere around the model just fits its view.
void writeViewpoints(ModelText& text, const ReliefMesh& mesh)
{
    constexpr float fieldOfView = 0.6f;
    const auto [lowest, highest] = std::ranges::minmax(mesh.points, {}, &ReliefMesh::Point::z);
    const float middle = (lowest.z + highest.z) / 2;
    // The radius of the sphere divided by the sine of half the angle. A model of 10 by 7.5 by 4 cm
    // has a diagonal of 0.131 m, so the viewer stands 0.0656 / 0.2955 = 0.222 m from its middle.
    const float distance =
        std::hypot(mesh.width, mesh.height, highest.z - lowest.z) / 2 / std::sin(fieldOfView / 2);
    const auto add = [&](const QString& name, float tilt) {
        // Position and orientation turn by the same angle about the x axis through the model's
        // middle, so the view stays aimed at it. A negative tilt makes y positive: at -0.6 the
        // viewer stands 0.56 distances up and 0.83 in front.
        text.line("Viewpoint { description", name, "position 0", -distance * std::sin(tilt),
                  middle + distance * std::cos(tilt), "orientation 1 0 0", tilt, "fieldOfView", fieldOfView, "}");
    };
    add(QCoreApplication::translate("Exports", "Von vorn"), 0);
    // From above: the foreground at the bottom hides nothing.
    add(QCoreApplication::translate("Exports", "Schräg"), -0.6f);
}

void writeModel(const QString& path, const ReliefMesh& mesh, bool isClosed, const ExportProgress& progress)
{
    // Each point takes two lines, one for its place and one for its texture, and each triangle
    // takes one.
    ModelText text(path, 2 * mesh.points.size() + mesh.triangles.size(), progress);
    text.line("#VRML V2.0 utf8");
    // Viewers cut away what is nearer than half the avatar, which by itself is larger than the model.
    text.line("NavigationInfo { type \"EXAMINE\" avatarSize [ 0.002, 0.016, 0.007 ] speed 0.05 }");
    writeViewpoints(text, mesh);
    text.line("Shape {");
    text.line("  appearance Appearance {");
    text.line("    material Material { diffuseColor 1 1 1 }");
    text.line("    texture ImageTexture { url \"texture.jpg\" repeatS FALSE repeatT FALSE }");
    text.line("  }");
    text.line("  geometry IndexedFaceSet {");
    // TRUE lets viewers skip the backs of triangles. An open surface can be seen from behind and
    // would vanish there.
    text.line("    solid", isClosed ? "TRUE" : "FALSE");
    text.line("    creaseAngle 1");
    text.line("    coord Coordinate { point [");
    for (const auto& [x, y, z] : mesh.points)
        text.line(x, y, z);
    text.line("    ] }");
    text.line("    texCoord TextureCoordinate { point [");
    // Same order as the points above: without a texCoordIndex the indices of coordIndex serve for
    // both lists. Metres from the middle become 0..1, with 0 at the left and at the bottom, as
    // VRML counts. Points of the back get the colour of the place in front of them.
    for (const ReliefMesh::Point& point : mesh.points)
        text.line(point.x / mesh.width + 0.5f, point.y / mesh.height + 0.5f);
    text.line("    ] }");
    text.line("    coordIndex [");
    // In VRML -1 ends a face.
    for (const auto& [a, b, c] : mesh.triangles)
        text.line(a, b, c, -1);
    text.line("    ]");
    text.line("  }");
    text.line("}");
    // Writes what has gathered since the last full block; the destructor wouldn't.
    text.flush();
}

// Viewers of models take it for sRGB.
void writeTexture(const QString& path, const PictureWithDepth& scene)
{
    const PictureView& picture = scene.picture;
    Bitmap bitmap = bitmapOfPicture(jpegFormat(), picture.width, picture.height, picture.pixels);
    if (!bitmap)
        throw std::bad_alloc();
    const ToSrgb toSrgb(scene.origin);
    const size_t values = size_t(picture.width) * 3;
    forEachRow(picture.width, picture.height, [&](int y) {
        const uint16_t* const original = picture.pixels + size_t(y) * values;
        // The picture must stay as it is, so each row is converted in a copy.
        std::vector<uint16_t> row(original, original + values);
        toSrgb.convert(row.data(), picture.width);
        uint8_t* const out = FreeImage_GetScanLine(bitmap.get(), picture.height - 1 - y);
        for (size_t i = 0; i < values; i += 3) {
            out[i + FI_RGBA_RED] = uint8_t(row[i] >> 8);
            out[i + FI_RGBA_GREEN] = uint8_t(row[i + 1] >> 8);
            out[i + FI_RGBA_BLUE] = uint8_t(row[i + 2] >> 8);
        }
    });
    if (!writePicture(path, jpegFormat(), std::move(bitmap)))
        throw writeFailure(path);
}

} // namespace

ExportError writeVrml(const PictureWithDepth& scene, const ReliefSettings& settings, const QString& parent,
                      const ExportProgress& progress, QString* model)
{
    const auto work = [&] {
        // The quotes keep the letters of "vrml" from being read as parts of the date, such as m
        // for the minute.
        NewFolder folder(parent, QDateTime::currentDateTime().toString("yyyyMMdd'_vrml_'HHmmss"));
        writeTexture(folder.pathOf("texture.jpg"), scene);
        writeModel(folder.pathOf("vrml.wrl"), reliefMesh(scene, settings), settings.type != ReliefSettings::Surface,
                   progress);
        folder.keep();
        // Set last, so after an error or a stop the caller's string is unchanged.
        if (model)
            *model = folder.pathOf("vrml.wrl");
    };
    return runExport(work,
                     QCoreApplication::translate("Exports", "Zu wenig Speicher für den VRML-Export verfügbar."));
}
