#pragma once

// The two pictures of the sequence player.

#include "ui/kit/rendered_label.h"
#include "views/players/sequence_settings.h"

#include <optional>

class CExposureSeries;

// One frame of the film, and on demand the name of its photo.
class CSequenceImageLabel : public GUI::CRenderedLabel
{
    Q_OBJECT

public:
    CSequenceImageLabel(QSize size, QWidget* parent);

    void updateImage(const CExposureSeries& series, const SSequenceSettings& settings); // unless it looks the same
    void forget();
    QString shownFileName() const { return m_bShowFileName ? m_sFileName : QString(); }

public slots:
    void OnShowFileName(bool bState);

protected:
    void enterEvent(QEnterEvent*) override { OnShowFileName(true); }
    void leaveEvent(QEvent*) override { OnShowFileName(false); }
    void paintEvent(QPaintEvent* event) override;

private:
    struct Frame
    {
        SSequencePosition position;
        float tint;
        bool operator==(const Frame&) const = default;
    };
    std::optional<Frame> m_Shown;
    QString m_sFileName;
    bool m_bShowFileName = false;
};

// The whole film as a strip, with a marker that the user drags.
class CSequenceTimelineLabel : public GUI::CRenderedLabel
{
    Q_OBJECT

public:
    CSequenceTimelineLabel(QSize size, QWidget* parent);

    void updateStrip(const CExposureSeries& series, bool blend);
    void setMarker(float position);
    bool isDragged() const { return m_bDragging; }

signals:
    void SigShowFileName(bool bState);
    void SigSequencePosRel(float fPosRel);

protected:
    void mousePressEvent(QMouseEvent* event) override;
    void mouseMoveEvent(QMouseEvent* event) override;
    void mouseReleaseEvent(QMouseEvent*) override { m_bDragging = false; }
    void hideEvent(QHideEvent*) override { m_bDragging = false; }
    void enterEvent(QEnterEvent*) override { emit SigShowFileName(true); }
    void leaveEvent(QEvent*) override { emit SigShowFileName(false); }
    void paintEvent(QPaintEvent* event) override;

private:
    float m_fMarker = 0;
    bool m_bDragging = false;
};
