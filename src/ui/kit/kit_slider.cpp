/*
 * Joins a slider, captions and an optional number box into one control with one whole number.
 * Whatever the source of a change, take clamps it and brings both parts into line; announceValue
 * and announceFinish then tell the outside. Keeping these steps apart lets a drag report its
 * values as it goes, or not until the end, and finish just once. The relative methods map 0 to 1
 * onto the range and back.
 */
#include "ui/kit/kit_slider.h"

#include "ui/kit/interpolation.h"
#include "ui/kit/ranged_values.h"
#include "ui/kit/slider_looks.h"
#include "ui/kit/value_widgets.h"
#include <QGridLayout>
#include <QHBoxLayout>
#include <QVBoxLayout>
#include <utility>

namespace GUI {

namespace {

int stepForRange(int range)
{
    static constexpr struct
    {
        int from, step;
    } steps[] = {{15000, 1000}, {7500, 500}, {3000, 250}, {1500, 100}, {750, 50},
                 {300, 25},     {150, 10},   {60, 5},     {30, 2}};
    // The rows fall from large to small, so the first that fits is the right one: a range of 100
    // passes 150 and stops at 60, which gives 5. Below 30 the step is 1.
    for (const auto& row : steps)
        if (range >= row.from)
            return row.step;
    return 1;
}

COpacityLabel* smallLabel(const QString& text, int pixelSize, QWidget* parent)
{
    auto* label = new COpacityLabel(text, parent);
    label->setFont(fontOfPixels(pixelSize));
    return label;
}

template <class Layout> Layout* tightLayout()
{
    auto* layout = new Layout;
    layout->setContentsMargins(0, 0, 0, 0);
    layout->setSpacing(0);
    return layout;
}

} // namespace

// Without a number box the range is 0 to 100, and the value starts at 50.
CSlider::CSlider(QWidget* parent, const QString& title, const QString& leftCaption, const QString& rightCaption)
    : CSlider(parent, title, leftCaption, rightCaption, QString(), 0, 100, false)
{
}

CSlider::CSlider(QWidget* parent, const QString& title, const QString& leftCaption, const QString& rightCaption,
                 const QString& unit, int min, int max)
    : CSlider(parent, title, leftCaption, rightCaption, unit, min, max, true)
{
}

CSlider::CSlider(QWidget* parent, const QString& title, const QString& leftCaption, const QString& rightCaption,
                 const QString& unit, int min, int max, bool withSpinBox)
    : QWidget(parent), m_iMinimum(min), m_iMaximum(max), m_iValue((min + max) / 2), m_Told{m_iValue},
      m_pSlider(new COpacitySlider(min, max, this)), m_pLeftCaption(smallLabel(leftCaption, sliderEndPixels, this)),
      m_pTitle(smallLabel(title, sliderNamePixels, this)),
      m_pRightCaption(smallLabel(rightCaption, sliderEndPixels, this))
{
    // Three columns, so that the number box stands at the same place in every row of a panel.
    QHBoxLayout* columns[3];
    auto* texts = tightLayout<QGridLayout>();
    for (int i = 0; i < 3; ++i)
        texts->addLayout(columns[i] = tightLayout<QHBoxLayout>(), 0, i);

    columns[0]->addWidget(m_pLeftCaption, 0, Qt::AlignLeft | Qt::AlignBottom);
    columns[0]->addStretch();
    // Beside a number box the title ends the first column, next to the number. Without one it has
    // the middle column to itself, and m_pSpinBox and m_pUnit aren't created, so the other methods
    // test for the box.
    if (withSpinBox) {
        columns[0]->addWidget(m_pTitle, 0, Qt::AlignRight | Qt::AlignVCenter);
        columns[1]->addSpacing(2);
        m_pSpinBox = new CSpinBox(min, max, this);
        m_pSpinBox->setFixedWidth(40);
        m_pUnit = smallLabel(unit, sliderNamePixels, this);
        columns[2]->addWidget(m_pSpinBox, 0, Qt::AlignLeft | Qt::AlignVCenter);
        columns[2]->addSpacing(2);
        columns[2]->addWidget(m_pUnit, 0, Qt::AlignLeft | Qt::AlignVCenter);
        connect(m_pSpinBox, &CSpinBox::SigValueChanged, this, &CSlider::SpinBoxUpdated);
    } else {
        columns[1]->addWidget(m_pTitle, 0, Qt::AlignCenter);
    }
    columns[2]->addStretch();
    columns[2]->addWidget(m_pRightCaption, 0, Qt::AlignRight | Qt::AlignBottom);

    auto* rows = tightLayout<QVBoxLayout>();
    setLayout(rows);
    rows->addSpacing(4);
    rows->addLayout(texts);
    rows->addWidget(m_pSlider);

    m_pSlider->setSingleStep(stepForRange(max - min));
    // The title is a separate label, so slider and box need it as their own name for a screen
    // reader.
    m_pSlider->setAccessibleName(title);
    if (m_pSpinBox)
        m_pSpinBox->setAccessibleName(title);
    connect(m_pSlider, &COpacitySlider::SigValueChanged, this, &CSlider::SliderUpdated);
    // The release leads to the same slot, since SliderUpdated tells by isSliderDown whether the
    // drag is over.
    connect(m_pSlider, &COpacitySlider::SigSliderReleased, this, &CSlider::SliderUpdated);
}

// Brings value, slider and number box to the same clamped number. It emits none of this class's
// signals; that is left to the announce methods.
void CSlider::take(int v)
{
    m_iValue = clampInt(v, m_iMinimum, m_iMaximum);
    m_pSlider->setValue(m_iValue, true);
    if (m_pSpinBox)
        m_pSpinBox->setValue(m_iValue, true);
}

void CSlider::announceValue(bool silent)
{
    if (!m_Told.isNews(m_iValue))
        return;
    // Noted in silence too, as announceFinish clears it again. Without news there is no finish to
    // report either.
    m_bFinishPending = true;
    if (!silent)
        emit SigValueChanged();
}

void CSlider::announceFinish(bool silent)
{
    // The flag is cleared even when silent, so a silent change leaves no finish behind for a later
    // call to report.
    if (std::exchange(m_bFinishPending, false) && !silent)
        emit SigControlFinished();
}

void CSlider::setValue(int v, bool silent)
{
    take(v);
    announceValue(silent);
    announceFinish(silent);
}

// Dragged from 50 to 60 with m_bTracking, it reports each new value on the way and finishes once
// on release. Without tracking, value and finish both wait for the release.
void CSlider::SliderUpdated()
{
    take(m_pSlider->value());
    const bool dragged = m_pSlider->isSliderDown();
    if (!dragged || m_bTracking)
        announceValue(false);
    if (!dragged)
        announceFinish(false);
}

void CSlider::SpinBoxUpdated()
{
    // A number from the box counts as a completed change, so value and finish are announced
    // together.
    setValue(m_pSpinBox->value(), false);
}

float CSlider::relative() const
{
    return relativeValue(m_iMinimum, m_iMaximum, m_iValue);
}

void CSlider::setRelative(float t, bool silent)
{
    // In a range of -100 to 100, 0.25 gives -50. lerpInt clamps, so t beyond 0 to 1 ends at a
    // limit.
    setValue(lerpInt(m_iMinimum, m_iMaximum, t), silent);
}

void CSlider::setDefaultRelative(float t)
{
    m_pSlider->setDefaultValue(lerpInt(m_iMinimum, m_iMaximum, t));
}

void CSlider::setReferenceRelative(float t)
{
    m_pSlider->setReferenceValue(lerpInt(m_iMinimum, m_iMaximum, t));
}

// Replaces QWidget's method, which isn't virtual, for callers that hold a CSlider. Only the parts
// that can be operated change; the captions and the widget's own enabled state stay as they are.
void CSlider::setEnabled(bool on)
{
    m_pSlider->setEnabled(on);
    if (m_pSpinBox)
        m_pSpinBox->setEnabled(on);
}

void CSlider::setOpacity(float o)
{
    if (m_pSpinBox)
        return; // a number box can't fade
    // Generic because labels and slider are different classes, each with its own opacity member.
    // Setting that doesn't repaint, hence the update.
    const auto fade = [o](auto* part) {
        part->opacity = o;
        part->update();
    };
    fade(m_pLeftCaption);
    fade(m_pRightCaption);
    fade(m_pTitle);
    fade(m_pSlider);
}

} // namespace GUI
