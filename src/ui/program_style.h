#pragma once

#include <QPointer>
#include <QProxyStyle>

class QFocusFrame;

// Draws what the style sheet leaves to the widget style, and a frame around the control that has the keyboard,
// unless that is a button that was clicked, or a picture to which no key has led.
class ProgramStyle : public QProxyStyle
{
public:
    ProgramStyle();
    ~ProgramStyle() override;

    void drawControl(ControlElement element, const QStyleOption* option, QPainter* painter,
                     const QWidget* widget) const override;
    void drawPrimitive(PrimitiveElement element, const QStyleOption* option, QPainter* painter,
                       const QWidget* widget) const override;
    int pixelMetric(PixelMetric metric, const QStyleOption* option, const QWidget* widget) const override;
    int styleHint(StyleHint hint, const QStyleOption* option, const QWidget* widget,
                  QStyleHintReturn* more) const override;
    QPixmap generatedIconPixmap(QIcon::Mode mode, const QPixmap& icon, const QStyleOption* option) const override;

protected:
    bool event(QEvent* event) override;

private:
    void keyboardCameTo(QWidget* control, Qt::FocusReason reason);
    void frame(QWidget* control); // null: none

    QPointer<QFocusFrame> m_pFrame; // it may end with the control's window
    QPointer<QWidget> m_pLast;      // had the keyboard
};
