#pragma once

// Covers dust and scratches in the finished picture. Keeps the document's stencils and hands them to the chain.

#include "model/series/stencil_set.h"

#include <QObject>
#include <QTimer>

class CExposureSeries;
class CStencilPainter;
class HDRMainWindow;
struct PictureView;

class Retouching : public QObject
{
    Q_OBJECT

public:
    explicit Retouching(HDRMainWindow& window);

    const StencilSet& stencils() const { return m_Stencils; }
    void setStencil(unsigned i, const SStencil& stencil);
    void resetToDefaults();
    bool openForImage(const quint16* pixels, int width, int height); // true: the user has changed the stencils

    void follow(CExposureSeries& series); // the stencils stay on their pixels when it is turned or cropped

    // Places that are alike in one look may differ in the next, as when only one of them is blurred. So the program
    // chooses its sources again in each; those that the user has placed stay. Returns the stencils for this look.
    const SStencilList& chooseSources(const PictureView& look); // without the stencils

private:
    void tellChain() const;
    void tellLossWhenIdle();

    HDRMainWindow& m_Window;
    StencilSet m_Stencils;
    CStencilPainter* m_pPainter = nullptr; // made when it is first opened
    int m_iLost = 0;                       // stencils that crops have cut off, until the user is told
    QTimer m_UntilIdle;
};
