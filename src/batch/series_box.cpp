/*
 * Shows one series as a box and turns clicks in it into requests. Its menu doesn't touch the
 * photos itself but calls the Grouping, whose signals come back through SeriesList as
 * updateThumbnails, markCutPhoto or retire. The labels are found by the address of their photo, so
 * the map has to be rebuilt whenever the series gains or loses one. Until setFinished(true), the
 * box opens no project, shows no enlarged pictures and offers no corrections.
 */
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
        // Lets Qt repaint the label when the mouse enters or leaves; paintEvent asks underMouse()
        // for the colour of the frame.
        setAttribute(Qt::WA_Hover);
        m_bFrameEnabled = false;
    }

    void showSmall(const QPixmap& picture)
    {
        const qreal ratio = devicePixelRatioF();
        // Scaled to device pixels, less one pixel of frame on each side, so that it stays sharp on
        // dense screens. A label of 152 x 120 at a ratio of 2 gets at most 300 x 236 pixels.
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
        // In logical pixels, as the pixmap may hold more device pixels than the label is wide.
        const QSize free = size() - pixmap().deviceIndependentSize().toSize();
        painter.drawPixmap(free.width() / 2, free.height() / 2, pixmap());
    }
};

namespace {

constexpr QSize fieldSize(608, 120); // of the photos, so that most boxes are equally high

// The photos are as large as the field allows. Beyond 256 of them, further rows follow below it.
struct Grid
{
    explicit Grid(int count)
    {
        constexpr int largest = 152, smallest = 19;
        // Tries ever narrower cells until columns times rows hold all photos. For 5 photos, width
        // 152 gives 4 columns and one row, which is too few; the search ends at width 121 with 5
        // columns and cells 95 high. At width 19 there are 32 columns and 8 rows, hence the 256.
        for (int width = largest; columns * (fieldSize.height() / cell.height()) < count && width >= smallest;
             --width) {
            cell = {width, width * 15 / 19};
            columns = fieldSize.width() / width;
        }
    }
    QPoint placeOf(int i) const { return {i % columns * cell.width(), i / columns * cell.height()}; }

    // The height of 1 keeps the first check of the loop from dividing by zero, and the 0 columns
    // below make it run for any count above 0. With no photos there would be no columns for
    // placeOf to divide by, so a series must have at least one.
    QSize cell{1, 1};
    int columns = 0;
};

QPixmap pictureOf(const CExposure& photo)
{
    const auto [pixels, width, height] = photo.preview();
    return renderRGB48ToPixmap(pixels, width, height, width, height);
}

} // namespace

HDRBatchExposureWidget::HDRBatchExposureWidget(Grouping& grouping, BatchSeries& series, bool isBrowser)
    : m_Grouping(grouping), m_Series(series), m_pField(new QWidget)
{
    setCheckable(!isBrowser);
    setFocusPolicy(Qt::StrongFocus); // its menu opens a series, also in the browser
    setToolTip(::toolTip(isBrowser ? tr("gefundene Belichtungsreihe lumetra Browser")
                                   : tr("gefundene Belichtungsreihe lumetra")));
    connect(this, &QGroupBox::toggled, this, [this](bool checked) { m_Series.isChecked = checked; });

    m_pPreview = newLabel(this, {140, 110}, [this] {
        return m_Preview.isNull() ? pictureOf(*m_Series.m_Exposures.back()) : m_Preview;
    });
    m_pPreview->setObjectName("preview");
    connect(m_pPreview, &HDRExposureLabel::doubleClicked, this, [this] {
        if (m_bFinished)
            emit openSeriesAsProject(m_Series.files());
    });

    auto* const row = new QHBoxLayout(this);
    row->setContentsMargins(4, 2, 4, 4);
    row->addWidget(m_pField);
    row->addSpacing(11);
    row->addWidget(m_pPreview);
    // Comes last, because it ends in showPreview, which needs m_pPreview.
    updateThumbnails();
}

// The series is about to end, but the box lives on until the event loop deletes it. In between
// nothing may follow m_Series: the flag stops the labels' enlarged pictures and the double click,
// disconnect() cuts the box's own signals, and open menus are closed because their actions refer
// to the series.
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
    // The large picture is rendered only when the mouse enters, so thousands of labels need not
    // keep one each. The function may hold a bare pointer to a photo, so the label must not
    // outlive its use for that photo.
    connect(label, &HDRExposureLabel::entered, this, [=, this] {
        if (m_bFinished && !label->isHidden())
            emit pictureEntered(label, largePicture());
    });
    connect(label, &HDRExposureLabel::left, this, &HDRBatchExposureWidget::pictureLeft);
    return label;
}

void HDRBatchExposureWidget::updateThumbnails()
{
    // Labels of photos that have stayed move from the old map to the new one, so only new photos,
    // or a new cell size, cost any rendering.
    auto former = std::exchange(m_Thumbnails, {});
    const Grid grid(int(m_Series.m_Exposures.size()));
    int place = 0;
    for (const auto& each : m_Series.m_Exposures) {
        const CExposure* const photo = each.get();
        PhotoLabel*& label = m_Thumbnails[photo];
        if (const auto known = former.extract(photo))
            label = known.mapped();
        else {
            label = newLabel(m_pField, {0, 0}, [photo] { return pictureOf(*photo); });
            label->setAccessibleName(photo->getFileName());
            label->show();
        }
        // A new label is 0 x 0 and so gets its picture here too. The size has to be set first,
        // since showSmall scales to it.
        if (label->size() != grid.cell) {
            label->setFixedSize(grid.cell);
            label->showSmall(pictureOf(*photo));
        }
        label->move(grid.placeOf(place++));
    }
    // Their photos have left the series and may no longer exist; the pointers serve as keys only
    // and must not be followed here.
    for (const auto& [photo, label] : former)
        delete label;

    // The lower edge of the last row. With 300 photos the last one is in the tenth row, at 135, so
    // the field grows from 120 to 150.
    const int bottom = grid.placeOf(place - 1).y() + grid.cell.height();
    m_pField->setFixedSize(fieldSize.expandedTo({0, bottom}));
    // A group box takes a single & as the mark of a shortcut key and wouldn't show it.
    setTitle(m_Series.title().replace('&', "&&"));
    // The former preview was made from other photos, so the last photo stands in until a new one
    // is calculated.
    showPreview({});
}

void HDRBatchExposureWidget::markCutPhoto()
{
    // Disabling is what makes paintEvent draw the label pale. The loop also enables the others
    // again, so a null cutPhoto() clears the mark.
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
    // The labels are placed relative to the field, not to the box.
    const QPoint inField = m_pField->mapFrom(this, place);
    for (const auto& [photo, label] : m_Thumbnails)
        if (label->geometry().contains(inField))
            return photo;
    return nullptr;
}

void HDRBatchExposureWidget::contextMenuEvent(QContextMenuEvent* event)
{
    emit pictureLeft();
    // Opening the menu selects the series, so the entry that deactivates it has something to do.
    // In the browser the box isn't checkable and this changes nothing.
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
        const bool isByMouse = event->reason() == QContextMenuEvent::Mouse; // else it comes to the middle
        // Without a photo under the mouse this is null, and the entries that need one are
        // disabled; their actions follow the pointer unchecked.
        const CExposure* const photo = isByMouse ? photoAt(event->pos()) : nullptr;
        if (isCheckable())
            add("BatchSeriesDelete", tr("Belichtungsreihe entfernen"), true,
                [this] { m_Grouping.removeSeries(m_Series); });
        menu->addSeparator();
        // A photo that is alone already has a series to itself.
        add("BatchSeriesNew", tr("Bild in neue Reihe verschieben"), photo && m_Series.m_Exposures.size() > 1,
            [=, this] { m_Grouping.moveToNewSeries(*photo); });
        menu->addSeparator();
        add("BatchImageCut", tr("Bild ausschneiden"), photo, [=, this] { m_Grouping.cut(*photo); });
        add("BatchImagePaste", tr("Bild einfügen"), m_Grouping.canPaste(m_Series),
            [this] { m_Grouping.paste(m_Series); });
        add("BatchImageDelete", tr("Bild entfernen"), photo, [=, this] { m_Grouping.removePhoto(*photo); });
    }
    // Happens in the browser while photos are still coming: none of the conditions above has added
    // an entry.
    if (menu->isEmpty())
        delete menu;
    else
        menu->popup(event->globalPos());
}
