#pragma once

#include <QObject>
#include <QPixmap>

class HDRMainWindow;

// While the right button is held, the preview shows what its picture was made from: the photo, or the plain stack.
class SourceSwap : public QObject
{
public:
    explicit SourceSwap(HDRMainWindow& window);

private:
    void swapImage(bool source);

    HDRMainWindow& m_Window;
    QPixmap m_SwappedPicture; // the one that was seen
};
