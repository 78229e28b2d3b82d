#pragma once

// The window's size, the places of its docks, and which of the optional ones the user has opened. All of it lasts
// from one run of the program to the next.

#include <functional>
#include <QObject>
#include <vector>

class HDRMainWindow;
class QAction;
class QDockWidget;

class WindowLayout : public QObject
{
    Q_OBJECT

public:
    explicit WindowLayout(HDRMainWindow& window);

    // A dock that `action` opens and closes. It is there only while it has a use.
    void addOptionalDock(QDockWidget* dock, QAction* action, std::function<bool()> hasUse);
    void updateOptionalDocks();

    void restore(); // once all docks are added: their places until then are the defaults
    void save() const;

signals:
    void wasReset();

private:
    void reset();
    void resizeToDefault();

    struct OptionalDock
    {
        QDockWidget* dock;
        QAction* action;
        std::function<bool()> hasUse;
    };

    HDRMainWindow& m_Window;
    std::vector<OptionalDock> m_OptionalDocks;
    QByteArray m_DefaultState;
};
