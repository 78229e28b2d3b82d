/*
 * A box with three choices decides how the luminance is found, and the program options hold the
 * result. Each choice goes through choose() into the options; followOptions() reads them back into
 * the box and into the finishing settings, so both agree with the options even when these were
 * changed elsewhere. A user's click emits settingsChanged, while load() and followOptions() leave
 * that to their caller.
 */
#include "postprocessing/assistants/colour_space_group.h"

#include "model/series/import_options.h"
#include "postprocessing/assistants/group_controls.h"
#include "postprocessing/chain/finishing_settings.h"
#include "postprocessing/dock/project_values.h"
#include "ui/options/program_options.h"

#include <QComboBox>

ColourSpaceGroup::ColourSpaceGroup() : DockGroup(Finish)
{
    QHBoxLayout* const row =
        addFullRow(addGroupBox(*this, tr("angepasster Farbraum"), tr("tooltip angepasster Farbraum Groupbox")));
    m_pChoice = addControl(row, new QComboBox, tr("Tooltip angepasster Farbraum ComboBox"));
    m_pChoice->addItems({tr("inaktiv"), tr("Bildmittelwert"), tr("Supersampling")});
    // Chosen before the connection below, so building the group emits no settingsChanged.
    choose(PictureMean);
    connect(m_pChoice, &QComboBox::currentIndexChanged, this, [this](int choice) {
        choose(choice);
        emit settingsChanged(RunsChain);
    });

    QPushButton* const view =
        checkable(addIconButton(row, "StencilView", tr("tooltip angepassten Farbraum anzeigen an/aus"), {22, 22}));
    view->hide();
    connect(view, &QPushButton::clicked, this, [this](bool on) {
        editFinishingSettings([&](FinishingSettings& settings) { settings.showColourSpace = on; });
        emit settingsChanged(RunsChain);
    });
}

// Inactive passes (false, false), PictureMean (true, false) and Supersampling (true, true).
void ColourSpaceGroup::choose(int choice)
{
    setLuminanceMode(choice != Inactive, choice == Supersampling);
    followOptions();
}

void ColourSpaceGroup::followOptions()
{
    const ProgramOptions& options = programOptions();
    // Without the blocker a new index would call choose() again from here and emit
    // settingsChanged.
    const QSignalBlocker silent(m_pChoice);
    m_pChoice->setCurrentIndex(!options.luminanceAuto      ? Inactive
                               : options.luminancePerPixel ? Supersampling
                                                           : PictureMean);
    editFinishingSettings([&](FinishingSettings& settings) { settings.luminance = luminanceSettings(options); });
}

void ColourSpaceGroup::save(QSettings& project) const
{
    store(project, "ColourSpaceIndex", m_pChoice->currentIndex());
}

void ColourSpaceGroup::load(const QSettings& project)
{
    // Without a usable stored index the present choice stays.
    if (const auto choice = storedIndex(project, "ColourSpaceIndex", ChoiceCount))
        choose(*choice);
}
