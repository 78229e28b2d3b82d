/*
 * Collects type, measures and quality of a VRML model and hands them out as ReliefSettings when
 * the export button is clicked. A change to a control only marks the project. The slider works in
 * 0..1 and the relief in its own scale of quality; settings() converts one way and reset() the
 * other.
 */
#include "postprocessing/assistants/vrml_group.h"

#include "postprocessing/assistants/group_controls.h"
#include "postprocessing/dock/project_values.h"
#include "ui/kit/parameter_slider.h"

#include <QCheckBox>
#include <QComboBox>
#include <QDoubleSpinBox>

static constexpr float coarsest = 0.01f, finest = 0.5f;

VrmlGroup::VrmlGroup() : DockGroup(Finish)
{
    // Each connection keeps its own copy of this lambda, which holds nothing but `this`, so it
    // outlives the constructor.
    const auto changed = [this] { emit settingsChanged(MarksProject); };
    QVBoxLayout* const box = addGroupBox(*this, tr("VRML Export"), tr("tooltip VRML Export"));
    QHBoxLayout* row = addFullRow(box);
    m_pType = addControl(row, new QComboBox, tr("Tooltip VRML 3D Type"));
    m_pType->addItems({tr("Vrml-Typ Oberfläche"), tr("Vrml-Typ Skulptur"), tr("Vrml-Typ solide Skulptur")});
    // Connected after the items are in: the first item moves the index from -1 to 0, which would
    // count as a change.
    connect(m_pType, &QComboBox::currentIndexChanged, this, changed);
    connect(addIconButton(row, "ResetWebAnim", tr("Tooltip Vrml Reset"), {22, 22}), &QPushButton::clicked, this,
            [this, changed] {
                // reset() is silent, so the one call after it reports the whole reset.
                reset();
                changed();
            });

    // Takes `row` by reference, so each length lands in the row that was assigned last before the
    // call.
    const auto addLength = [&](const QString& label, const NumberLook& look) {
        addLabel(row, label, 40);
        QDoubleSpinBox* const length = addNumberBox(row, look);
        connect(length, &QDoubleSpinBox::valueChanged, this, changed);
        return length;
    };
    row = addRow(box);
    m_pWidth = addLength(tr("Breite:"), {tr("Tooltip VRML Breite"), 67, 1, 1, 20, 1, tr(" cm")});
    m_pHeight = addLength(tr("Höhe:"), {tr("Tooltip VRML Höhe"), 67, 1, 0.1, 20, 0.1, tr(" cm")});
    row = addRow(box);
    m_pWall = addLength(tr("Wände:"), {tr("Tooltip VRML Thickness"), 67, 2, 0.01, 3, 0.1, tr(" cm")});
    m_pEdgeProtection =
        addControl(row, new QCheckBox(tr("VRML Kantenschutz")), tr("Tooltip Vrml Kantenschutz aktivieren"));
    connect(m_pEdgeProtection, &QCheckBox::clicked, this, changed);

    m_pQuality = addQualitySlider(box, tr("Qualität"), tr("tooltip Vrml-Qualität"), 0, 50);
    connect(m_pQuality, &HDRSlider::valueUpdated, this, changed);
    connect(addExportButton(box, "VrmlExport", tr("VRML-Datei (.wrl) speichern"), tr("tooltip VRML speichern")),
            &QPushButton::clicked, this, [this] { emit modelWanted(settings()); });
    reset();
}

ReliefSettings VrmlGroup::settings() const
{
    // A slider at 0.4 gives a quality of 0.2; only below 0.02 does the lower limit take over.
    return {.quality = std::max(m_pQuality->relativeValue() * finest, coarsest),
            .width = float(m_pWidth->value()),
            .height = float(m_pHeight->value()),
            .type = m_pType->currentIndex(),
            .protectsEdges = m_pEdgeProtection->isChecked(),
            .wall = float(m_pWall->value())};
}

void VrmlGroup::reset()
{
    // This blocks the signals of the group, not those of its controls: they still call the lambda,
    // but its settingsChanged goes nowhere.
    const QSignalBlocker silent(this);
    const ReliefSettings usual;
    m_pQuality->setRelativeValue(usual.quality / finest);
    m_pWidth->setValue(usual.width);
    m_pHeight->setValue(usual.height);
    m_pType->setCurrentIndex(usual.type);
    m_pEdgeProtection->setChecked(usual.protectsEdges);
    m_pWall->setValue(usual.wall);
}

void VrmlGroup::save(QSettings& project) const
{
    store(project, "VrmlTyp", m_pType->currentIndex());
    store(project, "VrmlBorder", m_pEdgeProtection->isChecked());
    store(project, "VrmlSize", m_pWidth->value());
    store(project, "VrmlHeight", m_pHeight->value());
    store(project, "VrmlThickness", m_pWall->value());
    // Stores the position of the slider, not the quality, so another value of `finest` would
    // change what stored projects mean.
    store(project, "VrmlQuality", m_pQuality->relativeValue());
}

void VrmlGroup::load(const QSettings& project)
{
    // Without this, restored values would report MarksProject as if the user had edited them.
    const QSignalBlocker silent(this);
    restore(project, "VrmlTyp", m_pType);
    restore(project, "VrmlBorder", m_pEdgeProtection);
    restore(project, "VrmlSize", m_pWidth);
    restore(project, "VrmlHeight", m_pHeight);
    restore(project, "VrmlThickness", m_pWall);
    restore(project, "VrmlQuality", m_pQuality);
}
