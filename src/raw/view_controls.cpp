/*
 * Builds two sections of buttons and sliders and connects them to the large picture. The zoom runs
 * both ways, since the picture can change it too; smoothing and the grid go only from the controls
 * to the picture, and the histogram only listens. The constructors send no state to the picture,
 * so that starts with reset() or the user's first change.
 */
#include "raw/view_controls.h"

#include "raw/histogram_label.h"
#include "raw/image_view.h"
#include "ui/kit/icon_button.h"
#include "ui/kit/kit_slider.h"
#include "ui/kit/slider_looks.h"
#include "ui/kit/tool_tip.h"

#include <QHBoxLayout>
#include <QVBoxLayout>

namespace {

constexpr QMargins sectionMargins(9, 9, 9, 7);

GUI::CSlider* viewSlider(QWidget* parent, const QString& title, const char* gradient, float home,
                         const QString& tip)
{
    auto* const slider = new GUI::CSlider(parent, title, "-", "+");
    slider->setGrooveGradient(gradient);
    slider->setDefaultRelative(home);
    slider->setTracking(true);
    slider->setToolTip(toolTip(tip));
    return slider;
}

QHBoxLayout* rowOf(QPushButton* button, GUI::CSlider* slider)
{
    auto* const row = new QHBoxLayout;
    row->setContentsMargins(2, 0, 2, 0);
    row->setSpacing(12);
    row->addWidget(button);
    // The stretch of 1 gives the slider all the width that the button leaves.
    row->addWidget(slider, 1);
    return row;
}

} // namespace

CRawModuleOptions::CRawModuleOptions(CRawModuleImage& image, QWidget* parent)
    : CSectionFrame(parent),
      m_pSmooth(iconButton("RAWDisplayQuality", tr("tooltip Raw Adjust Window Smooth Transform"), true, 26, this))
{
    GUI::CSlider* const zoom = viewSlider(this, tr("Zoom"), greyGroove, 0, tr("tooltip Raw Adjust Window Zoom"));
    auto* const column = new QVBoxLayout(this);
    column->setContentsMargins(sectionMargins);
    column->addLayout(rowOf(m_pSmooth, zoom));

    connect(m_pSmooth, &QPushButton::toggled, &image, &CRawModuleImage::setSmooth);
    connect(zoom, &GUI::CSlider::SigValueChanged, &image,
            [&image, zoom] { image.setZoomRelative(zoom->relative()); });
    // The slider is both receiver and context, so the connection ends with it and the lambda
    // cannot meet a deleted slider.
    connect(&image, &CRawModuleImage::zoomChanged, zoom,
            [&image, zoom] { zoom->setRelative(image.zoomRelative(), true); });
}

void CRawModuleOptions::reset()
{
    // Qt emits toggled only on a change, so a button that is already checked sends nothing to the
    // picture.
    m_pSmooth->setChecked(true);
}

CRawModuleTopControls::CRawModuleTopControls(CRawModuleImage& image, QWidget* parent)
    : CSectionFrame(parent), m_Image(image),
      m_pGrid(iconButton("RAWadjust_grid", tr("tooltip Raw Adjust Window Grid"), true, 26, this)),
      m_pGridSize(viewSlider(this, tr("Größe"), lightGreyGroove, 0.5f, tr("tooltip Raw Adjust Window Grid Size")))
{
    auto* const histogram = new CRawModuleHistogramm(this);
    auto* const column = new QVBoxLayout(this);
    column->setContentsMargins(sectionMargins);
    column->setSpacing(4);
    column->addWidget(histogram, 0, Qt::AlignHCenter);
    column->addLayout(rowOf(m_pGrid, m_pGridSize));

    connect(&image, &CRawModuleImage::pictureShown, histogram, &CRawModuleHistogramm::showImage);
    connect(m_pGrid, &QPushButton::toggled, this, &CRawModuleTopControls::showGrid);
    connect(m_pGridSize, &GUI::CSlider::SigValueChanged, this, &CRawModuleTopControls::showGrid);
}

void CRawModuleTopControls::reset()
{
    m_pGrid->setChecked(false);
    m_pGridSize->setRelative(0.5f, true);
    // Needed although both controls are connected: a grid button that was already off emits
    // nothing, and the picture and the slider's enabled state would not be refreshed.
    showGrid();
}

void CRawModuleTopControls::showGrid()
{
    m_pGridSize->setEnabled(m_pGrid->isChecked());
    m_Image.setGrid(m_pGrid->isChecked(), m_pGridSize->relative());
}
