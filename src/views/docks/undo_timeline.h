#pragma once

// The undo levels as a strip of thumbnails, the oldest at the left. Entry i is level i: whoever takes a level away
// does it here, so that strip and folders stay in step.

#include <QDockWidget>
#include <vector>

class HDRExposureLabel;
class QGroupBox;
class QHBoxLayout;
class QLabel;
class QScrollArea;
struct UndoLevel;

class HDRTimelineDockWidget : public QDockWidget
{
    Q_OBJECT

public:
    HDRTimelineDockWidget(const QString& title, QWidget* parent);

    int count() const { return int(m_Entries.size()); }
    QString titleOf(int level) const { return m_Entries[size_t(level)].title; }
    static QSize previewSize(); // of the picture that hovering shows

    void addUndoPoint(bool updatesTitle = true); // the next level, which is in the store already
    void clear();                                // the strip alone
    bool removeEntry(int level);                 // also from the disk. False: it stays, and the user knows
    void highlightEntry(int level);              // and no other; -1: none
    void updateTitle();

    // How many of the oldest levels have to go, for their number or for the gigabytes that are to stay free. One
    // always stays. 0 or less: none.
    int entriesToDrop(int maxCount, double minFreeGB) const;
    void dropOldestEntries(int maxCount, double minFreeGB, int expected); // until both limits hold

signals:
    void loadRequested(int level);
    void entryRemoved(int level);
    void SigClosed();

protected:
    void closeEvent(QCloseEvent* event) override;

private:
    struct Entry
    {
        QString title;
        QGroupBox* box;
        HDRExposureLabel* thumbnail;
    };
    Entry buildEntry(const UndoLevel& level);
    int levelOf(const QGroupBox* box) const;
    void showPreview(int level);
    void deleteClicked(int level);
    void discard(const Entry& entry);

    const QString m_Title;
    QScrollArea* const m_pArea;
    QLabel* const m_pHint; // in place of the entries
    QHBoxLayout* m_pRow;
    std::vector<Entry> m_Entries;
};

// The rule of entriesToDrop, for so many levels of this size in all. A negative free space is unknown.
int levelsToDrop(int levels, double sizeGB, double freeGB, int maxCount, double minFreeGB);

bool mayUseUndo(); // not during a calculation or an animation
