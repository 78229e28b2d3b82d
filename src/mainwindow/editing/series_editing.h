#pragma once

// What the user does to the photos in the list beside the preview, and to all of them with the preview's buttons.

#include <functional>
#include <QObject>
#include <QPixmap>

class CExposure;
class CExposureSeries;
class HDRMainWindow;

class SeriesEditing : public QObject
{
    Q_OBJECT

public:
    explicit SeriesEditing(HDRMainWindow& window);

private:
    void change(const std::function<void()>& edit);
    void setExposureValue(CExposure* photo, float value);
    void remove(CExposure* photo);
    void move(int from, int to);
    void turn(int (CExposureSeries::*operation)(), const char* counter);

    using Thumbnail = QPixmap (CExposure::*)(int width, int height) const;
    void display(CExposure* photo, Thumbnail picture);

    HDRMainWindow& m_Window;
    Thumbnail m_Displayed = nullptr; // which picture of the current photo
    qint64 m_iDisplayedKey = 0;      // and its key: the preview may show something else by now
};
