// draw_icons TABLE FOLDER: draws the program's icons, mouse pointers and the small pictures of its style sheet, and
// writes the resource file FOLDER/icons.qrc that names them all.
//
// The table has one icon a line: its name, a tab, and where it comes from:
//   document-open   an icon of the package breeze-icon-theme
//   brush.svg       a picture of our own beside the table, drawn with the same dark colour #232629
//   #5f5f67         a square in this colour
// There are two sets of them, "silk" with light lines for dark styles and "silk-light" with dark lines for light
// ones.

#include <cstdio>
#include <QBuffer>
#include <QDir>
#include <QFile>
#include <QFileInfo>
#include <QImage>
#include <QPainter>
#include <QPainterPath>
#include <QSvgRenderer>

namespace {

// readPicture looks in folders below this path for each table entry that is neither a colour nor
// an .svg.
const char* const kPackage = "/usr/share/icons/breeze";
// drawIcon replaces this text in the SVG source with the line colour of the set. The match is by
// bytes, so a colour spelled otherwise keeps its look.
const char* const kPackageLine = "#232629";

struct IconSet
{
    const char* name;
    const char* line;
};
constexpr IconSet kSets[] = {{"silk", "#dcdce4"}, {"silk-light", "#232629"}};

// pixels is the nominal size and scale multiplies it: "16x16@2" is listed with size 16 but drawn
// with 32 pixels.
struct IconSize
{
    const char* folder;
    int pixels, scale;
};
constexpr IconSize kSizes[] = {{"16x16", 16, 1}, {"16x16@2", 16, 2}, {"32x32", 32, 1}};

QString g_Folder;
// Each call of write adds a line, so the listing is complete only after all other files are
// written.
QByteArray g_Listing; // the entries of icons.qrc
// Set by fail and never reset. The run goes on after an error, and main turns this into the exit
// code.
bool g_bFailed = false;

void fail(const QString& message)
{
    fprintf(stderr, "draw_icons: %s\n", qUtf8Printable(message));
    g_bFailed = true;
}

// The name is relative to g_Folder and serves both as the path and as the entry in icons.qrc,
// which lies in the same folder. Missing folders in between are made first.
void write(const QString& name, const QByteArray& content)
{
    QFile file(g_Folder + '/' + name);
    QDir().mkpath(QFileInfo(file).path());
    if (!file.open(QIODevice::WriteOnly) || file.write(content) != content.size())
        fail("can't write " + file.fileName());
    g_Listing += "<file>" + name.toUtf8() + "</file>\n";
}

// Gives paint a transparent square of that many real pixels. Scaling is left to the callers, and
// the name must already have its ending.
template <typename Paint> void draw(const QString& name, int pixels, Paint paint)
{
    QImage image(pixels, pixels, QImage::Format_ARGB32_Premultiplied);
    image.fill(Qt::transparent);
    {
        // The inner block ends the painter before the image is encoded below.
        QPainter painter(&image);
        painter.setRenderHint(QPainter::Antialiasing);
        paint(painter);
    }
    // The PNG is encoded in memory, so that write stays the one place that makes files and lists
    // them.
    QBuffer png;
    png.open(QIODevice::WriteOnly);
    image.save(&png, "PNG");
    write(name, png.data());
}

// Returns the bytes of the first file that opens. A name found in several folders of the package
// is therefore taken from the earliest in the list, "actions" before "status".
QByteArray readPicture(const QString& source, const QString& tableFolder)
{
    QStringList places;
    if (source.endsWith(".svg"))
        places << tableFolder + '/' + source;
    else
        for (const char* kind : {"actions", "status", "places", "devices", "mimetypes", "apps", "preferences"})
            places << QStringLiteral("%1/%2/16/%3.svg").arg(kPackage, kind, source);
    for (const QString& place : places) {
        QFile file(place);
        if (file.open(QIODevice::ReadOnly))
            return file.readAll();
    }
    // The empty result makes the renderer's load fail in drawIcon, which then reports the missing
    // picture.
    return {};
}

// Makes six files of one table line: three sizes for each of the two sets.
void drawIcon(const QString& name, const QString& source, const QString& tableFolder)
{
    const bool isSquare = source.startsWith('#');
    const QByteArray picture = isSquare ? QByteArray() : readPicture(source, tableFolder);
    for (const IconSet& set : kSets) {
        QSvgRenderer renderer;
        // replace changes the array it is called on, so it works on a copy. The second set must
        // still find the original colour in picture.
        if (!isSquare && !renderer.load(QByteArray(picture).replace(kPackageLine, set.line)))
            return fail("no picture \"" + source + "\" for the icon \"" + name + "\"");
        for (const IconSize& size : kSizes) {
            // For "16x16@2" this is 16 * 2 = 32, as many pixels as "32x32" has.
            const int pixels = size.pixels * size.scale;
            draw(QStringLiteral("icons/%1/%2/%3.png").arg(set.name, size.folder, name), pixels,
                 [&](QPainter& painter) {
                     if (!isSquare)
                         return renderer.render(&painter, QRectF(0, 0, pixels, pixels));
                     // The square is laid out on a grid of 16 units. Its outline from 1.5 to 14.5
                     // with a pen of 1 covers 1 to 15, which falls on whole pixels at 16 and at
                     // 32.
                     painter.scale(pixels / 16.0, pixels / 16.0);
                     painter.setPen(QPen(QColor(set.line), 1));
                     painter.setBrush(QColor(source));
                     painter.drawRoundedRect(QRectF(1.5, 1.5, 13, 13), 2, 2);
                 });
        }
    }
}

// Writes the index.theme by which an icon theme is found and read. Its folders must match those
// drawIcon writes to, so both take them from kSets and kSizes.
void writeSets()
{
    for (const IconSet& set : kSets) {
        QByteArray index = "[Icon Theme]\nName=Silk\nComment=Silk Theme\nInherits=default\nDirectories=";
        for (const IconSize& size : kSizes)
            index += QByteArray(size.folder) + ',';
        // Drops the comma after the last folder, leaving "16x16,16x16@2,32x32".
        index.chop(1);
        for (const IconSize& size : kSizes)
            index += QStringLiteral("\n\n[%1]\nSize=%2\nScale=%3\nType=Fixed")
                         .arg(size.folder)
                         .arg(size.pixels)
                         .arg(size.scale)
                         .toUtf8();
        write(QStringLiteral("icons/%1/index.theme").arg(set.name), index + '\n');
    }
}

// A picture of the style sheet, at its own size and at twice that for scaled displays. They are seen on dark and on
// light styles: light shapes with a dark rim.
template <typename Paint> void drawSheetPicture(const QString& name, int pixels, Paint paint)
{
    // The "@2x" ending is the one Qt looks for on scaled displays.
    for (const int scale : {1, 2})
        draw(name + (scale == 2 ? "@2x.png" : ".png"), pixels * scale, [&](QPainter& painter) {
            // Lets paint use the same coordinates for both files: a width of 17 units fills 17
            // pixels in one and 34 in the other.
            painter.scale(scale, scale);
            paint(painter);
        });
}

// Draws eight pictures, four states with and without the tick, each in two scales.
void drawCheckBoxes()
{
    // top and bottom are the ends of the fill. In the pressed state the top is the darker one, the
    // reverse of the normal box, so that it looks pushed in.
    struct State
    {
        const char* suffix;
        const char *top, *bottom, *rim;
        qreal opacity;
    };
    constexpr State states[] = {{"", "#cfcfd7", "#afafb7", "#2f2f37", 1},
                                {"_hover", "#f3f3fb", "#cfcfd7", "#2f2f37", 1},
                                {"_pressed", "#8f8f97", "#a7a7af", "#17171f", 1},
                                {"_disabled", "#9f9fa7", "#9f9fa7", "#4f4f57", 0.45}};
    for (const bool checked : {false, true})
        for (const State& state : states) {
            // Gives names such as "checkbox_unchecked_hover" and, for the normal state, just
            // "checkbox_checked".
            const QString name = QStringLiteral("checkbox_%1checked%2").arg(checked ? "" : "un", state.suffix);
            drawSheetPicture(name, 17, [&](QPainter& painter) {
                // Set before anything is painted, so a disabled box fades together with its rim
                // and tick.
                painter.setOpacity(state.opacity);
                // Runs over the full height of the box with its rim: 2.5 to 14.5 and half a pen on
                // either side.
                QLinearGradient fill(0, 2, 0, 15);
                fill.setColorAt(0, state.top);
                fill.setColorAt(1, state.bottom);
                painter.setPen(QPen(QColor(state.rim), 1));
                painter.setBrush(fill);
                painter.drawRoundedRect(QRectF(2.5, 2.5, 12, 12), 2.5, 2.5);
                // Leaves only the painting function; the picture is still saved.
                if (!checked)
                    return;
                painter.setPen(QPen(QColor("#17171f"), 2.2, Qt::SolidLine, Qt::RoundCap, Qt::RoundJoin));
                painter.setBrush(Qt::NoBrush);
                painter.drawPolyline(QPolygonF({{5.3, 8.8}, {7.6, 11.2}, {11.8, 5.8}}));
            });
        }
}

// All arrows are one triangle that points down, turned and coloured by the table.
void drawArrows()
{
    struct Arrow
    {
        const char* name;
        int turn; // degrees, from an arrow that points down
        const char* colour;
    };
    constexpr Arrow arrows[] = {{"combobox_downarrow", 0, "#d7d7df"}, {"combobox_downarrow_on", 0, "#7fdf7f"},
                                {"arrow_down", 0, "#d7d7df"},         {"arrow_left", 90, "#d7d7df"},
                                {"arrow_up", 180, "#d7d7df"},         {"arrow_right", 270, "#d7d7df"}};
    for (const Arrow& arrow : arrows)
        drawSheetPicture(arrow.name, 9, [&](QPainter& painter) {
            // Puts the origin in the middle of the 9 units, so turning keeps the arrow centred.
            // Positive angles turn clockwise on screen: at 90 the tip goes from (0, 3) to (-3, 0),
            // to the left.
            painter.translate(4.5, 4.5);
            painter.rotate(arrow.turn);
            painter.setPen(QPen(QColor("#2f2f37"), 1, Qt::SolidLine, Qt::RoundCap, Qt::RoundJoin));
            painter.setBrush(QColor(arrow.colour));
            painter.drawPolygon(QPolygonF({{-4, -2}, {4, -2}, {0, 3}}));
        });
}

void drawDockButtons()
{
    const auto drawTwice = [](QPainter& painter, const auto& shape) { // a dark rim, then the light line
        // The pens of 3 and 1.4 leave a rim of 0.8 on each side. The whole shape is drawn dark
        // before any of it is drawn light, so one stroke of the cross doesn't cut the other with
        // its rim.
        for (const QPen& pen : {QPen(QColor("#2f2f37"), 3), QPen(QColor("#e7e7ef"), 1.4)}) {
            painter.setPen(pen);
            shape();
        }
    };
    drawSheetPicture("dock_close", 12, [&](QPainter& painter) {
        drawTwice(painter, [&] {
            painter.drawLine(QPointF(3, 3), QPointF(9, 9));
            painter.drawLine(QPointF(9, 3), QPointF(3, 9));
        });
    });
    drawSheetPicture("dock_float", 12, [&](QPainter& painter) {
        // No brush was set, so this is a frame with an empty middle.
        drawTwice(painter, [&] { painter.drawRect(QRectF(2.5, 2.5, 7, 7)); });
    });
}

void drawSearchField()
{
    drawSheetPicture("FilterSearch", 18, [](QPainter& painter) {
        painter.setPen(QPen(QColor("#87878f"), 1.8, Qt::SolidLine, Qt::RoundCap));
        painter.drawEllipse(QPointF(9.5, 7.5), 3.8, 3.8);
        // The handle starts about where the circle ends at 45 degrees: 9.5 + 3.8 * 0.71 is 12.2.
        painter.drawLine(QPointF(12.4, 10.4), QPointF(15.5, 13.5));
    });
}

// Mouse pointers: light shapes with a dark rim, to be seen on every photo.
void drawPointer(const char* name, int pixels, const QPainterPath& shape)
{
    drawSheetPicture(QStringLiteral("cursor/Cursor_%1").arg(name), pixels, [&](QPainter& painter) {
        // The pen of 2 lies half inside the shape, and the fill after it covers that half. One
        // unit of rim stays outside, so shapes should keep that far from the edge of the picture.
        painter.strokePath(shape, QPen(QColor("#17171f"), 2, Qt::SolidLine, Qt::RoundCap, Qt::RoundJoin));
        painter.fillPath(shape, QColor("#f7f7ff"));
    });
}

// addPolygon leaves the outline open. Closing it gives the last side its rim too.
QPainterPath shapeOf(const QPolygonF& corners)
{
    QPainterPath path;
    path.addPolygon(corners);
    path.closeSubpath();
    return path;
}

// Turns a line into the area it covers, as drawPointer needs an area to fill. simplified removes
// inner overlaps that the rim would otherwise trace.
QPainterPath lines(const QPainterPath& path, qreal width)
{
    QPainterPathStroker stroker;
    stroker.setWidth(width);
    stroker.setCapStyle(Qt::RoundCap);
    stroker.setJoinStyle(Qt::RoundJoin);
    return stroker.createStroke(path).simplified();
}

QPainterPath roundedBox(qreal x, qreal y, qreal width, qreal height, qreal radius)
{
    QPainterPath path;
    path.addRoundedRect(QRectF(x, y, width, height), radius, radius);
    return path;
}

// Builds both hands from a palm, a thumb and four fingers. Only the thumb and the upper ends of
// the fingers differ.
void drawHands()
{
    constexpr qreal left = 4, width = 2.6, gap = 0.7; // of the four fingers
    constexpr qreal tops[] = {3.4, 1.6, 1.2, 2.6};
    for (const bool open : {true, false}) {
        // The palm is as wide as the fingers with their gaps: 4 * 2.6 + 3 * 0.7 = 12.5.
        QPainterPath hand = roundedBox(left, 9, 4 * width + 3 * gap, 8, 3);
        QPainterPath thumb(QPointF(left + 2, 14));
        thumb.lineTo(open ? QPointF(1.8, 9.6) : QPointF(3.2, 11));
        // += on painter paths unites the areas instead of appending, so no rim shows where the
        // parts overlap.
        hand += lines(thumb, 2.4);
        for (int finger = 0; finger < 4; ++finger) {
            // The closed hand squeezes the differences to a quarter: tops of 3.4 and 1.2 become
            // 7.35 and 6.8. All fingers end at 13, inside the palm that starts at 9.
            const qreal top = open ? tops[finger] : 6.5 + tops[finger] / 4;
            hand += roundedBox(left + finger * (width + gap), top, width, 13 - top, width / 2);
        }
        drawPointer(open ? "OpenHand" : "ClosedHand", 19, hand);
    }
}

void drawPointers()
{
    drawPointer("Arrow", 20,
                shapeOf({{1, 1}, {1, 15}, {4.4, 12}, {6.8, 17.4}, {9.2, 16.3}, {6.8, 11}, {11.4, 11}}));
    drawHands();

    QPainterPath cross;
    // The transform turns a point about the origin first and then moves it to the centre. The arms
    // run from 3 to 9.5 units out, which leaves the middle free to see through.
    for (const int turn : {0, 90, 180, 270})
        cross += QTransform().translate(10.5, 10.5).rotate(turn).map(roundedBox(-0.5, 3, 1, 6.5, 0));
    drawPointer("Cross", 21, cross);

    QPainterPath arrows;
    // The four shafts overlap in the middle, and uniting them leaves one outline. The tips lie 7.5
    // from the centre at 8.5, just enough for the rim in 17 units.
    for (const int turn : {0, 90, 180, 270})
        arrows = arrows.united(QTransform().translate(8.5, 8.5).rotate(turn).map(
            shapeOf({{0, -7.5}, {3, -4}, {0.8, -4}, {0.8, 0.8}, {-0.8, 0.8}, {-0.8, -4}, {-3, -4}})));
    drawPointer("DragDirection", 17, arrows);

    // Drawn upright with the tip at the origin, then laid over to the right.
    QPainterPath pipette = shapeOf({{0, 0}, {1.8, -5}, {1.8, -18}, {-1.8, -18}, {-1.8, -5}});
    pipette += roundedBox(-4.5, -21, 9, 3.6, 1.5);
    pipette += roundedBox(-3, -30, 6, 11, 3);
    // Turning about the origin keeps the tip in place, so it ends at (1, 31), at the lower left.
    drawPointer("Pipette", 32, QTransform().translate(1, 31).rotate(45).map(pipette));

    // The tools that paint weights have a small tip where they work, and beside it what they do.
    const QPainterPath tip = shapeOf({{1, 1}, {1, 9}, {3.6, 6.8}, {7.4, 6.8}});

    // The handle, the collar and the hair are built upright about the origin. The hair starts one
    // unit below the collar, and the rim fills that slit as a dark line.
    QPainterPath brush = roundedBox(-1.4, -18, 2.8, 10, 1.4);
    brush += roundedBox(-2.6, -9, 5.2, 3, 0.5);
    QPainterPath hair(QPointF(-2.6, -5));
    hair.cubicTo({-4, 0}, {-1, 1}, {0, 3});
    hair.cubicTo({1, 1}, {4, 0}, {2.6, -5});
    hair.closeSubpath();
    brush = QTransform().translate(11, 21).rotate(45).map(brush + hair);

    QPainterPath drop(QPointF(15, 7));
    drop.cubicTo({16, 11}, {21, 14}, {21, 18});
    drop.cubicTo({21, 26}, {9, 26}, {9, 18});
    drop.cubicTo({9, 14}, {14, 11}, {15, 7});

    QPainterPath ghost(QPointF(9, 24));
    ghost.lineTo(9, 15);
    ghost.cubicTo({9, 6}, {21, 6}, {21, 15});
    // The zigzag hem runs from right to left, and closing the path draws its last stretch to (9,
    // 24).
    for (const QPointF corner : {QPointF(21, 24), {19, 21.5}, {17, 24}, {15, 21.5}, {13, 24}, {11, 21.5}})
        ghost.lineTo(corner);
    ghost.closeSubpath();
    // The eyes are appended, not united: with the default odd-even filling they become holes in
    // the body.
    for (const qreal eye : {12.8, 17.2})
        ghost.addEllipse(QPointF(eye, 14.5), 1.3, 1.8);

    // The gap between the two halves, from -0.5 to 1, is narrower than the rims of both sides, so
    // it shows as a dark band.
    QPainterPath eraser = roundedBox(-4, -7.5, 8, 7, 1.5);
    eraser += roundedBox(-4, 1, 8, 7, 1.5);
    eraser = QTransform().translate(15, 16).rotate(40).map(eraser);

    QPainterPath stamp = roundedBox(20.5, 27, 10, 2.6, 0.6);
    stamp += shapeOf({{24.3, 22}, {26.7, 22}, {28, 25.6}, {23, 25.6}});
    stamp.addEllipse(QPointF(25.5, 20.6), 2.2, 2.2);
    stamp.setFillRule(Qt::WindingFill);

    // The table refers to the paths above without copying them, and one tool may serve two
    // pointers, with and without the stamp.
    const struct
    {
        const char* name;
        const QPainterPath& tool;
        bool withStamp;
    } tools[] = {{"Paint", brush, false},     {"PaintStamp", brush, true}, {"Smooth", drop, false},
                 {"SmoothStamp", drop, true}, {"DeGhost", ghost, false},   {"Clear", eraser, false},
                 {"ClearStamp", eraser, true}};
    for (const auto& [name, tool, withStamp] : tools) {
        // Each pointer starts from a fresh copy of the tip, else the tools would pile up.
        QPainterPath shape = tip;
        shape.addPath(tool);
        if (withStamp)
            shape.addPath(stamp);
        drawPointer(name, 32, shape);
    }
}

} // namespace

int main(int argc, char** argv)
{
    if (argc != 3) {
        fputs("usage: draw_icons TABLE FOLDER\n", stderr);
        return 2;
    }
    const QString tablePath = argv[1];
    g_Folder = argv[2];

    QFile table(tablePath);
    // With an unreadable table the loop below has no lines. The other pictures are still drawn,
    // and the exit code is 1.
    if (!table.open(QIODevice::ReadOnly))
        fail("can't read " + tablePath);
    for (const QString& line : QString::fromUtf8(table.readAll()).split('\n', Qt::SkipEmptyParts)) {
        const QStringList fields = line.split('\t');
        if (fields.size() != 2)
            fail("not a name, a tab and a picture: " + line);
        else
            drawIcon(fields[0], fields[1], QFileInfo(tablePath).path());
    }
    writeSets();
    drawCheckBoxes();
    drawArrows();
    drawDockButtons();
    drawSearchField();
    drawPointers();

    // Must come after all the drawing. write adds the name of icons.qrc to the listing only after
    // this content is made, so the file doesn't list itself.
    const QByteArray entries = g_Listing;
    write("icons.qrc", "<RCC><qresource>\n" + entries + "</qresource></RCC>\n");
    return g_bFailed ? 1 : 0;
}
