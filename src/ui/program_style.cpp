#include "ui/program_style.h"

#include "ui/theme.h"

#include <QAbstractButton>
#include <QAbstractItemView>
#include <QApplication>
#include <QFocusEvent>
#include <QFocusFrame>
#include <QGroupBox>
#include <QLabel>
#include <QPainter>
#include <QScrollArea>
#include <QStyleOption>
#include <span>
#include <utility>

namespace {

constexpr int frameWidth = 2;

// Qt would hide it when the control gets another style sheet, as a slider does when its value differs.
class ControlFrame : public QFocusFrame
{
protected:
    bool eventFilter(QObject* object, QEvent* event) override
    {
        return event->type() != QEvent::StyleChange && QFocusFrame::eventFilter(object, event);
    }
};

bool isControl(const QWidget& widget)
{
    return !widget.isWindow() && widget.window()->windowType() != Qt::Popup;
}

constexpr char reachedBy[] = "reachedBy"; // a Qt::FocusReason, also after another window was in front

// A click leaves the keyboard with buttons, too, but the user has no key in mind. Around a picture, which is looked
// at, a frame disturbs unless a key has led there.
bool isFramed(const QWidget& widget)
{
    const QVariant reason = widget.property(reachedBy);
    if (qobject_cast<const QScrollArea*>(&widget) || qobject_cast<const QLabel*>(&widget))
        return reason == Qt::TabFocusReason || reason == Qt::BacktabFocusReason ||
               reason == Qt::ShortcutFocusReason;
    const bool isOnlyPressed =
        qobject_cast<const QAbstractButton*>(&widget) || qobject_cast<const QGroupBox*>(&widget);
    return !isOnlyPressed || reason != Qt::MouseFocusReason;
}

// Qt comes too late with that: a frame around a control that can't be seen hides itself, and stays so.
void scrollTo(QWidget& control)
{
    for (QWidget* above = control.parentWidget(); above; above = above->parentWidget())
        if (auto* const area = qobject_cast<QScrollArea*>(above))
            area->ensureWidgetVisible(&control);
}

// The text's colour that stands out most: the darkest on a pale ground.
QColor frameColour()
{
    const bool isDark = styleColour("STYLE_TEXTCOLOR").lightness() < 128;
    return styleColour(isDark ? "STYLE_TEXTCOLOR-9" : "STYLE_TEXTCOLOR+2");
}

} // namespace

ProgramStyle::ProgramStyle() : QProxyStyle("Fusion") {}

ProgramStyle::~ProgramStyle()
{
    delete m_pFrame;
}

// --- The frame ---

// Qt tells the style of each control that gets or loses the keyboard.
bool ProgramStyle::event(QEvent* event)
{
    if (event->type() == QEvent::FocusIn)
        keyboardCameTo(QApplication::focusWidget(), static_cast<QFocusEvent*>(event)->reason());
    else if (event->type() == QEvent::FocusOut) {
        frame(nullptr);
        if (!QApplication::focusWidget()) // otherwise it is the one to which the keyboard goes
            m_pLast = nullptr;
    }
    return QProxyStyle::event(event);
}

void ProgramStyle::keyboardCameTo(QWidget* control, Qt::FocusReason reason)
{
    const QWidget* const former = std::exchange(m_pLast, control);
    if (!control)
        return frame(nullptr);
    if (reason != Qt::ActiveWindowFocusReason && reason != Qt::PopupFocusReason) { // these only bring it back
        // When a control goes or is disabled, Qt passes the keyboard on to the next.
        const bool isPassedOn = former && !(former->isVisible() && former->isEnabled());
        control->setProperty(reachedBy, isPassedOn ? former->property(reachedBy) : QVariant(reason));
    }
    if (control->property(reachedBy) != Qt::MouseFocusReason &&
        (reason == Qt::TabFocusReason || reason == Qt::BacktabFocusReason))
        scrollTo(*control);
    frame(isFramed(*control) ? control : nullptr);
}

void ProgramStyle::frame(QWidget* control)
{
    if (control && !isControl(*control))
        control = nullptr;
    if (!m_pFrame && control)
        m_pFrame = new ControlFrame;
    if (m_pFrame)
        m_pFrame->setWidget(control);
}

void ProgramStyle::drawControl(ControlElement element, const QStyleOption* option, QPainter* painter,
                               const QWidget* widget) const
{
    if (element == CE_FocusFrame)
        painter->fillRect(option->rect, frameColour()); // its mask leaves the control free
    else
        QProxyStyle::drawControl(element, option, painter, widget);
}

// Only a list's row needs it, beside the frame around the list. The usual one would lie over the text like a veil.
void ProgramStyle::drawPrimitive(PrimitiveElement element, const QStyleOption* option, QPainter* painter,
                                 const QWidget* widget) const
{
    if (element != PE_FrameFocusRect)
        return QProxyStyle::drawPrimitive(element, option, painter, widget);
    if (!qobject_cast<const QAbstractItemView*>(widget) || !(option->state & State_KeyboardFocusChange))
        return;
    painter->save();
    painter->setPen(frameColour());
    painter->setBrush(Qt::NoBrush);
    painter->drawRect(option->rect.adjusted(0, 0, -1, -1));
    painter->restore();
}

int ProgramStyle::pixelMetric(PixelMetric metric, const QStyleOption* option, const QWidget* widget) const
{
    const bool isFrame = metric == PM_FocusFrameHMargin || metric == PM_FocusFrameVMargin;
    return isFrame ? frameWidth : QProxyStyle::pixelMetric(metric, option, widget);
}

int ProgramStyle::styleHint(StyleHint hint, const QStyleOption* option, const QWidget* widget,
                            QStyleHintReturn* more) const
{
    return hint == SH_FocusFrame_AboveWidget ? true : QProxyStyle::styleHint(hint, option, widget, more);
}

// --- Icons ---

// Those that are only made grey look much the same on a dark ground.
QPixmap ProgramStyle::generatedIconPixmap(QIcon::Mode mode, const QPixmap& icon, const QStyleOption* option) const
{
    const QPixmap usual = QProxyStyle::generatedIconPixmap(mode, icon, option);
    if (mode != QIcon::Disabled || usual.isNull())
        return usual;
    QImage faded = usual.toImage().convertToFormat(QImage::Format_ARGB32);
    for (int y = 0; y < faded.height(); ++y)
        for (QRgb& pixel : std::span(reinterpret_cast<QRgb*>(faded.scanLine(y)), size_t(faded.width())))
            pixel = qRgba(qRed(pixel), qGreen(pixel), qBlue(pixel), qAlpha(pixel) * 2 / 5);
    return QPixmap::fromImage(faded);
}
