/*
 * Lets the user pick a kind of scene and weight up to four classes of structure in it. A table
 * describes the scenes, and setStructureType dresses one set of sliders with the names and colours
 * of the chosen one. m_Memory keeps strengths for each type, so that changing between types, or
 * clicking the same one again, can bring them back. Type 0 means no scene and hides the sliders.
 * The group writes whether the detection is shown into the finishing settings, and reports changes
 * by settingsChanged.
 */
#include "postprocessing/assistants/structure_group.h"

#include "postprocessing/assistants/group_controls.h"
#include "postprocessing/chain/finishing_settings.h"
#include "postprocessing/dock/project_values.h"
#include "ui/kit/parameter_slider.h"

namespace {

// One slider's label and the colour at the end of its groove.
struct StructureClass
{
    const char *name = nullptr, *colour = nullptr; // null: the scene has only three
};
// The type without an icon gets a button with a dash instead.
struct SceneType
{
    const char *icon, *tip;
    StructureClass classes[4];
};

// clang-format off
constexpr char green[] = "#7fdf7f", blue[] = "#7f7fdf", white[] = "#dfdfdf", red[] = "#df7f7f", brown[] = "#dfaf7f";
// Classes that several scenes share. The macro just marks the texts for translation; tr() looks
// them up when a slider gets its name, so its context must remain StructureGroup.
constexpr StructureClass
    organic{QT_TRANSLATE_NOOP("StructureGroup", "organisch"), green},
    sky{QT_TRANSLATE_NOOP("StructureGroup", "Himmel"), blue},
    blueSky{QT_TRANSLATE_NOOP("StructureGroup", "blauer Himmel"), blue},
    cloudySky{QT_TRANSLATE_NOOP("StructureGroup", "Himmel/Wolken"), blue},
    other{QT_TRANSLATE_NOOP("StructureGroup", "andere"), "#df7fdf"};

// The place in this table is the type's number, which projects store and which also picks the
// button and the memory. Moving an entry would give stored projects another scene.
constexpr SceneType sceneTypes[StructureGroup::typeCount] = {
    {nullptr, QT_TRANSLATE_NOOP("StructureGroup", "tooltip Struktur Typ keiner"), {}},
    {"StrukturTyp_01_Wiese", QT_TRANSLATE_NOOP("StructureGroup", "tooltip Struktur Typ Landschaft"),
     {organic, blueSky, {QT_TRANSLATE_NOOP("StructureGroup", "Wolken/Nebel"), white}, other}},
    {"StrukturTyp_02_Altstadt", QT_TRANSLATE_NOOP("StructureGroup", "tooltip Struktur Typ Altstadt"),
     {sky, {QT_TRANSLATE_NOOP("StructureGroup", "Holz/Steine"), brown},
      {QT_TRANSLATE_NOOP("StructureGroup", "Beton/Wolken"), white}, other}},
    {"StrukturTyp_03_Strand", QT_TRANSLATE_NOOP("StructureGroup", "tooltip Struktur Typ Strand"),
     {{QT_TRANSLATE_NOOP("StructureGroup", "Sand"), "#dfbf7f"},
      {QT_TRANSLATE_NOOP("StructureGroup", "Wasser/Himmel"), blue},
      {QT_TRANSLATE_NOOP("StructureGroup", "Wolken/Gischt"), white}, other}},
    {"StrukturTyp_04_Blume", QT_TRANSLATE_NOOP("StructureGroup", "tooltip Struktur Typ Blumen"),
     {sky, {QT_TRANSLATE_NOOP("StructureGroup", "Blüten"), red}, organic, other}},
    {"StrukturTyp_05_Wald", QT_TRANSLATE_NOOP("StructureGroup", "tooltip Struktur Typ Wald"),
     {{QT_TRANSLATE_NOOP("StructureGroup", "grünes Laub"), green},
      {QT_TRANSLATE_NOOP("StructureGroup", "Herbstlaub"), "#df9f7f"}, cloudySky, other}},
    {"StrukturTyp_06_Wuste", QT_TRANSLATE_NOOP("StructureGroup", "tooltip Struktur Typ Wüste"),
     {{QT_TRANSLATE_NOOP("StructureGroup", "Sand/Steine"), brown}, organic, cloudySky, other}},
    {"StrukturTyp_07_Schneeberg", QT_TRANSLATE_NOOP("StructureGroup", "tooltip Struktur Typ Schneeberge"),
     {{QT_TRANSLATE_NOOP("StructureGroup", "Schnee/Wolken"), white}, blueSky, organic, other}},
    {"StrukturTyp_08_Sharpness", QT_TRANSLATE_NOOP("StructureGroup", "tooltip Struktur Typ Schärfe"),
     {{QT_TRANSLATE_NOOP("StructureGroup", "hohe Schärfe"), red},
      {QT_TRANSLATE_NOOP("StructureGroup", "mittlere Schärfe"), green},
      {QT_TRANSLATE_NOOP("StructureGroup", "geringe Schärfe"), blue}}},
    {"StrukturTyp_09_Luminanz", QT_TRANSLATE_NOOP("StructureGroup", "tooltip Struktur Typ Helligkeit"),
     {{QT_TRANSLATE_NOOP("StructureGroup", "Lichter"), "#dfdf7f"},
      {QT_TRANSLATE_NOOP("StructureGroup", "Mitteltöne"), "#bfbfbf"},
      {QT_TRANSLATE_NOOP("StructureGroup", "Schatten"), blue}}},
    {"StrukturTyp_10_Saturation", QT_TRANSLATE_NOOP("StructureGroup", "tooltip Struktur Typ Farbe"),
     {{QT_TRANSLATE_NOOP("StructureGroup", "kräftige Farbe"), red},
      {QT_TRANSLATE_NOOP("StructureGroup", "normale Farbe"), "#afaf5f"},
      {QT_TRANSLATE_NOOP("StructureGroup", "gringe Farbe"), "#afafaf"}}},
};
// clang-format on

constexpr StructureGroup::Strengths fullStrengths{1, 1, 1, 1};
constexpr float usualSmoothing = 0.25f;

} // namespace

// --- Controls ---

StructureGroup::StructureGroup() : DockGroup(Never)
{
    // Gives a type that was never used full strengths on its first click instead of undefined
    // ones.
    m_Memory.fill(fullStrengths);
    QVBoxLayout* const box = addGroupBox(*this, tr("Struktur-Assistent"), tr("tooltip Struktur-Assistent"));
    addButtons(box);
    addSliders(box);
    // Needs the buttons and sliders made above, since it sets them all.
    reset();
}

void StructureGroup::addButtons(QVBoxLayout* box)
{
    QHBoxLayout *const upper = addRow(box), *const lower = addRow(box);
    upper->setSpacing(5);
    lower->setSpacing(5);
    m_pToZero = addIconButton(lower, "StrukturSetValue", tr("tooltip Struktur Typ Zero"), {20, 18});
    for (int type = 0; type < typeCount; ++type) {
        const SceneType& scene = sceneTypes[type];
        // Types 1 to 5 stand in the upper row after the dash, and those from 6 on in the lower
        // one, between the buttons for zero and full.
        QPushButton* const button =
            scene.icon ? addIconButton(type <= 5 ? upper : lower, scene.icon, tr(scene.tip), {32, 22})
                       : addControl(upper, new QPushButton("-"), tr(scene.tip), {20, 22});
        m_TypeButtons[size_t(type)] = checkable(button);
        // The type is captured by value, because the loop's variable is gone when the click comes.
        connect(button, &QPushButton::clicked, this, [this, type] { typeClicked(type); });
    }
    m_pDetection =
        checkable(addIconButton(upper, "StructureShowDetection", tr("tooltip Struktur anzeigen"), {20, 22}));
    m_pToFull = addIconButton(lower, "StrukturSetValue", tr("tooltip Struktur Typ Full"), {20, 18});
    m_pToZero->setObjectName("strengthsToZero");
    m_pToFull->setObjectName("strengthsToFull");
    connect(m_pDetection, &QPushButton::clicked, this, &StructureGroup::viewChanged);
    connect(m_pToZero, &QPushButton::clicked, this, [this] { setAllStrengths(0); });
    connect(m_pToFull, &QPushButton::clicked, this, [this] { setAllStrengths(1); });
}

void StructureGroup::addSliders(QVBoxLayout* box)
{
    const auto add = [&](const QString& name, const QString& tip, const char* gradient) {
        HDRSlider* const slider = addSlider(box, {name, "0%", "100%", tip, gradient});
        connect(slider, &HDRSlider::valueUpdated, this, [this] {
            // A moved slider updates the memory of the present type at once, which is what a
            // second click on the type returns to. The smoothing slider comes through here too,
            // but its own value isn't part of the memory.
            m_Memory[size_t(m_iType)] = strengths();
            emit settingsChanged(RenewsTiles);
        });
        return slider;
    };
    m_Lines << addLine(box, 2);
    // The reference to the pointer lets the loop fill the array itself.
    for (HDRSlider*& slider : m_Strengths)
        slider = add({}, tr("tooltip Struktur Slider"), "stop:0 #3f3f3f, stop:1 #bfbfbf");
    m_Lines << addLine(box, 2);
    m_pSmoothing = add(tr("Glättung"), tr("tooltip Struktur Glättung Slider"),
                       "stop:0 #3f3f3f, stop:0.05 #bfbfbf, stop:0.11 #3f3f3f, stop:0.18 #bfbfbf, "
                       "stop:0.26 #3f3f3f, stop:0.35 #bfbfbf, stop:0.45 #3f3f3f, stop:0.56 #bfbfbf, "
                       "stop:0.68 #3f3f3f, stop:0.82 #bfbfbf, stop:1 #3f3f3f");
    m_pSmoothing->setDefaultRelative(usualSmoothing);
}

// --- Values ---

void StructureGroup::reset()
{
    // Returns to no scene with 25% smoothing and full strengths. Nothing is announced here by
    // settingsChanged, so the constructor can call it too.
    setStructureType(0);
    setStructureValues(usualSmoothing, fullStrengths);
}

void StructureGroup::setStructureType(int type)
{
    for (int i = 0; i < typeCount; ++i)
        m_TypeButtons[size_t(i)]->setChecked(i == type);
    // An unknown type leaves all buttons unchecked and counts as type 0, so m_iType always remains
    // a valid index. The sliders then keep their look.
    const bool exists = type >= 0 && type < typeCount;
    m_iType = exists ? type : 0;
    if (!exists)
        return;

    const bool hasScene = type != 0;
    // Without a scene there is nothing to detect or to weight.
    for (QPushButton* const button : {m_pDetection, m_pToZero, m_pToFull})
        button->setEnabled(hasScene);
    for (QWidget* const widget : m_Lines + QList<QWidget*>{m_pSmoothing})
        widget->setVisible(hasScene);
    for (size_t i = 0; i < m_Strengths.size(); ++i) {
        // Classes that the table leaves out have null pointers. So type 0 hides all four sliders,
        // and type 8, with three classes, hides the fourth.
        const auto [name, colour] = sceneTypes[type].classes[i];
        m_Strengths[i]->setVisible(name);
        m_Strengths[i]->setName(name ? tr(name) : tr("leer"));
        // A hidden slider keeps its former groove, as there is no colour to append.
        if (colour)
            m_Strengths[i]->setGrooveGradient(QStringLiteral("stop:0 #3f3f3f, stop:1 ") + colour);
    }
    // The button has just been disabled, so the user couldn't switch the detection off any more.
    if (!hasScene)
        m_pDetection->setChecked(false);
    // Needed after the line above, so that the settings follow a detection that was switched off
    // here.
    applyDetection();
}

void StructureGroup::setStructureValues(float smoothing, const Strengths& strengths)
{
    m_pSmoothing->setRelativeValueAndMark(smoothing);
    setStrengths(strengths);
}

StructureGroup::Strengths StructureGroup::strengths() const
{
    Strengths strengths;
    for (size_t i = 0; i < strengths.size(); ++i)
        strengths[i] = m_Strengths[i]->relativeValue();
    return strengths;
}

void StructureGroup::setStrengths(const Strengths& strengths)
{
    for (size_t i = 0; i < strengths.size(); ++i)
        m_Strengths[i]->setRelativeValueAndMark(strengths[i]);
}

void StructureGroup::applyDetection()
{
    // Changes this one setting in place and leaves the others as they are.
    editFinishingSettings([&](FinishingSettings& settings) { settings.showStructure = m_pDetection->isChecked(); });
}

// --- What the user does ---

// A second click on a type brings back the strengths from before they were all set at once.
void StructureGroup::typeClicked(int type)
{
    // Clicking another type first stores the strengths of the one being left. Clicking the same
    // type skips this: after sliders at 0.6 were all set to 0, the memory still holds 0.6 and the
    // next line restores it. Leaving the type instead would store the zeros.
    if (type != m_iType)
        m_Memory[size_t(m_iType)] = strengths();
    setStrengths(m_Memory[size_t(type)]);
    setStructureType(type);
    viewChanged();
}

void StructureGroup::viewChanged()
{
    // The setting must be written before the signal, as a chain started by it reads the setting.
    applyDetection();
    emit settingsChanged(m_pDetection->isChecked() ? RunsChain : RenewsTiles);
}

void StructureGroup::setAllStrengths(float strength)
{
    Strengths all;
    all.fill(strength);
    // If all four sliders already have this strength, no signal is sent and no tiles are renewed.
    // Hidden sliders are compared too.
    if (strengths() == all)
        return;
    // The memory isn't written here, so a click on the present type can undo the step.
    setStrengths(all);
    emit settingsChanged(RenewsTiles);
}

void StructureGroup::save(QSettings& project) const
{
    const auto storeStrengths = [&](const QString& prefix, const Strengths& strengths) {
        // Counts from 1 in the keys: the first slider is stored as "StructureDetectionValue1".
        for (size_t i = 0; i < strengths.size(); ++i)
            store(project, prefix + "Value" + QString::number(i + 1), strengths[i]);
    };
    store(project, "StructureDetectionTyp", m_iType);
    store(project, "StructureDetectionValueSmooth", m_pSmoothing->relativeValue());
    storeStrengths("StructureDetection", strengths());
    // The memories of all types are stored, not just the present one's, under keys such as
    // "StructureDetectionRecoverTyp3/Value1". They can differ from the sliders' values stored
    // above after all strengths were set at once.
    for (size_t type = 0; type < m_Memory.size(); ++type)
        storeStrengths(QStringLiteral("StructureDetectionRecoverTyp%1/").arg(type), m_Memory[type]);
}
