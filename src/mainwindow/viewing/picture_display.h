#pragma once

// What the preview shows: the picture of the stage, or a photo that the user has clicked on. It calculates nothing.

#include <QObject>
#include <QPixmap>

class CExposure;
class HDRMainWindow;

class PictureDisplay : public QObject
{
    Q_OBJECT

public:
    explicit PictureDisplay(HDRMainWindow& window);

    QPixmap picture() const; // of the stage: the chain's result, the stack, or the stack tinted by its weights
    void showPicture();

    // The photo or its weights, until the next showPicture.
    void showPhoto(const CExposure* photo, const QPixmap& picture);
    bool showsPhoto() const { return m_bShowsPhoto; }
    const CExposure* currentPhoto() const;    // the one shown last, else the master; null without a document
    void forgetPhoto(const CExposure* photo); // before it leaves the series

    void fitNextPicture() { m_bFitPending = true; } // a new document
    void applyPendingPreviewFit();
    void reset(); // before the document goes

signals:
    // After a stack, a chain, a change of stage or size, a click on a photo. It often comes inside a
    // CalculationScope; see AfterCalculation.
    void shownPictureChanged();

private:
    HDRMainWindow& m_Window;
    const CExposure* m_pLastPhoto = nullptr;
    bool m_bShowsPhoto = false;
    bool m_bFitPending = false;
};
