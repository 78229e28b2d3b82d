#pragma once

#include "model/files/project_participants.h"
#include "model/series/series_settings.h"
#include "model/series/series_snapshot.h"
#include "postprocessing/stacking/fusion_operators.h"
#include "ui/windows/dock_base.h"

class HDRSlider;
class QCheckBox;
class QComboBox;
class QGroupBox;
class QListWidget;
class QPushButton;
class QStackedWidget;

// Here the user chooses how a series is stacked: the operator, its parameters, and what becomes of black and white
// point and depth map. The dock calculates nothing: who does asks it first.
class HDROperatorDockWidget : public HDRDockWidget, public IProject
{
    Q_OBJECT

public:
    explicit HDROperatorDockWidget(const QString& title, QWidget* parent = nullptr, Qt::WindowFlags flags = {},
                                   const FusionOperators& operators = fusionOperators());

    QString getCurrentKernel() const;
    FusionParameters getParameters() const;
    StackingSettings stackingSettings() const; // without the preview's size, which the main window knows

    // The ready-made settings of fusionPresets(); the first stands for the user's own and changes nothing.
    int currentPreset() const { return m_iPreset; }
    void applyPreset(int index);
    void selectDefaultPreset() { applyPreset(defaultFusionPreset); }

    void resetToDefaults();
    void resetDepthMapControls();
    void setDepthMapControlsVisible(bool visible);

    void getHelpText(QString& html) override;
    bool saveToProject(QSettings* settings, const QString& dataFolder) override;
    bool loadFromProject(QSettings* settings, const QString& dataFolder) override;

signals:
    void operatorUpdated();       // operator or parameters may have changed
    void operatorUpdatedForced(); // another setting has: calculate in any case

private:
    using Sliders = std::array<HDRSlider*, std::tuple_size_v<FusionParameters>>; // null where there is none

    void addOperators(const FusionOperators& operators);
    void addSmoothing();
    void addDepthMap();
    QGroupBox* addGroup(const QString& title, const char* toolTip = nullptr);

    int currentRow() const;
    void setCurrentRow(int row); // silently, as all setters
    HDRSlider* smoothingSlider() const;
    bool presetDiffers() const;
    void refresh();
    void noteChange();
    void resetSliders(int row);
    void resetOperator(int row);
    void showMenu(const QPoint& place);
    void smoothingSelected(int index);

    QListWidget* m_pOperatorList;
    QGroupBox* m_pSmoothingGroupBox;
    QComboBox* m_pSmoothingComboBox;
    QGroupBox* m_pParameterGroupBox;
    QStackedWidget* m_pParameterStack;
    std::vector<Sliders> m_Sliders; // of each operator
    QCheckBox* m_pBWCheckBox;
    QGroupBox* m_pDepthmapGroupBox;
    HDRSlider* m_pDepthmapSmoothSlider;
    QPushButton* m_pDepthmapInvertButton;

    int m_iPreset = defaultFusionPreset;
    float m_fSigmoid; // the weighting curve of stored projects; nothing shows it
};
