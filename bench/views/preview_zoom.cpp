// Moving and zooming the picture of the main preview in full size, against drawing each view from all of its
// pixels.

#include "support/keep_fastest.h"
#include "support/report.h"
#include "ui/theme.h"
#include "views/preview/image_preview.h"

#include <QApplication>
#include <QLabel>
#include <QMainWindow>
#include <QPainter>
#include <QToolBar>

// For each zoom three times are taken: the first painting of a new picture, the second of the same
// view, and a plain drawing from all pixels that serves as the measure for both.
int main(int argc, char** argv)
{
    qputenv("QT_QPA_PLATFORM", "offscreen");
    QApplication application(argc, argv);
    Theme::instance().prepareApplication();

    QPixmap picture(6000, 4000);
    picture.fill(Qt::gray);
    QMainWindow window;
    // Made with new and never deleted here, since setCentralWidget() hands it to the main window.
    auto& preview = *new HDRImagePreview(&window, window.addToolBar("image"), window.addToolBar("paint"));
    window.setCentralWidget(&preview);
    window.resize(1900, 1300);
    window.show();
    QApplication::processEvents();
    preview.setPixmap(picture);

    for (const int percent : {10, 24, 45, 100}) {
        double first = 1e9, again = 1e9, plain = 1e9;
        for (int round = 0; round < 20; ++round) {
            preview.setPixmap(picture); // forgets the smaller copies
            preview.setView({percent, false, {0.5, 0.5}});
            // repaint() paints before it returns, whereas update() would just queue the work. The
            // order of the two calls matters: the first finds no smaller copies, the second can
            // use what the first has left.
            keepFastest(first, [&] { preview.label()->repaint(); });
            keepFastest(again, [&] { preview.label()->repaint(); });
            // No larger than what the frame can show, so the plain drawing fills as many pixels as
            // the preview has to. The target rectangle below keeps the label's full size, and the
            // painter clips what lies outside.
            QPixmap view(preview.label()->size().boundedTo(preview.frameSize()));
            keepFastest(plain, [&] {
                QPainter painter(&view);
                painter.setRenderHint(QPainter::SmoothPixmapTransform);
                painter.setCompositionMode(QPainter::CompositionMode_Source);
                painter.drawPixmap(QRect({}, preview.label()->size()), picture);
            });
        }
        report("%3d %%: from all pixels %5.1f ms; a view %.2f of it (aim 1), the first of a picture %.1f\n",
               percent, plain, again / plain, first / plain);
    }
}
