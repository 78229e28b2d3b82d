#pragma once

#include "core/progress.h"
#include <atomic>
#include <QPointer>
#include <QTextCursor>
#include <QTimer>
#include <QWidget>

class QLabel;
class QProgressBar;
class QPushButton;
class QTextEdit;

// The small window that shows a running calculation: a bar, and after an error the log with a button to go on.
// The user can move it but not close it before that; later ones open where the last one was moved to.
class HDRProgressWindow : public QWidget
{
    Q_OBJECT
public:
    explicit HDRProgressWindow(const QString& title);

    void receiveMessage(const SMessage& message, float overall);
    void updateWindowTitle(const QString& text); // behind the window's own title

    QPushButton* showStopButton(bool showLog); // in place of the waiting sign
    void showWaitingSign();
    QPushButton* showErrorPrompt(); // the log, and the button to go on

signals:
    void covered(); // by a modal window that has opened

protected:
    bool event(QEvent* event) override;
    void moveEvent(QMoveEvent* event) override;
    void keyPressEvent(QKeyEvent* event) override;
    void closeEvent(QCloseEvent* event) override;

private:
    void setTakesKeyboard(bool on);
    void placeWindow();
    void goOn(); // once an error has been read

    QString m_sTitle;
    QTextEdit* m_pLog;
    QProgressBar* m_pBar;
    QLabel* m_pWait;
    QPushButton* m_pContinue;
    QPushButton* m_pStop;
    QTextCursor m_FirstError;
};

// Lives as long as a calculation and shows its progress once the delay has passed. Everything that reports through
// core/progress.h meanwhile reaches this window, from any thread; the object itself belongs to the GUI thread.
//
// While a question of the program stands open, the window hides: it is modal and above all others, so nobody could
// answer. When an error was reported, the end of the calculation waits until the user has read it.
//
// During a StopOffer the user's input is handled, but only what is meant for the stop button.
class HDRProgressThread : public QObject, public ProgressReceiver
{
public:
    HDRProgressThread(int phaseCount, int delayMilliseconds);
    ~HDRProgressThread() override;

    HDRProgressWindow* window() { return &m_Window; }

    // Escape and the window's cross click it, too. The caller connects it.
    QPushButton* showStopButton(bool showLog);
    void hideStopButton();

    void receive(const SMessage& message, float overall) override;
    void setTitle(const QString& text) override;
    void show() override; // before the delay has passed
    void finish() override;
    void offerStop(bool on) override;

protected:
    bool eventFilter(QObject* watched, QEvent* event) override;

private:
    HDRProgressWindow m_Window;
    QTimer m_Delay, m_Input;
    QPushButton* m_pStop = nullptr;    // while it is shown
    QPointer<QWidget> m_pActiveWindow; // when the progress window appeared
    std::atomic<int> m_iHighestType = 0;
    bool m_bFinished = false;
};
