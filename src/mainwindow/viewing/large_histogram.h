#pragma once

#include "views/preview/image_preview.h"

#include <optional>
#include <QObject>
#include <QPixmap>

class HDRMainWindow;

// The histogram in the preview, in place of the picture. The picture comes back as soon as the user needs it.
class LargeHistogram : public QObject
{
public:
    explicit LargeHistogram(HDRMainWindow& window);

    void toggle();
    bool isOn() const { return m_Covered.has_value(); }
    void show(const QPixmap& graph); // while it is on

    void pictureChanged();              // the preview shows a new one
    void reset() { m_Covered.reset(); } // the document is gone

protected:
    bool eventFilter(QObject* watched, QEvent* event) override;

private:
    void coverPicture();
    void uncoverPicture();

    struct CoveredPicture
    {
        QPixmap pixmap;
        QRgb border;
        HDRImagePreview::View view; // in which the user had it
    };

    HDRMainWindow& m_Window;
    std::optional<CoveredPicture> m_Covered;
};
