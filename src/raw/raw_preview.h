#pragma once

#include "model/photo/exposure.h"

#include <QElapsedTimer>
#include <QPixmap>

class QPainter;
class QWidget;

// What a label of the RAW window has to do with its calculation: which photo it wants to see developed, and whether
// it still waits for that.
class RawPreview
{
public:
    explicit RawPreview(QWidget& label) : m_Label(label) {}
    virtual ~RawPreview() = default;

    static constexpr int spinnerStep = 100; // milliseconds from dot to dot

    const CExposure* photo() const { return m_pPhoto; }
    bool isPending() const { return m_bRequested || m_bRunning; }

protected:
    void setPhoto(const CExposure* photo) { m_pPhoto = photo; }

    virtual QSize developedSize() const = 0; // the photo's preview is scaled to it
    // The label may keep the pixels. Without any, the development has failed.
    virtual void showDeveloped(PixelBuffer pixels, QSize size) = 0;

    // A ring of dots, once the label has waited for half a second; true if it was drawn.
    bool paintSpinner(QPainter& painter, int radius, int dotRadius) const;
    void paintProgress(QPainter& painter, int radius) const; // a black ring that turns white like a clock
    bool isRunning() const { return m_bRunning; }
    static QPixmap toPixmap(const PictureView& picture);

private:
    friend class RawPreviewCalculation;

    QWidget& m_Label;
    const CExposure* m_pPhoto = nullptr;
    bool m_bRequested = false; // since its last job began
    bool m_bRunning = false;
    QElapsedTimer m_Waiting;
};
