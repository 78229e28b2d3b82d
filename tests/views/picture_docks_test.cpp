/*
 * Checks the dock that compares two pictures along a movable line and the dock that lists a
 * photo's metadata. The comparison tests share one structure holding a red and a blue picture, so
 * a pixel's colour tells which side it came from. They click and drag on the dock's labels and
 * then read line, limits or pixmap. The metadata tests feed the dock a saved or a missing photo,
 * and catch the web address it opens instead of starting a browser.
 */
#include "support/test_pictures.h"
#include "ui/kit/collapsible.h"
#include "views/docks/compare_dock.h"
#include "views/docks/exif_dock.h"

#include <FreeImage.h>
#include <gtest/gtest.h>
#include <QDesktopServices>
#include <QPushButton>
#include <QScrollBar>
#include <QTemporaryDir>
#include <QTest>
#include <QTextBrowser>

// QDesktopServices calls the slot by its name, which takes a QObject with Q_OBJECT. As the class
// is defined in a source file, the moc file has to be included at the end.
class VisitedPages : public QObject
{
    Q_OBJECT
public:
    QUrl last;
public slots:
    void open(const QUrl& url) { last = url; }
};

namespace {

// Red before, blue after.
struct Comparison
{
    Comparison()
    {
        dock.show();
        QCoreApplication::processEvents();
    }
    QPushButton* button(const char* icon) const
    {
        for (QPushButton* const each : dock.findChildren<QPushButton*>())
            if (each->icon().name() == icon)
                return each;
        return nullptr;
    }

    // The dock gets bare pointers into these pixels, so both pictures are declared before it and
    // are destroyed after it.
    const Picture before = uniformPicture(60, 40, 65535, 0, 0), after = uniformPicture(60, 40, 0, 0, 65535);
    CCompareDockWidget dock{[this] {
        return ComparedPictures{before.pixels.data(), after.pixels.data(), {60, 40}};
    }};
    CCompareLabel& label = *dock.findChild<CCompareLabel*>();
    CLuminanceLabel& scale = *dock.findChild<CLuminanceLabel*>();
};

void drag(QWidget& widget, QPoint from, QPoint to)
{
    QTest::mousePress(&widget, Qt::LeftButton, {}, from);
    QTest::mouseMove(&widget, to);
    QTest::mouseRelease(&widget, Qt::LeftButton, {}, to);
}

TEST(SplitLine, SweepsAcrossTheAreaButKeepsOffItsEnds)
{
    // The line stays 10 pixels off the ends: a split of 1 on a width of 200 gives 190. Horizontal
    // counts from the bottom, so 0 gives 90 of 100. A rising line at 0.25 cuts both sides at half
    // their length. A width of 18 has no room for two margins, and the line goes to the middle, 9.
    const struct
    {
        QSize area;
        SplitLine::Direction direction;
        float split;
        QLine line;
    } cases[] = {{{200, 100}, SplitLine::Vertical, 0.25f, {50, 0, 50, 100}},
                 {{200, 100}, SplitLine::Vertical, 1, {190, 0, 190, 100}},
                 {{200, 100}, SplitLine::Horizontal, 0, {0, 90, 200, 90}},
                 {{200, 100}, SplitLine::Rising, 0.5f, {200, 0, 0, 100}},
                 {{200, 100}, SplitLine::Rising, 0.25f, {100, 0, 0, 50}},
                 {{100, 100}, SplitLine::Falling, 1, {72, 0, 100, 28}},
                 {{18, 100}, SplitLine::Vertical, 0, {9, 0, 9, 100}}};
    for (const auto& c : cases) {
        const QLine line = SplitLine{CIntRect::covering(c.area), c.direction, c.split}.line();
        EXPECT_LE((line.p1() - c.line.p1()).manhattanLength(), 1) << &c - cases;
        EXPECT_LE((line.p2() - c.line.p2()).manhattanLength(), 1) << &c - cases;
    }
}

TEST(CompareDock, AClickPutsLineAndSeamThroughThePointer)
{
    Comparison view;
    const QRect area = view.label.splitLine().area.toRect();
    for (int direction = 0; direction < 4; ++direction) {
        SCOPED_TRACE(direction);
        view.dock.OnOrientationChanged(direction);
        // Takes the line far away first, so that the click has something to do. The drag has to
        // run across the line: down to the left would go along a rising one and not move it, hence
        // up to the left there.
        drag(view.label, area.center(), area.center() + QPoint(-900, direction == SplitLine::Rising ? -900 : 900));
        const QPoint pointer = area.center() + QPoint(30, 20);
        QTest::mouseClick(&view.label, Qt::LeftButton, {}, pointer);
        const SplitLine& split = view.label.splitLine();
        EXPECT_LT(std::abs(split.distanceTo(pointer)), 1.5f);

        const QImage shown = view.label.pixmap().toImage();
        for (int y = area.top(); y < area.bottom(); ++y)
            for (int x = area.left(); x < area.right(); ++x)
                if (const float distance = split.distanceTo({x, y}); std::abs(distance) > 2) {
                    // The positive side of the line shows the first picture, except for the
                    // horizontal line, where the sides are the other way round.
                    const bool isBefore = (distance > 0) != (direction == SplitLine::Horizontal);
                    ASSERT_EQ(shown.pixel(x, y), isBefore ? 0xffff0000 : 0xff0000ff) << x << ", " << y;
                }
    }
}

TEST(CompareDock, DrawsItsPicturesOnlyWhenTheyWouldLookDifferent)
{
    Comparison view;
    // A pixmap gets a new cache key when it is replaced or painted on, so an equal key means that
    // nothing was drawn.
    const auto redraws = [&](const auto& action) {
        const qint64 former = view.label.pixmap().cacheKey();
        action();
        return view.label.pixmap().cacheKey() != former;
    };
    EXPECT_FALSE(redraws([&] { emit view.label.SigUpdate(); })); // as after each move of the mouse
    EXPECT_TRUE(redraws([&] { view.button("CompareBufferFlip")->click(); }));
    EXPECT_TRUE(view.button("CompareVertikalFlipped"));
    EXPECT_TRUE(redraws([&] { view.dock.OnGreyEnable(true); }));
    EXPECT_TRUE(qIsGray(view.label.pixmap().toImage().pixel(view.label.pixmap().rect().center() - QPoint(20, 0))));
    // This call redraws a visible dock even with unchanged settings. A closed one skips the work
    // and catches up when it is shown again.
    EXPECT_TRUE(redraws([&] { view.dock.updateIfVisible(); }));
    view.dock.close();
    EXPECT_FALSE(redraws([&] { view.dock.updateIfVisible(); }));
    EXPECT_TRUE(redraws([&] { view.dock.show(); }));
}

TEST(CompareDock, OneLimitPushesTheOtherAndADoubleClickBringsItBack)
{
    Comparison view;
    EXPECT_FALSE(view.scale.isEnabled());
    view.button("CompareLuminanceSelectOnOff")->click();
    const auto placeOf = [&](float value) { return QPoint(4 + int(value * float(view.scale.width() - 8)), 10); };
    // The target of 2 lies far beyond the scale. The upper limit stops at 1 and the lower one 0.05
    // before it, so the two never meet here.
    drag(view.scale, placeOf(view.scale.lower()), placeOf(2));
    EXPECT_FLOAT_EQ(view.scale.lower(), 0.95f);
    EXPECT_FLOAT_EQ(view.scale.upper(), 1);
    QTest::mouseDClick(&view.scale, Qt::LeftButton, {}, placeOf(0.94f));
    EXPECT_FLOAT_EQ(view.scale.lower(), 1 / 22.0f);
}

TEST(ExifDock, ShowsTagsAsTextInASectionThatHoldsThemAll)
{
    const QTemporaryDir folder;
    // The caption holds tags, to show that they are not interpreted, and at 359 characters it is
    // long enough to need several lines.
    const QByteArray caption = QByteArray("<i>long</i> ").repeated(30).trimmed();
    const Bitmap bitmap(FreeImage_Allocate(8, 8, 24));
    FreeImage_SetMetadataKeyValue(FIMD_IPTC, bitmap.get(), "Caption-Abstract", caption);
    CExposure photo;
    photo.setFilePath(folder.filePath("photo.jpg"));
    ASSERT_TRUE(FreeImage_Save(FIF_JPEG, bitmap.get(), QFile::encodeName(photo.getFilePath())));

    HDRExifDockwidget dock("Exif");
    dock.updateExif(&photo);
    dock.show();
    HDRCollapsible& section = *dock.findChildren<HDRCollapsible*>()[FIMD_IPTC - 1];
    EXPECT_TRUE(section.isVisible());
    EXPECT_EQ(section.height(), 50);
    section.collapseClicked();
    QCoreApplication::processEvents();
    const QTextBrowser& table = *section.findChild<QTextBrowser*>();
    EXPECT_TRUE(table.toPlainText().contains(caption));
    EXPECT_EQ(table.verticalScrollBar()->maximum(), 0);
}

TEST(ExifDock, OpensTheMapAtThePlaceOfAPhotoThatIsGone)
{
    HDRExifDockwidget dock("Exif");
    {
        // The photo is gone before the dock is shown, so the dock must have taken what it needs
        // during updateExif().
        CExposure photo;
        photo.setFilePath("/nowhere/<b>x.jpg");
        // 48:30:0 is 48 + 30 / 60 degrees, or 48.5. The odd reference must arrive encoded as
        // %26z%3D, or it would add a parameter of its own to the address.
        photo.m_Camera = {.latitudeRef = "N", .latitude = "48:30:0", .longitudeRef = "&z="};
        dock.updateExif(&photo);
    }
    dock.show();
    EXPECT_EQ(dock.heading(), "Exif: <b>x.jpg");
    for (const HDRCollapsible* const section : dock.findChildren<HDRCollapsible*>())
        EXPECT_FALSE(section->isVisible());

    VisitedPages browser;
    QDesktopServices::setUrlHandler("https", &browser, "open");
    dock.gpsButtonClicked();
    // The handler is global and points to a local object, so it has to be removed before that
    // object goes.
    QDesktopServices::unsetUrlHandler("https");
    EXPECT_EQ(browser.last.toEncoded().toStdString(), "https://www.google.com/maps?q=N48.50000000,%26z%3D");
}

} // namespace

#include "picture_docks_test.moc"
