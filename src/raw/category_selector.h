#pragma once

#include "ui/kit/section_frame.h"

class CRawModuleControls;
class QButtonGroup;

// A button for each group of controls, to show that group alone, and one for all of them.
class CRawModuleSelector : public GUI::CSectionFrame
{
    Q_OBJECT

public:
    CRawModuleSelector(CRawModuleControls& panel, QWidget* parent);

    void selectAll();
    void showChangedGroups(); // by a frame around their buttons

private:
    CRawModuleControls& m_Panel;
    QButtonGroup* m_pButtons; // a button's id is its group + 1
};
