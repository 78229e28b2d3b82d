#pragma once

#include "model/series/stencil_set.h"
#include "ui/kit/opacity_widgets.h"
#include "views/painter_window.h"

#include <memory>

class CStencilLabel;
class CStencilPainterRadarLabel;
class HDRSlider;
class StencilCanvas;
namespace GUI {
class CSlider;
}

// Here a click covers a speck of dust with a matching piece of the picture. The window edits a set that belongs to
// others, on a copy of the picture that it holds only while it is open.
class CStencilPainter : public PainterWindow
{
    Q_OBJECT

public:
    CStencilPainter(StencilSet& stencils, QWidget* parent);
    ~CStencilPainter() override;

    // Returns when the window is closed. Without memory the user is told, and it doesn't open.
    void openForImage(const uint16_t* pixels, int width, int height);
    void resetToDefaults(); // its switches and sliders

signals:
    void previewRenewed(); // with the stencils as they are now

protected:
    void refresh() override;

private:
    void buildZoomControls();
    QWidget* buildViewGroup();
    QWidget* buildBatchGroup();
    void buildPlacingControls(); // of a new stencil
    QWidget* buildStencilGroup();
    QWidget* buildFinishGroup();
    GUI::CSlider* newSizeSlider(int width, const QString& toolTip);
    void addShortcuts();

    void edit(const std::function<void()>& change); // and show the picture with it
    void renewPreview();
    void refreshStencilGroup();
    void recalculateAll();
    void deleteAll();

    StencilSet& m_Stencils;
    std::unique_ptr<StencilCanvas> m_pCanvas; // null while the window is closed
    float m_fNewRadius = SStencil().radius;

    CStencilLabel* const m_pView;
    CStencilPainterRadarLabel* m_pOverview;
    GUI::CSlider *m_pZoom, *m_pNewSize, *m_pSize;
    HDRSlider* m_pVariationIntensity;
    QPushButton *m_pShowVariation, *m_pEnableStencils, *m_pShowSources, *m_pRecalculateAll, *m_pDeleteAll;
    GUI::COpacityGroupBox* m_pStencilGroup;
    GUI::COpacityLabel* m_pCaption;
    GUI::COpacityPushButton *m_pNewStencil, *m_pBestMatch, *m_pDelete;
    Shortcuts m_SwitchKeys, m_EditKeys;
};
