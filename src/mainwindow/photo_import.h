#pragma once

// Photos become a document.

#include "model/series/exposure_series.h"

#include <QObject>

class HDRMainWindow;

class PhotoImport : public QObject
{
    Q_OBJECT

public:
    explicit PhotoImport(HDRMainWindow& window);

    // In any order. The open document stays when there is no picture among them or the user says no.
    void loadPhotos(QStringList files);

private:
    void choosePhotos();
    void warnOfStretched(const QStringList& names);
    ShortMemory askAboutMemory();

    HDRMainWindow& m_Window;
};
