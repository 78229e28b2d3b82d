/*
 * Paints a frame of the history in layers: floor, covers, band with marker, and the text for the
 * cover under the mouse. The caller owns the entries and the moving position; what is kept from
 * frame to frame is a store of thumbnails and the state of the fading title. draw has to test the
 * mouse against the covers while it paints them, because their places follow from the fractional
 * position. The band is public, so that the caller can turn a press on it back into a position.
 */
#include "views/players/cover_flow.h"

#include "ui/kit/eliding.h"
#include "ui/program_state.h"

#include <algorithm>
#include <cmath>
#include <QPainter>

static constexpr QColor textColour(255, 255, 255, 240);
static constexpr int margin = 16, bandHeight = 24;
static constexpr int coversAside = 5; // of the one in the middle

QRect CoverFlow::band() const
{
    return {m_Size.width() / 10, m_Size.height() - bandHeight, m_Size.width() * 8 / 10, bandHeight};
}

QImage CoverFlow::thumbnailOf(const HistoryEntry& entry)
{
    constexpr size_t mostThumbnails = 500;
    const auto known = std::ranges::find(m_Thumbnails, entry.path, &std::pair<QString, QImage>::first);
    if (known != m_Thumbnails.end())
        return known->second;

    // A missing picture becomes a grey one of 4:3, which also spares drawCover a division by a
    // height of 0. It is stored like the others, so the file is not tried again in each frame.
    QImage thumbnail(entry.thumbnailPath());
    if (thumbnail.isNull()) {
        thumbnail = QImage(256, 192, QImage::Format_RGB32);
        thumbnail.fill(Qt::darkGray);
    }
    if (m_Thumbnails.size() < mostThumbnails)
        m_Thumbnails.emplace_back(entry.path, thumbnail);
    else
        m_Thumbnails[m_iOldest++ % mostThumbnails] = {entry.path, thumbnail};
    return thumbnail;
}

// The answer points into `entries` and is valid only as long as that vector stays unchanged.
const HistoryEntry* CoverFlow::draw(QImage& frame, const std::vector<HistoryEntry>& entries, float position,
                                    std::optional<QPoint> mouse, float elapsed)
{
    QPainter painter(&frame);
    painter.setRenderHint(QPainter::SmoothPixmapTransform);
    painter.setPen(textColour);
    drawFloor(painter);
    if (entries.empty()) {
        painter.setFont(QFont("Arial", 24));
        painter.drawText(frame.rect(), Qt::AlignCenter, tr("keine Einträge gefunden"));
        return nullptr;
    }

    const int count = int(entries.size());
    std::optional<int> hovered;
    // Covers are painted from left to right, and a later one overlaps an earlier one. The last hit
    // therefore wins, which is the cover on top.
    for (int i = std::max(int(position) - coversAside, 0); i <= std::min(int(position) + coversAside, count - 1);
         ++i)
        if (const QRectF cover = drawCover(painter, entries[size_t(i)], float(i) - position);
            mouse && cover.contains(*mouse))
            hovered = i;

    // drawCover leaves the faint opacity of the mirror image behind.
    painter.setOpacity(1);
    painter.setFont(QFont("Arial", m_Size.width() / 240 + 12));
    // A single entry would otherwise divide by 0.
    drawBand(painter, position / float(std::max(count - 1, 1)));
    painter.drawText(QRect(0, 0, m_Size.width() - margin, band().top()), Qt::AlignRight | Qt::AlignBottom,
                     tr("Eintrag") +
                         QStringLiteral(" %1 / %2").arg(hovered.value_or(qRound(position)) + 1).arg(count));
    if (!hovered) {
        // Forgotten, so that the title fades in again even when the mouse returns to the same
        // cover.
        m_sHoveredText.clear();
        return nullptr;
    }
    drawDetails(painter, entries[size_t(*hovered)], elapsed);
    return &entries[size_t(*hovered)];
}

void CoverFlow::drawFloor(QPainter& painter) const
{
    const int horizon = m_Size.height() / 2;
    for (int y = 0; y < m_Size.height(); ++y) {
        // With a height of 400 the grey is 23 down to row 200, 75 in row 300 and 126 in the last
        // one.
        const int grey = 23 + 104 * std::max(y - horizon, 0) / horizon;
        painter.fillRect(0, y, m_Size.width(), 1, QColor(grey, grey, grey));
    }
}

// `slot` counts from the middle; six of them fill the width. Nearness falls from 1 in the middle to 0 at the sides,
// and with it a cover gets smaller and fainter, and moves up to the horizon.
QRectF CoverFlow::drawCover(QPainter& painter, const HistoryEntry& entry, float slot)
{
    const double width = m_Size.width(), height = m_Size.height();
    // Nearness comes to 1 - (slot / 3)², so 1.5 slots give 0.75, and from three slots on nothing
    // is drawn. The empty rectangle returned then contains no mouse.
    const double distance = slot * width / 6, nearness = 1 - distance * distance / (width * width / 4);
    if (nearness <= 0)
        return {};
    const QImage thumbnail = thumbnailOf(entry);
    const double aspect = double(thumbnail.width()) / thumbnail.height();
    // Evens out the areas of different shapes: 4:3 gives 1, 16:9 about 0.93 and an upright 3:4
    // about 1.15.
    const double evenArea = std::clamp(std::pow(4.0 / 3 / aspect, 0.25), 0.5, 1.5);
    // On a view 1200 wide, a thumbnail of 256 x 192 in the middle is scaled by 1.036 to about 265
    // x 199.
    const QSizeF size =
        QSizeF(thumbnail.size()) * std::clamp(evenArea * 2.59 * nearness * width / 3000, 0.001, 999.0);
    // Near the middle the covers stand further apart than their slots. With a width of 1200, slot
    // 1 has a distance of 200 and a nearness of 0.89, which puts its centre about 289 from the
    // middle.
    const double left = width / 2 + distance * (1 + nearness / 2) - size.width() / 2;
    const double base = height / 2 + nearness * height * 0.15;

    const QRectF cover({left, base - size.height()}, size);
    painter.setOpacity(0.75 - (1 - nearness) * 0.7);
    painter.drawImage(cover, thumbnail);
    painter.setOpacity(0.09 - (1 - nearness) * 0.085); // its image in the floor
    painter.drawImage(QRectF(left, base + nearness * 40, size.width(), size.height() / 2), thumbnail.mirrored());
    return cover;
}

void CoverFlow::drawBand(QPainter& painter, float share) const
{
    const QRect track = band();
    const int y = track.center().y();
    painter.fillRect(track.left(), y, track.width(), 1, textColour);
    // The marker is five pixels wide and centred on the share. Using the width less 1 puts a share
    // of 1 on the last pixel of the track, and HDRHistoryView::mousePressed reverses the same
    // formula.
    painter.fillRect(track.left() + int(share * float(track.width() - 1)) - 2, y - 5, 5, 11, textColour);
}

void CoverFlow::drawDetails(QPainter& painter, const HistoryEntry& entry, float elapsed)
{
    const QRect page(margin, margin, m_Size.width() - 2 * margin, band().top() - margin);
    // Multiplied as double, so that large sizes do not overflow an int. An unknown size shows as
    // 0.
    const double megapixels = entry.width > 0 && entry.height > 0 ? double(entry.width) * entry.height / 1e6 : 0;
    const QStringList lines = {
        tr("Megapixel") + " - " + shownLocale().toString(megapixels, 'f', 2) + "   " + tr("Auflösung") +
            shownColon() + QStringLiteral("%1 x %2").arg(entry.width).arg(entry.height),
        tr("Kameradaten") + shownColon() + (entry.cameraData.isEmpty() ? "unknown" : entry.cameraData),
        tr("Hinzugefügt") + shownColon() + entry.dateTime};
    painter.drawText(page, Qt::AlignLeft | Qt::AlignBottom, lines.join('\n'));

    QString photos = entry.images.value(0);
    if (entry.imageCount > 1)
        photos += QStringLiteral(" (+%1)").arg(entry.imageCount - 1);
    // At a width of 1200, names over 85 characters are shortened with a limit of 80.
    if (photos.size() > m_Size.width() / 14)
        photos = middleElide(photos, " ... ", 2 * std::max(3, m_Size.width() / 28 - 2));
    // A new title starts invisible and is opaque after 200 ms, however long the frames take.
    m_fFade = photos == m_sHoveredText ? std::min(m_fFade + 0.005f * elapsed, 1.0f) : 0;
    m_sHoveredText = photos;
    painter.setOpacity(m_fFade);
    painter.drawText(page, Qt::AlignHCenter | Qt::AlignTop, photos);
}
