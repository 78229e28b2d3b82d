#pragma once

#include "batch/batch_window.h"

class HDRBenchmarkWindow;
class HDRMainWindow;

// Opens the windows that need no document: batch, series browser and benchmark.
class BatchWindows : public QObject
{
public:
    explicit BatchWindows(HDRMainWindow& window);

    void browse(const QString& folder);

private:
    void open(HDRBatchWindow::Mode mode, const QString& folder = {});
    void benchmark();

    HDRMainWindow& m_Window;
    HDRBatchWindow* m_pBatch = nullptr; // both are made at first use
    HDRBenchmarkWindow* m_pBenchmark = nullptr;
};
