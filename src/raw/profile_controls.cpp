/*
 * Offers the camera profiles in a list and keeps the buttons beside it in step with the present
 * values. Choosing a profile or resetting to it emits profileChosen, and the receiver fetches the
 * values through chosenValues(). m_Current refers to values held elsewhere, so isModified()
 * compares against their latest state. Nothing here calls updateButtons(): the owner has to, after
 * values or profiles change.
 */
#include "raw/profile_controls.h"

#include "model/series/exposure_series.h"
#include "raw/raw_parameters.h"
#include "ui/kit/icon_button.h"
#include "ui/kit/tool_tip.h"
#include "ui/waiting_input.h"
#include "ui/windows/message_box.h"

#include <QComboBox>
#include <QHBoxLayout>
#include <QLabel>
#include <QSignalBlocker>

CRawModuleProfileControls::CRawModuleProfileControls(const RawDevelopment& current, QWidget* parent)
    : CSectionFrame(parent), m_Current(current), m_pLabel(new QLabel(this)), m_pList(new QComboBox(this)),
      m_pReset(iconButton("Reset", tr("tooltip Raw Adjust Window Reset To Profile"), false, 22, this)),
      m_pSave(iconButton("Save", tr("tooltip Raw Adjust Window Save Profile"), false, 22, this)),
      m_pAuto(iconButton("AutoProfile", tr("tooltip Raw Adjust Window Set Auto Profile"), false, 22, this))
{
    m_pList->setToolTip(::toolTip(tr("tooltip Raw Adjust Window List Of Profiles")));
    m_pList->setSizeAdjustPolicy(QComboBox::AdjustToContents);
    m_pList->setSizePolicy(QSizePolicy::Expanding, QSizePolicy::Fixed);
    m_pList->setMaximumWidth(400);
    m_pList->setMaxVisibleItems(30);
    // Appears while no entry is selected, as loadProfiles leaves it without `choose`.
    m_pList->setPlaceholderText(tr("Schon entwickelt"));
    setTabOrder(m_pReset, m_pList);

    auto* const row = new QHBoxLayout(this);
    row->addStretch();
    row->addWidget(m_pLabel);
    row->addSpacing(11);
    row->addWidget(m_pReset);
    row->addWidget(m_pList);
    row->addWidget(m_pSave);
    row->addSpacing(44);
    row->addWidget(m_pAuto);
    row->addStretch();

    connect(m_pList, &QComboBox::currentIndexChanged, this, &CRawModuleProfileControls::profileChosen);
    connect(m_pReset, &QPushButton::clicked, this, &CRawModuleProfileControls::profileChosen);
    connect(m_pSave, &QPushButton::clicked, this, &CRawModuleProfileControls::saveCurrent);
    // Goes through the list, whose change of index then emits profileChosen.
    connect(m_pAuto, &QPushButton::clicked, this, [this] { m_pList->setCurrentIndex(m_iAutoProfile); });
}

// Used for the entries and for the search in them, which would otherwise miss an unknown camera.
static QString shownName(const QString& camera)
{
    return camera == CExposureSeries::unknownCamera ? CRawModuleProfileControls::tr("Unbekannte Kamera") : camera;
}

void CRawModuleProfileControls::loadProfiles(const QString& camera, bool choose)
{
    m_Profiles = loadCameraProfiles(camera);
    m_pLabel->setText(tr("Profile (%1):").arg(m_Profiles.size()));
    {
        // Clearing and selecting would announce half-finished states. The signal follows once
        // below, even if the index is the same as before.
        const QSignalBlocker silent(m_pList);
        m_pList->clear();
        for (const CameraProfile& profile : m_Profiles)
            m_pList->addItem(shownName(profile.record.strName));
        // Is -1 if the camera has no profile; then nothing gets selected, and the chosen values
        // are the untouched ones.
        m_iAutoProfile = m_pList->findText(shownName(camera));
        m_pList->setCurrentIndex(choose ? m_iAutoProfile : -1);
    }
    emit profileChosen();
}

// Of two profiles for one camera, the first counts.
size_t CRawModuleProfileControls::selectedIndex() const
{
    // If entries 2 and 5 have the same name, choosing 5 gives 2. Needs a selected entry, since a
    // text that isn't found would turn -1 into a huge index.
    return size_t(m_pList->findText(m_pList->currentText()));
}

RawDevelopment CRawModuleProfileControls::chosenValues() const
{
    return m_pList->currentIndex() < 0 ? RawDevelopment::untouched()
                                       : m_Profiles[selectedIndex()].record.development;
}

bool CRawModuleProfileControls::isModified() const
{
    return m_pList->currentIndex() >= 0 && !equalValues(m_Current, chosenValues());
}

void CRawModuleProfileControls::updateButtons()
{
    m_pReset->setEnabled(isModified());
    m_pSave->setEnabled(isModified());
    // Also disabled if both are -1, when there is no profile to go to.
    m_pAuto->setEnabled(m_pList->currentIndex() != m_iAutoProfile);
}

void CRawModuleProfileControls::saveCurrent()
{
    // Works on a copy, so that after a failed saving the list keeps the old values and the profile
    // still counts as modified.
    CameraProfile profile = m_Profiles[selectedIndex()];
    profile.record.development = m_Current;
    if (saveProfileFile(profile)) {
        m_Profiles[selectedIndex()] = profile;
        emit profileSaved();
        return;
    }
    showWarning(this, tr("Profil speichern"),
                tr("Das Profil konnte nicht gespeichert werden:\n%1").arg(rawProfileFolder() + profile.fileName));
}

void CRawModuleProfileControls::askSaveProfile()
{
    if (!isModified())
        return;
    if (isConfirmed(this, tr("Profil speichern"), tr("Soll das Profil gespeichert werden?")))
        saveCurrent();
    // If the window closed before it has the keyboard back, nobody would get that.
    waitAMoment([this] { return isActiveWindow(); });
}
