#pragma once

#include "ui/kit/parameter_inputs.h"

#include <optional>
#include <QAbstractSlider>
#include <QElapsedTimer>

class QHBoxLayout;
class QLabel;
class QSpacerItem;

// An integer parameter: name, value box with unit, texts for both ends, and a bar below them.
//
// Every value is snapped to the grating. A double press on the handle returns to the default. Setters are silent;
// signals tell only what the user did:
// - valueUpdated: there is a new value, calculate with it;
// - controlUpdated: with live update, after each movement of the held handle;
// - controlFinished: the user let go, also when the value stayed the same.
class HDRSlider : public QAbstractSlider
{
    Q_OBJECT
public:
    static constexpr int automaticStep = 5; // a single step that suits the range

    struct Look
    {
        QString name = {}, low = {}, high = {}; // the last two stand at its ends
        QString unit = "%";
        int minimum = 0, maximum = 100;
        int step = automaticStep; // of a key
        int grating = 1;
        bool live = false;    // tells values while the handle is held
        QString groove = {};  // the stops of a gradient in a Qt style sheet
        bool centred = false; // name and value stand in the middle
    };

    HDRSlider(QWidget* parent, const Look& look);
    HDRSlider(QWidget* parent, const QString& name, const QString& lowText, const QString& highText,
              const QString& unit, int minimum, int maximum, int singleStep, int grating, bool liveUpdate,
              QString gradientStops, bool centredLayout);
    // 0 to 100 percent.
    HDRSlider(QWidget* parent, const QString& name, const QString& lowText, const QString& highText,
              bool centredLayout);
    // 0 to 100 without name and value: only the bar and the texts of its ends.
    HDRSlider(QWidget* parent, const QString& lowText, const QString& highText);

    void setValueSnapped(int value);
    void setDefaultValue(int value);
    void resetToDefault();

    // Positions from 0 to 1 over the range. Every value survives setRelativeValue(relativeValue()).
    float relativeValue() const;
    float relativeValueClamped() const;
    void setRelativeValue(float position);
    void setRelativeValueAndMark(float position); // and take it for known: the same value is not announced again
    void setRelativeValueRounded(float position);
    float defaultRelative() const;
    void setDefaultRelative(float position);
    void setDefaultRelativeRounded(float position);

    void setName(const QString& text);
    QString getName() const { return m_sName; }
    QString getUnit() const { return m_sUnit; }
    void setGrooveGradient(const QString& stops);
    void setSpinBoxWidth(int width);
    void setSpinBoxVisible(bool on);
    void setEnabledSilently(bool on); // a disabled slider shows no number

    void setLiveUpdate(bool on) { m_bLiveUpdate = on; }
    void setDoubleClickReset(bool on) { m_bDoubleClickReset = on; }
    void setRadius(bool on) { m_bRadius = on; } // the maximum follows the calculation quality
    void setKeyInterval(double milliseconds) { m_pSlider->setKeyInterval(milliseconds); }

signals:
    void valueUpdated();
    void controlUpdated();
    void controlFinished();

protected:
    void paintEvent(QPaintEvent* event) override;
    void keyPressEvent(QKeyEvent* event) override;
    void wheelEvent(QWheelEvent* event) override;

private:
    void snapTo(int value);
    void spinboxUpdated();
    void sliderUpdated();
    void sliderClicked();
    void updateSpinBoxValue(int value);
    void announceNewValue();
    void followQuality();
    int nearestValue(float position) const;
    float positionOf(int value) const;
    void arrange(const Look& look);
    void addValueBeside(QHBoxLayout* row);
    void addValueCentred(QHBoxLayout* row);

    ParameterValueBox* m_pSpinBox;
    ParameterBar* m_pSlider;
    QLabel* m_pNameLabel;
    QLabel* m_pUnitLabel;
    QSpacerItem* m_pLeftSpacer = nullptr; // both only in the centred layout
    QSpacerItem* m_pRightSpacer = nullptr;
    QString m_sName;
    QString m_sUnit;
    QElapsedTimer m_LastPress;
    std::optional<int> m_LastReported;
    int m_iDefault = 0;
    int m_iGrating;
    int m_iOriginalMin;
    int m_iOriginalMax;
    bool m_bLiveUpdate;
    bool m_bDoubleClickReset = true;
    bool m_bRadius = false;
};
