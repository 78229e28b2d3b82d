#pragma once

#include <QVarLengthArray>
#include <QWidget>

class HDRSlider;
class PreviewFrame;
class PreviewLabel;
class QLabel;
class QPushButton;
class QToolBar;

// The picture in the middle of the main window. The user zooms and moves it, chooses how it is shown, and paints on
// it; a status row tells about the photo and the pixel under the mouse. Which picture it is decides the window,
// which also does what the signals ask for. The buttons stand in two tool bars of the window.
class HDRImagePreview : public QWidget
{
    Q_OBJECT

public:
    HDRImagePreview(QWidget* parent, QToolBar* imageToolBar, QToolBar* paintToolBar);

    // Zoom and place stay when the size is the same.
    void setPixmap(const QPixmap& pixmap);
    void clear(); // no document
    QLabel* label() const;
    QSize frameSize() const; // in which the picture is seen

    void fitToScreen();       // now, and whenever the frame or the picture changes its size, until the user zooms
    void actualSizeClicked(); // 100 %

    // --- Switches; these setters emit no signal ---
    void resetModeButtons(); // for a new document, after CProgramState::chooseLanguage
    void setPreviewModeChecked(bool on);
    void showDepthMapButton();
    void hideDepthMapButton(); // and the heat map is off

    // --- Painting weights ---
    void setBrushCursor(bool on, const QCursor& cursor = {}, float size = 1, float opacity = 1, int red = 0,
                        int green = 0, int blue = 0);
    float getWeightSliderValue() const; // 0..1, as the next two
    float getBrushOpacity() const;
    float getBrushSize() const;

    void setAnimationInfoText(const QString& text);

public slots:
    void updateFrameColor(bool ambient); // like the border of the picture, or as the style has it

signals:
    void previewModeToggled(bool on); // by the user: calculate in this size
    void showHeatmapClicked();        // MP_UI_GetShowHeatmap has changed: calculate
    void depthMapButtonHidden();      // so are the controls of the depth map
    void mirrorClicked();
    void flipClicked();
    void rotateLeftClicked();
    void rotateRightClicked();
    void OnSwapImage(bool source); // while the right button is held, show what the picture was made from

    void weightSliderUpdated();
    void brushOpacitySliderUpdated();
    void brushSliderUpdated();
    // A stroke: positions in label(), and the brush's diameter in pixels of the photos.
    void drawEnded(QVarLengthArray<QPoint> PointList, float fBrushSize, float fBrushOpacity);
};
