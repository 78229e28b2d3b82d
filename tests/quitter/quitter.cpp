// A plug-in that a test gives to the program itself, through QT_QPA_GENERIC_PLUGINS. It chooses "Beenden" as soon
// as the main window is there. Or the environment names another end in QUITTER: a signal's number, or "exit". It
// comes once there is something to save. With "slowly" the program handles events for a while after its last window
// has closed, as it does when the disk is slow.

#include <csignal>
#include <cstdlib>
#include <QAction>
#include <QApplication>
#include <QDeadlineTimer>
#include <QGenericPlugin>
#include <QTimer>
#include <QWidget>

class Quitter : public QGenericPlugin
{
    Q_OBJECT
    Q_PLUGIN_METADATA(IID "org.qt-project.Qt.QGenericPluginFactoryInterface" FILE "quitter.json")

public:
    QObject* create(const QString&, const QString&) override
    {
        auto* const timer = new QTimer;
        const bool isSlow = qgetenv("QUITTER") == "slowly";
        if (isSlow)
            QObject::connect(
                qApp, &QGuiApplication::lastWindowClosed, timer,
                [] {
                    for (QDeadlineTimer time(3000); !time.hasExpired();)
                        QCoreApplication::processEvents();
                },
                Qt::QueuedConnection);
        timer->callOnTimeout([timer, end = isSlow ? QByteArray() : qgetenv("QUITTER")] {
            const char* const name = end.isEmpty() ? "quit" : "saveProject";
            for (QWidget* const window : QApplication::topLevelWidgets())
                if (auto* const action = window->findChild<QAction*>(name);
                    action && action->isEnabled() && window->isVisible()) {
                    if (end.isEmpty())
                        return action->trigger();
                    timer->stop();
                    end == "exit" ? std::exit(1) : void(std::raise(end.toInt()));
                }
        });
        QMetaObject::invokeMethod(
            timer, [timer] { timer->start(100); }, Qt::QueuedConnection); // no timer runs yet
        return timer;
    }
};

#include "quitter.moc"
