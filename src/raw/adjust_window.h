#pragma once

#include "raw/input_block.h"
#include "raw/preview_calculation.h"
#include "ui/windows/window_place.h"

#include <QDialog>

class CRawModuleControls;
class CRawModuleExposureSeries;
class CRawModuleImage;
class CRawModuleOptions;
class CRawModuleProfileControls;
class CRawModuleSelector;
class CRawModuleTopControls;

// The window in which the user finds the development for all photos of a series. It develops only their previews;
// when it was accepted, its owner develops the photos with currentRecord.
class CRawModule : public QDialog
{
    Q_OBJECT

public:
    explicit CRawModule(QWidget* parent);
    ~CRawModule() override;

    // Before each showing. The series has a master, and stays as it is until the window closes.
    void prepare(const CExposureSeries& series);
    const RawDevelopment& currentRecord() const { return m_Current; }
    bool isCalculating() const { return m_Calculation.isBusy(); }

    void accept() override;
    void reject() override; // not while the input is blocked
    void done(int result) override;

protected:
    void keyPressEvent(QKeyEvent* event) override;

private:
    void arrange();
    void connectParts();
    void takeValues(const RawDevelopment& values);
    void showValues();
    void resetToDefaults();
    void tellFailure();

    WindowPlace m_Place;
    RawDevelopment m_Current = RawDevelopment::untouched();
    InputBlock m_Input;
    RawPreviewCalculation m_Calculation{m_Current, m_Input};

    CRawModuleExposureSeries* m_pTiles;
    CRawModuleProfileControls* m_pProfiles;
    CRawModuleImage* m_pImage;
    CRawModuleOptions* m_pOptions;
    CRawModuleTopControls* m_pTopControls;
    CRawModuleControls* m_pControls;
    CRawModuleSelector* m_pSelector;
    QPushButton *m_pUntouched, *m_pApply, *m_pClose;
};
