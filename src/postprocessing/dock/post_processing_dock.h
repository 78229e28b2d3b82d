#pragma once

#include "exports/export_settings.h"
#include "model/files/project_participants.h"
#include "postprocessing/dock/dock_group.h"
#include "ui/windows/dock_base.h"

#include <map>
#include <QTimer>
#include <vector>

class ActiveStack;
class CPostProcessing;
class HDRPositionPicker;

// Here a photographer finishes the picture with a few assistants or, as an expert, builds a look operator by
// operator: the library of operators, the chain of chosen ones, and the controls of the selected one. The dock
// edits a chain that belongs to others and calculates nothing.
class HDRPostProcessingDockWidget : public HDRDockWidget, public IProject
{
    Q_OBJECT

public:
    explicit HDRPostProcessingDockWidget(const QString& title, QWidget* parent = nullptr,
                                         Qt::WindowFlags flags = {});
    ~HDRPostProcessingDockWidget() override;

    // The chain that is shown and edited from now on, silently. Null: none; call it before a chain ends.
    void setCurrentPostProcessing(CPostProcessing* chain);

    // One of its sections:  dock.group<Magnifier>().resetRadar();
    template <typename Group> Group& group() const { return *findChild<Group*>(); }

    void resetDocument();

    // Which sections are folded, from one start of the program to the next
    void loadCollapsedStates();
    void saveCollapsedStates() const;

    void getHelpText(QString& html) override;
    bool saveToProject(QSettings* settings, const QString& dataFolder) override;
    bool loadFromProject(QSettings* settings, const QString& dataFolder) override;

signals:
    void updateCurrentPostProcessing(); // the chain was edited: show the picture with it before returning
    void projectChanged();              // something that it stores, and on which the picture may depend
    void choiceChanged();               // it is stored too, but the picture stays the same
    void editGeometries(HDRPositionPicker* picker, const QString& title); // the user wants to: open their window
    void webPageWanted(const AnimationSettings& settings);
    void videoWanted(const AnimationSettings& settings);
    void modelWanted(const ReliefSettings& settings);

private:
    void connectAssistants();
    void applyMode();
    void updateTitle();
    void chainEdited(bool changesPicture);
    void settingsChanged(DockGroup::Change change);
    void showEdits();

    ActiveStack* m_pStack;
    std::vector<DockGroup*> m_Groups; // from top to bottom
    // Switches of a project that have no control
    std::map<QString, bool> m_Switches = {
        {"ToneMapping", true}, {"PanoramaButton", false}, {"ParnoramaMode", false}, {"RadiusDisplay", false}};
    CPostProcessing* m_pChain = nullptr;
    QTimer m_EditTimer;
};

extern HDRPostProcessingDockWidget* g_pPostProcessingDock; // null without one
