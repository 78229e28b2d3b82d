#pragma once

#include "model/files/history_entries.h"

#include <optional>
#include <QCoreApplication>
#include <QImage>

class QPainter;

// One frame of the history: thumbnails in a row that recedes to both sides, over a floor that mirrors them.
class CoverFlow
{
    Q_DECLARE_TR_FUNCTIONS(HDRHistoryView)

public:
    explicit CoverFlow(QSize size) : m_Size(size) {}

    // `position`: the index of the entry in the middle. Answers the entry under the mouse, or null.
    const HistoryEntry* draw(QImage& frame, const std::vector<HistoryEntry>& entries, float position,
                             std::optional<QPoint> mouse, float elapsed);
    QRect band() const; // in which a press chooses a position

private:
    QImage thumbnailOf(const HistoryEntry& entry);
    void drawFloor(QPainter& painter) const;
    QRectF drawCover(QPainter& painter, const HistoryEntry& entry, float slot);
    void drawBand(QPainter& painter, float share) const;
    void drawDetails(QPainter& painter, const HistoryEntry& entry, float elapsed);

    const QSize m_Size;
    std::vector<std::pair<QString, QImage>> m_Thumbnails; // by their paths; when it is full, the oldest makes room
    size_t m_iOldest = 0;
    QString m_sHoveredText;
    float m_fFade = 0;
};
