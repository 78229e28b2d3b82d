#pragma once

#include <QLabel>

// A picture, and in its corner a speedometer that shows how fast it was calculated.
class SpeedDial : public QLabel
{
public:
    static constexpr float reach = 120; // degrees to either side

    void setFrameTime(float milliseconds) { m_fTargetAngle = angleFor(milliseconds); }
    void rest() { m_fTargetAngle = m_fShownAngle = -reach; }
    static float angleFor(float milliseconds);

protected:
    void paintEvent(QPaintEvent* event) override;

private:
    const QImage m_Face{":/images/Tacho.png"};
    float m_fTargetAngle = -reach, m_fShownAngle = -reach;
};
