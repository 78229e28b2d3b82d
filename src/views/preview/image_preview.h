#pragma once

#include <memory>
#include <QVarLengthArray>
#include <QWidget>

class HDRSlider;
class PaintControls;
class PreviewFrame;
class PreviewLabel;
class PreviewStatusRow;
class QAction;
class QLabel;
class QPushButton;
class QToolBar;

// The picture in the middle of the main window. The user zooms and moves it, chooses how it is shown, and paints on
// it; a status row tells about the photo and the pixel under the mouse. The window decides which picture it is, and
// does what the signals ask for. The buttons stand in two tool bars of the window.
class HDRImagePreview : public QWidget
{
    Q_OBJECT

public:
    HDRImagePreview(QWidget* parent, QToolBar* imageToolBar, QToolBar* paintToolBar);
    ~HDRImagePreview() override;

    // Zoom and place stay when the size is the same.
    void setPixmap(const QPixmap& pixmap);
    void clear(); // there is no document
    QLabel* label() const;
    QSize frameSize() const; // in which the picture is seen
    bool isPointerOverPicture() const;

    void fitToScreen(); // now, and whenever the frame or the picture changes its size, until the user zooms
    void refitIfChanged(bool refitted); // true fits once after each new pixmap

    // How the user sees the picture, to return to it after another size was shown.
    struct View
    {
        int percent;
        bool isFitted;
        QPointF middle; // of what is seen, as shares of the picture's width and height
        bool isSmooth = true;
    };
    View view() const;
    void setView(const View& view);

    // --- Switches; these setters emit none of the user's signals ---
    void resetModeButtons(); // for a new document, after CProgramState::resetModes
    void setPreviewModeChecked(bool on);
    void showDepthMapButton();
    void hideDepthMapButton(); // and the heat map is off

    // --- Painting weights ---
    // The size is a share of a twentieth of the photo's longer side.
    void setBrushCursor(bool on, const QCursor& cursor = {}, float size = 1, float opacity = 1, int red = 0,
                        int green = 0, int blue = 0);
    float getWeightSliderValue() const; // 0..1, as the next two
    float getBrushOpacity() const;
    float getBrushSize() const;

    void setAnimationInfoText(const QString& text); // is shown while a slider is animated

public slots:
    void zoomInClicked(); // to the next multiple of 25 %
    void zoomOutClicked();
    void actualSizeClicked();            // 100 %
    void updateFrameColor(bool ambient); // like the border of the picture, or as the style has it

signals:
    void previewModeToggled(bool on);
    void showHeatmapClicked();           // MP_UI_GetShowHeatmap has changed
    void depthMapButtonHidden();         // so are the controls of the depth map
    void pointerMoved(float x, float y); // over the picture, as shares of its width and height
    void mirrorClicked();
    void flipClicked();
    void rotateLeftClicked();
    void rotateRightClicked();
    void OnSwapImage(bool source); // while the right button is held, show what the picture was made from

    void weightSliderUpdated();
    void brushOpacitySliderUpdated();
    void brushSliderUpdated();
    // A stroke: places on label(), and the brush's diameter in pixels of the photos.
    void drawEnded(QVarLengthArray<QPoint> PointList, float fBrushSize, float fBrushOpacity);

private:
    void fillImageToolBar(QToolBar* bar);
    void addSwitches(QToolBar* bar);
    void addZoomControls(QToolBar* bar);
    void addTurnButtons(QToolBar* bar);

    void wheelZoom(int direction, QPointF place);
    void zoomTo(int percent); // by the user; the middle of the view stays
    void zoomTo(int percent, QPointF place);
    void doubleClick();
    void fit();
    void resizeLabel(QPointF position, QPointF place);
    void showMiddle();

    void showPreviewMode();
    void updateDisplayQuality();
    void updateShowHeatmap();
    void switchHeatmapOff();

    PreviewFrame* m_pScrollArea;
    PreviewLabel* m_pLabel;
    PreviewStatusRow* m_pStatusRow;
    std::unique_ptr<PaintControls> m_pPaintControls;
    QRgb m_AmbientColor = qRgb(46, 46, 46);
    bool m_bAmbient = false;
    bool m_bRefitDone = false;

    QPushButton *m_pPreviewModeButton, *m_pDisplayQualityButton, *m_pDepthMapButton, *m_pFitButton;
    QAction* m_pDepthMapAction;
    HDRSlider* m_pZoomSlider;
    double m_fWheelPercent = 0; // after the last turn of the wheel
};
