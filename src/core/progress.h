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
    virtual void show() {}
    virtual void finish() = 0;
    virtual void offerStop(bool /*on*/) {} // by StopOffer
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
void showProgress(); // at once, also when it may not take long
void finishProgress();

// For the GUI thread while it calculates or waits: windows stay painted, but the user cannot start a second
// calculation. Other threads need nothing of this. Each report ends with it.
void handlePainting();

// While one exists in the GUI thread, it handles no events. They may bring the program's end, and with it somebody
// who saves the document as it is at that moment: some changes must be seen whole or not at all.
class WholeChange
{
public:
    WholeChange();
    ~WholeChange();
    WholeChange(const WholeChange&) = delete;
    WholeChange& operator=(const WholeChange&) = delete;
};

// While one exists, the user may stop the calculation: by a button of the progress window, or with Escape. That
// raises the core's abort flag, so operators return at once. Whoever made the offer then asks isTaken() and leaves
// everything as it was before. Offers may nest: the flag stays up until the outermost one ends.
class StopOffer
{
public:
    StopOffer(); // in the GUI thread, once somebody listens to the progress
    ~StopOffer();
    StopOffer(const StopOffer&) = delete;
    StopOffer& operator=(const StopOffer&) = delete;

    static void take(); // without an offer, nothing happens
    static bool isTaken();
    static void forget(); // for whoever saves when the program ends in the middle of that work
};

// For the begin of a calculation: lowers the abort flag, unless the work that it belongs to has been stopped.
void forgetFormerAbort();

// The furthest progress reported since the last reset, 0..1.
void MP_UI_SetProgress(float progress);
float MP_UI_GetProgress();
void MP_UI_ResetProgress();
