#pragma once

#include <QObject>

class IGlobalStateReceiver;

// A temporary capture of the whole program's input: every click, key and drop goes to one receiver first, which
// takes the next click anywhere as a picked position, for instance. There is one capture at a time.
class CGlobalState : public QObject
{
    Q_OBJECT

public:
    static CGlobalState& instance();
    static void install(IGlobalStateReceiver* receiver); // replaces a running capture without telling its receiver
    static void release();                               // ends it, also without telling

signals:
    void started();
    void ended();

protected:
    bool eventFilter(QObject* watched, QEvent* event) override;

private:
    friend class IGlobalStateReceiver;

    IGlobalStateReceiver* m_pReceiver = nullptr;
};

class IGlobalStateReceiver
{
public:
    virtual ~IGlobalStateReceiver(); // ends its capture

    virtual void globalStateStarted() {}
    virtual void globalStateFinished() {}

    // False keeps the event from its widget and goes on capturing. True ends the capture and lets the event pass.
    virtual bool globalStateEvent(QObject* watched, QEvent* event) = 0;
};

// What a press on the picture gives to the position picker that has captured the input.
enum PickerMode { PicksNothing = -1, PicksPosition = 0, PicksColour = 4 };
inline int g_iPositionPickerMode = PicksNothing;
