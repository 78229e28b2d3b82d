// The RAW window must not be slower than the development in it: what a move of the mouse costs against a new
// picture, and how the wait after a slider grows with the number of photos.

#include "raw/adjust_window.h"
#include "core/start_up.h"

#include "core/settings.h"
#include "raw/image_view.h"
#include "support/keep_fastest.h"
#include "support/report.h"
#include "support/series_of_pictures.h"
#include "support/temporary_home.h"
#include "support/test_pictures.h"
#include "support/window_check.h"
#include "ui/kit/kit_slider.h"

#include <QApplication>
#include <QMouseEvent>

namespace {

// The series is declared before the window that is prepared with it, so it is destroyed after the
// window.
struct OpenSeries
{
    CExposureSeries series;
    CRawModule window{nullptr};

    OpenSeries(const Picture& picture, int photos)
    {
        for (int i = 0; i < photos; ++i)
            addPictures(series, {picture});
        window.setStyleSheet(Theme::instance().styleSheet());
        window.prepare(series);
        window.setFixedSize(1632, 918);
        window.show();
        settle();
    }
    // Runs the event loop until the development is done. WaitForMoreEvents sleeps until something
    // arrives instead of spinning, so the end of a calculation has to come with an event.
    void settle()
    {
        while (window.isCalculating())
            QCoreApplication::processEvents(QEventLoop::WaitForMoreEvents);
    }
    // Returns after the development, not after the slider's own change, so the time taken around
    // this call holds the whole wait. The slider is found by its object name, which has to stay
    // the same as in the window.
    void moveSlider(int value)
    {
        window.findChild<GUI::CSlider*>("eEXPOSE_GAMMA")->setValue(value, false);
        settle();
    }
};

// The button is passed both as the one that changed and as the one held down. The height is fixed
// at 400, so just x tells one position from another.
void send(QWidget& widget, QEvent::Type type, int x, Qt::MouseButton button)
{
    QMouseEvent event(type, QPointF(x, 400), widget.mapToGlobal(QPointF(x, 400)), button, button, {});
    QApplication::sendEvent(&widget, &event);
    QCoreApplication::processEvents(); // and what it has asked to be painted
}

} // namespace

int main(int argc, char** argv)
{
    // Has to come before the QApplication, whose constructor picks the platform; the window then
    // needs no screen.
    qputenv("QT_QPA_PLATFORM", "offscreen");
    QApplication application(argc, argv);
    MP_UI_Init("", 2);
    MP_UI_SetPreviewSize(1);
    const TemporaryHome home;
    const TranslatedProgram german;
    const Picture picture = testPhoto(1200, 800);
    OpenSeries few(picture, 10), many(picture, 100);

    double ofFew = 1e9, ofMany = 1e9;
    // Each run sets a value the slider didn't have in the run before, from 1 to 15, so there is
    // something to develop. The short and the long series take turns, so a slower spell of the
    // machine hits both.
    for (int run = 1; run <= 15; ++run) {
        keepFastest(ofFew, [&] { few.moveSlider(run); });
        keepFastest(ofMany, [&] { many.moveSlider(run); });
    }

    auto& image = *few.window.findChild<CRawModuleImage*>();
    const auto newPicture = [&] { // the right button brings one without a development
        double least = 1e9;
        for (int run = 0; run < 15; ++run) {
            keepFastest(least, [&] { send(image, QEvent::MouseButtonPress, 300, Qt::RightButton); });
            // Outside the measurement: the release just ends the state the press began, so that
            // the next press starts from the same one.
            send(image, QEvent::MouseButtonRelease, 300, Qt::RightButton);
        }
        return least;
    };
    double move = 1e9;
    // One pixel further each time, from 300 to 314, with no button held: the pointer really moves,
    // but nothing is dragged.
    for (int run = 0; run < 15; ++run)
        keepFastest(move, [&] { send(image, QEvent::MouseMove, 300 + run, Qt::NoButton); });
    const double fitted = newPicture();
    // The idle moves and the first newPicture() come before this, as the zoom stays for the rest
    // of the program.
    image.setZoom(image.maxZoom());
    const double zoomed = newPicture();

    report("slider, 10 photos    %7.2f ms\n", ofFew);
    report("slider, 100 photos   %7.2f ms, %.2f times as long (aim: at most 1.5)\n", ofMany, ofMany / ofFew);
    report("new picture          %7.2f ms\n", fitted);
    report("at the largest zoom  %7.2f ms, %.2f times as long\n", zoomed, zoomed / fitted);
    report("idle move            %7.3f ms, %.3f of a new picture (aim: at most 0.1)\n", move, move / fitted);
}
