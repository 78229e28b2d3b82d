#pragma once

#include "postprocessing/dock/dock_group.h"

#include <functional>
#include <vector>

class CPostProcessing;
class EntryEditor;
class HDRPositionPicker;
class OperatorList;
class QGroupBox;
class ContextMenu;
struct SPPOperator;

// The chain as a list in which row k shows entry k, and below it the controls of the selected entry. The list
// remembers nothing by itself: every edit changes the entries, and the rows follow.
class ActiveStack : public DockGroup
{
    Q_OBJECT

public:
    ActiveStack();

    void setChain(CPostProcessing* chain); // silently; null: none
    void addOperator(const QString& kernel);

signals:
    void edited(bool changesPicture);
    void frameReady(); // of an animation: show the picture before returning
    void editGeometries(HDRPositionPicker* picker, const QString& title);

private:
    std::vector<SPPOperator>& entries();
    SPPOperator* entry(int row); // null when there is none

    void addEntry(SPPOperator entry);
    void copyEntry(int row);
    void resetEntry(int row);
    void removeEntry(int row);
    void removeAll();
    void moveEntry(int row, int destination); // to before the row that is there now
    void rowsMoved(int first, int last, int destination);
    void switchEntries(const std::function<bool(int row)>& isOn);
    void checkBoxChanged(int row);

    void fillMenu(ContextMenu* menu, int row);
    void showChain(int selectedRow);
    void showRow(int row);

    CPostProcessing* m_pChain = nullptr;
    QGroupBox* m_pGroupBox;
    OperatorList* m_pList;
    EntryEditor* m_pEditor;
};
