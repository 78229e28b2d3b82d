#pragma once

#include "ui/windows/dialog_base.h"

#include <QLabel>

class QCheckBox;

// A picture in which a click or a drag chooses a place.
class HDRStyleColorLabel : public QLabel
{
    Q_OBJECT

public:
    explicit HDRStyleColorLabel(QSize size);

signals:
    void valueSelected(float x, float y); // shares of width and height, just inside 0..1

protected:
    void mousePressEvent(QMouseEvent* event) override { select(*event); }
    void mouseMoveEvent(QMouseEvent* event) override { select(*event); }

private:
    void select(const QMouseEvent& mouse);
};

// Here the user chooses the colour and the corners of the free style.
class HDRStyleSelectWindow : public HDRInfoDialog
{
    Q_OBJECT

public:
    explicit HDRStyleSelectWindow(QWidget* parent);

    void setStyle(int colour, bool roundCorners); // before each run

    // Those values, until the user confirms others
    int m_iColor = 0; // 0xRRGGBB
    bool m_bBorder = true;

private:
    QWidget* buildChoices();
    int drawField(); // answers the colour under the marker
    void showColour(int colour);
    void confirmClicked();

    int m_iWorkingColor = 0;
    float m_fX = 0.5f, m_fY = 0.5f; // the marker
    HDRStyleColorLabel *m_pField, *m_pSwatch;
    QCheckBox *m_pLight, *m_pRound;
};
