/*
 * A checkable button that, once checked, receives the application's input until something other
 * than a left click on the target picture arrives. Checking it hands it to CGlobalState; the start
 * sets the picking mode and an override cursor, and the finish undoes both. In between, each left
 * press on the target label, which all buttons share, goes out as picked() with a place relative
 * to that label.
 */
#include "postprocessing/pickers/pick_button.h"

#include "ui/kit/cursor_set.h"
#include "ui/theme.h"

#include <algorithm>
#include <QApplication>
#include <QLabel>
#include <QMouseEvent>
#include <QPointer>
#include <utility>

static QPointer<QLabel> target;

PickButton::PickButton(Tool tool) : m_Tool(tool)
{
    setIcon(themeIcon(tool == Pipette ? "Pipette" : "PositionPicker"));
    setCheckable(true);
    setFixedSize(22, 22);
    connect(this, &QPushButton::clicked, this, [this] {
        // The press on this button that ended the capture is followed by its click, which checks
        // the button again. Unchecking it here keeps that click from starting a new capture.
        if (std::exchange(m_bJustStopped, false))
            setChecked(false);
        else if (isChecked())
            CGlobalState::install(this);
    });
}

PickButton::~PickButton()
{
    if (isChecked())
        globalStateFinished();
}

void PickButton::setTarget(QLabel* picture)
{
    target = picture;
}

QColor PickButton::colourAt(QPointF place)
{
    const QImage picture = target ? target->pixmap().toImage() : QImage();
    if (picture.isNull())
        return {};
    // A place of 1 would give the index one past the last pixel: with a width of 200, 1.0 gives
    // 200, cut to 199.
    return picture.pixelColor(std::min(int(place.x() * picture.width()), picture.width() - 1),
                              std::min(int(place.y() * picture.height()), picture.height() - 1));
}

void PickButton::globalStateStarted()
{
    m_bPressed = false;
    g_iPositionPickerMode = m_Tool == Pipette ? PicksColour : PicksPosition;
    QApplication::setOverrideCursor(toolCursor(m_Tool == Pipette ? ToolCursor::Pipette : ToolCursor::Cross));
}

void PickButton::globalStateFinished()
{
    setChecked(false);
    g_iPositionPickerMode = PicksNothing;
    QApplication::restoreOverrideCursor();
}

bool PickButton::globalStateEvent(QObject* watched, QEvent* event)
{
    // The release of a press taken below is swallowed once, and the capture goes on.
    if (event->type() == QEvent::MouseButtonRelease && std::exchange(m_bPressed, false))
        return false;
    const bool isPress = event->type() == QEvent::MouseButtonPress || event->type() == QEvent::MouseButtonDblClick;
    const auto* const mouse = isPress ? static_cast<QMouseEvent*>(event) : nullptr;
    if (!mouse || mouse->button() != Qt::LeftButton || watched != target) {
        m_bJustStopped = mouse && watched == this;
        return true;
    }
    m_bPressed = true;
    emit picked({std::clamp(mouse->position().x() / target->width(), 0., 1.),
                 std::clamp(mouse->position().y() / target->height(), 0., 1.)});
    return false;
}
