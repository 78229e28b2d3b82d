#pragma once

#include "app/instance_channel.h"

#include <functional>
#include <QApplication>

// The application object: knows whether the program runs already, keeps the user's hands off while a slider
// animation plays, and saves the open project when an error would otherwise end the program.
class HDRApplication : public QApplication
{
    Q_OBJECT

public:
    HDRApplication(int& argc, char** argv, const QString& key);

    bool isRunning() const { return m_Channel.isRunningElsewhere(); }
    bool sendMessage(const QString& text, const InstanceChannel::Patience& isPatient)
    {
        return m_Channel.send(text, isPatient);
    }
    void stopReceiving() { m_Channel.stopReceiving(); } // the program ends

    bool eventFilter(QObject* watched, QEvent* event) override;
    bool notify(QObject* receiver, QEvent* event) override;

signals:
    void messageAvailable(const QString& text); // what a second start was given

private:
    void reportFailure(const QString& title, const std::function<QString()>& detail);

    InstanceChannel m_Channel;
    bool m_bReporting = false;
};
