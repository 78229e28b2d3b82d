#pragma once

// Works through the series of a batch. Nobody watches it: no series stops the others, no file is replaced, and each
// failure leaves an error line in the progress log.

#include "batch/recipe.h"
#include "model/files/image_writer.h"

#include <atomic>
#include <QMap>
#include <QObject>

// Why a file or folder takes no part: an error, unless it is left out on purpose.
struct Omission
{
    QString reason;
    ProgressType type = ProgressError;
};
using Omissions = QMap<QString, Omission>; // by their paths

struct BatchJob
{
    struct Series
    {
        QString title; // names its picture or its folder
        QStringList files;
        bool isChecked = true;
    };
    std::vector<Series> series; // in the order of the run
    Omissions omissions;        // are reported with the run

    enum Mode { Finish, FloatStack, Resort } mode = Finish;
    QString target; // a folder
    PictureFormat format = pictureFormats()[0];
    PictureFileOptions fileOptions;
    Recipe recipe;
};

class BatchRun : public QObject
{
    Q_OBJECT

public:
    enum Outcome { LeftOut, Saved, Failed };

    explicit BatchRun(BatchJob job) : m_Job(std::move(job)) {}

    // The core is its own meanwhile, in batch mode and with the preview switch off. One outcome a series.
    std::vector<Outcome> run();
    // From any thread. The series that is under way is finished. False: said before.
    bool stop() { return !m_bStopped.exchange(true); }
    bool isStopped() const { return m_bStopped; }
    QString photoUnderWay() const { return m_Job.series[m_iSeries].files.value(0); } // from any thread

    int checkedSeries() const;
    const Omissions& omissions() const { return m_Omissions; } // of the job, and what the run has found
    static QString tally(int saved, int total, double millisecondsLeft);

signals:
    void seriesPassed(int index, BatchRun::Outcome outcome); // checked or not

private:
    Outcome work(const BatchJob::Series& series);
    Outcome save(const BatchJob::Series& series);
    Outcome resort(const BatchJob::Series& series);

    const BatchJob m_Job;
    Omissions m_Omissions = m_Job.omissions;
    std::atomic<bool> m_bStopped = false;
    std::atomic<size_t> m_iSeries = 0; // that is under way
};
