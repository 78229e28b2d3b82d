/*
 * Builds the controls for choosing a stacking operator, keeps them in step with each other and
 * hands their state out as plain values. An operator's list line, slider page and entry in
 * m_Sliders share one index, so currentRow() leads to all three. Changes of operator or sliders
 * end in noteChange(), which updates the dependent widgets through refresh() and then emits
 * operatorUpdated(); the black and white point and depth map settings emit operatorUpdatedForced()
 * instead. m_iPreset is kept only as long as operator and sliders still match that preset.
 * Projects store the values under keys built from the same index.
 */
#include "postprocessing/stacking/fusion_dock.h"

#include "model/series/import_options.h"
#include "postprocessing/dock/control_slider.h"
#include "ui/kit/context_menu.h"
#include "ui/kit/parameter_slider.h"
#include "ui/kit/ranged_values.h"
#include "ui/kit/tool_tip.h"
#include "ui/main_window_interface.h"
#include "ui/settings_file.h"
#include "ui/theme.h"

#include <algorithm>
#include <cmath>
#include <QCheckBox>
#include <QComboBox>
#include <QCoreApplication>
#include <QGroupBox>
#include <QListWidget>
#include <QPushButton>
#include <QScrollArea>
#include <QSettings>
#include <QSignalBlocker>
#include <QStackedWidget>
#include <QVBoxLayout>

namespace {

// The presets carry the smoothing at the same index, as their fifth value.
constexpr int smoothingRow = 4; // of the parameter block
constexpr float middle = 0.5f;

struct SmoothingLevel
{
    const char* name;
    float position;
};
// The names are only marked for translation here; refresh() translates them when it fills the box.
// 0.25, 0.5 and 1 also occur as smoothing values in the focus stacking presets, so those presets
// show a named level.
constexpr SmoothingLevel smoothingLevels[] = {{QT_TRANSLATE_NOOP("HDROperatorDockWidget", "scharf"), 0.25f},
                                              {QT_TRANSLATE_NOOP("HDROperatorDockWidget", "normal"), 0.35f},
                                              {QT_TRANSLATE_NOOP("HDROperatorDockWidget", "weich"), 0.5f},
                                              {QT_TRANSLATE_NOOP("HDROperatorDockWidget", "sehr weich"), 1}};

QString keyOf(const char* name)
{
    return QStringLiteral("OperatorDock/") + name;
}

// Row 1 and parameter 4 give "OperatorDock/Operator0001/Parameter0004". The numbers are places,
// not names: if an operator moved in the definition, existing projects would hand its values to
// another one.
QString keyOf(size_t row, size_t parameter)
{
    return QString::asprintf("OperatorDock/Operator%04i/Parameter%04i", int(row), int(parameter));
}

// 0..1; what is no finite number counts as missing.
float readPosition(const QSettings& settings, const QString& key, float missing)
{
    // The clamp comes last and covers stored and missing values alike: a stored 1.7 becomes 1.
    return std::clamp(floatIn(settings.value(key)).value_or(missing), 0.f, 1.f);
}

} // namespace

// --- Building ---

HDROperatorDockWidget::HDROperatorDockWidget(const QString& title, QWidget* parent, Qt::WindowFlags flags,
                                             const FusionOperators& operators)
    : HDRDockWidget(title, parent, flags)
{
    m_pScrollArea->setWidgetResizable(true); // the contents grow and shrink with their groups
    m_pLayout->setSpacing(5);
    m_pLayout->setContentsMargins(9, 11, 7, 11);

    m_pOperatorList = new QListWidget(this);
    m_pLayout->addWidget(m_pOperatorList);
    m_pOperatorList->setAccessibleName(title);
    // Called before addOperators() so that the smoothing box stands between the list and the
    // sliders.
    addSmoothing();
    addOperators(operators);

    auto* const blackWhite = addGroup(tr("Schwarz-Weißpunkt Methode"), "Tooltip HDR BW Groupbox");
    m_pBWCheckBox = new QCheckBox(tr("gewogener Schwarz-Weißpunkt"));
    m_pBWCheckBox->setToolTip(::toolTip(tr("Tooltip HDR BW Checkbox")));
    m_pBWCheckBox->setChecked(true);
    // clicked is not emitted by setChecked(), so setting the box from code, as loadFromProject()
    // does, starts no calculation.
    connect(m_pBWCheckBox, &QCheckBox::clicked, this, &HDROperatorDockWidget::operatorUpdatedForced);
    blackWhite->layout()->addWidget(m_pBWCheckBox);

    addDepthMap();
    m_pLayout->addStretch(1);
    // Must come last: it ends in noteChange(), which needs the list, the pages and the smoothing
    // box. It also gives m_fSigmoid its first value.
    resetToDefaults();
}

// Groups stand in the dock in the order of these calls. The ones created with an empty title get
// theirs from refresh().
QGroupBox* HDROperatorDockWidget::addGroup(const QString& title, const char* toolTip)
{
    auto* const group = new QGroupBox(title);
    if (toolTip)
        group->setToolTip(::toolTip(tr(toolTip)));
    new QVBoxLayout(group);
    m_pLayout->addWidget(group);
    return group;
}

void HDROperatorDockWidget::addSmoothing()
{
    m_pSmoothingGroupBox = addGroup({}, "tooltip HDRSmoothing Groupbox");
    m_pSmoothingGroupBox->layout()->setContentsMargins(4, 1, 4, 5);
    m_pSmoothingComboBox = new QComboBox;
    m_pSmoothingGroupBox->layout()->addWidget(m_pSmoothingComboBox);
    // This signal also fires when code changes the entry, which is why refresh() blocks it while
    // refilling the box.
    connect(m_pSmoothingComboBox, &QComboBox::currentIndexChanged, this, &HDROperatorDockWidget::smoothingSelected);
}

// One line of the list and one page of sliders for each.
void HDROperatorDockWidget::addOperators(const FusionOperators& operators)
{
    m_pParameterGroupBox = addGroup({});
    m_pParameterGroupBox->layout()->setContentsMargins(0, 0, 0, 0);
    m_pParameterStack = new QStackedWidget;
    m_pParameterStack->setStyleSheet("QStackedWidget, QStackedWidget > QWidget { background: transparent; }");
    m_pParameterGroupBox->layout()->addWidget(m_pParameterStack);

    for (const FusionOperator& fusion : operators) {
        auto* const item = new QListWidgetItem(fusion.name, m_pOperatorList);
        item->setData(Qt::UserRole, fusion.kernel);
        const QByteArray key = "tooltip " + fusion.kernel.toUtf8();
        item->setToolTip(::toolTip(QCoreApplication::translate("HDROperators.xml", key.constData())));

        auto* const rows = new QVBoxLayout(new QWidget);
        rows->setAlignment(Qt::AlignTop);
        Sliders& sliders = m_Sliders.emplace_back();
        // Rows without a slider stay null, and whoever goes through m_Sliders has to test for
        // that.
        sliders.fill(nullptr);
        for (const FusionControl& control : fusion.controls) {
            // The slot follows the control's place in the definition, the position on the page
            // follows the sorted order. A control with row 4 and order 0 stands on top and still
            // fills parameter 4. readOperator() drops rows beyond the parameter block, so the
            // index fits.
            HDRSlider* const slider = sliders[size_t(control.row)] = newControlSlider(control);
            connect(slider, &HDRSlider::valueUpdated, this, &HDROperatorDockWidget::noteChange);
            rows->addWidget(slider);
        }
        m_pParameterStack->addWidget(rows->parentWidget());
    }

    // The list is as high as its lines.
    m_pOperatorList->setSizeAdjustPolicy(QListWidget::AdjustToContents);
    m_pOperatorList->setSizePolicy(QSizePolicy::Preferred, QSizePolicy::Fixed);
    m_pOperatorList->setVerticalScrollBarPolicy(Qt::ScrollBarAlwaysOff);
    m_pOperatorList->setHorizontalScrollBarPolicy(Qt::ScrollBarAlwaysOff);
    m_pOperatorList->setContextMenuPolicy(Qt::CustomContextMenu);
    // Connected after the lines are in, so that filling the list cannot reach noteChange() before
    // all pages exist.
    connect(m_pOperatorList, &QListWidget::currentRowChanged, this, &HDROperatorDockWidget::noteChange);
    connect(m_pOperatorList, &QListWidget::itemDoubleClicked, this,
            [this](QListWidgetItem* item) { resetOperator(m_pOperatorList->row(item)); });
    connect(m_pOperatorList, &QListWidget::customContextMenuRequested, this, &HDROperatorDockWidget::showMenu);
}

void HDROperatorDockWidget::addDepthMap()
{
    m_pDepthmapGroupBox = addGroup(tr("Tiefenkarte"));
    m_pDepthmapGroupBox->hide();

    m_pDepthmapInvertButton = new QPushButton(tr("Tiefenkarte invertieren"));
    m_pDepthmapInvertButton->setToolTip(::toolTip(tr("tooltip Tiefenkarte invertieren checkbox")));
    m_pDepthmapInvertButton->setFixedHeight(24);
    m_pDepthmapInvertButton->setCheckable(true);
    connect(m_pDepthmapInvertButton, &QPushButton::clicked, this, &HDROperatorDockWidget::operatorUpdatedForced);

    m_pDepthmapSmoothSlider =
        new HDRSlider(nullptr, tr("Depthmap Glättung"), "-", "+", "%", 0, 100, 10, 1, false, " ", false);
    m_pDepthmapSmoothSlider->setToolTip(::toolTip(tr("Tooltip Depthmap Smooth Slider")));
    m_pDepthmapSmoothSlider->setRelativeValue(middle);
    connect(m_pDepthmapSmoothSlider, &HDRSlider::valueUpdated, this, &HDROperatorDockWidget::operatorUpdatedForced);

    auto* const save = new QPushButton(themeIcon("TiefenkarteSpeichern"), tr("Tiefenkarte speichern"));
    save->setToolTip(::toolTip(tr("tooltip Tiefenkarte speichern button")));
    save->setFixedHeight(30);
    connect(save, &QPushButton::clicked, this, [] {
        if (g_pMainWindow)
            g_pMainWindow->saveDepthMap();
    });

    for (QWidget* widget : std::initializer_list<QWidget*>{m_pDepthmapInvertButton, m_pDepthmapSmoothSlider, save})
        m_pDepthmapGroupBox->layout()->addWidget(widget);
}

// --- What is chosen ---

int HDROperatorDockWidget::currentRow() const
{
    return m_pOperatorList->currentRow();
}

// Because the list's signals are blocked, noteChange() does not run by itself: callers finish with
// refresh() or noteChange(). A row outside the list, such as -1 or one from a project with more
// operators, leaves the choice as it is.
void HDROperatorDockWidget::setCurrentRow(int row)
{
    const QSignalBlocker silent(m_pOperatorList);
    if (row >= 0 && row < m_pOperatorList->count())
        m_pOperatorList->setCurrentRow(row);
}

// With no line chosen, as with an empty operator list, a fixed kernel name is returned, not an
// empty one.
QString HDROperatorDockWidget::getCurrentKernel() const
{
    const QListWidgetItem* const item = m_pOperatorList->currentItem();
    return item ? item->data(Qt::UserRole).toString() : "MP_calcPixelHDRaverage";
}

// Fills only the first element of each parameter, with the slider's relative position. Parameters
// without a slider stay 0, and so do all of them when no row is chosen.
FusionParameters HDROperatorDockWidget::getParameters() const
{
    FusionParameters parameters{};
    for (size_t i = 0; i < parameters.size() && currentRow() >= 0; ++i)
        if (const HDRSlider* const slider = m_Sliders[size_t(currentRow())][i])
            parameters[i][0] = slider->relativeValue();
    return parameters;
}

StackingSettings HDROperatorDockWidget::stackingSettings() const
{
    StackingSettings settings;
    settings.weighedBlackWhite = m_pBWCheckBox->isChecked();
    settings.invertDepth = m_pDepthmapInvertButton->isChecked();
    settings.depthSmoothing = m_pDepthmapSmoothSlider->relativeValue();
    // Not a control of this dock: the intensity comes from the import options and is turned from
    // its range into a relative position.
    settings.manualWeightStrength = relativeValue(
        OptionRange::deGhostIntensity.low, OptionRange::deGhostIntensity.high, importOptions().deGhost.intensity);
    return settings;
}

// --- Changes ---

void HDROperatorDockWidget::applyPreset(int index)
{
    if (index < 0 || size_t(index) >= fusionPresets().size())
        return;
    const FusionPreset& preset = fusionPresets()[size_t(index)];
    // The custom preset ends here through its row -1, so choosing it changes neither the sliders
    // nor m_iPreset. The same happens to every preset when no operators could be read.
    if (preset.row < 0 || size_t(preset.row) >= m_Sliders.size())
        return;
    for (size_t i = 0; i < preset.values.size(); ++i)
        if (HDRSlider* const slider = m_Sliders[size_t(preset.row)][i])
            slider->setRelativeValue(preset.values[i]);
    setCurrentRow(preset.row);
    // Must be set before noteChange(): refresh() compares operator and sliders with the preset of
    // this number and would otherwise check the old one.
    m_iPreset = index;
    noteChange();
}

// Compares exactly, without the tolerance that refresh() grants the smoothing levels. m_iPreset
// has to be a valid index, which applyPreset() and loadFromProject() check before they set it. The
// test for a negative row keeps the custom preset from matching a list without a choice, where
// both rows are -1.
bool HDROperatorDockWidget::presetDiffers() const
{
    const FusionPreset& preset = fusionPresets()[size_t(m_iPreset)];
    if (preset.row < 0 || preset.row != currentRow())
        return true;
    const Sliders& sliders = m_Sliders[size_t(preset.row)];
    for (size_t i = 0; i < preset.values.size(); ++i)
        if (sliders[i] && sliders[i]->relativeValue() != preset.values[i])
            return true;
    return false;
}

// Null without a chosen row and also when the chosen operator has no slider at that place.
HDRSlider* HDROperatorDockWidget::smoothingSlider() const
{
    return currentRow() < 0 ? nullptr : m_Sliders[size_t(currentRow())][smoothingRow];
}

// Everything else follows the chosen operator and its sliders.
void HDROperatorDockWidget::refresh()
{
    // This works one way only: a preset is given up once it no longer matches, but moving the
    // sliders back by hand does not restore its number.
    if (presetDiffers())
        m_iPreset = customFusionPreset;
    const QListWidgetItem* const item = m_pOperatorList->currentItem();
    const QString name = item ? item->text() : QString();
    m_pParameterGroupBox->setTitle(name);
    m_pParameterStack->setCurrentIndex(currentRow());
    m_pSmoothingGroupBox->setTitle(tr("Focus Glättung"));

    // Without the blocker, choosing an entry below would call smoothingSelected(), which moves the
    // slider to the exact level and starts refresh() again through noteChange().
    const QSignalBlocker silent(m_pSmoothingComboBox);
    m_pSmoothingComboBox->clear();
    // The first entry of an empty box becomes the current one by itself, so this one stays chosen
    // when no level fits.
    m_pSmoothingComboBox->addItem(tr("individuell"));
    const HDRSlider* const slider = smoothingSlider();
    m_pSmoothingComboBox->setEnabled(slider);
    if (!slider)
        return;
    for (const SmoothingLevel& level : smoothingLevels) {
        m_pSmoothingComboBox->addItem(tr(level.name));
        // A slider at 0.255 is 0.005 away from 0.25 and shows "scharf"; at 0.3 it is 0.05 away
        // from both neighbours and remains the user's own.
        if (std::abs(level.position - slider->relativeValue()) < 0.01f)
            m_pSmoothingComboBox->setCurrentIndex(m_pSmoothingComboBox->count() - 1);
    }
}

// refresh() goes first so that whoever answers the signal finds currentPreset() already corrected.
void HDROperatorDockWidget::noteChange()
{
    refresh();
    emit operatorUpdated();
}

void HDROperatorDockWidget::smoothingSelected(int index)
{
    if (index < 1) // the user's own
        return;
    // The slider cannot be null here: without one, refresh() leaves only entry 0 in the box, which
    // has returned above. Entry 3 leads to level 2, "weich", and the position 0.5.
    smoothingSlider()->setRelativeValue(smoothingLevels[index - 1].position);
    noteChange();
}

void HDROperatorDockWidget::resetSliders(int row)
{
    for (HDRSlider* const slider : m_Sliders[size_t(row)])
        if (slider)
            slider->resetToDefault();
}

// The row may be another one than the chosen one; the signal is emitted all the same.
void HDROperatorDockWidget::resetOperator(int row)
{
    resetSliders(row);
    noteChange();
}

void HDROperatorDockWidget::resetToDefaults()
{
    for (int row = 0; row < m_pOperatorList->count(); ++row)
        resetSliders(row);
    // The second operator, to which defaultFusionPreset belongs as well. With a single operator
    // the minimum is 0; with none it is -1, which setCurrentRow() ignores.
    setCurrentRow(std::min(1, m_pOperatorList->count() - 1));
    m_fSigmoid = middle;
    noteChange();
}

void HDROperatorDockWidget::resetDepthMapControls()
{
    m_pDepthmapSmoothSlider->setRelativeValue(middle);
    m_pDepthmapInvertButton->setChecked(false);
}

void HDROperatorDockWidget::setDepthMapControlsVisible(bool visible)
{
    m_pDepthmapGroupBox->setVisible(visible);
}

void HDROperatorDockWidget::getHelpText(QString& html)
{
    html = tr("HDROperatorDockWidget lumetra");
}

void HDROperatorDockWidget::showMenu(const QPoint& place)
{
    // The place is relative to the viewport, as itemAt() expects it, so the menu's position is
    // mapped from the viewport too.
    const QListWidgetItem* const item = m_pOperatorList->itemAt(place);
    if (!item)
        return;
    auto* const menu = new ContextMenu(this);
    menu->add("KontextMenuToDefault", tr("zurücksetzen"),
              [this, row = m_pOperatorList->row(item)] { resetOperator(row); });
    menu->popup(m_pOperatorList->viewport()->mapToGlobal(place));
}

// --- Projects ---

bool HDROperatorDockWidget::saveToProject(QSettings* settings, const QString&)
{
    settings->setValue(keyOf("Preset"), m_iPreset);
    settings->setValue(keyOf("Operator"), currentRow());
    // The sliders of all operators are stored, not just those of the chosen one.
    for (size_t row = 0; row < m_Sliders.size(); ++row)
        for (size_t i = 0; i < m_Sliders[row].size(); ++i)
            if (const HDRSlider* const slider = m_Sliders[row][i])
                settings->setValue(keyOf(row, i), slider->relativeValue());
    settings->setValue(keyOf("Sigmoid"), m_fSigmoid);
    settings->setValue(keyOf("DepthSmooth"), m_pDepthmapSmoothSlider->relativeValue());
    settings->setValue(keyOf("DepthInverted"), m_pDepthmapInvertButton->isChecked());
    settings->setValue(keyOf("BWMode"), m_pBWCheckBox->isChecked());

    // These belong to the import options and only share the dock's key prefix.
    for (const StoredOption& option : storedOptions(importOptions().deGhost))
        settings->setValue(keyOf(option.key), option.value.get());
    return true;
}

// Silently: the main window takes everything over when all participants have loaded.
bool HDROperatorDockWidget::loadFromProject(QSettings* settings, const QString&)
{
    for (size_t row = 0; row < m_Sliders.size(); ++row)
        for (size_t i = 0; i < m_Sliders[row].size(); ++i)
            if (HDRSlider* const slider = m_Sliders[row][i])
                slider->setRelativeValue(readPosition(*settings, keyOf(row, i), 0));
    // Sliders and row have to be in place before refresh(), which checks the stored preset against
    // them.
    setCurrentRow(settings->value(keyOf("Operator"), 0).toInt());
    const int preset = settings->value(keyOf("Preset"), customFusionPreset).toInt();
    // An unknown number leaves m_iPreset alone; refresh() then drops it if operator and sliders do
    // not match.
    if (preset >= 0 && size_t(preset) < fusionPresets().size())
        m_iPreset = preset;
    refresh();

    m_fSigmoid = readPosition(*settings, keyOf("Sigmoid"), middle);
    m_pDepthmapSmoothSlider->setRelativeValue(readPosition(*settings, keyOf("DepthSmooth"), middle));
    m_pDepthmapInvertButton->setChecked(settings->value(keyOf("DepthInverted"), false).toBool());
    // Without an entry the box keeps its present state, whereas the controls above fall back to
    // fixed values.
    m_pBWCheckBox->setChecked(settings->value(keyOf("BWMode"), m_pBWCheckBox->isChecked()).toBool());

    DeGhostSettings& deGhost = importOptions().deGhost;
    // Everything but the panorama setting returns to its default, so options that this project
    // lacks do not linger from the one before. It has to happen before the loop, or it would wipe
    // out what was loaded.
    deGhost = {.panorama = deGhost.panorama};
    for (const StoredOption& option : storedOptions(deGhost))
        if (const QVariant stored = settings->value(keyOf(option.key)); stored.isValid())
            option.value.set(stored);
    return true;
}
