#pragma once

#include "raw/camera_profiles.h"
#include "ui/kit/section_frame.h"

class QComboBox;
class QLabel;
class QPushButton;

// The row above the picture: choose a camera's profile, return to it, or save the present values into it.
class CRawModuleProfileControls : public GUI::CSectionFrame
{
    Q_OBJECT

public:
    CRawModuleProfileControls(const RawDevelopment& current, QWidget* parent);

    // `choose`: this camera's. Photos that are developed already would get it a second time.
    void loadProfiles(const QString& camera, bool choose);
    RawDevelopment chosenValues() const; // without a profile those that change nothing
    void updateButtons();
    void askSaveProfile(); // if one is chosen and the present values differ from it

signals:
    void profileChosen(); // its values are to become the present ones
    void profileSaved();

private:
    size_t selectedIndex() const;
    bool isModified() const;
    void saveCurrent();

    const RawDevelopment& m_Current;
    std::vector<CameraProfile> m_Profiles; // as in the list
    int m_iAutoProfile = -1;               // that of the series' camera
    QLabel* m_pLabel;
    QComboBox* m_pList;
    QPushButton *m_pReset, *m_pSave, *m_pAuto;
};
