#pragma once

// The docks that tell about the shown picture: its camera data, its histogram, and what the stage has made of it.

#include "mainwindow/viewing/large_histogram.h"
#include "ui/after_calculation.h"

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

private:
    void pictureChanged();
    void reset();

    ComparedPictures comparedPictures() const;
    void updateExif();
    QPixmap histogram(QSize size) const; // without a size: as large as the picture
    void updateHistograms();

    HDRMainWindow& m_Window;
    HDRExifDockwidget* const m_pExif;
    HDRHistogramDockWidget* const m_pHistogram;
    CCompareDockWidget* const m_pCompare;
    LargeHistogram m_LargeHistogram{m_Window};

    AfterCalculation m_ExifUpdate{[this] { updateExif(); }};
    AfterCalculation m_HistogramUpdate{[this] { updateHistograms(); }};
};
