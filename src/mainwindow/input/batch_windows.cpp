/*
 * Connects the actions of the main window with the batch window in its modes and with the
 * benchmark window. One batch window serves browser, batch and float batch: open() sets the mode
 * and folder, runs it until it closes and hands the picked files to the photo import.
 */
#include "mainwindow/input/batch_windows.h"

#include "batch/benchmark_window.h"
#include "mainwindow/actions.h"
#include "mainwindow/input/photo_import.h"
#include "mainwindow/main_window.h"

#include <QAction>

BatchWindows::BatchWindows(HDRMainWindow& window) : QObject(&window), m_Window(window)
{
    const auto opens = [this](const QAction* action, HDRBatchWindow::Mode mode, const char* counter) {
        // Mode and counter are captured by value, since the parameters of this helper are gone
        // when the action fires.
        connect(action, &QAction::triggered, this, [=, this] {
            countUse(counter);
            open(mode);
        });
    };
    const WindowActions& actions = *window.m_pActions;
    opens(actions.imageBrowser, HDRBatchWindow::Browser, "m_iImageBrowserOpened");
    opens(actions.batch, HDRBatchWindow::Batch, "m_iBatchProcessingOpened");
    opens(actions.floatBatch, HDRBatchWindow::FloatBatch, "m_iBatchProcessingOpened");
    connect(actions.benchmark, &QAction::triggered, this, &BatchWindows::benchmark);
}

void BatchWindows::browse(const QString& folder)
{
    countUse("m_iDragDropLoadFolder");
    open(HDRBatchWindow::Browser, folder);
}

void BatchWindows::open(HDRBatchWindow::Mode mode, const QString& folder)
{
    if (!m_pBatch)
        m_pBatch = new HDRBatchWindow(&m_Window, *m_Window.m_pOperators, *m_Window.m_pPresets,
                                      *m_Window.m_pPostProcessing);
    // The window is reused, so mode and folder are set at each opening; the menu actions pass an
    // empty folder.
    m_pBatch->setMode(mode);
    m_pBatch->setSourceFolder(folder);
    m_pBatch->exec();
    if (const QStringList files = m_pBatch->pickedFiles(); !files.isEmpty())
        m_Window.m_pPhotoImport->loadPhotos(files);
}

void BatchWindows::benchmark()
{
    countUse("m_iBenchmarkOpened");
    if (!m_pBenchmark)
        m_pBenchmark = new HDRBenchmarkWindow(&m_Window);
    // Lives until the benchmark window has closed.
    const PresetPreviewPause pause;
    m_pBenchmark->exec();
}
