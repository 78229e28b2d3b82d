#pragma once

// The series that the photos of a folder make, and the user's corrections. The program must be working on previews.

#include "model/files/image_decoding.h"
#include "model/files/photo_names.h"
#include "model/series/exposure_series.h"

#include <QObject>

// Never empty. Its photos are small, and in the order of their numbers.
struct BatchSeries : CExposureSeries
{
    enum Outdated { Nothing, Look, Stack } outdated = Stack; // of its preview
    bool isChecked = true;

    QString title() const;
    QStringList files() const;
};

// How alike photo and series must be. Dark and bright photos have fewer levels to tell them by.
float matchThreshold(float luminance);

class Grouping : public QObject
{
    Q_OBJECT

public:
    using List = std::vector<std::unique_ptr<BatchSeries>>;
    const List& series() const { return m_Series; } // the oldest first

    // To the series that it continues best, or to a new one. False: it is of no use, and standard output says why;
    // so does its obstacle, unless it is a photo that nobody would stack.
    bool add(SmallPhoto& photo, const LuminanceSettings& luminance);
    void clear();
    void releasePictures();                                            // the series keep titles and files
    bool renew(SmallPhoto& photo, const LuminanceSettings& luminance); // after that; false: it had to go

    void removeSeries(const BatchSeries& series);
    void removeSinglePhotos();
    QStringList removeOldResults(); // of any of the series; their paths
    void removePhoto(const CExposure& photo);
    void moveToNewSeries(const CExposure& photo);

    void cut(const CExposure& photo);
    const CExposure* cutPhoto() const { return m_pCut; } // null: none
    bool canPaste(const BatchSeries& series) const;
    void paste(BatchSeries& series);

signals:
    void seriesAdded(BatchSeries& series);
    void seriesChanged(BatchSeries& series);       // it has other photos
    void seriesRemoved(const BatchSeries& series); // it ends after the signal
    void cutChanged();

private:
    BatchSeries* bestSeriesFor(const CExposure& photo) const;
    BatchSeries* seriesOf(const CExposure* photo) const;
    CExposure* photoAt(const QString& path) const;
    void insert(std::unique_ptr<CExposure> photo, BatchSeries* series); // null: a new one
    std::unique_ptr<CExposure> take(const CExposure& photo);
    void setCut(const CExposure* photo);

    List m_Series;
    QHash<QString, QByteArray> m_Shots; // of each photo, by its path
    const CExposure* m_pCut = nullptr;
    const OrderByNumber m_Order;
};
