#include "ui/windows/window_place.h"

#include "ui/main_window_interface.h"

#include <algorithm>
#include <QScreen>
#include <QWidget>

// All places are those of the contents. The window manager adds the frame when it likes, so a place that counts it
// in would lie lower each time.

void WindowPlace::open(QWidget& window)
{
    const QWidget* const main = g_pMainWindow ? g_pMainWindow->widget() : nullptr;
    const QWidget& around = main ? *main : window;
    const QRect desktop = around.screen()->availableGeometry();
    QRect place({}, window.size());
    // At the start a maximised window still has its former size.
    place.moveCenter(main && !main->isMaximized() ? main->geometry().center() : desktop.center());
    // A window larger than the main window keeps its title bar on the screen.
    const QPoint least = desktop.topLeft() + around.geometry().topLeft() - around.frameGeometry().topLeft();
    place.moveTo(std::max(place.left(), least.x()), std::max(place.top(), least.y()));

    if (m_Chosen && around.screen()->virtualGeometry().intersects({*m_Chosen, place.size()}))
        place.moveTo(*m_Chosen);
    m_Opened = place.topLeft();
    window.setGeometry(place);
}

void WindowPlace::follow(const QWidget& window)
{
    if (const QPoint now = window.geometry().topLeft(); window.isVisible() && now != m_Opened)
        m_Chosen = now;
}
