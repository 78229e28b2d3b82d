// Compare view, histogram and camera data read only what they show: they don't slow an edit of a large picture.

#include "mainwindow/document/documents.h"
#include "mainwindow/input/photo_import.h"
#include "mainwindow/main_window.h"
#include "model/files/image_writer.h"
#include "model/series/import_options.h"
#include "postprocessing/chain/operator_catalogue.h"
#include "postprocessing/dock/post_processing_dock.h"
#include "postprocessing/presets/preset_tile.h"
#include "postprocessing/presets/presets_dock.h"
#include "support/keep_fastest.h"
#include "support/report.h"
#include "support/series_of_pictures.h"
#include "support/temporary_home.h"
#include "support/test_pictures.h"

#include <QAction>
#include <QApplication>

// Times one edit of a 6000 x 4000 photo in a real main window, with three docks closed and with
// them open, and reports the ratio. The edit marks the chain of the selected preset as changed and
// emits the dock's update signal; toggleDocks flips the three docks after each measurement. Closed
// and open edits thus alternate, so that other load on the machine meets both alike, and each
// figure keeps its smallest value over ten rounds.
int main(int argc, char** argv)
{
    // Qt reads this variable when the application object is built, so it has to be set before
    // that.
    qputenv("QT_QPA_PLATFORM", "offscreen");
    const TemporaryHome home;
    QApplication application(argc, argv);
    HDRMainWindow window;
    window.show();
    importOptions().showAgain = false;
    importOptions().align = false;

    const QString photo = home.path() + "/photo.jpg";
    writePicture(photo, pictureFormats()[1],
                 bitmapOfPicture(pictureFormats()[1], 6000, 4000, testPhoto(6000, 4000).pixels.data()));
    window.m_pPhotoImport->loadPhotos({photo});
    window.setPreviewMode(false);
    const PresetPreviewPause pause;

    CPostProcessing& chain = *window.m_pPresets->getSelectedPreset()->m_pPostProcessing;
    // A single operator keeps the edit itself short, so that extra work of the docks shows clearly
    // in the ratio.
    chain.m_vOperators = {OperatorCatalogue::instance().defaultEntry("MP_calcPixelNegative")};
    const auto edit = [&] {
        chain.m_bDirty = true;
        emit window.m_pPostProcessing->updateCurrentPostProcessing();
        // Runs what the signal has queued, so that posted calls and repaints fall into the
        // measured time.
        QCoreApplication::processEvents();
    };
    const auto toggleDocks = [&] {
        for (const QString name : {"exif", "histogram", "compare"}) {
            window.findChild<QDockWidget*>(name + "_window")->setFloating(true); // as tabs, only one would be seen
            window.findChild<QAction*>(name)->trigger();
        }
        QCoreApplication::processEvents();
    };
    double closed = 1e9, open = 1e9;
    // Two toggles a round: the first edit meets the docks as they were at the start, the second
    // one flipped.
    for (int i = 0; i < 10; ++i)
        for (double* const least : {&closed, &open}) {
            keepFastest(*least, edit);
            toggleDocks();
        }
    int width, height;
    window.getResultImage(&width, &height);
    report("an edit at %d x %d: %.0f ms, with three docks open %.0f ms: %.2f times (at most 1.1)\n", width, height,
           closed, open, open / closed);
    window.m_pDocuments->setModified(false);
}
