#pragma once

// What a user's hands do to windows. Clicks and keys take the window system's way, so a window that is blocked or
// covered by another gets none.

#include <functional>
#include <QPointer>
#include <QWidget>

// Whether the program handles its events but leaves the user's input for later, as it does while it calculates.
bool isInputHeldBack();

// A place in a widget.
struct Target
{
    QPointer<QWidget> widget;
    QPoint place;

    QWidget* operator->() const { return widget; }
};

using Movement = std::function<void()>; // between two of them, the program handles its events

Movement press(const Target& target, Qt::MouseButton button, Qt::KeyboardModifiers keys = {});
Movement moveTo(const Target& target); // with the button that is pressed
Movement release(const Target& target, Qt::MouseButton button, Qt::KeyboardModifiers keys = {});
Movement clickTwice(const Target& target);
Movement turnWheelAt(const Target& target, int angle, Qt::KeyboardModifiers keys = {});
Movement pressKey(int key, Qt::KeyboardModifiers keys = {}); // in the window that has the keyboard
Movement typeCharacter(char character);
