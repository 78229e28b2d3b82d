#pragma once

// The picture that the user sees becomes a file, always in full size.

#include "mainwindow/main_window.h"
#include "model/files/crop_data.h"
#include "model/photo/exposure.h"

struct PictureFormat;

class ResultSaving : public QObject
{
    Q_OBJECT

public:
    explicit ResultSaving(HDRMainWindow& window);

    PictureView finishedPicture(); // see fullSizePicture

    static QString proposedName(); // of the result's file, without folder and extension
    // Neither counts it nor tells of the file.
    bool writeResult(const QString& path, const PictureFormat& format, const SCropData& crop = {});
    bool savePicture(const QString& path, const PictureFormat& format, const SCropData& crop = {});
    bool saveDepthMap(const QString& path, const PictureFormat& format);

    void saveResultClicked();
    void saveDepthMapClicked();

private:
    PictureView pictureFor(const PictureFormat& format);
    bool finish(const QString& path, bool isWritten);

    HDRMainWindow& m_Window;
};
