/*
 * Draws the variants as tiles into m_Frame, again and again by a timer, and turns mouse and keys
 * into movements of a VariantGrid. Pictures, count and names have to be there before the window is
 * shown, because showEvent builds the grid from them and starts the timer. Input changes the
 * grid's target; calcView then lets the grid glide, finds the hovered tile and paints the frame,
 * which eventFilter copies to the view. Closing frees pictures, grid and frame, but the selection
 * stays readable.
 */
#include "ui/windows/variant_browser.h"

#include "core/log.h"
#include "core/stopwatch.h"
#include "ui/kit/cursor_set.h"
#include "ui/kit/tool_tip.h"
#include "ui/shortcut_config.h"
#include "ui/theme.h"

#include <algorithm>
#include <QMouseEvent>
#include <QPainter>
#include <QPushButton>
#include <QScreen>
#include <QShortcut>
#include <QVBoxLayout>

constexpr int mostVariants = 512;

// Twice as wide as high, and as large as the screen has room for.
static QSize viewSize(const QScreen& screen)
{
    // On a screen of 3440 x 1440 with 1400 rows available, 85 and 80 percent are too high; 75
    // percent gives 2580 x 1290, and 1290 + 100 is below 1400. If nothing fits, the last size
    // tried, 10 percent, is used.
    constexpr int titleAndButton = 100;
    QSize size;
    for (int percent = 85; percent > 5; percent -= 5) {
        const int width = screen.size().width() * percent / 100;
        size = {width, width / 2};
        if (size.height() + titleAndButton < screen.availableSize().height())
            break;
    }
    return size;
}

HDRAlgorithmBrowser::HDRAlgorithmBrowser(QWidget* parent) : HDRInfoDialog(parent), m_pView(new QWidget)
{
    setObjectName("HDRalgorithmbrowser");
    setWindowTitle(tr("Varianten-Browser"));
    QVBoxLayout* const rows = addColumn();

    m_pView->setObjectName("variantView");
    m_pView->setFixedSize(viewSize(*screen()));
    m_pView->setCursor(toolCursor(ToolCursor::OpenHand));
    // Without tracking, moves would arrive only while a button is held, and no tile could be
    // hovered.
    m_pView->setMouseTracking(true);
    m_pView->installEventFilter(this);
    rows->addWidget(m_pView);

    auto* const exit = new QPushButton(tr("Browser schließen"));
    exit->setFixedSize(106, 34);
    exit->setToolTip(::toolTip(tr("tooltip VariantenBrowser schließen")));
    connect(exit, &QPushButton::clicked, this, &QWidget::close);
    rows->addWidget(exit, 0, Qt::AlignRight | Qt::AlignBottom);

    createShortcuts();
    m_FrameTimer.callOnTimeout(this, &HDRAlgorithmBrowser::calcView);
}

void HDRAlgorithmBrowser::createShortcuts()
{
    const auto add = [this](const char* name, auto&& slot) {
        auto* const shortcut = new QShortcut(programShortcut("HDRAlgorithmBrowser", name), this);
        connect(shortcut, &QShortcut::activated, this, slot);
    };
    // A move by one cell is 1 / columns of the grid's width. The grid itself goes the opposite
    // way: to look further left, it is pushed to the right.
    const auto moveByCells = [this](double x, double y) {
        m_Grid.moveBy({x / m_Grid.columns(), y / m_Grid.rows()});
    };
    // One step is half the way from 1 to the largest zoom: if that is 5, a direction of 1 leads
    // from 1 to 3 and then to 5.
    addZoomKeys(this, "HDRAlgorithmBrowser",
                [this](int direction) { m_Grid.zoomBy(float(direction) * (m_Grid.maxZoom() - 1) / 2); });
    add("moveLeft", [=] { moveByCells(1, 0); });
    add("moveRight", [=] { moveByCells(-1, 0); });
    add("moveUp", [=] { moveByCells(0, 1); });
    add("moveDown", [=] { moveByCells(0, -1); });
    add("toStart", [this] { m_Grid.target = {}; });
    add("toCenter", [this] { m_Grid.target.centre = {0.5, 0.5}; });
    add("select", [this] { selectHovered(); });
}

// --- One run ---

void HDRAlgorithmBrowser::setVariant(const uchar* rgb, unsigned index, int width, int height)
{
    // The QImage only wraps the caller's buffer, and fromImage copies it. The row length must be
    // given, as QImage would otherwise expect rows padded to four bytes. A null picture or an
    // index beyond the limit is ignored.
    if (rgb && index < mostVariants)
        m_Pictures[int(index)] = QPixmap::fromImage(QImage(rgb, width, height, 3 * width, QImage::Format_RGB888));
}

void HDRAlgorithmBrowser::showEvent(QShowEvent* event)
{
    // A spontaneous event comes from the window system, as when a minimised window returns. It
    // must not start a new run and lose zoom and place.
    if (!event->spontaneous()) {
        std::vector<QSize> sizes;
        for (int i = 0; i < std::min(m_iCount, mostVariants); ++i)
            sizes.push_back(m_Pictures[i].size());
        m_Grid = VariantGrid(m_pView->size(), sizes);
        m_Frame = QImage(m_pView->size(), QImage::Format_RGB32);
        m_iSelection = NothingChosen;
        m_iHovered = -1;
        // This draws frames at once, so grid and frame must be ready before it.
        chooseFrameTime();
    }
    HDRInfoDialog::showEvent(event);
}

// A slow machine draws fewer frames, and the motion is as quick.
void HDRAlgorithmBrowser::chooseFrameTime()
{
    constexpr int trials = 5;
    // This first frame isn't timed, so that work done only once doesn't count.
    calcView();
    const double start = MP_getTime();
    for (int i = 0; i < trials; ++i)
        calcView();
    // The mean gets half as much again in reserve: 12 ms a frame become 18, which leads to a frame
    // time of 33.33.
    const double needed = MP_getElapsedSince(start) / trials * 1.5;
    m_fFrameTime = needed < 16 ? 16.66f : needed < 32 ? 33.33f : needed < 49 ? 50 : needed < 65 ? 66.66f : 100;
    logLine("Synctime %g to %g", needed, m_fFrameTime);
    m_FrameTimer.start(int(m_fFrameTime));
}

void HDRAlgorithmBrowser::selectHovered()
{
    // With no tile under the mouse this is -1, the same as NothingChosen, and the window stays
    // open.
    m_iSelection = m_iHovered;
    if (m_iSelection >= 0)
        close();
}

void HDRAlgorithmBrowser::closeWithoutSelection()
{
    m_iSelection = ClosedByProgram;
    reject();
}

void HDRAlgorithmBrowser::done(int result)
{
    // The timer stops first, so no further frame is due once pictures and grid are gone. The
    // pictures must be set again before the next run; count and names remain.
    m_FrameTimer.stop();
    m_Pictures.clear();
    m_Grid = {};
    m_Frame = {};
    HDRInfoDialog::done(result);
}

bool HDRAlgorithmBrowser::eventFilter(QObject* view, QEvent* event)
{
    if (view != m_pView)
        return HDRInfoDialog::eventFilter(view, event);
    switch (event->type()) {
    case QEvent::Paint:
        // Answering true keeps the widget's own painting from following.
        QPainter(m_pView).drawImage(0, 0, m_Frame);
        return true;
    case QEvent::MouseButtonPress:
    case QEvent::MouseMove: {
        const auto* const mouse = static_cast<QMouseEvent*>(event);
        // The grid's centre is a share at zoom 1, so the way is divided by the zoom. In a view
        // 1000 wide at zoom 2, a drag of 100 pixels shifts the centre by 0.05, which shows as 100
        // pixels again.
        const QPointF way = QPointF(mouse->pos() - m_Mouse) / m_Grid.now.zoom;
        if (event->type() == QEvent::MouseMove && mouse->buttons())
            m_Grid.moveBy({way.x() / m_pView->width(), way.y() / m_pView->height()});
        m_Mouse = mouse->pos();
        return true;
    }
    case QEvent::MouseButtonDblClick:
        selectHovered();
        return true;
    case QEvent::Wheel:
        // A usual wheel notch is 120: at 16.66 ms a frame it changes the zoom by about 0.2. While
        // the left button drags, the wheel is swallowed.
        if (const auto* const wheel = static_cast<QWheelEvent*>(event); !(wheel->buttons() & Qt::LeftButton))
            m_Grid.zoomBy(
                m_fFrameTime * float(wheel->angleDelta().y()) * 0.0001f,
                {wheel->position().x() / m_pView->width() - 0.5, wheel->position().y() / m_pView->height() - 0.5});
        return true;
    default:
        return false;
    }
}

// --- Drawing ---

void HDRAlgorithmBrowser::calcView()
{
    m_Grid.advance(m_fFrameTime);
    if (m_Frame.isNull())
        return; // no memory
    // Found anew in each frame, since tiles also glide and grow under a resting mouse.
    m_iHovered = m_Grid.tileAt(m_Mouse);
    m_Frame.fill(styleColour("STYLE_BACKGROUND+1"));
    const QColor border = styleColour("STYLE_BORDERCOLOR");
    QPainter painter(&m_Frame);
    painter.setRenderHint(QPainter::TextAntialiasing, false);
    painter.setRenderHint(QPainter::SmoothPixmapTransform); // or the pictures look rougher than what they promise
    QRect tile;                                             // an empty cell is as large as the tile before it
    for (int cell = 0; cell < m_Grid.columns() * m_Grid.rows(); ++cell) {
        if (!m_Grid.hasPicture(cell)) {
            const QRect empty = m_Grid.cellRect(cell, tile.size());
            painter.fillRect(empty, QColor::fromRgbF(0, 0, 0, 0.1f));
            painter.setPen(border);
            painter.drawRect(empty);
        } else if (tile = m_Grid.tile(cell); tile.intersects(m_Frame.rect())) {
            painter.drawPixmap(tile, m_Pictures[cell].forWidth(tile.width()));
            if (cell == m_iHovered) {
                painter.setPen(QColor(255, 255, 255, 128));
                painter.drawRect(tile);
            }
            drawName(painter, cell, tile);
        }
    }
    // This only queues the paint event, so the painter has let go of the frame before eventFilter
    // reads it.
    m_pView->update();
}

// Near the tile's top, on a ground of its own: the picture may be as bright as the letters.
void HDRAlgorithmBrowser::drawName(QPainter& painter, int cell, const QRect& tile) const
{
    // In a frame 1632 wide, a tile of 560 gives 6.8 + 8, so 14 points. Hovering enlarges the
    // letters only on tiles wider than 840 pixels, where the limit of 12 takes hold.
    const double ownSize = std::min(cell == m_iHovered ? 14.0 : 12.0, tile.width() / 70.0);
    painter.setFont(QFont("Arial", std::max(1, int(m_Frame.width() / 240.0 + ownSize))));
    QRect box(0, 0, m_Frame.width() * 8 / 10, m_Frame.height() / 10);
    box.moveCenter({tile.center().x(), tile.top() + tile.height() / 20});
    const QString name = m_Names.value(cell);
    const QRect letters = painter.boundingRect(box, Qt::AlignCenter, name);
    painter.fillRect(letters.adjusted(-8, -2, 8, 2), QColor(16, 16, 16, 160));
    painter.setPen(Qt::white);
    painter.drawText(box, Qt::AlignCenter, name);
}
