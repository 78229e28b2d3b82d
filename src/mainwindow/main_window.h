#pragma once

#include "ui/main_window_interface.h"
#include "ui/usage_statistics.h"

#include <functional>
#include <memory>
#include <QDeadlineTimer>
#include <QMainWindow>

class BatchWindows;
class Calculation;
class Documents;
class ExternalEditors;
class IncomingFiles;
class PhotoImport;
class PictureDisplay;
class ResultSaving;
class Retouching;
class SeriesCropping;
class UndoStore;
class Variants;
class WeightPainting;
class Welcome;
class WindowLayout;
struct WindowActions;

class HDRAboutWindow;
class HDRDockWidget;
class HDRExposureDockWidget;
class HDRImagePreview;
class HDRInfoDockWidget;
class HDROperatorDockWidget;
class HDROptionsWindow;
class HDRPostProcessingDockWidget;
class HDRPresetsDockWidget;
class HDRRAWDevelopmentWindow;
class HDRStatisticWindow;

// What the window shows. Start: there is no document.
enum class Stage { Start, Stacking, Finishing };

// The program's window: a preview in the middle, and the docks of the stage in which the document is worked on.
// What becomes of the document is the work of the modules in the folders beside this file. They share the window
// and its parts.
class HDRMainWindow : public QMainWindow, public IMainWindow
{
    Q_OBJECT

public:
    explicit HDRMainWindow(const QString& arguments = {}); // one file a line
    ~HDRMainWindow() override;

    // --- Parts ---
    const std::unique_ptr<const WindowActions> m_pActions;
    HDRImagePreview* m_pPreview;
    HDRExposureDockWidget* m_pExposures;
    HDROperatorDockWidget* m_pOperators;
    HDRPostProcessingDockWidget* m_pPostProcessing;
    HDRPresetsDockWidget* m_pPresets;

    // --- Modules ---
    WindowLayout* m_pLayout;
    PictureDisplay* m_pDisplay;
    Calculation* m_pCalculation;
    ResultSaving* m_pResultSaving;
    Documents* m_pDocuments;
    Retouching* m_pRetouching;
    PhotoImport* m_pPhotoImport;
    BatchWindows* m_pBatchWindows;
    IncomingFiles* m_pIncomingFiles;
    ExternalEditors* m_pExternalEditors;
    SeriesCropping* m_pCropping;
    UndoStore* m_pUndoStore;
    Variants* m_pVariants;
    WeightPainting* m_pWeightPainting;
    Welcome* m_pWelcome;

    // --- Stages ---
    Stage stage() const { return m_Stage; }
    void showStage(Stage stage);         // without a calculation
    void enterDock(HDRDockWidget* dock); // the user works in it: shows its stage and marks it as the active one
    void markActiveDock();
    void updateActions(); // which of them are possible now

    // --- What the user does, and what the window does by itself ---
    // Docks click their own buttons while they are built, read a project or are reset. Slots connected here hear
    // only the user.
    template <typename Sender, typename Signal, typename Slot> void onUser(Sender* sender, Signal signal, Slot slot)
    {
        connect(sender, signal, this, [this, slot](auto... values) {
            if (isListening())
                slot(values...);
        });
    }
    bool m_bResetting = true; // as long as the docks change by themselves

    bool isCalculating() const;
    bool isBusy() const;                         // what comes from outside has to wait
    bool chooseImportOptions(bool loads = true); // false: the user doesn't want to load photos

    // The program ends without its user, who may have answered before. Else the work is kept for the next start.
    // False: it can't be, so the window stays.
    bool closeUnasked(bool hasAnswered);

    // --- What the lower modules ask (main_window_requests.cpp) ---
    QWidget* widget() override { return this; }

    int getStencilCount() override;
    SStencil getStencil(int i) override;
    void setStencil(unsigned i, const SStencil& stencil) override;
    void resetStencils() override;
    std::vector<SStencil> applyStencils() override;
    bool openForImage(const quint16* pixels, int width, int height) override;

    bool isInfoShown() override;
    QString infoHtml() override;
    void hideInfoDock() override;
    void setShowInfoChecked(bool checked) override;
    void showInfoClickedExternal(bool checked) override;
    void setHelpText(const QString& html) override;
    QString helpText() override;

    void noteDocumentModified() override;
    void applyPendingPreviewFit() override;
    void pausePresetPreviews() override;
    void resumePresetPreviews() override;
    void withPreviewPicture(const PictureWork& work) override;
    void chooseVariant(const QStringList& names, const SetVariant& setVariant) override;
    void setPreviewMode(bool on) override;
    void highlightPostProcessingDockWidget() override;
    void setAnimationInfo(const QString& text) override;

    const quint16* getStackImage(int* width, int* height) override;
    const quint16* getResultImage(int* width, int* height) override;
    const quint16* getPostProcessedImage(int* width, int* height) override;
    const quint16* getCurrentExposureImage(int* width, int* height) override;

    QString getSourceApplication() override;
    void saveDepthMap() override;
    bool saveProjectToPath(const QString& path) override;
    void setUndo() override;

    bool asksSafetyQuestions() override;
    QString presetFolder() override;
    void homepage() override;

    QMenu* createPopupMenu() override { return nullptr; } // it would hide docks that belong to a stage

public slots:
    void receiveMessage(const QString& arguments); // the program was started a second time

protected:
    void showEvent(QShowEvent* event) override;
    bool event(QEvent* event) override;
    void changeEvent(QEvent* event) override;
    bool focusNextPrevChild(bool next) override;
    void closeEvent(QCloseEvent* event) override;
    void dragEnterEvent(QDragEnterEvent* event) override;
    void dropEvent(QDropEvent* event) override;

private:
    void buildPanels();
    void buildModules();
    void connectActions();
    bool isListening() const;
    void applyStyle();
    void showStartPage();
    bool hasStage() const { return m_Stage != Stage::Start; }

    // A window in which the user changes how pictures are calculated. Presets are shown with the new settings.
    void execSettings(QDialog& dialog, const std::function<bool()>& changesPictures);
    void options();
    void about();
    void begin(); // with what waits for the user
    void quit();
    bool mayClose(); // asks whether to save

    HDRStatistic m_Statistic;
    bool m_bShownOnce = false;
    QDeadlineTimer m_Maximising; // by the window manager
    QDeadlineTimer m_Settling;   // of the layout
    QSize m_SizeBefore;
    bool m_bMaximises = false;
    bool m_bHasBegun = false; // from then on files are opened
    bool m_bMayClose = false; // the user has answered
    bool m_bClosed = false;   // and needs nothing of the document any more

    Stage m_Stage = Stage::Start;
    HDRDockWidget* m_pStackingDock; // the one of that stage in which the user worked last
    int m_iPreviewPauses = 0;

    QToolBar *m_pImageBar, *m_pPaintBar;
    HDRInfoDockWidget *m_pInfoDock, *m_pStartPanel;

    HDRStatisticWindow* m_pStatisticWindow;
    HDRAboutWindow* m_pAboutWindow = nullptr; // these are built when they are first opened
    HDROptionsWindow* m_pOptionsWindow = nullptr;
    HDRRAWDevelopmentWindow* m_pImportWindow = nullptr;
};
