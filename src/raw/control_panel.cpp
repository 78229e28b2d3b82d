/*
 * Builds the sliders, colour boxes and switches of the development and keeps them in step with
 * values that belong to the window. An edit is written into m_Current through take, or through the
 * lambda of a switch, and announced with valuesChanged. In the other direction showValues carries
 * m_Current into the widgets; the marks of the sections and the state of the reset button also
 * follow only then. The descriptors in rawControls drive the building, the conversion between
 * numbers and stored values, and the comparison with the untouched development.
 */
#include "raw/control_panel.h"

#include "core/drawing/line_colours.h"
#include "ui/kit/collapsible.h"
#include "ui/kit/icon_button.h"
#include "ui/kit/interpolation.h"
#include "ui/kit/kit_slider.h"
#include "ui/kit/ranged_values.h"
#include "ui/kit/tool_tip.h"
#include "ui/kit/value_widgets.h"

#include <algorithm>
#include <QHBoxLayout>
#include <QLabel>
#include <QScrollBar>
#include <QVBoxLayout>

namespace {

constexpr int sliderWidth = 266, buttonSide = 22;

// The number that a control shows for these values.
int numberOf(const RawControlDescriptor& descriptor, const RawDevelopment& development)
{
    // Values are stored relative to the control's range; take does the reverse. On a range of 0 to
    // 100, a stored 0.5 shows as 50.
    return lerpInt(descriptor.min, descriptor.max, development.values[descriptor.control]);
}

// A widget, so that it can go when its section folds.
QWidget* gap(QWidget* parent, int width, int height)
{
    auto* const widget = new QLabel(parent); // lets the section's background through
    widget->setFixedSize(width, height);
    return widget;
}

} // namespace

// --- Building ---

CRawModuleControls::CRawModuleControls(RawDevelopment& current, QWidget* parent)
    : QScrollArea(parent), m_Current(current)
{
    setFocusPolicy(Qt::NoFocus); // what is in it has the keyboard
    setHorizontalScrollBarPolicy(Qt::ScrollBarAlwaysOff);
    verticalScrollBar()->setContextMenuPolicy(Qt::NoContextMenu);
    auto* const content = new QWidget;
    addSections(content);
    // Needs the sections: controls find theirs in m_Sections by group number.
    addControls();
    // Comes after the layout is filled, as QScrollArea wants the layout in place when it receives
    // the widget. From here on the scroll area owns the content.
    setWidget(content);
    setWidgetResizable(true);
}

void CRawModuleControls::addSections(QWidget* content)
{
    auto* const column = new QVBoxLayout(content);
    column->setContentsMargins(6, 6, 6, 6);
    column->setSpacing(0);
    for (int group = 0; group < RawGroup::Count; ++group) {
        // The first section has no space above it, General is set apart by 16 pixels, and the
        // others follow at 6.
        const int above = group == 0 ? 0 : group == RawGroup::General ? 16 : 6;
        const Section section{gap(content, 1, above), new HDRCollapsible(content)};
        section.box->setTitle(categoryTitle(group));
        column->addWidget(section.gap);
        column->addWidget(section.box);
        m_Sections.push_back(section);
    }
    column->addStretch();
}

void CRawModuleControls::addControls()
{
    // The order of rawControls is the order within a section. Green and blue match neither branch,
    // because red brings in the whole row. The switches are added after the loop and so stand last
    // in their sections.
    for (const RawControlDescriptor& descriptor : rawControls)
        if (descriptor.isSlider())
            addSlider(descriptor);
        else if (descriptor.control == RawControl::Red) { // with green and blue
            addGap(RawGroup::WhiteBalance, 15);
            addColourRow();
        }
    addGap(RawGroup::Distortion, 20);
    addSwitch(&RawDevelopment::autoFit, "eDISTORTION_AUTOFIT", RawGroup::Distortion, tr("Automatisch einpassen"),
              tr("tooltip Raw Adjust Window DistortionAutofit"));
    addGap(RawGroup::General, 15);
    addSwitch(&RawDevelopment::panorama, "ePANORAMA_MODE", RawGroup::General, tr("360-Grad Panorama-Modus"),
              tr("tooltip Raw Adjust Window PanoramaMode"));
}

QString CRawModuleControls::categoryTitle(int group)
{
    // Translated at each call from the title in rawGroups, so that the headings here and the tips
    // of the selector use the same words.
    return tr(rawGroups[group].title);
}

void CRawModuleControls::addGap(int group, int height)
{
    HDRCollapsible* const section = m_Sections[group].box;
    // A spacing of 0 in a descriptor adds no widget at all.
    if (height > 0)
        section->addWidget(gap(section, 1, height));
}

void CRawModuleControls::addSlider(const RawControlDescriptor& descriptor)
{
    HDRCollapsible* const section = m_Sections[descriptor.group].box;
    auto* const slider = new GUI::CSlider(section, tr(descriptor.title), tr(descriptor.lowText),
                                          tr(descriptor.highText), descriptor.unit, descriptor.min, descriptor.max);
    slider->setObjectName(descriptor.name);
    slider->setMinimumWidth(sliderWidth);
    slider->setGrooveGradient(descriptor.gradient);
    slider->setReferenceEnabled(true);
    // The reference is the untouched development and stays fixed. It is not the default, which
    // setDefaultsFromCurrent sets later and to which a reset leads.
    slider->setReferenceRelative(RawDevelopment::untouched().values[descriptor.control]);
    slider->setToolTip(::toolTip(tr(QByteArray("tooltip Raw Adjust Window ") + descriptor.toolTip)));
    // The lambda and m_Sliders keep the address of the descriptor, not a copy. It must therefore
    // be an element of rawControls, which outlives the panel, and never a temporary.
    connect(slider, &GUI::CSlider::SigControlFinished, this,
            [this, &descriptor, slider] { take(descriptor, slider->value()); });
    addGap(descriptor.group, descriptor.spacing);
    section->addWidget(slider);
    m_Sliders.push_back({&descriptor, slider});
}

void CRawModuleControls::addColourRow()
{
    HDRCollapsible* const section = m_Sections[RawGroup::WhiteBalance].box;
    m_pResetColour = iconButton("Reset", tr("tooltip Raw Adjust Window Weißabgleich Farbe Zurücksetzen"), false,
                                buttonSide, section);
    m_pResetColour->setFlat(true);
    connect(m_pResetColour, &QPushButton::clicked, this, &CRawModuleControls::resetColour);
    m_pPipette = iconButton("Pipette", tr("tooltip Raw Adjust Window Weißabgleich Farbe Pipette"), true, buttonSide,
                            section);
    m_pPipette->setFlat(true);
    connect(m_pPipette, &QPushButton::clicked, this, &CRawModuleControls::pipetteClicked);

    auto* const row = new QHBoxLayout;
    row->setSpacing(2);
    // Each widget goes to both: the row places it, and the section is told of it so that it can
    // fold it away.
    const auto add = [&](QWidget* widget, int stretch = 0) {
        row->addWidget(widget, stretch);
        section->addHiddenWidget(widget);
    };
    add(new QLabel(tr("Farbe"), section), 1);
    add(m_pPipette);
    add(gap(section, buttonSide, 1));
    add(m_pResetColour);
    add(gap(section, 10, 1));
    add(makeChannelBox(rawControls[RawControl::Red], "red"));
    add(makeChannelBox(rawControls[RawControl::Green], "green"));
    add(makeChannelBox(rawControls[RawControl::Blue], "blue"));
    // The names are matched by position, so they must stand in the order in which makeChannelBox
    // filled m_Channels just above.
    for (size_t i = 0; const char* const name : {"Rot", "Grün", "Blau"})
        m_Channels[i++].widget->setAccessibleName(tr(name));
    section->addLayout(row);
}

GUI::CSpinBox* CRawModuleControls::makeChannelBox(const RawControlDescriptor& descriptor, const char* colour)
{
    auto* const box = new GUI::CSpinBox(descriptor.min, descriptor.max, m_Sections[descriptor.group].box);
    box->setObjectName(descriptor.name);
    box->setFixedWidth(34);
    box->setReferenceEnabled(true);
    box->setReferenceValue(numberOf(descriptor, RawDevelopment::untouched()));
    box->setStyleTemplate(
        QString("QSpinBox { border-style: solid; border-width: 2px; border-color: %1; }").arg(colour));
    box->setToolTip(::toolTip(tr("tooltip Raw Adjust Window Weißabgleich Farbe")));
    connect(box, &GUI::CSpinBox::SigValueChanged, this,
            [this, &descriptor, box] { take(descriptor, box->value()); });
    m_Channels.push_back({&descriptor, box});
    return box;
}

void CRawModuleControls::addSwitch(bool RawDevelopment::*value, const char* name, int group, const QString& text,
                                   const QString& tip)
{
    HDRCollapsible* const section = m_Sections[group].box;
    auto* const box = new GUI::CCheckBox(section);
    box->setObjectName(name);
    box->setText(text);
    box->setReferenceEnabled(true);
    box->setReferenceState(RawDevelopment::untouched().*value);
    box->setToolTip(::toolTip(tip));
    // A switch needs no conversion and writes through the member pointer directly, without take.
    connect(box, &GUI::CCheckBox::SigValueChanged, this, [this, value, box] {
        m_Current.*value = box->isChecked();
        emit valuesChanged();
    });
    section->addWidget(box);
    m_Switches.push_back({value, group, box});
}

// --- From the controls to the values ---

void CRawModuleControls::take(const RawControlDescriptor& descriptor, int number)
{
    m_Current.values[descriptor.control] = relativeValue(descriptor.min, descriptor.max, number);
    emit valuesChanged();
}

void CRawModuleControls::resetColour()
{
    // Leads back to the defaults last set by setDefaultsFromCurrent, which need not be the
    // untouched colour.
    for (const auto& [descriptor, box] : m_Channels)
        box->resetToDefault(false);
}

// The picture is corrected already: what tint is left in it comes on top of the one that was known.
void CRawModuleControls::takeWhite(QColor picked)
{
    using namespace RawControl;
    const auto known = m_Current.values;
    // Read before the first take, since each take overwrites a channel. With known values of red
    // 0.5, green 1 and blue 0.8, a picked grey of 200, 200, 200 becomes 100, 200, 160. If all
    // three are 0 there is no tint to scale by, and the picked levels are used as they are.
    const float strongest = std::max({known[Red], known[Green], known[Blue]});
    const auto tinted = [&](int channel, int level) {
        return roundHalfAway(float(level) * (strongest > 0 ? known[channel] / strongest : 1));
    };
    // Each call announces a change, so listeners hear of one picked colour three times, the first
    // two times with a mixture of old and new channels.
    take(rawControls[Red], tinted(Red, picked.red()));
    take(rawControls[Green], tinted(Green, picked.green()));
    take(rawControls[Blue], tinted(Blue, picked.blue()));
}

void CRawModuleControls::showPipette(bool on)
{
    // This emits no clicked, so the owner can switch the pipette off without getting
    // pipetteClicked back.
    m_pPipette->setChecked(on);
}

// --- From the values to the controls ---

void CRawModuleControls::showValues()
{
    const auto show = [this](const auto& controls) {
        // Only widgets whose whole number differs are set. A stored value between two steps leaves
        // its widget alone and isn't rounded by being shown.
        for (const auto& [descriptor, widget] : controls)
            if (const int number = numberOf(*descriptor, m_Current); number != widget->value())
                widget->setValue(number, true);
    };
    show(m_Sliders);
    show(m_Channels);
    for (const Switch& each : m_Switches)
        if (each.widget->isChecked() != m_Current.*each.value)
            each.widget->setChecked(m_Current.*each.value, true);
    m_pResetColour->setEnabled(
        std::ranges::any_of(m_Channels, [](const auto& channel) { return !channel.widget->isDefault(); }));
    for (int group = 0; group < RawGroup::Count; ++group)
        m_Sections[group].box->setChanged(isChanged(group));
}

void CRawModuleControls::setDefaultsFromCurrent()
{
    // Sliders take the stored value itself, the boxes the whole number they show. Switches get no
    // default.
    for (const auto& [descriptor, slider] : m_Sliders)
        slider->setDefaultRelative(m_Current.values[descriptor->control]);
    for (const auto& [descriptor, box] : m_Channels)
        box->setDefaultValue(numberOf(*descriptor, m_Current));
}

// The colour shows when a control is set.
void CRawModuleControls::takeHighlightColour()
{
    const QColor colour(MP_UI_GetHighlightBlendColor());
    const auto paint = [&](const auto& controls) {
        // Sets every control without comparing first: showValues would skip those whose number is
        // the same, and they would keep the old colour.
        for (const auto& [descriptor, widget] : controls) {
            widget->setHighlightColor(colour);
            widget->setValue(numberOf(*descriptor, m_Current), true);
        }
    };
    paint(m_Sliders);
    paint(m_Channels);
    for (const Switch& each : m_Switches) {
        each.widget->setHighlightColor(colour);
        each.widget->setChecked(m_Current.*each.value, true);
    }
}

// --- Groups ---

bool CRawModuleControls::isChanged(int group) const
{
    const RawDevelopment untouched = RawDevelopment::untouched();
    // Compares the numbers shown, not the stored values. On a range of 0 to 100, 0.5 and 0.502
    // both show as 50 and count as unchanged, so a mark always has a visible difference behind it.
    const auto isMoved = [&](const RawControlDescriptor& each) {
        return each.group == group && numberOf(each, m_Current) != numberOf(each, untouched);
    };
    const auto isFlipped = [&](const Switch& each) {
        return each.group == group && m_Current.*each.value != untouched.*each.value;
    };
    return std::ranges::any_of(rawControls, isMoved) || std::ranges::any_of(m_Switches, isFlipped);
}

void CRawModuleControls::showGroup(int shown)
{
    for (int group = 0; group < RawGroup::Count; ++group) {
        const auto& [gap, box] = m_Sections[group];
        // With group 2 shown alone, its box is visible and can't be folded, while the other boxes
        // and all gaps are hidden. With RawGroup::All no box equals the shown group, so each can
        // be folded again.
        gap->setVisible(shown == RawGroup::All);
        box->setVisible(shown == RawGroup::All || shown == group);
        box->setCollapsible(shown != group);
    }
    // Folding is decided anew on each return to all groups; what the user had folded by hand is
    // not kept.
    if (shown == RawGroup::All)
        expandChangedGroups();
}

void CRawModuleControls::expandChangedGroups()
{
    for (int group = 0; group < RawGroup::Count; ++group)
        m_Sections[group].box->setExpanded(isChanged(group));
}
