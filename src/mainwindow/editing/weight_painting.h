#pragma once

// Where the stack took the wrong photo, the user paints the right one over it: with a brush that changes the
// weights of the photos that are marked red, green and blue in the list.

#include "mainwindow/editing/weight_stroke.h"

#include <array>
#include <QObject>
#include <QPixmap>
#include <QVarLengthArray>

class CExposure;
class HDRMainWindow;
class QAction;
class QActionGroup;
class QToolBar;

class WeightPainting : public QObject
{
    Q_OBJECT

public:
    WeightPainting(HDRMainWindow& window, QToolBar& bar); // which is shown while the user paints

    QPixmap overlay() const; // the stack tinted by the weights of the marked photos; null when it isn't

    // For the same work on another state of the document. It knows the photos by their files.
    struct Brush
    {
        struct Colour
        {
            QString photo;
            bool isChosen;
        };
        std::array<Colour, 3> colours;
        bool isPainting;
    };
    Brush brush() const;
    void resume(const Brush& brush);

private:
    void fillBar();
    QAction* addAction(const QString& text, const char* name);
    void setPainting(bool on);
    bool isPainting() const;
    WeightStroke::Tool tool() const;
    void updateColours();
    void updateBrush();
    void paint(const QVarLengthArray<QPoint>& places, float diameter, float opacity);
    bool isChosen(const CExposure* photo) const; // the brush paints for it

    HDRMainWindow& m_Window;
    QToolBar& m_Bar;
    std::array<QAction*, 3> m_pColours;
    std::array<const CExposure*, 3> m_pMarked{}; // when the list told last; only to see what is new
    bool m_bResuming = false;
    QActionGroup* const m_pTools;
};
