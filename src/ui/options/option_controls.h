#pragma once

#include <functional>
#include <QObject>
#include <vector>

class HDRSlider;
class QAbstractButton;
class QComboBox;
class QDoubleSpinBox;
class QGroupBox;
class QLineEdit;
class QSpinBox;

// Ties the controls of a window to the record that it edits: what the user does goes into the record at once. All
// of them hold what the type of the member suggests; a list gives the index of its entry.
class OptionControls : public QObject
{
    Q_OBJECT

public:
    explicit OptionControls(QObject* parent);

    void tie(QAbstractButton* button, bool& member);
    void tie(QGroupBox* group, bool& member);
    void tie(QComboBox* list, int& member);
    void tie(QSpinBox* box, int& member);
    void tie(QDoubleSpinBox* box, double& member);
    void tie(QLineEdit* line, QString& member);
    void tie(HDRSlider* slider, int& member);
    // A row of buttons with the numbers from `first` on, of which one is pressed. With a number for `none`, another
    // click releases it.
    void tieRow(const QList<QAbstractButton*>& buttons, int& member, int first = 0, int none = -1);

    void showValues(); // from the record into the controls, silently

signals:
    void edited();  // by the user
    void changed(); // that, or showValues() was called: whatever follows from the record is shown anew

private:
    // `show` puts a value into the control; `edit` is its signal with the new one.
    template <typename Control, typename Show, typename Edited, typename Value>
    void tieBy(Control* control, Show show, Edited edit, Value& member);

    std::vector<std::function<void()>> m_Shows;
};
