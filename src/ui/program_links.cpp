#include "ui/program_links.h"

#include "ui/user_paths.h"

#include <QDesktopServices>
#include <QSettings>
#include <QUrl>

ProgramLinks& programLinks()
{
    static ProgramLinks links = [] {
        const QSettings file(programPath() + "settings/link_lumetra.ini", QSettings::IniFormat);
        const auto address = [&](const char* key) { return file.value(key).toString(); };
        return ProgramLinks{address("homepage"), address("updatepage"), address("versioninfo"),
                            address("openbrowserpage")};
    }();
    return links;
}

void openWebPage(const QString& address)
{
    QDesktopServices::openUrl(QUrl::fromUserInput(address));
}

void openPartnerPage()
{
    const QString page = programLinks().openbrowserpage;
    if (page.isEmpty())
        return;
    QSettings counter(userDataPath() + "oem.ini", QSettings::IniFormat);
    const uint starts = counter.value("loaded").toUInt() + 1;
    counter.setValue("loaded", starts);
    if (starts <= 2)
        openWebPage(page);
}
