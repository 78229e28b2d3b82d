#pragma once

// Plays with the program at random, like a user who tries everything and waits for nothing: clicks, drags and types
// wherever a window takes input, answers what it is asked, hands photos over, and closes what stands open. Now and
// then, when nothing is under way, it looks whether the program keeps its promises.

#include "player/checks.h"
#include "player/hands.h"

#include <algorithm>
#include <deque>
#include <memory>
#include <QObject>
#include <random>

class QFileDialog;
class QMenu;

class Player : public QObject
{
public:
    // In the folder lie the user's home and all files. After so many seconds the user wants to end the program.
    Player(const QString& folder, unsigned seed, int seconds);

private:
    void takeTurn();

    struct Action
    {
        int weight; // how often it is chosen
        const char* name;
        void (Player::*act)();
    };
    static const std::vector<Action> actions, checks;
    void choose(const std::vector<Action>& from);

    // --- What a user does in any window ---
    void click();
    void doubleClick();
    void clickRight();
    void drag();
    void turnWheel();
    void hover();
    void pressSomeKey();
    void typeSomething();
    void useShortcut();
    void openMenu();
    void chooseFrom(QMenu& menu);
    void answer(QFileDialog& dialog);

    // --- What a user does with windows and files ---
    void resizeWindow();
    void closeWindow();
    bool hasSeenEnough();
    void leaveWindow();
    void switchWindow();
    void paint();
    void handOverPhotos();
    void endProgram(); // the next step on the way there

    // --- What has to be true ---
    void check();
    void checkShownPicture() { m_pChecks->shownPictureIsFresh(); }
    void checkSavedFile() { m_pChecks->savedFileIsTheFullPicture(); }
    void checkUndoPoint() { m_pChecks->undoPointComesBack(m_Dice()); }
    void setUndoPoint() { m_pChecks->setUndoPoint(); }

    // --- Chance ---
    int roll(int below) { return int(m_Dice() % unsigned(below)); }
    template <typename List> auto oneOf(const List& list) { return list[size_t(roll(int(std::size(list))))]; }
    template <typename Thing> Thing* leastTried(QList<Thing*> things)
    {
        std::ranges::shuffle(things, m_Dice);
        const auto tries = [](const Thing* thing) { return thing->property("tries").toInt(); };
        Thing* const found = *std::ranges::min_element(things, {}, tries);
        found->setProperty("tries", tries(found) + 1);
        return found;
    }
    QWidget* someWindow(); // that takes input
    Target somewhere() { return somewhereIn(*someWindow()); }
    Target somewhereIn(QWidget& window);
    QStringList somePhotos();

    void tell(const QString& text) const;

    const QString m_Folder;
    std::mt19937 m_Dice;
    const qint64 m_End; // seconds since 1970
    std::unique_ptr<Checks> m_pChecks;
    std::deque<Movement> m_Planned; // the rest of a drag, for instance
    bool m_bWatching = false;       // with the hands off, but for answers
    QPointer<QWidget> m_pEntered;   // the window that blocks the others
    int m_iTurnsInside = 0;
    int m_iTurn = 0, m_iTurnsToEnd = 400;
};
