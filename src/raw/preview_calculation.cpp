/*
 * Develops the pictures of several labels one after another in a worker thread. A request marks
 * its label and starts a timer; once that fires and the input can be blocked, startNext runs a job
 * for the first visible label that waits. finish delivers the result and calls startNext again
 * until no label is left. Just developed() runs in the worker, so the labels' flags need no lock.
 */
#include "raw/preview_calculation.h"

#include "core/pictures/resampling.h"
#include "core/progress.h"
#include "core/settings.h"
#include "model/series/exposure_series.h"
#include "raw/input_block.h"

#include <algorithm>
#include <new>
#include <QCoreApplication>
#include <QThread>
#include <QWidget>

namespace {

// Null when it fails.
PixelBuffer developed(const CExposureSeries& series, const RawDevelopment& development, PictureView source,
                      QSize size)
{
    const int width = size.width(), height = size.height();
    // An exception that left the thread's function would end the program.
    try {
        // Three values per pixel: 600 by 400 needs 720000. The cast comes first, so that the
        // product isn't computed as int.
        PixelBuffer pixels = newPixels(size_t(width) * height * 3);
        if (pixels &&
            resizePicture(source.width, source.height, source.pixels, width, height, pixels.get()) == MP_SUCCESS &&
            series.CalcRAWAdjustOnBuffer(development, width, height, pixels.get(), pixels.get()))
            return pixels;
    } catch (const std::bad_alloc&) {
    }
    return {};
}

} // namespace

// The thread knows nothing but its copies, and writes nothing but the result.
struct RawPreviewCalculation::Job
{
    RawPreview& label;
    QSize size;
    PixelBuffer result = {};
    std::unique_ptr<QThread> thread = {};

    // The thread writes into result, and a QThread must not be destroyed while it runs.
    ~Job() { thread->wait(); }
};

RawPreviewCalculation::RawPreviewCalculation(const RawDevelopment& current, InputBlock& input)
    : m_Current(current), m_Input(input)
{
    // A job begins after the event that asked for it: the click that ends the input of a number still arrives.
    m_Start.setSingleShot(true);
    // If the pipette holds the input, nothing starts; the labels stay marked until resume().
    m_Start.callOnTimeout(this, [this] {
        if (nextLabel() && m_Input.begin())
            startNext();
    });
    m_Spin.setInterval(RawPreview::spinnerStep);
    m_Spin.callOnTimeout(this, [this] {
        for (RawPreview* const label : m_Labels)
            if (label->isPending())
                label->m_Label.update();
    });
}

RawPreviewCalculation::~RawPreviewCalculation() = default;

void RawPreviewCalculation::begin(const CExposureSeries& series, std::vector<RawPreview*> labels)
{
    MP_UI_SetAbort(0);
    m_pSeries = &series;
    m_Labels = std::move(labels);
}

void RawPreviewCalculation::end()
{
    m_Start.stop();
    m_Spin.stop();
    if (m_pJob) {
        // Waits for the thread, whose finished signal is then already queued. Left there, it would
        // call finish() without a job.
        m_pJob.reset();
        QCoreApplication::removePostedEvents(this, QEvent::MetaCall); // the news that it has finished
        // Within the condition, because without a job the block may belong to the pipette.
        m_Input.end();
    }
    for (RawPreview* const label : std::exchange(m_Labels, {}))
        label->m_bRequested = label->m_bRunning = false;
}

void RawPreviewCalculation::request(RawPreview& label)
{
    label.m_bRequested = true;
    label.m_Waiting.start();
    m_Failure = NoFailure;
    resume();
}

void RawPreviewCalculation::requestAll()
{
    for (RawPreview* const label : m_Labels)
        request(*label);
}

void RawPreviewCalculation::resume()
{
    // A running job needs no timer, as finish() looks for the next label itself.
    if (!isBusy())
        m_Start.start(0);
}

RawPreview* RawPreviewCalculation::nextLabel() const
{
    const auto next = std::ranges::find_if(m_Labels, [](const RawPreview* label) {
        return label->m_bRequested && label->m_pPhoto && !label->m_Label.visibleRegion().isEmpty();
    });
    return next == m_Labels.end() ? nullptr : *next;
}

// The input stays blocked from one job to the next.
void RawPreviewCalculation::startNext()
{
    RawPreview* const next = nextLabel();
    if (!next) {
        m_Spin.stop();
        // The input is freed before failed() is emitted, so that the user can answer a message.
        m_Input.end();
        if (m_Failure == Untold) {
            m_Failure = Told;
            emit failed();
        }
        return;
    }
    RawPreview& label = *next;
    label.m_bRequested = false;
    label.m_bRunning = true;
    m_pJob = std::make_unique<Job>(label, label.developedSize());
    // The values are copied now, so later changes don't reach this job. Series and photo are
    // merely pointed to and must exist until it ends.
    m_pJob->thread.reset(QThread::create(
        [job = m_pJob.get(), series = m_pSeries, values = m_Current, source = label.m_pPhoto->preview()] {
            job->result = developed(*series, values, source, job->size);
        }));
    connect(m_pJob->thread.get(), &QThread::finished, this, &RawPreviewCalculation::finish);
    MP_UI_ResetProgress();
    m_pJob->thread->start();
    if (!m_Spin.isActive())
        m_Spin.start();
}

void RawPreviewCalculation::finish()
{
    Job& job = *m_pJob;
    if (!job.result && m_Failure == NoFailure)
        m_Failure = Untold;
    job.label.m_bRunning = false;
    // Also called with a null result, so that the label can fall back to its photo.
    job.label.showDeveloped(std::move(job.result), job.size);
    m_pJob.reset();
    startNext();
}
