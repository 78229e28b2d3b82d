#pragma once

#include <QWidget>

class QSettings;
class QVBoxLayout;

// One section of the post-processing dock. The dock shows the sections of its mode, and each stores its own state.
class DockGroup : public QWidget
{
    Q_OBJECT

public:
    enum Mode { Always, Expert, Finish, Never };
    explicit DockGroup(Mode shownIn);

    static constexpr int widest = 260; // what the dock leaves beside its scroll bar

    const Mode m_ShownIn;
    QVBoxLayout* column() const; // of its controls

    // In a project
    virtual void save(QSettings&) const {}
    virtual void load(const QSettings&) {}
    virtual void resetDocument() {} // most settings outlast the document

    // From one start of the program to the next: whether the section is folded
    virtual void saveFolding(QSettings&) const {}
    virtual void loadFolding(const QSettings&) {}

    // What follows from a change; each includes those before it. None marks the preset as changed.
    enum Change { MarksProject, RunsChain, RenewsTiles };

signals:
    void settingsChanged(DockGroup::Change change);
};
