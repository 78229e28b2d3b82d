#pragma once

// The docks that tell about the shown picture: its camera data, its histogram, and what the stage has made of it.

#include "ui/after_calculation.h"

#include <optional>
#include <QObject>
#include <QPixmap>

struct ComparedPictures;
class CCompareDockWidget;
class HDRExifDockwidget;
class HDRHistogramDockWidget;
class HDRMainWindow;
class QDockWidget;

class PictureDocks : public QObject
{
    Q_OBJECT

public:
    PictureDocks(HDRMainWindow& window, QDockWidget& helpDock); // whose place they share

protected:
    bool eventFilter(QObject* watched, QEvent* event) override;

private:
    void connectLargeHistogram();
    void pictureChanged();
    void reset();

    ComparedPictures comparedPictures() const;
    void updateExif();
    QPixmap histogram(QSize size) const; // without a size: as large as the picture
    void updateHistograms();
    void toggleLargeHistogram();
    void coverPicture();
    void uncoverPicture();

    HDRMainWindow& m_Window;
    HDRExifDockwidget* const m_pExif;
    HDRHistogramDockWidget* const m_pHistogram;
    CCompareDockWidget* const m_pCompare;

    AfterCalculation m_ExifUpdate{[this] { updateExif(); }};
    AfterCalculation m_HistogramUpdate{[this] { updateHistograms(); }};

    // What the preview would show, while the large histogram stands in its place.
    struct CoveredPicture
    {
        QPixmap pixmap;
        QRgb border;
    };
    std::optional<CoveredPicture> m_Covered;
};
