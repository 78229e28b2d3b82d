#pragma once

#include "postprocessing/dock/dock_group.h"

#include <array>

class HDRSlider;
class QPushButton;

// A type of scene names up to four classes of structures, each with a strength. Projects note them; of all this the
// chain heeds only the switch that shows the detection, by leaving out the optimizers.
class StructureGroup : public DockGroup
{
    Q_OBJECT

public:
    StructureGroup();

    static constexpr int typeCount = 11; // 0 is none
    using Strengths = std::array<float, 4>;

    // None of them calculates.
    void setStructureType(int type);
    void setStructureValues(float smoothing, const Strengths& strengths);

    void save(QSettings& project) const override;
    void load(const QSettings&) override { reset(); } // a project starts without a type

private:
    void addButtons(QVBoxLayout* box);
    void addSliders(QVBoxLayout* box);
    void reset();

    Strengths strengths() const;
    void setStrengths(const Strengths& strengths);
    void typeClicked(int type);
    void setAllStrengths(float strength);
    void applyDetection();
    void viewChanged();

    int m_iType = 0;
    std::array<Strengths, typeCount> m_Memory; // as each type was used last
    std::array<QPushButton*, typeCount> m_TypeButtons;
    QPushButton *m_pDetection, *m_pToZero, *m_pToFull;
    std::array<HDRSlider*, 4> m_Strengths;
    HDRSlider* m_pSmoothing;
    QList<QWidget*> m_Lines;
};
