#include "ui/kit/parameter_slider.h"

#include "core/settings.h"
#include "ui/kit/ranged_values.h"
#include <algorithm>
#include <cmath>
#include <cstdio>
#include <QHBoxLayout>
#include <QKeyEvent>
#include <QLabel>
#include <QLineEdit>
#include <QMouseEvent>
#include <QSignalBlocker>
#include <QVBoxLayout>
#include <QWheelEvent>

namespace {

constexpr int doublePressTime = 200; // milliseconds

/// About a twentieth of the range, as a round number.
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

/// Where there is room, names take the same width, so that the values of several sliders stand below each other.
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
    QFont font;
    font.setPixelSize(pixelSize);
    label->setFont(font);
    label->setAlignment(alignment);
    return label;
}

/// 0 to 1, also for what is no number.
float clampedPosition(float position)
{
    return position > 0 ? std::min(position, 1.0f) : 0.0f;
}

} // namespace

ParameterBar::ParameterBar(QWidget* parent) : QSlider(Qt::Horizontal, parent)
{
    setFixedHeight(14);
}

void ParameterBar::mouseMoveEvent(QMouseEvent* event)
{
    if (!m_heldStill)
        QSlider::mouseMoveEvent(event);
}

void ParameterBar::mouseReleaseEvent(QMouseEvent* event)
{
    m_heldStill = false;
    // The formula reaches one value beyond both ends, so that the outermost pixels give the ends for sure.
    if (event->button() == Qt::LeftButton && !isSliderDown() && width() > 0)
        setValue(minimum() - 1 + int(event->position().x() / width() * (maximum() - minimum() + 2)));
    QSlider::mouseReleaseEvent(event);
}

void ParameterBar::keyPressEvent(QKeyEvent* event)
{
    if (m_lastKey.isValid() && m_lastKey.elapsed() < m_keyInterval)
        return;
    m_lastKey.start();
    QSlider::keyPressEvent(event);
}

void ParameterBar::wheelEvent(QWheelEvent* event)
{
    event->ignore(); // the panel scrolls
}

ParameterValueBox::ParameterValueBox(QWidget* parent) : QSpinBox(parent)
{
    setFocusPolicy(Qt::StrongFocus);
    setFixedWidth(40);
    setButtonSymbols(QAbstractSpinBox::NoButtons);
    setContextMenuPolicy(Qt::NoContextMenu);
    setKeyboardTracking(false);
}

void ParameterValueBox::showNumber(bool on)
{
    lineEdit()->setVisible(on);
}

void ParameterValueBox::wheelEvent(QWheelEvent* event)
{
    if (hasFocus())
        QSpinBox::wheelEvent(event);
    else
        event->ignore();
}

HDRSlider::HDRSlider(QWidget* parent, const QString& name, const QString& lowText, const QString& highText,
                     const QString& unit, int minimum, int maximum, int singleStep, int grating, bool liveUpdate,
                     QString gradientStops, bool centredLayout)
    : QAbstractSlider(parent), m_pSpinBox(new ParameterValueBox(this)), m_pSlider(new ParameterBar(this)),
      m_sName(name), m_sUnit(unit), m_iGrating(std::max(grating, 1)), m_iOriginalMin(minimum),
      m_iOriginalMax(maximum), m_bLiveUpdate(liveUpdate)
{
    setRange(minimum, maximum);
    setSingleStep(singleStep == automaticStep ? stepForRange(minimum, maximum) : singleStep);
    setPageStep(0);
    setDefaultRelative(0.5f);

    const Qt::Alignment nameSide = centredLayout ? Qt::AlignLeft : Qt::AlignRight;
    m_pNameLabel = centredLayout ? smallLabel(name, 10, nameSide | Qt::AlignVCenter, this)
                                 : smallLabel<NameLabel>(name, 10, nameSide | Qt::AlignVCenter, this);
    m_pUnitLabel = smallLabel(unit, 11, Qt::AlignLeft | Qt::AlignVCenter, this);
    m_pSpinBox->setRange(minimum, maximum);
    m_pSlider->setRange(minimum, maximum);
    m_pSlider->setSingleStep(this->singleStep());
    m_pSlider->setPageStep(0);
    setGrooveGradient(gradientStops);

    auto* texts = new QHBoxLayout;
    texts->setSpacing(0);
    texts->addWidget(smallLabel(lowText, 9, Qt::AlignLeft | Qt::AlignBottom, this));
    centredLayout ? addValueCentred(texts) : addValueBeside(texts);
    texts->addWidget(smallLabel(highText, 9, Qt::AlignRight | Qt::AlignBottom, this));

    auto* rows = new QVBoxLayout(this);
    rows->setSpacing(0);
    rows->setContentsMargins(0, 0, 0, 0);
    rows->setAlignment(Qt::AlignTop);
    rows->addLayout(texts);
    rows->addWidget(m_pSlider);

    // The box shows a new position before anybody hears of it.
    connect(m_pSlider, &QSlider::valueChanged, this, &HDRSlider::updateSpinBoxValue);
    connect(m_pSlider, &QSlider::valueChanged, this, &HDRSlider::sliderUpdated);
    connect(m_pSlider, &QSlider::sliderReleased, this, &HDRSlider::sliderUpdated);
    connect(m_pSlider, &QSlider::sliderPressed, this, &HDRSlider::sliderClicked);
    connect(m_pSpinBox, &QSpinBox::valueChanged, this, &HDRSlider::spinboxUpdated);
}

HDRSlider::HDRSlider(QWidget* parent, const QString& name, const QString& lowText, const QString& highText,
                     bool centredLayout)
    : HDRSlider(parent, name, lowText, highText, tr("%"), 0, 100, automaticStep, 1, false, QString(), centredLayout)
{
}

HDRSlider::HDRSlider(QWidget* parent, const QString& lowText, const QString& highText)
    : HDRSlider(parent, "UNDEFINED", lowText, highText, "XXX", 0, 100, automaticStep, 1, false, QString(), false)
{
    m_pNameLabel->hide();
    setSpinBoxVisible(false);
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

int HDRSlider::bounded(double value) const
{
    return value > minimum() ? int(std::min<double>(value, maximum())) : minimum();
}

void HDRSlider::setValueSnapped(int value)
{
    const int before = this->value();
    snapTo(value);
    if (this->value() != before) // if the user returns to the value announced last, that is news again
        m_lastReported.reset();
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
    m_lastReported.reset();
}

float HDRSlider::relativeValue() const
{
    return maximum() > minimum() ? float(double(value() - minimum()) / (maximum() - minimum())) : 0.0f;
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
    m_lastReported = m_pSlider->value();
}

void HDRSlider::setRelativeValueRounded(float position)
{
    setValueSnapped(bounded(std::round(minimum() + (maximum() - minimum()) * position)));
}

float HDRSlider::defaultRelative() const
{
    return maximum() > minimum() ? float(double(m_iDefault - minimum()) / (maximum() - minimum())) : 0.0f;
}

void HDRSlider::setDefaultRelative(float position)
{
    setDefaultValue(minimum() + int((double(maximum()) - minimum()) * clampedPosition(position)));
}

void HDRSlider::setDefaultRelativeRounded(float position)
{
    m_iDefault = bounded(std::round(minimum() + (maximum() - minimum()) * position));
}

void HDRSlider::setName(const QString& text)
{
    m_sName = text;
    m_pNameLabel->setText(text);
}

void HDRSlider::setGrooveGradient(const QString& stops)
{
    if (stops.size() >= 2)
        m_pSlider->setStyleSheet(
            "QSlider::groove:horizontal { background: qlineargradient(x1:0, y1:0, x2:1, y2:0, " + stops + "); }");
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
    if (m_lastReported == m_pSlider->value())
        return;
    m_lastReported = m_pSlider->value();
    emit valueUpdated();
}

/// The bar moved or was released. Without live update a held handle moves only bar and box.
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

/// The second press within a short time resets; the release announces the value.
void HDRSlider::sliderClicked()
{
    if (!m_bDoubleClickReset)
        return;
    if (m_lastPress.isValid() && m_lastPress.elapsed() <= doublePressTime) {
        resetToDefault();
        m_pSlider->holdStill();
    }
    m_lastPress.start();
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

/// A radius counts pixels of the calculated picture: with its quality the maximum changes, while the handle stays.
void HDRSlider::followQuality()
{
    const int oldMaximum = maximum();
    const int newMaximum = std::max(int(MP_UI_GetQuality() * m_iOriginalMax * 2 + 0.5), m_iOriginalMin);
    if (newMaximum == oldMaximum)
        return;
    std::printf("SliderMax from %d to %d\n", oldMaximum, newMaximum);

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
