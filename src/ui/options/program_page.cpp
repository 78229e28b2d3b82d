/*
 * Builds the options page for folders, language, undo and previews, one group below the other.
 * Controls for undo and previews are handed to m_Controls.tie with a member of m_Options, once
 * their entries, range or checkable state are set. The language is a string outside that record,
 * so its list is connected by hand: OptionControls::changed brings `locale` into the list, and the
 * user's choice goes back into `locale` and is announced with edited().
 */
#include "ui/options/program_page.h"

#include "ui/kit/decimal_box.h"
#include "ui/kit/parameter_slider.h"
#include "ui/options/form.h"
#include "ui/program_state.h"
#include "ui/user_paths.h"
#include "ui/windows/file_dialog.h"
#include "ui/windows/message_box.h"

#include <QCheckBox>
#include <QComboBox>
#include <QPushButton>

namespace {
constexpr int labelWidth = 160;
}

// `locale` is captured by reference in the connections of addLanguages, so the string has to
// outlive the page.
HDRProgramPage::HDRProgramPage(ProgramOptions& options, OptionControls& controls, QString& locale)
    : OptionPage("properties_program", options, controls)
{
    addFolders();
    addLanguages(locale);
    addUndo();
    addPreview();
    m_pColumn->addStretch();
}

void HDRProgramPage::addFolders()
{
    // `path` is a reference, so the loop hands addPath the member of m_Options itself. QT_TR_NOOP
    // only marks the texts for translation; tr() looks them up in the loop.
    const struct
    {
        const char *name, *tip;
        QString& path;
    } rows[] = {
        {QT_TR_NOOP("Projekte"), QT_TR_NOOP("PATH_PROJECTS"), m_Options.projectFolder},
        {QT_TR_NOOP("Belichtungsreihen"), QT_TR_NOOP("PATH_SERIES"), m_Options.seriesFolder},
        {QT_TR_NOOP("Ergebnisbilder"), QT_TR_NOOP("PATH_RESULTS"), m_Options.resultFolder},
        {QT_TR_NOOP("Voreinstellungen"), QT_TR_NOOP("PATH_PRESETS"), m_Options.presetFolder},
    };
    auto* group = addGroup(m_pColumn, tr("Standardpfade"));
    for (const auto& each : rows) {
        auto* row = addRow(group);
        addLabel(row, tr(each.name), labelWidth);
        addPath(row, each.path, tr(each.tip), tr("Pfad auswählen"), [this](const QString& former) {
            return FileDialog::chooseFolder(this, tr("Pfad auswählen"),
                                            firstFolder({former, lastDialogPath(commonFolderKey)}));
        });
    }
}

void HDRProgramPage::addLanguages(QString& locale)
{
    constexpr std::pair<const char*, const char*> languages[] = {
        {"de_DE", QT_TR_NOOP("Deutsch")}, {"en_GB", QT_TR_NOOP("English GB")}, {"en_US", QT_TR_NOOP("English US")},
        {"fr_FR", QT_TR_NOOP("French")},  {"it_IT", QT_TR_NOOP("Italian")},    {"es_ES", QT_TR_NOOP("Espanol")},
    };
    auto* row = addRow(addGroup(m_pColumn, tr("Sprache")));
    addLabel(row, tr("Anzeigesprache"), labelWidth);
    auto* list = addControl(row, new QComboBox, {}, {150, 0});
    // An entry shows the name and carries the code as its data, which findData() and currentData()
    // use below. A code whose translation can't be loaded gets no entry.
    for (const auto& [code, name] : languages)
        if (getProgramState()->isTranslationAvailable(code))
            list->addItem(tr(name), code);
    // Keeps the list from being empty, with the locale that chooseLanguage() falls back to as
    // well.
    if (list->count() == 0)
        list->addItem(tr("English GB"), "en_GB");
    row->addSpacing(10);
    addLabel(row, tr("Erfordert einen Neustart des Programms."));

    // A locale without an entry gives -1 and leaves the selection alone. setCurrentIndex() doesn't
    // emit activated, so this can't set off the slot below.
    connect(&m_Controls, &OptionControls::changed, list, [=, &locale] {
        if (const int index = list->findData(locale); index >= 0)
            list->setCurrentIndex(index);
    });
    connect(list, &QComboBox::activated, this, [=, this, &locale] {
        // activated also comes when the user picks the current entry again; the comparison keeps
        // that from counting as an edit.
        if (locale == list->currentData().toString())
            return;
        locale = list->currentData().toString();
        emit m_Controls.edited();
        showWarning(this, window()->windowTitle(), tr("Erfordert einen Neustart des Programms."));
    });
}

void HDRProgramPage::addCompression(QBoxLayout* row)
{
    addLabel(row, tr("Kompression"), labelWidth);
    const SliderRange range = OptionRange::compression;
    auto* level = new HDRSlider(this, {.name = tr("Stufe"),
                                       .low = tr("aus"),
                                       .high = tr("hoch"),
                                       .unit = " ",
                                       .minimum = range.low,
                                       .maximum = range.high,
                                       .step = 1,
                                       .groove = "stop:0 #2f2f2f, stop:0.5 #7f7f7f, stop:1 #dfdfdf"});
    // A fresh record supplies the default; m_Options would give the user's current value instead.
    level->setDefaultValue(ProgramOptions().compression);
    m_Controls.tie(addControl(row, level, tr("Tooltip Projektkompression"), {220, 0}), m_Options.compression);
}

void HDRProgramPage::addUndo()
{
    auto* group = addGroup(m_pColumn, tr("Undo"));
    addCompression(addRow(group));
    auto* row = addRow(group);
    addLabel(row, tr("Undo-Speicherung"), labelWidth);
    auto* save = new QCheckBox(tr("Undo Stufen in Projekten speichern"));
    m_Controls.tie(addControl(row, save, tr("Tooltip Undo in Projekten speichern")), m_Options.undoSave);

    row = addRow(group);
    addLabel(row, {}, labelWidth);
    addLabel(row, tr("maximale Undo-Stufen"), 140);
    auto* amount = addControl(row, new QComboBox, tr("tooltip m_pUndoMaxAmount"), {100, 0});
    amount->addItems({"1", "5", "10", "20", "50", tr("beliebig")});
    m_Controls.tie(amount, m_Options.undoAmount);
    addLabel(row, {}, 20);
    addLabel(row, tr("minimal freier Speicherplatz"), 147);
    auto* space = addControl(row, new QSpinBox, tr("Tooltip UndoSafetySpeicherplatz"), {60, 24});
    // Set before the tie: a spin box starts with 0 to 99 and cuts larger values. Should
    // largestFreeSpace() be below 1, Qt leaves 1 as the only value.
    space->setRange(1, largestFreeSpace());
    space->setAccelerated(true);
    space->setSuffix(tr(" GB"));
    m_Controls.tie(space, m_Options.undoFreeSpace);
}

void HDRProgramPage::addPreview()
{
    auto* row = addRow(addGroup(m_pColumn, tr("Groupbox Previewgröße")));
    addLabel(row, tr("Previewgröße"), labelWidth);
    auto* asView = addControl(row, new QPushButton(tr("1:1 Pixel")), tr("Tooltip 1:1 Pixel"), {120, 18});
    auto* fast = addControl(row, new QPushButton(tr("schnell")), tr("Tooltip Schnell"), {120, 18});
    asView->setCheckable(true);
    fast->setCheckable(true);
    m_Controls.tieRow({asView, fast}, m_Options.previewSizing, ProgramOptions::ViewSize, ProgramOptions::BySize);
    row->addSpacing(30);
    auto* size = addControl(row, new DecimalBox, tr("Tooltip HDR Preview Size"), {150, 24});
    size->setRange(0.3, 2.5);
    size->setSingleStep(0.1);
    size->setAccelerated(true);
    size->setSuffix(' ' + tr("Megapixel"));
    m_Controls.tie(size, m_Options.previewSize);
    // The box is usable only with BySize. Its state is first set when changed is emitted, not
    // here.
    connect(&m_Controls, &OptionControls::changed, size,
            [=, this] { size->setEnabled(m_Options.previewSizing == ProgramOptions::BySize); });
}
