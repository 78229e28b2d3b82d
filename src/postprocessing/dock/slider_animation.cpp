#include "postprocessing/dock/slider_animation.h"

#include "core/settings.h"
#include "core/stopwatch.h"
#include "ui/kit/parameter_slider.h"
#include "ui/main_window_interface.h"
#include "ui/program_state.h"
#include "ui/waiting_input.h"

#include <algorithm>
#include <utility>

namespace {

constexpr int steps = 1500; // up, down, and back to where it was
constexpr float stepWidth = 1 / 750.0f;
constexpr double stepTime = 3.5; // milliseconds

// Low quality, and input that only the animation hears. The application looks at the mark.
class Playback
{
public:
    Playback(HDRSlider& slider, float start, const std::function<void(float)>& store)
        : m_Slider(slider), m_fStart(start), m_Store(store)
    {
        MP_UI_SetSampleRate(0.45f);
        MP_UI_SetKernelExponent(std::max(m_fKernelExponent, 3.5f));
        MP_UI_SetAnimationCancel(0);
        MP_UI_SetAnimationRunning(1);
    }
    ~Playback()
    {
        stop();
        getProgramState()->m_bRealTimeMode = m_bRealTime;
    }
    Playback(const Playback&) = delete;
    Playback& operator=(const Playback&) = delete;

    bool isRunning() const { return MP_UI_GetAnimationRunning() && !MP_UI_GetAnimationCancel(); }

    // The value is stored before clicks that wait can select something else. Real time lasts for one more picture.
    void stop()
    {
        if (std::exchange(m_bStopped, true))
            return;
        MP_UI_SetSampleRate(m_fSampleRate);
        MP_UI_SetKernelExponent(m_fKernelExponent);
        if (MP_UI_GetAnimationCancel())
            m_Store(m_Slider.relativeValue());
        else {
            m_Slider.setRelativeValueAndMark(m_fStart);
            m_Store(m_fStart);
        }
        MP_UI_SetAnimationRunning(0);
    }

private:
    HDRSlider& m_Slider;
    const float m_fStart;
    const std::function<void(float)>& m_Store;
    const bool m_bRealTime = std::exchange(getProgramState()->m_bRealTimeMode, true);
    const float m_fSampleRate = MP_UI_GetSampleRate();
    const float m_fKernelExponent = MP_UI_GetKernelExponent();
    bool m_bStopped = false;
};

} // namespace

bool playSlider(HDRSlider& slider, float start, const std::function<void(float)>& store,
                const std::function<void()>& calculate)
{
    Playback playback(slider, start, store);
    double debt = 0; // of the last picture, which the next steps pay off without one of their own
    for (int step = 1; step <= steps; ++step) {
        handleWaitingInput();
        if (!playback.isRunning())
            break;
        const float way = start + float(step) * stepWidth;
        slider.setRelativeValue(way <= 1 ? way : way <= 2 ? 2 - way : way - 2);
        if (debt >= stepTime) {
            debt -= stepTime;
            continue;
        }
        if (g_pMainWindow)
            g_pMainWindow->setAnimationInfo(slider.getName() + ' ' + QString::number(slider.value()) +
                                            slider.getUnit());
        const double begin = MP_getTime();
        store(slider.relativeValue());
        calculate();
        debt = MP_getElapsedSince(begin);
    }
    const bool toTheEnd = !MP_UI_GetAnimationCancel();
    playback.stop();
    calculate();
    return toTheEnd;
}
