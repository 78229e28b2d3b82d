#pragma once

#include <QString>

// The addresses that whoever passes the program on may put into settings/link_lumetra.ini. It comes without that
// file, and then has no contact with the network.
struct ProgramLinks
{
    QString homepage, updatepage;
    QString versioninfo;     // is asked at every start for the newest version and a welcome page
    QString openbrowserpage; // a partner's page, for the first two starts
};

ProgramLinks& programLinks(); // read at the first call

void openWebPage(const QString& address);
void openPartnerPage(); // at each start; only the first two show it
