/*
 * Turns a mouse press or a key press into the same choice and shows it by a style sheet frame.
 * choose() tells the listeners and then sets the new state through setFrameWidth(), which has
 * applyFrameStyle() draw it. The look last applied is kept apart from the choice, so that a theme
 * change can draw it again.
 */
#include "ui/kit/thumbnail_label.h"

#include "ui/kit/press_keys.h"
#include "ui/kit/restyling.h"
#include "ui/theme.h"

HDRExposureLabel::HDRExposureLabel(QWidget* parent, Qt::WindowFlags flags) : QLabel(parent, flags)
{
    setFixedSize(94, 60);
    setFrameShape(QFrame::Box);
    setLineWidth(1);
    setAlignment(Qt::AlignCenter);
    connect(&Theme::instance(), &Theme::changed, this, [this] {
        // A label that never got a frame stays without one.
        if (m_Frame != Frame::None)
            applyFrameStyle(m_Frame == Frame::Selected);
    });
}

void HDRExposureLabel::setFrameWidth(bool selected)
{
    if (!m_bFrameEnabled)
        return;
    applyFrameStyle(selected);
    m_bSelected = selected;
}

void HDRExposureLabel::applyFrameStyle(bool selected)
{
    const QString sheet =
        selected ? applyStyleCode(QStringLiteral("QLabel { border-radius: STYLE_BORDERRADIUS; border-style: solid; "
                                                 "border-width: %1px; border-color: #STYLE_SELECTCOLOR; "
                                                 "background: #STYLE_BACKGROUND; }")
                                      .arg(m_iFrameWidth + 2),
                                  StyleBackground | StyleBorderColor | StyleBorderRadius | StyleSelectColor)
                 : applyStyleCode("QLabel { border-radius: STYLE_BORDERRADIUS-2; border-style: solid; "
                                  "border-width: 1px; border-color: #STYLE_BORDERCOLOR+3; "
                                  "background: #STYLE_BACKGROUND; }",
                                  StyleBackground | StyleBorderColor | StyleBorderRadius);
    m_Frame = selected ? Frame::Selected : Frame::Plain;
    restyle(this, sheet); // a click tells hundreds of labels
}

void HDRExposureLabel::mousePressEvent(QMouseEvent* event)
{
    QLabel::mousePressEvent(event);
    choose();
}

void HDRExposureLabel::keyPressEvent(QKeyEvent* event)
{
    if (isPress(*event))
        choose();
    else
        QLabel::keyPressEvent(event);
}

void HDRExposureLabel::choose()
{
    if (m_bClickLocked)
        return;
    // Read before the signal, since a listener may change the choice of this label. If it selects
    // a label that wasn't chosen, the old state still leads to selected; the new one would take
    // the choice back.
    const bool wasSelected = m_bSelected;
    emit clicked();
    setFrameWidth(!wasSelected || m_bStayOnReclick);
}

void HDRExposureLabel::mouseDoubleClickEvent(QMouseEvent* event)
{
    // QWidget hands a double click to mousePressEvent(), so clicked is emitted again before
    // doubleClicked, and without m_bStayOnReclick the second press can undo the first.
    QWidget::mouseDoubleClickEvent(event);
    emit doubleClicked();
}

void HDRExposureLabel::enterEvent(QEnterEvent* event)
{
    QLabel::enterEvent(event);
    emit entered();
}

void HDRExposureLabel::leaveEvent(QEvent* event)
{
    QLabel::leaveEvent(event);
    emit left();
}
