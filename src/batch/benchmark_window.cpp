/*
 * Showing the window creates a new Benchmark, and from then on a timer asks for frame after frame
 * until done() ends both. Each frame runs the operators for the time elapsed, then puts the
 * picture on the dial and writes the page of scores anew. The Benchmark exists just between
 * showEvent and done, and showFrame and resultPage rely on it. Everything runs in the window's own
 * thread, so a slow frame holds up the window too.
 */
#include "batch/benchmark_window.h"

#include "batch/speed_dial.h"
#include "core/dispatcher.h"
#include "core/settings.h"
#include "core/stopwatch.h"
#include "ui/kit/dialog_buttons.h"
#include "ui/kit/help_browser.h"
#include "ui/program_state.h"
#include "ui/program_version.h"
#include "ui/theme.h"

#include <algorithm>
#include <QBoxLayout>
#include <QCoreApplication>
#include <QDateTime>
#include <QPushButton>
#include <QShowEvent>
#include <QSysInfo>

HDRBenchmarkWindow::HDRBenchmarkWindow(QWidget* parent)
    : HDRInfoDialog(parent), m_pDial(new SpeedDial), m_pResults(new HelpBrowser)
{
    setObjectName("benchmark_window");
    setWindowIcon(themeIcon("benchmark"));
    setWindowTitle(tr("Benchmark Window Title"));
    // As large as the picture, so that it is shown pixel for pixel.
    m_pDial->setFixedSize(Benchmark::side, Benchmark::side);
    m_pResults->setFixedSize(400, Benchmark::side);
    QPushButton* const exit = dialogButton(tr("Benchmark Exit"), tr("tooltip BenchnarkWindow verlassen"));
    connect(exit, &QPushButton::clicked, this, &QWidget::close);

    auto* const views = new QHBoxLayout;
    views->addWidget(m_pDial);
    views->addWidget(m_pResults);
    auto* const rows = new QVBoxLayout;
    rows->addLayout(views);
    rows->addLayout(buttonRow({exit}));
    m_pMainLayout->addLayout(rows);

    // Shorter than a frame is likely to take, so the next one starts as soon as the event loop is
    // free.
    m_Timer.setInterval(1);
    // The elapsed time is passed on, not a number of frames: a slow machine gets fewer frames but
    // the same ten seconds for each phase.
    m_Timer.callOnTimeout(this, [this] { showFrame(MP_getElapsedSince(m_Start)); });
}

void HDRBenchmarkWindow::showEvent(QShowEvent* event)
{
    if (!event->spontaneous()) { // else it is back from the task bar
        // Has to come before showFrame, which uses it without asking, and it starts with empty
        // scores.
        m_Benchmark.emplace();
        m_pDial->rest();
        m_Start = MP_getTime();
        // Draws one frame at once, so the window doesn't open with an empty page.
        showFrame(MP_getElapsedSince(m_Start));
        m_Timer.start();
    }
    QDialog::showEvent(event);
}

// The exit button gets here too, since QDialog answers close() with reject(), which calls done().
void HDRBenchmarkWindow::done(int result)
{
    // The timer goes first: a frame after the reset would find no Benchmark.
    m_Timer.stop();
    m_Benchmark.reset();
    QDialog::done(result);
}

void HDRBenchmarkWindow::showFrame(double time)
{
    // runFrame must be first, because both the picture and the scores on the page are its results.
    m_pDial->setFrameTime(m_Benchmark->runFrame(time));
    m_pDial->setPixmap(QPixmap::fromImage(m_Benchmark->picture()));
    m_pResults->setHtml(resultPage(time));
}

// --- The page ---

static QString inSize(int size, const QString& html)
{
    return "<font size=\"" + QString::number(size) + "\">" + html + "</font>";
}

// The graphics card is named just when it does the calculating. The text is escaped because it
// becomes part of an HTML page and the driver may report any characters.
static QString machine()
{
    QString text = QSysInfo::prettyProductName() + " (" + QSysInfo::currentCpuArchitecture() + ')';
    if (const QString card = QString::fromStdString(OpenCLManager::instance()->deviceVersion()).trimmed();
        !card.isEmpty() && MP_UI_GetCalcMode() == MP_CALCMODE_OPENCL_GPU)
        text += " - " + card;
    return text.toHtmlEscaped();
}

static QString rating(float stars)
{
    QString html;
    // The images are numbered by how many percent of the star are filled. A rating of 3.25 takes
    // Star100 three times, then Star025 and Star000.
    for (int star = 0; star < 5; ++star)
        html += QString::asprintf("<img src=\":images/Star%03d.png\">",
                                  int(100 * std::clamp(stars - float(star), 0.f, 1.f)));
    return html + " (" + shownLocale().toString(stars) + "/5)";
}

QString HDRBenchmarkWindow::resultPage(double time) const
{
    const QString program = QCoreApplication::translate("Program", "VERSION_NAME LUMETRA");
    const QString edition = QCoreApplication::translate("Program", "LUMETRA VERSION_PRO");
    const QDateTime now = QDateTime::currentDateTime();
    QString page =
        "<center>" + inSize(4, "<u>" + program + ' ' + edition + " - " + ProgramVersion::text + "</u><br/><br/>") +
        inSize(6, QCoreApplication::translate("Benchmark", "Benchmark") + "<br/>") +
        inSize(4,
               machine() + "<br/>" +
                   shownLocale().toString(now.date(), shownLocale().language() == QLocale::German ? "d. MMMM yyyy"
                                                                                                  : "d MMMM yyyy") +
                   " - " + now.time().toString() + "<br/><br/>");

    // The order must be that of the cases in callsAt, as the phase is the index.
    const QString names[] = {QCoreApplication::translate("Benchmark", "Zeichnung"),
                             QCoreApplication::translate("Benchmark", "Geometrie"),
                             QCoreApplication::translate("Benchmark", "Details extrahieren"),
                             QCoreApplication::translate("Benchmark", "Farbtöne"),
                             QCoreApplication::translate("Benchmark", "Licht-Tuner")};
    for (int phase = 0; phase < Benchmark::phaseCount; ++phase) {
        // So the page grows as the benchmark proceeds. A phase can also stay away for good, if one
        // frame lasted longer than the whole of it.
        if (!m_Benchmark->hasFrames(phase))
            continue;
        QString speed = shownLocale().toString(m_Benchmark->score(phase), 'f', 2) + ' ' +
                        QCoreApplication::translate("Statistic", "Megapixel/Sekunde") + "<br/>";
        // Marks the phase that is running. In the tail the quotient is 5 or more, and no row is
        // marked.
        if (int(time / Benchmark::phaseLength) == phase)
            speed = "<font color=\"#7f1f00\">" + speed + "</font>";
        page += inSize(4, "<b>" + names[phase] + "</b><br/>" + speed) + inSize(3, "<br/>");
    }

    // Before the tail the sum would lack phases and look like a poor result.
    if (Benchmark::phaseAt(time) == Benchmark::tail) {
        const float total = m_Benchmark->total();
        page += "<br/>" + inSize(5, "<b>" + QCoreApplication::translate("Benchmark", "Ihr Ergebnis") + "</b><br/>" +
                                        shownLocale().toString(total, 'f', 0) + ' ' + program + '-' +
                                        QCoreApplication::translate("Benchmark", "Marks") + "<br/>" +
                                        rating(Benchmark::stars(total)));
    }
    return page + "</center>";
}
