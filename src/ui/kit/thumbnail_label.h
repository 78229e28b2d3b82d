#pragma once

#include <QLabel>

// A small picture to choose by a click, or by Enter while it has the keyboard; a frame shows that it is chosen.
class HDRExposureLabel : public QLabel
{
    Q_OBJECT

public:
    explicit HDRExposureLabel(QWidget* parent = nullptr, Qt::WindowFlags flags = {});

    void setFrameWidth(bool selected);   // chosen or not; nothing while frames are disabled
    void applyFrameStyle(bool selected); // the look alone

    bool m_bSelected = false;
    bool m_bFrameEnabled = true;
    bool m_bStayOnReclick = false; // a click on the chosen picture doesn't take the choice back
    bool m_bClickLocked = false;
    int m_iFrameWidth = 2;

signals:
    void clicked(); // before the click changes the choice
    void doubleClicked();
    void entered();
    void left();

protected:
    void mousePressEvent(QMouseEvent* event) override;
    void keyPressEvent(QKeyEvent* event) override;
    void mouseDoubleClickEvent(QMouseEvent* event) override;
    void enterEvent(QEnterEvent* event) override;
    void leaveEvent(QEvent* event) override;

private:
    void choose();

    enum class Frame { None, Plain, Selected } m_Frame = Frame::None;
};
