// What the user waits for in the preview and in the list of photos: the list opens with a short series as fast as
// with few controls, and a long brush stroke is as smooth as a short one.

#include "model/series/exposure_series.h"
#include "ui/theme.h"
#include "views/photos/exposure_dock.h"
#include "views/preview/image_preview.h"

#include <benchmark/benchmark.h>
#include <QApplication>
#include <QLabel>
#include <QMouseEvent>
#include <QToolBar>

namespace {

// The argument is the number of photos. The series holds newly made exposures and lives through
// all rounds, while the dock is built anew in each one.
void openDock(benchmark::State& state)
{
    CExposureSeries series;
    for (int i = 0; i < state.range(0); ++i)
        series.m_Exposures.push_back(std::make_unique<CExposure>());
    QWidget window;
    window.setStyleSheet(Theme::instance().styleSheet());
    window.show();
    for (auto _ : state) {
        auto dock = std::make_unique<HDRExposureDockWidget>("Bildsequenz", &window);
        dock->setSeries(&series, false);
        dock->show();
        // Showing the dock leaves work in the event queue, such as layout requests. It is
        // delivered while the clock still runs, since the user waits for it too.
        QCoreApplication::sendPostedEvents();
        state.PauseTiming();
        // Deleted by hand while the clock stands; at the end of the scope the deletion would count
        // as part of opening.
        dock.reset();
        state.ResumeTiming();
    }
}

// The argument is the length of the stroke before the clock starts: one press and the rest moves.
// With 10, the timed moves are added to a stroke of 10 points, with 1000 to one of 1000.
void moveInStroke(benchmark::State& state)
{
    CExposureSeries series(CExposureSeries::Document);
    series.m_iWidth = 6000;
    series.m_iHeight = 4000;
    QToolBar imageBar, paintBar;
    HDRImagePreview preview(nullptr, &imageBar, &paintBar);
    preview.resize(1500, 1000);
    preview.show();
    QCoreApplication::processEvents(); // it is painted from now on
    QPixmap picture(1500, 1000);
    picture.fill(Qt::gray);
    preview.setPixmap(picture);
    preview.setBrushCursor(true, {}, 4, 1, 255, 0, 0);

    int moves = 0;
    const auto send = [&](QEvent::Type type) {
        // Steps 7 to the right and 11 down, and wraps round inside the 1500 by 1000 preview: x
        // stays within 100 to 1299, y within 100 to 899. Move 200 lies at 100 + 1400 % 1200 = 300
        // and 100 + 2200 % 800 = 700.
        const QPointF place(100 + moves * 7 % 1200, 100 + moves * 11 % 800);
        // Qt wants the button that changed and those held afterwards. A move changes none but
        // holds the left one; a release changes the left one and holds none.
        QMouseEvent event(type, place, place, type == QEvent::MouseMove ? Qt::NoButton : Qt::LeftButton,
                          type == QEvent::MouseButtonRelease ? Qt::NoButton : Qt::LeftButton, Qt::NoModifier);
        QCoreApplication::sendEvent(preview.label(), &event);
        ++moves;
    };
    send(QEvent::MouseButtonPress);
    for (int i = 1; i < state.range(0); ++i)
        send(QEvent::MouseMove);
    for (auto _ : state)
        send(QEvent::MouseMove);
    send(QEvent::MouseButtonRelease);
}

} // namespace

BENCHMARK(openDock)->Name("list of photos")->Arg(3)->Arg(500)->Unit(benchmark::kMillisecond);
// The number of iterations is fixed because each one makes the stroke longer. Left to itself, the
// library would repeat a quick move thousands of times, and the stroke of 10 would become a long
// one. With 50 it ends below 60 points.
BENCHMARK(moveInStroke)
    ->Name("move in a stroke")
    ->Arg(10)
    ->Arg(1000)
    ->Iterations(50)
    ->Unit(benchmark::kMillisecond);

int main(int argc, char** argv)
{
    qputenv("QT_QPA_PLATFORM", "offscreen");
    QApplication application(argc, argv);
    Theme::instance().prepareApplication();
    benchmark::Initialize(&argc, argv);
    benchmark::RunSpecifiedBenchmarks();
}
