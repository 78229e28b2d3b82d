#pragma once

// Photos become a document.

#include "model/series/exposure_series.h"

#include <optional>
#include <QObject>

class HDRMainWindow;

class PhotoImport : public QObject
{
    Q_OBJECT

public:
    explicit PhotoImport(HDRMainWindow& window);

    // In any order. The open document stays when there is no picture among them or the user says no.
    // False: nothing was loaded, and the user knows why.
    bool loadPhotos(const QStringList& files);
    // One picture, on the same road. 0, MP_NOPATH, MP_NORESOLUTION, or MP_ZEROPOINTER when no pixels have arrived.
    int loadImage(const QString& path);

private:
    void choosePhotos();
    bool loadFromAwakeDrive(QStringList files);
    void warnOf(const QStringList& photos, const QString& text); // nothing, when there are none
    // When not all photos fit into memory, the user decides. Nothing: not to load them.
    std::optional<SeriesReduction> fitIntoMemory(const QStringList& files, const ImportSettings& import);

    HDRMainWindow& m_Window;
};
