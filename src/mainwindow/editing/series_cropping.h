#pragma once

// The user's two crops: that of all photos of the series, and that of the picture which is saved. The second one
// and the subtitle belong to the document.

#include "model/files/project_participants.h"
#include "views/crop/crop_window.h"

#include <array>

class HDRMainWindow;

class SeriesCropping : public QObject, public IProject
{
    Q_OBJECT

public:
    explicit SeriesCropping(HDRMainWindow& window);

    std::optional<SCropData> chooseCrop(CCropWindow::Mode mode); // nothing: cancelled
    void photosReshaped(QSize before);                           // all were cropped or turned

    bool saveToProject(QSettings* settings, const QString& dataFolder) override;
    bool loadFromProject(QSettings* settings, const QString& dataFolder) override;

private:
    CCropWindow& cropWindow(CCropWindow::Mode mode);
    void resetWindows();
    void cropClicked();
    void CropExposureSeriesFromCropData(const SCropData& crop);

    HDRMainWindow& m_Window;
    std::array<CCropWindow*, 2> m_pWindows{}; // by their mode; built when they are first opened
};
