/*
 * Draws a cut-out of the picture around a centre, given in shares of width and height, into a
 * small fixed-size view. updateRadar takes in the pointer's place and asks m_Drawing for a redraw,
 * which ends in draw(). The lock decides whether the centre follows the pointer. While the view is
 * hidden nothing is drawn, and the event filter asks for a new drawing once it is shown.
 */
#include "postprocessing/assistants/magnifier.h"

#include "core/drawing/radar.h"
#include "core/params.h"
#include "postprocessing/assistants/group_controls.h"
#include "postprocessing/dock/project_values.h"
#include "ui/kit/collapsible.h"
#include "ui/kit/rendered_label.h"
#include "ui/main_window_interface.h"

#include <algorithm>
#include <QEvent>

static constexpr int viewWidth = 230, viewHeight = 172;

Magnifier::Magnifier()
    : DockGroup(Always), m_pSection(new HDRCollapsible(this)), m_pView(new GUI::CRenderedLabel(this))
{
    m_pSection->setTitle(tr("Lupe"));
    m_pSection->setMaximumWidth(widest);
    column()->addWidget(m_pSection);
    m_pView->setObjectName("magnifierView");
    m_pView->setFixedSize(viewWidth, viewHeight);
    m_pView->installEventFilter(this);
    m_pSection->addWidget(m_pView);
    setRadarToolTip({});
    resetRadar();
    drawEmptyRadar();
}

void Magnifier::setRadarToolTip(const QString& lockKey)
{
    m_pSection->setToolTip(::toolTip(tr("tooltip Radar groupBox").replace("CODE_KEY", lockKey)));
}

void Magnifier::updateRadar(float x, float y)
{
    // A negative place leaves the centre alone, and one beyond the edge is cut: 1.2, 0.4 becomes
    // 1, 0.4.
    if (!m_bLocked && x >= 0 && y >= 0)
        m_Centre = {std::min(x, 1.f), std::min(y, 1.f)};
    // Stored even while locked, so that toggleLock can move the centre here on unlocking.
    m_Pointer = {x, y};
    m_Drawing.request();
}

void Magnifier::toggleLock()
{
    m_bLocked = !m_bLocked;
    updateRadar(float(m_Pointer.x()), float(m_Pointer.y()));
}

bool Magnifier::eventFilter(QObject*, QEvent* event)
{
    if (event->type() == QEvent::Show)
        m_Drawing.request();
    // False lets the view handle the event itself; true would swallow it.
    return false;
}

void Magnifier::draw()
{
    if (!m_pView->isVisible() || !g_pMainWindow)
        return;
    QSize size, finishedSize;
    const quint16* const stack = g_pMainWindow->getStackImage(&size.rwidth(), &size.rheight());
    const quint16* const finished =
        g_pMainWindow->getPostProcessedImage(&finishedSize.rwidth(), &finishedSize.rheight());
    // One size is passed on for both pictures, so they must agree in it. Otherwise the view keeps
    // what it showed before.
    if (!stack || !finished || size != finishedSize)
        return;
    m_pView->renderPixmap(m_pView->size(), [&](uint32_t* pixels) {
        return MP_UI_renderSplitThumbnail(pixels, viewWidth, viewHeight, viewWidth, float(m_Centre.x()),
                                          float(m_Centre.y()), size.width(), size.height(), stack, finished,
                                          RadarShowsAfter, m_bLocked) == MP_SUCCESS;
    });
}

void Magnifier::drawEmptyRadar()
{
    m_pView->renderPixmap(m_pView->size(), [](uint32_t* pixels) {
        return MP_UI_fillThumbnailBackground(pixels, viewWidth, viewHeight, viewWidth) == MP_SUCCESS;
    });
}

void Magnifier::resetRadar()
{
    m_bLocked = false;
    m_Centre = m_Pointer = {0.5, 0.5};
}

void Magnifier::resetDocument()
{
    resetRadar();
    drawEmptyRadar();
}

void Magnifier::save(QSettings& project) const
{
    saveFolding(project);
    store(project, "RadarActualX", m_Centre.x());
    store(project, "RadarActualY", m_Centre.y());
    store(project, "RadarLastX", m_Pointer.x());
    store(project, "RadarLastY", m_Pointer.y());
    store(project, "RadarLocked", m_bLocked);
}

void Magnifier::saveFolding(QSettings& file) const
{
    store(file, "Radar", m_pSection->isExpanded());
}

void Magnifier::loadFolding(const QSettings& file)
{
    if (const auto isExpanded = storedSwitch(file, "Radar"))
        m_pSection->setExpanded(*isExpanded);
}
