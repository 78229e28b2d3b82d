#include "model/files/subtitle.h"

#include "core/drawing/text_shadow.h"

#include <algorithm>
#include <cmath>
#include <QFontMetricsF>
#include <QImage>
#include <QPainter>

namespace {

// Fonts come in whole pixels only. The text is set in one size and scaled, which keeps its proportions in any.
class Layout
{
public:
    Layout(const SCropData& subtitle, const QRect& picture)
        : m_Text(subtitle.text), m_Font(subtitle.fontFamily), m_Picture(picture),
          m_iAlignment(Qt::AlignHCenter | (subtitle.subtitleAtBottom ? Qt::AlignBottom : Qt::AlignTop))
    {
        constexpr double linesOfPicture[] = {40, 30, 20};
        if (picture.isEmpty() || subtitle.size < SCropData::Small || subtitle.size > SCropData::Large) {
            m_Text.clear();
            return;
        }
        m_fPoints = std::min(picture.width(), picture.height()) / linesOfPicture[subtitle.size];
        const int margin = std::max(picture.height() / 20, 1);
        m_Area = picture.adjusted(0, margin, 0, -margin);
        m_Font.setPixelSize(setSize);
        m_Font.setHintingPreference(QFont::PreferNoHinting);
        m_Font.setStyleStrategy(QFont::NoSubpixelAntialias);
    }

    bool isEmpty() const { return m_Text.isEmpty() || m_Area.isEmpty(); }

    void paint(QPainter& painter) const
    {
        painter.save();
        painter.setClipRect(m_Picture, Qt::IntersectClip);
        painter.setTransform(toDevice(), true);
        painter.setFont(m_Font);
        painter.setPen(Qt::white);
        painter.drawText(setArea(), m_iAlignment | Qt::TextDontClip, m_Text);
        painter.restore();
    }

    // The line of text, and so many points more on each side.
    QRect around(const QMarginsF& points) const
    {
        const QRectF line = QFontMetricsF(m_Font).boundingRect(setArea(), m_iAlignment, m_Text);
        return toDevice().mapRect(line).toAlignedRect().marginsAdded((points * m_fPoints).toMargins()) & m_Picture;
    }

private:
    static constexpr int setSize = 100;
    static constexpr double pixelsOfPoint = 96.0 / 72; // whatever the screen says

    QTransform toDevice() const
    {
        const double scale = m_fPoints * pixelsOfPoint / setSize;
        return QTransform::fromScale(scale, scale);
    }
    QRectF setArea() const { return toDevice().inverted().mapRect(QRectF(m_Area)); }

    QString m_Text;
    QFont m_Font;
    const QRect m_Picture;
    const int m_iAlignment;
    QRect m_Area;
    double m_fPoints = 0;
};

// Lays a grey over a part of the picture. opacity(x, y) is 0..255 and counts from the part's corner.
template <typename Opacity>
void blendGrey(const PictureView& picture, const QRect& part, int grey, const Opacity& opacity)
{
    for (int y = 0; y < part.height(); ++y) {
        uint16_t* value = picture.pixels + (ptrdiff_t(part.top() + y) * picture.width + part.left()) * 3;
        for (int x = 0; x < part.width(); ++x)
            for (int c = 0, share = opacity(x, y); c < 3; ++c, ++value)
                *value = uint16_t(*value + (grey - *value) * share / 255);
    }
}

} // namespace

void paintSubtitle(QPainter& painter, const SCropData& subtitle, const QRect& picture)
{
    if (const Layout layout(subtitle, picture); !layout.isEmpty())
        layout.paint(painter);
}

QRect subtitleBox(const SCropData& subtitle, const QRect& picture)
{
    const Layout layout(subtitle, picture);
    return layout.isEmpty() || !subtitle.background ? QRect() : layout.around({0.35, 0.2, 0.25, 0.15});
}

// A painter has 8 bits. It paints only a mask, so that all other pixels keep their 16.
bool imprintSubtitle(const PictureView& picture, const SCropData& subtitle)
{
    const QRect whole(0, 0, picture.width, picture.height);
    const Layout layout(subtitle, whole);
    if (layout.isEmpty())
        return true;
    constexpr int shadowRoom = 10; // the shadow's reach, and that of the window in which it is measured
    const QRect area = layout
                           .around({0.5, 0.5, 0.5, 0.5}) // accents and tails stand out of the line
                           .adjusted(-shadowRoom, -shadowRoom, shadowRoom, shadowRoom) &
                       whole;
    QImage coverage(area.size(), QImage::Format_RGB32);
    const PixelBuffer maskPixels = newPixels(size_t(area.width()) * area.height() * 3);
    if (coverage.isNull() || !maskPixels)
        return false;
    coverage.fill(Qt::black);
    {
        QPainter painter(&coverage);
        painter.translate(-area.topLeft());
        layout.paint(painter);
    }
    const auto covered = [&](int x, int y) {
        return qGreen(reinterpret_cast<const QRgb*>(coverage.constScanLine(y))[x]);
    };
    blendGrey({maskPixels.get(), area.width(), area.height()}, coverage.rect(), 65535, covered);

    blendGrey(picture, subtitleBox(subtitle, whole), subtitleBoxColour.red() * 257,
              [](int, int) { return subtitleBoxColour.alpha(); });
    const int left = area.left(), right = left + area.width(), top = area.top(), bottom = top + area.height();
    MP_UI_paintTextShadow(picture.pixels, maskPixels.get(), picture.width, area.width(), area.height(), left, right,
                          top, bottom, left, right, top, bottom);
    blendGrey(picture, area, 65535, covered);
    return true;
}
