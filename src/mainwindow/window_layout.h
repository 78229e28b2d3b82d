#pragma once

// The window's size, the places of its docks, and which of the optional ones the user has opened. All of it lasts
// from one run of the program to the next.

#include <functional>
#include <QObject>
#include <QStringList>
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

    // Of docks that share a place, the tab in front stays there when they go and come back.
    void noteFrontDocks();
    void raiseFrontDocks();

    void restore(); // once all docks are added: their places until then are the defaults
    void save();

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
    QStringList m_FrontDocks;
};
