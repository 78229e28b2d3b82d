/*
 * Offers the textures in the range of a slider as a grid of thumbnails in a modal window. The
 * buttons are made once, and each call of selectForSlider makes the missing textures, chooses a
 * grid, fills the buttons and waits for the user. m_iValue carries the result: it begins as the
 * slider's value, decides which thumbnail gets a frame, and changes when a button is pressed.
 */
#include "postprocessing/dock/texture_selector.h"

#include "core/drawing/fitted_views.h"
#include "core/row_bands.h"
#include "core/texture_table.h"
#include "operators/textures/library.h"
#include "ui/kit/display_pixels.h"

#include <algorithm>
#include <QAbstractSlider>
#include <QApplication>
#include <QButtonGroup>
#include <QGridLayout>
#include <QPainter>
#include <QPushButton>
#include <QScreen>

namespace {

constexpr int mostColumns = 10, mostRows = 5, margin = 5;

// Null for an empty slot
QPixmap thumbnailOf(int slot, int size, bool isFramed)
{
    QImage image(size, size, QImage::Format_ARGB32);
    if (!MP_UI_renderTextureThumbnail(size, size, pixelsOf(image), slot))
        return {};
    if (isFramed) {
        QPainter painter(&image);
        // Two red rings with a dark one inside them. drawRect reaches one pixel beyond the
        // rectangle at the right and bottom, hence size - 2: at size 100 the outer ring covers
        // pixels 0 to 99.
        for (int inset = 0; inset < 3; ++inset) {
            painter.setPen(inset < 2 ? QColor(Qt::red) : QColor(0x2e2e2e));
            painter.drawRect(QRect(QPoint(inset, inset), QPoint(size - 2 - inset, size - 2 - inset)));
        }
    }
    return QPixmap::fromImage(image);
}

} // namespace

CTextureSelector::CTextureSelector(QWidget* parent)
    : QDialog(parent, Qt::Dialog | Qt::MSWindowsFixedSizeDialogHint | Qt::WindowTitleHint |
                          Qt::CustomizeWindowHint | Qt::WindowCloseButtonHint),
      m_pGroup(new QButtonGroup(this))
{
    setWindowTitle(tr("Texture Selector"));
    setWindowModality(Qt::WindowModal);
    auto* const grid = new QGridLayout(this);
    grid->setSizeConstraint(QLayout::SetFixedSize);
    m_pGroup->setExclusive(false);
    for (int i = 0; i < mostColumns * mostRows; ++i) {
        QPushButton* const button = m_Buttons.emplace_back(new QPushButton);
        grid->addWidget(button, i / mostColumns, i % mostColumns);
        m_pGroup->addButton(button);
    }
    // showTextures gives a button its slot as id when it has a thumbnail. The others are disabled,
    // so no press comes from them.
    connect(m_pGroup, &QButtonGroup::idPressed, this, [this](int slot) {
        m_iValue = slot;
        accept();
    });
}

CTextureSelector::Grid CTextureSelector::gridFor(int count, QSize room)
{
    // Sorted by the number of cells, from 3 to 50, so the first grid that is large enough is also
    // the smallest. A new one must keep this order.
    static constexpr std::pair<int, int> grids[]{{3, 1},
                                                 {4, 1},
                                                 {6, 1},
                                                 {4, 2},
                                                 {5, 2},
                                                 {4, 3},
                                                 {5, 3},
                                                 {6, 3},
                                                 {7, 3},
                                                 {6, 4},
                                                 {7, 4},
                                                 {6, 5},
                                                 {8, 4},
                                                 {9, 4},
                                                 {8, 5},
                                                 {9, 5},
                                                 {mostColumns, mostRows}};
    // The search stops before the last grid, and its end is that grid. So the result can be read
    // even when nothing fits: a count of 60 gets 10 by 5.
    const auto [columns, rows] = *std::find_if(std::begin(grids), std::end(grids) - 1,
                                               [=](const auto& grid) { return grid.first * grid.second >= count; });
    // For 7 textures in a room of 960 by 540 the grid is 4 by 2, and the cell is the smaller of
    // 240 and 270 less both margins: 230.
    const int cellSize = std::min(room.width() / columns, room.height() / rows) - 2 * margin;
    return cellSize > 0 ? Grid{columns, rows, cellSize} : Grid{};
}

int CTextureSelector::selectForSlider(const QAbstractSlider* slider)
{
    const int first = slider->minimum();
    m_iValue = slider->value();
    // Slots begin at 0, so a slider that goes below stands for no textures, and the window doesn't
    // open.
    if (first < 0)
        return m_iValue;
    // A slider from 10 to 15 gives 6 textures, and a longer range is cut to the 50 buttons. Adding
    // 1 after the minimum keeps a huge range from overflowing.
    const int count = std::min(slider->maximum() - first, mostColumns * mostRows - 1) + 1;

    // Remembers what wasn't made before, to make it now and free it afterwards. Textures that
    // existed already are not in the list and stay.
    std::vector<int> missing;
    for (int i = 0; i < count; ++i)
        if (first + i < textureSlotCount && !isTextureMade(first + i))
            missing.push_back(first + i);
    QApplication::setOverrideCursor(Qt::WaitCursor);
    forEach(int(missing.size()), [&](int i) { texture(missing[i]); });
    QApplication::restoreOverrideCursor();

    const QRect desktop = (parentWidget() ? parentWidget()->window() : this)->screen()->geometry();
    showTextures(gridFor(count, desktop.size() / 2), first, count);
    // The window must have its final size before it is centred, because rect() is read for that.
    adjustSize();
    setGeometry({desktop.center() - rect().center(), size()});
    exec();

    // The chosen texture is kept, as it is about to be used.
    for (const int slot : missing) // a family may fill hundreds of megabytes
        if (slot != m_iValue)
            freeTexture(slot);
    return m_iValue;
}

void CTextureSelector::showTextures(const Grid& grid, int firstSlot, int count)
{
    for (int i = 0; i < int(m_Buttons.size()); ++i) {
        QPushButton* const button = m_Buttons[i];
        // The buttons sit in a layout of ten columns, but the numbers run along the narrower grid.
        // With 4 by 2, button 10 is the first of the second row and gets number 4, while button 4
        // lies outside and is hidden.
        const int column = i % mostColumns, row = i / mostColumns, number = row * grid.columns + column;
        const bool isInGrid = column < grid.columns && row < grid.rows;
        const QPixmap thumbnail = isInGrid && number < count ? thumbnailOf(firstSlot + number, grid.cellSize,
                                                                           firstSlot + number == m_iValue)
                                                             : QPixmap();
        button->setFixedSize(grid.cellSize + 2 * margin, grid.cellSize + 2 * margin);
        button->setIconSize({grid.cellSize, grid.cellSize});
        button->setIcon(thumbnail);
        // An empty slot inside the grid stays visible but can't be pressed, so the grid keeps its
        // shape.
        button->setEnabled(!thumbnail.isNull());
        button->setVisible(isInGrid);
        button->setAccessibleName(QString::number(number + 1));
        if (thumbnail.isNull())
            continue;
        m_pGroup->setId(button, firstSlot + number);
        if (firstSlot + number == m_iValue)
            button->setFocus(); // so that Return keeps it
    }
}
