/*
 * Shows one HTML text in a browser that fills the dock, either to be read or centred to be looked
 * at. Changes of text, visibility and size lead to centerView() while the centred view is on.
 * Showing, docking and floating lead to applySizeRules(), which acts only while the size is
 * managed.
 */
#include "ui/windows/help_panel.h"

#include "ui/kit/help_browser.h"

#include <QMainWindow>
#include <QResizeEvent>
#include <QScrollArea>
#include <QScrollBar>
#include <QTextFrame>
#include <QVBoxLayout>

HDRInfoDockWidget::HDRInfoDockWidget(const QString& title, QWidget* parent, Qt::WindowFlags flags)
    : HDRDockWidget(title, parent, flags), m_pBrowser(new HelpBrowser(this))
{
    setAllowedAreas(Qt::AllDockWidgetAreas);
    setFeatures(DockWidgetClosable | DockWidgetMovable | DockWidgetFloatable);
    m_pScrollArea->setVerticalScrollBarPolicy(Qt::ScrollBarAlwaysOff); // the browser has its own
    m_pScrollArea->setAlignment(Qt::AlignHCenter);
    m_pLayout->setContentsMargins(0, 0, 0, 0);
    m_pLayout->addWidget(m_pBrowser, 0, Qt::AlignCenter);
    connect(this, &QDockWidget::dockLocationChanged, this, &HDRInfoDockWidget::applySizeRules);
    connect(this, &QDockWidget::topLevelChanged, this, &HDRInfoDockWidget::applySizeRules);
}

void HDRInfoDockWidget::setHelpText(const QString& html)
{
    // Kept apart because toHtml() gives back markup that Qt has written anew, not the string that
    // was set.
    m_HelpText = html;
    m_pBrowser->setHtml(html);
    // The new text has another height, so the old top margin no longer fits.
    if (m_bCenteredView)
        centerView();
}

QString HDRInfoDockWidget::infoHtml() const
{
    return m_pBrowser->toHtml();
}

void HDRInfoDockWidget::setCenteredView(bool on)
{
    m_bCenteredView = on;
    // A page like this is looked at: neither mouse nor keys select anything.
    m_pBrowser->setTextInteractionFlags(on ? Qt::LinksAccessibleByMouse : Qt::TextBrowserInteraction);
    m_pBrowser->setFocusPolicy(on ? Qt::NoFocus : Qt::StrongFocus);
}

void HDRInfoDockWidget::setManagedSize(bool on)
{
    m_bManagedSize = on;
    if (on)
        return applySizeRules();
    setMinimumSize(1, 1);
    setMaximumSize(QWIDGETSIZE_MAX, QWIDGETSIZE_MAX);
}

void HDRInfoDockWidget::applySizeRules()
{
    // While hidden nothing is set; showEvent() comes back here.
    if (!m_bManagedSize || !isVisible())
        return;
    constexpr int leastHeight = 200, any = QWIDGETSIZE_MAX;
    const auto* window = qobject_cast<QMainWindow*>(parentWidget());
    const Qt::DockWidgetArea area = window ? window->dockWidgetArea(this) : Qt::NoDockWidgetArea;
    // Asked before the area, so a floating panel can grow both ways whatever area the main window
    // tells.
    if (isFloating()) {
        setMinimumSize(dockColumnWidth, leastHeight);
        setMaximumSize(any, any);
    } else if (area == Qt::TopDockWidgetArea || area == Qt::BottomDockWidgetArea) {
        setMinimumSize(1, dockStripHeight);
        setMaximumSize(any, dockStripHeight);
    } else {
        setMinimumSize(dockColumnWidth, leastHeight);
        setMaximumSize(dockColumnWidth, any);
    }
}

// A short text stands in the middle, of a long one the middle is seen.
void HDRInfoDockWidget::centerView()
{
    QTextFrame* const page = m_pBrowser->document()->rootFrame();
    QTextFrameFormat format = page->frameFormat();
    const auto setSpaceAbove = [&](double space) {
        format.setTopMargin(space);
        page->setFrameFormat(format);
    };
    // The document's size includes this margin, so it must be zero before measuring. With a view
    // of 400 and a text of 100 the margin becomes 150; measured with that still in place, it would
    // shrink to 75. A text of 600 gives -100, which becomes 0.
    setSpaceAbove(0);
    setSpaceAbove(std::max(0.0, (m_pBrowser->viewport()->height() - m_pBrowser->document()->size().height()) / 2));
    for (QScrollBar* bar : {m_pBrowser->verticalScrollBar(), m_pBrowser->horizontalScrollBar()}) {
        bar->setValue(bar->maximum() / 2);
        bar->hide();
    }
}

void HDRInfoDockWidget::showEvent(QShowEvent* event)
{
    if (m_bCenteredView)
        centerView();
    applySizeRules();
    HDRDockWidget::showEvent(event);
}

void HDRInfoDockWidget::resizeEvent(QResizeEvent* event)
{
    const int width = event->size().width() - 10, height = event->size().height();
    // An event of 300 x 400 gives a content of 290 x 370 and a browser of 280 x 370; in the
    // centred view, 290 x 390 and 290 x 392.
    m_pContentWidget->setFixedSize(width, height - (m_bCenteredView ? 10 : 30));
    if (m_bCenteredView) {
        // The browser gets its size first, as centerView() measures its viewport.
        m_pBrowser->setFixedSize(width, height - 8);
        centerView();
    } else
        m_pBrowser->setFixedSize(width - 10, height - 30);
    HDRDockWidget::resizeEvent(event);
}
