/*
 * Turns brush strokes on the preview into weights of single photos. The colour buttons stand for
 * the photos that are marked in the list, the tool buttons for what a stroke does; cursor, overlay
 * and paint read their state from these buttons. updateColours matches the buttons to the marks
 * and ends in updateBrush, so it has to run after the marks change. paint converts a stroke to
 * photo pixels, gathers one job per affected photo and runs them within Calculation::change. brush
 * records the state and resume restores it.
 */
#include "mainwindow/editing/weight_painting.h"

#include "core/log.h"
#include "mainwindow/actions.h"
#include "mainwindow/calculation/calculation.h"
#include "mainwindow/document/documents.h"
#include "mainwindow/main_window.h"
#include "mainwindow/viewing/picture_display.h"
#include "model/progress_phases.h"
#include "model/series/exposure_series.h"
#include "model/series/image_jobs.h"
#include "ui/kit/cursor_set.h"
#include "ui/kit/tool_tip.h"
#include "ui/options/program_options.h"
#include "ui/shortcut_config.h"
#include "ui/theme.h"
#include "views/photos/exposure_dock.h"
#include "views/preview/image_preview.h"

#include <algorithm>
#include <cmath>
#include <QActionGroup>
#include <QLabel>
#include <QScopedValueRollback>
#include <QToolBar>
#include <utility>

static constexpr ToolCursor toolCursors[] = {ToolCursor::Paint, ToolCursor::PaintStamp, ToolCursor::Smooth,
                                             ToolCursor::Clear}; // by WeightStroke::Tool

WeightPainting::WeightPainting(HDRMainWindow& window, QToolBar& bar)
    : QObject(&window), m_Window(window), m_Bar(bar), m_pTools(new QActionGroup(this))
{
    // The buttons must exist before the signals are connected, since updateColours and updateBrush
    // use them.
    fillBar();
    connect(window.m_pActions->editWeightMaps, &QAction::toggled, this, &WeightPainting::setPainting);
    connect(window.m_pExposures, &HDRExposureDockWidget::weightColorSelected, this, &WeightPainting::updateColours);
    // Pointers to deleted photos must not stay: a new photo could get the same address, and
    // updateColours would take it for one that was marked before.
    connect(window.m_pDocuments, &Documents::documentReset, this, [this] { m_pMarked = {}; });
    const HDRImagePreview* const preview = window.m_pPreview;
    connect(preview, &HDRImagePreview::brushSliderUpdated, this, &WeightPainting::updateBrush);
    connect(preview, &HDRImagePreview::brushOpacitySliderUpdated, this, &WeightPainting::updateBrush);
    connect(preview, &HDRImagePreview::weightSliderUpdated, window.m_pDisplay, &PictureDisplay::showPicture);
    window.onUser(preview, &HDRImagePreview::drawEnded,
                  [this](const auto& places, float diameter, float opacity) { paint(places, diameter, opacity); });
}

// Colours and tools stand before the sliders that the preview has put there.
void WeightPainting::fillBar()
{
    // In an empty bar this is null, and Qt then appends what is inserted, so the order is the same
    // either way.
    QAction* const first = m_Bar.actions().value(0);
    m_pColours = {addAction(tr("Rot"), "weightRed"), addAction(tr("Grün"), "weightGreen"),
                  addAction(tr("Blau"), "weightBlue")};
    for (QAction* const colour : m_pColours) {
        m_Bar.insertAction(first, colour);
        connect(colour, &QAction::triggered, this, [this, colour] {
            // A click on the last pressed colour would leave none, so it is pressed again.
            // setChecked does not emit triggered, so the handler does not call itself.
            if (std::ranges::none_of(m_pColours, &QAction::isChecked))
                colour->setChecked(true);
            updateBrush();
        });
    }
    m_Bar.insertSeparator(first);
    const auto addTool = [&](const QString& text, const char* name, const QString& effect) {
        // The order of these calls is the order in the group, and tool() casts the index there to
        // WeightStroke::Tool. A new tool needs the same place here, in the enum and in
        // toolCursors.
        QAction* const tool = m_pTools->addAction(addAction(text, name));
        tool->setToolTip(::toolTip(text, effect));
        m_Bar.insertAction(first, tool);
    };
    addTool(tr("Malen"), "weightPaint", tr("Mischt das gewählte Foto unter dem Pinsel stärker ins Bild."));
    addTool(tr("Übernehmen"), "weightTakeOver",
            tr("Setzt unter dem Pinsel das gewählte Foto an die Stelle aller anderen. Ein Klick wirkt wenig: Malen "
               "Sie mehrmals über dieselbe Stelle."));
    addTool(tr("Glätten"), "weightSmooth",
            tr("Macht die Ränder dessen weicher, was für das gewählte Foto gemalt ist."));
    addTool(tr("Radieren"), "weightErase", tr("Entfernt unter dem Pinsel alles Gemalte, bei allen Fotos."));
    m_Bar.insertSeparator(first);
    m_pTools->actions()[WeightStroke::Paint]->setChecked(true);
    connect(m_pTools, &QActionGroup::triggered, this, &WeightPainting::updateBrush);
}

QAction* WeightPainting::addAction(const QString& text, const char* name)
{
    auto* const action = programAction("PaintToolBar", name, text, this);
    action->setCheckable(true);
    return action;
}

bool WeightPainting::isPainting() const
{
    return m_Window.m_pActions->editWeightMaps->isChecked();
}

WeightStroke::Tool WeightPainting::tool() const
{
    // The group is exclusive and fillBar presses one tool at the start, so there is a checked
    // action to find.
    return WeightStroke::Tool(m_pTools->actions().indexOf(m_pTools->checkedAction()));
}

void WeightPainting::setPainting(bool on)
{
    // None of this may happen while resume switches the brush on again: it could set another undo
    // point and mark another photo than the restored ones.
    if (on && !m_bResuming) {
        if (ProgramOptions::autoUndoPainter)
            m_Window.setUndo();
        // A number box would take the keys of the tools for numbers. Nobody wants a frame around the picture now.
        m_Window.m_pPreview->setFocus(Qt::MouseFocusReason);
        m_Window.enterDock(m_Window.m_pExposures);
        m_Window.m_pExposures->highlightNearestExposure();
        countUse("m_iHDRPainterOpened");
    }
    m_Bar.setVisible(on);
    updateColours();
}

WeightPainting::Brush WeightPainting::brush() const
{
    // Photos are recorded by their path and not by pointer, so the record outlives the photo
    // objects. A colour without a photo keeps its empty entry.
    Brush brush{{}, isPainting()};
    for (int i = 0; i < 3; ++i)
        if (const CExposure* const photo = m_Window.m_pExposures->exposureForId(i))
            brush.colours[i] = {photo->m_sFilePath, m_pColours[i]->isChecked()};
    return brush;
}

void WeightPainting::resume(const Brush& brush)
{
    // The flag must be up before setChecked below, which runs setPainting at once through the
    // toggled signal.
    const QScopedValueRollback resuming(m_bResuming, true);
    for (int i = 0; i < 3; ++i)
        m_Window.m_pExposures->markPhoto(i, brush.colours[i].photo);
    m_Window.m_pActions->editWeightMaps->setChecked(brush.isPainting);
    // No signal comes if the action had this state already, so the colours are updated here in any
    // case. The recorded buttons are pressed only afterwards, since updateColours would leave just
    // one newly marked colour pressed.
    updateColours();
    for (int i = 0; i < 3; ++i)
        m_pColours[i]->setChecked(m_pMarked[i] && brush.colours[i].isChosen);
    updateBrush();
}

// --- Colours and brush ---

void WeightPainting::updateColours()
{
    int justMarked = -1; // the first of them, when several are
    // Counting down lets the lowest colour win: if 0 and 2 are newly marked, justMarked is first 2
    // and then 0. The exchange stores the new pointer and compares the old one; a mark that was
    // taken away does not count.
    for (int i = 2; i >= 0; --i) {
        const CExposure* const photo = m_Window.m_pExposures->exposureForId(i);
        if (std::exchange(m_pMarked[i], photo) != photo && photo)
            justMarked = i;
    }
    for (int i = 0; i < 3; ++i) {
        QAction* const colour = m_pColours[i];
        const CExposure* const photo = m_pMarked[i];
        colour->setEnabled(photo);
        // A newly marked photo becomes the only choice: with justMarked 1, only the second button
        // is pressed. With -1, a pressed button stays so as long as its colour has a photo.
        colour->setChecked(justMarked >= 0 ? i == justMarked : photo && colour->isChecked());
        colour->setToolTip(::toolTip(
            colour->text(), photo ? tr("Der Pinsel malt für das Foto %1, solange dieser Knopf gedrückt ist.")
                                        .arg(photo->m_sFileName.toHtmlEscaped())
                                  : tr("Markieren Sie in der Bildsequenz ein Foto mit dieser Farbe.")));
    }
    // If the pressed colour has lost its photo, the first colour that has one steps in. With no
    // photo marked the tools are disabled, which also turns off the brush cursor and the overlay.
    const auto marked = std::ranges::find_if(m_pColours, &QAction::isEnabled);
    if (marked != m_pColours.end() && std::ranges::none_of(m_pColours, &QAction::isChecked))
        (*marked)->setChecked(true);
    m_pTools->setEnabled(marked != m_pColours.end());
    updateBrush();
    if (m_Window.stage() == Stage::Stacking)
        m_Window.m_pDisplay->showPicture(); // the weights in it may be others
}

void WeightPainting::updateBrush()
{
    HDRImagePreview& preview = *m_Window.m_pPreview;
    if (!isPainting() || !m_pTools->isEnabled())
        return preview.setBrushCursor(false);
    const auto share = [this](int colour) { return m_pColours[colour]->isChecked() ? 255 : 0; };
    // The offset keeps the brush from vanishing: a slider value of 0 gives about 0.13, 0.5 about
    // 2.4 and 1 gives 4.
    const float size = std::pow(preview.getBrushSize() * 0.99f + 0.01f, 0.75f) * 4; // up to 4
    const float opacity = preview.getBrushOpacity() * 1.9f + 0.1f;                  // 0.1..2
    preview.setBrushCursor(true, toolCursor(toolCursors[tool()]), size, opacity, share(0), share(1), share(2));
}

QPixmap WeightPainting::overlay() const
{
    const float opacity = m_Window.m_pPreview->getWeightSliderValue();
    // An empty pixmap stands for no overlay. Disabled tools mean that no photo is marked, so there
    // would be no weights to show.
    if (!isPainting() || !m_pTools->isEnabled() || opacity <= 0)
        return {};
    const HDRExposureDockWidget& list = *m_Window.m_pExposures;
    return g_pExposureSeries->getWeightOverlayPixmap(0, 0, opacity, list.exposureForId(0), list.exposureForId(1),
                                                     list.exposureForId(2));
}

// --- Strokes ---

bool WeightPainting::isChosen(const CExposure* photo) const
{
    // A marked photo whose button is released does not count as chosen, though a stroke may still
    // change it.
    for (int i = 0; i < 3; ++i)
        if (m_pColours[i]->isChecked() && m_Window.m_pExposures->exposureForId(i) == photo)
            return true;
    return false;
}

void WeightPainting::paint(const QVarLengthArray<QPoint>& places, float diameter, float opacity)
{
    logLine("Size: %g - Opacity: %g", diameter, opacity);
    const int width = g_pExposureSeries->m_iWidth, height = g_pExposureSeries->m_iHeight;
    // The label's size is taken as QSizeF so that the division below keeps its fractions. With a
    // photo 6000 wide in a label of 1500, x = 300 becomes 1200.
    const QSizeF label = m_Window.m_pPreview->label()->size();
    WeightStroke stroke{.tool = tool(), .places = {}, .radius = diameter / 2, .opacity = opacity};
    for (const QPoint place : places)
        stroke.places.emplace_back(place.x() * width / label.width(), place.y() * height / label.height());

    // The jobs refer to the stroke and to the entries of the series, so they have to run before
    // this method returns and while the list of photos stays as it is.
    CThreadGroup photos(0);
    double newBytes = 0;
    for (const auto& photo : g_pExposureSeries->m_Exposures) {
        const bool chosen = isChosen(photo.get());
        // Photos that are not chosen are asked too, since a tool can change them: the one that
        // removes paint works on all photos.
        if (!stroke.changes(*photo, chosen))
            continue;
        // A blank map is counted as new memory. The need is added up before a job runs, so a
        // shortage ends the stroke with all maps untouched. A map of 24 million values counts as
        // 48 million bytes.
        if (photo->m_pManualWeightMap.isBlank())
            newBytes += double(photo->m_pManualWeightMap.size()) * sizeof(int16_t);
        photos.addJob([&stroke, &photo, chosen] { stroke.paintInto(*photo, chosen); });
    }

    const CalculationScope scope(CalculationScope::stackPhases, true); // the next stroke may begin under a window
    if (newBytes > 0 && !isMemoryAvailable(newBytes))
        return reportShortMemory(PhaseNone);
    Calculation& calculation = *m_Window.m_pCalculation;
    // If the stack is up to date, only the rows of the stroke need calculating. If it was outdated
    // before, rows outside the stroke are stale as well, so the range is left at its default. The
    // value must stay set until change has returned.
    const QScopedValueRollback onlyPainted(g_pExposureSeries->m_PaintedRows,
                                           calculation.isOutdated() ? RowRange{} : stroke.rows());
    // Each photo has a single job, so no two jobs write to the same map.
    calculation.change([&] { photos.runAll(); }, true);
}
