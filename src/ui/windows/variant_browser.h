#pragma once

#include "ui/kit/halved_picture.h"
#include "ui/windows/dialog_base.h"
#include "ui/windows/variant_grid.h"

#include <map>
#include <QImage>
#include <QTimer>

// Shows many variants of one picture side by side, to choose one by eye. Give it the pictures, their count and
// their names, run it, and ask for the selection.
class HDRAlgorithmBrowser : public HDRInfoDialog
{
    Q_OBJECT

public:
    explicit HDRAlgorithmBrowser(QWidget* parent);

    // 8-bit RGB without gaps. It is copied, and kept until the window closes.
    void setVariant(const uchar* rgb, unsigned index, int width, int height);
    void setVariantCount(int count) { m_iCount = count; }
    void setVariantNames(const QStringList& names) { m_Names = names; }

    enum { NothingChosen = -1, ClosedByProgram = -2 };
    int selection() const { return m_iSelection; } // the chosen variant, or one of those two
    void closeWithoutSelection();

public slots:
    void done(int result) override;

protected:
    void showEvent(QShowEvent* event) override;
    bool eventFilter(QObject* view, QEvent* event) override; // paints the view and follows the mouse in it

private:
    void createShortcuts();
    void chooseFrameTime();
    void calcView(); // the next frame
    void drawName(QPainter& painter, int cell, const QRect& tile) const;
    void selectHovered();

    QWidget* const m_pView;
    QImage m_Frame;
    QTimer m_FrameTimer;
    float m_fFrameTime = 1; // milliseconds; all motion is in proportion to it

    std::map<int, HalvedPicture> m_Pictures;
    QStringList m_Names;
    int m_iCount = 0;
    VariantGrid m_Grid;

    QPoint m_Mouse;
    int m_iHovered = -1;
    int m_iSelection = NothingChosen;
};
