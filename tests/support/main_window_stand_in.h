#pragma once

#include "ui/main_window_interface.h"

#include <algorithm>
#include <mutex>
#include <QStringList>

// Stands where the main window would: sets g_pMainWindow while it exists and notes which operations were called.
// A test sets the answers it needs, or derives from this class.
class MainWindowStandIn : public IMainWindow
{
public:
    MainWindowStandIn();
    ~MainWindowStandIn() override;

    // The calls so far in their order, such as "saveProjectToPath /tmp/a".
    QStringList calls() const;
    int count(const QString& operation) const; // how often it was called, with whatever argument
    void clearCalls();

    QWidget* window = nullptr;
    bool infoShown = false;
    QString info;
    bool safetyQuestions = false;
    QString presets;
    QString sourceApplication = "none";

    QWidget* widget() override { return window; }
    bool isInfoShown() override { return infoShown; }
    QString infoHtml() override { return info; }
    bool asksSafetyQuestions() override { return safetyQuestions; }
    QString presetFolder() override { return presets; }
    QString getSourceApplication() override { return sourceApplication; }

    void hideInfoDock() override { note("hideInfoDock"); }
    void setShowInfoChecked(bool checked) override { note("setShowInfoChecked", checked); }
    void showInfoClickedExternal(bool checked) override { note("showInfoClickedExternal", checked); }
    void setHelpText(const QString& html) override { note("setHelpText", html); }
    bool saveProjectToPath(const QString& path) override { return note("saveProjectToPath", path), true; }
    void noteDocumentModified() override { note("noteDocumentModified"); }
    void applyPendingPreviewFit() override { note("applyPendingPreviewFit"); }
    void pausePresetPreviews() override { note("pausePresetPreviews"); }
    void resumePresetPreviews() override { note("resumePresetPreviews"); }
    void saveDepthMap() override { note("saveDepthMap"); }
    void setPreviewMode(bool on) override { note("setPreviewMode", on); }
    void highlightPostProcessingDockWidget() override { note("highlightPostProcessingDockWidget"); }
    void homepage() override { note("homepage"); }
    void setAnimationInfo(const QString& text) override { note("setAnimationInfo", text); }

protected:
    void note(const QString& operation); // any thread
    void note(const char* operation, const QString& argument) { note(operation + (" " + argument)); }
    void note(const char* operation, bool argument) { note(operation, QString(argument ? "true" : "false")); }

private:
    mutable std::mutex m_Lock;
    QStringList m_Calls;
    IMainWindow* m_pBefore;
};
