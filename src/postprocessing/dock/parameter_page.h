#pragma once

#include "postprocessing/chain/operator_catalogue.h"
#include "postprocessing/dock/geometry_row.h"

#include <functional>
#include <QGroupBox>

class HDRSlider;
class QVBoxLayout;

// The controls of one operator. The page shows the values of an entry and tells what the user changes. Parameters
// are numbered as in the entry.
class ParameterPage : public QGroupBox
{
    Q_OBJECT

public:
    // `entryOfLastRun`: of the selected entry, see CPostProcessing
    ParameterPage(const OperatorDefinition& definition, std::function<const SPPOperator*()> entryOfLastRun);

    void showEntry(const SPPOperator& entry); // silently
    HDRSlider* slider(int parameter) const;   // null when it is none
    void setPasteEnabled(bool on);            // there are shapes to paste

signals:
    void geometryButtonPressed(GeometryRow::Action action, HDRPositionPicker* picker);
    void edited(int parameter, const SPPParameter& value);
    void play(int parameter); // the user wants to see what the slider does
    void chooseTexture(HDRSlider* slider);

private:
    void addBlendRow(const OperatorControl& control, int parameter);
    void addGeometryRow(const OperatorControl& control, int parameter);
    void addSlider(const OperatorControl& control, int parameter);
    void addPicker(const OperatorControl& control, int parameter);
    void tellEdits(HDRPositionPicker* picker, ParameterKind kind, int parameter);

    struct Editor
    {
        std::function<void(const SPPParameter&)> show; // none for a hidden control
        HDRSlider* slider = nullptr;
    };
    const std::function<const SPPOperator*()> m_EntryOfLastRun;
    std::vector<Editor> m_Editors; // one for each parameter
    QVBoxLayout* m_pRows;
};
