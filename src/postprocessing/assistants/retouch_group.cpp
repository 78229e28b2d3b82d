/*
 * Switches the stencils on and off, opens the window for painting them and carries them to and
 * from projects. The stencils themselves live behind g_pMainWindow; this group holds just the
 * button that shows whether they are active. showStencils keeps that button and the active switch
 * together, while openPainter sets the switch directly for a moment.
 */
#include "postprocessing/assistants/retouch_group.h"

#include "core/pictures/stencil_retouch.h"
#include "core/settings.h"
#include "postprocessing/assistants/group_controls.h"
#include "postprocessing/dock/project_values.h"
#include "ui/main_window_interface.h"
#include "ui/options/program_options.h"
#include "ui/usage_statistics.h"

RetouchGroup::RetouchGroup() : DockGroup(Finish)
{
    QHBoxLayout* const row =
        addFullRow(addGroupBox(*this, tr("Kratzer/Sensorverunreinigungen"), tr("tooltip Kratzer & Sensorfehler")));
    QPushButton* const open =
        addTextButton(row, tr("Korrekturfenster Öffnen"), tr("tooltip Korrekturfenster Öffnen"), 22);
    open->setObjectName("openStencilPainter");
    m_pShown = checkable(addIconButton(row, "StencilView", tr("tooltip Stencil an/aus"), {22, 22}));
    // Sets button and switch alike from the start, without sending settingsChanged.
    showStencils(true);
    connect(open, &QPushButton::clicked, this, &RetouchGroup::openPainter);
    connect(m_pShown, &QPushButton::clicked, this, [this](bool on) {
        showStencils(on);
        emit settingsChanged(RunsChain);
    });
}

void RetouchGroup::showStencils(bool on)
{
    m_pShown->setChecked(on);
    MP_UI_SetStencilActive(on);
}

// The painter needs the picture without stencils. Afterwards the user wants to see them.
void RetouchGroup::openPainter()
{
    if (ProgramOptions::autoUndoSensor)
        g_pMainWindow->setUndo();
    countUse("m_iStencilWindowOpened");
    // Must be read before the function below checks the button.
    const bool wereShown = m_pShown->isChecked();
    MP_UI_SetStencilActive(0);
    g_pMainWindow->withPreviewPicture([this](const quint16* pixels, int width, int height) {
        // Comes before the test of the pixels, so the stencils are active again even when there is
        // no picture and no window opens.
        MP_UI_SetStencilActive(1);
        if (pixels)
            g_pMainWindow->openForImage(pixels, width, height);
        showStencils(true);
    });
    // The button's state is stored in the project, so turning it on here changes the document.
    if (!wereShown)
        g_pMainWindow->noteDocumentModified();
}

// --- Projects ---

static QString stencilKey(int stencil, const char* field)
{
    // For stencil 0 and "srcx" this gives "Stencil0/srcx".
    return QStringLiteral("Stencil%1/%2").arg(stencil).arg(field);
}

// All of them lie in 0..1.
template <typename Visit> static void forNumbers(SStencil& stencil, const Visit& visit)
{
    // Saving and loading both walk this list, so a field added here is stored and read under the
    // same key.
    visit("srcx", stencil.srcx);
    visit("srcy", stencil.srcy);
    visit("radius", stencil.radius);
    visit("opacity", stencil.opacity);
    visit("dstx", stencil.dstx);
    visit("dsty", stencil.dsty);
}

void RetouchGroup::save(QSettings& project) const
{
    store(project, "StencilActive", m_pShown->isChecked());
    // Without a main window a count of 0 is stored, and the loop is skipped.
    const int count = g_pMainWindow ? g_pMainWindow->getStencilCount() : 0;
    store(project, "StencilAmount", count);
    for (int i = 0; i < count; ++i) {
        SStencil stencil = g_pMainWindow->getStencil(i);
        forNumbers(stencil, [&](const char* field, auto number) { store(project, stencilKey(i, field), number); });
        store(project, stencilKey(i, "findbestmatch"), stencil.findbestmatch);
    }
}

void RetouchGroup::load(const QSettings& project)
{
    constexpr int mostStencils = 200;
    showStencils(storedSwitch(project, "StencilActive").value_or(m_pShown->isChecked()));
    if (!g_pMainWindow)
        return;
    // Comes before the count is read, so a project without stencils also clears those of the
    // former one.
    g_pMainWindow->resetStencils();
    const int count = int(storedNumber(project, "StencilAmount", 0, mostStencils).value_or(0));
    for (int i = 0; i < count; ++i) {
        SStencil stencil;
        forNumbers(stencil, [&]<typename Number>(const char* field, Number& number) {
            // A missing number keeps the value a new SStencil has. The cast brings the stored
            // number to the field's own type.
            number = Number(storedNumber(project, stencilKey(i, field), 0, 1).value_or(number));
        });
        stencil.findbestmatch = storedSwitch(project, stencilKey(i, "findbestmatch")).value_or(true);
        g_pMainWindow->setStencil(unsigned(i), stencil);
    }
}
