#pragma once

// The pictures of the RAW window are developed in a thread, so that the window stays painted. A development changes
// settings of the whole core: there is one at a time, and the user can start nothing else meanwhile.

#include "raw/raw_preview.h"

#include <memory>
#include <QObject>
#include <QTimer>
#include <vector>

class CExposureSeries;
class InputBlock;

class RawPreviewCalculation : public QObject
{
    Q_OBJECT

public:
    RawPreviewCalculation(const RawDevelopment& current, InputBlock& input);
    ~RawPreviewCalculation() override;

    // Labels are served in this order, and only while some of them can be seen.
    void begin(const CExposureSeries& series, std::vector<RawPreview*> labels);
    void end(); // waits for the running job and drops the others

    void request(RawPreview& label); // with the values that hold when its turn comes
    void requestAll();
    void resume(); // labels have come into view, or the pipette has freed the input
    bool isBusy() const { return m_pJob || m_Start.isActive(); }

signals:
    void failed(); // once for all pictures of a request, when the input is free

private:
    struct Job;
    RawPreview* nextLabel() const; // null: none that can be seen is waiting
    void startNext();
    void finish();

    const RawDevelopment& m_Current;
    InputBlock& m_Input;
    const CExposureSeries* m_pSeries = nullptr;
    std::vector<RawPreview*> m_Labels;
    std::unique_ptr<Job> m_pJob; // the running one
    enum { NoFailure, Untold, Told } m_Failure = NoFailure;
    QTimer m_Start, m_Spin;
};
