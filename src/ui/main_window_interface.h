#pragma once

#include <functional>
#include <optional>
#include <QStringList>
#include <vector>

class QWidget;
struct SStencil;

// What the rest of the program may ask of the main window, by who asks. The bodies here do nothing and answer null,
// false or empty, so that an implementation writes only what it has. There are no signals: whoever creates a dock
// connects it.
class IMainWindow
{
public:
    virtual ~IMainWindow() = default;

    // --- Windows and docks ---
    virtual QWidget* widget(); // parent and place of dialogs
    virtual bool asksSafetyQuestions();
    // The help panel, which dialogs show at their own side while they are open.
    virtual bool isInfoShown();
    virtual QString infoHtml();
    virtual void hideInfoDock();
    virtual void setShowInfoChecked(bool checked);
    virtual void showInfoClickedExternal(bool checked);
    virtual void setHelpText(const QString& html);
    virtual QString helpText(); // what was set last

    // --- Whoever edits the document or calculates it ---
    virtual void noteDocumentModified();   // any thread
    virtual void setUndo();                // the document as it is becomes an undo point
    virtual void applyPendingPreviewFit(); // any thread

    // --- Whoever shows its pictures: 16-bit RGB without gaps; null and 0 x 0 when there is no such picture ---
    virtual const quint16* getStackImage(int* width, int* height);
    virtual const quint16* getResultImage(int* width, int* height);
    virtual const quint16* getPostProcessedImage(int* width, int* height);
    virtual const quint16* getCurrentExposureImage(int* width, int* height);

    // --- The docks of fusion and post-processing ---
    virtual void saveDepthMap();
    virtual void setPreviewMode(bool on);
    virtual void highlightPostProcessingDockWidget();
    virtual void setAnimationInfo(const QString& text);
    // Calculates the finished picture in preview size, also while real time is off, and hands it to the work (null:
    // there is none). Then it is calculated again, in the size that the user has chosen. That alone is no edit.
    using PictureWork = std::function<void(const quint16* pixels, int width, int height)>;
    virtual void withPreviewPicture(const PictureWork& work);
    // Shows the finished picture with each of the named settings, for the user to choose one. `setVariant` silently
    // puts one of them in force or, given none, what was in force before.
    using SetVariant = std::function<void(std::optional<int> variant)>;
    virtual void chooseVariant(const QStringList& names, const SetVariant& setVariant);

    // --- Retouching: the document's stencils (core/pictures/stencil_retouch.h) ---
    virtual int getStencilCount();
    virtual SStencil getStencil(int i);
    virtual void setStencil(unsigned i, const SStencil& stencil); // from 0 upwards
    virtual void resetStencils();                                 // none, and their window as at the start
    virtual std::vector<SStencil> applyStencils();                // all, in the order in which a chain paints them
    // The window in which they are edited, on a picture without them. True: they have changed, which counts as an
    // edit of the document.
    virtual bool openForImage(const quint16* pixels, int width, int height);

    // --- Presets ---
    virtual QString presetFolder();
    virtual void homepage();
    virtual void pausePresetPreviews(); // counted; use the scope object PresetPreviewPause
    virtual void resumePresetPreviews();

    // --- The series, and the program at its end ---
    virtual QString getSourceApplication();              // the program that handed the photos over, or "none"
    virtual bool saveProjectToPath(const QString& path); // false when there was nothing to save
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
