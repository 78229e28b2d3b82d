#pragma once

// What the names of photo files tell: their kind and their order.

#include <QCollator>
#include <QStringList>

enum PhotoKinds {
    JpegPhotos = 1,
    TiffPhotos = 2,
    FloatPhotos = 4,
    RawPhotos = 8,
    PngPhotos = 16,
    OtherPhotos = 32,
    AllPhotos = 63
};
QStringList photoSuffixes(int kinds = AllPhotos); // in lower case, without the dot

// The order of the photos decides about master and depth, and "photo_10" comes after "photo_9". Folders count
// before names: a camera that begins a new one may count from 1 again.
class OrderByNumber
{
public:
    OrderByNumber();
    bool operator()(const QString& path, const QString& other) const;

private:
    QCollator m_Collator;
};
void sortByNumber(QStringList& files); // each of them once
