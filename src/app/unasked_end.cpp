#include "app/unasked_end.h"

#include "core/progress.h"
#include "core/settings.h"
#include "mainwindow/document/documents.h"
#include "mainwindow/main_window.h"
#include "ui/user_paths.h"

#include <array>
#include <cerrno>
#include <csignal>
#include <cstdlib>
#include <fcntl.h>
#include <QApplication>
#include <QSessionManager>
#include <QSocketNotifier>
#include <thread>
#include <unistd.h>

namespace {

int signalPipe[2];

void noteSignal(int)
{
    const int error = errno;
    [[maybe_unused]] const ssize_t written = write(signalPipe[1], "", 1);
    errno = error;
}

// When the X server is gone, Qt calls exit() in the middle of an event. The objects of a thread end before all
// static ones, which the saving needs. It runs in a thread of its own, since whoever handles events here meets Qt's
// exit() again.
struct KeepsWorkAtExit
{
    ~KeepsWorkAtExit()
    {
        if (g_pMainWindow)
            std::thread([] { g_pMainWindow->saveProjectToPath(recoveryProject()); }).join();
    }
};

} // namespace

UnaskedEnd::UnaskedEnd(HDRMainWindow& window) : m_Window(window)
{
    thread_local const KeepsWorkAtExit keeper;
    static_cast<void>(&keeper);
    m_Retry.setSingleShot(true);
    m_Retry.callOnTimeout(this, &UnaskedEnd::end);
    listenToSignals();
    connect(qApp, &QGuiApplication::commitDataRequest, this, [this](QSessionManager& session) {
        m_bAnswered = false; // what was said before a logout that somebody else has called off
        if (!asksBeforeLogout() || !session.allowsInteraction())
            return; // what there is will be kept
        if (!mayLogOut())
            session.cancel();
        session.release(); // it has waited
    });
    connect(window.m_pDocuments, &Documents::edited, this, [this] { m_bAnswered = false; });
    qApp->installEventFilter(this);
}

void UnaskedEnd::listenToSignals()
{
    if (pipe2(signalPipe, O_CLOEXEC | O_NONBLOCK) != 0)
        return;
    auto* const notifier = new QSocketNotifier(signalPipe[0], QSocketNotifier::Read, this);
    connect(notifier, &QSocketNotifier::activated, this, [this] {
        std::array<char, 64> noted;
        [[maybe_unused]] const ssize_t count = read(signalPipe[0], noted.data(), noted.size());
        end();
    });
    std::signal(SIGPIPE, SIG_IGN); // nobody reads the log any more
    for (const int signal : {SIGHUP, SIGINT, SIGTERM}) {
        struct sigaction action = {};
        sigaction(signal, nullptr, &action);
        if (action.sa_handler == SIG_IGN) // by nohup, for instance
            continue;
        action.sa_handler = noteSignal;
        action.sa_flags = SA_RESTART | (signal == SIGINT ? SA_RESETHAND : 0); // a second Ctrl+C ends it at once
        sigaction(signal, &action, nullptr);
    }
}

bool UnaskedEnd::asksBeforeLogout() const
{
    return m_Window.m_pDocuments->isModified() && MP_UI_GetAskToSave() && !m_Window.isCalculating();
}

bool UnaskedEnd::mayLogOut()
{
    return m_bAnswered = m_Window.m_pDocuments->askToSave();
}

// The session's last word comes as an event. Qt would try to close the windows, which ask then.
bool UnaskedEnd::eventFilter(QObject* watched, QEvent* event)
{
    if (watched != qApp || event->type() != QEvent::Quit || !m_Window.isVisible())
        return false;
    m_bIsLogout = true;
    end();
    return true;
}

void UnaskedEnd::end()
{
    if (m_bEnding)
        return;
    if (m_Window.isCalculating()) {
        // It may come to its end. Then it may put back what is half done. Whoever wants the end won't wait much
        // longer.
        constexpr int patience = 20'000, forPuttingBack = 10'000; // milliseconds
        if (m_Calculation.isForever())
            m_Calculation.setRemainingTime(patience);
        if (m_Calculation.remainingTime() <= forPuttingBack)
            StopOffer::take(); // again and again: each part of the work makes its own offer
        if (m_Calculation.hasExpired())
            std::exit(0); // see KeepsWorkAtExit
        return m_Retry.start(50);
    }
    m_bEnding = true;
    m_bEnding = m_Window.closeUnasked(m_bIsLogout && m_bAnswered);
    if (m_bEnding)
        return QCoreApplication::exit(0);
    m_bIsLogout = false;
    m_Calculation = QDeadlineTimer::Forever;
}
