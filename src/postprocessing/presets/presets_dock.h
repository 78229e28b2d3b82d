#pragma once

#include "model/files/project_participants.h"
#include "ui/windows/dock_base.h"

#include <memory>

class CPostProcessing;
class HDRPresetGroupBox;
class PresetFilter;
class PresetList;
class PresetPreviews;
class QComboBox;
struct GeometryChange;

// Shows every preset as the picture would look with it. The user finds one by category or search and applies it by
// a click; whoever calculates the picture is connected to updatePostProcessing.
class HDRPresetsDockWidget : public HDRDockWidget, public IProject
{
    Q_OBJECT

public:
    explicit HDRPresetsDockWidget(const QString& title, QWidget* parent = nullptr, Qt::WindowFlags flags = {});
    ~HDRPresetsDockWidget() override;
    void getHelpText(QString& html) override;

    HDRPresetGroupBox* getSelectedPreset() const; // the one that is applied; null when there is none
    HDRPresetGroupBox* findPreset(const CPostProcessing* chain) const; // that owns it; null when none does
    HDRPresetGroupBox* getPreset(int index) const;
    int presetCount() const;
    void listPresetsIn(QComboBox& list) const; // those that can be used, each with its index as its data
    void resetSearchFilter();

    // Copies the files into the library and applies the last one. The report says what became of each.
    QString importPresets(const QStringList& paths);

    // --- Previews are made one after the other while the program has nothing else to do ---
    void recalculateAll(); // the stacked picture or a setting changed: applies the selected preset and renews all
    void renewPreviews();  // of the same stacked picture
    void stopPreviews();   // until the next recalculateAll
    void setPaused(bool paused);
    void clearPreviews();

    // What the document's looks have on the subject stays there when the photos, of the size given, are turned or
    // cropped. These are the changed presets, and the applied one if it is the user's: a raking light that comes
    // with the program falls from above in every photo.
    void followPhotos(const GeometryChange& change, QSize before);

    // --- Project: the look, also when its preset is changed, missing or from another computer ---
    bool saveToProject(QSettings* settings, const QString& dataFolder) override;
    bool loadFromProject(QSettings* settings, const QString& dataFolder) override;
    void reloadAllPresets(); // as their files are

public slots:
    void createNewPresetFromFilePath(const QString& path); // shows and applies a new file of the library
    void combineButtonClicked();

signals:
    void updatePostProcessing(CPostProcessing* chain, HDRPresetGroupBox* tile);
    void updatePostProcessing(CPostProcessing* chain, HDRPresetGroupBox* tile, bool preview); // its preview alone
    void presetRemoved(CPostProcessing* chain); // which ends with the next event
    void combineClicked();

protected:
    void resizeEvent(QResizeEvent* event) override;

private:
    QLayout* buildFileButtons();
    void connectTile(HDRPresetGroupBox* tile);
    void apply(HDRPresetGroupBox* tile);
    void selectFirstVisible();
    void showNewPresets(const QStringList& paths);
    void copyPreset(HDRPresetGroupBox* tile, const QString& name);
    void deletePreset(HDRPresetGroupBox* tile);
    void importClicked();
    void exportClicked();

    PresetList* const m_pList;
    PresetFilter* m_pFilter;
    std::unique_ptr<PresetPreviews> m_pPreviews;
};

extern HDRPresetsDockWidget* g_pPresetsDockWidget; // null without one
