/*
 * Builds the retouching window and keeps the set of stencils, the rendered picture, the view and
 * the controls in step. A button that changes the set does so through edit, which drops the view's
 * hover and grab, makes the change, renders through renewPreview and then updates the controls
 * with refresh. Drags go through refresh alone, and the rendering waits until they end.
 * openForImage creates the canvas, lends its search to the set, runs the dialog and takes both
 * back afterwards, while the window itself and its settings live on between two pictures.
 */
#include "views/stencil/stencil_painter.h"

#include "core/log.h"
#include "core/stopwatch.h"
#include "model/progress_phases.h"
#include "ui/kit/dialog_buttons.h"
#include "ui/kit/kit_slider.h"
#include "ui/kit/parameter_slider.h"
#include "ui/kit/ranged_values.h"
#include "ui/kit/slider_looks.h"
#include "ui/kit/tool_tip.h"
#include "ui/kit/widget_states.h"
#include "ui/windows/message_box.h"
#include "ui/windows/progress_window.h"
#include "views/stencil/stencil_canvas.h"
#include "views/stencil/stencil_overview.h"
#include "views/stencil/stencil_view.h"

#include <cmath>
#include <optional>
#include <QBoxLayout>
#include <QCoreApplication>
#include <QEventLoop>
#include <QTimer>

namespace {

// rowsOf takes 9 from each side, so a group of 192 keeps 174: enough for one control of 172, or
// for two wide buttons, 76 + 76 = 152, with 22 left between them.
constexpr int groupWidth = 192, controlWidth = 172, narrowSlider = 104, wideButton = 76, squareButton = 34;

QVBoxLayout* rowsOf(QGroupBox* group)
{
    group->setFixedWidth(groupWidth);
    auto* const rows = new QVBoxLayout(group);
    rows->setContentsMargins(9, 6, 9, 9);
    rows->setSpacing(4);
    return rows;
}

QLayout* sideBySide(QWidget* left, QWidget* right)
{
    auto* const row = new QHBoxLayout;
    row->addWidget(left);
    row->addStretch();
    row->addWidget(right);
    return row;
}

// A slider that is being dragged must not be set: it would never tell that the user has finished.
void showPosition(GUI::CSlider* slider, float position)
{
    // With the slider at 0.500, a model at 0.504 is left alone and one at 0.510 moves it. The gap
    // lets refresh run from the slider's own signal in the middle of a drag, when the value has
    // gone to the model and back and may differ by a rounding error.
    if (std::abs(slider->relative() - position) > 0.005f)
        slider->setRelative(position, true);
}

} // namespace

// --- Building ---

CStencilPainter::CStencilPainter(StencilSet& stencils, QWidget* parent)
    : PainterWindow(parent, "StencilPainter"), m_Stencils(stencils), m_pView(new CStencilLabel(stencils, this))
{
    setWindowTitle(tr("Stencil Painter"));
    m_pView->setFixedSize(viewSize());
    m_pMainLayout->addWidget(m_pView, 0, Qt::AlignTop);
    auto* const column = new QVBoxLayout;
    m_pMainLayout->addLayout(column);
    column->addWidget(buildViewGroup());
    column->addWidget(buildBatchGroup());
    column->addWidget(buildStencilGroup());
    column->addStretch();
    column->addWidget(buildFinishGroup());

    // The view reports in two grades. SigUpdate comes with each step of a drag and only refreshes;
    // SigCreatePixmap comes when a stencil is placed or let go, and renders the picture anew.
    connect(m_pView, &CStencilLabel::SigUpdate, this, &CStencilPainter::refresh);
    connect(m_pView, &CStencilLabel::SigCreatePixmap, this, &CStencilPainter::renewPreview);
    connect(m_pView, &CStencilLabel::SigSetNewStencil, m_pNewStencil, &QPushButton::setChecked);
    connect(m_pView, &CStencilLabel::SigToggleBestMatch, this, [this] {
        // The flag is read from the selected stencil, which is the one that the first press of the
        // double click has chosen.
        edit([this] { m_Stencils.setBestMatch(!m_Stencils.getStencil(m_Stencils.selectedIndex()).findbestmatch); });
    });
    addShortcuts();
    // Must come last: checking the switch for the stencils emits toggled, which runs edit and so
    // refresh, and that touches the view, the sliders, the buttons and both sets of keys. Nothing
    // is rendered yet, as renewPreview returns without a canvas.
    resetToDefaults();
}

// Defined here because the header only declares StencilCanvas, and the unique_ptr needs the
// complete type to delete it.
CStencilPainter::~CStencilPainter() = default;

void CStencilPainter::buildZoomControls()
{
    m_pOverview = new CStencilPainterRadarLabel(this);
    // Gives the overview the proportions of the view: one of 860 by 600 would make it 172 * 600 /
    // 860 = 120 high.
    m_pOverview->setFixedSize(controlWidth,
                              roundHalfAway(float(controlWidth * viewSize().height()) / float(viewSize().width())));
    // The lambda lets zoomBy use its default for the pointer, which a direct connection to the
    // method can't do. zoomBy emits SigUpdate and so leads to refresh; the slot below calls
    // refresh itself.
    connect(m_pOverview, &CStencilPainterRadarLabel::SigWheel, m_pView,
            [this](int direction) { m_pView->zoomBy(direction); });
    connect(m_pOverview, &CStencilPainterRadarLabel::SigSetZoomCenter, this, [this](QPointF position) {
        m_pView->setCentre(position);
        refresh();
    });

    m_pZoom = new GUI::CSlider(this, tr("Zoom"), "-", "+");
    m_pZoom->setToolTip(toolTipWithKeys(tr("tooltip Stencil Window Zoom"), {"zoomIn", "zoomOut"}));
    m_pZoom->setTracking(true);
    // refresh reads the zoom back from the view into this same slider, and showPosition keeps that
    // from disturbing the drag.
    connect(m_pZoom, &GUI::CSlider::SigValueChanged, this, [this] {
        m_pView->setZoomRelative(m_pZoom->relative());
        refresh();
    });
}

QWidget* CStencilPainter::buildViewGroup()
{
    buildZoomControls();

    const auto newSwitch = [this](auto... description) {
        QPushButton* const button = newButton(description...);
        button->setCheckable(true);
        // The change is empty because the switch is itself the state: renewPreview and refresh ask
        // for isChecked when edit calls them.
        connect(button, &QPushButton::toggled, this, [this] { edit([] {}); });
        return button;
    };
    m_pShowVariation = newSwitch("StencilShowVariation", squareButton, tr("tooltip Stencil Window Show Variation"));
    m_pVariationIntensity = new HDRSlider(this, "-", "+");
    m_pVariationIntensity->setToolTip(::toolTip(tr("tooltip Stencil Window Variation Intensity")));
    m_pVariationIntensity->setGrooveGradient(lightGreyGroove);
    m_pVariationIntensity->setFixedWidth(narrowSlider);
    m_pVariationIntensity->setLiveUpdate(true);
    // Only the rendered picture depends on this value, so the markers and the other controls need
    // no refresh.
    connect(m_pVariationIntensity, &HDRSlider::valueUpdated, this, &CStencilPainter::renewPreview);
    m_pEnableStencils =
        newSwitch("StencilActive", wideButton, tr("tooltip Stencil Window Stencil Active"), "enableStencils");
    m_pShowSources = newSwitch("StencilShowSources", wideButton, tr("tooltip Stencil Window Show Sources"));

    auto* const group = new QGroupBox(this);
    QVBoxLayout* const rows = rowsOf(group);
    rows->addWidget(m_pOverview, 0, Qt::AlignHCenter);
    rows->addWidget(m_pZoom);
    rows->addSpacing(20);
    rows->addLayout(sideBySide(m_pShowVariation, m_pVariationIntensity));
    rows->addSpacing(4);
    rows->addLayout(sideBySide(m_pEnableStencils, m_pShowSources));
    return group;
}

QWidget* CStencilPainter::buildBatchGroup()
{
    m_pRecalculateAll = newButton("StencilRecalcAll", wideButton, tr("tooltip Stencil Window Recalc All"));
    // Within edit the picture is rendered once, after the whole loop, and not for each stencil.
    connect(m_pRecalculateAll, &QPushButton::clicked, this, [this] { edit([this] { recalculateAll(); }); });
    m_pDeleteAll = newButton("StencilDeleteAll", wideButton, tr("tooltip Stencil Window Delete All"));
    connect(m_pDeleteAll, &QPushButton::clicked, this, &CStencilPainter::deleteAll);

    auto* const group = new QGroupBox(this);
    rowsOf(group)->addLayout(sideBySide(m_pRecalculateAll, m_pDeleteAll));
    return group;
}

GUI::CSlider* CStencilPainter::newSizeSlider(int width, const QString& toolTip)
{
    auto* const slider = new GUI::CSlider(this, tr("Größe"), "-", "+");
    slider->setToolTip(toolTipWithKeys(toolTip, {"sizePlus", "sizeMinus"}));
    slider->setGrooveGradient(lightGreyGroove);
    slider->setFixedWidth(width);
    // The callers connect the slider only after this method has returned, so setting it here can't
    // run their slots while the window is half built.
    slider->setDefaultRelative(relativeFromRadius(SStencil().radius));
    slider->setRelative(relativeFromRadius(SStencil().radius), true);
    slider->setTracking(true);
    return slider;
}

void CStencilPainter::buildPlacingControls()
{
    m_pNewStencil = newButton<GUI::COpacityPushButton>("StencilNew", squareButton,
                                                       tr("tooltip Stencil Window New Stencil"), "newStencil");
    m_pNewStencil->setCheckable(true);
    // Placing and a selection exclude each other. Switching off changes nothing in the set but
    // still goes through edit, so that refresh takes the radius out of the view's mode.
    connect(m_pNewStencil, &QPushButton::toggled, this, [this](bool on) {
        edit([=, this] {
            if (on)
                m_Stencils.deselectAll();
        });
    });
    m_pNewSize = newSizeSlider(narrowSlider, tr("tooltip Stencil Window New Stencil Size"));
    connect(m_pNewSize, &GUI::CSlider::SigValueChanged, this, [this] {
        m_fNewRadius = radiusFromRelative(m_pNewSize->relative());
        refresh();
    });
}

QWidget* CStencilPainter::buildStencilGroup()
{
    buildPlacingControls();
    using Button = GUI::COpacityPushButton;
    m_pStencilGroup = new GUI::COpacityGroupBox(this);
    m_pCaption = new GUI::COpacityLabel(tr("Selektierter Bereich"), m_pStencilGroup);
    m_pCaption->setStyleSheet("QLabel { font-weight: bold; }");
    m_pSize = newSizeSlider(controlWidth, tr("tooltip Stencil Window Stencil Size"));
    // During a drag the stencil is resized and only its marker follows. The picture is rendered
    // when SigControlFinished comes, through edit.
    connect(m_pSize, &GUI::CSlider::SigValueChanged, this, [this] {
        m_Stencils.resizeSelected(radiusFromRelative(m_pSize->relative()), false);
        refresh();
    });
    connect(m_pSize, &GUI::CSlider::SigControlFinished, this,
            [this] { edit([this] { m_Stencils.resizeSelected(radiusFromRelative(m_pSize->relative()), true); }); });
    m_pBestMatch = newButton<Button>("StencilBestMatch", wideButton, tr("tooltip Stencil Window Best Match"));
    connect(m_pBestMatch, &QPushButton::clicked, this, [this] { edit([this] { m_Stencils.setBestMatch(true); }); });
    m_pDelete =
        newButton<Button>("StencilDelete", wideButton, tr("tooltip Stencil Window Delete"), "deleteSelected");
    connect(m_pDelete, &QPushButton::clicked, this, [this] { edit([this] { m_Stencils.deleteSelected(); }); });

    QVBoxLayout* const rows = rowsOf(m_pStencilGroup);
    rows->addLayout(sideBySide(m_pNewStencil, m_pNewSize));
    rows->addSpacing(40);
    rows->addWidget(m_pCaption, 0, Qt::AlignHCenter);
    rows->addWidget(m_pSize, 0, Qt::AlignHCenter);
    rows->addSpacing(20);
    rows->addLayout(sideBySide(m_pBestMatch, m_pDelete));
    return m_pStencilGroup;
}

QWidget* CStencilPainter::buildFinishGroup()
{
    QPushButton* const finish = dialogButton(tr("Beenden"), tr("tooltip Stencil Window Finish"));
    finish->setFixedWidth(controlWidth);
    // Ends the exec in openForImage, which then lets go of the picture.
    connect(finish, &QPushButton::clicked, this, &QDialog::accept);
    auto* const group = new QGroupBox(this);
    rowsOf(group)->addWidget(finish);
    return group;
}

void CStencilPainter::addShortcuts()
{
    // click does nothing on a disabled button and toggles a checkable one, so a key obeys the same
    // conditions as the mouse.
    const auto clicking = [](QPushButton* button) { return [button] { button->click(); }; };
    const auto selecting = [this](bool forward) {
        // The slot outlives this call and so needs its own copy of forward. The inner lambda may
        // refer to it, because edit runs the change before it returns.
        return [=, this] { edit([&] { m_Stencils.selectOther(forward); }); };
    };
    const auto resizing = [this](void (GUI::CSlider::*step)()) { // only one of the sliders is enabled
        // Both sliders get the step, and the disabled one is expected to ignore it.
        // refreshStencilGroup keeps them apart: the first is enabled while placing, the second
        // only while not placing.
        return [=, this] {
            std::invoke(step, m_pNewSize); // g++ 12 compiles `->*` wrongly here when it has the sanitizers on
            std::invoke(step, m_pSize);
        };
    };
    addZoomKeys(this, "StencilPainter", [this](int direction) { m_pView->zoomBy(direction); });
    m_SwitchKeys = addShortcut("enableStencils", clicking(m_pEnableStencils));
    m_EditKeys << addShortcut("newStencil", clicking(m_pNewStencil))
               << addShortcut("deleteSelected", clicking(m_pDelete))
               << addShortcut("sizePlus", resizing(&GUI::CSlider::SingleStepPlus))
               << addShortcut("sizeMinus", resizing(&GUI::CSlider::SingleStepMinus))
               << addShortcut("selectPrevious", selecting(false)) << addShortcut("selectNext", selecting(true))
               << addMoveShortcuts([this](QPoint pixels) { edit([&] { m_Stencils.moveTarget(pixels); }); });
}

// --- Coming and going ---

void CStencilPainter::resetToDefaults()
{
    // Set before the switches, whose toggled signal leads to refresh and so to the slider that
    // shows this radius.
    m_fNewRadius = SStencil().radius;
    m_pVariationIntensity->resetToDefault();
    m_pEnableStencils->setChecked(true);
    // The braced list needs one common type, hence the cast of the derived button.
    for (QPushButton* const button : {m_pShowVariation, m_pShowSources, static_cast<QPushButton*>(m_pNewStencil)})
        button->setChecked(false);
}

void CStencilPainter::openForImage(const uint16_t* pixels, int width, int height)
{
    if (!pixels || width < 1 || height < 1)
        return;
    try {
        // Nothing else has been touched so far. After a bad_alloc the canvas is still null, and
        // the set and the views are as they were.
        m_pCanvas = std::make_unique<StencilCanvas>(pixels, width, height);
    } catch (const std::bad_alloc&) {
        showWarning(parentWidget(), windowTitle(), tr("Es steht nicht genug Arbeitsspeicher zur Verfügung."));
        return;
    }
    m_Stencils.setPicture(&m_pCanvas->search());
    // The order counts: the initial zoom is worked out from the drawn size, so the view needs a
    // picture before it, and the slider's default is read after it. A plain picture will do here,
    // as stencils and variation come with the edit below.
    m_pView->setPicture(m_pCanvas->render({}));
    m_pOverview->setPicture(m_pView->picture());
    m_pView->setInitialZoom();
    m_pZoom->setDefaultRelative(m_pView->zoomRelative());
    // If the switch was on, unchecking it runs an edit of its own. If it was off nothing is
    // emitted, and it is this outer edit that gets the picture rendered with the present settings.
    edit([this] { m_pNewStencil->setChecked(false); });

    exec();

    // The set was given an address that it gets from the canvas, so it has to forget it before the
    // canvas is destroyed.
    m_Stencils.setPicture(nullptr);
    m_pView->setPicture({});
    m_pOverview->setPicture({});
    m_pCanvas.reset();
}

// --- What the user does ---

void CStencilPainter::edit(const std::function<void()>& change)
{
    // Comes before the change: after a deletion the hovered index could mean another stencil or
    // none, and a drag must not go on with it.
    m_pView->forgetPointer();
    change();
    renewPreview();
    refresh();
}

void CStencilPainter::recalculateAll()
{
    HDRProgressThread progress(1, 0);
    registerProgressPhase(PhaseRetouch, true);
    setProgressTitle(QCoreApplication::translate("ProgressWindowTitle", "Neuberechnung"));
    const double start = MP_getTime();
    const int count = m_Stencils.getStencilCount();
    // An empty set skips the loop, so there is no division by 0. With 4 stencils the progress goes
    // 0.25, 0.5, 0.75, 1.
    for (int i = 0; i < count; ++i) {
        m_Stencils.rematch(i);
        progressValue(PhaseRetouch, float(i + 1) / float(count));
    }
    logLine("OnRecalcAll: %.0f ms", MP_getElapsedSince(start));

    // The progress object lives until the method returns, so it is still there during these 250
    // ms. Clicks and keys are held back meanwhile; otherwise they could change the set before edit
    // has rendered the result.
    QEventLoop moment; // to see that it has happened
    QTimer::singleShot(250, &moment, &QEventLoop::quit);
    moment.exec(QEventLoop::ExcludeUserInputEvents);
}

void CStencilPainter::deleteAll()
{
    // Asked outside edit, so that a refusal leaves the set, the picture and the hover alone.
    if (isConfirmed(this, tr("Alle Korrekturen löschen"), tr("Sollen alle Korrekturen wirklich gelöscht werden?")))
        edit([this] { m_Stencils.clearStencils(); });
}

// --- What the user sees ---

void CStencilPainter::renewPreview()
{
    if (!m_pCanvas)
        return;
    // SigCreatePixmap and the variation slider come here without refresh, so the stencils are
    // clamped here too before the list is read.
    m_Stencils.clampStencils();
    StencilCanvas::Look look;
    if (m_pEnableStencils->isChecked())
        look.stencils = m_Stencils.list();
    if (m_pShowVariation->isChecked())
        look.variation = m_pVariationIntensity->relativeValue();
    // Rendering is skipped when the look is the one already shown, for instance after a click on
    // the switch for the sources, which is no part of it. The signal below goes out in either
    // case.
    if (look != m_pCanvas->rendered())
        m_pView->setPicture(m_pCanvas->render(look));
    emit previewRenewed();
}

void CStencilPainter::refresh()
{
    m_Stencils.clampStencils();
    const bool isEditable = m_pView->isEditable();
    // Placing ends when the picture is shown too small to edit. The toggled signal must stay
    // silent here, as it would lead through edit back into refresh.
    if (!isEditable)
        setCheckedBlocked(m_pNewStencil, false, true);
    // The switch is read after it may have been cleared above, so the view gets no radius while it
    // can't be edited.
    m_pView->setMode({isPointerInside(), m_pShowSources->isChecked(),
                      m_pNewStencil->isChecked() ? std::optional(m_fNewRadius) : std::nullopt});
    m_pOverview->setVisiblePart(m_pView->visibleRect());

    showPosition(m_pZoom, m_pView->zoomRelative());
    m_pVariationIntensity->setEnabledSilently(m_pShowVariation->isChecked());
    for (QPushButton* const button : {m_pRecalculateAll, m_pDeleteAll})
        button->setEnabled(m_Stencils.getStencilCount() > 0);
    refreshStencilGroup();
    // The key for the switch works at any zoom; the editing keys also need circles that are large
    // enough.
    enable(m_SwitchKeys, isPointerInside());
    enable(m_EditKeys, isPointerInside() && isEditable);
}

void CStencilPainter::refreshStencilGroup()
{
    const bool isEditable = m_pView->isEditable(), isPlacing = m_pNewStencil->isChecked();
    const bool hasSelection = isEditable && !isPlacing && m_Stencils.selectedIndex() >= 0;
    // With nothing selected the index is below 0, and what comes back then is used only behind
    // hasSelection.
    const SStencil selected = m_Stencils.getStencil(m_Stencils.selectedIndex());

    m_pStencilGroup->setTitle(
        tr("Korrektureinheiten") +
        QStringLiteral("  ( %1/%2 )").arg(m_Stencils.getStencilCount()).arg(StencilSet::capacity));
    m_pNewStencil->setEnabled(isEditable && !m_Stencils.isFull());
    m_pNewSize->setEnabled(isPlacing);
    showPosition(m_pNewSize, relativeFromRadius(m_fNewRadius));
    m_pSize->setEnabled(hasSelection);
    // Without a selection the disabled slider keeps its last position.
    if (hasSelection)
        showPosition(m_pSize, relativeFromRadius(selected.radius));
    m_pBestMatch->setEnabled(hasSelection && !selected.findbestmatch);
    m_pDelete->setEnabled(hasSelection);

    const float opacity = isEditable ? 1 : 0.25f;
    // exchange stores the new opacity and returns the old one, so the rest runs only on a change,
    // from 1 to 0.25 or back, and not with each refresh during a drag.
    if (std::exchange(m_pStencilGroup->opacity, opacity) == opacity)
        return;
    m_pCaption->opacity = m_pNewStencil->opacity = m_pBestMatch->opacity = m_pDelete->opacity = opacity;
    m_pNewSize->setOpacity(opacity);
    m_pSize->setOpacity(opacity);
    m_pStencilGroup->update();
}
