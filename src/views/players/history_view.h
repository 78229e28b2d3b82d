#pragma once

#include "ui/windows/dialog_base.h"
#include "views/players/cover_flow.h"

#include <algorithm>
#include <array>
#include <cmath>
#include <QElapsedTimer>
#include <QTimer>

class GestureLabel;
class QComboBox;

// Earlier series and projects as a row of thumbnails to leaf through. A double click chooses one.
class HDRHistoryView : public HDRInfoDialog
{
    Q_OBJECT

public:
    explicit HDRHistoryView(QWidget* parent);

    QString chosenEntry() const { return m_sChosen; } // the path of its file; empty when the user chose none
    float targetPosition() const { return m_Lists[m_Kind].target; }
    void advance(float milliseconds); // and draw the frame

public slots:
    void calcView(); // the frame that is due now
    void imageButtonClicked() { showList(Images); }
    void projectButtonClicked() { showList(Projects); }
    void daysBackIndexChanged();
    void clearClicked();
    void previousPage() { stepBy(-2.51f); }
    void nextPage() { stepBy(3); }
    void toStart() { moveTo(0); }
    void toEnd() { moveTo(list().highest()); }
    void toPrev() { stepBy(-0.51f); }
    void toNext() { stepBy(1); }
    void doubleClick();
    void cursorDrag(qint32 iDeltaX, qint32 iDeltaY); // since the last call
    void mousePressed(qint32 iPosX, qint32 iPosY);
    void done(int r) override;

protected:
    void showEvent(QShowEvent* event) override;

private:
    enum Kind { Images, Projects };
    struct List
    {
        std::vector<HistoryEntry> entries; // of the chosen days
        float target = 0, shown = -1;      // positions, counted in entries; what is shown glides to the target
        QPushButton* toggle = nullptr;

        float highest() const { return std::max(float(entries.size()) - 1, 0.0f); }
        float clamped(float position) const { return std::clamp(position, 0.0f, highest()); }
    };

    QLayout* buildTopRow();
    QLayout* buildPagingRow();
    List& list() { return m_Lists[m_Kind]; }
    void showList(Kind kind);
    void moveTo(float position) { list().target = list().clamped(position); }
    void stepBy(float entries) { moveTo(std::trunc(list().target + entries)); } // -0.51 from entry 3 is entry 2

    std::vector<HistoryEntry> m_History;
    std::array<List, 2> m_Lists;
    Kind m_Kind = Images;
    QString m_sHovered, m_sChosen;
    float m_fAutoPlayPhase = 0;

    GestureLabel* const m_pView;
    CoverFlow m_CoverFlow;
    QComboBox* m_pDaysBack;
    QPushButton* m_pAutoPlay;
    QTimer m_Timer;
    QElapsedTimer m_SinceFrame;
};
