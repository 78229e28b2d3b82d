// A plug-in that a test gives to the program itself, through QT_QPA_GENERIC_PLUGINS. It chooses "Beenden" as soon
// as the main window is there.

#include <QAction>
#include <QApplication>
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
        timer->callOnTimeout([] {
            for (QWidget* const window : QApplication::topLevelWidgets())
                if (auto* const quit = window->findChild<QAction*>("quit"); quit && window->isVisible())
                    return quit->trigger();
        });
        QMetaObject::invokeMethod(
            timer, [timer] { timer->start(100); }, Qt::QueuedConnection); // no timer runs yet
        return timer;
    }
};

#include "quitter.moc"
