/*
 * Lets the user edit the shapes of one operator in a window of their own and sends them back to
 * the picker that asked. The dock's signal starts it, the picker supplies the first values, and a
 * commit goes straight into the picker, which then announces its new value. The preview's mode and
 * view are noted beforehand and put back at the end.
 */
#include "mainwindow/editing/geometry_editing.h"

#include "mainwindow/calculation/calculation.h"
#include "mainwindow/main_window.h"
#include "mainwindow/viewing/picture_display.h"
#include "postprocessing/dock/post_processing_dock.h"
#include "postprocessing/pickers/position_picker.h"
#include "ui/program_state.h"
#include "views/geometry/geometry_painter.h"
#include "views/preview/image_preview.h"

GeometryEditing::GeometryEditing(HDRMainWindow& window) : QObject(&window), m_Window(window)
{
    connect(window.m_pPostProcessing, &HDRPostProcessingDockWidget::editGeometries, this, &GeometryEditing::edit);
}

void GeometryEditing::edit(HDRPositionPicker* picker, const QString& title)
{
    Calculation& calculation = *m_Window.m_pCalculation;
    if (!m_pPainter) {
        m_pPainter = new CGeometryPainter(&m_Window);
        connect(m_Window.m_pDisplay, &PictureDisplay::shownPictureChanged, m_pPainter,
                &CGeometryPainter::updateIfVisible);
    }
    const bool wasPreviewSize = getProgramState()->m_bPreviewMode;
    const HDRImagePreview::View view = m_Window.m_pPreview->view();
    calculation.setPreviewMode(true); // every commit runs the chain

    // The painter is used again for other pickers, so this link is cut after the editing.
    // Otherwise later commits would reach this picker as well.
    const auto commits =
        connect(m_pPainter, &CGeometryPainter::committed, picker, [=](const GeometryValues& values) {
            picker->setValues(values.data());
            picker->notifyValueUpdated();
        });
    GeometryValues values;
    picker->getValues(values.data());
    m_pPainter->editGeometries(values, title);
    disconnect(commits);

    calculation.setPreviewMode(wasPreviewSize);
    m_Window.m_pPreview->setView(view);
}
