#pragma once

// Long calculations report phases, texts and progress here without knowing who shows them. One receiver at a time
// listens (the progress window); without one, reports go nowhere. Any thread may report.

#include <QMetaType>
#include <QString>

struct SMessage
{
    int phase = 0;
    QString text;        // empty: no line in the log
    int type = 0;        // 0 information, 1 warning, 2 error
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
void reportCoreProgress(int phase, float progress); // phase -1: only the core's own mark moves
void setProgressTitle(const QString& text);
void finishProgress();

// The furthest progress reported since the last reset, 0..1.
void MP_UI_SetProgress(float progress);
float MP_UI_GetProgress();
void MP_UI_ResetProgress();

// The part of a larger progress that the operator running on this thread covers.
struct ProgressShare
{
    int phase = -1;
    float offset = 0, scale = 1;

    void report(float done) const { reportCoreProgress(phase, offset + scale * done); }
    ProgressShare part(float from, float to) const { return {phase, offset + scale * from, scale * (to - from)}; }
};
