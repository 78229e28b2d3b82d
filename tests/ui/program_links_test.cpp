/*
 * Counts the pages that would open in a browser over several starts of the program: none while no
 * page is known, then one at each of the first two starts.
 */
#include "support/temporary_home.h"
#include "ui/program_links.h"

#include <gtest/gtest.h>
#include <QDesktopServices>
#include <QScopedValueRollback>
#include <QUrl>

class CountingBrowser : public QObject
{
    Q_OBJECT
public:
    QStringList pages;
public slots:
    void open(const QUrl& url) { pages << url.toString(); }
};

TEST(ProgramLinks, APartnersPageOpensAtTheFirstTwoStartsThatKnowIt)
{
    const TemporaryHome home;
    CountingBrowser browser;
    // Takes the place of the real browser. Qt calls the method by its name, so it has to be a
    // slot.
    QDesktopServices::setUrlHandler("https", &browser, "open");
    openPartnerPage(); // there is none
    const QString page = "https://example.org/partner";
    const QScopedValueRollback known(programLinks().openbrowserpage, page);
    for (int start = 0; start < 4; ++start)
        openPartnerPage();
    QDesktopServices::unsetUrlHandler("https");
    EXPECT_EQ(browser.pages, QStringList(2, page));
}

#include "program_links_test.moc"
