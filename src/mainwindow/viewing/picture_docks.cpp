/*
 * Creates the docks for camera data, histogram and comparison, and feeds them from the shown
 * picture. shownPictureChanged updates them at once, while opening a dock or asking for a
 * histogram goes through an AfterCalculation request. The large histogram shares the graph's
 * source with the small one but is drawn into the preview. A reset of the document empties them
 * all.
 */
#include "mainwindow/viewing/picture_docks.h"

#include "core/log.h"
#include "mainwindow/actions.h"
#include "mainwindow/document/documents.h"
#include "mainwindow/main_window.h"
#include "mainwindow/viewing/picture_display.h"
#include "mainwindow/window_layout.h"
#include "model/photo/exposure_pictures.h"
#include "model/series/exposure_series.h"
#include "ui/options/program_options.h"
#include "ui/theme.h"
#include "views/docks/compare_dock.h"
#include "views/docks/dock_sight.h"
#include "views/docks/exif_dock.h"
#include "views/docks/histogram_dock.h"

#include <QAction>

PictureDocks::PictureDocks(HDRMainWindow& window, QDockWidget& helpDock)
    : QObject(&window), m_Window(window), m_pExif(new HDRExifDockwidget(tr("Exif-Informationen"), &window)),
      m_pHistogram(new HDRHistogramDockWidget(tr("HDR-Histogramm"), &window)),
      m_pCompare(new CCompareDockWidget([this] { return comparedPictures(); }, &window))
{
    m_pExif->setObjectName("exif_window");
    m_pHistogram->setObjectName("histogram_window");
    m_pCompare->setObjectName("compare_window");
    const WindowActions& actions = *window.m_pActions;
    const auto add = [&](QDockWidget* dock, QAction* action) {
        window.addDockWidget(Qt::RightDockWidgetArea, dock);
        window.tabifyDockWidget(&helpDock, dock);
        // The docks are available in all stages but Stage::Start.
        window.m_pLayout->addOptionalDock(dock, action, [this] { return m_Window.stage() != Stage::Start; });
        connect(action, &QAction::triggered, dock, &QWidget::raise); // in front of the other tabs
    };
    add(m_pExif, actions.exif);
    add(m_pHistogram, actions.histogram);
    add(m_pCompare, actions.compare);
    connect(window.m_pLayout, &WindowLayout::wasReset, this, [this] { m_pCompare->applyDefaultSize(true); });
    // Queued, so that the dock is raised after the direct receivers of the same click have run.
    connect(actions.help, &QAction::triggered, &helpDock, &QWidget::raise, Qt::QueuedConnection);
    connect(m_pExif, &HDRExifDockwidget::closeClicked, this, [&] { actions.exif->setChecked(false); });
    // Unchecking the action also ends the large histogram, which listens to its toggled signal.
    connect(m_pHistogram, &HDRHistogramDockWidget::closeClicked, this,
            [&] { actions.histogram->setChecked(false); });
    connect(m_pCompare, &CCompareDockWidget::SigClosed, this, [&] { actions.compare->setChecked(false); });
    // triggered comes only from the user, so a dock that code opens isn't counted.
    connect(actions.exif, &QAction::triggered, this, [](bool on) {
        if (on)
            countUse("m_iExifViewed");
    });

    connect(window.m_pDisplay, &PictureDisplay::shownPictureChanged, this, &PictureDocks::pictureChanged);
    connect(window.m_pDocuments, &Documents::documentReset, this, &PictureDocks::reset);
    // updateExif skips a dock out of sight, so the data has to be fetched when the dock appears.
    connect(m_pExif, &QDockWidget::visibilityChanged, this, [this] { m_ExifUpdate.request(); });
    connect(m_pHistogram, &HDRHistogramDockWidget::updateHistogram, this, [this] { m_HistogramUpdate.request(); });
    connect(m_pHistogram, &HDRHistogramDockWidget::showHistogram, this, [this] {
        m_LargeHistogram.toggle();
        // toggle has only put the picture aside; the update draws the graph in its place.
        if (m_LargeHistogram.isOn())
            m_HistogramUpdate.request();
    });
}

void PictureDocks::pictureChanged()
{
    // Comes first: a clicked photo switches the large histogram off here, and updateHistograms
    // then no longer draws over that photo.
    m_LargeHistogram.pictureChanged();
    updateHistograms();
    updateExif();
    if (m_pCompare->updateIfVisible())
        logLine("m_pCompareDock->Refresh()");
}

void PictureDocks::reset()
{
    // Drops the covered picture without showing it again, as it belongs to the old document.
    m_LargeHistogram.reset();
    m_pCompare->reset();
    m_pExif->updateExif(nullptr);
    m_pExif->resetSections();
    m_pHistogram->setHistogramPixmap({});
    m_Window.m_pActions->histogram->setIcon(themeIcon("histogram"));
}

// What the stage began with, and what it has made of it.
ComparedPictures PictureDocks::comparedPictures() const
{
    const bool isStacking = m_Window.stage() == Stage::Stacking, gamma = programOptions().gammaView;
    QSize beforeSize, afterSize;
    const quint16* const before =
        isStacking ? m_Window.getCurrentExposureImage(&beforeSize.rwidth(), &beforeSize.rheight())
                   : m_Window.getStackImage(&beforeSize.rwidth(), &beforeSize.rheight());
    const quint16* const after = m_Window.getResultImage(&afterSize.rwidth(), &afterSize.rheight());
    // Only pictures of equal size can be compared. A photo of 6000 x 4000 beside a preview result
    // of 1500 x 1000 gives an empty comparison.
    if (beforeSize != afterSize)
        return {};
    return {before, after, afterSize, gamma, gamma && isStacking};
}

void PictureDocks::updateExif()
{
    if (isInSight(*m_pExif)) // a photo reads its file when it is first asked
        m_pExif->updateExif(const_cast<CExposure*>(m_Window.m_pDisplay->currentPhoto()));
}

QPixmap PictureDocks::histogram(QSize size) const
{
    const HistogramSwitches shown = m_pHistogram->switches();
    int width, height;
    // The chain's result takes precedence, then a photo that the user has clicked on, and last the
    // series. Without any of them the pixmap is null.
    if (const quint16* const finished = m_Window.getPostProcessedImage(&width, &height))
        return renderHistogramPixmap(finished, width, height, size.width(), size.height(), shown);
    const IExposure* picture = g_pExposureSeries;
    if (m_Window.m_pDisplay->showsPhoto())
        picture = m_Window.m_pDisplay->currentPhoto();
    return picture ? picture->getHistogramPixmap(size.width(), size.height(), shown) : QPixmap();
}

// The small one also while its dock is closed: it is the icon in the main bar.
void PictureDocks::updateHistograms()
{
    // A null graph leaves the old one and its icon in place; reset is what clears them.
    if (const QPixmap small = histogram(HDRHistogramDockWidget::graphSize); !small.isNull()) {
        m_pHistogram->setHistogramPixmap(small);
        m_Window.m_pActions->histogram->setIcon(
            small.scaled(32, 28, Qt::IgnoreAspectRatio, Qt::SmoothTransformation));
    }
    // The default QSize is -1 x -1, which asks for a graph without a given size.
    if (m_LargeHistogram.isOn())
        m_LargeHistogram.show(histogram({}));
}
