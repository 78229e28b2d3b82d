// draw_pictures FOLDER EMBEDDED: draws the program's own pictures. Into FOLDER go those that lie beside it and show
// the sample scene, a fossil shell in slate: the splash screen, the shell alone for the start page, and the
// program's icon. Into EMBEDDED go those that are compiled into it, with the resource file images.qrc that names
// them.

#include "draw_pictures/drawing.h"
#include "draw_pictures/embedded_pictures.h"

#include <cmath>
#include <cstdio>
#include <numbers>
#include <QDir>
#include <QGuiApplication>
#include <QImage>
#include <QPainter>
#include <QPainterPath>
#include <QTemporaryDir>

namespace {

constexpr int kWidth = 1800, kHeight = 1200; // of the scene; the pictures are reduced from it

// The outer seam of the shell: a spiral that grows by e^0.17 with each radian, and the mouth that closes it.
QPainterPath shellOutline()
{
    QPolygonF points;
    for (double angle = -std::numbers::pi; angle <= std::numbers::pi; angle += 0.01)
        points << .285 * kHeight * std::exp(.17 * angle) * QPointF(std::cos(angle), std::sin(angle));
    QPainterPath path;
    path.addPolygon(points.translated(.53 * kWidth, .52 * kHeight));
    path.closeSubpath();
    return path;
}

QImage shellAlone(const QImage& photo, int size)
{
    const QPainterPath outline = shellOutline();
    const QRectF part = outline.boundingRect();
    const double side = std::max(part.width(), part.height()) * 1.02;
    const QPointF centre = part.center();
    QImage image(size, size, QImage::Format_ARGB32_Premultiplied);
    image.fill(Qt::transparent);
    QPainter painter(&image);
    painter.setRenderHints(QPainter::Antialiasing | QPainter::SmoothPixmapTransform);
    painter.translate(size / 2.0, size / 2.0);
    painter.scale(size / side, size / side);
    painter.translate(-centre);
    painter.fillPath(outline, QBrush(photo));
    return image;
}

// The start-up message stands at the lower edge in dark blue, so the picture is light there.
QImage splashScreen(const QImage& photo)
{
    QImage image = photo.scaled(600, 400, Qt::IgnoreAspectRatio, Qt::SmoothTransformation);
    QPainter painter(&image);
    painter.setRenderHint(QPainter::Antialiasing);
    QLinearGradient light(0, 300, 0, 385);
    light.setColorAt(0, QColor(236, 238, 244, 0));
    light.setColorAt(1, QColor(236, 238, 244, 245));
    painter.fillRect(QRect(0, 300, 600, 100), light);

    QFont font("Arial");
    font.setPixelSize(46);
    font.setWeight(QFont::Light);
    font.setLetterSpacing(QFont::AbsoluteSpacing, 3);
    QPainterPath name;
    name.addText(28, 62, font, "Lumetra");
    painter.strokePath(name, QPen(QColor(0, 0, 0, 90), 4, Qt::SolidLine, Qt::RoundCap, Qt::RoundJoin));
    painter.fillPath(name, Qt::white);
    return image;
}

bool saveEmbedded(const QDir& folder)
{
    QByteArray list = "<RCC><qresource prefix=\"/images\">\n";
    folder.mkpath(".");
    for (const auto& [name, picture] : embeddedPictures()) {
        if (!picture.save(folder.filePath(name)))
            return false;
        list += "<file>" + name.toUtf8() + "</file>\n";
    }
    list += "</qresource></RCC>\n";
    QFile file(folder.filePath("images.qrc"));
    return file.open(QIODevice::WriteOnly) && file.write(list) == list.size() && file.flush();
}

} // namespace

int main(int argc, char** argv)
{
    if (argc != 3) {
        fputs("usage: draw_pictures FOLDER EMBEDDED\n", stderr);
        return 2;
    }
    qputenv("QT_QPA_PLATFORM", "offscreen");
    const QTemporaryDir runtime; // else Qt complains where there is none
    qputenv("XDG_RUNTIME_DIR", runtime.path().toLocal8Bit());
    QGuiApplication application(argc, argv); // for the font

    const QDir folder(argv[1]);
    folder.mkpath(".");
    const QImage scene = fossil(kWidth, kHeight);
    const bool saved = splashScreen(scene).save(folder.filePath("lumetrastartuppro.png")) &&
                       shellAlone(scene, 420).save(folder.filePath("lumetrabackpro.png")) &&
                       shellAlone(scene, 128).save(folder.filePath("lumetra.png")) && saveEmbedded(QDir(argv[2]));
    if (!saved)
        fprintf(stderr, "draw_pictures: can't write to %s or %s\n", argv[1], argv[2]);
    return saved ? 0 : 1;
}
