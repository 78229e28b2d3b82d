/*
 * Keeps a column of boxes in step with a Grouping, whose signals add, refresh, mark and remove
 * them. m_Boxes finds a box by the address of its series. The entry must exist from seriesAdded to
 * seriesRemoved, because changes and previews look it up with at(), which throws for an unknown
 * series. The boxes share one floating label for the enlarged picture.
 */
#include "batch/series_list.h"

#include "batch/series_box.h"
#include "ui/theme.h"

#include <QApplication>
#include <QLabel>
#include <QScrollBar>
#include <QVBoxLayout>

SeriesList::SeriesList(Grouping& grouping) : m_pPopup(new QLabel(this, Qt::ToolTip))
{
    setMinimumWidth(802);
    setHorizontalScrollBarPolicy(Qt::ScrollBarAlwaysOff);
    verticalScrollBar()->setContextMenuPolicy(Qt::NoContextMenu);
    setAlignment(Qt::AlignTop);
    auto* const contents = new QWidget;
    m_pColumn = new QVBoxLayout(contents);
    m_pColumn->setContentsMargins(3, 3, 3, 3);
    // The scroll area doesn't resize its contents by itself here, so the layout has to do it when
    // boxes come, go or grow.
    m_pColumn->setSizeConstraint(QLayout::SetFixedSize);
    setWidget(contents);
    m_pPopup->setObjectName("popup");

    connect(&grouping, &Grouping::seriesAdded, this,
            [this, &grouping](BatchSeries& series) { addBox(grouping, series); });
    connect(&grouping, &Grouping::seriesChanged, this,
            [this](BatchSeries& series) { m_Boxes.at(&series)->updateThumbnails(); });
    connect(&grouping, &Grouping::seriesRemoved, this, &SeriesList::removeBox);
    connect(&grouping, &Grouping::cutChanged, this, [this] {
        for (const auto& [series, box] : m_Boxes)
            box->markCutPhoto();
    });
}

void SeriesList::addBox(Grouping& grouping, BatchSeries& series)
{
    auto* const box = m_Boxes[&series] = new HDRBatchExposureWidget(grouping, series, m_bBrowser);
    box->setFinished(m_bFinished);
    connect(box, &HDRBatchExposureWidget::openSeriesAsProject, this, &SeriesList::openSeriesAsProject);
    connect(box, &HDRBatchExposureWidget::pictureEntered, this, &SeriesList::showPopup);
    connect(box, &HDRBatchExposureWidget::pictureLeft, m_pPopup, &QWidget::hide);
    m_pColumn->insertWidget(0, box);
    // Puts the box right behind the list in the tab order, so that the keyboard too meets the
    // newest first.
    setTabOrder(this, box);
    box->show();
    m_pPopup->hide();
    if (m_bFinished) // it is the user's
        verticalScrollBar()->setValue(0);
}

void SeriesList::removeBox(const BatchSeries& series)
{
    // The entry leaves the map first, so no later loop finds a box that is only waiting for its
    // deletion.
    m_Boxes.extract(&series).mapped()->retire();
    // The retired box is disconnected, so its pictureLeft can't hide the popup any more.
    m_pPopup->hide();
}

void SeriesList::setFinished(bool finished)
{
    m_bFinished = finished;
    for (const auto& [series, box] : m_Boxes)
        box->setFinished(finished);
    m_pPopup->hide();
}

void SeriesList::checkAll(bool checked)
{
    // Each box passes the change on to isChecked of its series.
    for (const auto& [series, box] : m_Boxes)
        box->setChecked(checked);
}

void SeriesList::showPreview(const BatchSeries& series, const QPixmap& preview)
{
    m_Boxes.at(&series)->showPreview(preview);
}

void SeriesList::showPopup(const QWidget* label, const QPixmap& picture)
{
    // An open menu would be covered by the picture.
    if (QApplication::activePopupWidget())
        return;
    m_pPopup->setStyleSheet(
        applyStyleCode(".QLabel { border: 2px outset; border-color: #STYLE_MAINCOLOR-2; border-radius: 0px; }"));
    m_pPopup->setPixmap(picture);
    m_pPopup->setFixedSize(picture.size());
    // Centred above the label with a gap of 10. For a label 152 wide and a picture of 600 x 400,
    // the corner lies at (-224, -410) from the label's.
    m_pPopup->move(label->mapToGlobal(QPoint(label->width() / 2 - picture.width() / 2, -picture.height() - 10)));
    m_pPopup->show();
}

void SeriesList::hideEvent(QHideEvent* event)
{
    // The popup is a window of its own and would stay on the screen without the list.
    m_pPopup->hide();
    QScrollArea::hideEvent(event);
}
