/*
 * Joins a PickerKind, which owns the values and their limits, to a label that shows them and
 * reports the mouse. A move without the button selects a point, a drag hands the place to the kind
 * and repaints, and the release tells the outside; edits by the kind's own controls repaint and
 * tell at once. Most setters only store, so callers ask for the repaint themselves.
 */
#include "postprocessing/pickers/position_picker.h"

#include "model/series/exposure_series.h"
#include "postprocessing/chain/spline_presets.h"
#include "postprocessing/pickers/pick_button.h"
#include "postprocessing/pickers/picker_kinds.h"
#include "postprocessing/pickers/picker_label.h"
#include "ui/kit/cursor_set.h"
#include "ui/kit/display_pixels.h"

#include <algorithm>
#include <cmath>
#include <QHBoxLayout>

static std::unique_ptr<PickerKind> makeKind(int kind)
{
    switch (kind) {
    case HDRPositionPicker::Position:
        return positionKind();
    case HDRPositionPicker::Line:
        return lineKind();
    case HDRPositionPicker::Triangle:
        return std::make_unique<PickerKind>(TriangleShape, 3);
    case HDRPositionPicker::Curve:
        return curveKind();
    case HDRPositionPicker::Colour:
        return colourKind();
    default:
        // Takes in Geometry as well as unknown numbers: free points, as many as the values have
        // room for.
        return std::make_unique<PickerKind>(NoShape, MP_MAX_PARAMETERSETS / 2);
    }
}

HDRPositionPicker::HDRPositionPicker(int kind, const QString& name, QWidget* parent)
    : QWidget(parent), m_pKind(makeKind(kind)), m_pLabel(new HDRPositionPickerLabel([this] { return draw(); }))
{
    auto* const layout = new QVBoxLayout(this);
    layout->setContentsMargins(0, 0, 0, 0);
    layout->setSpacing(3);
    auto* const row = new QHBoxLayout;
    row->setSpacing(2);
    layout->addLayout(row);
    layout->addWidget(m_pLabel);

    auto* const title = new QLabel(name);
    title->setStyleSheet("font-size: 11px;");
    row->addWidget(title, 1);
    m_pKind->addControls(row);
    // Must follow addControls(), because a curve fills its list here. For the other kinds
    // chooseCurves() returns false and this does nothing.
    setSplinePreset(GradationCurves, 1);

    connect(m_pKind.get(), &PickerKind::edited, this, [this] {
        updatePreview();
        emit valueUpdated();
    });
    connect(m_pLabel, &HDRPositionPickerLabel::mouseMove, this, &HDRPositionPicker::select);
    connect(m_pLabel, &HDRPositionPickerLabel::mouseDrag, this, &HDRPositionPicker::dragTo);
    connect(m_pLabel, &HDRPositionPickerLabel::mousePress, this, &HDRPositionPicker::pressAt);
    connect(m_pLabel, &HDRPositionPickerLabel::mouseRelease, this, [this] {
        // A drag repaints but doesn't report, so listeners hear of it once, at its end. A release
        // with no point selected has changed nothing.
        if (m_iSelected >= 0)
            emit valueUpdated();
    });
    adjustSize();
}

HDRPositionPicker::~HDRPositionPicker() = default;

void HDRPositionPicker::setPickTarget(QLabel* label)
{
    PickButton::setTarget(label);
}

// --- Values ---

void HDRPositionPicker::setPoint(float x, float y, int i)
{
    m_pKind->setPoint(x, y, i);
}

void HDRPositionPicker::setColor(float red, float green, float blue)
{
    m_pKind->setColour(m_pKind->values, red, green, blue);
}

void HDRPositionPicker::setShownWhite(std::function<std::array<float, 3>()> white)
{
    m_pKind->shownWhite = std::move(white);
}

void HDRPositionPicker::setShape(int i, const Shape& shape)
{
    // Each shape takes eight slots in a row, so shape 1 lies in 8 to 15. An index out of range is
    // ignored here and reads as zeros in getShape().
    if (i >= 0 && i < MP_MAX_GEOMETRYSETS)
        std::ranges::copy(shape, &m_pKind->values[size_t(i) * shape.size()]);
}

HDRPositionPicker::Shape HDRPositionPicker::getShape(int i) const
{
    Shape shape{};
    if (i >= 0 && i < MP_MAX_GEOMETRYSETS)
        std::copy_n(&m_pKind->values[size_t(i) * shape.size()], shape.size(), shape.begin());
    return shape;
}

void HDRPositionPicker::getValues(float* values) const
{
    std::ranges::copy(m_pKind->values, values);
}

void HDRPositionPicker::setValues(const float* values)
{
    // Reads MP_MAX_PARAMETERSETS floats, so the source must hold that many. The controls and the
    // picture stay as they are until matchSplinePreset() and updatePreview().
    std::copy_n(values, m_pKind->values.size(), m_pKind->values.begin());
}

void HDRPositionPicker::matchSplinePreset()
{
    m_pKind->updateControls();
}

// --- Defaults ---

void HDRPositionPicker::setDefaultPoint(float x, float y, int i)
{
    if (i >= 0 && i < MP_MAX_PARAMETERSETS / 2)
        std::ranges::copy(std::array{x, y}, &m_pKind->defaults[size_t(2 * i)]);
}

void HDRPositionPicker::setDefaultColor(float red, float green, float blue)
{
    m_pKind->setColour(m_pKind->defaults, red, green, blue);
}

void HDRPositionPicker::setSplinePreset(int category, int index)
{
    if (m_pKind->chooseCurves(category, index))
        refresh();
}

void HDRPositionPicker::getDefaultValues(float* values) const
{
    std::ranges::copy(m_pKind->defaults, values);
}

// Doesn't emit valueUpdated(), so a caller that needs listeners to know must call
// notifyValueUpdated().
void HDRPositionPicker::refresh()
{
    m_pKind->values = m_pKind->defaults;
    m_pKind->updateControls();
    updatePreview();
}

// --- The picture and the mouse ---

void HDRPositionPicker::updateRanges()
{
    const QSize photos =
        g_pExposureSeries ? QSize(g_pExposureSeries->m_iWidth, g_pExposureSeries->m_iHeight) : QSize();
    // The size is tested first because fitTo() also sets the ranges of the controls, and the width
    // is a divisor below.
    if (photos.isEmpty() || !m_pKind->fitTo(photos))
        return;
    constexpr float side = HDRPositionPickerLabel::side;
    // Follows the photos' shape within limits: 6000 x 4000 would give 155, which is raised to 174,
    // and upright photos stop at the full 233.
    m_pLabel->setFixedHeight(
        int(std::clamp(side * float(photos.height()) / float(photos.width()), side * 0.75f, side)));
}

void HDRPositionPicker::updatePreview()
{
    m_pLabel->update();
}

QImage HDRPositionPicker::draw() const
{
    PickerOverlay overlay;
    overlay.shape = m_pKind->shape;
    // Points into the kind's own array rather than at a copy, so the picture shows the values as
    // they are at this paint.
    overlay.values = m_pKind->values.data();
    overlay.marker = m_iPositionType;
    overlay.curveChannel = m_iSplineColor;
    m_pKind->describe(overlay);
    if (g_pExposureSeries) {
        const PictureView photo = g_pExposureSeries->preview();
        overlay.photo = photo.pixels;
        overlay.photoWidth = photo.width;
        overlay.photoHeight = photo.height;
    }
    QImage image(m_pLabel->size(), QImage::Format_ARGB32);
    // On failure the null image makes the label paint nothing.
    if (MP_UI_drawPickerOverlay(overlay, image.width(), image.height(), pixelsOf(image)) != MP_SUCCESS)
        return {};
    return image;
}

// The first point near the mouse.
void HDRPositionPicker::select(float x, float y)
{
    constexpr double reach = 6; // pixels
    m_iSelected = -1;
    // Stops at the first hit, so where points overlap the lower index wins. The reach is converted
    // for each axis, as places are relative: 6 pixels are about 0.026 of a width of 233, but 0.034
    // of a height of 174.
    for (int i = 0; i < m_pKind->points && m_iSelected < 0; ++i)
        if (const QPointF off = m_pKind->placeOf(i) - QPointF(x, y);
            std::abs(off.x()) <= reach / m_pLabel->width() && std::abs(off.y()) <= reach / m_pLabel->height())
            m_iSelected = i;
    if (m_iSelected < 0)
        m_pLabel->setCursor(toolCursor(ToolCursor::Cross));
    else
        m_pLabel->unsetCursor();
}

void HDRPositionPicker::dragTo(float x, float y)
{
    if (m_iSelected < 0)
        return;
    m_pKind->dragTo(x, y, m_iSelected);
    updatePreview();
}

void HDRPositionPicker::pressAt(float x, float y)
{
    // The other kinds select afresh at the press, so that the drag that follows moves the point
    // under the mouse, or none. Here the only point is taken wherever the press falls and jumps
    // there, and the release then reports it even without a drag.
    if (!m_pKind->comesToAPress())
        return select(x, y);
    m_iSelected = 0;
    m_pLabel->unsetCursor();
    dragTo(x, y);
}
