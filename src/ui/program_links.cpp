/*
 * Reads web addresses from an INI file once and opens pages in the user's browser.
 */
#include "ui/program_links.h"

#include "core/ini_file.h"
#include "ui/user_paths.h"

#include <QDesktopServices>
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
    const QString counter = userDataPath() + "oem.ini";
    // Without a stored number toUInt() gives 0, so the first start counts as 1. Starts 1 and 2
    // show the page, 3 doesn't. Starts without a page address return earlier and aren't counted.
    const uint starts = QSettings(counter, QSettings::IniFormat).value("loaded").toUInt() + 1;
    writeSettingsFile(counter, [&](QSettings& file) { file.setValue("loaded", starts); });
    if (starts <= 2)
        openWebPage(page);
}
