/*
 * Puts itself into g_pMainWindow, restores the previous pointer at its end, and records calls
 * under a lock.
 */
#include "support/main_window_stand_in.h"

MainWindowStandIn::MainWindowStandIn() : m_pBefore(g_pMainWindow)
{
    g_pMainWindow = this;
}

MainWindowStandIn::~MainWindowStandIn()
{
    g_pMainWindow = m_pBefore;
}

QStringList MainWindowStandIn::calls() const
{
    const std::lock_guard guard(m_Lock);
    return m_Calls;
}

int MainWindowStandIn::count(const QString& operation) const
{
    // calls() takes the lock itself and returns a copy; holding the mutex here too would lock it
    // twice.
    const QStringList all = calls();
    // Compares only the word before the first space, so arguments don't matter.
    return int(std::count_if(all.begin(), all.end(),
                             [&](const QString& call) { return call.section(' ', 0, 0) == operation; }));
}

void MainWindowStandIn::clearCalls()
{
    const std::lock_guard guard(m_Lock);
    m_Calls.clear();
}

void MainWindowStandIn::note(const QString& operation)
{
    const std::lock_guard guard(m_Lock);
    m_Calls << operation;
}
