#include "ui/windows/progress_window.h"

#include "ui/kit/icon_button.h"
#include "ui/kit/tool_tip.h"
#include "ui/program_state.h"
#include "ui/theme.h"
#include "ui/waiting_input.h"
#include "ui/windows/window_place.h"

#include <QApplication>
#include <QCloseEvent>
#include <QCoreApplication>
#include <QEventLoop>
#include <QFileDialog>
#include <QHBoxLayout>
#include <QInputDialog>
#include <QKeyEvent>
#include <QLabel>
#include <QMessageBox>
#include <QProgressBar>
#include <QPushButton>
#include <QScrollBar>
#include <QTextEdit>
#include <QVBoxLayout>
#include <QWindow>

namespace {

const char barStyle[] = R"(
    QProgressBar {
        background: qlineargradient(x1: 0, y1: 0, x2: 0, y2: 1,
            stop: 0 #STYLE_BACKGROUND, stop: 0.50 #STYLE_BACKGROUND+1, stop: 1.0 #STYLE_BACKGROUND);
        border: 1px solid #STYLE_BORDERCOLOR; border-radius: STYLE_BORDERRADIUS;
        color: #STYLE_PROBARTEXTCOL; font: bold 11px; text-align: center;
    }
    QProgressBar::chunk {
        background-color: qlineargradient(x1: 0, y1: 0, x2: 0, y2: 1,
            stop: 0 #STYLE_MAINCOLOR-1, stop: 0.50 #STYLE_MAINCOLOR+3, stop: 1.0 #STYLE_MAINCOLOR-2);
        border-radius: STYLE_BORDERRADIUS-2; margin: 2px; color: #STYLE_PROBARTEXTCOL;
    })";

const char logStyle[] =
    "QTextEdit { border: 1px solid #STYLE_BORDERCOLOR; background: qlineargradient(x1: 0, y1: 0, x2: 0, y2: 1, "
    "stop: 0 #STYLE_BACKGROUND+3, stop: 1 #STYLE_BACKGROUND+2); }";

WindowPlace place; // of all progress windows

// Green for information, yellow for warnings, red for errors; darker on the ground of a light style.
QColor logColour(int type)
{
    const QColor colour = type == ProgressError     ? QColor(255, 128, 128)
                          : type == ProgressWarning ? QColor(255, 255, 128)
                                                    : QColor(128, 255, 128);
    return styleColour("STYLE_BACKGROUND+3").lightness() < 128 ? colour
                                                               : QColor::fromHsv(colour.hsvHue(), 255, 120);
}

QPushButton* hiddenButton(const char* icon, const QString& tip)
{
    QPushButton* const button = iconButton(icon, tip);
    button->hide();
    return button;
}

} // namespace

HDRProgressWindow::HDRProgressWindow(const QString& title)
    : QWidget(nullptr, Qt::Window | Qt::CustomizeWindowHint | Qt::WindowStaysOnTopHint | Qt::WindowTitleHint),
      m_sTitle(title), m_pLog(new QTextEdit), m_pBar(new QProgressBar), m_pWait(new QLabel),
      m_pContinue(hiddenButton("ProgressContinue", tr("Fortfahren"))),
      m_pStop(hiddenButton("ProgressStop", tr("Abbrechen")))
{
    setWindowTitle(title);
    setWindowModality(Qt::ApplicationModal);
    setTakesKeyboard(false); // the user may be typing a number
    setStyleSheet(Theme::instance().styleSheet());

    m_pLog->setReadOnly(true);
    m_pLog->setAccessibleName(title);
    m_pLog->setFixedHeight(200);
    m_pLog->setStyleSheet(applyStyleCode(logStyle));
    m_pLog->hide();
    m_pBar->setFixedWidth(400);
    m_pBar->setRange(0, 100);
    m_pBar->setValue(0);
    m_pBar->setFormat("%p" + shownPercents());
    m_pBar->setStyleSheet(applyStyleCode(barStyle));
    m_pWait->setFixedSize(34, 34);
    m_pWait->setAlignment(Qt::AlignCenter);
    m_pWait->setPixmap(themeIcon("ProgressWait").pixmap(32));
    m_pStop->setEnabled(false);
    m_pStop->setFocusPolicy(Qt::NoFocus); // or the space key, meant for the window behind, would press it

    auto* bottom = new QHBoxLayout;
    for (QWidget* widget : std::initializer_list<QWidget*>{m_pBar, m_pWait, m_pContinue, m_pStop})
        bottom->addWidget(widget);
    auto* rows = new QVBoxLayout(this);
    rows->setContentsMargins(10, 5, 10, 5);
    rows->setSizeConstraint(QLayout::SetFixedSize);
    rows->addWidget(m_pLog);
    rows->addLayout(bottom);
    placeWindow();
}

void HDRProgressWindow::receiveMessage(const SMessage& message, float overall)
{
    if (!message.text.isEmpty()) {
        QTextCharFormat format;
        format.setForeground(logColour(message.type));
        QTextCursor end(m_pLog->document());
        end.movePosition(QTextCursor::End);
        if (!m_pLog->document()->isEmpty())
            end.insertBlock();
        if (message.type == ProgressError && m_FirstError.isNull()) {
            m_FirstError = end;
            m_FirstError.setKeepPositionOnInsert(true);
        }
        end.insertText(message.text, format);
        m_pLog->verticalScrollBar()->setValue(m_pLog->verticalScrollBar()->maximum());
    }
    if (overall > 0)
        m_pBar->setValue(int(overall * 100));
}

void HDRProgressWindow::updateWindowTitle(const QString& text)
{
    setWindowTitle(m_sTitle + ' ' + text);
}

QPushButton* HDRProgressWindow::showStopButton(bool showLog)
{
    m_pWait->hide();
    m_pContinue->hide();
    m_pStop->setEnabled(true);
    m_pStop->show();
    if (showLog)
        m_pLog->show();
    placeWindow();
    return m_pStop;
}

void HDRProgressWindow::showWaitingSign()
{
    m_pStop->hide();
    m_pWait->show();
}

QPushButton* HDRProgressWindow::showErrorPrompt()
{
    m_pStop->hide();
    m_pWait->hide();
    m_pContinue->show();
    setWindowTitle(tr("Es ist ein Fehler aufgetreten"));
    setTakesKeyboard(true);
    receiveMessage({0, tr("Es ist ein Fehler aufgetreten, Protokoll oder fortfahren"), ProgressError}, 0);
    m_pLog->show();
    placeWindow();
    m_FirstError.clearSelection();       // of the lines that came afterwards
    m_pLog->setTextCursor(m_FirstError); // what went wrong may stand far above the last line
    m_pContinue->setFocus();
    return m_pContinue;
}

// Hides the window, as every change of its flags does.
void HDRProgressWindow::setTakesKeyboard(bool on)
{
    setAttribute(Qt::WA_ShowWithoutActivating, !on);
    setWindowFlag(Qt::WindowDoesNotAcceptFocus, !on);
}

void HDRProgressWindow::placeWindow()
{
    adjustSize();
    place.open(*this);
}

bool HDRProgressWindow::event(QEvent* event)
{
    if (event->type() == QEvent::WindowBlocked)
        emit covered();
    return QWidget::event(event);
}

void HDRProgressWindow::moveEvent(QMoveEvent* event)
{
    place.follow(*this);
    QWidget::moveEvent(event);
}

void HDRProgressWindow::keyPressEvent(QKeyEvent* event)
{
    if (event->key() == Qt::Key_Return || event->key() == Qt::Key_Enter || event->key() == Qt::Key_Escape)
        goOn();
}

void HDRProgressWindow::closeEvent(QCloseEvent* event)
{
    event->ignore();
    goOn();
}

void HDRProgressWindow::goOn()
{
    if (m_pContinue->isVisible())
        m_pContinue->click();
}

static void showPainted(QWidget* window)
{
    window->show();
    // A calculation may handle no events for a while. A window that is not painted by then stands there empty.
    waitAMoment([=] { return window->windowHandle()->isExposed(); });
    QCoreApplication::processEvents(QEventLoop::ExcludeUserInputEvents);
}

static bool isQuestionOpen()
{
    const QWidget* const window = QApplication::activeModalWidget();
    return qobject_cast<const QMessageBox*>(window) || qobject_cast<const QFileDialog*>(window) ||
           qobject_cast<const QInputDialog*>(window);
}

HDRProgressThread::HDRProgressThread(int phaseCount, int delayMilliseconds)
    : m_Window(QCoreApplication::translate("HDRProgressThread", "Fortschritt"))
{
    listenToProgress(this, phaseCount);
    m_Delay.setSingleShot(true);
    m_Delay.callOnTimeout([this] { show(); });
    const auto makeWay = [this] {
        if (m_Window.isVisible())
            show();
    };
    QObject::connect(&m_Window, &HDRProgressWindow::covered, &m_Window, makeWay, Qt::QueuedConnection);
    m_Input.setInterval(50);
    m_Input.callOnTimeout([this] {
        if (m_Window.isVisible()) // else clicks would reach the other windows
            handleWaitingInput();
    });
    if (delayMilliseconds > 0)
        m_Delay.start(delayMilliseconds);
    else
        show();
}

void HDRProgressThread::show()
{
    if (m_bFinished)
        return;
    if (isQuestionOpen()) {
        m_Window.hide();
        m_Delay.start(50); // until it is answered
    } else if (!m_Window.isVisible()) {
        waitAMoment([] { return QApplication::activeWindow(); }); // the next one, when a dialog has just closed
        m_pActiveWindow = QApplication::activeWindow();
        showPainted(&m_Window);
    }
}

// The keyboard never leaves that window. But under X11 Qt takes the progress window for the active one and notices
// a tenth of a second after its end that it isn't. Then none is, and without an active window there are no tool
// tips.
static void activateAgain(QWidget* window)
{
    QTimer::singleShot(250, window, [window] {
        QWidget* const modal = QApplication::activeModalWidget(); // which has opened meanwhile
        if (!QApplication::activeWindow() && window->isVisible())
            noteActiveWindow(modal ? modal : window);
    });
}

HDRProgressThread::~HDRProgressThread()
{
    finish();
    if (progressReceiver() == this)
        listenToProgress(nullptr, 1); // before the window goes: other threads may still report
    if (m_pActiveWindow)
        activateAgain(m_pActiveWindow);
}

void HDRProgressThread::receive(const SMessage& message, float overall)
{
    if (message.type > m_iHighestType)
        m_iHighestType = message.type;
    QMetaObject::invokeMethod(
        &m_Window, [this, message, overall] { m_Window.receiveMessage(message, overall); }, Qt::QueuedConnection);
}

void HDRProgressThread::setTitle(const QString& text)
{
    const auto show = [this, text] {
        if (!StopOffer::isTaken()) // which the title tells until the end
            m_Window.updateWindowTitle(text);
    };
    QMetaObject::invokeMethod(&m_Window, show, Qt::QueuedConnection);
}

QPushButton* HDRProgressThread::showStopButton(bool showLog)
{
    m_pStop = m_Window.showStopButton(showLog);
    qApp->installEventFilter(this);
    return m_pStop;
}

void HDRProgressThread::hideStopButton()
{
    qApp->removeEventFilter(this);
    m_pStop->disconnect(this);
    m_pStop = nullptr;
    m_Window.showWaitingSign();
}

void HDRProgressThread::offerStop(bool on)
{
    if (!on) {
        m_Input.stop();
        hideStopButton();
        if (StopOffer::isTaken())
            m_iHighestType = ProgressInfo; // nothing of it is left that an error could be about
        return;
    }
    connect(showStopButton(false), &QPushButton::clicked, this, [this] {
        m_pStop->setEnabled(false);
        m_Window.setWindowTitle(HDRProgressWindow::tr("Wird abgebrochen"));
        StopOffer::take();
    });
    m_Input.start();
}

// The window doesn't take the keyboard, so the keys come to others, and shortcuts would even reach the windows that
// it blocks.
bool HDRProgressThread::eventFilter(QObject* watched, QEvent* event)
{
    if (watched == &m_Window && event->type() == QEvent::Close)
        m_pStop->click();
    if (event->type() != QEvent::ShortcutOverride || !m_Window.isVisible())
        return false;
    if (static_cast<QKeyEvent*>(event)->key() == Qt::Key_Escape)
        m_pStop->click();
    event->accept();
    return true;
}

void HDRProgressThread::finish()
{
    if (m_bFinished)
        return;
    m_bFinished = true;
    m_Delay.stop();
    if (m_iHighestType < ProgressError)
        return;

    // The error itself may still be on its way to the log.
    QCoreApplication::sendPostedEvents(&m_Window);
    QEventLoop untilRead;
    QObject::connect(m_Window.showErrorPrompt(), &QPushButton::clicked, &untilRead, &QEventLoop::quit);
    m_Window.show();
    m_Window.activateWindow();
    untilRead.exec();
}
