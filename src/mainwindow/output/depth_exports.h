#pragma once

// The finished picture and its depth map leave the program as a web page, a video or a model.

#include "exports/export_job.h"
#include "exports/export_settings.h"

#include <QObject>

class HDRMainWindow;

class DepthExports : public QObject
{
    Q_OBJECT

public:
    explicit DepthExports(HDRMainWindow& window);

    void exportWebAnimation(const AnimationSettings& settings);
    void exportVideo(const AnimationSettings& settings);
    void exportVrml(const ReliefSettings& settings);

private:
    bool hasScene();        // the user is told if not
    QString chooseFolder(); // empty: none
    QString chooseVideoFile();
    using Export = std::function<ExportError(const PictureWithDepth&, const ExportProgress&, QString* file)>;
    void run(const QString& title, const QString& counter, const Export& write);
    void warn(const QString& text);

    HDRMainWindow& m_Window;
};
