#pragma once

#include "ui/windows/dialog_base.h"
#include "views/players/panorama_motion.h"

#include <QTimer>

class GestureLabel;

// The result, taken for a whole sphere, seen from its centre. A drag turns the view, the wheel zooms.
class HDRPanoramaView : public HDRInfoDialog
{
    Q_OBJECT

public:
    explicit HDRPanoramaView(QWidget* parent);

    static QSize viewSizeOn(QSize screen); // twice as wide as high, with room for the rest of the window
    const PanoramaMotion& motion() const { return m_Motion; }

public slots:
    void calcView(); // the next frame
    void resetClicked();
    void autoClicked();
    void wheelZoom(qint32 iDelta);
    void cursorDrag(qint32 iDeltaX, qint32 iDeltaY);
    void done(int r) override;

protected:
    void showEvent(QShowEvent* event) override;

private:
    QLayout* buildButtonRow();
    void drawView();
    void setAutomatic(bool on);
    void readSettings();
    void writeSettings();

    GestureLabel* const m_pView;
    QPushButton *m_pInvertVertical, *m_pInvertHorizontal, *m_pAutomatic;
    QTimer m_Timer; // its interval is also the step of the motion
    PanoramaMotion m_Motion;
};
