#pragma once

// Sorts the photos of a folder into series. The user corrects them and has them all saved or moved into folders, or
// picks one for the main window. The open document is not touched.

#include "batch/batch_run.h"
#include "batch/batch_settings.h"
#include "batch/folder_scan.h"
#include "batch/grouping.h"
#include "batch/series_previews.h"
#include "ui/after_calculation.h"
#include "ui/windows/dialog_base.h"

#include <optional>
#include <QFileDialog>

class HDROperatorDockWidget;
class HDRPostProcessingDockWidget;
class HDRPresetsDockWidget;
class HDRRAWDevelopmentWindow;
class QBoxLayout;
class QCheckBox;
class QComboBox;
class QGroupBox;
class QLabel;
class QLineEdit;
class QProgressBar;
class SeriesList;

class HDRBatchWindow : public HDRInfoDialog
{
    Q_OBJECT

public:
    HDRBatchWindow(QWidget* parent, const HDROperatorDockWidget& operators, const HDRPresetsDockWidget& presets,
                   const HDRPostProcessingDockWidget& finishing);
    ~HDRBatchWindow() override;

    // --- Before it is shown ---
    enum Mode { Batch, FloatBatch, Browser };
    void setMode(Mode mode);
    void setSourceFolder(const QString& folder) { m_sPendingSource = folder; } // for the next time only

    QStringList pickedFiles() const { return m_PickedFiles; } // after its end: of the series that is to be opened
    bool isBusy() const;                                      // scan, previews or run

public slots:
    int exec() override;
    void done(int result) override;

protected:
    bool event(QEvent* event) override;
    void showEvent(QShowEvent* event) override;

private:
    // --- Controls (batch_window_controls.cpp) ---
    void addFolders(QBoxLayout* column);
    void addFilters(QBoxLayout* column);
    void addProcessing(QBoxLayout* column);
    void addSeriesList(QBoxLayout* column);
    void addButtons(QBoxLayout* column);
    void fillOutputFormats();
    void fitHeight();
    void defaultClicked();
    void resortOnlyClicked(bool on);
    void prepare();
    QString chooseFolder(const QString& title, const QString& shown, const QString& fromOptions,
                         QFileDialog::Options options = {});

    // --- From the folder to the previews ---
    void connectSteps();
    void selectSource();
    void setSource(const QString& folder);
    void sourceEdited();
    void scanSourceFolder();
    void clearSeries();
    void countSeries();
    void tell(const QString& state, const Omissions& omissions = {});
    Recipe recipe() const;
    void renewPreviews(BatchSeries::Outdated changed);
    void previewsFinished();

    // --- The run ---
    bool selectTarget(); // false: cancelled
    bool ensureTarget();
    void startClicked();
    void setStartRequested(bool requested);
    BatchJob job() const;
    void startProcessing();
    void batchProcessFinished();
    void keepRest(const QString& report, const Omissions& omissions);
    bool mayForgetRest(); // true: nothing is left, or the user agrees

    const HDROperatorDockWidget& m_Operators;
    const HDRPresetsDockWidget& m_Presets;
    const HDRPostProcessingDockWidget& m_Finishing;

    Mode m_Mode = Batch;
    QString m_sPendingSource, m_sScannedText;
    QStringList m_PickedFiles;
    bool m_bStartRequested = false;
    bool m_bLeftOver = false; // the scan reads what a stopped run has left
    QString m_sLastRun;       // what that run has saved

    std::optional<BatchSettings> m_Settings; // while it is open
    QTimer m_TypingPause;
    AfterCalculation m_Rescan{[this] { scanSourceFolder(); }}, m_End{[this] { done(Rejected); }};
    FolderScan m_Scan;
    Omissions m_Omissions; // what the scan has met
    Grouping m_Grouping;
    SeriesPreviews m_Previews{m_Grouping};
    class Running;
    std::unique_ptr<Running> m_pRunning;

    QLineEdit *m_pSource, *m_pTarget, *m_pTextFilter;
    QCheckBox *m_pRecursive, *m_pResort, *m_pOptimize;
    QComboBox *m_pFormat, *m_pFileType, *m_pOperator, *m_pPreset;
    QGroupBox* m_pSeriesBox;
    SeriesList* m_pSeriesList;
    QLabel* m_pInfo;
    QProgressBar* m_pProgress;
    QPushButton *m_pStart, *m_pClose;
    QList<QWidget*> m_SeriesButtons, m_NotInBrowser, m_NotWithFloats;
    HDRRAWDevelopmentWindow* m_pImportWindow = nullptr; // made at first use
};
