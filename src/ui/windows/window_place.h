#pragma once

#include <optional>
#include <QPoint>

class QWidget;

// Where a window opens: over the middle of the main window, but once the user has moved it, where it was closed.
class WindowPlace
{
public:
    void open(QWidget& window); // it has its size, and is about to be shown
    void follow(const QWidget& window);

private:
    QPoint m_Opened;
    std::optional<QPoint> m_Chosen;
};
