// What a start of the program pays for its options: reading both records, core included, against building both
// windows, which wait until somebody opens them.

#include "core/start_up.h"
#include "core/stopwatch.h"
#include "model/series/import_options.h"
#include "raw/import_window.h"
#include "support/report.h"
#include "support/temporary_home.h"
#include "support/window_check.h"
#include "ui/options/options_window.h"
#include "ui/user_paths.h"

#include <algorithm>
#include <QApplication>
#include <QDateTime>
#include <QFile>
#include <vector>

// Qt reads a file again only when it has changed.
static void makeFilesNew()
{
    static QDateTime time = QDateTime::currentDateTime();
    time = time.addSecs(1);
    for (const char* name : {"options.ini", "rawdev.ini"}) {
        QFile file(userDataPath() + name);
        if (!file.open(QIODevice::ReadWrite) || !file.setFileTime(time, QFileDevice::FileModificationTime))
            report("%s is missing\n", name);
    }
}

template <typename Work> static double median(Work work)
{
    std::vector<double> times(21);
    for (double& time : times) {
        makeFilesNew();
        const double start = MP_getTime();
        work();
        time = MP_getElapsedSince(start);
    }
    std::ranges::sort(times);
    return times[times.size() / 2];
}

int main(int argc, char** argv)
{
    qputenv("QT_QPA_PLATFORM", "offscreen");
    QApplication application(argc, argv);
    MP_UI_Init("", 1);
    const TemporaryHome home;
    const TranslatedProgram german;
    QWidget mainWindow;
    mainWindow.setStyleSheet(Theme::instance().styleSheet());

    loadProgramOptions(); // the first start writes the files
    saveImportOptions();
    const double records = median([] {
        loadProgramOptions();
        loadImportOptions();
    });
    const double windows = median([&] {
        const HDROptionsWindow options(&mainWindow);
        const HDRRAWDevelopmentWindow import(&mainWindow);
    });
    report("both records  %6.2f ms\n", records);
    report("both windows  %6.2f ms, records take %.3f of that (aim: at most 0.2)\n", windows, records / windows);
}
