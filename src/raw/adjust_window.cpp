/*
 * Runs the dialog in which the user develops raw photos and sees the result in one large picture
 * and a column of tiles. m_Current holds the values in work: the controls change it, and
 * takeValues() replaces it as a whole. Either way showValues() updates the widgets and
 * m_Calculation renews the previews. prepare() has to run before the dialog is shown, since it
 * fills the tiles and starts the calculation. Closing ends the calculation before the pictures are
 * cleared.
 */
#include "raw/adjust_window.h"

#include "model/series/exposure_series.h"
#include "raw/category_selector.h"
#include "raw/control_panel.h"
#include "raw/exposure_tiles.h"
#include "raw/image_view.h"
#include "raw/profile_controls.h"
#include "raw/view_controls.h"
#include "ui/kit/dialog_buttons.h"
#include "ui/shortcut_config.h"
#include "ui/windows/message_box.h"

#include <QHBoxLayout>
#include <QKeyEvent>
#include <QPushButton>
#include <QScreen>
#include <QVBoxLayout>

// --- Building ---

CRawModule::CRawModule(QWidget* parent)
    : QDialog(parent, Qt::Dialog | Qt::CustomizeWindowHint | Qt::WindowTitleHint | Qt::WindowCloseButtonHint),
      m_pTiles(new CRawModuleExposureSeries(this)), m_pProfiles(new CRawModuleProfileControls(m_Current, this)),
      m_pImage(new CRawModuleImage(m_Input, this)), m_pOptions(new CRawModuleOptions(*m_pImage, this)),
      m_pTopControls(new CRawModuleTopControls(*m_pImage, this)),
      m_pControls(new CRawModuleControls(m_Current, this)), m_pSelector(new CRawModuleSelector(*m_pControls, this)),
      m_pUntouched(dialogButton(tr("Unbearbeitet"), tr("tooltip Raw Adjust Window Reset To Defaults"))),
      m_pApply(dialogButton(tr("Anwenden"), tr("tooltip Raw Adjust Window Anwenden"))),
      m_pClose(dialogButton(tr("Schließen"), tr("tooltip Raw Adjust Window Schließen")))
{
    setWindowTitle(tr("Raw Adjust Window"));
    setWindowModality(Qt::WindowModal);
    arrange();
    // QDialog makes its push buttons react to Enter by default. arrange() must have run before,
    // because only its layouts make the three buttons of the bottom row children that
    // findChildren() sees.
    for (QPushButton* const button : findChildren<QPushButton*>())
        button->setAutoDefault(false);
    connectParts();
}

CRawModule::~CRawModule()
{
    // Child widgets are deleted after the members, so the calculation has to stop while both still
    // exist.
    m_Calculation.end();
    m_pImage->setPipette(false); // the picture outlives the members
}

void CRawModule::arrange()
{
    auto* const middle = new QVBoxLayout;
    middle->addWidget(m_pProfiles);
    middle->addWidget(m_pImage, 1);

    auto* const right = new QVBoxLayout;
    for (QWidget* const section :
         std::initializer_list<QWidget*>{m_pOptions, m_pTopControls, m_pSelector, m_pControls}) {
        section->setFixedWidth(320);
        // The comparison serves as the stretch factor: 1 for the controls, which take the spare
        // height, and 0 for the other sections.
        right->addWidget(section, section == m_pControls);
    }

    auto* const columns = new QHBoxLayout;
    columns->addWidget(m_pTiles);
    columns->addLayout(middle, 1);
    columns->addLayout(right);

    m_pUntouched->setFixedWidth(152);
    m_pApply->setFixedWidth(152);
    QHBoxLayout* const buttons = buttonRow({m_pApply, m_pClose});
    buttons->insertWidget(0, m_pUntouched);

    auto* const rows = new QVBoxLayout(this);
    rows->addLayout(columns, 1);
    rows->addLayout(buttons);
    // Both widgets must already be in the same window, so this follows the layouts.
    setTabOrder(m_pUntouched, m_pApply);
    setTabOrder(m_pApply, m_pClose);
}

void CRawModule::connectParts()
{
    // The new values are already in m_Current when this signal arrives.
    connect(m_pControls, &CRawModuleControls::valuesChanged, this, [this] {
        showValues();
        m_Calculation.requestAll();
    });
    connect(m_pProfiles, &CRawModuleProfileControls::profileChosen, this,
            [this] { takeValues(m_pProfiles->chosenValues()); });
    // Saving alters no value, so the previews need no new calculation.
    connect(m_pProfiles, &CRawModuleProfileControls::profileSaved, this, [this] {
        m_pControls->setDefaultsFromCurrent();
        showValues();
    });

    // Another photo concerns only the large picture; the tiles keep their previews.
    connect(m_pTiles, &CRawModuleExposureSeries::photoSelected, this, [this](const CExposure* photo) {
        m_pImage->setPhoto(photo);
        m_Calculation.request(*m_pImage);
    });
    connect(m_pTiles, &CRawModuleExposureSeries::scrolled, &m_Calculation, &RawPreviewCalculation::resume);
    connect(&m_Calculation, &RawPreviewCalculation::failed, this, &CRawModule::tellFailure);

    // The click goes to the picture, and the controls show the pipette's state only on its answer,
    // so they also follow when the picture itself ends the pipette.
    connect(m_pControls, &CRawModuleControls::pipetteClicked, m_pImage, &CRawModuleImage::setPipette);
    connect(m_pImage, &CRawModuleImage::pipetteChanged, m_pControls, &CRawModuleControls::showPipette);
    connect(m_pImage, &CRawModuleImage::pipetteChanged, &m_Calculation, &RawPreviewCalculation::resume);
    connect(m_pImage, &CRawModuleImage::colourPicked, m_pControls, &CRawModuleControls::takeWhite);

    addZoomKeys(m_pImage, "RawModule", [this](int direction) { m_pImage->zoomByUser(direction); });

    connect(m_pUntouched, &QPushButton::clicked, this, &CRawModule::resetToDefaults);
    connect(m_pApply, &QPushButton::clicked, this, &CRawModule::accept);
    connect(m_pClose, &QPushButton::clicked, this, &CRawModule::reject);
}

// --- Opening and closing ---

void CRawModule::prepare(const CExposureSeries& series)
{
    m_pOptions->reset();
    m_pTopControls->reset();
    m_pImage->clear();
    m_pTiles->build(series);
    // The labels exist only after build(). The large picture goes in front of them and is served
    // by the same calculation.
    std::vector<RawPreview*> labels = m_pTiles->labels();
    labels.insert(labels.begin(), m_pImage);
    m_Calculation.begin(series, labels);

    m_pControls->takeHighlightColour();
    m_pSelector->selectAll();
    // Should a profile be chosen during loading, takeValues() requests previews, so begin() must
    // come first.
    m_pProfiles->loadProfiles(series.getCameraDescription(true), !series.isDeveloped());

    const QScreen* const place = parentWidget() ? parentWidget()->screen() : screen();
    // The style influences the size hints and has to be applied before minimumSizeHint() is asked.
    ensurePolished();
    // A screen of 1920 x 1080 gives 1632 x 918; if the contents need a height of 950, it becomes
    // 1632 x 950.
    setFixedSize((place->size() * 0.85).expandedTo(minimumSizeHint()));
    m_Place.open(*this);
    setFocus();
}

// The photos are about to change: no thread may read them.
void CRawModule::accept()
{
    m_Calculation.end();
    m_pProfiles->askSaveProfile();
    QDialog::accept();
}

void CRawModule::reject()
{
    // Escape and the window's close button end up here as well, so the dialog stays open as long
    // as m_Input is on.
    if (m_Input.isOn())
        return;
    m_Calculation.end();
    m_pProfiles->askSaveProfile();
    QDialog::reject();
}

void CRawModule::done(int result)
{
    // Comes before QDialog::done(), which hides the window.
    m_Place.follow(*this);
    QDialog::done(result);
    // accept() and reject() have already ended the calculation, but a direct call of done() has
    // not. It must be over before the labels it works on are cleared.
    m_Calculation.end();
    m_pImage->clear();
    m_pTiles->clear();
}

// Enter ends the input of a number, or presses the button that has the focus. There is no default button.
void CRawModule::keyPressEvent(QKeyEvent* event)
{
    // Enter is kept from QDialog, and does nothing here unless a push button has the focus.
    if (event->key() != Qt::Key_Return && event->key() != Qt::Key_Enter)
        QDialog::keyPressEvent(event);
    else if (auto* const button = qobject_cast<QPushButton*>(focusWidget()))
        button->click();
}

// --- The values ---

// All at once: they are where the user starts from.
void CRawModule::takeValues(const RawDevelopment& values)
{
    // Comes first, because the calls below read m_Current.
    m_Current = values;
    m_pControls->setDefaultsFromCurrent();
    m_pControls->expandChangedGroups();
    showValues();
    m_Calculation.requestAll();
}

void CRawModule::showValues()
{
    // With untouched values there is nothing to apply or to reset, so both buttons are disabled.
    const bool isTouched = !equalValues(m_Current, RawDevelopment::untouched());
    m_pUntouched->setEnabled(isTouched);
    m_pApply->setEnabled(isTouched);
    m_pProfiles->updateButtons();
    // Must not emit valuesChanged, which would lead straight back here.
    m_pControls->showValues();
    m_pSelector->showChangedGroups();
}

void CRawModule::resetToDefaults()
{
    // Asks before takeValues() overwrites m_Current; afterwards there would be nothing left to
    // save.
    m_pProfiles->askSaveProfile();
    takeValues(RawDevelopment::untouched());
}

// Short memory is the only reason why an operator fails.
void CRawModule::tellFailure()
{
    showWarning(this, windowTitle(),
                tr("Für die Vorschau reicht der Arbeitsspeicher nicht. Das Foto wird unbearbeitet gezeigt."));
}
