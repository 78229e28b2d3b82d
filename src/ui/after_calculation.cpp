/*
 * Polls every 10 milliseconds while a calculation runs; the timer stops before the work, which may
 * therefore request again.
 */
#include "ui/after_calculation.h"

#include "core/settings.h"

AfterCalculation::AfterCalculation(std::function<void()> work) : m_Work(std::move(work))
{
    m_Timer.setInterval(10);
    m_Timer.callOnTimeout([this] { request(); });
}

void AfterCalculation::request()
{
    if (MP_UI_GetCalculating())
        return m_Timer.start();
    m_Timer.stop();
    m_Work();
}
