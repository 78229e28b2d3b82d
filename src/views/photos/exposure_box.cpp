/*
 * Shows one photo of the series with its thumbnails, sliders and buttons, or, without a photo, the
 * check box for adding a picture. setExposure exchanges the photo and brings title, thumbnails and
 * controls into line with it; the box doesn't own it. What the user does isn't written into the
 * photo here but goes to the dock, as a call or as one of the dock's signals with the photo as
 * argument. The box keeps only its own view state, such as whether it is expanded and which weight
 * colour it shows.
 */
#include "views/photos/exposure_box.h"

#include "model/photo/exposure.h"
#include "ui/kit/icon_button.h"
#include "ui/kit/parameter_slider.h"
#include "ui/kit/restyling.h"
#include "ui/kit/slider_looks.h"
#include "ui/kit/thumbnail_label.h"
#include "ui/kit/tool_tip.h"
#include "ui/theme.h"
#include "views/photos/exposure_dock.h"

#include <QCheckBox>
#include <QHBoxLayout>
#include <QKeyEvent>
#include <QLabel>
#include <QPushButton>
#include <QSignalBlocker>

HDRExposureGroupBox::HDRExposureGroupBox(HDRExposureDockWidget* dock, QWidget* parent)
    : QGroupBox(parent), m_pDock(dock)
{
    setFixedWidth(256);
    setToolTip(::toolTip(tr("tooltip Belichtungsreihenbild an/aus")));
    // clicked comes only from the user, so setChecked in setExposure doesn't get to
    // activateClicked.
    connect(this, &QGroupBox::clicked, this, &HDRExposureGroupBox::activateClicked);
    auto* const layout = new QVBoxLayout(this);
    layout->setAlignment(Qt::AlignLeft | Qt::AlignTop);
    layout->setContentsMargins(4, 5, 4, 5);
    layout->setSpacing(5);

    layout->addLayout(buildPictureRow());
    layout->addLayout(buildMasterRow());
    addSliders(layout);

    // These style sheets hold colours of the theme and have to be built anew when it changes;
    // m_iWeightColor keeps what is needed for that.
    followTheme(this, [this] {
        setWeightColorState(m_iWeightColor);
        m_pMasterLabel->setStyleSheet(applyStyleCode("font-weight: bold; color: #STYLE_TEXTCOLOR+2;"));
    });
    // Comes last because it reaches into the widgets built above. The box starts empty and hidden.
    setExposure(nullptr);
}

QLayout* HDRExposureGroupBox::buildPictureRow()
{
    auto* const row = new QHBoxLayout;
    row->setContentsMargins(0, 1, 0, 1);
    row->setSpacing(2);
    const auto addThumbnail = [&](const QString& tip) {
        auto* const label = new HDRExposureLabel(this);
        label->setToolTip(::toolTip(tip));
        // Reached with the Tab key, after which keyPressEvent can go from box to box.
        label->setFocusPolicy(Qt::TabFocus);
        connect(label, &HDRExposureLabel::clicked, this, [this, label] { thumbnailClicked(label); });
        row->addWidget(label);
        return label;
    };
    m_pColourLabel = addThumbnail(tr("tooltip Belichtungsreihenbild Lumetra"));
    m_pWeightMapLabel = addThumbnail(tr("tooltip Gewichtungsbild Lumetra"));
    m_pWeightColorLabel = addThumbnail(tr("tooltip Gewichtungsfarbe Lumetra"));
    m_pWeightColorLabel->setFixedWidth(24);
    m_pWeightColorLabel->m_bFrameEnabled = false; // shows a colour, and isn't chosen

    m_pUpButton = tinyIconButton("PresetUp", tr("Tooltip Bild nach oben"), this);
    m_pDownButton = tinyIconButton("PresetDown", tr("Tooltip Bild nach unten"), this);
    connect(m_pUpButton, &QPushButton::clicked, this, [this] { m_pDock->moveBox(this, -1); });
    connect(m_pDownButton, &QPushButton::clicked, this, [this] { m_pDock->moveBox(this, 1); });
    auto* const order = new QVBoxLayout;
    row->addLayout(order);
    order->addWidget(m_pUpButton, 0, Qt::AlignTop);
    order->addWidget(m_pDownButton, 0, Qt::AlignBottom);
    return row;
}

// A box shows one of these at most.
QLayout* HDRExposureGroupBox::buildMasterRow()
{
    m_pMasterLabel = new QLabel(tr("Master"), this);

    m_pSyntheticCheckBox = new QCheckBox(tr("Bildebene hinzufügen"), this);
    m_pSyntheticCheckBox->setToolTip(::toolTip(tr("tooltip Synthetisch checkbox")));
    connect(m_pSyntheticCheckBox, &QCheckBox::clicked, this, [this] {
        m_pDock->clearGroupBoxes();
        emit m_pDock->syntheticExposure(nullptr);
    });

    m_pDeleteButton = tinyIconButton("ExposureDelete", tr("Bild entfernen"), this);
    connect(m_pDeleteButton, &QPushButton::clicked, this, [this] {
        m_pDock->clearGroupBoxes();
        // The photo is read at the click and not when connecting, as the box may have been given
        // another one since.
        emit m_pDock->deleteExposure(m_pExposure);
    });

    auto* const row = new QHBoxLayout;
    row->addWidget(m_pMasterLabel);
    row->addWidget(m_pSyntheticCheckBox);
    row->addWidget(m_pDeleteButton, 0, Qt::AlignRight);
    return row;
}

void HDRExposureGroupBox::addSliders(QLayout* column)
{
    // signal is a pointer to one of the dock's signals, so both sliders share the connection below
    // and differ only in what they emit.
    const auto add = [&](const HDRSlider::Look& look, const QString& tip, auto signal) {
        auto* const slider = new HDRSlider(this, look);
        slider->setFixedWidth(246);
        slider->setToolTip(::toolTip(tip));
        connect(slider, &HDRSlider::valueUpdated, this, [this, slider, signal] {
            // A box without a photo has nothing the value could belong to.
            if (m_pExposure)
                emit std::invoke(signal, m_pDock, m_pExposure, slider->relativeValue());
        });
        column->addWidget(slider);
        return slider;
    };
    m_pGlobalWeightSlider =
        add({.name = tr("Globales Gewicht"), .low = tr("schwach"), .high = tr("stark"), .groove = greyGroove},
            tr("tooltip Global weight lumetra slider"), &HDRExposureDockWidget::globalWeightChanged);
    m_pExposureValueSlider = add({.name = tr("Belichtungswert"),
                                  .low = tr("dunkel"),
                                  .high = tr("hell"),
                                  .minimum = -100,
                                  .step = 10,
                                  .groove = "stop:0 #0f0f0f, stop:1 #efefef"},
                                 tr("tooltip EV Lumetra slider"), &HDRExposureDockWidget::synExposureValueChanged);
}

void HDRExposureGroupBox::setExposure(CExposure* exposure)
{
    m_pExposure = exposure;
    // Becoming checkable, a QGroupBox checks itself and takes a focus policy that includes clicks.
    // The policy and the photo's real state therefore have to be set after it.
    setCheckable(exposure);
    if (exposure) {
        setFocusPolicy(Qt::TabFocus); // after a click on a picture, the space bar would switch the photo off
        setChecked(exposure->m_bActive);
        m_pGlobalWeightSlider->setRelativeValue(exposure->m_fGlobalWeight);
        m_pExposureValueSlider->setRelativeValue(exposure->m_fExposureValue);
    }
    // These read m_pExposure and cope with null, so they also empty the box.
    updateTitle();
    updateThumbnails();
    updateControls();
    setVisible(exposure);
}

void HDRExposureGroupBox::setAddMode()
{
    // Hides the box, as there is no photo; hence the show() at the end.
    setExposure(nullptr);
    // The last click has left it ticked. setChecked emits no clicked, so nothing is added by it.
    m_pSyntheticCheckBox->setChecked(false);
    show();
}

void HDRExposureGroupBox::updateTitle()
{
    QString title;
    if (m_pExposure) {
        ensurePolished(); // the style sheet sets the font
        // The middle is cut out, which keeps the beginning of the name and its extension. The 40
        // pixels are left for what else stands in the title line.
        title = fontMetrics().elidedText((m_pExposure->m_bMaster ? "* " : "") + m_pExposure->getFileName(),
                                         Qt::ElideMiddle, width() - 40);
    }
    // A group box takes a single & as the mark of a shortcut key. Doubled only after the cut, it
    // neither counts in the measured width nor can be split.
    setTitle(title.replace('&', "&&"));
}

void HDRExposureGroupBox::updateControls()
{
    // Expanded implies a photo, so the lines below may read m_bMaster behind it without a null
    // check of their own.
    const bool isPhoto = m_pExposure, isExpanded = isPhoto && m_bExpanded;
    for (QWidget* const control :
         std::initializer_list<QWidget*>{m_pColourLabel, m_pWeightMapLabel, m_pWeightColorLabel, m_pUpButton,
                                         m_pDownButton, m_pGlobalWeightSlider})
        control->setVisible(isPhoto);
    m_pMasterLabel->setVisible(isExpanded && m_pExposure->m_bMaster);
    m_pDeleteButton->setVisible(isExpanded && !m_pExposure->m_bMaster);
    m_pExposureValueSlider->setVisible(isExpanded);
    m_pSyntheticCheckBox->setVisible(!isPhoto);
    // A photo that is switched off keeps its sliders in view, but they can't be moved.
    enableSliders(isPhoto && m_pExposure->m_bActive);
}

void HDRExposureGroupBox::enableSliders(bool on)
{
    m_pGlobalWeightSlider->setEnabledSilently(on);
    m_pExposureValueSlider->setEnabledSilently(on);
}

void HDRExposureGroupBox::updateThumbnails()
{
    // picture is the method of CExposure that delivers the image in the label's size. Without a
    // photo the label gets an empty pixmap, so the one before doesn't stay.
    const auto fill = [this](QLabel* label, auto picture) {
        label->setPixmap(m_pExposure ? (m_pExposure->*picture)(label->width(), label->height()) : QPixmap());
    };
    fill(m_pColourLabel, &CExposure::getPixmap);
    fill(m_pWeightMapLabel, &CExposure::getMapPixmap);
}

void HDRExposureGroupBox::setUpDownEnabled(bool up, bool down)
{
    m_pUpButton->setEnabled(up);
    m_pDownButton->setEnabled(down);
}

void HDRExposureGroupBox::setWeightColorState(int colour)
{
    m_iWeightColor = colour;
    // colour runs from -1, for none, to 2 and is shifted by one: 1 takes the third entry, green.
    // Other values would read beyond the array.
    constexpr const char* backgrounds[] = {"#STYLE_BACKGROUND", "#ff0000", "#00ff00", "#0000ff"};
    // The background is put in before applyStyleCode runs, because the first entry is itself a
    // placeholder of the theme.
    const QString sheet = applyStyleCode(
        QStringLiteral("QLabel { border-radius: STYLE_BORDERRADIUS-2; border-style: solid; border-width: 1px; "
                       "border-color: #STYLE_BORDERCOLOR; background: %1; }")
            .arg(backgrounds[colour + 1]));
    restyle(m_pWeightColorLabel, sheet);
}

void HDRExposureGroupBox::resetHighlights()
{
    m_pColourLabel->setFrameWidth(false);
    m_pWeightMapLabel->setFrameWidth(false);
}

// The arrows go from a picture to that of the next photo.
void HDRExposureGroupBox::keyPressEvent(QKeyEvent* event)
{
    const int step = event->key() == Qt::Key_Up ? -1 : event->key() == Qt::Key_Down ? 1 : 0;
    // Pointers to members name the same thumbnail in both boxes, so the focus stays in its column.
    for (const auto label : {&HDRExposureGroupBox::m_pColourLabel, &HDRExposureGroupBox::m_pWeightMapLabel,
                             &HDRExposureGroupBox::m_pWeightColorLabel})
        if (step != 0 && (this->*label)->hasFocus()) {
            // Where there is no neighbour the focus stays, and the key still counts as used and
            // isn't passed on.
            if (HDRExposureGroupBox* const next = m_pDock->scrollToNeighbour(*this, step))
                (next->*label)->setFocus(Qt::TabFocusReason);
            return;
        }
    QGroupBox::keyPressEvent(event);
}

void HDRExposureGroupBox::activateClicked(bool checked)
{
    // At least one photo has to stay active. Qt has already unchecked the box when clicked
    // arrives, so it is checked again, with signals blocked because setChecked would emit toggled.
    if (!checked && m_pDock->isLastActive(m_pExposure)) {
        const QSignalBlocker silence(this);
        setChecked(true);
        return;
    }
    enableSliders(checked);
    m_pDock->updateMoveButtons(); // Qt switches off all that is in the box
    // Sent last, when the box itself already shows the new state.
    emit m_pDock->activateExposure(m_pExposure, checked);
}

// The label changes its choice afterwards.
void HDRExposureGroupBox::thumbnailClicked(HDRExposureLabel* label)
{
    if (!m_pExposure)
        return;
    m_pDock->clearGroupBoxes();
    // The colour field only picks this box for the weight colours; it changes neither the
    // expansion nor the displayed picture.
    if (label == m_pWeightColorLabel) {
        m_pDock->selectWeightColor(this);
        return;
    }
    // m_bSelected is still the state before the click: a click on an unchosen picture expands the
    // box, a second one folds it. Only the flag is set here; the controls follow when
    // updateControls next runs.
    m_bExpanded = !label->m_bSelected;
    if (label == m_pColourLabel)
        emit m_pDock->displayExposureColour(m_pExposure);
    else
        emit m_pDock->displayExposureWeightmap(m_pExposure);
    m_pDock->resetLabelHighlights();
}
