#pragma once

#include "postprocessing/dock/geometry_row.h"

#include <functional>
#include <map>
#include <vector>

class CPostProcessing;
class CTextureSelector;
class HDRSlider;
class ParameterPage;
struct SPPOperator;
struct SPPParameter;

struct EntryPlace
{
    CPostProcessing* chain;
    int row;

    SPPOperator* entry() const; // null when there is none
};

// Shows the controls of a chain's selected entry, and writes into the entry what the user does with them.
class EntryEditor : public QObject
{
    Q_OBJECT

public:
    // The controls stand at the group's end; the Tab key goes to them from the list of entries.
    EntryEditor(QWidget& group, QWidget& list, std::function<EntryPlace()> selected);

    void showPage(); // of the entry as it is now

signals:
    void edited(bool changesPicture);
    void frameReady(); // of an animation: show the picture before returning
    void editGeometries(HDRPositionPicker* picker, const QString& title);

private:
    ParameterPage* pageOf(const QString& kernel);
    void valueEdited(int parameter, const SPPParameter& value);
    void chooseTexture(HDRSlider* slider);
    void geometryButtonPressed(GeometryRow::Action action, HDRPositionPicker* picker);
    void play(int parameter);

    QWidget &m_Group, &m_List;
    const std::function<EntryPlace()> m_Selected;
    std::map<QString, ParameterPage*> m_Pages;      // by operator, made when it is first selected
    ParameterPage* m_pPage = nullptr;               // the one that is shown
    CTextureSelector* m_pTextureSelector = nullptr; // made when it is first needed
    std::vector<float> m_GeometryClipboard;         // for all operators; empty until the first copy
};
