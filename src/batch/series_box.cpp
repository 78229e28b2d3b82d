#include "batch/series_box.h"

#include "model/photo/exposure_pictures.h"
#include "ui/kit/context_menu.h"
#include "ui/kit/thumbnail_label.h"
#include "ui/kit/tool_tip.h"
#include "ui/theme.h"

#include <QContextMenuEvent>
#include <QHBoxLayout>
#include <QPainter>

// A picture in a frame that lights up under the mouse. There may be thousands, so it has no style sheet.
class PhotoLabel : public HDRExposureLabel
{
public:
    PhotoLabel(QWidget* parent, QSize size) : HDRExposureLabel(parent)
    {
        setFixedSize(size);
        setAttribute(Qt::WA_Hover);
        m_bFrameEnabled = false;
    }

    void showSmall(const QPixmap& picture)
    {
        const qreal ratio = devicePixelRatioF();
        QPixmap small = picture.isNull() ? picture
                                         : picture.scaled((size() - QSize(2, 2)) * ratio, Qt::KeepAspectRatio,
                                                          Qt::SmoothTransformation);
        small.setDevicePixelRatio(ratio);
        setPixmap(small);
    }

protected:
    void paintEvent(QPaintEvent*) override
    {
        QPainter painter(this);
        painter.setPen(styleColour(!isEnabled()   ? "STYLE_BORDERCOLOR+3"
                                   : underMouse() ? "STYLE_MAINCOLOR+1"
                                                  : "STYLE_BORDERCOLOR"));
        painter.setBrush(styleColour("STYLE_BACKGROUND"));
        painter.drawRect(rect().adjusted(0, 0, -1, -1));
        painter.setOpacity(isEnabled() ? 1 : 0.4);
        const QSize free = size() - pixmap().deviceIndependentSize().toSize();
        painter.drawPixmap(free.width() / 2, free.height() / 2, pixmap());
    }
};

namespace {

constexpr QSize cellSize(19, 15);
constexpr int columns = 35, leastCells = 250; // so that most boxes are equally high

QPoint placeOfCell(int i)
{
    return {i % columns * cellSize.width(), i / columns * cellSize.height()};
}

// The places of the photos; labels cover those that are taken.
class Cells : public QWidget
{
protected:
    void paintEvent(QPaintEvent*) override
    {
        QPainter painter(this);
        painter.setOpacity(0.3);
        const QColor colour = styleColour("STYLE_BORDERCOLOR");
        for (int i = 0; i < leastCells; ++i)
            painter.fillRect(QRect(placeOfCell(i), cellSize).adjusted(1, 1, -1, -1), colour);
    }
};

QPixmap pictureOf(const CExposure& photo)
{
    const auto [pixels, width, height] = photo.preview();
    return renderRGB48ToPixmap(pixels, width, height, width, height);
}

} // namespace

HDRBatchExposureWidget::HDRBatchExposureWidget(Grouping& grouping, BatchSeries& series, bool isBrowser)
    : m_Grouping(grouping), m_Series(series), m_pCells(new Cells)
{
    setCheckable(!isBrowser);
    setToolTip(::toolTip(isBrowser ? tr("gefundene Belichtungsreihe lumetra Browser")
                                   : tr("gefundene Belichtungsreihe lumetra")));
    connect(this, &QGroupBox::toggled, this, [this](bool checked) { m_Series.isChecked = checked; });

    m_pPreview = newLabel(this, {84, 68}, [this] {
        return m_Preview.isNull() ? pictureOf(*m_Series.m_Exposures.back()) : m_Preview;
    });
    m_pPreview->setObjectName("preview");
    connect(m_pPreview, &HDRExposureLabel::doubleClicked, this, [this] {
        if (m_bFinished)
            emit openSeriesAsProject(m_Series.files());
    });

    auto* const row = new QHBoxLayout(this);
    row->setContentsMargins(4, 2, 4, 4);
    row->addWidget(m_pCells);
    row->addSpacing(11);
    row->addWidget(m_pPreview);
    updateThumbnails();
}

void HDRBatchExposureWidget::retire()
{
    m_bFinished = false;
    disconnect();
    for (QMenu* const menu : findChildren<QMenu*>())
        menu->close();
    hide();
    deleteLater(); // its own menu may have asked for this
}

// --- Pictures ---

PhotoLabel* HDRBatchExposureWidget::newLabel(QWidget* parent, QSize size,
                                             const std::function<QPixmap()>& largePicture)
{
    auto* const label = new PhotoLabel(parent, size);
    connect(label, &HDRExposureLabel::entered, this, [=, this] {
        if (m_bFinished && !label->isHidden())
            emit pictureEntered(label, largePicture());
    });
    connect(label, &HDRExposureLabel::left, this, &HDRBatchExposureWidget::pictureLeft);
    return label;
}

void HDRBatchExposureWidget::updateThumbnails()
{
    auto former = std::exchange(m_Thumbnails, {});
    int count = 0;
    for (const auto& each : m_Series.m_Exposures) {
        const CExposure* const photo = each.get();
        if (auto known = former.extract(photo))
            m_Thumbnails.insert(std::move(known));
        else {
            PhotoLabel* const label = newLabel(m_pCells, cellSize, [photo] { return pictureOf(*photo); });
            label->setAccessibleName(photo->getFileName());
            label->showSmall(pictureOf(*photo));
            label->show();
            m_Thumbnails[photo] = label;
        }
        m_Thumbnails[photo]->move(placeOfCell(count++));
    }
    for (const auto& [photo, label] : former)
        delete label;

    const int bottom = placeOfCell(std::max(count, leastCells) - 1).y() + cellSize.height();
    m_pCells->setFixedSize(columns * cellSize.width(), bottom);
    setTitle(m_Series.title().replace('&', "&&"));
    showPreview({});
}

void HDRBatchExposureWidget::markCutPhoto()
{
    for (const auto& [photo, label] : m_Thumbnails)
        label->setEnabled(photo != m_Grouping.cutPhoto());
}

void HDRBatchExposureWidget::showPreview(const QPixmap& preview)
{
    m_Preview = preview;
    m_pPreview->showSmall(preview.isNull() ? pictureOf(*m_Series.m_Exposures.back()) : preview);
}

// --- The menu ---

const CExposure* HDRBatchExposureWidget::photoAt(QPoint place) const
{
    const QPoint inCells = m_pCells->mapFrom(this, place);
    for (const auto& [photo, label] : m_Thumbnails)
        if (label->geometry().contains(inCells))
            return photo;
    return nullptr;
}

void HDRBatchExposureWidget::contextMenuEvent(QContextMenuEvent* event)
{
    emit pictureLeft();
    setChecked(true);
    auto* const menu = new ContextMenu(this);
    const auto add = [&](const char* icon, const QString& text, bool isEnabled, const auto& act) {
        QAction* const action = menu->add(icon, text, act);
        action->setObjectName(icon);
        action->setEnabled(isEnabled);
    };

    if (m_bFinished) {
        add("BatchSeriesLoad", tr("Als Projekt öffnen"), true,
            [this] { emit openSeriesAsProject(m_Series.files()); });
        menu->addSeparator();
    }
    if (isCheckable())
        add("BatchSeriesDeactivate", tr("Belichtungsreihe deaktivieren"), true, [this] { setChecked(false); });
    if (m_bFinished) {
        const CExposure* const photo = photoAt(event->pos());
        if (isCheckable())
            add("BatchSeriesDelete", tr("Belichtungsreihe entfernen"), true,
                [this] { m_Grouping.removeSeries(m_Series); });
        menu->addSeparator();
        add("BatchSeriesNew", tr("Bild in neue Reihe verschieben"), photo && m_Series.m_Exposures.size() > 1,
            [=, this] { m_Grouping.moveToNewSeries(*photo); });
        menu->addSeparator();
        add("BatchImageCut", tr("Bild ausschneiden"), photo, [=, this] { m_Grouping.cut(*photo); });
        add("BatchImagePaste", tr("Bild einfügen"), m_Grouping.canPaste(m_Series),
            [this] { m_Grouping.paste(m_Series); });
        add("BatchImageDelete", tr("Bild entfernen"), photo, [=, this] { m_Grouping.removePhoto(*photo); });
    }
    if (menu->isEmpty())
        delete menu;
    else
        menu->popup(event->globalPos());
}
