#pragma once

#include "ui/kit/value_marks.h"

#include <QCheckBox>
#include <QSpinBox>

namespace GUI {

// A number box without arrows that knows a default, and colours its number while it differs from a reference.
class CSpinBox : public QSpinBox
{
    Q_OBJECT
public:
    CSpinBox(int min, int max, QWidget* parent);

    void setDefaultValue(int v);
    void setReferenceValue(int v); // this and the next two show with the next change of the value
    void setReferenceEnabled(bool on) { m_Tag.enabled = on; }
    void setHighlightColor(QColor c) { m_Tag.colour = c; }
    void setStyleTemplate(const QString& s);
    bool isAtReference() const { return m_Tag.enabled && value() == m_iReference; }
    bool isDefault() const { return value() == m_iDefault; }

    void setValue(int v, bool silent);
    void resetToDefault(bool silent);

signals:
    void SigValueChanged();

protected:
    void wheelEvent(QWheelEvent* event) override;
    void focusInEvent(QFocusEvent* event) override;
    void focusOutEvent(QFocusEvent* event) override;

private:
    void ValueChanged();
    void updateStyle();

    ColourTag m_Tag;
    int m_iDefault;
    int m_iReference;
    LastTold m_Told;
};

// A check box that colours its box while the state differs from a reference.
class CCheckBox : public QCheckBox
{
    Q_OBJECT
public:
    explicit CCheckBox(QWidget* parent);

    void setReferenceState(bool state) { m_bReference = state; } // shows, like the next two, with the next change
    void setReferenceEnabled(bool on) { m_Tag.enabled = on; }
    void setHighlightColor(QColor c) { m_Tag.colour = c; }
    bool isAtReference() const { return m_Tag.enabled && isChecked() == m_bReference; }

    void setChecked(bool on, bool silent);

signals:
    void SigValueChanged();

private:
    void Toggled();
    void updateStyle();

    ColourTag m_Tag;
    bool m_bReference = false;
    LastTold m_Told{false};
};

} // namespace GUI
