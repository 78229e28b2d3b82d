/*
 * Collects how a web page or a video moves and packs it into AnimationSettings when one of the two
 * export buttons is clicked. Edits run through changed(), which first brings the dependent
 * controls into line with updateControls() and then marks the project. reset() and load() set the
 * controls while the group's signals are blocked, and call updateControls() themselves at the end.
 * The movements live only in the states of their buttons; bitsOf() and setBits() translate between
 * these and the bits of the settings.
 */
#include "postprocessing/assistants/web_animation_group.h"

#include "postprocessing/assistants/group_controls.h"
#include "postprocessing/dock/project_values.h"
#include "ui/kit/parameter_slider.h"

#include <QComboBox>
#include <QDoubleSpinBox>
#include <QLineEdit>

static constexpr int mostFramesOfPage = 300, mostFramesOfVideo = 200;
static constexpr int bodies = 3; // the list has each of them unlit, and then lit

// Button 0 is "off" and has no bit, so button i stands for bit i - 1: with buttons 1 and 3 down
// the result is 1 | 4 = 5.
static int bitsOf(const QList<QPushButton*>& movements)
{
    int bits = 0;
    for (int i = 1; i < movements.size(); ++i)
        bits |= movements[i]->isChecked() << (i - 1);
    return bits;
}

// The reverse of bitsOf(): 5 presses buttons 1 and 3 and releases the others. Button 0 is left as
// it is until updateControls() sets it.
static void setBits(const QList<QPushButton*>& movements, int bits)
{
    for (int i = 1; i < movements.size(); ++i)
        movements[i]->setChecked(bits >> (i - 1) & 1);
}

WebAnimationGroup::WebAnimationGroup() : DockGroup(Finish)
{
    QVBoxLayout* const box = addGroupBox(*this, tr("Web-Animationen"), tr("tooltip Web-Animationen"));
    const auto addText = [&](const QString& label, const QString& tip) {
        QHBoxLayout* const row = addRow(box);
        addLabel(row, label, 50);
        QLineEdit* const text = addControl(row, new QLineEdit, tip, {0, 22});
        // textEdited comes from typing but not from text set by code, so resetDocument() can clear
        // the title without marking the project.
        connect(text, &QLineEdit::textEdited, this, &WebAnimationGroup::changed);
        return text;
    };
    m_pTitle = addText(tr("Titel:"), tr("Tooltip WebAnim Title"));
    m_pAuthor = addText(tr("Autor:"), tr("Tooltip WebAnim Autor"));

    QHBoxLayout* const row = addFullRow(box);
    m_pShowDetails =
        checkable(addTextButton(row, tr("Animation konfigurieren"), tr("Tooltip WebAnim Details"), 22));
    m_pShowDetails->setObjectName("animationDetails");
    // Goes to updateControls() and not to changed(): opening the details doesn't mark the project,
    // though their state is saved with it.
    connect(m_pShowDetails, &QPushButton::clicked, this, &WebAnimationGroup::updateControls);
    m_pReset = addIconButton(row, "ResetWebAnim", tr("Tooltip WebAnim Details Reset"), {22, 22});
    connect(m_pReset, &QPushButton::clicked, this, [this] {
        reset();
        changed();
    });

    m_pDetails = new QWidget;
    m_pDetails->setObjectName("details");
    // The selector keeps the style to this one widget; without it the controls inside would take
    // on the transparent background too.
    m_pDetails->setStyleSheet("#details { background: transparent; }");
    box->addWidget(m_pDetails);
    addDetails(new QVBoxLayout(m_pDetails));
    addLine(box, 1);

    // The quality lies outside the details and reset() leaves it alone, so it gets its usual value
    // here.
    m_pQuality =
        addQualitySlider(box, tr("Jpg-Qualität"), tr("tooltip Jpg-Qualität"), 10, AnimationSettings().quality);
    connect(m_pQuality, &HDRSlider::valueUpdated, this, &WebAnimationGroup::changed);
    // Both exports read the same controls and differ only in the highest number of frames.
    connect(addExportButton(box, "AnimWeb", tr("Web-Animation speichern"), tr("tooltip Web-Animation speichern")),
            &QPushButton::clicked, this, [this] { emit webPageWanted(settings(mostFramesOfPage)); });
    connect(addExportButton(box, "AnimVideo", tr("Video speichern"), tr("tooltip Video speichern")),
            &QPushButton::clicked, this, [this] { emit videoWanted(settings(mostFramesOfVideo)); });
    // Comes last because it reaches into nearly all controls, which must exist by then.
    reset();
}

void WebAnimationGroup::addDetails(QVBoxLayout* details)
{
    details->setContentsMargins({});
    QHBoxLayout* const row = addRow(details);
    addLabel(row, tr("Bilder:"), 50);
    m_pFrameCount = addNumberBox(row, {tr("Tooltip WebAnim Images"), 50, 0, 1, mostFramesOfPage, 5});
    addLabel(row, tr("Breite:"));
    m_pWidth = addNumberBox(row, {tr("Tooltip WebAnim Breite"), 70, 0, 200, 1500, 50, tr(" px")});
    for (QDoubleSpinBox* const number : {m_pFrameCount, m_pWidth})
        connect(number, &QDoubleSpinBox::valueChanged, this, &WebAnimationGroup::changed);
    addLine(details, 1);

    // The order of the looks fixes both the bit of a movement and the number in its stored key, so
    // a new one can only go to the end without changing what stored projects mean.
    m_Camera = addMovements(details, {{"CameraMove_off", tr("Tooltip WebAnim Focus aus")},
                                      {"CameraMove_LR", tr("Tooltip WebAnim Focus LR")},
                                      {"CameraMove_UD", tr("Tooltip WebAnim Focus UD")},
                                      {"CameraMove_Z", tr("Tooltip WebAnim Focus Tiefe")}});
    m_Light = addMovements(details, {{"LightMove_off", tr("Tooltip WebAnim Light aus")},
                                     {"LightMove_LR", tr("Tooltip WebAnim Light LR")},
                                     {"LightMove_UD", tr("Tooltip WebAnim Light UD")},
                                     {"LightMove_Z", tr("Tooltip WebAnim Light Tiefe")},
                                     {"LightMove_shadow", tr("Tooltip WebAnim Light Schatten")}});
    addLine(details, 1);

    m_Rotation = addMovements(details, {{"Rot3DAus", tr("Tooltip WebAnim 3D aus")},
                                        {"Rot3DXachse", tr("Tooltip WebAnim 3D Xachse")},
                                        {"Rot3DYachse", tr("Tooltip WebAnim 3D Yachse")},
                                        {"Rot3DZachse", tr("Tooltip WebAnim 3D Zachse")},
                                        {"Rot3DPerspektive", tr("Tooltip WebAnim 3D Perspektive")}});
    m_pBody = addControl(details, new QComboBox, tr("Tooltip Webanim 3D Type"));
    // The order is a rule for settings(): index % 3 is the body, and from index 3 on it is lit.
    m_pBody->addItems({tr("Oberfläche"), tr("aus einem Block geschnitten"), tr("Dupliziert"),
                       tr("beleuchtete Oberfläche"), tr("beleuchtet aus einem Block geschnitten"),
                       tr("beleuchtet Dupliziert")});
    connect(m_pBody, &QComboBox::currentIndexChanged, this, &WebAnimationGroup::changed);
    addLine(details, 1);

    m_Anaglyphs = addButtons(details,
                             {{"anaglyph_RC", tr("Tooltip WebAnim Anaglyph rot-cyan")},
                              {"anaglyph_RB", tr("Tooltip WebAnim Anaglyph rot-blau")},
                              {"anaglyph_RG", tr("Tooltip WebAnim Anaglyph rot-grün")}},
                             33);
    for (QPushButton* const clicked : m_Anaglyphs)
        connect(clicked, &QPushButton::clicked, this, [this, clicked] {
            // The clicked button has already changed its state when this runs. So a first click
            // leaves it as the only one down, and a second click on it leaves none down.
            for (QPushButton* const button : m_Anaglyphs)
                button->setChecked(button == clicked && button->isChecked());
            changed();
        });
}

// Returns the buttons in the order of the looks, on which bits and stored keys rely.
WebAnimationGroup::Buttons WebAnimationGroup::addButtons(QVBoxLayout* details, const QList<ButtonLook>& looks,
                                                         int height)
{
    QHBoxLayout* const row = addFullRow(details);
    Buttons buttons;
    for (const auto& [icon, tip] : looks) {
        buttons << checkable(addIconButton(row, icon, tip, {0, height}));
        buttons.last()->setFlat(true);
        buttons.last()->setIconSize({24, 24});
    }
    return buttons;
}

// Movements combine freely. The first button switches all of them off, and is down while none is on.
WebAnimationGroup::Buttons WebAnimationGroup::addMovements(QVBoxLayout* details, const QList<ButtonLook>& looks)
{
    const Buttons buttons = addButtons(details, looks, 34);
    // Must be connected before changed(), as Qt calls slots in the order of their connection: the
    // movements are then already off when changed() looks at them. The lambda keeps its own copy
    // of the list, since the local one ends with this method.
    connect(buttons[0], &QPushButton::clicked, this, [buttons] { setBits(buttons, 0); });
    for (QPushButton* const button : buttons)
        connect(button, &QPushButton::clicked, this, &WebAnimationGroup::changed);
    return buttons;
}

AnimationSettings WebAnimationGroup::settings(int mostFrames) const
{
    const int body = m_pBody->currentIndex();
    AnimationSettings chosen;
    // The box allows 300 frames, so a video can get fewer than it shows: 250 become 200.
    chosen.frameCount = std::min(int(m_pFrameCount->value()), mostFrames);
    chosen.quality = m_pQuality->value();
    chosen.width = int(m_pWidth->value());
    chosen.camera = bitsOf(m_Camera);
    chosen.light = bitsOf(m_Light);
    // Body and light share one number with the rotation bits. Index 4 gives Surface << 1 with Lit,
    // as 4 % 3 is 1 and 4 >= 3. The body is included even when no rotation is on.
    chosen.rotation = bitsOf(m_Rotation) | AnimationSettings::Surface << body % bodies |
                      (body >= bodies ? AnimationSettings::Lit : 0);
    // Relies on the anaglyph kinds following RedCyan in the order of the buttons. With none down,
    // the default of AnimationSettings stays.
    for (int i = 0; i < m_Anaglyphs.size(); ++i)
        if (m_Anaglyphs[i]->isChecked())
            chosen.anaglyph = AnimationSettings::RedCyan + i;
    chosen.author = m_pAuthor->text();
    chosen.title = m_pTitle->text();
    return chosen;
}

// Title, author, quality and the switch for the details keep their state.
void WebAnimationGroup::reset()
{
    // The number boxes and the body list still call changed() while they are set, but its signal
    // is held back here.
    const QSignalBlocker silent(this);
    const AnimationSettings usual;
    m_pFrameCount->setValue(usual.frameCount);
    m_pWidth->setValue(usual.width);
    setBits(m_Camera, usual.camera);
    setBits(m_Light, usual.light);
    setBits(m_Rotation, usual.rotation);
    m_pBody->setCurrentIndex(bodies); // the lit surface
    for (QPushButton* const button : m_Anaglyphs)
        button->setChecked(false);
    // setChecked() emits no clicked, so nothing else would update the "off" buttons and the
    // visibility of the body list.
    updateControls();
}

void WebAnimationGroup::resetDocument()
{
    m_pTitle->clear(); // the author stays
}

void WebAnimationGroup::updateControls()
{
    // The list holds copies, but copies of pointers, so the real buttons are set. This also
    // presses "off" again when the user clicks it while it is already down.
    for (const Buttons& movements : {m_Camera, m_Light, m_Rotation})
        movements[0]->setChecked(bitsOf(movements) == 0);
    m_pBody->setVisible(bitsOf(m_Rotation) != 0);
    // Hidden controls keep their values, and settings() and save() go on reading them.
    m_pDetails->setVisible(m_pShowDetails->isChecked());
    m_pReset->setEnabled(m_pShowDetails->isChecked());
}

// The controls come first, so whoever receives the signal finds them consistent.
void WebAnimationGroup::changed()
{
    updateControls();
    emit settingsChanged(MarksProject);
}

// Saving and loading both walk this list, which keeps their keys the same. Numbers start at 1 and
// include "off": WebAnimFocus1 is the camera's "off" button, and WebAnimFocus2 its first movement.
QList<std::pair<QString, QPushButton*>> WebAnimationGroup::storedButtons() const
{
    QList<std::pair<QString, QPushButton*>> stored{{"WebAnimDetails", m_pShowDetails}};
    for (const auto& [name, buttons] : {std::pair("WebAnimFocus", m_Camera),
                                        {"WebAnimLight", m_Light},
                                        {"WebAnim3D", m_Rotation},
                                        {"WebAnimAnaglyph", m_Anaglyphs}})
        for (int i = 0; i < buttons.size(); ++i)
            stored.append({name + QString::number(i + 1), buttons[i]});
    return stored;
}

void WebAnimationGroup::save(QSettings& project) const
{
    store(project, "WebAnimAutor", m_pAuthor->text());
    store(project, "WebAnimTitle", m_pTitle->text());
    store(project, "WebAnimImages", m_pFrameCount->value());
    store(project, "WebAnimWidth", m_pWidth->value());
    for (const auto& [name, button] : storedButtons())
        store(project, name, button->isChecked());
    store(project, "WebAnim3DTyp", m_pBody->currentIndex());
    // Stored as a position in 0..1, whereas settings() hands out value(), in the slider's own
    // range from 10 upwards.
    store(project, "WebAnimJpgQuality", m_pQuality->relativeValue());
}

void WebAnimationGroup::load(const QSettings& project)
{
    const QSignalBlocker silent(this);
    restore(project, "WebAnimAutor", m_pAuthor);
    restore(project, "WebAnimTitle", m_pTitle);
    restore(project, "WebAnimImages", m_pFrameCount);
    restore(project, "WebAnimWidth", m_pWidth);
    for (const auto& [name, button] : storedButtons())
        restore(project, name, button);
    restore(project, "WebAnim3DTyp", m_pBody);
    restore(project, "WebAnimJpgQuality", m_pQuality);
    // Restored buttons emit no clicked, so the details are opened or closed here. The "off"
    // buttons follow the restored movements, whatever was stored for them.
    updateControls();
}
