#include "ui/kit/parameter_slider.h"

#include "core/log.h"
#include "core/settings.h"
#include "ui/kit/ranged_values.h"
#include "ui/kit/slider_looks.h"
#include <algorithm>
#include <cmath>
#include <QHBoxLayout>
#include <QKeyEvent>
#include <QLabel>
#include <QSignalBlocker>
#include <QVBoxLayout>
#include <QWheelEvent>

namespace {

constexpr int doublePressTime = 200; // milliseconds

// About a twentieth of the range, as a round number.
int stepForRange(int minimum, int maximum)
{
    const int twentieth = int((maximum - minimum) / 20.0 + 0.1f);
    static constexpr struct
    {
        int from, step;
    } steps[] = {{750, 1000}, {375, 500}, {175, 250}, {75, 100}, {37, 50}, {16, 25}, {8, 10}, {3, 5}, {2, 2}};
    for (const auto& row : steps)
        if (twentieth >= row.from)
            return row.step;
    return 1;
}

// Where there is room, names take the same width, so that the values of several sliders stand below each other.
class NameLabel : public QLabel
{
public:
    using QLabel::QLabel;
    QSize sizeHint() const override { return QLabel::sizeHint().expandedTo({90, 0}); }
};

template <typename Label = QLabel>
QLabel* smallLabel(const QString& text, int pixelSize, Qt::Alignment alignment, QWidget* parent)
{
    auto* label = new Label(text, parent);
    label->setFont(fontOfPixels(pixelSize));
    label->setAlignment(alignment);
    return label;
}

// 0 to 1, also for what is no number.
float clampedPosition(float position)
{
    return position > 0 ? std::min(position, 1.0f) : 0.0f;
}

} // namespace

HDRSlider::HDRSlider(QWidget* parent, const Look& look)
    : QAbstractSlider(parent), m_pSpinBox(new ParameterValueBox(this)), m_pSlider(new ParameterBar(this)),
      m_sName(look.name), m_sUnit(look.unit), m_iGrating(std::max(look.grating, 1)), m_iOriginalMin(look.minimum),
      m_iOriginalMax(look.maximum), m_bLiveUpdate(look.live)
{
    setRange(look.minimum, look.maximum);
    setSingleStep(look.step == automaticStep ? stepForRange(look.minimum, look.maximum) : look.step);
    setPageStep(0);
    setDefaultRelative(0.5f);

    m_pSpinBox->setRange(look.minimum, look.maximum);
    m_pSlider->setRange(look.minimum, look.maximum);
    m_pSlider->setSingleStep(singleStep());
    m_pSlider->setPageStep(0);
    setGrooveGradient(look.groove);
    arrange(look);
    setName(look.name);

    // The box shows a new position before anybody hears of it.
    connect(m_pSlider, &QSlider::valueChanged, this, &HDRSlider::updateSpinBoxValue);
    connect(m_pSlider, &QSlider::valueChanged, this, &HDRSlider::sliderUpdated);
    connect(m_pSlider, &QSlider::sliderReleased, this, &HDRSlider::sliderUpdated);
    connect(m_pSlider, &QSlider::sliderPressed, this, &HDRSlider::sliderClicked);
    connect(m_pSpinBox, &QSpinBox::valueChanged, this, &HDRSlider::spinboxUpdated);
}

HDRSlider::HDRSlider(QWidget* parent, const QString& name, const QString& lowText, const QString& highText,
                     const QString& unit, int minimum, int maximum, int singleStep, int grating, bool liveUpdate,
                     QString gradientStops, bool centredLayout)
    : HDRSlider(parent, {name, lowText, highText, unit, minimum, maximum, singleStep, grating, liveUpdate,
                         gradientStops, centredLayout})
{
}

HDRSlider::HDRSlider(QWidget* parent, const QString& name, const QString& lowText, const QString& highText,
                     bool centredLayout)
    : HDRSlider(parent, {.name = name, .low = lowText, .high = highText, .unit = tr("%"), .centred = centredLayout})
{
}

HDRSlider::HDRSlider(QWidget* parent, const QString& lowText, const QString& highText)
    : HDRSlider(parent, {.name = "UNDEFINED", .low = lowText, .high = highText, .unit = "XXX"})
{
    m_pNameLabel->hide();
    m_pSlider->setAccessibleName({}); // what its tool tip says
    setSpinBoxVisible(false);
}

void HDRSlider::arrange(const Look& look)
{
    m_pNameLabel =
        look.centred ? smallLabel(look.name, sliderNamePixels, Qt::AlignLeft | Qt::AlignVCenter, this)
                     : smallLabel<NameLabel>(look.name, sliderNamePixels, Qt::AlignRight | Qt::AlignVCenter, this);
    m_pUnitLabel = smallLabel(look.unit, sliderNamePixels + 1, Qt::AlignLeft | Qt::AlignVCenter, this);

    auto* texts = new QHBoxLayout;
    texts->setSpacing(0);
    texts->addWidget(smallLabel(look.low, sliderEndPixels, Qt::AlignLeft | Qt::AlignBottom, this));
    look.centred ? addValueCentred(texts) : addValueBeside(texts);
    texts->addWidget(smallLabel(look.high, sliderEndPixels, Qt::AlignRight | Qt::AlignBottom, this));

    auto* rows = new QVBoxLayout(this);
    rows->setSpacing(0);
    rows->setContentsMargins(0, 0, 0, 0);
    rows->setAlignment(Qt::AlignTop);
    rows->addLayout(texts);
    rows->addWidget(m_pSlider);
}

void HDRSlider::addValueBeside(QHBoxLayout* row)
{
    row->addWidget(m_pNameLabel);
    row->addSpacing(2);
    row->addWidget(m_pSpinBox);
    row->addSpacing(2);
    row->addWidget(m_pUnitLabel);
}

void HDRSlider::addValueCentred(QHBoxLayout* row)
{
    m_pLeftSpacer = new QSpacerItem(4, 0, QSizePolicy::Fixed, QSizePolicy::Fixed);
    m_pRightSpacer = new QSpacerItem(4, 0, QSizePolicy::Fixed, QSizePolicy::Fixed);
    m_pSpinBox->setAlignment(Qt::AlignVCenter);
    auto* group = new QHBoxLayout;
    group->setSpacing(0);
    group->addStretch(8);
    group->addWidget(m_pNameLabel);
    group->addItem(m_pLeftSpacer);
    group->addWidget(m_pSpinBox);
    group->addItem(m_pRightSpacer);
    group->addWidget(m_pUnitLabel);
    group->addStretch(8);
    row->addLayout(group);
}

int HDRSlider::nearestValue(float position) const
{
    const double value = std::round(minimum() + (maximum() - minimum()) * position);
    return value > minimum() ? int(std::min<double>(value, maximum())) : minimum();
}

float HDRSlider::positionOf(int value) const
{
    return maximum() > minimum() ? float(double(value - minimum()) / (maximum() - minimum())) : 0.0f;
}

void HDRSlider::setValueSnapped(int value)
{
    const int before = this->value();
    snapTo(value);
    if (this->value() != before) // if the user returns to the value announced last, that is news again
        m_LastReported.reset();
}

void HDRSlider::snapTo(int value)
{
    // To the nearest multiple of the grating, counted from zero; half-way goes up.
    const int multiple = int(std::floor(double(value + m_iGrating / 2) / m_iGrating));
    const int snapped = multiple * m_iGrating;
    for (QAbstractSlider* slider :
         {static_cast<QAbstractSlider*>(this), static_cast<QAbstractSlider*>(m_pSlider)}) {
        const QSignalBlocker silent(slider);
        slider->setValue(snapped);
    }
    updateSpinBoxValue(snapped);
}

void HDRSlider::setDefaultValue(int value)
{
    m_iDefault = std::clamp(value, minimum(), maximum());
}

void HDRSlider::resetToDefault()
{
    setValueSnapped(m_iDefault);
    m_LastReported.reset();
}

float HDRSlider::relativeValue() const
{
    return positionOf(value());
}

float HDRSlider::relativeValueClamped() const
{
    return std::clamp(relativeValue(), 0.0f, 1.0f);
}

void HDRSlider::setRelativeValue(float position)
{
    setValueSnapped(valueAt(minimum(), maximum(), position));
}

void HDRSlider::setRelativeValueAndMark(float position)
{
    setRelativeValue(position);
    m_LastReported = m_pSlider->value();
}

void HDRSlider::setRelativeValueRounded(float position)
{
    setValueSnapped(nearestValue(position));
}

float HDRSlider::defaultRelative() const
{
    return positionOf(m_iDefault);
}

void HDRSlider::setDefaultRelative(float position)
{
    setDefaultValue(minimum() + int((double(maximum()) - minimum()) * clampedPosition(position)));
}

void HDRSlider::setDefaultRelativeRounded(float position)
{
    m_iDefault = nearestValue(position);
}

void HDRSlider::setName(const QString& text)
{
    m_sName = text;
    m_pNameLabel->setText(text);
    m_pSlider->setAccessibleName(text);
    m_pSpinBox->setAccessibleName(text);
}

void HDRSlider::setGrooveGradient(const QString& stops)
{
    if (stops.size() >= 2)
        m_pSlider->setStyleSheet(grooveStyleSheet(stops));
}

void HDRSlider::setSpinBoxWidth(int width)
{
    m_pSpinBox->setFixedWidth(width);
}

void HDRSlider::setSpinBoxVisible(bool on)
{
    m_pSpinBox->setVisible(on);
    m_pUnitLabel->setVisible(on);
    for (QSpacerItem* spacer : {m_pLeftSpacer, m_pRightSpacer})
        if (spacer)
            spacer->changeSize(on ? 4 : 0, 0, QSizePolicy::Fixed, QSizePolicy::Fixed);
    layout()->invalidate();
}

void HDRSlider::setEnabledSilently(bool on)
{
    const QSignalBlocker silent(this);
    setEnabled(on);
    m_pSpinBox->showNumber(on);
}

void HDRSlider::announceNewValue()
{
    if (m_LastReported == m_pSlider->value())
        return;
    m_LastReported = m_pSlider->value();
    emit valueUpdated();
}

// The bar moved or was released. Without live update a held handle moves only bar and box.
void HDRSlider::sliderUpdated()
{
    const bool held = m_pSlider->isSliderDown();
    if (!held || m_bLiveUpdate) {
        snapTo(m_pSlider->value());
        announceNewValue();
    }
    if (!held)
        emit controlFinished();
    else if (m_bLiveUpdate)
        emit controlUpdated();
}

void HDRSlider::spinboxUpdated()
{
    snapTo(m_pSpinBox->value());
    const QSignalBlocker silent(m_pSpinBox);
    announceNewValue();
    emit controlFinished();
}

// The second press within a short time resets; the release announces the value.
void HDRSlider::sliderClicked()
{
    if (!m_bDoubleClickReset)
        return;
    if (m_LastPress.isValid() && m_LastPress.elapsed() <= doublePressTime) {
        resetToDefault();
        m_pSlider->holdStill();
    }
    m_LastPress.start();
}

void HDRSlider::updateSpinBoxValue(int value)
{
    const QSignalBlocker silent(m_pSpinBox);
    m_pSpinBox->setValue(value);
}

void HDRSlider::paintEvent(QPaintEvent* event)
{
    if (m_bRadius)
        followQuality();
    QAbstractSlider::paintEvent(event);
}

// A radius counts pixels of the calculated picture: with its quality the maximum changes, while the handle stays.
void HDRSlider::followQuality()
{
    const int oldMaximum = maximum();
    const int newMaximum = std::max(int(MP_UI_GetQuality() * m_iOriginalMax * 2 + 0.5), m_iOriginalMin);
    if (newMaximum == oldMaximum)
        return;
    logLine("SliderMax from %d to %d", oldMaximum, newMaximum);

    const QSignalBlocker silent(this), silentBar(m_pSlider), silentBox(m_pSpinBox);
    const float position = relativeValue();
    setRange(m_iOriginalMin, newMaximum);
    if (oldMaximum > 0)
        setDefaultValue(
            int((m_iDefault - m_iOriginalMin) * (double(newMaximum) / oldMaximum) + m_iOriginalMin + 0.5));
    m_pSlider->setRange(m_iOriginalMin, newMaximum);
    m_pSpinBox->setRange(m_iOriginalMin, newMaximum);
    setRelativeValue(position);
}

void HDRSlider::keyPressEvent(QKeyEvent* event)
{
    event->ignore(); // only bar and box take input
}

void HDRSlider::wheelEvent(QWheelEvent* event)
{
    event->ignore();
}
