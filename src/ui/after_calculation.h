#pragma once

#include <functional>
#include <QTimer>

// Work that must not happen inside a calculation, which handles events while pictures are freed or change their
// size. It is done at once when none runs, else when that has ended: once, however often it was asked for.
class AfterCalculation
{
public:
    explicit AfterCalculation(std::function<void()> work);

    void request();
    void cancel() { m_Timer.stop(); }
    bool isWaiting() const { return m_Timer.isActive(); }

private:
    const std::function<void()> m_Work;
    QTimer m_Timer;
};
