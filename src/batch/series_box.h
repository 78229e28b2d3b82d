#pragma once

// One series as the user sees it: a tiny picture of each photo, the preview of the result, and a menu with which
// the grouping is corrected.

#include "batch/grouping.h"

#include <map>
#include <QGroupBox>

class PhotoLabel;

class HDRBatchExposureWidget : public QGroupBox
{
    Q_OBJECT

public:
    HDRBatchExposureWidget(Grouping& grouping, BatchSeries& series, bool isBrowser);

    void setFinished(bool finished) { m_bFinished = finished; } // before, photos are still coming
    void updateThumbnails();
    void markCutPhoto();
    void showPreview(const QPixmap& preview);
    void retire(); // its series ends

signals:
    void openSeriesAsProject(const QStringList& files);
    void pictureEntered(const QWidget* label, const QPixmap& picture);
    void pictureLeft();

protected:
    void contextMenuEvent(QContextMenuEvent* event) override;

private:
    PhotoLabel* newLabel(QWidget* parent, QSize size, const std::function<QPixmap()>& largePicture);
    const CExposure* photoAt(QPoint place) const;

    Grouping& m_Grouping;
    BatchSeries& m_Series;
    bool m_bFinished = false;

    QWidget* m_pField; // of the tiny pictures
    std::map<const CExposure*, PhotoLabel*> m_Thumbnails;
    PhotoLabel* m_pPreview;
    QPixmap m_Preview; // null until it is calculated: the last photo stands for it
};
