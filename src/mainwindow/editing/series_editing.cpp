/*
 * Carries out what the user does in the photo list and with the preview's turn buttons. Edits of a
 * photo's values go through change, which enters the photo dock, sets up the progress and lets
 * Calculation run the edit. Removing, moving and turning act on the series directly and then tell
 * Calculation what is new. The handlers of the list need an open series, while turn also copes
 * with none.
 */
#include "mainwindow/editing/series_editing.h"

#include "core/params.h"
#include "mainwindow/calculation/calculation.h"
#include "mainwindow/editing/series_cropping.h"
#include "mainwindow/main_window.h"
#include "mainwindow/viewing/picture_display.h"
#include "model/series/exposure_series.h"
#include "views/photos/exposure_dock.h"
#include "views/preview/image_preview.h"

#include <QLabel>

SeriesEditing::SeriesEditing(HDRMainWindow& window) : QObject(&window), m_Window(window)
{
    HDRExposureDockWidget* const list = window.m_pExposures;
    using List = HDRExposureDockWidget;
    window.onUser(list, &List::activateExposure,
                  [this](CExposure* photo, bool on) { change([=] { photo->m_bActive = on; }); });
    window.onUser(list, &List::globalWeightChanged, [this, list](CExposure* photo, float weight) {
        // A weight set by hand takes the list's preset back to entry 0, before the new weight is
        // calculated.
        list->ResetPresetToIndex(0);
        change([=] { photo->m_fGlobalWeight = weight; });
    });
    window.onUser(list, &List::synExposureValueChanged,
                  [this](CExposure* photo, float value) { setExposureValue(photo, value); });
    window.onUser(list, &List::syntheticExposure, [this, list](CExposure* photo) {
        change([=] { g_pExposureSeries->createSyntheticExposure(photo, 0.5f, true, false); });
        list->setSeries(g_pExposureSeries, false); // another photo may be the master now
        m_Window.markActiveDock();                 // whose title counts the photos
    });
    window.onUser(list, &List::deleteExposure, [this](CExposure* photo) { remove(photo); });
    window.onUser(list, &List::exposureMoved, [this](int from, int to) { move(from, to); });
    window.onUser(list, &List::displayExposureColour,
                  [this](CExposure* photo) { display(photo, &CExposure::getPixmap); });
    window.onUser(list, &List::displayExposureWeightmap,
                  [this](CExposure* photo) { display(photo, &CExposure::getMapPixmap); });

    using Preview = HDRImagePreview;
    using Series = CExposureSeries;
    // Each row ties a button's signal to the operation of the series and to its use counter.
    // Member pointers let one loop connect them, and turn treats them alike.
    const struct
    {
        void (Preview::*clicked)();
        int (Series::*operation)();
        const char* counter;
    } turns[] = {{&Preview::mirrorClicked, &Series::Mirror, "m_iHMirrorClicked"},
                 {&Preview::flipClicked, &Series::Flip, "m_iVMirrorClicked"},
                 {&Preview::rotateLeftClicked, &Series::RotateLeft, "m_iRotateLeftClicked"},
                 {&Preview::rotateRightClicked, &Series::RotateRight, "m_iRotateRightClicked"}};
    // Operation and counter are captured by value, because the array is gone by the time a button
    // is clicked.
    for (const auto& [clicked, operation, counter] : turns)
        window.onUser(window.m_pPreview, clicked, [this, operation, counter] { turn(operation, counter); });
}

// Takes the edit as a function, so that Calculation can run it together with the calculation that
// it calls for. The edits therefore capture photo and value by copy.
void SeriesEditing::change(const std::function<void()>& edit)
{
    m_Window.enterDock(m_Window.m_pExposures);
    const CalculationScope scope(CalculationScope::stackPhases); // some changes take their time themselves
    m_Window.m_pCalculation->change(edit);
}

void SeriesEditing::setExposureValue(CExposure* photo, float value)
{
    // An unchanged value would cost a calculation of the stack for nothing.
    if (value == photo->m_fExposureValue)
        return;
    change([=] {
        CExposureSeries& series = *g_pExposureSeries;
        // A synthetic photo is made anew from the master with the new value, while a real one is
        // converted itself.
        if (photo->m_bSynthetic)
            photo->makeSynthetic(*series.m_pMaster, value);
        else
            photo->reExpose(value);
        // The synthetic photos derive from the master, so they would be outdated after a new value
        // there.
        if (photo->m_bMaster)
            series.updateSyntheticExposures();
    });
}

void SeriesEditing::remove(CExposure* photo)
{
    CExposureSeries& series = *g_pExposureSeries;
    HDRExposureDockWidget& list = *m_Window.m_pExposures;
    m_Window.enterDock(&list);
    // The master cannot be removed: the synthetic photos are made from it, and the steps below
    // fall back on it.
    if (photo == series.m_pMaster)
        return;
    list.resetFrames();
    // This makes WeightPainting look up its marked photos again, so it drops its pointer before
    // the photo is deleted.
    emit list.weightColorSelected();

    // The removal calculates and handles events: nobody may know the photo any more.
    list.releaseExposure(photo);
    m_Window.m_pDisplay->forgetPhoto(photo);
    // If the photo to go is the only active one, the master takes its place before the removal
    // calculates. With two active ones, the other simply remains.
    if (photo->m_bActive && series.getActiveCount() == 1)
        series.m_pMaster->m_bActive = true; // one always is
    const CalculationScope scope(CalculationScope::stackPhases);
    series.removeExposure(photo, false);
    m_Window.m_pCalculation->takeStack();
    m_Window.markActiveDock(); // whose title counts the photos
}

void SeriesEditing::move(int from, int to)
{
    m_Window.enterDock(m_Window.m_pExposures);
    g_pExposureSeries->swapExposures(from, to);
    m_Window.m_pCalculation->photosChanged(false);
}

void SeriesEditing::turn(int (CExposureSeries::*operation)(), const char* counter)
{
    if (!g_pExposureSeries)
        return;
    const CalculationScope scope(m_Window.m_pCalculation->phases());
    // The size must be read before the operation, since a quarter turn swaps it: 6000 x 4000
    // becomes 4000 x 6000. The crop windows and presets are then adjusted from the old size.
    const QSize before(g_pExposureSeries->m_iWidth, g_pExposureSeries->m_iHeight);
    if ((g_pExposureSeries->*operation)() != MP_SUCCESS)
        return m_Window.m_pDisplay->showPicture(); // all photos are as they were
    countUse(counter);
    m_Window.m_pCropping->photosReshaped(before);
    m_Window.m_pCalculation->photosChanged();
}

// A second click on the thumbnail leads back to the stack.
void SeriesEditing::display(CExposure* photo, Thumbnail picture)
{
    m_Window.enterDock(m_Window.m_pExposures);
    HDRImagePreview& preview = *m_Window.m_pPreview;
    // It counts as a second click only if the photo, the kind of picture and the pixmap in the
    // preview all agree. A click for the colours while the weight map of the same photo is shown
    // therefore leads to the colours, not to the stack.
    if (photo == m_Window.m_pDisplay->currentPhoto() && picture == m_Displayed &&
        preview.label()->pixmap().cacheKey() == m_iDisplayedKey)
        m_Window.m_pDisplay->showPicture();
    else {
        const QPixmap pixmap = (photo->*picture)(0, 0);
        m_Displayed = picture;
        // Copies of a pixmap share its key until one is altered, so the key can later tell whether
        // the label still holds this picture.
        m_iDisplayedKey = pixmap.cacheKey();
        m_Window.m_pDisplay->showPhoto(photo, pixmap);
    }
    m_Window.m_pExposures->setSeries(g_pExposureSeries, false);
}
