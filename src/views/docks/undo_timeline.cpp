/*
 * Shows the stored undo levels as a row of boxes, each with a thumbnail, a load button and a
 * delete button. An entry's index in m_Entries is its level number in the store, so a removal goes
 * to the store first and to the strip only if that worked. Loading is left to the receiver of
 * loadRequested, while deletion is done here and announced with entryRemoved. For the limits,
 * levelsToDrop estimates how many levels must go; dropOldestEntries uses such a number to scale
 * its progress, but removes level 0 and measures again until the limits hold.
 */
#include "views/docks/undo_timeline.h"

#include "core/progress.h"
#include "core/settings.h"
#include "model/files/undo_folders.h"
#include "model/photo/exposure_pictures.h"
#include "model/progress_phases.h"
#include "ui/kit/icon_button.h"
#include "ui/kit/thumbnail_label.h"
#include "ui/main_window_interface.h"
#include "ui/program_state.h"
#include "ui/windows/dock_base.h"
#include "ui/windows/message_box.h"

#include <algorithm>
#include <QBoxLayout>
#include <QGroupBox>
#include <QGuiApplication>
#include <QImageReader>
#include <QLabel>
#include <QPushButton>
#include <QScreen>
#include <QScrollArea>
#include <QScrollBar>
#include <QTimer>
#include <QToolTip>
#include <QUrl>

bool mayUseUndo()
{
    return !MP_UI_GetCalculating() && !MP_UI_GetAnimationRunning();
}

HDRTimelineDockWidget::HDRTimelineDockWidget(const QString& title, QWidget* parent)
    : QDockWidget(title, parent), m_Title(title), m_pArea(new QScrollArea),
      m_pHint(
          new QLabel(tr("Noch kein Undo-Punkt. „Bearbeiten > Undo-Punkt setzen“ hält den jetzigen Stand fest.")))
{
    setAllowedAreas(Qt::BottomDockWidgetArea);
    setContentsMargins({});
    setMinimumWidth(640);
    setFixedHeight(dockStripHeight);
    auto* const strip = new QWidget;
    m_pRow = new QHBoxLayout(strip);
    m_pRow->setAlignment(Qt::AlignLeft | Qt::AlignTop);
    m_pRow->setContentsMargins(4, 0, 4, 0);
    m_pHint->setMargin(8);
    m_pRow->addWidget(m_pHint);
    m_pArea->setWidget(strip);
    m_pArea->setWidgetResizable(true);
    m_pArea->setFocusPolicy(Qt::NoFocus); // what is in it has the keyboard
    m_pArea->setVerticalScrollBarPolicy(Qt::ScrollBarAlwaysOff);
    m_pArea->horizontalScrollBar()->setContextMenuPolicy(Qt::NoContextMenu);
    setWidget(m_pArea);
}

void HDRTimelineDockWidget::closeEvent(QCloseEvent* event)
{
    emit SigClosed();
    QDockWidget::closeEvent(event);
}

// --- Entries ---

static QString titleOfTime(const QDateTime& time)
{
    return time.isValid()
               ? shownLocale().toString(time.date(), QLocale::ShortFormat) + " - " + time.toString("HH:mm:ss")
               : QString();
}

// The handlers keep the box and not the level, because a removal renumbers the later entries: once
// level 1 is gone, the box of level 3 stands for level 2.
HDRTimelineDockWidget::Entry HDRTimelineDockWidget::buildEntry(const UndoLevel& level)
{
    const QString title = titleOfTime(level.time());
    auto* const box = new QGroupBox(title);
    auto* const row = new QHBoxLayout(box);
    row->setContentsMargins(1, 1, 1, 1);

    constexpr int width = UndoLevel::thumbnailWidth, height = UndoLevel::thumbnailHeight;
    auto* const thumbnail = new HDRExposureLabel;
    thumbnail->setFixedSize(width, height);
    thumbnail->m_bClickLocked = true;
    // Without stored pixels the label keeps its fixed size and gets no picture, so the row stays
    // even.
    if (const std::vector<uint16_t> pixels = level.thumbnail(); !pixels.empty())
        thumbnail->setPixmap(renderRGB48ToPixmap(pixels.data(), width, height, width, height));
    connect(thumbnail, &HDRExposureLabel::entered, this, [this, box] { showPreview(levelOf(box)); });
    row->addWidget(thumbnail);

    auto* const buttons = new QVBoxLayout;
    row->addLayout(buttons);
    const auto addButton = [&](const char* icon, const QString& toolTip, Qt::Alignment place, auto work) {
        QPushButton* const button = iconButton(icon, toolTip, false, 24);
        buttons->addWidget(button, 0, place | Qt::AlignHCenter);
        connect(button, &QPushButton::clicked, this, [this, box, work] {
            // Asked at the time of the click. A box that has been discarded yields count(), and
            // its click then does nothing.
            if (const int clicked = levelOf(box); clicked < count() && mayUseUndo())
                (this->*work)(clicked);
        });
    };
    addButton("TimelineLoad", tr("tooltip Timeline-Punkt einladen"), Qt::AlignTop,
              &HDRTimelineDockWidget::loadRequested);
    addButton("TimelineDelete", tr("tooltip Timeline-Punkt löschen"), Qt::AlignBottom,
              &HDRTimelineDockWidget::deleteClicked);

    return {title, box, thumbnail};
}

void HDRTimelineDockWidget::addUndoPoint(bool updatesTitle)
{
    // Must be read before the entry is added: with three entries, levels 0 to 2 are in the strip
    // and the new one is level 3.
    const Entry entry = buildEntry(UndoLevel::stored(count()));
    m_Entries.push_back(entry);
    m_pHint->hide();
    m_pRow->addWidget(entry.box);
    entry.box->show();
    entry.thumbnail->setFrameWidth(false);
    QTimer::singleShot(0, this, [this] { // to the newest, once the strip has grown
        // The strip must have its new width before the scroll, or the maximum would still be that
        // of the old one. It never gets smaller than the viewport.
        m_pArea->widget()->resize(m_pArea->widget()->sizeHint().expandedTo(m_pArea->viewport()->size()));
        m_pArea->horizontalScrollBar()->triggerAction(QAbstractSlider::SliderToMaximum);
    });
    if (updatesTitle)
        updateTitle();
}

// count() when it is none any more.
int HDRTimelineDockWidget::levelOf(const QGroupBox* box) const
{
    // The projection compares the box of each entry; the end iterator of a failed search gives
    // count().
    return int(std::ranges::find(m_Entries, box, &Entry::box) - m_Entries.begin());
}

// A level of -1 equals no index, so it takes the frame from whichever entry has it. Labels already
// in the wanted state are left alone.
void HDRTimelineDockWidget::highlightEntry(int level)
{
    for (int i = 0; i < count(); ++i)
        if (HDRExposureLabel* const thumbnail = m_Entries[size_t(i)].thumbnail;
            thumbnail->m_bSelected != (i == level))
            thumbnail->setFrameWidth(i == level);
}

QSize HDRTimelineDockWidget::previewSize()
{
    // A fifth of the screen width at 4 to 3: 1920 gives 384 by 288.
    const int width = QGuiApplication::primaryScreen()->size().width() / 5;
    return {width, width * 3 / 4};
}

// Over the middle of the main window, not at the pointer.
void HDRTimelineDockWidget::showPreview(int level)
{
    // levelOf() gives count() for a box that has left the strip.
    if (level >= count())
        return;
    const QString file = UndoLevel::stored(level).previewFile();
    const QSize size = previewSize();
    QString text = "<H3>" + titleOf(level).toHtmlEscaped() + "<br/></H3>";
    // It may have come with a project. Qt would also show a drawing, which can name a file that never ends.
    if (QByteArrayList{"png", "jpeg"}.contains(QImageReader::imageFormat(file)))
        text += "<img src=\"" + QUrl::fromLocalFile(file).toString(QUrl::FullyEncoded).toHtmlEscaped() +
                QStringLiteral("\" width=\"%1\">").arg(size.width());
    const QPoint middle = (parentWidget() ? parentWidget()->window() : this)->geometry().center();
    // Half the assumed size of the tip, picture plus room for the text, is taken off to centre it:
    // 384 by 288 moves the corner by (202, 159).
    QToolTip::showText(middle - QPoint(size.width() + 20, size.height() + 30) / 2, text,
                       m_Entries[size_t(level)].thumbnail);
}

void HDRTimelineDockWidget::updateTitle()
{
    const auto gigabytes = [](double size) { return shownLocale().toString(size, 'f', 2) + ' ' + tr("GB") + ' '; };
    QString title = m_Title;
    if (count() > 0) {
        title += QStringLiteral(" - %1 ").arg(count()) + (count() == 1 ? tr("Undo-Eintrag") : tr("Undo-Einträge"));
        const double size = undoStoreSize(count()), free = undoFreeSpace();
        title += size > 0 ? " - " + gigabytes(size) : " ";
        // A negative value means unknown and is left out, as is a store size of 0. With both known
        // the addition reads like " - 3 Undo-Einträge - 1.25 GB (80.00 GB verfügbar)".
        if (free >= 0)
            title += '(' + gigabytes(free) + tr("verfügbar") + ')';
    }
    setWindowTitle(title);
}

// --- Taking them away ---

// Later: the click of its own button may still be under way.
void HDRTimelineDockWidget::discard(const Entry& entry)
{
    // Hidden and out of the layout at once, since deleteLater() acts only when control is back in
    // the event loop.
    entry.box->hide();
    m_pRow->removeWidget(entry.box);
    entry.box->deleteLater();
}

void HDRTimelineDockWidget::clear()
{
    // Neither the store is touched nor entryRemoved emitted, unlike in removeEntry().
    for (const Entry& entry : m_Entries)
        discard(entry);
    m_Entries.clear();
    m_pHint->show();
    updateTitle();
}

void HDRTimelineDockWidget::deleteClicked(int level)
{
    if (passesSafetyQuestion(this, tr("Löschen eines Undo-Punktes"),
                             tr("Soll dieser Undo-Punkt wirklich gelöscht werden?")))
        removeEntry(level);
}

bool HDRTimelineDockWidget::removeEntry(int level)
{
    if (level < 0 || level >= count())
        return false;
    // The store comes first: if it refuses, the strip is unchanged and entry i is still level i.
    if (!removeUndoLevel(level, count())) {
        showWarning(this, tr("Löschen eines Undo-Punktes"),
                    tr("Der Undo-Punkt konnte nicht gelöscht werden:") + "\n" + UndoLevel::stored(level).folder);
        return false;
    }
    // Before the erase, which destroys the entry that discard() reads.
    discard(m_Entries[size_t(level)]);
    m_Entries.erase(m_Entries.begin() + level);
    m_pHint->setVisible(m_Entries.empty());
    updateTitle();
    // Comes last, so that receivers find the strip already renumbered. The number is the one the
    // level had before.
    emit entryRemoved(level);
    return true;
}

// --- Limits ---

static bool exceedsLimits(int levels, double sizeGB, double freeGB, int maxCount, double minFreeGB)
{
    // The last level is never given up. An unknown free space or a size of 0 also suspends the
    // limit on the count.
    return levels > 1 && sizeGB > 0 && freeGB >= 0 && (levels > maxCount || freeGB < minFreeGB);
}

int levelsToDrop(int levels, double sizeGB, double freeGB, int maxCount, double minFreeGB)
{
    if (!exceedsLimits(levels, sizeGB, freeGB, maxCount, minFreeGB))
        return -1;
    // The check above has ruled out a size of 0 and fewer than two levels, so neither division can
    // fail and the clamp below has a valid range.
    const double forSpace = (minFreeGB - freeGB) / (sizeGB / levels); // in levels of the mean size
    // Ten levels of 20 GB in all, 5 GB free and 10 wanted: 5 / 2 = 2.5, cut to 2. With maxCount 9
    // the count asks for 1, and the larger number, 2, wins. A shortage below one mean level counts
    // as 0.
    return std::max(levels - maxCount, int(std::clamp(forSpace, 0.0, levels - 1.0)));
}

int HDRTimelineDockWidget::entriesToDrop(int maxCount, double minFreeGB) const
{
    return levelsToDrop(count(), undoStoreSize(count()), undoFreeSpace(), maxCount, minFreeGB);
}

void HDRTimelineDockWidget::dropOldestEntries(int maxCount, double minFreeGB, int expected)
{
    if (expected < 1)
        return;
    int dropped = 0;
    // Sizes are measured anew in each round, because levels differ in size and the estimate is cut
    // to a whole number. A failed removal ends the loop, which would otherwise try level 0
    // forever. The cap is for more removals than expected: a third of two would give 1.5.
    while (exceedsLimits(count(), undoStoreSize(count()), undoFreeSpace(), maxCount, minFreeGB) && removeEntry(0))
        progressValue(PhaseDropUndo, std::min(float(++dropped) / float(expected), 1.0f));
    // Completes the phase even if the loop stopped early.
    progressValue(PhaseDropUndo, 1);
}
