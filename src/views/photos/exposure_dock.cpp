/*
 * Shows the photos of a series as a column of boxes and passes wishes for changes on as signals.
 * setSeries is the way in: it makes the missing boxes, hands each photo to the box with the same
 * index and empties the rest. An index thus means the same place in m_GroupBoxes, in the layout
 * and in the series, which moving and colouring rely on. The colours are kept in the boxes and
 * looked up there. Boxes hold plain pointers to photos owned by the series, so setSeries or
 * releaseExposure has to run before a photo is deleted.
 */
#include "views/photos/exposure_dock.h"

#include "model/series/exposure_series.h"
#include "views/photos/exposure_box.h"

#include <algorithm>
#include <QScrollArea>
#include <QScrollBar>
#include <QSettings>
#include <QVBoxLayout>

HDRExposureDockWidget::HDRExposureDockWidget(const QString& title, QWidget* parent, Qt::WindowFlags flags)
    : HDRDockWidget(title, parent, flags)
{
    // The widget that holds the layout takes exactly the size its boxes need, so it grows and
    // shrinks as they appear and hide.
    m_pLayout->setSizeConstraint(QLayout::SetFixedSize);
    m_pLayout->setSpacing(5);
    m_pLayout->setContentsMargins(9, 11, 7, 11);
    m_pLayout->addSpacing(200); // after the boxes
}

void HDRExposureDockWidget::getHelpText(QString& html)
{
    html = tr("HDRExposureDockWidget lumetra");
}

// --- The photos ---

void HDRExposureDockWidget::setSeries(CExposureSeries* series, bool refreshOnly)
{
    // Photos that came, went or changed places make the comparison fail, and then even a mere
    // refresh goes through the full assignment below.
    if (refreshOnly && (!series || showsPhotosOf(*series))) {
        for (HDRExposureGroupBox* const box : m_GroupBoxes)
            if (box->exposure())
                box->updateThumbnails();
        return;
    }
    m_pSeries = series;
    const size_t count = series ? series->m_Exposures.size() : 0;
    // An empty series gets no box for adding, nor does one where a further photo would reach
    // maxExposures.
    const bool canAdd = count > 0 && count + 1 < CExposureSeries::maxExposures;
    // canAdd counts as 0 or 1 here: three photos need four boxes while adding is possible, else
    // three.
    makeBoxes(count + canAdd);
    for (size_t i = 0; i < m_GroupBoxes.size(); ++i) {
        HDRExposureGroupBox* const box = m_GroupBoxes[i];
        if (i == count && canAdd)
            box->setAddMode();
        else
            box->setExposure(i < count ? series->m_Exposures[i].get() : nullptr);
    }
    // Needs the new m_pSeries, since the number of photos decides which box is the last that can
    // go down.
    updateMoveButtons();
    m_Title = count > 0 ? tr("Bildsequenz mit %n Bild(ern)", "", int(count)) : tr("Bildsequenz");
}

// Compares addresses place by place, so swapped photos count as a difference. Boxes behind the
// last photo must be empty, and the final test catches a series with more photos than there are
// boxes.
bool HDRExposureDockWidget::showsPhotosOf(const CExposureSeries& series) const
{
    const auto& photos = series.m_Exposures;
    for (size_t i = 0; i < m_GroupBoxes.size(); ++i)
        if (m_GroupBoxes[i]->exposure() != (i < photos.size() ? photos[i].get() : nullptr))
            return false;
    return photos.size() <= m_GroupBoxes.size();
}

void HDRExposureDockWidget::makeBoxes(size_t count)
{
    while (m_GroupBoxes.size() < count) {
        auto* const box = new HDRExposureGroupBox(this, m_pContentWidget);
        // Inserted at the index the box will have in m_GroupBoxes. Appending it instead would put
        // it behind the spacing from the constructor.
        m_pLayout->insertWidget(int(m_GroupBoxes.size()), box);
        m_GroupBoxes.push_back(box);
    }
}

// Does nothing while a series is set, so setSeries with null comes first. Deleting from the end
// keeps the indices of the remaining boxes, and a deleted widget leaves its layout by itself.
void HDRExposureDockWidget::dropSpareBoxes()
{
    constexpr size_t kept = 16;
    for (; !m_pSeries && m_GroupBoxes.size() > kept; m_GroupBoxes.pop_back())
        delete m_GroupBoxes.back();
}

void HDRExposureDockWidget::releaseExposure(CExposure* exposure)
{
    for (HDRExposureGroupBox* const box : m_GroupBoxes)
        if (exposure && box->exposure() == exposure)
            box->setExposure(nullptr);
}

void HDRExposureDockWidget::clearGroupBoxes()
{
    for (HDRExposureGroupBox* const box : m_GroupBoxes)
        box->m_bExpanded = false;
}

void HDRExposureDockWidget::resetLabelHighlights()
{
    for (HDRExposureGroupBox* const box : m_GroupBoxes)
        box->resetHighlights();
}

void HDRExposureDockWidget::scrollToTop()
{
    scrollTo(0);
}

int HDRExposureDockWidget::scrollPosition() const
{
    return m_pScrollArea->verticalScrollBar()->value();
}

void HDRExposureDockWidget::scrollTo(int position)
{
    // A scroll bar cuts a value to its present range. With the layout still pending, a place among
    // new photos would end at the old maximum.
    m_pLayout->activate(); // photos may just have come
    m_pScrollArea->verticalScrollBar()->setValue(position);
}

// The place is signed, so one step up from the first box gives -1 and is refused. Boxes without a
// photo, hidden or for adding, are no neighbours either.
HDRExposureGroupBox* HDRExposureDockWidget::scrollToNeighbour(const HDRExposureGroupBox& box, int by)
{
    const auto place = std::ranges::find(m_GroupBoxes, &box) - m_GroupBoxes.begin() + by;
    if (place < 0 || place >= std::ssize(m_GroupBoxes) || !m_GroupBoxes[size_t(place)]->exposure())
        return nullptr;
    m_pScrollArea->ensureWidgetVisible(m_GroupBoxes[size_t(place)]);
    return m_GroupBoxes[size_t(place)];
}

void HDRExposureDockWidget::updateMoveButtons()
{
    const size_t count = m_pSeries ? m_pSeries->m_Exposures.size() : 0;
    // With three photos the first box can only go down, the second both ways and the third only
    // up.
    for (size_t i = 0; i < m_GroupBoxes.size(); ++i)
        m_GroupBoxes[i]->setUpDownEnabled(i > 0, i + 1 < count);
}

void HDRExposureDockWidget::moveBox(HDRExposureGroupBox* box, int by)
{
    const int from = int(std::ranges::find(m_GroupBoxes, box) - m_GroupBoxes.begin()), to = from + by;
    // Both ends must be places of photos: with three of them, moving the last one down gives 3 and
    // emits nothing. The boxes stay as they are until setSeries brings the new order.
    if (m_pSeries && to >= 0 && std::max(from, to) < int(m_pSeries->m_Exposures.size()))
        emit exposureMoved(from, to);
}

// The exposure must not be null once a series is set.
bool HDRExposureDockWidget::isLastActive(const CExposure* exposure) const
{
    return m_pSeries && exposure->m_bActive && m_pSeries->getActiveCount() == 1;
}

// --- Colours ---

void HDRExposureDockWidget::resetFrames()
{
    for (HDRExposureGroupBox* const box : m_GroupBoxes)
        box->setWeightColorState(HDRExposureGroupBox::NoColour);
}

HDRExposureGroupBox* HDRExposureDockWidget::boxOfColour(int colour) const
{
    const auto box = std::ranges::find(m_GroupBoxes, colour, &HDRExposureGroupBox::weightColorState);
    return box == m_GroupBoxes.end() ? nullptr : *box;
}

CExposure* HDRExposureDockWidget::exposureForId(int colour) const
{
    const HDRExposureGroupBox* const box = boxOfColour(colour);
    return box ? box->exposure() : nullptr;
}

// An empty path matches nothing. If the series holds the same file twice, only the first box is
// marked.
void HDRExposureDockWidget::markPhoto(int colour, const QString& path)
{
    for (HDRExposureGroupBox* const box : m_GroupBoxes)
        if (box->exposure() && box->exposure()->m_sFilePath == path && !path.isEmpty())
            return box->setWeightColorState(colour);
}

// Takes the colour away, or gives the first one that is free. When none is, the photo takes over the blue one.
void HDRExposureDockWidget::selectWeightColor(HDRExposureGroupBox* box)
{
    int colour = HDRExposureGroupBox::NoColour;
    if (box->weightColorState() == colour) {
        colour = HDRExposureGroupBox::Red;
        // The loop stops at blue without asking whether it is free. With red and green taken it
        // ends there, and only then can a former owner be found below.
        while (colour < HDRExposureGroupBox::Blue && boxOfColour(colour))
            ++colour;
        if (HDRExposureGroupBox* const former = boxOfColour(colour))
            former->setWeightColorState(HDRExposureGroupBox::NoColour);
    }
    box->setWeightColorState(colour);
    emit weightColorSelected();
}

// Looks for the active photo closest to the master, or to the middle of the list when there is no
// master. It then walks outwards from there to the next active photo on either side.
void HDRExposureDockWidget::highlightNearestExposure()
{
    resetFrames();
    if (!m_pSeries)
        return;
    const auto& photos = m_pSeries->m_Exposures;
    const int count = int(std::min(photos.size(), m_GroupBoxes.size()));
    const auto master = std::ranges::find_if(photos, [](const auto& photo) { return photo->m_bMaster; });
    const int middle = master == photos.end() ? count / 2 : int(master - photos.begin());

    int nearest = -1;
    // On a tie the earlier photo wins, as only a smaller distance replaces it. Of five photos
    // without master the middle is 2; if that one is off and 1 and 3 are on, 1 becomes green and 3
    // blue.
    for (int i = 0; i < count; ++i)
        if (photos[size_t(i)]->m_bActive && (nearest < 0 || std::abs(i - middle) < std::abs(nearest - middle)))
            nearest = i;
    if (nearest < 0)
        return;
    // Skips photos that are switched off. If it runs off the list, the colour stays unused.
    const auto mark = [&](int colour, int from, int step) {
        for (int i = from; i >= 0 && i < count; i += step)
            if (photos[size_t(i)]->m_bActive) {
                m_GroupBoxes[size_t(i)]->setWeightColorState(colour);
                return;
            }
    };
    mark(HDRExposureGroupBox::Red, nearest - 1, -1);
    mark(HDRExposureGroupBox::Green, nearest, 1);
    mark(HDRExposureGroupBox::Blue, nearest + 1, 1);
}

// --- Project ---

static const char presetKey[] = "ExposureDock/Preset";

// Only remembers the index for the project; no weight is changed and no signal sent.
void HDRExposureDockWidget::ResetPresetToIndex(int idx)
{
    m_iPreset = idx;
}

bool HDRExposureDockWidget::saveToProject(QSettings* settings, const QString&)
{
    settings->setValue(presetKey, m_iPreset);
    return true;
}

bool HDRExposureDockWidget::loadFromProject(QSettings* settings, const QString&)
{
    ResetPresetToIndex(settings->value(presetKey).toInt());
    return true;
}
