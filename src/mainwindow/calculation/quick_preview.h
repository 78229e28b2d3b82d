#pragma once

#include "views/preview/image_preview.h"

#include <QObject>

class HDRMainWindow;

// While it exists the window works in preview size and in real time, whatever the user has chosen. It calculates
// and shows the finished picture at its start and, with the user's choices and view again, at its end. That is no
// edit.
class QuickPreview : private QObject
{
public:
    explicit QuickPreview(HDRMainWindow& window);
    ~QuickPreview() override;

    void calculate(); // again, with the settings as they are now

private:
    void calculateIn(bool previewSize);

    HDRMainWindow& m_Window;
    const bool m_bWasPreviewSize, m_bWasRealTime;
    const HDRImagePreview::View m_View;
    bool m_bDocumentReset = false; // which has set the switches anew
};
