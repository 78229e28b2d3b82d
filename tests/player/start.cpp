// The player comes with the program's own main(), so it meets the program as it is, from its start to its end.

#include "player/player.h"

#include <QCoreApplication>
#include <QDir>
#include <QStandardPaths>

// What the user may find and change: one folder. PLAYER names it, a seed, and how many seconds to play.
static void invitePlayer()
{
    const QStringList invitation = qEnvironmentVariable("PLAYER").split(' ');
    if (invitation.size() != 3) {
        std::printf("See tests/play.\n");
        std::exit(2);
    }
    const QString folder = invitation[0], programs = folder + "/programs";
    QDir().mkpath(programs);
    for (const char* const program : {"ffmpeg", "ld"}) // for videos, and for the kernels of the stand-in card
        QFile::link(QStandardPaths::findExecutable(program), programs + '/' + program);
    for (const char* const variable : {"HOME", "TMPDIR"})
        qputenv(variable, QFile::encodeName(folder));
    qputenv("PATH", QFile::encodeName(programs)); // no editor, no browser
    for (const char* const variable : {"XDG_CONFIG_HOME", "XDG_DATA_HOME", "XDG_CACHE_HOME", "XDG_RUNTIME_DIR",
                                       "DBUS_SESSION_BUS_ADDRESS", "QT_QPA_PLATFORMTHEME"})
        qunsetenv(variable);

    QMetaObject::invokeMethod(
        qApp,
        [=] {
            QDir::setCurrent(folder);
            QCoreApplication::setAttribute(Qt::AA_DontUseNativeDialogs);
            new Player(folder, invitation[1].toUInt(), invitation[2].toInt());
        },
        Qt::QueuedConnection);
}
Q_COREAPP_STARTUP_FUNCTION(invitePlayer)
