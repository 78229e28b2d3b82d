#include "mainwindow/main_window.h"

#include "core/log.h"
#include "core/progress.h"
#include "core/settings.h"
#include "mainwindow/actions.h"
#include "mainwindow/calculation/calculation.h"
#include "mainwindow/document/documents.h"
#include "mainwindow/document/recovery.h"
#include "mainwindow/document/undo_store.h"
#include "mainwindow/editing/geometry_editing.h"
#include "mainwindow/editing/preset_combining.h"
#include "mainwindow/editing/raw_adjustment.h"
#include "mainwindow/editing/retouching.h"
#include "mainwindow/editing/series_cropping.h"
#include "mainwindow/editing/series_editing.h"
#include "mainwindow/editing/variants.h"
#include "mainwindow/editing/weight_painting.h"
#include "mainwindow/input/batch_windows.h"
#include "mainwindow/input/incoming_files.h"
#include "mainwindow/input/photo_import.h"
#include "mainwindow/output/depth_exports.h"
#include "mainwindow/output/external_editors.h"
#include "mainwindow/output/result_saving.h"
#include "mainwindow/style_menu.h"
#include "mainwindow/viewing/magnifying.h"
#include "mainwindow/viewing/picture_display.h"
#include "mainwindow/viewing/picture_docks.h"
#include "mainwindow/viewing/source_swap.h"
#include "mainwindow/viewing/viewers.h"
#include "mainwindow/welcome.h"
#include "mainwindow/window_layout.h"
#include "model/files/undo_folders.h"
#include "model/series/exposure_series.h"
#include "model/series/import_options.h"
#include "operators/textures/library.h"
#include "postprocessing/assistants/colour_space_group.h"
#include "postprocessing/dock/post_processing_dock.h"
#include "postprocessing/pickers/position_picker.h"
#include "postprocessing/presets/presets_dock.h"
#include "postprocessing/stacking/fusion_dock.h"
#include "raw/import_window.h"
#include "ui/options/options_window.h"
#include "ui/options/program_options.h"
#include "ui/program_links.h"
#include "ui/theme.h"
#include "ui/user_paths.h"
#include "ui/windows/about_window.h"
#include "ui/windows/help_panel.h"
#include "ui/windows/statistics_window.h"
#include "views/docks/dock_sight.h"
#include "views/photos/exposure_dock.h"
#include "views/players/sequence_player.h"
#include "views/preview/image_preview.h"

#include <QAction>
#include <QApplication>
#include <QCloseEvent>
#include <QFile>
#include <QLayout>
#include <QTabBar>
#include <QTimer>
#include <QToolBar>
#include <utility>

// --- Building ---

HDRMainWindow::HDRMainWindow(const QString& arguments)
    : m_pActions(std::make_unique<const WindowActions>(*this)), m_Statistic(userDataPath())
{
    g_pMainWindow = this;
    countUse("m_iProgramStarted");
    loadProgramOptions();
    loadImportOptions();
    buildPanels();
    loadTextures(); // those that the operators' definitions ask for

    buildModules();
    connectActions();

    followTheme(this, [this] { applyStyle(); });
    setAcceptDrops(true);
    recoverUndoPoints(); // or the reset would delete them
    m_pDocuments->resetDocument();
    m_pLayout->restore();
    m_bResetting = false;
    m_pIncomingFiles->add(IncomingFiles::filesOf(arguments), IncomingFiles::originOf(arguments));
}

HDRMainWindow::~HDRMainWindow()
{
    m_bResetting = true;
    m_pExposures->setSeries(nullptr, false);
    if (m_bClosed) { // else the next start offers what is left
        removeUndoFolders();
        m_pDocuments->setRecoveryProject({});
    }
    delete m_pDocuments; // and the series, while the docks that were made before it are there
    g_pMainWindow = nullptr;
}

// Those that belong to projects are saved and read in this order.
void HDRMainWindow::buildPanels()
{
    const auto add = [this](auto* dock, const char* name, Qt::DockWidgetArea area) {
        dock->setObjectName(name); // by which its place is remembered
        addDockWidget(area, dock);
        return dock;
    };
    m_pExposures =
        add(new HDRExposureDockWidget(tr("Bildsequenz"), this), "m_pExposureSeriesDock", Qt::LeftDockWidgetArea);
    m_pOperators = add(new HDROperatorDockWidget(tr("Focus-Stacking Algorithmen"), this), "m_pHDROperatorDock",
                       Qt::RightDockWidgetArea);
    m_pPostProcessing = add(new HDRPostProcessingDockWidget(tr("Expertenmodus"), this),
                            "m_pPostProcessingDockWidget", Qt::RightDockWidgetArea);
    m_pPostProcessing->loadCollapsedStates();
    m_pPresets =
        add(new HDRPresetsDockWidget(tr("Voreinstellungen"), this), "m_pPresetsDockWidget", Qt::LeftDockWidgetArea);
    m_pStackingDock = m_pExposures;

    m_pInfoDock =
        add(new HDRInfoDockWidget(tr("Informationen"), this), "m_pInfoDockWidget", Qt::RightDockWidgetArea);
    m_pInfoDock->setManagedSize(true);
    m_pStartPanel = add(new HDRInfoDockWidget({}, this), "m_pInfoDockWidgetStart", Qt::LeftDockWidgetArea);
    m_pStartPanel->setCenteredView(true);
    m_pStartPanel->setManagedSize(false);
    m_pStartPanel->setTitleBarWidget(new QWidget);

    const auto addBar = [this](const QString& title, const char* name) {
        QToolBar* const bar = addToolBar(title);
        bar->setObjectName(name);
        return bar;
    };
    m_pImageBar = addBar(tr("Bildleiste"), "imageToolBar");
    addToolBarBreak();
    m_pPaintBar = addBar(tr("Malleiste"), "paintToolBar");
    m_pPreview = new HDRImagePreview(this, m_pImageBar, m_pPaintBar);
    setCentralWidget(m_pPreview);
    HDRPositionPicker::setPickTarget(m_pPreview->label());
    connect(m_pPreview, &HDRImagePreview::depthMapButtonHidden, m_pOperators,
            [this] { m_pOperators->setDepthMapControlsVisible(false); });

    m_pStatisticWindow = new HDRStatisticWindow(this);
    m_pStatisticWindow->setObjectName("statistic_window");
}

// Each connects itself to the parts of the window, and may rely on those above it.
void HDRMainWindow::buildModules()
{
    m_pLayout = new WindowLayout(*this);
    m_pDisplay = new PictureDisplay(*this);
    m_pCalculation = new Calculation(*this); // stack and chain
    m_pResultSaving = new ResultSaving(*this);
    m_pDocuments = new Documents(*this);     // projects: new, open, save
    m_pRetouching = new Retouching(*this);   // stencils over dust
    m_pPhotoImport = new PhotoImport(*this); // photos become a series
    m_pBatchWindows = new BatchWindows(*this);
    m_pIncomingFiles = new IncomingFiles(*this); // from the command line, or dropped
    m_pWelcome = new Welcome(*this);
    new PresetCombining(*this);
    m_pExternalEditors = new ExternalEditors(*this); // the result goes to another program
    m_pVariants = new Variants(*this);               // one of several looks, chosen by sight
    connectMagnifier(*this);
    new SourceSwap(*this);                 // the right button in the preview
    new PictureDocks(*this, *m_pInfoDock); // histogram, compare, EXIF
    new Viewers(*this);                    // panorama, sequence player
    new DepthExports(*this);               // web page, video, model
    new SeriesEditing(*this);              // what the dock of photos asks for
    m_pCropping = new SeriesCropping(*this);
    m_pUndoStore = new UndoStore(*this);
    new RawAdjustment(*this);
    new GeometryEditing(*this);                                  // where an operator acts
    m_pWeightPainting = new WeightPainting(*this, *m_pPaintBar); // the brush that corrects the stack
}

void HDRMainWindow::connectActions()
{
    const WindowActions& actions = *m_pActions;
    actions.view->addMenu(new StyleMenu(this));
    connect(actions.quit, &QAction::triggered, this, &HDRMainWindow::quit);
    connect(actions.properties, &QAction::triggered, this, &HDRMainWindow::options);
    connect(actions.rawdevelopment, &QAction::triggered, this, [this] { chooseImportOptions(false); });
    connect(actions.frameColor, &QAction::toggled, m_pPreview, &HDRImagePreview::updateFrameColor);
    connect(actions.help, &QAction::triggered, m_pInfoDock, &QWidget::setVisible);
    connect(actions.help, &QAction::triggered, this, [](bool on) { countUse("m_iHelpOpened", on); });
    connect(m_pInfoDock, &HDRInfoDockWidget::closeClicked, this, [this] { m_pActions->help->setChecked(false); });
    connect(actions.statistic, &QAction::triggered, m_pStatisticWindow, &QDialog::exec);
    connect(actions.about, &QAction::triggered, this, &HDRMainWindow::about);
}

void HDRMainWindow::applyStyle()
{
    setStyleSheet(Theme::instance().styleSheet());
    m_pDisplay->showPicture(); // markers and frame are drawn in the style's colours
    if (stage() == Stage::Start)
        showStartPage();
}

// In both help panels.
void HDRMainWindow::showStartPage()
{
    const QString picture = programPath() + "images/lumetrabackpro.png";
    const QString background = QString("%1").arg(MP_UI_GetBackgroundColor(), 6, 16, QLatin1Char('0'));
    const QString shown = QFile::exists(picture) ? "<img src=\"" + picture.toHtmlEscaped() + "\" >" : QString();
    const QString hint = "<p style=\"color: " + styleColour("STYLE_TEXTCOLOR").name() + "\">" +
                         tr("Ziehen Sie die Fotos einer Bildserie hierher oder wählen Sie „Fotos laden“.") + "</p>";
    for (HDRInfoDockWidget* const panel : {m_pStartPanel, m_pInfoDock})
        panel->setHelpText("<html><body bgcolor=\"#" + background + "\"><center> <p>" + shown + "</p>" + hint +
                           "</center>");
}

// --- Stages ---

// The user may change it afterwards.
static void layOutWithHeight(QMainWindow& window, QWidget& dock, int height)
{
    const int least = dock.minimumHeight(), most = dock.maximumHeight();
    dock.setFixedHeight(height);
    window.layout()->activate();
    dock.setMinimumHeight(least);
    dock.setMaximumHeight(most);
}

void HDRMainWindow::showStage(Stage stage)
{
    m_pLayout->noteFrontDocks();
    m_Stage = stage;
    const bool isStacking = stage == Stage::Stacking, isFinishing = stage == Stage::Finishing;
    MP_UI_SetExposureEditMode(isStacking);
    const bool isPainting = isStacking && m_pActions->editWeightMaps->isChecked();
    m_pActions->editWeightMaps->setChecked(isPainting);
    const std::pair<QWidget*, bool> panels[] = {
        {m_pExposures, isStacking},   {m_pOperators, isStacking},
        {m_pPresets, isFinishing},    {m_pPostProcessing, isFinishing},
        {m_pStartPanel, !hasStage()}, {m_pPreview, hasStage()},
        {m_pImageBar, hasStage()},    {m_pInfoDock, hasStage() && m_pActions->help->isChecked()},
        {m_pPaintBar, isPainting},
    };
    const bool keepsView = m_pPreview->isVisible() && hasStage() && !m_pPreview->view().isFitted;
    const HDRImagePreview::View view = m_pPreview->view();
    const int helpHeight = m_pInfoDock->isVisible() && !m_pInfoDock->isFloating() ? m_pInfoDock->height() : 0;
    // First those that go: the window would grow if it had to hold all of them for a moment.
    for (const bool shown : {false, true})
        for (const auto& [panel, isShown] : panels)
            if (isShown == shown)
                panel->setVisible(shown);
    m_pLayout->updateOptionalDocks();
    m_pLayout->raiseFrontDocks();
    if (helpHeight > 0 && m_pInfoDock->isVisible())
        layOutWithHeight(*this, *m_pInfoDock, helpHeight); // other neighbours would give it more
    if (keepsView) {
        layout()->activate();
        m_pPreview->setView(view); // between the docks that go and those that come, its frame was wider
    }

    if (isStacking)
        m_pPreview->showDepthMapButton();
    else if (isFinishing)
        m_pPreview->hideDepthMapButton();
    else
        showStartPage();
    markActiveDock();
    updateActions();
}

void HDRMainWindow::enterDock(HDRDockWidget* dock)
{
    m_pStackingDock = dock;
    if (m_Stage == Stage::Stacking)
        markActiveDock();
    else
        showStage(Stage::Stacking);
}

void HDRMainWindow::markActiveDock()
{
    HDRDockWidget* const active = m_Stage == Stage::Finishing  ? m_pPostProcessing
                                  : m_Stage == Stage::Stacking ? m_pStackingDock
                                                               : nullptr;
    for (HDRDockWidget* const dock :
         std::initializer_list<HDRDockWidget*>{m_pExposures, m_pOperators, m_pPostProcessing, m_pPresets})
        if (dock != active)
            dock->setActive(false);
    if (active)
        active->setActive(true);
}

void HDRMainWindow::updateActions()
{
    const WindowActions& actions = *m_pActions;
    int width, height;
    const bool hasDocument = g_pExposureSeries, hasResult = getResultImage(&width, &height);
    for (QAction* const action :
         {actions.newProject, actions.saveProjectAs, actions.showStack, actions.showFinish, actions.editWeightMaps,
          actions.rawAdjust, actions.cropSeries, actions.combinePresets})
        action->setEnabled(hasDocument);
    for (QAction* const action : {actions.saveResult, actions.saveDepthMap, actions.panorama})
        action->setEnabled(hasResult);
    actions.sequencePlayer->setEnabled(CSequencePlayer::canPlay());
    actions.setUndo->setEnabled(hasStage());
    actions.help->setEnabled(hasStage());
    actions.showStack->setChecked(m_Stage == Stage::Stacking);
    actions.showFinish->setChecked(m_Stage == Stage::Finishing);
}

// --- Coming and going ---

void HDRMainWindow::showEvent(QShowEvent* event)
{
    QMainWindow::showEvent(event);
    if (std::exchange(m_bShownOnce, true))
        return;
    m_SizeBefore = size();
    m_bMaximises = isMaximized();
    constexpr int patience = 3000; // milliseconds
    m_Maximising.setRemainingTime(patience);
    QTimer::singleShot(0, this, &HDRMainWindow::begin); // behind the splash screen nobody would see the questions
}

void HDRMainWindow::begin()
{
    // A document brings docks. If the window manager has not maximised the window by then, Qt makes it large enough
    // for them, and it is not maximised any more. Its state doesn't tell: some clear that for a moment meanwhile.
    const bool hasItsSize = !m_bMaximises || size() != m_SizeBefore;
    if (!(hasItsSize && m_Settling.hasExpired()) && !m_Maximising.hasExpired())
        return QTimer::singleShot(20, this, &HDRMainWindow::begin);
    m_pDocuments->offerRecovery();
    m_bHasBegun = true;
    if (!m_pIncomingFiles->areWaiting())
        m_pWelcome->greet();
}

// A stored layout that doesn't fit, since it comes from a larger screen, is tried again by Qt with each new layout
// until there was none for 150 ms. Should a dock make the window larger meanwhile, Qt would crash.
bool HDRMainWindow::event(QEvent* event)
{
    if (event->type() == QEvent::Resize || event->type() == QEvent::LayoutRequest)
        m_Settling.setRemainingTime(200);
    // To Qt the tab bar of a dock that stands alone is visible, and the keyboard would go there.
    if (event->type() == QEvent::LayoutRequest)
        for (QTabBar* const tabs : findChildren<QTabBar*>(Qt::FindDirectChildrenOnly))
            tabs->setFocusPolicy(tabs->count() > 1 ? Qt::TabFocus : Qt::NoFocus);
    return QMainWindow::event(event);
}

// A click beside an open dialog, or another start, would leave the keyboard here, where it can do nothing.
void HDRMainWindow::changeEvent(QEvent* event)
{
    QMainWindow::changeEvent(event);
    QWidget* const dialog = QApplication::activeModalWidget();
    if (event->type() == QEvent::ActivationChange && isActiveWindow() && dialog &&
        !dialog->windowFlags().testFlag(Qt::WindowDoesNotAcceptFocus))
        dialog->activateWindow();
}

static bool isInSight(const QWidget& control)
{
    for (const QWidget* above = control.parentWidget(); above; above = above->parentWidget())
        if (const auto* const dock = qobject_cast<const QDockWidget*>(above))
            return isInSight(*dock);
    return true;
}

// To Qt a dock behind another tab is visible, and the Tab key would stop at its controls.
bool HDRMainWindow::focusNextPrevChild(bool next)
{
    const auto following = [=](const QWidget* control) {
        return next ? control->nextInFocusChain() : control->previousInFocusChain();
    };
    const QWidget* const from = focusWidget() ? focusWidget() : this;
    for (QWidget* control = following(from); control != from; control = following(control))
        if (control->focusPolicy() & Qt::TabFocus && !control->focusProxy() && control->isEnabled() &&
            control->isVisibleTo(this) && isInSight(*control)) {
            control->setFocus(next ? Qt::TabFocusReason : Qt::BacktabFocusReason);
            return true;
        }
    return false;
}

bool HDRMainWindow::mayClose()
{
    if (MP_UI_GetCalculating() || MP_UI_GetAnimationRunning() || QApplication::activeModalWidget() ||
        !m_pDocuments->askToSave())
        return false;
    if (!m_pIncomingFiles->areWaiting())
        return true;
    // Another start has handed them over, perhaps while the question stood open, and has ended.
    m_pDocuments->closeDocument();
    return false;
}

// Asks before the closing starts: a window that is closing already would go at a click on its cross, while the
// question whether to save still stands there.
void HDRMainWindow::quit()
{
    m_bMayClose = mayClose();
    if (m_bMayClose)
        close();
}

void HDRMainWindow::closeEvent(QCloseEvent* event)
{
    if (!std::exchange(m_bMayClose, false) && !mayClose())
        return event->ignore();
    m_pPresets->stopPreviews();
    m_pPostProcessing->saveCollapsedStates();
    m_pLayout->save();
    m_bClosed = true;
    event->accept();
}

bool HDRMainWindow::closeUnasked(bool hasAnswered)
{
    const bool isNeeded = !hasAnswered && m_pDocuments->isModified();
    if (isNeeded && !m_pDocuments->keepForNextStart())
        return false;
    m_bMayClose = true;
    if (m_bShownOnce)
        close();
    m_bClosed = !isNeeded;
    return true;
}

void HDRMainWindow::receiveMessage(const QString& arguments)
{
    logLine("Message received: %s", qUtf8Printable(arguments));
    m_pIncomingFiles->addHandedOver(IncomingFiles::filesOf(arguments), IncomingFiles::originOf(arguments));
    if (!isVisible())
        return; // behind the splash screen
    setWindowState(windowState() & ~Qt::WindowMinimized);
    raise();
    activateWindow();
}

// Files are always copied: after a move, whoever gave them away may delete them.
void HDRMainWindow::dragEnterEvent(QDragEnterEvent* event)
{
    if (IncomingFiles::filesOf(*event->mimeData()).isEmpty())
        return;
    event->setDropAction(Qt::CopyAction);
    event->accept();
}

void HDRMainWindow::dropEvent(QDropEvent* event)
{
    m_pIncomingFiles->addHandedOver(IncomingFiles::filesOf(*event->mimeData()));
    event->setDropAction(Qt::CopyAction);
    event->accept();
}

bool HDRMainWindow::isCalculating() const
{
    return MP_UI_GetCalculating() || MP_UI_GetAnimationRunning() || progressReceiver();
}

bool HDRMainWindow::isBusy() const
{
    return !m_bHasBegun || !isVisible() || isCalculating() || QApplication::activeModalWidget();
}

bool HDRMainWindow::isListening() const
{
    return !m_bResetting && !g_bProjectLoading;
}

// --- Windows with settings ---

void HDRMainWindow::execSettings(QDialog& dialog, const std::function<bool()>& changesPictures)
{
    const bool showsPresets = m_pPresets->isVisible();
    if (showsPresets)
        m_pPresets->stopPreviews();
    dialog.exec();
    if (changesPictures())
        m_pCalculation->recalculate(true);
    else if (showsPresets)
        m_pPresets->recalculateAll();
}

void HDRMainWindow::options()
{
    countUse("m_iOptionsOpened");
    if (!m_pOptionsWindow)
        m_pOptionsWindow = new HDROptionsWindow(this);
    execSettings(*m_pOptionsWindow, [this] { return m_pOptionsWindow->m_bApplied; });
    m_pPostProcessing->group<ColourSpaceGroup>().followOptions();
}

bool HDRMainWindow::chooseImportOptions(bool loads)
{
    if (!m_pImportWindow)
        m_pImportWindow = new HDRRAWDevelopmentWindow(this);
    m_pImportWindow->tellNextLoading(!loads && g_pExposureSeries);
    execSettings(*m_pImportWindow, [] { return false; });
    logLine("rawDevelopment: %d", m_pImportWindow->m_bConfirmed);
    return m_pImportWindow->m_bConfirmed;
}

void HDRMainWindow::about()
{
    countUse("m_iAboutOpened");
    if (!m_pAboutWindow)
        m_pAboutWindow = new HDRAboutWindow(this, programLinks().homepage);
    m_pAboutWindow->exec();
}
