// A picture in full size is calculated once for each state of the document: saving it again, in another format too,
// takes as long as writing the file.

#include "mainwindow/document/documents.h"
#include "mainwindow/input/photo_import.h"
#include "mainwindow/main_window.h"
#include "mainwindow/output/result_saving.h"
#include "model/files/image_writer.h"
#include "model/series/import_options.h"
#include "support/focus_slices.h"
#include "support/keep_fastest.h"
#include "support/report.h"
#include "support/series_of_pictures.h"
#include "support/temporary_home.h"

#include <QApplication>

// Loads three photos into the main window, saves their result once and then twenty times more, and
// compares these later saves with writing the same pixels directly. The first save includes the
// calculation in full size; finishedPicture is asked for after it and gives the pixels for the
// bare writing. Path and format stay the same throughout, so again / writing shows only what
// saving adds to the writing.
int main(int argc, char** argv)
{
    qputenv("QT_QPA_PLATFORM", "offscreen");
    const TemporaryHome home;
    QApplication application(argc, argv);
    HDRMainWindow window;
    window.show();
    importOptions().showAgain = false;
    importOptions().align = false;

    const PictureFormat& tiff = pictureFormats()[2];
    const FocusSlices slices = focusSlices(3, 3000, 2000);
    QStringList photos;
    for (const Picture& photo : slices.photos) {
        // The number is the count of the photos already in the list: photo_0.tiff, photo_1.tiff
        // and so on.
        photos << home.path() + QString("/photo_%1.tiff").arg(photos.size());
        writePicture(photos.last(), tiff, toBitmap(photo));
    }
    window.m_pPhotoImport->loadPhotos(photos);

    const QString file = home.path() + "/result.tiff";
    double first = 1e9, again = 1e9, writing = 1e9;
    // Measured once only: a repetition would find the finished picture, and the smallest time
    // would hide the calculation.
    keepFastest(first, [&] { window.m_pResultSaving->savePicture(file, tiff); });
    const PictureView picture = window.m_pResultSaving->finishedPicture();
    for (int i = 0; i < 20; ++i) {
        keepFastest(again, [&] { window.m_pResultSaving->savePicture(file, tiff); });
        keepFastest(writing, [&] {
            writePicture(file, tiff, bitmapOfPicture(tiff, picture.width, picture.height, picture.pixels), {},
                         originOf(*g_pExposureSeries));
        });
    }
    report("first save %.0f ms, again %.0f ms, writing alone %.0f ms: %.2f times (at most 1.1)\n", first, again,
           writing, again / writing);
    window.m_pDocuments->setModified(false);
}
