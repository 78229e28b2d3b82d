// Pictures with clear outlines: flags, and figures for football and Halloween.

#include "operators/textures/recipes.h"

#include <QPainter>
#include <QSvgRenderer>

namespace {

// The elements are painted in their order, later ones over earlier ones. Attributes stand in
// single quotes, so the figures need no escapes in C++ strings.
QByteArray svgOf(const char* viewBox, const QByteArray& elements)
{
    return QByteArray("<svg xmlns='http://www.w3.org/2000/svg' viewBox='") + viewBox + "'>" + elements + "</svg>";
}

// ---- Flags, 90 wide and 60 high

struct Flag
{
    // Rows lie on top of each other, columns side by side.
    enum { Rows, Columns } stripes;
    // From the top or from the left. A single letter gives a plain ground, and a repeated one a
    // broader stripe: the yellow of "ryyr" takes up half the height.
    const char* colours; // a letter for each stripe
    // SVG elements painted over the stripes, in the same 90 by 60 units; empty if the stripes are
    // all.
    QByteArray emblem = {};
};

// All flags share these shades, so a change to one shows in each flag with that letter. A new
// letter has to be entered here before a flag uses it, as the search is expected to succeed.
QByteArray colourOf(char letter)
{
    static constexpr std::pair<char, const char*> colours[]{{'r', "#d21c2c"}, {'w', "#ffffff"}, {'b', "#123a8c"},
                                                            {'l', "#2a72c8"}, {'y', "#ffce14"}, {'g', "#0f8a48"},
                                                            {'o', "#ff8438"}, {'k', "#000000"}};
    return std::ranges::find(colours, letter, &std::pair<char, const char*>::first)->second;
}

QByteArray area(char colour, const QByteArray& path)
{
    return "<path fill='" + colourOf(colour) + "' d='" + path + "'/>";
}
// The stroke is centred on the path, with half the breadth on either side.
QByteArray bars(char colour, double breadth, const QByteArray& path)
{
    return "<path fill='none' stroke='" + colourOf(colour) + "' stroke-width='" + QByteArray::number(breadth) +
           "' d='" + path + "'/>";
}
// The upright bar stands left of the middle unless x says otherwise. Two crosses on top of each
// other give a border: 13 under 6.5 leaves 3.25 on each side.
QByteArray cross(char colour, double breadth, int x = 32)
{
    return bars(colour, breadth, "M0 30H90M" + QByteArray::number(x) + " 0V60");
}
// Discs are always centred at half the height. Turkey's crescent is a white disc from 15 to 45
// under a red one from 21.75 to 45.75, which leaves it open on the right.
QByteArray disc(char colour, double x, double radius)
{
    return "<circle fill='" + colourOf(colour) + "' cy='30' cx='" + QByteArray::number(x) + "' r='" +
           QByteArray::number(radius) + "'/>";
}
// One point is at the top when degrees is 0. Positive degrees turn it clockwise, since y grows
// downwards, and -90 makes it point to the left.
QByteArray star(char colour, double x, double y, double radius, double degrees = 0)
{
    QByteArray path;
    for (int i = 0; i < 5; ++i) {
        // Steps of 0.4 turns go to every second of the five points, so a single line draws the
        // whole star. It crosses itself, and SVG's default fill rule fills the middle as well.
        const double angle = (degrees / 360 + 0.4 * i) * fullTurn;
        path += (i ? "L" : "M") + QByteArray::number(x + radius * std::sin(angle)) + " " +
                QByteArray::number(y - radius * std::cos(angle));
    }
    return area(colour, path + "Z");
}
QByteArray fiftyStars()
{
    QByteArray stars;
    // Every second place of a grid with 11 columns and 9 rows. As 11 is odd, the rows start
    // alternately at the first and the second column and hold 6 and 5 stars: 5 * 6 + 4 * 5 = 50.
    // For i = 12 the star is at column 1, row 1, thus at 6.6, 6.46. The steps are a twelfth and a
    // tenth of the blue field's sides.
    for (int i = 0; i < 99; i += 2)
        stars += star('w', 3.3 * (i % 11 + 1), 3.23 * (i / 11 + 1), 1.7);
    return stars;
}

// The position in this list is the number that recipes::flag gets, so a flag put in between moves
// all later ones to other numbers. The list is built anew with every call.
std::vector<Flag> flags()
{
    const auto rows = Flag::Rows, columns = Flag::Columns;
    // The white diagonals of two flags. The United Kingdom's red ones are moved up or down by
    // 2.37, which is about 2 across the line and half their breadth. So each lies along one side
    // of the diagonal and changes sides at the middle, where the upright cross, painted later,
    // hides the break.
    const QByteArray saltire = "M0 0L90 60M90 0L0 60";
    return {
        {rows, "kry"},    // Germany
        {columns, "bwr"}, // France
        {rows, "b",
         bars('w', 12, saltire) + bars('r', 4, "M-1 1.7L44 31.7M46 28.3L91 58.3M89 -1.7L44 28.3M46 31.7L1 61.7") +
             cross('w', 20, 45) + cross('r', 12, 45)},                          // United Kingdom
        {rows, "rwrwrwrwrwrwr", area('b', "M0 0H39.6V32.3H0Z") + fiftyStars()}, // United States
        {columns, "gwr"},                                                       // Italy
        {rows, "ryyr"},                                                         // Spain
        {rows, "rwr"},                                                          // Austria
        {rows, "r", bars('w', 11, "M27 30H63M45 12V48")},                       // Switzerland
        {rows, "rwb"},                                                          // Netherlands
        {columns, "kyr"},                                                       // Belgium
        {rows, "r", cross('w', 8.5)},                                           // Denmark
        {rows, "l", cross('y', 12)},                                            // Sweden
        {rows, "r", cross('w', 15) + cross('b', 7.5)},                          // Norway
        {rows, "w", cross('b', 16)},                                            // Finland
        {rows, "b", cross('w', 13) + cross('r', 6.5)},                          // Iceland
        {columns, "gwo"},                                                       // Ireland
        {rows, "w", cross('r', 12, 45)},                                        // England
        {rows, "l", bars('w', 11, saltire)},                                    // Scotland
        {rows, "wr"},                                                           // Poland
        {rows, "wr", area('b', "M0 0L45 30L0 60Z")},                            // Czechia
        {rows, "rwg"},                                                          // Hungary
        {columns, "byr"},                                                       // Romania
        {rows, "ly"},                                                           // Ukraine
        {rows, "lwlwlwlwl",
         area('l', "M0 0H33.3V33.3H0Z") + bars('w', 6.67, "M0 16.67H33.3M16.67 0V33.4")},      // Greece
        {rows, "r", disc('w', 30, 15) + disc('r', 33.75, 12) + star('w', 49.3, 30, 7.5, -90)}, // Turkey
        {rows, "w", disc('r', 45, 18)},                                                        // Japan
        {rows, "r",
         star('y', 15, 15, 9) + star('y', 30, 6, 3, 23) + star('y', 36, 12, 3, 46) + star('y', 36, 21, 3, 70) +
             star('y', 30, 27, 3, 21)},                                    // China
        {rows, "g", disc('r', 40.5, 18)},                                  // Bangladesh
        {rows, "yybr"},                                                    // Colombia
        {rows, "wr", area('b', "M0 0H30V30H0Z") + star('w', 15, 15, 7.5)}, // Chile
        {rows, "ryg", star('k', 45, 31, 11)},                              // Ghana
        {columns, "gyr", star('g', 45, 30, 10)},                           // Senegal
    };
}

// ---- Figures, within -50..50

const char* const footballFigures[]{
    // a ball
    "<circle r='46' fill='#fff' stroke='#111' stroke-width='2.5'/>"
    "<path fill='#111' d='M0-16L15.2-4.9 9.4 12.9H-9.4L-15.2-4.9Z M0-32L-15-41-11-44.6Q0-47.5 11-44.6L15-41Z "
    "M30.4-9.9L34.4-26.9 39-24.2Q45.2-14.7 45.8-3.3L43.6 1.6Z M18.8 25.9L36.2 24.4 35.1 29.6Q27.9 38.4 17.3 "
    "42.5L12 42Z "
    "M-18.8 25.9L-12 42-17.3 42.5Q-27.9 38.4-35.1 29.6L-36.2 24.4Z "
    "M-30.4-9.9L-43.6 1.6-45.8-3.3Q-45.2-14.7-39-24.2L-34.4-26.9Z'/>"
    "<path fill='none' stroke='#111' stroke-width='1.6' d='M0-16V-32M15.2-4.9L30.4-9.9M9.4 12.9L18.8 25.9M-9.4 "
    "12.9L-18.8 "
    "25.9M-15.2-4.9L-30.4-9.9M15-41L34.4-26.9M43.6 1.6L36.2 24.4M12 42H-12M-36.2 24.4L-43.6 "
    "1.6M-34.4-26.9L-15-41'/>",
    // a boot
    "<path fill='#1c2c60' d='M-44-22Q-30-8-14-18L-8-24Q8-6 34 0Q50 4 47 15H-44Q-50-2-44-22Z'/>"
    "<path fill='#e03020' d='M-45 14H47V19H42L40 26H35L33 19H25L23 26H18L16 19H8L6 26H1L-1 19H-22L-24 26H-29L-31 "
    "19H-35"
    "L-37 26H-42L-45 19Z'/>"
    "<path stroke='#fff' stroke-width='2' d='M-3-17L-8-11M3-13L-2-7M9-9L5-3M16-6L12 0'/>",
    // a cup
    "<path fill='none' stroke='#c88a10' stroke-width='5' d='M-24-36H-39Q-41-10-16-5M24-36H39Q41-10 16-5'/>"
    "<path fill='#e8b020' d='M-27-46H27Q28-2 5 7V21L17 30H-17L-5 21V7Q-28-2-27-46Z'/>"
    "<path fill='#fbe490' d='M-19-41H-12Q-13-16-6-4Q-19-14-19-41Z'/><path fill='#402818' d='M-24 30H24V46H-24Z'/>",
    // a shirt
    "<path fill='#d02030' d='M-12-42Q0-30 12-42L30-36 48-14 34-3 26-12V44H-26V-12L-34-3-48-14-30-36Z'/>"
    "<path fill='none' stroke='#fff' stroke-width='5' d='M-16-8L-10-13V20M9-11Q17-11 17 4Q17 18 9 18Q1 18 1 4Q1-11 "
    "9-11Z'/>",
    // the pitch
    "<path fill='#3c9c40' d='M-50-33H50V33H-50Z'/><g fill='none' stroke='#fff' stroke-width='1.2'><circle r='8'/>"
    "<path d='M-46-29H46V29H-46ZM0-29V29M-46-17H-32V17H-46M46-17H32V17H46M-46-8H-41V8H-46M46-8H41V8H46M-32-6Q-26 "
    "0-32 6"
    "M32-6Q26 0 32 6'/></g>",
};

// The order decides which number shows which figure. Strings without a comma between them are one
// figure, so a lost comma would join two and leave the array one short.
const char* const halloweenFigures[]{
    // a pumpkin
    "<path fill='#3c6420' d='M-5-28Q-5-42 5-47L11-42Q4-38 5-28Z'/><g fill='#f07810' stroke='#b04c08' "
    "stroke-width='1.5'>"
    "<ellipse cx='-22' cy='6' rx='26' ry='35'/><ellipse cx='22' cy='6' rx='26' ry='35'/>"
    "<ellipse cy='6' rx='22' ry='38'/></g><path fill='#201008' d='M-29 0L-18-16-9 0ZM29 0L18-16 9 0ZM0 1L5 10H-5Z"
    "M-32 12L-18 18-13 24-8 19H8L13 24 18 18 32 12Q24 33 8 34L4 29-1 35Q-24 34-32 12Z'/>",
    // a bat
    "<path fill='#18141c' d='M-3-10L-7-19-8-6Q-18-6-24-22Q-42-16-50 4Q-39-3-34 9Q-25 1-19 13Q-8 7 0 23Q8 7 19 "
    "13Q25 1 34 9"
    "Q39-3 50 4Q42-16 24-22Q18-6 8-6L7-19 3-10Z'/><path fill='#ffd020' d='M-5-6L-1-4-4-2ZM5-6L1-4 4-2Z'/>",
    // a ghost
    "<path fill='#dde2f0' stroke='#404860' stroke-width='2' d='M0-46Q24-46 25-14L44-18Q42 0 28 6Q30 28 38 42Q26 46 "
    "19 36"
    "Q12 50 2 38Q-8 50-15 36Q-24 46-34 42Q-27 26-28 6Q-42 0-44-18L-25-14Q-24-46 0-46Z'/><g fill='#181820'>"
    "<ellipse cx='-9' cy='-24' rx='4.5' ry='7'/><ellipse cx='9' cy='-24' rx='4.5' ry='7'/><ellipse cy='-3' rx='6' "
    "ry='9'/></g>",
    // a spider
    "<path fill='none' stroke='#18141c' stroke-width='2.6' stroke-linejoin='round' d='M-30-36L-22-14 0 8 22-14 "
    "30-36"
    "M-47-6L-30-10 0 10 30-10 47-6M-45 30L-31 8 0 12 31 8 45 30M-24 48L-23 24 0 13 23 24 24 48'/>"
    "<path stroke='#555' stroke-width='.7' d='M0-50V0'/><ellipse fill='#18141c' cy='-6' rx='14' ry='18'/>"
    "<circle fill='#18141c' cy='17' r='9'/><path fill='#e02818' d='M-4-14H4L-4 0H4ZM-6 18L-1 20-4 22ZM6 18L1 20 4 "
    "22Z'/>",
    // a cat
    "<path fill='#18141c' d='M-28-47L-17-37Q-10-39-3-37L8-47Q13-22 2-14Q26 2 24 38Q38 36 35 18Q32 0 44-4Q48-2 45 "
    "2Q39 6 42 "
    "18Q46 46 18 47H-26Q-30 42-23 40Q-30 8-21-14Q-33-22-28-47Z'/>"
    "<path fill='#b8e020' d='M-23-29Q-16-32-13-25Q-20-22-23-29ZM3-29Q-4-32-7-25Q0-22 3-29Z'/>",
    // a witch's hat
    "<ellipse fill='#2c1848' cy='31' rx='49' ry='12'/>"
    "<path fill='#3c2060' d='M-25 28Q-14-6-6-34Q6-50 34-38Q14-38 12-26Q16 2 25 28Q0 38-25 28Z'/>"
    "<path fill='#f07810' d='M-21 16Q0 24 21 16L25 28Q0 38-25 28Z'/>"
    "<path fill='none' stroke='#ffd020' stroke-width='2.5' d='M-6 20H6V33H-6Z'/>",
};

// The values are indices into the tables of columns and rows in arrange, and halloween calculates
// them from its number, so the order matters.
enum Arrangement { Large, Strewn, Border };

// Paints copies of one figure on white, in the middles of a grid's cells. In a picture of 1536 by
// 1024 the cells come out square: 256 pixels for Strewn and about 171 for Border.
void arrange(Drawing& picture, const char* figure, int arrangement)
{
    Dice& dice = picture.dice;
    picture.fill([](Place) { return grey(1); });
    picture.draw([&](QPainter& painter) {
        // Parsed once and rendered for each copy.
        QSvgRenderer renderer(svgOf("-50 -50 100 100", figure));
        const int columns = std::array{1, 6, 9}[arrangement], rows = std::array{1, 4, 6}[arrangement];
        const QSizeF cell(qreal(picture.width) / columns, qreal(picture.height) / rows);
        for (int i = 0; i < columns * rows; ++i) {
            const int column = i % columns, row = i / columns;
            // Of 9 by 6 cells only the outer ones are kept, 2 * 9 + 2 * 6 - 4 = 26. The test for
            // Border has to come first, because Large has a single column and row and would divide
            // by 0.
            if (arrangement == Border && column % (columns - 1) != 0 && row % (rows - 1) != 0)
                continue;
            // Leaves a gap of 7 percent of the cell's height above and below a figure that fills
            // its box.
            qreal size = 0.86 * cell.height();
            // Without this, each copy would be moved and turned on from the place of the one
            // before.
            painter.resetTransform();
            painter.translate((column + 0.5) * cell.width(), (row + 0.5) * cell.height());
            if (arrangement == Strewn) {
                // Moved before it is turned, so the shift follows the picture's axes and the
                // figure turns around its own middle. The shift is measured by the full size,
                // before that shrinks: with 220 pixels it is up to 40 each way. The braces fix the
                // order of the two throws, x before y.
                painter.translate(QPointF{dice(-0.18f, 0.18f), dice(-0.18f, 0.18f)} * size);
                painter.rotate(dice(-35, 35));
                size *= dice(0.5f, 0.85f);
            }
            // The box is centred on the origin, like the figures' own coordinates.
            renderer.render(&painter, QRectF(-size / 2, -size / 2, size, size));
        }
    });
}

} // namespace

void recipes::flag(Drawing& picture, int number)
{
    // A copy, as the list is gone after this line. The number has to be within the list.
    const Flag flag = flags()[number];
    const int count = int(qstrlen(flag.colours));
    QByteArray stripes; // each covers the rest, so that nothing shows between two
    // The letters of "kry" start at 0, 20 and 40 and each reaches to the bottom, so red covers the
    // lower two thirds until yellow covers the last. Columns do the same towards the right. The
    // first one covers everything, so the black of a new picture does not show.
    for (int i = 0; i < count; ++i)
        stripes += area(flag.colours[i], flag.stripes == Flag::Rows
                                             ? "M0 " + QByteArray::number(60.0 * i / count) + "H90V60H0Z"
                                             : "M" + QByteArray::number(90.0 * i / count) + " 0H90V60H" +
                                                   QByteArray::number(90.0 * i / count) + "Z");
    // The emblem comes last and lies over the stripes. Without a target rectangle the flag is
    // stretched over the whole picture, so it keeps its shape only at 3 to 2.
    picture.draw(
        [&](QPainter& painter) { QSvgRenderer(svgOf("0 0 90 60", stripes + flag.emblem)).render(&painter); });
}

void recipes::football(Drawing& picture, int number)
{
    // Numbers 0 to 4 show ball, boot, cup, shirt and pitch once and large. From 5 on they come as
    // patterns, with boot and shirt as a border and the others strewn: 8 is figure 3, a border of
    // shirts.
    const int figure = number % 5;
    arrange(picture, footballFigures[figure], number < 5 ? Large : figure % 2 ? Border : Strewn);
}

void recipes::halloween(Drawing& picture, int number)
{
    // Six figures in each arrangement: 0 to 5 are large, 6 to 11 strewn and 12 to 17 borders. For
    // 14 the figure is 2, the ghost, and the arrangement 2, a border. From 18 on there would be no
    // arrangement left.
    arrange(picture, halloweenFigures[number % 6], number / 6);
}
