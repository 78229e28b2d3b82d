/*
 * Lets the user leaf through the history and choose an entry. Opening the dialog reads the
 * history, which is filtered by kind and age into two lists, each with its own place. Buttons,
 * mouse and automatic play only set the target of the current list; a timer lets the shown place
 * glide after it, and CoverFlow draws that place into the view. Drawing also tells which entry
 * lies under the mouse, and a double click takes that one as the choice.
 */
#include "views/players/history_view.h"

#include "ui/kit/dialog_buttons.h"
#include "ui/kit/icon_button.h"
#include "ui/kit/tool_tip.h"
#include "ui/main_window_interface.h"
#include "ui/windows/message_box.h"
#include "views/players/gesture_label.h"

#include <numbers>
#include <QBoxLayout>
#include <QComboBox>
#include <QDate>
#include <QPushButton>
#include <QScreen>

constexpr int frameTime = 30; // milliseconds

// --- Building ---

static QSize viewSizeOn(QSize screen)
{
    // The view is twice as wide as high and fits both ways: 1920 x 1080 and 2560 x 1080 both give
    // 1440 x 720.
    const int width = std::min(screen.width() * 3 / 4, screen.height() * 4 / 3);
    return {width, width / 2};
}

HDRHistoryView::HDRHistoryView(QWidget* parent)
    : HDRInfoDialog(parent), m_pView(new GestureLabel(viewSizeOn(screen()->size()), this)),
      m_CoverFlow(m_pView->size())
{
    setWindowTitle(tr("History"));
    auto* const column = new QVBoxLayout;
    column->addLayout(buildTopRow());
    column->addWidget(m_pView, 0, Qt::AlignHCenter);
    column->addLayout(buildPagingRow());
    m_pMainLayout->addLayout(column);
    // Needs the toggles that buildTopRow has made.
    showList(Images);

    connect(m_pView, &GestureLabel::mousePressed, this, &HDRHistoryView::mousePressed);
    connect(m_pView, &GestureLabel::cursorStep, this, &HDRHistoryView::cursorDrag);
    connect(m_pView, &GestureLabel::doubleClick, this, &HDRHistoryView::doubleClick);
    connect(&m_Timer, &QTimer::timeout, this, &HDRHistoryView::calcView);
}

QLayout* HDRHistoryView::buildTopRow()
{
    auto* const row = new QHBoxLayout;
    for (const Kind kind : {Images, Projects}) {
        QPushButton* const toggle = m_Lists[kind].toggle =
            dialogButton({}, kind == Images ? tr("tooltip History Bilder") : tr("tooltip History Projekte"));
        toggle->setCheckable(true);
        toggle->setFixedWidth(120);
        // A click on the toggle that is already down would release it; showList presses it again.
        // setChecked emits no clicked signal, so this does not call itself.
        connect(toggle, &QPushButton::clicked, this, [this, kind] { showList(kind); });
        row->addWidget(toggle);
    }

    m_pDaysBack = new QComboBox;
    m_pDaysBack->addItem(tr("Heute"), 0);
    for (const int days : {7, 30, 90, 365})
        m_pDaysBack->addItem(tr("Letzte %1 Tage").arg(days), days);
    // Chosen before the signal is connected, so that building the row does not filter the lists
    // yet.
    m_pDaysBack->setCurrentIndex(m_pDaysBack->count() - 1);
    m_pDaysBack->setToolTip(::toolTip(tr("tooltip History Zeitraum")));
    connect(m_pDaysBack, &QComboBox::currentIndexChanged, this, &HDRHistoryView::daysBackIndexChanged);
    m_pAutoPlay = iconButton("SequencePlay", tr("tooltip History abspielen"), true);
    QPushButton* const clear = iconButton("HistoryClear", tr("tooltip History löschen"));
    connect(clear, &QPushButton::clicked, this, &HDRHistoryView::clearClicked);

    row->addWidget(m_pDaysBack);
    row->addStretch();
    row->addWidget(m_pAutoPlay);
    row->addWidget(clear);
    return row;
}

QLayout* HDRHistoryView::buildPagingRow()
{
    auto* const row = new QHBoxLayout;
    const auto add = [&](const char* icon, const QString& tip, void (HDRHistoryView::*move)()) {
        QPushButton* const button = iconButton(icon, tip);
        connect(button, &QPushButton::clicked, this, [this, move] {
            // Playing sets the target anew in every frame and would undo the move at once.
            m_pAutoPlay->setChecked(false);
            (this->*move)();
        });
        row->addWidget(button);
    };
    QPushButton* const close = dialogButton(tr("Schließen"), tr("tooltip History verlassen"));
    connect(close, &QPushButton::clicked, this, &QDialog::reject);

    row->addSpacing(close->width()); // the others stand in the middle
    row->addStretch();
    add("HistoryFirst", tr("Zum ersten Eintrag"), &HDRHistoryView::toStart);
    add("HistoryPageBack", tr("Eine Seite zurück"), &HDRHistoryView::previousPage);
    add("HistoryBack", tr("Einen Eintrag zurück"), &HDRHistoryView::toPrev);
    add("HistoryNext", tr("Einen Eintrag weiter"), &HDRHistoryView::toNext);
    add("HistoryPageNext", tr("Eine Seite weiter"), &HDRHistoryView::nextPage);
    add("HistoryLast", tr("Zum letzten Eintrag"), &HDRHistoryView::toEnd);
    row->addStretch();
    row->addWidget(close);
    return row;
}

// --- Coming and going ---

void HDRHistoryView::showEvent(QShowEvent* event)
{
    m_History = readHistory();
    // A choice from an earlier showing must not remain when this one is cancelled.
    m_sChosen.clear();
    daysBackIndexChanged();
    // Draws the first frame before the dialog appears. With no time passed, nothing glides yet.
    advance(0);
    // Has to run before the first timeout, as calcView restarts it to get the time of a frame.
    m_SinceFrame.start();
    m_Timer.start(frameTime);
    HDRInfoDialog::showEvent(event);
}

// Accepting, rejecting and closing the window all come through here, so the timer does not go on
// drawing for a hidden dialog.
void HDRHistoryView::done(int r)
{
    m_Timer.stop();
    HDRInfoDialog::done(r);
}

// --- The lists ---

void HDRHistoryView::daysBackIndexChanged()
{
    const QVariant days = m_pDaysBack->currentData();
    // Days are compared as Julian day numbers. Today stands for 0 and admits only entries of the
    // current date, while 7 reaches back to the same weekday of last week.
    const qint64 firstDay = days.isValid() ? QDate::currentDate().toJulianDay() - days.toInt() : 0;
    // Both lists are filled, not just the visible one, because both toggles show their number of
    // entries.
    for (const Kind kind : {Images, Projects}) {
        List& list = m_Lists[kind];
        list.entries.clear();
        std::ranges::copy_if(m_History, std::back_inserter(list.entries), [&](const HistoryEntry& entry) {
            return entry.isProject() == (kind == Projects) && entry.day >= firstDay;
        });
        // A negative place means the list has not been placed before. If highest() is 9, the
        // target becomes 9 and the shown place 8.75.
        if (list.shown < 0) { // at first the newest one glides in
            list.target = list.highest();
            list.shown = list.target - 0.25f;
        }
        // A shorter period can leave fewer entries than before, and the old places could lie
        // behind the end.
        list.target = list.clamped(list.target);
        list.shown = list.clamped(list.shown);
        list.toggle->setText((kind == Images ? tr("Bilder") : tr("Projekte")) +
                             QStringLiteral(" (%1)").arg(list.entries.size()));
    }
}

void HDRHistoryView::showList(Kind kind)
{
    m_Kind = kind;
    for (const Kind each : {Images, Projects})
        m_Lists[each].toggle->setChecked(each == kind);
}

void HDRHistoryView::clearClicked()
{
    // Without a main window to ask for the setting, the question is put.
    const bool asks = !g_pMainWindow || g_pMainWindow->asksSafetyQuestions();
    if (asks &&
        !isConfirmed(this, tr("History löschen?"), tr("Wollen Sie alle History Einträge endgültig löschen?")))
        return;
    if (!clearHistory())
        showWarning(this, windowTitle(), tr("Nicht alle Einträge konnten gelöscht werden."));
    // Closes even when some entries could not be deleted; the next showing reads what is left.
    reject();
}

// --- The picture ---

void HDRHistoryView::calcView()
{
    advance(float(m_SinceFrame.restart()));
}

// Moves the shown place by the time that has passed and paints it. Steps are measured in frames of
// 30 ms, so a late timer makes a larger step and the speed stays about the same.
void HDRHistoryView::advance(float milliseconds)
{
    List& list = this->list();
    constexpr float playedInFrame = 0.007f, glideInFrame = 0.1f; // shares of the way
    const float step = milliseconds / frameTime;
    if (m_pAutoPlay->isChecked()) { // from end to end and back
        // The cosine starts at the newest entry with phase 0, reaches the first at 0.5 and is back
        // at 1, slowing down at both ends.
        list.target = (std::cos(m_fAutoPlayPhase * 2 * std::numbers::pi_v<float>) + 1) / 2 * list.highest();
        m_fAutoPlayPhase =
            std::fmod(m_fAutoPlayPhase + step * playedInFrame / std::max(list.highest(), 1.0f), 1.0f);
    }
    // Each frame covers a tenth of the remaining way. After a pause of 600 ms the share would be 2
    // and overshoot the target, hence the limit of 1.
    list.shown = list.clamped(list.shown + (list.target - list.shown) * std::min(step * glideInFrame, 1.0f));

    m_pView->renderPixmap(m_pView->size(), [&](uint32_t* pixels) {
        // The image wraps the pixels of the label without copying them, so what is painted on it
        // lands there directly.
        QImage frame(reinterpret_cast<uchar*>(pixels), m_pView->width(), m_pView->height(), QImage::Format_RGB32);
        const HistoryEntry* const hovered =
            m_CoverFlow.draw(frame, list.entries, list.shown, m_pView->mouse(), milliseconds);
        // The path is copied, because the pointer leads into entries that the next filtering
        // clears.
        m_sHovered = hovered ? hovered->path : QString();
        return true;
    });
}

// --- The mouse ---

void HDRHistoryView::mousePressed(qint32 iPosX, qint32 iPosY)
{
    const QRect band = m_CoverFlow.band();
    if (iPosY < band.top() || iPosY > band.bottom())
        return;
    m_pAutoPlay->setChecked(false);
    // The left end of the band means the first entry and its last pixel the newest, just as
    // drawBand places the marker.
    moveTo(float(iPosX - band.left()) / float(band.width() - 1) * list().highest());
}

// The thumbnails follow the mouse; in the band, the marker does.
void HDRHistoryView::cursorDrag(qint32 iDeltaX, qint32)
{
    constexpr float pixelsAnEntry = 280;
    m_pAutoPlay->setChecked(false);
    // Moving the mouse 70 pixels to the left advances by a quarter of an entry.
    moveTo(list().target + float(iDeltaX) / pixelsAnEntry);
    // Comes last, so that within the band the place under the mouse replaces the target just set.
    if (const std::optional<QPoint> mouse = m_pView->mouse())
        mousePressed(mouse->x(), mouse->y());
}

void HDRHistoryView::doubleClick()
{
    // The entry is the one found by the latest frame. A double click beside the covers leaves the
    // choice empty and the dialog open.
    m_sChosen = m_sHovered;
    if (m_sChosen.isEmpty())
        return;
    m_pAutoPlay->setChecked(false);
    accept();
}
