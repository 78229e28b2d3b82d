/*
 * Keeps the state of five optimizers in step with their buttons and sliders and with the settings
 * of the finishing chain. A user's action changes the state, apply() carries it to the controls
 * and the settings, and settingsChanged then tells the others. In the opposite direction the chain
 * reports its proposals through a callback that setProposal turns into slider positions. A trend
 * is the distance between slider and proposal; the learned trends are stored outside the projects
 * and serve as the starting point whenever an optimizer is switched on. The index into
 * m_Optimizers is the kind, and several lists rely on its order.
 */
#include "postprocessing/assistants/optimizer_group.h"

#include "core/log.h"
#include "postprocessing/assistants/group_controls.h"
#include "postprocessing/assistants/learned_trends.h"
#include "postprocessing/chain/finishing_settings.h"
#include "postprocessing/dock/project_values.h"
#include "postprocessing/run/chain_step.h"
#include "ui/kit/parameter_slider.h"
#include "ui/main_window_interface.h"
#include "ui/windows/message_box.h"

#include <algorithm>
#include <cmath>
#include <QComboBox>
#include <QDateTime>

// --- Controls ---

OptimizerGroup::OptimizerGroup() : DockGroup(Finish)
{
    QVBoxLayout* const box = addGroupBox(*this, tr("Optimierungs-Assistent"), tr("tooltip Optimierungs-Assistent"));
    addTypeRow(box);
    addCommonRow(box);
    box->addSpacing(10);
    addOptimizers(box);

    // The order matters: activating copies the learned trends into the current ones, so they must
    // be loaded first, and it calls apply(), which needs all the controls from above.
    loadOptimizerTrends();
    activateAllOptimizers();
    editFinishingSettings([this](FinishingSettings& settings) {
        // The kind is used as an index without a check, so it must be below 5.
        settings.proposal = [this](int kind, float amount) { setProposal(m_Optimizers[size_t(kind)], amount); };
    });
}

OptimizerGroup::~OptimizerGroup()
{
    // The callback holds this group's address and would outlive it in the shared settings.
    editFinishingSettings([](FinishingSettings& settings) { settings.proposal = {}; });
}

void OptimizerGroup::addTypeRow(QVBoxLayout* box)
{
    QHBoxLayout* const row = addFullRow(box);
    m_pBrowse = addIconButton(row, "HDRBrowser", tr("Tooltip OptimizerVarianten Browser Button"), {32, 26});
    m_pType = addControl(row, new QComboBox, tr("Tooltip OptimizeType Combobox"), {0, 26});
    m_pType->addItems({tr("Optimierungstyp: natürlich"), tr("Optimierungstyp: brillant"),
                       tr("Optimierungstyp: fein"), tr("Optimierungstyp: weich"), tr("Optimierungstyp: intensiv"),
                       tr("Optimierungstyp: gedeckte Farben"), tr("Optimierungstyp: High Key"),
                       tr("Optimierungstyp: Low Key")});
    connect(m_pBrowse, &QPushButton::clicked, this, &OptimizerGroup::browseTypes);
    // This signal also comes when code changes the index, so browseTypes and load block it.
    connect(m_pType, &QComboBox::currentIndexChanged, this, [this] {
        logStep("Optimizer type: %d", m_pType->currentIndex());
        changed();
    });
}

void OptimizerGroup::addCommonRow(QVBoxLayout* box)
{
    QHBoxLayout* const row = addFullRow(box);
    m_pReset = addIconButton(row, "ResetOptimizer", tr("Tooltip Optimizer Reset"));
    m_pAllOn = checkable(addTextButton(row, tr("Alle aktivieren"), tr("tooltip Optimize Alle aktivieren"), 20));
    m_pAllOff = checkable(addTextButton(row, tr("Alle abschalten"), tr("tooltip Optimize Alles abschalten"), 20));
    m_pAllOn->setObjectName("allOptimizersOn");
    m_pAllOff->setObjectName("allOptimizersOff");
    connect(m_pReset, &QPushButton::clicked, this, &OptimizerGroup::resetClicked);
    connect(m_pAllOn, &QPushButton::clicked, this, [this] {
        activateAllOptimizers();
        emit settingsChanged(RunsChain);
    });
    connect(m_pAllOff, &QPushButton::clicked, this, &OptimizerGroup::switchAllOff);
}

void OptimizerGroup::addOptimizers(QVBoxLayout* box)
{
    // In the order of optimizersIn and of the proposal's kind. The names become parts of the keys
    // in projects and in the learned trends, so renaming one would lose its stored values.
    const struct
    {
        QString name, icon, text, tip, low, high, sliderTip;
    } looks[] = {
        {"DeNoise", "OptimizerEntrauschen", dockText("optimale Entrauschung"), tr("tooltip Entrauschen Optimal"),
         tr("schwächer"), tr("stärker"), tr("tooltip Entrauschen Slider")},
        {"Gamma", "OptimizerTonwert", dockText("optimaler Tonwert"), tr("tooltip Gamma Optimal"), tr("dunkel"),
         tr("hell"), tr("tooltip Gamma Slider")},
        {"Contrast", "OptimizerKlarheity", dockText("optimale Klarheit"), tr("tooltip Klarheit Optimal"),
         tr("schwach"), tr("stark"), tr("tooltip Klarheit Slider")},
        {"Color", "OptimizerColor", dockText("optimale Dynamik"), tr("tooltip Farbdynamik Optimal"), tr("gering"),
         tr("hoch"), tr("tooltip Farbdynamik Slider")},
        {"Sharpen", "OptimizerScharf", dockText("optimale Schärfe"), tr("tooltip Schärfen Optimal"), tr("gering"),
         tr("hoch"), tr("tooltip Schärfen Slider")},
    };
    for (size_t kind = 0; kind < m_Optimizers.size(); ++kind) {
        SOptimizer& optimizer = m_Optimizers[kind];
        const auto& look = looks[kind];
        optimizer.name = look.name;
        optimizer.button = checkable(addIconButton(box, look.icon, look.tip, {0, 32}));
        optimizer.button->setText(look.text);
        optimizer.slider = addControl(box, new HDRSlider(nullptr, look.low, look.high), look.sliderTip);
        optimizer.slider->setName(look.text); // for a screen reader: the button above it shows the text
        optimizer.slider->setGrooveGradient("stop:0 #5f5f5f, stop:1 #5f5f5f");
        optimizer.slider->setRelativeValue(optimizer.proposal);

        // The reference to the optimizer stays valid because m_Optimizers is an array inside the
        // group and never moves its elements.
        connect(optimizer.button, &QPushButton::clicked, this, [this, &optimizer](bool on) {
            optimizer.state.on = on;
            // Switching on starts again from the learned trend and drops what the slider was set
            // to before. Switching off keeps the trend.
            if (on)
                optimizer.state.trend = optimizer.state.learnedTrend;
            changed();
        });
        connect(optimizer.slider, &HDRSlider::valueUpdated, this, [this, &optimizer] {
            // With a proposal of 0.6 and the slider at 0.7 the trend is 0.1. For the next
            // picture's proposal of 0.4 setProposal then puts the slider at 0.5.
            optimizer.state.trend = optimizer.slider->relativeValue() - optimizer.proposal;
            changed();
        });
    }
}

QString OptimizerGroup::optimizerGrooveGradient(float proposal, float value)
{
    constexpr float edge = 0.001f;
    const char *const dark = "#5f5f5f", *const mark = value >= proposal ? "#bfbfbf" : "#9f9f9f";
    const auto stop = [](float place, const char* colour) {
        return ", stop:" + QString::number(place, 'f', 6) + ' ' + colour;
    };
    const auto [from, to] = std::minmax(proposal, value);
    // When both places are equal the second mark is left out, as it would repeat the first one's
    // place.
    return "stop:0 #5f5f5f" + stop(from - edge, dark) + stop(from, mark) + (to > from ? stop(to, mark) : "") +
           stop(to + edge, dark) + ", stop:1 #5f5f5f";
}

void OptimizerGroup::setProposal(SOptimizer& optimizer, float amount)
{
    HDRSlider& slider = *optimizer.slider;
    optimizer.proposal = amount;
    // The sum can leave the slider's range: 0.9 with a trend of 0.2 gives 1.1 and is cut to 1.
    slider.setRelativeValueAndMark(std::clamp(amount + optimizer.state.trend, 0.f, 1.f));
    slider.setDefaultRelative(amount);
    // Leaves room for the gradient's outer stops: 0.01 - 0.001 is still above 0, and 0.99 + 0.001
    // still below 1, so the stops stay in rising order.
    const auto inside = [](float place) { return std::clamp(place, 0.01f, 0.99f); };
    slider.setGrooveGradient(optimizerGrooveGradient(inside(amount), inside(slider.relativeValue())));
    updateResetButton();
}

void OptimizerGroup::updateResetButton()
{
    // Learned trends count too, so the button stays usable when the sliders stand at their
    // proposals but something learned could still be forgotten. Differences below 0.01 count as
    // none.
    m_pReset->setEnabled(std::ranges::any_of(m_Optimizers, [](const SOptimizer& optimizer) {
        return std::max(std::abs(optimizer.state.trend), std::abs(optimizer.state.learnedTrend)) >= 0.01f;
    }));
}

// The chain's optimizers in the order of m_Optimizers. Both are walked with one index, so a change
// of order here would give one optimizer's trend to another.
static std::array<FinishingSettings::Optimizer*, 5> optimizersIn(FinishingSettings& settings)
{
    return {&settings.denoise, &settings.gamma, &settings.contrast, &settings.color, &settings.sharpen};
}

void OptimizerGroup::apply()
{
    // Works on a copy and writes it back as a whole, so the settings that don't belong to this
    // group keep their values.
    FinishingSettings settings = finishingSettings();
    const auto inChain = optimizersIn(settings);
    for (size_t kind = 0; kind < m_Optimizers.size(); ++kind) {
        const SOptimizer& optimizer = m_Optimizers[kind];
        optimizer.button->setChecked(optimizer.state.on);
        optimizer.slider->setVisible(optimizer.state.on);
        *inChain[kind] = {optimizer.state.on, optimizer.state.trend};
    }
    settings.optimizeType = m_pType->currentIndex();
    setFinishingSettings(settings);

    m_pAllOn->setChecked(settings.optimizes());
    m_pAllOff->setChecked(!settings.optimizes());
    const bool hasType = settings.gamma.on || settings.contrast.on || settings.color.on; // the others ignore it
    for (QWidget* const chooser : std::initializer_list<QWidget*>{m_pBrowse, m_pType})
        chooser->setEnabled(hasType);
    updateResetButton();
}

// The settings are written before the signal goes out, so whoever reacts to it finds the new ones.
void OptimizerGroup::changed(Change change)
{
    apply();
    emit settingsChanged(change);
}

// --- All of them at once ---

void OptimizerGroup::activateAllOptimizers()
{
    // Replaces the current trends by the learned ones, also for optimizers that were already on.
    // No signal is sent from here, which lets the constructor use it; the button's handler sends
    // its own.
    for (SOptimizer& optimizer : m_Optimizers) {
        optimizer.state.on = true;
        optimizer.state.trend = optimizer.state.learnedTrend;
    }
    apply();
}

void OptimizerGroup::deactivateAllOptimizers()
{
    // The trends stay, so a project saved now still holds them.
    for (SOptimizer& optimizer : m_Optimizers)
        optimizer.state.on = false;
    apply();
}

void OptimizerGroup::switchAllOff()
{
    deactivateAllOptimizers();
    emit settingsChanged(RunsChain);
}

void OptimizerGroup::setAll(FinishingSettings& settings, bool on) const
{
    // Changes the given settings and leaves the group's state and controls alone. It takes the
    // learned trends, not those set for the present picture, and fills them in even when switching
    // off.
    const auto inChain = optimizersIn(settings);
    for (size_t kind = 0; kind < m_Optimizers.size(); ++kind)
        *inChain[kind] = {on, m_Optimizers[kind].state.learnedTrend};
}

void OptimizerGroup::browseTypes()
{
    QStringList names;
    for (int type = 0; type < m_pType->count(); ++type)
        names << m_pType->itemText(type);
    // Taken before the choice begins, because trying types overwrites optimizeType. A call without
    // a type puts this one back.
    const int former = m_pType->currentIndex();
    // The function refers to local variables, so it must not be called after chooseVariant has
    // returned.
    g_pMainWindow->chooseVariant(names, [&](std::optional<int> type) {
        editFinishingSettings([&](FinishingSettings& settings) { settings.optimizeType = type.value_or(former); });
    });
    const QSignalBlocker silent(m_pType); // projects store what it shows, also while the types are tried
    m_pType->setCurrentIndex(finishingSettings().optimizeType);
}

// --- Learning ---

void OptimizerGroup::loadOptimizerTrends()
{
    // Leaves the current trends as they are, so rereading doesn't move the present picture's
    // sliders.
    for (SOptimizer& optimizer : m_Optimizers)
        optimizer.state.learnedTrend = loadOptimizerTrend(optimizer.name);
}

void OptimizerGroup::saveOptimizerSettings()
{
    // One time for all five, so that what is learned from one picture carries the same time.
    const qint64 now = QDateTime::currentSecsSinceEpoch();
    for (const SOptimizer& optimizer : m_Optimizers)
        if (optimizer.state.on)
            recordOptimizerTrend(optimizer.name, optimizer.state.trend, now);
    // Recording can change what has been learned, and both the next switching on and the reset
    // button depend on it.
    loadOptimizerTrends();
    updateResetButton();
}

void OptimizerGroup::resetClicked()
{
    if (!passesSafetyQuestion(this, tr("Alle Trends löschen?"), tr("Sollen alle Trends gelöscht werden?")))
        return;
    forgetOptimizerTrends();
    for (SOptimizer& optimizer : m_Optimizers) {
        // Must be zero before setProposal adds the trend: with a proposal of 0.6 and a trend of
        // 0.1 the slider then goes from 0.7 back to 0.6.
        optimizer.state.trend = optimizer.state.learnedTrend = 0;
        setProposal(optimizer, optimizer.proposal);
    }
    changed(RenewsTiles);
}

// --- Projects ---

void OptimizerGroup::save(QSettings& project) const
{
    store(project, "OptimizerType", m_pType->currentIndex());
    for (const SOptimizer& optimizer : m_Optimizers) {
        // Gives keys such as "OptimizerGammaChecked" and "OptimizerGammaTrend"; load builds the
        // same ones.
        store(project, "Optimizer" + optimizer.name + "Checked", optimizer.state.on);
        store(project, "Optimizer" + optimizer.name + "Trend", optimizer.state.trend);
    }
}

void OptimizerGroup::load(const QSettings& project)
{
    {
        // Unblocked, the new index would call changed() and send settingsChanged before the
        // optimizers below are read.
        const QSignalBlocker silent(m_pType);
        m_pType->setCurrentIndex(
            storedIndex(project, "OptimizerType", m_pType->count()).value_or(0)); // as formerly
    }
    for (SOptimizer& optimizer : m_Optimizers) {
        State& state = optimizer.state;
        const QString name = "Optimizer" + optimizer.name;
        // A key that is missing leaves the present state, unlike the type above, which falls back
        // to 0. A trend is a difference of two shares, hence the range -1 to 1.
        state.on = storedSwitch(project, name + "Checked").value_or(state.on);
        state.trend = float(storedNumber(project, name + "Trend", -1, 1).value_or(state.trend));
    }
    apply();
}
