#pragma once

// The picture that the user sees becomes a file, always in full size.

#include "mainwindow/main_window.h"
#include "model/files/crop_data.h"
#include "model/photo/exposure.h"

struct PictureFormat;
struct PictureFileOptions;

class ResultSaving : public QObject
{
    Q_OBJECT

public:
    explicit ResultSaving(HDRMainWindow& window);

    // The stage's picture in full size. It is calculated when it isn't there, once for each state of the document.
    // Null pixels: that failed, and the user knows.
    PictureView finishedPicture();
    void forgetPicture() { m_Finished = {}; } // the document has changed

    static QString proposedName(); // of the result's file, without folder and extension
    // Neither counts it nor tells of the file.
    bool writeResult(const QString& path, const PictureFormat& format, const SCropData& crop = {});
    bool savePicture(const QString& path, const PictureFormat& format, const SCropData& crop = {});
    bool saveDepthMap(const QString& path, const PictureFormat& format);

    void saveResultClicked();
    void saveDepthMapClicked();

private:
    template <typename Work> bool atFullSize(const Work& work);
    struct Choice
    {
        QString path;
        const PictureFormat* format = nullptr;
    };
    Choice choose(const QString& title, const QString& nameSuffix, size_t formats);
    bool finish(const QString& path, bool isWritten);

    HDRMainWindow& m_Window;
    struct
    {
        Stage stage = Stage::Start; // none
        int width = 0, height = 0;
        PixelBuffer pixels;
    } m_Finished;
};
