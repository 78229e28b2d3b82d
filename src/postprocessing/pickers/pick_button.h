#pragma once

#include "ui/kit/input_capture.h"

#include <QPushButton>

class QLabel;

// While this button is down, each click on the main window's picture picks from it. Anything else ends that.
class PickButton : public QPushButton, public IGlobalStateReceiver
{
    Q_OBJECT

public:
    enum Tool { Crosshair, Pipette };
    explicit PickButton(Tool tool);
    ~PickButton() override;

    static void setTarget(QLabel* picture);
    static QColor colourAt(QPointF place); // invalid without a picture

signals:
    void picked(QPointF place); // 0..1 of the picture

protected:
    void globalStateStarted() override;
    void globalStateFinished() override;
    bool globalStateEvent(QObject* watched, QEvent* event) override;

private:
    const Tool m_Tool;
    bool m_bPressed = false;     // the capture has taken the press of a button, and takes its release
    bool m_bJustStopped = false; // by a click on this button
};
