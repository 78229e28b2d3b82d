/*
 * Puts a comparison of two pictures and a scale of brightness limits into a dock, with buttons for
 * the dividing line and the marks. The slots only store a state and call OnUpdate(), which reaches
 * refresh() through m_Refresh. There the scale gives the marks, the pictures are fetched through
 * m_Pictures, and the compare label draws them. updateIfVisible() skips m_Refresh and draws at
 * once. Both labels report the user's changes with SigUpdate and so take the same way.
 */
#include "views/docks/compare_dock.h"

#include "core/drawing/compare_view.h"
#include "ui/kit/icon_button.h"
#include "ui/kit/tool_tip.h"
#include "ui/theme.h"
#include "ui/windows/dock_base.h"
#include "views/docks/dock_sight.h"

#include <QBoxLayout>
#include <QButtonGroup>
#include <QPushButton>

static constexpr int buttonSize = 26;
// The index is the button's id, which OnOrientationChanged() casts to a SplitLine::Direction, so
// the order must follow that enum. An icon with "Flipped" added to its name is needed for each.
static constexpr const char* orientationIcons[] = {"CompareVertikal", "CompareHorizontal", "CompareDiagonal1",
                                                   "CompareDiagonal2"};

CCompareDockWidget::CCompareDockWidget(std::function<ComparedPictures()> pictures, QWidget* parent)
    : QDockWidget(tr("Compare Window"), parent), m_Pictures(std::move(pictures)),
      m_pCompare(new CCompareLabel(this)), m_pScale(new CLuminanceLabel(this)),
      m_pOrientations(new QButtonGroup(this))
{
    setAllowedAreas(Qt::LeftDockWidgetArea | Qt::RightDockWidgetArea);
    setContentsMargins(0, 0, 0, 0);
    auto* const content = new QWidget;
    auto* const rows = new QVBoxLayout(content);
    rows->addLayout(buildOrientationRow());
    rows->addWidget(m_pCompare, 1);
    rows->addLayout(buildLuminanceRow());
    setWidget(content);

    connect(m_pCompare, &CCompareLabel::SigUpdate, this, &CCompareDockWidget::OnUpdate);
    connect(m_pScale, &CLuminanceLabel::SigUpdate, this, &CCompareDockWidget::OnUpdate);
    // The limits of the size depend on whether the dock floats, so they are set again at each
    // change.
    connect(this, &QDockWidget::topLevelChanged, this, [this] { applyDefaultSize(false); });
    // refresh() does nothing while the dock is out of sight, so the changes of that time are
    // caught up here.
    connect(this, &QDockWidget::visibilityChanged, this, [this] {
        applyDefaultSize(false);
        OnUpdate();
    });
    // The label skips a look that it has already drawn, and a theme is not part of that look.
    // Hence it is told first.
    connect(&Theme::instance(), &Theme::changed, this, [this] {
        m_pCompare->markPicturesChanged(); // its margins
        OnUpdate();
    });
    applyDefaultSize(false);
    // Comes last, since it works on the buttons that the two rows have created.
    reset();
}

QLayout* CCompareDockWidget::buildOrientationRow()
{
    const QString tips[] = {tr("tooltip Compare Window Vertikal"), tr("tooltip Compare Window Horizontal"),
                            tr("tooltip Compare Window Diagonal1"), tr("tooltip Compare Window Diagonal2")};
    auto* const row = new QHBoxLayout;
    row->addStretch();
    for (int id = 0; id < 4; ++id) {
        QPushButton* const button = iconButton(orientationIcons[id], tips[id], true, buttonSize);
        m_pOrientations->addButton(button, id);
        row->addWidget(button);
    }
    row->addSpacing(10);
    m_pFlipButton = iconButton("CompareBufferFlip", tr("tooltip Compare Window Buffer Flip"), true, buttonSize);
    row->addWidget(m_pFlipButton);
    row->addStretch();
    // A click reaches the slot, setChecked() does not. The flip button below uses toggled, which
    // reports both.
    connect(m_pOrientations, &QButtonGroup::idClicked, this, &CCompareDockWidget::OnOrientationChanged);
    connect(m_pFlipButton, &QPushButton::toggled, this, &CCompareDockWidget::OnFlipSide);
    return row;
}

// The first button switches the marks on and off. The second cannot be checked; each click steps
// to the next mode, and its icon tells which one is on.
QLayout* CCompareDockWidget::buildLuminanceRow()
{
    m_pLuminanceButton =
        iconButton("CompareLuminanceSelectOnOff", tr("tooltip Compare Window Luminance Toggle"), true, buttonSize);
    m_pModeButton =
        iconButton("CompareLuminanceSelect1", tr("tooltip Compare Window Luminance Mode"), false, buttonSize);
    m_pScale->setToolTip(::toolTip(tr("tooltip Compare Window Luminance Thresholds")));
    auto* const row = new QHBoxLayout;
    row->addWidget(m_pLuminanceButton, 0, Qt::AlignRight);
    row->addWidget(m_pModeButton, 0, Qt::AlignRight);
    row->addWidget(m_pScale, 1, Qt::AlignBottom);
    connect(m_pLuminanceButton, &QPushButton::toggled, this, &CCompareDockWidget::OnLuminanceEnable);
    connect(m_pModeButton, &QPushButton::clicked, this, &CCompareDockWidget::OnLuminanceMode);
    return row;
}

// Unchecking the flip and luminance buttons clears m_bFlip and m_bLuminance through their slots.
// Grey and the mode have no checkable button here and are set directly. The direction is restored
// by the label's own reset, as checking the orientation button only changes its look.
void CCompareDockWidget::reset()
{
    m_pCompare->reset();
    m_pScale->reset();
    m_bGrey = false;
    m_iLuminanceMode = 0;
    m_pOrientations->button(SplitLine::Vertical)->setChecked(true);
    m_pFlipButton->setChecked(false);
    m_pLuminanceButton->setChecked(false);
    // If the buttons were already unchecked, no slot has run, so icons and drawing are brought up
    // to date here.
    updateIcons();
    OnUpdate();
}

// In the column the least and the greatest size are equal, which fixes the dock to a square.
// Floating, it can grow from there without limit, and only then does adjust have an effect.
void CCompareDockWidget::applyDefaultSize(bool adjust)
{
    constexpr int side = dockColumnWidth;
    const int most = isFloating() ? QWIDGETSIZE_MAX : side;
    setMinimumSize(side, side);
    setMaximumSize(most, most);
    if (adjust && isFloating())
        adjustSize();
}

void CCompareDockWidget::updateIcons()
{
    // The names are put together from the state: "CompareDiagonal1" turns into
    // "CompareDiagonal1Flipped", and mode 0 shows "CompareLuminanceSelect1".
    for (int id = 0; id < 4; ++id)
        m_pOrientations->button(id)->setIcon(themeIcon(orientationIcons[id] + QString(m_bFlip ? "Flipped" : "")));
    m_pModeButton->setIcon(themeIcon("CompareLuminanceSelect" + QString::number(m_iLuminanceMode + 1)));
}

// --- Drawing ---

bool CCompareDockWidget::updateIfVisible()
{
    // Marked even when the dock is out of sight and refresh() returns early, so that the next
    // drawing does not mistake the new pictures for the old.
    m_pCompare->markPicturesChanged();
    refresh();
    return isInSight(*this);
}

// Inside a calculation the pictures may be gone for a moment.
void CCompareDockWidget::OnUpdate()
{
    m_Refresh.request();
}

void CCompareDockWidget::refresh()
{
    if (!isInSight(*this))
        return;
    // The scale comes first because the label needs its marks. The mode from 0 to 2 is added to
    // MarksAroundLimits, so the three kinds of marks must follow each other in their enum.
    const LuminanceMarks marks =
        m_pScale->showScale(m_bLuminance ? MarksAroundLimits + m_iLuminanceMode : MarksNone);
    m_pCompare->showPictures(m_Pictures(), m_bFlip, m_bGrey, marks);

    // Read after showPictures(), which determines the area. A picture too small for a line has
    // none, and then the buttons for the line are disabled.
    const bool hasLine = m_pCompare->splitLine().area.isValid();
    for (QAbstractButton* const button : m_pOrientations->buttons())
        button->setEnabled(hasLine);
    m_pFlipButton->setEnabled(hasLine);
    m_pModeButton->setEnabled(m_bLuminance);
    m_pScale->setEnabled(m_bLuminance);
    // Needed even if nothing was rendered: the line is painted over the pixmap and changes its
    // colour under the pointer.
    m_pCompare->update();
    m_pScale->update();
}

// --- What the user does ---

void CCompareDockWidget::OnOrientationChanged(int iOrientationId)
{
    // An id without a button leaves the direction as it is. Otherwise the line also goes back to
    // the middle, even when its direction stays the same.
    if (m_pOrientations->button(iOrientationId))
        m_pCompare->setDirection(SplitLine::Direction(iOrientationId));
    OnUpdate();
}

void CCompareDockWidget::OnFlipSide(bool bChecked)
{
    m_bFlip = bChecked;
    updateIcons();
    OnUpdate();
}

// No button of this dock leads here; the state comes from outside and lasts until reset().
void CCompareDockWidget::OnGreyEnable(bool bChecked)
{
    m_bGrey = bChecked;
    OnUpdate();
}

void CCompareDockWidget::OnLuminanceEnable(bool bChecked)
{
    m_bLuminance = bChecked;
    OnUpdate();
}

void CCompareDockWidget::OnLuminanceMode()
{
    // Goes 0, 1, 2 and back to 0. refresh() and updateIcons() rely on this range.
    m_iLuminanceMode = (m_iLuminanceMode + 1) % 3;
    updateIcons();
    OnUpdate();
}

void CCompareDockWidget::closeEvent(QCloseEvent* event)
{
    // Sent before the base class handles the event, so receivers run while the dock is still open.
    emit SigClosed();
    QDockWidget::closeEvent(event);
}

void CCompareDockWidget::resizeEvent(QResizeEvent* event)
{
    QDockWidget::resizeEvent(event);
    OnUpdate();
}
