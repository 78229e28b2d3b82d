#pragma once

// The picture with the frame of its crop, help lines and subtitle. What is cut away is grey.

#include "model/files/crop_data.h"
#include "ui/kit/rendered_label.h"
#include "views/crop/crop_frame.h"

#include <optional>

class CCropLabel : public GUI::CRenderedLabel
{
    Q_OBJECT

public:
    static constexpr int margin = 6; // room for the handles

    CCropLabel(const SCropData& settings, QSize pictureArea);

    const CropFrame& frame() const { return m_Frame; }
    // The next picture gets this one, or the largest of the chosen aspect.
    void resetFrame(std::optional<FractionRect> next = {});
    std::optional<FractionRect> crop() const; // nothing is cut away: none

    // Renders it when none is shown or the crop has changed. Without pixels the old picture stays.
    void showPicture(const uint16_t* pixels, QSize size);

signals:
    void SigUpdate(); // the crop has changed

protected:
    void paintEvent(QPaintEvent* event) override;
    void mousePressEvent(QMouseEvent* event) override;
    void mouseMoveEvent(QMouseEvent* event) override;
    void mouseReleaseEvent(QMouseEvent* event) override;
    void mouseDoubleClickEvent(QMouseEvent* event) override;
    void leaveEvent(QEvent* event) override;
    void keyPressEvent(QKeyEvent* event) override;

private:
    bool isEditable() const { return m_Frame.isValid() && !pixmap().isNull(); }
    void hover(int handle);
    void paintLines(QPainter& painter) const;

    const SCropData& m_Settings;
    CropFrame m_Frame;
    std::optional<FractionRect> m_NextCrop; // until there is a frame
    FractionRect m_Rendered;                // the crop that the pixmap shows
    int m_iHovered = CropFrame::NoHandle, m_iDragged = CropFrame::NoHandle;
    QPoint m_DragOffset; // from the handle to the pointer
};
