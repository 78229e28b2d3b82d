// What the program waits for when it builds its docks: many sliders, against their bare child widgets.

#include "ui/kit/parameter_slider.h"

#include "ui/theme.h"
#include <benchmark/benchmark.h>
#include <memory>
#include <QApplication>
#include <QLabel>
#include <QVBoxLayout>

namespace {

// Seven widgets for each call: the holder, four labels, a spin box and a slider. A panel of a
// thousand has 7000 of them, the least that the finished sliders are compared with.
void bareChildren(QWidget* parent)
{
    auto* slider = new QWidget(parent);
    for (int i = 0; i < 4; ++i)
        new QLabel("Radius", slider);
    new QSpinBox(slider);
    new QSlider(Qt::Horizontal, slider);
}

void slider(QWidget* parent)
{
    new HDRSlider(parent, "Radius", "fein", "grob", "px", 0, 100, 5, 1, false, " ", false);
}

// The function to measure is a template argument, so both benchmarks share this loop. What it
// makes belongs to the panel and goes with it.
template <auto make> void thousand(benchmark::State& state)
{
    QWidget window;
    window.setStyleSheet(Theme::instance().styleSheet());
    for (auto _ : state) {
        auto panel = std::make_unique<QWidget>(&window);
        for (int i = 0; i < 1000; ++i)
            make(panel.get());
        // The panel is never shown, and Qt applies a style sheet to a widget when it is polished,
        // normally just before showing. Without this call that cost would be missing.
        for (QWidget* child : panel->findChildren<QWidget*>())
            child->ensurePolished();
        // Posted events and the deletion of the panel stay out of the time, and nothing is left
        // over for the next round.
        state.PauseTiming();
        QCoreApplication::sendPostedEvents();
        panel.reset();
        state.ResumeTiming();
    }
}

} // namespace

BENCHMARK(thousand<bareChildren>)->Name("bare children")->Unit(benchmark::kMillisecond);
BENCHMARK(thousand<slider>)->Name("sliders")->Unit(benchmark::kMillisecond);

int main(int argc, char** argv)
{
    qputenv("QT_QPA_PLATFORM", "offscreen");
    QApplication application(argc, argv);
    Theme::instance().prepareApplication();
    benchmark::Initialize(&argc, argv);
    benchmark::RunSpecifiedBenchmarks();
}
