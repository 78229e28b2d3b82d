#pragma once

#include <QDeadlineTimer>
#include <QObject>
#include <QTimer>

class HDRMainWindow;

// Ends of the program that its user has not chosen in it: the session logs out, a terminal closes, the system wants
// it to go, the X server is gone. Whoever can be asked is asked whether to save. In all other cases the work is
// kept, and the next start offers it.
class UnaskedEnd : public QObject
{
public:
    explicit UnaskedEnd(HDRMainWindow& window); // just before the event loop

    bool asksBeforeLogout() const; // there is something to save, and nothing in the way
    bool mayLogOut();              // the user's answer, which holds for this logout

    bool eventFilter(QObject* watched, QEvent* event) override;

private:
    void listenToSignals();
    void end();

    HDRMainWindow& m_Window;
    QTimer m_Retry;
    QDeadlineTimer m_Calculation = QDeadlineTimer::Forever; // that the end has to wait for
    bool m_bAnswered = false;                               // before the logout, and nothing was edited since then
    bool m_bIsLogout = false;
    bool m_bEnding = false;
};
