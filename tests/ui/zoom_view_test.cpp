/*
 * Tests the zoomable view: how a picture is fitted, how points are mapped between view and
 * picture, and how zoom and centre are limited. The small View below paints with the class's own
 * paintPicture, so the last test can compare grabbed pixels with the geometry that the others
 * check by numbers.
 */
#include "ui/kit/zoom_view.h"

#include <gtest/gtest.h>
#include <QPainter>

namespace {

// 400 x 400 points for a picture of 800 x 400 pixels, red at the left and blue at the right.
struct View : GUI::CZoomView
{
    View() : CZoomView(nullptr)
    {
        // 406 leaves 400 points inside a border of 3. The picture is twice as wide as high, so it
        // is fitted to 400 x 200 and starts at 3 + 100 = 103.
        resize(406, 406);
        QPixmap halves(800, 400);
        halves.fill(Qt::red);
        QPainter(&halves).fillRect(400, 0, 400, 400, Qt::blue);
        setPicture(halves);
    }
    void paintEvent(QPaintEvent*) override
    {
        QPainter painter(this);
        paintPicture(painter);
    }
    QColor seenAt(int x, int y) { return grab().toImage().pixelColor(x, y); }
};

} // namespace

TEST(ZoomView, fitsThePictureAndMapsPoints)
{
    View view;
    EXPECT_EQ(view.drawnRect(), QRectF(3, 103, 400, 200));
    EXPECT_EQ(view.visibleRect(), QRectF(0, 0, 1, 1));
    EXPECT_EQ(view.mapLabelPointToImage({103, 253}), QPointF(0.25, 0.75));
    EXPECT_EQ(view.toLabel({0.25, 0.75}), QPointF(103, 253));
    EXPECT_FALSE(isInUnitSquare(view.mapLabelPointToImage({200, 50})));
    view.setPicture({});
    // Without a picture the answer lies outside the unit square, as for a point beside the
    // picture.
    EXPECT_EQ(view.mapLabelPointToImage({200, 200}), QPointF(-1, -1));
}

TEST(ZoomView, zoomAndCentreStayInTheirLimits)
{
    View view;
    view.zoomStep(-1);
    view.setCentre({0, 0});
    EXPECT_EQ(view.zoom(), 1);
    EXPECT_EQ(view.centre(), QPointF(0.5, 0.5));
    view.setZoom(1000);
    // 8000 / 400 makes 20 the highest zoom here.
    EXPECT_EQ(view.drawnRect().width(), 8000);
    // The relative zoom is logarithmic: its half is the square root of 20, about 4.47.
    view.setZoomRelative(0.5f);
    EXPECT_NEAR(view.zoom() * view.zoom(), 20, 1e-3);
    EXPECT_NEAR(view.zoomRelative(), 0.5, 1e-6);

    // At one point per pixel the width of 800 shows by half, and the centre is held back so that
    // the view ends at the picture's edge.
    view.zoomToPixelScale({1, 1}, 1);
    EXPECT_EQ(view.visibleRect(), QRectF(0.5, 0, 0.5, 1));
    const QPointF pointer(300, 150), held = view.mapLabelPointToImage(pointer);
    for (int i = 0; i < 5; ++i)
        view.zoomStep(1, pointer);
    EXPECT_LT((view.toLabel(held) - pointer).manhattanLength(), 0.001);
    view.setZoom(1); // too low for the view
    // At zoom 1 the picture is lower than the view and stays centred, so the point slips from the
    // pointer at first. It must be back under it once the picture is large enough.
    const QPointF atFirst = view.mapLabelPointToImage(pointer);
    for (int i = 0; i < 15; ++i)
        view.zoomStep(1, pointer);
    EXPECT_LT((view.toLabel(atFirst) - pointer).manhattanLength(), 0.001);
    view.zoomToPixelScale({1, 1}, 1);

    view.beginPan({100, 100});
    // The way back counts from 0, not from 100: 200 / 800 = 0.25 is taken from the left side at
    // 0.5. The 50 points downwards do nothing, as the whole height is visible.
    view.panTo({0, 100}); // against the edge, which is not held against the way back
    view.panTo({200, 150});
    EXPECT_EQ(view.visibleRect(), QRectF(0.25, 0, 0.5, 1));
}

TEST(ZoomView, paintsWhatTheGeometrySays)
{
    View view;
    EXPECT_EQ(view.seenAt(100, 200), Qt::red);
    EXPECT_EQ(view.seenAt(100, 50), view.backgroundColor());
    view.zoomToPixelScale({1, 1}, 10);
    EXPECT_EQ(view.seenAt(100, 50), Qt::blue);
    QPixmap green(800, 400);
    green.fill(Qt::green);
    // A new picture of the same size keeps the zoom; fitted anew, this point would show the
    // background.
    view.setPicture(green);
    EXPECT_EQ(view.seenAt(100, 50), Qt::green);
}
