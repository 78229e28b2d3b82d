// What the user waits for while retouching and placing shapes: the search for a source, a move of the mouse, and a
// dab of the brush.

#include "core/pictures/selective_brush.h"
#include "core/pictures/stencil_search.h"
#include "support/keep_fastest.h"
#include "support/main_window_stand_in.h"
#include "support/plain_stencils.h"
#include "support/report.h"
#include "support/test_pictures.h"
#include "support/thread_count.h"
#include "ui/theme.h"
#include "views/geometry/geometry_view.h"

#include <QApplication>
#include <QMouseEvent>
#include <QThread>
#include <random>

namespace {

// Runs the work at least once for any count above zero; with none the result stays at 1e9.
template <typename Work> double fastestOf(int rounds, const Work& work)
{
    double least = 1e9;
    for (int i = 0; i < rounds; ++i)
        keepFastest(least, work);
    return least;
}

// Checks speed and quality together, as a quick search is worth nothing if it picks a poor source.
// Even ground is there beside the photo because many places in it are almost equally good.
void searches()
{
    constexpr int width = 1224, height = 816;
    Picture even = uniformPicture(width, height, 0, 0, 0);
    // Not seeded, so the generator starts from its standard state and the noise is the same in
    // each run. With a mean of 30000 and a deviation of 500, the values stay far from both ends of
    // 16 bits.
    std::mt19937 random;
    std::normal_distribution<float> noise(30000, 500);
    std::ranges::generate(even.pixels, [&] { return uint16_t(noise(random)); });

    for (const auto& [name, picture] : {std::pair("photo", testPhoto(width, height)), {"even ground", even}})
        for (const float radius : {0.009f, 0.025f, 0.05f}) {
            const SStencilList stencils = {{.radius = radius, .dstx = 0.41, .dsty = 0.73}};
            // The search is given a pointer to the pixels, so the picture must stay alive and in
            // place while it is used; the loop variable sees to that.
            const StencilSearch search(width, height, picture.pixels.data());
            float x, y;
            const QRect everywhere(0, 0, width, height);
            PlainMatch best;
            const double plain = fastestOf(2, [&] { best = plainBestMatch(picture, stencils, 0, everywhere); });
            const auto with = [&](int threads) {
                // Holds until the lambda returns, so the count covers the four searches and
                // nothing after them.
                const WithThreads count(threads);
                return fastestOf(4, [&] { search.findBestMatch(stencils, 0, &x, &y); });
            };
            const double one = with(1), all = with(QThread::idealThreadCount());
            // x and y are fractions of the picture, left by the last search, the one with all
            // threads. An x of 0.5 gives column 612 of 1224. A rectangle of one pixel leaves the
            // plain search just this place to rate.
            const QRect found(int(x * width), int(y * height), 1, 1);
            // Both errors come from the same plain calculation, so they can be compared. If the
            // best place has an error of 200, one of up to 300 still passes.
            const bool isGood = plainBestMatch<true>(picture, stencils, 0, found).error <=
                                1.5 * plainBestMatch<true>(picture, stencils, 0, everywhere).error;
            report("search, %-11s radius %.3f: plain %7.1f ms; one thread %.3f of it (aim 0.2), all %.3f%s\n", name,
                   radius, plain, one / plain, all / plain, isGood ? "" : "  A POOR SOURCE");
        }
}

// Compares moves that change little with a full render of the shapes.
void idleMove()
{
    // Lends the view a finished picture. The pointer it returns leads into its own member, so it
    // is declared before the view and outlives it.
    struct : MainWindowStandIn
    {
        const Picture result = testPhoto(1920, 1280);
        const quint16* getResultImage(int* width, int* height) override
        {
            *width = result.width;
            *height = result.height;
            return result.pixels.data();
        }
    } program;
    GeometrySet shapes;
    shapes.add(CGeometry::Additive);
    shapes.add(CGeometry::Subtractive);
    CGeometryLabel view(shapes, nullptr);
    view.setFixedSize(1344, 756);
    view.setPictureSize({1920, 1280});
    view.show();
    const auto refresh = [&] { view.showState(true, CGeometryLabel::ShowAll, 0.5f); };
    // The view asks for a new state by this signal. Answering it makes a mouse move cost what it
    // would in the program, including a render if the move calls for one.
    QObject::connect(&view, &CGeometryLabel::SigUpdate, refresh);

    // pictureChanged() comes first, so that refresh() can't make do with an earlier render; the
    // events after it bring the painting into the time.
    const double render = fastestOf(10, [&] {
        view.pictureChanged();
        refresh();
        QCoreApplication::processEvents();
    });
    // Swaps its own copies of the two points before each event, so the pointer is somewhere else
    // each time. The first event goes to the second point.
    const auto movesBetween = [&](QPointF a, QPointF b) {
        return fastestOf(50, [&] {
            std::swap(a, b);
            QMouseEvent event(QEvent::MouseMove, a, a, Qt::NoButton, Qt::NoButton, Qt::NoModifier);
            QCoreApplication::sendEvent(&view, &event);
            QCoreApplication::processEvents();
        });
    };
    report("shapes: a render %.2f ms; an idle move %.3f of it (aim 0.2), one onto a marker %.3f\n", render,
           movesBetween({200, 100}, {210, 105}) / render, movesBetween({200, 100}, view.rect().center()) / render);
}

// A dab should cost by the size of the brush, not of the picture, so the same dab is made in a
// small and a large one.
void dabs()
{
    const Picture small = testPhoto(1732, 1155);
    Picture large = uniformPicture(6000, 4000, 0, 0, 0); // the same, with more around it
    // Copies row by row into the upper left corner: 1732 * 3 = 5196 values a row, with 6000 * 3 =
    // 18000 from one row of the large picture to the next. So the dab at 860, 570 finds the same
    // pixels around it in both.
    for (ptrdiff_t y = 0; y < small.height; ++y)
        std::copy_n(&small.pixels[size_t(y * small.width * 3)], small.width * 3, &large.pixels[size_t(y * 18000)]);
    // Large enough for the bigger picture; the small one uses just the front part.
    std::vector<uint16_t> mask(6000 * 4000);
    SelectiveBrush brush;
    for (const int mode : {SelectiveBrush::Rays, SelectiveBrush::Flood}) {
        double least[] = {1e9, 1e9};
        for (int round = 0; round < 20; ++round) {
            // Even rounds take the small picture and odd ones the large, ten each, and the same
            // remainder picks the place for the time.
            const Picture& picture = round % 2 ? large : small;
            keepFastest(least[round % 2], [&] {
                brush.calcStroke(mode, 860, 570, picture.width, picture.height, picture.pixels.data(),
                                 {0.5f, 1, 0.1f, 0.5f});
                brush.addStroke(860, 570, picture.width, picture.height, mask.data());
            });
        }
        report("dab, mode %d: %.1f ms at 2 megapixels; at 24 %.2f times that (aim 1.5)\n", mode, least[0],
               least[1] / least[0]);
    }
}

} // namespace

int main(int argc, char** argv)
{
    qputenv("QT_QPA_PLATFORM", "offscreen");
    QApplication application(argc, argv);
    Theme::instance().prepareApplication();
    // Holds to the end of main(); searches() sets counts of its own for a while.
    const WithThreads all(QThread::idealThreadCount());
    searches();
    idleMove();
    dabs();
}
