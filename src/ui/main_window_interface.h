#pragma once

#include <functional>
#include <optional>
#include <QStringList>
#include <vector>

class QWidget;
struct SStencil;

// What the rest of the program may ask of the main window. The bodies here do nothing and answer null, false or
// empty, so that an implementation writes only what it has. There are no signals: whoever creates a dock connects
// it.
class IMainWindow
{
public:
    virtual ~IMainWindow() = default;
    virtual QWidget* widget(); // parent and place of dialogs

    // The help panel, which dialogs show at their own side while they are open.
    virtual bool isInfoShown();
    virtual QString infoHtml();
    virtual void hideInfoDock();
    virtual void setShowInfoChecked(bool checked);
    virtual void showInfoClickedExternal(bool checked);
    virtual void setHelpText(const QString& html);
    virtual QString helpText(); // what was set last

    virtual bool saveProjectToPath(const QString& path); // false when there was nothing to save
    virtual void noteCalculationFinished();              // any thread: the document is modified
    virtual void setUndo();                              // the document as it is becomes an undo point
    virtual void applyPendingPreviewFit();               // any thread

    // Counted; use the scope object PresetPreviewPause.
    virtual void pausePresetPreviews();
    virtual void resumePresetPreviews();

    // 16-bit RGB pixels without gaps; null and 0 x 0 when there is no such picture.
    virtual const quint16* getStackImage(int* width, int* height);
    virtual const quint16* getResultImage(int* width, int* height);
    virtual const quint16* getPostProcessedImage(int* width, int* height);
    virtual const quint16* getCurrentExposureImage(int* width, int* height);

    // The document's stencils (core/pictures/stencil_retouch.h). The next run of a chain paints them.
    virtual int getStencilCount();
    virtual SStencil getStencil(int i);
    virtual void setStencil(unsigned i, const SStencil& stencil); // from 0 upwards
    virtual void resetStencils();                                 // none, and their window as at the start
    virtual std::vector<SStencil> applyStencils();                // all, in the order of painting
    // The window in which they are edited, on a picture without them. True: they have changed, which counts as an
    // edit of the document.
    virtual bool openForImage(const quint16* pixels, int width, int height);

    // Calculates the finished picture in preview size, also while real time is off, and hands it to the work (null:
    // there is none). Then it is calculated again, in the size that the user has chosen. That alone is no edit.
    using PictureWork = std::function<void(const quint16* pixels, int width, int height)>;
    virtual void withPreviewPicture(const PictureWork& work);
    // Shows the finished picture with each of the named settings, for the user to choose one. `setVariant` silently
    // puts one of them in force or, given none, what was in force before.
    using SetVariant = std::function<void(std::optional<int> variant)>;
    virtual void chooseVariant(const QStringList& names, const SetVariant& setVariant);

    virtual void saveDepthMap();
    virtual void setPreviewMode(bool on);
    virtual void highlightPostProcessingDockWidget();
    virtual QString getSourceApplication(); // the program that handed the photos over, or "none"
    virtual void homepage();
    virtual bool asksSafetyQuestions();
    virtual QString presetFolder();
    virtual void setAnimationInfo(const QString& text);
};

extern IMainWindow* g_pMainWindow; // null while there is no window

// Keeps the presets dock from calculating previews while it exists.
class PresetPreviewPause
{
public:
    PresetPreviewPause();
    ~PresetPreviewPause();
    PresetPreviewPause(const PresetPreviewPause&) = delete;
    PresetPreviewPause& operator=(const PresetPreviewPause&) = delete;

private:
    IMainWindow* m_pWindow;
};
