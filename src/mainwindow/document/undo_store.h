#pragma once

// Undo points: whole states of the document, which the user sets and goes back to. Going back never costs the open
// document: it is given up only when the level has proved whole, and its own state is kept or the user agrees.

#include <QObject>

struct UndoLevel;
class HDRMainWindow;
class HDRTimelineDockWidget;

class UndoStore : public QObject
{
    Q_OBJECT

public:
    explicit UndoStore(HDRMainWindow& window);

    void setUndo();
    void getUndo();            // back to the newest level, which is used up
    void loadLevel(int level); // any of them. A document that none holds becomes one first

    int count() const;
    // Nothing was edited since a level was set or loaded.
    bool holdsDocument() const { return m_iCurrentLevel >= 0; }

    // Levels in projects
    bool copyIntoProject(const QString& dataFolder) const; // if the user wants that. False: it got none
    int takeFromProject(const QString& dataFolder);        // returns how many had to be left out

private:
    bool saveUndoPoint();
    bool writeLevel(const UndoLevel& level) const;
    bool loadUndoPoint(int level, bool keepsDocument);
    void checkUndoSpace();
    void clearUndo();

    void setCurrentLevel(int level);
    void levelRemoved(int level);
    void levelsChanged();
    void updateActions();

    HDRMainWindow& m_Window;
    HDRTimelineDockWidget* const m_pTimeline;
    int m_iCurrentLevel = -1;  // the one that holds the document as it is now
    bool m_bEdited = false;    // since the user has set a level or gone back to one, which may be used up
    int m_iDoubtfulLevels = 0; // the oldest ones: they came with a project, or were there when one failed to load
    bool m_bLoading = false;   // the document is reset, but the levels stay
};
