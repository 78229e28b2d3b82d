/*
 * A number box and a check box that announce a changed value once and colour it while it differs
 * from an enabled reference. User input arrives through Qt's change signal in ValueChanged() or
 * Toggled(). The setters block that signal and do the same work themselves, so that they can stay
 * silent.
 */
#include "ui/kit/value_widgets.h"

#include "ui/kit/ranged_values.h"
#include <QSignalBlocker>
#include <QWheelEvent>

namespace GUI {

// Default, reference and last told value all start in the middle, 50 for 0 to 100, so the starting
// value is no news.
CSpinBox::CSpinBox(int min, int max, QWidget* parent)
    : QSpinBox(parent), m_iDefault((min + max) / 2), m_iReference(m_iDefault), m_Told{m_iDefault}
{
    setRange(min, max);
    QSpinBox::setValue(m_iDefault);
    setButtonSymbols(QAbstractSpinBox::NoButtons);
    setContextMenuPolicy(Qt::NoContextMenu);
    setCorrectionMode(QAbstractSpinBox::CorrectToPreviousValue);
    // Typing 120 reports 120 once it is complete, not 1 and 12 on the way.
    setKeyboardTracking(false);
    setFocusPolicy(Qt::StrongFocus);
    connect(this, &QSpinBox::valueChanged, this, &CSpinBox::ValueChanged);
}

void CSpinBox::setDefaultValue(int v)
{
    // Clamped to the range of this moment; a later setRange() doesn't adjust it.
    m_iDefault = clampInt(v, minimum(), maximum());
}

void CSpinBox::setReferenceValue(int v)
{
    m_iReference = clampInt(v, minimum(), maximum());
}

void CSpinBox::setStyleTemplate(const QString& s)
{
    m_Tag.styleTemplate = s;
    updateStyle();
}

void CSpinBox::setValue(int v, bool silent)
{
    {
        // This silences valueChanged for every listener, so a value set here is announced by
        // SigValueChanged alone.
        const QSignalBlocker blocker(this);
        QSpinBox::setValue(v);
    }
    // isNews() stands first because it also records the value: a silent one counts as told.
    // value() is asked instead of v, which the box may have clamped.
    if (m_Told.isNews(value()) && !silent)
        emit SigValueChanged();
    updateStyle();
}

void CSpinBox::resetToDefault(bool silent)
{
    if (!isDefault())
        setValue(m_iDefault, silent);
}

void CSpinBox::ValueChanged()
{
    updateStyle();
    if (m_Told.isNews(value()))
        emit SigValueChanged();
}

void CSpinBox::updateStyle()
{
    m_Tag.apply(this, value() != m_iReference, "QSpinBox { color: COLOR_TAG; }");
}

void CSpinBox::wheelEvent(QWheelEvent* event)
{
    if (hasFocus())
        QSpinBox::wheelEvent(event);
    else
        event->ignore(); // the panel around it scrolls
}

void CSpinBox::focusInEvent(QFocusEvent* event)
{
    // Only a box that has the focus accepts it by wheel; otherwise scrolling a panel would catch
    // on each box under the pointer.
    setFocusPolicy(Qt::WheelFocus);
    QSpinBox::focusInEvent(event);
}

void CSpinBox::focusOutEvent(QFocusEvent* event)
{
    setFocusPolicy(Qt::StrongFocus);
    QSpinBox::focusOutEvent(event);
}

CCheckBox::CCheckBox(QWidget* parent) : QCheckBox(parent)
{
    connect(this, &QCheckBox::toggled, this, &CCheckBox::Toggled);
}

void CCheckBox::setChecked(bool on, bool silent)
{
    {
        const QSignalBlocker blocker(this);
        QCheckBox::setChecked(on);
    }
    // The state is recorded even when silent, so the user's next toggle is news again.
    if (m_Told.isNews(on) && !silent)
        emit SigValueChanged();
    updateStyle();
}

void CCheckBox::Toggled()
{
    updateStyle();
    if (m_Told.isNews(isChecked()))
        emit SigValueChanged();
}

void CCheckBox::updateStyle()
{
    m_Tag.apply(this, isChecked() != m_bReference,
                "QCheckBox::indicator:checked { background: COLOR_TAG; }"
                "QCheckBox::indicator:unchecked { background: COLOR_TAG; }");
}

} // namespace GUI
