#pragma once

#include "ui/kit/parameter_slider.h"

#include <QCoreApplication>

class HDRImagePreview;
class QComboBox;
class QToolBar;

// The tool bar for painting weights: the brush's shape, opacity and size, and how much of the weights is seen over
// the picture. What the user does is told by the signals of the preview.
class PaintControls
{
    Q_DECLARE_TR_FUNCTIONS(HDRImagePreview)

public:
    PaintControls(HDRImagePreview& preview, QToolBar& bar);

    // All 0..1
    float brushOpacity() const { return m_pBrushOpacitySlider->relativeValue(); }
    float brushSize() const { return m_pBrushSlider->relativeValue(); }
    float weightBlend() const { return m_pWeightSlider->relativeValue(); }

    void hideWeights() { m_pWeightSlider->setRelativeValue(0); } // silently

private:
    using Signal = void (HDRImagePreview::*)();

    void addBrushShapes();
    void addBrushOpacity();
    void addBrushSize();
    void addWeightBlend();
    HDRSlider* addSlider(const HDRSlider::Look& look, int start, int width, const QString& tip, Signal updated);
    HDRSlider* addBrushSlider(const QString& name, const QString& tip, Signal updated);
    void addBrushAction(const QString& name, const QString& text, int direction);
    void addWeightButton(const char* icon, const QString& tip, float blend);
    void updateBrushIcons();

    HDRImagePreview& m_Preview;
    QToolBar& m_Bar;
    QComboBox* m_pBrushTypeComboBox;
    HDRSlider *m_pBrushOpacitySlider, *m_pBrushSlider, *m_pWeightSlider;
};
