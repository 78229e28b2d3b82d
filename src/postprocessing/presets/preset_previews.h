#pragma once

#include <QTimer>

class PresetFilter;
class PresetList;

// Makes the small pictures of the tiles one after the other, while they can be seen and the program has nothing
// else to do.
class PresetPreviews : public QObject
{
public:
    PresetPreviews(PresetList& list, const PresetFilter& filter);

    void start(); // with those that are out of date
    void stop();
    void setPaused(bool paused);

    void renew();       // all, of the same stacked picture
    void forgetStack(); // stops; all are out of date
    void clear();       // stops; the tiles show nothing

private:
    bool eventFilter(QObject* list, QEvent* event) override;
    void markAllOld();
    void createOnePreview();
    void updateTimer();

    const PresetList& m_List;
    const PresetFilter& m_Filter;
    QTimer m_Timer;
    bool m_bStarted = false, m_bPaused = false;
};
