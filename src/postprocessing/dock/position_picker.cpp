/*
 * Shows and edits up to MP_MAX_PARAMETERSETS numbers as points on a small picture, as a curve or
 * as a colour on a wheel. The label turns mouse events into places from 0 to 1; the picker selects
 * and moves a point in m_Values and has the label redrawn through draw(). A drag changes the
 * values at once, but valueUpdated() waits for the release of the button. Number boxes, ready-made
 * curves and a pick from the main window's picture end in the same m_Values and signal. Setters
 * must not emit, so they silence the boxes they fill.
 */
#include "postprocessing/dock/position_picker.h"

#include "core/drawing/colour_wheel.h"
#include "core/drawing/picker_overlay.h"
#include "model/series/exposure_series.h"
#include "postprocessing/chain/spline_presets.h"
#include "ui/kit/cursor_set.h"
#include "ui/kit/tool_tip.h"
#include "ui/theme.h"

#include <algorithm>
#include <cmath>
#include <QApplication>
#include <QComboBox>
#include <QHBoxLayout>
#include <QMouseEvent>
#include <QPainter>
#include <QPointer>
#include <QPushButton>
#include <QSignalBlocker>
#include <QSpinBox>

// Shared by all pickers. A QPointer turns null when the label is deleted, so no press can match a
// label that is gone.
static QPointer<QLabel> pickTarget;

constexpr int pictureWidth = 233;
constexpr float leastDistance = 0.05f; // between the ends of a line, and sideways between points of a curve

// --- The picture ---

HDRPositionPickerLabel::HDRPositionPickerLabel(HDRPositionPicker* picker) : QLabel(picker), m_pPicker(picker)
{
    setFixedSize(pictureWidth, pictureWidth);
    // Without tracking, Qt sends moves only while a button is held, and no point would be selected
    // when the mouse merely passes over it.
    setMouseTracking(true);
}

void HDRPositionPickerLabel::paintEvent(QPaintEvent*)
{
    // When drawing fails, draw() gives a null image and nothing is painted.
    QPainter(this).drawImage(0, 0, m_pPicker->draw());
}

QPointF HDRPositionPickerLabel::relative(const QMouseEvent* event) const
{
    // During a drag Qt keeps sending events from outside the label, with coordinates below 0 or
    // beyond its size, so they are held to the edge.
    return {std::clamp(event->position().x() / width(), 0., 1.),
            std::clamp(event->position().y() / height(), 0., 1.)};
}

void HDRPositionPickerLabel::mouseMoveEvent(QMouseEvent* event)
{
    const QPointF place = relative(event);
    if (event->buttons() & Qt::LeftButton)
        emit mouseDrag(float(place.x()), float(place.y()));
    else
        emit mouseMove(float(place.x()), float(place.y()));
}

void HDRPositionPickerLabel::mousePressEvent(QMouseEvent* event)
{
    const QPointF place = relative(event);
    if (event->button() == Qt::LeftButton)
        emit mousePress(float(place.x()), float(place.y()));
}

void HDRPositionPickerLabel::mouseReleaseEvent(QMouseEvent* event)
{
    const QPointF place = relative(event);
    if (event->button() == Qt::LeftButton)
        emit mouseRelease(float(place.x()), float(place.y()));
}

// --- Building ---

HDRPositionPicker::HDRPositionPicker(int kind, const QString& name, QWidget* parent)
    : QWidget(parent), m_Kind(Kind(kind)), m_pLabel(new HDRPositionPickerLabel(this))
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
    // The other kinds have neither button nor boxes, so m_pPickButton and m_Numbers stay null for
    // them.
    if (m_Kind == Position || m_Kind == Colour) {
        addPickButton(row);
        addNumbers(row);
    }
    if (m_Kind == Curve) {
        m_pCurves = new QComboBox;
        m_pCurves->setFixedWidth(120);
        row->addWidget(m_pCurves);
        connect(m_pCurves, &QComboBox::currentIndexChanged, this, &HDRPositionPicker::curveChosen);
        // Gives the curve a filled list and valid defaults from the start, even if the owner
        // chooses no preset.
        setSplinePreset(GradationCurves, 1);
    }

    connect(m_pLabel, &HDRPositionPickerLabel::mouseMove, this, &HDRPositionPicker::select);
    connect(m_pLabel, &HDRPositionPickerLabel::mouseDrag, this, &HDRPositionPicker::dragTo);
    connect(m_pLabel, &HDRPositionPickerLabel::mousePress, this, &HDRPositionPicker::pressAt);
    // One signal for a whole drag. A release after a press that hit no point changes nothing and
    // stays silent.
    connect(m_pLabel, &HDRPositionPickerLabel::mouseRelease, this, [this] {
        if (m_iSelected >= 0)
            emit valueUpdated();
    });
    adjustSize();
}

HDRPositionPicker::~HDRPositionPicker()
{
    // A checked button means the capture still runs. The override cursor and the global mode have
    // to be put back here, as a base class destructor can no longer reach this class's override.
    if (m_pPickButton && m_pPickButton->isChecked())
        globalStateFinished();
}

void HDRPositionPicker::addPickButton(QHBoxLayout* row)
{
    m_pPickButton = new QPushButton(themeIcon(m_Kind == Colour ? "Pipette" : "PositionPicker"), {});
    m_pPickButton->setToolTip(
        ::toolTip(m_Kind == Colour ? tr("Pipette") : tr("tooltip Position Picker Position Pick Button")));
    m_pPickButton->setCheckable(true);
    m_pPickButton->setFixedSize(22, 22);
    row->addWidget(m_pPickButton);
    // Connected to clicked, not toggled, so that setChecked(false) from code doesn't come back as
    // a click by the user.
    connect(m_pPickButton, &QPushButton::clicked, this, &HDRPositionPicker::pickButtonClicked);
}

void HDRPositionPicker::addNumbers(QHBoxLayout* row)
{
    static constexpr const char* borders[] = {"red", "green", "blue"};
    for (size_t i = 0; i < (m_Kind == Colour ? 3 : 2); ++i) {
        if (m_Kind == Position) {
            auto* const caption = new QLabel(i == 0 ? " X:" : " Y:");
            caption->setStyleSheet("font-size: 11px;");
            row->addWidget(caption);
        }
        auto* const box = m_Numbers[i] = new QSpinBox;
        if (m_Kind == Colour)
            box->setStyleSheet(QStringLiteral("QSpinBox { border: 2px solid %1; }").arg(borders[i]));
        box->setButtonSymbols(QSpinBox::NoButtons);
        // Final for a colour. For a position, updateRanges() later sets the maximum to the size of
        // the photos.
        box->setRange(0, 255);
        box->setFixedWidth(40);
        box->setContextMenuPolicy(Qt::NoContextMenu);
        // Reports a number once it is finished. Otherwise typing 200 would first move the point to
        // 2 and 20.
        box->setKeyboardTracking(false);
        row->addWidget(box);
        connect(box, &QSpinBox::valueChanged, this, [this, i] { numberEdited(i); });
    }
}

void HDRPositionPicker::setPickTarget(QLabel* label)
{
    pickTarget = label;
}

// --- Values ---

static void setColour(std::array<float, MP_MAX_PARAMETERSETS>& values, float red, float green, float blue)
{
    // The place on the wheel is derived from the colour, while the colour itself is kept exactly
    // as given.
    MP_UI_rgbToWheel(red, green, blue, &values[0], &values[1]);
    values[2] = red;
    values[3] = green;
    values[4] = blue;
}

void HDRPositionPicker::setPoint(float x, float y, int i)
{
    // A colour has one point, so i is ignored. The colour is cut down to whole steps of 1/255: 0.5
    // gives 127.5, which becomes 127/255. The place keeps its full precision.
    if (m_Kind == Colour) {
        float colour[3];
        MP_UI_wheelToRGB(x, y, &colour[0], &colour[1], &colour[2]);
        m_Values[0] = x;
        m_Values[1] = y;
        std::ranges::transform(colour, &m_Values[2], [](float c) { return std::trunc(c * 255) / 255; });
    } else if (i >= 0 && i < MP_MAX_PARAMETERSETS / 2) {
        m_Values[size_t(2 * i)] = x;
        m_Values[size_t(2 * i + 1)] = y;
    }
    updateNumbers();
}

void HDRPositionPicker::setColor(float red, float green, float blue)
{
    if (m_Kind != Colour)
        return;
    setColour(m_Values, red, green, blue);
    updateNumbers();
}

void HDRPositionPicker::updateNumbers()
{
    for (size_t i = 0; i < m_Numbers.size(); ++i)
        if (QSpinBox* const box = m_Numbers[i]) {
            // Otherwise the box would call numberEdited(), which would replace the value by its
            // rounded form and emit valueUpdated() from within a setter.
            const QSignalBlocker silence(box);
            if (m_Kind == Colour)
                box->setValue(int(std::lround(m_Values[2 + i] * 255)));
            else
                box->setValue(int(m_Values[i] * float(box->maximum() + 1)));
        }
}

void HDRPositionPicker::setGeometry(float x1, float y1, float x2, float y2, float x3, float y3, float x4, float y4,
                                    int i)
{
    // A set takes eight values, so set 1 begins at value 8. Sets out of range are ignored.
    if (i >= 0 && i < MP_MAX_GEOMETRYSETS)
        std::ranges::copy(std::array{x1, y1, x2, y2, x3, y3, x4, y4}, &m_Values[size_t(i) * 8]);
}

void HDRPositionPicker::getGeometry(int i, float* x1, float* y1, float* x2, float* y2, float* x3, float* y3,
                                    float* x4, float* y4) const
{
    // For a set out of range the destinations keep what they held.
    if (i < 0 || i >= MP_MAX_GEOMETRYSETS)
        return;
    const float* value = &m_Values[size_t(i) * 8];
    for (float* const destination : {x1, y1, x2, y2, x3, y3, x4, y4}) {
        if (destination)
            *destination = *value;
        ++value;
    }
}

void HDRPositionPicker::getValues(float* values) const
{
    std::ranges::copy(m_Values, values);
}

void HDRPositionPicker::setValues(const float* values)
{
    // Reads m_Values.size() floats. Neither the boxes nor the picture are touched, so a caller who
    // wants to see the values has to ask for that.
    std::copy_n(values, m_Values.size(), m_Values.begin());
}

void HDRPositionPicker::getDefaultValues(float* values) const
{
    std::ranges::copy(m_Defaults, values);
}

void HDRPositionPicker::setDefaultPoint(float x, float y, int i)
{
    if (i < 0 || i >= MP_MAX_PARAMETERSETS / 2)
        return;
    m_Defaults[size_t(2 * i)] = x;
    m_Defaults[size_t(2 * i + 1)] = y;
}

void HDRPositionPicker::setDefaultColor(float red, float green, float blue)
{
    if (m_Kind == Colour)
        setColour(m_Defaults, red, green, blue);
}

void HDRPositionPicker::refresh()
{
    // The values come first, as the boxes, the name of the curve and the picture are all derived
    // from them. No valueUpdated() is sent.
    m_Values = m_Defaults;
    updateNumbers();
    matchSplinePreset();
    updatePreview();
}

// --- Curves ---

void HDRPositionPicker::fillCurves()
{
    static constexpr const char* names[2][splinePresetCount + 1] = {
        {QT_TR_NOOP("eSplGradation custom"), QT_TR_NOOP("eSplGradation linear"),
         QT_TR_NOOP("eSplGradation over exposed"), QT_TR_NOOP("eSplGradation under exposed"),
         QT_TR_NOOP("eSplGradation compress"), QT_TR_NOOP("eSplGradation expand"),
         QT_TR_NOOP("eSplGradation compress intense"), QT_TR_NOOP("eSplGradation overexpand"),
         QT_TR_NOOP("eSplGradation bright light"), QT_TR_NOOP("eSplGradation deep shadow"),
         QT_TR_NOOP("eSplGradation Artwork"), QT_TR_NOOP("eSplGradation inverted")},
        {QT_TR_NOOP("eSplEffect custom"), QT_TR_NOOP("eSplEffect flat"), QT_TR_NOOP("eSplEffect lights"),
         QT_TR_NOOP("eSplEffect midtones"), QT_TR_NOOP("eSplEffect shadows"), QT_TR_NOOP("eSplEffect extremes"),
         QT_TR_NOOP("eSplEffect constant low"), QT_TR_NOOP("eSplEffect cut extremes"),
         QT_TR_NOOP("eSplEffect protect light"), QT_TR_NOOP("eSplEffect protect shadow"),
         QT_TR_NOOP("eSplEffect protect light&shadow"), QT_TR_NOOP("eSplEffect centered")}};
    // Clearing and refilling changes the current index, which would otherwise arrive at
    // curveChosen().
    const QSignalBlocker silence(m_pCurves);
    m_pCurves->clear();
    for (const char* name : names[m_iSplineCategory])
        m_pCurves->addItem(tr(name));
}

static std::array<float, MP_MAX_PARAMETERSETS> curveValues(int category, int preset)
{
    // Starts at zero, so that places behind the preset's own values are defined when whole arrays
    // are compared or copied.
    std::array<float, MP_MAX_PARAMETERSETS> values{};
    std::ranges::copy(splinePreset(category, preset), values.begin());
    return values;
}

void HDRPositionPicker::setSplinePreset(int category, int index)
{
    if (m_Kind != Curve)
        return;
    // Becomes an index into the two rows of names, so whatever is not a gradation counts as an
    // effect. The list has to be filled before refresh() selects a name in it.
    m_iSplineCategory = category == GradationCurves ? GradationCurves : EffectCurves;
    fillCurves();
    m_Defaults = curveValues(m_iSplineCategory, index);
    refresh();
}

void HDRPositionPicker::matchSplinePreset()
{
    if (m_Kind != Curve)
        return;
    const QSignalBlocker silence(m_pCurves);
    m_pCurves->setCurrentIndex(findSplinePreset(m_iSplineCategory, m_Values.data()));
}

void HDRPositionPicker::curveChosen(int index)
{
    // Entry 0 stands for the user's own curve and has no values to load; -1 means that nothing is
    // selected. From 1 on, the row is also the preset's number.
    if (index < 1)
        return;
    m_Values = curveValues(m_iSplineCategory, index);
    updatePreview();
    emit valueUpdated();
}

// --- The picture and the mouse ---

void HDRPositionPicker::updateRanges()
{
    // Without a photo the size is unknown, and the check for less than 1 also keeps zero out of
    // the divisions here and in numberEdited().
    if (m_Kind == Colour || !g_pExposureSeries || g_pExposureSeries->m_iWidth < 1 ||
        g_pExposureSeries->m_iHeight < 1)
        return; // the wheel stays round
    const int size[] = {g_pExposureSeries->m_iWidth, g_pExposureSeries->m_iHeight};
    if (m_Kind == Position)
        for (size_t i = 0; i < 2; ++i) {
            // A lower maximum can force the box to a smaller value, which would otherwise move the
            // point.
            const QSignalBlocker silence(m_Numbers[i]);
            m_Numbers[i]->setMaximum(size[i]);
        }
    // The point stays where it is, but its pixel number depends on the new maximum: 0.5 with a
    // width of 4000 is 0.5 * 4001, shown as 2000.
    updateNumbers();
    // The picture takes the photo's proportions within limits: 5000 x 4000 gives a height of 186,
    // while 3000 x 2000 would give 155 and is held at 174, and an upright photo stays square at
    // 233.
    const float height = float(pictureWidth) * float(size[1]) / float(size[0]);
    m_pLabel->setFixedHeight(int(std::clamp(height, pictureWidth * 0.75f, float(pictureWidth))));
}

void HDRPositionPicker::updatePreview()
{
    m_pLabel->update();
}

QImage HDRPositionPicker::draw() const
{
    // Indexed by Kind, so the order has to follow that enumeration. The same holds for the point
    // counts in select().
    static constexpr PickerShape shapes[] = {PositionShape, LineShape,   TriangleShape,
                                             CurveShape,    ColourShape, NoShape};
    PickerOverlay overlay;
    overlay.shape = shapes[m_Kind];
    overlay.values = m_Values.data();
    overlay.marker = m_iPositionType;
    overlay.curveChannel = m_iSplineColor;
    overlay.showDiagonal = m_iSplineCategory == GradationCurves;
    if (g_pExposureSeries) {
        const PictureView photo = g_pExposureSeries->preview();
        overlay.photo = photo.pixels;
        overlay.photoWidth = photo.width;
        overlay.photoHeight = photo.height;
    }
    // This format takes four bytes a pixel, so the rows follow each other without padding and can
    // be filled as one array of uint32_t.
    QImage image(m_pLabel->size(), QImage::Format_ARGB32);
    if (MP_UI_drawPickerOverlay(overlay, image.width(), image.height(),
                                reinterpret_cast<uint32_t*>(image.bits())) != MP_SUCCESS)
        return {};
    return image;
}

// The first point near the mouse; only points that are drawn can be found.
void HDRPositionPicker::select(float x, float y)
{
    constexpr int points[] = {1, 2, 3, 6, 1, MP_MAX_PARAMETERSETS / 2};
    // In pixels, and converted for each axis on its own: across a width of 233 it is about 0.026.
    // Where points lie close together, the lowest index wins.
    constexpr float reach = 6;
    m_iSelected = -1;
    for (int i = 0; i < points[m_Kind] && m_iSelected < 0; ++i) {
        const float pointX = m_Values[size_t(2 * i)], pointY = m_Values[size_t(2 * i + 1)];
        if (std::abs(pointX - x) <= reach / float(m_pLabel->width()) &&
            std::abs((m_Kind == Curve ? 1 - pointY : pointY) - y) <= reach / float(m_pLabel->height()))
            m_iSelected = i;
    }
    if (m_iSelected < 0)
        m_pLabel->setCursor(toolCursor(ToolCursor::Cross));
    else
        m_pLabel->unsetCursor();
}

void HDRPositionPicker::moveTo(float x, float y, int i)
{
    // Still the old place, as setPoint() comes last. For inner points of a curve, point[-2] and
    // point[2] are the x of the neighbours.
    const float* const point = &m_Values[size_t(2 * i)];
    if (m_Kind == Colour) { // not beyond the wheel
        // Pulls the place back to the rim in the same direction: (1, 1) is 0.707 from the centre
        // and becomes about (0.854, 0.854).
        const float distance = std::hypot(x - 0.5f, y - 0.5f);
        if (distance > 0.5f) {
            x = 0.5f + (x - 0.5f) * 0.5f / distance;
            y = 0.5f + (y - 0.5f) * 0.5f / distance;
        }
    }
    if (m_Kind == Line) {
        // The index 1 - i is the other end. A move that brings the ends too close is dropped
        // entirely, so the line keeps its last place.
        const float* const other = &m_Values[size_t(2 * (1 - i))];
        if (std::hypot(x - other[0], y - other[1]) < leastDistance)
            return;
    }
    if (m_Kind == Curve) {
        // The ends stay at the left and right edge and move only up and down. An inner point too
        // near a neighbour keeps its x but still takes the new y: with the neighbour at 0.2, a
        // point at 0.4 dragged to 0.22 stays at 0.4. So the points keep their order.
        if (i == 0 || i == 5)
            x = i == 0 ? 0 : 1;
        else if (x - point[-2] < leastDistance || point[2] - x < leastDistance)
            x = point[0];
    }
    setPoint(x, y, i);
    updatePreview();
}

void HDRPositionPicker::dragTo(float x, float y)
{
    if (m_iSelected < 0)
        return;
    const Values before = m_Values;
    // Curve values grow upwards, mouse coordinates downwards.
    moveTo(x, m_Kind == Curve ? 1 - y : y, m_iSelected);
    // Once really changed, the curve is the user's own. Silenced, as the drag itself is reported
    // on release.
    if (m_Kind == Curve && m_Values != before) {
        const QSignalBlocker silence(m_pCurves);
        m_pCurves->setCurrentIndex(0);
    }
}

void HDRPositionPicker::pressAt(float x, float y)
{
    // The single point jumps to the mouse. For the other kinds a press must hit a point, since it
    // would not be clear which one to move.
    if (m_Kind == Position || m_Kind == Colour)
        moveTo(x, y, 0);
    select(x, y);
    if (m_Kind == Colour)
        m_iSelected = 0; // also after a press beyond the wheel
}

void HDRPositionPicker::numberEdited(size_t edited)
{
    // Dividing by the maximum fits updateNumbers(), which multiplies by one more and cuts: 2000 of
    // 4000 becomes 0.5, then 2000.5, and shows 2000 again.
    const auto number = [this](size_t i) { return float(m_Numbers[i]->value()) / float(m_Numbers[i]->maximum()); };
    if (m_Kind == Colour)
        setColor(number(0), number(1), number(2));
    else // the other one keeps what lies between two pixels
        moveTo(edited == 0 ? number(0) : m_Values[0], edited == 1 ? number(1) : m_Values[1], 0);
    updatePreview();
    emit valueUpdated();
}

// --- Picking from the main window's picture ---

void HDRPositionPicker::pickButtonClicked()
{
    // The press that ended the capture is followed by a click that checks the button again. The
    // flag undoes this instead of starting anew, and is used up by it.
    if (std::exchange(m_bJustStopped, false))
        m_pPickButton->setChecked(false);
    else if (m_pPickButton->isChecked())
        CGlobalState::install(this);
}

void HDRPositionPicker::globalStateStarted()
{
    m_bPressed = false;
    g_iPositionPickerMode = m_Kind == Colour ? 4 : 0;
    // Qt stacks override cursors, so each start needs exactly one restore in
    // globalStateFinished().
    QApplication::setOverrideCursor(toolCursor(m_Kind == Colour ? ToolCursor::Pipette : ToolCursor::Cross));
}

void HDRPositionPicker::globalStateFinished()
{
    m_pPickButton->setChecked(false);
    g_iPositionPickerMode = -1;
    QApplication::restoreOverrideCursor();
}

// Each click on the picture picks, anything else ends it.
bool HDRPositionPicker::globalStateEvent(QObject* watched, QEvent* event)
{
    // Takes the release that belongs to a pick. Otherwise it would count as anything else and end
    // the capture after the first click.
    if (event->type() == QEvent::MouseButtonRelease && std::exchange(m_bPressed, false))
        return false;
    // Qt sends the second of two quick presses as a double click, which has to pick as well.
    const bool isPress = event->type() == QEvent::MouseButtonPress || event->type() == QEvent::MouseButtonDblClick;
    const auto* const mouse = isPress ? static_cast<QMouseEvent*>(event) : nullptr;
    if (!mouse || mouse->button() != Qt::LeftButton || watched != pickTarget) {
        // Remembered for pickButtonClicked(), which would otherwise take the same click as a new
        // start.
        m_bJustStopped = mouse && watched == m_pPickButton;
        return true;
    }
    m_bPressed = true;
    const double x = std::clamp(mouse->position().x() / pickTarget->width(), 0., 1.);
    const double y = std::clamp(mouse->position().y() / pickTarget->height(), 0., 1.);
    if (m_Kind == Position)
        moveTo(float(x), float(y), 0);
    else {
        // The pixmap may differ in size from the label, so the pixel is found from the fraction.
        // At the right edge 1 * 800 would be one too far and becomes 799.
        const QImage picture = pickTarget->pixmap().toImage();
        // Nothing to read a colour from, so nothing is reported, but the capture goes on.
        if (picture.isNull())
            return false;
        const QColor colour = picture.pixelColor(std::min(int(x * picture.width()), picture.width() - 1),
                                                 std::min(int(y * picture.height()), picture.height() - 1));
        setColor(colour.redF(), colour.greenF(), colour.blueF());
        updatePreview();
    }
    emit valueUpdated();
    return false;
}
