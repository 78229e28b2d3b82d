#pragma once

#include "exports/export_settings.h"
#include "postprocessing/dock/dock_group.h"

class HDRSlider;
class QComboBox;
class QDoubleSpinBox;
class QLineEdit;
class QPushButton;

// How the finished picture moves in a web page or a video. The group only collects the choices.
class WebAnimationGroup : public DockGroup
{
    Q_OBJECT

public:
    WebAnimationGroup();

    void save(QSettings& project) const override;
    void load(const QSettings& project) override;
    void resetDocument() override;

signals:
    void webPageWanted(const AnimationSettings& settings);
    void videoWanted(const AnimationSettings& settings);

private:
    using Buttons = QList<QPushButton*>;
    struct ButtonLook
    {
        QString icon, tip;
    };
    void addDetails(QVBoxLayout* details);
    Buttons addButtons(QVBoxLayout* details, const QList<ButtonLook>& looks, int height);
    Buttons addMovements(QVBoxLayout* details, const QList<ButtonLook>& looks);
    QList<std::pair<QString, QPushButton*>> storedButtons() const;

    AnimationSettings settings(int mostFrames) const;
    void reset();
    void updateControls();
    void changed();

    QLineEdit *m_pTitle, *m_pAuthor;
    QPushButton *m_pShowDetails, *m_pReset;
    QWidget* m_pDetails;
    QDoubleSpinBox *m_pFrameCount, *m_pWidth;
    Buttons m_Camera, m_Light, m_Rotation; // "off", and then one for each bit of the settings
    QComboBox* m_pBody;
    Buttons m_Anaglyphs;
    HDRSlider* m_pQuality;
};
