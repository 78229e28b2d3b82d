/*
 * Checks how reports from numbered phases add up to one overall progress, which texts get through
 * to a listener, and how long a wish to stop lasts. The Receiver records what arrives and is read
 * afterwards. Listener, core mark and abort flag are shared by the whole program, so the order of
 * the calls matters.
 */
#include "core/progress.h"

#include "core/settings.h"

#include <gtest/gtest.h>
#include <QStringList>

namespace {

struct Receiver : ProgressReceiver
{
    QStringList texts;
    float overall = 0;
    int finished = 0, highestType = 0;
    bool isStopOffered = false;

    void receive(const SMessage& message, float progress) override
    {
        if (!message.text.isEmpty())
            texts.append(message.text);
        overall = progress;
        highestType = std::max(highestType, message.type);
    }
    void setTitle(const QString&) override {}
    void finish() override { ++finished; }
    void offerStop(bool on) override { isStopOffered = on; }
};

} // namespace

TEST(Progress, PhasesMakeUpTheWhole)
{
    EXPECT_FALSE(registerProgressPhase(5, false)); // nobody listens
    Receiver receiver;
    listenToProgress(&receiver, 3);
    // Each phase is a third of the whole: 1 + 1 + 0.5 over 3 gives 0.8333.
    for (int phase : {5, 12, 13})
        EXPECT_TRUE(registerProgressPhase(phase, false));
    progressValue(5, 1);
    progressValue(12, 1);
    progressValue(13, 0.5f);
    EXPECT_NEAR(receiver.overall, 0.8333f, 1e-4f);
    // A phase can't fall back, and a message from an unregistered phase delivers its text without
    // moving the whole.
    progressValue(5, 0.2f);
    progressMessage(99, "unknown phase", 0, 1);
    EXPECT_NEAR(receiver.overall, 0.8333f, 1e-4f);
    EXPECT_EQ(receiver.texts, QStringList("unknown phase"));
}

TEST(Progress, AClosedListDropsAllButErrors)
{
    Receiver receiver;
    listenToProgress(&receiver, 1);
    // The true closes the list, so phase 6 is refused, and of its two texts only that of type 2
    // comes through.
    EXPECT_TRUE(registerProgressPhase(5, true));
    EXPECT_FALSE(registerProgressPhase(6, false));
    progressText(6, "dropped", 1);
    progressText(6, "error", 2);
    progressText(5, "known", 0);
    EXPECT_EQ(receiver.texts, QStringList({"error", "known"}));
}

TEST(Progress, TheCoreKeepsItsOwnMark)
{
    Receiver receiver;
    listenToProgress(&receiver, 1);
    MP_UI_ResetProgress();
    reportCoreProgress(-1, 0.25f);
    EXPECT_EQ(MP_UI_GetProgress(), 0.25f);
    EXPECT_EQ(receiver.overall, 0);
    registerProgressPhase(5, false);
    // The share starts at 0.5 and is 0.5 long; its first half ends at 0.5 + 0.5 * 0.5 = 0.75.
    ProgressShare{5, 0.5f, 0.5f}.part(0, 0.5f).report(1);
    EXPECT_EQ(MP_UI_GetProgress(), 0.75f);
    EXPECT_EQ(receiver.overall, 0.75f);
    MP_UI_ResetProgress();
}

TEST(Progress, FinishingReachesWhoeverListens)
{
    finishProgress(); // nobody does
    Receiver receiver;
    listenToProgress(&receiver, 1);
    finishProgress();
    EXPECT_EQ(receiver.finished, 1);
}

TEST(Progress, AStopHoldsUntilTheWholeWorkHasEnded)
{
    Receiver receiver;
    listenToProgress(&receiver, 1);
    StopOffer::take(); // there is nothing to stop
    EXPECT_FALSE(StopOffer::isTaken());
    MP_UI_SetAbort(1); // by an earlier calculation
    {
        const StopOffer whole;
        EXPECT_FALSE(MP_UI_GetAbort());
        {
            // The end of the inner offer must not end the stop while the outer one lives.
            const StopOffer part;
            StopOffer::take();
        }
        forgetFormerAbort(); // the next part begins
        EXPECT_TRUE(receiver.isStopOffered && StopOffer::isTaken() && MP_UI_GetAbort());
        // After a stop an error is only its consequence, so it arrives as a warning.
        progressText(5, "nothing came of it", ProgressError);
        EXPECT_EQ(receiver.highestType, ProgressWarning);
    }
    EXPECT_FALSE(receiver.isStopOffered || StopOffer::isTaken() || MP_UI_GetAbort());
}
