#pragma once

// Long calculations report phases, texts and progress here without knowing who shows them. One receiver at a time
// listens (the progress window); without one, reports go nowhere. Any thread may report.

#include "core/progress_share.h"

#include <QMetaType>
#include <QString>

enum ProgressType { ProgressInfo, ProgressWarning, ProgressError };

struct SMessage
{
    int phase = 0;
    QString text; // empty: no line in the log
    int type = ProgressInfo;
    float progress = -1; // 0..1, negative: none
};
Q_DECLARE_METATYPE(SMessage)

class ProgressReceiver
{
public:
    virtual ~ProgressReceiver();
    virtual void receive(const SMessage& message, float overall) = 0; // in the thread of whoever reports
    virtual void setTitle(const QString& text) = 0;
    virtual void finish() = 0;
};

// The receiver listens from now on, with an empty list of phases; `phaseCount` phases make up the whole.
void listenToProgress(ProgressReceiver* receiver, int phaseCount);
ProgressReceiver* progressReceiver(); // null when nobody listens

// Adds a phase; `close` ends the list, and reports of other phases are dropped then, but for errors. False: nobody
// listens or the list was closed before.
bool registerProgressPhase(int phase, bool close);

void progressMessage(int phase, const QString& text, int type, float progress);
void progressText(int phase, const QString& text, int type);
void progressValue(int phase, float progress);
void setProgressTitle(const QString& text);
void finishProgress();

// The furthest progress reported since the last reset, 0..1.
void MP_UI_SetProgress(float progress);
float MP_UI_GetProgress();
void MP_UI_ResetProgress();
