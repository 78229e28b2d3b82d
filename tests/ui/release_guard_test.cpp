/*
 * Feeds hand-made mouse events to a view whose button release never arrives, as happens when it is
 * let go elsewhere. noticeLostReleases() must be called first. After it, the next event that
 * proves the button is up has to give the view the missing release, once and at the last place it
 * knew.
 */
#include "ui/kit/release_guard.h"

#include <gtest/gtest.h>
#include <QApplication>
#include <QLabel>
#include <QMouseEvent>
#include <QPushButton>
#include <QWindow>
#include <vector>

namespace {

struct View : QLabel
{
    explicit View(QWidget* parent) : QLabel(parent) {}
    // QLabel would ignore the press and pass it on to its parent.
    void mousePressEvent(QMouseEvent* event) override { event->accept(); }
    void mouseReleaseEvent(QMouseEvent* event) override
    {
        released.push_back(event->button());
        place = event->position().toPoint();
    }
    std::vector<Qt::MouseButton> released;
    QPoint place;
};

void send(QObject* receiver, QEvent::Type type, QPoint place, Qt::MouseButton button, Qt::MouseButtons held)
{
    QMouseEvent event(type, place, place, button, held, {});
    QCoreApplication::sendEvent(receiver, &event);
}

} // namespace

TEST(ReleaseGuard, AViewHearsOfAReleaseThatItsWindowHasMissed)
{
    noticeLostReleases();
    QWidget window;
    View view(&window);
    QPushButton button(&window);
    int clicks = 0;
    QObject::connect(&button, &QPushButton::clicked, [&] { ++clicks; });
    window.show();
    QWindow* const native = window.windowHandle();

    // A second press of a button that counts as held, or a move with none held, shows that the
    // release was missed.
    for (const Qt::MouseButton held : {Qt::LeftButton, Qt::RightButton})
        for (const bool returnsWithAClick : {false, true}) {
            view.released.clear();
            send(&view, QEvent::MouseButtonPress, {1, 1}, held, held);
            send(&view, QEvent::MouseMove, {5, 3}, Qt::NoButton, held);
            EXPECT_TRUE(view.released.empty());
            if (returnsWithAClick)
                send(native, QEvent::MouseButtonPress, {90, 90}, held, held);
            else
                send(&button, QEvent::MouseMove, {90, 90}, Qt::NoButton, {});
            EXPECT_EQ(view.released, std::vector{held});
            EXPECT_EQ(view.place, QPoint(5, 3));
            // The release has been made up for already, so another move without buttons must not
            // add one.
            send(&view, QEvent::MouseMove, {9, 9}, Qt::NoButton, {});
            EXPECT_EQ(view.released.size(), 1);
        }

    // A release handed to the push button here would count as a click that the user never made.
    send(&button, QEvent::MouseButtonPress, {1, 1}, Qt::LeftButton, Qt::LeftButton);
    send(&view, QEvent::MouseMove, {1, 1}, Qt::NoButton, {});
    EXPECT_EQ(clicks, 0);
}
