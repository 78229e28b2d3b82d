#pragma once

// A box for each series of a grouping, the newest at the top. The picture under the mouse is shown larger.

#include "batch/grouping.h"

#include <map>
#include <QScrollArea>

class HDRBatchExposureWidget;
class QBoxLayout;
class QLabel;

class SeriesList : public QScrollArea
{
    Q_OBJECT

public:
    explicit SeriesList(Grouping& grouping);

    bool m_bBrowser = false;         // boxes that come now can't be checked
    void setFinished(bool finished); // the user may correct the grouping
    void checkAll(bool checked);
    void showPreview(const BatchSeries& series, const QPixmap& preview);

signals:
    void openSeriesAsProject(const QStringList& files);

protected:
    void hideEvent(QHideEvent* event) override;

private:
    void addBox(Grouping& grouping, BatchSeries& series);
    void removeBox(const BatchSeries& series);
    void showPopup(const QWidget* label, const QPixmap& picture);

    std::map<const BatchSeries*, HDRBatchExposureWidget*> m_Boxes;
    QBoxLayout* m_pColumn;
    QLabel* m_pPopup;
    bool m_bFinished = false;
};
