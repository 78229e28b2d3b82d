#pragma once

// Shows what a recipe makes of each series. The previews are renewed one after the other in the GUI thread, and the
// user has a turn between two of them.

#include "batch/grouping.h"
#include "batch/recipe.h"

#include <QTimer>

class SeriesPreviews : public QObject
{
    Q_OBJECT

public:
    explicit SeriesPreviews(const Grouping& grouping);

    void setRecipe(const Recipe& recipe, BatchSeries::Outdated changed);
    void start(); // renews those that are outdated
    void stop();
    bool isRunning() const { return m_bRunning; }

signals:
    void renewed(const BatchSeries& series, const QPixmap& preview); // null: it can't be calculated
    void progressed(float done);
    void finished();

private:
    void renewNext();
    QPixmap calculate(BatchSeries& series) const;

    const Grouping& m_Grouping;
    Recipe m_Recipe;
    QTimer m_Timer; // single shots: a calculation handles timers
    bool m_bRunning = false;
};
