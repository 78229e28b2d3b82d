#pragma once

#include "postprocessing/dock/dock_group.h"

#include <array>

class HDRSlider;
class QComboBox;
class QPushButton;
struct FinishingSettings;

// Five optimizers measure the picture and propose how strongly to improve it. How far the user moves a slider away
// from the proposal is the optimizer's trend, which holds for the following pictures too; see learned_trends.h.
class OptimizerGroup : public DockGroup
{
    Q_OBJECT

public:
    OptimizerGroup();
    ~OptimizerGroup() override;

    void saveOptimizerSettings(); // the user likes the picture: learn from it

    // For a batch: in its settings, as the two buttons do it in the program's.
    void setAll(FinishingSettings& settings, bool on) const;

    void switchAllOff(); // as the user does

    // Style sheet stops for a groove that marks the way from the proposal to the handle; both 0.01..0.99.
    static QString optimizerGrooveGradient(float proposal, float value);

    void save(QSettings& project) const override;
    void load(const QSettings& project) override;

private:
    struct State
    {
        bool on = false;
        float trend = 0, learnedTrend = 0;
    };
    struct SOptimizer
    {
        QString name; // in files
        QPushButton* button;
        HDRSlider* slider;
        float proposal = 0.5f;
        State state;
    };

    void addTypeRow(QVBoxLayout* box);
    void addCommonRow(QVBoxLayout* box);
    void addOptimizers(QVBoxLayout* box);

    void loadOptimizerTrends();
    void setProposal(SOptimizer& optimizer, float amount);
    void resetClicked();
    void browseTypes();
    void activateAllOptimizers();
    void deactivateAllOptimizers();
    void apply(); // the state, to the controls and to the chain's settings
    void changed(Change change = RunsChain);
    void updateResetButton();

    std::array<SOptimizer, 5> m_Optimizers; // by OptimizerKind
    QComboBox* m_pType;
    QPushButton *m_pBrowse, *m_pReset, *m_pAllOn, *m_pAllOff;
};
