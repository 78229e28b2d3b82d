/*
 * Lays the histogram over the preview and brings the picture back when the user turns to something
 * else. While the graph is on, m_Covered holds the picture, its border colour and its view; an
 * empty m_Covered means that it is off. toggle only puts the picture aside, and the caller then
 * has to deliver the graph through show.
 */
#include "mainwindow/viewing/large_histogram.h"

#include "mainwindow/actions.h"
#include "mainwindow/main_window.h"
#include "mainwindow/viewing/picture_display.h"
#include "model/photo/exposure_pictures.h"
#include "ui/kit/input_capture.h"

#include <QAction>
#include <QEvent>
#include <QLabel>
#include <utility>

LargeHistogram::LargeHistogram(HDRMainWindow& window) : m_Window(window)
{
    const WindowActions& actions = *window.m_pActions;
    for (QAction* const action : {actions.showStack, actions.showFinish})
        connect(action, &QAction::triggered, this, &LargeHistogram::uncoverPicture);
    // toggled also comes when code changes the check mark, for instance when the histogram's dock
    // is closed.
    for (QAction* const action : {actions.histogram, actions.editWeightMaps})
        connect(action, &QAction::toggled, this, &LargeHistogram::uncoverPicture);
    connect(&CGlobalState::instance(), &CGlobalState::started, this, &LargeHistogram::uncoverPicture); // picking
    m_Window.m_pPreview->label()->installEventFilter(this);
}

void LargeHistogram::toggle()
{
    if (isOn())
        uncoverPicture();
    else if (!m_Window.m_pPreview->label()->pixmap().isNull())
        coverPicture();
}

void LargeHistogram::show(const QPixmap& graph)
{
    if (graph.isNull())
        return;
    m_Window.m_pPreview->setPixmap(graph);
    m_Window.m_pPreview->refitIfChanged(true);
}

void LargeHistogram::pictureChanged()
{
    if (!m_Covered)
        return;
    // The new picture replaces the kept one, but the view stays the one from before the graph.
    m_Covered->pixmap = m_Window.m_pPreview->label()->pixmap();
    m_Covered->border = pictureBorderColour();
    if (m_Window.m_pDisplay->showsPhoto()) // the user has clicked on it
        uncoverPicture();
}

void LargeHistogram::coverPicture()
{
    const HDRImagePreview& preview = *m_Window.m_pPreview;
    m_Covered = {preview.label()->pixmap(), pictureBorderColour(), preview.view()};
}

void LargeHistogram::uncoverPicture()
{
    if (!m_Covered)
        return;
    HDRImagePreview& preview = *m_Window.m_pPreview;
    // Emptied before the preview changes, so a call that comes back in here ends at the check
    // above.
    CoveredPicture covered = *std::exchange(m_Covered, std::nullopt);
    setPictureBorderColour(covered.border);
    preview.setPixmap(covered.pixmap);
    // Smoothing may have been switched over the graph, and that choice stays.
    covered.view.isSmooth = preview.view().isSmooth;
    preview.setView(covered.view);
}

// The brush brings the picture back as soon as it comes over the graph.
bool LargeHistogram::eventFilter(QObject*, QEvent* event)
{
    const bool isPress = event->type() == QEvent::MouseButtonPress || event->type() == QEvent::MouseButtonDblClick;
    if (!(isPress || event->type() == QEvent::MouseMove) || !m_Covered ||
        !m_Window.m_pActions->editWeightMaps->isChecked())
        return false;
    // This one event is swallowed. The next ones pass, because nothing is covered any more.
    uncoverPicture();
    return true;
}
