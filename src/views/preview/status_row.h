#pragma once

#include <QCoreApplication>
#include <QWidget>

class CExposureSeries;
class QLabel;

// The line below the main preview, while the mouse is over the picture: at the left the photos and their camera, at
// the right the place and colour of the pixel.
class PreviewStatusRow : public QWidget
{
    Q_DECLARE_TR_FUNCTIONS(HDRImagePreview)

public:
    PreviewStatusRow();

    void updateStatusBar(QPoint pixel, QSize picture, QRgb rgb); // of the shown picture; nothing without a document
    void clearStatusBar();

private:
    void showPixel(QPoint onPhotos, QRgb rgb);
    void showPhotos(const CExposureSeries& series);
    void showFile(const QString& path, const QString& rest);

    QLabel *m_pStatusFileLabel, *m_pStatusCameraLabel, *m_pStatusPositionCaption, *m_pStatusPositionLabel;
    QLabel *m_pStatusRedLabel, *m_pStatusGreenLabel, *m_pStatusBlueLabel, *m_pStatusColorSwatch;
};
