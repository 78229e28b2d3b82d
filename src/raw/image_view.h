#pragma once

#include "raw/raw_preview.h"
#include "ui/kit/zoom_view.h"

class InputBlock;

// The large picture. The wheel zooms, the left button pans or picks a colour, the right one shows the photo as it
// is without the development.
class CRawModuleImage : public GUI::CZoomView, public RawPreview
{
    Q_OBJECT

public:
    CRawModuleImage(InputBlock& input, QWidget* parent);

    using RawPreview::setPhoto;
    void clear();

    void zoomByUser(int direction, std::optional<QPointF> pointer = {});
    void setGrid(bool on, float size); // 0 fine to 1 coarse
    void setPipette(bool on);

signals:
    void pictureShown(const PictureView& picture);
    void zoomChanged();
    void pipetteChanged(bool on); // also when it couldn't begin
    void colourPicked(QColor colour);

protected:
    QSize developedSize() const override;
    void showDeveloped(PixelBuffer pixels, QSize size) override;

    void paintEvent(QPaintEvent* event) override;
    void mousePressEvent(QMouseEvent* event) override;
    void mouseMoveEvent(QMouseEvent* event) override;
    void mouseReleaseEvent(QMouseEvent* event) override;
    void mouseDoubleClickEvent(QMouseEvent* event) override;
    void wheelEvent(QWheelEvent* event) override;
    void leaveEvent(QEvent* event) override;

private:
    void showPicture(bool developed);
    void pick(QPointF position);
    void showPipetteCursor(bool overPicture);
    void paintGrid(QPainter& painter) const;

    InputBlock& m_Input;
    PixelBuffer m_pDeveloped; // null: there is only the photo
    QSize m_DevelopedSize;
    bool m_bComparing = false; // the right button is held
    bool m_bPipette = false;
    bool m_bGrid = false;
    float m_fGridSize = 0;
};
